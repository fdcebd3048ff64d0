namespace game;

/// <summary>Where the clerk works: reserved equipment, and the places beside tables.</summary>
public partial class HumanClerk
{
    /// <summary>The lean over a counter, by its frame.</summary>
    private static readonly int[][] TABLE_OFFSET = [[10, -5], [10, 5], [-10, 5], [-10, -5], [0, -10], [20, 0], [0, 10], [-20, 0]];

    /// <summary>The cell across a counter, by its frame.</summary>
    private static readonly int[][] ACROSS = [[0, 1], [-1, 0], [0, -1], [1, 0], [1, 1], [-1, 1], [-1, -1], [1, -1]];

    /// <summary>Where to stand at a big table and where to look, by its frame and the side from which the clerk comes.</summary>
    private static readonly int[][][] BIG_TABLE =
    [
        [[64, 16, 3], [30, 0, 1], [26, -2, 1]],
        [[0, 14, 0], [30, 0, 0], [26, -2, 2]],
    ];

    private static readonly int[] NO_OFFSET = [0, 0];

    private readonly int[] GetCounterPosTmp_ = new int[5];

    /// <summary>False once all equipment was released. A loaded clerk may have some.</summary>
    private bool mayHaveEquipment_ = true;

    /// <summary>Reserves a piece of equipment.</summary>
    public void SetTargetChip(ShopChip chip)
    {
        mayHaveEquipment_ = true;
        ShopChip.Equip equip = chip.Equipment;
        int type = equip.GetModelType();
        (targetAx_[type], targetAy_[type], targetModelID_[type]) = (chip.GetAX(), chip.GetAY(), equip.GetModelID());
        equip.SetUseClerk(this);
    }

    /// <summary>The reserved equipment of a kind; null when it is gone or another's.</summary>
    public ShopChip? GetUseChip(int type)
    {
        if (!Lib.CheckLength(Map.mapchips_, targetAx_[type], targetAy_[type]))
        {
            return null;
        }
        ShopChip chip = Map.mapchips_[targetAy_[type]][targetAx_[type]];
        return chip?.store_?.equip_ is { } equip && equip.GetModelID() == targetModelID_[type] && equip.useClerk_ == id_ ? chip : null;
    }

    /// <summary>Releases all reserved equipment.</summary>
    public void ClearTargetChip()
    {
        if (!mayHaveEquipment_)
        {
            return;
        }
        mayHaveEquipment_ = false;
        for (int type = 0; type < StoreEquip.TYPE_ALL; type++)
        {
            if (targetModelID_[type] == -1)
            {
                continue;
            }
            if (GetUseChip(type) is { } chip)
            {
                chip.frame_ = 0;
                if (type == StoreEquip.TYPE_WORKTOP)
                {
                    foreach (ShopChip.Equip.Obj place in chip.Equipment.objects_)
                    {
                        place.step_ = 0;
                    }
                }
            }
            (targetAx_[type], targetAy_[type], targetModelID_[type]) = (-1, -1, -1);
        }
        foreach (ShopChip chip in Shop.equipChips_)
        {
            if (chip.Equipment.useClerk_ == id_)
            {
                chip.Equipment.SetUseClerk(null);
            }
        }
    }

    /// <summary>Gives up everything: the guests who wait for this clerk go home.</summary>
    public void Clear()
    {
        Drop();
        ChangeState(STATE_FREE);
        Shop.ClearTicketInfo(this);
    }

    /// <summary>Leaves what he is doing, and gives free what he has reserved for it.</summary>
    private void Drop()
    {
        ClearScript();
        carrySoup_ = null;
        ClearTargetChip();
        subScript_.RemoveAllElements();
        foreach (ShopChip chip in Shop.chairChips_)
        {
            foreach (ShopChip.Chair chair in chip.Interior.Chairs)
            {
                if (chair.emptyBowl_?[ShopChip.Chair.EMPTY_LOCK] == id_)
                {
                    chair.emptyBowl_[ShopChip.Chair.EMPTY_LOCK] = -1;
                }
            }
        }
    }

    protected override void BeginAnew() => Clear();

    /// <summary>
    /// Where to stand to serve a seat: {x, y, the table's frame, its kind, the direction to face or -1}. Null when the cell
    /// is no table of this shop. Filled anew by the next call.
    /// </summary>
    public int[]? GetCounterPos(ChipBase? chipBase, bool isEmptyBowlPos)
    {
        if (chipBase is not ShopChip { store_: { } store } chip || store.info_ != storeInfo_ || store.parts_ is not { } part || store.GetParts() is not { } parts || !parts.IsTable())
        {
            return null;
        }
        int frame = part.frame_;
        frame = Shop.reverse_ == 0 ? StoreParts.GetReverseFrame(parts.type_, frame) : frame;
        return parts.type_ switch
        {
            StoreParts.TYPE_COUNTER => BesideCounter(chip, frame),
            StoreParts.TYPE_TABLE => BesideTable(chip, frame, isEmptyBowlPos),
            _ => BesideBigTable(part.parent_, frame),
        };
    }

