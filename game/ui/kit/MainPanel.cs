using Noren.Host;

namespace form;

/// <summary>
/// Asks the player for a short text while everything else goes on. Texts are put together from parts and hold tags, so what would break
/// them apart is refused.
/// </summary>
/// <param name="maxLength">In half-width letters.</param>
/// <param name="onTyped">Gets the text, unless the player goes back.</param>
/// <param name="itemName">What is missing when nothing is typed.</param>
/// <param name="inputMode">A name, or a code: of a code nothing is kept but its letters.</param>
internal sealed class MainPanel(string label, string text, int maxLength, Action<string> onTyped, string itemName = "名前", int inputMode = MainPanel.KANA) : Screen
{
    public const int NUMBER = 0, ALPHA = 1, KANA = 2;

    private const int WIDTH = 236, HEIGHT = 92, FIELD = 22, BUTTON = 80, BLINK = 8;

    private const string REFUSED = "/|<>", REFUSED_PAIR = "';";

    /// <summary>Between these lie small coloured pictures, of which fonts leave a box or nothing at all.</summary>
    private const int FIRST_PICTOGRAPH = 0x1F000, FIRST_RARE_KANJI = 0x20000;

    /// <summary>Before a text it keeps the text from being translated.</summary>
    private const string OWN = "\b";

    /// <summary>What is typed is larger than what is only read.</summary>
    private static readonly Font letters_ = new();

    private readonly Choice done_ = new();
    private ITextEntry? entry_;
    private string typed_ = "";

    /// <summary>The present text as the player reads it everywhere else.</summary>
    private string before_ = "";

    /// <summary>The button that has opened it, or null.</summary>
    private Choice? opener_;

    /// <summary>Names in letters are longer than others.</summary>
    private int limit_;

    protected override void Begin()
    {
        typed_ = before_ = LT(text);
        var forms = FormManager.GetInstance();
        opener_ = (forms.GetForm(forms.GetFormIndex(Form) - 1) as SubForm)?.Screen.Focus;
        limit_ = MyFormBase.Jp() || inputMode != KANA ? maxLength : maxLength * 13 / 10;
    }

    protected override void End() => CloseEntry();

    protected override void Update()
    {
        done_.Move(1);
        if (entry_ == null)
        {
            // The first letter takes the old name's place, but a refused text is typed on after the message.
            entry_ = Machine.Window.BeginTextEntry(typed_, limit_);
            entry_.IsMarked = typed_ == before_;
        }
        if (ActionReplay.Keep(entry_.Cancelled) || Back)
        {
            Close();
        }
        else if (ActionReplay.Keep(entry_.Accepted) || Enter)
        {
            Accept(ActionReplay.Keep(entry_.Text));
        }
    }

    /// <summary>Why a text can't be taken, or null.</summary>
    internal static string? Problem(string text, int maxLength, string itemName)
    {
        if (string.IsNullOrWhiteSpace(text))
        {
            return LT("<0>を入力してください", itemName);
        }
        if (text.AsSpan().ContainsAny(REFUSED))
        {
            return LT("システムの都合上 <0> は使えません", OWN + string.Join(' ', REFUSED.Select(letter => letter.ToString())));
        }
        if (text.EnumerateRunes().Any(static letter => letter.Value is >= FIRST_PICTOGRAPH and < FIRST_RARE_KANJI))
        {
            return "利用できない文字があります";
        }
        if (text.Contains(REFUSED_PAIR))
        {
            return LT("システムの都合上 <0> は使えません", OWN + REFUSED_PAIR);
        }
        return Lib.GetStringLength(text) <= maxLength ? null
            : MyFormBase.Jp() ? LT("全角<0>文字以内にしてください", maxLength / 2) : "内容を短くしてください";
    }

    private void Accept(string typed)
    {
        typed_ = inputMode == KANA ? typed : typed.Trim();
        if (Problem(typed_, limit_, itemName) is { } problem)
        {
            CloseEntry();
            Say(problem);
            return;
        }
        Close();
        onTyped(inputMode != KANA ? typed_ : typed_ == before_ ? text : typed_ + OWN);
    }

    protected override void Draw(Graphics g)
    {
        if (entry_ is not { } entry)
        {
            return;
        }
        // What lies below waits, and no tap reaches it.
        GameView.GetInstance().ClearTouchComponent();
        var page = Box(g, label, WIDTH, HEIGHT, opener_?.Place);
        DrawText(page.Inset(6, 4, 6, 0).Top(FIELD).Plate(Palette.Cedar[1], Palette.Cream[4]).Inset(6, 4, 6, 1), entry);
        page.Bottom(Area.BUTTON).Middle(BUTTON, Area.BUTTON).Item(done_, 0).Button("決定");
    }

    /// <summary>The text with what the input method composes, underlined, and the cursor behind it, which stays in sight in a long one.</summary>
    private void DrawText(Area place, ITextEntry entry)
    {
        string before = entry.Text[..entry.Cursor], composed = entry.Composition;
        int cursor = WidthOf(before + composed);
        var (g, x, y) = (place.G, place.X + 1 + Math.Min(place.Width - 2 - cursor, 0), place.Y + 1);
        int from = x + WidthOf(before), to = x + cursor;
        place.Clip();
        // What is typed isn't a tag.
        Graphics.SetAutoTextLayout(false);
        if (entry.IsMarked)
        {
            g.FillRect(x - 1, y - 1, WidthOf(entry.Text) + 2, 14, Palette.Amber[3]);
        }
        g.PushFont(letters_);
        g.DrawString(OWN + before + composed + entry.Text[entry.Cursor..], x, y, Graphics.ANCHOR_LEFT, Palette.Sumi[0]);
        g.PopFont();
        Graphics.SetAutoTextLayout(true);
        g.FillRect(from, y + 13, to - from, 1, Palette.Indigo[2]);
        if (Form.draw_ / BLINK % 2 == 0)
        {
            g.FillRect(to, y - 1, 1, 14, Palette.Shu[2]);
        }
        g.PopClip();
        var view = GameView.GetInstance();
        float scale = view.GetScaleRatio() / 100;
        var point = view.ToScreen(g, to, y);
        entry.Place((int)point.X, (int)point.Y, (int)scale, (int)(FIELD * scale));
    }

    private static int WidthOf(string part) => part == "" ? 0 : letters_.StringWidth(OWN + part);

    private void CloseEntry()
    {
        entry_?.Dispose();
        entry_ = null;
    }
}
