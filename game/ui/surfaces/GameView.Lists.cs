namespace surface;

/// <summary>Bars and the edges of lists. The option of a scroll bar holds the list's length, how much of it shows, and the kind of value that says what is selected.</summary>
public partial class GameView
{
    /// <summary>The rows of the list reach over the place of its scroll bar.</summary>
    private bool wideRows_;

    public override void BeginTouchRegist(Graphics g)
    {
        base.BeginTouchRegist(g);
        wideRows_ = false;
    }

    public override void EndTouchRegist(Graphics g)
    {
        if (GetComponentId(ID_VSCROLLBAR) is { } bar && GetComponentId(ID_SLIST) != null)
        {
            AddListEdges(bar);
        }
        base.EndTouchRegist(g);
    }

    /// <summary>Draws the bar and answers its area: the handle or, while that is dragged, everything around it.</summary>
    private (int, int, int, int) DrawScrollBar(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt)
    {
        int count = opt.args[0], visible = opt.args[1], position = Get(value);
        bool grabbed = visible < count && CheckFirstTouch(id, value);
        wideRows_ = opt.Check(TouchOption.FLAG_SCROLL_BAR_ADD_MARGIN);
        AppData.GetInstance().DrawVerticalScroll(g, x, y, w, h, position, count - 1, visible, grabbed);
        var (start, length) = Lib.GetThumb(h, position, count - 1, visible);
        if (!grabbed)
        {
            return (x, y + start - 20, 5, length + 40);
        }
        ClearMarker();
        opt.flag |= TouchOption.FLAG_TOP_PRIORITY;
        opt.dragGridH = Math.Max(1, (float)(h - length) / (count - visible));
        return (-1000, -1000, 2000, 2000);
    }

    /// <summary>Draws a bar with a knob that is dragged over <c>dragCell[4]</c> places, and answers where the knob can be taken.</summary>
    private (int, int, int, int) DrawTrackBar(Graphics g, int x, int y, int w, int h, int value, TouchOption opt)
    {
        int places = opt.dragCell[4], knob = x + Get(value) * (w - 2) / Math.Max(places - 1, 1);
        g.FillRect(x, y + h / 2 - 2, w, 4, Palette.Cedar[0]);
        g.FillRect(x + 1, y + h / 2 - 1, Math.Max(knob - x, 0), 2, Palette.Amber[2]);
        SurfaceManager.Pictures.DrawSeb(g, knob, y + h / 2, RESSYSTEM_KNOB, 0);
        if (!CheckFirstTouch(ID_TRACKBAR, value))
        {
            return (knob - 15, y, 32, h);
        }
        opt.flag |= TouchOption.FLAG_TOP_PRIORITY;
        return (-1000, -1000, 2000, 2000);
    }

    /// <summary>
    /// The first and last row of a list are easier to hit, and whoever drags beyond them goes on scrolling. If the whole list
    /// shows, its rows get the room of the bar.
    /// </summary>
    private void AddListEdges(TouchComponent bar)
    {
        TouchComponent? top = null, bottom = null;
        bool fits = bar.option.args[1] >= bar.option.args[0];
        for (int i = 0; i < GetComponentLength(); i++)
        {
            if (GetComponent(i) is { id: ID_SLIST } row)
            {
                row.width += fits ? 20 : 0;
                top = top == null || (short)row.value < (short)top.value ? row : top;
                bottom = bottom == null || (short)row.value > (short)bottom.value ? row : bottom;
            }
        }
        if (top == null || bottom == null)
        {
            return;
        }
        top.y -= 10;
        top.height += 10;
        bottom.height += 10;
        if (fits)
        {
            bar.x += 20;
            bar.option.flag |= TouchOption.FLAG_MIN_PRIORITY;
            return;
        }
        if (IsTouched(top) || CheckTouch(ID_VSCROLLBTN, bar.value))
        {
            AddTouchComponent(ID_VSCROLLBTN, top.x, 0, top.width, top.y, bar.value, TouchOption.Create(bar.option.args));
        }
        if (IsTouched(bottom) || CheckTouch(ID_VSCROLLBTN, bar.value | 1))
        {
            AddTouchComponent(ID_VSCROLLBTN, bottom.x, bottom.y + bottom.height, bottom.width, 240, bar.value | 1, TouchOption.Create(bar.option.args));
        }
    }

    private bool IsTouched(TouchComponent component) => CheckTouch(component.id, component.value);

    /// <summary>Moves a list, and what is selected in it by as much. The second kind of bar belongs to lists of two columns.</summary>
    private void Scroll(TouchComponent bar, int steps)
    {
        int[] args = bar.option.args;
        int old = Get(bar.value), position = Math.Max(Math.Min(old + steps, args[0] - args[1]), 0);
        if (position == old)
        {
            return;
        }
        Set(bar.value & ~0xFFFF, position, bar);
        if (args is [_, _, not -1 and var select, ..])
        {
            int columns = bar.id == ID_VSCROLLBAR2 ? 2 : 1;
            Set(select & ~0xFFFF, Math.Clamp(Get(select) + columns * (position - old), 0, columns * args[0] - 1), null);
        }
    }

    /// <summary>Selects the next row beyond the edge at which the touch rests, and lets the list follow.</summary>
    private void ScrollOn(TouchComponent edge)
    {
        if (edge.option.args is not [var count, var visible, not -1 and var select, ..])
        {
            return;
        }
        int selected = Math.Clamp(Get(select) + ((edge.value & 1) != 0 ? 1 : -1), 0, count - 1), position = Get(edge.value);
        Set(select & ~0xFFFF, selected, null);
        Set(edge.value & ~0xFFFF, Math.Clamp(position, Math.Max(selected - visible + 1, 0), selected), null);
    }
}
