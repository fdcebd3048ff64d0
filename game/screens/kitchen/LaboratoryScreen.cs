namespace form;

/// <summary>
/// The office of the ramen doctor, who analyses bowls: those of a shop, or without one, those in stock. They are used up; but he also
/// tells about them, or takes the toppings off.
/// </summary>
internal sealed class LaboratoryScreen(StoreInfo? shop = null) : Screen(SubForm.TYPE_RAMEN_ANALYSIS_2)
{
    /// <summary>What can be done with a bowl; before these come the three kinds of <see cref="AnalysisScreen"/>.</summary>
    private const int DETAIL = 3, UNDRESS = 4;

    private const int DOCTOR = 44, COMMAND_ROWS = 3, GAP = 3;

    private readonly Choice rows_ = new(), commands_ = new(2) { IsQuiet = true };
    private readonly List<Row> listed_ = [];
    private string[] captions_ = [];

    /// <summary>A bowl with how often it was sold, and what the doctor expects of each analysis.</summary>
    private sealed record Row(RamenRecipe Bowl, string Sold, string[] Forecasts);

    private Vector<RamenRecipe> Bowls => shop?.menu_ ?? Hub.player_.ramenRecipe_;

    private RamenRecipe Chosen => listed_[rows_.Current].Bowl;

    protected override void Begin()
    {
        Hub.player_.EventFlagOn(Player.FLAG_FIND_ANALYSIS);
        captions_ = [Hub.player_.GetPointName(0), "経験を積む", "おみくじ", "詳細", "トッピングをはずす"];
        Focus = rows_;
        List();
    }

    private void List()
    {
        listed_.Clear();
        listed_.AddRange(Bowls.Select(bowl => new Row(bowl, bowl.buyCount_ == 1 ? LT("1杯") : LT("<0>杯", Area.Figure(bowl.buyCount_)), [Foretell(bowl, true), Foretell(bowl, false), "なんのアイテムになるか<br>お楽しみじゃ"])));
        rows_.Count = listed_.Count;
        rows_.Current = Math.Clamp(rows_.Current, 0, Math.Max(listed_.Count - 1, 0));
    }

    private static string Foretell(RamenRecipe bowl, bool isPoint)
    {
        string gain = isPoint ? Hub.player_.GetPointName(0) : LT("経験");
        if (isPoint && bowl.GetAnalysPoint(true) > AnalysisScreen.RoomForPoints)
        {
            return AnalysisScreen.RoomForPoints is > 0 and var room ? LT("<0>は<br>あと<1>しか入らんぞ", $"{gain}\t{room}") : LT("<0>は<br>もう入らんぞ", gain);
        }
        return bowl.GetAnalysPointEvaluation(isPoint) switch
        {
            3 => "すごいことになりそうじゃ!!",
            2 => LT("<0>が<br>たくさんとれそうじゃ！", gain),
            1 => LT("<0>が<br>わずかにとれそうじゃ", gain),
            _ => "失敗しそうじゃ…",
        };
    }

    protected override void Update()
    {
        if (listed_.Count == 0)
        {
            Close();
            Hub.eventList_[FixEvent.EV_NO_USE_RAMEN].ExeEvent();
            return;
        }
        rows_.Move(listed_.Count);
        commands_.Move(captions_.Length);
        if (commands_.IsPressed)
        {
            Do(commands_.Current);
        }
        else if (rows_.IsPressed)
        {
            // Now he is told what to do with it.
            Focus = commands_;
        }
        else if (Back)
        {
            // Whoever points doesn't see what the keys would move.
            if (commands_.HasFocus && !Form.canvas_.IsPointing())
            {
                Focus = rows_;
            }
            else
            {
                Close();
            }
        }
    }

    private void Do(int command)
    {
        switch (command)
        {
            case DETAIL:
                Show(new BowlPageScreen([new RamenEntry(Chosen)], isSold: true), _ => List());
                break;
            case UNDRESS when Chosen.topping_.IsEmpty():
                Say("トッピングは<br>のっていません");
                break;
            case UNDRESS:
                Ask(LT("<0>の<br>トッピングを全て外しますか", Chosen.name_), () => Undress(Chosen));
                break;
            default:
                AskForAnalysis(command);
                break;
        }
    }

    private void Undress(RamenRecipe bowl)
    {
        for (int i = bowl.topping_.Size() - 1; i >= 0; i--)
        {
            bowl.RemoveTopping(i, true);
        }
        List();
        Say(LT("<0>の<br>トッピングを全て外しました", bowl.name_));
    }

