namespace Noren.Content.Art;

/// <summary>Pictures of the snowy north.</summary>
internal static class Hokkaido
{
    public static readonly RegionArt Art = new()
    {
        Land = ["snow-mountain", "snow-mountain", "snow", "field", "harbour", "snow", "big-field"],
    };
}
