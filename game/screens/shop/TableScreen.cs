namespace form;

/// <summary>What the scenery around a table does for those who eat there.</summary>
internal sealed class TableScreen(ShopChip table) : Screen(SubForm.TYPE_TABLE_COMPATI)
{
    private readonly Choice rows_ = new() { OnlyChooses = true };
    private Row[] gains_ = [];

    private sealed record Row(TableCompati Gain, ChipModel Source, string Effect);

    private StoreParts Table => table.Interior.GetParts()!;

    protected override void Begin()
    {
        sbyte[] flags = table.Interior.parts_?.GetTableCompati() ?? [];
        gains_ =
        [
            .. from gain in Hub.tableCompatiList_.Where((_, i) => i < flags.Length && flags[i] != 1)
            let source = Array.Find(Hub.chipModelList_, model => model.IsMapChange() && model.GetTableCompati() == gain)
            where source != null
            orderby gain.type_
            select new Row(gain, source, gain.GetExplainShort()),
        ];
        rows_.Count = gains_.Length;
    }

    protected override void Update()
    {
        rows_.Move(gains_.Length);
        if (Back || rows_.IsPressed || gains_.Length == 0 && Enter)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "テーブル環境");
        var (first, second) = BuildingCard.Pair(page.Top(BuildingCard.HEIGHT, out page));
        var table = BuildingCard.Draw(first, Table.name_);
        bool isBig = Table.type_ == StoreParts.TYPE_TABLE_BIG;
        g.ClipRect(table.X, table.Y, table.Width, table.Height, true);
        Table.DrawPlain(g, table.X + table.Width / 2 - (isBig ? 46 : 30), table.Y + table.Height / 2 - (isBig ? 4 : 13));
        g.PopClip();
        var paper = page.Inset(0, 4, 0, 0).Paper();
        if (gains_.Length == 0)
        {
            BuildingCard.Draw(second, "").Icon(Icon.Question);
            paper.CentredLines("発生している相性は<br>ありません", Palette.Sumi[1]);
            return;
        }
        BuildingCard.Draw(second, gains_[rows_.Current].Source, gains_[rows_.Current].Source.name_);
        foreach (var row in paper.Rows(rows_, Area.ROW))
        {
            row.Ground().Text(gains_[row.Index].Gain.name_, letters: row.IsChosen ? Letters.Bold : null).Text(gains_[row.Index].Effect, Graphics.ANCHOR_RIGHT);
        }
    }
}
