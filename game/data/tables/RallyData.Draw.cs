namespace data;

/// <summary>Prize and difficulty as the lists of rallies show them.</summary>
public partial class RallyData
{
    private static readonly int
        TEXT_RED = Graphics.GetColorOfRGB(255, 0, 0), TEXT_GREEN = Graphics.GetColorOfRGB(0, 255, 0),
        TEXT_BLUE = Graphics.GetColorOfRGB(0, 0, 255), TEXT_MAGENTA = Graphics.GetColorOfRGB(255, 0, 255);

    public void DrawPrize(Graphics g, int x, int y, int width)
    {
        int[] prize = prize_[prizeIndex_];
        int value = prize[1], count = prize.Length > 2 ? prize[2] : 1;
        switch (prize[0])
        {
            case PRIZE_MONEY:
                Lib.DrawCommaNum(g, value, x, y + 6, Graphics.ANCHOR_CENTER, Lib.NO, Lib.YES);
                break;
            case PRIZE_POINT or PRIZE_MEDAL:
                DrawAmount(g, x - (Lib.GetNumWidth(value) * 8 + 16) / 2, y, prize[0], value);
                break;
            case PRIZE_ITEM:
                DrawThing(g, x, y, width, "ｱｲﾃﾑ", TEXT_RED, Counted(apdat_.itemList_[value].name_, count));
                break;
            case PRIZE_STORE_EQUIP:
                DrawThing(g, x, y, width, "厨房設備", TEXT_GREEN, Counted(apdat_.storeEquipList_[value].name_, count));
                break;
            case PRIZE_STORE_PATTERN:
                DrawThing(g, x, y, width, "店舗ｲﾝﾃﾘｱ", TEXT_BLUE, MyFormBase.LT("<0>一式", apdat_.storePatternList_[value].name_));
                break;
            case PRIZE_STORE_DATA:
                DrawThing(g, x, y, width, "店舗", TEXT_MAGENTA, apdat_.storeDataList_[value].name_);
                break;
            default:
                g.DrawString(GetArrival(prize), x, y + 6, Graphics.ANCHOR_CENTER, Graphics.BLACK);
                break;
        }
    }

    /// <summary>Large marks for tens in rows of five, small ones for the rest.</summary>
    public void DrawDifficult(Graphics g, int x, int y)
    {
        for (int i = 0; i < difficult_ / 10; i++)
        {
            apdat_.resWindow_.DrawSeb(g, x + i % 5 * 5 + (i < 5 ? 0 : 2), y + i / 5 * 4, RESWINDOW_SEB_DIFFICULTY, 0);
        }
        for (int i = 0; i < difficult_ % 10; i++)
        {
            apdat_.resWindow_.DrawSeb(g, x + 28 + 4 * i, y + 4, RESWINDOW_SEB_DIFFICULTY, 1);
        }
    }

    private static void DrawAmount(Graphics g, int x, int y, int type, int value)
    {
        if (type == PRIZE_POINT)
        {
            apdat_.player_.DrawResearchIcon(g, x, y + 3);
        }
        else
        {
            apdat_.player_.DrawMedalIcon(g, x, y + 3);
        }
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, value, x + 16, y + 6);
    }

    private static void DrawThing(Graphics g, int x, int y, int width, string kind, int color, string name)
    {
        g.SetColor(Graphics.WHITE);
        g.DrawStringBold(kind, x, y - 2, color, Graphics.ANCHOR_CENTER);
        g.SetColor(Graphics.BLACK);
        g.DrawText(name, x - width / 2 + 2, y + 12, width - 4, Graphics.ANCHOR_CENTER);
    }

    private static string Counted(string name, int count) => count < 2 ? name
        : Language.TranslateText(name, true) + (MyFormBase.En() ? " " : "") + MyFormBase.LT("<co=1919ff><0></co>個", count);

    private static string GetArrival(int[] prize) => prize[0] switch
    {
        PRIZE_GET_SOUP => "ｽｰﾌﾟ食材入荷",
        PRIZE_GET_NOODLES => apdat_.noodlesMaterialList_[prize[1]].type_ == NoodlesMaterial.TYPE_WHEAT ? "小麦入荷" : "かん水入荷",
        PRIZE_GET_TOPPING => "トッピング入荷",
        _ => "",
    };
}
