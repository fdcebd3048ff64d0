namespace surface;

/// <summary>The marker: in some lists the first tap marks a row, and only the second one means it.</summary>
public partial class GameView
{
    private const long NOTHING = -1;

    private long markComponentKey_ = NOTHING;
    private int markComponentFrame_;

    /// <summary>Where the marked area was drawn in this repaint.</summary>
    private (int X, int Y, int W, int H)? markerArea_;

    /// <summary>The marked area's key, or -1.</summary>
    public long MarkComponentKey
    {
        get => markComponentKey_;
        set => (markComponentKey_, markComponentFrame_) = (value, 0);
    }

    public static bool CheckMarker(int id, int value) => CheckMarker(TouchComponent.GetKey(id, value));

    public static bool CheckMarker(long key) => GetInstance().markComponentKey_ == key;

    public static void ClearMarker() => GetInstance().markComponentKey_ = NOTHING;

    /// <summary>Any key means something else than the marked row.</summary>
    public override void OnKeyDown(int key) => ClearMarker();

    /// <summary>Presses the key if the area takes one tap or was marked by the first.</summary>
    private void MarkOrClick(TouchComponent c, int key)
    {
        if (c.Check(TouchOption.FLAG_MARKER) && markComponentKey_ != c.GetKey())
        {
            MarkComponentKey = c.GetKey();
        }
        else
        {
            Canvas.GetInstance().KeyClick(key);
        }
    }

    /// <summary>Frames the marked area; a second frame leaves it outwards. A touch anywhere else unmarks it.</summary>
    private void DrawMarker(Graphics g)
    {
        if (IsTouch() && !CheckTouch(TouchComponent.GetId(markComponentKey_), TouchComponent.GetValue(markComponentKey_)))
        {
            ClearMarker();
        }
        if (markerArea_ is var (x, y, w, h))
        {
            int phase = markComponentFrame_++ / 2 % 6;
            g.DrawRect2(x - 1, y - 1, w + 2, h + 2, Palette.Amber[3]);
            g.DrawRect2(x - 2, y - 2, w + 4, h + 4, Palette.Amber[2]);
            Lib.SetAlpha(g, 160 - 32 * phase);
            g.DrawRect2(x - 2 - phase, y - 2 - phase, w + 4 + 2 * phase, h + 4 + 2 * phase, Palette.Amber[3]);
            Lib.ClearAlpha(g);
            markerArea_ = null;
        }
    }
}
