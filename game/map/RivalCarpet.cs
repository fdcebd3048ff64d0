namespace game;

/// <summary>A red carpet from a rival's gate along his street towards the player's shops. It lies there as long as he stays.</summary>
public static class RivalCarpet
{
    /// <summary>How long it takes to be rolled out.</summary>
    public const int FRAMES = 16;

    private const int LONGEST = 14, PARTS = 4;

    /// <summary>It lies below everything that stands.</summary>
    private const int DEPTH = -1_000_000;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The last cell that it reaches, and how many they are; null where nothing can be rolled out.</summary>
    public static (ShopChip End, int Cells)? Measure(StoreInfo shop)
    {
        if (shop.FindPart(StoreParts.TYPE_ENTRANCE) is not { } gate)
        {
            return null;
        }
        var (end, cells) = (gate, 0);
        while (cells < LONGEST && shop.Map.GetMapChip(end.GetAX(), end.GetAY() - 1) is { } next && IsFree(next, shop))
        {
            (end, cells) = (next, cells + 1);
        }
        return cells == 0 ? null : (end, cells);
    }

    /// <summary>Hands it over to be drawn.</summary>
    public static void Regist(StoreInfo shop, int ofX, int ofY)
    {
        if (shop.Rival.carpet_ == 0 || Measure(shop) is not var (end, cells))
        {
            return;
        }
        int rolled = cells * PARTS * shop.Rival.carpet_ / FRAMES;
        for (int i = 0; PARTS * i < rolled; i++)
        {
            var (x, y) = At(cells - 1 - i);
            Add(x, y, RESGAME_SEB_CARPET, Math.Min(rolled - PARTS * i, PARTS) - 1);
        }
        if (shop.Rival.carpet_ < FRAMES)
        {
            // On the ground a cell's length goes by 30 to the right and 15 up.
            int way = ShopMap.STEP_X * rolled / PARTS;
            var (x, y) = At(cells);
            Add(x + way, y - way / 2, RESGAME_SEB_CARPET_ROLL, 0);
        }

        // So many cells before its end.
        (int X, int Y) At(int before) => (
            ofX + MapBase.GetIsometricX(end.GetAX(), end.GetAY() + before, ShopMap.STEP_X), ofY + MapBase.GetIsometricY(end.GetAX(), end.GetAY() + before, ShopMap.STEP_Y));
    }

    private static void Add(int x, int y, int picture, int frame) => Hub.InsertGameObject(0, AppData.GOBJTYPE_GAME, DEPTH, picture, frame, -1, x, y, null, 0);

    /// <summary>Streets and what of them belongs to the shop; it ends where anything stands, and at the player's ground.</summary>
    private static bool IsFree(ShopChip chip, StoreInfo shop) => chip.building_ == null && chip.waitFloor_ == null && chip.baseType_ != ShopChip.BASE_TYPE_SHOP_IN
        && (chip.store_ == null || chip.store_.info_ == shop)
        && chip.GetBaseModel()?.type_ is ChipModel.TYPE_ROAD or ChipModel.TYPE_SIDE_WALK or ChipModel.TYPE_SHOP_OUT_FLOOR;
}
