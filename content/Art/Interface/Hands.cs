namespace Noren.Content.Art;

/// <summary>Hands that point, and arrows.</summary>
public static class Hands
{
    /// <summary>The hand that points to the right, its tip at the origin.</summary>
    public static Stamp Right => new(Controls.Pointer(), 12, 5);

    public static Stamp Down => new(Controls.Pointer().Turned(), 5, 12);

    /// <summary>A hand on a map, its fingertip at the origin.</summary>
    public static Cel[] OnMap(bool isAllowed)
    {
        var hand = new Stamp(Controls.Pointer().Turned().Turned().Turned(), 5, 0);
        return isAllowed ? [hand] : [hand, new Stamp(Icons.Draw(SignIcons.Cross, 10), -5, -6)];
    }

    /// <summary>The hand moves to and fro along its finger.</summary>
    public static Animation Nodding(Stamp hand, int dx, int dy) =>
        Animation.Loop(4, hand, hand.Moved(dx, dy), hand.Moved(2 * dx, 2 * dy), hand.Moved(dx, dy));

    /// <summary>An arrow in one of four directions: left, right, up, down.</summary>
    public static Picture Arrow(int direction)
    {
        var right = Controls.PageArrow();
        return direction switch
        {
            0 => right.Mirrored(),
            1 => right,
            2 => right.Turned().Turned().Turned(),
            _ => right.Turned(),
        };
    }
}
