namespace zanvo.vexa.ui;

/// <summary>
/// A speech balloon whose tail points at a place. It is as wide as its text, which may have tags, and may keep room beside it.
/// It stays within the borders that all balloons share, and gives way to what it must not cover.
/// </summary>
public partial class Balloon
{
    public const int COLOR_BLUE = unchecked((int)0xFF0C45FB), COLOR_RED = unchecked((int)0xFFFF3838),
        COLOR_BLACK = unchecked((int)0xFF1E1E1E), COLOR_SHADOW = unchecked((int)0xFFACACAC);

    private readonly List<RectF> maskList_ = [];
    private bool isTail_ = true, isShadow_ = true;
    private int shadowColor_ = COLOR_SHADOW;
    private int leftSpace_, rightSpace_, topSpace_, bottomSpace_;
    private (Seb Seb, int Frame) leftPicture_, rightPicture_;
    private BalloonRender render_;
    private BalloonRender2 render2_;
    private RectF? clip_;

    public Balloon(string text, int color) => (Text, TextColor) = (text, color);

    public Balloon(Balloon balloon) => Copy(balloon);

    /// <summary>Draws into the room on both sides of the text.</summary>
    /// <param name="y">The top of the text.</param>
    public delegate void BalloonRender(Graphics g, float y, RectF left, RectF right);

    /// <param name="frame">How often the balloon was drawn before.</param>
    public delegate void BalloonRender2(Graphics g, float y, RectF left, RectF right, int frame);

    public enum Colors
    {
        Blue = COLOR_BLUE,
        Red = COLOR_RED,
        Black = COLOR_BLACK,
        Shadow = COLOR_SHADOW,
    }

    /// <summary>In Japanese, to be translated each time.</summary>
    public string Text { get; set; }

    public int TextColor { get; set; }

    public float Scale { get; set; } = 1;

    /// <summary>Frames 0 to 8 are the pieces of the window, 9 is the tail. Without it only the text is drawn.</summary>
    public Seb Seb { get; set; } = Zanvolib.Balloon;

    public int FontSize { get; set; } = FONT_SIZE;

    /// <summary>The text shrinks to this width; 0 is without limit.</summary>
    public int WidthMax { get; set; }

    /// <summary>How often it was drawn.</summary>
    public int Frame { get; set; }

    public void SetTail(bool show) => isTail_ = show;

    public void SetShadow(bool show, int color) => (isShadow_, shadowColor_) = (show, color);

    /// <summary>Shows only what lies in a rectangle of the surface.</summary>
    public void SetClip(int x, int y, int width, int height) => clip_ = new RectF(x, y, width, height);

    /// <summary>Leaves a rectangle of the surface free: the balloon ends there, or isn't drawn if more than one piece were left.</summary>
    public void AddMask(int x, int y, int width, int height) => maskList_.Add(new RectF(x, y, width, height));

    /// <summary>Keeps room around the text, which the callback may fill.</summary>
    public void SetSpace(int left, int right, int top, int bottom, BalloonRender render) =>
        SetSpace(left, right, top, bottom, default, default, render, null);

    public void SetSpace(int left, int right, int top, int bottom, BalloonRender2 render) =>
        SetSpace(left, right, top, bottom, default, default, null, render);

    /// <summary>Shows frames of animations beside the text; null is none.</summary>
    public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender render) =>
        SetSpace(WidthOf(leftSeb, leftFrame), WidthOf(rightSeb, rightFrame), top, bottom, (leftSeb, leftFrame), (rightSeb, rightFrame), render, null);

    public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender2 render) =>
        SetSpace(WidthOf(leftSeb, leftFrame), WidthOf(rightSeb, rightFrame), top, bottom, (leftSeb, leftFrame), (rightSeb, rightFrame), null, render);

    /// <summary>Becomes the same as another balloon.</summary>
    /// <param name="density">By how much the places of the surface grow that it knows.</param>
    public void Copy(Balloon balloon, float density = 1)
    {
        (Text, TextColor, Scale, Seb) = (balloon.Text, balloon.TextColor, balloon.Scale, balloon.Seb);
        (FontSize, WidthMax, Frame) = (balloon.FontSize, balloon.WidthMax, balloon.Frame);
        (isTail_, isShadow_, shadowColor_) = (balloon.isTail_, balloon.isShadow_, balloon.shadowColor_);
        SetSpace(
            balloon.leftSpace_, balloon.rightSpace_, balloon.topSpace_, balloon.bottomSpace_, balloon.leftPicture_, balloon.rightPicture_,
            balloon.render_, balloon.render2_);
        clip_ = balloon.clip_ is { } clip ? clip * density : null;
        maskList_.Clear();
        foreach (var mask in balloon.maskList_)
        {
            maskList_.Add(mask * density);
        }
    }

    private static int WidthOf(Seb seb, int frame) => seb == null ? 0 : seb.GetBRect(frame).Width + 1;

    private void SetSpace(
        int left, int right, int top, int bottom, (Seb, int) leftPicture, (Seb, int) rightPicture, BalloonRender render, BalloonRender2 render2)
    {
        (leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (left, right, top, bottom);
        (leftPicture_, rightPicture_, render_, render2_) = (leftPicture, rightPicture, render, render2);
    }
}
