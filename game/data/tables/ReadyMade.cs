namespace data;

/// <summary>Noodles or a soup out of the shop, for bowls that aren't made by hand from the beginning.</summary>
public abstract class ReadyMade : BaseDataExt
{
    public string name_ = "";
    public int stamina_, price_;

    /// <summary>0: on sale from the start.</summary>
    public sbyte firstArrivalOfGoods_;

    public int rare_, salePrice_, costPrice_;

    /// <summary>The frame of its picture.</summary>
    protected abstract int Kind { get; }

    public override int ShopPrice() => price_;

    public override string GetName() => name_;

    public override void DrawIcon(Graphics g, float x, float y)
    {
        apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_INSTANT_ICON, Kind);
        apdat_.resWindow_.DrawSeb(g, x, y + 15, RESWINDOW_SEB_RARE_STAR);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI, rare_, (int)x + 21, (int)y + 15, 0, Graphics.ANCHOR_RIGHT);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        stamina_ = sa.GetInt();
        price_ = sa.GetInt();
        firstArrivalOfGoods_ = sa.GetByte();
        _ = sa.GetInt();
        rare_ = sa.GetInt();
    }

    public override void NewGame()
    {
        base.NewGame();
        stockFlag_ = (sbyte)(firstArrivalOfGoods_ == 0 ? 0 : 1);
    }
}
