namespace form;

/// <summary>What the page about a bowl was opened for.</summary>
internal enum BowlPurpose
{
    /// <summary>It is the player's: it gets a name, toppings and items.</summary>
    Own,

    /// <summary>It has just been made.</summary>
    New,

    /// <summary>It is chosen for a menu. Its number in the list is the form's result.</summary>
    Choice,

    /// <summary>It is to win a rally.</summary>
    Rally,

    /// <summary>Others sell it.</summary>
    Foreign,

    /// <summary>It can be bought back for medals.</summary>
    Old,
}

/// <summary>A bowl from near: what it looks like, what it is worth, and who loves it. Its soup and its noodles tell more when they are pressed.</summary>
/// <param name="list">The bowls that can be turned to.</param>
/// <param name="bowls">What they are served in; null for the bowls of their own shops.</param>
/// <param name="isSold">Rivals lower what those are worth that are on a menu.</param>
/// <param name="rally">Whose judges count.</param>
/// <param name="isTasted">Guests taste it as soon as the page closes, with the toppings that it has then.</param>
/// <param name="isForShops">After that it can be sold at once.</param>
/// <param name="team">Is to cook it at an event, or null.</param>
internal sealed class BowlPageScreen(
    List<RamenEntry> list, int first = 0, Bowl[]? bowls = null, BowlPurpose purpose = BowlPurpose.Own, bool isSold = false, RallyData? rally = null,
    bool isTasted = false, bool isForShops = false, Vector<Clerk>? team = null)
    : Screen(SubForm.TYPE_RA_MEN_DETAIL_2)
{
    /// <summary>In half-width letters.</summary>
    private const int NAME_LENGTH = 32;

    private const int SOUP = 0, NOODLES = 1, LINES = 5, FACES = 22, SPACE = 3;

    private readonly Tabs pages_ = new();
    private readonly Choice halves_ = new(2) { IsQuiet = true }, buttons_ = new() { IsQuiet = purpose == BowlPurpose.New };

    /// <summary>The picture of a new bowl. While the keys are here, Enter finishes it.</summary>
    private readonly Choice bowl_ = new() { Count = 1 };

    private readonly List<Customer> lovers_ = [];
    private (string Caption, Action Press)[] commands_ = [];
    private string[] captions_ = [];
    private BowlPortrait portrait_ = null!;
    private FigureRow[] figures_ = [];
    private string soup_ = "", noodles_ = "", remark_ = "";

    /// <summary>What is wrong with it, which takes the remark's place; null for nothing.</summary>
    private string? warning_;

    /// <summary>The half whose figures are shown in place of the bowl's; -1 for none.</summary>
    private int open_ = -1;
    private bool presented_;

    /// <summary>The bowls on a shop's menu, one after the other.</summary>
    /// <param name="isForeign">It isn't the player's.</param>
    public static BowlPageScreen OnMenu(StoreInfo shop, int index, bool isForeign = false)
    {
        if (isForeign)
        {
            return new([.. shop.menu_.Select(recipe => new RamenEntry(recipe))], index, shop.GetBowl(), BowlPurpose.Foreign);
        }
        int[] place = Hub.player_.GetStoreIndex(shop);
        return new([.. shop.menu_.Select(recipe => new RamenEntry(recipe, place[0], place[1]))], index, shop.GetBowl(), isSold: true);
    }

    internal override int MainKey => Focus == bowl_ ? 1 : -1;

    private List<RamenEntry> Listed => list;

    private RamenRecipe Bowl => Listed[pages_.Current].Recipe;

    internal override bool MayLeave => !isTasted;

    protected override void Begin()
    {
        portrait_ = new();
        pages_.Current = first;
        commands_ = purpose switch
        {
            BowlPurpose.Own => [("名前を変更", Rename), ("アイテム", UseItem), ("トッピング", AddToppings)],
            BowlPurpose.New => [("名前を変更", Rename), ("トッピング", AddToppings)],
            BowlPurpose.Choice => [("売り出す", () => Form.Pop(pages_.Current)), ("トッピング", AddToppings)],
            BowlPurpose.Rally => [("アイテム", UseItem), ("トッピング", AddToppings)],
            BowlPurpose.Old => [("購入", AskForPrice)],
            _ => [("スキル", ShowSkills)],
        };
        captions_ = [.. commands_.Select(command => command.Caption)];
        buttons_.Current = purpose == BowlPurpose.Choice ? 0 : commands_.Length - 1;
        Focus = buttons_;
        Read();
    }

    protected override void End() => portrait_.Dispose();

    protected override void Update()
    {
        // Whoever still taps through what was learnt doesn't mean to serve a bare bowl.
        int wayOut = purpose != BowlPurpose.New ? AppData.SOFT_MODORU : Form.update_ < READS ? AppData.SOFT_NONE : AppData.SOFT_COMP;
        SetKeys(purpose is BowlPurpose.Foreign or BowlPurpose.New ? AppData.SOFT_NONE : AppData.SOFT_SKILL, wayOut);
        if (pages_.Turn(Listed.Count))
        {
            Read();
        }
        bowl_.Move(1);
        halves_.Move(2);
        buttons_.Move(commands_.Length);
        if (purpose == BowlPurpose.New && !presented_)
        {
            presented_ = true;
            // What it was made of has learnt since the page was opened.
            Read();
            Hub.eventList_[FixEvent.EV_RAMEN_COMP].ExeEvent(Bowl.name_);
        }
        else if (halves_.IsPressed)
        {
            open_ = open_ == halves_.Current ? -1 : halves_.Current;
            ReadFigures();
            // A second half of the press would close it again.
            BeginPage();
        }
        else if (buttons_.IsPressed)
        {
            commands_[buttons_.Current].Press();
        }
        else if (Back || PressedSoft(AppData.SOFT_COMP) || bowl_.IsPressed)
        {
            if (isTasted)
            {
                Show(new TastingScreen(Bowl, isForThem: isForShops && ShopInSight.IsMainShop()));
                Show(new CheckWishScreen(Bowl));
                if (isForShops)
                {
                    Show(OfferToSell(Bowl));
                }
            }
            Close();
        }
        else if (PressedSoft(AppData.SOFT_SKILL))
        {
            ShowSkills();
        }
    }

    /// <summary>The player's shop that he looks at.</summary>
    private static StoreInfo ShopInSight => Hub.frmGame_.ShownShop is { } shown && shown.IsPlayerStore() ? shown : Hub.player_.GetMainShopInfo();

    /// <summary>Asks whether a new bowl shall be sold in the shop that the player looks at. If its menu is full, it is opened, so that another one can make way.</summary>
    public static AskScreen OfferToSell(RamenRecipe bowl)
    {
        var shop = ShopInSight;
        bool isFull = shop.FreeLines < 1;
        string question = (isFull, Hub.player_.OwnStores().Count() > 1) switch
        {
            (true, false) => "お品書きは、いっぱいです。<br>なにか、はずしますか？\tお品書きを見る\tあとで",
            (true, true) => "「<1>」のお品書きは、いっぱいです。<br>なにか、はずしますか？\tお品書きを見る\tあとで",
            (false, false) => "「<0>」を<br>お品書きに、のせますか？\tはい\tあとで",
            (false, true) => "「<0>」を<br>「<1>」のお品書きに、のせますか？\tはい\tあとで",
        };
        var talk = SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, question, $"{bowl.name_}\t{shop.SpokenName}");
        if (shop.CheckDifficult(bowl) is { } cook)
        {
            // Its page has judged by the cooks of the head shop, who may be far better.
            talk.textAry_[0] += "<br>" + SubForm.GetDifficultText(cook.clerk_, shop.GetDifficult(bowl));
        }
        return new(talk, answer =>
        {
            if (answer == 0 && isFull)
            {
                AppData.Push(new DishesScreen(shop, next: bowl));
            }
            else if (answer == 0 && Hub.player_.ramenRecipe_.RemoveElement(bowl))
            {
                shop.AddMenu(bowl);
            }
        }, first: isFull ? 1 : 0, back: 1) { CanWait = true };
    }

    /// <summary>Writes out what stands on the page.</summary>
    private void Read()
    {
        Form.focus_ = pages_.Current;
        portrait_.Show(Bowl, bowls);
        (soup_, noodles_) = (Bowl.soup_.GetName(), Bowl.noodles_.GetName());
        lovers_.Clear();
        Customer[] guests = Opinion.GuestsOf(Bowl.Shop);
        foreach (var guest in guests)
        {
            if (Opinion.Of(guest, Bowl).Loves)
            {
                lovers_.Add(guest);
            }
        }
        remark_ = rally != null ? LT("審査員の好み スープ<0>人 麺<1>人", $"{rally.GetLikeSoupNum(Bowl)}\t{rally.GetLikeNoodlesNum(Bowl)}")
            : purpose == BowlPurpose.Old ? $"{LT(PlayerBase.MEDAL_NAME)} {Area.Count(Bowl.GetMedalCost())}"
            : lovers_.Count > 0 ? "" : Array.Exists(guests, static guest => guest.IsLikeFound()) ? "大好きなお客さんは、まだいません" : "だれの好みも、まだわかりません";
        warning_ = rally != null || purpose is BowlPurpose.Old or BowlPurpose.Foreign ? null
            : FindObjection() ?? (IsLowered(Bowl) ? FigureRow.LOWERED : null);
        ReadFigures();
    }

    private void ReadFigures() => figures_ = open_ == SOUP ? FigureRow.Of(Bowl.soup_) : open_ == NOODLES ? FigureRow.Of(Bowl.noodles_) : FigureRow.Of(Bowl, isSold, team);

    /// <summary>Why there would be little joy of it, or null. At an event nobody asks for the price.</summary>
    private string? FindObjection() => team == null && Opinion.IsTooDear(Bowl) ? "いまのお客さんには高すぎます"
        : Bowl.IsTooHardFor(team, Bowl.GetDifficult(team)) ? SubForm.TOO_HARD : null;

    private static bool IsLowered(RamenRecipe bowl) => Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).Any(bowl.IsRivalEffectParam);

    private void AddToppings() => Show(new ToppingScreen(Bowl, Hub.player_.GetMainShopInfo().GetBowl(), team), _ =>
    {
        Read();
        Focus = purpose == BowlPurpose.New ? bowl_ : buttons_;
    });

    private void UseItem() => Show(new ItemsScreen(bowl: Bowl), _ => Read());

    private void Rename()
    {
        var bowl = Bowl;
        Show(new MainPanel("ラーメンの名前", bowl.name_, NAME_LENGTH, name => bowl.name_ = name));
    }

    /// <summary>The skills of all bowls in the list, beginning with this one.</summary>
    private void ShowSkills() => Show(new BowlSkillsScreen([.. Listed.Select(entry => entry.Recipe)], pages_.Current), skills =>
    {
        pages_.Current = skills.focus_;
        Read();
    });

    private void AskForPrice() => AskToPay(LT("<0>を<br>購入しますか", Bowl.name_) + (FindObjection() is { } objection ? "<br>" + LT(objection) : ""), new(Medals: Bowl.GetMedalCost()), BuyBack);

    /// <summary>Where medals are, old bowls can be bought as well: then the list tells which are left.</summary>
    protected override void Refresh()
    {
        if (purpose == BowlPurpose.Old && Listed.Exists(static entry => !Hub.player_.takeMenu_.Contains(entry.Recipe)))
        {
            Close();
        }
    }

    private void BuyBack()
    {
        var bowl = Bowl;
        ZanvoService.Count("buyoldrecipe");
        Hub.player_.ramenRecipe_.Add(bowl);
        Hub.player_.takeMenu_.RemoveElement(bowl);
        // Whoever has cooked it for years knows how its halves go together.
        Hub.player_.AddCompati(bowl.noodles_, bowl.soup_);
        Hub.AutoSave();
        Close();
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, Bowl.name_);
        page.Pages(pages_, Bowl.name_);
        var buttons = page.Bottom(Area.BUTTON, out page);
        buttons.Buttons(buttons_, captions_);
        if (commands_.Length > 1)
        {
            buttons.Column(commands_.Length - 1, commands_.Length).Dot(KitchenNews.WaitIn(SubForm.TYPE_RAMEN_LIST_2));
        }
        DrawRemark(page.Bottom(FACES + SPACE, out page).Inset(0, 0, 0, SPACE));
        FigureRow.Draw(page.Bottom(LINES * Area.FIGURE, out page), figures_);
        var halves = page.Bottom(Area.SLIP + SPACE, out page).Inset(0, 0, 0, SPACE);
        DrawHalf(halves.Column(SOUP, 2), SOUP, soup_).Icon(Icon.CookingPot);
        DrawHalf(halves.Column(NOODLES, 2), NOODLES, noodles_).Icon(Icon.Flour);
        var picture = page.Inset(0, 0, 0, SPACE);
        portrait_.Draw(purpose == BowlPurpose.New ? picture.Item(bowl_, 0) : picture, Form.loopCounter_);
    }

    /// <summary>Answers where its picture goes.</summary>
    private Area DrawHalf(Area slip, int half, string name)
    {
        slip = slip.Item(halves_, half);
        bool isOpen = open_ == half;
        slip.Plate(isOpen || slip.IsChosen || slip.IsHovered ? Palette.Amber[1] : Palette.Hinoki[1], isOpen ? Palette.Amber[3] : Palette.Hinoki[4]);
        slip.Touch().Hand();
        var words = slip.Inset(20, 0, 3, 0);
        words.Name(BowlRow.Fit(name, words.Width));
        return slip.At(3, 2, 14, 14);
    }

    /// <summary>Who loves it, or what else there is to say.</summary>
    private void DrawRemark(Area line)
    {
        if ((warning_ ?? remark_) is { Length: > 0 } words)
        {
            line.Centred(words, warning_ != null ? Palette.Shu[1] : Palette.Sumi[1]);
            return;
        }
        line.Left(48, out line).Inset(3, 0, 0, 0).Text("大好き", color: Palette.Sumi[1]);
        int step = Math.Min(FACES + 2, line.Width / Math.Max(lovers_.Count, 1));
        for (int i = 0; i < lovers_.Count; i++)
        {
            lovers_[i].DrawHead(line.G, line.X + step * i + 11, line.Y + 21, Customer.HEAD_SMILE);
        }
    }
}
