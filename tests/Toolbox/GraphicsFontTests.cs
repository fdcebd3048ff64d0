#nullable enable
using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.type;
using zanvo.vexa.ui;

namespace Noren.Tests.Toolbox;

public sealed class GraphicsFontTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly string assets = Directory.CreateTempSubdirectory("noren-assets-").FullName;

    public GraphicsFontTests()
    {
        host.System.AssetsFolder = assets;
        Config.VEXA_EDITOR = true;
    }

    public void Dispose()
    {
        Config.VEXA_EDITOR = false;
        host.Dispose();
        Directory.Delete(assets, true);
    }

    [Fact]
    public void AWordIsPaintedOnceAndDrawnHalfAsLarge()
    {
        var word = GraphicsFontData.Parse("open.png", "開店", 24, 1, "255,0,0|255,255,0", "0", "0,0,0,128", "0,0,255|255,255,255");
        GraphicsFont.Create(word);
        var image = GraphicsFont.Search("open", word.GetHashCode())!.image!;
        Assert.InRange(image.Width, 90, 120);
        var colors = image.GetARGBPixels(0, 0, image.Width, image.Height).Select(pixel => new Color(pixel)).ToArray();
        // Red changes into yellow from top to bottom, white lies around it, and blue around that.
        var face = colors.Index().Where(pixel => pixel.Item is { A: 255, R: 255, B: 0 }).ToArray();
        Assert.True(face[0].Item.G < 60 && face[^1].Item.G > 195);
        Assert.Contains(new Color(255, 255, 255), colors);
        Assert.Equal(new Color(0, 0, 255).Argb, colors.Skip(image.Width * (image.Height / 2)).First(pixel => pixel.A == 255).Argb);

        var drawing = Drawing.Of(g =>
        {
            host.System.AssetsFolder = assets;
            Machine.System = host.System;
            Assert.True(GraphicsFont.Draw(g, "open", 10, 20));
            Assert.True(GraphicsFont.Draw(g, "open", 10, 20, 20));
            Assert.False(GraphicsFont.Draw(g, "closed", 0, 0));
        });
        Assert.Equal((10, 20, image.Width / 2f, image.Height / 2f), drawing.Quads[0].Box);
        var (_, top, width, height) = drawing.Quads[1].Box;
        Assert.Equal(20, width);
        Assert.Equal(20 + image.Height / 4f, top + height / 2, 0.1f);
        if (PlayedGame.PicturesFolder is { } folder)
        {
            File.Copy(Path.Combine(assets, "Data", GraphicsFont.GetFolder(), "open.png"), Path.Combine(folder, "graphicsfont.png"), true);
        }
    }

    [Fact]
    public void OnlyADevelopersProgramPaints()
    {
        Config.VEXA_EDITOR = false;
        GraphicsFont.Create(new("shut", "閉店"));
        Assert.Null(GraphicsFont.Search("shut"));
    }

    [Theory]
    [InlineData("255,0,0", 0xFFFF0000)]
    [InlineData(" 1, 2 ,3,4", 0x04010203)]
    [InlineData("", 0)]
    [InlineData(null, 0)]
    public void ColoursAreWrittenAsNumbers(string? text, uint argb) => Assert.Equal((int)argb, GraphicsFont.GetColor(text).Argb);
}
