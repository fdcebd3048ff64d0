namespace game;

/// <summary>
/// A bowl: noodles, soup, toppings, and what cooks and items added. All its figures are worked out when they are asked for,
/// so that every change of staff, rivals or trends shows at once.
/// </summary>
public partial class RamenRecipe
{
    public const int MAIN_TYPE_RAMEN = 0;
    public const int MAIN_TYPE_OIL = 1;
    public const int MAIN_TYPE_TUKE = 2;
    public const int MAIN_TYPE_HIYASHI = 3;

    public const int PARAM_DEPTH = 0;
    public const int PARAM_FLAVOR = 1;
    public const int PARAM_VOLUME = 2;
    public const int PARAM_CHARISMA = 3;

    /// <summary>The rows of <see cref="itemParam_"/>.</summary>
    public const int ITEM_PARAM_DIFFICULT = 0;
    public const int ITEM_PARAM_SALE_PRICE = 1;
    public const int ITEM_PARAM_TASTE = 2;
    public const int ITEM_PARAM_CHARM = 3;
    public const int ITEM_PARAM_COST_PRICE = 4;
    public const int ITEM_PARAM_DEPTH = 5;
    public const int ITEM_PARAM_FLAVOR = 6;
    public const int ITEM_PARAM_VOLUME = 7;
    public const int ITEM_PARAM_CHARISMA = 8;
    public const int ITEM_PARAM_END = 9;

    public static readonly string[] PARAM_LIST = ["コク", "香り", "ﾎﾞﾘｭｰﾑ", "ｶﾘｽﾏ性"];

    public string name_ = "ラーメン";
    public int mainType_;

    /// <summary>Richness, aroma, volume and charisma as cooked.</summary>
    public int[] param_ = new int[4];

    public NoodlesRecipe noodles_;
    public SoupRecipe soup_;

    /// <summary>The toppings, those further back first.</summary>
    public Vector<Topping> topping_ = new();

    public int skillID_;

    /// <summary>The skills that the toppings wake, at most one of each type.</summary>
    public Vector<RamenSkill> toppingSkill_ = new();

    /// <summary>What the cook's finishing touch gave, by the types of <see cref="FinishSkill"/>.</summary>
    public int[] finishEffect_ = new int[FinishSkill.TYPE_END];

    /// <summary>What pairs of toppings add to each parameter.</summary>
    public int[] toppingComboEffect_ = new int[4];

    /// <summary>What items changed: {change, unused}, by the constants ITEM_PARAM_*.</summary>
    public int[][] itemParam_ = [.. Enumerable.Range(0, ITEM_PARAM_END).Select(_ => new int[2])];

    /// <summary>How many were sold, ever and in the season.</summary>
    public int buyCount_, seasonCount_;

    /// <summary>The shop that has it on its menu, or null.</summary>
    public StoreInfo parent_;

    /// <summary>Bowls, takings and costs of this month and, by month, of the year.</summary>
    public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;
    public int[] oldMonthlyBuyCount_ = new int[12], oldMonthlySalePrice_ = new int[12], oldMonthlyCostPrice_ = new int[12];

    /// <summary>The difficulty while a shop checks its cooks; -1 otherwise.</summary>
    public int difficultTmp_ = -1;

    public RamenRecipe() : this(null, null)
    {
    }

    public RamenRecipe(NoodlesRecipe noodles, SoupRecipe soup)
    {
        noodles_ = noodles;
        soup_ = soup;
        if (soup != null)
        {
            soup.parent_ = this;
        }
    }

    /// <summary>A copy that belongs to no shop.</summary>
    public RamenRecipe GetCopy() => throw null;

    /// <summary>Gives it a name that fits its strong sides.</summary>
    public void DecideName() => throw null;

    /// <summary>The bowls of its shop, or of the head shop, by kind of dish; valid until the next call.</summary>
    public Bowl[] GetBowl() => throw null;

    public void AddMonthlyReport() => throw null;

    public void ResetMonthlyReport(int month) => throw null;

    public void UpdateNewRecord() => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism, StoreInfo store) => throw null;
}
