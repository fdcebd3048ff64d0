/*
 * Lets the player pick one article in stock from three tabs and hands it back in object_.
 * ChangeSideMenuList builds the list of one tab, first from Init and again when the update finds
 * that tab_ and sideMenuTab_ differ. The update then scrolls, picks or leaves, and the drawing
 * reads the same list, select_ and page_. The list must exist before either of them runs.
 */
namespace form;

/// <summary>Dishes, drinks and toppings in stock, to choose one for a shop's side menu. The choice is the form's object, or null.</summary>
public partial class SubForm
{
    private const int TOPPING_TAB = 2;

    public static readonly string[] SIDE_MENU_TAB = ["食べ物", "飲み物", "ﾄｯﾋﾟﾝｸﾞ"];

    internal static readonly Screen sideMenuListScreen_ = new Screen<SubForm>(TYPE_SIDE_MENU_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.ChangeSideMenuList(), Update = form => form.ProSideMenuList(),
        Draw = (form, g) => form.DrawSideMenuList(g),
    };

    private List<SoldMaterial> sideMenus_;

    /// <summary>The tab that the list belongs to.</summary>
    private int sideMenuTab_;

    private void ChangeSideMenuList()
    {
        // For the first two tabs the tab number itself is the mainType_ looked for, so the order
        // of SIDE_MENU_TAB matters.
        IEnumerable<SoldMaterial> all = tab_ == TOPPING_TAB ? apdat_.toppingList_ : apdat_.sideMenuList_.Where(side => side.mainType_ == tab_);
        // The spread runs the query at once, so an article whose stock runs out later stays listed
        // until the next rebuild.
        sideMenus_ = [.. all.Where(material => material.find_ != 1 && material.GetNum() > 0)];
        (sideMenuTab_, select_) = (tab_, 0);
        ResetSlipCameraValue();
    }

    private bool ProSideMenuList()
    {
        formMan_.DrawAllForms();
        int count = SIDE_MENU_TAB.Length;
        // Left adds count - 1 instead of taking 1 away, so the sum can't go below zero: from tab 0
        // it gives (0 + 2) % 3 = 2, the last tab.
        tab_ = (tab_ + (IsPushKeyRepeat(Canvas.KEY_LEFT) ? count - 1 : IsPushKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0)) % count;
        // Comes before scrolling and selecting, so that select_ is not applied to the list of the
        // tab just left.
        if (tab_ != sideMenuTab_)
        {
            ChangeSideMenuList();
        }
        SlipScrollControl(sideMenus_.Count, 5, 22);
        if (IsPushSelect && sideMenus_.Count > 0)
        {
            object_ = sideMenus_[select_];
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            // Flips between 0, taste and charm, and 1, price and cost of materials.
            page_ = 1 - page_;
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }

    private void DrawSideMenuList(Graphics g)
    {
        DrawWindow(g, 230, 205, 0, WINDOW_OFFSET_Y, "サイドメニュー一覧");
        for (int i = 0; i < SIDE_MENU_TAB.Length; i++)
        {
            Lib.DrawTab(g, "", 8 + 72 * i, 22, 70, 19, i == tab_);
            // The icons are shifted by one against the tabs: 0, 1, 2 take 1, 2, 0.
            apdat_.resWindow_.DrawSeb(g, 11 + 72 * i, 24, RESWINDOW_SEB_MENU_TYPE_ICON, (i + 1) % SIDE_MENU_TAB.Length);
            TextLayout.Draw(
                g, SIDE_MENU_TAB[i], 27 + 72 * i, 24, 49, 14, i == tab_ ? AppData.COLOR_FONT_BLACK : AppData.COLOR_FONT_WHITE, 0,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            AddTouch(g, 8 + 72 * i, 22, 70, 19, Enter(Tv(GameView.VALUE_TAB, i)));
        }
        apdat_.DrawBox(g, 7, 40, 214, 138);
        // Has to return early: the explanation at the end reads sideMenus_[select_], which would
        // throw on an empty list.
        if (sideMenus_.Count == 0)
        {
            TextLayout.Draw(
                g, LT("<0>を<br>所持していません", SIDE_MENU_TAB[tab_]), 11, 44, 206, 130, AppData.COLOR_FONT_BLACK, 4,
                Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            return;
        }
        DrawColumn(g, 60, "名前", 43);
        DrawColumn(g, 118, "残", 43);
        DrawColumn(g, 150, page_ == 0 ? "味" : "価格", 43);
        DrawColumn(g, 192, page_ == 0 ? "魅力" : "材料費", 43);
        foreach (var (i, top) in DrawRows(g, 10, 59, 204, 115, 22, sideMenus_.Count, 5))
        {
            DrawSideMenuRow(g, sideMenus_[i], i, top);
        }
        TextLayout.Draw(g, sideMenus_[select_].explain_, 9, 181, 212, 16, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    private void DrawSideMenuRow(Graphics g, SoldMaterial material, int row, int top)
    {
        DrawRow(g, 10, top - 1, 204, row, 21);
        material.DrawIcon(g, 12, top);
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, material.GetName(), 37, top + 5, 70, row == select_);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, material.GetNum(), 118, top + 7, 0, Graphics.ANCHOR_CENTER);
        DrawNumber(g, 130, top, 42, 22, page_ == 0 ? material.GetFlavor() : material.GetSalePrice());
        // The cost goes in negated, so a cost of 30 is handed over as -30.
        DrawNumber(g, 172, top, 40, 22, page_ == 0 ? material.GetCharm() : -material.GetCostPrice());
    }
}
