namespace data;

/// <summary>A yearly contest of the player's clerks, shops or guests, against ever larger fields.</summary>
public partial class Contest : BaseData
{
    public const int KIND_CLERKS = 0, KIND_SHOPS = 1, KIND_GUESTS = 2;

    public static readonly string[] TYPE_LIST = ["店員", "店舗", "お客"];
    public static readonly string[] LEVEL_LIST = ["地方", "全国", "世界", "銀河", "ザンボ", "ポルカン", "ネブロ", "ミルネ"];

    public string explain_ = "";

    /// <summary>Its levels.</summary>
    public Block[] block_ = [];

    /// <summary>Saves have room for it; the current level follows from what was won.</summary>
    private int blockIndex_;

    /// <summary>
    /// The level that is open now, null when all are won. The last one opens only when each contest has come to its last.
    /// </summary>
    public Block? GetBlock()
    {
        var open = Array.Find(block_, block => block.clear_ == 1);
        return open != null && AwaitsOthers(open) ? null : open;
    }

    /// <summary>A level can't be entered before the other contests have come to their last one, too.</summary>
    public bool AwaitsOthers(Block level) => level == block_[^1] && Array.Exists(apdat_.contestList_, contest => contest != this && !contest.IsLastOpen());

    public bool IsLastOpen() => block_.Count(block => block.clear_ != 0) <= 1;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        explain_ = sa.GetString();
        sa.GetInt();
        string[] levels = sa.GetSplit("|");
        block_ = new Block[levels.Length];
        for (int level = 0; level < levels.Length; level++)
        {
            block_[level] = new(this, level, new(levels[level], "&"));
        }
    }

    public override void NewGame()
    {
        blockIndex_ = 0;
        Array.ForEach(block_, block => block.NewGame());
    }

    protected override void Transfer(SaveStream save)
    {
        int count = block_.Length;
        save.Value(ref blockIndex_);
        save.Value(ref count);
        foreach (var block in block_.Take(count))
        {
            block.Transfer(save);
        }
    }
}
