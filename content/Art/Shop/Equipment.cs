using static Noren.Content.Drawing.Surfaces;

namespace Noren.Content.Art;

/// <summary>
/// What stands in the kitchens of all shops, along the back of its cell: the cook stands in the front half. Pots, baskets
/// and bowls come on top by themselves.
/// </summary>
public static class Equipment
{
    /// <summary>A stove of its own colours.</summary>
    public static void Stove(Turntable t, Ramp ramp) => t.Box(1, 29, 1, 13, 0, 13, (face, a, b, h) => Recoloured(Kitchen.StoveFront(face, a, b, h), ramp));

    public static void Boiler(Turntable t, Ramp ramp) => t.Box(1, 29, 1, 13, 0, 14, (face, a, b, h) => Recoloured(Kitchen.BoilerSides(face, a, b, h), ramp));

    /// <summary>A dark boiler with a flash on its front.</summary>
    public static void ThunderBoiler(Turntable t) => t.Box(1, 29, 1, 13, 0, 14, (face, a, b, h) =>
        face == Face.Left && h is > 2 and < 12 && Math.Abs(a - 12 - .8 * (h > 7 ? h - 7 : h - 2)) < 1.3 ? Amber[3] : Recoloured(Kitchen.BoilerSides(face, a, b, h), Sumi));

    public static void Worktop(Turntable t, Ramp ramp) => t.Box(1, 29, 1, 13, 0, 14, (face, a, b, h) => Recoloured(Kitchen.WorktopDoors(face, a, b, h), ramp));

    /// <summary>A plate with dumplings in its pan.</summary>
    public static void DumplingPan(Turntable t)
    {
        Worktop(t, Steel);
        t.Drum(9, 7, 6, 6, 14, 16, Pot(Sumi, Hinoki));
        t.Box(18, 27, 3, 11, 14, 16, Sides(Hinoki));
    }

    /// <summary>A rice cooker between bowls.</summary>
    public static void RiceCooker(Turntable t)
    {
        Worktop(t, Steel);
        t.Drum(8, 7, 5.6, 5.6, 14, 23, Round(Cream));
        t.Drum(8, 7, 6, 3, 23, 26, Round(Steel));
        t.Drum(18, 7, 2, 3.6, 14, 17, Pot(Indigo, Cream));
        t.Drum(25, 7, 2, 3.6, 14, 17, Pot(Indigo, Cream));
    }

    /// <summary>A fryer with its basket.</summary>
    public static void Fryer(Turntable t)
    {
        t.Box(1, 29, 1, 13, 0, 15, (face, a, b, h) => face == Face.Top && a is > 2 and < 26 && b is > 2 and < 10 ? Amber[a > 3 && b > 3 ? 2 : 1] : Steel[Lit(face)]);
        t.Box(6, 14, 3, 10, 15, 18, Sides(Sumi));
        t.Box(9, 10, 10, 17, 17, 18, Sides(Sumi));
    }

    /// <summary>A dispenser with two taps; its drink shines through a window.</summary>
    public static void Dispenser(Turntable t, Ramp ramp, Ramp drink, int level)
    {
        t.Box(2, 28, 1, 13, 0, 12, Sides(Cedar));
        t.Box(5, 25, 2, 10, 12, 34, (face, a, b, h) => face == Face.Left && a is > 3 and < 17 && h is > 10 and < 19 ? h < 11 + 2 * level ? drink[3] : Cream[4] : ramp[Lit(face)]);
        t.Box(9, 11, 10, 13, 20, 23, Sides(Sumi));
        t.Box(19, 21, 10, 13, 20, 23, Sides(Sumi));
    }

    public static void Fridge(Turntable t) => t.Box(3, 27, 1, 13, 0, 32, Kitchen.FridgeDoors);

    /// <summary>A bench to rest on.</summary>
    public static void Bench(Turntable t, Ramp cushion)
    {
        t.Box(3, 27, 3, 13, 0, 6, Sides(Cedar));
        t.Box(3, 27, 3, 13, 6, 9, Sides(cushion));
        t.Box(3, 27, 1, 3, 0, 18, Sides(Cedar));
    }

    public static void Bookshelf(Turntable t)
    {
        Ramp[] books = [Shu, Indigo, Leaf, Amber, Sakura, Teal];
        t.Box(3, 27, 2, 12, 0, 32, (face, a, _, h) => face != Face.Left || a is < 2 or > 22 || Unit(h, 10) < 2 ? Cedar[Lit(face)]
            : Unit(h, 10) > 8 - Unit(a * 7, 3) ? Cedar[0] : books[(Unit(a / 3) + Unit(h / 10) * 2) % 6][2]);
    }

    /// <summary>A cat that beckons guests, on a little chest.</summary>
    public static void LuckyCat(Turntable t)
    {
        Cat(t, Cream, Shu, (side, h) => h is > 3 and < 5 && Math.Abs(side - .35) < .13 ? Sumi[0] : Ink.None);
        t.Box(19, 21, 6, 8, 31, 33, Sides(Cream));
    }

