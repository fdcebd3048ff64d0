namespace form;

/// <summary>A reward of <see cref="Get"/> as a thing that stands somewhere.</summary>
internal static class PrizePicture
{
    /// <summary>Things that are smaller than this are drawn twice as large.</summary>
    private const int SMALL = 26;

    private const int ITEM = 20, DISH = 22, CARD = 20;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>About 40 high, as on a shelf.</summary>
    public static void Draw(Area place, Reward prize)
    {
        if (!IsSmall(prize))
        {
            DrawSmall(place, prize);
            return;
        }
        var g = place.G;
        Lib.BeginDouble(g, place.X + place.Width / 2, place.Y + place.Height / 2);
        DrawSmall(new(null, g, -SMALL, -SMALL, 2 * SMALL, 2 * SMALL), prize);
        Lib.EndScale(g);
    }

    /// <summary>In the size in which the thing was drawn.</summary>
    public static void DrawSmall(Area place, Reward prize)
    {
        var g = place.G;
        int x = place.X + place.Width / 2, y = place.Y + place.Height / 2;
        switch (prize.Type)
        {
            case Get.TYPE_MONEY: place.Icon(Icon.MoneyBag); break;
            case Get.TYPE_POINT: place.Icon(Icon.Flask); break;
            case Get.TYPE_MEDAL: place.Icon(Icon.Medal); break;
            case Get.TYPE_AVATAR: place.Icon(Icon.Person); break;
            case Get.TYPE_FES_EVENT: place.Icon(Icon.Clipboard); break;
            case Get.TYPE_ITEM: Hub.itemList_[prize.Index].DrawIcon(g, x - ITEM / 2, y - ITEM / 2, false); break;
            case Get.TYPE_SIDE_MENU: Hub.sideMenuList_[prize.Index].DrawIcon(g, x - DISH / 2, y - DISH / 2); break;
            case Get.TYPE_SUGOROKU_CARD: Hub.cardList_[prize.Index].DrawIcon(g, x - CARD / 2, y - CARD / 2); break;
            case Get.TYPE_MAP_CHIP when Hub.chipModelList_[prize.Index].PictureWidth is var width && 2 * width > 3 * place.Width:
                // A house stands on a shelf as a toy.
                Lib.BeginScale(g, x, y, 1f / (width / place.Width + 1));
                Get.Goods(prize)?.DrawCenter(g, 0, 0, 0, 0);
                Lib.EndScale(g);
                break;
            default: Get.Goods(prize)?.DrawCenter(g, place.X, place.Y, place.Width, place.Height); break;
        }
    }

    private static bool IsSmall(Reward prize) => prize.Type switch
    {
        Get.TYPE_TOPPING => Hub.toppingList_[prize.Index].PictureSize <= SMALL,
        Get.TYPE_SOUP or Get.TYPE_NOODLES or Get.TYPE_MAP_CHIP or Get.TYPE_STORE_EQUIP => false,
        _ => true,
    };
}

/// <summary>What a reward is called, with its number; written anew only for another one.</summary>
internal sealed class PrizeName
{
    private int[]? prize_;
    private string text_ = "";
    private bool translated_;

    public string Of(int[]? prize)
    {
        if (prize_ != prize || translated_ != Language.TranslateEnable)
        {
            (prize_, text_, translated_) = (prize, Write(prize), Language.TranslateEnable);
        }
        return text_;
    }

    private static string Write(Reward prize) => prize.Type switch
    {
        Reward.UNKNOWN => "",
        Get.TYPE_MONEY => Area.Sum(prize.Amount),
        Get.TYPE_POINT or Get.TYPE_MEDAL => $"{MyFormBase.LT(Get.GetName(prize))} ×{prize.Amount}",
        Get.TYPE_FES_EVENT when !prize.IsAnyEvent => $"{MyFormBase.LT("フェス")}: {MyFormBase.LT(prize.ToEvent(true).GetName())}",
        Get.TYPE_AVATAR or Get.TYPE_FES_EVENT => MyFormBase.LT(Get.GetName(prize)),
        _ when prize.Count > 1 => $"{MyFormBase.LT(Get.GetThing(prize) ?? "")} ×{prize.Count}",
        _ => MyFormBase.LT(Get.GetThing(prize) ?? ""),
    };
}
