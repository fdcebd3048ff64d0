using System.Runtime.CompilerServices;
using Noren.Content.Art;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The title and the parts of all pictures look as they were designed, pixel for pixel.</summary>
public class LookTests
{
    [Fact]
    public void TheTitleLooksAsDesigned()
    {
        var title = TitleScene.Draw();
        Content.Drawing.Pictures.Put(title, Controls.Button(109, 34, Content.Drawing.Palette.Hinoki, foot: 3), 9, 317);
        Content.Drawing.Pictures.Put(title, Controls.Button(109, 34, Content.Drawing.Palette.Amber, foot: 3), 122, 317);
        AssertLooksLike("title.png", title);
    }

    [Fact]
    public void AllPartsLookAsDesigned() => AssertLooksLike("parts.png", PartsPicture.Draw());

    private static void AssertLooksLike(string name, Picture actual, [CallerFilePath] string here = null)
    {
        var expected = Picture.Decode(File.ReadAllBytes(Path.Combine(Path.GetDirectoryName(here), name)));
        Assert.Equal((expected.Width, expected.Height), (actual.Width, actual.Height));
        int[] wrong = [.. Enumerable.Range(0, actual.Pixels.Length).Where(i => actual.Pixels[i] != expected.Pixels[i])];
        if (wrong.Length > 0)
        {
            string seen = Path.Combine(Path.GetTempPath(), name);
            File.WriteAllBytes(seen, actual.EncodePng());
            Assert.Fail($"{wrong.Length} pixels differ from {name}, the first at ({wrong[0] % actual.Width}, {wrong[0] / actual.Width}). See {seen}");
        }
    }
}
