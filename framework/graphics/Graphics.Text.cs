namespace zanvo.vexa.ui;

/// <summary>Text: single lines, tagged text, outlines and shadows, and boxes that shrink what doesn't fit.</summary>
public partial class Graphics
{
    /// <summary>The width of outlines and shadows in units.</summary>
    public static float outlineWidth_ = 1;

    /// <summary>Units between the lines of tagged text.</summary>
    public static int lineSpacing_;

    /// <summary>Whether tags are read; otherwise they are drawn as they stand.</summary>
    public static bool autoTextLayout_ = true;

    private static readonly Stack<bool> autoTextLayoutStack_ = new();

    private const int TOP_LEFT = ANCHOR_LEFT | ANCHOR_TOP, ANCHOR_VERTICAL = ANCHOR_TOP | ANCHOR_MIDDLE | ANCHOR_BOTTOM;

    /// <summary>The smallest sizes that text shrinks to: in a box, and together with others.</summary>
    private const int SIZE_MIN = 3, SIZE_MIN_TOGETHER = 5;

    private static readonly (int Right, int Down)[] shadow_ = [(1, 0), (0, 1), (1, 1)];

    /// <summary>By how many units letters are drawn fatter, for outlines.</summary>
    private float swell_;

    private bool fontReduced_;

    /// <summary>What is drawn is the outline or shadow of tagged text: in one colour, without its pictures.</summary>
    internal bool IsBehindText { get; private set; }

    public static void SetLineSpace(int space) => lineSpacing_ = space;

    public static int GetLineSpace() => lineSpacing_;

    public static void SetOutlineWidth(float width) => outlineWidth_ = width;

    public static float GetOutlineWidth() => outlineWidth_;

    public static void SetAutoTextLayout(bool enable) => autoTextLayout_ = enable;

    public static bool IsAutoTextLayout() => autoTextLayout_;

    /// <summary>Sets the switch until <see cref="PopAutoTextLayout"/>.</summary>
    public static void PushAutoTextLayout(bool enable)
    {
        autoTextLayoutStack_.Push(autoTextLayout_);
        autoTextLayout_ = enable;
    }

    /// <summary>Answers how the switch was set.</summary>
    public static bool PopAutoTextLayout()
    {
        bool enable = autoTextLayout_;
        autoTextLayout_ = autoTextLayoutStack_.TryPop(out bool outer) ? outer : enable;
        return enable;
    }

    public static bool PeekAutoTextLayout() => autoTextLayout_;

    /// <summary>Draws a text, translated. The format counts outside Japanese and may be null.</summary>
    public void DrawString(TextFormat lf, string str, float x, float y, int anchor)
    {
        using var sample = Profiler.Enabled ? Profiler.BeginSample("Texts") : default;
        string text = Language.InternalTranslateEnable ? Language.TranslateText(str ?? "null", true) : str ?? "null";
        if (IsLaidOut(text))
        {
            DrawString2(lf, text, x, y, anchor);
            return;
        }
        bool formatted = BeginFormat(lf, ref x, ref y, ref anchor);
        float width = (anchor & (ANCHOR_CENTER | ANCHOR_RIGHT)) == 0 ? 0 : font_.MeasureLine(text) * font_.usedSize_;
        x -= (anchor & ANCHOR_CENTER) != 0 ? width / 2 : width;
        y -= (anchor & ANCHOR_MIDDLE) != 0 ? font_.usedSize_ / 2f : (anchor & ANCHOR_BOTTOM) != 0 ? font_.usedSize_ : 0;
        DrawLine(text.AsMemory(), x, y);
        EndFormat(formatted);
    }

    public void DrawString(string str, float x, float y, int anchor = TOP_LEFT) => DrawString(null, str, x, y, anchor);

    public void DrawString(TextFormat lf, string str, float x, float y) => DrawString(lf, str, x, y, TOP_LEFT);

    public void DrawString(string str, float x, float y, int anchor, int color) => DrawString(null, str, x, y, anchor, color);

    public void DrawString(TextFormat lf, string str, float x, float y, int anchor, int color)
    {
        int old = color_;
        SetColor(color);
        DrawString(lf, str, x, y, anchor);
        SetColor(old);
    }

    public void DrawChars(char[] data, float x, float y, int off, int len) => DrawString(new string(data, off, len), x, y);

