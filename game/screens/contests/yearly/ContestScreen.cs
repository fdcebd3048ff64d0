namespace form;

/// <summary>The hall of the yearly contests: a stage with its judges, and a card for each contest. Entering and the day of the result share it.</summary>
internal abstract partial class ContestScreen(int type) : Screen(type)
{
    protected const int JUDGES = 3;

    private ResourceManager? pictures_;
    private StaffPictures? dolls_;

    /// <summary>The contests that are open, each at its present level.</summary>
    protected Contest.Block[] Blocks { get; private set; } = [];

    protected Choice Cards { get; } = new() { ChoosesFirst = true };

    /// <summary>The day of the result has come.</summary>
    protected abstract bool IsLit { get; }

    /// <summary>How many judges have spoken.</summary>
    protected virtual int Spoken => 0;

    /// <summary>How far the flag has run to the place that was reached, from 0 to 100; -1 before that.</summary>
    protected virtual int Run => -1;

    /// <summary>Everybody knows the place.</summary>
    protected virtual bool IsOver => false;

    protected Contest.Block Chosen => Blocks[Cards.Current];

    /// <summary>The one that stage and prize are about.</summary>
    protected Contest.Block Shown => Blocks[Cards.Shown];

    protected static Player Player => Hub.player_;

    /// <summary>What is shown for a contest.</summary>
    protected virtual int ScoreOf(Contest.Block block) => block.GetScore();

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        pictures_.Load(1, AppData.RES_CONTEST, 0);
        dolls_ = new();
        Blocks = FindBlocks();
        cards_ = [.. Blocks.Select(block => Card.Of(block, ScoreOf(block)))];
    }

    protected override void End()
    {
        pictures_?.Dispose();
        dolls_?.Dispose();
    }

    protected abstract Contest.Block[] FindBlocks();
}
