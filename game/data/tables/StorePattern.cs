namespace data;

/// <summary>A ready-made interior: one part for the walls, one for the floor and so on.</summary>
public class StorePattern : BaseData
{
    public const int ID_WALL = 0;
    public const int ID_FLOOR = 1;
    public const int ID_ENTRANCE = 2;
    public const int ID_COUNTER = 3;
    public const int ID_TABLE = 4;
    public const int ID_TABLE_BIG = 5;
    public const int ID_ALL = 6;

    public string name_ = "";

    /// <summary>The parts' ids, by the slots above.</summary>
    public int[] modelID_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        modelID_ = sa.GetIntArray();
    }
}
