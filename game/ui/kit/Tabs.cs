namespace form;

/// <summary>Tabs over a list. Left and right turn them where nothing else needs these keys, the tab key always.</summary>
public sealed class Tabs : Choice
{
    /// <summary>The tab that was tapped, until the screen turns to it. So what it draws before is still that of the open one.</summary>
    private int? tapped_;

    internal override bool TakesFocus => false;

    internal bool IsTapped => tapped_ != null;

    /// <summary>Turns them by keys. True if another one is open now.</summary>
    public bool Turn(int count)
    {
        int open = Current;
        if (tapped_ is { } tapped)
        {
            // The tap was meant for the tab and presses nothing below it.
            Keys.CheckKeyPulse(Canvas.KEY_SELECT);
            (Current, tapped_) = (tapped, null);
        }
        (Count, Columns) = (count, count);
        Current = Math.Clamp(Current, 0, Math.Max(count - 1, 0));
        if (count > 1 && Owner is { HasMovedFocus: false } screen)
        {
            // A controller's button is the tab key here, as in town.
            screen.Form.JoystickYKeycode = Noren.Host.Key.Tab;
            int side = (Keys.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (Keys.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
            int step = screen.TurnsTabs(side) ? side
                : (Keys.CheckKeyPulse(Canvas.KEY_POUND) || Keys.CheckKeyPulse(Canvas.KEY_USER1) ? 1 : 0) - (Keys.CheckKeyPulse(Canvas.KEY_ASTERISK) ? 1 : 0);
            Current = (Current + step + count) % count;
        }
        return open != Current;
    }

    internal override void Point(int index) => tapped_ = index;
}
