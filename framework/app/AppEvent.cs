namespace zanvo.vexa.ui;

public enum AppEventType
{
    /// <summary>The window was minimised.</summary>
    Hidden = 0,

    /// <summary>The program is ending.</summary>
    Exit = 3,

    /// <summary>The window is there again.</summary>
    Resume = 4,
}

/// <summary>Something that happens to the whole program, as the forms are told.</summary>
public readonly record struct AppEvent(AppEventType Type);
