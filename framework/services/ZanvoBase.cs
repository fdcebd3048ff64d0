namespace zanvo.vexa.ui;

/// <summary>The hub of the online services. This one is offline and does nothing; a game with services derives its own.</summary>
public partial class ZanvoBase
{
    private static ZanvoBase instance_ = new();

    public static ZanvoBase GetInstance() => instance_;

    /// <summary>Called once a frame, before the top form is updated.</summary>
    public virtual void Update()
    {
    }

    /// <summary>Sends the requests that were put off. Called when the window is there again after it was minimised.</summary>
    public virtual void StartAsyncConnects()
    {
    }
}
