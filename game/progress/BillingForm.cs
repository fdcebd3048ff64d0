/*
 * Runs the shop from its list to the purchase, and the screen that shows what a bundle held.
 * InitExShop fills goods_ and, if the shop was opened for something, goes straight to its offer;
 * otherwise ProExShop lets the player choose. Look puts the choice into sold_ and switches
 * processStep_ to BUYING, from where ProBuying sets the number and calls Buy. Buy checks medals
 * and obstacles, has Receive hand out the goods, takes the medals and saves. The drawing methods
 * read the same fields, so sold_ has to be set before an offer or a receipt is drawn.
 */
namespace form;

/// <summary>The recommended shop, which takes medals.</summary>
public sealed class BillingForm : SubForm
{
    public const int TYPE_EX_SHOP = 905, TYPE_EX_SHOP_CHECK = 907;

    /// <summary>
    /// ROWS is how many goods are in sight at once, and GOODS_STEP the height of a line in a
    /// bundle. ROOM_STEP is what one purchase adds to the waiting room.
    /// </summary>
    private const int ROW_STEP = 48, ROWS = 4, ROOM_STEP = 5, GOODS_STEP = 22;

    /// <summary>
    /// The values of processStep_: the list has the keys, or the offer on top of it has.
    /// </summary>
    private const int CHOOSING = 0, BUYING = 1;

    /// <summary>
    /// On closing, only goods whose newDelete_ was set to 0 by being drawn lose their mark as new.
    /// What was never scrolled into sight keeps it for the next visit. The check screen stays until
    /// select or back is pushed.
    /// </summary>
    internal static readonly Screen
        exShopScreen_ = new Screen<BillingForm>(TYPE_EX_SHOP)
        {
            Init = form => form.InitExShop(), Update = form => form.ProExShop(), Draw = (form, g) => form.DrawExShop(g),
            Finish = form => Array.ForEach(apdat_.medalList_, item => item.new_ = item.newDelete_ == 0 ? Lib.NO : item.new_),
        },
        exShopCheckScreen_ = new Screen<BillingForm>(TYPE_EX_SHOP_CHECK)
        {
            Update = form => !form.IsPushSelect && !form.IsPushBack || form.Pop(), Draw = (form, g) => form.DrawReceived(g),
        };

    /// <summary>
    /// Taken when the shop opens and again after each purchase. select_ is an index into it, so the
    /// two have to change together.
    /// </summary>
    private MedalItem[] goods_ = [];
    /// <summary>
    /// The thing on offer. Set before the shop opens, it makes that very item the one to start
    /// with; on the check screen it is the bundle received.
    /// </summary>
    private MedalItem sold_;

    /// <summary>What the shop was opened for, and how much of it is needed.</summary>
    private int wished_ = -1;
    /// <summary>
    /// Only shown in the offer for comparison; it doesn't bar a smaller purchase. At 0 the
    /// comparison is left out.
    /// </summary>
    private long need_;

    public BillingForm(int type) : base(type)
    {
    }

    public static BillingForm CreateBuyMoney(long need) => Create(MedalItem.TYPE_MONEY, need);

    public static BillingForm CreateBuyPoint(long need) => Create(MedalItem.TYPE_POINT, need);

    /// <summary>
    /// Looks for this very item rather than for a type, so wished_ stays -1.
    /// </summary>
    public static BillingForm CreateBuyRankBonus() => new(TYPE_EX_SHOP) { sold_ = MedalItem.rankBonus_ };

    public static BillingForm CreateBuyRoomAdd() => Create(MedalItem.TYPE_ROOM_ADD);

    public static BillingForm CreateSugorokuConfig() => Create(MedalItem.TYPE_SUGOROKU_CONFIG);

    public static BillingForm CreateBuyPointLimitUp() => Create(MedalItem.TYPE_POINT_LIMIT_UP);

    /// <summary>The book that tells what is loved at events.</summary>
    public static BillingForm CreateBuyGuide() => Create(MedalItem.TYPE_OSUSUME);

    /// <summary>The list of what came with a bundle.</summary>
    public static BillingForm CreateExShopCheck(MedalItem item) => new(TYPE_EX_SHOP_CHECK) { sold_ = item };

