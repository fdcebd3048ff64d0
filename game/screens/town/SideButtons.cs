namespace form;

/// <summary>
/// The ways to the shop that the player looks at: its dishes, its staff, and what can be built. A wide view has them at its left edge, an
/// upright one at its foot. What the shop needs right now stands below them, or at the edge of an upright view.
/// </summary>
internal sealed class SideButtons
{
    private const int WIDTH = 42, HEIGHT = 40, STEP = 46, X = 5, WIDE_Y = 96, UPRIGHT_Y = 75, FOOT = 3;

    private const int DISHES = 0, STAFF = 1, BUILD = 2, ALWAYS = 3;

    /// <summary>For a guest's shop there are only these.</summary>
    private const int VISIT = 0, GOODBYE = 1, FOR_GUESTS = 2;

    private const int SOUP_GIFT = 5;

    private const string
        SOUP_TALK = "あ、コンロのスープが切れちゃってますね。\tスープはお客さんがいるうちは作られませんので、このアイテムを使ってパパッとスープを作りましょう。\t全ての店舗に効果がありますので、とても便利ですよ",
        ANALYSIS_TALK = "わしじゃ！ラーメン博士じゃ！\tたくさん売れて宝箱マークのついたレシピがあるようじゃな。そのレシピを解析するといつもより良い結果になるようじゃ。\tよかったらそのレシピを解析してみないかな。\tあと、たくさん売れるほど宝箱の色が変化していくようじゃ。";

    private readonly Written<string> tooDifficult_ = new(static name => MyFormBase.LT("<0>は、むずかしすぎます", name));
    private readonly PadKey[] keys_ = new PadKey[ALWAYS];
    private int count_;
    private PadKey? need_, next_;

    /// <summary>The shop that they are for, or null.</summary>
    public StoreInfo? Shop { get; private set; }

    /// <summary>What an upright view has at its foot.</summary>
    public ReadOnlySpan<PadKey> Keys => keys_.AsSpan(0, count_);

    /// <summary>What they cover at the edge of a wide view.</summary>
    public (float Width, float Top, float Bottom) Place => count_ > 0 && Desk.IsWide ? (X + WIDTH + 2, WIDE_Y, WIDE_Y + STEP * count_) : default;

    private static AppData Hub => AppData.GetInstance();

    private static int[] Hints => Hub.save_.ints;

    /// <summary>How many stand at the edge of an upright view, beside each other.</summary>
    public int UprightCount => (next_ != null ? 1 : 0) + (need_ != null ? 1 : 0);

    /// <summary>Nothing can be pressed.</summary>
    public void Clear() => (Shop, count_, need_, next_) = (null, 0, null, null);

    /// <summary>Finds out what there is to press, and what is new behind it.</summary>
    /// <param name="shop">Null in a street where the player has none: there he can found one.</param>
    public void Look(StoreInfo? shop)
    {
        Clear();
        Shop = shop;
        var build = new PadKey("たてる", Icon.Toolbox, GameView.KEYID_BUILD, false, IsOpen(SubForm.TYPE_BUILD_2));
        if (shop == null)
        {
            (keys_[0], count_) = (build with { Trouble = "この町にはお店がありません" }, 1);
            return;
        }
        var visit = new PadKey("おとなり", Icon.House, GameView.KEYID_POUND, false, IsOpen(SubForm.TYPE_FRIEND_SHOP));
        if (shop.IsFriendStore())
        {
            keys_[VISIT] = visit;
            keys_[GOODBYE] = new("おわかれ", Icon.Door, GameView.KEYID_6, false, false);
            count_ = FOR_GUESTS;
            return;
        }
        next_ = shop.IsMainShop() && Visits.GuestShop != null ? visit : null;
        bool lesson = Hints[AppData.SAVEI_COCO_TOUCH_ENABLE_00] != 0 && Hints[AppData.SAVEI_COCO_TOUCH_00] == 0;
        bool applicant = shop.AddClerkCheck() && Array.Exists(Hub.clerkCreateList_, static clerk => clerk.find_ == 0 && clerk.new_ == 0);
        keys_[DISHES] = new("お品書き", Icon.MenuStrip, GameView.KEYID_7, lesson, IsOpen(SubForm.TYPE_MENU_EDIT), FindTrouble(shop));
        keys_[STAFF] = new("店員", Icon.Cook, GameView.KEYID_6, applicant, IsOpen(SubForm.TYPE_CLERK_LIST), shop.GetMissingStaff() ?? (shop.FindSleeper() != null ? "みんな寝ている持ち場があります" : null));
        keys_[BUILD] = build;
        count_ = ALWAYS;
        if (shop.IsSoupOut())
        {
            need_ = new("スープ", Icon.CookingPot, GameView.KEYID_8, false, false, "スープが切れています");
        }
        else if (Hub.player_.CheckEventFlag(Player.FLAG_OPEN_ANALYSIS) && shop.IsAnalysTiming())
        {
            need_ = new("解析", Icon.Magnifier, GameView.KEYID_9, false, false);
        }
    }

