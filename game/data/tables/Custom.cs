namespace data;

/// <summary>An improvement that the whole chain buys step by step; every ten steps may have to be unlocked.</summary>
public partial class Custom : BaseData
{
    public const int TYPE_QUALITY_UP = 0;
    public const int TYPE_DIFFICULT_DOWN = 1;
    public const int TYPE_PRICE_UP = 2;
    public const int TYPE_COST_DOWN = 3;

    public const int COST_TYPE_MONEY = 0;
    public const int COST_TYPE_POINT = 1;

    public const int LOCK_RANK = 0;
    public const int LOCK_MEDAL = 1;
    public const int LOCK_MONEY = 2;

    public const int LIMIT_NUM = 50;

    /// <summary>How many steps a lock stands before.</summary>
    private const int LOCK_STEPS = 10;

    public string name_ = "";

    /// <summary>What one step adds.</summary>
    public int upPoint_;

    public int costType_;

    /// <summary>The terms of each ten steps.</summary>
    public Lock[] lock_ = [];

    public int exeNum_;

    /// <summary>0 for ten steps that are open.</summary>
    public sbyte[] open_ = [];

    public int GetUpPoint() => upPoint_ * exeNum_;

    public bool IsLvMax() => exeNum_ >= LIMIT_NUM;

    public bool IsOpen() => !Lib.CheckLength(open_, exeNum_ / LOCK_STEPS) || open_[exeNum_ / LOCK_STEPS] == 0;

    public void UnLock()
    {
        if (Lib.CheckLength(open_, exeNum_ / LOCK_STEPS))
        {
            open_[exeNum_ / LOCK_STEPS] = 0;
        }
    }

    /// <summary>The terms of the next step; null when there is none.</summary>
    public Lock? GetLockTerm() => Lib.CheckLength(lock_, exeNum_ / LOCK_STEPS) ? lock_[exeNum_ / LOCK_STEPS] : null;

    /// <summary>What must be met before the next ten steps, as in <see cref="Lock"/>.</summary>
    public int[][] Terms => GetLockTerm()?.script_ ?? [];

    public int GetCost() => GetLockTerm() is { } term ? term.first_ + term.add_ * (exeNum_ % LOCK_STEPS) : 0;

    public string GetExplain() => id_ switch
    {
        TYPE_QUALITY_UP => "材料・トッピングの全パラメータアップ",
        TYPE_DIFFICULT_DOWN => "ラーメンの難易度が下がります",
        TYPE_PRICE_UP => "お客さんが払えるうちは、高く売れます",
        TYPE_COST_DOWN => "材料費を下げます",
        _ => "",
    };

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        upPoint_ = sa.GetInt();
        costType_ = sa.GetInt();
        lock_ = new Lock[LIMIT_NUM / LOCK_STEPS];
        for (int i = 0; i < lock_.Length; i++)
        {
            int[][] script = sa.GetDoubleArray();
            string[] cost = sa.GetSplit(",");
            lock_[i] = new Lock { script_ = script, first_ = JInteger.ParseInt(cost[0]), add_ = JInteger.ParseInt(cost[1]) };
        }
    }

    public override void NewGame()
    {
        exeNum_ = 0;
        open_ = Array.ConvertAll(lock_, term => (sbyte)(term.script_ is { Length: > 0 } ? 1 : 0));
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref exeNum_);
        save.Bytes(ref open_);
    }

    /// <summary>What unlocks ten steps, as rows {kind, value}, and what they cost: the first, and what each next one adds.</summary>
    public class Lock
    {
        public int[][] script_ = [];
        public int first_, add_;
    }
}
