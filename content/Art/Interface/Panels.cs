namespace Noren.Content.Art;

/// <summary>Grounds and frames of the windows: wood holds, cloth names, paper is read.</summary>
public static class Panels
{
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
