namespace surface;

/// <summary>The part of the window that the forms draw on.</summary>
public partial class GameView : SurfaceBase
{
    private static GameView instance_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    /// <summary>The width of each column of soft keys beside the view; 0 when they lie below it.</summary>
    public int GetSideSoftWidth(bool force) => 0;

    protected override void Draw(Graphics g)
    {
    }

    protected override void OnTouchEvent(TouchEvent te)
    {
    }
}
