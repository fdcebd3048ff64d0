namespace game;

/// <summary>The insides of shops, drawn by depth like everything else that stands on the map.</summary>
public partial class ShopMap
{
    /// <summary>A counter or table with its seats and the bowls left there.</summary>
    private static void RegistShopParts(Place place, ShopChip.Store store)
    {
        if (store.parts_ is not { } parts || parts.parent_ != place.Chip)
        {
            return;
        }
        int depth = GetDepth(place.Chip, parts.Height(), parts.Width());
        RegistPart(place, place.Chip.GetDrawY(), depth, parts.type_, store.GetPartsFrame());
        if (parts.type_ == StoreParts.TYPE_ENTRANCE && store.info_.IsPlayerStore())
        {
            RegistFlag(place, depth, store);
        }
        if (store.chair_ is null)
        {
            return;
        }
        foreach (ShopChip.Chair chair in store.chair_)
        {
            if (chair.type_ != StoreParts.TYPE_CHAIR_SOFA)
            {
                int x = chair.x_ + chair.addX_ - place.Chip.GetDrawX(), y = chair.y_ + chair.addY_ - place.Chip.GetDrawY();
                RegistPart(place with { X = place.X + x, Y = place.Y + y }, place.Chip.GetDrawY() + y, depth, chair.type_, chair.dir_);
            }
            if (chair.emptyBowl_ != null && chair.emptyBowl_[ShopChip.Chair.EMPTY_SOUP] != -1)
            {
                int bowlDepth = place.Chip.GetDrawY() + depth + chair.emptyBowl_[ShopChip.Chair.EMPTY_DEPTH];
                place.Add(AppData.GOBJTYPE_EMPTY_BOWL, bowlDepth, -1, -1, -1, chair);
            }
        }
    }

    /// <summary>The flag outside the door tells from afar whether guests are welcome. The lanterns light it as long as they are.</summary>
    private static void RegistFlag(Place place, int depth, ShopChip.Store store)
    {
        const int LEFT_DOOR = 0, RIGHT_DOOR = 3, X = 68, Y = 31;
        int way = store.GetPartsFrame();
        if (way is not (LEFT_DOOR or RIGHT_DOOR))
        {
            return;
        }
        bool isOpen = !apdat_.IsNightTime() && store.info_.IsSetMenu() && store.info_.GetMissingStaff() == null;
        int seb = isOpen ? RESGAME_SEB_DOOR_FLAG : RESGAME_SEB_DOOR_FLAG_ROLLED, x = way == LEFT_DOOR ? X : SIZE_W - X;
        (place with { X = place.X + x, Y = place.Y + Y }).Add(
            AppData.GOBJTYPE_GAME, depth + CHIP_H + place.Chip.GetDrawY() + Y, seb, apdat_.resGame_.seb[seb].GetCurFrame(), -1, null, isOpen ? 1 : 0);
    }

    /// <summary>The wall of a shop's cell. Only the low ones before the guests are left while the player builds.</summary>
    private static void RegistShopWall(Place place, int depth)
    {
        if (place.Chip.store_ is not { floorType_: not -1, wallFrame_: not -1 } store)
        {
            return;
        }
        RegistDress(place, depth, store);
        bool kitchen = store.floorType_ == StoreParts.TYPE_KITCHEN_FLOOR;
        int type = kitchen ? StoreParts.TYPE_KITCHEN_WALL : StoreParts.TYPE_WALL;
        bool taken = store.equip_ != null || store.parts_ != null, low = apdat_.frmGame_?.IsBuildState() == true;
        int frame = low ? lowWalls_[store.wallFrame_] : store.wallFrame_ == StoreParts.CORNER && taken ? StoreParts.CORNER_EMPTY : store.wallFrame_;
        if (frame != -1)
        {
            RegistPart(place, place.Chip.GetDrawY(), depth, type, frame);
        }
    }

    /// <summary>Lanterns along the head shop's walls, and its mark over the corner. Without walls they would hang in the air.</summary>
    private static void RegistDress(Place place, int depth, ShopChip.Store store)
    {
        if (!store.info_.IsMainShop() || apdat_.IsQualityLow() || apdat_.frmGame_?.IsBuildState() == true)
        {
            return;
        }
        bool left = HasWallBehind(store, 0), right = HasWallBehind(store, 1);
        ReadOnlySpan<bool> shown = [left, right, left && right];
        for (int i = 0; i < shown.Length; i++)
        {
            if (shown[i])
            {
                place.Add(AppData.GOBJTYPE_MAP_CHIP, depth + place.Chip.GetDrawY() + 5, SEB_HEAD_SHOP, i, 0, apdat_.resStoreParts_);
            }
        }
    }

