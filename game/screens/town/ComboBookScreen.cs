namespace form;

/// <summary>All combinations of buildings that are known, and how often the town has them.</summary>
internal sealed class ComboBookScreen() : Screen(SubForm.TYPE_BUILD_COMBO_PICTURE_BOOK_2)
{
    private readonly Choice rows_ = new() { OnlyChooses = true };
    private Row[] known_ = [];
    private string sum_ = "";

    private sealed record Row(BuildCombo Combo, string Count);

    protected override void Begin()
    {
        var town = Hub.player_.museumShopMap_.builds_;
        known_ = [.. Hub.buildComboList_.Where(combo => combo.find_ == 0).Select(combo => Read(combo, town.Count(chip => chip.building_?.combo_.Contains(combo) == true)))];
        int formed = known_.Count(row => row.Count != "");
        sum_ = formed == 0 ? "ヌボラ館には、まだ相性がありません" : LT("ヌボラ館の相性：<0>種類", formed);
        rows_.Count = known_.Length;
    }

    private static Row Read(BuildCombo combo, int count) => new(combo, count > 0 ? Area.Count(count) : "");

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End() => MarkedData.EndNewMarks(Hub.buildComboList_);

    protected override void Update()
    {
        rows_.Move(known_.Length);
        if (Back || rows_.IsPressed)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "施設相性図鑑");
        page.Top(16, out page).Centred(sum_);
        if (known_.Length == 0)
        {
            page.Paper().CentredLines("相性はありません", Palette.Sumi[1]);
            return;
        }
        var (first, second) = BuildingCard.Pair(page.Bottom(BuildingCard.HEIGHT, out page));
        int[][] partners = known_[rows_.Shown].Combo.types_;
        DrawPartner(first, partners[0]);
        DrawPartner(second, partners[1]);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(rows_, Area.ROW))
        {
            var (combo, count) = known_[row.Index];
            row.Ground().Text(combo.name_, letters: row.IsChosen ? Letters.Bold : null).Inset(0, 0, 8, 0).Text(count, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
            row.Inset(0, 5, 3, 0).Dot(combo.new_ == 0);
            combo.newDelete_ = 0;
        }
    }

    /// <param name="partner">{kind, building}: one of them is asked for.</param>
    private static void DrawPartner(Area card, int[] partner)
    {
        if (Lib.CheckLength(Hub.chipModelList_, partner[1]))
        {
            BuildingCard.Draw(card, Hub.chipModelList_[partner[1]], Hub.chipModelList_[partner[1]].name_);
        }
        else
        {
            var picture = BuildingCard.Draw(card, BuildCombo.TYPE_LIST[partner[0]]);
            Lib.BeginDouble(picture.G, picture.X + picture.Width / 2, picture.Y + picture.Height / 2);
            new Area(null, picture.G, -10, -10, 20, 20).Picture(Hub.resCom_, RESCOM_SEB_BUILD_TYPE_ICON, partner[0]);
            Lib.EndScale(picture.G);
        }
    }
}
