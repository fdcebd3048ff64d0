namespace form;

/// <summary>The way back where no soft key shows one, and the key that does what Enter does.</summary>
public partial class SubForm
{
    public override bool IsSwitchedOn(int softKey) => screen_?.MainKey == softKey;

    /// <summary>Whoever wants to leave people who talk, or a present, goes on.</summary>
    public override bool ProcessBackKey()
    {
        if (screen_?.OnlyTells == true)
        {
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        return base.ProcessBackKey();
    }
}
