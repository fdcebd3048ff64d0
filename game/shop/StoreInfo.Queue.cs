namespace game;

/// <summary>The queue in front of the shop. Its cells are fenced, open toward the ticket machine and at their end.</summary>
public partial class StoreInfo
{
    /// <summary>The places on a queue cell, in thirds of it from the entry to the exit, by the two sides that are open.</summary>
    private static readonly (int Open, int Next, int Turn, int[][] Places)[] queueCells_ =
    [
        (ShopChip.WaitFloor.DIR_RIGHT | ShopChip.WaitFloor.DIR_LEFT, Lib.DIR_RIGHT, 1, [[-1, 0], [0, 0], [1, 0]]),
        (ShopChip.WaitFloor.DIR_UP | ShopChip.WaitFloor.DIR_DOWN, Lib.DIR_DOWN, 1, [[0, -1], [0, 0], [0, 1]]),
        (ShopChip.WaitFloor.DIR_LEFT | ShopChip.WaitFloor.DIR_DOWN, Lib.DIR_DOWN, 2, [[-1, 0], [0, 0], [0, 1]]),
        (ShopChip.WaitFloor.DIR_DOWN | ShopChip.WaitFloor.DIR_RIGHT, Lib.DIR_DOWN, 3, [[1, 0], [0, 0], [0, 1]]),
        (ShopChip.WaitFloor.DIR_LEFT | ShopChip.WaitFloor.DIR_UP, Lib.DIR_LEFT, 3, [[0, -1], [0, 0], [-1, 0]]),
        (ShopChip.WaitFloor.DIR_RIGHT | ShopChip.WaitFloor.DIR_UP, Lib.DIR_RIGHT, 2, [[0, -1], [0, 0], [1, 0]]),
    ];

    private const int PLACES_PER_CELL = 3;

    private static readonly int[] getLinePositionTmp_ = new int[2];

    /// <summary>The queue's cells, from the ticket machine on.</summary>
    public Vector<ShopChip> waitFloors_ = new();

    /// <summary>Makes the queue longer by a cell.</summary>
    public void AddWaitFloor(ShopChip chip)
    {
        chip.waitFloor_ = new ShopChip.WaitFloor(this);
        waitFloors_.AddElement(chip);
        AdjustFloor();
    }

    public void RemoveLastWaitFloor()
    {
        if (!waitFloors_.IsEmpty())
        {
            waitFloors_.LastElement().waitFloor_ = null;
            waitFloors_.RemoveElementAt(waitFloors_.Size() - 1);
            AdjustFloor();
        }
    }

    /// <summary>Works out posts, rails and ways of the queue's cells.</summary>
    public void AdjustFloor()
    {
        for (int i = 0; i < waitFloors_.Size(); i++)
        {
            ShopChip.WaitFloor floor = Floor(i);
            floor.poleFlag_ = floor.railFlag_ = floor.walkFlag_ = 15;
            floor.info_ = this;
        }
        for (int i = 0; i < waitFloors_.Size(); i++)
        {
            JoinNeighbors(i);
        }
        RemoveDoubleRails();
        OpenEnds();
    }

    /// <summary>How many guests can queue.</summary>
    public int GetQueueMax() => PLACES_PER_CELL * waitFloors_.Size();

