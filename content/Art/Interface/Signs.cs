namespace Noren.Content.Art;

/// <summary>Marks made of icons and words.</summary>
public static class Signs
{
    /// <summary>What buildings bring: plants, sound, water, elegance, sport, fun, advertising, rest.</summary>
    public static readonly Action<Canvas>[] BuildTypes =
        [PlaceIcons.Tree, SignIcons.Note, SignIcons.Drop, ThingIcons.Lantern, ThingIcons.Trophy, ThingIcons.Dice, ThingIcons.Newspaper, PlaceIcons.Seat];

    /// <summary>A round ground for an icon.</summary>
    public static Picture Ground(int size, Ramp ramp)
    {
        var c = new Canvas(size, size);
        c.Fill(c.Disc(size / 2.0, size / 2.0, size / 2.0), ramp[4]);
        c.Line(2);
        return c.ToPicture();
    }

    /// <summary>Arrows in all four directions: this can be moved.</summary>
    public static Picture FourArrows()
    {
        var c = new Canvas(20, 20);
        var arrow = c.Polygon((10, 0), (15, 5), (5, 5)) | c.Polygon((10, 20), (15, 15), (5, 15)) | c.Polygon((0, 10), (5, 5), (5, 15)) | c.Polygon((20, 10), (15, 5), (15, 15));
        c.Body(arrow | c.Rectangle(8, 4, 4, 12) | c.Rectangle(4, 8, 12, 4), Amber[3]);
        c.Line();
        return c.ToPicture();
    }

    /// <summary>Disappointed, delighted, a question, likes one thing, spare, very disappointed, spare, likes everything.</summary>
    public static IEnumerable<Cel> Feelings() => ((Picture[])
    [
        Icons.Draw(SignIcons.Drop, 14), Hearts(1), Icons.Draw(SignIcons.Question, 14), Icons.Draw(ThingIcons.Heart, 14),
        Icons.Draw(SignIcons.Note, 14), BrokenHeart(), Icons.Draw(SignIcons.Exclamation, 14), Hearts(2),
    ]).Select(feeling => (Cel)feeling.OnItsFoot());

    /// <summary>A big heart and small ones that rise beside it.</summary>
    public static Picture Hearts(int step) => new Picture(16, 16)
        .Put(Icons.Draw(ThingIcons.Heart, 7), 9, 4 - 2 * step).Put(Icons.Draw(ThingIcons.Heart, 11), 1, 5);

    public static Animation RollingCoin()
    {
        Picture Turned(double width)
        {
            var c = new Canvas(16, 16);
            c.Body(c.Ellipse(8, 8, width, 7.2), Amber[3]);
            if (width > 5)
            {
                c.Box(6, 6, 4, 4, Amber[1]);
                c.Box(7, 7, 2, 2, Amber[0]);
            }
            else
            {
                c.Box(7, 5, 2, 6, Amber[2]);
            }
            c.Line();
            return c.ToPicture();
        }
        return Animation.Loop(3, Turned(7.2), Turned(7.2), Turned(7.2), Turned(5.6), Turned(3), Turned(1.8), Turned(3), Turned(5.6));
    }

    /// <summary>A blossom, a wind bell, a red leaf, a snowflake.</summary>
    public static IEnumerable<Cel> Seasons()
    {
        var blossom = new Canvas(17, 17);
        for (int petal = 0; petal < 5; petal++)
        {
            double turn = petal * Math.PI * .4 - Math.PI / 2;
            blossom.Body(blossom.Disc(8.5 + 4.2 * Math.Cos(turn), 8.7 + 4.2 * Math.Sin(turn), 3.5), Sakura[3]);
        }
        blossom.Fill(blossom.Disc(8.5, 8.7, 1.9), Amber[3]);
        var bell = new Canvas(17, 17);
        bell.Body(bell.Disc(8.5, 6.5, 5.8) & bell.Where((_, y) => y < 9), Indigo[3]);
        bell.Box(8, 9, 1, 3, Sumi[1]);
        bell.Box(7, 11, 3, 5, Cream[4]);
        bell.Box(8, 12, 1, 2, Shu[2]);
        var leaf = new Canvas(17, 17);
        leaf.Body(leaf.Polygon((8.5, .5), (10.5, 5), (15.5, 3.5), (13, 8), (16.5, 11), (10.5, 11.5), (8.5, 14), (6.5, 11.5), (.5, 11), (4, 8), (1.5, 3.5), (6.5, 5)), Shu[2]);
        leaf.Box(8, 8, 1, 8, Shu[1]);
        var flake = new Canvas(17, 17);
        for (int arm = 0; arm < 3; arm++)
        {
            double x = 7 * Math.Cos(arm * Math.PI / 3 + Math.PI / 2), y = 7 * Math.Sin(arm * Math.PI / 3 + Math.PI / 2);
            flake.Fill(flake.Stroke(1.2, (8.5 - x, 8.5 - y), (8.5 + x, 8.5 + y)), Cream[4]);
        }
        flake.Fill(flake.Disc(8.5, 8.5, 3), Indigo[4]);
        return ((Canvas[])[blossom, bell, leaf, flake]).Select(canvas =>
        {
            var edged = new Canvas(19, 19);
            edged.Put(canvas, 1, 1);
            var ink = edged.Painted;
            edged.Fill(ink.Thickened() - ink, Indigo[0]);
            return (Cel)edged.ToPicture().Cut(0, 1, 18, 17);
        });
    }

    /// <summary>Kitchen, table, surroundings, facility, shop; each bright when it is selected.</summary>
    public static Animation BuildKinds() => new(((Action<Canvas>[])[ToolIcons.CookingPot, PlaceIcons.Seat, PlaceIcons.Tree, PlaceIcons.Tower, PlaceIcons.Shop])
        .Select(kind => new Cel[] { Icons.Draw(kind, 20), Icons.Draw(kind, 20).Tinted(190, 180, 190) }));

    /// <summary>Small stars side by side.</summary>
    public static Picture Stars(int count)
    {
        var picture = new Picture(count * 6 + 1, 7);
        for (int i = 0; i < count; i++)
        {
            picture.Put(SmallStar(Amber), i * 6, 0);
        }
        return picture;
    }

    public static Picture SmallStar(Ramp ramp) => Pictures.OfGrid(
    [
        "...k...",
        "..khk..",
        "kkhhhkk",
        "khHHHsk",
        ".kHHsk.",
        ".kskhk.",
        ".kk.kk.",
    ], new Letters().With("ksHh", ramp, 0, 2, 3, 4));

    private static Picture BrokenHeart()
    {
        var c = new ScaledCanvas(14, 14, 0, 0, 14 / 16.0);
        ThingIcons.Heart(c);
        c.Fill(c.Stroke(.9, (8.5, 3), (6.5, 6), (9.5, 8.5), (7.5, 13)), Ink.None);
        c.Line();
        return c.ToPicture();
    }
}
