namespace data;

/// <summary>Mascots.</summary>
public partial class YuruChar : BaseData
{
    public int imgU_, imgV_;
}
