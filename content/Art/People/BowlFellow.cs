namespace Noren.Content.Art;

/// <summary>A small bowl with legs that turns up when something happens.</summary>
public static class BowlFellow
{
    /// <param name="step">0 stands, 1 jumps.</param>
    public static Stamp Draw(Mood mood, int step, Ramp? ramp = null)
    {
        var c = new Canvas(16, 20);
        int y = 2 - 2 * step + 2;
        c.Box(5, 16 - step, 2, 3, Sumi[1]);
        c.Box(9, 16 - step, 2, 3, Sumi[1]);
        c.Body(c.Ellipse(8, y + 5.5, 7.8, 8.5) & c.Where((_, py) => py > y + 5), (ramp ?? Shu)[2]);
        c.Fill(c.Ellipse(8, y + 5, 7.6, 2.6), Amber[2]);
        c.Fill(c.Ellipse(7, y + 4.2, 4, 1.6), Hinoki[4]);
        c.Box(9, y + 2, 3, 2, Cream[4]);
        c.Box(10, y + 3, 1, 1, Sakura[2]);
        foreach (int x in (ReadOnlySpan<int>)[5, 9])
        {
            c.Box(x, y + 8, 2, mood == Mood.Asleep ? 1 : 2, Cream[4]);
        }
        if (mood == Mood.Smiling)
        {
            c.Box(7, y + 11, 2, 1, Cream[4]);
        }
        c.Line();
        return new Stamp(c.ToPicture(), 8, 19);
    }
}
