namespace Noren.Content.Art;

/// <summary>Grounds and frames of the windows: wood holds, cloth names, paper is read.</summary>
public static class Panels
{
    private const int TitleHeight = 17;

    /// <summary>Boards that join sideways.</summary>
    public static Picture Boards(int width, int height, int board = 30)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Hinoki[3]);
        for (int y = board - 1; y < height; y += board)
        {
            c.Box(0, y, width, 1, Hinoki[2]);
            c.Box(0, y + 1, width, 1, Hinoki[4]);
        }
        c.Box(0, 0, width, 1, Hinoki[1]);
        c.Box(0, 1, width, 2, Hinoki[2]);
        return c.ToPicture();
    }

    /// <summary>The title bar: a noren on a rod, with a slit at the end of each flap.</summary>
    public static Animation Title()
    {
        const int flap = 30, cap = 13;
        var c = new Canvas(2 * cap + flap, TitleHeight);
        c.Box(0, 3, c.Width, 14, Indigo[2]);
        c.Box(0, TitleHeight - 3, c.Width, 1, Indigo[4]);
        c.Box(0, TitleHeight - 1, c.Width, 1, Indigo[1]);
        c.Box(cap + flap - 1, TitleHeight - 4, 1, 3, Indigo[1]);
        c.Box(cap + flap - 1, TitleHeight - 2, 1, 2, Hinoki[1]);
        c.Box(0, 0, c.Width, 4, Cedar[0]);
        c.Box(1, 1, c.Width - 2, 1, Cedar[3]);
        c.Box(1, 2, c.Width - 2, 1, Cedar[2]);
        foreach (int x in (ReadOnlySpan<int>)[0, c.Width - 4])
        {
            c.Box(x, 0, 4, 4, Amber[0]);
            c.Box(x + 1, 1, 2, 2, Amber[3]);
        }
        c.Box(0, 4, 1, 13, Indigo[0]);
        c.Box(c.Width - 1, 4, 1, 13, Indigo[0]);
        return Standard.Strip(c.ToPicture(), cap, flap);
    }

    /// <summary>Paper in a thin frame with rounded corners.</summary>
    public static Picture Paper(int width, int height, Ink line, Ink? inner = null, int cut = 2)
    {
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, cut, line);
        c.Plate(1, 1, width - 2, height - 2, cut - 1, inner ?? Cream[4]);
        if (inner != null)
        {
            c.Plate(2, 2, width - 4, height - 4, Math.Max(cut - 2, 0), Cream[4]);
        }
        return c.ToPicture();
    }

    /// <summary>Corners of paper, over lines that code paints.</summary>
    public static Animation Corners(Ramp ramp, int size) => Standard.Corners(Paper(3 * size, 3 * size, ramp[2], ramp[3], 3), size);

    /// <summary>Corner plates of wood with a stud.</summary>
    public static Animation StuddedCorners()
    {
        var c = new Canvas(8, 8);
        c.Plate(0, 0, 8, 8, 1, Cedar[0]);
        c.Box(1, 1, 6, 6, Cedar[2]);
        c.Box(1, 1, 6, 1, Cedar[3]);
        c.Box(3, 3, 2, 2, Amber[3]);
        var corner = c.ToPicture();
        return Animation.Frames(corner, corner, corner, corner);
    }

    /// <summary>A wooden frame round paper, of any size.</summary>
    public static Picture Framed(int width, int height, Ramp wood, Ink paper)
    {
        var c = new Canvas(width, height);
        c.Plate(0, 0, width, height, 2, wood[0]);
        c.Plate(1, 1, width - 2, height - 2, 1, wood[2]);
        c.Box(2, 1, width - 4, 1, wood[3]);
        c.Box(2, height - 2, width - 4, 1, wood[1]);
        c.Box(3, 3, width - 6, height - 6, wood[0]);
        c.Box(4, 4, width - 8, height - 8, paper);
        return c.ToPicture();
    }

    /// <summary>A strip of dark cloth, edged above and below, for texts that run or slide in.</summary>
    public static Picture Ribbon(int width, int height, Ramp ramp, bool hasEnds = true)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, ramp[0]);
        c.Box(hasEnds ? 1 : 0, 1, hasEnds ? width - 2 : width, height - 2, ramp[2]);
        c.Box(hasEnds ? 1 : 0, height - 3, hasEnds ? width - 2 : width, 1, ramp[4]);
        c.Box(hasEnds ? 1 : 0, 1, hasEnds ? width - 2 : width, 1, ramp[3]);
        return c.ToPicture();
    }

    /// <summary>A place for an icon.</summary>
    public static Picture Slot(int size, Ramp ramp, bool isEmpty = false)
    {
        var c = new Canvas(size, size);
        c.Plate(0, 0, size, size, 2, ramp[isEmpty ? 1 : 0]);
        c.Plate(1, 1, size - 2, size - 2, 1, isEmpty ? ramp[2] : Cream[4]);
        if (!isEmpty)
        {
            c.Box(2, 1, size - 4, 1, Cream[2]);
            c.Box(1, 2, 1, size - 4, Cream[2]);
        }
        return c.ToPicture();
    }

    /// <summary>A tile of wave scales that joins on all sides.</summary>
    public static Picture Waves(Ink ground, Ink wave) => Windows.WaveScales(60, 60, ground, wave).Cut(20, 30, 20, 10);

    public static Picture Waves() => Waves(Indigo[1], Indigo[2]);
}
