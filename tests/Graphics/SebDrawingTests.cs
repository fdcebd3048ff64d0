using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class SebDrawingTests
{
    /// <summary>Draws an animation of a set with one picture of 64 x 64.</summary>
    private static Drawing Draw(Action<Vexa.Graphics, Seb> draw, int frames, params SebKey[] layers) => Drawing.Of(g =>
    {
        var writer = new SebWriter(frames);
        foreach (var key in layers)
        {
            writer.AddStill(key);
        }
        var set = new ResourceManager { img = [new Image(Machine.Renderer.CreateTexture(64, 64))] };
        draw(g, new Seb(writer.ToArray()) { Resource = set });
    });

    private static (float, float, float, float)[] Boxes(Drawing drawing) => [.. drawing.Quads.Select(quad => quad.Box)];

    /// <summary>The pixels of the picture that a quad shows: left, top, right, bottom; left is more than right when it is mirrored.</summary>
    private static (int, int, int, int) Source(Drawing.Quad quad)
    {
        static int Pixel(float share) => (int)MathF.Round(share * 64);
        return (Pixel(quad.Corners[0].U), Pixel(quad.Corners[0].V), Pixel(quad.Corners[2].U), Pixel(quad.Corners[2].V));
    }

    [Fact]
    public void LayersAreDrawnInOrderAndMirroredFramesToo()
    {
        var layers = new[] { new SebKey(0, 0, -4, -8, 10, 8, U: 16), new SebKey(0, -99, 0, 0, 9, 9), new SebKey(0, 0, 2, 0, 4, 4, V: 32) };
        var drawing = Draw((g, seb) => seb.Draw(g, 100, 50, 12, -1), 10, layers);
        Assert.Equal([(96, 42, 10, 8), (102, 50, 4, 4)], Boxes(drawing));
        Assert.Equal((16, 0, 26, 8), Source(drawing.Quads[0]));
        drawing = Draw((g, seb) => seb.Draw(g, 100, 50, 10012, 0), 10, layers);
        Assert.Equal([(94, 42, 10, 8)], Boxes(drawing));
        Assert.Equal((26, 0, 16, 8), Source(drawing.Quads[0]));
        Assert.Empty(Draw((g, seb) => seb.DrawFrame(g, 0, 0, seb.img, 12, -1), 10, layers).Quads);
    }

    [Fact]
    public void AnchorsHoldTheBoxOfTheFrame()
    {
        (float, float, float, float) Anchored(int anchor) =>
            Boxes(Draw((g, seb) => seb.DrawAnchor(g, 100, 100, 0, anchor), 1, new SebKey(0, 0, -10, -20, 30, 40)))[0];

        Assert.Equal((90, 80, 30, 40), Anchored(0));
        Assert.Equal((100, 100, 30, 40), Anchored(ANCHOR_LEFT | ANCHOR_TOP));
        Assert.Equal((85, 80, 30, 40), Anchored(ANCHOR_CENTER | ANCHOR_MIDDLE));
        Assert.Equal((70, 80, 30, 40), Anchored(ANCHOR_RIGHT));
    }

    [Fact]
    public void ASpritesBlendJoinsThatOfTheContext()
    {
        int mode = 0;
        var key = new SebKey(0, 0, 0, 0, 8, 8) { Blend = 1, Color = 0x80FFFFFF };
        var drawing = Draw((g, seb) =>
        {
            g.SetRenderMode(OP_REPL, 128);
            seb.Draw(g, 0, 0, 0, -1);
            mode = g.renderOperator_;
        }, 1, key);
        Assert.Equal((Blend.Alpha, 64u, OP_REPL), (drawing.Quads[0].State.Blend, drawing.Quads[0].Color >> 24, mode));
        Assert.Equal(Blend.Subtract, Draw((g, seb) => seb.Draw(g, 0, 0, 0, -1), 1, key with { Blend = 3 }).Quads[0].State.Blend);
    }

    [Fact]
    public void LocalMatricesActAroundTheAnimationsPlace()
    {
        var drawing = Draw((g, seb) =>
        {
            g.PushMatrix(Matrix.Scale(2, 2));
            seb.Draw(g, 50, 50, 0, -1);
        }, 1, new SebKey(0, 0, -4, -8, 8, 8), new SebKey(0, Seb.TEXID_FRECT, 4, 0, 2, 2));
        Assert.Equal([(42, 34, 16, 16), (58, 50, 4, 4)], Boxes(drawing));
    }

    [Fact]
    public void CustomPicturesStandInUntilTheyAreDisposed()
    {
        var textures = new List<ITexture>();
        var custom = new List<Image>();
        var drawing = Draw((g, seb) =>
        {
            custom.Add(seb.Resource.CustomImages[0] = new Image(Machine.Renderer.CreateTexture(8, 8)));
            textures.AddRange([custom[0].image_, seb.img[0].image_]);
            seb.Draw(g, 0, 0, 0, -1);
            custom[0].Dispose();
            seb.Draw(g, 0, 0, 0, -1);
        }, 1, new SebKey(0, 0, 0, 0, 8, 8), new SebKey(0, 5, 0, 0, 8, 8));
        Assert.Equal(textures, drawing.Quads.Select(quad => quad.State.Texture));
    }

    [Fact]
    public void ASpriteFillsAnAreaByItsWrapModes()
    {
        Drawing Fill(float width, float height, Seb.WrapModes across, Seb.WrapModes down) =>
            Draw((g, seb) => seb.DrawRect(g, 1, 2, width, height, 0, across, down), 1, new SebKey(0, 0, 0, 0, 10, 10));

        var repeated = Fill(25, -1, Seb.WrapModes.Repeat, Seb.WrapModes.Repeat);
        Assert.Equal([(1, 2, 10, 10), (11, 2, 10, 10), (21, 2, 5, 10)], Boxes(repeated));
        Assert.Equal((0, 0, 5, 10), Source(repeated.Quads[2]));
        var clamped = Fill(30, 20, Seb.WrapModes.Clamp, Seb.WrapModes.Clamp);
        Assert.Equal([(1, 2, 10, 10), (11, 2, 20, 10), (1, 12, 10, 10), (11, 12, 20, 10)], Boxes(clamped));
        Assert.Equal([(0, 0, 10, 10), (9, 0, 10, 10), (0, 9, 10, 10), (9, 9, 10, 10)], clamped.Quads.Select(Source));
        var ratio = Fill(50, 200, Seb.WrapModes.Ratio, Seb.WrapModes.Ratio);
        Assert.Equal([((1, 2, 5, 20), (0, 0, 5, 10))], ratio.Quads.Select(quad => (quad.Box, Source(quad))));
        Assert.Equal((0, 0, 10, 10), Source(Fill(4, 4, Seb.WrapModes.Scale, Seb.WrapModes.Scale).Quads[0]));
    }

    /// <summary>Layers 0 to 8 of a window as it is drawn in a picture, with corners of 8 pixels and a middle of 16.</summary>
    private static SebKey[] Window(int left) =>
    [
        .. Enumerable.Range(0, 9).Select(i => new SebKey(
            0, 0, left + Offset(i % 3), left + Offset(i / 3), i % 3 == 1 ? 16 : 8, i / 3 == 1 ? 16 : 8, Offset(i % 3), Offset(i / 3))),
    ];

    private static int Offset(int part) => part switch { 0 => 0, 1 => 8, _ => 24 };

    [Theory]
    [InlineData(0, 10, 10, 60, 50)]
    [InlineData(-8, 2, 2, 76, 66)]
    public void WindowsAreClosedAroundTheirContent(int left, int x, int y, int width, int height)
    {
        var boxes = Boxes(Draw((g, seb) => seb.DrawRectLayer(g, 10, 10, 60, 50, 0, 0), 1, Window(left)));
        var covered = new int[200, 200];
        foreach (var (boxX, boxY, boxWidth, boxHeight) in boxes)
        {
            for (int i = 0; i < boxWidth * boxHeight; i++)
            {
                covered[(int)boxX + i % (int)boxWidth, (int)boxY + i / (int)boxWidth]++;
            }
        }
        for (int i = 0; i < covered.Length; i++)
        {
            int column = i % 200, row = i / 200;
            bool inside = column >= x && column < x + width && row >= y && row < y + height;
            Assert.True(covered[column, row] == (inside ? 1 : 0), $"{column}, {row} is drawn {covered[column, row]} times");
        }
    }

    [Fact]
    public void BarsAreNeverShorterThanTheirEnds()
    {
        SebKey[] bar = [new(0, 0, 0, 0, 8, 5), new(0, 0, 8, 0, 4, 5), new(0, 0, 12, 0, 8, 5)];
        Assert.Equal([(0, 0, 8, 5), (8, 0, 8, 5)], Boxes(Draw((g, seb) => seb.DrawHorizontalLayer(g, 0, 0, 10, 0, 0), 1, bar)));
        Assert.Equal(
            [(8, 0, 4, 9), (12, 0, 2, 9), (0, 0, 8, 9), (14, 0, 8, 9)],
            Boxes(Draw((g, seb) => seb.DrawHorizontalRectLayer(g, 0, 0, 22, 9, 0, 0), 1, bar)));
    }

    [Fact]
    public void SteadyDrawingAllocatesNothing()
    {
        long bytes = -1;
        Draw((g, seb) =>
        {
            for (int i = 0; i < 50; i++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                seb.Draw(g, 0, 0);
                seb.DrawAnchor(g, 0, 0, 10000, ANCHOR_CENTER);
                seb.DrawRectLayer(g, 0, 0, 60, 50, 0, 0);
                seb.GetSprites(0);
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }, 2, Window(0));
        Assert.Equal(0, bytes);
    }
}
