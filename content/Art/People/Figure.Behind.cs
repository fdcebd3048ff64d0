namespace Noren.Content.Art;

/// <summary>What a figure looks like from behind: hair where its face would be, and what is tied or worn on its back.</summary>
public sealed partial record Figure
{
    public Stamp DrawHeadBehind() => Draw(DrawBackOfHead).Trimmed();

    public Stamp DrawBodyBehind() => Draw(c => DrawBody(c, DrawBack)).Trimmed();

    private void DrawBackOfHead(Canvas c)
    {
        var skull = c.Ellipse(X, Top, Radius, Radius - .8);
        c.Fill(c.Ellipse(X, Top + 11.5, 6.4, 4), Skin[2]);
        c.Fill(skull, Skin[3]);
        var hair = Hairstyle switch
        {
            "bald" => skull & c.Where((x, y) => y > Top + 1 + Math.Abs(x - X) * .1 && y < Top + 9),
            "perm" => skull | c.Disc(X - 9, Top - 6, 6) | c.Disc(X, Top - 10, 7) | c.Disc(X + 9, Top - 6, 6) | c.Disc(X - 12, Top + 2, 4.6) | c.Disc(X + 12, Top + 2, 4.6) | c.Disc(X - 7, Top + 9, 5) | c.Disc(X + 7, Top + 9, 5) | c.Disc(X, Top + 10, 5),
            "spiky" => skull | c.Polygon((X - 14, Top - 4), (X - 10, Top - 17), (X - 5, Top - 12), (X, Top - 18), (X + 4, Top - 12), (X + 10, Top - 17), (X + 14, Top - 4)),
            "long" => c.Ellipse(X, Top, Radius + 1.4, Radius) | c.Polygon((X - 14, Top), (X + 14, Top), (X + 13, Top + 19), (X - 13, Top + 19)),
            "bob" => c.Ellipse(X, Top + 2, Radius + 1.4, Radius + .6),
            "bun" => c.Ellipse(X, Top - .6, Radius + .8, Radius) | c.Disc(X, Top - Radius - 1, 5),
            "tail" => c.Ellipse(X, Top - .6, Radius + .8, Radius) & c.Where((_, y) => y < Top + 10) | c.Polygon((X - 4, Top + 6), (X + 4, Top + 6), (X + 3, Top + 16), (X - 1, Top + 19)),
            _ => c.Ellipse(X, Top - .6, Radius + .8, Radius) & c.Where((_, y) => y < Top + 10),
        };
        c.Fill(hair, Shade(2));
        c.Fill(hair.Crescent(Px(-3), Px(-1)), Shade(1));
        c.Fill(hair & c.Ellipse(X - 5, Top - 8, 5, 1.7), Shade(3));
        var strands = Mask.Empty;
        for (int i = -3; i <= 3; i++)
        {
            strands |= c.Stroke(.22, (X + i * 1.1, Top - 9), (X + i * 3.1, Top), (X + i * 3.5, Top + 9));
        }
        c.Fill((strands & hair) - hair.Border(), Hair == Sumi ? Sumi[2] : Shade(1));
        DrawTied(c, skull);
    }

    /// <summary>The ends of a band, a cap's strap, a kerchief's knot.</summary>
    private void DrawTied(Canvas c, Mask skull)
    {
        if (Extras.Contains("band"))
        {
            c.Fill(skull.Thickened() & c.Where((_, y) => y > Top - 7 && y < Top - 3), Cream[4]);
            c.Body(c.Polygon((X, Top - 5), (X - 8, Top + 3), (X - 4, Top + 5)) | c.Polygon((X, Top - 5), (X + 8, Top + 3), (X + 4, Top + 5)), Cream[3]);
            c.Body(c.Disc(X, Top - 5, 2.6), Cream[4]);
        }
        if (Extras.Contains("cap"))
        {
            c.Body((c.Ellipse(X, Top - 2, Radius + 1, Radius) & c.Where((_, y) => y < Top + 1)) - c.Ellipse(X, Top + 1, 5, 4), Second[2]);
            c.Fill(c.Rectangle(X - 5, Top - .4, 10, 1.4), Second[1]);
        }
        if (Extras.Contains("kerchief"))
        {
            c.Body(c.Ellipse(X, Top - 1, Radius + 1, Radius) & c.Where((x, y) => y < Top + 5 - Math.Abs(x - X) * .35), Second[2]);
            c.Body(c.Polygon((X, Top + 4), (X - 6, Top + 10), (X - 2, Top + 10)) | c.Polygon((X, Top + 4), (X + 6, Top + 10), (X + 2, Top + 10)), Second[2]);
        }
    }

    /// <summary>Cloth goes round; straps cross, sashes are knotted, and a coat bears the mark.</summary>
    private void DrawBack(Canvas c, Mask bell, double shoulder)
    {
        switch (Dress)
        {
            case "stripe" or "dots":
                DrawDress(c, bell, shoulder);
                break;
            case "sailor":
                c.Body(c.Rectangle(X - 7, shoulder, 14, 8), Second[2]);
                c.Fill(c.Rectangle(X - 6, shoulder + 6, 12, 1), Cream[4]);
                c.Fill(bell & c.Where((_, y) => y > 41), Second[1]);
                break;
            case "pack":
                c.Body(c.Ellipse(X, shoulder + 7, 7.4, 7.6), Second[2]);
                c.Fill(c.Rectangle(X - 4, shoulder + 7, 8, 4.6), Second[1]);
                break;
            case "apron":
                c.Fill(c.Stroke(.8, (X - 6, shoulder), (X + 6, shoulder + 8)) | c.Stroke(.8, (X + 6, shoulder), (X - 6, shoulder + 8)), Cream[4]);
                c.Body(c.Ellipse(X - 3.4, shoulder + 9, 3, 1.8) | c.Ellipse(X + 3.4, shoulder + 9, 3, 1.8), Cream[4]);
                break;
            case "overall":
                c.Fill(bell & c.Where((x, y) => y > shoulder + 8 && Math.Abs(x - X) < 8), Second[2]);
                c.Fill(c.Stroke(1, (X - 5, shoulder), (X + 1, shoulder + 9)) | c.Stroke(1, (X + 5, shoulder), (X - 1, shoulder + 9)), Second[2]);
                break;
            case "kimono":
                c.Fill(bell & c.Where((_, y) => y > shoulder + 6 && y < shoulder + 11), Second[2]);
                c.Body(c.Rectangle(X - 4, shoulder + 4, 8, 8), Second[3]);
                break;
            case "happi":
                c.Fill(bell & c.Where((_, y) => y > 44 && y < 45.4), Cream[4]);
                c.Fill(c.Disc(X, shoulder + 7, 5), Cream[4]);
                c.Fill(c.Disc(X, shoulder + 7, 3.6) - c.Disc(X + .8, shoulder + 7, 2.2), Second[2]);
                break;
            default:
                c.Fill(c.Stroke(.3, (X, shoulder + 2), (X, 46)), Cloth[1]);
                break;
        }
    }
}
