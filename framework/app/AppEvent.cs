namespace zanvo.vexa.ui;

public enum AppEventType
{
    /// <summary>The window was minimised.</summary>
    Hidden,

    Sleep,

    /// <summary>A web page opens in the player's browser; its address comes along.</summary>
    Browser,

    /// <summary>The program is ending.</summary>
    Exit,

    /// <summary>The window is there again.</summary>
    Resume,
}

/// <summary>Something that happens to the whole program, as the forms are told.</summary>
public readonly record struct AppEvent(AppEventType Type, params object[] Args)
{
    public object[] Args { get; } = Args ?? [];
}
