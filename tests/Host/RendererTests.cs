using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Paints with the real graphics card, or the system's stand-in for one, and looks at the pixels.</summary>
public class RendererTests
{
    private const uint Red = 0xFFFF0000, Green = 0xFF00FF00, Blue = 0xFF0000FF, Grey = 0xFF808080, White = 0xFFFFFFFF;

    [WindowFact]
    public void ColoursMeetAsTheirBlendSays()
    {
        using var host = DesktopHost.Install("test", []);
        (Blend Blend, uint Above, uint Below, uint Result)[] cases =
        [
            (Blend.None, 0x40102030, Grey, 0xFF102030),
            (Blend.Alpha, 0x80FFFFFF, 0xFF000000, 0xFF808080),
            (Blend.Alpha, 0x00FFFFFF, Red, Red),
            (Blend.Add, 0x80FF4000, Grey, 0xFFFFA080),
            (Blend.Dim, 0x80FFFFFF, 0xFF4080FF, 0xFF20407F),
            (Blend.Subtract, 0xFF204060, Grey, 0xFF604020),
        ];
        foreach (var (blend, above, below, result) in cases)
        {
            Fill(null, 0, 0, 9, 9, below);
            Fill(null, 0, 0, 9, 9, above, new() { Blend = blend });
            AssertClose(result, View(4, 4), $"{blend} of {above:X8} on {below:X8}");
        }
    }

    [WindowFact]
    public void AMaskClipIsNeededForTheInsideAndCanBeCleared()
    {
        using var host = DesktopHost.Install("test", []);
        foreach (var target in (ITexture[])[null, Machine.Renderer.CreateTexture(20, 20, target: true)])
        {
            Fill(target, 0, 0, 20, 20, Grey);
            Fill(target, 0, 0, 10, 20, Red, new() { Mask = Mask.Set });
            Fill(target, 0, 0, 20, 10, Green, new() { Mask = Mask.Inside });
            Fill(target, 0, 0, 20, 20, Red, new() { Mask = Mask.Clear });
            Fill(target, 0, 0, 20, 20, Blue, new() { Mask = Mask.Inside });
            Assert.Equal((Green, Grey, Grey), (Pixel(target, 5, 5), Pixel(target, 15, 5), Pixel(target, 5, 15)));
        }
    }

    [WindowFact]
    public void TintReplacesThePicturesColourAndCornersMultiplyIt()
    {
        using var host = DesktopHost.Install("test", []);
        using var picture = Texture(1, 1, 0xFF80FF00);
        Fill(null, 0, 0, 9, 9, White, new() { Texture = picture, Tint = 0x800000FF });
        AssertClose(0xFF408080, View(1, 1), "half blue");
        Fill(null, 0, 0, 9, 9, 0xFF8080FF, new() { Texture = picture });
        AssertClose(0xFF408000, View(1, 1), "corner colour");
    }

    [WindowFact]
    public void AlphaTestsDropPixels()
    {
        using var host = DesktopHost.Install("test", []);
        using var picture = Texture(4, 1, 0x01FFFFFF, 0x03FFFFFF, 0xFCFFFFFF, 0xFFFFFFFF);
        (AlphaTest Test, string Drawn)[] cases =
            [(AlphaTest.All, "1111"), (AlphaTest.Visible, "0111"), (AlphaTest.Opaque, "0001"), (AlphaTest.Translucent, "1110")];
        foreach (var (test, drawn) in cases)
        {
            Fill(null, 0, 0, 4, 1, Red);
            Fill(null, 0, 0, 4, 1, White, new() { Texture = picture, AlphaTest = test });
            Assert.Equal(drawn, string.Concat(Enumerable.Range(0, 4).Select(x => View(x, 0) == Red ? '0' : '1')));
        }
    }

    [WindowFact]
    public void ClipsCountFromTheUpperLeftAndEnd()
    {
        using var host = DesktopHost.Install("test", []);
        Fill(null, 0, 0, 20, 20, Grey);
        Fill(null, 0, 0, 20, 20, Red, new() { ClipX = 2, ClipY = 3, ClipWidth = 4, ClipHeight = 5 });
        Assert.Equal((Grey, Red, Red, Grey), (View(2, 2), View(2, 3), View(5, 7), View(6, 7)));
        Fill(null, 0, 0, 20, 20, Blue);
        Assert.Equal(Blue, View(19, 19));
    }

