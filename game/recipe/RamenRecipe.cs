namespace game;

/// <summary>
/// A bowl: noodles, soup, toppings, and what cooks and items added. All its figures are worked out when they are asked for,
/// so that every change of staff, rivals or trends shows at once.
/// </summary>
public partial class RamenRecipe : IBowlSkills, ISaved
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

    /// <summary>Beside the change of its difficulty a bowl that was taken along to an event has the difficulty that it had then.</summary>
    private const int KEPT = 1;

    public static readonly string[] PARAM_LIST = ["コク", "香り", "ボリューム", "カリスマ"];

    /// <summary>Sales of the past are kept for a year.</summary>
    private const int MONTHS = 12;

    /// <summary>So many names are tried for one that differs from all others.</summary>
    private const int NAMES = 12;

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

    /// <summary>What items changed, by the constants ITEM_PARAM_*: {change, <see cref="KEPT"/>}.</summary>
    public int[][] itemParam_ = [.. Enumerable.Range(0, ITEM_PARAM_END).Select(_ => new int[2])];

    /// <summary>How many were sold, ever and in the season.</summary>
    public int buyCount_, seasonCount_;

    /// <summary>The shop that has it on its menu, or null, and the one that had it last, whose sales it counts.</summary>
    public StoreInfo? parent_, lastShop_;

    /// <summary>Bowls, takings and costs of this month and, by month, of the year.</summary>
    public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;
    public int[] oldMonthlyBuyCount_ = new int[MONTHS], oldMonthlySalePrice_ = new int[MONTHS], oldMonthlyCostPrice_ = new int[MONTHS];

    /// <summary>The difficulty while a shop checks its cooks; -1 otherwise.</summary>
    public int difficultTmp_ = -1;

    private static AppData apdat_ => AppData.GetInstance();

    /// <summary>An empty one, which a bowl is loaded into.</summary>
    public RamenRecipe() : this(null, null)
    {
    }

    /// <summary>Only what a bowl is loaded into has neither noodles nor soup.</summary>
    public RamenRecipe(NoodlesRecipe? noodles, SoupRecipe? soup)
    {
        (noodles_, soup_) = (noodles!, soup!);
        soup?.parent_ = this;
    }

    /// <summary>A copy that belongs to no shop.</summary>
    public RamenRecipe GetCopy()
    {
        using var stream = new ByteArrayOutputStream();
        Save(stream);
        var copy = new RamenRecipe();
        using var source = new ByteArrayInputStream(stream.ToByteArray());
        copy.Load(source, null);
        return copy;
    }

    /// <summary>Gives it a name that fits its strong sides, and that no other bowl has with its words the other way round.</summary>
    public void DecideName()
    {
        for (int tries = 0; tries < NAMES && (tries == 0 || HasTwin()); tries++)
        {
            name_ = DrawName();
        }
    }

    private bool HasTwin()
    {
        string letters = Letters(name_);
        // Before a game has begun there are no others.
        return apdat_.player_?.GetAllRecipe().Any(other => other != this && Letters(other.name_) == letters) == true;

        static string Letters(string name) => string.Concat(name.ToLowerInvariant().Order());
    }

    private string DrawName()
    {
        var words = new List<string>();
        int[] strongest = [.. Enumerable.Range(0, param_.Length).OrderByDescending(i => param_[i])];
        var sides = strongest.Select((param, place) => (Param: param, Weight: Math.Max(60 - 15 * place, 15))).ToList();
        for (var taken = 0; taken < 2;)
        {
            var side = sides[Lib.Random(sides.Count)];
            if (!Lib.Chance(side.Weight))
            {
                continue;
            }
            if (apdat_.ramenNameList_.At(side.Param)?.names_[_getParamRank(false, param_[side.Param])] is { Length: > 0 } choice)
            {
                words.Add(MyFormBase.LT(choice[Lib.Random(choice.Length)]));
            }
            sides.Remove(side);
            taken++;
        }
        // One says "評判の小盛り", and not the other way round.
        return NameWith([.. words.OrderBy(static word => !word.EndsWith('の'))]);
    }

    /// <summary>A name that ends with what kind of dish it is.</summary>
    public string NameWith(params string[] words) => Naming.Join([.. words, MyFormBase.LT(soup_.GetFeatureName()), MyFormBase.LT(Bowl.TYPE_LIST[mainType_])]);

    /// <summary>The bowls of its shop, or of the head shop, by kind of dish.</summary>
    public Bowl[] GetBowl() => Shop.GetBowl();

    public void AddMonthlyReport()
    {
        monthlyBuyCount_++;
        monthlySalePrice_ += GetSalePrice();
        monthlyCostPrice_ += GetCostPrice();
        foreach (var topping in topping_)
        {
            topping.GetMaterial().AddMonthlyReport(this);
        }
    }

    /// <summary>Files the month away. One that there isn't forgets the whole year.</summary>
    public void ResetMonthlyReport(int month)
    {
        Months.Close(month, oldMonthlyBuyCount_, ref monthlyBuyCount_);
        Months.Close(month, oldMonthlySalePrice_, ref monthlySalePrice_);
        Months.Close(month, oldMonthlyCostPrice_, ref monthlyCostPrice_);
    }

    public void UpdateNewRecord()
    {
        var best = apdat_.player_.newRecordParam_[Player.NEW_RECORD_RAMEN];
        for (var i = 0; i < param_.Length; i++)
        {
            best[i] = Math.Max(best[i], GetParam(i, false));
        }
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Load(ism, null);

    public void Load(InputStream ism, StoreInfo? store)
    {
        parent_ = lastShop_ = store;
        Transfer(new(ism));
        soup_.parent_ = this;
        ToppingSort();
        UpdateToppingComboEffect();
    }

    private void Transfer(SaveStream save)
    {
        save.Value(ref name_);
        save.Value(ref mainType_);
        mainType_ = Math.Clamp(mainType_, MAIN_TYPE_RAMEN, MAIN_TYPE_HIYASHI);
        save.Ints(ref param_, PARAM_LIST.Length);
        save.Record(ref noodles_);
        save.Record(ref soup_);
        save.List(ref topping_);
        save.Value(ref skillID_);
        save.Value(ref buyCount_);
        save.Value(ref monthlyBuyCount_);
        save.Value(ref monthlySalePrice_);
        save.Value(ref monthlyCostPrice_);
        save.Rows(ref toppingSkill_, apdat_.ramenSkillList_);
        save.Ints(ref finishEffect_, FinishSkill.TYPE_END);
        save.IntTable(ref itemParam_, ITEM_PARAM_END, 2);
        save.Ints(ref oldMonthlyBuyCount_, MONTHS);
        save.Ints(ref oldMonthlySalePrice_, MONTHS);
        save.Ints(ref oldMonthlyCostPrice_, MONTHS);
        if (save.Loading)
        {
            topping_ = [.. topping_.Where(topping => apdat_.toppingList_.Has(topping.id_))];
        }
    }
}
