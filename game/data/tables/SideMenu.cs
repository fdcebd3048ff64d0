namespace data;

/// <summary>Side dishes.</summary>
public partial class SideMenu : BaseData
{
}
