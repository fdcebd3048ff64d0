namespace Noren.Content.Art;

/// <summary>What passes by before the great landmarks. All of it looks to the right.</summary>
public static partial class GreatLandmarks
{
    /// <summary>A ferry that sits on its waves, a little higher and a little lower.</summary>
    private static Stamp[] Ship(Ramp stripe) => [.. Enumerable.Range(0, 2).Select(wave =>
    {
        var c = new Canvas(44, 26);
        c.Body(c.Polygon((2, 15), (42, 15), (37, 22), (6, 22)), Cream[3]);
        c.Box(4, 18, 34, 2, stripe[2]);
        c.Body(c.Rectangle(9, 9, 22, 6), Cream[4]);
        for (int x = 11; x < 30; x += 4)
        {
            c.Box(x, 11, 2, 2, Indigo[2]);
        }
        c.Body(c.Rectangle(15, 3, 5, 6), stripe[2]);
        c.Line();
        c.Box(wave == 0 ? 0 : 2, 22, 9, 1, Cream[4]);
        c.Box(wave == 0 ? 18 : 22, 23, 12, 1, Indigo[4]);
        return new Stamp(c.ToPicture(), 22, 22 - wave % 2);
    })];

    /// <summary>A ferry on its way there and back.</summary>
    private static Mover Ferry(Ramp stripe, (double X, double Y) from, (double X, double Y) to) => new(Ship(stripe)) { Hold = 5, Way = [from, to, from] };

    /// <summary>A white bird that rests on the water, or dips its head.</summary>
    private static Stamp Swan(int dips)
    {
        var c = new Canvas(16, 13);
        c.Fill(c.Ellipse(6.5, 8.5, 5.5, 3) | c.Polygon((0, 4), (6, 7), (2, 9)), Cream[4]);
        c.Fill(c.Stroke(1.1, (10.5, 8), (12, 5 + dips), (11.5, 2.4 + dips), (13, 2 + dips)), Cream[4]);
        c.Box(14, 2 + dips, 2, 1, Amber[2]);
        c.Box(1, 11, 11, 1, Indigo[4]);
        return new Stamp(c.ToPicture(), 8, 11);
    }

    /// <summary>A beat of a bird's wings: up, straight, down, straight.</summary>
    /// <param name="first">Where it begins, so that two birds don't fly in step.</param>
    private static Stamp[] Flying(Func<int, Stamp> bird, int first = 0) => [.. Enumerable.Range(first, 4).Select(beat => bird(beat % 4 == 3 ? 1 : beat % 4))];

    /// <summary>A heron on its way, with its wings up (0), straight (1) or down.</summary>
    private static Stamp Heron(int wings)
    {
        var c = new Canvas(26, 16);
        int tip = wings switch { 0 => 1, 1 => 6, _ => 13 };
        c.Fill(c.Stroke(1.2, (5, 8), (17, 8)) | c.Stroke(.7, (0, 9), (6, 8)) | c.Stroke(.8, (17, 8), (20, 6), (23, 7)), Cream[4]);
        c.Fill(c.Polygon((7, 8), (15, 8), (9, tip), (6, tip)), Cream[wings == 2 ? 3 : 4]);
        c.Fill(c.Polygon((6, tip), (9, tip), (8, (tip + 8) / 2.0)), Steel[2]);
        c.Box(23, 7, 2, 1, Amber[2]);
        return new Stamp(c.ToPicture(), 13, 8);
    }

    /// <summary>A gull far away, its wings up (0), straight (1) or down.</summary>
    private static Stamp Gull(int wings)
    {
        var c = new Canvas(13, 9);
        int tip = wings switch { 0 => 1, 1 => 4, _ => 6 };
        c.Fill(c.Stroke(.8, (.5, tip), (4, 3), (6.5, 4.5), (9, 3), (12.5, tip)), Cream[4]);
        c.Box(6, 4, 1, 2, Steel[3]);
        return new Stamp(c.ToPicture(), 6, 4);
    }

    /// <summary>Two people pedal inside a white bird.</summary>
    private static Stamp[] SwanBoat() => [.. Enumerable.Range(0, 2).Select(wave =>
    {
        var c = new Canvas(26, 26);
        c.Body(c.Polygon((1, 14), (21, 14), (19, 21), (5, 21)), Cream[4]);
        c.Body(c.Stroke(1.6, (20, 15), (22, 9), (20, 5), (22, 4)), Cream[4]);
        c.Body(c.Rectangle(5, 7, 11, 2), Shu[2]);
        c.Box(7, 9, 1, 5, Cedar[1]);
        c.Box(13, 9, 1, 5, Cedar[1]);
        c.Fill(c.Disc(10, 12, 1.7), Sumi[1]);
        c.Line();
        c.Box(23, 4, 2, 1, Amber[2]);
        c.Box(2 + 2 * wave, 22, 12, 1, Cream[4]);
        return new Stamp(c.ToPicture(), 13, 21 + wave);
    })];

    /// <summary>A long white train with a blue line, too fast to count its windows.</summary>
    private static Stamp Train()
    {
        var c = new Canvas(122, 9);
        c.Body(c.Polygon((0, 7), (3, 3), (9, 1), (111, 1), (117, 3), (121, 7)), Cream[4]);
        c.Box(3, 6, 116, 1, Indigo[2]);
        for (int x = 12; x < 110; x += 4)
        {
            c.Box(x, 3, x % 24 == 12 ? 1 : 2, 2, Indigo[1]);
        }
        return new Stamp(c.ToPicture(), 61, 7);
    }

    private static Stamp Camel(int step)
    {
        var c = new Canvas(20, 18);
        foreach (int x in (ReadOnlySpan<int>)[6, 8, 12, 14])
        {
            c.Fill(c.Stroke(.8, (x, 9), (x + (x / 2 % 2 == step ? 1 : -1), 16)), Cedar[2]);
        }
        c.Fill(c.Ellipse(10, 8.6, 5.4, 2.7) | c.Disc(8, 6, 1.9) | c.Disc(12.4, 6, 1.9) | c.Stroke(1.2, (15, 8.6), (17, 6.6), (17, 3.4), (18.8, 3.8)), Cedar[3]);
        c.Box(9, 3, 3, 3, Shu[2]);
        c.Box(9, 1, 3, 2, Hinoki[4]);
        return new Stamp(c.ToPicture(), 10, 16);
    }
}
