namespace data;

/// <summary>Critics' reviews.</summary>
public partial class Review : BaseData
{
    public int peopleNum_;
    public sbyte clear_ = 1;

    public Customer GetGuest() => throw null;

    public int GetClearPoint() => throw null;

    public int GetRamenScore(RamenRecipe recipe) => 0;
}
