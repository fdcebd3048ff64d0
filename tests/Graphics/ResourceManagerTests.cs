using System.Text;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

public class ResourceManagerTests
{
    /// <summary>An archive whose pictures are as wide as the digit in their name.</summary>
    private static byte[] Archive(params (string Name, string Text)[] lists)
    {
        var writer = new JarDeflater();
        foreach (var (name, text) in lists)
        {
            writer.Add(name, Encoding.UTF8.GetBytes(text));
        }
        for (int i = 1; i < 10; i++)
        {
            writer.Add($"{i}.png", new Picture(i, 1).EncodePng());
        }
        var seb = new SebWriter(10);
        seb.AddStill(new SebKey(0, 1, -4, -4, 1, 1));
        writer.Add("walk.seb", seb.ToArray());
        writer.Add("broken.seb", [1]);
        return writer.ToByteArray();
    }

    private static ResourceManager Load(params (string Name, string Text)[] lists)
    {
        var set = new ResourceManager();
        set.Load(Archive(lists), 3);
        return set;
    }

    private static int[] Widths(ResourceManager set) => [.. set.img.Select(image => image?.Width ?? 0)];

    [Theory]
    [InlineData("1.png\r\n2.png\n", new[] { 1, 2, 0 })]
    [InlineData("\uFEFF3\t3.png\n1.png\n2.png", new[] { 1, 2, 0, 3 })]
    [InlineData("5\t1.png\n5\t2.png", new[] { 0, 0, 0, 0, 0, 2 })]
    [InlineData("missing.png\n2.png, bi, @1", new[] { 0, 2 })]
    public void PicturesStandAtTheirNumbers(string list, int[] widths)
    {
        using var host = HeadlessHost.Install();
        Assert.Equal(widths, Widths(Load(("img.inf", list))));
    }

    [Fact]
    public void AListOfALanguageLeavesTheRestToTheUsualOne()
    {
        using var host = HeadlessHost.Install();
        AssetReader.LanguageFolders = ["English.lproj"];
        try
        {
            Assert.Equal([7, 2, 3, 0, 0, 6], Widths(Load(("English.lproj/img.inf", "5\t6.png\n7.png"), ("img.inf", "1.png\n2.png\n3.png"))));
        }
        finally
        {
            AssetReader.LanguageFolders = [];
        }
    }

    [Theory]
    [InlineData("en", 3, 1)]
    [InlineData("ja", 9, 1)]
    public void FinerPicturesCountAsSmallerOnes(string language, int width, int height)
    {
        using var host = HeadlessHost.Install();
        host.System.Language = language;
        var set = Load(("img.inf", "9.png,e3x1\n8.png,4X2"));
        Assert.Equal([(0, 0, width, height), (0, 0, 4, 2)], set.img.Select(image => Drawing.Of(g => g.DrawImage(image, 0, 0)).Quads[0].Box));
    }

    [Fact]
    public void FilesBesideAPictureChangeIt()
    {
        using var host = HeadlessHost.Install();
        var set = new ResourceManager();
        var writer = new JarDeflater();
        writer.Add("img.inf", "a.png,Night.pal,q-2\nb.png"u8.ToArray());
        writer.Add("a.png", TinyGif.Of(1, 1, new byte[12], [1]));
        writer.Add("Night.pal", [0, 0, 0, 0x11, 0x22, 0x33]);
        writer.Add("b.png", new Picture(8, 8).EncodePng());
        writer.Add("b.opt", PieceTests.Options([8, 8, 1, 1], ([], [[0, 3, 3, 0, 0, 1, 1]])));
        set.Load(writer.ToByteArray());
        Assert.Equal(0x112233, set.img[0].GetARGBPixel(0, 0) & 0xFFFFFF);
        Assert.Equal([(3, 3, 1, 1)], Drawing.Of(g => g.DrawImage(set.img[1], 0, 0)).Quads.Select(quad => quad.Box));
    }

    [Fact]
    public void APictureIsReadFromItsRecordOnFirstUse()
    {
        using var host = HeadlessHost.Install();
        var writer = new JarDeflater();
        writer.Add("a.png", TinyGif.Of(1, 1, new byte[12], [1]));
        writer.Add("a.opt", PieceTests.Options([8, 8, 1, 1], ([], [[-1, 3, 3, 0, 0, 1, 1]])));
        writer.Add("night.pal", [0, 0, 0, 0x11, 0x22, 0x33]);
        RecordStore.WriteRecord(0, 5, writer.ToByteArray());
        using var image = new Image(0, 5, "a.png", "night.pal", Image.Format.Default, Image.Filter.Default);
        Assert.Equal((240, true), (image.Width, image.image_ == null));
        image.CheckUse();
        Assert.Equal([(3, 3, 1, 1)], Drawing.Of(g => g.DrawImage(image, 0, 0)).Quads.Select(quad => quad.Box));
        Assert.Equal((1, 0x112233), (image.Width, image.GetARGBPixel(0, 0) & 0xFFFFFF));
        ResourceManager.CloseJarCache();
    }

