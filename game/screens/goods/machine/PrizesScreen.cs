namespace form;

/// <summary>The prizes of one list, for one, two and three stars, as far as the player knows them.</summary>
/// <param name="prizes">Null only while the screen learns its type.</param>
internal sealed class PrizesScreen(GachaPrize? prizes = null) : Screen(SubForm.TYPE_GACHA_PRIZE)
{
    private const int ROW = 34, THING = 42;

    private static readonly string[] stars_ = ["☆", "☆☆", "☆☆☆"];

    private readonly Choice rows_ = new();
    private readonly Tabs tabs_ = new();

    /// <summary>Of the open tab: each prize as a reward, its name, how often it was won, and what kind of thing it is.</summary>
    private (int[]? Prize, string Name, string Times, string Kind)[] prizes_ = [];

    protected override Choice Selected => rows_;

    private GachaPrize List => prizes!;

    protected override void Begin() => OpenTab();

    protected override void Update()
    {
        if (tabs_.Turn(stars_.Length))
        {
            rows_.Reset();
            OpenTab();
        }
        rows_.Move(prizes_.Length);
        if (Back)
        {
            Close();
        }
    }

    /// <summary>What was seen isn't new any more.</summary>
    protected override void End()
    {
        for (int star = 0; star < stars_.Length; star++)
        {
            for (int i = 0; i < List.new_[star].Length; i++)
            {
                List.new_[star][i] = List.newDelete_[star][i] == 0 ? (sbyte)1 : List.new_[star][i];
                List.newDelete_[star][i] = 1;
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "景品情報");
        var tabs = page.Top(Area.TAB, out page);
        tabs.Left(20, out tabs).Middle(12, 12).Grade(List.id_);
        tabs.Tabs(tabs_, 0, stars_);
        for (int star = 0; star < stars_.Length; star++)
        {
            tabs.Column(star, stars_.Length, 0).Dot(List.IsNew(star));
        }
        var foot = page.Bottom(Area.SLIP, out page);
        foreach (var row in page.Inset(0, 0, 0, Area.GAP).Paper().Rows(rows_, ROW))
        {
            DrawRow(row.Ground(), row.Index);
        }
        foot.Centred(IsKnown(rows_.Shown) ? prizes_[rows_.Shown].Kind : "？？？？", Palette.Sumi[1]);
    }

    private bool IsKnown(int row) => row < prizes_.Length && List.find_[tabs_.Current][row] == 0;

    private void OpenTab()
    {
        int star = tabs_.Current;
        prizes_ = [.. List.GetPrizes(star).Select((row, i) => Describe(row, List.count_[star][i]))];
    }

    private static (int[]?, string, string, string) Describe(int[] row, int won)
    {
        int[]? prize = GachaPrize.GetPrize(row, true);
        return (prize, new PrizeName().Of(prize), won == 1 ? LT("１回") : LT("<0>回", won), LT(GachaPrize.GetPrizeTypeName(row)));
    }

    private void DrawRow(Area row, int index)
    {
        var thing = row.Left(THING, out row);
        if (!IsKnown(index))
        {
            thing.Centred("？", Palette.Stone[1], Letters.Figures);
            row.Text("？？？？", color: Palette.Stone[1]);
            return;
        }
        int star = tabs_.Current;
        List.newDelete_[star][index] = 0;
        row.Inset(0, 5, 3, 0).Dot(List.new_[star][index] == 0);
        var (prize, name, times, _) = prizes_[index];
        PrizePicture.DrawSmall(thing, prize);
        row.Inset(4, 0, 30, 0).Text(name, letters: Letters.Bold);
        row.Text(times, Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
    }
}
