namespace form;

/// <summary>Experience towards the player's next rank: he has it at once, and a plate shows how it comes.</summary>
internal sealed class RankGain
{
    public const int HEIGHT = 46;

    /// <summary>The points for upgrades that each rank brings.</summary>
    public const int POINTS = 2;

    /// <summary>How many more research points the player can hold with each rank.</summary>
    private const int LIMIT = 10;

    private readonly string experience_, rankBefore_, rank_;
    private readonly int before_, after_;
    private int frame_;

    public RankGain(int points)
    {
        experience_ = MyFormBase.LT("経験値 +<0>", MyFormBase.Comma(points));
        (rankBefore_, before_) = (MyFormBase.LT("ランク <0>", Player.GetStaminaRank()), Player.GetStaminaNextExpRatio());
        Player.AddStaminaExp(points);
        Ranks = TakeRanks();
        (rank_, after_) = (Ranks > 0 ? MyFormBase.LT("ランク <0>！", Player.GetStaminaRank()) : rankBefore_, Player.GetStaminaNextExpRatio());
    }

    /// <summary>So many ranks were reached, and have brought what they bring.</summary>
    public int Ranks { get; }

    private static Player Player => AppData.GetInstance().player_;

    private bool HasRisen => Ranks > 0 && frame_ >= MaterialGain.FRAMES;

    /// <summary>Shows it as it is in a frame, from 1 to <see cref="MaterialGain.FRAMES"/>.</summary>
    public void Show(int frame)
    {
        frame_ = frame;
        AppData.GetInstance().PlayGrowth(frame);
        if (frame == MaterialGain.FRAMES && Ranks > 0)
        {
            AppData.GetInstance().PlayFanfare(RESSND_SE_YOROKOBI);
        }
    }

    /// <summary>Gives what new ranks bring, and answers how many there were.</summary>
    public static int TakeRanks()
    {
        int ranks = Player.GetStaminaRankUpNum();
        if (ranks > 0)
        {
            Player.SetStaminaRankUpNum(0);
            Player.EventFlagOn(Player.FLAG_RANK_BONUS);
            Player.rankUpBonusPoint_.Add(ranks * POINTS);
            Player.state_[Player.STATE_POINT].Add(ranks * LIMIT);
            Player.UseStamina(-Player.GetStaminaMax());
        }
        return ranks;
    }

    /// <summary>What so many ranks will bring, in words.</summary>
    public static string Describe(int ranks)
    {
        int limit = Player.GetResearchPointMax();
        return MyFormBase.LT("<po=m>ランクポイント <0> 獲得", ranks * POINTS) + "<br>"
            + MyFormBase.LT("<0>の最大が <1>→<2>にアップ!!<br>スタミナが全回復", $"{Player.GetPointName(0)}\t{limit}\t{limit + ranks * LIMIT}");
    }

    public void Draw(Area plate)
    {
        plate.Plate(Palette.Amber[1], Palette.Amber[4]);
        var words = plate.Inset(8, 4, 8, 4);
        words.Top(14).Text(HasRisen ? rank_ : rankBefore_, color: HasRisen ? Palette.Shu[1] : null, letters: Letters.Figures).Text(experience_, Graphics.ANCHOR_RIGHT, Palette.Leaf[1]);
        words.At(0, 17, words.Width, 6).Growth(HasRisen ? 0 : before_, HasRisen ? after_ : Graph.Easing(before_, Ranks > 0 ? 100 : after_, MaterialGain.FRAMES, frame_, 0));
        words.Bottom(13).Text(HasRisen ? "ランクポイント獲得、スタミナ全回復！" : "また少し、腕が上がりました", color: Palette.Sumi[1]);
    }
}
