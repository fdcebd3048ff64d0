namespace game;

/// <summary>The soup of a bowl: boiled from ingredients, or bought ready-made.</summary>
public partial class SoupRecipe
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

    /// <summary>The tastes of which the strongest makes the kind of soup.</summary>
    public static readonly int[] MAIN_PARAM_TYPES = [PARAM_SOY_SAUCE, PARAM_MISO, PARAM_PORK, PARAM_SALT];

    /// <summary>Per taste the name of the kind of soup, and a word before it.</summary>
    public static readonly string[][] PARAM_NAMES =
    [
        ["醤油", ""], ["味噌", ""], ["豚骨", ""], ["塩", ""], ["魚介", "海の"], ["旨味", "深い"], ["香る", "芳醇"], ["濃厚", "特濃"],
    ];

    public static readonly string[] PARAM_BASE_NAMES = ["醤油", "味噌", "豚骨", "塩", "魚介", "旨味", "香り", "濃さ"];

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
    public object parent_;

    /// <summary>Notes of lists: per slot 0 lacking, 1 in stock, 2 empty; the pairings; how well it suits the noodles in hand.</summary>
    public int[] workAry_;
    public int workComboInt_, compatiTmp_;

    public SoupRecipe() : this(8)
    {
    }

    public SoupRecipe(int materialNum) => throw null;

    public SoupRecipe GetCopy() => throw null;

    public int GetParam(int type) => GetParam(type, true);

    public int GetParam(int type, bool enemy) => throw null;

    public void AddParam(int type, int add) => throw null;

    public int GetRivalEffectParam(int type) => throw null;

    public bool IsRivalEffectParam(int type) => GetRivalEffectParam(type) > 0;

    public int GetParamRank(int type) => GetParamRank(type, true);

    public int GetParamRank(int type, bool enemy) => throw null;

    public int GetParamRankAve() => throw null;

    public int GetTotalParam() => throw null;

    public int GetScore() => GetTotalParam();

    /// <summary>The kind of soup: its strongest taste among the first four.</summary>
    public int GetFeatureIndex() => throw null;

    public string GetFeatureName() => PARAM_NAMES[GetFeatureIndex()][0];

    public InstantSoup GetModel() => throw null;

    public bool IsOriginal() => GetModel() == null;

    public int GetSalePrice() => throw null;

    public int GetCostPrice() => throw null;

    public int GetStamina() => throw null;

    public string GetName() => throw null;

    public void AddColor(SoupMaterial sm) => throw null;

    public int AvailableMaterialNum() => throw null;

    public int GetNotEnoughMaterial() => throw null;

    public bool IsCreate() => GetNotEnoughMaterial() == -1;

    public void UpdateNewRecord() => throw null;

    public void Save(OutputStream os) => throw null;

    public void Load(InputStream ism, object recipe) => throw null;
}
