/*
 * Lays out, measures, draws and takes down the shop's rectangle of cells, kept in chips_ row by
 * row. Loading takes chips_ straight from the map instead of building it up again.
 */
namespace game;

/// <summary>The shop's cells: laying them out, changing them and taking the shop down.</summary>
public partial class StoreInfo
{
    public void SetWall() => throw null;

    public void BuildInStore(ShopChip chip, StoreParts model, int frame) => throw null;

    public ShopChip CheckDestruct(int ax, int ay) => throw null;

    public bool Destruct(int ax, int ay) => throw null;

    public bool CheckAdd(Vector<HumanCustomer> list, HumanCustomer h) => throw null;

    public void Dispose() => throw null;

    public int GetStorePartsNum(int type) => throw null;

    /// <summary>
    /// The first row stands for all, so chips_ needs at least one; 3 rows of 4 cells give 4.
    /// </summary>
    public int GetWidth() => chips_[0].Length;

    public int GetHeight() => chips_.Length;

    public int[] GetBBox() => GetBBox(0, 0);

    public int[] GetBBox(int ax, int ay) => throw null;

    public void Draw(
        Graphics g, int ofsX, int ofsY, int[] pattern, bool buildMode, int selectIndex, int changeIndex, int[] selectPattern) => throw null;
}
