namespace form;

/// <summary>With what a building gets on, and how much that draws.</summary>
public partial class SubForm
{
    protected const int COMBO_STEP = 22, COMBOS_IN_VIEW = 4, PARTNER_W = 85, PARTNER_H = 61, PARTNER_TOP = 139;

    internal static readonly Screen comboListScreen_ = new Screen<SubForm>(TYPE_BUILD_COMBO_LIST)
    {
        Init = form => form.InitBuildComboList(), Update = form => form.ProBuildComboList(), Draw = (form, g) => form.DrawBuildComboList(g),
    };

    private ComboRow[] combos_;

    private sealed record ComboRow(BuildCombo Combo, ChipModel Partner, int Count, string Name);

    public static SubForm CreateBuildComboList(ShopBuild build) => new(TYPE_BUILD_COMBO_LIST) { build_ = build };

    /// <summary>One row for each combination with each kind of building, as often as it stands near.</summary>
    private void InitBuildComboList() => combos_ =
    [
        .. from combo in apdat_.buildComboList_
        from chip in build_.effect_
        where combo._combo(build_, chip.building_)
        group chip by (combo, Partner: chip.building_.GetModel()) into found
        select new ComboRow(
            found.Key.combo, found.Key.Partner, found.Count(),
            found.Count() > 1 ? $"{LT(found.Key.Partner.name_)} ×{found.Count()}" : found.Key.Partner.name_),
    ];

    private bool ProBuildComboList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(combos_.Length, COMBOS_IN_VIEW, COMBO_STEP);
        return !IsPushBack || Pop();
    }

    private void DrawBuildComboList(Graphics g)
    {
        DrawWindow(g, 222, 208, 0, WINDOW_OFFSET_Y, "施設相性");
        DrawMiddle(g, "名前", 14, 21, 100, 15, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, "人気", 150, 21, 58, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 9, 38, 204, COMBOS_IN_VIEW * COMBO_STEP + 8);
        if (combos_.Length == 0)
        {
            DrawMiddle(g, "相性はありません", 13, 42, 196, 40, AppData.COLOR_FONT_BROWN);
            return;
        }
        foreach (var (row, top) in DrawRows(g, 12, 42, 194, COMBOS_IN_VIEW * COMBO_STEP, COMBO_STEP, combos_.Length, COMBOS_IN_VIEW))
        {
            DrawRow(g, 13, top, 192, row, COMBO_STEP - 1);
            g.DrawString2(combos_[row].Combo.name_, 20, top + 5, 0, AppData.COLOR_FONT_BLACK);
            DrawNumber(g, 140, top, 62, COMBO_STEP, combos_[row].Combo.popular_ * combos_[row].Count, Lib.YES);
        }
        DrawPartner(g, 9, build_.GetModel(), build_.GetModel().name_);
        DrawPartner(g, 128, combos_[select_].Partner, combos_[select_].Name);
        DrawCross(g, 107, PARTNER_TOP + 18);
    }

    /// <summary>A building with its name, in a box.</summary>
    protected static void DrawPartner(Graphics g, int x, ChipModel model, string name, int y = PARTNER_TOP)
    {
        apdat_.DrawBox(g, x, y, PARTNER_W, PARTNER_H);
        g.ClipRect(x + 3, y + 3, PARTNER_W - 6, PARTNER_H - 6, true);
        model.DrawCenter(g, x, y + 6, PARTNER_W, PARTNER_H);
        g.PopClip();
        DrawMiddle(g, name, x + 3, y + 2, PARTNER_W - 6, 13, AppData.COLOR_FONT_BLACK);
    }

    /// <summary>The plus between two partners.</summary>
    protected static void DrawCross(Graphics g, int x, int y)
    {
        g.FillRect(x, y, 8, 24, Palette.Sumi[1]);
        g.FillRect(x - 8, y + 8, 24, 8, Palette.Sumi[1]);
        g.FillRect(x + 1, y + 1, 6, 22, Palette.Cream[4]);
        g.FillRect(x - 7, y + 9, 22, 6, Palette.Cream[4]);
    }
}
