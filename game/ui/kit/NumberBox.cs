#nullable enable
namespace form;

/// <summary>A small box over a screen in which the player chooses a number between 1 and a maximum.</summary>
/// <param name="below">Draws a line below the number.</param>
internal sealed class NumberBox(string title, Func<int> max, Action<int> onChosen, Action<Area, int>? below)
{
    private const int WIDTH = 150, LINE = 16;

    private readonly Amount amount_ = new();
    private readonly Choice buttons_ = new(2) { Current = 1 };

    /// <summary>Answers false when it has closed.</summary>
    public bool Update(Screen screen)
    {
        amount_.Move(max());
        buttons_.Move(2);
        bool isDone = buttons_.IsPressed && buttons_.Current == 1 || amount_.IsPressed && screen.Focus == amount_;
        if (isDone)
        {
            onChosen(amount_.Value);
        }
        return !isDone && !buttons_.IsPressed && !screen.Form.IsPushBack;
    }

    public void Draw(Screen screen, Graphics g)
    {
        var box = screen.Box(g, title, WIDTH, below == null ? 84 : 84 + LINE);
        box.Top(24, out box).Amount(amount_);
        if (below != null)
        {
            below(box.Top(LINE, out box), amount_.Value);
        }
        box.Bottom(Area.BUTTON).Buttons(buttons_, "戻る", "決定");
    }
}
