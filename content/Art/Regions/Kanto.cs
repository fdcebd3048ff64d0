namespace Noren.Content.Art;

/// <summary>Pictures of the hasty plain.</summary>
internal static class Kanto
{
    public static readonly RegionArt Art = new()
    {
        Land = ["mountain", "forest", "street", "station", "street", "field", "harbour"],
    };
}
