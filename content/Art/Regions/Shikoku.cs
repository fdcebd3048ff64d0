namespace Noren.Content.Art;

/// <summary>Pictures of the island of pilgrims.</summary>
internal static class Shikoku
{
    public static readonly RegionArt Art = new()
    {
        Land = ["mountain", "forest", "orchard", "festival", "sea", "field", "plain"],
    };
}
