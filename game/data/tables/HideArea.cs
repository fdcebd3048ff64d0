namespace data;

/// <summary>A part of a shop map that is closed until a reward opens it.</summary>
public class HideArea : BaseData
{
    public string name_ = "";

    /// <summary>0 once it is open.</summary>
    public sbyte open_ = 1;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
    }

    public override void NewGame() => open_ = 1;

    protected override void Transfer(SaveStream save) => save.Value(ref open_);
}
