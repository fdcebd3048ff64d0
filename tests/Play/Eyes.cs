#nullable enable
using System.Text;
using Noren.Host;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>
/// Reads what was painted last, as somebody does who looks at the window: letters that something covers, that are cut off or hardly there
/// aren't read. The game knows nothing of it; all is found in what the renderer was asked for.
/// </summary>
internal sealed class Eyes(HeadlessHost host)
{
    /// <summary>Letters fainter than this can't be read; what is no fainter than the other hides them.</summary>
    private const uint FAINT = 80, SOLID = 250;

    /// <summary>Pixels by which letters of one text may miss each other, and the widest blank as a share of their size.</summary>
    private const float SLACK = 1.6f, BLANK = 1.1f;

    private readonly Dictionary<(ITexture, float, float), Letter> alphabet_ = [];
    private readonly List<Line> lines_ = [];
    private readonly uint[] pixel_ = new uint[1];

    /// <summary>A letter on its page.</summary>
    private readonly record struct Letter(string Text, int Left, int Top, float Advance, int Size);

    /// <summary>Letters side by side.</summary>
    private sealed class Line
    {
        public readonly StringBuilder Text = new();

        /// <summary>The middles of the letters that can be read.</summary>
        public readonly List<(float X, float Y)> Readable = [];

        public float Left, Top, Right, Bottom, Pen, Base;
        public int Letters, Size = int.MaxValue;
    }

    /// <summary>The lines in the order in which they were painted.</summary>
    public List<SeenText> Read()
    {
        Learn();
        lines_.Clear();
        foreach (var batch in host.Renderer.Batches)
        {
            if (batch.Target == null && batch.State.Mask is Mask.Ignore or Mask.Inside)
            {
                var corners = host.Renderer.Corners.Slice(batch.FirstCorner, batch.CornerCount);
                for (int i = 0; i < corners.Length; i += 4)
                {
                    Look(batch.State, corners.Slice(i, 4));
                }
            }
        }
        return [.. from line in lines_ where 2 * line.Readable.Count > line.Letters
            select new SeenText(line.Text.ToString(), line.Left, line.Top, line.Right - line.Left, line.Bottom - line.Top, line.Size)];
    }

    /// <summary>Notes how the letters look that have been drawn so far. Their outlines are left out.</summary>
    private void Learn()
    {
        alphabet_.Clear();
        foreach (var ((size, _, swell), alphabet) in GlyphAtlas.Alphabets)
        {
            foreach (var (rune, letter) in alphabet.Letters)
            {
                if (letter.Page != null)
                {
                    alphabet_[(letter.Page, letter.U, letter.V)] = new(swell > 0 ? "" : new Rune(rune).ToString(), letter.Left, letter.Top, letter.Advance, size);
                }
            }
        }
    }

    private void Look(in DrawState state, ReadOnlySpan<Vertex> corners)
    {
        if (state.Texture == null || !alphabet_.TryGetValue((state.Texture, corners[0].U, corners[0].V), out var letter))
        {
            Cover(state, corners);
        }
        else if (letter.Text != "" && corners[0].Rgba >> 24 >= FAINT)
        {
            Write(state, letter, corners);
        }
    }

    private void Write(in DrawState state, in Letter letter, ReadOnlySpan<Vertex> corners)
    {
        float pen = corners[0].X - letter.Left, baseLine = corners[0].Y - letter.Top;
        var line = lines_.Count > 0 ? lines_[^1] : null;
        float gap = pen - (line?.Pen ?? 0);
        if (line == null || Math.Abs(baseLine - line.Base) > SLACK || gap < -SLACK || gap > BLANK * letter.Size + SLACK)
        {
            lines_.Add(line = new() { Left = corners[0].X, Top = corners[0].Y });
        }
        else if (gap > SLACK)
        {
            line.Text.Append(' ');
        }
        line.Text.Append(letter.Text);
        line.Letters++;
        line.Size = Math.Min(line.Size, letter.Size);
        (line.Pen, line.Base) = (pen + letter.Advance * letter.Size, baseLine);
        (line.Top, line.Right, line.Bottom) = (Math.Min(line.Top, corners[0].Y), corners[2].X, Math.Max(line.Bottom, corners[2].Y));
        var middle = ((corners[0].X + corners[2].X) / 2, (corners[0].Y + corners[2].Y) / 2);
        if (IsInside(state, middle))
        {
            line.Readable.Add(middle);
        }
    }

    private bool IsInside(in DrawState state, (float X, float Y) place) =>
        place.X >= 0 && place.Y >= 0 && place.X < host.Window.Width && place.Y < host.Window.Height
        && (state.ClipWidth == 0 || place.X >= state.ClipX && place.X < state.ClipX + state.ClipWidth && place.Y >= state.ClipY && place.Y < state.ClipY + state.ClipHeight);

    /// <summary>Takes away the letters that an upright quad hides.</summary>
    private void Cover(in DrawState state, ReadOnlySpan<Vertex> corners)
    {
        Vertex first = corners[0], last = corners[2];
        if (first.Rgba >> 24 < SOLID || state.Blend > Blend.Alpha || first.Y != corners[1].Y || first.X != corners[3].X)
        {
            return;
        }
        float left = Math.Min(first.X, last.X), right = Math.Max(first.X, last.X), top = Math.Min(first.Y, last.Y), bottom = Math.Max(first.Y, last.Y);
        foreach (var line in lines_)
        {
            if (line.Left < right && line.Right > left && line.Top < bottom && line.Bottom > top)
            {
                for (int i = line.Readable.Count - 1; i >= 0; i--)
                {
                    var (x, y) = line.Readable[i];
                    if (x >= left && x < right && y >= top && y < bottom && IsInside(state, (x, y)) && IsSolid(state.Texture, corners, (x - first.X) / (last.X - first.X), (y - first.Y) / (last.Y - first.Y)))
                    {
                        line.Readable.RemoveAt(i);
                    }
                }
            }
        }
    }

    private bool IsSolid(ITexture? texture, ReadOnlySpan<Vertex> corners, float across, float down)
    {
        if (texture == null)
        {
            return true;
        }
        float u = corners[0].U + (corners[1].U - corners[0].U) * across + (corners[3].U - corners[0].U) * down;
        float v = corners[0].V + (corners[1].V - corners[0].V) * across + (corners[3].V - corners[0].V) * down;
        texture.Read(Pixel(u, texture.Width), Pixel(v, texture.Height), 1, 1, pixel_);
        return pixel_[0] >> 24 >= SOLID;
    }

    private static int Pixel(float share, int length) => (int)Math.Clamp((share - MathF.Floor(share)) * length, 0, length - 1);
}
