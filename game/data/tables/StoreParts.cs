namespace data;

/// <summary>A part of a shop's interior: a floor, a wall, the entrance, the counter, a table and so on.</summary>
public partial class StoreParts : MarkedData
{
    public const int TYPE_CHAIR_NORMAL = -3;
    public const int TYPE_CHAIR_BACKREST = -2;
    public const int TYPE_CHAIR_SOFA = -1;
    public const int TYPE_WAIT_FLOOR = 0;
    public const int TYPE_KITCHEN_FLOOR = 1;
    public const int TYPE_KITCHEN_WALL = 2;
    public const int TYPE_TICKET = 3;
    public const int TYPE_FLOOR = 4;
    public const int TYPE_WALL = 5;
    public const int TYPE_ENTRANCE = 6;
    public const int TYPE_COUNTER = 7;
    public const int TYPE_TABLE = 8;
    public const int TYPE_TABLE_BIG = 9;

    /// <summary>The frames of walls around the corner at the back: with what stands there, and empty.</summary>
    public const int CORNER = 4, CORNER_EMPTY = 8;

    /// <summary>The pictures in the animations that a part puts its own in place of; the second is a seat.</summary>
    public const int TEX_PART = 0, TEX_SEAT = 1;

    public const int EFFECT_TYPE_REGULAR = 0;
    public const int EFFECT_TYPE_EAT_SPEED = 1;
    public const int EFFECT_TYPE_SATIETY = 2;
    public const int EFFECT_TYPE_POPULAR = 3;
    public const int EFFECT_TYPE_CHARRISMA = 4;
    public const int EFFECT_TYPE_GRADING = 5;
    public const int EFFECT_TYPE_ALL = 6;

    /// <summary>The row of the waiting floor.</summary>
    public static int WAIT_FLOOR_INDEX = -1;

    public string name_ = "";
    public int type_;

    /// <summary>The pictures that take the place of the animations' pictures 0 and 1; the second is the seat.</summary>
    public int imgID_, chairImgID_;

    public sbyte firstGet_;
    public int effectType_, effectValue_;
    public int price_;

    public sbyte find_;

    public bool IsTable() => type_ is TYPE_COUNTER or TYPE_TABLE or TYPE_TABLE_BIG;

    public bool IsFreeBuild() => IsFreeBuild(type_);

    public bool IsChangeType() => type_ is >= TYPE_FLOOR and <= TYPE_TABLE_BIG;

    public int GetWidth() => 1;

    public int GetHeight() => type_ == TYPE_TABLE_BIG ? 2 : 1;

    public int GetSeb() => GetSeb(type_);

    public string GetEffectText() => effectType_ switch
    {
        EFFECT_TYPE_REGULAR => "常連UP",
        EFFECT_TYPE_EAT_SPEED => "食事UP",
        EFFECT_TYPE_SATIETY => "満腹UP",
        EFFECT_TYPE_POPULAR => "人気UP",
        EFFECT_TYPE_CHARRISMA => "カリスマUP",
        EFFECT_TYPE_GRADING => "採点UP",
        _ => "",
    };

    /// <summary>The same with how much of it there is. Regulars and scores are counted in points, the rest in percent.</summary>
    public string GetEffectFigure() => GetEffectText() is { Length: > 0 } effect
        ? $"{MyFormBase.LT(effect)} +{effectValue_}{(effectType_ is EFFECT_TYPE_REGULAR or EFFECT_TYPE_GRADING ? "" : "%")}"
        : "";

    public string GetEffectExplain() => effectType_ switch
    {
        EFFECT_TYPE_REGULAR => Language.LT("<po=m>常連になりやすくなり<br>プレゼントを獲得しやすくなる", effectValue_),
        EFFECT_TYPE_EAT_SPEED => Language.LT("<po=m>食べる早さがUPし<br>お店の回転が早くなる", effectValue_),
        EFFECT_TYPE_SATIETY => Language.LT("<po=m>お客さんが満腹になりやすくなり<br><0>が獲得しやすくなる", Naming.Within(MyFormBase.LT(apdat_.player_.GetPointName(0)))),
        EFFECT_TYPE_POPULAR => Language.LT("<po=m>店舗の人気が<0>%UPし<br>来店率がUPする", effectValue_),
        EFFECT_TYPE_CHARRISMA => Language.LT("<po=m>店舗のカリスマが<0>%UPし<br>通りがかりの人も入りやすくなる", effectValue_),
        EFFECT_TYPE_GRADING => Language.LT("<po=m>お客さんの食後の採点が<br>なんと+<0>点!!", effectValue_),
        _ => "",
    };

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        imgID_ = sa.GetInt();
        chairImgID_ = sa.GetInt();
        firstGet_ = sa.GetByte();
        effectType_ = sa.GetInt();
        effectValue_ = sa.GetInt();
        price_ = sa.GetInt();
        if (type_ == TYPE_WAIT_FLOOR)
        {
            WAIT_FLOOR_INDEX = id_;
        }
    }

    public override void NewGame()
    {
        bool owned = firstGet_ == 0;
        find_ = (sbyte)(owned ? 0 : 1);
        new_ = (sbyte)(owned || !IsChangeType() ? 1 : 0);
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
    }

    public static bool IsFreeBuild(int type) => type is TYPE_TABLE or TYPE_TABLE_BIG;

    public static bool IsChair(int type) => type is TYPE_CHAIR_NORMAL or TYPE_CHAIR_BACKREST or TYPE_CHAIR_SOFA;
}
