namespace form;

/// <summary>Something that the region's next road, its final or its end waits for, and how far the player is with it.</summary>
/// <param name="Value">Empty for what can't be counted.</param>
/// <param name="Page">Where he sees more of it; null if nothing leads there.</param>
internal sealed record Demand(string Name, string Value, Func<Screen>? Page)
{
    private static Player Player => AppData.GetInstance().player_;

    /// <summary>Its own page tells more.</summary>
    public bool IsExam { get; private init; }

    /// <summary>All that isn't met yet, each with what it is for.</summary>
    public static Demand[] List()
    {
        if (!Player.CheckEventFlag(Player.FLAG_REVIEW_OPEN))
        {
            return [];
        }
        var (opens, missing) = FixEvent.GetAwaitedWay();
        string way = MyFormBase.LT(opens switch { FixEvent.EVENT_TYPE_ENDING => "地方制覇", FixEvent.EVENT_TYPE_FIND_RALLY => "王者決定戦", _ => "新しい道" });
        // Two rivals may wait for the same place.
        Demand[] demands = [.. missing.Select(term => Read(term, way)).Distinct()];
        return FixEvent.GetPromised() is { } promised ? [.. demands, Read(promised, MyFormBase.LT("会長のほうび"))] : demands;
    }

    public static string Compare(long now, long asked) => $"{MyFormBase.Comma(now)}/{MyFormBase.Comma(asked)}";

    /// <param name="aim">What waits for it.</param>
    private static Demand Read(int[] term, string aim) => Read(term) is var demand ? demand with { Name = Language.LT("<0>まで<1>", $"{aim}\t {demand.Name}") } : demand;

    /// <param name="term">A condition of an event that can be counted.</param>
    private static Demand Read(int[] term)
    {
        switch (term[0])
        {
            case FixEvent.TERM_GRADE_REVIEW:
                return new(MyFormBase.LT(AppData.GetInstance().gradeReviewList_[term[1]].name_), "", static () => new ExamScreen()) { IsExam = true };
            case FixEvent.TERM_MOVE_EVENT:
                var rival = FixEvent.FindRival(term[1])!;
                return IsShutOut(rival) ? new(MyFormBase.LT("まず、ほかのライバルに勝つ"), "", null) : new(Language.LT("<0>に勝つ", MyFormBase.LT(rival.name_)), WhenComes(rival), null);
            case FixEvent.TERM_RALLY_CLEAR:
                return new(MyFormBase.LT("王者決定戦"), "", null);
            case FixEvent.TERM_PREFECTURE_REGULAR:
                var place = AppData.GetInstance().prefectureList_[term[1]];
                return new(Language.LT("<0>の常連", MyFormBase.LT(place.name_)), Compare(place.GetRegularCount(), term[2]), () => new RegionScreen(place));
            case FixEvent.TERM_REGION_REGULAR:
                return Of(GradeReview.TERM_REGULAR_HERE, term[2], static () => new RegionScreen());
            default:
                return Of(term[0] == FixEvent.TERM_GUEST_NUM ? GradeReview.TERM_GUEST_NUM : GradeReview.TERM_MANAGE_RANK, term[1], null);
        }
    }

    /// <summary>What he waits for. Whoever has packed up unbeaten is back after some months.</summary>
    private static string WhenComes(EnemyStoreModel rival) => Player.FindAwaitedBy(rival) is var (kind, value)
        ? Language.LT(kind == GradeReview.TERM_MANAGE_RANK ? "(ランク<0>)" : "(常連<0>人)", value)
        : Player.HasCome(rival) ? "" : MyFormBase.LT("(留守)");

    /// <summary>Others fill the town, and some of them stay for years, unless they are beaten.</summary>
    private static bool IsShutOut(EnemyStoreModel rival) =>
        Player.FindAwaitedBy(rival) == null && !Player.HasCome(rival) && Player.museumShopMap_.GetEnemyApperPos().IsEmpty();

    private static Demand Of(int kind, int asked, Func<Screen>? page) => new(MyFormBase.LT(GradeReview.TERM_LIST[kind][0]), Compare(Player.GetTermValue(kind), asked), page);
}
