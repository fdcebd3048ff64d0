namespace form;

/// <summary>Walls, floor, entrance and counter of a shop. Each is bought for all of its rooms at once, and seen there before.</summary>
/// <param name="kind">What is looked at first: one of the first slots of <see cref="StorePattern"/>.</param>
internal sealed class InteriorScreen(StoreInfo shop, int kind = StorePattern.ID_WALL) : Screen(SubForm.TYPE_CHANGE_INTERIOR)
{
    private const int PICTURE = 96, EFFECT = 30;

    /// <summary>Updates in which what is chosen glows once.</summary>
    private const int PULSE = 30;

    private static readonly int[] types_ = [StoreParts.TYPE_WALL, StoreParts.TYPE_FLOOR, StoreParts.TYPE_ENTRANCE, StoreParts.TYPE_COUNTER];

    private static readonly string[] kinds_ = ["壁", "床", "入口", "カウンター"];

    private readonly Tabs tabs_ = new() { Current = kind };
    private readonly Choice parts_ = new() { ChoosesFirst = true }, buttons_ = new() { IsQuiet = true };
    private readonly int[] glow_ = new int[StorePattern.ID_ALL];
    private readonly Written<int> cost_ = new(cost => LT("設置する　<0>Ｇ", Area.Figure(cost)));
    private StoreParts[] listed_ = [];
    private (string Figure, string Explanation)[] effects_ = [];

    /// <summary>The interior to which each belongs: whoever has won one finds its parts by that name.</summary>
    private string[] sets_ = [];
    private int[] pattern_ = [];

    /// <summary>Of what is changed there.</summary>
    private (int X, int Y) middle_;

    private StoreInfo Shop => shop;

    private StoreParts Part => listed_[parts_.Current];

    private int Cost => Shop.GetInteriorCost(Part);

    private bool IsInstalled => Part.id_ == Shop.pattern_[tabs_.Current];

    /// <summary>Something for the interior that the player hasn't looked at.</summary>
    public static bool IsNew(StoreParts part) => part.find_ == 0 && part.new_ == 0 && Array.IndexOf(types_, part.type_) >= 0;

    protected override void Begin()
    {
        Focus = parts_;
        List();
    }

    protected override void End() => MarkedData.EndNewMarks(Hub.storePartsList_);

    private void List()
    {
        int now = Shop.pattern_[tabs_.Current];
        listed_ = [.. Hub.storePartsList_.Where(part => part.type_ == types_[tabs_.Current] && (part.find_ == 0 || part.id_ == now))];
        effects_ = [.. listed_.Select(part => (part.GetEffectFigure(), part.GetEffectExplain()))];
        sets_ = Array.ConvertAll(listed_, static part => LT(Array.Find(Hub.storePatternList_, set => set?.modelID_.Contains(part.id_) == true)?.name_ ?? ""));
        pattern_ = [.. Shop.pattern_];
        middle_ = ShopPicture.MiddleOf(Shop, tabs_.Current);
        parts_.Reset();
        (parts_.Count, parts_.Current) = (listed_.Length, Array.FindIndex(listed_, part => part.id_ == now));
    }

    protected override void Update()
    {
        if (tabs_.Turn(types_.Length))
        {
            List();
        }
        parts_.Move(listed_.Length);
        buttons_.Move(1);
        pattern_[tabs_.Current] = listed_[parts_.Shown].id_;
        if (parts_.IsPressed || buttons_.IsPressed)
        {
            Install();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Install()
    {
        if (IsInstalled || !Pay(new(Cost)))
        {
            return;
        }
        Shop.pattern_[tabs_.Current] = Part.id_;
        Hub.frmGame_?.ResetOffscreen();
        Hub.PlaySe(RESSND_SE_SECCHI);
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "内装");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, kinds_);
        Array.Fill(glow_, -1);
        glow_[tabs_.Current] = Math.Max((int)(Lib.Sin(Form.loopCounter_ % PULSE * 360 / PULSE) * 60) + 195, 1);
        var picture = page.Inset(0, 5, 0, 0).Top(PICTURE);
        ShopPicture.DrawPart(picture, Shop, pattern_, IsInstalled ? null : glow_, middle_);
        if (sets_[parts_.Shown] is { Length: > 0 } set)
        {
            picture.Inset(3).Bottom(15).Left(Letters.Words.StringWidth(set) + 10).Plate(Palette.Cedar[0], Palette.Cream[4]).Centred(set);
        }
        page = page.Inset(0, PICTURE + 8, 0, 0);
        var button = page.Bottom(Area.BUTTON, out page).Item(buttons_, 0);
        button.Button(IsInstalled ? "設置中です" : cost_.Of(Cost), !IsInstalled, isNext: true);
        page.Inset(0, 0, 0, 3).Bottom(EFFECT, out page).Plate(Palette.Hinoki[1], Palette.Hinoki[4]).Inset(5, 1, 5, 1).CentredLines(effects_[parts_.Shown].Explanation, space: 2);
        foreach (var row in page.Inset(0, 0, 0, 3).Paper().Rows(parts_, Area.ROW))
        {
            DrawPart(row, listed_[row.Index], effects_[row.Index].Figure);
        }
    }

    private void DrawPart(Area row, StoreParts part, string effect)
    {
        bool isHere = part.id_ == Shop.pattern_[tabs_.Current];
        var line = row.Ground();
        line.Left(16, out line);
        if (isHere)
        {
            row.At(4, 2, 14, 14).Icon(Icon.Tick);
        }
        line.Inset(2, 0, 8, 0).Text(part.name_, letters: row.IsChosen ? Letters.Bold : null).Text(effect, Graphics.ANCHOR_RIGHT, Palette.Leaf[1]);
        row.Inset(0, 5, 3, 0).Dot(part.new_ == 0);
        part.newDelete_ = 0;
    }
}
