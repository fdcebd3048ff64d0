using Xunit;
using zanvo.vexa.type;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class SebTests
{
    private static Seb Make(int frames, params SebKey[][] layers)
    {
        var writer = new SebWriter(frames);
        foreach (var layer in layers)
        {
            writer.AddLayer(layer);
        }
        return new Seb(writer.ToArray());
    }

    private static SebKey Box(int frame, int x, int y, int width, int height) => new(frame, Seb.TEXID_FRECT, x, y, width, height);

    [Fact]
    public void WhatWasWrittenIsReadBack()
    {
        var seb = Make(3,
            [new SebKey(0, 7, -200, 5, 300, 16, U: 40, V: 900) { Mirrored = true, Blend = 2, Color = 0x80102030 }],
            [new SebKey(1, Seb.TEXID_LINE, 1, 2, -3, 4) { Color = 0xFF405060 }, new SebKey(2, 0, 0, 0, 8, 8) { UpsideDown = true }]);
        Assert.Equal((3, 2), (seb.Length, seb.GetLayersNum()));
        Assert.Equal([0, 7, 40, 900, 300, 16, -200, 5, 1, 0, 2, unchecked((int)0x80102030)], seb.GetSprite(0, 0));
        Assert.Null(seb.GetSprite(0, 1));
        Assert.Equal([1, Seb.TEXID_LINE], seb.GetSprite(1, 1)[..2]);
        Assert.Equal((-3, 4, unchecked((int)0xFF405060)), (seb[1, 1].W, seb[1, 1].H, seb[1, 1].Color));
        Assert.Equal((0, 1), (seb[2, 1].ReverseU, seb[2, 1].ReverseV));
    }

    [Fact]
    public void MarksMayCarryNumbers()
    {
        var seb = Make(1, [new SebKey(0, 3, 0, 0, 8, 8, U: 16) { Mirrored = true }], [new SebKey(0, -400, 4, 5, 1, 1, U: 2, V: 3)]);
        Assert.Equal((2, 3, 4, 5), (seb[0, 1].U, seb[0, 1].V, seb[0, 1].X, seb[0, 1].Y));
        Assert.Equal((3, 16, 1), (seb[0, 0].TexId, seb[0, 0].U, seb[0, 0].ReverseU));
    }

    /// <summary>The oldest files keep blend and colour of a shape where pictures have their mirroring.</summary>
    [Fact]
    public void OldFilesAreRead()
    {
        byte[] file = [0, 1, 0, 1, 0, 1, 0, 0, 0, 0, 0xFF, 0xFE, 0, 0, 0, 0, 0, 9, 0, 8, 0, 1, 0, 2, 0x20, 0xFF, 0x80, 0x40];
        var sprite = new Seb(file)[0, 0];
        Assert.Equal((9, 8, 1, 2), (sprite.W, sprite.H, sprite.X, sprite.Y));
        Assert.Equal((1, unchecked((int)0x80FF8040)), (sprite.Blend, sprite.Color));
    }

    [Fact]
    public void DamagedFilesAreRefused()
    {
        byte[] file = new SebWriter(1).ToArray();
        Assert.ThrowsAny<IOException>(() => new Seb(file[..3]));
        Assert.Throws<InvalidDataException>(() => new Seb([0xF0, 0, 1, 0, 1]));
        Assert.ThrowsAny<IOException>(() => new Seb([.. file, 0x7F, 0xFF, 0xFF, 0xFF, 1]));
    }

    [Fact]
    public void OnlyPlacesMoveBetweenKeys()
    {
        var seb = Make(4, [Box(0, 0, 0, 10, 2), Box(3, 10, -10, 50, 2)]);
        Assert.Equal([(0, 0, 10), (3, -3, 10), (6, -6, 10), (10, -10, 50)], Enumerable.Range(0, 4).Select(f => (seb[f, 0].X, seb[f, 0].Y, seb[f, 0].W)));
        Assert.Null(seb.GetSprite(4, 0));
    }

    [Fact]
    public void FramesFromTenThousandOnAreMirrored()
    {
        var seb = Make(1, [new SebKey(0, 0, 5, 1, 11, 4)], [new SebKey(0, Seb.TEXID_HIDELINE, 5, 0, -2, 0, U: 4)]);
        Assert.Equal((-15, 1), (seb[10000, 0].X, seb[10000, 0].ReverseU));
        Assert.Equal((-5, -4, 2), (seb[10000, 1].X, seb[10000, 1].U, seb[10000, 1].W));
        seb.Reverse(true, true);
        Assert.Equal((-15, -5), (seb[0, 0].X, seb[0, 0].Y));
        Assert.Equal((5, 0), (seb[10000, 0].X, seb[10000, 0].ReverseU));
        Assert.Equal(new Rect(-15, -5, 11, 4), seb.GetBRect(0));
    }

    [Fact]
    public void BoxesSurroundWhatCounts()
    {
        var seb = Make(3, [Box(0, -5, -20, 10, 20), Box(1, -5, -20, 10, 20)], [new SebKey(0, Seb.TEXID_NONE, 90, 90, 9, 9)], [new SebKey(1, -99, 5, 0, 300, 1)]);
        Assert.Equal([-5, -20, 10, 20], seb.GetBoundingRect(0));
        Assert.Equal([-5, -20, 310, 21], seb.GetBoundingRect(1));
        Assert.Equal([0, 0, 0, 0], seb.GetBoundingRect(2));
        Assert.Equal([-5, -20, 310, 21], seb.GetBoundingRect());
        Assert.Equal(new Rect(-5, -20, 10, 20), seb.GetBRect(0, 0));
        Assert.Equal(default, seb.GetBRect(2, 0));
        Assert.Equal([false, false, true], Enumerable.Range(0, 3).Select(seb.CheckEmpty));
    }

    [Fact]
    public void TheFileMayTellTheVisiblePixels()
    {
        var writer = new SebWriter(2) { PixelRects = { new Rect(1, 2, 3, 4) } };
        writer.AddStill(Box(0, 0, 0, 10, 10));
        var seb = new Seb(writer.ToArray());
        Assert.Equal([new Rect(1, 2, 3, 4), new Rect(0, 0, 10, 10), new Rect(-3, 2, 3, 4)], new[] { 0, 1, 10000 }.Select(seb.GetPixelRect));
        Assert.Equal(new Rect(0, 0, 10, 10), seb.GetPixelRect());
    }

    [Fact]
    public void MarksPartAFrameByDepth()
    {
        var seb = Make(1,
            [Box(0, 0, 0, 9, 9)], [new SebKey(0, Seb.TEXID_HIDERECT, 0, 5, 10, 1)], [Box(0, 0, 0, 9, 9)], [Box(0, 0, 0, 9, 9)],
            [new SebKey(0, Seb.TEXID_HIDELINE, 40, 0, 0, 0, U: 8)], [Box(0, 0, 0, 9, 9)], [new SebKey(0, Seb.TEXID_HIDERECT, 0, 0, 1, 30)]);
        static IEnumerable<(int, int, int)> Numbers(DepthInfo[] groups) => groups.Select(group => (group.start, group.length, group.depth));
        Assert.Equal([(0, 1, 0), (2, 2, 5), (5, 1, 0)], Numbers(seb.GetDepthInfo(0)));
        Assert.Equal([(0, 1, 14), (2, 2, 10), (5, 1, 14)], Numbers(seb.GetDepthInfo(10000, 2, 7)));
        var groups = seb.GetDepthInfo(0);
        Assert.Equal((5, 5), (groups[1].x, groups[1].y));
        Assert.Equal([40, 0, 48, 0], groups[2].depthLines);
        Assert.Equal([100, 50, 10, 10], groups[1].GetBoundingRect(100, 50));
        Assert.Null(seb.GetDepthInfo(1));
    }

    [Fact]
    public void DrawnAnimationsMoveOnByThemselvesAndStartOverAfterAPause()
    {
        static void Repaint(params Seb[] drawn)
        {
            Seb.ThisFrameRenderAnimation();
            Seb.ResetThisFrameRender();
            Array.ForEach(drawn, seb => seb.PushThisFrameRender());
        }

        var seb = Make(3, [Box(0, 0, 0, 1, 1)]);
        seb.Frame();
        Assert.Equal(1, seb.currentFrame_);
        Seb.AutoAnimation = true;
        try
        {
            var seen = new List<int>();
            for (int i = 0; i < 7; i++)
            {
                Repaint(i == 5 ? [] : [seb]);
                seb.Frame();
                seen.Add(seb.currentFrame_);
            }
            Assert.Equal([0, 1, 2, 0, 1, 2, 0], seen);
        }
        finally
        {
            Seb.AutoAnimation = false;
        }
    }
}
