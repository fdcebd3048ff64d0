namespace form;

/// <summary>What is drawn while the player builds, and how fingers move it.</summary>
public partial class GameForm
{
    private const int BLINK_FRAMES = 20;

    /// <summary>How long the way to the next cell takes, and from when on an arrow is held and no longer only pressed.</summary>
    private const int STEP_FRAMES = 4, STEP_RESTS = 8;

    /// <summary>The finger drags the thing instead of the map.</summary>
    private bool dragsOutline_;

    private Point carriedTo_;

    /// <summary>How far from the view's corner the mouse has brought the cursor, in pixels of the map.</summary>
    private (int X, int Y) pointedAt_;

    /// <summary>The middle of the cell to which an arrow brings the thing.</summary>
    private readonly int[] steppedTo_ = new int[2];

    private bool IsStepping => glideFrames_ == STEP_FRAMES && glideFrame_ < glideFrames_;

    /// <summary>The mouse carries the thing without a button, so that its drags are left to the map.</summary>
    private bool IsCarriedByMouse => canvas_.GetCurrentInputDevice() == Canvas.InputDevices.Mouse;

    /// <summary>The cursor is where the mouse has brought it, also for a key that is pressed then, and after the town was dragged.</summary>
    private bool IsAtMouse => Player.GetCursor() is [var x, var y, ..] && (x - camX_, y - camY_) == pointedAt_;

    /// <summary>What is pointed at reaches beyond its cell, so that a finger beside that may mean it, too. A frame means only its own cell.</summary>
    private bool HoldsThing => mode_ is HeldMode { Held: not null } or FoundMode;

    /// <summary>Lets the thing follow the mouse wherever the town is seen: also below the catalogue, and where the side buttons were.</summary>
    internal void CarryByMouse()
    {
        var mouse = GameView.GetInstance().GetMouseCursor();
        var (free, page) = (Free, Desk.Window);
        bool isBeside = mouse.X < free.Right || Desk.IsWide && mouse.Y >= page.Y + page.Height;
        bool over = mouse.X >= 0 && isBeside && mouse.Y >= VIEW_Y + free.Top && mouse.Y < VIEW_Y + free.Bottom;
        if (IsCarriedByMouse && mouse != carriedTo_ && over)
        {
            (carriedTo_, glideFrame_) = (mouse, glidesBelowMouse_ ? glideFrame_ : GLIDE_FRAMES);
            PointAt(camX_ + mouse.X * 100 / scale_, camY_ + (mouse.Y - VIEW_Y) * 100 / scale_);
        }
    }

    /// <summary>The mouse brings the cursor to a place of the map.</summary>
    private void PointAt(int x, int y)
    {
        Player.SetCursor(x, y);
        pointedAt_ = (x - camX_, y - camY_);
    }

    /// <summary>
    /// An arrow brings the thing to the next cell at once, and the town follows. Cells lie askew, so each arrow goes along one of their rows.
    /// Whoever holds it longer leads the thing on freely.
    /// </summary>
    private void StepOn(int across, int down)
    {
        if (cursorPressCnt_++ == 0)
        {
            int[] cell = GetCurCellLocation();
            int column = cell[0] + (down == 0 || across == down ? across : 0), row = cell[1] + (across == 0 || across == -down ? down : 0);
            drugEndPos_ = null;
            glide_.Reset();
            if (CurrentMap.CheckRange(column, row))
            {
                CurrentMap.GetCellCenter(column, row).CopyTo(steppedTo_, 0);
                GlideTo(steppedTo_[0], steppedTo_[1], STEP_FRAMES);
            }
        }
        GlideOn();
    }

    private void PressOutline(int[] place)
    {
        int[] cell = CurrentMap.GetCellLocation(place[0], place[1]);
        int x = cell[0], y = cell[1];
        int[] current = GetCurCellLocation();
        dragsOutline_ = !IsCarriedByMouse && Math.Abs(x - current[0]) <= 1 && Math.Abs(y - current[1]) <= 1;
    }

    /// <summary>The thing follows the finger if that went down on it, as far as the town is seen; else the map does.</summary>
    private bool DragOutline(int[] place)
    {
        if (IsBuildState() && dragsOutline_)
        {
            var (_, top, right, bottom) = Free;
            Player.SetCursor(Math.Clamp(place[0], camX_, camX_ + right * 100 / scale_), Math.Clamp(place[1], camY_ + top * 100 / scale_, camY_ + bottom * 100 / scale_));
            return true;
        }
        return false;
    }

    /// <summary>A tap beside the thing brings it there; a tap on it puts it down. The mouse puts it down where it clicks, even if it had rested there.</summary>
    private void TapOutline(int[] place)
    {
        var (cell, current) = (CellAt(place[0], place[1]), GetCursorChip());
        var thing = mode_.ChoosesThings ? FindPressed(place[0], place[1]) : cell;
        if (IsCarriedByMouse || (HoldsThing ? dragsOutline_ : cell == current || thing == current))
        {
            if (IsCarriedByMouse)
            {
                PointAt(place[0], place[1]);
            }
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (thing != null)
        {
            GlideTo(thing);
        }
    }
}
