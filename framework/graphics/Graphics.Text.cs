using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Text: single lines, tagged text, outlines and shadows, and boxes that shrink what doesn't fit.</summary>
public partial class Graphics
{
    /// <summary>Width of outlines and shadows, and how many extra rings they are made of.</summary>
    public static float outlineWidth_ = 1;
    public static int outlineQuality_;

    public static int lineSpacing_;

    /// <summary>Whether texts with tags are laid out, unless pushed otherwise.</summary>
    public static bool autoTextLayout_ = true;

    public bool fontScaleOffsetEnable_ = true;

    private const int TOP_LEFT = ANCHOR_LEFT | ANCHOR_TOP;

    public static void SetLineSpace(int space) => lineSpacing_ = space;

    public static int GetLineSpace() => lineSpacing_;

    public static void SetOutlineWidth(float width) => outlineWidth_ = width;

    public static float GetOutlineWidth() => outlineWidth_;

    public static void SetOutlineQuality(int quality) => outlineQuality_ = quality;

    public static int GetOutlineQuality() => outlineQuality_;

    /// <summary>One line of text, translated.</summary>
    public void DrawString(TextFormat lf, string str, float x, float y, int anchor)
    {
        str ??= "null";
        PushBlendMode(BLEND_NONE, 0);
        if (isGUI_)
        {
            x -= (anchor & ANCHOR_CENTER) != 0 ? font_.StringWidthF(str) / 2 : (anchor & ANCHOR_RIGHT) != 0 ? font_.StringWidthF(str) : 0;
            y -= (anchor & ANCHOR_MIDDLE) != 0 ? font_.usedSize_ / 2f : (anchor & ANCHOR_BOTTOM) != 0 ? font_.usedSize_ : 0;
            DrawLetters(str, Place(x, y));
        }
        else
        {
            KeepText(str, Place(x, y), anchor);
        }
        PopBlendMode();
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

    public void DrawString(long v, float x, float y, int anchor = TOP_LEFT) => DrawString(null, v, x, y, anchor);

    public void DrawString(TextFormat lf, long v, float x, float y, int anchor = TOP_LEFT) => DrawString(lf, v.ToString(), x, y, anchor);

    /// <summary>Text with tags.</summary>
    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor = TOP_LEFT) => DrawString(lf, str, x, y, anchor);

    public void DrawString2(string str, float x, float y, int anchor = TOP_LEFT) => DrawString2(null, str, x, y, anchor);

