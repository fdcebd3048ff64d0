namespace Noren.Host;

/// <summary>
/// Paints the parts of a window in the game's look: paper in a wooden frame, a cloth heading on a rod, wooden buttons.
/// Positions are the game's pixels, text keeps the screen's full resolution.
/// </summary>
internal sealed class BoxPainter(int width, int height, int scale, Lettering lettering)
{
    private const uint Ink = 0xFF1E1836;
    private const uint Paper = 0xFFFFFBEF, PaperShade = 0xFFF5E8D0;
    private const uint Stud = 0xFFFCCD60, StudLine = 0xFF6E2F30;

    /// <summary>Dark to light: line, shade, side, top, rim.</summary>
    private static readonly uint[] Cedar = [0xFF4C2438, 0xFF87493F, 0xFFB5724B, 0xFFDBA268, 0xFFF7D59B];
    private static readonly uint[] Indigo = [0xFF1C1C45, 0xFF2B3974, 0xFF41609F, 0xFF6E95C9, 0xFFB2D3EC];
    private static readonly uint[] Hinoki = [0xFF714142, 0xFFB98258, 0xFFDDB07A, 0xFFF2D29C, 0xFFFFEFC9];
    private static readonly uint[] Amber = [0xFF6E2F30, 0xFFC26C2C, 0xFFEE9F37, 0xFFFCCD60, 0xFFFFF2B0];

    public Picture Picture { get; } = new(width * scale, height * scale);

    public void Frame(int x, int y, int width, int height)
    {
        Plate(x, y, width, height, 2, Cedar[0]);
        Plate(x + 1, y + 1, width - 2, height - 2, 1, Cedar[2]);
        Fill(x + 2, y + 1, width - 4, 1, Cedar[3]);
        Fill(x + 1, y + 2, 1, height - 4, Cedar[3]);
        Fill(x + 2, y + height - 2, width - 4, 1, Cedar[1]);
        Fill(x + width - 2, y + 2, 1, height - 4, Cedar[1]);
        Fill(x + 4, y + 4, width - 8, height - 8, Cedar[0]);
        Fill(x + 5, y + 5, width - 10, height - 10, PaperShade);
        Fill(x + 6, y + 7, width - 11, height - 12, Paper);
        foreach (int right in (ReadOnlySpan<int>)[x + 3, x + width - 4])
        {
            Fill(right, y + 3, 1, 1, Stud);
            Fill(right, y + height - 4, 1, 1, Stud);
        }
    }

    public void Heading(int x, int y, int width, int height, string text)
    {
        Fill(x, y, width, 4, Cedar[0]);
        Fill(x + 1, y + 1, width - 2, 1, Cedar[3]);
        Fill(x + 1, y + 2, width - 2, 1, Cedar[2]);
        foreach (int end in (ReadOnlySpan<int>)[x, x + width - 3])
        {
            Fill(end, y, 3, 4, StudLine);
            Fill(Math.Max(end, x + 1), y + 1, 2, 2, Stud);
        }
        Cloth(x + 2, y + 3, width - 4, height - 3);
        Text(x + width / 2, y + 4 + (height - 7) / 2, text, 10, GlyphStyle.Bold, Paper);
    }

    public void Button(int x, int y, int width, int height, string text, bool chosen, bool pressed)
    {
        const int Foot = 2;
        var wood = chosen ? Amber : Hinoki;
        int top = pressed ? Foot : 0;
        Plate(x, y + top, width, height - top, 2, wood[0]);
        Plate(x + 1, y + top + 1, width - 2, height - top - 2, 1, wood[1]);
        Plate(x + 1, y + top + 1, width - 2, height - Foot - 2, 1, wood[3]);
        Fill(x + 2, y + top + 1, width - 4, 1, wood[4]);
        Text(x + width / 2, y + top + (height - Foot) / 2, text, 9, GlyphStyle.Bold, Ink);
    }

    /// <summary>A line of the message, centred on a place.</summary>
    public void Line(int x, int y, string text, float size) => Text(x, y, text, size, GlyphStyle.Regular, Ink);

    /// <summary>Writes a line whose middle stands at a place.</summary>
    private void Text(int x, int y, string text, float size, GlyphStyle style, uint colour)
    {
        float pixels = size * scale;
        float left = x * scale - lettering.Width(text, pixels, style) / 2;
        // Japanese letters fill their em: it reaches from 0.88 above the base line to 0.12 below.
        int baseLine = (int)MathF.Round(y * scale + pixels * (0.5f - 0.12f));
        lettering.Write(Picture, left, baseLine, text, pixels, style, colour);
    }

    private void Cloth(int x, int y, int width, int height)
    {
        Fill(x, y, width, height, Indigo[2]);
        Fill(x, y, width, 1, Indigo[1]);
        Fill(x, y + height - 3, width, 1, Indigo[4]);
        Fill(x, y + height - 1, width, 1, Indigo[1]);
        int flaps = Math.Max(1, (int)MathF.Round(width / 30f));
        for (int flap = 1; flap < flaps; flap++)
        {
            int slit = x + flap * width / flaps;
            Fill(slit, y + height - 4, 1, 2, Indigo[1]);
            Fill(slit, y + height - 2, 1, 1, PaperShade);
            Fill(slit - 1, y + height - 1, 3, 1, PaperShade);
        }
    }

    /// <summary>A filled rectangle whose corners are cut in steps.</summary>
    private void Plate(int x, int y, int width, int height, int cut, uint colour)
    {
        for (int row = 0; row < height; row++)
        {
            int inset = Math.Max(0, cut - Math.Min(row, height - 1 - row));
            Fill(x + inset, y + row, width - inset * 2, 1, colour);
        }
    }

    private void Fill(int x, int y, int width, int height, uint colour)
    {
        for (int row = y * scale; row < (y + height) * scale; row++)
        {
            Picture.Pixels.AsSpan(row * Picture.Width + x * scale, width * scale).Fill(colour);
        }
    }
}
