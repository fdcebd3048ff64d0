using System.Numerics;

namespace zanvo.vexa.ui;

/// <summary>Drawing a balloon. Its own units begin where its tail points.</summary>
public partial class Balloon
{
    /// <summary>Of one with a single line, down to where it points.</summary>
    internal const int HEIGHT = 20;

    /// <summary>How far outside a view somebody may stand of whom a part is still seen in it.</summary>
    internal const int HALF_BODY = 9;

    private const int TAIL = 9, FONT_SIZE = 9, FONT_SIZE_MIN = 5;

    /// <summary>The tail begins left of the place that it points at, and keeps away from the corners.</summary>
    private const int TAIL_LEFT = -5, TAIL_MARGIN = 4;

    /// <summary>How far callbacks may draw out of the balloon when a side of it is cut off.</summary>
    private const int OVERHANG = 200;

    private static Edges border_ = new(float.NaN, float.NaN, float.NaN, float.NaN);

    private record struct Edges(float Left, float Top, float Right, float Bottom);

    /// <summary>No balloon leaves these edges of the surface; one that isn't a number is open.</summary>
    public static void SetBorder(float left, float right, float top, float bottom) => border_ = new(left, top, right, bottom);

    /// <summary>Draws an empty balloon of the framework's own, with the tail in the middle.</summary>
    public static void DrawTemplate(Graphics g, int x, int y, int width, int height) =>
        DrawWindow(g, Zanvolib.Balloon, x, y, width, height, x + width / 2 + TAIL_LEFT);

    /// <summary>Draws it with the tip of its tail at the point.</summary>
    public void Draw(Graphics g, float x, float y)
    {
        if (!g.KeepBalloon(this, x, y))
        {
            Draw(g, x, y, 1, Matrix3x2.Identity, float.NaN, float.NaN);
        }
        Frame++;
    }

    /// <summary>Draws it whole between two edges of the context; one that isn't a number is open.</summary>
    /// <param name="surface">Where places of the surface lie for the context.</param>
    internal void Draw(Graphics g, float x, float y, float scale, in Matrix3x2 surface, float first, float last)
    {
        int color = g.GetColor();
        scale *= Scale;
        // In this order the scale also counts for places inside the balloon.
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(x, y);
        g.PushFont(FontSize);
        g.PushHeight(g.FittingSize(null, Text, WidthMax > 0 ? WidthMax : int.MaxValue, FONT_SIZE_MIN));
        DrawBody(g, surface * Matrix3x2.CreateTranslation(-x, -y) * Matrix3x2.CreateScale(1 / scale), ((first - x) / scale, (last - x) / scale));
        g.PopFont();
        g.PopFont();
        g.EndLocalCoordination();
        g.PopMatrix();
        g.SetColor(color);
    }

    /// <summary>The window is so wide that the text reaches a little into its edges.</summary>
    private void DrawBody(Graphics g, in Matrix3x2 surface, (float First, float Last) room)
    {
        int size = g.CurrentFont.usedSize_, textWidth = g.StringWidth(Text), inner = Math.Max(textWidth - 3, 0) / 2 * 2;
        int left = Seb?.GetBRect(0).Width ?? 0, right = Seb?.GetBRect(2).Width ?? 0, lower = Seb?.GetBRect(6).Height ?? 0;
        int width = inner + left + right + leftSpace_ + rightSpace_;
        int height = (Seb == null ? size : Seb.GetBRect(0).Height + lower + Math.Max(size - FONT_SIZE, 0)) + topSpace_ + bottomSpace_;
        float x = Within(-(width / 2) - 1, width, surface.M11, surface.M31, border_.Left, border_.Right);
        x = Within(x, width, 1, 0, room.First, room.Last);
        float y = Within(-height - 2, height, surface.M22, surface.M32, border_.Top, border_.Bottom);
        bool clips = clip_ != null || maskList_.Count > 0;
        if (clips && !BeginClip(g, new Edges(x, y, x + width, y + height + (isTail_ ? 2 : 0)), surface))
        {
            return;
        }
        DrawWindow(g, Seb, x, y, width, height, isTail_ ? TAIL_LEFT : float.NaN);
        float overlap = (textWidth - inner) / 2, textX = x + left + leftSpace_ - overlap, textY = y + 4 + topSpace_;
        DrawText(g, textX, textY + Math.Max(FONT_SIZE - size, 0) / 2f);
        float leftX = x + left - overlap, rightX = x + width - right - rightSpace_ + overlap;
        DrawPicture(g, leftPicture_, leftX, textY, size);
        DrawPicture(g, rightPicture_, rightX + 1, textY, size);
        float top = y + (Seb?.GetBRect(0).Height ?? 0) - 4, high = y + height - lower + 5 - top;
        RectF leftRoom = new(leftX, top, leftSpace_, high), rightRoom = new(rightX, top, rightSpace_, high);
        render_?.Invoke(g, textY, leftRoom, rightRoom);
        render2_?.Invoke(g, textY, leftRoom, rightRoom, Frame);
        if (clips)
        {
            g.PopClip();
        }
    }

