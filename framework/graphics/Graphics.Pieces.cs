/*
 * Draws pictures whose content is spread over pieces of other pictures, for which _drawImage calls
 * DrawPieces. A picture either has areas, of which one is looked up and drawn, or a grid of
 * blocks, which DrawBlocks walks through. Both ways end in DrawCell, which cuts each piece to the
 * wanted part and hands it to _drawBitmap. Mirroring and turning are done by a matrix around all
 * of it, so the pieces keep their places to each other.
 */
namespace zanvo.vexa.ui;

/// <summary>Drawing pictures that are put together from pieces of others.</summary>
public partial class Graphics
{
    /// <summary>
    /// Static, so the warning comes once for all contexts together.
    /// </summary>
    private static bool imageClipWarning_;

    /// <summary>Draws what an area of such a picture shows, mirrored and turned as a whole.</summary>
    private void DrawPieces(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        bool mirrorX = flipmode_ is FLIP_HORIZONTAL or FLIP_ROTATE, mirrorY = flipmode_ is FLIP_VERTICAL or FLIP_ROTATE;
        // Areas skip the cut, so imageClip_ has no effect on them. Blocks are cut before the
        // matrix is pushed, with the mirroring taken into account as in _drawImage.
        if (image.HasAreas)
        {
            WarnOfImageClip();
        }
        else if (!Cut(ref dx, ref width, ref sx, ref swidth, imageClip_.X, imageClip_.Width, mirrorX)
            || !Cut(ref dy, ref height, ref sy, ref sheight, imageClip_.Y, imageClip_.Height, mirrorY))
        {
            return;
        }
        if (flipmode_ != FLIP_NONE)
        {
            PushMatrix(flipmode_ >= FLIP_ROTATE_LEFT
                ? Matrix.RotateTemporary(flipmode_ == FLIP_ROTATE_LEFT ? -90 : 90, width / 2, height / 2)
                : Matrix.ScaleTemporary(mirrorX ? -1 : 1, mirrorY ? -1 : 1, width / 2, height / 2));
        }
        BeginLocalCoordination(ref dx, ref dy);
        if (image.HasAreas)
        {
            // The source position only helps to find the area; the part drawn starts at 0, 0
            // within it. A negative index draws nothing, but the coordination and matrix below are
            // still ended.
            int area = image.FindArea(sx, sy, swidth, sheight);
            if (area >= 0)
            {
                DrawCell(image, area, 0, new RectF(dx, dy, width, height), new RectF(0, 0, swidth, sheight));
            }
        }
        else
        {
            DrawBlocks(image, new RectF(dx, dy, width, height), new RectF(sx, sy, swidth, sheight));
        }
        EndLocalCoordination();
        if (flipmode_ != FLIP_NONE)
        {
            PopMatrix();
        }
    }

    /// <summary>Draws all blocks that a source touches, in units of the whole picture.</summary>
    private void DrawBlocks(Image image, in RectF target, in RectF source)
    {
        var (width, height) = image.WholeSize;
        var (blockWidth, blockHeight) = image.BlockSize;
        var (across, down) = image.Blocks;
        // Converts from units of the whole picture to those of the blocks. Four blocks of 25
        // across a width of 200 give 0.5, so a source from 20 to 120 becomes 10 to 60.
        float unitX = (float)blockWidth * across / width, unitY = (float)blockHeight * down / height;
        var area = new RectF(source.X * unitX, source.Y * unitY, source.Width * unitX, source.Height * unitY);
        float scaleX = target.Width / area.Width, scaleY = target.Height / area.Height;
        for (int by = 0; by < down; by++)
        {
            for (int bx = 0; bx < across; bx++)
            {
                // For that area, block 1 covers 25 to 50. Drawn 100 wide, scaleX is 2, so it lands
                // 30 from the target's left and is 50 wide. The part passed on counts from the
                // block's own corner.
                float left = Math.Max(area.X, bx * blockWidth), right = Math.Min(area.Right, (bx + 1) * blockWidth);
                float top = Math.Max(area.Y, by * blockHeight), bottom = Math.Min(area.Bottom, (by + 1) * blockHeight);
                if (left < right && top < bottom)
                {
                    DrawCell(
                        image, bx, by,
                        new RectF(target.X + (left - area.X) * scaleX, target.Y + (top - area.Y) * scaleY, (right - left) * scaleX, (bottom - top) * scaleY),
                        new RectF(left - bx * blockWidth, top - by * blockHeight, right - left, bottom - top));
                }
            }
        }
    }

    /// <summary>Draws what the pieces of a block or an area show of a part of it.</summary>
    private void DrawCell(Image image, int bx, int by, in RectF target, in RectF part)
    {
        float scaleX = target.Width / part.Width, scaleY = target.Height / part.Height;
        // The first null ends the list of pieces. Later pieces are drawn after earlier ones.
        for (int i = 0; image.GetOptimize(bx, by, i) is { } piece; i++)
        {
            int x = piece[Image.OPT_X], y = piece[Image.OPT_Y];
            float left = Math.Max(part.X, x), right = Math.Min(part.Right, x + piece[Image.OPT_SRCW]);
            float top = Math.Max(part.Y, y), bottom = Math.Min(part.Bottom, y + piece[Image.OPT_SRCH]);
            // A piece without a source picture is skipped, and the ones after it are still drawn.
            if (left < right && top < bottom && image.SourceOf(piece) is { } source)
            {
                // What the cut takes from a piece's left or top is added to its source position: a
                // piece at 5 that is cut at 8 is read from 3 further on.
                _drawBitmap(
                    source, target.X + (left - part.X) * scaleX, target.Y + (top - part.Y) * scaleY, (right - left) * scaleX, (bottom - top) * scaleY,
                    piece[Image.OPT_SRCX] + left - x, piece[Image.OPT_SRCY] + top - y, right - left, bottom - top);
            }
        }
    }

    /// <summary>An area is drawn whole or not at all.</summary>
    private void WarnOfImageClip()
    {
        if (!imageClipWarning_ && GetImageClip() != null)
        {
            imageClipWarning_ = true;
            Log.Info("sebを使って最適化した画像に ImageClip は使えません。");
        }
    }
}