    /// <summary>By wall frame, the one without the walls behind; -1 if nothing is left.</summary>
    private static readonly int[] lowWalls_ = [-1, 1, 2, -1, -1, 1, 6, 2, -1];

    /// <summary>The walls behind the guests are cut down to a board while the player builds.</summary>
    private static void DrawLowWalls(Graphics g, ShopChip chip, int x, int y)
    {
        if (chip.store_ is { floorType_: not -1, wallFrame_: not -1 } store)
        {
            for (int side = 0; side < 2; side++)
            {
                if (HasWallBehind(store, side))
                {
                    apdat_.resGame_.DrawSeb(g, x + chip.GetDrawX(), y + chip.GetDrawY(), RESGAME_SEB_LOW_WALL, side);
                }
            }
        }
    }

    /// <summary>Whether a wall stands on one of the two sides of a cell that are away from whoever looks.</summary>
    private static bool HasWallBehind(ShopChip.Store store, int side) => side == 0 ? store.wallFrame_ is 0 or 4 or 5 or 8 : store.wallFrame_ is 3 or 4 or 7 or 8;

    /// <param name="y">Where the part stands on the map, which counts for its depth.</param>
    private static void RegistPart(Place place, int y, int depth, int type, int frame)
    {
        var (kind, animation, owner) = (AppData.GOBJTYPE_STORE, StoreParts.FindAnimation(type, withoutSeats: true), (object)place.Chip);
        if (RivalHouse.Find(place.Chip.store_?.info_) is { } house && RivalHouse.FrameOf(type, frame) is { } own)
        {
            (kind, animation, owner) = (AppData.GOBJTYPE_MAP_CHIP, apdat_.resStoreParts_.seb[house], apdat_.resStoreParts_);
            (type, frame) = (house, own);
        }
        for (int i = 0; i < animation?.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(frame, i);
            if (Place.IsStanding(animation, frame, i, layer))
            {
                int bottom = ShopChip.IsMarked(animation, frame, i, MARK_DEPTH, out Sprite mark) ? mark.Y : layer.Y + layer.H;
                place.Add(kind, depth + y + bottom, type, frame, i, owner);
            }
        }
    }

    /// <summary>Equipment, with its pots, baskets and bowls where its animation has places for them.</summary>
    private static void RegistEquip(Place place, int depth, ShopChip.Equip? equip)
    {
        if (equip?.GetModel() is not { } model || !Lib.CheckLength(apdat_.resStoreEquip_.seb, equip.seb_))
        {
            return;
        }
        Seb animation = apdat_.resStoreEquip_.seb[equip.seb_];
        bool drink = model.type_ == StoreEquip.TYPE_DRINK, mirrored = animation.IsFlipHorizontal();
        int frame = drink ? equip.frame_ : 0, left = mirrored ? ChipModel.FLIP_OFFSET : 0, next = 0, layerDepth = int.MinValue;
        bool served = false;
        for (int i = 0; i < animation.GetLayersNum(); i++)
        {
            Sprite layer = animation.GetSprite(frame, i);
            if (layer.IsEmpty || layer.TexId < 0 && layer.TexId != MARK_ORDER || ShopChip.IsGround(animation, frame, i, layer))
            {
                continue;
            }
            // What stands on equipment is in front of it.
            layerDepth = Math.Max(layerDepth, depth + place.GetDepth(animation, frame, i, layer));
            if (i == 0 || drink || layer.TexId != MARK_ORDER && !ShopChip.Equip.IsPlace(layer.TexId))
            {
                place.Add(AppData.GOBJTYPE_MAP_CHIP, layerDepth, equip.seb_, equip.frame_, i, apdat_.resStoreEquip_);
            }
            else if (next < equip.objects_.Size())
            {
                int x = left + layer.X + layer.W / 2, y = layer.Y + layer.H;
                (place with { X = place.X + x, Y = place.Y + y }).Add(
                    AppData.GOBJTYPE_STORE_EQUIP, layerDepth, -1, -1, -1, equip.objects_.ElementAt(next++));
            }
            else if (!served && !equip.sideOrder_.IsEmpty())
            {
                served = true;
                int x = left + layer.X + (mirrored ? 10 : 0);
                (place with { X = place.X + x, Y = place.Y + layer.Y }).Add(
                    AppData.GOBJTYPE_SIDE_TICKET, layerDepth, -1, -1, -1, equip.sideOrder_.ElementAt(0));
            }
        }
        if (equip.emptyBowl_ > 0)
        {
            // Over the top of the equipment, not on the wall behind it.
            (place with { Y = place.Y - 3 }).Add(AppData.GOBJTYPE_STORE_EQUIP, layerDepth, -1, -1, -1, equip);
        }
    }
}
