namespace form;

/// <summary>Entering rallies, battles and boards; festivals have their own afternoon. The form's result is 0 when the player begins.</summary>
public partial class SubForm2
{
    /// <param name="isRetry">It was lost before and is paid in medals.</param>
    public static SubForm CreateRallyExhibitRamenSelect(RallyData rally, bool isRetry) => new EntryScreen(new RallyEntry(rally, isRetry)).Open();

    /// <summary>Offers to try a lost rally again.</summary>
    public static SubForm CreateRallyContinue(int rally) => new RallyRetryScreen(apdat_.rallyList_[rally]).Open();

    /// <param name="battle">Made for the shop by <see cref="RallyData.CreateBattle"/>.</param>
    public static SubForm CreateRivalExhibitRamenSelect(RallyData battle) => new EntryScreen(new RallyEntry(battle)).Open();

    public static SubForm CreateSugorokuExhibitRamenSelect(SugorokuMapModel map) => new EntryScreen(new BoardEntry(map)).Open();
}
