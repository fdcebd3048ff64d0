/*
 * Checks the life of an Image: decoding, reading and changing pixels, sharing a texture with other
 * small pictures, loading on demand or in the background, and release when unused. Tests that
 * touch pixels or textures directly install a headless host first, those about drawn output go
 * through Drawing.Of, and the background ones step a tiny game. Plain makes single-coloured
 * pictures whose colour serves as a mark, and ShownBy reads that mark back through a drawn quad.
 * Some settings, such as the source image limit and the log listener, are static, so tests that
 * change them reset them in a finally block.
 */
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class ImageTests
{
    /// <summary>5 x 3 pixels, stored coarse first and then finer.</summary>
    private const string PROGRESSIVE_JPEG =
        "/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////2wBD" +
        "Af//////////////////////////////////////////////////////////////////////////////////////wgARCAADAAUDAREAAhEBAxEB/8QAFAABAAAA" +
        "AAAAAAAAAAAAAAAAAf/EABUBAQEAAAAAAAAAAAAAAAAAAAEC/9oADAMBAAIQAxAAAAEK/8QAFBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQABBQJ//8QAFBEBAAAA" +
        "AAAAAAAAAAAAAAAAAP/aAAgBAwEBPwF//8QAFBEBAAAAAAAAAAAAAAAAAAAAAP/aAAgBAgEBPwF//8QAFBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQAGPwJ//8QA" +
        "FBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQABPyF//9oADAMBAAIAAwAAABBf/8QAFBEBAAAAAAAAAAAAAAAAAAAAAP/aAAgBAwEBPxB//8QAFBEBAAAAAAAAAAAA" +
        "AAAAAAAAAP/aAAgBAgEBPxB//8QAFBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQABPxB//9k=";

    /// <summary>
    /// The colour is stored as it is, alpha included. Tests pass small numbers such as 1 or 2 to
    /// recognise a picture by, though their alpha is 0.
    /// </summary>
    private static Picture Plain(int width, int height, uint color)
    {
        var picture = new Picture(width, height);
        Array.Fill(picture.Pixels, color);
        return picture;
    }

    /// <summary>
    /// Built from encoded bytes, so image_ stays null until the picture is used, and it can be
    /// loaded again after its texture was released. An Image made from a Picture or by CreateImage
    /// has no such source.
    /// </summary>
    private static Image Late(uint color = 0xFF112233) => new(Plain(8, 8, color).EncodePng(), Image.Format.Default, Image.Filter.Default);

    [Fact]
    public void EveryKindOfJpegTellsItsSize()
    {
        using var host = HeadlessHost.Install();
        byte[] jpeg = Convert.FromBase64String(PROGRESSIVE_JPEG);
        using var image = new Image(jpeg, Image.Format.Default, Image.Filter.Default);
        Assert.Equal((5, 3), (image.Width, image.Height));
        // Bytes that are no picture measure as 0 x 0 instead of throwing.
        Assert.Equal((0, 0), Picture.Measure([1, 2, 3]));
    }

    [Fact]
    public void SmallPicturesAreOneBatchAndNeverMix()
    {
        using var host = HeadlessHost.Install();
        // Widths repeat after 40 and heights after 23, so no two of the 500 sizes are alike. The
        // colour holds the index of the picture.
        Image[] images = [.. Enumerable.Range(0, 500).Select(i => new Image(Plain(1 + i % 40, 1 + i % 23, 0xFF000000 | (uint)i)))];
        for (int i = 0; i < images.Length; i++)
        {
            // Read only after all pictures exist, so one that was placed over another would show a
            // wrong index here.
            Assert.All(images[i].GetARGBPixels(0, 0, images[i].width_, images[i].height_), pixel => Assert.Equal(i, pixel & 0xFFFFFF));
        }
        var g = new Vexa.Graphics();
        g.BeginPaint();
        Array.ForEach(images, image => g.DrawImage(image, 0, 0));
        g.EndPaint();
        // One batch for 500 pictures is only possible if they share a texture.
        Assert.Single(host.Renderer.Batches);
    }

    [Fact]
    public void APlaceIsGivenAwayOnlyAfterThePaint()
    {
        using var host = HeadlessHost.Install();
        var g = new Vexa.Graphics();
        var image = new Image(Plain(100, 100, 1));
        g.BeginPaint();
        g.DrawImage(image, 0, 0);
        // The drawn quad still points at this place until the paint ends. If the next picture of
        // the same size took it over at once, the quad would show 2 instead of 1.
        image.Dispose();
        using var early = new Image(Plain(100, 100, 2));
        g.EndPaint();
        var quad = Drawing.Read(host.Renderer).Quads[0];
        Assert.Equal((1u, 2), (ShownBy(quad), early.GetARGBPixel(0, 0)));
        // This frees the place. The next picture moves in, so the old quad now reads 3, while
        // early keeps its own pixels.
        Image.UnuseExpirationImages();
        using var late = new Image(Plain(100, 100, 3));
        Assert.Equal((3u, 2), (ShownBy(quad), early.GetARGBPixel(0, 0)));
        // Column 100 is just past the edge and must be refused, as the shared texture may hold
        // another picture there.
        Assert.Throws<ArgumentException>(() => late.GetARGBPixel(100, 0));
    }

    [Fact]
    public void PicturesThatNobodyDrawsReleaseTheirTexture()
    {
        using var host = HeadlessHost.Install();
        Image loaded = Late(), created = Image.CreateImage(8, 8), locked = Late();
        // Held by Use and given no expiration, this one must stay loaded through all the paints.
        locked.Use();
        loaded.SetExpiration(true, 2);
        created.SetExpiration(true, 2);
        var g = new Vexa.Graphics();

        string Paint(bool draws)
        {
            g.BeginPaint();
            if (draws)
            {
                g.DrawImage(loaded, 0, 0);
                g.DrawImage(created, 0, 0);
            }
            g.EndPaint();
            Image.UnuseExpirationImages();
            // Tells in turn whether loaded has a texture, created is disposed and locked has a
            // texture.
            return $"{loaded.image_ != null} {created.IsDisposed} {locked.image_ != null}";
        }

        Assert.Equal("True False True", Paint(true));
        Assert.Equal("True False True", Paint(false));
        Assert.Equal("True False True", Paint(false));
        // An expiration of 2 survives two paints without being drawn and ends with the third. The
        // loaded picture only loses its texture and comes back when drawn again; the created one
        // has nothing to reload from and stays disposed, and drawing it then does no harm.
        Assert.Equal("False True True", Paint(false));
        Assert.Equal("True True True", Paint(true));
    }

    [Fact]
    public void ADamagedPictureIsNotDrawnAndTriedOnce()
    {
        var image = new Image([1, 2, 3], Image.Format.Default, Image.Filter.Default);
        var drawing = Drawing.Of(g =>
        {
            // The source size is given outright, so the missing quad does not hinge on a size that
            // can't be read. Neither this call nor Use may throw.
            g.DrawImage(image, 0, 0, 0, 0, 8, 8);
            image.Use();
        });
        Assert.Empty(drawing.Quads);
    }

    [Fact]
    public void PixelsAreReadChangedAndResized()
    {
        using var host = HeadlessHost.Install();
        using var image = new Image(new Picture(4, 2, [1, 2, 3, 4, 5, 6, 7, 8]));
        // The last argument is an offset into the array. Without an array one is made to fit, 1 +
        // 2 * 2 = 5 long, with the skipped first entry left at 0.
        Assert.Equal([0, 2, 3, 6, 7], image.GetARGBPixels(1, 0, 2, 2, null, 1));
        // The offset skips the 9, so 10 and 11 land in the first two columns of row 1.
        image.SetARGBPixels(0, 1, 2, 1, [9, 10, 11], 1);
        Assert.Equal([1, 2, 3, 4, 10, 11, 7, 8], image.GetARGBPixels(0, 0, 4, 2));
        image.Clear(-1);
        // One argument is a percentage, 4 x 2 to 2 x 1; two are a size in pixels.
        image.Resize(50);
        Assert.Equal((2, 1, -1), (image.width_, image.height_, image.GetARGBPixel(1, 0)));
        // Beyond the edge there is nothing to blend with.
        image.Resize(8, 4);
        Assert.All(image.GetARGBPixels(0, 0, 8, 4), pixel => Assert.Equal(-1, pixel));
    }

    [Fact]
    public void PicturesWithoutAlphaAreOpaque()
    {
        using var host = HeadlessHost.Install();
        using var image = Image.Load(Plain(2, 2, 0x40102030).EncodePng(), Image.Format.RGB24);
        // RGB24 replaces the stored alpha of 0x40 by 255. The unsigned shift matters because
        // pixels are signed ints and a plain shift would yield -1.
        Assert.Equal(255, image.GetARGBPixel(0, 0) >>> 24);
    }

    [Fact]
    public void BackgroundPicturesArriveLaterAndFailuresAreLogged()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        var errors = new Errors();
        zanvo.vexa.util.Log.SetListener(errors);
        try
        {
            var image = Image.CreateAsyncImage(() => new Image(Plain(3, 4, 5)));
            var failed = Image.CreateAsyncImage(() => throw new InvalidDataException("damaged"));
            // Each poll runs a game step, until the picture has arrived and the failure is logged,
            // for at most five seconds. A loader that throws leaves its image without a texture.
            Assert.True(SpinWait.SpinUntil(() => game.Step() != "" && image.image_ != null && errors.Count > 0, 5000));
            Assert.Equal((3, 4, 5), (image.width_, image.height_, image.GetARGBPixel(0, 0)));
            Assert.Null(failed.image_);
        }
        finally
        {
            zanvo.vexa.util.Log.SetListener(null);
        }
    }

    /// <summary>What background pictures cost is counted although the time of a frame stands still, so that they can't stop one.</summary>
    [Fact]
    public void SlowBackgroundPicturesWaitForTheNextFrame()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        Image.CreateAsyncImage(() =>
        {
            Thread.Sleep(30);
            return new Image(Plain(3, 4, 5));
        });
        // The loader sleeps 30 ms and 25 are asked for, which leaves room for timer inaccuracy.
        Assert.True(SpinWait.SpinUntil(() => game.Step() != "" && Image.asyncImageTime_ >= 25, 5000));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GifsTakeOtherColours(bool local)
    {
        using var host = HeadlessHost.Install();
        // Four colours of three bytes each; the pixels use entries 3, 0 and 1. The flag chooses
        // between a local and a global colour table.
        byte[] gif = TinyGif.Of(3, 1, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12], [3, 0, 1], local);
        Assert.Equal([0x0A0B0C, 0x010203, 0x040506], Image.Load(gif, Image.Format.RGB24).GetARGBPixels(0, 0, 3, 1).Select(pixel => pixel & 0xFFFFFF));
        // Changes the bytes of the gif in place, from entry 1 on. The count of 99 is cut to what
        // is there, and entries 0 and 3 keep their colours.
        Image.OverwritePaletteData(gif, [0, 0, 0, 0xAA, 0xBB, 0xCC, 0xDD, 0xEE, 0xFF], 1, 1, 99);
        Assert.Equal([0x0A0B0C, 0x010203, 0xAABBCC], Image.Load(gif, Image.Format.RGB24).GetARGBPixels(0, 0, 3, 1).Select(pixel => pixel & 0xFFFFFF));
        Assert.Null(Image.GetPaletteInfo(Plain(1, 1, 0).EncodePng()));
    }

    /// <summary>
    /// Alpha alone decides: no opaque pixel, a mix of partial and opaque, only 0 and 255, or only
    /// 255.
    /// </summary>
    [Theory]
    [InlineData(new uint[] { 0x80000000, 0x80FFFFFF }, Image.ALPHATYPE_TRANSPARENT)]
    [InlineData(new uint[] { 0x80000000, 0xFFFFFFFF }, Image.ALPHATYPE_OPATRANS)]
    [InlineData(new uint[] { 0x00000000, 0xFFFFFFFF }, Image.ALPHATYPE_ALPHATEST)]
    [InlineData(new uint[] { 0xFF000000, 0xFFFFFFFF }, Image.ALPHATYPE_OPAQUE)]
    public void PicturesKnowHowTransparentTheyAre(uint[] pixels, int type)
    {
        using var host = HeadlessHost.Install();
        Assert.Equal(type, new Image(new Picture(2, 1, pixels)).GetAlphaType());
    }

    [Fact]
    public void AColourBecomesTransparent()
    {
        using var host = HeadlessHost.Install();
        using var image = Image.CreateImage(2, 1);
        // The alpha of 0 in these values is ignored, as the type is still opaque afterwards.
        // Transparency comes only from the chosen colour, and switching it off brings back 255.
        image.SetARGBPixels(0, 0, 2, 1, [0x00102030, 0x00405060]);
        Assert.Equal(Image.ALPHATYPE_OPAQUE, image.GetAlphaType());
        image.SetTransparentColor(0x102030);
        image.SetTransparentEnabled(true);
        Assert.Equal([0, 255], image.GetARGBPixels(0, 0, 2, 1).Select(pixel => pixel >>> 24));
        Assert.Equal(Image.ALPHATYPE_ALPHATEST, image.GetAlphaType());
        image.SetTransparentEnabled(false);
        Assert.Equal([255, 255], image.GetARGBPixels(0, 0, 2, 1).Select(pixel => pixel >>> 24));
    }

    [Fact]
    public void OldAndSmallPicturesMakeRoomForNewOnes()
    {
        using var host = HeadlessHost.Install();
        Image.SetSourceImageMaxCount(2);
        try
        {
            // Only the widths differ. With a limit of two, the third picture pushes out the first,
            // which is both older and smaller than the second.
            Image[] images = [.. new[] { 10, 100, 20, 20 }.Select(size => new Image(Plain(size, 10, 1).EncodePng(), Image.Format.Default, Image.Filter.Default))];

            string Use(int index)
            {
                images[index].CheckUse();
                return string.Concat(images.Select(image => image.image_ == null ? '-' : 'x'));
            }

            Assert.Equal(["x---", "xx--", "-xx-"], [Use(0), Use(1), Use(2)]);
            // Starts a new round in which only picture 2 is used again. That protects it, so the
            // larger picture 1 has to go when 3 arrives.
            Image.UnuseExpirationImages();
            Use(2);
            Assert.Equal("--xx", Use(3));
            Array.ForEach(images, image => image.Dispose());
        }
        finally
        {
            Image.SetSourceImageMaxCount(0);
        }
    }

    [Fact]
    public void APictureWithModesOfItsOwnLeavesTheSharedTexture()
    {
        using var host = HeadlessHost.Install();
        Image one = new(Plain(8, 8, 7)), other = new(Plain(8, 8, 8));
        // Repeating would run into the neighbours on a shared texture, so the picture moves to one
        // of its own, exactly 8 wide, and takes its pixels along. The other picture's modes must
        // not change.
        one.SetWrapMode(true);
        one.SetFilterMode(Image.Filter.Bilinear);
        Assert.Equal((true, true, 8, 7), (one.image_.Repeat, one.image_.Smooth, one.image_.Width, one.GetARGBPixel(7, 7)));
        Assert.Equal((false, false, 8), (other.image_.Repeat, other.image_.Smooth, other.GetARGBPixel(7, 7)));
    }

    [Fact]
    public void SourcesEndAtThePicturesEdges()
    {
        var drawing = Drawing.Of(g =>
        {
            var image = new Image(Machine.Renderer.CreateTexture(64, 64));
            // Starting 8 before the left edge leaves 32 - 8 = 24 columns. The next source begins
            // at the right edge, 64, and gives no quad.
            g.DrawImage(image, 0, 0, -8, 0, 32, 32);
            g.DrawImage(image, 0, 0, 64, 0, 8, 8);
            // From here sizes and sources count in units of a 32 x 32 picture: the whole is drawn
            // 32 wide from 64 texels, and 16 to 32 reads texels 32 to 64.
            image.SetStandardResolution(32, 32);
            g.DrawImage(image, 0, 0);
            g.DrawImage(image, 0, 0, 16, 0, 16, 16);
        });
        Assert.Equal([(0, 24), (0, 64), (32, 64)], drawing.Quads.Select(quad => ((int)MathF.Round(quad.Corners[0].U * 64), (int)MathF.Round(quad.Corners[1].U * 64))));
        Assert.Equal((0, 0, 32, 32), drawing.Quads[1].Box);
    }

    [Fact]
    public void ARepeatedPictureNeverShowsItsNeighbours()
    {
        var drawing = Drawing.Of(g =>
        {
            _ = new Image(Plain(32, 32, 1));
            // Starting at -4 shows the last 4 columns first, then two full tiles and 4 more, 72 in
            // all. Each tile is a quad of its own; the picture made before is the neighbour that
            // must not appear.
            g.DrawImageRepeat(new Image(Plain(32, 32, 2)), 10, 10, -4, 0, 72, 32);
        });
        Assert.Equal([(10, 10, 4, 32), (14, 10, 32, 32), (46, 10, 32, 32), (78, 10, 4, 32)], drawing.Quads.Select(quad => quad.Box));
        Assert.All(drawing.Quads, quad => Assert.Equal(2u, ShownBy(quad)));
    }

    [Theory]
    [InlineData(0, 90, "50,50 100,50 100,0 50,0")]
    [InlineData(0, -90, "50,50 50,100 100,100 100,50")]
    [InlineData(-90, 90, "50,50 50,100 100,100 100,50")]
    [InlineData(10, 0.05f, "")]
    [InlineData(90, 400, "50,50 50,0 0,0 0,100 100,100 100,0 50,0")]
    public void AWedgeIsCutFromAPicture(float start, float arc, string outline)
    {
        var drawing = Drawing.Of(g => g.DrawImageArc(new Image(Plain(100, 100, 1)), 0, 0, start, arc));
        // The wedge is made of triangles, so the first three corners of each quad are enough.
        var points = drawing.Quads.SelectMany(quad => quad.Corners[..3]).Select(corner => $"{MathF.Round(corner.X)},{MathF.Round(corner.Y)}");
        var distinct = new List<string>();
        // The centre belongs to each triangle; it is kept once in front, and corners shared by
        // adjoining triangles are merged. What remains is the outline.
        foreach (string point in points.Where(point => point != "50,50").Prepend("50,50"))
        {
            if (distinct.LastOrDefault() != point)
            {
                distinct.Add(point);
            }
        }
        Assert.Equal(outline, drawing.Quads.Count == 0 ? "" : string.Join(' ', distinct));
    }

    /// <summary>The pixel in the middle of what a quad shows.</summary>
    private static uint ShownBy(Drawing.Quad quad)
    {
        // Takes the point halfway between two opposite corners and reads the texture as it is now,
        // not as it was when drawn.
        var texture = quad.State.Texture;
        var pixel = new uint[1];
        texture.Read(
            (int)((quad.Corners[0].U + quad.Corners[2].U) / 2 * texture.Width),
            (int)((quad.Corners[0].V + quad.Corners[2].V) / 2 * texture.Height), 1, 1, pixel);
        return pixel[0];
    }

    private sealed class Errors : zanvo.vexa.util.LogListener
    {
        public int Count;

        public void OnRecvLog(string text) => Count++;
    }
}
