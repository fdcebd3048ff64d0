namespace data;

/// <summary>Words for the names of bowls that are strong in a parameter.</summary>
public class RamenName : BaseData
{
    /// <summary>By rank.</summary>
    public string[][] names_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        names_ = Array.ConvertAll(sa.GetStringArray(), words => StringUtil.Split(words, "/"));
    }
}
