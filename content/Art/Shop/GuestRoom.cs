using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>What stands among the guests.</summary>
public static class GuestRoom
{
    /// <summary>A table. Its fourth leg is never seen.</summary>
    public static Stamp Table()
    {
        var solids = new Solids();
        foreach (var (a, b) in (ReadOnlySpan<(int, int)>)[(6, 22), (22, 22), (22, 7)])
        {
            solids.Box(a, a + 2, b, b + 2, 0, 9, Sides(Cedar));
        }
        solids.Box(5, 25, 6, 25, 9, 12, BrightSides(Hinoki));
        return solids.ToStamp();
    }

    /// <summary>A round stool, held by its foot.</summary>
    public static Stamp Stool(Ramp ramp)
    {
        var solids = new Solids();
        solids.Drum(15, 15, 3, 3, 0, 1.5, Round(Sumi));
        solids.Drum(15, 15, 1.3, 1.3, 1, 6, Round(Steel));
        solids.Drum(15, 15, 4.6, 4.6, 6, 9, Round(ramp));
        return solids.ToStamp().InTheMiddle();
    }

    /// <summary>A paper lantern, held by its upper end.</summary>
    public static Stamp Lantern()
    {
        var canvas = new Canvas(12, 20);
        canvas.Fill(canvas.Ellipse(6, 9, 5, 6.5), Shu[1]);
        canvas.Fill(canvas.Ellipse(5.2, 8.6, 4, 6), Shu[2]);
        canvas.Fill(canvas.Ellipse(4.4, 7.6, 2.2, 4), Shu[3]);
        foreach (int rib in (ReadOnlySpan<int>)[6, 9, 12])
        {
            for (int x = 0; x < canvas.Width; x++)
            {
                canvas[x, rib] = canvas[x, rib].At(Math.Max(canvas[x, rib].Step - 1, 1));
            }
        }
        canvas.Box(3, 1, 6, 2, Sumi[1]);
        canvas.Box(3, 15, 6, 2, Sumi[1]);
        canvas.Line();
        return new Stamp(canvas.ToPicture(), 6, 0);
    }

    /// <summary>A bowl on a table.</summary>
    public static Stamp ServedBowl(Ramp ramp) =>
        new(Pictures.OfGrid(Props.Small["served bowl"], Letters.Common.With("oRrq", ramp)), 6, 5);

    /// <summary>Soy, chopsticks and a jar on a table.</summary>
    public static Stamp Condiments() => new(Pictures.OfGrid(Props.Small["condiments"]), 6, 8);

    /// <summary>One of two curls of steam.</summary>
    public static Stamp Steam(int number)
    {
        var canvas = new Canvas(7, 8);
        canvas.Grid(Props.Small[$"steam {number}"]);
        return new Stamp(canvas.Washed(Cream[4].Wash(190)), 3, 8);
    }

    /// <summary>A panel of buttons above a slot.</summary>
    public static Ink TicketButtons(Face face, double a, double b, double h)
    {
        if (face == Face.Left && a is > 2 and < 16 && h is > 11 and < 24)
        {
            bool button = Unit(a, 4) != 2 && Unit(h, 4) != 3;
            return button ? Amber[Unit(a / 4 + h / 4, 3) == 0 ? 2 : 3] : Cream[4];
        }
        return face == Face.Left && a is > 4 and < 14 && h is > 4 and < 8 ? Sumi[0] : Shu[Lit(face)];
    }
}
