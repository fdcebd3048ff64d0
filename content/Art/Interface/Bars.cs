namespace Noren.Content.Art;

/// <summary>The bars at the edges of the main screen.</summary>
public static class Bars
{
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
