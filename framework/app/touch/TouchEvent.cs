namespace zanvo.vexa.surface;

/// <summary>What a touch did to an area. Handlers must not keep it: the next frame uses it again.</summary>
public sealed class TouchEvent : IPooled
{
    /// <summary>The touch went down on the area.</summary>
    public const int TYPE_DOWN = 0;

    /// <summary>The touch ended over the area.</summary>
    public const int TYPE_UP = 1;

    /// <summary>The touch came onto the area.</summary>
    public const int TYPE_ENTER = 2;

    /// <summary>The touch left the area or ended.</summary>
    public const int TYPE_LEAVE = 3;

    /// <summary>A touch that went down elsewhere moved over the area.</summary>
    public const int TYPE_MOVE = 4;

    /// <summary>The touch went down on the area and ended there, close to where it began.</summary>
    public const int TYPE_CLICK = 5;

    /// <summary>A touch that went down on the area left it or ended.</summary>
    public const int TYPE_LOST = 6;

    /// <summary>A touch that went down on the area moved; dx and dy are the way from there.</summary>
    public const int TYPE_DRAG = 7;

    /// <summary>As a drag, in whole steps of the option's grid since the last such event.</summary>
    public const int TYPE_GRID_DRAG = 8;

    /// <summary>As a drag; dx and dy are the cell of the option that was reached.</summary>
    public const int TYPE_CELL_DRAG = 9;

    /// <summary>The area is gone while it was touched.</summary>
    public const int TYPE_CANCEL = 10;

    /// <summary>Two fingers or the wheel begin to zoom.</summary>
    public const int TYPE_PINCH_START = 11;

    /// <summary>Two fingers or the wheel zoom.</summary>
    public const int TYPE_PINCH = 12;

    /// <summary>The touch is on the area, in every frame.</summary>
    public const int TYPE_ON = 13;

    public int type;

    /// <summary>Where the touch is, as the form counts places that registered the area.</summary>
    public int x, y;

    public int dx, dy;

    /// <summary>How fast the touch moves, in pixels of the view a second.</summary>
    public float speedX, speedY;

    /// <summary>How much farther the fingers are apart, in units of the surface.</summary>
    public int pinch;

    public TouchComponent component;

    bool IPooled.InUse { get; set; }

    /// <summary>Whether the touch is on the area after such an event.</summary>
    public bool IsPositive() => type is TYPE_DOWN or TYPE_ENTER or TYPE_MOVE or TYPE_DRAG or TYPE_GRID_DRAG or TYPE_CELL_DRAG;

    public override string ToString() => $"{type} {component}";
}
