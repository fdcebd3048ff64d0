namespace form;

/// <summary>
/// The catalogue of everything that can be put on the maps. What is chosen hangs over the town next, and the catalogue stays beside it, so that
/// something else can be taken at any time. In an upright view it is a drawer below the town.
/// </summary>
/// <param name="tab">It opens there, unless something was chosen.</param>
/// <param name="last">What was chosen last, or null.</param>
internal sealed class BuildScreen(int tab = 0, MarkedData? last = null) : Screen(SubForm.TYPE_BUILD_2)
{
    private const int COLUMNS = 3, CARD = 64, CARDS = 2 * CARD + 4, GAP = 1, TEXT = 44, PRICE = 13;

    /// <summary>The drawer: its cards, the tools beside them, and how fast it opens.</summary>
    private const int LOW_CARD = 50, TOOLS = 54, OPENS = 5, SLIDE = 20;

    /// <summary>What the drawer takes of the town while something is built.</summary>
    public const int DRAWER = Area.TAB + LOW_CARD + 8;

    /// <summary>The same while something is chosen, with a description.</summary>
    public const int OPEN_DRAWER = DRAWER + TEXT;

    private const int COMBOS = 0, MOVE = 1, REMOVE = 2;

    private const string FREE = "無料";

    /// <summary>What is told when a tab is opened for the first time.</summary>
    private static readonly int[] lessons_ =
        [FixEvent.EV_BUILD_FIRST_OPEN_KITCHEN, FixEvent.EV_BUILD_FIRST_OPEN_IN_STORE, FixEvent.EV_BUILD_FIRST_OPEN_ENVIROMENT];

    private readonly Tabs tabs_ = new();
    private readonly Choice cards_ = new(COLUMNS) { IsFree = true }, tools_ = new(3) { IsQuiet = true };

    private SubForm.BuildTab[] shelves_ = [];
    private string[] names_ = [];
    private (MarkedData? Thing, string Text) described_;

    /// <summary>What a building gives to those around it.</summary>
    private readonly Written<(int Popular, int Charisma)> nearby_ = new(static gain => gain switch
    {
        (_, 0) => LT("まわりの人気 +<0>", gain.Popular),
        (0, _) => LT("まわりのカリスマ +<0>", gain.Charisma),
        _ => LT("まわりの人気 +<0>　カリスマ +<1>", $"{gain.Popular}\t{gain.Charisma}"),
    });

    /// <summary>What is marked in the catalogue.</summary>
    internal MarkedData? Chosen => cards_.Current < Things.Count ? Things[cards_.Current] : null;

    internal Choice Cards => cards_;

    private List<MarkedData> Things => shelves_[tabs_.Current].content_;

    private static GameForm Town => Hub.frmGame_;

    /// <summary>It stands beside the town in which something is built just now.</summary>
    private bool IsBesideTown => Form.parent_ == Town;

    /// <summary>What is chosen here is what the town's cells wait for, and not a tool, a queue or something from another tab.</summary>
    private bool IsCardAtWork => !IsBesideTown
        || Town.state_ is not (GameForm.STATE_REPLACE or GameForm.STATE_DESTRUCT or GameForm.STATE_ADD_WAIT_FLOOR) && Chosen == Town.HeldRecord;

    /// <summary>Before there is a town, nothing goes together. While something hangs over it, nothing leads away from there.</summary>
    private int FirstTool => IsBesideTown || !Hub.player_.HasTown ? MOVE : COMBOS;

    /// <summary>What still slides into view isn't explained yet.</summary>
    protected override int? Lesson => !IsBesideTown && (IsWide || Form.update_ > OPENS) ? TabLesson : null;

    private int? TabLesson => tabs_.Current < lessons_.Length ? lessons_[tabs_.Current] : null;

    /// <summary>Town has tabs of its own. The catalogue opens at what was chosen last.</summary>
    protected override void Begin()
    {
        Hub.RemoveAllMenuForms();
        int tabs = Hub.player_.HasTown ? SubForm.BuildTab.TAB_LIST.Length : SubForm.BuildTab.TAB_BUILD;
        shelves_ = [.. Enumerable.Range(0, tabs).Select(tab => new SubForm.BuildTab(tab))];
        names_ = SubForm.BuildTab.TAB_LIST[..tabs];
        tabs_.Current = tab;
        if (last != null && Array.FindIndex(shelves_, shelf => shelf.content_.Contains(last)) is >= 0 and var open)
        {
            (tabs_.Current, cards_.Current) = (open, shelves_[open].content_.IndexOf(last));
        }
        else if (shelves_[tabs_.Current].content_.FindIndex(IsNew) is >= 0 and var newest)
        {
            cards_.Current = newest;
        }
        cards_.Count = Things.Count;
        ReadFirst();
        if (last != null && Town.CataloguePlace.Tab == tabs_.Current)
        {
            cards_.BeginAt(Town.CataloguePlace.Position);
        }
    }

