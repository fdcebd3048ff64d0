namespace Noren.Content.Art;

/// <summary>Seasons swap ramps, not drawings.</summary>
public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,

    /// <summary>A winter without snow: dry grass, bare twigs.</summary>
    MildWinter,
}

public static class Seasons
{
    /// <summary>Those of the calendar.</summary>
    public static readonly Season[] All = [Season.Spring, Season.Summer, Season.Autumn, Season.Winter];
}
