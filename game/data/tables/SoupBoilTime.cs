namespace data;

/// <summary>How a soup ingredient's tastes change while it boils.</summary>
public class SoupBoilTime : BaseData
{
    /// <summary>The factor at each step.</summary>
    public float[] time_ = [];

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        time_ = Array.ConvertAll(sa.GetStringArray(), JFloat.ParseFloat);
    }
}
