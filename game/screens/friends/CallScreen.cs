namespace form;

/// <summary>The free plot was clicked: who shall come there?</summary>
internal sealed class CallScreen() : Screen(SubForm.TYPE_CALL_SELECT_FRIEND)
{
    private const int STRANGER = 0;

    private static readonly string[] kinds_ = ["はじめての人", "フレンド"];

    private readonly Choice buttons_ = new(2);

    protected override void Begin() => buttons_.Current = STRANGER;

    protected override void Update()
    {
        if (!FriendData.GetInstance().CheckRegistFriend())
        {
            Close();
            Show(new FriendNameScreen(new CallScreen()));
            return;
        }
        buttons_.Move(kinds_.Length);
        if (buttons_.IsPressed)
        {
            Close();
            Show(new VersionScreen(buttons_.Current == STRANGER ? new StrangersScreen().Open() : FriendForm.GetCurrentForm()));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g) => Question(g, "となりの空き地に、<br>だれをよびますか", buttons_, kinds_);
}
