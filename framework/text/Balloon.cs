namespace zanvo.vexa.ui;

/// <summary>A speech balloon whose tail points at a place. It is as wide as its text, which may have tags.</summary>
public class Balloon
{
    public const int COLOR_BLUE = unchecked((int)0xFF0C45FB), COLOR_RED = unchecked((int)0xFFFF3838),
        COLOR_BLACK = unchecked((int)0xFF1E1E1E), COLOR_SHADOW = unchecked((int)0xFFACACAC);

    private const int TAIL = 9, FONT_SIZE = 9, FONT_SIZE_MIN = 5;

    private bool isTail_ = true, isShadow_ = true;
    private int shadowColor_ = COLOR_SHADOW;

    public Balloon(string text, int color) => (Text, TextColor) = (text, color);

    public Balloon(Balloon balloon) => Copy(balloon);

    /// <summary>In Japanese, to be translated each time.</summary>
    public string Text { get; set; }

    public int TextColor { get; set; }

    public float Scale { get; set; } = 1;

    /// <summary>Frames 0 to 8 are the pieces of the window, 9 is the tail. Without it only the text is drawn.</summary>
    public Seb Seb { get; set; }

    public int FontSize { get; set; } = FONT_SIZE;

    /// <summary>The text shrinks to this width; 0 is without limit.</summary>
    public int WidthMax { get; set; }

    public void SetTail(bool show) => isTail_ = show;

    public void SetShadow(bool show, int color) => (isShadow_, shadowColor_) = (show, color);

    /// <summary>Becomes the same as another balloon.</summary>
    public void Copy(Balloon balloon)
    {
        (Text, TextColor, Scale, Seb) = (balloon.Text, balloon.TextColor, balloon.Scale, balloon.Seb);
        (FontSize, WidthMax) = (balloon.FontSize, balloon.WidthMax);
        (isTail_, isShadow_, shadowColor_) = (balloon.isTail_, balloon.isShadow_, balloon.shadowColor_);
    }

    /// <summary>Draws it with the tip of its tail at the point.</summary>
    public void Draw(Graphics g, float x, float y)
    {
        if (!g.KeepBalloon(this, x, y))
        {
            Draw(g, x, y, 1);
        }
    }

    internal void Draw(Graphics g, float x, float y, float scale)
    {
        int color = g.GetColor();
        g.BeginLocalCoordination(x, y);
        g.PushMatrix(Matrix.ScaleTemporary(Scale * scale, Scale * scale, 0, 0));
        g.PushFont(FontSize);
        g.PushFont(g.FittingSize(null, Text, WidthMax > 0 ? WidthMax : int.MaxValue, FONT_SIZE_MIN));
        DrawBody(g);
        g.PopFont();
        g.PopFont();
        g.PopMatrix();
        g.EndLocalCoordination();
        g.SetColor(color);
    }

    /// <summary>The window is so wide that the text reaches a little into its edges.</summary>
    private void DrawBody(Graphics g)
    {
        int size = g.CurrentFont.usedSize_, textWidth = g.StringWidth(Text), inner = Math.Max(textWidth - 3, 0) / 2 * 2;
        int left = 0, height = size;
        if (Seb != null)
        {
            left = Seb.GetBRect(0).Width;
            height = Seb.GetBRect(0).Height + Seb.GetBRect(6).Height + Math.Max(size - FONT_SIZE, 0);
        }
        int width = inner + left + (Seb?.GetBRect(2).Width ?? 0), x = -(width / 2) - 1, y = -height - 2;
        if (Seb != null)
        {
            DrawWindow(g, x, y, width, height);
        }
        float textX = x + left - (textWidth - inner) / 2, textY = y + 4 + Math.Max(FONT_SIZE - size, 0) / 2f;
        if (isShadow_)
        {
            g.DrawShadow(Text, textX, textY + 0.5f, shadowColor_);
        }
        g.SetColor(TextColor);
        g.DrawString(Text, textX, textY);
    }

    private void DrawWindow(Graphics g, int x, int y, int width, int height)
    {
        const int Left = -5, Margin = 4;
        Seb.DrawRect(g, x, y, width, height, 0);
        if (isTail_ && Left >= x + Margin && Left + Seb.GetBRect(TAIL).Width <= x + width - Margin)
        {
            Seb.Draw(g, Left, y + height - Margin, TAIL, -1);
        }
    }
}
