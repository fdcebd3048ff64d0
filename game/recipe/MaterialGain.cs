namespace game;

/// <summary>A material that a new bowl was made of, and the experience that it gains by that, a share a frame.</summary>
public sealed class MaterialGain
{
    public const int FRAMES = 20;

    private readonly int experience_;
    private readonly int[] before_;

    private MaterialGain(CookMaterial material, int experience)
    {
        (Material, experience_) = (material, experience);
        before_ = GetSummary();
    }

    public CookMaterial Material { get; }

    public int Levels { get; private set; }

    /// <summary>What is told about such a material.</summary>
    public string[] Labels => Material is NoodlesMaterial ? NoodlesMaterial.ALL_TYPE_LIST : SoupMaterial.ALL_TYPE_LIST;

    /// <summary>What the noodles of a bowl were made of; nothing if they were bought ready-made.</summary>
    public static MaterialGain[] OfNoodles(RamenRecipe bowl, int experience) => bowl.noodles_.GetModel() != null ? []
        : Gather([bowl.noodles_.GetWheat(), bowl.noodles_.GetBrine()], experience, WeeklyBonus.TYPE_EXP_NOODLES);

    /// <summary>The same for the soup; each material once.</summary>
    public static MaterialGain[] OfSoup(RamenRecipe bowl, int experience) => bowl.soup_.GetModel() != null ? []
        : Gather(bowl.soup_.materials_.Distinct().Select(id => AppData.GetInstance().soupMaterialList_.At(id)), experience, WeeklyBonus.TYPE_EXP_SOUP);

    /// <summary>Adds the share of a frame, from 1 on. All of them together are exactly the experience.</summary>
    public void Add(int frame) =>
        Levels += Material.AddExp(Graph.Easing(0, experience_, FRAMES, frame, 0) - Graph.Easing(0, experience_, FRAMES, frame - 1, 0));

    /// <summary>By how much one of the told figures has changed.</summary>
    public int GetChange(int figure) => GetSummary()[figure] - before_[figure];

    private static MaterialGain[] Gather(IEnumerable<CookMaterial> materials, int experience, int bonus)
    {
        int all = AppData.GetInstance().player_.checkWeeklyBonus(bonus) ? experience * 120 / 100 : experience;
        return [.. materials.Where(material => material != null).Select(material => new MaterialGain(material, all))];
    }

    private int[] GetSummary() => Material is NoodlesMaterial noodles
        ? [.. Enumerable.Range(0, NoodlesMaterial.ALL_TYPE_LIST.Length).Select(noodles.GetAllTypeParam)]
        : [.. Enumerable.Range(0, SoupMaterial.ALL_TYPE_LIST.Length).Select(((SoupMaterial)Material).GetAllTypeParam)];
}
