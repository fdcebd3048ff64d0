namespace data;

/// <summary>An upgrade that comes with the player's rank, in one or more steps.</summary>
public partial class Rank : BaseData
{
    public const int TYPE_THICK_LIMIT_UP = 0;
    public const int TYPE_THICK_LIMIT_DOWN = 1;
    public const int TYPE_SOUP_MATERIAL_UP = 2;
    public const int TYPE_TOPPING_UP = 3;
    public const int TYPE_POINT_UP = 4;
    public const int TYPE_EXTENSION = 5;
    public const int TYPE_STORE_ADD = 6;
    public const int TYPE_LINE_FLOOR = 7;
    public const int TYPE_ROAD_UPGRADE = 8;
    public const int TYPE_INVEST_UP = 9;
    public const int TYPE_STRATEGY_UP = 10;
    public const int TYPE_MOVE_ITEM_UP = 11;
    public const int TYPE_MAP_CHIP = 12;
    public const int TYPE_RAMEN_OIL = 13;
    public const int TYPE_RAMEN_TUKE = 14;
    public const int TYPE_RAMEN_HIYASHI = 15;
    public const int TYPE_RECRUIT = 16;
    public const int TYPE_MAIN_STORE_LVUP = 17;
    public const int TYPE_EVENT_MEMBER = 18;
    public const int TYPE_STAMINA_UP = 19;
    public const int TYPE_STRATEGY_CHARGE = 20;

    public string name_ = "";
    public int type_;

    /// <summary>Its place in the lists.</summary>
    public int sortID_;

    public string explain_ = "";

    /// <summary>Steps that open hidden areas: {rank, area, money, event afterwards}.</summary>
    public int[][] extension_ = [];

    /// <summary>Steps that allow kinds of shops: {rank, shop, money}.</summary>
    public int[][] store_ = [];

    /// <summary>The building it gives.</summary>
    public int mapchip_;

    /// <summary>All other steps: {rank, points, how often}.</summary>
    public int[][] level_ = [];

    public Data[] data_ = [];

    /// <summary>The row that lets strategy recover.</summary>
    public static Rank? strategyCharge_ => Array.FindLast(apdat_.rankList_, rank => rank.type_ == TYPE_STRATEGY_CHARGE);

    public bool IsGet() => data_[0].getNum_ > 0;

    public bool IsExtension() => type_ is TYPE_EXTENSION or TYPE_ROAD_UPGRADE;

    public bool IsMenuNew() => Array.Exists(data_, step => step.new_ == 0 && step.IsLineup());

    public string GetExplain() =>
        type_ == TYPE_MAP_CHIP && apdat_.chipModelList_.At(mapchip_)?.GetEffectExplain(false) is { Length: > 0 } effect ? effect : explain_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        sortID_ = sa.GetInt();
        explain_ = sa.GetString();
        extension_ = sa.GetDoubleArray();
        store_ = sa.GetDoubleArray();
        mapchip_ = sa.GetInt();
        level_ = sa.GetDoubleArray();
    }

    public override void NewGame()
    {
        data_ = new Data[IsExtension() ? 1 : type_ == TYPE_STORE_ADD ? store_.Length : level_.Length];
        for (int i = 0; i < data_.Length; i++)
        {
            data_[i] = new() { parent_ = this, line_ = i };
        }
    }

    public override void Load(InputStream ism)
    {
        NewGame();
        base.Load(ism);
        foreach (var step in data_)
        {
            step.line_ = Math.Clamp(step.line_, 0, IsExtension() ? extension_.Length : data_.Length - 1);
            PassOpenGrounds(step);
        }
    }

    /// <summary>Earlier versions forgot which grounds were bought, but the grounds themselves, which are loaded before, know it.</summary>
    private void PassOpenGrounds(Data step)
    {
        while (IsExtension() && step.line_ < extension_.Length && step.GetHideArea() is { open_: 0 })
        {
            step.line_++;
        }
    }

    protected override void Transfer(SaveStream save)
    {
        int count = data_.Length;
        save.Value(ref count);
        foreach (var step in data_.Take(count))
        {
            step.Transfer(save);
        }
    }
}
