namespace form;

/// <summary>Plain lists: the keys move the selection, and the rows that are seen follow it by whole rows.</summary>
public partial class SubForm
{
    /// <summary>Moves the selection with the keys, from either end to the other, and keeps it in view.</summary>
    public int ScrollControl(int num, int showMax, int value)
    {
        if (num < 1)
        {
            return 0;
        }
        if (IsPushKeyRepeat(Canvas.KEY_UP))
        {
            value = (value + num - 1) % num;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_DOWN))
        {
            value = (value + 1) % num;
        }
        int first = Math.Clamp(scrollValue_, Math.Max(value - showMax + 1, 0), value);
        scrollValue_ = Math.Min(first, Math.Max(num - showMax, 0));
        return value;
    }

    public void ScrollControl(int num, int showMax) => select_ = ScrollControl(num, showMax, select_);

    /// <summary>Draws the bar of such a list, which can be dragged.</summary>
    public static void DrawScroll(Graphics g, int x, int y, int height, int num, int showMax) => GameView.GetInstance().AddTouch(
        g, GameView.ID_VSCROLLBAR, x, y, 3, height, GameView.VALUE_SCROLL,
        TouchOption.Create([num, showMax, GameView.VALUE_SELECT], num <= showMax ? TouchOption.FLAG_SCROLL_BAR_ADD_MARGIN : 0));
}
