namespace game;

/// <summary>The soup of a bowl: boiled from ingredients, or bought ready-made.</summary>
public partial class SoupRecipe : ISaved
{
    public const int PARAM_SOY_SAUCE = 0;
    public const int PARAM_MISO = 1;
    public const int PARAM_PORK = 2;
    public const int PARAM_SALT = 3;
    public const int PARAM_SEA_FOOD = 4;
    public const int PARAM_TASTE = 5;
    public const int PARAM_SMELL = 6;
    public const int PARAM_DARK = 7;
    public const int PARAM_END = 8;

    public const int COLOR_NONE = 0;
    public const int COLOR_RED = 1;
    public const int COLOR_BROWN = 2;
    public const int COLOR_WHITE = 3;
    public const int COLOR_END = 4;

    private const int PARAM_MAX = 9999;

    /// <summary>How much an ingredient colours the soup, in percent.</summary>
    private static readonly int[] COLOR_RATIO = [0, 5, 15, 40];

    /// <summary>The tastes of which the strongest makes the kind of soup.</summary>
    public static readonly int[] MAIN_PARAM_TYPES = [PARAM_SOY_SAUCE, PARAM_MISO, PARAM_PORK, PARAM_SALT];

    /// <summary>Per taste the name of the kind of soup, and a word before it.</summary>
    public static readonly string[][] PARAM_NAMES =
    [
        ["醤油", ""], ["味噌", ""], ["豚骨", ""], ["塩", ""], ["魚介", "海の"], ["旨味", "深い"], ["香る", "芳醇"], ["濃厚", "特濃"],
    ];

    public static readonly string[] PARAM_BASE_NAMES = ["醤油", "味噌", "豚骨", "塩", "魚介", "旨味", "香り", "コク"];

    /// <summary>The highest value of each rank.</summary>
    public static readonly int[] PARAM_RANK = [50, 80, 120, 200, 240, 350, 650, 800, 1500];

    /// <summary>The tastes, the ingredient in each slot of the pot or -1, and the colours in percent.</summary>
    public int[] param_, materials_, color_;

    /// <summary>The ready-made product; -1 for a soup of the player's own.</summary>
    public int modelID_ = -1;

    /// <summary>Empty until someone asks for it.</summary>
    public string name_ = "";

    /// <summary>0 while it carries the "new" mark; the second is 0 when the mark goes as the screen closes.</summary>
    public sbyte new_, newDelete_ = 1;

    /// <summary>The bowl or the order it belongs to, whose shop suffers from rivals; null for none.</summary>
    public object? parent_;

    /// <summary>Notes of lists: per slot 0 lacking, 1 in stock, 2 empty; the pairings; how well it suits the noodles in hand.</summary>
    public int[]? workAry_;
    public int workComboInt_, compatiTmp_;

    private static AppData apdat_ => AppData.GetInstance();

    public SoupRecipe() : this(8)
    {
    }

    public SoupRecipe(int materialNum)
    {
        param_ = new int[PARAM_END];
        materials_ = new int[materialNum];
        Array.Fill(materials_, -1);
        color_ = [100, 0, 0, 0];
    }

    public SoupRecipe GetCopy() => new(0)
    {
        modelID_ = modelID_,
        name_ = name_,
        param_ = Lib.ArrayCopy(param_),
        materials_ = Lib.ArrayCopy(materials_),
        color_ = Lib.ArrayCopy(color_),
    };

    public int GetParam(int type) => GetParam(type, true);

    public int GetParam(int type, bool enemy)
    {
        var param = param_[type] = Math.Clamp(param_[type], 0, PARAM_MAX);
        return enemy ? Math.Clamp(param.Lowered(GetRivalEffectParam(type)), 0, PARAM_MAX) : param;
    }

    public void AddParam(int type, int add) => param_[type] = Math.Clamp(param_[type] + add, 0, PARAM_MAX);

    public int GetRivalEffectParam(int type)
    {
        var store = parent_ switch
        {
            RamenRecipe bowl => bowl.parent_,
            RamenTicket order => order.storeInfo_,
            _ => null,
        };
        return Rivals.GetEffect(store, type, static (menu, taste) => menu.genre_ == taste ? 1 : 0);
    }

    public bool IsRivalEffectParam(int type) => GetRivalEffectParam(type) > 0;

    public int GetParamRank(int type) => GetParamRank(type, true);

    public int GetParamRank(int type, bool enemy)
    {
        int rank = 0, param = GetParam(type, enemy);
        while (rank < PARAM_RANK.Length - 1 && PARAM_RANK[rank] < param)
        {
            rank++;
        }
        return rank;
    }

