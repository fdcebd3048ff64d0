namespace Noren.Content.Art;

/// <summary>What the same plan looks like in one prefecture: its land, its trees and how people build there.</summary>
public sealed record StreetLook
{
    public Land Land { get; init; } = Lands.Lawn;

    /// <summary>What begins at the town's edge and goes on to the horizon: the letter "s" of the plans, and all behind a shore.</summary>
    public Land Open { get; init; } = Lands.Sand;

    public TreeKind Hill { get; init; } = Art.Trees.Peak(Leaf, Grass);

    /// <summary>What fills the upper edge of the street.</summary>
    public GreatLandmark Landmark { get; init; } = GreatLandmark.None;

    /// <summary>What else one knows it by: something that stands in the street and on its postcard.</summary>
    public string Sight { get; init; } = "";

    public Land Pavement { get; init; } = Lands.Slabs;

    public Land Road { get; init; } = Lands.Asphalt;

    /// <summary>Trams drive here.</summary>
    public bool HasRails { get; init; }

    /// <summary>In the place of cherries, oaks, birches and plums: t, q, p and u.</summary>
    public TreeKind[] Trees { get; init; } = [Art.Trees.Cherry, Art.Trees.Oak, Art.Trees.Birch, Art.Trees.Plum];

    public HouseStyle Houses { get; init; } = new(Indigo, Shu, Teal);

    /// <summary>The season that each one looks like: spring is late in the north, and no snow falls in the south.</summary>
    public Season[] Year { get; init; } = Seasons.All;
}

/// <summary>How the neighbours build: the colours of three roofs and of two walls.</summary>
public sealed record HouseStyle(Ramp First, Ramp Second, Ramp Third)
{
    public Ramp Walls { get; init; } = Cream;

    public Ramp OtherWalls { get; init; } = Hinoki;

    /// <summary>Steep where snow has to slide off, flat in large cities.</summary>
    public double Slope { get; init; } = .55;

    public int MoreFloors { get; init; }

    public House Dress(House house) => house with
    {
        Walls = house.Walls == Cream ? Walls : house.Walls == Hinoki ? OtherWalls : house.Walls,
        Floors = Math.Min(house.Floors + MoreFloors, 4),
        Roof = house.Roof with { Ramp = house.Roof.Ramp == Indigo ? First : house.Roof.Ramp == Shu ? Second : house.Roof.Ramp == Teal ? Third : house.Roof.Ramp, Slope = Slope, IsHip = house.Roof.IsHip || Slope < .2 },
    };
}
