namespace data;

/// <summary>How a soup ingredient's tastes change while it boils.</summary>
public partial class SoupBoilTime : BaseData
{
    /// <summary>The factor at each step.</summary>
    public float[] time_;
}
