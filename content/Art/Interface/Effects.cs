namespace Noren.Content.Art;

/// <summary>What flashes up once and is gone.</summary>
public static class Effects
{
    /// <summary>Sparkles that grow and fade round a middle.</summary>
    public static Stamp Sparkles(int size, int frame, int frames, Ramp? ramp = null)
    {
        var picture = new Picture(size, size);
        double at = frame / (double)(frames - 1);
        for (int i = 0; i < 6; i++)
        {
            double turn = i * Math.PI / 3 + i % 2 * .4, way = size * (.12 + .26 * at) * (i % 2 == 0 ? 1 : .7);
            int spark = (int)Math.Round(size * .34 * Math.Sin(Math.PI * Math.Clamp(at * 1.15 - i * .03, 0, 1)));
            if (spark >= 3)
            {
                picture.Put(Sparkle(spark, ramp ?? Amber), (int)(size / 2.0 + way * Math.Cos(turn) - spark / 2.0), (int)(size / 2.0 + way * Math.Sin(turn) - spark / 2.0));
            }
        }
        return picture.InTheMiddle();
    }

    /// <summary>A cloud of pom-poms that opens and thins out, the ones behind first.</summary>
    public static Stamp Puff(int width, int height, int frame, int frames, Ramp ramp)
    {
        var c = new Canvas(width, height);
        double at = (frame + 1.0) / frames, size = Math.Min(width, height) * .3, way = .35 + .65 * Math.Sqrt(at);
        foreach (var (x, y, part) in (ReadOnlySpan<(double, double, double)>)[(-.5, -.7, .7), (.45, -.75, .8), (0, -.35, 1), (-1, -.1, .8), (1, 0, .75), (-.55, .45, .9), (.55, .5, 1), (0, .75, .75)])
        {
            double r = size * part * (at < .35 ? .5 + 1.4 * at : Math.Sqrt(1 - at) * 1.2);
            if (r > 1)
            {
                Tree.PomPom(c, width / 2.0 + x * way * (width / 2.0 - size), height / 2.0 + y * way * (height / 2.0 - size * .8), r, ramp);
            }
        }
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>Rays and a ring that run outwards.</summary>
    public static Stamp Burst(int width, int height, int frame, int frames, Ramp ramp)
    {
        var c = new ScaledCanvas(width, height, width / 2.0, height / 2.0, 1);
        double at = (frame + 1) / (double)frames, squash = height / (double)width, reach = width / 2.0 - 2;
        for (int ray = 0; ray < 10; ray++)
        {
            double turn = ray * Math.PI / 5, near = reach * Math.Max(0, at * 1.3 - .5), far = reach * Math.Min(1, at * 1.3);
            c.Fill(c.Stroke(1.4 * (1.2 - at), (near * Math.Cos(turn), near * Math.Sin(turn) * squash), (far * Math.Cos(turn), far * Math.Sin(turn) * squash)), ramp[ray % 2 == 0 ? 3 : 4]);
        }
        if (at < .5)
        {
            c.Fill(c.Ellipse(0, 0, reach * (.5 - at) * 1.2, reach * squash * (.5 - at) * 1.2), Cream[4]);
        }
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>Stars that fly apart and fall.</summary>
    public static Stamp Stars(int size, int frame, int frames)
    {
        var picture = new Picture(size, size);
        double at = frame / (double)(frames - 1);
        for (int i = 0; i < 5; i++)
        {
            double x = size / 2.0 + (i - 2) * size * .2 * at, y = size * (.55 - .45 * Math.Sin(Math.PI * Math.Min(1, at * 1.1)) + .2 * at + .05 * Math.Abs(i - 2));
            int star = at < .8 ? 9 : 6;
            picture.Put(Icons.Draw(ThingIcons.Star, star), (int)(x - star / 2.0), (int)(y - star / 2.0));
        }
        return picture.InTheMiddle();
    }

    /// <summary>Arrows that rise or sink with a sparkle.</summary>
    public static Stamp Arrows(int width, int height, int frame, int frames, bool isUp)
    {
        var picture = new Picture(width, height);
        for (int i = 0; i < 3; i++)
        {
            int y = (int)((frame * 1.0 / frames * height + i * height / 3.0) % height);
            picture.Put(Icons.Draw(isUp ? SignIcons.Up : SignIcons.Down, 10), 4 + i * (width - 18) / 2, isUp ? height - y - 10 : y);
        }
        return picture.OnItsFoot();
    }

    private static Picture Sparkle(int size, Ramp ramp)
    {
        var c = new ScaledCanvas(size, size, 0, 0, size / 16.0);
        c.Fill(c.Polygon((8, 0), (9.8, 6.2), (16, 8), (9.8, 9.8), (8, 16), (6.2, 9.8), (0, 8), (6.2, 6.2)), ramp[3]);
        c.Fill(c.Disc(8, 8, 3), Cream[4]);
        return c.ToPicture();
    }
}
