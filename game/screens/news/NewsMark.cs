namespace form;

/// <summary>News as the numbers that saves hold: the kind, and which of them. Kinds are for good.</summary>
internal static class NewsMark
{
    public const int REWARD = 0, UPGRADE = 1, RALLY = 2, EXAM = 3, ROAD = 4, FESTIVAL = 5, PLAN = 6, GROCERY = 7, GOODS = 8;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The news, to be read once more. Null if the game doesn't have any more what they tell of.</summary>
    public static NewsItem? Find(int[] mark)
    {
        try
        {
            NewsItem item = mark[0] switch
            {
                REWARD => new GivenReward(mark[1..]),
                UPGRADE => new UpgradeReward(Hub.rankList_[mark[1]].data_[mark[2]], mark[3]),
                RALLY => CompetitionNews.Of(Hub.rallyList_[mark[1]]),
                EXAM => CompetitionNews.Of(Hub.reviewList_[mark[1]]),
                ROAD => CompetitionNews.Of(Hub.sugorokuMapList_[mark[1]]),
                FESTIVAL => CompetitionNews.Of(Hub.fesDataList_[mark[1]]),
                PLAN => new PlanNews(Hub.investBuildList_[mark[1]], mark.ElementAtOrDefault(2)),
                GROCERY => new GroceryNews(mark[1], mark[2]),
                GOODS => new NewGoods(mark[1], mark[2]),
                _ => throw new ArgumentOutOfRangeException(nameof(mark)),
            };
            return item.Name == null ? null : item;
        }
        catch (Exception e) when (e is NullReferenceException || Lib.IsDamage(e))
        {
            // Tables have gaps where something was taken out.
            Log.Error($"Nobody knows any more what was told: {string.Join(' ', mark)}", e);
            return null;
        }
    }
}
