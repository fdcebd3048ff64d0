namespace game;

/// <summary>Seats, the ticket machine and the counter.</summary>
public partial class StoreInfo
{
    /// <summary>The cells that have seats.</summary>
    public Vector<ShopChip> chairChips_ = new();

    /// <summary>False from when somebody found no bowl on the tables until a guest leaves one.</summary>
    public bool mayHaveEmptyBowls_ = true;

    private readonly CacheArray<ShopChip.Chair> getChairTmp_ = new();
    private readonly CacheArray<ShopChip> counterChips_ = new();

    /// <summary>All seats, until the next call.</summary>
    public CacheArray<ShopChip.Chair> GetChair() => FindChairs(false);

    /// <summary>The free seats, until the next call.</summary>
    public CacheArray<ShopChip.Chair> GetEmptyChair() => FindChairs(true);

    /// <summary>The seat of a guest, or null.</summary>
    public ShopChip.Chair? GetMyChair(int id)
    {
        foreach (ShopChip chip in chairChips_)
        {
            foreach (ShopChip.Chair chair in chip.Interior.Chairs)
            {
                if (chair.humanID_ == id)
                {
                    return chair;
                }
            }
        }
        return null;
    }

    public ShopChip? GetTicketChip() => FindPart(StoreParts.TYPE_TICKET);

    /// <summary>The first cell with a part of a kind, or null.</summary>
    public ShopChip? FindPart(int type)
    {
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.store_?.GetPartsType() == type)
                {
                    return chip;
                }
            }
        }
        return null;
    }

    /// <summary>The cells of the counter, until the next call.</summary>
    public CacheArray<ShopChip> GetCounterChips()
    {
        counterChips_.RemoveAllElements();
        foreach (ShopChip[] row in chips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.store_?.GetPartsType() == StoreParts.TYPE_COUNTER)
                {
                    counterChips_.Add(chip);
                }
            }
        }
        return counterChips_;
    }

    private CacheArray<ShopChip.Chair> FindChairs(bool onlyEmpty)
    {
        getChairTmp_.RemoveAllElements();
        foreach (ShopChip chip in chairChips_)
        {
            foreach (ShopChip.Chair chair in chip.Interior.Chairs)
            {
                if (!onlyEmpty || chair.IsEmpty())
                {
                    getChairTmp_.Add(chair);
                }
            }
        }
        return getChairTmp_;
    }
}
