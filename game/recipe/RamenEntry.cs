namespace game;

/// <summary>A bowl in a list, with the shop that sells it: the map it stands on and its place among that map's shops. Both are -1 for a bowl in stock.</summary>
public sealed record RamenEntry(RamenRecipe Recipe, int Map = -1, int Shop = -1)
{
    public bool InStock => Map == -1;
}
