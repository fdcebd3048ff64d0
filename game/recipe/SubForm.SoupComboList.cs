/*
 * Lists the pairs handed to CreateSoupComboList until the player goes back. The update scrolls and
 * the drawing reads the same shownPairs_, which is not sorted here, so its order is the order on
 * screen.
 */
namespace form;

/// <summary>The pairs of materials in a soup.</summary>
public partial class SubForm
{
    internal static readonly Screen soupComboListScreen_ = new Screen<SubForm>(TYPE_SOUP_COMBO_LIST)
    {
        Update = form => form.ProSoupComboList(), Draw = (form, g) => form.DrawSoupComboList(g),
    };

    /// <summary>
    /// May be empty but not null, since both update and drawing read its Count.
    /// </summary>
    private List<SoupPair> shownPairs_;

    public static SubForm CreateSoupComboList(List<SoupPair> pairs) => new(TYPE_SOUP_COMBO_LIST) { shownPairs_ = pairs };

    private bool ProSoupComboList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(shownPairs_.Count, 8, 19);
        if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawSoupComboList(Graphics g)
    {
        DrawWindow(g, 222, 185, 0, WINDOW_OFFSET_Y, "コンボの確認");
        apdat_.DrawBox(g, 7, 20, 208, 159);
        if (shownPairs_.Count == 0)
        {
            TextLayout.Draw(
                g, "発生したコンボは<br>ありません", 11, 24, 200, 150, AppData.COLOR_FONT_BLACK, 4,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            return;
        }
        foreach (var (i, top) in DrawRows(g, 10, 24, 198, 152, 19, shownPairs_.Count, 8))
        {
            var (affinity, first, second) = shownPairs_[i];
            DrawRow(g, 10, top - 1, 198, i, 18);
            // The name is written only where it differs from the row before, so pairs of one
            // affinity have to stand together: A, A, B puts names on rows 0 and 2. Testing i == 0
            // first avoids reading index -1.
            if (i == 0 || shownPairs_[i - 1].Affinity.name_ != affinity.name_)
            {
                TextLayout.Draw(
                    g, affinity.name_, 14, top + 2, 86, 14, Palette.Shu[1], 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
            }
            TextLayout.Draw(
                g, $"{LT(first.name_)}+{LT(second.name_)}", 104, top + 2, 100, 14, AppData.COLOR_FONT_BLACK, 0,
                Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE, false);
        }
    }
}
