using data;
using form;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A screen that wants to have one thing, and opens the small shop for it.</summary>
internal sealed class Buyer(BaseDataExt good) : SubForm(Screen.UNLISTED)
{
    public bool Done { get; private set; }

    public override bool Update()
    {
        Done = Done || ProQuickShop(good);
        return true;
    }

    public override void Draw(Graphics g)
    {
        if (!Done)
        {
            DrawQuickShop(g, good, 1);
        }
    }
}
