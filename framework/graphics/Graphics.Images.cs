namespace zanvo.vexa.ui;

/// <summary>Pictures: whole, in part, stretched and mirrored.</summary>
public partial class Graphics
{
    public const int FLIP_NONE = 0, FLIP_HORIZONTAL = 1, FLIP_VERTICAL = 2, FLIP_ROTATE = 3, FLIP_ROTATE_LEFT = 4, FLIP_ROTATE_RIGHT = 5;

    /// <summary>How pictures are mirrored or turned until it is set back.</summary>
    public int flipmode_;

    public void SetFlipMode(int mode) => flipmode_ = mode;

    /// <summary>The whole picture at its standard size.</summary>
    public void DrawImage(Image image, float x, float y) => throw null;

    /// <summary>A part of the picture at its own size.</summary>
    public void DrawImage(Image image, float dx, float dy, int sx, int sy, int width, int height) =>
        _drawImage(image, dx, dy, width, height, sx, sy, width, height);

    /// <summary>A part of the picture stretched over a rectangle.</summary>
    public void DrawScaledImage(
        Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight) =>
        _drawImage(image, dx, dy, width, height, sx, sy, swidth, sheight);

    public void _drawImage(
        Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight) => throw null;
}
