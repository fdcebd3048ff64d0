/*
 * Lists the logged soups, sorted by tab, and lets one be viewed, deleted or handed to the pot.
 * Init works out pairs and stock for each recipe and stores them in work fields of the recipes
 * themselves; drawing, sorting and CanPour build on that, and Finish clears it. processStep_
 * switches between the list and the single view, which share select_ as index into soupLog_. The
 * choice is handed over by setting soupRecipe_ before the form closes, where ProSoupChoice picks
 * it up.
 */
namespace form;

/// <summary>The soups that were made before. One of them can be poured into the pot as a whole, if everything for it is there.</summary>
public partial class CreateForm
{
    private const int SOUP_LOG_LIST = 0, SOUP_LOG_CHOSEN = 1;

    public static readonly string[] SOUP_SORT_LIST = ["所持順", "種類順", "ランク", "コンボ", "素材数"];

    /// <summary>
    /// Entry i sorts for entry i of SOUP_SORT_LIST, so both must keep the same length and order.
    /// The first tab has no key.
    /// </summary>
    private static readonly Func<SoupRecipe, int>[] soupKeys_ =
    [
        null, soup => soup.GetFeatureIndex(), soup => soup.GetTotalParam(), soup => soup.workComboInt_, soup => soup.AvailableMaterialNum(),
    ];

    internal static readonly Screen soupLogScreen_ = new Screen<CreateForm>(TYPE_COOK_SOUP_LIST_SET)
    {
        Init = form => form.InitCookSoupListSet(), Update = form => form.ProCookSoupListSet(),
        Draw = (form, g) => form.DrawCookSoupListSet(g), Finish = form => form.FinishCookSoupListSet(),
    };

    /// <summary>
    /// A list apart from the player's log: it can be sorted freely, but a deletion has to be made
    /// in both.
    /// </summary>
    private List<SoupRecipe> soupLog_;

    /// <summary>How many materials the pot still takes.</summary>
    private int freeSlots_;

    /// <summary>The chosen soup is the form's <see cref="SubForm.soupRecipe_"/>.</summary>
    public static CreateForm CreateCookSoupList(int now, int max) => new(TYPE_COOK_SOUP_LIST_SET) { freeSlots_ = max - now };

    private void InitCookSoupListSet()
    {
        foreach (var soup in apdat_.player_.logSoupRecipe_)
        {
            // Worked out up front because the sorting by combo and the column in the list read it.
            soup.workComboInt_ = SoupPair.Find(soup).Count;
            CheckMaterials(soup);
        }
        soupLog_ = [.. apdat_.player_.logSoupRecipe_];
    }

    private void FinishCookSoupListSet()
    {
        // The recipes belong to the player and outlive this form, so the working values are taken
        // off them again.
        foreach (var soup in apdat_.player_.logSoupRecipe_)
        {
            (soup.workComboInt_, soup.workAry_) = (0, null);
        }
    }

    /// <summary>Marks each slot: 0 there isn't enough, 1 there is, 2 it is empty.</summary>
    private static void CheckMaterials(SoupRecipe soup)
    {
        soup.workAry_ = new int[soup.materials_.Length];
        for (int i = 0; i < soup.materials_.Length; i++)
        {
            var material = apdat_.soupMaterialList_.At(soup.materials_[i]);
            // Counts the same material up to and including this slot, so each use needs one more
            // in stock. With materials 5, 5, 7 and a single 5 at hand, slot 0 passes and slot 1
            // fails.
            int needed = soup.materials_.Take(i + 1).Count(id => id == soup.materials_[i]);
            // An id without a material is an empty slot. Enough stock doesn't help while find_
            // isn't 0.
            soup.workAry_[i] = material == null ? 2 : material.find_ == 0 && material.GetNum() >= needed ? 1 : 0;
        }
    }

    /// <summary>
    /// The soup goes in as a whole or not at all: one of 4 materials is refused when 3 slots are
    /// free.
    /// </summary>
    private bool CanPour(SoupRecipe soup) => soup.IsCreate() && soup.AvailableMaterialNum() <= freeSlots_;

    private bool ProCookSoupListSet()
    {
        formMan_.DrawAllForms();
        // Result 0 is the yes to the question in ProSoupLogList. select_ counts in the order
        // shown, so the soup is looked up there first and removed from that list last.
        if (dialog_ is { result_: 0 })
        {
            apdat_.player_.logSoupRecipe_.RemoveElement(soupLog_[select_]);
            soupLog_.RemoveAt(select_);
        }
        dialog_ = null;
        // Covers a log that was empty from the start as well as the deletion of its last soup. The
        // list closes first, so the message doesn't stand over it. Both steps below need at least
        // one soup.
        if (soupLog_.Count == 0)
        {
            Pop();
            Push("投入可能な<br>レシピがありません");
        }
        else if (processStep_ == SOUP_LOG_LIST)
        {
            ProSoupLogList();
        }
        else
        {
            ProChosenSoup();
        }
        return true;
    }

