namespace game;

/// <summary>What a festival has brought.</summary>
public sealed class FestivalOutcome
{
    /// <summary>Medals for each grade, when it is the best so far.</summary>
    private const int MEDALS = 5;

    private const int LEAST_EXPERIENCE = 50, GROWTH_STEPS = 20;

    private readonly Fes fes_;

    public FestivalOutcome(Fes fes)
    {
        (fes_, Festival) = (fes, fes.GetModel());
        Score = fes.score_.Get();
        Percent = Festival.point_ == 0 ? 0 : (int)Math.Min(100L * Score / Festival.point_, 9999);
        Grade = Festival.GetEvaluation(Score);
        Medals = Grade > Festival.evaluation_ ? MEDALS * Grade : 0;
        // The first try that fails has nothing to beat.
        IsRecord = Score > Festival.highScore_ && (IsWon || Festival.highScore_ > 0);
        (Bowls, Takings) = (fes.GetTotalSaleCount(), fes.GetTotalSalePrice());
        Points = Get.PointsOrVouchers(Bowls / 2);
        Prize = Festival.NamePrize();
    }

    public FesData Festival { get; }

    public Vector<Fes.Store> Stalls => fes_.stores_;

    public int Score { get; }

    /// <summary>Of what wins it.</summary>
    public int Percent { get; }

    public bool IsWon => Percent >= 100;

    /// <summary>0 to 2.</summary>
    public int Grade { get; }

    public int Medals { get; }

    public bool IsRecord { get; }

    public int Bowls { get; }

    public int Takings { get; }

    /// <summary>The soul points for them.</summary>
    public Reward Points { get; }

    /// <summary>What was to be won.</summary>
    public string Prize { get; }

    /// <summary>For the player's rank.</summary>
    public int Experience => (int)Math.Max((long)Score * Festival.expRatio_ / (IsWon ? 100 : 300), LEAST_EXPERIENCE);

    /// <summary>For each boost of the time table.</summary>
    public int BoostExperience => Score / 10;

    /// <summary>What the boosts have learned once all is settled, in the order of the time table.</summary>
    public List<BoostGrowth> Boosts { get; } = [];

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>Hands everything over and ends the festival.</summary>
    public void Settle()
    {
        if (IsWon)
        {
            Festival.GetPrize();
            Festival.Shuffle();
            Festival.winNum_++;
        }
        if (Medals > 0)
        {
            Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, Medals);
        }
        Festival.evaluation_ = Math.Max(Festival.evaluation_, Grade);
        Festival.highScore_ = Math.Max(Festival.highScore_, Score);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, Takings);
        Get.Add(Points);
        GrowBoosts();
        ThankPartners();
        Player.fesReceiptTime_.Set(0);
        Player.fesWaitTime_.Set(Player.GetFesWaitTime());
        Player.fes_ = null;
    }

    /// <summary>
    /// Other players who sold beside the player get their thanks with the next post. Teams of the arena have numbers below 0, and who has no name among
    /// others sends no post.
    /// </summary>
    private static void ThankPartners()
    {
        if (!FriendData.GetInstance().CheckRegistFriend())
        {
            return;
        }
        foreach (var stall in Player.fesFriend_)
        {
            if (stall.friendInfo_ is { } partner && partner.friendID_.Get() > 0)
            {
                Player.sendEscapeFriend_.Add(partner);
            }
        }
    }

    /// <summary>Boosts grow by being used, up to the next level; those that were won are used up.</summary>
    private void GrowBoosts()
    {
        var table = Player.fesEventData_;
        for (int i = table.Size() - 1; i >= 0; i--)
        {
            var boost = table.Get(i);
            int before = boost.GetNextLvExpRatio();
            if (boost.GetModel() is { } kind)
            {
                Grow(boost, kind);
                Boosts.Insert(0, new(boost, before, boost.GetNextLvExpRatio()));
                continue;
            }
            Boosts.Insert(0, new(boost, 0, 0));
            table.Remove(i);
            Player.getFesEventData_.List.RemoveAll(won => ((FesEvent.Data)won).id_ == boost.id_);
        }
    }

    /// <summary>Bit by bit: a level that is complete takes no more.</summary>
    private void Grow(FesEvent.Data boost, FesEvent kind)
    {
        boost.workExp_ = 0;
        for (int step = 0; step < GROWTH_STEPS && boost.GetNextLvExpRatio() < 100; step++)
        {
            int gain = BoostExperience * (step + 1) / GROWTH_STEPS - BoostExperience * step / GROWTH_STEPS;
            (boost.workExp_, kind.exp_) = (boost.workExp_ + gain, kind.exp_ + gain);
        }
    }
}

/// <param name="Before">How much of its level was learned, in percent.</param>
/// <param name="After">The same now. One that was won is used up.</param>
public sealed record BoostGrowth(FesEvent.Data Boost, int Before, int After);
