namespace Noren.Content.Art;

/// <summary>The snowman whom guests from the north bring along. He wears a cook's headband, and there is less of him every minute.</summary>
public static class Snowman
{
    private const int Sizes = 10, Width = 30, Height = 42, Foot = 39;

    /// <summary>From the largest on; then the same without their nose.</summary>
    public static IEnumerable<Cel> All() => Enumerable.Range(0, 2 * Sizes).Select(i => (Cel)Draw(i % Sizes, i < Sizes, 0));

    /// <summary>Goodbye.</summary>
    public static Stamp Tips() => Draw(Sizes - 1, true, 5);

    /// <summary>What stays for a day: a card on a stick, in a puddle with his headband and his nose.</summary>
    public static Stamp Card(bool hasPuddle)
    {
        var c = new Canvas(Width, Height);
        if (hasPuddle)
        {
            c.Fill(c.Ellipse(15, 36, 13, 4.6), Steel[3]);
            c.Fill(c.Ellipse(14, 35.4, 11, 3.4), Steel[4]);
            c.Box(6, 35, 6, 1, Cream[4]);
            c.Box(4, 37, 8, 2, Shu[2]);
            c.Box(12, 36, 2, 3, Shu[1]);
            c.Box(19, 36, 4, 1, Amber[2]);
        }
        c.Box(14, 22, 2, 14, Cedar[1]);
        c.Box(6, 9, 18, 14, Cream[4]);
        c.Box(6, 22, 18, 1, Cream[2]);
        c.Fill(c.Disc(13, 14.5, 2.4) | c.Disc(17, 14.5, 2.4) | c.Polygon((10.6, 15.2), (19.4, 15.2), (15, 20.4)), Shu[2]);
        c.Line(1);
        return new Stamp(c.ToPicture(), Width / 2, Foot);
    }

    /// <param name="melted">0 to 9.</param>
    /// <param name="lift">How high he holds his headband.</param>
    private static Stamp Draw(int melted, bool hasNose, int lift)
    {
        double body = 9 - .42 * melted, head = 7 - .2 * melted, middle = Foot - 1 - body, face = Math.Round(middle - body - head + 2.2);
        int x = 14, y = (int)face, neck = (int)(face + head - 1), arm = (int)middle - 3;
        var c = new Canvas(Width, Height);
        c.Fill(lift > 0 ? c.Stroke(1, (24, y - 6 - lift / 2), (20, arm)) : c.Stroke(1, (26, arm - 5), (20, arm + 1)) | c.Stroke(.8, (26, arm - 5), (28, arm - 7)) | c.Stroke(.8, (26, arm - 5), (28, arm - 3)), Cedar[1]);
        c.Fill(c.Stroke(1, (3, arm - 1), (8, arm + 2)), Cedar[1]);
        foreach (var (height, radius) in (ReadOnlySpan<(double, double)>)[(middle, body), (face, head)])
        {
            c.Fill(c.Disc(x + .5, height, radius), Steel[3]);
            c.Fill(c.Disc(x - .2, height - .8, radius - 1), Cream[4]);
        }
        int band = y - 4 - lift;
        c.Box(x - 6, band, 13, 1, Shu[2]);
        c.Box(x - 6, band + 1, 13, 1, Shu[1]);
        c.Box(x + 7, band - 1, 2, 2, Shu[2]);
        c.Box(x + 7, band + 2, 2, 2, Shu[1]);
        c.Box(x - 3, y - 1, 1, 2, Sumi[0]);
        c.Box(x + 3, y - 1, 1, 2, Sumi[0]);
        c.Box(x - 5, y + 2, 1, 1, Sakura[3]);
        c.Box(x + 5, y + 2, 1, 1, Sakura[3]);
        if (hasNose)
        {
            c.Box(x - 1, y + 1, 3, 1, Amber[2]);
            c.Box(x - 2, y + 2, 2, 1, Amber[1]);
        }
        else
        {
            c.Box(x, y + 2, 1, 1, Sumi[0]);
        }
        c.Box(x - 4, neck, 10, 1, Teal[2]);
        c.Box(x - 4, neck + 1, 10, 1, Teal[1]);
        c.Box(x + 3, neck + 2, 3, 4, Teal[2]);
        c.Box(x + 3, neck + 5, 3, 1, Cream[4]);
        c.Box(x, neck + 4, 1, 1, Sumi[1]);
        c.Box(x, neck + 8, 1, 1, Sumi[1]);
        c.Line(1);
        return new Stamp(c.ToPicture(), Width / 2, Foot);
    }
}
