namespace Noren.Content.Art;

/// <summary>
/// How happy a shop's guests are, on a rack over its ticket machine: one lantern after another is lit, and when all of them burn, a board announces
/// the rush. Then they go out hour by hour.
/// </summary>
public static class RushLanterns
{
    private const int Lanterns = 6, Step = 9, Width = Lanterns * Step + 2, Height = 21;

    /// <summary>The rack with its lanterns out, and over it all of them lit, which code cuts; held by the middle of its upper edge.</summary>
    public static Cel[] Rack()
    {
        var rack = new Canvas(Width, Height);
        rack.Box(Width / 2 - 1, 2, 2, Height - 2, Cedar[2]);
        rack.Box(0, 0, Width, 2, Cedar[3]);
        rack.Line();
        return [Hang(rack.ToPicture(), false), Hang(new Picture(Width, Height), true)];
    }

    /// <summary>The board over the rack, held by the middle of its upper edge.</summary>
    public static Stamp Board(bool isBright)
    {
        var word = Lettering.Small.Write("大入", isBright ? Shu[1] : Cream[4]);
        var (width, ramp) = (word.Width + 14, isBright ? Amber : Shu);
        var c = new Canvas(width, 18);
        c.Plate(0, 0, width, 18, 2, Cedar[0]);
        c.Plate(1, 1, width - 2, 16, 1, Cedar[3]);
        c.Box(3, 3, width - 6, 12, ramp[isBright ? 4 : 2]);
        c.Put(word, 7, 9 - word.Height / 2);
        return new Stamp(c.ToPicture(), width / 2, 0);
    }

    private static Stamp Hang(Picture picture, bool isLit)
    {
        for (int i = 0; i < Lanterns; i++)
        {
            picture.Put(FestivalSigns.Lantern(isLit).Picture, i * Step + 1, 1);
        }
        return new Stamp(picture, Width / 2, 0);
    }
}
