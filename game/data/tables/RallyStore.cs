namespace data;

/// <summary>A rival team of a rally.</summary>
public class RallyStore : BaseData
{
    public string name_ = "";

    /// <summary>The owner's picture on its sheet.</summary>
    public int imgU_, imgV_;

    public int[] clerk_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        imgU_ = sa.GetInt();
        imgV_ = sa.GetInt();
        clerk_ = sa.GetIntArray();
    }
}
