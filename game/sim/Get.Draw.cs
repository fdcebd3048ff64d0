/*
 * Measures and draws one reward as a line of icon, name and count. Draw asks GetDrawWidth first,
 * because the anchor can only be applied once the width is known, and then draws by type; the
 * things with a name and a count go through DrawThing and DrawPicture. Measuring and drawing share
 * the font from PushLetters, the name constants, IsDrawn, Indent and CountWidth, so a change to
 * the layout has to reach both sides. Each PushLetters is paired with a PopFont.
 */
namespace game;

public static partial class Get
{
    /// <summary>
    /// COUNT_W is the step from the multiplication sign to the first digit, MINI_W the usual room
    /// for a small icon, and PICTURE the side of the square that large pictures are centred in.
    /// </summary>
    private const int COUNT_W = 11, MINI_W = 24, PICTURE = 100;

    /// <summary>The multiplication sign in the digit sets.</summary>
    private const int TIMES = 13;

    /// <summary>
    /// GetThing has no name for these two types, so measuring and drawing both take it from here.
    /// </summary>
    private const string FES_EVENT_NAME = "フェスタイムテーブル", AVATAR_NAME = "アバター";

    private static readonly int TEXT_BLUE = Graphics.GetColorOfRGB(20, 20, 255);

    /// <summary>
    /// Each call of Draw overwrites it, so a caller that needs the values longer must copy them
    /// first.
    /// </summary>
    private static readonly int[] drawPos_ = new int[3];

    /// <summary>The width of the line that <see cref="Draw"/> draws.</summary>
    public static int GetDrawWidth(Graphics g, Reward reward, bool mini, bool oneCut)
    {
        // The font has to be the one that Draw uses, or the measured names would not match the
        // drawn ones.
        PushLetters(g);
        // The 29 is the 18 that Draw leaves for the icon plus COUNT_W. Types that are not drawn
        // get 0.
        int width = reward.Type switch
        {
            TYPE_MONEY => Lib.GetNumWidth(reward.Amount) * 8 + 28,
            TYPE_POINT or TYPE_MEDAL => Lib.GetNumWidth(reward.Amount) * 8 + 29,
            TYPE_AVATAR => g.StringWidth(AVATAR_NAME) + 9,
            TYPE_FES_EVENT => reward.IsAnyEvent ? g.StringWidth(FES_EVENT_NAME) : 106,
            _ => IsDrawn(reward) ? Indent(reward, mini) + g.StringWidth(GetThing(reward)) + CountWidth(reward, oneCut) : 0,
        };
        g.PopFont();
        return width;
    }

    /// <summary>Draws a reward with its picture, name and count and answers {left, top, width} in a shared array.</summary>
    /// <param name="mini">A small icon stands before the name instead of a large picture above it.</param>
    /// <param name="oneCut">A single thing goes without its count.</param>
    public static int[] Draw(Graphics g, int x, int y, int anchor, Reward reward, bool bold, bool mini, bool oneCut)
    {
        int w = GetDrawWidth(g, reward, mini, oneCut);
        x -= (anchor & Graphics.ANCHOR_CENTER) != 0 ? w / 2 : 0;
        x -= (anchor & Graphics.ANCHOR_RIGHT) != 0 ? w : 0;
        (drawPos_[0], drawPos_[1], drawPos_[2]) = (x, y, w);
        PushLetters(g);
        switch (reward.Type)
        {
            case TYPE_MONEY:
                Hub.resCom_.DrawSeb(g, x, y + 2, RESCOM_SEB_ROLL_MONEY);
                Lib.DrawMoney(g, reward.Amount, x + 18, y + 4, Graphics.ANCHOR_LEFT, Lib.NO);
                break;
            case TYPE_POINT:
                Hub.resCom_.DrawSeb(g, x, y + 1, RESCOM_SEB_RESEARCH_POINT_ICON, 0);
                DrawCount(g, reward.Amount, x + 18, y + 4);
                break;
            case TYPE_MEDAL:
                Hub.resCom_.DrawSeb(g, x, y, RESCOM_SEB_RESEARCH_POINT_ICON, 1);
                DrawCount(g, reward.Amount, x + 18, y + 4);
                break;
            case TYPE_AVATAR:
                DrawAvatar(g, Hub.avatarList_[reward.Index], x, y);
                DrawString(g, AVATAR_NAME, x + 9, y + 3, bold);
                break;
            // The sample that stands for any event has only a name to show; a definite event falls
            // to the next case and is drawn as a box.
            case TYPE_FES_EVENT when reward.IsAnyEvent:
                DrawString(g, FES_EVENT_NAME, x, y + 3, bold);
                break;
            case TYPE_FES_EVENT:
                SubForm2.DrawFesBox(g, x, y, 21, reward.ToEvent(true));
                break;
            default:
                DrawThing(g, x, y, w, reward, bold, mini, oneCut);
                break;
        }
        // DrawThing may return early, but only from itself, so the font is still restored here.
        g.PopFont();
        return drawPos_;
    }

    /// <summary>English names are longer and have smaller letters.</summary>
    private static void PushLetters(Graphics g)
    {
        // The font is pushed in every language, so that callers can pop it without asking which
        // one is set.
        g.PushFont();
        if (Language.English())
        {
            Lib.SetFontSize(g, 10);
        }
    }

