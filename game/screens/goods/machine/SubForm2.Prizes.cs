namespace form;

/// <summary>What a board of the prize machine can give.</summary>
public partial class SubForm2
{
    /// <param name="panel">The board; each of its lists is named once, the best first.</param>
    public static SubForm CreateGachaPrizeList(GachaPanel panel) => new PrizeListsScreen(panel).Open();

    public static SubForm CreateGachaPrize(GachaPrize prize) => new PrizesScreen(prize).Open();
}
