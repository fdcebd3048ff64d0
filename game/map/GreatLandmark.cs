namespace game;

/// <summary>What fills the upper edge of some streets, as a volcano across the bay. It is painted behind all that stands, and it lives: smoke rises, ships sail, lamps are lit.</summary>
public sealed class GreatLandmark(ShopMap map)
{
    /// <summary>The camera looks so much higher where there is one.</summary>
    public const int RISE = 40;

    /// <summary>Frames for each of its steps.</summary>
    private const int STEP_FRAMES = 2;

    /// <summary>The head shop hides less of it if it moves by a cell for so many rows that the shop has grown.</summary>
    private const int ROWS_A_CELL = 2;

    /// <summary>The cells that were searched for it; a street is another one after a move.</summary>
    private ShopChip[][]? cells_;
    private ShopChip? foot_;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The cell that it is drawn from, or null where there is none.</summary>
    private ShopChip? Foot
    {
        get
        {
            if (cells_ != map.mapchips_)
            {
                cells_ = map.mapchips_;
                foot_ = Find(cells_);
            }
            return foot_;
        }
    }

    public bool IsThere => Foot != null;

    /// <summary>Draws what stands still, into the ground.</summary>
    /// <param name="tint">The colour of the hour, as in the other one.</param>
    public void DrawGround(Graphics g, int ofX, int ofY, int? tint) => Draw(g, ofX, ofY, RESSEASON_SEB_LANDMARK, 0, tint, null);

    /// <summary>Draws what moves, behind the head shop.</summary>
    public void DrawLife(Graphics g, int ofX, int ofY, int frame, int? tint) => Draw(g, ofX, ofY, RESSEASON_SEB_LANDMARK_LIFE, frame / STEP_FRAMES, tint, (map, ofX, ofY));

    /// <summary>How many rows the head shop has more than the smallest one.</summary>
    private int Growth => map.stores_.IsEmpty() ? 0 : map.stores_.ElementAt(0).chips_.Length - Hub.storeDataList_[0].height_;

    private void Draw(Graphics g, int ofX, int ofY, int seb, int frame, int? tint, (ShopMap, int, int)? behind)
    {
        if (Foot is { } foot)
        {
            int rise = 2 * ShopMap.STEP_Y * (Growth / ROWS_A_CELL);
            ShopMap.DrawStanding(g, ofX + foot.GetDrawX() + ShopMap.STEP_X, ofY + foot.GetDrawY() - rise, Hub.resSeason_, seb, frame % Hub.resSeason_.seb[seb].GetMaxFrame(), tint, behind);
        }
    }

    private static ShopChip? Find(ShopChip[][] cells)
    {
        foreach (var row in cells)
        {
            if (Array.Find(row, chip => chip.GetBaseModel()?.id_ == ChipModel.LANDMARK) is { } foot)
            {
                return foot;
            }
        }
        return null;
    }
}
