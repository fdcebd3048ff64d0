namespace data;

/// <summary>A kind of shop: its size, what it holds, what it costs and which layouts it uses.</summary>
public partial class StoreData : BaseDataExt
{
    public const int TYPE_MAIN_SHOP = 0;
    public const int TYPE_MUSEUM = 1;
    public const int TYPE_ENEMY = 2;

    public string name_;
    public int popularBase_, charismaBase_;
    public int type_;

    /// <summary>The layout, and the one for the other side of the road.</summary>
    public int modelID_, modelRightID_;

    public int width_, height_;
    public int chairNum_, equipNum_;

    /// <summary>The equipment that each place of the layout starts with; -1 for none.</summary>
    public int[] equip_;

    public int menuNum_, sideMenuNum_;
    public int firstGet_;
    public int clerkNum_;
    public int buildCost_, buildTime_;
    public int waitFloorNum_;
    public string explain_;

    /// <summary>The funds that a shop begins with and can hold, and what it costs a month.</summary>
    public int escapeMoney_, oneDayMoney_;

    public override string GetName() => name_;

    public override int GetMaxNum() => 99;

    public override int GetFirstGetNum() => 0;

    public override int GetStockIntervalMax() => 0;

    public override void DrawIcon(Graphics g, float x, float y)
    {
    }

    /// <summary>What the player pays to keep a shop that would have to withdraw.</summary>
    public int GetContinueCost() => buildCost_ / 2;

    public int GetWaitFloorNum() => throw null;

    public StoreDataManager.Store GetModel() => throw null;

    public StoreDataManager.Store GetRightModel() => throw null;

    public void Draw(Graphics g, int x, int y, bool reverse) => throw null;

    public void Draw(Graphics g, int x, int y, bool reverse, StoreDataManager.Store model) => throw null;

    public void DrawMini(Graphics g, int x, int y) => throw null;
}