    private void ProSoupLogList()
    {
        SetSoftLabel(AppData.SOFT_SAKUJO, AppData.SOFT_MODORU);
        int tab = tab_;
        // Going left adds 4 instead of -1, which keeps the remainder from turning negative: tab 0
        // goes to 4, and tab 3 to 7 % 5 = 2.
        int step = IsPushKeyRepeat(Canvas.KEY_LEFT) ? SOUP_SORT_LIST.Length - 1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0;
        tab_ = (tab_ + step) % SOUP_SORT_LIST.Length;
        if (tab != tab_)
        {
            // Starts from the log again, not from the order of the previous tab.
            soupLog_ = SortDown(apdat_.player_.logSoupRecipe_, soupKeys_[tab_]);
        }
        SlipScrollControl(soupLog_.Count, 5, 20);
        if (IsPushSelect)
        {
            processStep_ = SOUP_LOG_CHOSEN;
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_SAKUJO))
        {
            Push(LT("<0>を<br>削除しますか", soupLog_[select_].GetName()), BUTTONSTR_HAI_IIE);
        }
    }

    private void ProChosenSoup()
    {
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        // Adding the count first keeps the sum from going below 0: with 6 soups, left from 0 gives
        // 5. An empty list would divide by zero and is turned away in ProCookSoupListSet.
        select_ = (select_ + soupLog_.Count + (IsPushKeyRepeat(Canvas.KEY_LEFT) ? -1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0)) % soupLog_.Count;
        // A soup that can't be poured may be looked at, but selecting it has no effect.
        if (IsPushSelect && CanPour(soupLog_[select_]))
        {
            soupRecipe_ = soupLog_[select_];
            Pop();
        }
        else if (IsPushBack)
        {
            processStep_ = SOUP_LOG_LIST;
            // select_ may have moved in the single view, where the scrolling of the list wasn't
            // updated.
            ForceUpdateSlipScroll();
        }
    }

    private void DrawCookSoupListSet(Graphics g)
    {
        // Drawing can meet a select_ outside the list, for instance when it has just become empty.
        if (!Lib.CheckLength(soupLog_, select_))
        {
            return;
        }
        if (processStep_ == SOUP_LOG_CHOSEN)
        {
            DrawChosenSoup(g, soupLog_[select_]);
            return;
        }
        DrawWindow(g, 230, 240, 0, 0, "レシピ一覧");
        TextLayout.Draw(
            g, SOUP_SORT_LIST[tab_], 30, 22, 72, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        DrawLRArrow(g, 24, 29, 84);
        DrawColumn(g, 159, "ランク");
        DrawColumn(g, 195, "コンボ");
        apdat_.DrawBox(g, 9, 38, 212, 105);
        foreach (var (i, top) in DrawRows(g, 12, 40, 202, 101, 20, soupLog_.Count, 5))
        {
            var soup = soupLog_[i];
            DrawRow(g, 12, top - 1, 202, i, 19);
            apdat_.resWindow_.DrawSeb(g, 19, top + 5, RESWINDOW_SEB_SOUP_STATE_ICON, soup.GetFeatureIndex());
            // Grey marks a soup that can't be poured now; it can still be opened or deleted.
            g.SetColor(CanPour(soup) ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_GRAY);
            DrawScrollString(g, soup.GetName(), 36, top + 5, 110, i == select_);
            apdat_.resCom_.DrawSeb(g, 151, top + 3, RESCOM_SEB_GRADE, soup.GetParamRankAve());
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, soup.workComboInt_, 195, top + 5, 0, Graphics.ANCHOR_CENTER);
        }
        DrawNoodlesList2Box(g, 4, 138, soupLog_[select_]);
        DrawSoupMaterialList(g, soupLog_[select_], 214, 230, GameView.VALUE_1, value1_);
    }

    private void DrawChosenSoup(Graphics g, SoupRecipe soup)
    {
        DrawWindow(g, 222, 172, 0, WINDOW_OFFSET_Y, soup.GetName(), select_, soupLog_.Count);
        apdat_.DrawBox(g, 9, 24, 204, 121);
        for (int i = 0; i < soup.materials_.Length; i++)
        {
            if (apdat_.soupMaterialList_.At(soup.materials_[i]) is { } material)
            {
                // Four to a column: slot 5 stands at x 16 + 98 = 114 and y 31 + 28 = 59. Empty
                // slots are skipped but keep their place.
                int x = 16 + 98 * (i / 4), y = 31 + 28 * (i % 4);
                // A 0 from CheckMaterials means too little in stock; icon and name are both set
                // apart for it.
                material.DrawIcon(g, x, y, true, soup.workAry_[i] == 0 ? 1 : 0);
                TextLayout.Draw(
                    g, material.name_, x + 33, y + 4, 64, 14, soup.workAry_[i] == 0 ? Palette.Shu[2] : AppData.COLOR_FONT_BLACK, 0,
                    Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
            }
        }
        if (CanPour(soup))
        {
            DrawSelectBox(g, "寸胴に投入", 111, 147, 110, Graphics.ANCHOR_CENTER, true, true, Click());
            return;
        }
        string missing = apdat_.soupMaterialList_.At(soup.GetNotEnoughMaterial())?.name_;
        // Too many materials is reported before a missing one, so the missing name matters just
        // when the soup would fit.
        string text = soup.AvailableMaterialNum() > freeSlots_ ? "投入可能数を超えてしまいます" : LT("<co=a92c40><0></co>が足りません", missing);
        TextLayout.Draw(g, text, 9, 148, 204, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }
}
