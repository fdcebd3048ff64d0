namespace form;

/// <summary>The lists of prizes behind the bowls of a board, and how much of each is known.</summary>
/// <param name="board">Null only while the screen learns its type.</param>
internal sealed class PrizeListsScreen(GachaPanel? board = null) : Screen(SubForm.TYPE_GACHA_PRIZE_LIST)
{
    private const int ROW = 84, NICHES = 4, PLANK = 5, TINY = 12;

    private readonly Choice lists_ = new();
    private (GachaPrize Prizes, string Known, int Percent, (int[]? Prize, int Star)[] Things)[] rows_ = [];

    protected override Choice Selected => lists_;

    protected override void Begin()
    {
        int[] ranks = [.. board!.inputLv_.Distinct().OrderDescending()];
        rows_ = Array.ConvertAll(ranks, rank => Describe(Hub.gachaPrizeList_[rank]));
    }

    protected override void Update()
    {
        if (rows_.Length == 0)
        {
            Close();
            Say("獲得した景品はありません");
            return;
        }
        lists_.Move(rows_.Length);
        if (lists_.IsPressed)
        {
            Show(new PrizesScreen(rows_[lists_.Current].Prizes));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "景品情報").Paper().Rows(lists_, ROW))
        {
            var (prizes, known, percent, things) = rows_[row.Index];
            var card = row.Ground();
            var words = card.Top(26, out card);
            words.Left(20, out words).Middle(12, 12).Grade(prizes.id_);
            words.Inset(0, 5, 3, 0).Dot(prizes.IsNew());
            words.Right(20, out words).Icon(Icon.Arrow);
            words.Inset(2, 0, 0, 0).Text("ランク", letters: Letters.Bold);
            words.Inset(0, 4, 0, 8).Text(known, Graphics.ANCHOR_RIGHT, Palette.Sumi[2], Letters.Small);
            words.Right(82).Inset(0, 18, 0, 2).Gauge(percent);
            DrawShelf(card.Inset(0, 1, 0, 5), things);
        }
    }

    /// <summary>The best of what is known, and boxes for what isn't.</summary>
    private static void DrawShelf(Area shelf, (int[]? Prize, int Star)[] things)
    {
        shelf.Plate(Palette.Cedar[0], Palette.Cedar[1]);
        var plank = shelf.Inset(1, 0, 1, 1).Bottom(PLANK);
        plank.Fill(Palette.Cedar[3]);
        plank.Bottom(2).Fill(Palette.Cedar[2]);
        for (int i = 0; i < things.Length; i++)
        {
            var niche = shelf.Inset(2, 1, 2, PLANK + 1).Column(i, NICHES, 3);
            niche.Inset(0, 2, 0, 0).Plate(Palette.Cedar[0], things[i].Prize == null ? Palette.Stone[2] : Palette.Hinoki[4]);
            if (things[i].Prize is not { } prize)
            {
                niche.Inset(0, 2, 0, 0).Centred("？", Palette.Stone[1], Letters.Figures);
                continue;
            }
            PrizePicture.Draw(niche.Inset(1, 5, 1, 1), prize);
            for (int star = things[i].Star; star >= 0; star--)
            {
                niche.At(niche.Width / 2 - TINY / 2 + star * 8 - things[i].Star * 4, -3, TINY, TINY).Icon(Icon.Star);
            }
        }
    }

    private static (GachaPrize, string, int, (int[]?, int)[]) Describe(GachaPrize prizes)
    {
        int known = prizes.find_.Sum(star => star.Count(found => found == 0)), all = prizes.find_.Sum(star => star.Length);
        var things = new List<(int[]?, int)>();
        for (int star = 2; star >= 0; star--)
        {
            things.AddRange(prizes.GetPrizes(star).Where((_, i) => prizes.find_[star][i] == 0).Select(row => ((int[]?)GachaPrize.GetPrize(row, true), star)));
        }
        things.AddRange(Enumerable.Repeat<(int[]?, int)>((null, 0), Math.Clamp(all - known, 0, NICHES)));
        return (prizes, LT("見つけた景品 <0>", $"{known}/{all}"), Lib.GetRatio(known, all), [.. things.Take(NICHES)]);
    }
}
