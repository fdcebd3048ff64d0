namespace data;

/// <summary>A kind of shop: its size, what it holds, what it costs and which layouts it uses.</summary>
public class StoreData : BaseDataExt
{
    public const int TYPE_MAIN_SHOP = 0;
    public const int TYPE_MUSEUM = 1;
    public const int TYPE_ENEMY = 2;

    /// <summary>The height of a plan's place.</summary>
    public const int PLAN_HEIGHT = 45;

    public string name_ = "";
    public int popularBase_, charismaBase_;
    public int type_;

    /// <summary>The layout, and the one for the other side of the road.</summary>
    public int modelID_, modelRightID_;

    public int width_, height_;
    public int chairNum_, equipNum_;

    /// <summary>The equipment that each place of the layout starts with; -1 for none.</summary>
    public int[] equip_ = [];

    public int menuNum_, sideMenuNum_;
    public int firstGet_;
    public int clerkNum_;
    public int buildCost_, buildTime_;
    public int waitFloorNum_;
    public string explain_ = "";

    /// <summary>The funds that a shop begins with and can hold, and what it costs a month.</summary>
    public int escapeMoney_, oneDayMoney_;

    public override string GetName() => name_;

    public override void DrawIcon(Graphics g, float x, float y)
    {
    }

    /// <summary>What the player pays to keep a shop that would have to withdraw.</summary>
    public int GetContinueCost() => buildCost_ / 2;

    /// <summary>How long the queue may be: the player's own rank decides.</summary>
    public int GetWaitFloorNum() => apdat_.player_.state_[Player.STATE_LINE_FLOOR];

    public StoreDataManager.Store GetModel() => apdat_.storeManager_.list_.ElementAt(modelID_);

    /// <summary>The layout for the other side of the road, or null.</summary>
    public StoreDataManager.Store? GetRightModel() => apdat_.storeManager_.GetModel(modelRightID_);

    public void Draw(Graphics g, int x, int y, bool reverse) => Draw(g, x, y, reverse, null);

    public void Draw(Graphics g, int x, int y, bool reverse, StoreDataManager.Store? model) =>
        (model ?? GetModel()).Draw(g, x, y, reverse, equip_);

    /// <summary>Draws the shop's plan, with the numbers of its clerks, seats and places for equipment.</summary>
    public void DrawMini(Graphics g, int x, int y)
    {
        g.ClipRect(x + 2, y + 2, 93, PLAN_HEIGHT, true);
        DrawPlan(g, x + 65, y);
        g.PopClip();
        DrawCount(g, x, y + 3, 0, clerkNum_);
        DrawCount(g, x, y + 18, 1, chairNum_);
        DrawCount(g, x, y + 33, 2, equipNum_);
    }

    /// <summary>Draws the plan alone, in the middle of its height.</summary>
    /// <param name="x">Its middle.</param>
    public void DrawPlan(Graphics g, int x, int y)
    {
        StoreDataManager.StoreObj[][] rows = GetModel().objs_;
        int rowX = x + 2 * (height_ - width_) - 4 * rows.Length;
        int rowY = y + (PLAN_HEIGHT - 2 * (width_ + height_)) / 2 + 2 * rows.Length;
        for (int row = rows.Length - 1; row >= 0; row--)
        {
            for (int column = 0; column < rows[row].Length; column++)
            {
                apdat_.resWindow_.DrawSeb(g, rowX + 4 * column, rowY + 2 * column, RESWINDOW_SEB_BUILD_STORE_CHIP, rows[row][column].PlanFrame);
            }
            rowX += 4;
            rowY -= 2;
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        popularBase_ = sa.GetInt();
        charismaBase_ = sa.GetInt();
        type_ = sa.GetInt();
        modelID_ = sa.GetInt();
        modelRightID_ = sa.GetInt();
        width_ = sa.GetInt();
        height_ = sa.GetInt();
        chairNum_ = sa.GetInt();
        equipNum_ = sa.GetInt();
        equip_ = sa.GetIntArray();
        menuNum_ = sa.GetInt();
        sideMenuNum_ = sa.GetInt();
        firstGet_ = sa.GetInt();
        clerkNum_ = sa.GetInt();
        buildCost_ = sa.GetInt();
        buildTime_ = sa.GetInt();
        waitFloorNum_ = sa.GetInt();
        explain_ = sa.GetString();
        escapeMoney_ = sa.GetInt();
        oneDayMoney_ = sa.GetInt();
    }

    public override void NewGame()
    {
        base.NewGame();
        find_ = stockFlag_ = (sbyte)(firstGet_ > 0 ? 0 : 1);
    }

    private static void DrawCount(Graphics g, int x, int y, int icon, int count)
    {
        Lib.FillCut(g, x + 2, y, 33, 13, 1, Palette.Indigo[2]);
        g.FillRect(x + 3, y + 1, 31, 11, Palette.Indigo[4]);
        apdat_.resWindow_.DrawSeb(g, x + 5, y + 2, RESWINDOW_SEB_BUILD_STORE_INFO_ICON, icon);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, count, x + 31, y + 3, 0, Graphics.ANCHOR_RIGHT);
    }
}
