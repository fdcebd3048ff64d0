namespace Noren.Content.Art;

/// <summary>Somebody who talks to the player: the same doll as in the street, drawn larger, 40 x 50 with the feet at the origin.</summary>
public sealed partial record Figure
{
    private const double X = 20, Head = 19, Radius = 13.5;

    /// <summary>short, bob, bun, tail, bald, perm, spiky or long.</summary>
    public string Hairstyle { get; init; } = "short";

    public Ramp Hair { get; init; } = Sumi;

    public Ramp Cloth { get; init; } = Indigo;

    public Ramp Second { get; init; } = Shu;

    /// <summary>plain, stripe, dots, collar, sailor, pack, apron, suit, kimono, coat, overall or happi.</summary>
    public string Dress { get; init; } = "plain";

    /// <summary>What the head wears or the face has, by name.</summary>
    public string[] Extras { get; init; } = [];

    public Mood Mood { get; init; }

    /// <summary>How far the body is drawn up while breathing.</summary>
    public int Lift { get; init; }

    /// <summary>Larger dolls are drawn anew, not enlarged.</summary>
    public double Scale { get; init; } = 1;

    /// <summary>Breathing and, once in a while, blinking.</summary>
    public static Animation Speaking(Figure figure)
    {
        Cel low = figure.Draw(), high = (figure with { Lift = 1 }).Draw(), blink = (figure with { Mood = Mood.Asleep }).Draw();
        return Animation.Frames(Enumerable.Range(0, 72).Select(frame => frame is >= 50 and < 53 ? blink : frame / 12 % 2 == 0 ? low : high));
    }

    public Stamp Draw() => Draw(DrawHairBehind, DrawBody, DrawHead, DrawExtras);

    /// <summary>The head without a body, held by the feet that it would have.</summary>
    public Stamp DrawHeadAlone() => Draw(DrawHairBehind, DrawHead, DrawExtras).Trimmed();

    public Stamp DrawBodyAlone() => Draw(DrawBody).Trimmed();

    private Stamp Draw(params ReadOnlySpan<Action<Canvas>> parts)
    {
        var c = Scale == 1 ? new Canvas(40, 52) : new ScaledCanvas(Px(40), Px(52), 0, 0, Scale);
        foreach (var part in parts)
        {
            part(c);
        }
        c.Line();
        return new Stamp(c.ToPicture(), Px(20), Px(51));
    }

    private int Px(int length) => (int)Math.Round(length * Scale);

    private double Top => Head - Lift;

    private void DrawBody(Canvas c) => DrawBody(c, (c, bell, shoulder) =>
    {
        DrawDress(c, bell, shoulder);
        if (IsFine)
        {
            DrawFineBody(c, bell, shoulder);
        }
    });

