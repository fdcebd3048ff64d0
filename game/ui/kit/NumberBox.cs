namespace form;

/// <summary>A small box over a screen in which the player chooses a number between 1 and a maximum.</summary>
/// <param name="below">Draws a line below the number.</param>
internal sealed class NumberBox(string title, Func<int> max, Action<int> onChosen, Action<Area, int>? below)
{
    private const int WIDTH = 150, LINE = 16;

    private readonly Choice buttons_ = new(2) { Current = 1 };

    public Amount Amount { get; } = new();

    /// <summary>The place of the button that asks.</summary>
    public Rect? Opener { get; init; }

    /// <summary>Answers false when it has closed.</summary>
    public bool Update(Screen screen)
    {
        Amount.Move(max());
        buttons_.Move(2);
        // A press is told once.
        bool isPressed = buttons_.IsPressed, isDone = isPressed && buttons_.Current == 1 || screen.Focus == Amount && Amount.IsPressed;
        if (isDone)
        {
            onChosen(Amount.Value);
        }
        return !isDone && !isPressed && !screen.Form.IsPushBack;
    }

    public void Draw(Screen screen, Graphics g)
    {
        var box = screen.Box(g, title, WIDTH, below == null ? 84 : 84 + LINE, Opener);
        box.Top(24, out box).Amount(Amount);
        if (below != null)
        {
            below(box.Top(LINE, out box), Amount.Value);
        }
        box.Bottom(Area.BUTTON).Buttons(buttons_, "戻る", "決定");
    }
}
