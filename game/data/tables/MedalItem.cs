namespace data;

/// <summary>Something that the medal shop sells.</summary>
public class MedalItem : MarkedData
{
    public const int TYPE_CONTINUE = 0;
    public const int TYPE_POINT = 1;
    public const int TYPE_ROOM_ADD = 2;
    public const int TYPE_RIVAL = 3;
    public const int TYPE_BUY = 4;
    public const int TYPE_MONEY = 5;
    public const int TYPE_SUGOROKU_SPEED = 6;
    public const int TYPE_SUGOROKU_CONFIG = 7;
    public const int TYPE_POINT_LIMIT_UP = 8;
    public const int TYPE_OSUSUME = 9;

    public const int SCR_ITEM = 0;
    public const int SCR_NOODLES = 1;
    public const int SCR_SOUP = 2;
    public const int SCR_TOPPING = 3;
    public const int SCR_SIDE = 4;

    public string name_ = "";

    /// <summary>Its place in the list.</summary>
    public int sortID_;

    /// <summary>The grade with which it comes into the shop, or -1.</summary>
    public int grade_;

    public int price_, type_, iconU_, iconV_;

    /// <summary>How often it can be bought in a game, or -1.</summary>
    public int limitNum_;

    /// <summary>The goods it consists of: {one of the constants SCR_*, row}; and how many of each.</summary>
    public int[][] script_ = [];
    public int value_;

    public string explain_ = "";

    public int buyCount_;

    /// <summary>0 once it has been in the shop.</summary>
    public sbyte isListup_ = 1;

    public static MedalItem rankBonus_ => apdat_.medalList_[6];

    public static MedalItem? GetPointItem() => Array.FindLast(apdat_.medalList_, item => item.type_ == TYPE_POINT);

    /// <summary>Whether the shop has it now.</summary>
    public bool IsListUp()
    {
        var player = apdat_.player_;
        var waits = isListup_ == 1 && grade_ != -1 && grade_ > player.gradeRankIndex_;
        var closed = type_ switch
        {
            TYPE_CONTINUE => !player.CheckEventFlag(Player.FLAG_ENDING),
            TYPE_SUGOROKU_SPEED or TYPE_SUGOROKU_CONFIG => !player.GetRegion().sugoroku_.Any(board => board.find_ == 0),
            _ => false,
        };
        if (waits || closed || limitNum_ != -1 && buyCount_ >= limitNum_)
        {
            return false;
        }
        isListup_ = 0;
        return true;
    }

    /// <summary>Whether goods of a type are for sale. The main screen asks in every frame, so that it takes no memory.</summary>
    public static bool IsLineUp(int type)
    {
        foreach (var item in apdat_.medalList_)
        {
            if (item.type_ == type && item.IsListUp())
            {
                return true;
            }
        }
        return false;
    }

    public bool IsNew() => new_ != 1 && IsListUp();

    public int GetPrice() => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_WAIRO_SALE) ? Math.Max(price_ * 80 / 100, 1) : price_;

    public bool IsSingleItem() => type_ == TYPE_BUY && value_ == 1 && script_ is [[SCR_ITEM, _]];

    public ItemData? GetSingleItem() => IsSingleItem() ? apdat_.itemList_[script_[0][1]] : null;

    public int GetSingleItemNum() => GetSingleItem()?.GetNum() ?? 0;

    /// <summary>Puts right what a save of another version holds, once all tables are read.</summary>
    public void LoadFinal()
    {
        if (limitNum_ == -1 || buyCount_ <= limitNum_)
        {
            return;
        }
        buyCount_ = type_ == TYPE_POINT_LIMIT_UP ? 0 : limitNum_;
        if (type_ == TYPE_ROOM_ADD)
        {
            apdat_.player_.state_[Player.STATE_WAITING_ROOM].Set(limitNum_ * 5 + 5);
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        sortID_ = sa.GetInt();
        grade_ = sa.GetInt();
        price_ = sa.GetInt();
        type_ = sa.GetInt();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        limitNum_ = sa.GetInt();
        script_ = sa.GetDoubleArray();
        value_ = sa.GetInt();
        explain_ = sa.GetString();
    }

    public override void NewGame()
    {
        new_ = 0;
        buyCount_ = 0;
        isListup_ = 1;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref buyCount_);
        save.Value(ref new_);
        save.Value(ref isListup_);
    }

    public override void LoadTakeData(InputStream ism)
    {
        Load(ism);
        if (type_ is not (TYPE_ROOM_ADD or TYPE_SUGOROKU_SPEED or TYPE_SUGOROKU_CONFIG or TYPE_POINT_LIMIT_UP or TYPE_OSUSUME))
        {
            NewGame();
        }
    }
}
