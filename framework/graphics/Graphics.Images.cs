/*
 * Turns the DrawImage and DrawScaledImage calls into one call of _drawImage, which takes a target
 * rectangle and a source rectangle. It drops what can't be seen, cuts the rest to imageClip_ and
 * passes it to _drawBitmap. Pictures with HasOptimize leave for DrawPieces before the cut, which
 * does its own cutting and turning. flipmode_ is shared state that stays in force for later
 * pictures.
 */
namespace zanvo.vexa.ui;

/// <summary>Pictures: whole, in part, stretched, mirrored and turned.</summary>
public partial class Graphics
{
    /// <summary>
    /// The order matters: tests with &gt;= FLIP_ROTATE_LEFT take the last two as quarter turns.
    /// FLIP_ROTATE is a half turn, made by mirroring both ways.
    /// </summary>
    public const int FLIP_NONE = 0, FLIP_HORIZONTAL = 1, FLIP_VERTICAL = 2, FLIP_ROTATE = 3, FLIP_ROTATE_LEFT = 4, FLIP_ROTATE_RIGHT = 5;

    /// <summary>How pictures are mirrored or turned until it is set back.</summary>
    public int flipmode_;

    public void SetFlipMode(int mode) => flipmode_ = mode;

    /// <summary>The whole picture at its standard size.</summary>
    public void DrawImage(Image image, float x, float y)
    {
        image?.CheckUse();
        // A null image gets the size 0 by 0 and still goes on, so that _drawImage can note it.
        var (width, height) = image?.WholeSize ?? default;
        _drawImage(image, x, y, width, height, 0, 0, width, height);
    }

    /// <summary>A part of the picture at its own size.</summary>
    public void DrawImage(Image image, float dx, float dy, int sx, int sy, int width, int height) =>
        _drawImage(image, dx, dy, width, height, sx, sy, width, height);

    /// <summary>A part of the picture stretched over a rectangle.</summary>
    public void DrawScaledImage(
        Image image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight) =>
        _drawImage(image, dx, dy, width, height, sx, sy, swidth, sheight);

    public void _drawImage(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        if (image == null)
        {
            NoteMissingImage();
            return;
        }
        if (IsCulled(dx, dy, width, height))
        {
            return;
        }
        using var sample = Profiler.Enabled ? Profiler.BeginSample("Pictures") : default;
        if (Log.IsLoggingMesh)
        {
            Log.AddLogMesh(image, dx, dy, 0);
        }
        if (image.HasOptimize)
        {
            DrawPieces(image, dx, dy, width, height, sx, sy, swidth, sheight);
            return;
        }
        bool mirrorX = flipmode_ is FLIP_HORIZONTAL or FLIP_ROTATE, mirrorY = flipmode_ is FLIP_VERTICAL or FLIP_ROTATE;
        // Cut changes target and source together, so the scale stays the same. A width or height
        // of zero or less ends here too.
        if (!Cut(ref dx, ref width, ref sx, ref swidth, imageClip_.X, imageClip_.Width, mirrorX)
            || !Cut(ref dy, ref height, ref sy, ref sheight, imageClip_.Y, imageClip_.Height, mirrorY))
        {
            return;
        }
        if (flipmode_ >= FLIP_ROTATE_LEFT)
        {
            PushMatrix(Matrix.RotateTemporary(flipmode_ == FLIP_ROTATE_LEFT ? -90 : 90, width / 2, height / 2));
            _drawBitmap(image, dx, dy, width, height, sx, sy, swidth, sheight);
            PopMatrix();
            return;
        }
        // A picture read from right to left is a mirrored one.
        _drawBitmap(
            image, dx, dy, width, height,
            mirrorX ? sx + swidth : sx, mirrorY ? sy + sheight : sy, mirrorX ? -swidth : swidth, mirrorY ? -sheight : sheight);
    }

    private static void NoteMissingImage()
    {
        if (Config.PRINT)
        {
            Log.Info("[drawImage] image=null");
        }
    }

    /// <summary>
    /// A rectangle that only touches the edge is kept. Nothing is culled while CheckLocalMatrix
    /// holds, since x and y are compared as given.
    /// </summary>
    private bool IsCulled(float x, float y, float width, float height) =>
        culling_ is var (left, top, w, h) && !CheckLocalMatrix() && (x > left + w || x + width < left || y > top + h || y + height < top);

    /// <summary>Cuts one direction of a picture to a limit; false if nothing is left.</summary>
    private static bool Cut(
        ref float to, ref float length, ref float from, ref float source, float limit, float limitLength, bool mirrored)
    {
        if (!float.IsNaN(limit) && !float.IsNaN(limitLength))
        {
            // With target 0 to 100, source 0 to 50 and limit 20 to 60, share is 0.5 and 40 units
            // remain, showing 20 of the source. They start at 10, or mirrored at 20, because then
            // the right end shows the source's beginning. No overlap gives a length of zero or
            // less.
            float start = Math.Max(to, limit), end = Math.Min(to + length, limit + limitLength), share = source / length;
            from += share * (mirrored ? to + length - end : start - to);
            (to, length, source) = (start, end - start, share * (end - start));
        }
        return length > 0 && source > 0;
    }
}
