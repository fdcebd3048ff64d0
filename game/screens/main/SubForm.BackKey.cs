namespace form;

/// <summary>The way back where no soft key shows one, and the key that does what Enter does.</summary>
public partial class SubForm
{
    public override bool IsSwitchedOn(int softKey) => IsBesideTown ? apdat_.frmGame_.IsSwitchedOn(softKey) : screen_?.AmberKey == softKey;

    public override ReadOnlySpan<PadKey> PadKeys => IsBesideTown ? apdat_.frmGame_.PadKeys : default;

    /// <summary>Somebody speaks to the player who watches his town, and its buttons work meanwhile.</summary>
    internal bool IsBesideTown => screen_?.IsSpeech == true && apdat_.CanSpeakLater(this) && apdat_.frmGame_ is { HasButtons: true };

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
