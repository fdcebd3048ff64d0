namespace form;

/// <summary>
/// Which of a screen's choices the keys move. Arrows lead from the edge of one choice to the next one in their direction, as the eye would go.
/// </summary>
public abstract partial class Screen
{
    /// <summary>The kind of touch values that a screen's first choice has; those of the next ones follow, and nothing else's.</summary>
    internal const int CHOICES = 100;

    /// <summary>How much more a way aside counts than one ahead.</summary>
    private const int ASIDE = 2;

    /// <summary>Up and down lead to what stands above and below first, however near something else begins beside it.</summary>
    private const int BESIDE = 10_000;

    /// <summary>Updates in which nobody has seen yet what has opened by itself.</summary>
    protected const int READS = 16;

    private readonly List<Choice> choices_ = [];

    private Choice? focus_;

    /// <summary>What was pressed last, and in which update.</summary>
    private (Choice?, int) pressed_;

    /// <summary>Where the last tap was: a second one on the same item means it.</summary>
    private Choice? tapped_;

    /// <summary>The focus has changed in this update, or an arrow has turned tabs, so that the key that did it moves nothing else.</summary>
    private bool hasMoved_;

    /// <summary>Repaints so far: choices that the last one showed can have the focus.</summary>
    private int drawn_;

    /// <summary>
    /// The choice that has the keys: the one that was touched last, or the first one on the screen. Null while they are on the way back. The first repaint
    /// knows the one that the screen begins with before it is drawn.
    /// </summary>
    protected internal Choice? Focus
    {
        get => IsUnasked ? null : focus_ != null && (drawn_ == 1 || IsShown(focus_)) ? focus_ : FirstShown();
        set
        {
            if (drawn_ > 0 && value != Focus)
            {
                // The second half of a press would already mean what the first one led to.
                BeginPage();
            }
            focus_ = value;
            if (value != null)
            {
                value.Owner = this;
            }
        }
    }

    /// <summary>
    /// Nobody has asked for the screen: it came by itself, or after something that was only read. Its keys begin on the way back, so that whoever
    /// reads on with Enter pays nothing there; where no way leads back, Enter does nothing. The first arrow brings them to what can be chosen, and a
    /// tap means what it hits, unless the mouse has rested there since before.
    /// </summary>
    internal bool IsUnasked { get; set; }

    /// <summary>
    /// It has come under a hand that may still tap on what led here: until a tap is meant for what can be chosen, it is heard as on what nobody has asked
    /// for. The keys begin as anywhere.
    /// </summary>
    internal bool IsUnderHand { get; set; }

    /// <summary>The soft key that leads back, or -1.</summary>
    private int WayBack => Form.leftSoftLabelCode_ == AppData.SOFT_MODORU ? 0 : Form.rightSoftLabelCode_ == AppData.SOFT_MODORU ? 1 : -1;

    internal bool HasMovedFocus => hasMoved_;

    /// <summary>The wheel scrolls the list under the mouse, and means nothing else.</summary>
    private bool IsWheelTaken => Keypad.InvalidKeyRepeat && choices_.Exists(choice => choice.IsWheeled && IsShown(choice));

    internal bool MovesByKeys(Choice choice) => !hasMoved_ && Focus == choice && !IsWheelTaken;

    /// <summary>
    /// Something on the screen was pressed or chosen: by the select key, or by a tap on it. The press is told once, but whoever asks again in
    /// the same update gets the same answer.
    /// </summary>
    internal bool IsPressed(Choice choice)
    {
        if (pressed_ != (choice, Form.update_) && !hasMoved_ && Focus == choice && Enter)
        {
            pressed_ = (choice, Form.update_);
        }
        return pressed_ == (choice, Form.update_);
    }

    /// <summary>Brings the keys from the way back to what can be chosen, or goes that way.</summary>
    private void ReadOn()
    {
        var keys = Form.canvas_;
        if (!Keypad.InvalidKeyRepeat && keys.CheckKeyState(Canvas.KEY_UP | Canvas.KEY_DOWN | Canvas.KEY_LEFT | Canvas.KEY_RIGHT))
        {
            (IsUnasked, hasMoved_) = (false, true);
        }
        else if (keys.CheckKeyPulse(Canvas.KEY_SELECT) && WayBack >= 0)
        {
            // Where back only chooses something, the player has seen that.
            IsUnasked = false;
            keys.KeyClickImmediate(Canvas.KEY_SOFT1 << WayBack);
        }
    }

    /// <summary>Gives the keys to the next choice in a direction. False if there is none.</summary>
    internal bool Leave(Choice from, int dx, int dy)
    {
        if (FindNext(from, dx, dy) is not { } next)
        {
            return false;
        }
        (focus_, hasMoved_) = (next, true);
        return true;
    }

