namespace game;

/// <summary>A material that a new bowl was made of, and the experience that it has gained by that.</summary>
public sealed class MaterialGain
{
    public const int FRAMES = 20;

    private readonly int[] before_;
    private readonly int ratioBefore_;

    private MaterialGain(CookMaterial material, int experience)
    {
        (Material, ratioBefore_) = (material, material.GetNextExpRatio());
        before_ = GetSummary();
        Levels = material.AddExp(experience);
    }

    public CookMaterial Material { get; }

    public int Levels { get; }

    /// <summary>What is told about such a material.</summary>
    public string[] Labels => Material is NoodlesMaterial ? NoodlesMaterial.ALL_TYPE_LIST : SoupMaterial.ALL_TYPE_LIST;

    /// <summary>What the noodles of a bowl were made of; nothing if they were bought ready-made.</summary>
    public static MaterialGain[] OfNoodles(RamenRecipe bowl, int experience) => bowl.noodles_.GetModel() != null ? []
        : Gather([bowl.noodles_.GetWheat(), bowl.noodles_.GetBrine()], experience, WeeklyBonus.TYPE_EXP_NOODLES);

    /// <summary>The same for the soup; each material once.</summary>
    public static MaterialGain[] OfSoup(RamenRecipe bowl, int experience) => bowl.soup_.GetModel() != null ? []
        : Gather(bowl.soup_.materials_.Distinct().Select(id => AppData.GetInstance().soupMaterialList_.At(id)), experience, WeeklyBonus.TYPE_EXP_SOUP);

    /// <summary>The way to the next level before, and as it is in a frame, from 0 to <see cref="FRAMES"/>.</summary>
    public (int Before, int Now) GetWay(int frame) =>
        Levels > 0 ? (0, Graph.Easing(0, Material.GetNextExpRatio(), FRAMES, frame, 0)) : (ratioBefore_, Graph.Easing(ratioBefore_, Material.GetNextExpRatio(), FRAMES, frame, 0));

    /// <summary>By how much one of the told figures has changed.</summary>
    public int GetChange(int figure) => GetSummary()[figure] - before_[figure];

    private static MaterialGain[] Gather(IEnumerable<CookMaterial?> materials, int experience, int bonus)
    {
        int all = AppData.GetInstance().player_.checkWeeklyBonus(bonus) ? experience * 120 / 100 : experience;
        return [.. materials.OfType<CookMaterial>().Select(material => new MaterialGain(material, all))];
    }

    private int[] GetSummary() => Material is NoodlesMaterial noodles
        ? [.. Enumerable.Range(0, NoodlesMaterial.ALL_TYPE_LIST.Length).Select(noodles.GetAllTypeParam)]
        : [.. Enumerable.Range(0, SoupMaterial.ALL_TYPE_LIST.Length).Select(((SoupMaterial)Material).GetAllTypeParam)];
}
