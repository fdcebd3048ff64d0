using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The one quad that every picture ends up as.</summary>
public partial class Graphics
{
    /// <summary>How far inside a pixel its texture is read at most, so that rounding never shows the neighbour.</summary>
    private const float INSET = 0.005f;

    /// <summary>Draws a part of a picture over a rectangle; a negative source size mirrors it.</summary>
    public void _drawBitmap(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        if (image.renderQueue_ != 0 || imageExpand_ != 0)
        {
            DrawExpanded(image, dx, dy, width, height, sx, sy, swidth, sheight);
            return;
        }
        image.CheckUse();
        float left = float.ClampNative(sx, 0, image.drawnWidth_), right = float.ClampNative(sx + swidth, 0, image.drawnWidth_);
        float top = float.ClampNative(sy, 0, image.drawnHeight_), bottom = float.ClampNative(sy + sheight, 0, image.drawnHeight_);
        if (image.image_ == null || left == right || top == bottom)
        {
            return;
        }
        float insetX = swidth < 0 ? -INSET : INSET, insetY = sheight < 0 ? -INSET : INSET;
        left = image.u_ + (left + insetX) * image.unitU_;
        right = image.u_ + (right - insetX) * image.unitU_;
        top = image.v_ + (top + insetY) * image.unitV_;
        bottom = image.v_ + (bottom - insetY) * image.unitV_;

        var place = Place(dx, dy);
        float rightX = width * place.M11, rightY = width * place.M12, downX = height * place.M21, downY = height * place.M22;
        var corners = PictureQuad(image);
        uint paint = imagePaint_;
        corners[0] = new Vertex { X = place.M31, Y = place.M32, U = left, V = top, Rgba = paint };
        corners[1] = new Vertex { X = place.M31 + rightX, Y = place.M32 + rightY, U = right, V = top, Rgba = paint };
        corners[2] = new Vertex { X = place.M31 + rightX + downX, Y = place.M32 + rightY + downY, U = right, V = bottom, Rgba = paint };
        corners[3] = new Vertex { X = place.M31 + downX, Y = place.M32 + downY, U = left, V = bottom, Rgba = paint };
        Drawn();
        if (isGUI_ && image.HasTasks)
        {
            DrawTasks(
                image, dx, dy, width, height,
                Math.Min(sx, sx + swidth), Math.Min(sy, sy + sheight), Math.Abs(swidth), Math.Abs(sheight));
        }
    }

    /// <summary>Draws a picture larger than asked for or at its own place in the queue, for which both are set aside meanwhile.</summary>
    private void DrawExpanded(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        var (expand, queue) = (imageExpand_, image.renderQueue_);
        PushRenderQueue(GetRenderQueue() + queue);
        (imageExpand_, image.renderQueue_) = (0, 0);
        _drawBitmap(image, dx - expand / 2, dy - expand / 2, width + expand, height + expand, sx, sy, swidth, sheight);
        (imageExpand_, image.renderQueue_) = (expand, queue);
        PopRenderQueue();
    }
}
