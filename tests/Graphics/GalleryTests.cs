using static Noren.Tests.PictureBook;

namespace Noren.Tests;

public class GalleryTests
{
    /// <summary>Every drawing operation looks as it did when someone last looked at it.</summary>
    [WindowFact]
    public void TheGalleryLooksAsItShould() =>
        AssertLooksLike("gallery.png", Show(420, () => new Gallery(), (gallery, g) => gallery.Draw(g)));

    [WindowFact]
    public void AnimationsLookAsTheyShould() =>
        AssertLooksLike("animations.png", Show(240, () => new AnimationSheet(), (sheet, g) => sheet.Draw(g)));

    [WindowFact]
    public void TextsLookAsTheyShould() =>
        AssertLooksLike("texts.png", Show(320, () => new TextSheet(), (sheet, g) => sheet.Draw(g)));
}
