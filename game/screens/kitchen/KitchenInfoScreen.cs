namespace form;

/// <summary>What helps in the kitchen: what was made before, good advice, and whom one cooks for: the guests of each place, and the judges of rallies.</summary>
internal sealed class KitchenInfoScreen(bool isSoup) : Screen
{
    private readonly Choice rows_ = new();
    private readonly List<(string Name, Icon Icon, Func<MyFormBase> Open)> topics_ = [];

    protected override void Begin()
    {
        topics_.Add(("作成履歴", Icon.Book, isSoup ? SubForm.CreateSoupLogList : SubForm.CreateNoodlesRecipeLog));
        topics_.Add((isSoup ? "スープ作りの極意" : "製麺の極意", Icon.Scroll, isSoup ? SubForm.CreateSoupTopicsList : SubForm.CreateNoodlesTopicList));
        foreach (var place in Hub.player_.GetRegion().GetEnablePrefecture().Where(place => place.find_ != 1))
        {
            topics_.Add((LT("<0>のお客さん", LT(place.name_)), Icon.People, () => SubForm2.CreateLookRegion(place)));
        }
        if (Hub.player_.CheckEventFlag(Player.FLAG_RALLY_OPEN) && Of(SubForm.TYPE_RALLY_SELECT) is { } rallies)
        {
            foreach (var rally in Hub.rallyList_.Where(rally => rally.IsListUp()))
            {
                topics_.Add((LT(rally.name_), Icon.Trophy, () => OpenRally(rallies, rally)));
            }
        }
    }

    protected override void Update()
    {
        rows_.Move(topics_.Count);
        if (rows_.IsPressed)
        {
            Show(topics_[rows_.Current].Open());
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

    private static SubForm OpenRally(Screen rallies, RallyData rally)
    {
        var form = rallies.Open();
        form.rallyData_ = rally;
        return form;
    }
}
