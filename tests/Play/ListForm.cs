using form;
using surface;
using zanvo.vexa.surface;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A list as the game's screens have them: a window with rows, a scroll bar and arrows.</summary>
internal sealed class ListForm(int count, bool marks) : MyFormBase(4)
{
    public const int SHOWN = 6, ROW = 20, LEFT = 20, TOP = 60, WIDTH = 180, BAR = 205;

    public int Selected { get; private set; }

    /// <summary>The first row that shows.</summary>
    public int First { get; private set; }

    public int Chosen { get; private set; } = -1;

    /// <summary>How often the right arrow was pressed or repeated.</summary>
    public int Rights { get; private set; }

    public static int MiddleOf(int shownRow) => TOP + shownRow * ROW + ROW / 2;

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(0, 3);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        int step = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        if (step != 0)
        {
            Selected = Math.Clamp(Selected + step, 0, count - 1);
            First = Math.Clamp(First, Math.Max(Selected - SHOWN + 1, 0), Selected);
        }
        Rights += IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0;
        Chosen = IsPushSelect ? Selected : Chosen;
        if (IsPushBack)
        {
            Pop(1);
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        for (int i = First; i < Math.Min(First + SHOWN, count); i++)
        {
            this.FillCommandArea(
                g, i == Selected, LEFT, TOP + (i - First) * ROW, WIDTH, ROW, MyFormBase.Slist(Tv(GameView.VALUE_SELECT, i), marks ? 0 : 1));
        }
        view_.AddTouch(
            g, GameView.ID_VSCROLLBAR, BAR, TOP, 5, SHOWN * ROW, GameView.VALUE_SCROLL,
            TouchOption.Create([count, SHOWN, GameView.VALUE_SELECT]));
        this.DrawLRArrow(g, 100, 250, 40);
    }

    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) switch
    {
        GameView.VALUE_SELECT => Selected,
        GameView.VALUE_SCROLL => First,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ~0xFFFF)
        {
            case GameView.VALUE_SELECT:
                Selected = value;
                break;
            case GameView.VALUE_SCROLL:
                First = value;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }
}
