namespace Noren.Content.Art;

/// <summary>What flashes up once and is gone.</summary>
public static class Effects
{
    /// <summary>Sparkles that grow and fade round a middle.</summary>
    public static Stamp Sparkles(int size, int frame, int frames, Ramp? ramp = null)
    {
        var picture = new Picture(size, size);
        double at = frame / (double)(frames - 1);
        for (int i = 0; i < 5; i++)
        {
            double turn = i * Math.Tau * 2 / 5, way = size * (.14 + .2 * at) * (i % 2 == 0 ? 1 : .6);
            int reach = (int)(size * (i % 2 == 0 ? .2 : .14) * Math.Sin(Math.PI * Math.Clamp(at * 1.2 - i * .05, 0, 1)) + .5);
            if (reach > 0)
            {
                picture.Put(Sparkle(reach, ramp ?? Amber), (int)(size / 2.0 + way * Math.Cos(turn)) - reach, (int)(size / 2.0 + way * Math.Sin(turn)) - reach);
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

    /// <summary>Small clouds that roll away from the front edges of a cell and its corners.</summary>
    public static Stamp Dust(int frame, int frames)
    {
        const int Width = 92, Height = 56;
        var c = new Canvas(Width, Height);
        double at = (frame + 1.0) / frames, way = 1 + .4 * Math.Sqrt(at);
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-28, -1, 4.5), (28, -1, 4.5), (-19, 6, 3.5), (19, 6, 3.5), (-10, 11, 4.5), (10, 11, 4.5), (0, 15, 3.5)])
        {
            double r = size * (at < .3 ? .6 + at : Math.Sqrt(1 - at) * 1.1);
            if (r > .8)
            {
                Tree.PomPom(c, Width / 2.0 + x * way, Height / 2.0 + y * way - 5 * at, r, Cream);
            }
        }
        c.Line(1);
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>A star flashes up and breaks into rays that run outwards.</summary>
    public static Stamp Burst(int width, int height, int frame, int frames, Ramp ramp)
    {
        var c = new ScaledCanvas(width, height, width / 2.0, height / 2.0, 1);
        double at = (frame + 1) / (double)frames, reach = width / 2.0, squash = height / (double)width;
        double size = reach * (1 - Math.Pow(1 - at, 2.5)), hole = reach * Math.Max(0, at * 1.35 - .35);
        c.Fill(Star(c, size, squash), ramp[3]);
        c.Fill(Star(c, size * .75, squash), ramp[4]);
        c.Fill(Star(c, size * .5, squash), Cream[4]);
        if (hole > 0)
        {
            c.Clear(c.Ellipse(0, 0, hole, hole * squash));
        }
        return c.ToPicture().InTheMiddle();
    }

    /// <summary>A star of eight long rays and eight short ones.</summary>
    private static Mask Star(Canvas c, double size, double squash) => c.Polygon([.. Enumerable.Range(0, 32).Select(i =>
    {
        double turn = i * Math.PI / 16, way = size * (i % 4 == 0 ? 1 : i % 2 == 0 ? .7 : .36);
        return (way * Math.Cos(turn), way * Math.Sin(turn) * squash);
    })]);

    /// <summary>Stars that fly apart and fall.</summary>
    public static Stamp Stars(int size, int frame, int frames)
    {
        var picture = new Picture(size, size);
        double at = frame / (double)(frames - 1);
        int count = size / 13;
        for (int i = 0; i < count; i++)
        {
            double side = i - (count - 1) / 2.0, x = size / 2.0 + side * size / count * Math.Sqrt(at);
            double y = size * (.6 - .45 * Math.Sin(Math.PI * Math.Min(1, at * 1.1)) + .2 * at + .06 * side * side);
            var star = at < .7 ? Pictures.OfGrid(Props.OnScreens["star"]) : Sparkle(at < .9 ? 3 : 2, Amber);
            picture.Put(star, (int)(x - star.Width / 2.0), (int)(y - star.Height / 2.0));
        }
        return picture.InTheMiddle();
    }

    /// <summary>Hearts that rise from a head one after the other, swaying, and burst; among many there is a note.</summary>
    public static Stamp RisingHearts(int count, int frame, int frames)
    {
        const int Life = 18, Width = 46, Height = 50;
        var picture = new Picture(Width, Height);
        for (int i = 0; i < count; i++)
        {
            int age = frame - i * (frames - Life) / Math.Max(count - 1, 1);
            if (age is < 0 or >= Life)
            {
                continue;
            }
            double at = age / (double)Life, side = i % 2 == 0 ? 1 : -1, reach = count == 1 ? 3 : 8 + 3 * (i % 3);
            double x = Width / 2.0 + side * (reach * Math.Sqrt(at) + 2 * Math.Sin(at * 9)), y = Height - 8 - (Height - 16) * (1 - (1 - at) * (1 - at));
            var heart = age >= Life - 2 ? Sparkle(age == Life - 2 ? 3 : 2, Sakura)
                : Pictures.OfGrid(Props.Delight[age < 2 ? "bud" : age < 4 || i % 3 == 1 ? "small" : i == 3 ? "note" : "heart"]);
            picture.Put(heart, (int)Math.Round(x - heart.Width / 2.0), (int)Math.Round(y - heart.Height / 2.0));
        }
        return picture.OnItsFoot();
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

    /// <summary>Four thin points round a bright heart.</summary>
    /// <param name="reach">From its middle pixel to the points.</param>
    private static Picture Sparkle(int reach, Ramp ramp)
    {
        var c = new Canvas(2 * reach + 1, 2 * reach + 1);
        Mask Points(double length) => c.Where((x, y) => Math.Sqrt(Math.Abs(x - reach - .5)) + Math.Sqrt(Math.Abs(y - reach - .5)) <= Math.Sqrt(length));
        c.Fill(Points(reach), ramp[3]);
        c.Fill(Points(reach * .6), Cream[4]);
        return c.ToPicture();
    }
}
