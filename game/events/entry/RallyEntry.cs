namespace game;

/// <summary>Entering a rally, or a battle against a rival's shop, which is held like one.</summary>
/// <param name="isRetry">The entry is paid in medals, as that of a lost rally is.</param>
public sealed class RallyEntry(RallyData rally, bool isRetry = false) : EventEntry(Clerk.EVENT_RALLY)
{
    public RallyData Rally => rally;

    public bool IsBattle => rally.storeInfo_ != null;

    public bool IsRetry => isRetry;

    public override string Name => rally.name_;

    public override BaseData Event => rally;

    public override IReadOnlyList<EventGuest> Guests { get; } = EventGuest.Of(rally.guest_);

    public override int Stamina => IsBattle || isRetry ? 0 : rally.GetStamina();

    public override (int First, int Count) Sign => (0, 3);

    public override bool HasStrategy => true;

    protected override bool IsFirstTime => Array.TrueForAll(Hub.rallyList_, static rally => rally.challengeNum_ == 0);

    /// <summary>What a battle is about.</summary>
    public string Challenge => rally.storeInfo_ is { } shop ? MyFormBase.LT("<0>Gで対決!!", MyFormBase.Comma(shop.Rival.GetModel().GetBattleCost())) : "";

    public override string GetOutlook(Forecast forecast) => MyFormBase.LT(
        "勝利すると経験値 <0>倍", Player.GetRallyWinRatio(forecast.Grade).ToString("0.#", System.Globalization.CultureInfo.InvariantCulture));

    /// <summary>With nobody but the best cook of all shops a bowl that the team can't cook would have a chance. He may be at work, or go with others.</summary>
    private bool LacksBestCook
    {
        get
        {
            var best = new Clerk { param_ = [Player.GetAllClerk().Max(static clerk => clerk.GetParam(Clerk.PARAM_COOK)), 0, 0], event_ = [0, 0, 0] };
            return Player.GetAllRecipe().Any(bowl => Team.Any(clerk => clerk.CheckDifficult(bowl)) && Judge(bowl, [best]).Grade > 0);
        }
    }

    /// <summary>
    /// At a rally the player's hand counts: who only watches wins one in ten with one star and every second with two, who uses every flame wins four
    /// and eight in ten. Once each half minute, for as long as a command lasts, is hardly better than watching. In a battle the bowl counts for more;
    /// with one star, five flames for judges who glow win seven in ten, and anything else four or five.
    /// </summary>
    public override string GetAdvice(Forecast forecast) => (forecast.Grade, IsBattle) switch
    {
        _ when WantsOtherBowl(forecast) => "もっと合う一杯が<br>ありますよ！",
        // A better one would be harder still.
        (0, _) when IsTooHard => "この一杯は、チームには<br>むずかしすぎます！",
        (0, _) when LacksBestCook => "勝てる一杯は、チームには<br>むずかしすぎます！",
        (0, _) => "きびしい勝負です…。<br>いい一杯を作りましょう！",
        (1, true) => "火をためて「魂の一杯」。<br>勝ち目はあります！",
        (1, false) => "「人気UP」を連打すれば、<br>勝ち目はあります！",
        (2, true) => "この一杯なら、<br>たぶん勝てます！",
        (2, false) => "「人気UP」を連打すれば、<br>まず勝てます！",
        _ => "目をつぶっていても、<br>勝てそうです！",
    };

    /// <summary>Two stars are enough: victory with a third brings half the experience. Without a team nobody asks.</summary>
    public override bool WantsOtherBowl(Forecast forecast) =>
        forecast.Grade < 2 && !Team.IsEmpty() && RankBowls() is [var best, ..] && best.Forecast.Grade > forecast.Grade;

    public override int GetWish(int value) => rally.GetCustomerTaste(value)[0];

    public override int GetLike(Customer guest, int trait) => rally.GetLikeRamen(guest, trait);

    public override int GetFace(Customer guest, RamenRecipe bowl) => guest.GetLikeRamenComment(rally, bowl);

    public override Forecast Judge(RamenRecipe bowl) => Judge(bowl, Team);

    private Forecast Judge(RamenRecipe bowl, Vector<Clerk> team)
    {
        int[] result = new int[4];
        rally.SetScore([[result, bowl]], team);
        return new(result[2], result[3]);
    }

    /// <summary>Takes what it costs to begin; from now on it is a new attempt.</summary>
    public void Pay()
    {
        Hub.ResetRallyContinue();
        Player.AddResearchPoint(-Player.STRATEGY_CHARGE * Player.strategyCharge_);
        if (IsBattle)
        {
            Player.AddMoney(Player.MONEY_TYPE_OTHER, -rally.GetStamina());
            return;
        }
        Player.UseStamina(Stamina);
        rally.challengeNum_++;
    }
}