    public int GetParamRankAve()
    {
        var sum = 0;
        for (var i = 0; i < PARAM_END; i++)
        {
            sum += GetParamRank(i, true);
        }
        return sum / PARAM_RANK.Length;
    }

    public int GetTotalParam() => Lib.Sum(param_);

    public int GetScore() => GetTotalParam();

    /// <summary>The kind of soup: its strongest taste among the first four.</summary>
    public int GetFeatureIndex() => GetFeatureIndex(param_);

    public string GetFeatureName() => PARAM_NAMES[GetFeatureIndex()][0];

    public InstantSoup? GetModel() => apdat_.instantSoupList_.At(modelID_);

    public bool IsOriginal() => GetModel() == null;

    public int GetSalePrice()
    {
        var price = GetModel()?.salePrice_ ?? 0;
        foreach (var slot in Slots)
        {
            price += apdat_.soupMaterialList_.At(slot)?.GetSalePrice() ?? 0;
        }
        return price;
    }

    public int GetCostPrice()
    {
        var cost = GetModel()?.costPrice_ ?? 0;
        foreach (var slot in Slots)
        {
            cost += apdat_.soupMaterialList_.At(slot)?.GetCostPrice() ?? 0;
        }
        return cost;
    }

    public int GetStamina()
    {
        var stamina = GetModel()?.stamina_ ?? 0.001f;
        foreach (var slot in Slots)
        {
            stamina += apdat_.soupMaterialList_.At(slot)?.stamina_ ?? 0;
        }
        return (int)stamina;
    }

    public string GetName()
    {
        if (GetModel() is { } model)
        {
            return model.name_;
        }
        if (string.IsNullOrEmpty(name_))
        {
            name_ = DecideName();
        }
        return name_;
    }

    public void AddColor(SoupMaterial sm)
    {
        var step = COLOR_RATIO[sm.colorRatio_];
        for (var i = 0; i < color_.Length; i++)
        {
            color_[i] = Math.Clamp(color_[i] + (i == sm.colorType_ ? step : -step), 0, 100);
        }
    }

    public int AvailableMaterialNum() => materials_.Count(apdat_.soupMaterialList_.Has);

    public int GetNotEnoughMaterial() => workAry_ != null && Array.IndexOf(workAry_, 0) is >= 0 and var slot ? materials_[slot] : -1;

    public bool IsCreate() => GetNotEnoughMaterial() == -1;

    public void UpdateNewRecord()
    {
        if (IsOriginal())
        {
            var best = apdat_.player_.newRecordParam_[Player.NEW_RECORD_SOUP];
            for (var i = 0; i < PARAM_END; i++)
            {
                best[i] = Math.Max(best[i], GetParam(i, false));
            }
        }
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    public void Load(InputStream ism, object? recipe)
    {
        parent_ = recipe;
        Load(ism);
    }

    private void Transfer(SaveStream save)
    {
        save.Value(ref name_);
        save.Ints(ref param_, PARAM_END);
        save.Ints(ref materials_);
        save.Ints(ref color_, COLOR_END);
        save.Value(ref modelID_);
        save.Value(ref new_);
        if (save.Loading)
        {
            materials_ = Array.ConvertAll(materials_ ?? [], row => apdat_.soupMaterialList_.Has(row) ? row : -1);
        }
    }

    /// <summary>The strongest of the first half of the tastes, the first of equals.</summary>
    public static int GetFeatureIndex(int[] param)
    {
        var strongest = 0;
        for (var i = 1; i < param.Length / 2; i++)
        {
            if (param[i] > param[strongest])
            {
                strongest = i;
            }
        }
        return strongest;
    }

    /// <summary>The slots of a soup of the player's own; a ready-made one counts as a whole.</summary>
    private ReadOnlySpan<int> Slots => IsOriginal() ? materials_ : [];

    /// <summary>Names it after the ingredient that makes its kind and one other, or after any two.</summary>
    private string DecideName()
    {
        var materials = materials_.Distinct().Where(apdat_.soupMaterialList_.Has).Select(row => apdat_.soupMaterialList_[row]).ToList();
        var feature = GetFeatureIndex();
        var words = new List<string>();
        if (materials.MaxBy(material => material.GetParam(feature)) is { } best && best.GetParam(feature) > 0)
        {
            words.Add(MyFormBase.LT(best.subName_));
            materials.Remove(best);
        }
        for (var count = words.Count == 0 ? 2 : 1; count > 0 && materials.Count > 0; count--)
        {
            var other = materials[Lib.Random(materials.Count)];
            words.Add(MyFormBase.LT(other.subName_));
            materials.Remove(other);
        }
        return MyFormBase.LT("<0>スープ").Replace("<0>", Naming.Join(words));
    }
}
