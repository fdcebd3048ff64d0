namespace Noren.Content.Art;

/// <summary>Pictures of the quiet coasts.</summary>
internal static class Chugoku
{
    public static readonly RegionArt Art = new()
    {
        Land = ["mountain", "forest", "sea", "harbour", "orchard", "workshop", "field"],
    };
}