    private string? FindTrouble(StoreInfo shop) =>
        shop.menu_.IsEmpty() ? "お品書きはまだまっ白です" : shop.FindTooDifficult() is { } bowl ? tooDifficult_.Of(bowl.name_)
        : shop.SideMenuOk() ? null : "サイドメニューの設備がありません";

    /// <summary>The screen whose key was pressed, or null.</summary>
    /// <param name="say">Something may have to be said before it opens; null beside an open page, where only the lasting ones are there.</param>
    public Screen? TakePressed(Action<SubForm>? say)
    {
        var canvas = Canvas.GetInstance();
        if (Shop == null)
        {
            return count_ > 0 && canvas.CheckKeyPulse(1 << GameView.KEYID_BUILD) ? new BuildScreen(SubForm.BuildTab.TAB_STORE) : null;
        }
        if (Visits.GuestShop is { } guests && (next_ != null || Shop.IsFriendStore()) && canvas.CheckKeyPulse(Canvas.KEY_POUND))
        {
            return new FriendShopScreen(guests);
        }
        if (Shop.IsFriendStore())
        {
            return canvas.CheckKeyPulse(Canvas.KEY_6) ? new FriendGoodbyeScreen(Shop) : null;
        }
        if (canvas.CheckKeyPulse(Canvas.KEY_7))
        {
            Hints[AppData.SAVEI_COCO_TOUCH_00] = Hints[AppData.SAVEI_COCO_TOUCH_ENABLE_00] != 0 ? 1 : Hints[AppData.SAVEI_COCO_TOUCH_00];
            Hub.frmGame_.ComeTo(Shop);
            return new DishesScreen(Shop, fromTown: true);
        }
        if (canvas.CheckKeyPulse(Canvas.KEY_6))
        {
            Hub.frmGame_.ComeTo(Shop);
            return new StaffScreen(Shop, fromTown: true);
        }
        if (canvas.CheckKeyPulse(1 << GameView.KEYID_BUILD))
        {
            return new BuildScreen();
        }
        return say != null && need_ is { } need && canvas.CheckKeyPulse(1 << need.Key) ? OpenNeed(need.Key, say) : null;
    }

    /// <param name="isBesidePage">A page is open, and the lasting ones lead on from there.</param>
    public void Draw(Graphics g, bool isBesidePage = false)
    {
        // The main menu hangs over them.
        if (Shop?.IsClosed == true || Desk.IsWide && IsOpen(SubForm.TYPE_MAIN_MENU))
        {
            return;
        }
        int x = X, y = Desk.IsWide ? WIDE_Y : UPRIGHT_Y;
        foreach (var key in Desk.IsWide ? Keys : default)
        {
            DrawButton(g, key, x, y);
            y += STEP;
        }
        // Low windows and festivals leave no room for one more row.
        foreach (var key in isBesidePage ? default : (ReadOnlySpan<PadKey?>)[next_, need_])
        {
            if (key is { } shown)
            {
                DrawButton(g, shown, x, y);
                x += STEP;
            }
        }
    }

    private static void DrawButton(Graphics g, in PadKey key, int x, int y)
    {
        var place = new Area(null, g, x, y, WIDTH, HEIGHT);
        place.PictureButton(key, 20, FOOT, place.IsHovered, GameView.GetInstance().CheckFirstTouch(GameView.ID_EXT_BUTTON, key.Key));
        place.Press(GameView.ID_EXT_BUTTON, key.Key, reach: 2, key.Trouble);
    }

    private Screen OpenNeed(int key, Action<SubForm> say)
    {
        if (key == GameView.KEYID_8)
        {
            if (IsFirst(AppData.SAVEI_COCO_TOUCH_SOUP_OUT))
            {
                say(SubForm.MakeTalkForm(Talk.TYPE_OPERATOR, SOUP_TALK, "").Advise());
                say(new RewardScreen(new GivenReward(Get.Item(ItemData.soupCharge_.id_, SOUP_GIFT))).Open());
            }
            return new SoupRefillScreen();
        }
        if (IsFirst(AppData.SAVEI_COCO_TOUCH_ANALYSIS))
        {
            say(SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, ANALYSIS_TALK, "").Advise());
        }
        ZanvoService.Count("analysisshort");
        return new LaboratoryScreen(Shop);
    }

    private static bool IsFirst(int hint)
    {
        bool first = Hints[hint] == 0;
        Hints[hint] = 1;
        return first;
    }

    private static bool IsOpen(int type) => FormManager.GetInstance().IsOpen(type);
}
