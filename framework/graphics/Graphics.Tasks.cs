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
        var on = new Placing(image, dx, dy, width, height, sx, sy, swidth, sheight);
        foreach (var (surface, area) in image.Touches)
        {
            if (!surface.ExistTouchComponent(area))
            {
                surface.AddTouchComponent(
                    area.id, (int)on.X(area.x), (int)on.Y(area.y), (int)(on.Share * area.width), (int)(on.Share * area.height), area.value, area.option);
            }
        }
        int color = color_;
        ClipRect(dx, dy, width, height, true);
        foreach (ref var text in image.Texts)
        {
            ClipTask(on, text.Clip);
            SetColor(text.Color);
            DrawLetters(text.Text.Span, on.Share * text.Size, text.Style, on.Share * text.Swell, Place(on.X(text.X), on.Y(text.Y)));
            PopClip();
        }
        SetColor(color);
        PopClip();
        if (image.IsRenderBalloon)
        {
            DrawBalloons(image, dx, dy, width, height, sx, sy, swidth, sheight);
        }
    }

    /// <summary>
    /// Draws the balloons of a picture over the part of it that was drawn. Whoever draws something between the two sets
    /// <see cref="Image.IsRenderBalloon"/> to false and calls this after it.
    /// </summary>
    public void DrawBalloons(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        var on = new Placing(image, dx, dy, width, height, sx, sy, swidth, sheight);
        var onWindow = new Matrix3x2(on.Share, 0, 0, on.Share, on.X(0), on.Y(0));
        ClipRect(dx, dy, width, height, true);
        foreach (ref var balloon in image.Balloons)
        {
            ClipTask(on, balloon.Clip);
            float x = on.X(balloon.X), y = on.Y(balloon.Y), body = on.Share * balloon.Scale * Balloon.HALF_BODY;
            bool isBeside = y > image.Covered.Top && y - Balloon.HEIGHT < image.Covered.Bottom;
            // Who can't be seen isn't heard, or half a word would stand at the edge.
            if (x >= dx - body && x <= dx + width + body)
            {
                balloon.Balloon.Draw(this, x, y, on.Share * balloon.Scale, onWindow, isBeside ? dx + image.Covered.Width : dx, dx + width);
            }
            PopClip();
        }
        PopClip();
    }

    private void ClipTask(in Placing on, (int Left, int Top, int Right, int Bottom) clip) =>
        ClipRect(on.X(clip.Left), on.Y(clip.Top), on.Share * (clip.Right - clip.Left), on.Share * (clip.Bottom - clip.Top), true);

    /// <summary>Where the pixels of a picture are that is drawn over a rectangle.</summary>
    private readonly struct Placing
    {
        private readonly float left_, top_;

        public Placing(Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
        {
            // Tasks are noted in pixels, of which a finer picture has more.
            float dense = (float)image.width_ / image.drawnWidth_;
            Share = Math.Min(width / (dense * swidth), height / (dense * sheight));
            (left_, top_) = (dx - Share * dense * sx, dy - Share * dense * sy);
        }

        /// <summary>Units that a pixel takes.</summary>
        public float Share { get; }

        public float X(float x) => left_ + Share * x;

        public float Y(float y) => top_ + Share * y;
    }
}
