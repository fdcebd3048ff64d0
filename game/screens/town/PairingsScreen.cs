namespace form;

/// <summary>With which of its neighbours a building gets on, and how many people that draws.</summary>
internal sealed class PairingsScreen(ShopBuild building) : Screen(SubForm.TYPE_BUILD_COMBO_LIST)
{
    private const int ROW = 62, PICTURE = 58;

    private readonly Choice pairs_ = new();
    private (BuildCombo Combo, ChipModel Partner, int Count, int Gain)[] rows_ = [];

    private ShopBuild Building => building;

    protected override Choice Selected => pairs_;

    /// <summary>One row for each combination with each kind of building, as often as it stands near. Whoever else would do, a combination draws people once.</summary>
    protected override void Begin() => rows_ =
    [
        .. from combo in Hub.buildComboList_
           from partner in Building.effect_.Where(chip => combo._combo(Building, chip.Building)).GroupBy(chip => chip.Building.GetModel())
               .Select((chips, i) => (Model: chips.Key, Count: chips.Count(), Gain: i == 0 ? combo.popular_ : 0))
           select (combo, partner.Model, partner.Count, partner.Gain),
    ];

    protected override void Update()
    {
        pairs_.Move(rows_.Length);
        if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "施設相性").Paper();
        if (Building.parentChip_.store_ != null)
        {
            // Nothing goes together inside a shop.
            page.CentredLines("相性はありません", Palette.Sumi[1]);
        }
        else if (rows_.Length == 0)
        {
            var stage = page.Top(98).Inset(10, 8, 10, 0);
            DrawModel(stage.Left((stage.Width - 20) / 2), Building.GetModel());
            stage.Middle(20, stage.Height).Icon(Icon.Heart);
            var free = stage.Right((stage.Width - 20) / 2);
            free.Plate(Palette.Leaf[1], Palette.Grass[2]);
            free.Inset(1).Centred("？", Palette.Leaf[0], Letters.Headline);
            page.Inset(0, 166, 0, 0).Corner();
            var words = page.Inset(4, 102, 4, 0).Top(62);
            words.Top(20, out words).Centred("相性はありません", letters: Letters.Bold);
            words.CentredLines("なかよしの施設をとなりに建てると<br>ここに出て、人気が上がります", Palette.Sumi[1]);
        }
        foreach (var row in page.Rows(pairs_, ROW))
        {
            DrawPair(row.Ground(), rows_[row.Index]);
        }
    }

    private void DrawPair(Area card, (BuildCombo Combo, ChipModel Partner, int Count, int Gain) pair)
    {
        DrawModel(card.Left(PICTURE, out card), Building.GetModel());
        card.Left(12, out card).Icon(Icon.Plus);
        var partner = card.Left(PICTURE, out card);
        DrawModel(partner, pair.Partner);
        if (pair.Count > 1)
        {
            partner.Bottom(18).Inset(0, 0, 4, 0).Text(Area.Count(pair.Count), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        }
        card = card.Inset(6, 6, 2, 4);
        card.Top(28, out card).Lines(pair.Combo.name_, letters: Letters.Bold, space: 2);
        var gain = card.Bottom(18);
        if (pair.Gain == 0)
        {
            gain.Text("一度だけ", Graphics.ANCHOR_RIGHT, Palette.Sumi[2]);
        }
        else
        {
            gain.Left(16, out gain).Icon(Icon.Heart);
            gain.Text(Area.Gain(pair.Gain), Graphics.ANCHOR_RIGHT, Palette.Leaf[1], Letters.Figures);
        }
    }

    private static void DrawModel(Area place, ChipModel model)
    {
        var g = place.G;
        place.Inset(0, 1, 0, 1).Plate(Palette.Leaf[1], Palette.Grass[3]);
        place.Inset(1, 2, 1, 2).Clip();
        model.DrawCenter(g, place.X, place.Y, place.Width, place.Height);
        g.PopClip();
    }
}
