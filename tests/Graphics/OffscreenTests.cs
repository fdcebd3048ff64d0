/*
 * Checks when offscreen pictures are painted, what is kept from one frame to the next, and what is
 * drawn over them in the window. Each test makes a picture from a drawing callback and perhaps one
 * for the fixed layer, runs frames by hand and reads the quads from the headless renderer. The
 * host has to be installed before a picture is made, and BeginFrame has to come before the
 * rendering, so that a reading holds the quads of one frame.
 */
using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;
using zanvo.vexa.surface;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class OffscreenTests
{
    /// <summary>
    /// The size asked for is not the size given: 240 x 100 becomes 256 x 128, which several tests
    /// below count on.
    /// </summary>
    private static Offscreen Create(Offscreen.RenderMethod draw, Offscreen.RenderMethod ground = null, int width = 240, int height = 100, int density = 1) =>
        Offscreen.CreateOffscreen(draw, ground, (out int w, out int h, out Vexa.Image.Format format, out Vexa.Image.Filter filter) =>
            (w, h, format, filter) = (width, height, Vexa.Image.Format.ARGB32, Vexa.Image.Filter.Point), 0, density);

    /// <summary>
    /// Runs one whole turn and reads it. Each call counts as a new frame, so calling it twice in a
    /// test is a step of its own and not a repeated look.
    /// </summary>
    private static Drawing Frame(HeadlessHost host)
    {
        host.Renderer.BeginFrame();
        Offscreen.RenderAll();
        return Drawing.Read(host.Renderer);
    }

    [Fact]
    public void TheFixedLayerIsDrawnOnceAndMovedUnderTheRest()
    {
        using var host = HeadlessHost.Install();
        int grounds = 0;
        using var offscreen = Create(
            (g, o) =>
            {
                g.FillRect(0, 0, 1, 1, Vexa.Graphics.RED);
                // Moves and stretches the fixed layer without drawing it anew. The depth of -1
                // puts it under the red quad, hence "br".
                o.SetStaticsTransform(-10, 5, -1, 2, 2);
                return true;
            },
            (g, _) =>
            {
                grounds++;
                g.FillRect(20, 20, 4, 4, Vexa.Graphics.BLUE);
                return true;
            });
        Assert.Equal((256, 128), (offscreen.GetWidth(), offscreen.GetHeight()));
        Assert.Equal("br", Frame(host).Order[1..]);
        // 20 * 2 - 10 = 30, 20 * 2 + 5 = 45 and 4 * 2 = 8. This is a second frame, yet the ground
        // callback has run just once.
        Assert.Equal((30, 45, 8, 8), Frame(host).Quads[1].Box);
        Assert.Equal(1, grounds);
        // Throws the layer away at once but draws it in the next frame, so the picture counts as
        // empty in between.
        offscreen.RenderStatics();
        Assert.True(offscreen.IsEmpty);
        Frame(host);
        Assert.Equal((2, false), (grounds, offscreen.IsEmpty));
    }

    [Fact]
    public void AMovedLayerLeavesNothingOfItsFigureClipBehind()
    {
        using var host = HeadlessHost.Install();
        using var offscreen = Create(
            (_, o) =>
            {
                // Moves the layer far to the left and down. If the quad that clears the mask moved
                // along, it would miss part of the target and leave the mask of the figure clip
                // there.
                o.SetStaticsTransform(-200, 90, 0, 1, 1);
                return true;
            },
            (g, _) =>
            {
                g.SetClipEnable(true);
                g.SetFigureClipBegin(true);
                g.FillRect(20, 20, 4, 4);
                g.SetFigureClipEnd();
                g.FillRect(0, 0, 99, 99);
                return true;
            });
        var (x, y, width, height) = Frame(host).Quads.Single(quad => quad.State.Mask == Mask.Clear).Box;
        Assert.True(x <= 0 && y <= 0 && x + width >= offscreen.GetWidth() && y + height >= offscreen.GetHeight());
    }

    [Fact]
    public void TheFixedLayerIsDrawnAnewWhenItsPicturesHaveGone()
    {
        using var host = HeadlessHost.Install();
        int grounds = 0;
        var picture = new Vexa.Image(new Picture(8, 8).EncodePng(), Vexa.Image.Format.Default, Vexa.Image.Filter.Default);
        using var offscreen = Create((_, _) => true, (g, _) =>
        {
            grounds++;
            g.DrawImage(picture, 0, 0);
            return true;
        });
        Frame(host);
        Frame(host);
        Assert.Equal(1, grounds);
        // Letting go of the picture and taking it up again is enough to make the layer outdated,
        // though nobody calls RenderStatics.
        picture.Unuse();
        picture.Use();
        Frame(host);
        Assert.Equal(2, grounds);
    }

    [Fact]
    public void PicturesOfTheFixedLayerDontExpire()
    {
        using var host = HeadlessHost.Install();
        var picture = new Vexa.Image(new Picture(8, 8).EncodePng(), Vexa.Image.Format.Default, Vexa.Image.Filter.Default);
        // Five rounds are well past the expiration of 2. The layer draws the picture once and has
        // to keep it alive from then on; when the offscreen is disposed, the same five rounds let
        // it go.
        picture.SetExpiration(true, 2);
        using (Create((_, _) => true, (g, _) =>
        {
            g.DrawImage(picture, 0, 0);
            return true;
        }))
        {
            for (int i = 0; i < 5; i++)
            {
                Frame(host);
                Vexa.Image.UnuseExpirationImages();
            }
            Assert.NotNull(picture.image_);
        }
        for (int i = 0; i < 5; i++)
        {
            Vexa.Image.UnuseExpirationImages();
        }
        Assert.Null(picture.image_);
    }

    [Fact]
    public void SteadyRenderingAllocatesNothing()
    {
        using var host = HeadlessHost.Install();
        bool Draw(Vexa.Graphics g, Offscreen target)
        {
            target.SetStaticsTransform(3, 3, 0, 1, 1);
            // The greater depth is drawn first, so that the quads have to be sorted and the
            // measure covers that too.
            g.GetMeshManager().SetDepth(5, false);
            g.FillRect(0, 0, 9, 9);
            g.GetMeshManager().SetDepth(1, false);
            g.DrawString("のれん", 0, 0);
            return true;
        }

        using var offscreen = Create(Draw, Draw);
        // Leaves out Drawing.Read, so that what is measured is the rendering and not the reading
        // of it.
        void Frames()
        {
            host.Renderer.BeginFrame();
            Offscreen.RenderAll();
        }
        // Two frames let caches and buffers grow to their size before the third is measured. The
        // counter belongs to this thread, so tests running beside this one don't disturb it.
        Frames();
        Frames();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void APictureStaysWhileNothingChanges()
    {
        using var host = HeadlessHost.Install();
        bool changed = true;
        using var offscreen = Create((g, o) =>
        {
            o.Clear(1, 2, 3, 255);
            // Returning false says that nothing changed: the frame then paints no quad at all, and
            // the same image stays in place.
            return changed;
        });
        Assert.Equal([0xFF010203], Frame(host).Quads.Select(quad => quad.Color));
        changed = false;
        var image = offscreen.Image;
        Assert.Empty(Frame(host).Quads);
        Assert.Same(image, offscreen.Image);
    }

    [Fact]
    public void APictureThatRestsIsPaintedOnlyWhenItLooksDifferent()
    {
        using var host = HeadlessHost.Install();
        using var picture = Vexa.Image.CreateImage(4, 4, Vexa.Image.Format.ARGB32);
        int ground = 0, place = 0, color = Vexa.Graphics.RED;
        using var offscreen = Create(
            (g, o) =>
            {
                o.SetStaticsTransform(ground, 0, 0, 1, 1);
                g.FillRect(place, 0, 9, 9, color);
                g.DrawImage(picture, 20, 0);
                return true;
            },
            (g, _) =>
            {
                g.FillRect(0, 40, 9, 9);
                return true;
            });
        // The callback returns true in each frame, so it is the outcome of the drawing that has to
        // be compared with the last one.
        offscreen.MayRest = true;
        // The first change does nothing and stands for the very first frame, which has to be
        // painted in any case. Writing to the picture or changing its filter alters no quad, yet
        // has to count as a difference.
        Action[] changes =
        [
            () => { }, () => place++, () => ground++, () => color = Vexa.Graphics.BLUE, offscreen.RenderStatics,
            () => picture.Write(0, 0, 1, 1, [0xFF00FF00]), () => picture.SetFilterMode(Vexa.Image.Filter.Bilinear),
        ];
        foreach (var change in changes)
        {
            change();
            // Four quads: the one that starts the frame, one of the fixed layer, the moving one
            // and the picture. The frame after it is the same and paints nothing.
            Assert.Equal(4, Frame(host).Quads.Count());
            Assert.Empty(Frame(host).Quads);
        }
        offscreen.MayRest = false;
        place++;
        Assert.NotEmpty(Frame(host).Quads);
        // Nothing has changed since the line above, but without leave to rest the picture is
        // painted again.
        Assert.NotEmpty(Frame(host).Quads);
    }

    [Fact]
    public void RenderingNowTakesTheTurnOfThisFrame()
    {
        using var host = HeadlessHost.Install();
        int frames = 0;
        using var offscreen = Create((_, _) => ++frames > 0);
        // Takes the turn in advance, so RenderAll in the next Frame passes this picture over. The
        // turn after that is its own again.
        offscreen.Render();
        Frame(host);
        Assert.Equal(1, frames);
        Frame(host);
        Assert.Equal(2, frames);
    }

    [Fact]
    public void ADenserTargetIsDrawnLarger()
    {
        using var host = HeadlessHost.Install();
        using var offscreen = Create((g, _) =>
        {
            g.FillRect(1, 1, 2, 2);
            return true;
        }, density: 2);
        // The callback still draws in units of the picture, and density 2 doubles them in the
        // target. In the window the picture keeps its plain size of 256 x 128.
        Assert.Equal((2, 2, 4, 4), Frame(host).Quads[1].Box);
        Assert.Equal(512, offscreen.GetWidth());
        Assert.Equal((10, 10, 256, 128), Drawing.Of(g => g.DrawImage(offscreen.Image, 10, 10)).Quads[0].Box);
        using var huge = Create((_, _) => true, width: 3000, density: 4);
        // 3000 * 4 would be 12000, so the width is held at 4096.
        Assert.Equal(4096, huge.GetWidth());
    }

    [Fact]
    public void DepthsDecideWhatCoversWhatAndClipsWaitToBeSwitchedOn()
    {
        using var host = HeadlessHost.Install();
        using var offscreen = Create((g, _) =>
        {
            g.GetMeshManager().SetDepth(2, false);
            // Set but not yet switched on, so red is drawn whole. Green lies at the lower depth
            // and comes first, which is why its clip width of 5 stands before the 0 of red.
            g.SetClip(0, 0, 5, 5);
            g.FillRect(0, 0, 9, 9, Vexa.Graphics.RED);
            g.GetMeshManager().SetDepth(1, false);
            g.SetClipEnable(true);
            g.FillRect(0, 0, 9, 9, Vexa.Graphics.GREEN);
            return true;
        });
        var drawing = Frame(host);
        Assert.Equal("gr", drawing.Order[1..]);
        Assert.Equal([5, 0], drawing.Quads.Skip(1).Select(quad => (int)quad.State.ClipWidth));
    }

    [Fact]
    public void BalloonsAreDrawnOverThePictureInTheWindow()
    {
        using var host = HeadlessHost.Install();
        var balloon = new Vexa.Balloon("の", Vexa.Balloon.COLOR_BLUE) { FontSize = 20, Seb = null };
        using var offscreen = Create((g, _) =>
        {
            balloon.Draw(g, 40, 60);
            return true;
        });
        Frame(host);
        // Changed after the frame was drawn: the window has to show the balloon as it was when the
        // callback drew it.
        balloon.Text = "のれん";

        host.Renderer.BeginFrame();
        var g = new Vexa.Graphics();
        g.BeginPaint();
        g.DrawScaledImage(offscreen.Image, 100, 50, 60, 60, 0, 0, 120, 120);
        (balloon.Text, balloon.Scale) = ("の", 0.5f);
        // The place and size that the balloon should have in the window. The picture is halved
        // from 120 to 60, so 40 becomes 100 + 20 = 120 and 60 becomes 50 + 30 = 80.
        balloon.Draw(g, 120, 80);
        g.EndPaint();
        var quads = Drawing.Read(host.Renderer).Quads;
        // One quad for the picture, two for the balloon drawn with it and two for the one drawn by
        // hand.
        Assert.Equal(5, quads.Count);
        Assert.Equal(quads.Skip(3).Select(quad => quad.Box), quads.Skip(1).Take(2).Select(quad => quad.Box));

        // Something else may come between the two.
        offscreen.Image.IsRenderBalloon = false;
        var later = Drawing.Of(g =>
        {
            g.DrawScaledImage(offscreen.Image, 100, 50, 60, 60, 0, 0, 120, 120);
            g.FillRect(100, 50, 60, 60, Vexa.Graphics.BLUE);
            g.DrawBalloons(offscreen.Image, 100, 50, 60, 60, 0, 0, 120, 120);
        }).Quads;
        // The picture and the blue quad come first, then the balloons, in the same places as when
        // they were drawn with the picture.
        Assert.Equal(quads.Skip(1).Take(2).Select(quad => quad.Box), later.Skip(2).Select(quad => quad.Box));
    }

    [Fact]
    public void TouchAreasOfAPictureMoveWithIt()
    {
        using var host = HeadlessHost.Install();
        var surface = new SurfaceProgram.Surface(null, null) { registTouch = true };
        using var offscreen = Create((_, o) =>
        {
            o.Image.AddTouchTask(new(surface, new TouchComponent { id = 7, x = 20, y = 10, width = 40, height = 30 }));
            return true;
        });
        Frame(host);
        var g = new Vexa.Graphics();
        g.BeginPaint();
        g.DrawScaledImage(offscreen.Image, 100, 50, 60, 60, 0, 0, 120, 120);
        g.DrawImage(offscreen.Image, 0, 0);
        g.EndPaint();
        var area = surface.GetComponentId(7);
        // The picture is halved and moved: 100 + 20 / 2 = 110 and 50 + 10 / 2 = 55. The second
        // draw, at full size, neither adds an area nor moves this one.
        Assert.Equal((110, 55, 20, 15, 1), (area.x, area.y, area.width, area.height, surface.GetComponentLength()));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TextIsDrawnOverThePictureInTheWindow(int density)
    {
        using var host = HeadlessHost.Install();
        bool changed = true;
        using var offscreen = Create((g, _) =>
        {
            if (changed)
            {
                g.PushFont(20);
                g.SetOrigin(4, 4);
                g.DrawString("の", 6, 6);
            }
            return changed;
        }, density: density);
        // The text is held back from the target, so one quad is left. The next frame returns false
        // and has to keep the text as well as the picture.
        Assert.Single(Frame(host).Quads);
        changed = false;
        Frame(host);

        host.Renderer.BeginFrame();
        var g = new Vexa.Graphics();
        g.BeginPaint();
        g.DrawScaledImage(offscreen.Image, 100, 50, 60, 60, 0, 0, 120, 120);
        g.PushFont(10);
        // The same text by hand: origin 4 and place 6 make 10, halved to 5 beside the corner at
        // 100, 50, and font 20 becomes 10.
        g.DrawString("の", 105, 55);
        g.EndPaint();
        var quads = Drawing.Read(host.Renderer).Quads;
        Assert.Equal(3, quads.Count);
        Assert.Equal(quads[2].Corners, quads[1].Corners);
        // Text over the window is cut to the box of the picture, as it would be if it were painted
        // into it.
        Assert.Equal((100, 50, 60, 60), (quads[1].State.ClipX, quads[1].State.ClipY, quads[1].State.ClipWidth, quads[1].State.ClipHeight));
    }

    [Fact]
    public void AFailingCallbackLeavesTheOthersAndTheNextFrameAlone()
    {
        using var host = HeadlessHost.Install();
        bool fails = true;
        using var broken = Create((_, _) => fails ? throw new InvalidOperationException("broken") : true);
        int frames = 0;
        using var other = Create((_, _) => ++frames > 0);
        // The exception doesn't come out of the frame. The second picture gets its turn all the
        // same, and the state of rendering is put back.
        Frame(host);
        Assert.False(Offscreen.IsRendering());
        fails = false;
        Frame(host);
        Assert.Equal(2, frames);
        Assert.False(broken.IsEmpty);
    }
}
