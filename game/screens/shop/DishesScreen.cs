namespace form;

/// <summary>What a shop sells: its bowls, with what the guests think of each, and its side dishes.</summary>
/// <param name="isForeign">A friend's menu can only be looked at.</param>
/// <param name="fromTown">Opened from the main screen: whoever leaves without staff is sent to hire some.</param>
/// <param name="next">A new bowl that takes the first free line.</param>
internal sealed class DishesScreen(StoreInfo shop, bool isForeign = false, bool fromTown = false, RamenRecipe? next = null) : Screen(SubForm.TYPE_MENU_EDIT)
{
    private const int BOWLS = 0, SIDES = 1, TAKE_OFF = 0, ADD = 1, TAB = 70, WORDS = 19, FACE_STEP = 25;

    private readonly Tabs tabs_ = new();
    private readonly GuestChoice bowls_ = new() { ChoosesFirst = true, IsFree = true };
    private readonly Choice sides_ = new() { ChoosesFirst = true }, guest_ = new() { IsQuiet = true }, buttons_ = new(2) { IsQuiet = true };
    private readonly string[] names_ = new string[2];
    private Dish[] dishes_ = [];
    private Side[] sold_ = [];

    /// <summary>What stands on a menu without bowls. Whoever has come from another region has some that wait.</summary>
    private string blank_ = "";

    private ListPortrait portrait_ = null!;
    private string title_ = "お品書き";

    /// <param name="Trouble">What somebody in the kitchen lacks for it, or null.</param>
    private sealed record Dish(RamenRecipe Bowl, string Price, Opinion[] Opinions, string? Trouble);

    /// <param name="Missing">What the kitchen lacks for it.</param>
    private sealed record Side(CookMaterial Goods, SideFigures Figures, string Missing);

    /// <summary>Bowls below each other. Left and right go from guest to guest.</summary>
    private sealed class GuestChoice : Choice
    {
        public int Guest { get; set; }

        public int Guests { get; set; }

        internal override bool UsesSides => Guests > 1;

        private protected override void Step(int dx, int dy)
        {
            Guest = dx != 0 && Guests > 0 ? (Guest + dx + Guests) % Guests : Guest;
            base.Step(0, dy);
        }
    }

    private StoreInfo Shop => shop;

    private Choice Rows => tabs_.Current == BOWLS ? bowls_ : sides_;

    private int Limit => tabs_.Current == BOWLS ? Shop.GetBaseModelData().menuNum_ : Shop.GetBaseModelData().sideMenuNum_;

    private int Count => tabs_.Current == BOWLS ? dishes_.Length : sold_.Length;

    /// <summary>The head shop keeps its last bowl.</summary>
    private bool IsLastBowl => tabs_.Current == BOWLS && Shop.IsMainShop() && Count <= 1;

    private Dish? Chosen => tabs_.Current == BOWLS ? dishes_.ElementAtOrDefault(bowls_.Current) : null;

    /// <summary>The bowl that the words below the menu are about.</summary>
    private Dish? Shown => tabs_.Current == BOWLS ? dishes_.ElementAtOrDefault(bowls_.Shown) : null;

    /// <summary>What side dishes take isn't told to somebody who has it in his kitchen.</summary>
    protected override int? Lesson => tabs_.Current == SIDES
        ? Shop.IsSetEquip(StoreEquip.TYPE_FOOD) || Shop.IsSetEquip(StoreEquip.TYPE_DRINK) ? null : FixEvent.EV_FIRST_OPEN_SIDE_MENU
        : Array.Exists(dishes_, static dish => dish.Trouble != null) ? FixEvent.EV_FIRST_DIFFICLUT_MENU : null;

    protected override void Begin()
    {
        blank_ = isForeign || Hub.player_.takeMenu_.IsEmpty() || !Hub.player_.ramenRecipe_.IsEmpty() ? "お品書きはまだまっ白です" : "お品書きはまだまっ白です。<br>旅の前の一杯は「ワイロ」で<br>買いもどせます。";
        portrait_ = new(Area.GAP);
        title_ = isForeign || Hub.player_.GetAllMapPlayerStore().Size() > 1 ? LT("お品書き – <0>", LT(Shop.name_)) : title_;
        Read();
        buttons_.Current = Count < Limit ? ADD : TAKE_OFF;
        Focus = Count > 0 ? Rows : buttons_;
    }

    protected override void End() => portrait_.Dispose();

    /// <summary>Reads the menu anew, since something was put on it, taken off or changed.</summary>
    private void Read()
    {
        var guests = Opinion.GuestsOf(Shop);
        dishes_ = [.. Shop.menu_.Select(bowl => Read(bowl, guests))];
        sold_ = [.. Shop.sideMenu_.Select(goods => new Side(goods, SideFigures.Of(goods), FindMissing(goods)))];
        (bowls_.Count, bowls_.Guests, sides_.Count) = (dishes_.Length, guests.Length, sold_.Length);
        names_[BOWLS] = $"{LT("ラーメン")} {dishes_.Length}/{Shop.GetBaseModelData().menuNum_}";
        names_[SIDES] = $"{LT("サイド")} {sold_.Length}/{Shop.GetBaseModelData().sideMenuNum_}";
    }

