namespace data;

/// <summary>Kitchen equipment: stoves, noodle boilers, worktops, machines for food and drinks, and devices with effects.</summary>
public class StoreEquip : BaseDataExt
{
    public const int TYPE_STOVE = 0;
    public const int TYPE_BOIL = 1;
    public const int TYPE_WORKTOP = 2;
    public const int TYPE_FOOD = 3;
    public const int TYPE_DRINK = 4;
    public const int TYPE_OTHER = 5;
    public const int TYPE_ALL = 6;

    public const int O_TYPE_WALK_UP = 0;
    public const int O_TYPE_BREAK = 1;
    public const int O_TYPE_FINISH_UP = 2;
    public const int O_TYPE_AURA = 3;
    public const int O_TYPE_WEAKNESS_DOWN = 4;
    public const int O_TYPE_SERVICE_UP = 5;
    public const int O_TYPE_GUEST_POINT_UP = 6;
    public const int O_TYPE_LINE_POPULAR_UP = 7;
    public const int O_TYPE_COOK_UP = 8;
    public const int O_TYPE_ALL_UP = 9;
    public const int O_TYPE_RIVAL_GUARD = 10;

    public static readonly string[] TYPE_LIST = ["コンロ", "ゆで麺機", "調理台", "食べ物", "飲み物", "その他"];

    /// <summary>The last machines of their kinds in the table.</summary>
    public static StoreEquip sideFoodModel_ = null!, sideDrinkModel_ = null!;

    public string name_ = "";
    public int type_;

    /// <summary>For devices: the kind of effect and its amount.</summary>
    public int exType_, exEffect_;

    /// <summary>The clerk's animation at the device, for both facings.</summary>
    public int exClerkSeb_, exClerkTurnSeb_;

    public int[] exBalloon_ = [];

    /// <summary>0: it runs only after a clerk has switched it on.</summary>
    public sbyte exSwitch_;

    public int exFrame_;

    /// <summary>The animation facing direction 2, and the one for the others.</summary>
    public int seb_, turnSeb_;

    public int price_;
    public sbyte firstFind_;

    public int stoveNum_, stoveSoupStock_, stoveRecoveryTime_;
    public int boilNum_, boilTime_;
    public int workTopNum_;
    public string explain_ = "";

    public override string GetName() => name_;

    public override void DrawIcon(Graphics g, float x, float y)
    {
    }

    /// <summary>Where there is no room for its tall pots, it is drawn smaller.</summary>
    public override void DrawCenter(Graphics g, int x, int y, int w, int h)
    {
        var picture = apdat_.resStoreEquip_.seb[seb_].GetBRect();
        float scale = w > 0 && h > 0 ? Math.Min((float)w / picture.Width, (float)h / picture.Height) : 1;
        ChipModel.DrawCentered(g, apdat_.resStoreEquip_, x, y, w, h, seb_, scale);
    }

    public bool IsRequiredType() => type_ is TYPE_STOVE or TYPE_BOIL or TYPE_WORKTOP;

    /// <summary>How many pots, baskets or places it has.</summary>
    public int GetObjectNum() => type_ switch
    {
        TYPE_STOVE => stoveNum_,
        TYPE_BOIL => boilNum_,
        TYPE_WORKTOP => workTopNum_,
        _ => 0,
    };

    /// <summary>Whether each one that is set up comes out of the player's stock.</summary>
    public bool IsNumLimit() => type_ is not (TYPE_FOOD or TYPE_DRINK) && price_ > 0;

    public string GetExplain() => type_ == TYPE_OTHER ? Language.LT(explain_, exEffect_) : explain_;

    /// <summary>The explanation, and below it how much what a kitchen can't do without gets done.</summary>
    public string Describe()
    {
        string? figures = type_ switch
        {
            TYPE_STOVE => MyFormBase.LT("鍋 <0>つ・スープ <1>杯ずつ", $"{stoveNum_}\t{stoveSoupStock_}"),
            TYPE_BOIL => MyFormBase.LT("かご <0>つ・ゆで時間 <1>", $"{boilNum_}\t{boilTime_}"),
            TYPE_WORKTOP => MyFormBase.LT("一度に <0>杯", workTopNum_),
            _ => null,
        };
        return figures == null ? GetExplain() : $"{MyFormBase.LT(explain_)}<br>{figures}";
    }

    public void Draw(Graphics g, int x, int y, int dir)
    {
        int seb = dir == 2 ? seb_ : turnSeb_;
        int shift = apdat_.resStoreEquip_.seb[seb].IsFlipHorizontal() ? ChipModel.FLIP_OFFSET : 0;
        apdat_.resStoreEquip_.DrawSeb(g, x + shift, y, seb, 0);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        exType_ = sa.GetInt();
        exEffect_ = sa.GetInt();
        exClerkSeb_ = sa.GetInt();
        exClerkTurnSeb_ = sa.GetInt();
        exBalloon_ = sa.GetIntArray();
        exSwitch_ = sa.GetByte();
        exFrame_ = sa.GetInt();
        seb_ = sa.GetInt();
        turnSeb_ = sa.GetInt();
        price_ = sa.GetInt();
        firstFind_ = sa.GetByte();
        stoveNum_ = sa.GetInt();
        stoveSoupStock_ = sa.GetInt();
        stoveRecoveryTime_ = sa.GetInt();
        boilNum_ = sa.GetInt();
        boilTime_ = sa.GetInt();
        workTopNum_ = sa.GetInt();
        explain_ = sa.GetString();
        sideFoodModel_ = type_ == TYPE_FOOD ? this : sideFoodModel_;
        sideDrinkModel_ = type_ == TYPE_DRINK ? this : sideDrinkModel_;
    }

    public override void NewGame()
    {
        base.NewGame();
        if (firstFind_ == 0)
        {
            new_ = 1;
            Add(1);
        }
    }

    /// <param name="addNum">How many stand in the player's shops.</param>
    public void SaveTakeData(OutputStream os, int addNum) => StreamUtil.WriteInt(os, GetNum() + addNum);

    public override void LoadTakeData(InputStream ism) => Add(Math.Min(StreamUtil.ReadInt(ism), 4));
}
