namespace data;

/// <summary>Customer types.</summary>
public partial class Customer : BaseData
{
}
