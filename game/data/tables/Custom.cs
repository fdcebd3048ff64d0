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

    public string name_;

    /// <summary>What one step adds.</summary>
    public int upPoint_;

    public int costType_;

    /// <summary>The terms of each ten steps.</summary>
    public Lock[] lock_;

    public int exeNum_;

    /// <summary>0 for ten steps that are open.</summary>
    public sbyte[] open_;

    public int GetUpPoint() => upPoint_ * exeNum_;

    public bool IsLvMax() => exeNum_ >= LIMIT_NUM;

    public bool IsOpen() => throw null;

    public void UnLock() => throw null;

    public Lock GetLockTerm() => throw null;

    public int GetCost() => throw null;

    public string GetExplain() => throw null;

    public void DrawBigStar(Graphics g, int x, int y) => throw null;

    public void DrawMiniStar(Graphics g, int x, int y) => throw null;

    /// <summary>What unlocks ten steps, as rows {kind, value}, and what they cost: the first, and what each next one adds.</summary>
    public class Lock
    {
        public int[][] script_;
        public int first_, add_;
    }
}
