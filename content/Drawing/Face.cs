namespace Noren.Content.Drawing;

/// <summary>The faces of solids: a drum has the first two, a roof slopes after the first three.</summary>
public enum Face
{
    Top,

    /// <summary>Looks to the lower left, as the fronts of all furniture.</summary>
    Left,

    /// <summary>Looks to the lower right.</summary>
    Right,

    SlopeLeft,
    SlopeRight,
    BackLeft,
    BackRight,
}
