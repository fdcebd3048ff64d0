namespace game;

/// <summary>The box that the camera may show, and the cells in view.</summary>
public abstract partial class MapBase
{
    /// <summary>The part of the map that can be scrolled to.</summary>
    public int viewX_, viewY_, viewW_, viewH_;

    /// <summary>The box of the shown cells with a margin, and the same for all cells.</summary>
    public int mapBBoxX_, mapBBoxY_, mapBBoxW_, mapBBoxH_;
    public int maxMaxViewX_, maxMaxViewY_, maxMaxViewW_, maxMaxViewH_;

    /// <summary>The box of the shown cells' own points.</summary>
    public int bboxX_, bboxY_, bboxW_, bboxH_;

    /// <summary>The cells in view as {column, row}, as many as <see cref="drawChipCount_"/> says.</summary>
    public sbyte[][] drawChips_;

    public int drawChipCount_;

    public void UpdateMapChipView(bool force) => throw null;

    public virtual void UpdateMapChipView() => UpdateMapChipView(false);

    public void UpdateMaxMapChipView() => throw null;

    /// <summary>Makes the next <see cref="SetDrawArea(int, int, int, int, int, int)"/> look for the cells again.</summary>
    public void InitDrawArea() => throw null;

    public void SetDrawArea(int viewX, int viewY, int viewW, int viewH, int camX, int camY) =>
        SetDrawArea(viewX, viewY, viewW, viewH, camX, camY, 0, 0, false);

    public void SetDrawArea(int x, int y, int w, int h, int camX, int camY, int chipOfX, int chipOfY, bool force) => throw null;

    public int[] GetDrawMapArea(int x, int y, int w, int h) => throw null;
}