    /// <summary>One of stone, which frowns at rivals.</summary>
    public static void StoneCat(Turntable t) =>
        Cat(t, Stone, Indigo, (side, h) => Math.Abs(side - .35) > .2 ? Ink.None : h is > 3 and < 5 ? Amber[3] : h is > 5 and < 6 ? Sumi[0] : Ink.None);

    /// <param name="eyes">Drawn on the face, by how far a place is from its middle and how high.</param>
    private static void Cat(Turntable t, Ramp fur, Ramp collar, Func<double, double, Ink> eyes)
    {
        t.Box(6, 24, 1, 13, 0, 12, Sides(Cedar));
        t.Drum(15, 7, 6, 5, 12, 20, Round(fur));
        t.Drum(15, 7, 5, 5, 20, 28, (face, a, b, h) => face == Face.Left && eyes(Math.Abs((a - b) / 1.4142), h) is { IsNone: false } eye ? eye : Round(fur)(face, a, b, h));
        t.Drum(15, 7, 6.2, 6.2, 19, 21, Round(collar));
        t.Box(9, 11, 6, 8, 27, 31, Sides(fur));
        t.Box(19, 21, 6, 8, 27, 31, Sides(fur));
    }

    public static void Fan(Turntable t, int turn)
    {
        t.Drum(15, 7, 6, 5, 0, 3, Round(Indigo));
        t.Drum(15, 7, 1.4, 1.4, 3, 18, Round(Steel));
        t.Box(6, 24, 6, 9, 16, 34, (face, a, _, h) =>
        {
            double x = a - 9, y = h - 9, r = Math.Sqrt(x * x + y * y);
            if (face != Face.Left)
            {
                return r < 8.6 ? Steel[1] : Ink.None;
            }
            return r > 8.8 ? Ink.None : r > 7.6 ? Steel[2] : r < 2 ? Shu[2] : Unit((Math.Atan2(y, x) / Math.PI * 3 + 3 + turn * .5) % 2) == 0 ? Indigo[3] : Indigo[4];
        });
    }

    public static void Television(Turntable t, int picture)
    {
        t.Box(4, 26, 1, 13, 0, 14, Sides(Cedar));
        t.Box(5, 25, 3, 11, 14, 30, (face, a, _, h) => face == Face.Left && a is > 2 and < 18 && h is > 2 and < 14 ? (Unit(a / 5) + Unit(h / 4) + picture) % 2 == 0 ? Indigo[4] : Teal[3] : Sumi[Lit(face)]);
    }

    public static void Aquarium(Turntable t, int swim)
    {
        t.Box(3, 27, 1, 13, 0, 12, Sides(Cedar));
        t.Box(4, 26, 2, 12, 12, 28, (face, a, b, h) =>
        {
            if (face == Face.Top)
            {
                return Teal[4];
            }
            double across = face == Face.Left ? a : b;
            bool fish = face == Face.Left && (Math.Abs(a - 5 - swim * 2) < 2 && h is > 9 and < 11 || Math.Abs(a - 16 + swim) < 2 && h is > 5 and < 7);
            return fish ? Shu[2] : h < 2 ? Hinoki[Lit(face)] : Unit(across, 7) == 2 && h < 8 ? Leaf[2] : Teal[Lit(face) + 1];
        });
    }

    /// <summary>A pot for the stove, empty or with soup.</summary>
    public static Stamp SoupPot(double radius, double height, Ramp? soup = null)
    {
        var solids = new Solids();
        solids.Drum(15, 15, radius, radius, 0, height, (face, a, b, h) => soup == null && face == Face.Top && Math.Sqrt(a * a + b * b) < .78 ? Sumi[1] : Pot(Steel, soup ?? Sumi)(face, a, b, h));
        return solids.ToStamp().Trimmed().Picture.OnItsFoot();
    }

    /// <summary>The broth in a pot, four times one below the other: full to nearly empty.</summary>
    public static Picture Soup()
    {
        var picture = new Picture(14, 4 * 8);
        for (int level = 0; level < 4; level++)
        {
            var c = new Canvas(14, 8);
            c.Fill(c.Ellipse(7, 3.6 + level * .5, 6.2 - level * .4, 3.1 - level * .3), Amber[level == 0 ? 2 : 1]);
            c.Fill(c.Ellipse(5.6, 3.2 + level * .5, 3 - level * .4, 1.3 - level * .2), Amber[3]);
            picture.Put(c.ToPicture(), 0, 8 * level);
        }
        return picture;
    }

    /// <summary>A basket in the boiler with its noodles, raw to done.</summary>
    public static Stamp Basket(int step)
    {
        var solids = new Solids();
        solids.Box(14.5, 16, 17, 25, 2, 3.5, Sides(Sumi));
        solids.Drum(15, 15, 3.7, 3.7, 0, 3 + step % 2 * .6, Pot(Steel, step > 1 ? Amber : Hinoki));
        return solids.ToStamp().Trimmed().Picture.OnItsFoot();
    }

    private static Ink Recoloured(Ink ink, Ramp ramp) => ink.IsOf(Steel) ? ramp[ink.Step] : ink;
}
