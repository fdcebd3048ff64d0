namespace zanvo.vexa.ui;

/// <summary>Draws into the spaces that a balloon keeps free beside its text.</summary>
/// <param name="y">The top of the text.</param>
public delegate void BalloonRender(Graphics g, float y, RectangleF left, RectangleF right);

/// <param name="frame">How often the balloon was drawn before.</param>
public delegate void BalloonRender2(Graphics g, float y, RectangleF left, RectangleF right, int frame);

/// <summary>A speech balloon whose tail points at a place.</summary>
public partial class Balloon
{
    public const int COLOR_BLUE = -15972869, COLOR_RED = -51144, COLOR_BLACK = -14803426, COLOR_SHADOW = -5460820;

    public Balloon(string text, int color) => throw null;

    public Balloon(Balloon balloon) => throw null;

    public string Text { get; set; }

    public int TextColor { get; set; }

    public float Scale { get; set; } = 1;

    /// <summary>Frames 0 to 8 are the pieces of the window, 9 is the tail.</summary>
    public Seb Seb { get; set; }

    public int FontSize { get; set; } = 9;

    /// <summary>The text shrinks to this width; 0 is without limit.</summary>
    public int WidthMax { get; set; }

    /// <summary>How often it was drawn.</summary>
    public int Frame { get; set; }

    /// <summary>Keeps it away from something that mustn't be covered.</summary>
    public void AddMask(int x, int y, int width, int height) => throw null;

    public void SetClip(int x, int y, int width, int height) => throw null;

    public void SetSpace(int left, int right, int top, int bottom, BalloonRender render) => throw null;

    public void SetSpace(int left, int right, int top, int bottom, BalloonRender2 render) => throw null;

    public void SetTail(bool show) => throw null;

    public void SetShadow(bool show, int color) => throw null;

    /// <summary>Draws it with the tip of its tail at the point.</summary>
    public void Draw(Graphics g, float x, float y) => throw null;
}