    public int[]? GetTicketHaveCustomerPos(RamenTicket t) => GetCounterPos(t.human_.GetUnderChip(), false);

    /// <summary>Reserves an empty bowl and returns where to stand to fetch it, or null.</summary>
    public int[]? GetEmptyBowlPos()
    {
        if (!Shop.mayHaveEmptyBowls_)
        {
            return null;
        }
        bool any = false;
        foreach (ShopChip chip in Shop.chairChips_)
        {
            foreach (ShopChip.Chair chair in chip.Interior.Chairs)
            {
                if (chair.emptyBowl_ is not { } bowl || bowl[ShopChip.Chair.EMPTY_SOUP] == -1)
                {
                    continue;
                }
                any = true;
                if (bowl[ShopChip.Chair.EMPTY_LOCK] == -1 && GetCounterPos(chip, true) is { } pos)
                {
                    bowl[ShopChip.Chair.EMPTY_LOCK] = id_;
                    return pos;
                }
            }
        }
        Shop.mayHaveEmptyBowls_ = any;
        return null;
    }

    /// <summary>The seat whose empty bowl this clerk has reserved, or null.</summary>
    public ShopChip.Chair? GetEmptyBowlInfo()
    {
        foreach (ShopChip chip in Shop.chairChips_)
        {
            foreach (ShopChip.Chair chair in chip.Interior.Chairs)
            {
                if (chair.emptyBowl_?[ShopChip.Chair.EMPTY_LOCK] == id_)
                {
                    return chair;
                }
            }
        }
        return null;
    }

    /// <summary>How far the clerk leans toward what it serves.</summary>
    public int[] GetTableOffset(int type, int frame) =>
        !StoreParts.IsFreeBuild(type) && Lib.CheckLength(TABLE_OFFSET, frame) ? TABLE_OFFSET[frame] : NO_OFFSET;

    /// <summary>Whether a colleague stands on a cell, or is on his way there.</summary>
    private bool IsTaken(ChipBase? cell)
    {
        foreach (HumanClerk colleague in Shop.clerk_)
        {
            if (colleague != this && (colleague.GetUnderChip() == cell || Map.GetMapChip(colleague.moveGoalX_, colleague.moveGoalY_) == cell))
            {
                return true;
            }
        }
        return false;
    }

    private int[] BesideCounter(ShopChip chip, int frame)
    {
        int[] across = Lib.CheckLength(ACROSS, frame) ? ACROSS[frame] : NO_OFFSET;
        int[] center = Map.GetCellCenter(chip.GetAX() + across[0], chip.GetAY() + across[1]);
        return Place(center[0], center[1], frame, StoreParts.TYPE_COUNTER, frame < 4 ? frame : -1);
    }

    private int[] BesideTable(ShopChip chip, int frame, bool isEmptyBowlPos)
    {
        int[] center = chip.GetCellCenter(), side = isEmptyBowlPos ? NO_OFFSET : ShopMap.DIR_OFF[frame];
        int dir = (frame + 2) % 4;
        return Place(center[0] + side[0], center[1] + side[1], dir, StoreParts.TYPE_TABLE, dir);
    }

    private int[] BesideBigTable(ShopChip table, int frame)
    {
        int[] center = table.GetCellCenter();
        Place(center[0], center[1], (frame + 2) % 4, StoreParts.TYPE_TABLE_BIG, -1);
        Vector<RouteNode> way = Map.GetNode(ConvMoveType(), (int)x_, (int)y_, center[0], center[1], dir_);
        if (way.Size() >= 2 && Lib.CheckLength(BIG_TABLE, frame))
        {
            RouteNode last = way.ElementAt(way.Size() - 1), before = way.ElementAt(way.Size() - 2);
            int side = frame == 0 ? last.x_.CompareTo(before.x_) : last.y_.CompareTo(before.y_);
            int[] place = BIG_TABLE[frame][Math.Sign(side) + 1];
            Place(table.GetDrawX() + place[0], table.GetDrawY() + place[1], place[2], StoreParts.TYPE_TABLE_BIG, place[2]);
        }
        return GetCounterPosTmp_;
    }

    private int[] Place(int x, int y, int frame, int type, int dir)
    {
        int[] pos = GetCounterPosTmp_;
        (pos[0], pos[1], pos[2], pos[3], pos[4]) = (x, y, frame, type, dir);
        return pos;
    }
}
