namespace Noren.Content.Drawing;

/// <summary>What each region is known by at a glance, in the order of their table.</summary>
public static class RegionColours
{
    /// <summary>Its land on the maps of the country, as different as those of neighbours on an old map.</summary>
    public static readonly Ramp[] Land =
    [
        Grass, new(0x4A8FA0, 0x8CC7CC, 0xB5E3DE, 0xD2F1E8, 0xF0FBF6), new(0x8E4652, 0xD08478, 0xEDAC90, 0xF7C7A9, 0xFEE4CF), new(0x84652B, 0xC79E45, 0xE3C05E, 0xF0D582, 0xFAEBB9),
        new(0x574284, 0xA088C6, 0xC5AEE1, 0xD8C7EC, 0xEEE5F9), new(0x7E8A2C, 0xBAC444, 0xD8DF63, 0xE9EE8C, 0xF7F8C4), new(0x96522A, 0xDC8A43, 0xF5AC62, 0xFCC688, 0xFFE4BF), SouthernGrass,
    ];

    /// <summary>The meadows of its boards.</summary>
    public static readonly Ramp[] Meadow = [Grass, NorthernGrass, new(0x5F8580, 0x93B59E, 0xB2CCAC, 0xCADDC0, 0xE5EFD9), HighGrass, MossGrass, new(0x74883A, 0xAEBD5A, 0xCBD673, 0xDFE796, 0xF2F5C6), SouthernGrass, new(0x2F7A4A, 0x63AC56, 0x85C564, 0xA8D97F, 0xD6F0B2)];

    /// <summary>What blooms there, or has changed its colour.</summary>
    public static readonly Ramp[] Blossom = [Sakura, Steel, Sakura, Shu, Sakura, Amber, Amber, Shu];
}
