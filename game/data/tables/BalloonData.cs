namespace data;

/// <summary>Speech balloons.</summary>
public partial class BalloonData : BaseData
{
}
