namespace Noren.Content.Drawing;

/// <summary>How finished pictures are laid on one another, cut and turned.</summary>
public static class Pictures
{
    public static Picture Plain(int width, int height, Ink ink)
    {
        var picture = new Picture(width, height);
        Array.Fill(picture.Pixels, ink.Colour);
        return picture;
    }

    /// <summary>The picture of a letter grid.</summary>
    public static Picture OfGrid(IReadOnlyList<string> rows, Letters? own = null)
    {
        var canvas = new Canvas(rows.Max(row => row.Length), rows.Count);
        canvas.Grid(rows, own: own);
        return canvas.ToPicture();
    }

    /// <summary>Lays a picture on this one; what sticks out is cut off.</summary>
    public static Picture Put(this Picture target, Picture picture, int x, int y)
    {
        for (int row = Math.Max(0, -y); row < Math.Min(picture.Height, target.Height - y); row++)
        {
            for (int column = Math.Max(0, -x); column < Math.Min(picture.Width, target.Width - x); column++)
            {
                ref uint pixel = ref target.Pixels[(y + row) * target.Width + x + column];
                pixel = Over(picture.Pixels[row * picture.Width + column], pixel);
            }
        }
        return target;
    }

    /// <summary>Lays a picture on this one with its point on a place.</summary>
    public static Picture Put(this Picture target, Stamp stamp, double x, double y) =>
        target.Put(stamp.Picture, (int)Math.Round(x - stamp.X), (int)Math.Round(y - stamp.Y));

    public static Picture Cut(this Picture picture, int x, int y, int width, int height) =>
        new Picture(width, height).Put(picture, -x, -y);

    public static Picture Mirrored(this Picture picture) =>
        picture.Rearranged(picture.Width, picture.Height, (x, y) => (picture.Width - 1 - x, y));

    /// <summary>A quarter turn to the right.</summary>
    public static Picture Turned(this Picture picture) =>
        picture.Rearranged(picture.Height, picture.Width, (x, y) => (y, picture.Height - 1 - x));

    /// <summary>Every pixel as a square of some pixels.</summary>
    public static Picture Enlarged(this Picture picture, int scale) =>
        picture.Rearranged(picture.Width * scale, picture.Height * scale, (x, y) => (x / scale, y / scale));

    /// <summary>The picture multiplied by the light of an hour.</summary>
    public static Picture Tinted(this Picture picture, byte red, byte green, byte blue) =>
        new(picture.Width, picture.Height, [.. picture.Pixels.Select(pixel => pixel & 0xFF000000
            | (pixel >> 16 & 255) * red / 255 << 16 | (pixel >> 8 & 255) * green / 255 << 8 | (pixel & 255) * blue / 255)]);

    /// <summary>The box around everything that isn't empty.</summary>
    public static (int X, int Y, int Width, int Height) Content(this Picture picture)
    {
        int left = picture.Width, top = picture.Height, right = 0, bottom = 0;
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            if (picture.Pixels[i] >> 24 != 0)
            {
                var (x, y) = (i % picture.Width, i / picture.Width);
                (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
            }
        }
        return right == 0 ? default : (left, top, right - left, bottom - top);
    }

    public static Picture Trimmed(this Picture picture)
    {
        var (x, y, width, height) = picture.Content();
        return picture.Cut(x, y, width, height);
    }

    /// <summary>One colour over another. See-through ones mix in whole numbers, so that every machine draws the same.</summary>
    private static uint Over(uint top, uint below)
    {
        uint alpha = top >> 24, rest = 255 - alpha;
        if (alpha is 0 or 255 || below >> 24 == 0)
        {
            return alpha == 0 ? below : top;
        }
        uint whole = alpha * 255 + (below >> 24) * rest;
        uint mixed = (whole + 127) / 255 << 24;
        for (int shift = 0; shift < 24; shift += 8)
        {
            uint sum = (top >> shift & 255) * alpha * 255 + (below >> shift & 255) * (below >> 24) * rest;
            mixed |= (sum + whole / 2) / whole << shift;
        }
        return mixed;
    }

    private static Picture Rearranged(this Picture picture, int width, int height, Func<int, int, (int X, int Y)> source)
    {
        var result = new Picture(width, height);
        for (int i = 0; i < result.Pixels.Length; i++)
        {
            var (x, y) = source(i % width, i / width);
            result.Pixels[i] = picture.Pixels[y * picture.Width + x];
        }
        return result;
    }
}
