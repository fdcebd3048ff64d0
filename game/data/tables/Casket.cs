namespace data;

/// <summary>Treasure caskets.</summary>
public partial class Casket : BaseData
{
    public int[] Lottery() => throw null;
}
