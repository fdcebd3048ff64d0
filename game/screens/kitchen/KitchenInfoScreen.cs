namespace form;

/// <summary>What helps in the kitchen: what was made before, good advice, and whom one cooks for: the guests of each place, and the judges of rallies.</summary>
internal sealed class KitchenInfoScreen(bool isSoup) : Screen
{
    private readonly Choice rows_ = new();
    private readonly List<(string Name, Icon Icon, Func<Screen> Make)> topics_ = [];

    protected override void Begin()
    {
        topics_.Add(("作成履歴", Icon.Book, () => isSoup ? new SoupsScreen(true) : new NoodlesListScreen(true)));
        topics_.Add((isSoup ? "スープ作りの極意" : "製麺の極意", Icon.Scroll, () => new PapersScreen(isSoup ? 1 : 0)));
        foreach (var place in Hub.player_.GetRegion().GetEnablePrefecture().Where(place => place.find_ != 1))
        {
            topics_.Add((LT("<0>のお客さん", LT(place.name_)), Icon.People, () => new RegionScreen(place, true)));
        }
        if (Hub.player_.CheckEventFlag(Player.FLAG_RALLY_OPEN))
        {
            RallyData[] rallies = Array.FindAll(Hub.rallyList_, rally => rally.IsListUp());
            topics_.AddRange(rallies.Select((rally, i) => (LT(rally.name_), Icon.Trophy, (Func<Screen>)(() => new RallySelectScreen(rallies, i)))));
        }
    }

    protected override void Update()
    {
        rows_.Move(topics_.Count);
        if (rows_.IsPressed)
        {
            Show(topics_[rows_.Current].Make());
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "情報").Paper().Rows(rows_, Area.ROW))
        {
            var line = row.Ground();
            line.Left(20, out line).Icon(topics_[row.Index].Icon);
            line.Text(topics_[row.Index].Name, letters: row.IsChosen ? Letters.Bold : null);
        }
    }
}
