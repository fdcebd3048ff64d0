using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class PictureTests
{
    [Fact]
    public void APngKeepsEveryPixelAndItsAlpha()
    {
        var picture = new Picture(2, 2, [0xFF102030, 0x80FF0000, 0x00000000, 0x01FFFFFF]);
        Assert.Equal(picture.Pixels, Picture.Decode(picture.EncodePng()).Pixels);
    }

    [Fact]
    public void DamagedPicturesAreRefused()
    {
        byte[] png = new Picture(20, 20).EncodePng();
        Assert.Throws<InvalidDataException>(() => Picture.Decode(png.AsSpan(0, 40)));
        Assert.Throws<InvalidDataException>(() => Picture.Decode("no picture"u8));
    }
}
