namespace game;

/// <summary>A guest who has tasted a new bowl, and gained by it. Then he shows how: he eats and says what he thinks.</summary>
public sealed class Taster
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

    /// <summary>About richness, aroma, volume and charisma that nobody here has ever had so much of.</summary>
    private static readonly string[] records_ = ["こんなに濃いの、初めて！", "こんなに香るの、初めて！", "こんなに多いの、初めて！", "こんなに華やかなの、初めて！"];

    /// <summary>Who has eaten fewer bowls in a shop can't compare.</summary>
    private const int KNOWN_BOWLS = 3;

    /// <summary>From so many points on for his favourite dish, soup and noodles he speaks of nothing else.</summary>
    private const int MUCH_LOVE = 40;

    private readonly bool isDelighted_, isStricter_, isInLove_;
    private readonly Growth before_;

    /// <summary>The faces that large dolls alone can make.</summary>
    public const int FACE_PUZZLED = 5, FACE_LOVES = 6;

    /// <summary>Who got all that he asks for has this many points.</summary>
    private const int ALL_HE_WANTS = 100;

    /// <summary>Nobody falls in love with a bowl below grade C.</summary>
    private const int LOVED_RANK = 3;

    /// <param name="missed">The value of which all together got least, which nobody praises; -1 for none.</param>
    /// <param name="said">What others have said about the bowl.</param>
    public Taster(Customer customer, RamenRecipe bowl, int missed = -1, HashSet<string>? said = null)
    {
        (Customer, before_, Love) = (customer, Growth.Of(customer), customer.GetLove(bowl));
        Score = HumanCustomer.RatingRamen(bowl, customer, true);
        int most = HumanCustomer.RatingRamen(bowl, customer, false);
        isStricter_ = most < customer.tastedScore_ && !LikesAnotherBetter(customer, most);
        customer.tastedScore_ = Math.Max(most, customer.tastedScore_);
        isDelighted_ = Score >= GREAT_SCORE && bowl.GetTotalParamRank(true) >= GREAT_RANK;
        bool isContent = Score >= customer.PassPoint();
        isInLove_ = isContent && Love >= MUCH_LOVE && customer.IsLikeFound();
        Comment = isInLove_ ? MyFormBase.LT("好みの一杯！ +<0>点", Love) : Say(isContent ? GetPraise(bowl, missed) : complaints_, said ?? []);
        Mood = !isContent ? FACE_PUZZLED
            : Score < ALL_HE_WANTS ? Customer.HEAD_NORMAL : bowl.GetTotalParamRank(true) < LOVED_RANK ? Customer.HEAD_SMILE : FACE_LOVES;
        HasRisen = customer.AddExp(Score) > 0;
        customer.AddRegularCount(10 * HumanCustomer.GetLikeRamenScore(bowl, customer), bowl.name_);
    }

    private static AppData Hub => AppData.GetInstance();

    public Customer Customer { get; }

    public Step Stage { get; private set; }

    /// <summary>How far he is as a guest. What the bowl brings is seen when he has eaten.</summary>
    public Growth Shown => Stage < Step.Judges ? before_ : Growth.Of(Customer);

    public int Frame { get; private set; }

    public int Body { get; private set; } = BODY_EATS;

    public int Score { get; }

    /// <summary>How many of the points come from his favourite dish, soup and noodles.</summary>
    public int Love { get; }

    /// <summary>What he thinks, as large dolls show it: the more points the happier, from puzzled to in love, and never better than his words.</summary>
    public int Mood { get; }

    public string Comment { get; private set; }

    public bool HasRisen { get; }

    /// <summary>
    /// The first who likes the bowl says in what it beats all others of the player, if it does. If the best one yet gets fewer points than an
    /// earlier one, somebody says why.
    /// </summary>
    public static void Compare(Taster[] tasters, RamenRecipe bowl, int missed = -1)
    {
        bool isBest = IsBest(bowl);
        if (isBest && Array.FindLast(tasters, taster => taster is { isStricter_: true, isInLove_: false }) is { } stricter)
        {
            stricter.Comment = "前より舌がこえました";
        }
        RamenRecipe[] others = [.. Hub.player_.GetAllRecipe().Where(other => other != bowl)];
        var judge = Array.Find(tasters, taster => !taster.isInLove_ && taster.Score >= Math.Max(taster.Customer.PassPoint(), GOOD_SCORE));
        if (judge == null || others.Length < KNOWN_BOWLS)
        {
            return;
        }
        int record = Enumerable.Range(0, records_.Length).FirstOrDefault(param => param != missed && Array.TrueForAll(others, other => other.GetParam(param, false) < bowl.GetParam(param, false)), -1);
        judge.Comment = isBest ? "この店で一番の丼だ！" : record >= 0 ? records_[record] : judge.Comment;
    }

    /// <summary>The player has never made a better bowl, and still most of them give it fewer points than an earlier one: they ask for more now.</summary>
    public static bool AskForMore(Taster[] tasters, RamenRecipe bowl) => IsBest(bowl) && 2 * tasters.Count(taster => taster.isStricter_) > tasters.Length;

    /// <summary>None of the player's other bowls is worth as much.</summary>
    public static bool IsBest(RamenRecipe bowl) => Hub.player_.GetAllRecipe().All(other => other == bowl || other.GetWorth() < bowl.GetWorth());

    /// <param name="hurry">Ends what he is doing.</param>
    public void Update(bool hurry)
    {
        switch (Stage)
        {
            case Step.Waits:
                Go(Step.Eats, BODY_EATS);
                break;
            case Step.Eats when HasPlayed(hurry):
                Go(isDelighted_ ? Step.Marvels : Step.Judges, isDelighted_ ? BODY_MARVELS : BODY_EATS);
                break;
            case Step.Marvels when HasPlayed(hurry):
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

    /// <summary>One of the player's other bowls would get more points from him today.</summary>
    private static bool LikesAnotherBetter(Customer guest, int points) => Hub.player_.GetAllRecipe().Any(bowl => HumanCustomer.RatingRamen(bowl, guest, false) > points);

    private void Go(Step stage, int body) => (Stage, Body, Frame) = (stage, body, 0);

    private bool HasPlayed(bool hurry) => ++Frame >= Hub.resBody_.seb[Body].GetMaxFrame() || hurry;

    /// <summary>What can be said about the bowl's four values.</summary>
    private static string[] GetPraise(RamenRecipe bowl, int missed) => [.. Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length)
        .Where(param => param != missed).SelectMany(param => Hub.eatCommentList_[param].names_[bowl.GetParamRank(param, false)])];

    /// <summary>One of the remarks by chance; one that nobody has made yet, if there is any.</summary>
    private static string Say(string[] remarks, HashSet<string> said)
    {
        string[] unsaid = [.. remarks.Except(said)];
        remarks = unsaid.Length > 0 ? unsaid : remarks;
        string remark = remarks[Lib.Random(remarks.Length)];
        said.Add(remark);
        return remark;
    }

    private void Judge(bool hurry)
    {
        Frame = hurry ? JUDGE_FRAMES : Frame + 1;
        Stage = Frame >= JUDGE_FRAMES ? Step.Done : Stage;
    }

    /// <summary>A guest's level, and how near he is to the next one and to being a regular, in percent.</summary>
    public readonly record struct Growth(int Level, int NextLevel, int Regular)
    {
        public static Growth Of(Customer guest) => new(guest.GetLv(), guest.GetNextExpRatio(), guest.GetRegularRatio());
    }
}
