namespace form;

/// <summary>The chain in figures.</summary>
internal sealed class FiguresScreen() : Screen(SubForm.TYPE_INFO)
{
    private readonly Choice rows_ = new() { OnlyReads = true };
    private (Icon Icon, string Name, string Value)[] figures_ = [];
    private string played_ = "", grade_ = "", name_ = "";

    protected override Choice Selected => rows_;

    protected override void Begin()
    {
        figures_ = [.. List()];
        int seconds = Hub.save_.ints[AppData.SAVEI_PLAY_TIME];
        (name_, grade_) = (LT("<0>の情報", Hub.player_.saveName_), Hub.player_.GetGradeName());
        played_ = LT("プレイ時間 <0>", $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}");
        rows_.Count = figures_.Length;
    }

    /// <summary>What the player is asked for comes first, then what the roulette has picked.</summary>
    private static IEnumerable<(Icon Icon, string Name, string Value)> List()
    {
        foreach (var demand in Demand.List())
        {
            yield return (Icon.Key, demand.Name, demand.Value);
        }
        if (Hub.player_.GetEconomy() is { } trend)
        {
            yield return (Icon.Newspaper, "今月のはやり", LT(trend.name_));
        }
        foreach (var (icon, name, value) in Count())
        {
            yield return (icon, name, Area.Figure(value));
        }
    }

    private static IEnumerable<(Icon Icon, string Name, int Value)> Count()
    {
        var player = Hub.player_;
        var counts = player.count_;
        int regulars = player.GetTermValue(GradeReview.TERM_REGULAR_ALL_NUM), here = player.GetTermValue(GradeReview.TERM_REGULAR_HERE);
        yield return (Icon.Person, "来客数", counts[Player.COUNT_GUEST_NUM]);
        yield return (Icon.Star, "常連人数", regulars);
        if (here != regulars)
        {
            yield return (Icon.Star, "この地方の常連", here);
        }
        yield return (Icon.Up, "全客合計レベル", player.GetTermValue(GradeReview.TERM_GUEST_LV));
        yield return (Icon.Bowl, "ラーメン製作回数", counts[Player.COUNT_CREATE_RAMEN]);
        yield return (Icon.Flour, "製麺回数", counts[Player.COUNT_CREATE_NOODLE]);
        yield return (Icon.CookingPot, "スープ製作回数", counts[Player.COUNT_CREATE_SOUP]);
        yield return (Icon.Trophy, "大会優勝回数", player.GetTermValue(GradeReview.TERM_RALLY_WIN));
        yield return (Icon.Shop, "有名店撃破数", counts[Player.COUNT_SUPER_STORE]);
        yield return (Icon.Truck, "道路レベル", player.state_[Player.STATE_ROAD_UP].Get() + 1);
        yield return (Icon.Flame, "戦略レベル", player.state_[Player.STATE_STRATEGY].Get() + 1);
        if (player.HasTown)
        {
            yield return (Icon.People, "ヌボラ館最大行列数", counts[Player.COUNT_LINE_MAX]);
            yield return (Icon.Heart, "ヌボラ館全体の人気", player.GetMuseumAllPoplar(false));
            yield return (Icon.House, "ヌボラ館の施設相性数", player.museumShopMap_.GetBuildComboNum(false));
        }
    }

    protected override void Update()
    {
        rows_.Move(figures_.Length);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, name_);
        page.Top(Area.ROW, out page).Text(played_, color: Palette.Sumi[1]).Text(grade_, Graphics.ANCHOR_RIGHT, Palette.Indigo[2], Letters.Bold);
        foreach (var row in page.Paper().Rows(rows_, Area.ROW))
        {
            var (icon, name, value) = figures_[row.Index];
            var line = row.Ground();
            line.Left(18, out line).Icon(icon);
            line.Right(Letters.Figures.StringWidth(value) + 6, out line).Inset(0, 0, 2, 0).Text(value, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            line.Inset(4, 0, 0, 0).Name(name, false, Palette.Sumi[1]);
        }
    }
}
