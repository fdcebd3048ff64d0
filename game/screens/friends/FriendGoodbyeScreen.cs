namespace form;

/// <summary>Shall a guest leave before his time is over?</summary>
internal sealed class FriendGoodbyeScreen(StoreInfo shop) : Screen(SubForm.TYPE_FRIEND_FORCE_RETURN)
{
    private static readonly string[] answers_ = ["おわかれする", "まだいてもらう"];

    private readonly Choice buttons_ = new(2) { Current = 1 };
    private string question_ = "";

    private StoreInfo? Shop => shop ?? Visits.GuestShop;

    protected override void Begin() => question_ = LT("<0>さんと<br>お別れしますか<br>※お手伝い報酬は発生しません※", Shop?.friendInfo_?.name_ ?? "");

    protected override void Update()
    {
        buttons_.Move(answers_.Length);
        if (Shop is not { IsClosed: false } open || Back)
        {
            Close();
        }
        else if (buttons_.IsPressed)
        {
            Close();
            if (buttons_.Current == 0)
            {
                Show(new ShopLeavesScreen(open, true));
            }
        }
    }

    protected override void Draw(Graphics g) => Question(g, question_, buttons_, answers_);
}
