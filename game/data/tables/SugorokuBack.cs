namespace data;

/// <summary>Scenery of a board.</summary>
public class SugorokuBack : BaseData
{
    public int sebID_;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        sebID_ = sa.GetInt();
    }
}
