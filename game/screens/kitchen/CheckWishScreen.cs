namespace form;

/// <summary>A new bowl has fulfilled wishes. Thanks for each of them, one after the other: what was wished, what the guest says, and the medals.</summary>
internal sealed class CheckWishScreen(RamenRecipe bowl) : Screen(SubForm.TYPE_CHECK_WISH)
{
    private readonly Queue<Wish> wishes_ = [];

    internal override bool MayLeave => true;

    protected override void Begin()
    {
        foreach (var wish in Array.FindAll(Hub.wishList_, wish => wish.IsListUp() && wish.Check(bowl)))
        {
            wish.clear_ = 0;
            Get.Add(Get.Medal(wish.medalGetNum_, PlayerBase.MEDAL_ADD_GAME));
            wishes_.Enqueue(wish);
        }
    }

    protected override void Update()
    {
        if (wishes_.TryDequeue(out var wish))
        {
            Show(new FoundScreen(new WishNews(wish)));
            return;
        }
        Close();
    }
}