    /// <summary>What is chosen from the start is described already, so that one tap takes it.</summary>
    private void ReadFirst() => cards_.Tapped = cards_.Current;

    /// <summary>What has lain there isn't new the next time.</summary>
    protected override void End() => Array.ForEach(shelves_, static shelf => MarkedData.EndNewMarks(shelf.content_));

    protected override void Update()
    {
        if (tabs_.Turn(shelves_.Length))
        {
            cards_.Reset();
            cards_.Count = Things.Count;
            ReadFirst();
            if (IsBesideTown && TabLesson is { } lesson)
            {
                // The town lies above, and whoever places something from here has to know it by then.
                TellFirst(lesson);
            }
        }
        // Upright, a thing is described only until it hangs over the town.
        cards_.ChoosesFirst = !IsWide && !IsBesideTown;
        cards_.Move(Things.Count);
        Town.CataloguePlace = (tabs_.Current, cards_.Position);
        tools_.Move(REMOVE - FirstTool + 1);
        var building = Chosen as ChipModel is { type_: ChipModel.TYPE_BUILD } model ? model : null;
        if (!IsBesideTown)
        {
            SetKeys(building == null ? AppData.SOFT_NONE : AppData.SOFT_SYOUSAI, AppData.SOFT_MODORU);
        }
        if (cards_.IsPressed)
        {
            Take(Chosen);
        }
        else if (tools_.IsPressed)
        {
            UseTool(FirstTool + tools_.Current);
        }
        else if (!IsBesideTown && PressedSoft(AppData.SOFT_SYOUSAI))
        {
            Show(new FacilityScreen(building!));
        }
        else if (!IsBesideTown && !GoesOn() && Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        tools_.Columns = IsWide ? REMOVE - FirstTool + 1 : 1;
        if (!IsWide)
        {
            DrawDrawer(g);
            return;
        }
        var page = Window(g, "たてる");
        if (IsBesideTown)
        {
            // The town around it can be touched.
            Desk(g).Cover();
        }
        else
        {
            Hub.frmGame_.DrawWaysOn(g);
        }
        DrawTabs(page.Top(Area.TAB, out page));
        DrawCards(page.Top(CARDS, out page), CARD);
        var tools = page.Bottom(Area.BUTTON, out page);
        Describe(page.Inset(3, 4, 3, 4));
        for (int tool = FirstTool; tool <= REMOVE; tool++)
        {
            DrawTool(tools.Column(tool - FirstTool, REMOVE - FirstTool + 1), tool);
        }
    }

    /// <summary>Over the shelf, whose figures tell what a thing changes. What is chosen is described until it hangs over the town.</summary>
    private void DrawDrawer(Graphics g)
    {
        int height = IsBesideTown ? DRAWER : OPEN_DRAWER, late = Math.Max(OPENS - Form.update_, 0) * SLIDE;
        var view = View(g);
        var drawer = view.At(0, GameView.GetInstance().WholeHeight - Shelf.Height - height + late, view.Width, height - late);
        drawer.Fill(Palette.Cedar[0]);
        drawer.Inset(0, 1, 0, 0).Fill(Palette.Cedar[2]);
        drawer.At(0, 1, drawer.Width, 1).Fill(Palette.Cedar[3]);
        if (late > 0)
        {
            return;
        }
        var page = drawer.Inset(9, 3, 5, 1);
        DrawTabs(page.Top(Area.TAB, out page));
        if (!IsBesideTown)
        {
            Describe(page.Bottom(TEXT, out page).Paper().Inset(3, 0, 3, 0));
        }
        var tools = page.Right(TOOLS, out page).Inset(3, 1, 0, 1);
        DrawCards(page, LOW_CARD);
        for (int tool = FirstTool; tool <= REMOVE; tool++)
        {
            DrawTool(tools.Cell(tool - FirstTool, 1, REMOVE - FirstTool + 1, 2), tool);
        }
    }

    private void DrawTabs(Area place)
    {
        place.Tabs(tabs_, 0, names_);
        if (!IsBesideTown)
        {
            place.At(0, -24, place.Width, 16).TabKey();
        }
        for (int i = 0; i < shelves_.Length; i++)
        {
            place.Column(i, shelves_.Length, 0).Dot(i != tabs_.Current && shelves_[i].content_.Exists(IsNew));
        }
    }

    private void DrawCards(Area place, int height)
    {
        foreach (var card in place.Paper().Rows(cards_, height, GAP, "まだ見つかっていません"))
        {
            DrawCard(card, Things[card.Index]);
        }
    }

    private void DrawTool(Area place, int tool)
    {
        bool isAtWork = IsBesideTown && Town.state_ == tool switch { MOVE => GameForm.STATE_REPLACE, REMOVE => GameForm.STATE_DESTRUCT, _ => GameForm.STATE_MAIN };
        place.Item(tools_, tool - FirstTool).Button(tool == MOVE ? "配置換え" : tool == REMOVE ? "撤去" : "相性表", isNext: isAtWork);
    }

    /// <summary>The thing, its price, and how many there are if they are counted.</summary>
    private void DrawCard(Area card, MarkedData thing)
    {
        int? stock = StockOf(thing);
        bool none = stock == 0, isChosen = card.IsChosen && IsCardAtWork;
        card.Fill(isChosen ? Palette.Amber[1] : Palette.Cream[1]);
        var face = card.Inset(1).Fill(isChosen ? Palette.Amber[4] : none ? Palette.Stone[3] : card.IsHovered ? Palette.Hinoki[4] : Palette.Cream[3]);
        var words = face.Bottom(PRICE, out face).Inset(3, 0, 3, 1);
        bool isFree = IsFree(thing);
        if (!IsWide && isFree)
        {
            // Low cards need the room of the words that aren't there.
            face = face.At(0, 0, face.Width, face.Height + PRICE);
        }
        face.Clip();
        DrawThing(face, thing);
        card.G.PopClip();
        switch (thing)
        {
            case ChipModel building: BuildingCard.DrawStyle(face, building); break;
            case StoreEquip equipment: BuildingCard.DrawStyle(face, equipment); break;
        }
        if (PriceOf(thing) is > 0 and var price)
        {
            words.Text(Area.Sum(price), color: none ? Palette.Stone[1] : price > Hub.player_.GetMoney() ? Palette.Shu[1] : null, letters: Letters.Bold);
        }
        else if (isFree && IsWide)
        {
            words.Text(FREE, color: Palette.Leaf[1], letters: Letters.Bold);
        }
        if (stock is { } count)
        {
            words.Text(Area.Count(count), Graphics.ANCHOR_RIGHT, none ? Palette.Shu[1] : Palette.Cedar[1], Letters.Bold);
        }
        card.Inset(0, 3, 5, 0).Dot(IsNew(thing));
        thing.newDelete_ = 0;
        card.Touch();
        if (!IsBesideTown)
        {
            // Beside the town the hand is on its cells.
            card.Hand();
        }
    }

    /// <summary>In the middle of its card; what is too large for that, at half its size.</summary>
    private static void DrawThing(Area place, MarkedData thing)
    {
        var (g, x, y) = (place.G, place.X + place.Width / 2, place.Y + place.Height / 2);
        switch (thing)
        {
            case StoreData store:
                store.DrawPlan(g, x, place.Y + (place.Height - StoreData.PLAN_HEIGHT) / 2);
                break;
            case StoreParts furniture when furniture.Picture.Width > place.Width || furniture.Picture.Height > place.Height:
                Lib.BeginScale(g, x, y, .5f);
                furniture.DrawCenter(g, 0, 0, 0, 0);
                Lib.EndScale(g);
                break;
            case StoreParts furniture:
                furniture.DrawCenter(g, place.X, place.Y, place.Width, place.Height);
                break;
            case BaseDataExt model:
                model.DrawCenter(g, place.X, place.Y, place.Width, place.Height);
                break;
        }
    }

    private void Describe(Area place)
    {
        if (Things.ElementAtOrDefault(cards_.Shown) is not { } thing || !IsCardAtWork && !cards_.IsHovered)
        {
            return;
        }
        if (described_.Thing != thing)
        {
            thing.See();
            described_ = (thing, thing switch
            {
                StoreData store when store.GetNum() < 1 => $"{LT(store.explain_)}<br>{LT("「ボーナス」で、ふやせます")}",
                StoreData store => store.explain_,
                ChipModel scenery when scenery.IsMapChange() => $"{scenery.GetEffectExplain(true)}<br>{LT("お店の中に置いたとき")}",
                ChipModel { type_: ChipModel.TYPE_BUILD } building => building.GetEffectExplain(true),
                ChipModel entrance => entrance.explain_,
                StoreEquip equipment => equipment.Describe(),
                StoreParts => "席の数は大きさで決まります。あとは、見た目のお好みで。",
                _ => "",
            });
        }
        var name = place.Top(14, out place).Text(NameOf(thing), letters: Letters.Figures);
        if (thing is ChipModel { StyleName: var style })
        {
            name.Text(style, Graphics.ANCHOR_RIGHT, Palette.Sumi[2]);
        }
        else if (!IsWide && IsFree(thing))
        {
            name.Text(FREE, Graphics.ANCHOR_RIGHT, Palette.Leaf[1]);
        }
        if (thing is StoreData shop)
        {
            name = TellRoom(name, Icon.CookingPot, shop.equipNum_);
            name = TellRoom(name, Icon.Seat, shop.chairNum_);
            TellRoom(name, Icon.Person, shop.clerkNum_);
        }
        // Upright there is less room: a long text is written smaller there.
        place.Top(Math.Min(TEXT, place.Height), out place).Lines(described_.Text, color: Palette.Cedar[1], space: 2);
        if (thing is ChipModel { type_: ChipModel.TYPE_BUILD, buildEffectPopular_: var popular, buildEffectCharisma_: var charisma } && popular + charisma > 0 && place.Height >= Area.FIGURE)
        {
            place.Top(Area.FIGURE).Text(nearby_.Of((popular, charisma)), color: Palette.Leaf[1]);
        }
    }

    /// <summary>How many of something a shop has room for; answers the line before it.</summary>
    private static Area TellRoom(Area line, Icon icon, int count)
    {
        line.Right(13, out line).Text(Area.Figure(count), letters: Letters.Bold);
        line.Right(16, out line).Icon(icon);
        return line;
    }

    private void Take(MarkedData? thing)
    {
        if (thing is StoreData or ChipModel && thing is not ChipModel { buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT, type_: ChipModel.TYPE_BUILD })
        {
            Town.TurnTo(Player.MAP_MODE_MUSEUM);
        }
        switch (thing)
        {
            case StoreData store: Town.StoreBuildMode(store.id_); break;
            case ChipModel building: Town.BuildMode(building.id_); break;
            case StoreEquip equipment: Town.BuildKitchenMode(equipment.id_); break;
            case StoreParts furniture: Town.BuildInStoreMode(furniture.id_); break;
            default: return;
        }
        GoToTown();
    }

    private void UseTool(int tool)
    {
        switch (tool)
        {
            case COMBOS:
                Show(new ComboBookScreen());
                return;
            case MOVE:
                Town.ReplaceMode(0, Chosen);
                break;
            case REMOVE:
                Town.DestructMode(0, Chosen);
                break;
        }
        GoToTown();
    }

    private void GoToTown()
    {
        if (!IsBesideTown)
        {
            FormManager.GetInstance().ChangeCurrentForm(Town);
        }
    }

    internal static bool IsNew(MarkedData thing) => thing.new_ == 0;

    private static int? StockOf(MarkedData thing) =>
        thing is StoreData or ChipModel { noNumLimit_: 1 } || thing is StoreEquip equipment && equipment.IsNumLimit() ? ((BaseDataExt)thing).GetNum() : null;

    /// <summary>It costs nothing, however many are put up.</summary>
    private static bool IsFree(MarkedData thing) => StockOf(thing) == null && PriceOf(thing) == 0;

    private static string NameOf(MarkedData thing) => thing switch
    {
        StoreData store => store.name_, ChipModel building => building.name_, StoreEquip equipment => equipment.name_, StoreParts part => part.name_, _ => "",
    };

    private static int PriceOf(MarkedData thing) => thing switch
    {
        StoreData store => store.buildCost_, ChipModel building => building.buildCost_, StoreEquip equipment => equipment.price_, StoreParts part => part.price_, _ => 0,
    };
}
