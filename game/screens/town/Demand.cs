namespace form;

/// <summary>Something that the region's next road or its final waits for, and how far the player is with it.</summary>
/// <param name="Value">Empty for an exam, whose own page tells more.</param>
/// <param name="Page">Where he sees more of it; null if nothing leads there.</param>
internal sealed record Demand(string Name, string Value, Func<Screen>? Page)
{
    private static Player Player => AppData.GetInstance().player_;

    public bool IsExam => Value == "";

    /// <summary>All that isn't met yet, each with what it is for.</summary>
    public static Demand[] List()
    {
        var (isFinal, missing) = Player.CheckEventFlag(Player.FLAG_REVIEW_OPEN) ? FixEvent.GetAwaitedWay() : default;
        string way = MyFormBase.LT(isFinal ? "王者決定戦" : "新しい道");
        return [.. (missing ?? []).Select(Read).Select(demand => demand with { Name = Language.LT("<0>まで<1>", $"{way}\t {demand.Name}") })];
    }

    public static string Compare(long now, long asked) => $"{MyFormBase.Comma(now)}/{MyFormBase.Comma(asked)}";

    /// <param name="term">A condition of an event that can be counted.</param>
    private static Demand Read(int[] term)
    {
        switch (term[0])
        {
            case FixEvent.TERM_GRADE_REVIEW:
                return new(MyFormBase.LT(AppData.GetInstance().gradeReviewList_[term[1]].name_), "", static () => new ExamScreen());
            case FixEvent.TERM_PREFECTURE_REGULAR:
                var place = AppData.GetInstance().prefectureList_[term[1]];
                return new(Language.LT("<0>の常連", MyFormBase.LT(place.name_)), Compare(place.GetRegularCount(), term[2]), () => new RegionScreen(place));
            case FixEvent.TERM_REGION_REGULAR:
                return Of(GradeReview.TERM_REGULAR_HERE, term[2], static () => new RegionScreen());
            default:
                return Of(term[0] == FixEvent.TERM_GUEST_NUM ? GradeReview.TERM_GUEST_NUM : GradeReview.TERM_MANAGE_RANK, term[1], null);
        }
    }

    private static Demand Of(int kind, int asked, Func<Screen>? page) => new(MyFormBase.LT(GradeReview.TERM_LIST[kind][0]), Compare(Player.GetTermValue(kind), asked), page);
}
