namespace Noren.Content.Art;

/// <summary>
/// One moment of somebody: parts whose pictures code puts in, the feet at the origin. Everything is told for somebody who
/// looks to the right and mirrored for the two directions that look left.
/// </summary>
public sealed class Pose
{
    public const int Up = 0, Right = 1, Down = 2, Left = 3;

    private const int BodyKind = 0, HeadKind = 1, ArmKind = 2;

    /// <summary>How far things are drawn in over the chest.</summary>
    private const int Inwards = 3;

    private readonly int direction;
    private readonly List<Cel> behind = [], front = [];
    private readonly List<Cel> self = [];

    /// <param name="height">How far the feet are above the ground; somebody on a stool sits 6 above it.</param>
    public Pose(int direction, int column = 0, Mood mood = Mood.Normal, int height = 0, int nod = 0, bool looksBack = false)
    {
        this.direction = direction;
        int row = IsFront ? 1 : 0, bodyX = IsFront ? -5 : -7;
        self.Add(Turned(Cel.Part(BodyKind, bodyX, -11 - height, Parts.BodyWidth, Parts.BodyHeight, column * Parts.BodyWidth, row * Parts.BodyHeight)));
        var head = Turned(Cel.Part(HeadKind, -10, -25 - height + nod, Parts.HeadWidth, Parts.HeadHeight, (int)mood * Parts.HeadWidth, row * Parts.HeadHeight));
        self.Add(looksBack ? head with { IsMirrored = !head.IsMirrored } : head);
    }

    public bool IsFront => direction is Right or Down;

    public static IEnumerable<int> Directions => [Up, Right, Down, Left];

    /// <summary>Something held before the body: over it when it is seen from the front, else hidden behind it.</summary>
    public Pose Holding(int kind, int x, int y, int width, int height, int u = 0, int v = 0)
    {
        (IsFront ? front : behind).Add(Turned(Cel.Part(kind, x - Inwards, y, width, height, u, v)));
        return this;
    }

    /// <summary>A thing whose turns tell code the direction: upside down for those who look away.</summary>
    public Pose HoldingTray(int kind, int x, int y, int width, int height)
    {
        (IsFront ? front : behind).Add(Turned(Cel.Part(kind, x - Inwards, y, width, height)) with { IsUpsideDown = !IsFront });
        return this;
    }

    /// <summary>The hands, before the chest or raised.</summary>
    public Pose WithHands(bool areRaised = false, int height = 0) => IsFront ? Holding(ArmKind, -1, -13 - height, 12, 12, areRaised ? 12 : 0) : this;

    public Cel[] ToLayers() => [.. behind, .. self, .. front];

    private Cel Turned(Cel cel) => direction is Down or Left ? cel with { X = -cel.X - cel.Width, IsMirrored = true } : cel;
}
