namespace game;

/// <summary>The head shop: its place on a street, its growth and its moves.</summary>
public partial class ShopMap
{
    /// <summary>Founds the head shop of a size.</summary>
    public void SetMainShop(int lv)
    {
        if (mode_ == MODE_MAIN && FindMainShopPlace(mapchips_, lv) is var (x, y))
        {
            BuildStore(mapchips_[y][x], lv, 1, 1);
        }
    }

    /// <summary>Brings the head shop to the street of a prefecture (-1: it stays) and to a size.</summary>
    /// <returns>Whether it moved; if not, everything is as before.</returns>
    public bool MoveMainShop(int prefectureID, int lv)
    {
        ShopChip[][]? street = prefectureID == -1 ? mapchips_ : ReadStreet(prefectureID);
        if (street == null || FindMainShopPlace(street, lv) is not var (x, y) || !IsFreeForMainShop(street, x, y, lv))
        {
            return false;
        }
        RemoveCustomers();
        stores_.ElementAt(0).MoveTo(x, y, apdat_.storeDataList_[lv], () =>
        {
            mapchips_ = street;
            if (prefectureID != -1)
            {
                SetBuildAreas();
            }
        });
        UpdataMapInfo();
        return true;
    }

    /// <summary>Lets the head shop grow.</summary>
    public bool LevelpMainShop(int lv) => MoveMainShop(-1, lv);

    /// <summary>The first cell for a head shop: it ends in the last column inside, a row below the last one.</summary>
    private static (int X, int Y)? FindMainShopPlace(ShopChip[][] street, int lv)
    {
        if (!Lib.CheckLength(apdat_.storeDataList_, lv) || apdat_.storeDataList_[lv] is not { type_: StoreData.TYPE_MAIN_SHOP } model)
        {
            return null;
        }
        for (int y = street.Length - 1; y >= 0; y--)
        {
            int x = Array.FindLastIndex(street[y], chip => chip.baseType_ == ShopChip.BASE_TYPE_SHOP_IN);
            if (x != -1)
            {
                (int left, int top) = (x - model.width_ + 1, y - model.height_ + 2);
                bool fits = left >= 0 && top >= 0 && top + model.height_ <= street.Length;
                return fits ? (left, top) : null;
            }
        }
        return null;
    }

    /// <summary>A friend's shop stays where it is, so the head shop can't leave it behind or take its room.</summary>
    private bool IsFreeForMainShop(ShopChip[][] street, int left, int top, int lv)
    {
        if (street != mapchips_)
        {
            return stores_.Size() == 1;
        }
        StoreData model = apdat_.storeDataList_[lv];
        StoreInfo shop = stores_.ElementAt(0);
        return AllChips(street[top][left], model.height_, model.width_, chip => chip.store_ == null || chip.store_.info_ == shop);
    }

    /// <summary>Gives a street that was saved earlier the houses, trees and lamps of today, unless something of the player's stands in their way.</summary>
    public void RenewStreet(int prefectureID)
    {
        if (ReadStreet(prefectureID) is not { } today || !HasRoomFor(today))
        {
            return;
        }
        for (int y = 0; y < today.Length; y++)
        {
            for (int x = 0; x < today[y].Length; x++)
            {
                if (!mapchips_[y][x].IsUsed)
                {
                    mapchips_[y][x].TakeGround(today[y][x]);
                }
            }
        }
    }

    /// <summary>Whether the site lies where it did, and all that the player has built can stay.</summary>
    private bool HasRoomFor(ShopChip[][] today)
    {
        if (today.Length != mapchips_.Length || today[0].Length != mapchips_[0].Length)
        {
            return false;
        }
        for (int y = 0; y < today.Length; y++)
        {
            for (int x = 0; x < today[y].Length; x++)
            {
                var (saved, planned) = (mapchips_[y][x], today[y][x]);
                bool isObject = planned.GetBaseModel()?.type_ == ChipModel.TYPE_SHOP_OUT_OBJ;
                if ((planned.baseType_ == ShopChip.BASE_TYPE_SHOP_IN) != (saved.baseType_ == ShopChip.BASE_TYPE_SHOP_IN) || isObject && saved is { IsUsed: true, store_: null })
                {
                    return false;
                }
            }
        }
        return true;
    }

    /// <summary>Reads the street of a prefecture; null if there is none or it is damaged.</summary>
    private ShopChip[][]? ReadStreet(int prefectureID)
    {
        try
        {
            return ReadChips(OpenFile(apdat_.prefectureList_[prefectureID].mapID_));
        }
        catch (Exception e) when (e is IOException or FormatException or OverflowException or IndexOutOfRangeException)
        {
            Log.Error(e);
            return null;
        }
    }

    /// <summary>Everyone on the street is gone when the shop has moved.</summary>
    private void RemoveCustomers()
    {
        Vector<HumanBase> customers = apdat_.humans_[AppData.HUMAN_CUSTOMER];
        for (int i = customers.Size() - 1; i >= 0; i--)
        {
            if (customers.ElementAt(i) is HumanCustomer human && human.map_ == this)
            {
                Forget(human);
                customers.RemoveElementAt(i);
            }
        }
    }

    private void Forget(HumanCustomer human)
    {
        foreach (StoreInfo store in stores_)
        {
            store.ClearTicketInfo(human);
            if (store.GetMyChair(human.id_) is { } chair)
            {
                chair.humanID_ = -1;
            }
        }
        foreach (ShopChip chip in builds_)
        {
            HumanCustomer?[] visitors = chip.Building.visitHuman_;
            if (Array.IndexOf(visitors, human) is var place and not -1)
            {
                visitors[place] = null;
            }
        }
    }
}
