namespace Noren.Content.Art;

/// <summary>Pictures of the high middle.</summary>
internal static class Chubu
{
    public static readonly RegionArt Art = new()
    {
        Land = ["snow-mountain", "mountain", "forest", "rice-field", "onsen", "orchard", "workshop"],
    };
}
