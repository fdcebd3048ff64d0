namespace Noren.Content.Art;

/// <summary>What is sewn on the noren between two kitchens: noodles, soup, a bowl, chopsticks.</summary>
public static class Crests
{
    private const int Size = 156, Middle = Size / 2, Stitches = 60;

    public static IEnumerable<Cel> All() =>
        new[] { NoodleMachine.Sack().Picture, Meeting.Ladles().First().Picture!, Corners.Ramen(118), Held() }.Select(thing => (Cel)Sew(thing.Trimmed()));

    /// <summary>A slice of naruto between chopsticks.</summary>
    private static Picture Held()
    {
        var picture = new Picture(140, 140);
        var sticks = KitchenScenery.Chopsticks().ToArray();
        return picture.Put(sticks[0].Picture!, 26, 0).Put(Icons.Draw(ToppingIcons.Naruto, 50), 16, 78).Put(sticks[1].Picture!, 12, 4).Cut(0, 22, 140, 118);
    }

    private static Stamp Sew(Picture thing)
    {
        var c = new Canvas(Size, Size);
        c.Fill(c.Disc(Middle, Middle, Middle - 1), Indigo[1]);
        c.Fill(c.Disc(Middle, Middle, Middle - 3), Amber[4]);
        c.Fill(c.Disc(Middle, Middle, Middle - 3).Crescent(-3, -3), Amber[3]);
        for (int stitch = 0; stitch < Stitches; stitch++)
        {
            double turn = Math.Tau * stitch / Stitches, next = turn + Math.PI / Stitches;
            c.Fill(c.Stroke(.8, (Middle + 69 * Math.Cos(turn), Middle + 69 * Math.Sin(turn)), (Middle + 69 * Math.Cos(next), Middle + 69 * Math.Sin(next))), Shu[2]);
        }
        return new(c.ToPicture().Put(thing, Middle - thing.Width / 2, Middle - thing.Height / 2), Middle, Middle);
    }
}