    [Fact]
    public void ASecondArchiveBringsWhatTheFirstLeftOut()
    {
        using var host = HeadlessHost.Install();
        var set = new ResourceManager();
        byte[] archive = Archive(("img.inf", "1.png\n../common/2.png,3x1\n3.png,bin"));
        set.LoadReady(archive);
        Assert.Equal((3, 0), (set.GetProgTotal(), set.img.Length));
        set.LoadStart(archive);
        Assert.Equal([1, 0, 3], Widths(set));
        set.LoadStart(archive);
        Assert.Equal([1, 2, 3], Widths(set));
        set.UseAllImages();
        Assert.NotNull(set.img[2].image_);
        set.UnuseAllImages();
        Assert.All(set.img, image => Assert.Null(image.image_));
        Assert.Equal([(0, 0, 3, 1)], Drawing.Of(g => g.DrawImage(set.img[1], 0, 0)).Quads.Select(quad => quad.Box));
    }

    [Fact]
    public void WorkersLoadWhileTheGameRunsOn()
    {
        using var game = TinyGame.Begin(new NotingForm("form"));
        Assert.Equal([1, 2, 3], game.OnWorker(() => Widths(Load(("img.inf", "1.png\n2.png\n3.png")))));
    }

    [Fact]
    public void ASetIsLoadedAndDisposedAsAWhole()
    {
        using var host = HeadlessHost.Install();
        var set = new ResourceManager("pictures", "seb", "").SetRecordNameBits(1);
        set.Load(Archive(("pictures.inf", "1.png\n2.png,bin"), ("seb.inf", "walk.seb,u\nbroken.seb\nwalk.seb,v,c4"), ("fig.inf", "a\nb\nc\nd\ne"), ("snd.inf", "x.ogg")));
        Assert.Equal((10, 5, 50), (set.GetProgTotal(), set.GetProgNow(), set.GetProgLevel()));
        Assert.Equal(("1.png", "2.png,bin", "walk.seb,u"), (set.img[0].GetName(), set.list_[0][1], set.list_[1][0]));
        Assert.Null(set.img[1].image_);
        Assert.Equal((true, false, false, true), (set.seb[0].IsFlipHorizontal(), set.seb[0].IsFlipVertical(), set.seb[2].IsFlipHorizontal(), set.seb[2].IsFlipVertical()));
        Assert.Equal((null, ""), (set.seb[1], set.seb[0].GetName()));
        Assert.Same(set.img[1], set.seb[0].GetImage(1));
        Assert.Contains(set, ResourceManager.All);

        var image = set.img[0];
        set.Dispose();
        Assert.Equal((0, 0, 0, true), (set.img.Length, set.seb.Length, set.GetProgTotal(), image.IsDisposed));
        Assert.DoesNotContain(set, ResourceManager.All);
    }

    [Fact]
    public void AnimationsAreDrawnByTheirNumbers()
    {
        using var host = HeadlessHost.Install();
        var set = Load(("img.inf", "1.png\n2.png"), ("seb.inf", "2\twalk.seb"));
        var drawing = Drawing.Of(g =>
        {
            set.DrawSeb(g, 10, 10, 0);
            set.DrawSeb(g, 10, 10, 2);
            set.DrawSeb(g, 10, 10, 2, 25, 0);
            set.DrawSebAnchor(g, 10, 10, 2, 0, 0);
            set.DrawSebAnchor(g, 10, 10, 2, 0, zanvo.vexa.ui.Graphics.ANCHOR_RIGHT | zanvo.vexa.ui.Graphics.ANCHOR_BOTTOM);
        });
        Assert.Equal([(6, 6, 1, 1), (6, 6, 1, 1), (10, 10, 1, 1), (9, 9, 1, 1)], drawing.Quads.Select(quad => quad.Box));
    }

    /// <summary>Drawing renews the life of what it shows; the rest gives its textures back.</summary>
    [Fact]
    public void PicturesThatArentDrawnLiveOut()
    {
        using var host = HeadlessHost.Install();
        var set = new ext.util.ExResourceManager();
        set.Load(Archive(("img.inf", "1.png\n2.png,bin\n\n3.png,bin"), ("seb.inf", "walk.seb")));
        set.UseAllImages();
        Drawing.Of(g => set.DrawSeb(g, 10, 10, 0, 0));
        Assert.Equal([0, 30, -1, 0], set.img.Select(image => image?.life_ ?? -1));
        Assert.Equal([false, true, true], new[] { 0, 1, 3 }.Select(i => set.img[i].manage_));
        set.img[1].SubLife();
        set.img[3].SubLife();
        Assert.Equal((29, true, false), (set.img[1].life_, set.img[1].img_.image_ != null, set.img[3].img_.image_ != null));
        set.img[1].SubLife(true);
        Assert.Null(set.img[1].img_.image_);
    }
}
