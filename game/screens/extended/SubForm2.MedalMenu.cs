/*
 * Runs the medal shop, whose rows depend on what the player has. Opening it filters wairoMenu_
 * into wairoRows_, and from then on select_, the keys and the drawing go by positions in
 * wairoRows_. The type of a row, not its position, decides what selecting it does. Stamina is
 * bought on the spot, while the other rows open screens of their own.
 */
namespace form;

/// <summary>What medals are good for, offered by a kid who knows his price.</summary>
public partial class SubForm2
{
    /// <summary>
    /// These numbers name a row in the switch and in mode_, and do not give its place:
    /// WAIRO_TYPE_BANK is 7 but is listed before WAIRO_TYPE_LOG, which is 6.
    /// </summary>
    private const int WAIRO_TYPE_ITEM = 0, WAIRO_TYPE_STAMINA = 1, WAIRO_TYPE_RECIPE = 4, WAIRO_TYPE_CLERK = 5, WAIRO_TYPE_LOG = 6, WAIRO_TYPE_BANK = 7;

    private const int WAIRO_WIDTH = 206, WAIRO_TOP = 29, WAIRO_STEP = 33, KEEPER_HEIGHT = 40;

    private const int STAMINA_PRICE = 3, STAMINA_SALE_PRICE = 1;

    /// <summary>
    /// Rows appear in this order. IsListed is asked only when the shop opens. Three rows are listed
    /// in every case, so the shop is never empty and the wrap in ProWairoShop never divides by
    /// zero.
    /// </summary>
    private static readonly (string Label, int Type, int Icon, Func<bool> IsListed)[] wairoMenu_ =
    [
        ("オススメショップ", WAIRO_TYPE_ITEM, 3, () => true),
        ("スタミナ回復", WAIRO_TYPE_STAMINA, 1, () => true),
        ("過去のレシピ購入", WAIRO_TYPE_RECIPE, 4, () => !apdat_.player_.takeMenu_.IsEmpty()),
        ("過去の店員雇用", WAIRO_TYPE_CLERK, 5, () => !apdat_.player_.takeClerk_.IsEmpty() && Screen.Of(TYPE_CLERK_LIST) != null),
        ("あふれたメダル", WAIRO_TYPE_BANK, 2, () => apdat_.player_.medalBank_.Get() > 0),
        ("メダルの増減状況", WAIRO_TYPE_LOG, 0, () => true),
    ];

    internal static readonly Screen wairoShopScreen_ = new Screen<SubForm2>(TYPE_WAIRO_SHOP)
    {
        Init = form => form.InitWairoShop(), Update = form => form.ProWairoShop(), Draw = (form, g) => form.DrawWairoShop(g),
    };

    private (string Label, int Type, int Icon, Func<bool>)[] wairoRows_;

    /// <param name="mode">The type of the row to begin with; -1 for the first.</param>
    public static SubForm2 CreateWairoShop(int mode) => new(TYPE_WAIRO_SHOP) { mode_ = mode };

    private static bool IsStaminaSale => apdat_.player_.checkWeeklyBonus(WeeklyBonus.TYPE_STAMINA_SALE);

    /// <summary>
    /// Worked out at each use, so the price shown, the price tested and the price paid follow the
    /// same rule.
    /// </summary>
    private static int StaminaPrice => IsStaminaSale ? STAMINA_SALE_PRICE : STAMINA_PRICE;

    private void InitWairoShop()
    {
        NewsBannerActive();
        wairoRows_ = [.. wairoMenu_.Where(row => row.IsListed())];
        // FindIndex gives -1 when no row has the wanted type, either because mode_ is -1 or
        // because that row is not listed now. Max turns this into the first row.
        select_ = Math.Max(Array.FindIndex(wairoRows_, row => row.Type == mode_), 0);
    }

    private bool ProWairoShop()
    {
        formMan_.DrawAllForms();
        NewsBannerRun();
        int rows = wairoRows_.Length;
        // Up adds rows - 1 in place of -1: with 4 rows, up from row 0 gives (0 + 3) % 4 = 3. Down
        // wins over up.
        select_ = (select_ + (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : IsPushKeyRepeat(Canvas.KEY_UP) ? rows - 1 : 0)) % rows;
        if (IsPushBack)
        {
            return Pop();
        }
        // Without the select key the result is true and the switch is not reached. The arms with a
        // condition must stay before the plain ones of the same type, as the first match wins;
        // they catch a list that has been emptied since the rows were built.
        return !IsPushSelect || wairoRows_[select_].Type switch
        {
            WAIRO_TYPE_ITEM => Push(new BillingForm(BillingForm.TYPE_EX_SHOP)),
            WAIRO_TYPE_STAMINA => BuyStamina(),
            WAIRO_TYPE_RECIPE when apdat_.player_.takeMenu_.IsEmpty() => Push("過去のレシピがありません"),
            WAIRO_TYPE_RECIPE => Push(new SubForm2(TYPE_TAKE_BUY_RAMEN)),
            WAIRO_TYPE_CLERK when apdat_.player_.takeClerk_.IsEmpty() => Push("過去の店員がいません"),
            WAIRO_TYPE_CLERK => Push(CreateBuyTakeClerk()),
            WAIRO_TYPE_BANK => Push(new SubForm(TYPE_MEDAL_BANK)),
            _ => Push(new SubForm2(TYPE_MEDAL_HISTORY_2)),
        };
    }

