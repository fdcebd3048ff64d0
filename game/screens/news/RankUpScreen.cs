namespace form;

/// <summary>The player has risen in rank: a feast, and points for upgrades.</summary>
internal sealed class RankUpScreen() : TellingScreen(SubForm.TYPE_RANK_UP)
{
    private const int BOARD = 84, BOARD_HEIGHT = 34;

    private string rank_ = "";

    protected override string Title => "ランクアップ";

    protected override void Begin()
    {
        rank_ = LT("ランク <0>！", Hub.player_.GetStaminaRank());
        Form.text_ = RankGain.Describe(Hub.player_.GetStaminaRankUpNum());
        // The gauges above it agree with what it tells.
        RankGain.TakeRanks();
    }

    protected override void Greet() => Hub.PlayFanfare(RESSND_SE_YOROKOBI);

    protected override void GoOn()
    {
        Close();
        if (BonusesScreen.HasOffer)
        {
            Suggest(new BonusesScreen());
        }
    }

    protected override void DrawPicture(Area place)
    {
        NewsStage.DrawScene(place, NewsStage.FAIR, Frame);
        NewsStage.DrawCrew(place, NewsStage.GLAD, place.Width / 2 - 36, Frame);
        var board = place.Middle(BOARD, BOARD_HEIGHT);
        board.Plate(Palette.Cedar[0], Palette.Amber[3]);
        board.Inset(3).Outline(Palette.Amber[1]);
        board.Centred(rank_, letters: Letters.Figures);
        NewsStage.DrawFellows(place, Frame);
    }
}