    private void AskForAnalysis(int yield)
    {
        if (yield == AnalysisScreen.POINTS && AnalysisScreen.RoomForPoints < 1)
        {
            // The bowl would be lost for nothing.
            Say(LT("<0>は<br>もう入らんぞ", captions_[yield]));
        }
        else if (Chosen.parent_?.menu_.Size() == 1)
        {
            Show(SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "おっと、このラーメンを解析してしまうとお店のメニューがなくなってしまうぞ。", ""));
        }
        else if (Chosen.topping_.Any(topping => topping.GetMaterial().stockFlag_ != 0))
        {
            Ask(
                LT("<0>は<br>なくなります。", Chosen.name_) + GetGain(yield) + "<br>" + LT("お店で<co=a92c40>購入できないトッピング</co>が<br>含まれていますが<br>解析しますか"),
                () => Analyse(yield), focus: 1);
        }
        else
        {
            Ask(LT("<0>は<br>なくなります。", Chosen.name_) + GetGain(yield) + "<br>" + LT("解析しますか"), () => Analyse(yield), focus: 1);
        }
    }

    /// <summary>What the bowl is given for, in a line of its own: "Soul points +16–24". The lots are a surprise.</summary>
    private string GetGain(int yield)
    {
        if (yield == AnalysisScreen.ITEMS)
        {
            return "";
        }
        bool isPoint = yield == AnalysisScreen.POINTS;
        var (least, most) = AnalysisScreen.GetGain(Chosen, isPoint);
        return $"<br>{LT(isPoint ? captions_[yield] : "経験値")} {Area.Gain(least)}" + (most > least ? $"–{Area.Figure(most)}" : "");
    }

    private void Analyse(int yield) => Show(new AnalysisScreen(Bowls, Bowls.IndexOf(Chosen), yield), _ =>
    {
        Focus = rows_;
        List();
    });

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "解析所");
        DrawDoctor(page.Top(DOCTOR, out page));
        DrawCommands(page.Bottom(COMMAND_ROWS * (Area.BUTTON + GAP), out page).Inset(0, GAP, 0, 0));
        foreach (var row in page.Paper().Rows(rows_, BowlRow.HEIGHT))
        {
            DrawBowl(row.Ground(), listed_[row.Index]);
        }
    }

    private void DrawDoctor(Area place)
    {
        if (Speaker.HasComeForward(Talk.TYPE_DOCTOR))
        {
            return;
        }
        Hub.resWindow_.DrawSeb(place.G, place.X + 18, place.Y + DOCTOR - 4, RESWINDOW_SEB_DR_RAMEN_WAIT);
        var words = place.Inset(42, 3, 0, 9).Balloon();
        bool foretells = (commands_.HasFocus || commands_.IsHovered) && commands_.Shown < DETAIL && rows_.Current < listed_.Count;
        words.CentredLines(foretells ? listed_[rows_.Current].Forecasts[commands_.Shown] : "どのラーメンを解析しますか", space: 2);
    }

    /// <summary>On some days one of the analyses brings more: it has a star.</summary>
    private void DrawCommands(Area place)
    {
        for (int i = 0; i < captions_.Length; i++)
        {
            var cell = (i == UNDRESS ? place.Bottom(Area.BUTTON) : place.Cell(i, 2, COMMAND_ROWS, GAP)).Item(commands_, i);
            cell.Button(captions_[i]);
            if (i > 0 && i < DETAIL && Hub.player_.checkWeeklyBonus(i == AnalysisScreen.EXPERIENCE ? WeeklyBonus.TYPE_ANALYSIS_EXP_ADD : WeeklyBonus.TYPE_OMIKUJI_ADD))
            {
                cell.Right(18).Icon(Icon.Star);
            }
        }
    }

    /// <summary>A bowl with its taste and charm, how often it was sold, and how far it is known.</summary>
    private static void DrawBowl(Area line, Row row)
    {
        var bowl = row.Bowl;
        var below = BowlRow.Draw(line.Inset(-3, 0, 0, 0), bowl, null, "");
        BowlRow.DrawFigures(below.Top(BowlRow.LINE, out below), ("味", bowl.GetTaste(true)), ("魅力", bowl.GetCharm(true)));
        below.Top(BowlRow.LINE).Text("総売上", color: Palette.Sumi[2]).Text(row.Sold, Graphics.ANCHOR_RIGHT, letters: Letters.Bold);
        if (bowl.IsAnalysis())
        {
            Hub.DrawMiniCasket(line.G, line.X - 2, line.Y + line.Height - 15, bowl.GetAnalysisLv() - 1);
        }
    }
}
