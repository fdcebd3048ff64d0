namespace form;

/// <summary>The chain in figures.</summary>
public partial class SubForm
{
    private const int INFO_STEP = 17, INFOS_IN_VIEW = 8;

    internal static readonly Screen infoScreen_ = new Screen<SubForm>(TYPE_INFO)
    {
        Init = form => form.InitInfo(), Update = form => form.ProInfo(), Draw = (form, g) => form.DrawInfo(g),
    };

    private readonly List<(string Label, int Value)> infos_ = [];

    private void InitInfo()
    {
        var player = apdat_.player_;
        if (player.CheckEventFlag(Player.FLAG_MAP_CHANGE))
        {
            AddInfo("ヌボラ館全体の人気", player.GetMuseumAllPoplar(false));
            AddInfo("ﾇﾎﾞﾗ館の施設相性数", player.museumShopMap_.GetBuildComboNum(false));
        }
        AddInfo("来客数", player.count_[Player.COUNT_GUEST_NUM]);
        AddInfo("常連人数", player.GetTermValue(GradeReview.TERM_REGULAR_ALL_NUM));
        AddInfo("全客合計ﾚﾍﾞﾙ", player.GetTermValue(GradeReview.TERM_GUEST_LV));
        AddInfo("製麺回数", player.count_[Player.COUNT_CREATE_NOODLE]);
        AddInfo("スープ製作回数", player.count_[Player.COUNT_CREATE_SOUP]);
        AddInfo("ラーメン製作回数", player.count_[Player.COUNT_CREATE_RAMEN]);
        AddInfo("大会優勝回数", player.GetTermValue(GradeReview.TERM_RALLY_WIN));
        AddInfo("有名店撃破数", player.count_[Player.COUNT_SUPER_STORE]);
        AddInfo("ﾇﾎﾞﾗ館最大行列数", player.count_[Player.COUNT_LINE_MAX]);
        AddInfo("道路レベル", player.state_[Player.STATE_ROAD_UP].Get() + 1);
        AddInfo("戦略レベル", player.state_[Player.STATE_STRATEGY].Get() + 1);
    }

    private void AddInfo(string s, int value) => infos_.Add((s, value));

    private bool ProInfo()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(infos_.Count, INFOS_IN_VIEW, INFO_STEP);
        return !IsPushBack || Pop();
    }

    private void DrawInfo(Graphics g)
    {
        int seconds = apdat_.save_.ints[AppData.SAVEI_PLAY_TIME];
        DrawWindow(g, 229, 186, 0, WINDOW_OFFSET_Y, LT("<0>の情報", apdat_.player_.saveName_));
        string time = $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}";
        g.DrawString2(LT("起動 <0>", time), 14, 22, 0, AppData.COLOR_FONT_BLACK);
        g.DrawString2(apdat_.player_.GetGradeName(), 215, 22, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLUE);
        apdat_.DrawBox(g, 10, 38, 209, 140);
        foreach (var (row, top) in DrawRows(g, 12, 40, 205, INFO_STEP * INFOS_IN_VIEW, INFO_STEP, infos_.Count, INFOS_IN_VIEW))
        {
            if (row == select_)
            {
                g.FillRect(14, top + 1, 198, INFO_STEP - 2, AppData.COLOR_SELECT_BG);
            }
            AddTouchSlipEnter(g, 12, top, 205, INFO_STEP, Tv(GameView.VALUE_SELECT, row));
            var (label, value) = infos_[row];
            TextLayout.Draw(g, label, 20, top + 1, 136, 15, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_MIDDLE, false);
            g.DrawString2(AppData.CommaSeparate(value), 206, top + 1, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        }
    }
}
