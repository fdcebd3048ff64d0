using System.Runtime.InteropServices;
using SkiaSharp;

namespace Noren.Host;

/// <summary>Draws letters with the system's fonts: BIZ UDGothic if it is there, else another Japanese font, and for what that lacks any font that has it.</summary>
public sealed class FontGlyphs : IGlyphs
{
    /// <summary>Fonts are measured at this size and the answer is scaled, so that it is the same share of an em at every size.</summary>
    private const float Em = 1024;

    /// <summary>The room beside a letter whose font leaves too much.</summary>
    private const float Side = 0.04f;

    private static readonly string[] Families =
    [
        "BIZ UDGothic", "Noto Sans Mono CJK JP", "Noto Sans CJK JP", "Hiragino Sans", "Yu Gothic", "MS Gothic",
        "IPAGothic", "TakaoGothic", "VL Gothic",
    ];

    private readonly Lock padlock = new();
    private readonly SKTypeface[] faces = new SKTypeface[4];
    private readonly (float Ascent, float Descent)[] heights = new (float, float)[4];
    private readonly Dictionary<(int CodePoint, GlyphStyle Style), Letter> letters = [];

    public FontGlyphs()
    {
        for (int style = 0; style < faces.Length; style++)
        {
            faces[style] = FindFace((GlyphStyle)style);
        }
        HasJapanese = faces[0].ContainsGlyph('の');
    }

    /// <summary>False when no font of the system has Japanese letters; <see cref="FontHint"/> then says what to install.</summary>
    public bool HasJapanese { get; }

    public static string FontHint =>
        "There is no Japanese font on this system. On Debian and Ubuntu: apt-get install fonts-morisawa-bizud-gothic";

    /// <summary>A letter of a font, measured at size 1; <see cref="Squeeze"/> narrows the ones that don't fit half an em.</summary>
    /// <param name="Shift">How far it is moved to the left.</param>
    private readonly record struct Letter(SKTypeface Face, ushort Glyph, float Advance, float Squeeze, float Shift = 0);

    public float Advance(int codePoint, float size, GlyphStyle style)
    {
        lock (padlock)
        {
            return Find(codePoint, style).Advance * size;
        }
    }

    public (float Ascent, float Descent) Height(float size, GlyphStyle style)
    {
        lock (padlock)
        {
            ref var height = ref heights[(int)style];
            if (height == default)
            {
                using var font = CreateFont(faces[(int)style], Em, style);
                height = (-font.Metrics.Ascent / Em, font.Metrics.Descent / Em);
            }
            return (height.Ascent * size, height.Descent * size);
        }
    }

    public Glyph Draw(int codePoint, float size, GlyphStyle style, ref byte[] coverage, float swell = 0)
    {
        lock (padlock)
        {
            var letter = Find(codePoint, style);
            using var font = CreateFont(letter.Face, size, style);
            font.ScaleX = letter.Squeeze;
            return Draw(letter, font, size, swell, ref coverage);
        }
    }

    private static unsafe Glyph Draw(Letter letter, SKFont font, float size, float swell, ref byte[] coverage)
    {
        float advance = letter.Advance * size;
        using var path = font.GetGlyphPath(letter.Glyph);
        if (path == null || path.IsEmpty)
        {
            return new(0, 0, 0, 0, advance);
        }
        path.Offset(-letter.Shift * size, 0);
        var bounds = SKRectI.Ceiling(SKRect.Inflate(path.Bounds, swell, swell), outwards: true);
        int length = bounds.Width * bounds.Height;
        if (coverage.Length < length)
        {
            coverage = new byte[length];
        }
        Array.Clear(coverage, 0, length);
        fixed (byte* pixels = coverage)
        {
            var info = new SKImageInfo(bounds.Width, bounds.Height, SKColorType.Alpha8, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)pixels, bounds.Width);
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, StrokeWidth = 2 * swell, StrokeJoin = SKStrokeJoin.Round };
            paint.Style = swell > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            surface.Canvas.Translate(-bounds.Left, -bounds.Top);
            surface.Canvas.DrawPath(path, paint);
        }
        return new(bounds.Left, bounds.Top, bounds.Width, bounds.Height, advance);
    }

    private Letter Find(int codePoint, GlyphStyle style)
    {
        ref var letter = ref CollectionsMarshal.GetValueRefOrAddDefault(letters, (codePoint, style), out bool known);
        if (!known)
        {
            letter = Measure(codePoint, style);
        }
        return letter;
    }

    private Letter Measure(int codePoint, GlyphStyle style)
    {
        var face = faces[(int)style];
        if (!face.ContainsGlyph(codePoint))
        {
            face = SKFontManager.Default.MatchCharacter(null, FontStyle(style), ["ja"], codePoint) ?? face;
        }
        using var font = CreateFont(face, Em, style);
        ushort glyph = font.GetGlyph(codePoint);
        // Some fonts answer a hair less than the em that they mean, and what just fits wouldn't.
        float advance = MathF.Round(font.MeasureText([glyph]), 2) / Em;
        if (IsWideInJapan(codePoint) && advance > 0.9f)
        {
            using var path = font.GetGlyphPath(glyph);
            return new(face, glyph, path.Bounds.Width / Em + 2 * Side, 1, path.Bounds.Left / Em - Side);
        }
        return IsHalfWidth(codePoint)
            ? new(face, glyph, 0.5f, Math.Min(1, 0.5f / Math.Max(advance, 0.01f)))
            : new(face, glyph, advance, 1);
    }

    /// <summary>ASCII, the yen sign and half-width katakana.</summary>
    private static bool IsHalfWidth(int codePoint) =>
        codePoint is >= 0x20 and < 0x7F or 0xA5 or >= 0xFF61 and <= 0xFF9F;

    /// <summary>Greek and Cyrillic letters and quotation marks, which Japanese fonts give a whole em: nobody could read words of them.</summary>
    private static bool IsWideInJapan(int codePoint) => codePoint is >= 0x370 and < 0x530 or '“' or '”';

    private static SKFont CreateFont(SKTypeface face, float size, GlyphStyle style) => new(face, size)
    {
        Hinting = SKFontHinting.None,
        LinearMetrics = true,
        Subpixel = true,
        Embolden = style.HasFlag(GlyphStyle.Bold) && !face.IsBold,
        SkewX = style.HasFlag(GlyphStyle.Italic) ? -0.2f : 0,
    };

    private static SKFontStyle FontStyle(GlyphStyle style) =>
        style.HasFlag(GlyphStyle.Bold) ? SKFontStyle.Bold : SKFontStyle.Normal;

    private static SKTypeface FindFace(GlyphStyle style)
    {
        foreach (string family in Families)
        {
            // A system answers a family it lacks with another one.
            var face = SKFontManager.Default.MatchFamily(family, FontStyle(style));
            if (face != null && face.ContainsGlyph('の'))
            {
                return face;
            }
        }
        return SKFontManager.Default.MatchCharacter(null, FontStyle(style), ["ja"], 'の') ?? SKTypeface.Default;
    }
}
