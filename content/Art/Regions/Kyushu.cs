namespace Noren.Content.Art;

/// <summary>Pictures of the land of fire and steam.</summary>
internal static class Kyushu
{
    public static readonly RegionArt Art = new()
    {
        Land = ["mountain", "mountain", "onsen", "festival", "harbour", "street", "field"],
    };
}