    private Dish Read(RamenRecipe bowl, Customer[] guests)
    {
        var cook = isForeign ? null : Shop.CheckDifficult(bowl);
        return new(bowl, Area.Sum(bowl.GetSalePrice()), [.. guests.Select(guest => Opinion.Of(guest, bowl))], cook == null ? null : SubForm.GetDifficultText(cook.clerk_, bowl.GetDifficult()));
    }

    private string FindMissing(CookMaterial goods) => goods is not SideMenu dish || Shop.IsSetEquip(StoreInfo.GetMachineFor(dish)) ? ""
        : LT("厨房設備<co=a92c40><0></co>が必要です", LT((dish.mainType_ == SideMenu.MAIN_TYPE_DRINK ? StoreEquip.sideDrinkModel_ : StoreEquip.sideFoodModel_).name_));

    protected override void Update()
    {
        SetKeys(fromTown ? AppData.SOFT_TENIN : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (tabs_.Turn(2))
        {
            Focus = Count > 0 ? Rows : buttons_;
        }
        Rows.Move(Count);
        MoveGuest();
        MoveButtons();
        if (Rows.IsPressed)
        {
            OpenDish();
        }
        else if (guest_.IsPressed)
        {
            // Who speaks here, and who else lives in town.
            Show(new RegionScreen(Hub.player_.GetPrefecture(), true));
        }
        else if (buttons_.IsPressed)
        {
            Press(buttons_.Current);
        }
        else if (!isForeign && PressedListKey)
        {
            Press(TAKE_OFF);
        }
        else if (fromTown && (PressedSoft(AppData.SOFT_TENIN) || Pressed(Canvas.KEY_3) || Pressed(Canvas.KEY_6)))
        {
            // The button at the town's edge may be for another shop in sight.
            Close();
            Show(new StaffScreen(Shop, fromTown: true));
        }
        else if (!(fromTown && GoesOn()) && Back)
        {
            Leave();
        }
    }

    /// <summary>Left and right go from guest to guest on their words, too.</summary>
    private void MoveGuest()
    {
        int speakers = Chosen is { Trouble: null } dish && !isForeign ? dish.Opinions.Length : 0;
        (guest_.Columns, guest_.Current) = (Math.Max(speakers, 1), bowls_.Guest);
        guest_.Move(speakers);
        bowls_.Guest = speakers > 0 ? guest_.Current : bowls_.Guest;
    }

    /// <summary>Where nothing can be taken off, one button is left, and the arrows turn the tabs.</summary>
    private void MoveButtons()
    {
        buttons_.Columns = Count > 0 ? 2 : 1;
        buttons_.Move(isForeign ? 0 : 2);
        buttons_.Current = Count > 0 || isForeign ? buttons_.Current : ADD;
    }

    private void OpenDish()
    {
        if (Chosen != null)
        {
            Show(BowlPageScreen.OnMenu(Shop, bowls_.Current, isForeign), page =>
            {
                bowls_.Current = page.focus_;
                Read();
            });
        }
    }

    private void Press(int button)
    {
        if (button == ADD)
        {
            Add();
        }
        else if (Count > 0)
        {
            TakeOff();
            // A second half of the press would take off the next one, which has moved up.
            BeginPage();
        }
    }

    private void Add()
    {
        if (Count >= Limit)
        {
            Say(LT("お品書きは<br><0>品までです", Limit));
        }
        else if (tabs_.Current == BOWLS)
        {
            Show(new BowlsScreen(Shop), list => TakeIn(list.couseRamen_));
        }
        else
        {
            Show(new SideDishesScreen(), list => TakeIn(list.object_ as CookMaterial));
        }
    }

    private void TakeIn(RamenRecipe? bowl)
    {
        if (bowl != null)
        {
            Shop.AddMenu(bowl);
            Read();
            bowls_.Current = dishes_.Length - 1;
        }
    }

    private void TakeIn(CookMaterial? goods)
    {
        if (goods != null)
        {
            goods.Add(-1);
            Shop.AddSideMenu(goods);
            Read();
            sides_.Current = sold_.Length - 1;
        }
    }

    /// <summary>Bowls go back to the front of the stock, other things into theirs.</summary>
    private void TakeOff()
    {
        if (tabs_.Current == SIDES)
        {
            sold_[sides_.Current].Goods.Add(1);
            Shop.sideMenu_.RemoveElementAt(sides_.Current);
        }
        else if (IsLastBowl)
        {
            Say("本店の最後の一つは<br>はずせません");
            return;
        }
        else
        {
            var bowl = dishes_[bowls_.Current].Bowl;
            Shop.menu_.RemoveElement(bowl);
            bowl.parent_ = null;
            Hub.player_.ramenRecipe_.InsertElementAt(bowl, 0);
            (var following, next) = (next, null);
            if (following != null && Hub.player_.ramenRecipe_.RemoveElement(following))
            {
                TakeIn(following);
                return;
            }
        }
        Read();
    }

    /// <summary>Whoever came from the main screen and has no staff is sent to hire some.</summary>
    private void Leave()
    {
        if (fromTown && Shop.GetMissingStaff() is { } missing)
        {
            Say(missing);
            Show(new StaffScreen(Shop, fromTown: true));
        }
        Close();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, title_);
        if (fromTown && IsWide)
        {
            Hub.frmGame_.DrawWaysOn(g);
        }
        var tabs = page.Top(Area.TAB, out page);
        tabs.Tabs(tabs_, TAB, names_);
        tabs.TabKey();
        tabs.At(TAB, 0, TAB, Area.TAB).Mark(false, !isForeign && Array.Exists(sold_, static side => side.Missing != ""));
        if (!isForeign)
        {
            DrawButtons(page.Bottom(Area.BUTTON, out page));
        }
        DrawWords(page.Bottom(WORDS, out page));
        bool bowls = tabs_.Current == BOWLS;
        if (Shown is { } shown)
        {
            page = portrait_.Draw(page, bowls_, shown.Bowl, Shop.GetBowl(), Form.loopCounter_);
        }
        foreach (var row in page.Paper().Rows(Rows, bowls ? BowlRow.HEIGHT : SideFigures.ROW, empty: bowls ? blank_ : "サイドメニューはまだありません"))
        {
            if (bowls)
            {
                DrawBowl(row.Ground(), dishes_[row.Index], row.Index == bowls_.Shown);
            }
            else
            {
                sold_[row.Index].Figures.Draw(row.Ground(), isOff: sold_[row.Index].Missing != "");
            }
        }
    }

