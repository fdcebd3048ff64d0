namespace form;

/// <summary>
/// The room behind the shop. At the left the player's own things stand in a cupboard, and what he could buy; at the right a kid sells for medals.
/// An upright view shows one side at a time.
/// </summary>
/// <param name="opensMedals">The medals' side has the keys at first.</param>
/// <param name="isShop">Things are bought, not used.</param>
/// <param name="clerk">Only what helps him is here.</param>
/// <param name="bowl">Only what makes it better is here.</param>
/// <param name="wanted">The thing for which the player has come.</param>
internal abstract partial class BackRoomScreen(int type, bool opensMedals, bool isShop = false, Clerk? clerk = null, RamenRecipe? bowl = null, ItemData? wanted = null) : Screen(type)
{
    private const int BUY = 0, USE = 1;

    private readonly Tabs tabs_ = new();
    private readonly Choice things_ = new(5) { ChoosesFirst = true }, thingButtons_ = new(2) { IsQuiet = true, Current = USE };
    private bool isAtMedals_ = opensMedals;
    private ResourceManager? pictures_;
    private ItemData[] items_ = [];
    private HumanClerk[] workers_ = [];

    private static Player Player => Hub.player_;

    protected override Choice Selected => things_;

    public ItemData? ChosenItem => items_.ElementAtOrDefault(things_.Current);

    /// <summary>Only what helps somebody or something is here.</summary>
    private bool IsForOne => clerk != null || bowl != null;

    protected override int? Lesson => isShop ? FixEvent.EV_ITEM_SHOP_FIRST_GREETING : null;

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_ = new();
        pictures_.Load(1, AppData.RES_ROOM, 0);
        ListItems();
        things_.Current = Math.Max(Array.IndexOf(items_, wanted), 0);
        ListOffers();
        Focus = isAtMedals_ ? offers_ : things_;
    }

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        pictures_?.Dispose();
        MarkedData.EndNewMarks(Hub.itemList_);
        MarkedData.EndNewMarks(Hub.medalList_);
        Array.ForEach(Hub.itemList_, static item => item.EndStockMark());
    }

    private void ListItems()
    {
        workers_ = [.. ItemWork.ListWorkers().OrderBy(worker => Member.FreshnessOf(worker.clerk_, worker))];
        items_ = Array.FindAll(Hub.itemList_, item => (item.stockFlag_ == 0 || !isShop && item.GetNum() > 0)
            && (bowl != null ? item.IsRamenItem()
                : clerk != null ? item.IsClerkParamUp() || item.IsRenamer()
                : tabs_.Current == 0 || (item.IsRenamer() ? ItemData.MAIN_TYPE_CLERK : item.mainType_) == tabs_.Current - 1));
        things_.Count = items_.Length;
    }

    protected override void Update()
    {
        SetKeys(IsForOne ? AppData.SOFT_NONE : AppData.SOFT_KIRIKAE, AppData.SOFT_MODORU);
        if (tabs_.IsTapped)
        {
            (isAtMedals_, Focus) = (false, things_);
        }
        if (!isAtMedals_ && tabs_.Turn(IsForOne ? 1 : kinds_.Length))
        {
            things_.Reset();
            ListItems();
        }
        things_.Move(items_.Length);
        thingButtons_.Move(ChosenItem == null ? 0 : 2);
        offers_.Move(stand_.Length);
        offerButton_.Move(1);
        isAtMedals_ = IsWide && Focus is { } focus ? focus == offers_ || focus == offerButton_ : isAtMedals_;
        if (PressedSoft(AppData.SOFT_KIRIKAE))
        {
            isAtMedals_ = !isAtMedals_;
            Focus = isAtMedals_ ? offers_ : things_;
        }
        else if (things_.IsPressed)
        {
            Press(Buys(ChosenItem!) ? BUY : USE, ChosenItem!);
        }
        else if (thingButtons_.IsPressed)
        {
            Press(thingButtons_.Current, ChosenItem!);
        }
        else if (offers_.IsPressed || offerButton_.IsPressed)
        {
            stand_[offers_.Current].Take();
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>In the shop items are bought, elsewhere used; what the player doesn't have he can buy first.</summary>
    private bool Buys(ItemData item) => isShop || item.GetNum() == 0;

    private void Press(int button, ItemData item)
    {
        if (button == USE)
        {
            Use(item);
        }
        else if (item.stockFlag_ == 0)
        {
            AskToBuy(item, ListItems);
        }
        else
        {
            Say("今は売っていません");
        }
    }

    private void Use(ItemData item)
    {
        if (item.GetNum() == 0)
        {
            Say(LT("<0>が<br>ありません", LT(item.GetName())));
        }
        else if (ItemWork.FindObstacle(item) is { } obstacle)
        {
            Say(obstacle);
        }
        else if (item.IsClerkParamUp() || item.IsRenamer())
        {
            Visit(clerk == null ? new StaffListScreen(item) : ClerkScreen.Of(clerk, item));
        }
        else if (item.IsRamenItem())
        {
            Visit(bowl == null ? new BowlsScreen(item: item) : new BowlItemScreen([WhereSold(bowl)], 0, item));
        }
        else if (item == ItemData.GetPointItem())
        {
            item.Add(-1);
            Visit(new RewardScreen(new GivenReward(Get.Point(item.effectValue_))));
        }
        else if (ItemWork.Use(item))
        {
            Visit(new ItemWorksScreen(item, 1));
        }
        else
        {
            Say("今使っても<br>効果がありません");
        }
    }

    /// <summary>Shows another screen; afterwards other things may stand here.</summary>
    private void Visit(Screen screen) => Show(screen, _ => Refresh());

    protected override void Refresh()
    {
        ListItems();
        ListOffers();
    }

    private static RamenEntry WhereSold(RamenRecipe recipe)
    {
        int[] place = recipe.parent_ == null ? [-1, -1] : Player.GetStoreIndex(recipe.parent_);
        return new(recipe, place[0], place[1]);
    }
}

/// <summary>The player looks through his own things, for somebody or for a bowl if he came from there.</summary>
internal sealed class ItemsScreen(bool isShop = false, Clerk? clerk = null, RamenRecipe? bowl = null, ItemData? wanted = null)
    : BackRoomScreen(SubForm.TYPE_ITEM_LIST, false, isShop, clerk, bowl, wanted);