    /// <summary>What is sold now, in the order of the list.</summary>
    public static MedalItem[] GetGoods() => [.. apdat_.medalList_.Where(item => item.IsListUp()).OrderBy(item => item.sortID_)];

    /// <summary>Whether the shop sells something of that type now. The main screen asks in every frame.</summary>
    public static bool Sells(int type)
    {
        // A plain loop that ends at the first match, where GetGoods would filter, sort and build
        // an array in each frame.
        foreach (var item in apdat_.medalList_)
        {
            if (item.type_ == type && item.IsListUp())
            {
                return true;
            }
        }
        return false;
    }

        /// <summary>
        /// Doesn't ask whether the thing is on sale: if it isn't, InitExShop finds nothing and the
        /// shop opens with its list.
        /// </summary>
        private static BillingForm Create(int type, long need = 0) => new(TYPE_EX_SHOP) { wished_ = type, need_ = need };

    /// <summary>
    /// A line of a script holds the kind first and then which one of it. Kinds without a case of
    /// their own are taken as items.
    /// </summary>
    private static int[] GetReward(int[] line, int count) => line[0] switch
    {
        MedalItem.SCR_NOODLES => Get.Noodles(line[1], count),
        MedalItem.SCR_SOUP => Get.Soup(line[1], count),
        MedalItem.SCR_TOPPING => Get.Topping(line[1], count),
        MedalItem.SCR_SIDE => Get.SideMenu(line[1], count),
        _ => Get.Item(line[1], count),
    };

    /// <summary>
    /// Decides whether the offer has a row for the number. Without one, selectX_ stays at the 1
    /// that Look gave it.
    /// </summary>
    private bool HasNumber => sold_.type_ is MedalItem.TYPE_POINT or MedalItem.TYPE_MONEY || sold_.IsSingleItem();

    private void InitExShop()
    {
        // Marks all as not yet seen; DrawGoods sets 0 for those it draws, and Finish goes by that.
        Array.ForEach(apdat_.medalList_, item => item.newDelete_ = 1);
        goods_ = GetGoods();
        // Finds the item itself or the first one of the wished type in the order of the shelf.
        int wished = Array.FindIndex(goods_, item => item == sold_ || item.type_ == wished_);
        if (wished >= 0)
        {
            select_ = wished;
            Look();
        }
    }

    /// <summary>Takes the selected thing from the shelf.</summary>
    private void Look() => (sold_, processStep_, selectX_, selectY_) = (goods_[select_], BUYING, 1, NUMBER_ROW);

    private bool ProExShop()
    {
        formMan_.DrawAllForms();
        if (processStep_ == BUYING)
        {
            // Returns before the scrolling below, so the list stands still while an offer is open.
            return ProBuying();
        }
        SlipScrollControl(goods_.Length, ROWS, ROW_STEP);
        if (IsPushBack)
        {
            return Pop();
        }
        // With an empty shelf select_ is 0 and so is the length; nothing can then be taken from
        // it.
        if (IsPushSelect && select_ < goods_.Length)
        {
            Look();
        }
        return true;
    }

