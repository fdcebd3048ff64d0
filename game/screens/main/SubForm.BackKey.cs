namespace form;

/// <summary>The way back where no soft key shows one, and the key that does what Enter does.</summary>
public partial class SubForm
{
    /// <summary>Nothing can be chosen there, only read.</summary>
    private bool OnlyTells => screen_ is { LeftKey: AppData.SOFT_NONE, RightKey: AppData.SOFT_NONE } and not AskScreen;

    public override bool IsSwitchedOn(int softKey) => screen_?.MainKey == softKey;

    /// <summary>Whoever wants to leave people who talk, or a present, goes on.</summary>
    public override bool ProcessBackKey()
    {
        if (OnlyTells)
        {
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        return base.ProcessBackKey();
    }
}
