namespace game;

/// <summary>The land around a map, which nobody walks on: its lawn and its roads go on, with trees and houses as in the map's outer parts.</summary>
public sealed class Surroundings(ShopMap map)
{
    /// <summary>How many cells it reaches beyond the map, and the length of a piece of lawn.</summary>
    private const int REACH = 12, PIECE = 4;

    /// <summary>A road may end this many cells before the map does, at a thing that stands on it.</summary>
    private const int ROAD_END = 2;

    private readonly List<Thing> roads_ = [], behind_ = [], before_ = [];

    /// <summary>The cells that it goes on from; a street is another one after a move.</summary>
    private ShopChip[][] cells_ = [];

    private static AppData Hub => AppData.GetInstance();

    private int Columns => cells_[0].Length;

    private int Rows => cells_.Length;

    /// <summary>The first column or row of the land, and the one behind its last.</summary>
    /// <param name="cells">How many the map has.</param>
    internal static (int First, int End) GetReach(int cells) => (-REACH, End(cells));

    /// <summary>Draws the ground, and the thickness of the land at its two front edges.</summary>
    public void DrawGround(Graphics g, int ofX, int ofY)
    {
        if (cells_ != map.mapchips_)
        {
            cells_ = map.mapchips_;
            Settle();
        }
        int right = End(Columns), bottom = End(Rows);
        for (int y = -REACH; y < bottom; y++)
        {
            DrawPiece(g, ofX, ofY, right - 1, y, Hub.resGame_, RESGAME_SEB_CHIP_BASE, 1);
        }
        for (int x = -REACH; x < right; x++)
        {
            DrawPiece(g, ofX, ofY, x, bottom - 1, Hub.resGame_, RESGAME_SEB_CHIP_BASE, 0);
        }
        for (int y = -REACH; y < bottom; y += PIECE)
        {
            for (int x = -REACH; x < right; x += PIECE)
            {
                if (!map.CheckRange(x, y) || !map.CheckRange(x + PIECE - 1, y + PIECE - 1))
                {
                    // Its upper corner is in the middle of a wider picture.
                    DrawPiece(g, ofX - (PIECE - 1) * ShopMap.STEP_X, ofY, x, y, Hub.resSeason_, RESSEASON_SEB_MEADOW, 0);
                }
            }
        }
        foreach (var road in roads_)
        {
            DrawPiece(g, ofX, ofY, road.X, road.Y, Hub.resSeason_, road.Model.seb_, HasBoat(road) ? 1 : 0);
        }
    }

    /// <summary>Draws trees and houses.</summary>
    /// <param name="front">Those before the map, which go over its ground; else those behind it.</param>
    /// <param name="tint">The colour of the hour, which lit windows don't have.</param>
    public void DrawThings(Graphics g, int ofX, int ofY, bool front, int? tint)
    {
        foreach (var thing in front ? before_ : behind_)
        {
            ShopMap.DrawStanding(g, Left(ofX, thing.X, thing.Y), Top(ofY, thing.X, thing.Y), thing.Model, tint);
        }
    }

    private static void DrawPiece(Graphics g, int ofX, int ofY, int x, int y, ResourceManager set, int seb, int frame) =>
        set.DrawSeb(g, Left(ofX, x, y), Top(ofY, x, y), seb, frame);

    /// <summary>Here and there on the water; other ground has no second picture.</summary>
    private static bool HasBoat(Thing road) => road.Model.id_ == ChipModel.OPEN_LAND && (road.X * 3 + road.Y * 5) % 19 == 8;

    /// <summary>Decides what stands where.</summary>
    private void Settle()
    {
        roads_.Clear();
        behind_.Clear();
        before_.Clear();
        for (int y = -REACH; y < End(Rows); y++)
        {
            for (int x = -REACH; x < End(Columns); x++)
            {
                if (!map.CheckRange(x, y))
                {
                    Settle(x, y);
                }
            }
        }
    }

    private void Settle(int x, int y)
    {
        if (FindRoad(x, y) is { } road)
        {
            roads_.Add(new(road, x, y));
            return;
        }
        int before = Math.Max(x - Columns, y - Rows) + 1;
        ChipModel? model = cells_[Mirror(y, Rows)][Mirror(x, Columns)].GetBaseModel();
        // What is too high would stand over the map's own edge, which is drawn later.
        if (model is { IsLandscape: true } && -model.GetBoundingRect()[1] <= (before > 0 ? before * ShopMap.CHIP_H : int.MaxValue))
        {
            (before > 0 ? before_ : behind_).Add(new(model, x, y));
        }
    }

    /// <summary>What goes on here from the map's edge; null for lawn.</summary>
    private ChipModel? FindRoad(int x, int y)
    {
        int column = Math.Clamp(x, 0, Columns - 1), row = Math.Clamp(y, 0, Rows - 1);
        if (cells_[row][column].GetBaseModel() is { id_: ChipModel.OPEN_LAND or ChipModel.SHORE } edge)
        {
            return column != x ? Hub.chipModelList_[ChipModel.OPEN_LAND] : edge;
        }
        if (column != x && row != y)
        {
            return null;
        }
        for (int i = 0; i <= ROAD_END; i++)
        {
            var model = map.GetMapChip(column + i * Math.Sign(column - x), row + i * Math.Sign(row - y))?.GetBaseModel();
            if (model is { type_: ChipModel.TYPE_ROAD or ChipModel.TYPE_SIDE_WALK or ChipModel.TYPE_SHOP_OUT_FLOOR, folder_: 1 })
            {
                return model;
            }
            if (model is null or { IsLandscape: true })
            {
                break;
            }
        }
        return null;
    }

    private static int End(int cells) => (cells + REACH + PIECE - 1) / PIECE * PIECE;

    /// <summary>The place in the map that lies as far from its last cell as one outside, so that no house has its like beside it.</summary>
    private static int Mirror(int place, int cells) => place < 0 ? -place : place < cells ? place : 2 * (cells - 1) - place;

    private static int Left(int ofX, int x, int y) => ofX + MapBase.GetIsometricX(x, y, ShopMap.STEP_X);

    private static int Top(int ofY, int x, int y) => ofY + MapBase.GetIsometricY(x, y, ShopMap.STEP_Y);

    private readonly record struct Thing(ChipModel Model, int X, int Y);
}
