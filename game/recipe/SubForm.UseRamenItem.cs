namespace form;

/// <summary>Using an item on a bowl.</summary>
public partial class SubForm
{
    /// <summary>The steps: how many, then what they have done.</summary>
    public const int USE_RAMEN_ITEM_NUM_SELECT = 0, USE_RAMEN_ITEM_NO_EFFECT = 1, USE_RAMEN_ITEM_EFFECT = 2;

    private const int SEB_NO_EFFECT = 3;

    /// <summary>The second part of using an item: what the screen shows.</summary>
    public void DrawUseRamenItem(Graphics g) => throw null;

    /// <summary>A figure while the item does its work on it: the change flashes up, then the new value comes in its place.</summary>
    private void DrawItemEffect(Graphics g, int x, int y, int w, int h, long value)
    {
        if (processStep_ == USE_RAMEN_ITEM_NO_EFFECT)
        {
            DrawNumber(g, x, y, w, h, value);
            apdat_.DrawEffect(g, x + w / 2, y + h / 2, SEB_NO_EFFECT, frame_);
            return;
        }
        int begin = apdat_.GetEffectMaxFrame(RESEFFECT_SEB_GET_EFFECT) + 10, offset = 16;
        if (frame_ < begin)
        {
            apdat_.DrawEffect(g, x + w / 2, y + h / 2, RESEFFECT_SEB_GET_EFFECT, frame_);
        }
        else
        {
            offset = Graph.Easing(16, 0, 12, frame_ - begin, 100);
        }
        g.PushClip();
        g.ClipRect(x, y, w, h, true);
        DrawNumber(g, x, y + offset - 16, w, h, value1_, Lib.YES);
        DrawNumber(g, x, y + offset, w, h, value);
        g.PopClip();
    }
}
