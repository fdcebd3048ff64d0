/*
 * Lists the player's shops from all maps and opens the chosen one in its own screen. Init collects
 * the rows once, ProStoreAllList moves the choice and turns the pages, and DrawStoreAllList draws
 * the rows in view. page_ selects both the captions from storeColumns_ and the branch in
 * DrawStoreRow, so the two have to agree.
 */
namespace form;

/// <summary>All shops of the chain, with one of three sets of figures.</summary>
public partial class SubForm
{
    private const int STORES_FAME = 0, STORES_SALES = 1, STORES_SIZE = 2, STORES_PAGES = 3;

    private const int STORE_STEP = 22, STORES_IN_VIEW = 5;

    /// <summary>
    /// Indexed by page_. The sales page has no left caption, because its single figure takes the
    /// width of both columns.
    /// </summary>
    private static readonly (string Left, string Right)[] storeColumns_ = [("人気", "ｶﾘｽﾏ"), ("", "今月の売上"), ("店員", "ﾒﾆｭｰ")];

    internal static readonly Screen storeListScreen_ = new Screen<SubForm>(TYPE_STORE_ALL_LIST)
    {
        LeftKey = AppData.SOFT_KIRIKAE, Init = form => form.stores_ = ListStores(), Update = form => form.ProStoreAllList(),
        Draw = (form, g) => form.DrawStoreAllList(g),
    };

    /// <summary>
    /// The staff and menu texts are made when the list is built, while names, fame and sales are
    /// read from the store at each drawing.
    /// </summary>
    private StoreRow[] stores_;

    private sealed record StoreRow(StoreInfo Store, string Staff, string Menu);

    private static StoreRow[] ListStores() =>
    [
        .. apdat_.player_.GetShopMaps().SelectMany(map => map.stores_).Where(store => store.IsPlayerStore()).Select(store => new StoreRow(
            store, $"{store.clerk_.Size()}/{store.GetBaseModelData().clerkNum_}", $"{store.menu_.Size()}/{store.GetBaseModelData().menuNum_}")),
    ];

    private bool ProStoreAllList()
    {
        formMan_.DrawAllForms();
        SlipScrollControl(stores_.Length, STORES_IN_VIEW, STORE_STEP);
        if (IsPushSelect)
        {
            Push(CreateStoreEdit(stores_[select_].Store));
        }
        else if (IsPushSoftLabel(AppData.SOFT_KIRIKAE))
        {
            // Goes round from fame to sales to size and back to fame.
            page_ = (page_ + 1) % STORES_PAGES;
        }
        return !IsPushBack || Pop();
    }

    private void DrawStoreAllList(Graphics g)
    {
        DrawWindow(g, 228, 183, 0, WINDOW_OFFSET_Y, "店舗一覧");
        apdat_.DrawBox(g, 9, 38, 210, 121);
        g.DrawString2("名前", 32, 23, 0, AppData.COLOR_FONT_BLACK);
        DrawMiddle(g, storeColumns_[page_].Left, 138, 22, 36, 15, AppData.COLOR_FONT_BLACK);
        // Both layouts end at the same right edge, 214: 132 + 82 for sales and 177 + 37 for the
        // others.
        DrawMiddle(g, storeColumns_[page_].Right, page_ == STORES_SALES ? 132 : 177, 22, page_ == STORES_SALES ? 82 : 37, 15, AppData.COLOR_FONT_BLACK);
        foreach (var (row, top) in DrawRows(g, 12, 43, 202, STORES_IN_VIEW * STORE_STEP, STORE_STEP, stores_.Length, STORES_IN_VIEW))
        {
            // One pixel less than the step leaves a gap between rows.
            DrawRow(g, 12, top, 202, row, STORE_STEP - 1);
            DrawStoreRow(g, stores_[row], top, row == select_);
        }
        DrawMiddle(g, "タッチで詳細", 9, 161, 210, 15, AppData.COLOR_FONT_BLACK);
    }

    private void DrawStoreRow(Graphics g, StoreRow row, int top, bool focus)
    {
        var store = row.Store;
        apdat_.player_.DrawStoreIcon(g, store, 14, top + 1);
        g.SetColor(AppData.COLOR_FONT_BLACK);
        // The focus is passed on so that the chosen row can be treated differently from the rest.
        DrawScrollString(g, store.name_, 38, top + 5, 96, focus);
        switch (page_)
        {
            case STORES_FAME:
                DrawNumber(g, 132, top, 42, STORE_STEP, store.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR));
                DrawNumber(g, 172, top, 42, STORE_STEP, store.GetStoreParam(StoreInfo.STORE_PARAM_CHARISMA));
                break;
            case STORES_SALES:
                // Uses the room of both fame columns, from 132 to 214.
                DrawNumber(g, 132, top, 82, STORE_STEP, store.monthlyIncome_);
                break;
            case STORES_SIZE:
                g.DrawString(row.Staff, 172, top + 5, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
                g.DrawString(row.Menu, 212, top + 5, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
                break;
        }
    }
}
