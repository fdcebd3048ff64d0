/*
 * Draws the reward form from back to front: window, backdrop, framed prize, crowd and, once the
 * cheering is over, the text. DrawReward frames what a reward array describes and leaves the
 * picture to DrawPrize. DrawBonusPicture does the same for an upgrade: it shows a kitchen button,
 * a picture in a frame of its own, or, for shops and facilities, builds a reward array and goes
 * through DrawReward. Both are laid out around x = 111, the middle of the window, which is 222
 * wide.
 */
namespace form;

/// <summary>How a reward is shown: in a frame before the cheering crowd.</summary>
public partial class SubForm
{
    /// <summary>Where the frame stands; shops need the wide one.</summary>
    private const int PRIZE_TOP = 46, PRIZE_HEIGHT = 56, PRIZE_MIDDLE = PRIZE_TOP + PRIZE_HEIGHT / 2, PRIZE_WIDTH = 77, PRIZE_WIDTH_SHOP = 105;

    // Bare numbers of the window set.
    private const int SEB_INVEST_UP = 210, SEB_STRATEGY_UP = 234, SEB_TIME_ITEM_UP = 235;

    private void DrawGetEvent(Graphics g)
    {
        apdat_.DrawWindow(g, 222, 186, 0, WINDOW_OFFSET_Y, "イベント", true);
        apdat_.DrawBox(g, 9, 24, 204, 154);
        resEvent_.DrawSeb(g, 21, 33, RESEVENT_SEB_BACK);
        if (rankData_ != null)
        {
            DrawBonusPicture(g, rankData_);
        }
        else
        {
            DrawReward(g, list1_);
        }
        DrawCheeringCrowd(g, processStep_ == REWARD_CHEERS);
        if (processStep_ == REWARD_TELLS)
        {
            DrawArrivalText(g);
        }
    }

    private void DrawReward(Graphics g, int[] get)
    {
        // This kind gets neither frame nor picture; the crowd and the text have to tell it.
        if (get[0] == Get.TYPE_FES_EVENT)
        {
            return;
        }
        // Centred on 111: the usual frame starts at 111 - 77 / 2 = 73, the wide one for a shop at
        // 111 - 105 / 2 = 59.
        int width = get[0] == Get.TYPE_STORE ? PRIZE_WIDTH_SHOP : PRIZE_WIDTH, x = 111 - width / 2;
        DrawWindowSubFrame(g, x, PRIZE_TOP, width, PRIZE_HEIGHT);
        // Keeps the picture 3 pixels inside the frame's edge. The clip must be taken back before
        // the master's speech bubble, or the frame would cut that too.
        g.ClipRect(x + 3, PRIZE_TOP + 3, width - 6, PRIZE_HEIGHT - 6, true);
        DrawPrize(g, get, x, width);
        g.PopClip();
        if (get[0] == Get.TYPE_ADD_MASTER)
        {
            g.SetColor(AppData.COLOR_FONT_BLUE);
            BalloonData.DrawFukidashi(g, "指導します!", 111, PRIZE_TOP + 18);
        }
    }

    private void DrawPrize(Graphics g, int[] get, int x, int width)
    {
        // An index into the list that belongs to the kind. For money, points and medals it is an
        // amount, so their case must not look anything up with it.
        int index = get[1];
        switch (get[0])
        {
            case Get.TYPE_MONEY or Get.TYPE_POINT or Get.TYPE_MEDAL:
                Get.Draw(g, 111, PRIZE_MIDDLE - 9, Graphics.ANCHOR_CENTER, get, false, true, false);
                break;
            case Get.TYPE_ITEM:
                // Inside DrawTwice the offsets count from the frame's middle, so -14 centres a
                // picture 28 wide.
                DrawTwice(g, () => apdat_.itemList_[index].DrawIcon(g, -14, -14, false));
                break;
            case Get.TYPE_ARRIVAL_OF_GOODS:
                DrawTwice(g, () => apdat_.itemList_[index].DrawIcon(g, -14, -14, false));
                DrawNew(g, 118, PRIZE_TOP + 5, true);
                break;
            case Get.TYPE_SIDE_MENU:
                DrawTwice(g, () => apdat_.sideMenuList_[index].DrawIcon(g, -11, -11));
                break;
            case Get.TYPE_SUGOROKU_CARD:
                apdat_.resWindow_.DrawSeb(g, 98, PRIZE_MIDDLE - 14, RESWINDOW_SEB_CARD_BASE);
                apdat_.cardList_[index].DrawIcon(g, 102, PRIZE_MIDDLE - 10);
                break;
            case Get.TYPE_STORE:
                apdat_.storeDataList_[index].DrawMini(g, x + 3, PRIZE_TOP + 2);
                break;
            case Get.TYPE_PATTERN:
                var entrance = apdat_.storePartsList_[apdat_.storePatternList_[index].modelID_[StorePattern.ID_ENTRANCE]];
                var box = apdat_.resStoreParts_.seb[entrance.GetSeb()].GetBRect(0);
                // Takes the box's own offset away, so that its middle and not its origin lies at
                // 111. With X = -10 and a width of 40 it is drawn at 101 and covers 91 to 131.
                entrance.DrawPlain(g, 111 - box.X - box.Width / 2, PRIZE_MIDDLE - box.Y - box.Height / 2);
                break;
            case Get.TYPE_BOWL:
                DrawPrizeBowl(g, apdat_.bowlList_[index]);
                break;
            case Get.TYPE_ADD_MASTER:
                // Four pictures of 6 frames each, a round of 24 frames.
                apdat_.masterList_[index].Draw(g, 111, PRIZE_TOP + 48, RESBODY_SEB_WAIT_DOWN, loopCounter_ / 6 % 4);
                break;
            case Get.TYPE_AVATAR:
                DrawTwice(g, () => apdat_.avatarList_[index].Draw(g, 0, 14));
                break;
            default:
                // Kinds without a case of their own land here, so Get.Goods has to know them.
                Get.Goods(get).DrawCenter(g, x, PRIZE_TOP, width, PRIZE_HEIGHT);
                break;
        }
    }

