#nullable disable
using Noren.Host;

namespace form;

/// <summary>
/// Asks the player for a short text while everything else goes on. Texts are put together from parts and hold tags, so what would break
/// them apart is refused.
/// </summary>
/// <param name="maxLength">In half-width letters.</param>
/// <param name="itemName">What is missing when nothing is typed.</param>
/// <param name="inputMode">A name, or a code: of a code nothing is kept but its letters.</param>
public sealed class MainPanel(string label, string text, int maxLength, string itemName = "名前", int inputMode = MainPanel.KANA)
    : MyFormBase(AppData.FORMID_SUB)
{
    public const int NUMBER = 0, ALPHA = 1, KANA = 2;

    private const int WIDTH = 204, HEIGHT = 86, LEFT = 14, TOP = 28, BOX_HEIGHT = 22, BLINK = 15;

    private const string REFUSED = "/|<>", REFUSED_PAIR = "';";

    /// <summary>Before a text it keeps the text from being translated.</summary>
    private const string OWN = "\b";

    private static readonly Font font_ = new();

    private ITextEntry entry_;
    private Action<string> onFinish_;
    private string typed_ = text.Replace(OWN, "");

    /// <summary>Names in letters are longer than others.</summary>
    private readonly int limit_ = Jp() || inputMode != KANA ? maxLength : maxLength * 13 / 10;

    /// <summary>Opens the panel.</summary>
    /// <param name="onFinish">Gets the text, or null if the player went back.</param>
    public void Show(Action<string> onFinish)
    {
        onFinish_ = onFinish;
        FormManager.GetInstance().Push(this);
    }

    public override bool Init()
    {
        base.Init();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        formMan_.DrawAllForms();
        // A refused text is typed on after the message.
        entry_ ??= Machine.Window.BeginTextEntry(typed_, limit_);
        if (ActionReplay.Keep(entry_.Cancelled) || IsPushBack)
        {
            End(null);
        }
        else if (ActionReplay.Keep(entry_.Accepted) || IsPushSelect)
        {
            Accept();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (entry_ == null)
        {
            return;
        }
        CoverAll(g);
        DrawWindow(g, WIDTH, HEIGHT, 0, 0, label);
        apdat_.DrawBox(g, LEFT, TOP, WIDTH - 2 * LEFT, BOX_HEIGHT);
        // What is typed isn't a tag.
        Graphics.SetAutoTextLayout(false);
        DrawText(g, LEFT + 7, TOP + 5);
        Graphics.SetAutoTextLayout(true);
        DrawSelectBox(g, "決定", WIDTH / 2, TOP + 32, 80, Graphics.ANCHOR_CENTER, true, true, Click());
    }

    public override bool Finish()
    {
        CloseEntry();
        return base.Finish();
    }

    /// <summary>Why a text can't be taken, or null.</summary>
    internal static string Problem(string text, int maxLength, string itemName)
    {
        if (string.IsNullOrWhiteSpace(text))
        {
            return LT("<0>を入力して下さい", itemName);
        }
        if (text.AsSpan().ContainsAny(REFUSED))
        {
            return LT("システムの都合上 <0> は使えません", OWN + string.Join(' ', REFUSED.Select(letter => letter.ToString())));
        }
        if (text.Contains(REFUSED_PAIR))
        {
            return LT("システムの都合上 <0> は使えません", OWN + REFUSED_PAIR);
        }
        return Lib.GetStringLength(text) <= maxLength ? null
            : Jp() ? LT("全角<0>文字以内にして下さい", maxLength / 2) : "内容を短くして下さい";
    }

    private void Accept()
    {
        string text = ActionReplay.Keep(entry_.Text);
        typed_ = inputMode == KANA ? text : text.Trim();
        if (Problem(typed_, limit_, itemName) is { } problem)
        {
            CloseEntry();
            Push(problem);
            return;
        }
        End(inputMode != KANA ? typed_ : typed_ == text.Replace(OWN, "") ? text : typed_ + OWN);
    }

    private void End(string result)
    {
        Pop();
        onFinish_(result);
    }

    /// <summary>The text with what the input method composes, underlined, and the cursor behind it.</summary>
    private void DrawText(Graphics g, int x, int y)
    {
        string before = entry_.Text[..entry_.Cursor], composed = entry_.Composition;
        int from = x + WidthOf(before), to = x + WidthOf(before + composed);
        g.PushFont(font_);
        g.DrawString(OWN + before + composed + entry_.Text[entry_.Cursor..], x, y, Graphics.ANCHOR_LEFT, AppData.COLOR_FONT_BLACK);
        g.PopFont();
        g.FillRect(from, y + 13, to - from, 1, Palette.Indigo[2]);
        if (draw_ / BLINK % 2 == 0)
        {
            g.FillRect(to, y - 1, 1, 14, Palette.Shu[2]);
        }
        float scale = view_.GetScaleRatio() / 100;
        var place = view_.ToScreen(g, to, y);
        entry_.Place((int)place.X, (int)place.Y, (int)scale, (int)(BOX_HEIGHT * scale));
    }

    private static int WidthOf(string part) => part == "" ? 0 : font_.StringWidth(OWN + part);

    private void CloseEntry()
    {
        entry_?.Dispose();
        entry_ = null;
    }
}
