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

    public string name_ = "";
    public int type_, weather_, terrin_, sebID_;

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
