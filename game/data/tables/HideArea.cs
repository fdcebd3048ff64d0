namespace data;

/// <summary>Hidden map areas.</summary>
public partial class HideArea : BaseData
{
    public sbyte open_;
}
