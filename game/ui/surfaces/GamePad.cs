namespace surface;

/// <summary>The soft keys, below the game view or over its lower corners.</summary>
public partial class GamePad : SurfaceBase
{
    public const int MODE_PLAIN = 1, MODE_OVERLAP = 2;

    /// <summary>Whether the version stands beside the keys.</summary>
    public static bool versionVisible = true;

    private static GamePad instance_;

    public int mode_ = MODE_PLAIN;

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    protected override void Draw(Graphics g) => throw null;

    protected override void OnTouchEvent(TouchEvent e) => throw null;
}
