namespace game;

/// <summary>The walls around the town's open shopping area.</summary>
public partial class ShopMap
{
    /// <summary>The value of a cell's wall at a corner; below it is the side of a straight one.</summary>
    private const int WALL_CORNER = 4;

    /// <summary>By corner, from the upper left one on: its two sides, and the cell beyond it.</summary>
    private static readonly (int Side, int Next, int Beyond)[] corners_ =
    [
        (Lib.DIR_LEFT, Lib.DIR_UP, 3), (Lib.DIR_UP, Lib.DIR_RIGHT, 0), (Lib.DIR_RIGHT, Lib.DIR_DOWN, 1), (Lib.DIR_DOWN, Lib.DIR_LEFT, 2),
    ];

    /// <summary>Puts walls on the cells at the edge of the area. The head shop's street has none.</summary>
    public void AdjustWall()
    {
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                (chip.wallSeb_, chip.wallFrame_) = (-1, 0);
            }
        }
        if (mode_ == MODE_MAIN)
        {
            return;
        }
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                if (chip.IsOpenInside() && !chip.IsEntranceChip())
                {
                    SetWall(chip);
                }
            }
        }
        foreach (ShopChip[] row in mapchips_)
        {
            foreach (ShopChip chip in row)
            {
                FinishWall(chip);
            }
        }
    }

    private static void SetWall(ShopChip chip)
    {
        int sides = 0;
        for (int dir = 0; dir < Lib.DIR_LIST.Length; dir++)
        {
            // Beside an entrance the wall leaves room for its post.
            bool gate = dir is Lib.DIR_RIGHT or Lib.DIR_DOWN && chip.GetNeighbor(dir)?.GetNeighbor(dir)?.IsEntranceChip() == true;
            if (!gate && chip.GetNeighbor(dir)?.IsOpenInside() != true)
            {
                sides |= 1 << dir;
                chip.wallSeb_ = dir;
            }
        }
        if (System.Numerics.BitOperations.PopCount((uint)sides) > 1)
        {
            chip.wallSeb_ = WALL_CORNER;
            chip.wallFrame_ = Math.Max(Array.FindIndex(corners_, corner => HasSides(sides, corner.Side, corner.Next)), 0);
        }
    }

    /// <summary>Adds the pieces beside entrances, and the corners that turn inward: not where something was built while an entrance stood beside them.</summary>
    private void FinishWall(ShopChip chip)
    {
        switch (chip.wallSeb_)
        {
            case -1 when chip is { building_: null, store_: null, waitFloor_: null } && chip.IsOpenInside():
                int corner = Array.FindIndex(corners_, corner =>
                    IsOuterWall(chip.GetNeighbor(corner.Side)) && IsOuterWall(chip.GetNeighbor(corner.Next)) && !IsInsideBeyond(chip, corner.Beyond));
                if (corner != -1)
                {
                    (chip.wallSeb_, chip.wallFrame_) = (WALL_CORNER, WALL_CORNER + corner);
                }
                break;
            case Lib.DIR_RIGHT:
                chip.wallFrame_ = GetWallFrame(chip.GetAY(), chip.GetNeighbor(Lib.DIR_UP), chip.GetNeighbor(Lib.DIR_DOWN));
                break;
            case Lib.DIR_DOWN:
                chip.wallFrame_ = GetWallFrame(chip.GetAX(), chip.GetNeighbor(Lib.DIR_LEFT), chip.GetNeighbor(Lib.DIR_RIGHT));
                break;
        }
    }

    /// <summary>Two pieces alternate along a wall; those next to an entrance differ.</summary>
    private static int GetWallFrame(int place, ShopChip? before, ShopChip? after) =>
        after?.IsEntranceChip() == true ? 4 : 2 * (place % 2) + (before?.IsEntranceChip() == true ? 1 : 0);

    private static bool HasSides(int sides, int a, int b) => (sides & 1 << a) != 0 && (sides & 1 << b) != 0;

    private static bool IsOuterWall(ShopChip? chip) => chip != null && chip.IsWall() && chip.wallFrame_ < WALL_CORNER;

    private bool IsInsideBeyond(ShopChip chip, int diagonal) =>
        GetMapChip(chip.GetAX() + Lib.DIR_EX_LIST[diagonal][0], chip.GetAY() + Lib.DIR_EX_LIST[diagonal][1])?.IsOpenInside() == true;
}
