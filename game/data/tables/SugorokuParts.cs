namespace data;

/// <summary>A kind of square on a board.</summary>
public class SugorokuParts : BaseData
{
    public const int TYPE_BASE = 0;
    public const int TYPE_FRYING_PAN = 1;
    public const int TYPE_PRESENT = 2;
    public const int TYPE_STAND = 3;
    public const int TYPE_SUPER = 4;
    public const int TYPE_BOWL = 5;
    public const int TYPE_MONEY = 6;
    public const int TYPE_POINT = 7;
    public const int TYPE_WEATHER = 8;
    public const int TYPE_TERRAIN = 9;

    public const int WEATHER_MAGMA = 0;
    public const int WEATHER_WHIRLING_TIDES = 1;
    public const int WEATHER_TORNADO = 2;

    public const int TERRIN_OFFROAD = 0;
    public const int TERRIN_SEA = 1;
    public const int TERRIN_SAND = 2;
    public const int TERRIN_SNOW = 3;

    public string name_;
    public int type_, weather_, terrin_, sebID_;

    /// <summary>Draws the branch shop that a truck has opened on a square; the kinds stand one below the other.</summary>
    public static void DrawBranch(Graphics g, float x, float y, int type, int lv)
    {
        Sprite shop = apdat_.resSugorokuParts_.seb[RESSUGOROKU_PARTS_BRANCH_STORE].Get(lv, 0);
        Lib.DrawPart(g, apdat_.resSugorokuParts_.GetImage(shop.TexId), x, y, shop, shop.U, shop.V + type * shop.H, shop.W, shop.H);
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        type_ = sa.GetInt();
        weather_ = sa.GetInt();
        terrin_ = sa.GetInt();
        sebID_ = sa.GetInt();
    }
}
