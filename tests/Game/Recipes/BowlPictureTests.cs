using static Noren.Tests.PictureBook;

namespace Noren.Tests;

public class BowlPictureTests
{
    [WindowFact]
    public void BowlsLookGoodEnoughToEat() =>
        AssertLooksLike("bowls.png", Show(BowlSheet.HEIGHT, () => new BowlSheet(), (sheet, g) => sheet.Draw(g)));
}
