namespace data;

/// <summary>A note that the main screen's information window shows now and then.</summary>
public class Notice : BaseData
{
    public string text_ = "";

    /// <summary>The part of the day: 0 morning, 1 afternoon, 2 night.</summary>
    public static int GetTimeZone(int hour) => hour switch
    {
        >= 4 and < 12 => 0,
        >= 12 and < 19 => 1,
        _ => 2,
    };

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        text_ = sa.GetString();
    }
}
