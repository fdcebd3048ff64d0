namespace form;

/// <summary>All combinations of buildings that are known, and how often the town has them.</summary>
public partial class SubForm2
{
    internal static readonly Screen comboBookScreen_ = new Screen<SubForm2>(TYPE_BUILD_COMBO_PICTURE_BOOK_2)
    {
        Init = form => form.InitBuildComboPictureBook2(), Update = form => form.ProBuildComboPictureBook2(),
        Draw = (form, g) => form.DrawBuildComboPictureBook2(g), Finish = form => form.FinishBuildComboPictureBook2(),
    };

    private (BuildCombo Combo, int Count)[] comboBook_;
    private string comboSum_;

    public static SubForm2 CreateBuildComboPictureBook() => new(TYPE_BUILD_COMBO_PICTURE_BOOK_2);

    private void InitBuildComboPictureBook2()
    {
        var town = apdat_.player_.museumShopMap_.builds_;
        comboBook_ =
        [
            .. apdat_.buildComboList_.Where(combo => combo.find_ == 0)
                .Select(combo => (combo, town.Count(chip => chip.building_?.combo_.Contains(combo) == true))),
        ];
        int formed = comboBook_.Count(row => row.Count > 0);
        comboSum_ = formed == 0 ? "ﾇﾎﾞﾗ館に相性は存在しません" : LT("ﾇﾎﾞﾗ館に <0> 種類の相性が存在します", formed);
    }

    private bool ProBuildComboPictureBook2()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(comboBook_.Length, COMBOS_IN_VIEW, COMBO_STEP);
        return !IsPushBack || Pop();
    }

    /// <summary>What was seen isn't new any more.</summary>
    private void FinishBuildComboPictureBook2()
    {
        foreach (var combo in apdat_.buildComboList_)
        {
            (combo.new_, combo.newDelete_) = (combo.newDelete_ == 0 ? Lib.NO : combo.new_, Lib.NO);
        }
    }

    private void DrawBuildComboPictureBook2(Graphics g)
    {
        DrawWindow(g, 222, 208, 0, WINDOW_OFFSET_Y, "施設相性図鑑");
        DrawMiddle(g, comboSum_, 9, 21, 204, 15, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 9, 38, 204, COMBOS_IN_VIEW * COMBO_STEP + 8);
        if (comboBook_.Length == 0)
        {
            DrawMiddle(g, "相性はありません", 13, 42, 196, 40, AppData.COLOR_FONT_BROWN);
            return;
        }
        foreach (var (row, top) in DrawRows(g, 4, 42, 202, COMBOS_IN_VIEW * COMBO_STEP, COMBO_STEP, comboBook_.Length, COMBOS_IN_VIEW))
        {
            var (combo, count) = comboBook_[row];
            DrawRow(g, 13, top, 192, row, COMBO_STEP - 1);
            g.DrawString2(combo.name_, 34, top + 5, 0, AppData.COLOR_FONT_BLACK);
            if (count > 0)
            {
                DrawNumber(g, 150, top, 52, COMBO_STEP, count);
            }
            DrawNew(g, 5, top + 5, combo.new_ == 0);
            combo.newDelete_ = 0;
        }
        for (int slot = 0; slot < 2; slot++)
        {
            DrawComboSlot(g, 9 + 119 * slot, comboBook_[select_].Combo.types_[slot]);
        }
        DrawCross(g, 107, PARTNER_TOP + 18);
    }

    /// <param name="slot">{sub-type, building}: one of them is asked for.</param>
    private static void DrawComboSlot(Graphics g, int x, int[] slot)
    {
        if (Lib.CheckLength(apdat_.chipModelList_, slot[1]))
        {
            DrawPartner(g, x, apdat_.chipModelList_[slot[1]], apdat_.chipModelList_[slot[1]].name_);
            return;
        }
        apdat_.DrawBox(g, x, PARTNER_TOP, PARTNER_W, PARTNER_H);
        apdat_.resCom_.DrawSeb(g, x + 36, PARTNER_TOP + 16, RESCOM_SEB_BUILD_TYPE_ICON, slot[0]);
        DrawMiddle(g, BuildCombo.TYPE_LIST[slot[0]], x + 3, PARTNER_TOP + 34, PARTNER_W - 6, 14, AppData.COLOR_FONT_BLACK);
    }
}
