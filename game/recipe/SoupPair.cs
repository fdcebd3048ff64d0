namespace game;

/// <summary>Two materials that are better together in a soup.</summary>
public sealed record SoupPair(SoupAffinity Affinity, SoupMaterial First, SoupMaterial Second)
{
    private static AppData Hub => AppData.GetInstance();

    /// <summary>
    /// All pairs among materials, each once; those of one kind follow each other. Chicken and leek are friends as meat and vegetable, and closer ones as
    /// what they are, but still one pair.
    /// </summary>
    public static List<SoupPair> Find(IEnumerable<SoupMaterial> materials)
    {
        SoupMaterial[] kinds = [.. materials.Distinct()];
        var pairs = new List<SoupPair>();
        foreach (var affinity in Hub.soupAffinityList_.Reverse())
        {
            for (int i = 0; i < kinds.Length; i++)
            {
                pairs.AddRange(kinds.Skip(i + 1).Where(other => affinity.CheckAffinity(kinds[i], other)).Select(
                    other => new SoupPair(affinity, kinds[i], other)));
            }
        }
        return [.. pairs.DistinctBy(static pair => (pair.Affinity.name_, pair.First, pair.Second))];
    }

    public static List<SoupPair> Find(SoupRecipe soup) => Find(GetMaterials(soup));

    /// <summary>What a soup was boiled from, without empty slots.</summary>
    public static IEnumerable<SoupMaterial> GetMaterials(SoupRecipe soup) =>
        soup.materials_.Select(id => Hub.soupMaterialList_.At(id)).OfType<SoupMaterial>();
}
