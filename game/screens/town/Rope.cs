namespace form;

/// <summary>
/// Furniture comes down on a rope, like scenery. It follows the place that is pointed at by a third of the way a frame and swings a little.
/// All places are pixels of the map.
/// </summary>
internal sealed class Rope
{
    /// <summary>How high the thing hangs over the floor, and the ring over the thing.</summary>
    public const int LIFT = 22;

    private const int RING = 46, SWING = 8, FALL_FRAMES = 5, REST_FRAMES = 9, WHIP_FRAMES = 6;

    /// <summary>The corners of a cell from its upper corner, between which the cords are.</summary>
    private static readonly (int X, int Y)[] corners_ = [(0, 4), (26, 15), (-26, 15), (0, 26)];

    private float x_, y_, speed_;
    private bool hangs_;
    private int fall_;

    /// <summary>Where it hung as the last thing was put down.</summary>
    private (int X, int Y) left_;

    /// <summary>It is up there, so that nothing hides what has just been put down.</summary>
    public bool IsUp => fall_ > FALL_FRAMES;

    /// <summary>Lets the next thing come down from above as soon as the last one has landed.</summary>
    public void Lower() => (hangs_, fall_, left_) = (false, FALL_FRAMES + REST_FRAMES, ((int)x_, (int)y_ - LIFT));

    /// <summary>The empty rope whips up, faster and faster.</summary>
    /// <param name="x">Where the map's 0, 0 is.</param>
    /// <param name="top">Where the rope comes from.</param>
    public void DrawWhip(Graphics g, int x, int y, int top)
    {
        int age = FALL_FRAMES + REST_FRAMES - fall_, ring = y + left_.Y + ShopMap.STEP_Y - RING - age * age * 6;
        if (age <= WHIP_FRAMES && ring > top)
        {
            DrawRope(g, x + left_.X + ShopMap.STEP_X, ring, top);
        }
    }

    /// <summary>Moves it on by a frame and answers where the thing's cell hangs.</summary>
    public (int X, int Y) Follow(int x, int y)
    {
        if (!hangs_)
        {
            (x_, y_, speed_, hangs_) = (x, y, 0, true);
        }
        float way = (x - x_) / 3;
        x_ += way;
        y_ += (y - y_) / 3;
        speed_ = (speed_ + way / 2) * 0.85f;
        fall_ = Math.Max(fall_ - 1, 0);
        return ((int)MathF.Round(x_ + Math.Clamp(-speed_, -SWING, SWING)), (int)MathF.Round(y_) - LIFT - fall_ * fall_ * 6);
    }

    /// <summary>The cord behind the thing, or those before it with ring and rope.</summary>
    /// <param name="x">The upper corner of the cell in which it hangs, on the screen.</param>
    /// <param name="top">Where the rope comes from.</param>
    public static void Draw(Graphics g, int x, int y, int top, bool front)
    {
        int ringY = y + ShopMap.STEP_Y - RING;
        g.SetColor(Palette.Cedar[1]);
        for (int i = front ? 1 : 0; i < (front ? corners_.Length - 1 : 1); i++)
        {
            Lib.DrawLine(g, x + corners_[i].X, y + corners_[i].Y - 4, x, ringY);
        }
        if (front)
        {
            DrawRope(g, x, ringY, top);
        }
    }

    private static void DrawRope(Graphics g, int x, int ringY, int top)
    {
        g.FillRect(x - 1, top, 4, ringY - top, Palette.Cedar[0]);
        for (int row = top; row < ringY; row += 4)
        {
            g.FillRect(x, row, 2, 2, Palette.Hinoki[4]);
            g.FillRect(x, row + 2, 2, 2, Palette.Hinoki[2]);
        }
        Lib.FillCut(g, x - 4, ringY - 4, 9, 9, 3, Palette.Amber[0]);
        Lib.FillCut(g, x - 3, ringY - 3, 7, 7, 2, Palette.Amber[3]);
        g.FillRect(x - 1, ringY - 1, 3, 3, Palette.Amber[0]);
    }

    /// <summary>Dotted lines from the thing's corners to the floor.</summary>
    public static void DrawPlumbLines(Graphics g, int x, int y)
    {
        g.SetColor(Palette.Cream[4]);
        foreach (var (cornerX, cornerY) in corners_[1..])
        {
            for (int up = 2; up < LIFT - 2; up += 4)
            {
                g.FillRect(x + cornerX, y + cornerY - up, 1, 2);
            }
        }
    }
}
