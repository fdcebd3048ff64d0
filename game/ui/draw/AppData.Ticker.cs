namespace main;

/// <summary>The line of text that runs through the cooking screens.</summary>
public partial class AppData
{
    private const int TickerHeight = 28, TickerOpenFrames = 5, TickerTextWidth = 206;

    private string explainPopupText_ = "";
    private bool explainOpen_ = true;
    private int explainPopupWidth_, explainOpenFrame_;

    /// <summary>How far the text has run, in tenths of a unit.</summary>
    private int explainPopupTextX_;

    public string GetExplainText() => explainPopupText_;

    /// <param name="frameReset">Slides the ticker in anew.</param>
    public void SetExplainText(string text, bool frameReset = true)
    {
        (explainPopupText_, explainPopupWidth_, explainPopupTextX_) = (text, new Font().StringWidth(text), 0);
        explainOpenFrame_ = frameReset ? 0 : explainOpenFrame_;
    }

    /// <summary>Opens the ticker, or lets it slide away.</summary>
    /// <param name="open"><see cref="Lib.YES"/> or <see cref="Lib.NO"/>.</param>
    public void ChangeExplainTextMode(int open) => explainOpen_ = open == Lib.YES;

    /// <summary>Moves the text on; true when it starts over.</summary>
    public bool ProExplainText()
    {
        explainOpenFrame_ = Math.Clamp(explainOpenFrame_ + (explainOpen_ ? 1 : -1), 0, TickerOpenFrames);
        if (explainOpenFrame_ < TickerOpenFrames || explainPopupWidth_ < 1)
        {
            return false;
        }
        explainPopupTextX_ += 25;
        var over = explainPopupTextX_ > (explainPopupWidth_ + TickerTextWidth) * 10;
        explainPopupTextX_ = over ? 0 : explainPopupTextX_;
        return over;
    }

    public void DrawExplainText(Graphics g, int x, int y)
    {
        var open = Graph.Easing(0, TickerHeight, TickerOpenFrames, explainOpenFrame_, 100);
        g.ClipRect(x, y, 240, open, true);
        y += open - TickerHeight;
        resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_NOODLES_EXPLAIN, 0);
        g.ClipRect(x + 4, y + 4, TickerTextWidth, 20, false);
        g.DrawString(explainPopupText_, x + 3 + TickerTextWidth - explainPopupTextX_ / 10f, y + 8, Graphics.ANCHOR_LEFT, COLOR_FONT_BLACK);
        g.PopClip();
    }
}
