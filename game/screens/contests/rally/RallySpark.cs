namespace form;

/// <summary>Something that flies on a curve through the view or rises from a place. It changes nothing where it lands.</summary>
/// <param name="Picture">One of the pictures of the rally; -1 for a number alone.</param>
/// <param name="Frame">The picture's, or the digits of the number.</param>
/// <param name="Number">0 for none.</param>
internal record struct RallySpark(int Picture, int Frame, int Number, (int X, int Y) From, (int X, int Y) Bend, (int X, int Y) To, int Delay, int Length)
{
    private int age_;

    /// <summary>False when it has arrived.</summary>
    public bool Step() => --Delay >= 0 || ++age_ <= Length;

    public readonly void Draw(Graphics g, ResourceManager pictures)
    {
        if (Delay >= 0)
        {
            return;
        }
        float t = (float)age_ / Length;
        t = t * (2 - t);
        var (x, y) = Curve(From, Bend, To, t);
        if (Picture >= 0)
        {
            pictures.DrawSeb(g, x, y, Picture, Frame);
        }
        if (Number > 0)
        {
            AppData.GetInstance().DrawNumImage(g, Frame, Number, x, y - 4, 0, Graphics.ANCHOR_CENTER);
        }
    }

    /// <summary>The point at t, from 0 to 1, of a curve that another point pulls.</summary>
    public static (int X, int Y) Curve((int X, int Y) from, (int X, int Y) bend, (int X, int Y) to, float t)
    {
        float a = (1 - t) * (1 - t), b = 2 * t * (1 - t), c = t * t;
        return ((int)(a * from.X + b * bend.X + c * to.X), (int)(a * from.Y + b * bend.Y + c * to.Y));
    }
}
