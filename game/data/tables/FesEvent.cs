namespace data;

/// <summary>A kind of boost that festivals can put on their time table. It grows with use, and what it has learnt stays.</summary>
public partial class FesEvent : BaseData
{
    public const int TYPE_NORMAL = 0;
    public const int TYPE_SOY_SAUCE = 1;
    public const int TYPE_MISO = 2;
    public const int TYPE_PORK = 3;
    public const int TYPE_SALT = 4;
    public const int TYPE_RAMEN = 5;
    public const int TYPE_OIL = 6;
    public const int TYPE_TUKE = 7;
    public const int TYPE_HIYASHI = 8;
    public const int TYPE_FRENZY = 9;
    public const int TYPE_ATTRACT_CUSTOMERS = 10;
    public const int TYPE_VISITOR = 11;

    /// <summary>Name and explanation of each type.</summary>
    public static readonly string[][] TYPE_LIST =
    [
        ["通常", "効果なしの時間"],
        ["醤油<0>倍", "醤油味の得点が<0>倍"],
        ["味噌<0>倍", "味噌味の得点が<0>倍"],
        ["豚骨<0>倍", "豚骨味の得点が<0>倍"],
        ["塩<0>倍", "塩味の得点が<0>倍"],
        ["ラーメン<0>倍", "ラーメンの得点が<0>倍"],
        ["油そば<0>倍", "油そばの得点が<0>倍"],
        ["つけ麺<0>倍", "つけ麺の得点が<0>倍"],
        ["冷やし<0>倍", "冷やし中華の得点が<0>倍"],
        ["熱狂<0>倍", "熱狂ゲージがアップしやすくなる"],
        ["集客<0>倍", "会場のお客さんの数アップ"],
        ["来客<0>倍", "来店確率アップ"],
    ];

    public int type_;

    /// <summary>For each level: the experience it takes, the effect in tenths, its seconds and its stamina.</summary>
    public int[] expList_ = [], mulList_ = [], effectList_ = [], costList_ = [];

    public int lv_ = 1;
    public long exp_;

    /// <summary>The "new" marks of the levels.</summary>
    public sbyte[] news_ = [], newDelete_ = [];

    public int GetLv()
    {
        int lv = 1;
        while (lv < expList_.Length - 1 && exp_ >= expList_[lv])
        {
            lv++;
        }
        return Math.Min(lv, expList_.Length - 1);
    }

    public Data GetData(int lv) => new(id_, lv, type_, mulList_[lv], effectList_[lv], costList_[lv]);

    /// <summary>The levels that are learnt, and the one after next once it has begun to grow; the best one stays until it is learnt.</summary>
    public Vector<Data> GetDataList()
    {
        var list = new Vector<Data>();
        list.Add(GetData(0));
        for (int lv = 1; lv < expList_.Length; lv++)
        {
            if (GetData(lv - 1).GetNextLvExpRatio() > 99)
            {
                list.Add(GetData(lv));
            }
        }
        int next = Math.Min(list.Size() + 1, expList_.Length - 1);
        if (next >= list.Size() && GetData(next).GetNextLvExpRatio() > 0)
        {
            list.Add(GetData(next));
        }
        return list;
    }

    public int GetTab() => GetTab(type_);

    /// <summary>Where a type stands in the menu: 0 tastes, 1 dishes, 2 the rest.</summary>
    public static int GetTab(int type) => type switch
    {
        >= TYPE_RAMEN and <= TYPE_HIYASHI => 1,
        >= TYPE_FRENZY and <= TYPE_VISITOR => 2,
        _ => 0,
    };

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        type_ = sa.GetInt();
        expList_ = sa.GetIntArray();
        mulList_ = sa.GetIntArray();
        effectList_ = sa.GetIntArray();
        costList_ = sa.GetIntArray();
    }

    public override void NewGame()
    {
        (lv_, exp_) = (1, 0);
        news_ = new sbyte[expList_.Length];
        newDelete_ = [.. Enumerable.Repeat(Lib.NO, expList_.Length)];
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref lv_);
        save.Value(ref exp_);
        save.Fixed(news_);
    }
}