    private bool BuyStamina()
    {
        var player = apdat_.player_;
        // Both refusals come before any change, so a refused purchase costs nothing. With 2 medals
        // the usual price of 3 is refused, but the sale price of 1 is accepted and leaves 1.
        if (player.IsStaminaMax())
        {
            return Push("スタミナは最大です");
        }
        if (player.GetMedalNum() < StaminaPrice)
        {
            return Push(LT("<0>が<br>たりません", PlayerBase.MEDAL_NAME));
        }
        player.AddMedal(PlayerBase.MEDAL_ADD_GAME, -StaminaPrice);
        // Using a negative amount gives stamina back, here as much as the maximum.
        player.UseStamina(-player.GetStaminaMax());
        ZanvoService.GetInstance().AccessCounter(0, "stamina", 1, false);
        // Saves after both the payment and the refill, so that the save holds the two together.
        apdat_.AutoSave();
        return Push(MakeEvent(EVENT_HAPPY, "スタミナが全快しました", ""));
    }

    private void DrawWairoShop(Graphics g)
    {
        // The window grows with its rows and is centred together with the keeper's panel: 4 rows
        // give 29 + 33 * 4 = 161, and 201 with the panel.
        int height = WAIRO_TOP + WAIRO_STEP * wairoRows_.Length, bottom = height + KEEPER_HEIGHT;
        g.SetOrigin((view_.GetGameWidth() - WAIRO_WIDTH) / 2, (view_.GetGameHeight() - bottom) / 2 + WINDOW_OFFSET_Y);
        Lib.FillCut(g, 0, 4, WAIRO_WIDTH, height - 4, 2, Palette.Cedar[0]);
        g.FillRect(1, 5, WAIRO_WIDTH - 2, height - 6, Palette.Cedar[2]);
        apdat_.resWindow_.DrawSeb(g, 0, 0, RESWINDOW_SEB_WAIRO_TITLE);
        DrawBold(g, "ワイロショップ", 10, 2, WAIRO_WIDTH - 20, 16, AppData.COLOR_FONT_WHITE);
        for (int i = 0; i < wairoRows_.Length; i++)
        {
            DrawWairoRow(g, i, WAIRO_TOP + WAIRO_STEP * i);
        }
        DrawWairoKeeper(g, height + 1);
    }

    private void DrawWairoRow(Graphics g, int row, int y)
    {
        var (label, type, icon, _) = wairoRows_[row];
        bool focus = row == select_, priced = type == WAIRO_TYPE_STAMINA;
        AddTouch(g, 8, y, 189, 27, Drug_sel(Tv(GameView.VALUE_SELECT, row), 1));
        apdat_.resWindow_.DrawSeb(g, 8, y, RESWINDOW_SEB_WAIRO_ROW, focus ? 1 : 0);
        apdat_.resWindow_.DrawSeb(g, 14, y - 1, RESWINDOW_SEB_WAIRO_ICON, icon);
        // The stamina label gets less room, because the medal icon and price stand to its right.
        DrawBold(g, label, 40, y + 2, priced ? 116 : 150, 21, AppData.COLOR_FONT_BLACK);
        DrawFinger(g, 197, y + 13, focus);
        if (priced)
        {
            apdat_.player_.DrawMedalIcon(g, 159, y + 5);
            DrawCost(g, StaminaPrice, apdat_.player_.GetMedalNum(), 177, y + 9, Graphics.ANCHOR_LEFT);
            if (IsStaminaSale)
            {
                apdat_.resCom_.DrawSeb(g, 170, y - 7, RESCOM_SEB_BONUS_WEEKLY);
            }
        }
    }

    private static void DrawWairoKeeper(Graphics g, int y)
    {
        Lib.FillCut(g, 0, y, WAIRO_WIDTH, KEEPER_HEIGHT, 2, Palette.Cedar[0]);
        g.FillRect(1, y + 1, WAIRO_WIDTH - 2, KEEPER_HEIGHT - 2, Palette.Leaf[4]);
        // The kid is placed at y + 46, below a panel only 40 high, so the picture is cut to the
        // inside of the panel. The clip must be popped before the text, or it would go on limiting
        // what is drawn later.
        g.ClipRect(2, y + 2, WAIRO_WIDTH - 4, KEEPER_HEIGHT - 4, true);
        apdat_.resWindow_.DrawSeb(g, 180, y + 46, RESWINDOW_SEB_TALK_WAIRO);
        g.PopClip();
        DrawMiddle(g, "ﾌﾌﾌ<br>どれにします", 8, y + 2, 130, KEEPER_HEIGHT - 4, AppData.COLOR_FONT_BLACK, 3);
    }
}
