namespace form;

/// <summary>Messages and questions. The number of the pressed button is their result; it stays -1 when the player goes back.</summary>
public partial class SubForm
{
    public const string BUTTONSTR_HAI_IIE = "はい\tいいえ";

    private const int MESSAGE_WIDTH = 212;

    public string[] selectButtons_ = [];

    /// <summary>A message with one button.</summary>
    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    /// <summary>A question.</summary>
    /// <param name="buttons">The captions, separated by TABs.</param>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect = 0) => new(TYPE_DIALOG)
    {
        text_ = text, selectButtons_ = buttons == "" ? ["了解"] : buttons.Split('\t'), select_ = defaultSelect,
    };

    public bool ProDialog()
    {
        formMan_.DrawAllForms();
        int count = selectButtons_.Length;
        if (IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            select_ = (select_ + 1) % count;
        }
        else if (IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            select_ = (select_ + count - 1) % count;
        }
        else if (IsPushSelect)
        {
            Pop(select_);
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    public void DrawDialog(Graphics g)
    {
        DrawMessage(g, text_);
        if (selectButtons_.Length == 0)
        {
            return;
        }
        int widest = 0;
        foreach (string caption in selectButtons_)
        {
            widest = Math.Max(widest, Lib.TagStringWidth(g, caption, ""));
        }
        int count = selectButtons_.Length, width = Math.Min(widest + 26, (MESSAGE_WIDTH - 12) / count);
        int step = count > 2 ? width : Math.Max(84, width + 10);
        for (int i = 0; i < count; i++)
        {
            int middle = (MESSAGE_WIDTH + (2 * i - count + 1) * step) / 2;
            var touch = count == 1 ? Click() : Drug(Tv(GameView.VALUE_SELECT, i), 1);
            DrawSelectBox(g, selectButtons_[i], middle, 99, width, Graphics.ANCHOR_CENTER, true, i == select_, touch);
        }
    }

    /// <summary>Draws the window of a message, and moves the origin to its corner.</summary>
    private void DrawMessage(Graphics g, string text)
    {
        apdat_.DrawWindow(g, MESSAGE_WIDTH, 126, 0, WINDOW_OFFSET_Y, "メッセージ", true);
        apdat_.DrawBox(g, 12, 24, MESSAGE_WIDTH - 24, 70);
        TextLayout.Draw(
            g, text, 16, 26, MESSAGE_WIDTH - 32, 66, AppData.COLOR_FONT_BLACK, 6, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }
}
