namespace Noren.Content.Art;

/// <summary>Three strips that hung in three shops, sewn together above and free below, in the wind.</summary>
public static class SewnCurtain
{
    /// <summary>Pictures until the wind begins anew.</summary>
    public const int Frames = 8;

    private const int Flaps = 3, Fine = 4;

    private static readonly Ink[] cloth = [Indigo[2], Indigo[3], Indigo[1]];

    /// <summary>The cloth in the wind, held by the left end of the rod.</summary>
    /// <param name="flap">The width of a strip.</param>
    /// <param name="wind">0 while it hangs still.</param>
    public static Stamp Draw(int flap, int frame, double wind = 1)
    {
        int height = flap * 122 / 112, room = flap / 5;
        var target = new Canvas(Flaps * flap + 2 * room, height + 2 * room);
        double[] nearest = [.. Enumerable.Repeat(9.0, target.Width * target.Height)];
        for (int strip = 0; strip < Flaps; strip++)
        {
            var plain = Strip(strip, flap, height);
            for (int v = 0; v < plain.Height; v++)
            {
                for (int u = 0; u < plain.Width; u++)
                {
                    Blow(plain[u, v], (double)u / Fine + strip * flap, (double)v / Fine, strip);
                }
            }
        }
        target.Line();
        return new(target.ToPicture(), room, 0);

        // Every point of the cloth moves; the one that comes nearest to the middle of a pixel is seen there.
        void Blow(Ink ink, double column, double row, int strip)
        {
            double size = flap / 112.0, part = row / height, bend = part * part, free = Math.Max(0, part - .5) * 2, along = column / (Flaps * flap);
            double turn = column / (33 * size) + strip * .7 * free - frame * 2 * Math.PI / Frames;
            double x = column + wind * size * (30 * bend + 4 * bend * Math.Sin(turn * 1.3 + 2) + free * (strip - 1) * 3) + room;
            double y = row + wind * size * part * (7 * Math.Sin(turn) + 9 * Math.Sin(along * Math.PI) - (14 + 26 * along) * bend);
            int left = (int)Math.Floor(x), top = (int)Math.Floor(y);
            if ((uint)left >= target.Width || (uint)top >= target.Height || ink.IsNone)
            {
                return;
            }
            double off = Math.Abs(x - left - .5) + Math.Abs(y - top - .5);
            if (off < nearest[top * target.Width + left])
            {
                nearest[top * target.Width + left] = off;
                target[left, top] = Light(ink, part, wind * (Math.Cos(turn) * part + .15 * Math.Sin(column / 5) * part));
            }
        }
    }

    /// <summary>Folds are darker on one side and lighter on the other.</summary>
    private static Ink Light(Ink ink, double part, double fold)
    {
        if (ink.IsOf(Indigo) && part > .12)
        {
            return fold > .46 ? ink.Darker() : fold < -.5 ? ink.Lighter() : ink;
        }
        return ink == Cream[4] && fold > .5 ? Cream[3] : ink;
    }

    /// <summary>A strip with its letter as it hung in its shop, drawn finely.</summary>
    private static Canvas Strip(int strip, int flap, int height)
    {
        var canvas = new Canvas(flap * Fine, height * Fine);
        var ground = cloth[strip];
        canvas.Box(0, 0, flap * Fine, height * Fine, ground);
        canvas.Box(0, 0, flap * Fine, 4 * Fine, ground.Darker());
        canvas.Box(0, (height - 12) * Fine, flap * Fine, 3 * Fine, strip == 1 ? Cream[4] : Indigo[4]);
        canvas.Box(0, (height - 2) * Fine, flap * Fine, 2 * Fine, ground.Darker());
        canvas.Put(Letter(strip, flap), 0, 0);
        for (int v = 9; v < height / 2; v += 8)
        {
            int lean = v / 8 % 2 == 0 ? 1 : -1;
            if (strip > 0)
            {
                canvas.Fill(canvas.Stroke(.9 * Fine, (0, v * Fine), (5 * Fine, (v + 2 + lean) * Fine)), Shu[3]);
            }
            if (strip < Flaps - 1)
            {
                canvas.Fill(canvas.Stroke(.9 * Fine, ((flap - 5) * Fine, (v - 2) * Fine), (flap * Fine, v * Fine)), Shu[3]);
            }
        }
        return canvas;
    }

    private static Canvas Letter(int strip, int flap)
    {
        const double Middle = 37, Y = 37.4;
        var canvas = new ScaledCanvas(flap * Fine, flap * Fine * 122 / 112, 0, 0, flap / 68.0 * Fine * .92);
        if (strip == 0)
        {
            canvas.Fill(Logo.NarutoSlice(canvas, Middle, Y + 2), Indigo[1]);
            var slice = Logo.NarutoSlice(canvas, Middle, Y);
            canvas.Fill(slice, Cream[4]);
            canvas.Fill(slice.Crescent(-2 * Fine, -3 * Fine), Cream[3]);
            var no = Brush.Letter(canvas, 'の', Middle - 24, Y - 24.5);
            canvas.Fill(no, Sakura[2]);
            canvas.Fill(no.Crescent(0, 2 * Fine), Sakura[3]);
        }
        else
        {
            var letter = Brush.Letter(canvas, strip == 1 ? 'れ' : 'ん', Middle - 24, Y - 24);
            canvas.Fill(letter.Moved(Fine, 2 * Fine), cloth[strip].Darker());
            canvas.Fill(letter, Cream[4]);
            canvas.Fill(letter.Crescent(0, -3 * Fine), Cream[3]);
        }
        return canvas;
    }
}
