namespace form;

/// <summary>What to play for next, in a line: an exam that waits, what the story opens soon, a road, a rally, or what the next exam still asks for.</summary>
internal sealed class NextGoal
{
    /// <summary>What the story opens, by its flag.</summary>
    private static readonly (int Flag, string Name)[] features_ =
    [
        (Player.FLAG_OPEN_S_N_CREATE, "自分の麺とスープ"), (Player.FLAG_OPEN_GACHA, "チャンスの台"), (Player.FLAG_OPEN_ANALYSIS, "博士の解析所"), (Player.FLAG_MAP_CHANGE, "町の広場"),
        (Player.FLAG_OPEN_STRENGTH, "食材道場"), (Player.FLAG_REVIEW_OPEN, "段位審査"), (Player.FLAG_RALLY_OPEN, "闘技場"),
    ];

    /// <summary>It is only looked for when one of these figures has changed.</summary>
    private readonly Written<(int Guests, int Bowls, int Rank, int Grade, int Regulars, int Month, int Reached)> text_;

    public NextGoal() => text_ = new(_ => Find());

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Empty before the first bowl, and when everything is reached.</summary>
    public string Text => !Player.CanCook ? "" : text_.Of((
        Player.count_[Player.COUNT_GUEST_NUM], Player.count_[Player.COUNT_CREATE_RAMEN], Player.GetStaminaRank(), Player.GetGradeRank(), FixEvent.regularNum_,
        Hub.Month, CountReached()));

    /// <summary>Where the player goes for it; null as long as nothing leads there.</summary>
    public Func<Screen>? Page { get; private set; }

    /// <summary>What is open, and all roads and rallies that were found or won: none of them is a goal any longer.</summary>
    private static int CountReached()
    {
        int reached = FixEvent.rallyWin_;
        foreach (var (flag, _) in features_)
        {
            reached += Player.CheckEventFlag(flag) ? 1 : 0;
        }
        foreach (var road in Player.GetRegion().sugoroku_)
        {
            reached += (road.find_ == 0 ? 1 : 0) + (road.clear_ == 0 ? 1 : 0);
        }
        return reached;
    }

    private string Find()
    {
        (string text, Page) = Choose();
        return text;
    }

    private static (string Text, Func<Screen>? Page) Choose()
    {
        var exam = Player.CheckEventFlag(Player.FLAG_REVIEW_OPEN) && !FixEvent.WinsWithoutExam() ? Player.GetCharengeGradeRank() : null;
        if (exam != null && Player.IsCharengeGradeRank())
        {
            return (Language.LT("<0>を受けられます", MyFormBase.LT(exam.name_)), () => new ExamScreen());
        }
        if (FindFeature() is { } feature)
        {
            return (feature, null);
        }
        // What takes years takes turns, a month each. The exam has a line of its own.
        List<(string Text, Func<Screen>? Page)> goals = [.. Demand.List().Where(demand => !demand.IsExam).Select(demand => ($"{demand.Name} {demand.Value}".TrimEnd(), demand.Page))];
        Add(Seek(Player.GetRegion().sugoroku_.FirstOrDefault(road => road.find_ == 0 && road.clear_ != 0)?.name_), BoardScreen.OrRoads);
        Add(Seek(Array.Find(Hub.rallyList_, rally => rally.IsAhead)?.name_), () => new RallySelectScreen());
        Add(exam == null ? null : Language.LT("<0>まで<1>", $"{MyFormBase.LT(exam.name_)}\t{GetMissing(exam)}"), () => new ExamScreen());
        Add(Player.CheckEventFlag(Player.FLAG_ENDING) ? MyFormBase.LT("旅に出るなら、タイトルから") : null, null);
        return goals.Count == 0 ? ("", null) : goals[Hub.Month % goals.Count];

        void Add(string? text, Func<Screen>? page)
        {
            if (text != null)
            {
                goals.Add((text, page));
            }
        }
    }

    /// <summary>What opens after the fewest guests, or else with the next rank.</summary>
    private static string? FindFeature()
    {
        var next = features_.Where(feature => !Player.CheckEventFlag(feature.Flag)).Select(feature => (feature.Name, Awaited: FixEvent.GetAwaited(feature.Flag)))
            .Where(feature => feature.Awaited != null).OrderBy(feature => feature.Awaited!.Value.Kind != FixEvent.TERM_GUEST_NUM).ThenBy(feature => feature.Awaited!.Value.Missing)
            .FirstOrDefault();
        return next.Awaited is not var (kind, value, missing) ? null
            : kind == FixEvent.TERM_REGION_REGULAR ? Language.LT("常連さんができたら、<0>", MyFormBase.LT(next.Name))
            : kind == FixEvent.TERM_GUEST_NUM ? Language.LT("あと<1>人で、<0>", $"{MyFormBase.LT(next.Name)}\t{missing}")
            : Language.LT("ランク<1>で、<0>", $"{MyFormBase.LT(next.Name)}\t{value}");
    }

    private static string? Seek(string? name) => name == null ? null : Language.LT("つぎは、<0>", MyFormBase.LT(name));

    /// <summary>Of several ways to meet a condition, the one with the fewest steps left: guests come by the thousand, and by themselves.</summary>
    private static string GetMissing(GradeReview exam)
    {
        if (Array.Find(exam.term_, term => !Player.IsTermMet(term)) is not { } missing)
        {
            return $" {MyFormBase.Comma(exam.cost_)}G";
        }
        int[] nearest = missing.Chunk(2).MinBy(way => way[1] - Player.GetTermValue(way[0]))!;
        return $" {MyFormBase.LT(GradeReview.TERM_LIST[nearest[0]][0])} {Demand.Compare(Player.GetTermValue(nearest[0]), nearest[1])}";
    }
}
