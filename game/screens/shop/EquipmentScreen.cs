namespace form;

/// <summary>Another piece of equipment for a place in the kitchen. What stood there goes into stock.</summary>
internal sealed class EquipmentScreen(ShopChip.Equip place) : Screen(SubForm.TYPE_STORE_EQUIP_BUILD)
{
    private const int CARD = 62, COLUMNS = 3, NOTES = 50;

    private readonly Tabs types_ = new();
    private readonly Choice models_ = new(COLUMNS) { ChoosesFirst = true };
    private StoreEquip[][] found_ = [];

    /// <summary>The type of equipment that the shop has none of, or -1.</summary>
    private int lacks_ = -1;
    private string missing_ = "";
    private (StoreEquip? Model, string Text) described_;

    private ShopChip.Equip Spot => place;

    private StoreEquip? Present => Spot.GetModel();

    private StoreEquip[] Listed => found_[types_.Current];

    internal override int MainKey => Chosen == Present ? -1 : 0;

    private StoreEquip? Chosen => Listed.ElementAtOrDefault(models_.Current);

    protected override void Begin()
    {
        found_ = [.. Enumerable.Range(0, StoreEquip.TYPE_ALL).Select(type => Hub.storeEquipList_.Where(model => model.type_ == type && model.find_ == 0).ToArray())];
        types_.Current = Math.Max(Spot.GetModelType(), 0);
        models_.Current = Math.Max(Array.IndexOf(Listed, Present), 0);
        string type = Spot.parentChip_.Interior.info_.CheckNeedEquip();
        (lacks_, missing_) = (Array.IndexOf(StoreEquip.TYPE_LIST, type), LT("<co=ff0000><0></co>が設置されていません", LT(type)));
    }

    /// <summary>What was shown isn't new any more.</summary>
    protected override void End() => MarkedData.EndNewMarks(Hub.storeEquipList_);

    protected override void Update()
    {
        if (types_.Turn(StoreEquip.TYPE_ALL))
        {
            models_.Reset();
        }
        models_.Move(Listed.Length);
        SetKeys(Chosen == null || Chosen == Present ? AppData.SOFT_NONE : AppData.SOFT_TUKERU, AppData.SOFT_MODORU);
        if ((models_.IsPressed || PressedSoft(AppData.SOFT_TUKERU)) && Chosen is { } model)
        {
            Swap(model);
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Swap(StoreEquip model)
    {
        var shop = Spot.parentChip_.Interior.info_;
        if (model == Present)
        {
            Say(LT("<0>は<br>設置中です", LT(model.name_)));
        }
        else if (model.IsNumLimit() && model.GetNum() == 0)
        {
            Say(LT("<0>が<br>ありません", LT(model.name_)));
        }
        else if (shop.CheckNeedEquip(Spot.parentChip_, model) is { Length: > 0 } last)
        {
            Say(LT("<0>の<br>最後の一つははずせません", LT(last)));
        }
        else if (Spot.Loss is { } loss)
        {
            Ask(LT(loss) + "<br>" + LT("置き換えますか"), () => Replace(model), focus: 1);
        }
        else
        {
            Replace(model);
        }
    }

    private void Replace(StoreEquip model)
    {
        Spot.parentChip_.Interior.info_.ReplaceEquip(Spot, model);
        Hub.PlaySe(RESSND_SE_SECCHI);
        Hub.frmGame_.ResetOffscreen();
        Close();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "厨房設備");
        page.At(0, -24, page.Width, 16).TabKey();
        page.Top(Area.TAB, out page).Tabs(types_, 0, StoreEquip.TYPE_LIST);
        DrawNotes(page.Bottom(NOTES, out page));
        if (Listed.Length == 0)
        {
            page.CentredLines("まだ見つかっていません", Palette.Sumi[1]);
        }
        foreach (var card in page.Inset(0, 4, 0, 3).Rows(models_, CARD, 3))
        {
            DrawCard(card, Listed[card.Index]);
        }
    }

    private void DrawCard(Area card, StoreEquip model)
    {
        bool isPresent = model == Present;
        card.Plate(isPresent ? Palette.Leaf[1] : card.IsChosen ? Palette.Amber[1] : Palette.Hinoki[1], card.IsChosen ? Palette.Amber[4] : Palette.Cream[4]);
        if (isPresent)
        {
            card.Inset(1).Plate(Palette.Leaf[3], card.IsChosen ? Palette.Amber[4] : Palette.Cream[4]);
        }
        model.DrawCenter(card.G, card.X + 2, card.Y + 2, card.Width - 4, card.Height - 16);
        var foot = card.Bottom(14).Inset(4, 0, 4, 1);
        if (isPresent)
        {
            foot.Centred("設置中", Palette.Leaf[1], Letters.Small);
        }
        else if (model.IsNumLimit())
        {
            foot.Text(Area.Count(model.GetNum()), Graphics.ANCHOR_RIGHT, model.GetNum() == 0 ? Palette.Shu[1] : null, Letters.Bold);
        }
        card.Inset(0, 3, 4, 0).Dot(model.new_ == 0);
        model.newDelete_ = 0;
        card.Touch();
    }

    /// <summary>What the chosen piece does; in turn with it, that the shop lacks any of its type.</summary>
    private void DrawNotes(Area notes)
    {
        var paper = notes.Plate(Palette.Hinoki[1], Palette.Hinoki[4]).Inset(6, 3, 6, 2);
        if (types_.Current == lacks_ && Form.loopCounter_ / 40 % 2 == 1)
        {
            paper.CentredLines(missing_);
        }
        else if (Listed.ElementAtOrDefault(models_.Shown) is { } model)
        {
            described_ = described_.Model == model ? described_ : (model, model.Describe());
            paper.Top(15, out paper).Text(model.name_, letters: Letters.Bold);
            paper.Lines(described_.Text, color: Palette.Sumi[1], space: 2);
        }
    }
}