    private bool ProBuying()
    {
        if (IsPushBack)
        {
            // Leaves only the offer, even if the shop was opened for it. The list takes a second
            // push to close.
            processStep_ = CHOOSING;
            return true;
        }
        if (!HasNumber)
        {
            // Held on the button in each frame, so a thing without a number is bought with a
            // single push.
            selectY_ = DECIDE_ROW;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_UP) || IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            // Swaps 0 and 1, the only two rows, so up and down do the same.
            selectY_ = 1 - selectY_;
        }
        if (selectY_ == NUMBER_ROW)
        {
            selectX_ = ChangeNumber(selectX_, GetMost());
        }
        // The old row is compared and then the row moves on: a push on the number leads to the
        // button, and only a push there buys. After a purchase the row is out of use until Look
        // sets it again.
        if (IsPushSelect && selectY_++ == DECIDE_ROW)
        {
            processStep_ = CHOOSING;
            return Buy(selectX_);
        }
        return true;
    }

    /// <summary>As many as there are medals and room for.</summary>
    private int GetMost()
    {
        var player = apdat_.player_;
        // Rounded down: 17 medals at a price of 5 are enough for 3. A price of 0 is counted as 1
        // here to avoid dividing by zero.
        int medals = player.GetMedalNum() / Math.Max(sold_.GetPrice(), 1);
        // The last case needs a single item. ProBuying asks only on the number row, which goods
        // without a number never stay on. For points, room for 60 at 25 apiece gives 2.
        return sold_.type_ switch
        {
            MedalItem.TYPE_POINT => Math.Min(medals, (player.GetResearchPointMax() - player.GetResearchPoint()) / sold_.value_),
            MedalItem.TYPE_MONEY => medals,
            _ => Math.Min(medals, sold_.GetSingleItem().GetMaxNum() - sold_.GetSingleItemNum()),
        };
    }

    private bool Buy(int count)
    {
        int price = sold_.GetPrice() * count;
        // Checked again for the whole price, since the number row isn't there for all goods and so
        // doesn't limit them.
        if (apdat_.player_.GetMedalNum() < price)
        {
            return Push(LT("<0>が足りません", LT(PlayerBase.MEDAL_NAME)));
        }
        // Asked before anything is given or taken, so a refused purchase changes nothing.
        if (GetObstacle(count) is { } obstacle)
        {
            return Push(obstacle);
        }
        // Hands out the goods and keeps the window for later, so that it is pushed only once the
        // purchase is paid and saved.
        var result = Receive(count);
        apdat_.player_.AddMedal(PlayerBase.MEDAL_ADD_OSUSUME, -price);
        sold_.buyCount_++;
        ZanvoService.GetInstance().AccessCounter(0, "osusume", 1, false);
        // Read after buyCount_ has gone up, so that whatever IsListUp no longer lets through
        // leaves the shelf.
        goods_ = GetGoods();
        // If the last of six goods was bought and is gone, index 5 becomes 4. On an empty shelf it
        // is 0.
        select_ = Math.Clamp(select_, 0, Math.Max(goods_.Length - 1, 0));
        // Comes after both the goods and the payment, so the save holds the two together.
        apdat_.AutoSave();
        return Push(result);
    }

    /// <summary>Why it would be of no use, or null.</summary>
    private string GetObstacle(int count)
    {
        var player = apdat_.player_;
        // Types without a case have no obstacle. For a bundle the reward is made with a count of 1
        // just to learn which goods it means, and the real amount goes to AddCheck. One line that
        // is full stops the whole bundle, and the first such line is named.
        return sold_.type_ switch
        {
            MedalItem.TYPE_POINT when player.GetResearchPoint() + sold_.value_ * count > player.GetResearchPointMax() => "最大をこえてしまいます",
            MedalItem.TYPE_RIVAL when player.museumShopMap_.GetEnemyStore().IsEmpty() => "ライバル店がありません",
            MedalItem.TYPE_BUY when sold_.script_.Select(line => Get.Goods(GetReward(line, 1)))
                .FirstOrDefault(goods => !goods.AddCheck(sold_.value_ * count)) is { } full => LT("<0>の最大がこえます", full.GetName()),
            _ => null,
        };
    }

    /// <summary>Gives the player what was bought, and answers the window that tells it.</summary>
    private SubForm Receive(int count)
    {
        var player = apdat_.player_;
        // value_ is how much one purchase holds: a pack of 25 bought 3 times gives 75.
        int amount = sold_.value_ * count;
        switch (sold_.type_)
        {
            case MedalItem.TYPE_POINT:
                player.AddResearchPoint(amount);
                return CreateGetEvent(Get.Point(amount), false);
            case MedalItem.TYPE_MONEY:
                player.AddMoney(Player.MONEY_TYPE_OTHER, amount);
                return CreateGetEvent(Get.Money(amount), false);
            case MedalItem.TYPE_BUY:
                // Each line of the script gets the full amount; it isn't shared out among them.
                Array.ForEach(sold_.script_, line => Get.Add(GetReward(line, amount)));
                // One kind of goods fits the usual window, while a bundle needs the screen that
                // lists its lines.
                return sold_.IsSingleItem() ? CreateGetEvent(GetReward(sold_.script_[0], amount), false) : CreateExShopCheck(sold_);
            case MedalItem.TYPE_ROOM_ADD:
                player.state_[Player.STATE_WAITING_ROOM].Add(ROOM_STEP);
                return MakeEvent(EVENT_HAPPY, "控室が広くなりました", "");
            case MedalItem.TYPE_RIVAL:
                var town = player.museumShopMap_;
                foreach (var rival in town.GetEnemyStore())
                {
                    town.DestructStore(town.GetMapChip(rival.parentX_, rival.parentY_));
                }
                // Once for the whole map, after the last rival is gone.
                player.UpdataMapInfo(null);
                return MakeEvent(EVENT_HAPPY, "全てのライバル店に<br>立ち退いてもらいました", "");
            case MedalItem.TYPE_CONTINUE:
                apdat_.SaveNextGame();
                return MakeEvent(EVENT_HAPPY, "つぎの新しいゲームへ<br>もっていけます", "");
            case MedalItem.TYPE_POINT_LIMIT_UP:
                player.state_[Player.STATE_POINT_LIMIT_UP].Add(sold_.value_);
                return MakeEvent(EVENT_HAPPY, LT("所持魂ﾎﾟｲﾝﾄの上限が<br><0>増えました", sold_.value_), "");
            default:
                // Nothing is handed over for the remaining types. What this class notes of them is
                // the buyCount_ that Buy raises.
                return MakeEvent(EVENT_HAPPY, LT("<0>を<br>手に入れました", sold_.name_), "");
        }
    }

    private void DrawExShop(Graphics g)
    {
        DrawWindow(g, 234, 218, 0, WINDOW_OFFSET_Y, "オススメショップ");
        // Gives only the rows in sight with their heights on the screen, so goods further down
        // aren't drawn and don't count as seen.
        foreach (var (row, top) in DrawRows(g, 6, 21, 218, ROW_STEP * ROWS, ROW_STEP, goods_.Length, ROWS))
        {
            DrawGoods(g, goods_[row], 7, top + 1, row == select_);
            AddTouchSlipClick(g, 7, top + 1, 214, ROW_STEP - 2, Tv(GameView.VALUE_SELECT, row), true);
        }
        // Drawn last, so that it lies over the list.
        if (processStep_ == BUYING)
        {
            DrawOffer(g);
        }
    }

    private void DrawGoods(Graphics g, MedalItem item, int x, int y, bool focus)
    {
        if (focus)
        {
            DrawExBox(g, x, y, 214, ROW_STEP - 2);
        }
        else
        {
            DrawWindowSubFrame(g, x, y, 214, ROW_STEP - 2);
        }
        item.DrawIcon(g, x + 7, y + 7);
        DrawMiddle(g, item.name_, x + 44, y + 4, 160, 18, AppData.COLOR_FONT_BLACK);
        apdat_.player_.DrawMedalIcon(g, x + 104, y + 24);
        DrawCost(g, item.GetPrice(), apdat_.player_.GetMedalNum(), x + 144, y + 27);
        DrawNew(g, x + 2, y + 2, item.new_ == 0);
        // The finger leaves the list while the offer has the keys.
        DrawFinger(g, x + 210, y + 24, focus && processStep_ == CHOOSING);
        // Seen, but the mark stays until the shop closes: Finish changes new_ only then, so it
        // doesn't vanish after one frame.
        item.newDelete_ = 0;
    }

    /// <summary>The dialog in which the thing is bought.</summary>
    private void DrawOffer(Graphics g)
    {
        const int Width = 206;
        // Only money and points can be set against need_, so other goods get no comparison.
        bool needed = need_ > 0 && sold_.type_ is MedalItem.TYPE_POINT or MedalItem.TYPE_MONEY;
        bool bundle = sold_.type_ == MedalItem.TYPE_BUY && !sold_.IsSingleItem();
        // A box of text is 32 high, a bundle 22 for each line. The two rows of the comparison move
        // the box down by 34, from 94 to 128. A bundle of three lines thus makes a window of 94 +
        // 66 + 12 = 172.
        int rows = bundle ? sold_.script_.Length * GOODS_STEP : 32, text = needed ? 128 : 94;
        CoverAll(g);
        g.SetOrigin(0, 0);
        apdat_.DrawWindow(g, Width, text + rows + 12, 0, WINDOW_OFFSET_Y, LT("<0>の購入", sold_.name_), true);
        sold_.DrawIcon(g, 12, 28);
        if (HasNumber)
        {
            FillCommandArea(g, selectY_ == NUMBER_ROW, 52, 24, 142, 20, false, Enter(Tv(GameView.VALUE_SELECT_Y, NUMBER_ROW)));
            // Goods show how many times they are bought, money and points the whole amount that
            // comes of it.
            if (sold_.type_ == MedalItem.TYPE_BUY)
            {
                Get.DrawCount(g, selectX_, 113, 30);
            }
            else
            {
                int amount = sold_.value_ * selectX_;
                int[] reward = sold_.type_ == MedalItem.TYPE_POINT ? Get.Point(amount) : Get.Money(amount);
                Get.Draw(g, 123, 25, Graphics.ANCHOR_CENTER, reward, false, true, false);
            }
            if (selectY_ == NUMBER_ROW)
            {
                DrawLRArrow(g, 58, 34, 130);
            }
        }
        // The price follows the chosen number, as in Buy, so what is shown is what will be taken.
        int price = sold_.GetPrice() * selectX_, medals = apdat_.player_.GetMedalNum();
        apdat_.player_.DrawMedalIcon(g, 54, 47);
        DrawCost(g, price, medals, 96, 50);
        g.DrawString2("所持", 112, 48, 0, AppData.COLOR_FONT_BLUE);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, medals, 190, 50, 0, Graphics.ANCHOR_RIGHT);
        DrawSelectBox(
            g, "購入", 123, 66, 100, Graphics.ANCHOR_CENTER, true, selectY_ == DECIDE_ROW, Drug(Tv(GameView.VALUE_SELECT_Y, DECIDE_ROW)));
        if (needed)
        {
            long owned = sold_.type_ == MedalItem.TYPE_MONEY ? apdat_.player_.GetMoney() : apdat_.player_.GetResearchPoint();
            // Widened to long before multiplying, so that a large amount can't overflow an int.
            // With 300 owned and 2 times 500 chosen it shows 1300, to be held against the need
            // below.
            DrawAmount(g, 92, "購入後", owned + (long)sold_.value_ * selectX_);
            DrawAmount(g, 109, "必要", need_);
        }
        apdat_.DrawBox(g, 8, text, Width - 16, rows);
        if (bundle)
        {
            DrawContents(g, text);
        }
        else
        {
            DrawMiddle(g, sold_.explain_, 12, text + 1, Width - 24, rows - 2, AppData.COLOR_FONT_BLACK, 2);
        }
        // Puts the origin back, so that what is drawn next isn't shifted.
        g.SetOrigin(0, 0);
    }

    private static void DrawAmount(Graphics g, int y, string label, long amount)
    {
        DrawLabelled(g, 30, y, 146, 16, 60, label, Palette.Indigo);
        Lib.DrawCommaNum(g, amount, 170, y + 8, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, Lib.NO, Lib.NO);
    }

    /// <summary>
    /// Serves both the offer and the receipt. The amounts are those of one bundle, since a bundle
    /// is bought without a number.
    /// </summary>
    private void DrawContents(Graphics g, int y)
    {
        for (int i = 0; i < sold_.script_.Length; i++)
        {
            Get.Draw(g, 103, y + 2 + GOODS_STEP * i, Graphics.ANCHOR_CENTER, GetReward(sold_.script_[i], sold_.value_), false, true, false);
        }
    }

    private void DrawReceived(Graphics g)
    {
        // Window, box and button all follow from this height: three lines give 66, a window of 126
        // and the button at 100.
        int height = sold_.script_.Length * GOODS_STEP;
        DrawWindow(g, 206, height + 60, 0, WINDOW_OFFSET_Y, "商品を受け取りました!");
        apdat_.DrawBox(g, 8, 24, 190, height + 4);
        DrawContents(g, 25);
        DrawSelectBox(g, "了解", 103, height + 34, 90, Graphics.ANCHOR_CENTER, true, true, Click());
    }
}
