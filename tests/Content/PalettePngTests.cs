using Noren.Content;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What is packed with a palette is what was drawn.</summary>
public class PalettePngTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(16)]
    [InlineData(17)]
    [InlineData(256)]
    [InlineData(300)]
    public void EveryPixelComesBack(int colours)
    {
        // An odd width leaves bits over at the end of each row; some colours are empty or half see-through.
        var picture = new Picture(37, 23);
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            uint colour = (uint)(i * 7 % colours);
            picture.Pixels[i] = colour == 1 ? 0 : (colour % 5 == 2 ? 0x60000000 : 0xFF000000) | colour * 0x010307;
        }
        var read = Picture.Decode(PalettePng.Encode(picture));
        Assert.Equal((picture.Width, picture.Height), (read.Width, read.Height));
        Assert.Equal(picture.Pixels, read.Pixels);
    }
}
