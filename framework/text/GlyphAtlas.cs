using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The letters drawn so far, side by side on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PAGE_SIZE = 1024, PAGES_MAX = 4, GAP = 1;

    private static readonly Dictionary<(int CodePoint, int Size, GlyphStyle Style), Letter> letters_ = [];
    private static readonly List<ITexture> pages_ = [];
    private static IRenderer renderer_;
    private static byte[] coverage_ = [];
    private static uint[] pixels_ = [];
    private static int x_, y_, rowHeight_;

    /// <summary>A letter on its page, and where it sits from the pen on the base line.</summary>
    internal readonly record struct Letter(ITexture Page, int X, int Y, int Left, int Top, int Width, int Height, float Advance);

    internal static Letter Find(int codePoint, int size, GlyphStyle style) =>
        letters_.TryGetValue((codePoint, size, style), out var letter) ? letter : letters_[(codePoint, size, style)] = Add(codePoint, size, style);

    /// <summary>Starts over when too much has gathered or the machine is another. Called between two pictures, since one shows its letters until it is painted.</summary>
    internal static void Trim()
    {
        if (pages_.Count > PAGES_MAX || renderer_ != Machine.Renderer)
        {
            renderer_ = Machine.Renderer;
            pages_.ForEach(page => page.Dispose());
            pages_.Clear();
            letters_.Clear();
        }
    }

    private static Letter Add(int codePoint, int size, GlyphStyle style)
    {
        var glyph = Machine.Glyphs.Draw(codePoint, size, style, ref coverage_);
        int width = Math.Min(glyph.Width, PAGE_SIZE), height = Math.Min(glyph.Height, PAGE_SIZE);
        if (width == 0 || height == 0)
        {
            return new Letter(null, 0, 0, 0, 0, 0, 0, glyph.Advance);
        }
        MakeRoom(width, height);
        if (pixels_.Length < width * height)
        {
            pixels_ = new uint[width * height];
        }
        for (int i = 0; i < width * height; i++)
        {
            pixels_[i] = (uint)coverage_[i / width * glyph.Width + i % width] << 24 | 0xFFFFFF;
        }
        pages_[^1].Write(x_, y_, width, height, pixels_.AsSpan(0, width * height));
        var letter = new Letter(pages_[^1], x_, y_, glyph.Left, glyph.Top, width, height, glyph.Advance);
        x_ += width + GAP;
        rowHeight_ = Math.Max(rowHeight_, height + GAP);
        return letter;
    }

    private static void MakeRoom(int width, int height)
    {
        if (x_ + width > PAGE_SIZE)
        {
            (x_, y_, rowHeight_) = (0, y_ + rowHeight_, 0);
        }
        if (pages_.Count == 0 || y_ + height > PAGE_SIZE)
        {
            pages_.Add(Machine.Renderer.CreateTexture(PAGE_SIZE, PAGE_SIZE));
            pages_[^1].Smooth = true;
            (x_, y_, rowHeight_) = (0, 0, 0);
        }
    }
}
