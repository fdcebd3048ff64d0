namespace Noren.Content.Art;

/// <summary>Pots, bowls and machines of the cooking screens, seen from the front and a little from above.</summary>
public static class Vessels
{
    /// <summary>The four kinds of broth: clear, red, brown, white.</summary>
    public static readonly Ramp[] Broths = [Amber, Shu, Cedar, Cream];

    /// <summary>A bottle of brine; the wave on its label tells what the noodles will be like.</summary>
    public static void Brine(Canvas c, int x, int wave)
    {
        Ramp[] labels = [Indigo, Teal, Amber, Shu];
        c.Body(c.Polygon((x + 7, 7), (x + 13, 7), (x + 17, 13), (x + 17, 31), (x + 3, 31), (x + 3, 13)), Steel[3]);
        c.Box(x + 7, 1, 6, 6, labels[wave][2]);
        c.Box(x + 4, 16, 12, 11, Cream[4]);
        double swing = wave * 1.3;
        c.Fill(c.Stroke(.8, (x + 5, 21.5), (x + 7.5, 21.5 - swing), (x + 10, 21.5), (x + 12.5, 21.5 + swing), (x + 15, 21.5)), labels[wave][2]);
    }

    /// <summary>A bowl heaped with flour, or with dough that is kneaded.</summary>
    public static Picture FlourBowl(int kneaded = 0)
    {
        var c = new Canvas(24, 30);
        if (kneaded == 0)
        {
            c.Body(c.Polygon((12, 5), (21, 18), (3, 18)) | c.Ellipse(12, 17, 9.5, 3), Cream[4]);
        }
        else
        {
            c.Body(c.Ellipse(12 + kneaded % 2, 15, 9 - kneaded % 2, 4 + kneaded % 3), Hinoki[3]);
        }
        c.Fill(c.Ellipse(12, 17, 11.5, 12) & c.Where((_, y) => y is > 17.5 and < 28), Shu[2]);
        c.Fill(c.Ellipse(12, 17, 11.5, 12) & c.Where((x, y) => y is > 17.5 and < 28 && x > 16), Shu[1]);
        c.Box(1, 17, 22, 1, Shu[3]);
        c.Box(7, 27, 10, 2, Shu[1]);
        c.Line();
        return c.ToPicture();
    }
}
