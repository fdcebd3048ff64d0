namespace form;

/// <summary>The same shops on one street, the best first, and the player's own among them.</summary>
internal sealed partial class FriendsScreen
{
    private const int EVERYBODY = 0, HOME = 1, POINTS = 2, RANKING_KEYS = 3;

    private readonly Written<int> place_ = new(place => LT("<0>位", place));

    /// <summary>Null until the server has told.</summary>
    private Visits.Ranked[]? all_;
    private Visits.Ranked[] ranked_ = [];
    private bool onlyHome_;

    private Visits.Ranked? Own => Array.Find(ranked_, one => one.IsPlayer);

    private void LoadRanking()
    {
        Visits.Ranked[] all = [];
        var shop = Visits.DescribeMyShop();
        Send(() => all = Visits.GetRanking(shop), () =>
        {
            all_ = all;
            SortRanking();
        });
    }

    private void TurnRanking(int button)
    {
        if (button == POINTS)
        {
            Show(new ScoresScreen());
            return;
        }
        onlyHome_ = button == HOME;
        SortRanking();
    }

    /// <summary>Among those of the same region everybody moves up.</summary>
    private void SortRanking()
    {
        var all = all_ ?? [];
        ranked_ = onlyHome_ ? [.. all.Where(one => Hub.prefectureList_[one.Info.prefecture_].GetRegion() == Player.GetRegion()).Select((one, i) => one with { Place = i + 1 })] : all;
        // Others know the player by what he has entered for events; he himself knows better.
        Neighbours = [.. ranked_.Select(one => one.IsPlayer ? new(one.Info, null, Now) { Favourite = Player.GetAllRecipe().MaxBy(bowl => bowl.GetWorth()), Crockery = null } : new Neighbour(one.Info, null, Now))];
        places_.Reset();
        places_.Count = Neighbours.Length;
        places_.Current = Math.Max(Array.FindIndex(ranked_, one => one.IsPlayer), 0);
    }

    protected override void DrawPlace(Area place)
    {
        if (tabs_.Current != RANKING)
        {
            base.DrawPlace(place);
            return;
        }
        var (who, ranked) = (Neighbours[place.Index], ranked_[place.Index]);
        Pictures.DrawRanked(place, who, place_.Of(ranked.Place), ranked.Place, ranked.IsPlayer, Form.loopCounter_);
    }

    private void DrawRankingPage(Area page)
    {
        var keys = page.Top(Area.BUTTON, out page);
        buttons_.Columns = RANKING_KEYS;
        for (int i = 0; i < RANKING_KEYS; i++)
        {
            var key = keys.Column(i, RANKING_KEYS).Item(buttons_, i);
            string caption = i switch { EVERYBODY => "みんな", HOME => Player.GetRegion().name_, _ => "今週と歴代" };
            key.Tag().Centred(caption, i != POINTS && onlyHome_ == (i == HOME) ? Palette.Shu[1] : null, Letters.Bold);
            key.Touch();
        }
        page.Top(4, out page);
        if (ranked_.Length == 0)
        {
            page.CentredLines(all_ == null ? "" : "まだだれも<br>ならんでいません。", Palette.Sumi[1]);
            return;
        }
        var own = page.Bottom(IsWide ? 30 : 20, out page).Plate(Palette.Amber[1], Palette.Amber[4]).Inset(8, 0, 8, 0);
        own.Text("あなたの店", letters: Letters.Bold).Text(Own is { } self ? place_.Of(self.Place) : "-", Graphics.ANCHOR_RIGHT, letters: Letters.Figures);
        var shown = Math.Min(places_.Shown, ranked_.Length - 1);
        DrawFact(page.Bottom(Area.FIGURE + 4, out page).Inset(0, 0, 0, 4), "点数", Area.Figure(ranked_[shown].Score));
        DrawWho(page.Inset(0, 0, 0, 4), Neighbours[shown], speaks: false);
    }
}