    [WindowFact]
    public void PicturesScaleSharpOrSmoothAndRepeat()
    {
        using var host = DesktopHost.Install("test", []);
        using var picture = Texture(2, 1, Red, Blue);
        Fill(null, 0, 0, 8, 4, White, new() { Texture = picture });
        Assert.Equal((Red, Blue), (View(3, 2), View(4, 2)));
        picture.Smooth = true;
        Fill(null, 0, 0, 8, 4, White, new() { Texture = picture });
        AssertClose(0xFF9F0060, View(3, 2), "between red and blue");
        (picture.Smooth, picture.Repeat) = (false, true);
        Fill(null, 0, 0, 8, 4, White, new() { Texture = picture }, share: 2);
        Assert.Equal((Red, Blue, Red, Blue), (View(1, 2), View(3, 2), View(5, 2), View(7, 2)));
    }

    [WindowFact]
    public void SoftEdgesStayCleanOnTheWayThroughATexture()
    {
        using var host = DesktopHost.Install("test", []);
        using var layer = Machine.Renderer.CreateTexture(4, 4, target: true);
        Fill(layer, 0, 0, 4, 4, 0x80FF0000, new() { Blend = Blend.Alpha });
        AssertClose(0x80FF0000, Pixel(layer, 1, 1), "read back");
        Fill(null, 0, 0, 4, 4, White);
        Fill(null, 0, 0, 4, 4, White, new() { Texture = layer, Blend = Blend.Alpha });
        AssertClose(0xFFFF7F7F, View(1, 1), "drawn");
        layer.Write(0, 0, 1, 2, [0x40FFFFFF, Green]);
        AssertClose(0x40FFFFFF, Pixel(layer, 0, 0), "written");
        Assert.Equal(Green, Pixel(layer, 0, 1));
    }

    [WindowFact]
    public void MoreQuadsThanFitTheBuffersAreAllPainted()
    {
        using var host = DesktopHost.Install("test", []);
        const int Count = 50_000;
        var corners = new Vertex[Count * 4];
        for (int i = 0; i < Count; i++)
        {
            Corners(i % 100, i / 100 % 100, 1, 1, i == Count - 1 ? Red : Grey, 1).CopyTo(corners, i * 4);
        }
        for (int round = 0; round < 3; round++)
        {
            Fill(null, 0, 0, 100, 100, White);
            Machine.Renderer.Draw(null, corners, [new() { QuadCount = Count }]);
            Assert.Equal((Grey, Red), (View(98, 99), View(99, 99)));
        }
    }

    private static void Fill(ITexture target, float x, float y, float width, float height, uint argb, DrawState state = default, float share = 1) =>
        Machine.Renderer.Draw(target, Corners(x, y, width, height, argb, share), [new() { State = state, QuadCount = 1 }]);

    private static Vertex[] Corners(float x, float y, float width, float height, uint argb, float share)
    {
        uint rgba = argb & 0xFF00FF00 | argb >> 16 & 0xFF | (argb & 0xFF) << 16;
        return
        [
            new() { X = x, Y = y, Rgba = rgba },
            new() { X = x + width, Y = y, U = share, Rgba = rgba },
            new() { X = x + width, Y = y + height, U = share, V = 1, Rgba = rgba },
            new() { X = x, Y = y + height, V = 1, Rgba = rgba },
        ];
    }

    private static ITexture Texture(int width, int height, params uint[] pixels)
    {
        var texture = Machine.Renderer.CreateTexture(width, height);
        texture.Write(0, 0, width, height, pixels);
        return texture;
    }

    private static uint View(int x, int y) => Pixel(null, x, y);

    private static uint Pixel(ITexture texture, int x, int y)
    {
        if (texture == null)
        {
            var view = Machine.Window.Capture();
            return view.Pixels[y * view.Width + x];
        }
        uint[] pixel = [0];
        texture.Read(x, y, 1, 1, pixel);
        return pixel[0];
    }

    private static void AssertClose(uint expected, uint actual, string what)
    {
        for (int shift = 0; shift < 32; shift += 8)
        {
            int difference = (int)(expected >> shift & 255) - (int)(actual >> shift & 255);
            Assert.True(Math.Abs(difference) <= 1, $"{what}: {actual:X8} instead of {expected:X8}");
        }
    }
}
