namespace data;

/// <summary>Kitchen equipment: stoves, noodle boilers, worktops, machines for food and drinks, and devices with effects.</summary>
public partial class StoreEquip : BaseDataExt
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
    public static StoreEquip sideFoodModel_, sideDrinkModel_;

    public string name_;
    public int type_;

    /// <summary>For devices: the kind of effect and its amount.</summary>
    public int exType_, exEffect_;

    /// <summary>The clerk's animation at the device, for both facings.</summary>
    public int exClerkSeb_, exClerkTurnSeb_;

    public int[] exBalloon_;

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
    public string explain_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y)
    {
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

    public string GetExplain() => throw null;

    public void Draw(Graphics g, int x, int y, int dir) => throw null;

    public void SaveTakeData(OutputStream os, int addNum) => StreamUtil.WriteInt(os, GetNum() + addNum);
}
