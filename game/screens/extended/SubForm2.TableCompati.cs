/*
 * Shows which effects the surroundings give to one table. Init reads the flags of the table once,
 * finds for each active affinity a chip model that causes it, and keeps both with a short text in
 * affinities_. The update only scrolls and closes, while the drawing puts the table beside the
 * cause of the chosen row.
 */
namespace form;

/// <summary>What the scenery around a table does for those who eat there.</summary>
public partial class SubForm2
{
    private const int AFFINITY_STEP = 19, AFFINITIES_IN_VIEW = 6;

    internal static readonly Screen tableCompatiScreen_ = new Screen<SubForm2>(TYPE_TABLE_COMPATI)
    {
        Init = form => form.InitTableCompati(), Update = form => form.ProTableCompati(), Draw = (form, g) => form.DrawTableCompati(g),
    };

    /// <summary>
    /// Everything a row needs, prepared on opening, so the search through the chip models isn't
    /// repeated with each drawing.
    /// </summary>
    private (TableCompati Affinity, ChipModel Source, string Effect)[] affinities_;

    public static SubForm2 CreateTableCompati(ShopChip chip) => new(TYPE_TABLE_COMPATI) { shopChip_ = chip };

    private void InitTableCompati()
    {
        // A table without flags gives an empty list, which leads to the "none" message.
        sbyte[] flags = shopChip_.store_.parts_.GetTableCompati() ?? [];
        // flags runs parallel to tableCompatiList_: flag 1 leaves an affinity out, and entries
        // beyond the end of flags are left out too. Only the first matching model is taken, and an
        // affinity without one isn't listed, since there would be nothing to draw as its partner.
        // The sort is stable, so equal types keep the order of the list.
        affinities_ =
        [
            .. from affinity in apdat_.tableCompatiList_.Where((_, i) => i < flags.Length && flags[i] != 1)
            let source = Array.Find(apdat_.chipModelList_, model => model.IsMapChange() && model.GetTableCompati() == affinity)
            where source != null
            orderby affinity.type_
            select (affinity, source, affinity.GetExplainShort()),
        ];
    }

    private bool ProTableCompati()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(affinities_.Length, AFFINITIES_IN_VIEW, AFFINITY_STEP);
        return !IsPushBack || Pop();
    }

    private void DrawTableCompati(Graphics g)
    {
        DrawWindow(g, 222, 216, 0, WINDOW_OFFSET_Y, "テーブル環境");
        apdat_.DrawBox(g, 9, 22, PARTNER_W, PARTNER_H);
        var table = shopChip_.store_.GetParts();
        // The big table is drawn from further left and lower than the others, at 6, 52 instead of
        // 22, 43, to sit in the same box.
        bool big = table.type_ == StoreParts.TYPE_TABLE_BIG;
        table.DrawPlain(g, big ? 6 : 22, big ? 52 : 43);
        DrawCross(g, 107, 41);
        // Has to return before the partner is drawn, because select_ has no row to point at in an
        // empty list.
        if (affinities_.Length == 0)
        {
            apdat_.DrawBox(g, 128, 22, PARTNER_W, PARTNER_H);
            apdat_.DrawBox(g, 9, 86, 204, 122);
            DrawMiddle(g, "発生している相性は<br>ありません", 13, 90, 196, 60, AppData.COLOR_FONT_BROWN, 6);
            return;
        }
        // The cause follows the selection, while the table on the left stays.
        DrawPartner(g, 128, affinities_[select_].Source, affinities_[select_].Source.name_, 22);
        apdat_.DrawBox(g, 9, 86, 204, 122);
        foreach (var (row, top) in DrawRows(g, 12, 90, 194, AFFINITIES_IN_VIEW * AFFINITY_STEP, AFFINITY_STEP, affinities_.Length, AFFINITIES_IN_VIEW))
        {
            DrawRow(g, 13, top, 192, row, AFFINITY_STEP - 1);
            TextLayout.Draw(
                g, affinities_[row].Affinity.name_, 18, top + 2, 90, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
            TextLayout.Draw(
                g, affinities_[row].Effect, 110, top + 2, 92, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        }
    }
}
