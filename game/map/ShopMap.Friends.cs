namespace game;

/// <summary>The plot on the head shop's street where a friend's shop opens for a while.</summary>
public partial class ShopMap
{
    /// <summary>Opens a friend's shop if it fits on the plot.</summary>
    public void BuildFriendStore(FriendInfo rf)
    {
        if (rf.info_ is not { } data || FindFriendChip((row, isFriend) => Array.FindIndex(row, isFriend)) is not { } corner
            || GetMapChip(corner.GetAX(), corner.GetAY() - data.chips_.Length + 2) is not { } first
            || !data.IsKnown() || !AllChips(first, data.chips_.Length, data.chips_[0].Length, chip => chip.store_ == null && chip.building_ == null))
        {
            return;
        }
        var store = new StoreInfo(this, first, data) { name_ = Neighbour.Own(rf.storeName_), friendInfo_ = rf };
        foreach (RamenRecipe recipe in store.menu_)
        {
            recipe.buyCount_ = 0;
        }
        rf.SaleStart();
        stores_.AddElement(store);
        UpdataMapInfo();
    }

    /// <summary>
    /// The street of somebody's prefecture with his shop where it stands at home. It is only there to be looked at: neither the player nor his
    /// save know of it. Null if there is no street on which the shop fits.
    /// </summary>
    public static ShopMap? CreateHome(FriendInfo who)
    {
        var map = new ShopMap { mode_ = MODE_MAIN };
        if (who.info_ is not { } data || map.ReadStreet(who.prefecture_) is not { } street || !data.IsKnown() || FindMainShopPlace(street, data.dataModelID_) is not var (x, y))
        {
            return null;
        }
        map.mapchips_ = street;
        map.SetBuildAreas();
        if (!map.AllChips(street[y][x], data.chips_.Length, data.chips_[0].Length, chip => chip.store_ == null && chip.building_ == null))
        {
            return null;
        }
        var home = new FriendInfo { prefecture_ = who.prefecture_ };
        home.SaleStart();
        var store = new StoreInfo(map, street[y][x], data) { friendInfo_ = home };
        foreach (HumanClerk clerk in store.clerk_)
        {
            apdat_.humans_[AppData.HUMAN_CLERK].RemoveElement(clerk);
        }
        map.stores_.AddElement(store);
        map.UpdataMapInfo();
        return map;
    }

    /// <summary>The cell to look at when a friend's shop opens; null without a plot.</summary>
    public ShopChip? GetBuildFriendStorePosChip() => FindFriendChip((row, isFriend) => Array.FindLastIndex(row, isFriend));

    /// <summary>Works out the fence of the plot and where its signboard stands.</summary>
    public void AdjustFriendArea()
    {
        int left = int.MaxValue, top = int.MaxValue, right = -1, bottom = -1;
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                (chip.friendBord_, chip.friendFrame_) = (1, -1);
                if (IsFriendArea(chip))
                {
                    chip.friendFrame_ = GetFenceFrame(chip);
                    (left, right) = (Math.Min(left, chip.GetAX()), Math.Max(right, chip.GetAX()));
                    (top, bottom) = (Math.Min(top, chip.GetAY()), Math.Max(bottom, chip.GetAY()));
                }
            }
        }
        if (right == -1)
        {
            return;
        }
        int x = left + (right - left + 1) / 2, y = top + (bottom - top + 1) / 2;
        ShopChip? board = IsFriendArea(GetMapChip(x, y)) ? GetMapChip(x, y) : GetMapChip(x - 1, y - 1);
        if (board != null && IsFriendArea(board))
        {
            board.friendBord_ = 0;
        }
    }

    private static bool IsFriendArea(ShopChip? chip) => chip?.baseType_ == ShopChip.BASE_TYPE_FRIEND_AREA;

    /// <summary>0 inside, 1 to 4 at a corner, 5 to 8 at a side.</summary>
    private static int GetFenceFrame(ShopChip chip)
    {
        int open = 0, last = -1;
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            if (!IsFriendArea(chip.GetNeighbor(dir)))
            {
                open |= 1 << dir;
                last = dir;
            }
        }
        for (int corner = 0; corner < Lib.DIR_LIST.Length; corner++)
        {
            if (HasSides(open, (corner + 3) % 4, corner))
            {
                return corner + 1;
            }
        }
        return last == -1 ? 0 : last + 5;
    }

    /// <summary>Looks for the plot from the last row up.</summary>
    private ShopChip? FindFriendChip(Func<ShopChip[], Predicate<ShopChip>, int> find)
    {
        for (int y = mapchips_.Length - 1; y >= 0; y--)
        {
            if (find(mapchips_[y], IsFriendArea) is var x and not -1)
            {
                return mapchips_[y][x];
            }
        }
        return null;
    }
}
