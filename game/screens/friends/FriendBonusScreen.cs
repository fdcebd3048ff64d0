namespace form;

/// <summary>Friends have earned medals. The player can take them at once or another day.</summary>
internal abstract class FriendBonusScreen : Screen
{
    private const int TAKE = 0;

    private static readonly string[] answers_ = ["受け取る", "また次回"];

    private readonly Choice buttons_ = new(2);
    private string news_ = "";

    protected static FriendData Friends => FriendData.GetInstance();

    /// <summary>What they are for, and how many.</summary>
    protected abstract string News { get; }

    protected abstract void Take();

    /// <summary>Nobody asks again today.</summary>
    protected abstract void Leave();

    protected override void Begin() => news_ = News;

    protected override void Update()
    {
        buttons_.Move(answers_.Length);
        bool leaves = Back;
        if (!buttons_.IsPressed && !leaves)
        {
            return;
        }
        bool takes = buttons_.Current == TAKE && !leaves;
        Close();
        if (!takes)
        {
            Leave();
            return;
        }
        Take();
        TryToWrite(ZanvoBase.GetInstance().SaveAll);
    }

    protected override void Draw(Graphics g) => Question(g, news_, buttons_, answers_);
}
