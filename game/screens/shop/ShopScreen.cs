namespace form;

/// <summary>One of the player's shops: its rooms, how it does, and all that leads further into it.</summary>
/// <param name="first">Opens over it at once, as the page of one of its clerks; null for nothing.</param>
internal sealed class ShopScreen(StoreInfo shop, Screen? first = null) : Screen(SubForm.TYPE_STORE_EDIT)
{
    private const int COLUMNS = 3, BUTTON = 33, SHARE = 50;

    private readonly Written<int> share_ = new(static share => $"{share}%");

    private readonly Choice buttons_ = new(COLUMNS);

    private Screen? first_ = first;
    private Room[] rooms_ = [];

    private StoreInfo Shop => shop;

    private static bool HasBowls => Hub.bowlList_.Count(bowl => bowl.find_ != 1) > 1;

    protected override void Begin() => List();

    protected override void Update()
    {
        if (first_ is { } opened)
        {
            first_ = null;
            Visit(opened);
            return;
        }
        buttons_.Move(rooms_.Length);
        if (buttons_.IsPressed)
        {
            rooms_[buttons_.Current].Enter();
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>Shows something of the shop; afterwards the buttons tell what it has changed.</summary>
    private void Visit(Screen screen) => Show(screen, _ => List());

    /// <summary>On the street there is no queue to lay out.</summary>
    private void List()
    {
        var model = Shop.GetBaseModelData();
        var rooms = new List<Room>
        {
            new("店員", Icon.Person, $"{Shop.clerk_.Size()}/{model.clerkNum_}", () => Visit(new StaffScreen(Shop))) { IsUrgent = Shop.GetMissingStaff() != null },
            new("お品書き", Icon.MenuStrip, $"{Shop.menu_.Size()}/{model.menuNum_} · {Shop.sideMenu_.Size()}/{model.sideMenuNum_}", () => Visit(new DishesScreen(Shop)))
            {
                IsUrgent = Shop.menu_.IsEmpty() || Shop.FindTooDifficult() != null || !Shop.SideMenuOk(),
            },
            new("建築", Icon.Toolbox, "", Build) { IsNew = Array.Exists(Hub.storeEquipList_, equipment => equipment.find_ == 0 && equipment.new_ == 0) },
            new("内装", Icon.Seat, "", () => Visit(new InteriorScreen(Shop))) { IsNew = Array.Exists(Hub.storePartsList_, InteriorScreen.IsNew) },
        };
        if (HasBowls)
        {
            rooms.Add(new("丼", Icon.Bowl, "", () => Visit(new ShopBowlScreen(Shop))) { IsNew = Array.Exists(Hub.bowlList_, ShopBowlScreen.IsNew) });
        }
        if (Hub.player_.CheckEventFlag(Player.FLAG_OPEN_STRENGTH))
        {
            rooms.Add(new("食材道場", Icon.Dumbbell, "", () => Visit(new DojoScreen())));
        }
        if (!Shop.IsMainShop())
        {
            rooms.Add(new("行列 ＋", Icon.People, $"{Shop.waitFloors_.Size()}/{Hub.player_.state_[Player.STATE_LINE_FLOOR].Get()}", LengthenQueue));
            rooms.Add(new("行列 −", Icon.People, "", ShortenQueue));
        }
        rooms_ = [.. rooms];
        buttons_.Count = rooms_.Length;
    }

    private void Build()
    {
        ShowMapOf(Shop);
        Hub.frmGame_.LookAt(Shop.chips_.SelectMany(static row => row));
        Close();
        Show(new BuildScreen());
    }

    private void LengthenQueue()
    {
        if (Shop.waitFloors_.Size() >= Hub.player_.state_[Player.STATE_LINE_FLOOR])
        {
            Say("これ以上行列床を設置できません");
            return;
        }
        if (Shop.Map.GetSetWaitFloorList(Shop).IsEmpty())
        {
            // Whoever has taken a longer queue as a bonus would think that he doesn't have it.
            Say("行列の先がふさがっています。<br>まわりの物を動かすか、<br>短くして曲げましょう");
            return;
        }
        LookAtQueue(Shop);
        Hub.frmGame_.AddWaitFloorMode(Shop);
        FormManager.GetInstance().ChangeCurrentForm(Hub.frmGame_);
    }

    private void ShortenQueue()
    {
        if (Shop.waitFloors_.Size() < 2)
        {
            Say("撤去できる行列床がありません");
        }
        else
        {
            Visit(new QueueEndScreen(Shop));
        }
    }

    /// <summary>Shows the beginning of a shop's queue on the main screen, whatever map that shows.</summary>
    public static void LookAtQueue(StoreInfo shop)
    {
        ShowMapOf(shop);
        var chip = shop.GetTicketChip() ?? shop.chips_[0][0];
        Hub.frmGame_.SetCursor(chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y);
    }

    /// <summary>Turns the town to the street where the shop is.</summary>
    internal static void ShowMapOf(StoreInfo shop)
    {
        int map = shop.IsMainShop() ? Player.MAP_MODE_MAIN : Player.MAP_MODE_MUSEUM;
        if (Hub.player_.mapFocus_ != map)
        {
            Hub.frmGame_.TurnTo(map);
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Shop.name_);
        int lines = (rooms_.Length + COLUMNS - 1) / COLUMNS;
        var buttons = page.Bottom(lines * (BUTTON + Area.GAP) - Area.GAP, out page);
        for (int i = 0; i < rooms_.Length; i++)
        {
            DrawButton(buttons.Cell(i, COLUMNS, lines).Item(buttons_, i), rooms_[i]);
        }
        DrawFigures(page.Bottom(5 * Area.FIGURE + 3, out page));
        ShopPicture.Draw(page.Inset(0, 0, 0, 3), Shop, Shop.pattern_);
    }

    /// <summary>Its fame, its people, and what it has earned and spent this month.</summary>
    private void DrawFigures(Area place)
    {
        var row = place.Top(Area.FIGURE, out place);
        row.Column(0, 2).Value("人気", Shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR));
        row.Column(1, 2).Value("カリスマ", Shop.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA));
        row = place.Top(Area.FIGURE, out place);
        row.Column(0, 2).Value("調理", Shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_COOKING));
        row.Column(1, 2).Value("接客", Shop.GetClerkNum(HumanClerk.MAIN_CATEGORY_SERVICE));
        DrawWait(place.Top(Area.FIGURE, out place));
        place.Top(Area.FIGURE, out place).Money("今月の売上", Shop.monthlyIncome_);
        row = place.Top(Area.FIGURE, out place);
        row.Column(0, 2).Money("材料費", -Shop.monthlyCostRamen_);
        row.Column(1, 2).Tip("昇給は、来月の給料から").Money("給料", -Shop.monthlyCostClerk_);
    }

    /// <summary>What the guests wait for most, so that it can be mended: somebody who serves, somebody who cooks, or better equipment.</summary>
    private void DrawWait(Area row)
    {
        var most = Lack.Waiter;
        for (var lack = Lack.Cook; lack <= Lack.Kitchen; lack++)
        {
            most = Shop.GetLackShare(lack) > Shop.GetLackShare(most) ? lack : most;
        }
        int share = Shop.GetLackShare(most);
        row.Value("待ち時間", share == 0 ? "-" : share_.Of(share));
        if (share > 0)
        {
            bool isBoiler = most == Lack.Kitchen && Shop.CountBaskets() < 2;
            row.Inset(0, 0, SHARE, 1).Text(most switch { Lack.Waiter => "接客", Lack.Cook => "調理", _ => isBoiler ? "ゆで釜" : "厨房" }, Graphics.ANCHOR_RIGHT);
            if (isBoiler)
            {
                row.Tip(Shop.HasBetterBoilerInStock() ? "物置に、かごの多いゆで釜があります" : "かごの多いゆで釜は、そのうちだれかが持ってきます");
            }
        }
    }

    private static void DrawButton(Area button, Room room)
    {
        var face = button.Tag();
        face.Left(18, out face).Icon(room.Icon);
        face = face.Inset(2, 0, 0, 0);
        if (room.Figure == "")
        {
            face.Text(room.Name, letters: Letters.Bold);
        }
        else
        {
            face.Top(face.Height / 2, out face).Text(room.Name, letters: Letters.Bold);
            face.Text(room.Figure, color: room.IsUrgent ? Palette.Shu[1] : Palette.Cedar[1], letters: Letters.Small);
        }
        button.Mark(room.IsNew, room.IsUrgent);
        button.Touch();
    }

    /// <param name="Figure">How much there is of it, and how much room; "" for nothing to tell.</param>
    private sealed record Room(string Name, Icon Icon, string Figure, Action Enter)
    {
        public bool IsNew { get; init; }

        /// <summary>The shop can't open like this.</summary>
        public bool IsUrgent { get; init; }
    }
}
