namespace Noren.Content.Art;

/// <summary>Stars whose line lies outside, so that their points stay bright.</summary>
public static class Stars
{
    public static Stamp Draw(double radius, Ramp ramp)
    {
        int size = (int)Math.Ceiling(2 * radius) + 4;
        var c = new Canvas(size, size);
        var star = c.Polygon([.. Enumerable.Range(0, 10).Select(corner =>
        {
            double r = radius * (corner % 2 == 1 ? .54 : 1), turn = corner * Math.PI / 5;
            return (size / 2.0 + r * Math.Sin(turn), size / 2.0 + .06 * radius - r * Math.Cos(turn));
        })]);
        c.Fill(star | star.Moved(1, 0) | star.Moved(-1, 0) | star.Moved(0, 1) | star.Moved(0, -1), ramp[0]);
        c.Fill(star, ramp[3]);
        c.Fill(star.Crescent(-1, -1), ramp[2]);
        c.Fill(star.Crescent(1, 1), ramp[4]);
        return c.ToPicture().InTheMiddle();
    }
}
