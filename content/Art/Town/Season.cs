namespace Noren.Content.Art;

/// <summary>Seasons swap ramps, not drawings.</summary>
public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,
}

public static class Seasons
{
    public static readonly Season[] All = Enum.GetValues<Season>();

    public static Ramp Grass(this Season season) => season switch
    {
        Season.Summer => SummerGrass,
        Season.Autumn => AutumnGrass,
        Season.Winter => WinterGrass,
        _ => Palette.Grass,
    };
}
