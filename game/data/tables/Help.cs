namespace data;

/// <summary>A chapter on how to play.</summary>
public class Help : BaseData
{
    public string headLine_ = "";

    /// <summary>The pages.</summary>
    public string[] text_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        headLine_ = sa.GetString();
        text_ = sa.GetStringArray();
    }
}
