namespace form;

/// <summary>
/// The report of a month: at its end, when it settles the shops' accounts, or whenever the player looks. Then the main screen shows it as a
/// part of itself and asks for <see cref="Picked"/>.
/// </summary>
public partial class SubForm
{
    /// <summary>The end of a month; a look at the running one.</summary>
    public const int LOG_PAGE_MODE_JUDGE = 0, LOG_PAGE_MODE_REAL = 1;

    private const int DISH_TAB = 0, SHOP_TAB = 1;

    internal static readonly Screen reportScreen_ = new Screen<SubForm>(TYPE_LOG_PAGE)
    {
        Init = form => form.InitLogPage(), Update = form => form.ProLogPage(), Draw = (form, g) => form.DrawLogPage(g),
        Touch = (form, e) => form.TouchLogPage(e),
    };

    private List<ReportRow> report_ = [];

    /// <summary>The tab whose rows are listed.</summary>
    private int listedTab_ = -1;

    /// <summary>The row that the player has picked in this frame, or null.</summary>
    public ReportRow Picked { get; private set; }

    /// <summary>The report at the end of a month, from 1 on.</summary>
    public static SubForm CreateMonthlyJudge(int month) =>
        new(TYPE_LOG_PAGE) { tab_ = SHOP_TAB, mode_ = LOG_PAGE_MODE_JUDGE, value1_ = Math.Max(month % 13, 1) };

    public static SubForm CreateLogPage() => new(TYPE_LOG_PAGE) { mode_ = LOG_PAGE_MODE_REAL };

    private void InitLogPage()
    {
        if (mode_ == LOG_PAGE_MODE_JUDGE && apdat_.player_.SettleMonth(value1_) is > 0 and var upkeep)
        {
            apdat_.AddPopup(LT("<po=m><co=ff1919>維持費</co>が<0>G引かれました", Comma(upkeep)));
        }
        ListReport();
    }

    /// <summary>The order follows the running figures.</summary>
    private void ListReport()
    {
        if (listedTab_ != tab_)
        {
            (report_, listedTab_, select_) = (ReportRow.List(tab_ == DISH_TAB), tab_, 0);
            ResetSlipCameraValue();
        }
        ReportRow.Sort(report_);
    }

    private bool ProLogPage()
    {
        if (mode_ == LOG_PAGE_MODE_JUDGE)
        {
            formMan_.DrawAllForms();
            SlipScrollControl(report_.Count, 3, REPORT_STEP);
            if (IsPushBack || IsPushSelect)
            {
                BeginMonth();
                Pop();
            }
            return true;
        }
        if (IsPushKeyRepeat(Canvas.KEY_LEFT) || IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            tab_ = 1 - tab_;
        }
        ListReport();
        SlipScrollControl(report_.Count, 4, REPORT_STEP);
        Picked = IsPushSelect && select_ < report_.Count ? report_[select_] : null;
        return true;
    }

    /// <summary>Files the month away. Shops whose money is gone close, and rivals who have earned enough leave.</summary>
    private void BeginMonth()
    {
        var player = apdat_.player_;
        foreach (ShopMap map in player.GetShopMaps())
        {
            foreach (StoreInfo shop in map.stores_)
            {
                Player.BeginFigures(shop, value1_);
                if (shop.enemyInfo_ is { } rival)
                {
                    bool broke = shop.escapeMoney_ < 1;
                    if (broke || rival.satisfactionMoney_ >= rival.GetModel().GetSatisfactionMoneyMax())
                    {
                        player.defeatRival_++;
                        Push(broke ? CreateDefeatRivalStore(shop, false, -1) : CreateRivalEscape(shop));
                    }
                }
                else if (player.MapIndexOf(map) == Player.MAP_MODE_MUSEUM && shop.escapeMoney_ < 1)
                {
                    Push(CreatePlayerEscape(shop));
                }
            }
        }
    }

    /// <summary>As a part of the main screen the report takes all touches itself.</summary>
    private bool TouchLogPage(TouchEvent e)
    {
        var touched = e.component;
        if (mode_ == LOG_PAGE_MODE_JUDGE || touched.id == GameView.ID_CAMERA)
        {
            return true;
        }
        if (e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CLICK)
        {
            SetTouchValue(touched.value & ~0xFFFF, touched.value & 0xFFFF);
            if (e.type == TouchEvent.TYPE_CLICK && touched.id == GameView.ID_DRUG_CLICK)
            {
                canvas_.KeyClick(Canvas.KEY_SELECT);
            }
        }
        return false;
    }
}
