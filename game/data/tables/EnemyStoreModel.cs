namespace data;

/// <summary>Rival shops.</summary>
public partial class EnemyStoreModel : BaseData
{
}
