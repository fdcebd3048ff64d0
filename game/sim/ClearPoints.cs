namespace game;

/// <summary>One thing that counts when a region is won: its name, what was measured unless that are the points, and the points for it.</summary>
public readonly record struct ClearPoint(string Title, string Text, int Points);

/// <summary>What a playthrough of a region was worth.</summary>
public sealed class ClearPoints
{
    private const int GRADE = 5000, RALLY = 1000, REGULAR = 500, LEVEL = 30, POPULARITY = 10;

    private readonly Player player_ = AppData.GetInstance().player_;

    public ClearPoints()
    {
        Rows = [.. GetRows()];
        Total = Rows.Sum(row => (long)row.Points);
        Best = Region.highScore_;
        int won = player_.GetClearRegionNum();
        Opens = [.. AppData.GetInstance().japanRegionList_.Where(region => Region.clear_ != 0 && !region.IsOpen(won) && region.IsOpen(won + 1))];
    }

    public ClearPoint[] Rows { get; }

    public long Total { get; }

    /// <summary>The best result of all playthroughs before this one.</summary>
    public long Best { get; }

    /// <summary>The regions that can be chosen from now on.</summary>
    public JapanRegion[] Opens { get; }

    public bool IsRecord => Total > Best;

    private JapanRegion Region => player_.GetRegion();

    /// <summary>The region is won for good, and the next playthrough may take over what there is now.</summary>
    public void Win()
    {
        if (IsRecord)
        {
            (Region.highScore_, Region.highScoreName_) = (Total, player_.saveName_);
        }
        Region.clear_ = 0;
        player_.EventFlagOn(Player.FLAG_ENDING);
        AppData.GetInstance().SaveNextGame();
    }

    private IEnumerable<ClearPoint> GetRows()
    {
        var hub = AppData.GetInstance();
        var shops = player_.OwnStores().ToArray();
        int rallies = hub.rallyList_.Count(rally => rally.IsFind() && rally.IsWin());
        int regulars = Region.GetAllRegularCount();
        int levels = Region.GetAllEnableCustomer().Sum(guest => guest.lv_);
        int staff = shops.SelectMany(shop => shop.clerk_).Sum(human => Enumerable.Range(Clerk.PARAM_COOK, 4).Sum(human.clerk_.GetParam));
        int popularity = shops.Sum(shop => shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR) + shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA));
        int boards = Region.sugoroku_.Where(board => board.find_ != 1).Sum(board => board.highScore_);
        int festivals = hub.fesDataList_.Where(festival => festival.IsListUp()).Sum(festival => festival.highScore_);
        yield return new("段位", player_.GetGradeName(), player_.GetGradeRank() * GRADE);
        yield return new("大会優勝数", rallies == 1 ? MyFormBase.LT("１回") : MyFormBase.LT("<0>回", rallies), rallies * RALLY);
        yield return new("常連人数", MyFormBase.LT("<0>人", regulars), regulars * REGULAR);
        yield return new("全客合計レベル", Area.Figure(levels), levels * LEVEL);
        yield return new("全店員ステータス", "", staff);
        yield return new("全店の人気・カリスマ", Area.Figure(popularity), popularity * POPULARITY);
        yield return new("すごろく点数", "", boards);
        yield return new("フェス点数", "", festivals);
    }
}