    /// <summary>The last place taken, or -1.</summary>
    public int GetLastQueueIndex()
    {
        int last = -1;
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            var guest = (HumanCustomer)human;
            if (guest.map_ == map_ && guest.IsBoundFor(this))
            {
                last = Math.Max(last, guest.storeQueueIndex_);
            }
        }
        return last;
    }

    /// <summary>The place of a guest in the queue in map pixels, null beyond its end. Filled anew by the next call.</summary>
    public int[]? GetQueuePosition(int lineNum)
    {
        if (!Lib.CheckLength(waitFloors_, lineNum / PLACES_PER_CELL))
        {
            return null;
        }
        ShopChip chip = waitFloors_.ElementAt(lineNum / PLACES_PER_CELL);
        foreach ((int open, int next, int turn, int[][] places) in queueCells_)
        {
            if ((chip.QueueFloor.walkFlag_ & open) != 0)
            {
                continue;
            }
            int[] place = places[lineNum % PLACES_PER_CELL];
            (int column, int row) = (chip.QueueFloor.nextDir_ == next ? 0 : turn) switch
            {
                1 => (-place[0], -place[1]),
                2 => (-place[1], -place[0]),
                3 => (place[1], place[0]),
                _ => (place[0], place[1]),
            };
            int[] center = chip.GetCellCenter();
            getLinePositionTmp_[0] = center[0] + (column - row) * 10;
            getLinePositionTmp_[1] = center[1] + (column + row) * 5;
            return getLinePositionTmp_;
        }
        return null;
    }

    private ShopChip.WaitFloor Floor(int index) => waitFloors_.ElementAt(index).QueueFloor;

    /// <summary>The direction from one cell to the next one; -1 if they don't touch.</summary>
    private static int DirTo(ShopChip from, ShopChip to)
    {
        int x = to.GetAX() - from.GetAX(), y = to.GetAY() - from.GetAY();
        return Array.FindIndex(Lib.DIR_LIST, step => step[0] == x && step[1] == y);
    }

    /// <summary>Opens a cell toward the cells before and after it, and leaves one post where both have one.</summary>
    private void JoinNeighbors(int index)
    {
        ShopChip.WaitFloor floor = Floor(index);
        for (int other = index - 1; other <= index + 1; other += 2)
        {
            int dir = Lib.CheckLength(waitFloors_, other) ? DirTo(waitFloors_.ElementAt(index), waitFloors_.ElementAt(other)) : -1;
            if (dir == -1)
            {
                continue;
            }
            Open(floor, dir);
            // The two corners of the shared side are the other cell's as well.
            for (int corner = 0; corner < 2; corner++)
            {
                if ((floor.poleFlag_ & Bit(dir + corner)) != 0)
                {
                    Floor(other).poleFlag_ &= ~Bit(dir + 3 - corner);
                }
            }
        }
    }

    /// <summary>Where the queue touches itself, the rail of the earlier cell is enough.</summary>
    private void RemoveDoubleRails()
    {
        for (int i = 0; i < waitFloors_.Size(); i++)
        {
            for (int j = 0; j < waitFloors_.Size(); j++)
            {
                int dir = DirTo(waitFloors_.ElementAt(i), waitFloors_.ElementAt(j));
                if (dir != -1 && (Floor(i).railFlag_ & Bit(dir)) != 0)
                {
                    Floor(j).railFlag_ &= ~Bit(dir + 2);
                }
            }
        }
    }

    /// <summary>Opens the queue toward the ticket machine and at its end, and tells each cell where it goes on.</summary>
    private void OpenEnds()
    {
        if (waitFloors_.IsEmpty() || GetTicketChip() is not { } machine)
        {
            return;
        }
        int last = waitFloors_.Size() - 1, toMachine = DirTo(waitFloors_.ElementAt(0), machine);
        Open(Floor(0), toMachine);
        for (int i = 0; i < last; i++)
        {
            Floor(i).nextDir_ = DirTo(waitFloors_.ElementAt(i), waitFloors_.ElementAt(i + 1));
        }
        Floor(last).nextDir_ = last > 0 ? Floor(last - 1).nextDir_ : (toMachine + 2) % 4;
        Open(Floor(last), Floor(last).nextDir_);
    }

    private static void Open(ShopChip.WaitFloor floor, int dir)
    {
        floor.railFlag_ &= ~Bit(dir);
        floor.walkFlag_ &= ~Bit(dir);
    }

    private static int Bit(int dir) => ShopChip.WaitFloor.DIR_LIST[dir % 4];
}