    /// <summary>Left and right turn tabs only where they lead nowhere else.</summary>
    internal bool TurnsTabs(int way)
    {
        hasMoved_ = way != 0 && !IsWheelTaken && (Focus is not { } focus || !focus.UsesSides && FindNext(focus, way, 0) == null);
        return hasMoved_;
    }

    private Choice? FindNext(Choice from, int dx, int dy)
    {
        Choice? next = null;
        int nearest = int.MaxValue;
        foreach (var choice in choices_)
        {
            bool isInReach = choice != from && choice.TakesFocus && choice.Count > 0 && IsShown(choice) && !choice.IsBehind;
            if (isInReach && Way(from.Place, choice.Place, dx, dy) is var way && way < nearest)
            {
                (next, nearest) = (choice, way);
            }
        }
        return next;
    }

    /// <summary>Notes where a choice stands in this repaint.</summary>
    internal void Place(Choice choice, Rect place)
    {
        Number(choice);
        choice.Owner = this;
        choice.IsBehind = IsBehind;
        var canvas = Canvas.GetInstance();
        choice.RestsAt = !IsShown(choice) ? canvas.GetMouse() : choice.RestsAt is { } rest && canvas.IsMouseStillAt(rest) ? rest : null;
        choice.Place = choice.DrawnAt == drawn_ ? Around(choice.Place, place) : place;
        choice.DrawnAt = drawn_;
    }

    /// <summary>Something lay over the screen, and the click that has closed it pointed at nothing here.</summary>
    private void RestHand()
    {
        tappedBefore_ = GameView.GetInstance().LastTouch;
        var restedAt = Canvas.GetInstance().GetMouse();
        foreach (var choice in choices_)
        {
            choice.RestsAt = restedAt;
        }
    }

    /// <summary>The touch value of a choice's first item.</summary>
    internal int ValueOf(Choice choice) => choice == Selected ? GameView.VALUE_SELECT : CHOICES + Number(choice) << 16;

    internal int CameraOf(Choice choice) => Number(choice) is > 0 and var number ? GameView.ID_SCROLL_CAMERA + number : GameView.ID_CAMERA;

    /// <summary>The choice that a kind of touch value stands for, or null: touches set those that the screen has drawn.</summary>
    internal Choice? ChoiceOf(int touchValue) =>
        (touchValue & ~0xFFFF) == GameView.VALUE_SELECT ? Selected : choices_.ElementAtOrDefault((touchValue >> 16) - CHOICES);

    /// <summary>An item was touched.</summary>
    internal void Point(Choice choice, int index)
    {
        IsUnasked = IsUnderHand = false;
        focus_ = choice.TakesFocus ? choice : focus_;
        choice.Point(index);
        WriteSelected();
    }

    /// <summary>Whether a tap on an item presses it, or only chooses it.</summary>
    internal bool MeansIt(Choice choice, int index)
    {
        bool isAgain = choice.Tapped == index && (choice.IsFree || tapped_ == choice);
        (tapped_, choice.Tapped) = (choice, index);
        return !choice.OnlyChooses && (isAgain || !choice.ChoosesFirst);
    }

    /// <summary>A list comes before the button that does something with it, wherever that is drawn.</summary>
    private Choice? FirstShown()
    {
        Choice? first = null;
        foreach (var choice in choices_)
        {
            if (choice.TakesFocus && IsShown(choice) && (first == null || choice.ChoosesFirst && choice.Count > 0 && !first.ChoosesFirst))
            {
                first = choice;
            }
        }
        return first;
    }

    private bool IsShown(Choice choice) => choice.DrawnAt >= drawn_ - 1;

    private int Number(Choice choice)
    {
        int number = choices_.IndexOf(choice);
        if (number < 0)
        {
            number = choices_.Count;
            choices_.Add(choice);
        }
        return number;
    }

    /// <summary>How far it is from one place to another in a direction; the largest number if it lies elsewhere.</summary>
    private static int Way(Rect from, Rect to, int dx, int dy)
    {
        int right = to.X - (from.X + from.Width), left = from.X - (to.X + to.Width), down = to.Y - (from.Y + from.Height), up = from.Y - (to.Y + to.Height);
        int ahead = dx > 0 ? right : dx < 0 ? left : dy > 0 ? down : up, aside = dx != 0 ? Math.Max(up, down) : Math.Max(left, right);
        return ahead < -2 ? int.MaxValue : ahead + ASIDE * Math.Max(aside, 0) + (dy != 0 && aside > 0 ? BESIDE : 0);
    }

    private static Rect Around(Rect one, Rect other)
    {
        int x = Math.Min(one.X, other.X), y = Math.Min(one.Y, other.Y);
        return new(x, y, Math.Max(one.X + one.Width, other.X + other.Width) - x, Math.Max(one.Y + one.Height, other.Y + other.Height) - y);
    }
}
