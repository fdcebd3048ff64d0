namespace Noren.Content.Art;

/// <summary>The digits of the game as animations: a frame for each character from 0 on, then units and signs.</summary>
public static class NumberSets
{
    private const int Plus = 14, Minus = 15, PlainMinus = 45;

    /// <summary>Digits of 8 x 10 with all units and signs. Neighbours share their dark edge.</summary>
    public static Animation Full(Ramp ramp)
    {
        var frames = DigitFrames(digit => Digits.Draw(digit, ramp), PlainMinus + 1);
        frames[10] = Whole(Digits.Draw("G", ramp));
        frames[11] = [new Stamp(Digits.Draw(",", ramp).Cut(0, 6, 4, 4), 0, 0)];
        frames[13] = Whole(Digits.Draw("x", ramp));
        frames[Plus] = Whole(Digits.Draw("+", ramp));
        frames[Minus] = frames[PlainMinus] = Whole(Digits.Draw("-", ramp));
        frames[16] = Whole(Digits.Draw("/", ramp));
        frames[18] = Whole(Digits.Draw("+", Stone));
        frames[21] = Whole(Badges.Word("人", ramp));
        frames[22] = Whole(Badges.Word("個", ramp));
        frames[23] = frames[10];
        frames[24] = Whole(Digits.Draw("%", ramp));
        return new Animation(frames);
    }

    /// <summary>Digits of 8 x 10 with other signs.</summary>
    public static Animation Plain(Ramp ramp, string signs = "")
    {
        var frames = DigitFrames(digit => Digits.Draw(digit, ramp), 10 + signs.Length);
        for (int i = 0; i < signs.Length; i++)
        {
            frames[10 + i] = Whole(Digits.Draw(signs[i..(i + 1)], ramp));
        }
        return new Animation(frames);
    }

    /// <summary>Digits of 5 x 7.</summary>
    /// <param name="signs">What stands in the frames from 10 on; a blank leaves one empty.</param>
    public static Animation Mini(Ramp ramp, string signs = "")
    {
        var frames = DigitFrames(digit => Digits.Draw(digit, ramp, Digits.Small), 10 + signs.Length);
        for (int i = 0; i < signs.Length; i++)
        {
            frames[10 + i] = signs[i] switch
            {
                ' ' => [],
                '年' => Whole(Badges.Word("年", ramp)),
                '皿' => Whole(UsedBowls()),
                _ => Whole(Digits.Draw(signs[i..(i + 1)], ramp, Digits.Small)),
            };
        }
        return new Animation(frames);
    }

    /// <summary>Two empty bowls, one in the other.</summary>
    private static Picture UsedBowls()
    {
        string[] bowls =
        [
            ".#####.",
            ".ooooo.",
            "#######",
            "ooooooo",
            ".#####.",
            "..###..",
        ];
        var canvas = new Canvas(bowls[0].Length + 2, bowls.Length + 2);
        var letters = new Letters().With("#", Cream, 4).With("o", Indigo, 3);
        canvas.Grid(bowls, 1, 1, letters);
        canvas.Fill(canvas.Painted.Thickened(), Sumi[0]);
        canvas.Grid(bowls, 1, 1, letters);
        return canvas.ToPicture();
    }

    private static List<Cel[]> DigitFrames(Func<string, Picture> draw, int count)
    {
        var frames = Enumerable.Repeat(Array.Empty<Cel>(), count).ToList();
        int width = draw("0").Width;
        for (int digit = 0; digit < 10; digit++)
        {
            var picture = draw(digit.ToString());
            frames[digit] = Sharing(new Picture(width, picture.Height).Put(picture, (width - picture.Width) / 2, 0));
        }
        return frames;
    }

    /// <summary>Code counts the first layer's width only, so that the next digit covers the last column.</summary>
    private static Cel[] Sharing(Picture digit) =>
        [Cel.FirstOf(digit, digit.Width - 1, digit.Height), new Cel(digit, 0, digit.Width - 1, 0, 1, digit.Height, digit.Width - 1)];

    private static Cel[] Whole(Picture picture) => [picture];
}
