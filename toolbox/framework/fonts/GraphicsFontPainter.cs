#nullable enable
using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Paints the words of the <see cref="GraphicsFont"/>: shadow, outlines and face lie on each other, and the rest is cut off.</summary>
internal static class GraphicsFontPainter
{
    /// <summary>Pixels by which an outline is wider than what lies on it, and the way down to the shadow.</summary>
    private const int OUTLINE = GraphicsFont.DETAIL, SHADOW = 2;

    public static Picture Paint(GraphicsFontData data)
    {
        int size = data.FontSize * GraphicsFont.DETAIL, margin = OUTLINE * (data.OutlineColors.Length + 1) + SHADOW + size / 2;
        var glyphs = Machine.Glyphs;
        int width = (int)data.Text.EnumerateRunes().Sum(letter => glyphs.Advance(letter.Value, size, GlyphStyle.Regular));
        var sheet = new Sheet(width + 2 * margin + data.WideSize * GraphicsFont.DETAIL, size + 2 * margin);
        void Lay(int swell, int down, Func<int, Vector4> color) => sheet.Lay(Cover(data, sheet, margin, size, swell), down, color);

        int edge = OUTLINE * data.OutlineColors.Length;
        if (data.ShadowColor.A > 0)
        {
            Lay(edge, SHADOW, _ => data.ShadowColor);
        }
        for (int i = 0; i < data.OutlineColors.Length; i++)
        {
            Vector4 color = data.OutlineColors[i];
            Lay(edge - i * OUTLINE, 0, _ => color);
        }
        byte[] face = Cover(data, sheet, margin, size, 0);
        int top = Math.Max(Array.FindIndex(face, share => share == 255), 0) / sheet.Width;
        int bottom = Math.Max(Array.FindLastIndex(face, share => share == 255), 0) / sheet.Width;
        sheet.Lay(face, 0, row => FaceColor(data, row - top, Math.Max(bottom - top, 1)));
        return sheet.Trim();
    }

    /// <summary>How much of each pixel the text covers, of 255.</summary>
    private static byte[] Cover(GraphicsFontData data, Sheet sheet, int margin, int size, int swell)
    {
        byte[] cover = new byte[sheet.Width * sheet.Height], letterCover = [];
        var (ascent, descent) = Machine.Glyphs.Height(size, GlyphStyle.Regular);
        int baseLine = margin + (int)((size - ascent - descent) / 2 + ascent);
        float pen = margin;
        foreach (var letter in data.Text.EnumerateRunes())
        {
            var glyph = Machine.Glyphs.Draw(letter.Value, size, GlyphStyle.Regular, ref letterCover, swell);
            for (int i = 0; i < glyph.Width * glyph.Height; i++)
            {
                int x = (int)MathF.Round(pen) + glyph.Left + i % glyph.Width, y = baseLine + glyph.Top + i / glyph.Width;
                for (int wide = 0; wide <= data.WideSize * GraphicsFont.DETAIL; wide++)
                {
                    if (x + wide >= 0 && x + wide < sheet.Width && y >= 0 && y < sheet.Height)
                    {
                        ref byte pixel = ref cover[y * sheet.Width + x + wide];
                        pixel = Math.Max(pixel, letterCover[i]);
                    }
                }
            }
            pen += glyph.Advance;
        }
        return cover;
    }

    /// <summary>Of three colours the second one is reached in the middle.</summary>
    private static Vector4 FaceColor(GraphicsFontData data, int row, int height)
    {
        var colors = data.FontColors;
        if (colors.Length < 2)
        {
            return colors.Length == 0 ? new(0, 0, 0, 1) : colors[0];
        }
        int steps = colors.Length - 1, step = Math.Clamp(row * steps / height, 0, steps - 1);
        int easing = data.FontColorEasing.Length == 0 ? 0 : data.FontColorEasing[Math.Min(step, data.FontColorEasing.Length - 1)];
        return Vector4.Lerp(colors[step], colors[step + 1], Graph.Easing(0f, 1f, height, row * steps - step * height, easing));
    }

    /// <summary>A picture in the making; its colours are red, green, blue and alpha from 0 to 1.</summary>
    private sealed class Sheet(int width, int height)
    {
        private readonly Vector4[] pixels_ = new Vector4[width * height];

        public int Width => width;

        public int Height => height;

        public void Lay(byte[] cover, int down, Func<int, Vector4> color)
        {
            for (int i = down * width; i < pixels_.Length; i++)
            {
                var (above, below) = (color(i / width), pixels_[i]);
                float share = above.W * cover[i - down * width] / 255, rest = below.W * (1 - share), alpha = share + rest;
                if (share > 0)
                {
                    pixels_[i] = ((above * share + below * rest) / alpha) with { W = alpha };
                }
            }
        }

        public Picture Trim()
        {
            var area = ArrayUtil.GetTrimArea(width, height, (x, y) => pixels_[y * width + x].W == 0);
            if (area.X < 0)
            {
                return new Picture(1, 1);
            }
            var picture = new Picture(area.Width, area.Height);
            for (int i = 0; i < picture.Pixels.Length; i++)
            {
                picture.Pixels[i] = (uint)new Color(pixels_[(area.Y + i / area.Width) * width + area.X + i % area.Width]).Argb;
            }
            return picture;
        }
    }
}
