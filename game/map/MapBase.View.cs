namespace game;

/// <summary>The part of the map that the camera may show, and the cells in view.</summary>
public abstract partial class MapBase
{
    /// <summary>The box of the shown cells' own points.</summary>
    public int bboxX_, bboxY_, bboxW_, bboxH_;

    /// <summary>The cells in view as {column, row}, as many as <see cref="drawChipCount_"/> says, row by row.</summary>
    public sbyte[][] drawChips_ = [];

    public int drawChipCount_;

    private (int X, int Y, int W, int H)? drawArea_;

    /// <summary>Works out the view from the cells that are shown.</summary>
    public virtual void UpdateMapChipView() => SetView(chip => chip.IsShow());

    /// <summary>Makes the next <see cref="SetDrawArea"/> look for the cells again.</summary>
    public void InitDrawArea() => drawArea_ = null;

    /// <summary>Finds the cells in a rectangle that is moved by the camera.</summary>
    public void SetDrawArea(int viewX, int viewY, int viewW, int viewH, int camX, int camY)
    {
        var area = (X: viewX + camX, Y: viewY + camY, W: viewW, H: viewH);
        if (drawArea_ == area)
        {
            return;
        }
        drawArea_ = area;
        drawChipCount_ = 0;
        foreach (ChipBase[] row in GetMapChips())
        {
            foreach (ChipBase chip in row)
            {
                if (chip.IsShow() && Overlaps(chip.GetBBox(), area))
                {
                    AddDrawChip(chip);
                }
            }
        }
    }

    /// <summary>Sets the view to the box around some cells, with a margin.</summary>
    protected void SetView(Predicate<ChipBase> isCounted)
    {
        int left = int.MaxValue, top = int.MaxValue, right = int.MinValue, bottom = int.MinValue;
        foreach (ChipBase[] row in GetMapChips())
        {
            foreach (ChipBase chip in row)
            {
                if (isCounted(chip))
                {
                    (left, right) = (Math.Min(left, chip.GetDrawX()), Math.Max(right, chip.GetDrawX()));
                    (top, bottom) = (Math.Min(top, chip.GetDrawY()), Math.Max(bottom, chip.GetDrawY()));
                }
            }
        }
        if (left <= right)
        {
            (bboxX_, bboxY_, bboxW_, bboxH_) = (left, top, right - left + CHIP_W, bottom - top + CHIP_H);
            (viewX_, viewW_) = (left - CHIP_W, right - left + CHIP_W / 2 + 3 * CHIP_W);
            (viewY_, viewH_) = (top - CHIP_H - 15 * CHIP_H / 10, bottom - top + 6 * CHIP_H);
        }
        InitDrawArea();
    }

    private static bool Overlaps(int[] box, (int X, int Y, int W, int H) area) =>
        area.X + area.W >= box[0] && area.Y + area.H >= box[1] && box[0] + box[2] >= area.X && box[1] + box[3] >= area.Y;

    private void AddDrawChip(ChipBase chip)
    {
        if (drawChipCount_ == drawChips_.Length)
        {
            Array.Resize(ref drawChips_, drawChips_.Length + 256);
        }
        sbyte[] place = drawChips_[drawChipCount_++] ??= new sbyte[2];
        (place[0], place[1]) = ((sbyte)chip.GetAX(), (sbyte)chip.GetAY());
    }
}
