namespace zanvo.vexa.ui;

/// <summary>The way to the UI thread, which owns all textures and voices.</summary>
internal static class UiThread
{
    /// <summary>Does something there and waits for it; the application sets this.</summary>
    public static Action<Action> Run = work => work();
}
