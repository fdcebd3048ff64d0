namespace data;

/// <summary>Prize and difficulty as the lists of rallies show them.</summary>
public partial class RallyData
{
    /// <summary>What is won, and how many; a name alone for goods that arrive.</summary>
    public string NamePrize()
    {
        int[] prize = prize_[prizeIndex_];
        int value = prize[1], count = prize.Length > 2 ? prize[2] : 1;
        return prize[0] switch
        {
            PRIZE_MONEY => MyFormBase.Comma(value) + "G",
            PRIZE_POINT => $"{MyFormBase.LT("魂ポイント")} ×{MyFormBase.Comma(value)}",
            PRIZE_MEDAL => $"{MyFormBase.LT("メダル")} ×{MyFormBase.Comma(value)}",
            PRIZE_ITEM => Counted(apdat_.itemList_[value].name_, count),
            PRIZE_STORE_EQUIP => Counted(apdat_.storeEquipList_[value].name_, count),
            PRIZE_STORE_PATTERN => MyFormBase.LT("<0>一式", apdat_.storePatternList_[value].name_),
            PRIZE_STORE_DATA => apdat_.storeDataList_[value].name_,
            _ => GetArrival(prize),
        };
    }

    /// <summary>Stands for a prize that has no picture of its own.</summary>
    internal Icon? PrizeIcon => prize_[prizeIndex_][0] switch
    {
        PRIZE_MONEY => Icon.MoneyBag,
        PRIZE_POINT => Icon.Flask,
        PRIZE_MEDAL => Icon.Medal,
        PRIZE_STORE_PATTERN => Icon.House,
        PRIZE_STORE_DATA => Icon.Shop,
        _ => null,
    };

    /// <summary>The prize in the middle of a box, unless it has an <see cref="PrizeIcon"/>.</summary>
    public void DrawPrize(Graphics g, int x, int y, int w, int h)
    {
        int index = prize_[prizeIndex_][1];
        switch (prize_[prizeIndex_][0])
        {
            case PRIZE_ITEM:
                Lib.BeginDouble(g, x + w / 2, y + h / 2);
                apdat_.itemList_[index].DrawIcon(g, -11, -11, false);
                Lib.EndScale(g);
                break;
            case PRIZE_STORE_EQUIP: apdat_.storeEquipList_[index].DrawCenter(g, x, y, w, h); break;
            case PRIZE_GET_SOUP: apdat_.soupMaterialList_[index].DrawCenter(g, x, y, w, h); break;
            case PRIZE_GET_NOODLES: apdat_.noodlesMaterialList_[index].DrawCenter(g, x, y, w, h); break;
            case PRIZE_GET_TOPPING: apdat_.toppingList_[index].DrawCenter(g, x, y, w, h); break;
        }
    }

    /// <summary>Red stars for tens in rows of five, and one that isn't red for each of the rest. They end at the right; answers where they begin.</summary>
    public int DrawDifficult(Graphics g, int right, int y)
    {
        int ones = right - difficult_ % 10 * 6, x = ones - 2 - Math.Min(difficult_ / 10, 5) * 6;
        for (int i = 0; i < difficult_ / 10; i++)
        {
            apdat_.resWindow_.DrawSeb(g, x + i % 5 * 6 + (i < 5 ? 0 : 2), y + i / 5 * 4, RESWINDOW_SEB_DIFFICULTY, 0);
        }
        for (int i = 0; i < difficult_ % 10; i++)
        {
            apdat_.resWindow_.DrawSeb(g, ones + 6 * i, y, RESWINDOW_SEB_DIFFICULTY, 1);
        }
        return x;
    }

    /// <summary>As points and medals are counted: tickets and pots have words of their own for it.</summary>
    private static string Counted(string name, int count) => count < 2 ? name : $"{Language.TranslateText(name, true)} ×{count}";

    private static string GetArrival(int[] prize) => prize[0] switch
    {
        PRIZE_GET_SOUP => "スープ食材入荷",
        PRIZE_GET_NOODLES => apdat_.noodlesMaterialList_[prize[1]].type_ == NoodlesMaterial.TYPE_WHEAT ? "小麦入荷" : "かん水入荷",
        PRIZE_GET_TOPPING => "トッピング入荷",
        _ => "",
    };
}
