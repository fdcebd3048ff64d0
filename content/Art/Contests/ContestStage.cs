namespace Noren.Content.Art;

/// <summary>The stage of the contests: wide and high enough for any view, with its middle in the middle.</summary>
public static class ContestStage
{
    private const int Width = 640, Middle = Width / 2, Boards = 222, Height = 640;

    /// <summary>The great curtain and the boards before it.</summary>
    public static Picture Hall(bool isLit)
    {
        var c = new Canvas(Width, Height);
        for (int x = 0; x < Width; x++)
        {
            double fold = Math.Sin(x / 5.2) + .5 * Math.Sin(x / 2.1 + 1);
            c.Box(x, 0, 1, Boards, Shu[fold > .75 ? 2 : 1]);
        }
        if (isLit)
        {
            var left = Beam(c, Middle - 158, -1);
            var right = Beam(c, Middle + 158, 1);
            c.Fill(left | right, Shu[2]);
            c.Fill(left & right, Shu[3]);
        }
        c.Box(0, Boards, Width, Height - Boards, Hinoki[3]);
        c.Box(0, Boards, Width, 1, Hinoki[1]);
        foreach (int y in (ReadOnlySpan<int>)[10, 24, 42, 64, 90, 120, 154, 192, 234, 280, 330, 384])
        {
            c.Box(0, Boards + y, Width, 1, Hinoki[2]);
        }
        if (isLit)
        {
            c.Fill(c.Ellipse(Middle, Boards + 28, 172, 20), Hinoki[4]);
        }
        foreach (int x in (ReadOnlySpan<int>)[Middle - 158, Middle + 158])
        {
            var lamp = new Canvas(18, 14);
            lamp.Body(lamp.Polygon((4, 0), (14, 0), (17, 12), (1, 12)), Steel[1]);
            lamp.Box(2, 10, 14, 3, isLit ? Amber[4] : Steel[0]);
            lamp.Line();
            c.Put(lamp, x - 9, 0);
        }
        var picture = c.ToPicture();
        return isLit ? picture : picture.Tinted(170, 160, 200);
    }

    /// <summary>The judges' bench with its cloth.</summary>
    public static Picture Bench()
    {
        const int height = 34;
        var c = new Canvas(Width, height);
        c.Box(0, 0, Width, 7, Cedar[3]);
        c.Box(0, 0, Width, 1, Cedar[0]);
        c.Box(0, 1, Width, 1, Cedar[4]);
        c.Box(0, 7, Width, height - 7, Cedar[2]);
        for (int x = 19; x < Width; x += 20)
        {
            c.Box(x, 8, 1, height - 8, Cedar[1]);
        }
        c.Box(0, 7, Width, 1, Cedar[1]);
        c.Box(0, height - 1, Width, 1, Cedar[0]);
        var words = Lettering.Small.Write("審査員", Cream[4], 3);
        int cloth = words.Width + 26;
        c.Box(Middle - cloth / 2 - 1, 8, cloth + 2, 21, Indigo[0]);
        c.Box(Middle - cloth / 2, 8, cloth, 20, Indigo[2]);
        c.Box(Middle - cloth / 2, 25, cloth, 1, Indigo[4]);
        c.Put(words, Middle - words.Width / 2, 12);
        return c.ToPicture();
    }

    /// <summary>A card on a stick, held by the stick's end.</summary>
    public static Stamp Mark(char mark)
    {
        var c = new Canvas(24, 32);
        c.Box(10, 22, 4, 10, Cedar[2]);
        c.Plate(0, 0, 24, 24, 2, Cream[4]);
        c.Box(2, 21, 20, 2, Cream[2]);
        c.Line();
        return new Stamp(c.ToPicture().Put(BrushDigits.Draw(mark, Shu), 6, 3), 12, 32);
    }

    /// <summary>Three steps for the best three.</summary>
    public static Stamp Podium()
    {
        const int width = 264, height = 56;
        var picture = new Picture(width, height);
        foreach (var (x, high, place, ramp) in (ReadOnlySpan<(int, int, char, Ramp)>)[(44, 30, '2', Steel), (220, 20, '3', Cedar), (132, 46, '1', Amber)])
        {
            int w = place == '1' ? 94 : 84, top = height - high - 8;
            var c = new Canvas(w, high + 8);
            c.Box(0, 0, w, 8, ramp[4]);
            c.Box(0, 8, w, high, ramp[2]);
            c.Box(0, 8, w, 1, ramp[3]);
            c.Box(w - 4, 8, 4, high, ramp[1]);
            c.Line();
            picture.Put(c.ToPicture(), x - w / 2, top);
            var digit = BrushDigits.Draw(place, Cream).Enlarged(place == '1' ? 2 : 1);
            picture.Put(digit, x - digit.Width / 2, top + 8 + (high - digit.Height) / 2);
        }
        return new Stamp(picture, width / 2, height);
    }

    /// <summary>Two rows of backs before the stage.</summary>
    public static Picture Audience(bool jumps)
    {
        const int height = 56, step = 16;
        var c = new Canvas(Width, height);
        c.Box(0, 2, Width, height - 2, Cedar[1]);
        c.Box(0, 2, Width, 3, Cedar[3]);
        c.Box(0, 5, Width, 1, Cedar[0]);
        for (int x = 12; x < Width; x += 24)
        {
            c.Box(x, 6, 1, height - 6, Cedar[0]);
        }
        var picture = c.ToPicture();
        var random = new Random(6);
        for (int row = 0; row < 2; row++)
        {
            for (int i = 0; i <= Width / step; i++)
            {
                var guest = Arena.Spectator(random) with { Back = true };
                int hop = jumps && random.Next(2) == 0 ? 4 : 0;
                picture.Put(guest.Draw(), step * i + 8 * row, 40 + 17 * row - hop);
            }
        }
        return picture;
    }

    private static Mask Beam(Canvas c, int lamp, int side) =>
        c.Polygon((lamp - 10, 10), (lamp + 10, 10), (Middle - side * 58, Boards), (Middle + side * 50, Boards)) & c.Rectangle(0, 0, Width, Boards);
}
