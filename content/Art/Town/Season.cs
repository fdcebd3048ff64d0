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
}
