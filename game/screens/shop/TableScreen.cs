namespace form;

/// <summary>A table from near with whoever sits there, and all that scenery around it could do for them. What it does is lit.</summary>
internal sealed class TableScreen(ShopChip table) : Screen(SubForm.TYPE_TABLE_COMPATI)
{
    private const int ZOOM = 2, CARD = 38, PICTURE = 32, TABLE = 24;

    private readonly Choice cards_ = new(2) { OnlyChooses = true };
    private Card[] all_ = [];

    /// <param name="Source">What does it, here or elsewhere; null while the player knows nothing of the kind.</param>
    private sealed record Card(string Name, string Effect, ChipModel? Source, bool Works);

    private bool IsHelped => Array.Exists(all_, static card => card.Works);

    protected override void Begin()
    {
        sbyte[] flags = table.Interior.parts_?.GetTableCompati() ?? [];
        all_ = [.. Hub.tableCompatiList_.Select((gain, i) => new Card(gain.name_, gain.GetExplainShort(), FindSource(gain), i < flags.Length && flags[i] != 1))];
        cards_.Count = all_.Length;
        cards_.Current = Math.Max(Array.FindIndex(all_, static card => card.Works), 0);
    }

    /// <summary>What stands in the shop comes first.</summary>
    private ChipModel? FindSource(TableCompati gain)
    {
        var here = from row in table.store_?.info_?.chips_ ?? [] from chip in row where chip.building_ != null select chip.Building.GetModel();
        return here.Concat(Hub.chipModelList_.Where(static model => model.find_ != 1)).FirstOrDefault(model => model.IsMapChange() && model.GetTableCompati() == gain);
    }

    protected override void Update()
    {
        cards_.Move(all_.Length);
        if (Back || cards_.IsPressed)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "テーブル環境");
        var cards = page.Bottom((all_.Length + 1) / 2 * CARD, out page);
        DrawTable(page.Inset(0, 0, 0, Area.GAP));
        foreach (var card in cards.Rows(cards_, CARD, Area.GAP))
        {
            DrawCard(card, all_[card.Index]);
        }
    }

    private void DrawTable(Area place)
    {
        var g = place.G;
        place.Fill(Palette.Cedar[0]);
        var (x, y) = Hub.frmGame_.DrawNear(place.Inset(1), table, ZOOM);
        Lib.BeginDouble(g, x, y - TABLE);
        Hub.resCom_.DrawSeb(g, 0, 0, RESCOM_SEB_FINGER_D);
        Lib.EndScale(g);
        if (!IsHelped)
        {
            place.Bottom(32).Inset(1, 0, 1, 1).Fill(Palette.Cream[4]).CentredLines("発生している相性は<br>ありません", Palette.Sumi[1], space: 2);
        }
    }

    private static void DrawCard(Area card, Card about)
    {
        bool isLit = about.Works;
        card.Plate(isLit || card.IsChosen ? Palette.Amber[1] : Palette.Stone[1], isLit ? Palette.Amber[4] : Palette.Stone[4]);
        card.Touch();
        card.Hand();
        var picture = card.Inset(2, 2, 0, 2).Left(PICTURE).Fill(isLit ? Palette.Grass[3] : Palette.Stone[3]);
        if (about.Source is { } source)
        {
            picture.Clip();
            source.DrawCenter(card.G, picture.X, picture.Y, picture.Width, picture.Height);
            card.G.PopClip();
        }
        else
        {
            picture.Icon(Icon.Question);
        }
        var words = card.Inset(PICTURE + 5, 3, 2, 3);
        words.Top(15, out words).Name(about.Name);
        words.Text(about.Effect, color: isLit ? null : Palette.Sumi[2]);
    }
}
