namespace form;

/// <summary>A chapter on how to play, page by page.</summary>
public partial class SubForm
{
    private const int HELP_WIDTH = 200, HELP_HEIGHT = 196;

    internal static readonly Screen helpPageScreen_ = new Screen<SubForm>(TYPE_MANUAL_PAGE)
    {
        Init = form => form.ShowHelpPage(0), Update = form => form.ProManualPage(), Draw = (form, g) => form.DrawManualPage(g),
    };

    public static SubForm CreateManualPage(Help help) => new(TYPE_MANUAL_PAGE) { help_ = help };

    private void ShowHelpPage(int page)
    {
        page_ = page;
        textLay_ = CreateTextLayout(HELP_WIDTH - 44, HELP_HEIGHT - 52, 1000, AppData.COLOR_FONT_BLACK, 6, help_.text_[page]);
        textLay_.Flush();
    }

    /// <summary>A tap or the select key turns the pages and closes the last one.</summary>
    private bool ProManualPage()
    {
        formMan_.DrawAllForms();
        int pages = help_.text_.Length;
        if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSelect)
        {
            if (page_ + 1 < pages)
            {
                ShowHelpPage(page_ + 1);
            }
            else
            {
                Pop();
            }
        }
        else if (IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            ShowHelpPage((page_ + 1) % pages);
        }
        else if (IsPushKeyRepeat(Canvas.KEY_LEFT))
        {
            ShowHelpPage((page_ + pages - 1) % pages);
        }
        return true;
    }

    private void DrawManualPage(Graphics g)
    {
        view_.AddTouch(GameView.ID_KEYCLICK);
        DrawWindow(g, HELP_WIDTH, HELP_HEIGHT, 0, WINDOW_OFFSET_Y, help_.headLine_, page_, help_.text_.Length);
        apdat_.DrawBox(g, 10, 24, HELP_WIDTH - 20, HELP_HEIGHT - 34);
        textLay_.Draw(g, 22, 34);
        apdat_.resCom_.DrawSeb(g, HELP_WIDTH - 30, HELP_HEIGHT - 24, RESCOM_SEB_PUSH_BLINK);
    }
}
