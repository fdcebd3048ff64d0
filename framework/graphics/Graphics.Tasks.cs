using System.Numerics;

namespace zanvo.vexa.ui;

/// <summary>Texts and balloons of targets: noted down when they are drawn, and drawn in the window over the target's picture.</summary>
public partial class Graphics
{
    /// <summary>Notes a balloon down if this is a target's context.</summary>
    internal bool KeepBalloon(Balloon balloon, float x, float y)
    {
        if (isGUI_)
        {
            return false;
        }
        var place = Place(x, y);
        ref var task = ref Target.AddBalloonRenderTask();
        task.Balloon.Copy(balloon, offscreen_?.UsedDensity ?? 1);
        (task.X, task.Y, task.Scale, task.Clip) = (place.M31, place.M32, ScaleOf(place), TaskClip);
        return true;
    }

    /// <summary>The balloons drawn into this target so far leave a rectangle free.</summary>
    public void MaskBalloon(int x, int y, int width, int height)
    {
        if (!isGUI_)
        {
            var (left, top, w, h) = Pixels(x, y, width, height);
            foreach (ref var task in Target.Balloons)
            {
                task.Balloon.AddMask((int)left, (int)top, (int)w, (int)h);
            }
        }
    }

    private (int Left, int Top, int Right, int Bottom) TaskClip => clipEnable_ ? clipRegion_ : (0, 0, width_, height_);

    private void KeepText(ReadOnlyMemory<char> text, float x, float y)
    {
        var place = Place(x, y);
        uint paint = ShapePaint();
        Target.AddTextRenderTask() = new Image.TextRenderTask
        {
            Text = text,
            X = place.M31,
            Y = place.M32,
            Size = font_.usedSize_ * ScaleOf(place),
            Style = font_.GlyphStyle,
            Swell = swell_ * ScaleOf(place),
            Color = (int)(paint & 0xFF00FF00 | paint >> 16 & 0xFF | (paint & 0xFF) << 16),
            Clip = TaskClip,
        };
    }

    private static float ScaleOf(in Matrix3x2 place) =>
        Math.Min(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());

    /// <summary>Draws what a picture has noted down over the part of it that was drawn.</summary>
    private void DrawTasks(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        // They are noted in pixels, of which a finer picture has more.
        float dense = (float)image.width_ / image.drawnWidth_;
        (sx, sy, swidth, sheight) = (sx * dense, sy * dense, swidth * dense, sheight * dense);
        float share = Math.Min(width / swidth, height / sheight);
        (dx, dy) = (dx - share * sx, dy - share * sy);
        foreach (var (surface, area) in image.Touches)
        {
            if (!surface.ExistTouchComponent(area))
            {
                surface.AddTouchComponent(
                    area.id, (int)(dx + share * area.x), (int)(dy + share * area.y), (int)(share * area.width), (int)(share * area.height),
                    area.value, area.option);
            }
        }
        int color = color_;
        ClipRect(dx + share * sx, dy + share * sy, width, height, true);
        foreach (ref var text in image.Texts)
        {
            ClipTask(text.Clip);
            SetColor(text.Color);
            DrawLetters(text.Text.Span, share * text.Size, text.Style, share * text.Swell, Place(dx + share * text.X, dy + share * text.Y));
            PopClip();
        }
        SetColor(color);
        var onWindow = new Matrix3x2(share, 0, 0, share, dx, dy);
        float left = dx + share * sx;
        foreach (ref var balloon in image.IsRenderBalloon ? image.Balloons : [])
        {
            ClipTask(balloon.Clip);
            float x = dx + share * balloon.X, y = dy + share * balloon.Y, body = share * balloon.Scale * Balloon.HALF_BODY;
            bool isBeside = y > image.Covered.Top && y - Balloon.HEIGHT < image.Covered.Bottom;
            // Who can't be seen isn't heard, or half a word would stand at the edge.
            if (x >= left - body && x <= left + width + body)
            {
                balloon.Balloon.Draw(this, x, y, share * balloon.Scale, onWindow, isBeside ? left + image.Covered.Width : left, left + width);
            }
            PopClip();
        }
        PopClip();

        void ClipTask((int Left, int Top, int Right, int Bottom) clip) => ClipRect(
            dx + share * clip.Left, dy + share * clip.Top, share * (clip.Right - clip.Left), share * (clip.Bottom - clip.Top), true);
    }
}
