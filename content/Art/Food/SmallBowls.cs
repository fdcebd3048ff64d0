namespace Noren.Content.Art;

/// <summary>Bowls as they are carried and stand on tables, 12 x 9.</summary>
public static class SmallBowls
{
    /// <summary>The colours of the soups by their kind: soy, miso, pork bone, salt, seafood, umami, aroma, richness.</summary>
    private static readonly Ramp[] soups = [Cedar, Vessels.Miso, Cream, Amber, Teal, Amber, Leaf, Shu];

    public static Picture Empty(Ramp ramp) => Pictures.OfGrid(
        [.. Props.Small["served bowl"].Select(row => new string([.. row.Select(letter => "AawpgG".Contains(letter) ? 'w' : letter)]))], Letters.Common.With("oRrq", ramp));

    /// <summary>Plain soups side by side, as they are poured.</summary>
    public static Picture Broths() => Row(soups, (c, ramp) => c.Fill(c.Ellipse(4, 1.5, 4.4, 1.9), ramp[2]));

    /// <summary>Finished soups side by side, with something on them.</summary>
    public static Picture Finished() => Row(soups, (c, ramp) =>
    {
        c.Fill(c.Ellipse(4, 1.5, 4.4, 1.9), ramp[2]);
        c[2, 1] = Cream[4];
        c[3, 1] = Sakura[2];
        c[5, 1] = Leaf[3];
        c[6, 2] = Amber[3];
    });

    /// <summary>Soups on the table in five rows, from nothing to a bowl that nobody has begun.</summary>
    public static Picture Eaten()
    {
        var sheet = new Picture(8 * soups.Length, 5 * 4);
        for (int left = 1; left < 4; left++)
        {
            int full = left;
            sheet.Put(Row(soups, (c, ramp) => c.Fill(c.Ellipse(4, 1.8, 1 + full * .85, .6 + full * .33), ramp[2])), 0, 4 * left);
        }
        sheet.Put(Finished(), 0, 16);
        return sheet;
    }

    private static Picture Row(Ramp[] ramps, Action<Canvas, Ramp> paint)
    {
        var sheet = new Picture(8 * ramps.Length, 4);
        for (int i = 0; i < ramps.Length; i++)
        {
            var c = new Canvas(8, 4);
            paint(c, ramps[i]);
            sheet.Put(c.ToPicture(), 8 * i, 0);
        }
        return sheet;
    }
}
