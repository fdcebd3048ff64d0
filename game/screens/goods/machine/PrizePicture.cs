#nullable enable
namespace form;

/// <summary>A reward of <see cref="Get"/> as a thing that stands somewhere.</summary>
internal static class PrizePicture
{
    /// <summary>Things that are smaller than this are drawn twice as large.</summary>
    private const int SMALL = 26;

    private const int ITEM = 28, DISH = 22, CARD = 20;

    private static AppData Hub => AppData.GetInstance();

    public static void Draw(Area place, int[] prize)
    {
        switch (prize[0])
        {
            case Get.TYPE_MONEY: place.Large(Icon.MoneyBag); break;
            case Get.TYPE_POINT: place.Large(Icon.Scroll); break;
            case Get.TYPE_MEDAL: place.Large(Icon.Medal); break;
            case Get.TYPE_AVATAR: place.Large(Icon.Person); break;
            case Get.TYPE_FES_EVENT: place.Large(Icon.Clipboard); break;
            case Get.TYPE_TOPPING when Hub.toppingList_[prize[1]].PictureWidth > SMALL: Get.Goods(prize).DrawCenter(place.G, place.X, place.Y, place.Width, place.Height); break;
            case Get.TYPE_ITEM or Get.TYPE_SIDE_MENU or Get.TYPE_SUGOROKU_CARD or Get.TYPE_TOPPING: DrawLarge(place, prize); break;
            default: Get.Goods(prize)?.DrawCenter(place.G, place.X, place.Y, place.Width, place.Height); break;
        }
    }

    private static void DrawLarge(Area place, int[] prize)
    {
        var g = place.G;
        Lib.BeginDouble(g, place.X + place.Width / 2, place.Y + place.Height / 2);
        switch (prize[0])
        {
            case Get.TYPE_ITEM: Hub.itemList_[prize[1]].DrawIcon(g, -ITEM / 2, -ITEM / 2, false); break;
            case Get.TYPE_SIDE_MENU: Hub.sideMenuList_[prize[1]].DrawIcon(g, -DISH / 2, -DISH / 2); break;
            case Get.TYPE_SUGOROKU_CARD: Hub.cardList_[prize[1]].DrawIcon(g, -CARD / 2, -CARD / 2); break;
            default: Get.Goods(prize).DrawCenter(g, -SMALL, -SMALL, 2 * SMALL, 2 * SMALL); break;
        }
        Lib.EndDouble(g);
    }
}

/// <summary>What a reward is called, with its number; written anew only for another one.</summary>
internal sealed class PrizeName
{
    private int[]? prize_;
    private string text_ = "";

    public string Of(int[] prize)
    {
        if (prize_ != prize)
        {
            (prize_, text_) = (prize, Write(prize));
        }
        return text_;
    }

    private static string Write(int[] prize) => prize[0] switch
    {
        Get.TYPE_MONEY => Area.Sum(prize[1]),
        Get.TYPE_POINT or Get.TYPE_MEDAL => $"{MyFormBase.LT(Get.GetName(prize))} ×{prize[1]}",
        Get.TYPE_AVATAR or Get.TYPE_FES_EVENT => MyFormBase.LT(Get.GetName(prize)),
        _ when prize[2] > 1 => $"{MyFormBase.LT(Get.GetThing(prize))} ×{prize[2]}",
        _ => MyFormBase.LT(Get.GetThing(prize)),
    };
}