    private void DrawButtons(Area place)
    {
        bool canTakeOff = Count > 0 && !IsLastBowl;
        var takeOff = place.Column(TAKE_OFF, 2).Item(buttons_, TAKE_OFF).Button("外す", canTakeOff);
        if (canTakeOff)
        {
            takeOff.ListKey();
        }
        place.Column(ADD, 2).Item(buttons_, ADD).Button(tabs_.Current == BOWLS ? "ラーメンを追加" : "サイドを追加", Count < Limit);
    }

    private void DrawBowl(Area line, Dish dish, bool isShown)
    {
        var below = BowlRow.Draw(line.Inset(-3, 0, 0, 0), dish.Bowl, Shop.GetBowl(), dish.Price);
        if (dish.Trouble != null)
        {
            line.At(-2, 0, 16, 16).Icon(Icon.Warning);
        }
        DrawOpinions(below, dish.Opinions, isShown ? bowls_ : null);
    }

    private static void DrawOpinions(Area place, Opinion[] opinions, GuestChoice? read)
    {
        for (int i = 0, x = 0; i < opinions.Length && x + Opinion.WIDTH <= place.Width + 2; i++, x += FACE_STEP)
        {
            var card = place.At(x, 1, Opinion.WIDTH, Opinion.HEIGHT);
            if (read != null && card.IsHovered)
            {
                read.Guest = i;
            }
            opinions[i].Draw(card, read?.Guest == i);
        }
    }

    /// <summary>Faces side by side, as many as there is room for.</summary>
    public static void DrawOpinions(Area place, Opinion[] opinions) => DrawOpinions(place, opinions, null);

    /// <summary>What the guest says who is looked at, or what is wrong with a dish.</summary>
    private void DrawWords(Area line)
    {
        if (Shown is { Trouble: { } trouble })
        {
            line.Centred(trouble);
        }
        else if (Shown is { } dish && dish.Opinions.ElementAtOrDefault(bowls_.Guest) is { } opinion)
        {
            line = line.Item(guest_, bowls_.Guest);
            if (line.IsHovered || line.IsChosen)
            {
                line.Fill(line.IsChosen ? Palette.Amber[4] : Palette.Hinoki[4]);
            }
            line.Touch().Hand();
            opinion.Guest.DrawHead(line.G, line.X + 11, line.Y + 19, opinion.Face);
            line.Inset(23, 0, 0, 0).Text(opinion.Words, color: Palette.Cedar[1]);
        }
        else if (tabs_.Current == SIDES && sold_.ElementAtOrDefault(sides_.Shown) is { } side)
        {
            line.Centred(side.Missing != "" ? side.Missing : "食欲のある町ほど、よく売れます");
        }
    }
}
