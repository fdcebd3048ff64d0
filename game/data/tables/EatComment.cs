namespace data;

/// <summary>Eating comments.</summary>
public partial class EatComment : BaseData
{
}
