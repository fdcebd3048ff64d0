namespace Noren.Content.Art;

/// <summary>A shop at a competition, seen from the front, in pieces that can fly apart.</summary>
public static class Stall
{
    /// <summary>The boards behind the cooks, with a shelf of pots.</summary>
    public static Picture Back(int width, int height)
    {
        var picture = Scenes.Panel(width, height);
        for (int x = 3; x < width - 12; x += 14)
        {
            picture.Put(Icons.Draw(x % 28 == 3 ? ToolIcons.CookingPot : ThingIcons.Bowl, 12), x, 7);
        }
        return picture;
    }

    public static Picture Post(int height) => Pictures.Plain(3, height, Cedar[1]).Put(Pictures.Plain(1, height, Cedar[3]), 1, 0);

    /// <summary>A striped awning with rounded flaps.</summary>
    public static Picture Awning(int width, int height, Ramp ramp)
    {
        var c = new Canvas(width, height);
        const int stripe = 6;
        for (int x = 0; x < width; x++)
        {
            bool isLight = x / stripe % 2 == 0;
            var (upper, lower) = isLight ? (Cream[4], Cream[3]) : (ramp[2], ramp[1]);
            double inset = (height - 6) * .5 * Math.Max(0, 1 - Math.Min(x, width - 1 - x) / (height * .5));
            int flap = x % stripe is 0 or stripe - 1 ? 1 : 0;
            c.Box(x, (int)inset, 1, height - 5 - (int)inset, upper);
            c.Box(x, height - 5, 1, 5 - flap, lower);
        }
        c.Line();
        return c.ToPicture();
    }

    public static Picture Counter(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Hinoki[2]);
        c.Box(0, 0, width, 4, Hinoki[4]);
        c.Box(0, 4, width, 1, Hinoki[1]);
        for (int x = 8; x < width; x += 9)
        {
            c.Box(x, 5, 1, height - 5, Hinoki[1]);
        }
        c.Line();
        return c.ToPicture();
    }

    public static Picture Sign(int width, int height, Ramp ramp) => Panels.Framed(width, height, Cedar, ramp[2]).Put(Icons.Draw(ThingIcons.Bowl, height - 3), (width - height) / 2 + 1, 1);

    /// <summary>A round stool from the front.</summary>
    public static Picture Chair()
    {
        var c = new Canvas(10, 9);
        c.Box(4, 4, 2, 4, Steel[2]);
        c.Fill(c.Ellipse(5, 8, 3, 1.2), Sumi[1]);
        c.Fill(c.Ellipse(5, 3.4, 4.8, 2.6), Shu[1]);
        c.Fill(c.Ellipse(5, 2.6, 4.8, 2.4), Shu[3]);
        c.Line();
        return c.ToPicture();
    }
}
