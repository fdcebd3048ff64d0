#nullable enable
namespace form;

/// <summary>Experience towards the player's next rank: it comes a share a frame, and a plate shows how.</summary>
internal sealed class RankGain
{
    public const int HEIGHT = 46;

    /// <summary>How many more research points the player can hold with each rank.</summary>
    private const int LIMIT = 10;

    private readonly int points_;
    private readonly string experience_;
    private string rank_ = "";
    private int before_;

    public RankGain(int points)
    {
        (points_, experience_, before_) = (points, MyFormBase.LT("経験値 +<0>", points), Player.GetStaminaNextExpRatio());
        TellRank();
    }

    /// <summary>So many ranks were reached, and have brought what they bring.</summary>
    public int Ranks { get; private set; }

    private static Player Player => AppData.GetInstance().player_;

    /// <summary>Adds the share of a frame, from 1 to <see cref="MaterialGain.FRAMES"/>. All of them together are exactly the points.</summary>
    public void Add(int frame)
    {
        int share = Graph.Easing(0, points_, MaterialGain.FRAMES, frame, 0) - Graph.Easing(0, points_, MaterialGain.FRAMES, frame - 1, 0);
        if (share > 0 && Player.AddStaminaExp(share) > 0)
        {
            AppData.GetInstance().PlayJingle(RESSND_SE_YOROKOBI);
            before_ = 0;
        }
        if (frame == MaterialGain.FRAMES)
        {
            Ranks = TakeRanks();
            TellRank();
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
            Player.rankUpBonusPoint_.Add(ranks * SubForm.RANK_UP_POINT_MUL);
            Player.state_[Player.STATE_POINT].Add(ranks * LIMIT);
            Player.UseStamina(-Player.GetStaminaMax());
        }
        return ranks;
    }

    /// <summary>What so many ranks will bring, in words.</summary>
    public static string Describe(int ranks)
    {
        int limit = Player.GetResearchPointMax();
        return MyFormBase.LT("<po=m>ランクポイント <0> 獲得", ranks * SubForm.RANK_UP_POINT_MUL) + "<br>"
            + MyFormBase.LT("<0>の最大が <1>→<2>にアップ!!<br>スタミナが全回復", $"{Player.GetPointName(0)}\t{limit}\t{limit + ranks * LIMIT}");
    }

    public void Draw(Area plate)
    {
        plate.Plate(Palette.Amber[1], Palette.Amber[4]);
        var words = plate.Inset(8, 4, 8, 4);
        words.Top(14).Text(rank_, color: Ranks > 0 ? Palette.Shu[1] : null, letters: Letters.Figures).Text(experience_, Graphics.ANCHOR_RIGHT, Palette.Leaf[1]);
        words.At(0, 17, words.Width, 6).Growth(before_, Player.GetStaminaNextExpRatio());
        words.Bottom(13).Text(Ranks > 0 ? "ランクポイント獲得、スタミナ全回復！" : "作るほど、うでが上がります", color: Palette.Sumi[1]);
    }

    private void TellRank() => rank_ = Ranks > 0 ? MyFormBase.LT("ランク <0>！", Player.GetStaminaRank()) : MyFormBase.LT("ランク <0>", Player.GetStaminaRank());
}
