namespace Noren.Content.Art;

/// <summary>What people say stands on paper.</summary>
public static class Balloons
{
    private const int Height = 17;

    /// <summary>A balloon that stretches, one line high: its ends and middle, a tail down, a tail at the left end.</summary>
    public static Animation Strip(Ramp ramp)
    {
        var box = Box(20, Height, ramp);
        return Animation.Frames(box.Cut(0, 0, 4, Height), box.Cut(4, 0, 4, Height), box.Cut(16, 0, 4, Height),
            new Stamp(TailDown(ramp), 2, -1), new Stamp(TailDown(ramp).Turned(), 5, 0));
    }

    /// <summary>Nine pieces, and a tail that points down.</summary>
    public static Animation Pieces(Ramp ramp) =>
        Animation.Frames([.. Standard.Nine(Box(20, Height, ramp), 8, 4).Select(piece => (Cel)piece), new Stamp(TailDown(ramp), -1, -3)]);

    /// <summary>A balloon of a fixed size with a tail to the left.</summary>
    public static Picture Long(int width, int height) =>
        new Picture(width, height).Put(Box(width - 5, height, Indigo), 5, 0).Put(TailDown(Indigo).Turned(), 0, height / 2 - 4);

    /// <summary>"Touch here", with a hand that points up or to the left at the origin.</summary>
    public static Stamp TouchHere(bool up)
    {
        var word = Badges.Tag("ここ！", Shu);
        return up
            ? new Stamp(new Picture(word.Width, word.Height + 6).Put(word, 0, 6).Put(Tip(), word.Width / 2 - 4, 0), word.Width / 2, 0)
            : new Stamp(new Picture(word.Width + 6, word.Height).Put(word, 6, 0).Put(Tip().Turned().Turned().Turned(), 0, word.Height / 2 - 4), 0, word.Height / 2);
    }

    public static Picture Box(int width, int height, Ramp ramp)
    {
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 2, ramp[1]);
        c.Plate(1, 1, width - 2, height - 2, 1, Cream[4]);
        c.Box(2, height - 2, width - 4, 1, Cream[3]);
        return c.ToPicture();
    }

    /// <summary>A tail 9 wide that covers a row of the balloon's line.</summary>
    private static Picture TailDown(Ramp ramp)
    {
        var c = new Canvas(9, 5);
        for (int row = 0; row < 5; row++)
        {
            c.Box(row, row, 9 - 2 * row, 1, ramp[1]);
            c.Box(row + 1, row, 7 - 2 * row, 1, Cream[4]);
        }
        return c.ToPicture();
    }

    private static Picture Tip()
    {
        var c = new Canvas(9, 7);
        c.Fill(c.Polygon((4.5, 0), (9, 7), (0, 7)), Shu[2]);
        c.Line();
        return c.ToPicture();
    }
}