    /// <summary>Draws something small at twice its size around the frame's middle.</summary>
    private static void DrawTwice(Graphics g, Action draw)
    {
        Lib.BeginDouble(g, 111, PRIZE_MIDDLE);
        draw();
        Lib.EndDouble(g);
    }

    private static void DrawPrizeBowl(Graphics g, Bowl bowl)
    {
        // Both changes are undone below in reverse order; one left open would also act on the
        // crowd, which is drawn later.
        g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
        g.BeginLocalCoordination(111, PRIZE_TOP);
        bowl.Draw(g, 0, 96);
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    private void DrawBonusPicture(Graphics g, Rank.Data bonus)
    {
        switch (bonus.GetTypeA())
        {
            case Rank.TYPE_THICK_LIMIT_UP or Rank.TYPE_THICK_LIMIT_DOWN:
                // DrawBonusButton looks for the row of CREATE_MENU that starts with this type.
                // Array.Find gives null if there is none, so a type passed here needs its row.
                DrawBonusButton(g, TYPE_COOK_NOODLES_2);
                break;
            case Rank.TYPE_SOUP_MATERIAL_UP:
                DrawBonusButton(g, TYPE_COOK_SOUP_2);
                break;
            case Rank.TYPE_TOPPING_UP:
                DrawBonusButton(g, TYPE_RAMEN_LIST_2);
                break;
            case Rank.TYPE_RAMEN_OIL or Rank.TYPE_RAMEN_TUKE or Rank.TYPE_RAMEN_HIYASHI:
                DrawBonusButton(g, TYPE_COOK_RAMEN_2);
                break;
            case Rank.TYPE_STORE_ADD:
                // As a reward array the shop gets the wide frame and the small picture that
                // DrawPrize uses for shops.
                DrawReward(g, Get.Store(bonus.GetStoreData().id_, 1));
                break;
            case Rank.TYPE_MAP_CHIP:
                DrawReward(g, Get.Mapchip(bonus.parent_.mapchip_, 1));
                break;
            default:
                int x = 111 - PRIZE_WIDTH / 2;
                DrawWindowSubFrame(g, x, PRIZE_TOP, PRIZE_WIDTH, PRIZE_HEIGHT);
                var (set, picture) = bonus.GetTypeA() switch
                {
                    Rank.TYPE_LINE_FLOOR => (apdat_.resStoreParts_, SEB_WAIT_FLOOR),
                    Rank.TYPE_INVEST_UP => (apdat_.resWindow_, SEB_INVEST_UP),
                    Rank.TYPE_STRATEGY_UP => (apdat_.resWindow_, SEB_STRATEGY_UP),
                    Rank.TYPE_MOVE_ITEM_UP => (apdat_.resWindow_, SEB_TIME_ITEM_UP),
                    _ => (null, 0),
                };
                // Upgrades without a picture in the switch show their own icon instead, at twice
                // its size.
                if (set == null)
                {
                    DrawTwice(g, () => bonus.DrawIcon(g, -9, -9));
                }
                else
                {
                    Lib.DrawCenterSeb(g, set, x, PRIZE_TOP, PRIZE_WIDTH, PRIZE_HEIGHT, picture, 0);
                }
                break;
        }
    }

    /// <summary>The button of the kitchen that the upgrade is about.</summary>
    private void DrawBonusButton(Graphics g, int type) => DrawCreateButton(g, 63, 52, Array.Find(CREATE_MENU, row => row[0] == type), false, -1);
}
