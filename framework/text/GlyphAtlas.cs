using System.Runtime.InteropServices;
using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>The letters drawn so far, side by side on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PAGE_SIZE = 1024, PAGES_MAX = 4, GAP = 1;

    private static readonly Dictionary<(int Size, GlyphStyle Style, int Swell), Alphabet> alphabets_ = [];
    private static readonly List<ITexture> pages_ = [];
    private static IRenderer renderer_;
    private static byte[] coverage_ = [];
    private static uint[] pixels_ = [];
    private static int x_, y_, rowHeight_;

    /// <summary>Whoever looks at what was drawn finds here what its letters say.</summary>
    internal static IReadOnlyDictionary<(int Size, GlyphStyle Style, int Swell), Alphabet> Alphabets => alphabets_;

    /// <summary>A letter on its page, and where it sits from the pen on the base line. A blank has no page.</summary>
    /// <param name="Advance">How far the pen moves, as a share of the size.</param>
    internal readonly record struct Letter(
        ITexture Page, float U, float V, float UWidth, float VHeight, int Left, int Top, int Width, int Height, float Advance);

    /// <summary>The letters of one size and style.</summary>
    internal sealed class Alphabet(int size, GlyphStyle style, int swell)
    {
        private readonly Dictionary<int, Letter> letters_ = [];

        /// <summary>By the number of the character.</summary>
        public IReadOnlyDictionary<int, Letter> Letters => letters_;

        /// <summary>From the upper edge of a line to its base line.</summary>
        public readonly float BaseLine = BaseLineOf(size, style);

        /// <summary>Valid until the next call.</summary>
        public ref readonly Letter Find(Rune rune)
        {
            ref var letter = ref CollectionsMarshal.GetValueRefOrAddDefault(letters_, rune.Value, out bool known);
            if (!known)
            {
                letter = Add(rune, size, style, swell);
            }
            return ref letter;
        }
    }

    /// <param name="swell">Pixels by which outlines are wider than the letters in front of them.</param>
    internal static Alphabet Find(int size, GlyphStyle style, int swell) =>
        alphabets_.TryGetValue((size, style, swell), out var alphabet)
            ? alphabet
            : alphabets_[(size, style, swell)] = new Alphabet(size, style, swell);

    /// <summary>Starts over when too much has gathered or the machine is another. Called between two pictures, since one shows its letters until it is painted.</summary>
    internal static void Trim()
    {
        if (pages_.Count > PAGES_MAX || renderer_ != Machine.Renderer)
        {
            if (renderer_ == Machine.Renderer)
            {
                pages_.ForEach(page => page.Dispose());
            }
            renderer_ = Machine.Renderer;
            pages_.Clear();
            alphabets_.Clear();
        }
    }

    /// <summary>Letters stand in the middle of their line.</summary>
    private static float BaseLineOf(int size, GlyphStyle style)
    {
        var (ascent, descent) = Machine.Glyphs.Height(size, style);
        return (size - ascent - descent) / 2 + ascent;
    }

    private static Letter Add(Rune rune, int size, GlyphStyle style, int swell)
    {
        var glyph = Machine.Glyphs.Draw(rune.Value, size, style, ref coverage_, swell);
        int width = Math.Min(glyph.Width, PAGE_SIZE), height = Math.Min(glyph.Height, PAGE_SIZE);
        float advance = glyph.Advance / size;
        if (width == 0 || height == 0)
        {
            return default(Letter) with { Advance = advance };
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
        const float Share = 1f / PAGE_SIZE;
        var letter = new Letter(
            pages_[^1], x_ * Share, y_ * Share, width * Share, height * Share, glyph.Left, glyph.Top, width, height, advance);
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
