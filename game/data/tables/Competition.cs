namespace data;

/// <summary>What rallies and festivals have in common: somebody tells the player of it, a panel of guests comes, and the winner gets the prize that was drawn.</summary>
public abstract class Competition : MarkedData
{
    public const int PRIZE_MONEY = 0;
    public const int PRIZE_POINT = 1;
    public const int PRIZE_MEDAL = 2;
    public const int PRIZE_ITEM = 3;

    public string name_ = "", explain_ = "";

    /// <summary>0: can be won only once.</summary>
    public sbyte oneLimit_;

    /// <summary>{one of the constants PRIZE_*, amount or row, count}; goods for the shops are listed from the second on.</summary>
    public int[][] prize_ = [];

    /// <summary>Where the guests come from.</summary>
    public int guestRegion_, guestPrefecture_, guestSpecial_;
    public int[] guestFree_ = [];

    public sbyte find_ = 1;
    public int winNum_;

    /// <summary>What was drawn for the next time.</summary>
    public int prizeIndex_;
    public int[][] guest_ = [];

    public bool IsFind() => find_ == 0;

    public bool IsWin() => winNum_ > 0;

    public bool IsListUp() => IsFind() && !(oneLimit_ == 0 && IsWin());

    public void Find()
    {
        find_ = 0;
        Shuffle();
    }

    /// <summary>Draws who and what is there the next time.</summary>
    public virtual void Shuffle()
    {
        prizeIndex_ = Lib.Random(prize_.Length);
        guest_ = GuestPanel.Draw(guestSpecial_, guestRegion_, guestPrefecture_, guestFree_);
    }

    public override void NewGame()
    {
        (find_, new_) = (1, 0);
        winNum_ = prizeIndex_ = 0;
        guest_ = [[0, 0]];
    }

    public override void Load(InputStream ism)
    {
        base.Load(ism);
        prizeIndex_ = Lib.CheckLength(prize_, prizeIndex_) ? prizeIndex_ : 0;
        guest_ = GuestPanel.Known(guest_, guestSpecial_);
    }

    /// <summary>The drawn prize as a reward, if it is one.</summary>
    protected int[]? GetReward()
    {
        int[] prize = prize_[prizeIndex_];
        int value = prize[1], count = prize.Length > 2 ? Math.Max(prize[2], 1) : 1;
        return prize[0] switch
        {
            PRIZE_MONEY => Get.Money(value),
            PRIZE_POINT => Get.PointsOrVouchers(value),
            PRIZE_MEDAL => Get.Medal(value, PlayerBase.MEDAL_ADD_GAME),
            PRIZE_ITEM => Get.Item(value, count),
            var kind => GetReward(kind, value, count),
        };
    }

    /// <summary>What only competitions of this sort give.</summary>
    protected abstract int[]? GetReward(int kind, int value, int count);

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(ref winNum_);
        save.Value(ref prizeIndex_);
        save.IntTable(ref guest_);
    }
}
