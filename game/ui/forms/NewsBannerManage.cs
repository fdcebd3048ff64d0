namespace form;

/// <summary>A strip of news that a screen has room for. Without news it stays empty.</summary>
/// <param name="positionDown">At the lower edge.</param>
/// <param name="scale">Its size in percent.</param>
public sealed class NewsBannerManage(bool positionDown, int scale, NewsBannerManage.OptionFlags flag)
{
    [Flags]
    public enum OptionFlags
    {
        None = 0,
        HideIfAdOff = 1,
        TouchTopPriority = 2,
        TouchMinPriority = 4,
        AddTouchManually = 8,
    }

    public bool PositionDown => positionDown;

    public int Scale => scale;

    public OptionFlags Flag => flag;

    /// <summary>The screen wants it in this frame.</summary>
    public bool Running { get; private set; }

    public void Run() => Running = true;

    public void Cancel() => Running = false;
}