    /// <param name="dress">Draws what is worn, by the cloth's shape and the height of its shoulders.</param>
    private void DrawBody(Canvas c, Action<Canvas, Mask, double> dress)
    {
        c.Fill(c.Ellipse(X - 4.5, 49, 4.2, 2.2) | c.Ellipse(X + 4.5, 49, 4.2, 2.2), Sumi[1]);
        double shoulder = 31 - Lift;
        var bell = c.Polygon((X - 7, shoulder), (X + 7, shoulder), (X + 12, 47), (X - 12, 47)) | c.Ellipse(X, 46.5, 12, 2.2) | c.Ellipse(X, shoulder + 2, 8.4, 4.5);
        bool light = Cloth == Cream || Cloth == Hinoki || Cloth == Steel;
        int step = light ? 3 : 2;
        c.Fill(bell, Cloth[step]);
        c.Fill(bell.Crescent(Px(-4), 0), Cloth[step - 1]);
        c.Fill(bell.Crescent(Px(2), Px(1)), Cloth[step + 1]);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            var arm = c.Stroke(2.6, (X + side * 9, shoulder + 4), (X + side * 12, shoulder + 10));
            c.Fill(arm, Cloth[side < 0 ? step : step - 1]);
            c.Fill(arm.Border() & bell, Cloth[step - 1]);
            c.Fill(c.Disc(X + side * 12.3, shoulder + 12, 2.4), Skin[side < 0 ? 3 : 2]);
        }
        dress(c, bell, shoulder);
    }

    private void DrawDress(Canvas c, Mask bell, double shoulder)
    {
        switch (Dress)
        {
            case "stripe":
                c.Fill(bell & c.Where((_, y) => y > shoulder + 3 && (y - shoulder) % 5 < 2), Cream[4]);
                break;
            case "dots":
                c.Fill(bell & c.Where((x, y) => ((int)x + (int)(y / 4) * 3) % 6 < 2 && (int)y % 4 < 2), Cream[4]);
                break;
            case "collar":
                c.Fill(c.Polygon((X - 5, shoulder), (X + 5, shoulder), (X + 3, shoulder + 4), (X, shoulder + 2), (X - 3, shoulder + 4)), Cream[4]);
                c.Fill(bell & c.Where((x, y) => Math.Abs(x - X) < .6 && y > shoulder + 4), Cloth[1]);
                break;
            case "sailor":
                c.Fill(c.Polygon((X - 7, shoulder), (X + 7, shoulder), (X + 5, shoulder + 5), (X, shoulder + 8), (X - 5, shoulder + 5)), Second[2]);
                c.Fill(bell & c.Where((_, y) => y > 41), Second[1]);
                break;
            case "pack":
                c.Fill(c.Stroke(1.2, (X - 6, shoulder), (X - 6, shoulder + 11)) | c.Stroke(1.2, (X + 6, shoulder), (X + 6, shoulder + 11)), Second[2]);
                break;
            case "apron":
                var apron = c.Polygon((X - 5, shoulder + 5), (X + 5, shoulder + 5), (X + 7.5, 46), (X - 7.5, 46));
                c.Fill(apron, Cream[4]);
                c.Fill(apron.Crescent(Px(-3), 0), Cream[3]);
                c.Fill(apron & c.Where((_, y) => y > 38 && y < 39.6), Second[2]);
                break;
            case "suit":
                c.Fill(c.Polygon((X - 4, shoulder), (X + 4, shoulder), (X, shoulder + 9)), Cream[4]);
                c.Fill(c.Polygon((X - 1.4, shoulder + 1), (X + 1.4, shoulder + 1), (X + 1.6, shoulder + 7), (X, shoulder + 9), (X - 1.6, shoulder + 7)), Second[2]);
                break;
            case "kimono":
                c.Fill(c.Stroke(1.1, (X - 5, shoulder), (X + 1, shoulder + 8)) | c.Stroke(1.1, (X + 5, shoulder), (X - 1, shoulder + 8)), Cream[4]);
                c.Fill(bell & c.Where((_, y) => y > shoulder + 8 && y < shoulder + 12), Second[2]);
                break;
            case "coat":
                c.Fill(bell & c.Where((x, _) => Math.Abs(x - X) < 2), Second[2]);
                c.Fill(c.Stroke(.8, (X - 2.5, shoulder + 1), (X - 3, 46)) | c.Stroke(.8, (X + 2.5, shoulder + 1), (X + 3, 46)), Cloth[1]);
                c.Box((int)X + 5, (int)shoulder + 6, 3, 1, Second[2]);
                break;
            case "overall":
                c.Fill(bell & c.Where((x, y) => y > shoulder + 6 && Math.Abs(x - X) < 8), Second[2]);
                c.Fill(c.Stroke(1, (X - 5, shoulder + 1), (X - 4, shoulder + 7)) | c.Stroke(1, (X + 5, shoulder + 1), (X + 4, shoulder + 7)), Second[2]);
                c.Box((int)X - 2, (int)shoulder + 9, 4, 3, Second[3]);
                break;
            case "happi":
                c.Fill(c.Stroke(1.3, (X - 3.5, shoulder), (X - 2.5, 46)) | c.Stroke(1.3, (X + 3.5, shoulder), (X + 2.5, 46)), Cream[4]);
                c.Fill(bell & c.Where((x, _) => Math.Abs(x - X) < 1.6), Second[2]);
                break;
        }
    }

    private void DrawHairBehind(Canvas c)
    {
        switch (Hairstyle)
        {
            case "bob":
                // Below the chin it would be a beard.
                c.Fill(c.Ellipse(X, Top + 3, Radius + 1.4, Radius) & c.Where((x, y) => y < Top + 8 || Math.Abs(x - X) > 8), Behind);
                break;
            case "long":
                c.Fill(c.Ellipse(X, Top + 2, Radius + 1.4, Radius) | c.Polygon((X - 14, Top), (X + 14, Top), (X + 13, Top + 19), (X - 13, Top + 19)), Behind);
                break;
            case "bun":
                c.Body(c.Disc(X + 3, Top - Radius - 1, 5), Shade(2));
                break;
            case "tail":
                c.Body(c.Polygon((X + 9, Top - 10), (X + 16, Top - 8), (X + 19, Top), (X + 17, Top + 10), (X + 13, Top + 4), (X + 10, Top)), Shade(2));
                break;
        }
    }

    private void DrawHead(Canvas c)
    {
        var head = c.Ellipse(X, Top, Radius, Radius - .8);
        c.Fill(head, Skin[3]);
        c.Fill(head.Crescent(Px(-3), Px(-2)), Skin[2]);
        var hair = Hairstyle switch
        {
            "bald" => head & c.Where((x, y) => Math.Abs(x - X) > 10.5 && y > Top - 4 && y < Top + 5),
            "perm" => (c.Disc(X - 9, Top - 6, 6) | c.Disc(X, Top - 10, 7) | c.Disc(X + 9, Top - 6, 6) | c.Disc(X + 12, Top + 1, 4) | c.Disc(X - 12.5, Top + 1, 3.4)) - Fringe(c, Top - 2),
            "spiky" => (head | c.Polygon((X - 14, Top - 4), (X - 10, Top - 17), (X - 5, Top - 12), (X, Top - 18), (X + 4, Top - 12), (X + 10, Top - 17), (X + 14, Top - 4))) - Fringe(c, Top - 4),
            _ => c.Ellipse(X, Top - .6, Radius + .8, Radius) - Fringe(c, Top - 3.5),
        };
        c.Fill(hair, Shade(2));
        c.Fill(hair.Crescent(Px(-3), Px(-1)), Shade(1));
        c.Fill(hair & c.Ellipse(X - 5, Top - 9, 4.5, 1.6), Shade(3));
        if (IsFine)
        {
            DrawFineHead(c, head, hair);
        }
        else
        {
            DrawFace(c);
        }
    }

    /// <summary>The forehead and face that the hair leaves free, parted a little to the left.</summary>
    private static Mask Fringe(Canvas c, double y) =>
        c.Ellipse(X - 1.2, y + 12, 11.4, 12.4) & c.Where((x, py) => py > y + Math.Abs(x - (X - 4)) * .18);

    private void DrawFace(Canvas c)
    {
        int x = (int)X, y = (int)Math.Round(Top);
        foreach (int eye in (ReadOnlySpan<int>)[x - 7, x + 4])
        {
            if (Mood == Mood.Asleep)
            {
                c.Box(eye - 1, y + 3, 4, 1, Sumi[0]);
            }
            else if (Mood == Mood.Loving)
            {
                c.Fill(Heart(c, eye + .8, y + 2, 2.6), Shu[2]);
            }
            else if (Mood == Mood.Smiling)
            {
                c.Fill(c.Stroke(.7, (eye - 1, y + 3.5), (eye + 1, y + 1), (eye + 3, y + 3.5)), Sumi[0]);
            }
            else
            {
                c.Box(eye, y, 2, 4, Sumi[0]);
                c.Box(eye, y, 1, 1, Cream[4]);
            }
        }
        c.Box(x - 10, y + 5, 3, 2, Sakura[3]);
        c.Box(x + 6, y + 5, 3, 2, Sakura[3]);
        if (Mood == Mood.Surprised)
        {
            c.Fill(c.Ellipse(X - .5, y + 8, 1.8, 2.4), Shu[1]);
        }
        else if (Mood == Mood.Sad)
        {
            c.Fill(c.Stroke(.7, (x - 8, y - 1.5), (x - 4, y - 3.5)) | c.Stroke(.7, (x + 3, y - 3.5), (x + 7, y - 1.5)), Sumi[0]);
            c.Fill(c.Stroke(.7, (X - 3, y + 8.5), (X - .5, y + 7), (X + 2, y + 8.5)), Shu[1]);
            c.Box(x + 6, y + 4, 2, 4, Steel[3]);
            c.Box(x + 6, y + 7, 2, 1, Steel[4]);
        }
        else if (Mood == Mood.Puzzled)
        {
            c.Fill(c.Stroke(.7, (x - 8, y - 2.5), (x - 4, y - 3)) | c.Stroke(.7, (x + 3, y - 2.4), (x + 7, y - 1.4)), Sumi[0]);
            c.Fill(c.Stroke(.7, (X - 2.5, y + 8), (X + 1.5, y + 7.2)), Shu[1]);
        }
        else if (Mood == Mood.Loving)
        {
            c.Fill(c.Ellipse(X - .5, y + 7.5, 3, 2.4) & c.Where((_, py) => py > y + 6.6), Shu[1]);
        }
        else
        {
            c.Fill(c.Stroke(.7, (X - 3, y + 6.5), (X - .5, y + 8), (X + 2, y + 6.5)), Shu[1]);
        }
    }

    private void DrawExtras(Canvas c)
    {
        int x = (int)X, y = (int)Math.Round(Top);
        foreach (string extra in Extras)
        {
            switch (extra)
            {
                case "glasses":
                    foreach (int lens in (ReadOnlySpan<int>)[x - 6, x + 5])
                    {
                        c.Fill(c.Disc(lens, y + 2, 4) - c.Disc(lens, y + 2, 3), Sumi[1]);
                    }
                    c.Box(x - 2, y + 1, 3, 1, Sumi[1]);
                    break;
                case "shades":
                    c.Fill(c.Ellipse(x - 6, y + 2, 4.4, 3) | c.Ellipse(x + 5, y + 2, 4.4, 3) | c.Rectangle(x - 11, y, 23, 1.5), Sumi[0]);
                    c.Box(x - 8, y + 1, 2, 1, Steel[3]);
                    c.Box(x + 3, y + 1, 2, 1, Steel[3]);
                    break;
                case "sprouts":
                    foreach (var (dx, height) in (ReadOnlySpan<(int, int)>)[(-7, 14), (-2, 18), (3, 17), (8, 13)])
                    {
                        c.Fill(c.Stroke(1.2, (x + dx / 2, y - 9), (x + dx, y - height)), Cream[4]);
                        c.Fill(c.Disc(x + dx + 1, y - height, 2), Amber[3]);
                    }
                    break;
                case "moustache":
                    c.Fill(c.Ellipse(X - 3.5, y + 6.5, 3.4, 1.7) | c.Ellipse(X + 2.5, y + 6.5, 3.4, 1.7), Shade(3));
                    break;
                case "beard":
                    c.Fill(c.Ellipse(X - .5, y + 11, 8, 4.5) - c.Ellipse(X - .5, y + 6.5, 5, 2.6), Shade(3));
                    break;
                case "brows":
                    c.Fill(c.Stroke(1.1, (X - 10, y - 5), (X - 3.5, y - 2)) | c.Stroke(1.1, (X + 8.5, y - 5), (X + 2, y - 2)), Shade(2));
                    break;
                case "band":
                    c.Fill(c.Ellipse(X, Top, Radius + .8, Radius) & c.Where((_, py) => py > y - 7 && py < y - 3), Cream[4]);
                    c.Box(x - 3, y - 7, 4, 4, Shu[2]);
                    c.Body(c.Polygon((x + 12, y - 6), (x + 18, y - 10), (x + 17, y - 3)), Cream[3]);
                    break;
                case "cap":
                    c.Body(c.Ellipse(X, Top - 2, Radius + 1, Radius) & c.Where((_, py) => py < y - 4), Second[2]);
                    c.Fill(c.Ellipse(X - 6, y - 4, 9, 2), Second[1]);
                    break;
                case "helmet":
                    c.Body(c.Ellipse(X, Top - 2, Radius + 1.6, Radius) & c.Where((_, py) => py < y - 3), Amber[2]);
                    c.Box(x - 15, y - 4, 30, 2, Amber[1]);
                    c.Box(x - 1, y - 13, 2, 8, Leaf[2]);
                    c.Box(x - 4, y - 10, 8, 2, Leaf[2]);
                    break;
                case "kerchief":
                    c.Body(c.Ellipse(X, Top - 1, Radius + 1, Radius) & c.Where((px, py) => py < y - 2 - (px - X) * .25), Second[2]);
                    c.Body(c.Polygon((x + 12, y - 4), (x + 18, y - 6), (x + 17, y + 2)), Second[2]);
                    break;
                case "hat":
                    c.Body(c.Ellipse(X, y - 6, 18, 3.4), Hinoki[2]);
                    c.Body(c.Ellipse(X, y - 10, 9, 6) & c.Where((_, py) => py < y - 6), Hinoki[2]);
                    c.Box(x - 9, y - 8, 18, 2, Second[2]);
                    break;
                case "crown":
                    c.Body(c.Polygon((X - 8, y - 10), (X - 9, y - 17), (X - 4, y - 13), (X, y - 18), (X + 4, y - 13), (X + 9, y - 17), (X + 8, y - 10)), Amber[3]);
                    c.Fill(c.Disc(X, y - 12, 1.3), Shu[2]);
                    break;
                case "flower":
                    c.Body(c.Disc(X + 9, y - 9, 3.6), Sakura[3]);
                    c.Fill(c.Disc(X + 9, y - 9, 1.3), Amber[3]);
                    break;
                case "headset":
                    c.Fill(c.Stroke(1, (X - 14, y + 2), (X - 12, y - 9), (X, y - 14.5), (X + 12, y - 9), (X + 14, y + 2)), Steel[2]);
                    c.Body(c.Ellipse(X + 13.4, y + 2, 2.6, 3.6), Shu[2]);
                    c.Fill(c.Stroke(.8, (X + 13, y + 5), (X + 8, y + 10), (X + 4, y + 10)), Sumi[1]);
                    break;
                case "bag":
                    c.Body(c.Disc(X + 13, 42, 5.5) | c.Rectangle(X + 11, 34, 4, 4), Cedar[2]);
                    c.Fill(c.Disc(X + 13, 42.5, 2.4), Amber[3]);
                    break;
            }
        }
    }

    /// <summary>The hair behind the face. Brown hair has the walls' colours, and its shade would be lost before them.</summary>
    private Ink Behind => Shade(Hair == Cedar ? 2 : 1);

    private Ink Shade(int step) => Hair == Sumi ? Hair[Math.Max(step - 1, 1)] : Hair[step];
}
