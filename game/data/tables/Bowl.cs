namespace data;

/// <summary>A bowl to serve a kind of dish in.</summary>
public partial class Bowl : MarkedData
{
    public const int TYPE_RAMEN = 0;
    public const int TYPE_OIL = 1;
    public const int TYPE_TUKE = 2;
    public const int TYPE_HIYASHI = 3;
    public const int TYPE_ALL = 4;

    public const int HIYASHI_COOK_TIME = 152;

    public static readonly string[] TYPE_LIST = ["ラーメン", "油そば", "つけ麺", "冷やし中華"];

    /// <summary>Where toppings may stand in each kind of dish; files of the bowls' archive.</summary>
    public static readonly string[] TOPPING_AREA_FILE = ["set_area.bin", "oil_hit_area.bin", "tuke_hit_area.bin", "hiyashi_hit_area.bin"];

    public string name_ = "";

    /// <summary>0: owned from the start.</summary>
    public sbyte firstGet_;

    public int type_;

    /// <summary>The bowl, the second bowl of dipping noodles, and the small one that clerks carry, or -1.</summary>
    public int imgID_, imgSubID_, miniImgID_;

    /// <summary>The parameter that it raises.</summary>
    public int effect_;

    public string explain_ = "";

    public sbyte find_ = 1;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        firstGet_ = sa.GetByte();
        type_ = sa.GetInt();
        imgID_ = sa.GetInt();
        imgSubID_ = sa.GetInt();
        miniImgID_ = sa.GetInt();
        effect_ = sa.GetInt();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        find_ = (sbyte)(firstGet_ == 0 ? 0 : 1);
        new_ = (sbyte)(firstGet_ == 0 ? 1 : 0);
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
    }
}
