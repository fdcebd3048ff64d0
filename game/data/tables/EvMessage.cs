namespace data;

/// <summary>A message of the event window.</summary>
public class EvMessage : BaseData
{
    /// <summary>The kind of window.</summary>
    public int type_;

    public string text_ = "";

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        type_ = sa.GetInt();
        text_ = sa.GetString();
    }
}
