namespace Noren.Content.Art;

/// <summary>Cloth over a shop's front.</summary>
public static class Stall
{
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
}
