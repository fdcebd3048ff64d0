namespace Noren.Content.Art;

/// <summary>The bars at the edges of the main screen.</summary>
public static class Bars
{
    /// <summary>A noren on a rod over the whole width, with a slit at the end of each flap.</summary>
    public static Animation Upper()
    {
        const int flap = 61, end = 4;
        var c = new Canvas(flap + 2 * end, 25);
        c.Box(0, 0, c.Width, 25, Indigo[2]);
        c.Box(0, 22, c.Width, 1, Indigo[4]);
        c.Box(0, 24, c.Width, 1, Indigo[1]);
        c.Box(end + flap - 1, 19, 1, 4, Indigo[1]);
        c.Box(end + flap - 1, 23, 1, 1, Ink.None);
        c.Box(end + flap - 2, 24, 3, 1, Ink.None);
        c.Box(0, 0, c.Width, 3, Cedar[0]);
        c.Box(0, 0, c.Width, 2, Cedar[2]);
        return Standard.Strip(c.ToPicture(), end, flap);
    }

    /// <summary>Paper on a cedar shelf, for what is selected on the map.</summary>
    public static Animation Lower(int height)
    {
        var c = new Canvas(24, height);
        c.Box(0, 0, 24, height, Cedar[0]);
        c.Box(0, 1, 24, height - 2, Cedar[2]);
        c.Box(0, 1, 24, 1, Cedar[3]);
        c.Box(0, height - 2, 24, 1, Cedar[1]);
        c.Plate(2, 3, 20, height - 6, 1, Cedar[0]);
        c.Box(3, 4, 18, height - 8, Cream[4]);
        c.Box(3, 4, 18, 1, Cream[2]);
        return Standard.Strip(c.ToPicture(), 6);
    }

    /// <summary>A notice bar with a place for a head at its left end.</summary>
    public static Animation WithHead(Ramp ramp)
    {
        var bar = Panels.Framed(68, 30, Cedar, Cream[4]).Put(Panels.Slot(22, ramp, true), 5, 4);
        return Standard.Strip(bar, 32);
    }

    /// <summary>A paper box for money, with a coin.</summary>
    public static Picture Money() => Windows.SmallBox(109, 15).Put(Icons.Draw(ThingIcons.Coin, 13), 1, 1);

    /// <summary>The box for research points and medals; places of icons and values are marks. Held by its upper right corner.</summary>
    public static Animation Points(int width)
    {
        int field = width / 2;
        var box = new Picture(width, 18).Put(Panels.Ribbon(width, 18, Sumi), 0, 0);
        return Animation.Still(new Stamp(box, width, 0),
            Cel.Mark(-100, -width + 3, 2), Cel.Mark(-100, -field - 4, 5), Cel.Mark(-100, -field + 3, 2), Cel.Mark(-100, -4, 5));
    }

    /// <summary>A casket, closed or open; the better, the richer.</summary>
    public static Stamp Casket(int grade, bool isOpen, int width = 28)
    {
        Ramp ramp = ((Ramp[])[Cedar, Steel, Amber])[grade];
        var c = new ScaledCanvas(width, width * 6 / 7, 0, 0, width / 28.0);
        c.Body(c.Rectangle(3, 11, 22, 12), ramp[2]);
        if (isOpen)
        {
            c.Body(c.Polygon((3, 11), (6, 1), (28, 1), (25, 11)), ramp[1]);
            c.Box(5, 9, 18, 3, Amber[4]);
        }
        else
        {
            c.Body(c.Ellipse(14, 11, 11, 8) & c.Where((_, y) => y < 11.5), ramp[2]);
        }
        c.Box(3, 11, 22, 1, Shu[1]);
        c.Box(12, 10, 4, 5, grade == 2 ? Shu[2] : Amber[3]);
        c.Line();
        return c.ToPicture().OnItsFoot();
    }

    /// <summary>The box around the two maps' pictures in the strip for changing the map.</summary>
    public static Picture MapBox(Ramp ramp) => Panels.Framed(66, 48, Cedar, ramp[3]);
}
