/*
 * Runs short drawing scripts against Vexa.Graphics and compares what they leave behind: boxes in
 * target pixels, colours, blend, clip and mask state, paint order and batch count. The usual route
 * is a callback handed to Drawing.Of, which runs it on a Graphics and returns the recorded quads;
 * Boxes keeps just their rectangles. State set by one call stays in force for later calls in the
 * same callback, so the order of lines in a script is part of the test. The allocation test
 * installs a headless host and paints its own frames instead.
 */
using Noren.Host;
using Xunit;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class GraphicsTests
{
    private const int RED = Vexa.Graphics.RED, GREEN = Vexa.Graphics.GREEN, BLUE = Vexa.Graphics.BLUE, WHITE = Vexa.Graphics.WHITE;

    /// <summary>
    /// Keeps the order of the quads, and tuples compare exactly, so an expected list fixes both
    /// sequence and position without tolerance. A shape built from several quads yields several
    /// boxes.
    /// </summary>
    private static (float, float, float, float)[] Boxes(Action<Vexa.Graphics> draw) => [.. Drawing.Of(draw).Quads.Select(quad => quad.Box)];

    /// <summary>
    /// No pixels are written to the texture, so it serves tests of geometry and state.
    /// Machine.Renderer is read at the moment of the call, so call this inside a drawing callback
    /// or after a host is installed.
    /// </summary>
    private static Vexa.Image Picture(int width = 64, int height = 32) =>
        new(Machine.Renderer.CreateTexture(width, height));

    [Fact]
    public void OriginScaleAndRenderRectangleLeadToTargetPixels()
    {
        // Scale is a percentage and covers the origin but not the offset of the render rectangle:
        // x is 40 + (10 + 0) * 2 = 60, y is 0 + (20 + 0) * 2 = 40, and the 1 x 2 box becomes 2 x
        // 4.
        Assert.Equal([(60, 40, 2, 4)], Boxes(g =>
        {
            g.SetRenderRect(40, 0, 100, 100);
            g.Scale(200);
            g.SetOrigin(10, 20);
            g.FillRect(0, 0, 1, 2);
        }));
    }

    [Fact]
    public void LocalMatricesActAroundWhatIsDrawn()
    {
        // The pivot is the position given to FillRect. Turned by 90 degrees around (100, 50), a
        // box 20 wide and 10 high reaches 10 to the left and 20 down, hence (90, 50, 10, 20).
        Assert.Equal(
            [(90, 50, 10, 20), (50, 50, 20, 30), (99, 50, 1, 2)],
            Boxes(g =>
            {
                g.PushMatrix(Vexa.Matrix.RotateTemporary(90, 0, 0));
                g.FillRect(100, 50, 20, 10);
                // SetMatrix replaces the pushed rotation instead of combining with it: the 10 x 10
                // box grows to 20 x 30 unturned, and a single PopMatrix is enough afterwards.
                g.SetMatrix(Vexa.Matrix.ScaleTemporary(2, 3, 0, 0));
                g.FillRect(50, 50, 10, 10);
                g.PopMatrix();
                // The last pushed acts first: the one unit high box is made twice as wide, then turned.
                g.PushMatrix(Vexa.Matrix.RotateTemporary(90, 0, 0));
                g.PushMatrix(Vexa.Matrix.ScaleTemporary(2, 1, 0, 0));
                g.FillRect(100, 50, 1, 1);
            }));
    }

    [Fact]
    public void AFrameMovesTheOriginOfLocalMatrices()
    {
        // Inside the frame the outer scale acts around (100, 50), so x = 5 lands on 100 + 5 * 2 =
        // 110. The inner scale still acts around the box itself and only widens it, 1 * 2 * 2 = 4.
        // After the frame the outer scale is again centred on each box, which leaves (10, 0) where
        // it is.
        Assert.Equal([(110, 50, 4, 2), (110, 50, 2, 2), (10, 0, 2, 2)], Boxes(g =>
        {
            g.PushMatrix(Vexa.Matrix.ScaleTemporary(2, 2, 0, 0));
            float x = 100, y = 50;
            g.BeginLocalCoordination(ref x, ref y);
            Assert.Equal((0, 0), (x, y));
            g.PushMatrix(Vexa.Matrix.ScaleTemporary(2, 1, 0, 0));
            g.FillRect(5, 0, 1, 1);
            g.PopMatrix();
            g.FillRect(5, 0, 1, 1);
            g.EndLocalCoordination();
            g.FillRect(10, 0, 1, 1);
        }));
    }

    [Fact]
    public void PoppingTooMuchChangesNothing()
    {
        // Each pop or end here has no matching push or begin. None may throw, and the last box
        // must arrive unmoved, unscaled and unclipped.
        Assert.Equal([(5, 6, 7, 8)], Boxes(g =>
        {
            g.PopMatrix();
            g.PopOrigin();
            g.PopClip();
            g.PopFont();
            g.PopRenderMode();
            g.PopBlendMode();
            g.PopImageClip();
            g.PopClipEnable();
            g.PopCulling();
            g.EndLocalCoordination();
            g.EndState();
            g.EndStretchArea();
            g.EndGLRender(false);
            g.FillRect(5, 6, 7, 8);
        }));
    }

    [Fact]
    public void EndStateUndoesEveryPushSinceBeginState()
    {
        // The origin pushed before BeginState has to survive, which puts the box at (1, 1). The
        // six pushes after it are never popped singly; EndState alone takes them back, including
        // the font, whose height returns to 12.
        var quads = Drawing.Of(g =>
        {
            g.PushOrigin(1, 1, false);
            g.BeginState();
            g.PushOrigin(50, 50, false);
            g.PushMatrix(Vexa.Matrix.ScaleTemporary(3, 3, 0, 0));
            g.PushClip(0, 0, 5, 5);
            g.PushRenderMode(Vexa.Graphics.OP_ADD, 100, 155);
            g.PushBlendMode(Vexa.Graphics.BLEND_LIGHT, RED);
            g.PushFont(30);
            g.EndState();
            g.FillRect(0, 0, 1, 1, WHITE);
            Assert.Equal(12, g.GetFont().GetHeight());
        }).Quads;
        Assert.Equal((1, 1, 1, 1), quads.Single().Box);
        Assert.Equal(0xFFFFFFFF, quads.Single().Color);
        // Blend is set aside before comparing, so this checks the remaining state, such as clip,
        // tint and mask, against its defaults.
        Assert.Equal(default, quads.Single().State with { Blend = Blend.None });
    }

    /// <summary>
    /// Both end pixels count: from x 0 to 10 makes 11 pixels, and from y 9 up to 7 makes 3,
    /// starting at 7. A line of no length is still one pixel.
    /// </summary>
    [Theory]
    [InlineData(10, 5, 0, 5, 0, 5, 11, 1)]
    [InlineData(0, 5, 10, 5, 0, 5, 11, 1)]
    [InlineData(3, 9, 3, 7, 3, 7, 1, 3)]
    [InlineData(4, 4, 4, 4, 4, 4, 1, 1)]
    public void AStraightLineCoversBothEndsInEitherDirection(float x1, float y1, float x2, float y2, float x, float y, float w, float h) =>
        Assert.Equal([(x, y, w, h)], Boxes(g => g.DrawLine(x1, y1, x2, y2, 1)));

    /// <summary>
    /// Of the three rows 3, 4 and 5, two lie above y = 5 and one below it. Unlike the line one
    /// pixel wide, this one stops at its end coordinate and is 10 long, not 11.
    /// </summary>
    [Fact]
    public void AWideLineHasItsLargerHalfAboveWhenItGoesRight() =>
        Assert.Equal([(0, 3, 10, 3)], Boxes(g => g.DrawLine(0, 5, 10, 5, 3)));

    [Fact]
    public void AnOutlineCoversEveryPixelOfItsFrameOnce()
    {
        // DrawRect includes its far edges, so 5 x 4 spans 6 x 5 pixels, 2 x 0 is a row of three
        // and 0 x 0 a single pixel. Those flat cases are where opposite edges would fall on each
        // other and be painted twice.
        foreach (var (width, height) in new[] { (5, 4), (1, 1), (2, 0), (0, 3), (0, 0) })
        {
            var pixels = new int[8, 8];
            foreach (var (x, y, w, h) in Boxes(g => g.DrawRect(1, 1, width, height)))
            {
                // Counts hits per pixel, with i % w as column and i / w as row, so overlapping
                // boxes show up as 2.
                for (int i = 0; i < w * h; i++)
                {
                    pixels[(int)x + i % (int)w, (int)y + i / (int)w]++;
                }
            }
            for (int i = 0; i < 64; i++)
            {
                // The figure starts at (1, 1) in the grid. Taking 1 off gives coordinates relative
                // to it, from -1 to 6, so a spill to the left or above is noticed too.
                var (x, y) = (i % 8 - 1, i / 8 - 1);
                bool inside = x >= 0 && y >= 0 && x <= width && y <= height;
                Assert.Equal(inside && (x == 0 || y == 0 || x == width || y == height) ? 1 : 0, pixels[x + 1, y + 1]);
            }
        }
    }

    /// <summary>
    /// Angles start at the right and grow anticlockwise: 0 to 90 is the upper right quarter, -90
    /// the lower right. A sweep of 720 covers the whole circle and no more.
    /// </summary>
    [Theory]
    [InlineData(0, 90, 50, 0, 50, 50)]
    [InlineData(0, -90, 50, 50, 50, 50)]
    [InlineData(90, 180, 0, 0, 50, 100)]
    [InlineData(-45, 720, 0, 0, 100, 100)]
    public void ASliceCoversItsPartOfTheBox(float start, float sweep, float x, float y, float w, float h)
    {
        var boxes = Boxes(g => g.FillArc(0, 0, 100, 100, start, sweep));
        // A slice may consist of several quads, so the bounds of all of them together are
        // compared, not their number.
        float left = boxes.Min(b => b.Item1), top = boxes.Min(b => b.Item2);
        Assert.Equal((x, y, w, h), (left, top, boxes.Max(b => b.Item1 + b.Item3) - left, boxes.Max(b => b.Item2 + b.Item4) - top));
    }

    [Fact]
    public void AStretchAreaSqueezesItsContent()
    {
        int x = 20, width = 50;
        // Content 100 wide is squeezed into 50 pixels from x = 20. The two ref arguments come back
        // as 0 and 100, the coordinates to draw with inside the area. The second box shows that
        // the end restores normal drawing.
        Assert.Equal([(20, 0, 50, 10), (0, 0, 1, 1)], Boxes(g =>
        {
            g.BeginStretchArea(ref x, ref width, 100);
            g.FillRect(0, 0, 100, 10);
            g.EndStretchArea();
            g.FillRect(0, 0, 1, 1);
        }));
        Assert.Equal((0, 100), (x, width));
    }

    /// <summary>Operator and ratios, and the blend and alpha of each quad that white becomes.</summary>
    [Theory]
    [InlineData(Vexa.Graphics.OP_REPL, 255, 0, "Alpha FFFFFFFF")]
    [InlineData(Vexa.Graphics.OP_REPL, 128, 0, "Alpha FF808080")]
    [InlineData(Vexa.Graphics.OP_ADD, 128, 127, "Alpha 80FFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, 128, 128, "Alpha 80FFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, -5, 260, "Alpha 00FFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, 260, -5, "Alpha FFFFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, 255, 255, "Add FFFFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, 0, 55, "Dim C8FFFFFF")]
    [InlineData(Vexa.Graphics.OP_ADD, 100, 200, "Dim 37FFFFFF, Add 64FFFFFF")]
    [InlineData(Vexa.Graphics.OP_SUB, 255, 255, "Subtract FFFFFFFF")]
    [InlineData(Vexa.Graphics.OP_SUB, 55, 200, "Subtract 37FFFFFF")]
    public void RenderModesWeighSourceAndTarget(int op, int source, int destination, string expected)
    {
        // Ratios are clamped to 0..255. When source and target add up to about 255, one Alpha quad
        // does the work. Otherwise OP_ADD first dims the target by 255 minus its ratio and then
        // adds the source: 100 and 200 give Dim 0x37 (55), then Add 0x64 (100). A step without
        // effect is dropped, so 0 and 55 leave only Dim 0xC8 (200).
        var quads = Drawing.Of(g =>
        {
            g.SetRenderMode(op, source, destination);
            g.FillRect(0, 0, 1, 1, WHITE);
        }).Quads;
        Assert.Equal(expected, string.Join(", ", quads.Select(quad => $"{quad.State.Blend} {quad.Color:X8}")));
    }

    [Fact]
    public void TintsColourShapesAndPictures()
    {
        var quads = Drawing.Of(g =>
        {
            var picture = Picture();
            // A shape has its colour mixed at once: 51 of 255 is a fifth, so white loses a fifth
            // of green and blue, 255 to 204 (CC). A picture's pixels are not known here, so its
            // quad stays white and carries 0x33FF0000 as tint in its state.
            g.SetBlendMode(Vexa.Graphics.BLEND_COLOR, 255, 0, 0, 51);
            g.FillRect(0, 0, 1, 1, WHITE);
            g.DrawImage(picture, 0, 0);
            // Light multiplies, which the quad colour can express for shapes and pictures alike;
            // 102 becomes 0x66 and no tint is needed.
            g.SetBlendMode(Vexa.Graphics.BLEND_LIGHT, 0, 255, 102, 255);
            g.FillRect(0, 0, 1, 1, WHITE);
            g.DrawImage(picture, 0, 0);
            g.SetBlendMode(Vexa.Graphics.BLEND_GRAYSCALE, 0);
            g.DrawImage(picture, 0, 0);
            Assert.Throws<ArgumentException>(() => g.SetBlendMode(4, 0));
        }).Quads;
        Assert.Equal([0xFFFFCCCC, 0xFFFFFFFF, 0xFF00FF66, 0xFF00FF66, 0xFFFFFFFF], quads.Select(quad => quad.Color));
        Assert.Equal([0, 0x33FF0000, 0, 0, 0], quads.Select(quad => quad.State.Tint));
        Assert.Equal([false, false, false, false, true], quads.Select(quad => quad.State.Grey));
    }

    [Fact]
    public void ClipsAreWholePixelsAndNest()
    {
        // Six fills give four states, because a fill whose clip is empty leaves no quad: the
        // third, clipped to a box beside the outer one, and the fifth, with a negative height.
        var states = Drawing.Of(g =>
        {
            g.Scale(200);
            // Edges are rounded in target pixels: 0.4975 * 2 = 0.995 becomes 1. The nested clip
            // from 10 on is then cut at the outer right edge, 21, which leaves a width of 11.
            g.SetClip(0.4975f, 0, 10, 10);
            g.FillRect(0, 0, 50, 50);
            g.ClipRect(5, 5, 50, 50, true);
            g.FillRect(0, 0, 50, 50);
            g.ClipRect(30, 5, 5, 5, true);
            g.FillRect(0, 0, 50, 50);
            g.PopClip();
            g.PopClip();
            Assert.Equal([0, 0, 20, 20], g.GetClip());
            // A mirroring matrix turns the clip around its own x: 40 with a width of 10 becomes 30
            // to 40, still with a positive width.
            g.PushMatrix(Vexa.Matrix.ScaleTemporary(-1, 1, 0, 0));
            g.SetClip(20, 0, 5, 5);
            g.FillRect(0, 0, 50, 50);
            g.SetClip(20, 0, 5, -5);
            g.FillRect(0, 0, 50, 50);
            g.PopMatrix();
            g.ClearClip();
            g.FillRect(0, 0, 50, 50);
        }).Quads.Select(quad => quad.State).ToList();
        Assert.Equal([(1, 0, 20, 20), (10, 10, 11, 10), (30, 0, 10, 10), (0, 0, 0, 0)], states.Select(s => ((int)s.ClipX, (int)s.ClipY, (int)s.ClipWidth, (int)s.ClipHeight)));
    }

    [Fact]
    public void AFigureReplacesTheClipUntilItIsCleared()
    {
        // Six quads result: a Clear over 240 x 360, the old clip rectangle as Set, the two fills
        // as Set and Clear, then one fill inside the figure and one after it. The render mode
        // would normally split a fill in two, but mask shapes stay single. The rectangular clip is
        // 0 while the figure rules and returns as 10 once it is cleared.
        var quads = Drawing.Of(g =>
        {
            g.SetClip(0, 0, 10, 10);
            g.PushRenderMode(Vexa.Graphics.OP_ADD, 100, 200);
            g.SetFigureClipBegin(false);
            g.FillRect(20, 0, 5, 5);
            g.SetFigureClipMode(false);
            g.FillRect(2, 2, 2, 2);
            g.SetFigureClipEnd();
            g.PopRenderMode();
            g.FillRect(0, 0, 99, 99);
            g.ClearFigureClip();
            g.FillRect(0, 0, 99, 99);
        }).Quads;
        Assert.Equal([Mask.Clear, Mask.Set, Mask.Set, Mask.Clear, Mask.Inside, Mask.Ignore], quads.Select(quad => quad.State.Mask));
        Assert.Equal([(0, 0, 240, 360), (0, 0, 10, 10)], quads.Take(2).Select(quad => quad.Box));
        Assert.Equal([0, 0, 0, 0, 0, 10], quads.Select(quad => (int)quad.State.ClipWidth));
    }

    [Fact]
    public void DepthsOrderABatchAndNothingElse()
    {
        static void Scene(Vexa.Graphics g)
        {
            var mesh = g.GetMeshManager();
            g.FillRect(0, 0, 1, 1, WHITE);
            mesh.SetDepth(10, false);
            g.FillRect(0, 0, 1, 1, RED);
            g.FillRect(0, 0, 1, 1, GREEN);
            mesh.SetDepth(5, false);
            g.FillRect(0, 0, 1, 1, BLUE);
            mesh.SetDepth(900, true);
            g.FillRect(0, 0, 1, 1, GREEN);
            mesh.SetDepthFront();
            g.FillRect(0, 0, 1, 1, BLUE);
        }

        Assert.Equal("wrgbgb", Drawing.Of(Scene).Order);
        // In a batch smaller depths are painted first and equal ones in call order, so red stays
        // before green at 10. Depth 900 with the flag set lands behind 5. The nested batch follows
        // the outer one as a whole and starts with a fresh depth, since its white comes first
        // although the scene before ended at the front.
        Assert.Equal("wgbrgb" + "wgbrgb" + "r", Drawing.Of(g =>
        {
            g.BeginGLRender(true);
            Scene(g);
            g.BeginGLRender(true);
            Scene(g);
            g.EndGLRender(false);
            Assert.False(g.IsRenderGUIMode());
            g.EndGLRender(false);
            Assert.True(g.IsRenderGUIMode());
            g.FillRect(0, 0, 1, 1, RED);
        }).Order);
    }

    [Fact]
    public void ALayerCoversAllLowerOnes() => Assert.Equal("brg", Drawing.Of(g =>
    {
        // Blue is drawn last and has the greatest depth, yet is painted first because layer 0 lies
        // below layer 1.
        g.BeginGLRender(true);
        g.GetMeshManager().SetDepthLayer(1);
        g.FillRect(0, 0, 1, 1, RED);
        g.GetMeshManager().SetDepth(1, false);
        g.FillRect(0, 0, 1, 1, GREEN);
        g.GetMeshManager().SetDepthLayer(0);
        g.GetMeshManager().SetDepth(999, false);
        g.FillRect(0, 0, 1, 1, BLUE);
    }).Order);

    [Fact]
    public void NeighboursInTheSameStateAreOneBatch()
    {
        var drawing = Drawing.Of(g =>
        {
            Vexa.Image a = Picture(), b = Picture();
            g.BeginGLRender(true);
            for (int i = 0; i < 5; i++)
            {
                // In call order the two textures alternate, which would cost ten batches. Sorting
                // by depth puts the five b before the five a, and pushing and popping the render
                // mode each round must not split them again.
                g.GetMeshManager().SetDepth(2, false);
                g.PushRenderMode(Vexa.Graphics.OP_REPL, 255, 0);
                g.DrawImage(a, i, 0);
                g.PopRenderMode();
                g.GetMeshManager().SetDepth(1, false);
                g.DrawImage(b, i, 0);
            }
        });
        Assert.Equal((10, 2), (drawing.Quads.Count, drawing.Batches));
        Assert.Equal([0, 1, 2, 3, 4, 0, 1, 2, 3, 4], drawing.Quads.Select(quad => quad.Box.Item1));
    }

    [Fact]
    public void PicturesAreMirroredAndCutInPlace()
    {
        var quads = Drawing.Of(g =>
        {
            var picture = Picture(100, 100);
            // NaN leaves the height unlimited. The clip at x = 50 cuts the 20 wide picture in
            // half: plain it shows U 0 to 0.1, mirrored 0.2 to 0.1, as the cut follows the
            // mirroring. The picture at x = 60 vanishes.
            g.SetImageClip(0, 0, 50, float.NaN);
            g.DrawImage(picture, 40, 0, 0, 0, 20, 10);
            g.flipmode_ = Vexa.Graphics.FLIP_HORIZONTAL;
            g.DrawImage(picture, 40, 0, 0, 0, 20, 10);
            g.DrawImage(picture, 60, 0);
            g.ClearImageClip();
            g.flipmode_ = Vexa.Graphics.FLIP_ROTATE_RIGHT;
            // Turning happens around the middle, (70, 5), so 20 x 10 becomes 10 x 20 at (65, -5),
            // and the first source corner moves to the top right, x = 75.
            g.DrawImage(picture, 60, 0, 0, 0, 20, 10);
            g.flipmode_ = Vexa.Graphics.FLIP_NONE;
            g.SetCulling(0, 0, 50, 50);
            g.DrawImage(picture, 60, 0);
            g.DrawImage(null, 0, 0);
        }).Quads;
        Assert.Equal([(40, 0, 10, 10), (40, 0, 10, 10), (65, -5, 10, 20)], quads.Select(quad => quad.Box));
        Assert.Equal([0, 0.2f, 0], quads.Select(quad => MathF.Round(quad.Corners[0].U, 3)));
        Assert.Equal([0.1f, 0.1f, 0.2f], quads.Select(quad => MathF.Round(quad.Corners[1].U, 3)));
        Assert.Equal(75, quads[2].Corners[0].X, 3);
    }

    [Fact]
    public void PolygonsCarryColoursAndPixelsOfTheirPicture()
    {
        float[] square = [10, 10, 0, 20, 10, 0, 20, 20, 0, 10, 20, 0];
        int[] triangles = [0, 1, 2, 0, 2, 3];
        // Each triangle is one quad whose last corner repeats the third, so the calls fill quads 0
        // and 1, 2 and 3, and 4. Corner colours are stored with red in the lowest byte. The final
        // argument is the pivot: scaling by 2 around (20, 10) moves x = 10 to 0.
        var quads = Drawing.Of(g =>
        {
            g.DrawPolygons(null, square, null, [RED, GREEN, BLUE, WHITE], triangles);
            g.DrawPolygons(Picture(100, 50), square, [0, 0, 50, 0, 50, 25, 0, 25], null, triangles);
            g.PushMatrix(Vexa.Matrix.ScaleTemporary(2, 2, 0, 0));
            g.DrawPolygons(null, square, null, null, [0, 1, 2], [20, 10]);
        }).Quads;
        Assert.Equal([0xFF0000FF, 0xFF008000, 0xFFFF0000, 0xFFFF0000], quads[0].Corners.Select(c => c.Rgba));
        Assert.Equal([(0, 0), (0.5f, 0.5f), (0, 0.5f), (0, 0.5f)], quads[3].Corners.Select(c => (c.U, c.V)));
        Assert.Equal((0, 10, 20, 20), quads[4].Box);
    }

    [Fact]
    public void ColoursAndAnchorsAreAsCallersCountOnThem()
    {
        Assert.Equal(unchecked((int)0xFF00FF80), Vexa.Graphics.GetColorOfRGB(-5, 300, 128));
        Assert.Equal(new Vexa.Graphics.ARGB(0x80, 1, 2, 3), Vexa.Graphics.GetColorElements(unchecked((int)0x80010203)));
        // CENTER wins over RIGHT: x is 100 - 15 = 85, not 69. Half of 31 is cut to 15 in the float
        // version as well.
        int anchor = Vexa.Graphics.ANCHOR_CENTER | Vexa.Graphics.ANCHOR_RIGHT | Vexa.Graphics.ANCHOR_BOTTOM;
        Assert.Equal([85, 29], Vexa.Graphics.GetAnchorPosition(100, 50, 31, 21, anchor));
        Assert.Equal([85, 29], Vexa.Graphics.GetAnchorPositionF(100, 50, 31, 21, anchor));
    }

    [Fact]
    public void SteadyDrawingAllocatesNothing()
    {
        using var host = HeadlessHost.Install();
        var g = new Vexa.Graphics();
        var picture = Picture();
        var balloon = new Vexa.Balloon("うまい！", Vexa.Balloon.COLOR_BLACK);
        void Frame()
        {
            host.Renderer.BeginFrame();
            g.BeginPaint();
            g.BeginGLRender(true);
            for (int i = 0; i < 100; i++)
            {
                // Falling depths make the batch sort in reverse of the call order, so sorting is
                // part of what must not allocate.
                g.GetMeshManager().SetDepth(100 - i, false);
                g.PushMatrix(Vexa.Matrix.RotateTemporary(i, 0, 0));
                g.PushRenderMode(Vexa.Graphics.OP_ADD, 100, 200);
                g.DrawImage(picture, i, i);
                g.PopRenderMode();
                g.PopMatrix();
                g.PushFont(12);
                g.FillArc(0, 0, 10, 10, 0, i);
                g.DrawString("のれん", 0, 0);
                g.DrawStringBold("<co=ff0000>味噌</co>ラーメン", g.StringWidth("<si=8>一</si>杯"), 0, Vexa.Graphics.WHITE);
                balloon.Draw(g, i, i);
                g.PopFont();
            }
            g.EndPaint();
        }
        // Whatever is created on first use is paid for in these two frames. Only the third lies
        // between the counter readings, and the counter covers this thread alone.
        Frame();
        Frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
