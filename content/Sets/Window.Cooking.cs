using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>What the cooking screens show besides food.</summary>
internal static partial class Window
{
    /// <summary>Where the ingredients float in the pot: the first and last two in its left half.</summary>
    private static readonly (int X, int Y)[] potPlaces = [(36, 42), (46, 56), (66, 58), (80, 50), (76, 40), (62, 38), (50, 37), (30, 52)];

    private static PictureSet Cooking => new()
    {
        { RESWINDOW_SEB_WOOD_BACK, () => Animation.Still(Scenes.Panel(240, 67)) },
        { RESWINDOW_SEB_NOODLES_STATE_BAR, () => Animation.Still(Scenes.Panel(240, 36)) },
        { RESWINDOW_SEB_NOODLES_COOK_BACK, () => Animation.Still(Scenes.Kitchen(240, 145)) },
        {
            RESWINDOW_SEB_NOODLES_MACHINE, () => new(
            [
                Vessels.NoodleMachine(false, 0, 0), Vessels.NoodleMachine(true, 1, 0), Vessels.NoodleMachine(true, 2, 0), Vessels.NoodleMachine(true, 3, 0),
                Vessels.NoodleMachine(true, 0, 0), Vessels.NoodleMachine(true, 1, 6), Vessels.NoodleMachine(true, 2, 12), Vessels.NoodleMachine(true, 3, 18), Vessels.NoodleMachine(true, 4, 26),
            ])
        },
        { RESWINDOW_SEB_BRINE, () => Animation.Still(Cel.FirstOf(Brines(), 20, 32)) },
        { RESWINDOW_SEB_WATER_JUG, () => Animation.Still(Vessels.Jug()) },
        { RESWINDOW_SEB_FLOUR, () => Animation.Still(Vessels.FlourBowl()) },
        { RESWINDOW_SEB_KNEAD, () => Animation.Loop(3, Enumerable.Range(0, 6).Select(step => (Cel)Vessels.FlourBowl(step))) },
        { RESWINDOW_SEB_WATER_STREAM, () => Animation.Frames(Vessels.Stream(Indigo, 16, 0), Vessels.Stream(Indigo, 34, 1), Vessels.Stream(Indigo, 50, 0), Vessels.Stream(Indigo, 50, 1)) },
        { RESWINDOW_SEB_BRINE_STREAM, () => Animation.Frames(Vessels.Stream(Teal, 16, 0), Vessels.Stream(Teal, 34, 1), Vessels.Stream(Teal, 50, 0), Vessels.Stream(Teal, 50, 1)) },
        { RESWINDOW_SEB_ROULETTE_GAUGE, () => Animation.Still(Roulette()) },
        { RESWINDOW_SEB_ROULETTE_MISS, () => Turning(Indigo) },
        { RESWINDOW_SEB_ROULETTE_HIT, () => Turning(Shu) },
        { RESWINDOW_SEB_ROULETTE_BONUS, () => Animation.Still(Panels.Framed(50, 18, Amber, Cream[4])) },
        { RESWINDOW_SEB_ROULETTE_CURSOR, () => Animation.Still(Hands.Arrow(3).Cut(3, 0, 7, 11)) },
        { RESWINDOW_SEB_NOODLES_PLATE, () => Animation.Still(NoodlePlate()) },
        { RESWINDOW_SEB_NOODLES_COMP, () => Animation.Frames(NoodleHeap.Raft(30, 12), NoodleHeap.Raft(44, 20), NoodleHeap.Raft(58, 30)) },
        { RESWINDOW_SEB_SOUP, SoupBowl },
        { RESWINDOW_SEB_RA_MEN_COOK_BACK, () => Animation.Still(Scenes.Table(240, 118)) },
        { RESWINDOW_SEB_ROULETTE_POINT, () => Turning(Teal) },
        { RESWINDOW_SEB_ROULETTE_POINT_UP, () => Animation.Loop(2, Enumerable.Range(0, 6).Select(step => (Cel)new Picture(14, 20).Put(Icons.Draw(ThingIcons.Flask, 14), 0, 6 - Math.Min(step, 6)))) },
        { RESWINDOW_SEB_BOIL_POT, () => Animation.Still(Icons.Draw(ToolIcons.CookingPot, 13)) },
        { RESWINDOW_SEB_MISS_FONT, () => Animation.Frames(Badges.Word("MISS", Stone, Lettering.Tiny), Badges.Word("MISS", Indigo, Lettering.Tiny)) },
        { RESWINDOW_SEB_ROULETTE_TITLE, () => Animation.Still(Badges.Word("ボーナス", Amber).OnItsFoot()) },
        { RESWINDOW_SEB_COOK_BACK, () => Animation.Still(Scenes.Kitchen(116, 143)) },
        { RESWINDOW_SEB_LADLE, () => Animation.Frames(((int[])[-14, -8, 0, 8, 14, 8, 0, -6]).Select(lean => (Cel)Vessels.Ladle(lean))) },
        { RESWINDOW_SEB_NOODLES_IN_SOUP, FallingNoodles },
        { RESWINDOW_SEB_RAMEN_CREATE_TYPE_ICON, () => Animation.Frames(Dish(Shu, Amber), Dish(Indigo, Cedar), Dish(Teal, Cedar), Dish(Sakura, Cream)) },
        { RESWINDOW_SEB_SOUP_COOK_COMBO_FRAME, () => Animation.Still(Ring(22)) },
        { RESWINDOW_SEB_SOUP_LINE_BACK, () => Animation.Still(Scenes.Panel(240, 30)) },
        { RESWINDOW_SEB_SOUP_POT, SoupPot },
        { RESWINDOW_SEB_SOUP_STOCK, () => Animation.Loop(3, Bubbles(0), Bubbles(1), Bubbles(2), Bubbles(3)) },
    };

