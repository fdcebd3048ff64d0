namespace surface;

/// <summary>The part of the window that the forms draw on. While they draw, they register here what can be touched.</summary>
public partial class GameView : SurfaceBase
{
    private static GameView instance_;

    /// <summary>For how long an arrow has been held.</summary>
    public int arrowPress3Count_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    /// <summary>The width of each column of soft keys beside the view; 0 when they lie below it.</summary>
    public int GetSideSoftWidth(bool force) => 0;

    public int GetSideSoftHeight() => throw null;

    /// <summary>The soft keys lie over the view's lower corners.</summary>
    public bool IsSideMode() => throw null;

    /// <summary>The width between the columns of soft keys.</summary>
    public int GetBottomWidth() => throw null;

    /// <summary>Registers a touch area over the whole view.</summary>
    public TouchComponent AddTouch(int id, int value = 0, TouchOption opt = null) => throw null;

    /// <summary>Registers a touch area where something is drawn; null when the form that draws isn't on top.</summary>
    public TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value = 0, TouchOption opt = null) => throw null;

    /// <summary>Draws a part of a picture and registers its place.</summary>
    public TouchComponent AddTouch(
        Graphics g, int id, Image img, int x, int y, int u, int v, int w, int h, int value, TouchOption opt) => throw null;

    /// <summary>Registers the place of a frame of an animation; arrows are drawn too.</summary>
    public TouchComponent AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value = 0, TouchOption opt = null) => throw null;

    /// <summary>Whether an area is marked: the first tap marks it, the second one means it.</summary>
    public static bool CheckMarker(int id, int value) => throw null;

    public static void ClearMarker() => throw null;

    /// <summary>The value that the top form keeps for the kind of a touch value.</summary>
    public int Get(int type) => throw null;

    public int Get(TouchValueAccessor va, int type) => throw null;

    /// <summary>Tells the top form a touch value.</summary>
    public void Set(int value, TouchComponent c) => throw null;

    /// <summary>Sets a kind of value of the top form.</summary>
    public void Set(int type, int value, TouchComponent c) => throw null;

    public void Set(TouchValueAccessor va, int type, int value, TouchComponent c) => throw null;

    /// <summary>Makes a touch value of a kind, with or without its shift, and an index.</summary>
    public static int Join(int type, int v) => throw null;

    /// <summary>The touch went down on the form's camera area.</summary>
    public bool CheckFirstTouchCamera() => throw null;

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) => throw null;

    /// <summary>Whether a button was clicked since the last question.</summary>
    public bool IsClickExtButton(int keyID) => throw null;

    /// <summary>Tells a form the value that it touches or slides onto.</summary>
    public void OnTouchEnter(int type, int v, TouchEvent e) => throw null;

    public void DrawImage(Graphics g, float x, float y, int imgId) => throw null;

    public void DrawScaledImage(Graphics g, float x, float y, float w, float h, int imgId) => throw null;

    /// <summary>Lets one of the little pictures flash and fade at a place.</summary>
    public TouchEffect AddEffect(int id, float x, float y, int imgId, TouchComponent c) => throw null;

    protected override void Draw(Graphics g)
    {
    }

    protected override void OnTouchEvent(TouchEvent te)
    {
    }
}
