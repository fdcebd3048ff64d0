namespace game;

/// <summary>Guests bring the weather of their home along. It lies round their shop and goes with the time that they stay.</summary>
public partial class ShopMap
{
    private const int RINGS = 3, STEPS = 4;

    /// <summary>The red of an hour at which snow has its whole colour.</summary>
    private const int DARK = 136;

    /// <summary>The guest's shop on this map, or null. Every frame asks for it.</summary>
    public StoreInfo? GuestShop
    {
        get
        {
            foreach (var store in stores_)
            {
                if (store.IsFriendStore())
                {
                    return store;
                }
            }
            return null;
        }
    }

    /// <param name="hour">The colour of the hour; -1 for none.</param>
    /// <param name="tint">That of the ground, which may lie in the light of a lamp.</param>
    internal void DrawGuestGround(Graphics g, int ofX, int ofY, int hour, int? tint)
    {
        if (GuestShop is not { } shop)
        {
            return;
        }
        // Snow stays white in the morning, and grows dark with the street.
        int dark = Math.Min((255 - (hour >> 16 & 255)) * 100 / (255 - DARK), 100);
        SetTint(g, tint is { } color ? LampLight.Mix(Graphics.WHITE, (color >> 16 & 255, color >> 8 & 255, color & 255), dark) : null);
        int gone = RINGS * (FriendInfo.SALE_TIME - Math.Clamp(shop.Friend.escapeTime_.Get(), 0, FriendInfo.SALE_TIME)) / FriendInfo.SALE_TIME;
        int home = Neighbour.LandscapeOf(shop.Friend), right = shop.parentX_ + shop.chips_[0].Length, bottom = shop.parentY_ + shop.chips_.Length;
        for (int y = shop.parentY_ - RINGS; y < bottom + RINGS; y++)
        {
            for (int x = shop.parentX_ - RINGS; x < right + RINGS; x++)
            {
                int ring = Math.Max(Math.Max(shop.parentX_ - x, x - right + 1), Math.Max(shop.parentY_ - y, y - bottom + 1));
                if (ring + gone <= STEPS && GetMapChip(x, y) is { } chip && IsOnGuestGround(chip))
                {
                    apdat_.resGame_.DrawSeb(g, ofX + chip.GetDrawX(), ofY + chip.GetDrawY(), RESGAME_SEB_HOME_GROUND, STEPS * home + Math.Max(ring, 1) + gone - 1);
                }
            }
        }
        Lib.ClearBlendColor(g);
    }

    /// <summary>A shop's own ground reaches a little beyond its floor. Nothing lies on the water.</summary>
    private static bool IsOnGuestGround(ShopChip chip) => chip.store_ == null
        ? !chip.IsOpenInside() && chip.GetBaseModel() is not { id_: ChipModel.OPEN_LAND or ChipModel.SHORE } : chip.Interior.info_.IsFriendStore() && chip.Interior.GetFloor() == null;
}