    private static Picture Brines()
    {
        var c = new Canvas(80, 32);
        for (int wave = 0; wave < 4; wave++)
        {
            Vessels.Brine(c, 20 * wave, wave);
        }
        c.Line();
        return c.ToPicture();
    }

    /// <summary>The pot in layers, the broth in its four colours, and marks where the ingredients float.</summary>
    private static Animation SoupPot()
    {
        var (back, front) = Vessels.BigPot();
        return new(Vessels.Broths.Select((ramp, colour) => (Cel[])
        [
            back, Vessels.Broth(ramp, 38, 16).Moved(58, 50), front,
            .. potPlaces.Select(place => colour == 0 ? Cel.Mark(-100, place.X, place.Y) : Cel.Empty),
        ]));
    }

    private static Animation SoupBowl()
    {
        var (bowl, rim) = Vessels.SoupBowl();
        return new(Vessels.Broths.Select(ramp => new Cel[] { new Stamp(bowl, -17, -46), Vessels.Broth(ramp, 29, 8.4).Moved(53, 61), new Stamp(rim, -17, -46) }));
    }

    /// <summary>A gauge of 20 cells.</summary>
    private static Picture Roulette()
    {
        var c = new Canvas(114, 17);
        c.Plate(0, 0, 114, 17, 2, Cedar[0]);
        c.Plate(1, 1, 112, 15, 1, Cedar[2]);
        c.Box(2, 1, 110, 1, Cedar[3]);
        for (int cell = 0; cell < 20; cell++)
        {
            c.Box(7 + 5 * cell, 4, 4, 9, cell % 2 == 0 ? Cream[3] : Cream[4]);
        }
        return c.ToPicture();
    }

    /// <summary>A chip that turns over until its colour is seen.</summary>
    private static Animation Turning(Ramp ramp)
    {
        Picture Chip(int width, Ink ink)
        {
            var c = new Canvas(6, 8);
            c.Plate(3 - width / 2, 0, width, 8, width > 3 ? 1 : 0, ink.At(0));
            c.Box(3 - width / 2 + 1, 1, width - 2, 6, ink);
            return c.ToPicture();
        }
        return Animation.Frames(Chip(6, Cream[3]), Chip(4, Cream[2]), Chip(2, Cream[1]), Chip(4, ramp[3]), Chip(6, ramp[2]));
    }

    private static Picture NoodlePlate()
    {
        var c = new Canvas(84, 44);
        c.Fill(c.Ellipse(42, 24, 41.5, 19), Indigo[1]);
        c.Fill(c.Ellipse(42, 21, 41.5, 19), Indigo[4]);
        c.Fill(c.Ellipse(42, 21, 36, 15.5), Cream[4]);
        c.Fill(c.Ellipse(42, 21, 36, 15.5).Crescent(2, 2), Cream[2]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>Strands that fall into the bowl: their lower end, upper end and a middle that repeats, each in three phases.</summary>
    private static Animation FallingNoodles()
    {
        Picture Strands(int top, int bottom, int phase)
        {
            var c = new Canvas(40, 16);
            for (int strand = 0; strand < 10; strand++)
            {
                int x = 4 + 3 * strand + phase % 2, from = top > 0 ? top + strand * 5 % 4 : 0, to = bottom < 16 ? bottom - strand * 7 % 5 : 16;
                c.Box(x, from, 2, to - from, strand % 3 == 0 ? Hinoki[2] : Hinoki[4]);
                c.Box(x + 2, from, 1, to - from, Hinoki[1]);
            }
            return c.ToPicture();
        }
        return Animation.Frames(Phases(0, 13).Concat(Phases(3, 16)).Concat(Phases(0, 16)));

        IEnumerable<Cel> Phases(int top, int bottom) => Enumerable.Range(0, 3).Select(phase => (Cel)Strands(top, bottom, phase));
    }

    /// <summary>A small bowl of one of the four dishes.</summary>
    private static Stamp Dish(Ramp bowl, Ramp soup) => new(BigBowl.Draw(bowl, soup, 60), 0, 6);

    private static Picture Ring(int size)
    {
        var c = new Canvas(size, size);
        c.Plate(0, 0, size, size, 3, Amber[3]);
        c.Plate(2, 2, size - 4, size - 4, 2, Ink.None);
        for (int y = 2; y < size - 2; y++)
        {
            c.Box(2, y, size - 4, 1, Ink.None);
        }
        return c.ToPicture();
    }

    private static Picture Bubbles(int step)
    {
        var c = new Canvas(20, 20);
        foreach (var (x, y, r) in (ReadOnlySpan<(double, double, double)>)[(5, 14, 3), (13, 12, 3.6), (9, 6, 2.4)])
        {
            double size = r - (step + x) % 3 * .6;
            c.Fill(c.Disc(x, y - step, size), Teal[4]);
            c.Fill(c.Disc(x - .6, y - step - .6, size / 2), Cream[4]);
        }
        c.Line(2);
        return c.ToPicture();
    }
}