    public void DrawString2(string str, float x, float y, int anchor, int color) => DrawString2(null, str, x, y, anchor, color);

    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor, int color)
    {
        int old = color_;
        SetColor(color);
        DrawString2(lf, str, x, y, anchor);
        SetColor(old);
    }

    /// <summary>Text in the current colour with an outline in another.</summary>
    public void DrawStringBold(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        int old = color_;
        SetColor(color);
        for (int i = 0; i < 9; i++)
        {
            if (i != 4)
            {
                DrawString(lf, str, x + (i % 3 - 1) * outlineWidth_, y + (i / 3 - 1) * outlineWidth_, anchor);
            }
        }
        SetColor(old);
        DrawString(lf, str, x, y, anchor);
    }

    public void DrawStringBold(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringBold(null, str, x, y, color, anchor);

    public void DrawStringBold2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringBold(lf, str, x, y, color, anchor);

    public void DrawStringBold2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringBold2(null, str, x, y, color, anchor);

    /// <summary>Text in the current colour with a shadow in another.</summary>
    public void DrawStringShadow(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT)
    {
        DrawString(lf, str, x + outlineWidth_, y, anchor, color);
        DrawString(lf, str, x, y + outlineWidth_, anchor, color);
        DrawString(lf, str, x + outlineWidth_, y + outlineWidth_, anchor, color);
        DrawString(lf, str, x, y, anchor);
    }

    public void DrawStringShadow(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringShadow(null, str, x, y, color, anchor);

    public void DrawStringShadow2(TextFormat lf, string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringShadow(lf, str, x, y, color, anchor);

    public void DrawStringShadow2(string str, float x, float y, int color, int anchor = TOP_LEFT) =>
        DrawStringShadow2(null, str, x, y, color, anchor);

    /// <summary>Text laid out in a box of a width, shrunk if it doesn't fit; answers the width it takes.</summary>
    public float DrawText(TextFormat lf, string str, float x, float y, float width, int anchor) => throw null;

    public float DrawText(string str, float x, float y, float width, int anchor) => DrawText(null, str, x, y, width, anchor);

    public float DrawTextBold(TextFormat lf, string str, float x, float y, float width, int color, int anchor) => throw null;

    public float DrawTextBold(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextBold(null, str, x, y, width, color, anchor);

    public float DrawTextShadow(TextFormat lf, string str, float x, float y, float width, int color, int anchor) => throw null;

    public float DrawTextShadow(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextShadow(null, str, x, y, width, color, anchor);

    public int StringWidth(string text) => font_.StringWidth(text);

    public int StringWidth(TextFormat lf, string text) => font_.StringWidth(lf, text);

    public float StringWidthF(string text) => font_.StringWidthF(text);

    public float StringWidthF(TextFormat lf, string text) => font_.StringWidthF(lf, text);

    /// <summary>The width a text takes in a box of a width.</summary>
    public float TextWidth(TextFormat lf, string str, float width) => throw null;

    public float TextWidth(string str, float width) => TextWidth(null, str, width);

    /// <summary>The largest font size at which all texts fit a width, or -1 if they do.</summary>
    public int GetFontSize(int widthMax, string[] strings) => throw null;

    /// <summary>Makes the font small enough for all texts to fit; answers by how much.</summary>
    public int BeginReduceFont(int widthMax, string[] strings) => throw null;

    public void EndReduceFont() => throw null;

    public static void SetAutoTextLayout(bool enable) => autoTextLayout_ = enable;

    public static bool IsAutoTextLayout() => autoTextLayout_;

    public static void PushAutoTextLayout(bool enable) => throw null;

    public static bool PopAutoTextLayout() => throw null;

    public static bool PeekAutoTextLayout() => throw null;

    private void ResetText() => fontScaleOffsetEnable_ = true;

    /// <summary>Text in a target is drawn with its picture, later and in the window's own pixels.</summary>
    private void KeepText(string text, in Matrix3x2 place, int anchor)
    {
        ref var task = ref offscreen_.image_.AddTextRenderTask();
        (task.Text, task.X, task.Y, task.Anchor) = (text, place.M31, place.M32, anchor);
        uint paint = ShapePaint();
        task.Color = (int)(paint & 0xFF00FF00 | paint >> 16 & 0xFF | (paint & 0xFF) << 16);
        task.Clip = clipEnable_ ? clipRegion_ : (0, 0, width_, height_);
        task.Font.Copy(font_);
        float scale = Math.Min(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
        task.Font.SetSize((int)(font_.usedSize_ * scale + 0.001f), false);
    }

    /// <summary>Draws the texts of a picture over the part of it that was drawn.</summary>
    private void DrawKeptTexts(
        Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight)
    {
        float share = Math.Min(width / swidth, height / sheight);
        int color = color_;
        PushFont();
        for (int i = 0; i < image.textRenderTasksNum_; i++)
        {
            ref var task = ref image.textRenderTasks_[i];
            var (left, top, right, bottom) = task.Clip;
            ClipRect(dx, dy, width, height, true);
            ClipRect(dx + share * (left - sx), dy + share * (top - sy), share * (right - left), share * (bottom - top), false);
            fontBuffer_.Copy(task.Font);
            fontBuffer_.SetSize((int)(share * task.Font.usedSize_ + 0.01f), false);
            SetFont(fontBuffer_);
            SetColor(task.Color);
            DrawString(task.Text, dx + share * (task.X - sx), dy + share * (task.Y - sy), task.Anchor);
            PopClip();
        }
        PopFont();
        SetColor(color);
    }

    /// <summary>Letters in the target's own pixels, never stretched ones; a text that stands upright stays on whole pixels.</summary>
    private void DrawLetters(string text, in Matrix3x2 place)
    {
        Vector2 along = new(place.M11, place.M12), down = new(place.M21, place.M22);
        float wide = along.Length(), high = down.Length(), scale = Math.Min(wide, high);
        int size = (int)(font_.usedSize_ * scale + 0.001f);
        if (size < 1)
        {
            return;
        }
        (along, down) = (along / wide, down / high);
        var (ascent, descent) = Machine.Glyphs.Height(size, font_.GlyphStyle);
        float baseLine = (font_.usedSize_ * high - ascent - descent) / 2 + ascent, pen = 0;
        uint paint = ShapePaint();
        bool upright = along == Vector2.UnitX && down == Vector2.UnitY;
        foreach (var rune in text.EnumerateRunes())
        {
            var letter = GlyphAtlas.Find(rune.Value, size, font_.GlyphStyle);
            var corner = place.Translation + along * (pen + letter.Left) + down * (baseLine + letter.Top);
            pen += letter.Advance;
            if (letter.Page != null)
            {
                DrawLetter(letter, upright ? new Vector2(MathF.Round(corner.X), MathF.Round(corner.Y)) : corner, along, down, paint);
            }
        }
    }

    private void DrawLetter(in GlyphAtlas.Letter letter, Vector2 corner, Vector2 along, Vector2 down, uint paint)
    {
        (along, down) = (along * letter.Width, down * letter.Height);
        float u = 1f / letter.Page.Width, v = 1f / letter.Page.Height;
        float left = letter.X * u, right = (letter.X + letter.Width) * u, top = letter.Y * v, bottom = (letter.Y + letter.Height) * v;
        var corners = Quad(letter.Page);
        corners[0] = new Vertex { X = corner.X, Y = corner.Y, U = left, V = top, Rgba = paint };
        corners[1] = new Vertex { X = corner.X + along.X, Y = corner.Y + along.Y, U = right, V = top, Rgba = paint };
        corner += down;
        corners[2] = new Vertex { X = corner.X + along.X, Y = corner.Y + along.Y, U = right, V = bottom, Rgba = paint };
        corners[3] = new Vertex { X = corner.X, Y = corner.Y, U = left, V = bottom, Rgba = paint };
        Drawn();
    }
}
