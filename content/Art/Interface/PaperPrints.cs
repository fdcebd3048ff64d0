namespace Noren.Content.Art;

/// <summary>Things of the house, printed faintly at the foot of a sheet whose list is short. They are held by their lower right corner.</summary>
public static class PaperPrints
{
    /// <summary>Colours darker than these become the line, the shade and the light part of a print; the others are bare paper.</summary>
    private const int LINE = 90, SHADE = 160, LIGHT = 230;

    private const int OPAQUE = 200;

    public static IEnumerable<Stamp> All()
    {
        yield return Print(HouseCat.Draw(HouseCat.Pose.Asleep));
        yield return Print(BigBowl.Draw(Shu, Amber, 100));
        yield return Print(GoodsStall.Jars());
        yield return Print(Meeting.Gift().Picture);
        yield return Print(GrannyAndCat.Cat(GrannyAndCat.Look.Up));
        yield return Print(FoodTruck.Draw(Indigo, 1).Picture);
    }

    private static Stamp Print(Picture picture) =>
        new(new(picture.Width, picture.Height, [.. picture.Pixels.Select(Print)]), picture.Width, picture.Height);

    private static uint Print(uint colour)
    {
        if (colour >> 24 < OPAQUE)
        {
            return 0;
        }
        uint light = (3 * (colour >> 16 & 255) + 6 * (colour >> 8 & 255) + (colour & 255)) / 10;
        return Cream[light < LINE ? 1 : light < SHADE ? 2 : light < LIGHT ? 3 : 4].Colour;
    }
}
