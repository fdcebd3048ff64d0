/*
 * Lists the help chapters in the order of helpList_ and opens the selected one as a page of its
 * own.
 */
namespace form;

/// <summary>The chapters on how to play.</summary>
public partial class SubForm2
{
    /// <summary>
    /// Seven rows of 20 make 140 pixels, which must fit the box of 150 that DrawManualList draws.
    /// </summary>
    private const int CHAPTER_STEP = 20, CHAPTERS_IN_VIEW = 7;

    internal static readonly Screen manualListScreen_ = new Screen<SubForm2>(TYPE_MANUAL_LIST)
    {
        Update = form => form.ProManualList(), Draw = (form, g) => form.DrawManualList(g),
    };

    private bool ProManualList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(apdat_.helpList_.Length, CHAPTERS_IN_VIEW, CHAPTER_STEP);
        if (IsPushSelect)
        {
            // The list is not popped, so it stays underneath the page. select_ is a position in
            // helpList_ itself, with no sorting or filtering between.
            Push(CreateManualPage(apdat_.helpList_[select_]));
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawManualList(Graphics g)
    {
        var chapters = apdat_.helpList_;
        DrawWindow(g, 200, 184, 0, WINDOW_OFFSET_Y, "遊び方");
        apdat_.DrawBox(g, 8, 26, 184, 150);
        foreach (var (row, top) in DrawRows(g, 11, 31, 175, CHAPTERS_IN_VIEW * CHAPTER_STEP, CHAPTER_STEP, chapters.Length, CHAPTERS_IN_VIEW))
        {
            // One pixel less than the step leaves a gap between rows.
            DrawRow(g, 12, top, 174, row, CHAPTER_STEP - 1);
            DrawMiddle(g, chapters[row].headLine_, 16, top + 1, 166, CHAPTER_STEP - 3, AppData.COLOR_FONT_BLACK);
        }
    }
}