    private void DrawText(Graphics g, float x, float y)
    {
        if (isShadow_)
        {
            g.DrawShadow(Text, x, y + 0.5f, shadowColor_);
        }
        g.SetColor(TextColor);
        g.DrawString(Text, x, y);
    }

    /// <summary>Draws a picture in the middle of the line's height.</summary>
    private static void DrawPicture(Graphics g, (Seb Seb, int Frame) picture, float x, float y, int lineHeight)
    {
        if (picture.Seb != null)
        {
            var box = picture.Seb.GetBRect(picture.Frame);
            picture.Seb.Draw(g, x - box.X, y - box.Y + (lineHeight - box.Height) / 2, picture.Frame, -1);
        }
    }

    private static void DrawWindow(Graphics g, Seb seb, float x, float y, int width, int height, float tail)
    {
        if (seb == null)
        {
            return;
        }
        seb.DrawRect(g, x, y, width, height, 0);
        float point = tail - TAIL_LEFT;
        if (point >= x && point <= x + width)
        {
            float last = x + width - TAIL_MARGIN - seb.GetBRect(TAIL).Width;
            seb.Draw(g, Math.Max(Math.Min(tail, last), x + TAIL_MARGIN), y + height - TAIL_MARGIN, TAIL, -1);
        }
    }

    /// <summary>Moves a length between two borders of the surface. Where it is too long, the second one holds.</summary>
    private static float Within(float start, int length, float scale, float origin, float first, float last)
    {
        start = float.IsNaN(first) ? start : Math.Max(start, first * scale + origin);
        return float.IsNaN(last) ? start : Math.Min(start, last * scale + origin - length);
    }

    /// <summary>Leaves out what must stay free; answers whether the balloon is drawn at all.</summary>
    private bool BeginClip(Graphics g, Edges box, in Matrix3x2 surface)
    {
        var clip = new Edges(box.Left - OVERHANG, box.Top - OVERHANG, box.Right + OVERHANG, box.Bottom + OVERHANG);
        if (clip_ is { } shown)
        {
            var (left, top, right, bottom) = Place(shown, surface);
            clip = new(Math.Max(clip.Left, left), Math.Max(clip.Top, top), Math.Min(clip.Right, right), Math.Min(clip.Bottom, bottom));
            box = new(Math.Max(box.Left, left), Math.Max(box.Top, top), Math.Min(box.Right, right), Math.Min(box.Bottom, bottom));
        }
        foreach (var mask in maskList_)
        {
            if (!CutOff(Place(mask, surface), ref box, ref clip))
            {
                return false;
            }
        }
        g.ClipRect(clip.Left, clip.Top, clip.Right - clip.Left, clip.Bottom - clip.Top, true);
        return true;
    }

    /// <summary>Cuts off the side that a mask covers; answers false if what is left isn't a rectangle.</summary>
    private static bool CutOff(in Edges mask, ref Edges box, ref Edges clip)
    {
        if (mask.Right <= box.Left || mask.Left >= box.Right || mask.Bottom <= box.Top || mask.Top >= box.Bottom)
        {
            return true;
        }
        bool left = mask.Left <= box.Left, right = mask.Right >= box.Right, top = mask.Top <= box.Top, bottom = mask.Bottom >= box.Bottom;
        switch (left, top, right, bottom)
        {
            case (false, true, true, true):
                box.Right = clip.Right = mask.Left;
                return true;
            case (true, false, true, true):
                box.Bottom = clip.Bottom = mask.Top;
                return true;
            case (true, true, false, true):
                box.Left = clip.Left = mask.Right;
                return true;
            case (true, true, true, false):
                box.Top = clip.Top = mask.Bottom;
                return true;
            default:
                return false;
        }
    }

    private static Edges Place(in RectF area, in Matrix3x2 surface)
    {
        var start = Vector2.Transform(new(area.Left, area.Top), surface);
        var end = Vector2.Transform(new(area.Right, area.Bottom), surface);
        return new(start.X, start.Y, end.X, end.Y);
    }
}
