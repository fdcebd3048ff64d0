namespace data;

/// <summary>Words for the names of bowls that are strong in a parameter.</summary>
public partial class RamenName : BaseData
{
    /// <summary>By rank.</summary>
    public string[][] names_;
}
