namespace data;

/// <summary>Speech balloons.</summary>
public partial class BalloonData : BaseData
{
    public static void DrawFukidashi(Graphics g, int type, float x, float y) => throw null;

    public static void Draw(Graphics g, float x, float y, int bw) => throw null;
}
