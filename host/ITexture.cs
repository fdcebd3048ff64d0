namespace Noren.Host;

/// <summary>A picture on the graphics card; its colours are not premultiplied. Made, changed and disposed on the UI thread.</summary>
public interface ITexture : IDisposable
{
    int Width { get; }

    int Height { get; }

    /// <summary>Blends neighbouring pixels when scaled; off for pixel art.</summary>
    bool Smooth { get; set; }

    /// <summary>Shares beyond 0 to 1 start over instead of repeating the edge.</summary>
    bool Repeat { get; set; }

    /// <param name="argb">Row by row, 0xAARRGGBB.</param>
    void Write(int x, int y, int width, int height, ReadOnlySpan<uint> argb);

    void Read(int x, int y, int width, int height, Span<uint> argb);
}
