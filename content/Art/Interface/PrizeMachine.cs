namespace Noren.Content.Art;

/// <summary>The machine of balls, nails and capsules.</summary>
public static class PrizeMachine
{
    public const int BoardWidth = 170, Height = 209, SideWidth = 67, CapsuleWidth = 28;

    /// <summary>Where balls fall, where medals go in, and the button that fires; all on the board.</summary>
    public static readonly (int X, int Y, int Width, int Height) Field = (17, 30, 136, 128), Slot = (153, 34, 16, 24), Button = (51, 191, 68, 17);

    /// <summary>Holes fill the field's lower edge.</summary>
    public static readonly int[] Holes = [0, 19, 39, 58, 78, 97, 117];

    public const int HoleWidth = 19, HoleHeight = 10;

    /// <summary>Nails are at least a ball and a half apart. Those between the holes don't throw balls back.</summary>
    public static (int X, int Y, bool IsDull)[] Nails(int board)
    {
        var nails = new List<(int, int, bool)>();
        for (int row = 0; row < 6; row++)
        {
            for (int x = 9 + row % 2 * 6; x < Field.Width - 6; x += 12)
            {
                bool isGap = board == 0 ? (x / 12 + row * 2) % 5 == 0 : Math.Abs(x - 68) < 14 + 4 * (row % 3) && row is 2 or 3 or 4;
                if (!isGap)
                {
                    nails.Add((x, 24 + 13 * row, false));
                }
            }
        }
        nails.AddRange(Holes.Skip(1).SelectMany(x => ((int, int, bool)[])[(x, 105, true), (x, 115, true)]));
        return [.. nails];
    }

    /// <summary>The board's frame of lacquered wood with a window for the balls.</summary>
    public static Picture Frame(Ramp ramp)
    {
        var c = new Canvas(BoardWidth, Height);
        c.Plate(0, 0, BoardWidth, Height, 4, ramp[0]);
        c.Plate(1, 1, BoardWidth - 2, Height - 2, 3, ramp[2]);
        c.Box(4, 2, BoardWidth - 8, 1, ramp[4]);
        c.Box(2, 4, 1, Height - 8, ramp[3]);
        c.Box(4, Height - 3, BoardWidth - 8, 1, ramp[1]);
        Inset(c, 100, 4, 68, 23);
        Inset(c, Field.X - 2, Field.Y - 2, Field.Width + 4, Height - Field.Y - 20 + 2);
        Inset(c, Slot.X + 2, Slot.Y + 2, Slot.Width - 4, Slot.Height - 4);
        c.Box(Slot.X + 7, Slot.Y + 5, 2, Slot.Height - 10, Amber[3]);
        foreach (int x in (ReadOnlySpan<int>)[7, 158])
        {
            for (int y = 120; y < 200; y += 16)
            {
                c.Fill(c.Disc(x + .5, y + .5, 3.4), Amber[0]);
                c.Fill(c.Disc(x + .5, y + .5, 2.4), Amber[3]);
                c.Box(x - 1, y - 1, 1, 1, Amber[4]);
            }
        }
        return c.ToPicture();

        void Inset(Canvas canvas, int x, int y, int width, int height)
        {
            canvas.Plate(x, y, width, height, 1, ramp[0]);
            canvas.Box(x + 1, y + 1, width - 2, height - 2, Sumi[1]);
            canvas.Box(x + 1, y + 1, width - 2, 1, Sumi[0]);
        }
    }

    /// <summary>The ground behind the balls: waves and a sun, or a night with a bowl for a moon; the nails and the holes.</summary>
    public static Picture Board(int board)
    {
        var (_, _, width, height) = Field;
        var picture = board == 0 ? Windows.WaveScales(width, height, Teal[2], Teal[3]) : Windows.WaveScales(width, height, Indigo[1], Indigo[2]);
        var c = new Canvas(width, height);
        c.Fill(c.Disc(68, 58, 25), board == 0 ? Shu[2] : Amber[3]);
        c.Fill(c.Disc(68, 58, 22), board == 0 ? Shu[3] : Amber[4]);
        for (int i = 0; i < Holes.Length; i++)
        {
            c.Box(Holes[i] + 1, height - HoleHeight, HoleWidth - 2, HoleHeight, Sumi[0]);
            c.Box(Holes[i] + 2, height - HoleHeight, HoleWidth - 4, 2, (i % 2 == 0 ? Shu : Amber)[2]);
        }
        foreach (int x in Holes.Skip(1))
        {
            c.Box(x - 1, 104, 2, height - 104, Amber[2]);
            c.Box(x - 1, 104, 1, height - 104, Amber[3]);
        }
        return picture.Put(c.ToPicture(), 0, 0).Put(Icons.Draw(ThingIcons.Bowl, 32), 52, 41).Put(DrawNails(board), 0, 0);
    }

