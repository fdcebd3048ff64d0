namespace form;

/// <summary>The chain in figures.</summary>
internal sealed class FiguresScreen() : Screen(SubForm.TYPE_INFO)
{
    private readonly Choice rows_ = new() { OnlyChooses = true };
    private (Icon Icon, string Name, int Value)[] figures_ = [];
    private string played_ = "", grade_ = "", name_ = "";

    protected override Choice Selected => rows_;

    protected override void Begin()
    {
        var player = Hub.player_;
        var counts = player.count_;
        figures_ =
        [
            (Icon.Person, "来客数", counts[Player.COUNT_GUEST_NUM]), (Icon.Heart, "常連人数", player.GetTermValue(GradeReview.TERM_REGULAR_ALL_NUM)),
            (Icon.Star, "全客合計レベル", player.GetTermValue(GradeReview.TERM_GUEST_LV)), (Icon.Bowl, "ラーメン製作回数", counts[Player.COUNT_CREATE_RAMEN]),
            (Icon.Flour, "製麺回数", counts[Player.COUNT_CREATE_NOODLE]), (Icon.CookingPot, "スープ製作回数", counts[Player.COUNT_CREATE_SOUP]),
            (Icon.Trophy, "大会優勝回数", player.GetTermValue(GradeReview.TERM_RALLY_WIN)), (Icon.Shop, "有名店撃破数", counts[Player.COUNT_SUPER_STORE]), (Icon.Truck, "道路レベル", player.state_[Player.STATE_ROAD_UP].Get() + 1),
            (Icon.Flame, "戦略レベル", player.state_[Player.STATE_STRATEGY].Get() + 1),
        ];
        if (player.HasTown)
        {
            figures_ =
            [
                .. figures_, (Icon.People, "ヌボラ館最大行列数", counts[Player.COUNT_LINE_MAX]), (Icon.Lantern, "ヌボラ館全体の人気", player.GetMuseumAllPoplar(false)),
                (Icon.House, "ヌボラ館の施設相性数", player.museumShopMap_.GetBuildComboNum(false)),
            ];
        }
        int seconds = Hub.save_.ints[AppData.SAVEI_PLAY_TIME];
        (name_, grade_) = (LT("<0>の情報", player.saveName_), player.GetGradeName());
        played_ = LT("プレイ時間 <0>", $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}");
        rows_.Count = figures_.Length;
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
            line.Inset(4, 0, 2, 0).Text(name, color: Palette.Sumi[1]).Number(value);
        }
    }
}