    public void DrawString(long v, float x, float y, int anchor = TOP_LEFT) => DrawString(null, v, x, y, anchor);

    public void DrawString(TextFormat lf, long v, float x, float y, int anchor = TOP_LEFT) => DrawString(lf, JString.ValueOf(v), x, y, anchor);

    /// <summary>Draws a text with tags, also while these are switched off for others.</summary>
    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor = TOP_LEFT) =>
        TextLayout.Draw(lf, this, str ?? "null", x, y, color_, anchor, false);

    public void DrawString2(string str, float x, float y, int anchor = TOP_LEFT) => DrawString2(null, str, x, y, anchor);

    public void DrawString2(string str, float x, float y, int anchor, int color) => DrawString2(null, str, x, y, anchor, color);

    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor, int color) =>
        TextLayout.Draw(lf, this, str ?? "null", x, y, color, anchor, false);

    /// <summary>Draws a text in the current colour with an outline in another.</summary>
    public void DrawStringBold(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        BeginBehindText(outlineWidth_);
        DrawString(lf, str, x, y, anchor, color);
        EndBehindText();
        DrawString(lf, str, x, y, anchor);
    }

    public void DrawStringBold(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringBold(null, str, x, y, color, anchor);

    public void DrawStringBold2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        BeginBehindText(outlineWidth_);
        DrawString2(lf, str, x, y, anchor, color);
        EndBehindText();
        DrawString2(lf, str, x, y, anchor);
    }

    public void DrawStringBold2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringBold2(null, str, x, y, color, anchor);

    /// <summary>Draws a text in the current colour with a shadow in another, to the lower right.</summary>
    public void DrawStringShadow(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        BeginBehindText(0);
        foreach (var (right, down) in shadow_)
        {
            DrawString(lf, str, x + right * outlineWidth_, y + down * outlineWidth_, anchor, color);
        }
        EndBehindText();
        DrawString(lf, str, x, y, anchor);
    }

    public void DrawStringShadow(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringShadow(null, str, x, y, color, anchor);

    public void DrawStringShadow2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        BeginBehindText(0);
        foreach (var (right, down) in shadow_)
        {
            DrawString2(lf, str, x + right * outlineWidth_, y + down * outlineWidth_, anchor, color);
        }
        EndBehindText();
        DrawString2(lf, str, x, y, anchor);
    }

    public void DrawStringShadow2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringShadow2(null, str, x, y, color, anchor);

    /// <summary>Draws a text in a box of a width, smaller if it doesn't fit; a negative width reaches to the left. Answers the width it takes.</summary>
    public float DrawText(TextFormat lf, string str, float x, float y, float width, int anchor) => DrawBox(lf, str, x, y, width, anchor, color_);

    public float DrawText(string str, float x, float y, float width, int anchor) => DrawText(null, str, x, y, width, anchor);

    public float DrawTextBold(TextFormat lf, string str, float x, float y, float width, int color, int anchor)
    {
        BeginBehindText(outlineWidth_);
        DrawBox(lf, str, x, y, width, anchor, color);
        EndBehindText();
        return DrawText(lf, str, x, y, width, anchor);
    }

    public float DrawTextBold(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextBold(null, str, x, y, width, color, anchor);

    public float DrawTextShadow(TextFormat lf, string str, float x, float y, float width, int color, int anchor)
    {
        BeginBehindText(0);
        foreach (var (right, down) in shadow_)
        {
            DrawBox(lf, str, x + right * outlineWidth_, y + down * outlineWidth_, width, anchor, color);
        }
        EndBehindText();
        return DrawText(lf, str, x, y, width, anchor);
    }

    public float DrawTextShadow(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextShadow(null, str, x, y, width, color, anchor);

    public int StringWidth(string text) => font_.StringWidth(text);

    public int StringWidth(TextFormat lf, string text) => font_.StringWidth(lf, text);

    public float StringWidthF(string text) => font_.StringWidthF(text);

    public float StringWidthF(TextFormat lf, string text) => font_.StringWidthF(lf, text);

    /// <summary>The width that <see cref="DrawText(TextFormat, string, float, float, float, int)"/> answers.</summary>
    public float TextWidth(TextFormat lf, string str, float width)
    {
        int size = font_.SizeFor(lf);
        return font_.StringWidthF(lf, str ?? "null") * FittingSize(lf, str ?? "null", Math.Abs(width), SIZE_MIN) / size;
    }

    public float TextWidth(string str, float width) => TextWidth(null, str, width);

    /// <summary>The largest font size at which all texts fit a width, or -1 if they do as it is.</summary>
    public int GetFontSize(int widthMax, ReadOnlySpan<string> strings)
    {
        int size = font_.usedSize_;
        foreach (string text in strings)
        {
            size = Math.Min(size, FittingSize(null, text, widthMax, SIZE_MIN_TOGETHER));
        }
        return size == font_.usedSize_ ? -1 : size;
    }

    /// <summary>Makes the font small enough for all texts to fit, unless the language has short words; answers by how much.</summary>
    public int BeginReduceFont(int widthMax, ReadOnlySpan<string> strings)
    {
        int old = font_.usedSize_, size = Language.IsShortWords() ? -1 : GetFontSize(widthMax, strings);
        if (size == -1)
        {
            return 0;
        }
        PushHeight(size);
        fontReduced_ = true;
        return old - size;
    }

    public void EndReduceFont()
    {
        if (fontReduced_)
        {
            fontReduced_ = false;
            PopFont();
        }
    }

    /// <summary>Whether a translated text has lines or tags that count.</summary>
    internal static bool IsLaidOut(string text) => text.AsSpan().IndexOfAny('<', '\n') is >= 0 and var i && (autoTextLayout_ || text.IndexOf('\n', i) >= 0);

    /// <summary>Outside Japanese, takes size, place and anchor over from a format, or writes smaller if the language asks for it.</summary>
    /// <returns>What <see cref="EndFormat"/> wants to hear.</returns>
    internal bool BeginFormat(TextFormat lf, ref float x, ref float y, ref int anchor)
    {
        int size = font_.usedSize_, drawn = font_.DrawnSize(lf);
        if (Language.Japanese() || (lf == null && drawn == size))
        {
            return false;
        }
        PushHeight(drawn);
        Font.PushLocalizeSetting(false);
        if (lf != null)
        {
            (x, y, anchor) = (lf.GetX(x), lf.GetY(y), lf.GetAnchor(anchor));
        }
        if (lf is null or { HasFont: false } && (anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0)
        {
            y += (size - drawn) / 2f;
        }
        return true;
    }

    internal void EndFormat(bool formatted)
    {
        if (formatted)
        {
            Font.PopLocalizeSetting();
            PopFont();
        }
    }

    /// <summary>Draws only the shadow of a text, all in one colour.</summary>
    internal void DrawShadow(string text, float x, float y, int color)
    {
        BeginBehindText(0);
        DrawString(text, x, y, TOP_LEFT, color);
        EndBehindText();
    }

    /// <summary>Draws what lies behind an outlined line in the current font.</summary>
    internal void DrawOutline(ReadOnlyMemory<char> line, int color)
    {
        int old = color_;
        SetColor(color);
        BeginBehindText(outlineWidth_);
        DrawLine(line, 0, 0);
        EndBehindText();
        SetColor(old);
    }

    private void BeginBehindText(float swell) => (IsBehindText, swell_) = (true, swell);

    private void EndBehindText() => (IsBehindText, swell_) = (false, 0);

    private void ResetText()
    {
        EndBehindText();
        fontReduced_ = false;
    }

    private float DrawBox(TextFormat lf, string str, float x, float y, float width, int anchor, int color)
    {
        str ??= "null";
        x += Math.Min(width, 0);
        width = Math.Abs(width);
        bool formatted = BeginFormat(lf, ref x, ref y, ref anchor);
        PushHeight(FittingSize(null, str, width, SIZE_MIN));
        int height = font_.usedSize_;
        y -= (anchor & ANCHOR_MIDDLE) != 0 ? height / 2f : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0;
        float taken = TextLayout.Draw(this, str, x, y, width, height, color, lineSpacing_, anchor & ~ANCHOR_VERTICAL | ANCHOR_TOP, false).Width;
        PopFont();
        EndFormat(formatted);
        return taken;
    }

    /// <summary>The largest size up to the current one at which a text fits a width.</summary>
    internal int FittingSize(TextFormat lf, string text, float width, int least)
    {
        int size = font_.SizeFor(lf);
        float needed = font_.StringWidth(lf, text);
        return needed <= width ? size : Math.Clamp((int)(size * width / needed), Math.Min(least, size), size);
    }
}
