namespace form;

/// <summary>The lists of points, of the last week and ever, with the player among all others.</summary>
internal sealed class ScoresScreen() : Screen
{
    private const int ROWS = 10, OWN = 32, PLACE = 24;

    /// <summary>The buttons below the list.</summary>
    private const int BEFORE = 0, AFTER = 1;

    private static readonly string[] times_ = ["最近1週間", "歴代"];
    private static readonly int[] periods_ = [Scores.WEEK, Scores.ALL];

    private readonly Tabs tabs_ = new();
    private readonly Choice buttons_ = new(2);
    private readonly Written<(int Place, int Of)> place_ = new(own => own.Place > 0 ? LT("<0>位/<1>位", $"{own.Place}\t{own.Of}") : "-");
    private readonly Written<long> points_ = new(WritePoints);

    private (int Place, int Of)[] places_ = [];
    private Scores.Page page_ = new(0, -1, []);
    private Row[] rows_ = [];
    private long best_;
    private bool isLoaded_;

    private (int Place, int Of) Own => places_.ElementAtOrDefault(tabs_.Current);

    /// <summary>The left key leads to the player's page and back to the first one.</summary>
    private int WayAcross => !Array.Exists(rows_, row => row.IsOwn) ? AppData.SOFT_MY : page_.Number > 0 ? AppData.SOFT_HIGH_RANK : AppData.SOFT_NONE;

    protected override void Begin() => best_ = Scores.UpdateBest();

    protected override void Update()
    {
        if (!isLoaded_)
        {
            isLoaded_ = true;
            Register();
            return;
        }
        SetKeys(WayAcross, AppData.SOFT_MODORU);
        bool turned = tabs_.Turn(times_.Length);
        buttons_.Move(2);
        if (turned || PressedSoft(AppData.SOFT_HIGH_RANK))
        {
            Turn(Scores.TOP);
        }
        else if (PressedSoft(AppData.SOFT_MY))
        {
            FindOwn();
        }
        else if (buttons_.IsPressed)
        {
            int next = buttons_.Current == BEFORE ? page_.Number - 1 : page_.Next;
            if (next >= 0)
            {
                Turn(next);
            }
        }
        else if (Back)
        {
            Close();
        }
    }

    /// <summary>The server has to know the player's points before it can place him.</summary>
    private void Register()
    {
        long best = best_;
        ((int, int)[] Places, long Best) answer = ([], 0);
        Scores.Page? page = null;
        Send(() =>
        {
            answer = best > 0 ? Scores.Register(best) : answer;
            page = Scores.GetPage(periods_[0], Scores.TOP);
        }, () =>
        {
            (places_, best_) = (answer.Places, best > 0 ? Scores.Recall(answer.Best) : 0);
            List(page!);
        }, Close);
    }

    private void FindOwn()
    {
        if (Own.Place > 0)
        {
            Turn(Scores.OWN);
        }
        else
        {
            Say("0Pは登録できません。");
        }
    }

    private void Turn(int number)
    {
        // The list stays in sight until the next one comes.
        Form.ForceDraw();
        int period = periods_[tabs_.Current];
        Scores.Page? page = null;
        Send(() => page = Scores.GetPage(period, number), () => List(page!));
    }

    private void Send(Action ask, Action then, Action? otherwise = null) =>
        Show(new HttpForm(ask), answer => (answer.result_ == HttpForm.SUCCESS ? then : otherwise)?.Invoke());

    private void List(Scores.Page page)
    {
        string name = Stranger.Name(FriendData.GetInstance().GetFriendName());
        page_ = page;
        rows_ = [.. page.Lines.Take(ROWS).Select(line => new Row(
            line.Place, JString.ValueOf(line.Place), Neighbour.Own(line.Name), WritePoints(line.Points), line.Place == Own.Place && line.Name == name))];
    }

    private static string WritePoints(long points) => LT("<0>P", MyFormBase.Comma(points));

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "Netランキング");
        page.Top(Area.TAB, out page).Tabs(tabs_, 0, times_);
        page = page.Inset(0, 5, 0, 0);
        var own = page.Top(OWN, out page).Plate(Palette.Amber[1], Palette.Amber[4]).Inset(8, 2, 8, 2);
        own.Top(14, out own).Text("最高プレイポイント", letters: Letters.Bold).Text(points_.Of(best_), Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        own.Text("順位", color: Palette.Sumi[1]).Text(place_.Of(Own), Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        own.Inset(Letters.Words.StringWidth(LT("順位")) + 8, 0, 0, 0).Text(times_[tabs_.Current], color: Palette.Sumi[1]);
        var keys = page.Bottom(Area.BUTTON, out page);
        keys.Column(BEFORE, 2).Item(buttons_, BEFORE).Button("上の10人", page_.Number > 0);
        keys.Column(AFTER, 2).Item(buttons_, AFTER).Button("下の10人", page_.Next > 0);
        page = page.Inset(0, 4, 0, 4).Paper();
        int height = page.Height / ROWS;
        foreach (var row in rows_)
        {
            DrawRow(page.Top(height, out page), row);
        }
    }

    private static void DrawRow(Area line, Row row)
    {
        if (row.IsOwn)
        {
            line.Inset(0, 0, 0, 1).Fill(Palette.Amber[4]);
        }
        line.Bottom(1).Fill(Palette.Cream[2]);
        int[] ramp = row.Place switch { 1 => Palette.Amber, 2 => Palette.Steel, 3 => Palette.Cedar, _ => Palette.Hinoki };
        line.Left(PLACE, out line).Inset(2, 1, 2, 2).Plate(ramp[0], ramp[3]).Centred(row.Number, letters: Letters.Bold);
        line.Inset(4, 0, 4, 1).Text(row.Name, letters: Letters.Bold).Text(row.Points, Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
    }

    /// <summary>A line as it is drawn.</summary>
    private sealed record Row(int Place, string Number, string Name, string Points, bool IsOwn);
}
