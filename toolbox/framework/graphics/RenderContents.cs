namespace zanvo.vexa.ui;

/// <summary>Something small to draw: a frame of an animation or a drawing of one's own, in a tint.</summary>
public class RenderContents
{
    public delegate void RenderMethodDelegate(Graphics g, RectF rect);

    public Rect Rectangle;

    public RenderContents(Seb seb, int frame, int blendMode, int blendColor) : this(seb, frame, null, blendMode, blendColor)
    {
    }

    public RenderContents(RenderMethodDelegate method, Rect rect, int blendMode, int blendColor) : this(null, 0, method, blendMode, blendColor) =>
        Rectangle = rect;

    public RenderContents(Seb seb, int frame, RenderMethodDelegate method, int blendMode, int blendColor)
    {
        (Seb, Frame, RenderMethod, BlendMode, BlendColor) = (seb, frame, method, blendMode, blendColor);
        Rectangle = seb?.GetBRect(frame) ?? default;
    }

    public Seb Seb { get; set; }

    public int Frame { get; set; }

    /// <summary>One of the blend modes of <see cref="Graphics"/>, with its colour.</summary>
    public int BlendMode { get; set; }

    public int BlendColor { get; set; }

    public RenderMethodDelegate RenderMethod { get; }

    public static implicit operator RenderContents(Seb seb) => new(seb, 0, Graphics.BLEND_NONE, 0);

    public void Draw(Graphics g, float x, float y)
    {
        if (BlendMode != Graphics.BLEND_NONE)
        {
            g.PushBlendMode(BlendMode, BlendColor);
        }
        Seb?.Draw(g, x, y, Frame, -1);
        if (RenderMethod != null)
        {
            g.BeginLocalCoordination(ref x, ref y);
            RenderMethod(g, new RectF(x + Rectangle.X, y + Rectangle.Y, Rectangle.Width, Rectangle.Height));
            g.EndLocalCoordination();
        }
        if (BlendMode != Graphics.BLEND_NONE)
        {
            g.PopBlendMode();
        }
    }

    public override string ToString() => Seb?.GetName() ?? base.ToString();
}
