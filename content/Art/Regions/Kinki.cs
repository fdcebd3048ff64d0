namespace Noren.Content.Art;

/// <summary>Pictures of the old and witty towns.</summary>
internal static class Kinki
{
    public static readonly RegionArt Art = new()
    {
        Land = ["mountain", "forest", "festival", "street", "rice-field", "cellar", "harbour"],
    };
}