    public static void DrawString(Graphics g, string text, int x, int y, bool bold)
    {
        if (bold)
        {
            // The bold call is not given the letters' blue, so it has to be set beforehand.
            g.SetColor(TEXT_BLUE);
            g.DrawStringBold(text, x, y - 1, Graphics.WHITE);
        }
        else
        {
            g.DrawString(text, x, y - 1, Graphics.ANCHOR_LEFT, AppData.COLOR_FONT_BLACK);
        }
    }

    /// <summary>A multiplication sign and a number.</summary>
    public static void DrawCount(Graphics g, int count, int x, int y)
    {
        Hub.resCom_.DrawSeb(g, x, y, RESCOM_SEB_NUM_YELLOW_2, TIMES);
        Hub.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, count, x + COUNT_W, y);
    }

    /// <summary>
    /// Both the width and the drawing depend on this list. TYPE_STORE, for one, has a record in
    /// Goods but is left out, so it takes no room and draws nothing.
    /// </summary>
    private static bool IsDrawn(Reward reward) => reward.Type is TYPE_ITEM or TYPE_STORE_EQUIP or TYPE_MAP_CHIP or TYPE_SOUP or TYPE_NOODLES
        or TYPE_TOPPING or TYPE_SUGOROKU_CARD or TYPE_SIDE_MENU;

    /// <summary>The room for the icon before the name.</summary>
    private static int Indent(Reward reward, bool mini) => reward.Type switch
    {
        TYPE_ITEM => 17,
        TYPE_SIDE_MENU => 22,
        TYPE_SUGOROKU_CARD => 27,
        TYPE_STORE_EQUIP => 0,
        _ => mini ? MINI_W : 0,
    };

    /// <summary>
    /// With oneCut a count of 1 gives 0, a count of 2 the full width. DrawThing also takes 0 as the
    /// sign to leave the count out.
    /// </summary>
    private static int CountWidth(Reward reward, bool oneCut) => oneCut && reward.Count < 2 ? 0 : Lib.GetNumWidth(reward.Count) * 8 + COUNT_W;

    private static void DrawThing(Graphics g, int x, int y, int w, Reward reward, bool bold, bool mini, bool oneCut)
    {
        if (!IsDrawn(reward))
        {
            return;
        }
        // The picture comes first, so that the name and count lie on top where they overlap.
        DrawPicture(g, x, y, w, reward, mini);
        string name = GetThing(reward) ?? "";
        int nameX = x + Indent(reward, mini);
        DrawString(g, name, nameX, y + 3, bold);
        if (CountWidth(reward, oneCut) > 0)
        {
            DrawCount(g, reward.Count, nameX + g.StringWidth(name) + 2, y + 4);
        }
    }

    private static void DrawPicture(Graphics g, int x, int y, int w, Reward reward, bool mini)
    {
        // The cases for mini stand before the general ones of their type. Soup and noodles without
        // mini, and kitchen equipment either way, reach the default.
        switch (reward.Type)
        {
            case TYPE_ITEM: Hub.itemList_[reward.Index].DrawScaleIcon(g, x, y + 1); break;
            case TYPE_SIDE_MENU: Hub.sideMenuList_[reward.Index].DrawIcon(g, x, y - 2); break;
            case TYPE_SUGOROKU_CARD: DrawCard(g, Hub.cardList_[reward.Index], x, y, mini); break;
            case TYPE_MAP_CHIP when mini: Hub.resCom_.DrawSeb(g, x + 3, y + 1, RESCOM_SEB_BUILD_ICON_MINI, 2); break;
            // Half the difference of the widths centres the chip over the line, also when the chip
            // is the wider one.
            case TYPE_MAP_CHIP: Hub.chipModelList_[reward.Index].Draw(g, x + (w - ShopMap.CHIP_W) / 2, y - 14); break;
            case TYPE_NOODLES when mini:
                bool wheat = Hub.noodlesMaterialList_[reward.Index].type_ == NoodlesMaterial.TYPE_WHEAT;
                Hub.resWindow_.DrawSeb(g, x + 3, y + 1, RESWINDOW_SEB_NOODLES_TYPE_ICON, wheat ? 0 : 1);
                break;
            case TYPE_SOUP when mini: Hub.soupMaterialList_[reward.Index].DrawMiniIcon(g, x + 3, y - 5); break;
            case TYPE_TOPPING when mini: Hub.toppingList_[reward.Index].DrawMiniIcon(g, x + 3, y - 5); break;
            case TYPE_TOPPING: Hub.toppingList_[reward.Index].DrawUnder(g, x + w / 2, y); break;
            default: Goods(reward)?.DrawCenter(g, x + (w - PICTURE) / 2, y - 64, PICTURE, PICTURE); break;
        }
    }

    private static void DrawCard(Graphics g, Card card, int x, int y, bool mini)
    {
        // The base has to be drawn before the icon, which would otherwise be covered.
        if (!mini)
        {
            Hub.resWindow_.DrawSeb(g, x, y - 8, RESWINDOW_SEB_CARD_BASE);
        }
        card.DrawIcon(g, x + 4, y - 4);
    }

    /// <summary>
    /// The part's type shifts it vertically: type 0 lands at y + 28, type 1 at y + 17 and the
    /// others at y + 19.
    /// </summary>
    private static void DrawAvatar(Graphics g, Avatar part, int x, int y) =>
        part.Draw(g, x, y + 19 + (part.type_ switch { 0 => 9, 1 => -2, _ => 0 }));
}