    private static Picture DrawNails(int board)
    {
        var c = new Canvas(Field.Width, Field.Height);
        foreach (var (x, y, _) in Nails(board))
        {
            c.Box(x - 1, y - 1, 3, 3, Amber[0]);
            c.Box(x - 1, y - 1, 2, 2, Amber[3]);
            c.Box(x - 1, y - 1, 1, 1, Cream[4]);
        }
        return c.ToPicture();
    }

    /// <summary>The cabinet with the reel, the chute and the tray for capsules.</summary>
    public static Picture Side()
    {
        var c = new Canvas(SideWidth, Height);
        c.Plate(0, 0, SideWidth, Height, 4, Shu[0]);
        c.Plate(1, 1, SideWidth - 2, Height - 2, 3, Shu[2]);
        c.Box(4, 2, SideWidth - 8, 1, Shu[4]);
        c.Plate(2, 52, 63, 59, 2, Amber[1]);
        c.Plate(3, 53, 61, 57, 1, Amber[3]);
        c.Plate(20, 109, 27, 18, 2, Shu[0]);
        c.Box(22, 111, 23, 14, Sumi[0]);
        c.Plate(4, 144, 59, 56, 2, Shu[0]);
        c.Box(6, 146, 55, 52, Sumi[1]);
        c.Box(6, 146, 55, 3, Sumi[0]);
        c.Box(6, 190, 55, 8, Cedar[2]);
        c.Box(6, 190, 55, 1, Cedar[4]);
        return c.ToPicture();
    }

    /// <summary>The flap of the chute, more and more open.</summary>
    public static Picture Chute(int step)
    {
        var c = new Canvas(12, 13);
        c.Box(0, 0, 12, 13, Sumi[0]);
        c.Box(0, 0, 12, Math.Max(2, 13 - 3 * step), Steel[3]);
        c.Box(0, 0, 12, 1, Steel[4]);
        c.Fill(c.Polygon((3, 4), (9, 4), (6, 8)) & c.Where((_, y) => y < 12 - 3 * step), Shu[2]);
        return c.ToPicture();
    }

    /// <summary>Half a capsule in the three colours of its grades, side by side.</summary>
    public static Picture Half(bool isUpper)
    {
        var sheet = new Picture(3 * CapsuleWidth, 14);
        Ramp[] grades = [Teal, Shu, Amber];
        for (int grade = 0; grade < 3; grade++)
        {
            var c = new Canvas(CapsuleWidth, 28);
            c.Body(c.Disc(14, 14, 13.6), isUpper ? grades[grade][2] : Cream[3]);
            c.Fill(c.Ellipse(9, 7, 3, 2), grades[grade][4]);
            c.Box(0, isUpper ? 13 : 14, 28, 1, grades[grade][isUpper ? 1 : 2]);
            c.Fill(c.Where((x, y) => (x - 14) * (x - 14) + (y - 14) * (y - 14) > 185), Ink.None);
            c.Line();
            sheet.Put(c.ToPicture().Cut(0, isUpper ? 0 : 14, CapsuleWidth, 14), CapsuleWidth * grade, 0);
        }
        return sheet;
    }

    /// <summary>Shadow at the upper or lower end of the reel.</summary>
    public static Picture ReelShadow(bool isUpper) => new(57, 53, [.. Enumerable.Range(0, 57 * 53).Select(i =>
    {
        int way = isUpper ? i / 57 : 52 - i / 57;
        return way < 14 ? Sumi[0].Wash((byte)(150 - 10 * way)) : 0;
    })]);
}
