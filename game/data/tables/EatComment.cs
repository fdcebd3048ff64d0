namespace data;

/// <summary>What tasters say about one value of a bowl.</summary>
public class EatComment : BaseData
{
    /// <summary>The sentences for each rank of the value, F first.</summary>
    public string[][] names_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        names_ = Array.ConvertAll(sa.GetStringArray() ?? [], rank => StringUtil.Split(rank, "/"));
    }
}
