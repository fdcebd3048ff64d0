#nullable enable
namespace form;

/// <summary>Thanks for every wish that a new bowl fulfils, one after the other: what was wished, what the guest says, and the medals.</summary>
internal sealed class CheckWishScreen(RamenRecipe bowl) : Screen(SubForm.TYPE_CHECK_WISH)
{
    private readonly Queue<Wish> wishes_ = [];

    protected override void Begin() => Array.ForEach(Array.FindAll(Hub.wishList_, wish => wish.IsListUp() && wish.Check(bowl)), wishes_.Enqueue);

    protected override void Update()
    {
        if (!wishes_.TryDequeue(out var wish))
        {
            Close();
            return;
        }
        wish.clear_ = 0;
        Show(SubForm2.CreateWishComplete(wish));
    }
}
