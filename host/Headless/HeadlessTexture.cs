/*
 * Write and Read copy row by row through Row, which checks the range and makes a missing row,
 * filled with zeros, even for reading. Rows before a failing one have already been copied.
 */
namespace Noren.Host;

/// <summary>A texture in plain memory: what was written can be read back.</summary>
internal sealed class HeadlessTexture(HeadlessRenderer renderer, int width, int height) : ITexture
{
    /// <summary>Large textures are mostly empty, so rows are made when somebody writes them.</summary>
    private uint[]?[] rows = new uint[height][];

    public int Width { get; } = width;

    public int Height { get; } = height;

    public bool Smooth { get; set; }

    public bool Repeat { get; set; }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> argb)
    {
        for (int row = 0; row < height; row++)
        {
            argb.Slice(row * width, width).CopyTo(Row(x, y + row, width));
        }
    }

    public void Read(int x, int y, int width, int height, Span<uint> argb)
    {
        for (int row = 0; row < height; row++)
        {
            Row(x, y + row, width).CopyTo(argb[(row * width)..]);
        }
    }

    public void Dispose()
    {
        // An empty array marks the texture as disposed, so a second call doesn't lower the count
        // again.
        if (rows.Length > 0)
        {
            rows = [];
            renderer.TextureCount--;
        }
    }

    private Span<uint> Row(int x, int y, int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(x);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(x + length, Width);
        // The array's own bounds check refuses a bad y, and every y after Dispose.
        return (rows[y] ??= new uint[Width]).AsSpan(x, length);
    }
}
