#nullable enable
namespace form;

/// <summary>The lists of prizes behind the bowls of a board, and how much of each is known.</summary>
/// <param name="board">Null only while the screen learns its type.</param>
internal sealed class PrizeListsScreen(GachaPanel? board = null) : Screen(SubForm.TYPE_GACHA_PRIZE_LIST)
{
    private const int ROW = 40;

    private readonly Choice lists_ = new();
    private (GachaPrize Prizes, string Known)[] rows_ = [];

    protected override Choice Selected => lists_;

    protected override void Begin()
    {
        int[] ranks = [.. board!.inputLv_.Distinct().OrderDescending()];
        rows_ = Array.ConvertAll(ranks, rank => (Hub.gachaPrizeList_[rank], CountKnown(Hub.gachaPrizeList_[rank])));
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
            Show(SubForm2.CreateGachaPrize(rows_[lists_.Current].Prizes));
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
            var (prizes, known) = rows_[row.Index];
            var card = row.Ground();
            card.Left(30, out var words).Middle(12, 12).Grade(prizes.id_);
            words.Dot(prizes.IsNew());
            words.Right(20, out words).Icon(Icon.Arrow);
            words.Inset(0, 6, 0, 0).Top(14, out words).Text("ランク", letters: Letters.Bold);
            words.Top(12).Text(known, color: Palette.Sumi[2], letters: Letters.Small);
        }
    }

    private static string CountKnown(GachaPrize prizes)
    {
        int known = prizes.find_.Sum(star => star.Count(found => found == 0)), all = prizes.find_.Sum(star => star.Length);
        return LT("見つけた景品 <0>", $"{known}/{all}");
    }
}
