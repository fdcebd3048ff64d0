namespace zanvo.vexa.surface;

/// <summary>Drags: as the way from where the touch went down, in steps of a grid, or as a cell of the area.</summary>
public abstract partial class SurfaceBase
{
    private void Drag(Touch touch, TouchComponent component)
    {
        var option = component.option;
        if (option != null && DragGrid(touch, component, option))
        {
            return;
        }
        if (option?.dragCell is { } cell)
        {
            AddEvent(TouchEvent.TYPE_CELL_DRAG, component,
                Cell(cell, lastTouchX - component.cornerX - cell[0], cell[2], cell[4]),
                Cell(cell, lastTouchY - component.cornerY - cell[1], cell[3], cell[5]));
            return;
        }
        AddEvent(TouchEvent.TYPE_DRAG, component, lastTouchX - touch.X, lastTouchY - touch.Y);
    }

    /// <summary>Reports the whole steps since the last report; false if there is none.</summary>
    private bool DragGrid(Touch touch, TouchComponent component, TouchOption option)
    {
        int stepsX = Steps(lastTouchX - touch.BaseX, option.dragGridW);
        int stepsY = Steps(lastTouchY - touch.BaseY, option.dragGridH);
        if (component.value is not (0 or -1) && option.args is [var count, var visible, ..])
        {
            ref int steps = ref option.dragGridH > 0 ? ref stepsY : ref stepsX;
            steps = LimitToList(steps, component.GetTouchValue(component.value & 0x7FFF_0000), count - visible);
        }
        if (stepsX == 0 && stepsY == 0)
        {
            return false;
        }
        touch.BaseX += option.dragGridW * stepsX;
        touch.BaseY += option.dragGridH * stepsY;
        AddEvent(TouchEvent.TYPE_GRID_DRAG, component, stepsX, stepsY);
        return true;
    }

    private static int Steps(float way, float grid) => grid > 0 ? (int)(way / grid) : 0;

    /// <summary>Keeps the steps of a scroll bar between both ends of its list.</summary>
    private static int LimitToList(int steps, int position, int end) =>
        Math.Clamp(steps, Math.Min(-position, 0), Math.Max(end - position, 0));

    private static int Cell(int[] cells, int way, int length, int count)
    {
        int cell = count > 1 ? (int)((float)way * count / length) : 0;
        if (cells is [_, _, _, _, _, _, var joined, var joinedCount, ..] && cell > joined)
        {
            cell = Math.Max(cell - joinedCount + 1, joined);
        }
        return Math.Clamp(cell, 0, Math.Max(count - 1, 0));
    }
}
