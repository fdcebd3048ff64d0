namespace data;

/// <summary>A cooking tip.</summary>
public class Topics : BaseData
{
    /// <summary>0: noodles, 1: soup.</summary>
    public int type_;

    public string headLine_ = "", text_ = "";

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        type_ = sa.GetInt();
        headLine_ = sa.GetString();
        text_ = sa.GetString();
    }
}
