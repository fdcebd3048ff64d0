namespace game;

/// <summary>
/// Guests from the snow have a snowman beside their shop, and there is less of him every minute. Whoever touches him takes his nose; then a child
/// brings it back. When the guest leaves he tips his headband, and a card says thank you for a day.
/// </summary>
internal sealed class Snowman(ShopMap map)
{
    /// <summary>He has so many sizes, and stands so many cells behind the shop's front.</summary>
    private const int SIZES = 10, BACK = 3;

    /// <summary>How long he is without his nose before the child comes, how far behind the shop's back wall it starts, and its speed.</summary>
    private const int ALONE = 30, HIDDEN = 2 * ShopMap.STEP_X, SPEED = 2;

    private const int CHILD = 18, HALF_WIDTH = 10, HEIGHT = 34, CARD_HOURS = 24;

    private enum Stays { Nobody, Snowman, Leaves, Puddle, Card }

    private Stays stays_;
    private StoreInfo? shop_;
    private ShopChip? cell_;
    private HumanCustomer? child_;

    /// <summary>Frames since the nose was taken; 0 while he has it.</summary>
    private int nose_;

    private int hour_, hours_;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>How far it is along the shop to behind its back wall.</summary>
    private int Side => (cell_!.GetAY() - shop_!.parentY_ + 1) * ShopMap.STEP_X;

    /// <summary>The frames of the child's way.</summary>
    private int Way => (Side + HIDDEN) / SPEED;

    private (int X, int Y) Foot => (cell_!.GetDrawX() + ShopMap.STEP_X, cell_.GetDrawY() + ShopMap.STEP_Y);

    /// <summary>Takes his nose if he is there and has it.</summary>
    public bool Touch(int x, int y)
    {
        if (cell_ == null || stays_ != Stays.Snowman || Math.Abs(x - Foot.X) > HALF_WIDTH || y > Foot.Y || y < Foot.Y - HEIGHT)
        {
            return false;
        }
        if (nose_ == 0)
        {
            nose_ = 1;
            Hub.PlaySe(RESSND_SE_GACHA_CAPSULE_OPEN);
        }
        return true;
    }

    /// <summary>The guest says goodbye, and so does he.</summary>
    public void Leave() => (stays_, nose_) = (stays_ == Stays.Snowman ? Stays.Leaves : stays_, 0);

    /// <summary>Moves him on by a frame and hands him over to be drawn.</summary>
    public void Regist(int ofX, int ofY)
    {
        if (map.GuestShop != shop_)
        {
            Follow(map.GuestShop);
        }
        if (cell_ == null || stays_ == Stays.Nobody || Hub.MovingIn.IsUnderWay)
        {
            return;
        }
        switch (stays_)
        {
            case Stays.Snowman:
                int rest = Math.Clamp(shop_!.Friend.escapeTime_.Get(), 0, FriendInfo.SALE_TIME), melted = (SIZES - 1) * (FriendInfo.SALE_TIME - rest) / FriendInfo.SALE_TIME;
                bool hasNose = nose_ == 0 || nose_ > ALONE + Way;
                MoveChild(ofX, ofY);
                Put(RESGAME_SEB_SNOWMAN, hasNose ? melted : SIZES + melted);
                break;
            case Stays.Leaves:
                Put(RESGAME_SEB_SNOWMAN_LEAVES, 0);
                break;
            default:
                hours_ -= Hub.GetHour() == hour_ ? 0 : 1;
                hour_ = Hub.GetHour();
                cell_ = hours_ > 0 ? cell_ : null;
                if (cell_ != null)
                {
                    Put(RESGAME_SEB_SNOWMAN_LEAVES, stays_ == Stays.Puddle ? 1 : 2);
                }
                break;
        }

        // Where the plot is free again, its sand would lie over him.
        void Put(int picture, int frame) => Hub.InsertGameObject(0, AppData.GOBJTYPE_GAME,
            shop_ == null && cell_.friendFrame_ != -1 ? int.MaxValue : map.GetDepth(Foot.X, Foot.Y), picture, frame, -1, ofX + Foot.X, ofY + Foot.Y, null, 0);
    }

    /// <summary>A guest has come, or has left.</summary>
    private void Follow(StoreInfo? guest)
    {
        if (guest == null)
        {
            (stays_, hour_, hours_) = (IsFromSnow(shop_!) ? Stays.Puddle : Stays.Card, Hub.GetHour(), CARD_HOURS);
        }
        else
        {
            cell_ = FindPlace(guest);
            stays_ = IsFromSnow(guest) ? Stays.Snowman : Stays.Nobody;
        }
        (shop_, nose_, child_) = (guest, 0, null);
    }

    private static bool IsFromSnow(StoreInfo shop) => Neighbour.LandscapeOf(shop.Friend) == Neighbour.SNOW;

    /// <summary>Beside the shop, near its front, where nothing else is.</summary>
    private ShopChip? FindPlace(StoreInfo shop)
    {
        int column = shop.parentX_ + shop.GetWidth();
        for (int row = shop.parentY_ + shop.GetHeight() - BACK; row >= shop.parentY_; row--)
        {
            if (map.GetMapChip(column, row) is { building_: null, store_: null } cell && (cell.friendFrame_ != -1 || cell.GetBaseModel()?.type_ == ChipModel.TYPE_SHOP_OUT_FLOOR))
            {
                return cell;
            }
        }
        return null;
    }

    /// <summary>It comes from behind the shop, gives the nose back, and goes home.</summary>
    private void MoveChild(int ofX, int ofY)
    {
        if (nose_ == 0)
        {
            return;
        }
        nose_++;
        int way = nose_ - ALONE;
        if (way < 0)
        {
            return;
        }
        if (way > 2 * Way)
        {
            (nose_, child_) = (0, null);
            Hub.PlaySe(RESSND_SE_KIRAN);
            return;
        }
        child_ ??= new(Hub.customerList_[CHILD]) { map_ = map };
        bool comes = way <= Way;
        int far = Math.Max(SPEED * Math.Abs(Way - way), ShopMap.STEP_X / 2), behind = Math.Max(far - Side, 0);
        int dir = behind > 0 ? Lib.DIR_LEFT : Lib.DIR_UP;
        child_.SetPosition(Foot.X + far - 2 * behind, Foot.Y - far / 2, comes ? (dir + 2) % 4 : dir);
        child_.frame_ = way % Math.Max(Hub.resBody_.seb[child_.GetDrawInfo()[0]].GetMaxFrame(), 1);
        child_.RegistZSort(map, 0, ofX, ofY);
    }
}
