namespace zanvo.vexa.ui;

/// <summary>Tagged text in one call. What is drawn again is not laid out again.</summary>
public partial class TextLayout
{
    private const int DEFAULT_CACHE_SIZE = 512;

    private static RecentCache<CacheKey, TextLayout> cache_ = new(DEFAULT_CACHE_SIZE);

    private readonly record struct CacheKey(string Text, float Width, float Height, int LineSpace, int Anchor, int Size, int Style, bool Ruby, bool ForConsole);

    /// <summary>Draws a text in a box; answers the place it takes, from the point.</summary>
    /// <param name="lf">Counts outside Japanese and may be null.</param>
    /// <param name="w">-1 is without limit; so is a height of -1.</param>
    /// <param name="lineSpace">0 keeps the text on one line, which shrinks to the box.</param>
    /// <param name="ruby">Adds readings to words of the dictionary.</param>
    public static RectF Draw(
        TextFormat lf, Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby)
    {
        if (text == null)
        {
            return new RectF(x, y, 0, h);
        }
        using var sample = Profiler.Enabled ? Profiler.BeginSample("Texts") : default;
        bool formatted = g.BeginFormat(lf, ref x, ref y, ref anchor);
        var layout = Find(g.CurrentFont, text, w, h, lineSpace, anchor, ruby);
        layout.color_ = color;
        layout.Draw(g, x, y);
        g.EndFormat(formatted);
        float left = layout.composed_.Blocks.Count == 0 ? 0 : float.MaxValue;
        foreach (var block in layout.composed_.Blocks)
        {
            left = Math.Min(left, block.X);
        }
        return new RectF(left, y, layout.composed_.Width, h);
    }

    public static RectF Draw(
        Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, w, h, color, lineSpace, anchor, ruby);

    public static RectF Draw(TextFormat lf, Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(lf, g, text, x, y, -1, -1, color, Graphics.lineSpacing_, anchor, ruby);

    public static RectF Draw(Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, color, anchor, ruby);

    /// <summary>The width of a text with tags.</summary>
    public static float StringWidthF(TextFormat lf, Font font, string text)
    {
        int size = font.DrawnSize(lf);
        return Find(font, text, -1, -1, 0, 0, false).composed_.Width * size / font.usedSize_;
    }

    /// <summary>The width in whole units.</summary>
    public static int StringWidth(TextFormat lf, Font font, string text) => (int)(StringWidthF(lf, font, text) + 0.01f);

    /// <summary>How many texts are remembered at least.</summary>
    public static void SetCacheSize(int size) => cache_ = new(size);

    public static void ClearCache() => cache_.Clear();

    private static TextLayout Find(Font font, string text, float w, float h, int lineSpace, int anchor, bool ruby)
    {
        var key = new CacheKey(text, w, h, lineSpace, anchor, font.usedSize_, font.style_, ruby, Language.IsForConsole);
        if (!cache_.TryGet(key, out var layout))
        {
            layout = new TextLayout(true, false) { lineSpace_ = lineSpace, anchor_ = anchor, multiLine_ = lineSpace > 0, rubyEnable_ = ruby };
            layout.SetSize(w, h);
            layout.SetFont(font);
            layout.SetText(text);
            layout.Flush();
            cache_.Add(key, layout);
        }
        return layout;
    }
}
