namespace form;

/// <summary>Bars of mist, as on old picture scrolls, lie over land whose roads aren't open yet. When they open, the bars slide off to both sides, one by one.</summary>
internal static class Mist
{
    public const int TIME = 30;

    private const int LATER = 4, WAY = 40, THICK = 7;

    /// <param name="bars">Their upper left corners beside the place, and their lengths.</param>
    /// <param name="frame">Since they began to slide; 0 while they lie still.</param>
    public static void Draw(Graphics g, int x, int y, ReadOnlySpan<(int X, int Y, int Length)> bars, int frame = 0)
    {
        for (int i = 0; i < bars.Length; i++)
        {
            int time = TIME - LATER * (bars.Length - 1), gone = Math.Clamp(frame - LATER * i, 0, time);
            int length = bars[i].Length * (time - gone) / time, way = WAY * gone * gone / (time * time);
            if (length > 0)
            {
                int left = x + bars[i].X + (i % 2 == 0 ? -way : way + bars[i].Length - length);
                DrawBar(new(null, g, left, y + bars[i].Y + 1, length + THICK, THICK), Palette.Indigo[4]);
                DrawBar(new(null, g, left, y + bars[i].Y, length + THICK, THICK), Palette.Cream[4]);
            }
        }
    }

    /// <summary>Its ends are round.</summary>
    private static void DrawBar(Area bar, int color)
    {
        bar.Inset(2, 0, 2, 0).Fill(color);
        bar.Inset(1, 1, 1, 1).Fill(color);
        bar.Inset(0, 2, 0, 2).Fill(color);
    }
}
