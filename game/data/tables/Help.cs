namespace data;

/// <summary>Help pages.</summary>
public partial class Help : BaseData
{
}
