namespace form;

/// <summary>
/// The account book: at the end of a month it settles the shops' accounts, and whenever the player looks it lists the running month. Then the
/// main screen shows it as a part of itself and asks for <see cref="Picked"/>.
/// </summary>
/// <param name="month">The month that has ended, from 1 on; 0 for a look at the running one.</param>
internal sealed partial class ReportScreen(int month = 0)
    : Screen(SubForm.TYPE_LOG_PAGE, month > 0 ? AppData.SOFT_SHINBUN : AppData.SOFT_NONE, month > 0 ? AppData.SOFT_KANRYOU : AppData.SOFT_MODORU)
{
    private const int ROW = 33, CURVE = 64, MONTHS = 12, CHART = 92, SUM = 104, FUNDS = 80, SEAL = 40, FIGURE = 48, PROFIT = 58;

    /// <summary>As long as there are one or two shops, the year leaves room for a picture beside it.</summary>
    private const int HIGH = 164, PICTURE = 206;

    private static readonly (string Name, int Color)[] legend_ = [("売上", Palette.Teal[2]), ("維持費", Palette.Amber[2]), ("お客", Palette.Indigo[1])];

    private static readonly string[] seals_ = ["降参", "撤退"];

    private readonly Tabs tabs_ = new();
    private readonly Choice rows_ = new() { OnlyChooses = month > 0 };

    /// <summary>What a month's bars mean, for the mouse.</summary>
    private readonly Written<(int Month, long Sales, long Cost, int Count)> shopTip_ = new(bar => Tell("<0>：売上 <1>G、維持費 <2>G、お客 <3>人", bar)),
        dishTip_ = new(bar => Tell("<0>：売上 <1>G、<3>杯", bar));

    private List<ReportRow> report_ = [];

    /// <summary>The player reads of one that he has chosen, though the town sells on and others overtake it. Whoever only looks sees the best.</summary>
    private bool hasChosen_;

    /// <summary>The year has a picture beside it.</summary>
    private bool hasPicture_;

    /// <summary>The hour whose order the rows keep. In a full town some overtake others all the time, and nobody could press the one that he has read.</summary>
    private int sortedAt_ = -1;

    private string title_ = "";

    /// <summary>How much of the head shop's upkeep is for what was built.</summary>
    private long buildings_;

    protected override Choice Selected => rows_;

    internal override bool IsScene => IsMonthEnd && IsWide;

    internal override int MainKey => IsMonthEnd && !(GameView.ShowsKeys && stories_.HasFocus) ? 1 : -1;

    /// <summary>The row that the player has picked in this frame, or null.</summary>
    public ReportRow? Picked { get; private set; }

    /// <summary>Something else was open, as at a month's end, and shops may have come or gone.</summary>
    public bool IsOld { get; set; }

    private bool IsMonthEnd => month > 0;

    private bool ListsDishes => !IsMonthEnd && tabs_.Current == 0;

    private int Now => (IsMonthEnd ? month : Hub.Month) - 1;

    protected override void Begin()
    {
        title_ = IsMonthEnd ? LT("<0>の決算", MyFormBase.MonthName(month)) : LT("売上");
        if (IsMonthEnd && Hub.player_.SettleMonth(month) is > 0 and var upkeep)
        {
            // Hours later it would look like another payment.
            Hub.Answer(LT("<po=m><co=ff1919>維持費</co>が<0>G引かれました", MyFormBase.Comma(upkeep)));
        }
        List();
        Focus = rows_;
        if (IsMonthEnd)
        {
            buildings_ = Hub.player_.SumBuildingUpkeep();
            Form.ForceDraw();
            BeginCount();
        }
    }

    protected override void End() => EndCount();

    protected override void Update()
    {
        if (!IsMonthEnd && tabs_.Turn(2))
        {
            List();
        }
        hasChosen_ |= rows_.Current > 0;
        var chosen = report_.ElementAtOrDefault(rows_.Current);
        if (IsOld || sortedAt_ != Hub.GetHour())
        {
            report_ = IsOld ? ReportRow.List(ListsDishes) : report_;
            ReportRow.Sort(report_);
            (IsOld, sortedAt_) = (false, Hub.GetHour());
        }
        if (hasChosen_)
        {
            rows_.Carry(report_.IndexOf(chosen!));
        }
        rows_.Move(report_.Count);
        Picked = !IsMonthEnd && Enter && report_.Count > 0 ? report_[rows_.Current] : null;
        if (IsMonthEnd && Count())
        {
            BeginMonth();
            Close();
        }
    }

    private void List()
    {
        report_ = ReportRow.List(ListsDishes);
        ReportRow.Sort(report_);
        rows_.Reset();
        hasChosen_ = false;
        rows_.Count = report_.Count;
        // A rival may have earned the most, and his account isn't the player's.
        rows_.Current = IsMonthEnd ? Math.Max(report_.FindIndex(row => row.Store.IsPlayerStore()), 0) : 0;
    }

    /// <summary>Files the month away. Shops whose money is gone close, and rivals who have earned enough leave.</summary>
    private void BeginMonth()
    {
        var player = Hub.player_;
        foreach (ShopMap map in player.GetShopMaps())
        {
            foreach (StoreInfo shop in map.stores_)
            {
                Player.BeginFigures(shop, month);
                if (shop.enemyInfo_ is { } rival)
                {
                    bool broke = shop.escapeMoney_ < 1;
                    if (broke || rival.satisfactionMoney_ >= rival.GetModel().GetSatisfactionMoneyMax())
                    {
                        player.defeatRival_++;
                        Show(broke ? new RivalDefeatScreen(shop) : new ShopLeavesScreen(shop));
                    }
                }
                else if (player.MapIndexOf(map) == Player.MAP_MODE_MUSEUM && shop.escapeMoney_ < 1)
                {
                    Show(new ShopLeavesScreen(shop));
                }
            }
        }
    }

    /// <summary>As a part of the main screen the report takes all touches itself.</summary>
    internal override bool DoTouch(TouchEvent e)
    {
        if (!base.DoTouch(e))
        {
            return false;
        }
        if (!IsMonthEnd && e.type is TouchEvent.TYPE_DOWN or TouchEvent.TYPE_CLICK)
        {
            Form.SetTouchValue(e.component.value & ~0xFFFF, e.component.value & 0xFFFF);
            if (e.type == TouchEvent.TYPE_CLICK && e.component.id == GameView.ID_DRUG_CLICK)
            {
                Canvas.GetInstance().KeyClick(Canvas.KEY_SELECT);
            }
            return false;
        }
        return true;
    }

    protected override void Draw(Graphics g)
    {
        if (IsMonthEnd)
        {
            DrawMonthEnd(g);
            return;
        }
        var page = Window(g, title_);
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, "メニュー", "店舗");
        DrawPage(page, false);
    }

    /// <param name="isBook">There is room for the shops' year, sales and costs.</param>
    private void DrawPage(Area page, bool isBook)
    {
        if (isBook)
        {
            DrawHeads(page.Top(12, out page).Inset(0, 0, 8, 0));
        }
        // What a short list leaves free makes the year higher.
        var year = page.Bottom(Math.Max(CHART, isBook || IsMonthEnd && !IsWide ? page.Height - report_.Count * ROW - 8 : 0), out page);
        foreach (var row in page.Inset(0, 0, 0, 4).Paper().Rows(rows_, ROW))
        {
            DrawRow(row.Ground(), report_[row.Index], isBook);
        }
        if (report_.Count == 0)
        {
            page.CentredLines("まだ何も売っていません", Palette.Sumi[2]);
            return;
        }
        var chosen = report_[Math.Min(rows_.Current, report_.Count - 1)];
        if (isBook)
        {
            hasPicture_ = year.Height > HIGH;
            var sum = year.Left(hasPicture_ ? PICTURE : SUM, out year);
            DrawSum(sum.Top(FUNDS, out var below), chosen);
            if (hasPicture_)
            {
                below.Corner();
            }
            year = year.Inset(8, 0, 0, 0);
        }
        if (!chosen.IsDish)
        {
            DrawLegend(year.Top(11, out year));
        }
        DrawYear(year, chosen);
    }

    private static void DrawHeads(Area line)
    {
        line.Right(PROFIT, out line).Text("利益", Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        line.Right(FIGURE, out line).Text("維持費", Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        line.Right(FIGURE, out line).Text("売上", Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
        line.Right(CURVE).Text("12ヶ月", Graphics.ANCHOR_CENTER, Palette.Sumi[2], Letters.Small);
    }

    private void DrawRow(Area line, ReportRow row, bool isBook)
    {
        var (sales, cost, count) = row.Of(ReportRow.NOW);
        line.Left(14, out line).Text(Area.Figure(line.Index + 1), Graphics.ANCHOR_CENTER, Palette.Sumi[1], Letters.Figures);
        DrawMark(line.Left(26, out line), row);
        line = line.Inset(3, 0, 0, 0);
        int? ink = row.Store.IsEnemyStore() ? Palette.Shu[1] : null;
        if (!IsCounted(line.Index))
        {
            line.Top(16).Text(row.Name, color: ink, letters: Letters.Bold);
            return;
        }
        if (!row.IsDish)
        {
            var profit = line.Right(PROFIT, out line);
            if (!IsMonthEnd)
            {
                // The other tab lists what was sold.
                profit.Top(15, out profit).Text("利益", Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
            }
            profit.Number(sales - cost);
        }
        if (isBook)
        {
            line.Right(FIGURE, out line).Text(Area.Figure(cost), Graphics.ANCHOR_RIGHT);
            line.Right(FIGURE, out line).Text(Area.Figure(sales), Graphics.ANCHOR_RIGHT);
            DrawCurve(line.Right(CURVE, out line).Inset(2, 5, 2, 4), row);
        }
        var below = line.Bottom(15);
        if (row.IsDish)
        {
            // Its name takes the whole line.
            line.Top(16).Name(BowlRow.Fit(row.Name, line.Width), color: ink);
            below.Right(PROFIT, out below).Number(sales);
            // Dishes are ranked by what is left of their sales.
            below.Right(PROFIT, out below).Text(cost > 0 ? Area.Figure(-cost) : "", Graphics.ANCHOR_RIGHT, Palette.Shu[1]);
        }
        else
        {
            line.Top(16).Text(row.Name, color: ink, letters: Letters.Bold);
        }
        below.Left(14, out below).Icon(row.IsDish ? Icon.Bowl : Icon.Person);
        below.Text(Area.Figure(count), color: Palette.Sumi[1]);
        if (!row.IsDish && row.Map != Player.MAP_MODE_MAIN)
        {
            DrawFunds(below.Inset(34, 4, 4, 4), row.Store);
        }
    }

    /// <summary>Shops in town have to live on their own money. Without any a seal says what will happen.</summary>
    private void DrawFunds(Area place, StoreInfo store)
    {
        if (IsMonthEnd && store.escapeMoney_ < 1)
        {
            var seal = place.Inset(0, -5, 0, -4).Left(SEAL);
            seal.Plate(Palette.Shu[2], Palette.Cream[4]);
            seal.Centred(seals_[store.IsEnemyStore() ? 0 : 1], Palette.Shu[2], Letters.Bold);
            return;
        }
        int ratio = Lib.GetRatio(store.escapeMoney_, store.escapeMoneyMax_);
        place.Left(34).Gauge(ratio, ratio > 50 ? Palette.Leaf : ratio > 25 ? Palette.Amber : Palette.Shu);
    }

    private static void DrawMark(Area place, ReportRow row)
    {
        int x = place.X, y = place.Y + (place.Height - 22) / 2;
        if (row.Store.IsPlayerStore())
        {
            Hub.player_.DrawStoreIcon(place.G, row.Map, row.Place, x, y);
        }
        else
        {
            Hub.player_.DrawStoreIcon(place.G, row.Store, x, y);
        }
    }

    /// <summary>The profit of twelve months as a hill, this one at its right end.</summary>
    private void DrawCurve(Area place, ReportRow row)
    {
        long gain = 1, loss = 0;
        for (int i = 0; i < MONTHS; i++)
        {
            (gain, loss) = (Math.Max(gain, ProfitOf(row, i)), Math.Max(loss, -ProfitOf(row, i)));
        }
        // The line between gains and losses lies where both find room.
        long most = gain + loss;
        int middle = (int)Math.Clamp(place.Height * gain / most, 2, place.Height - 3), width = place.Width / MONTHS;
        for (int i = 0; i < MONTHS; i++)
        {
            long profit = ProfitOf(row, i);
            int height = (int)(profit < 0 ? profit * (place.Height - middle) / loss : profit * middle / gain);
            int[] ramp = profit < 0 ? Palette.Shu : Palette.Leaf;
            int top = Math.Min(middle - height, middle);
            place.At(i * width, top, width, Math.Max(Math.Abs(height), 1)).Fill(ramp[4]);
            place.At(i * width, middle - height, width, 1).Fill(ramp[2]);
        }
        place.At(0, middle, place.Width, 1).Fill(Palette.Cream[1]);
    }

    private long ProfitOf(ReportRow row, int column)
    {
        var (sales, cost, _) = At(row, column);
        return sales - cost;
    }

    /// <summary>How a shop in town has come to what it has left. It can't hold more than it opened with, whatever it earns.</summary>
    private void DrawSum(Area page, ReportRow row)
    {
        var shop = row.Store;
        if (row.Map == Player.MAP_MODE_MAIN)
        {
            if (shop.IsPlayerStore() && row.Profit >= 0)
            {
                DrawAccount(page, shop, row.Earnings);
                return;
            }
            page.Top(Area.FIGURE, out page).Money(shop.IsFriendStore() ? "売上" : "利益", row.Earnings);
            if (shop.IsFriendStore() || shop.IsPlayerStore())
            {
                page.Inset(3, 6, 0, 0).Lines(shop.IsFriendStore() ? "売上は、うちのもの。維持費は、フレンドもち" : "本店は、赤字の月も店を開けます", color: Palette.Sumi[2]);
            }
            return;
        }
        if (shop.IsInFirstMonth && row.Profit < 0)
        {
            page.Top(Area.FIGURE, out page).Money("利益", row.Profit);
            page.Inset(3, 6, 0, 0).Lines("はじめの月の赤字で、資金はへりません", color: Palette.Sumi[2]);
            return;
        }
        page.Top(Area.FIGURE, out page).Money("資金", shop.escapeMoneyTmp_);
        page.Top(Area.FIGURE, out page).Money("利益", row.Profit);
        page.Top(Area.FIGURE, out page).Money("運営費", -shop.oneDayMoneyMax_);
        page.Top(Area.FIGURE, out page).Money(shop.escapeMoney_ < shop.escapeMoneyMax_ ? "残り" : "満額", shop.escapeMoney_);
    }

    /// <summary>What came in, what it was spent on, and what is left.</summary>
    private void DrawAccount(Area page, StoreInfo shop, long profit)
    {
        int height = Math.Min(Area.FIGURE, page.Height / (buildings_ > 0 ? 5 : 4));
        page.Top(height, out page).Money("売上", shop.monthlyIncome_);
        page.Top(height, out page).Money("食材", buildings_ - shop.monthlyCostRamen_);
        page.Top(height, out page).Money("給料", -shop.monthlyCostClerk_);
        if (buildings_ > 0)
        {
            page.Top(height, out page).Money("建物の維持", -buildings_);
        }
        page.Top(height, out page).Money("利益", profit);
    }

    /// <summary>What the colours of the year mean.</summary>
    private static void DrawLegend(Area line)
    {
        for (int i = 0; i < legend_.Length; i++)
        {
            var (name, color) = legend_[i];
            var part = line.At(2 + 44 * i, 0, 44, line.Height);
            part.At(0, i == 2 ? 5 : 3, 6, i == 2 ? 1 : 5).Fill(color);
            part.Inset(9, 0, 0, 0).Text(name, color: Palette.Sumi[2], letters: Letters.Small);
        }
    }

    /// <summary>Sales and costs as bars, guests or bowls as a line; this month at the right end.</summary>
    private void DrawYear(Area page, ReportRow row)
    {
        long most = 1;
        int mostCount = 1;
        for (int i = 0; i < MONTHS; i++)
        {
            var (sales, cost, count) = At(row, i);
            (most, mostCount) = (Math.Max(most, Math.Max(sales, cost)), Math.Max(mostCount, count));
        }
        var months = page.Bottom(12, out page);
        int floor = page.Height - 1, width = page.Width / MONTHS, lineY = 0;
        page.At((MONTHS - 1) * width, 0, width, page.Height + 12).Fill(Palette.Amber[4]);
        for (int i = 0; i < MONTHS; i++)
        {
            var (sales, cost, count) = At(row, i);
            int high = (int)(sales * (floor - 6) / most), low = (int)(cost * (floor - 6) / most), bar = Math.Max(width / 2 - 2, 2);
            page.At(i * width + 2, floor - high, bar, high).Fill(Palette.Teal[2]);
            page.At(i * width + 2 + bar, floor - low, bar, low).Fill(Palette.Amber[2]);
            int next = floor - count * (floor - 6) / mostCount;
            page.G.SetColor(Palette.Indigo[1]);
            if (i > 0)
            {
                Lib.DrawLine(page.G, page.X + i * width - width / 2, page.Y + lineY, page.X + i * width + width / 2, page.Y + next);
            }
            lineY = next;
            var month = page.At(i * width, 0, width, page.Height + 12);
            if (month.IsAskedFor && (sales, cost, count) != default)
            {
                var tip = row.IsDish ? dishTip_ : shopTip_;
                month.Tip(tip.Of(((Now + 1 + i) % MONTHS + 1, sales, cost, count)));
            }
            months.At(i * width, 0, width, 12).Text(Area.Figure((Now + 1 + i) % MONTHS + 1), Graphics.ANCHOR_CENTER, Palette.Sumi[i == MONTHS - 1 ? 0 : 2], Letters.Small);
        }
        page.Bottom(1).Fill(Palette.Sumi[2]);
    }

    private static string Tell(string text, (int Month, long Sales, long Cost, int Count) bar) =>
        LT(text, $"{MyFormBase.MonthName(bar.Month)}\t{MyFormBase.Comma(bar.Sales)}\t{MyFormBase.Comma(bar.Cost)}\t{MyFormBase.Comma(bar.Count)}");

    /// <param name="column">Of the year: 0 eleven months ago, 11 now.</param>
    private (long Sales, long Cost, int Count) At(ReportRow row, int column) => row.Of(column == MONTHS - 1 ? ReportRow.NOW : (Now + 1 + column) % MONTHS);
}
