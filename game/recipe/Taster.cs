namespace game;

/// <summary>A guest who tastes a new bowl: he eats, says what he thinks, and gains by it.</summary>
public sealed class Taster(Customer customer, RamenRecipe bowl)
{
    public enum Step { Waits, Eats, Marvels, Beams, Judges, Done }

    /// <summary>The poses of guests who face the player.</summary>
    private const int BODY_EATS = RESBODY_SEB_EAT_UP + Lib.DIR_DOWN, BODY_MARVELS = RESBODY_SEB_REACT_UP + Lib.DIR_DOWN,
        BODY_BEAMS = RESBODY_SEB_HAPPY_UP + Lib.DIR_DOWN;

    private const int BEAM_FRAMES = 11, JUDGE_FRAMES = 20;

    /// <summary>From this score, and this rank of the bowl, on he is beside himself.</summary>
    private const int GREAT_SCORE = 80, GOOD_SCORE = 60, GREAT_RANK = 6;

    private static readonly string[] complaints_ =
        ["もう一味", "まだまだ", "うーん…", "惜しい味", "がっかり", "頑張れ", "・・・", "次に期待", "もうちょい"];

    private static AppData Hub => AppData.GetInstance();

    public Customer Customer => customer;

    public Step Stage { get; private set; }

    public int Frame { get; private set; }

    public int Body { get; private set; } = BODY_EATS;

    /// <summary>One of the faces of <see cref="data.Customer"/>.</summary>
    public int Face { get; private set; } = Customer.HEAD_NORMAL;

    public int Score { get; private set; }

    public string Comment { get; private set; } = "";

    public bool HasRisen { get; private set; }

    private bool IsDelighted => Score >= GREAT_SCORE && bowl.GetTotalParamRank(true) >= GREAT_RANK;

    /// <param name="hurry">Ends what he is doing.</param>
    public void Update(bool hurry)
    {
        switch (Stage)
        {
            case Step.Waits:
                Score = HumanCustomer.RatingRamen(bowl, customer, true);
                Comment = Score < customer.PassPoint() ? complaints_[Lib.Random(complaints_.Length)] : Praise();
                Go(Step.Eats, BODY_EATS);
                break;
            case Step.Eats when HasPlayed(hurry):
                Go(IsDelighted ? Step.Marvels : Step.Judges, IsDelighted ? BODY_MARVELS : BODY_EATS);
                break;
            case Step.Marvels when HasPlayed(hurry):
                Face = Customer.HEAD_WOW;
                Go(Step.Beams, BODY_BEAMS);
                break;
            case Step.Beams when ++Frame >= BEAM_FRAMES:
                Go(Step.Judges, BODY_BEAMS);
                break;
            case Step.Judges:
                Judge(hurry);
                break;
        }
    }

    private void Go(Step stage, int body) => (Stage, Body, Frame) = (stage, body, 0);

    private bool HasPlayed(bool hurry) => ++Frame >= Hub.resBody_.seb[Body].GetMaxFrame() || hurry;

    /// <summary>About one of the bowl's four values.</summary>
    private string Praise()
    {
        int param = Lib.Random(RamenRecipe.PARAM_LIST.Length);
        string[] remarks = Hub.eatCommentList_[param].names_[bowl.GetParamRank(param, false)];
        return remarks[Lib.Random(remarks.Length)];
    }

    private void Judge(bool hurry)
    {
        Face = Score < customer.PassPoint() ? Customer.HEAD_SLEEP : IsDelighted ? Customer.HEAD_WOW
            : Score >= GOOD_SCORE ? Customer.HEAD_SMILE : Customer.HEAD_NORMAL;
        for (int last = hurry ? JUDGE_FRAMES : Frame + 1; Frame < last;)
        {
            Frame++;
            int gain = Graph.Easing(0, Score, JUDGE_FRAMES, Frame, 0) - Graph.Easing(0, Score, JUDGE_FRAMES, Frame - 1, 0);
            HasRisen |= gain > 0 && customer.AddExp(gain) > 0;
        }
        if (Frame >= JUDGE_FRAMES)
        {
            customer.AddRegularCount(10 * HumanCustomer.GetLikeRamenScore(bowl, customer), bowl.name_);
            Stage = Step.Done;
        }
    }
}
