namespace game;

/// <summary>
/// A rally: for a minute stalls compete for the judges who walk by, then they are named from the last to the first.
/// Only the rules are here, on a flat floor of their own; whoever shows a rally puts everybody in his place.
/// </summary>
public partial class Rally
{
    /// <summary>The steps: the shutter lifts, the stalls compete, the places are named.</summary>
    public const int PRO_READY = 0, PRO_FIGHT = 1, PRO_RANKING = 2;

    public const int TICKS_A_SECOND = 20;

    /// <summary>In seconds.</summary>
    public const int MAX_TIME = 60;

    /// <summary>For so long at the end nobody sees who leads.</summary>
    public const int COVER_TIME = 420;

    public const int READY_TIME = 41;

    private const int FIGHT_TIME = MAX_TIME * TICKS_A_SECOND;

    /// <summary>In the last second nobody comes any more, and those who are there hurry.</summary>
    public const int CLOSING_TIME = 20;

    private const int HURRY = 4;

    /// <summary>How many judges the floor holds for each stall, in tenths of the rally's throng: at first, from the middle on, at the end.</summary>
    private const int FEW = 10, MORE = 20, MANY = 30, MORE_FROM = 620;

    /// <summary>Counts the ready step, then the time since the last second began.</summary>
    private int frame_;

    /// <param name="recipe">The bowl that the player's team cooks.</param>
    public Rally(RallyData data, RamenRecipe recipe)
    {
        data_ = data;
        team_ = [new Team(this, recipe, Hub.player_.GetEventWaitingRoomType(Clerk.EVENT_RALLY))];
        foreach (var rival in data.rivals_)
        {
            team_.Add(new Team(this, team_.Count, rival));
        }
        rankList_ = [.. team_];
        commandList_ = [.. Command.All.Select(command => new Command(this, command))];
    }

    public RallyData data_ { get; }

    /// <summary>Sees and hears the rally; whoever only asks for its end needs none.</summary>
    public IAudience? Audience { get; set; }

    /// <summary>The player's team, then the rivals.</summary>
    public List<Team> team_ { get; }

    /// <summary>The same by points, the best first.</summary>
    public List<Team> rankList_ { get; }

    /// <summary>The judges on the floor.</summary>
    public List<Guest> guest_ { get; } = [];

    public int processStep_ { get; private set; } = PRO_READY;

    /// <summary>How long the stalls have competed.</summary>
    public int time_ { get; private set; }

    /// <summary>What the teams that the player has beaten leave to learn.</summary>
    public int prizeExp_ { get; private set; }

    public bool IsBattle => data_.storeInfo_ != null;

    /// <summary>The figures are hidden until a team's place is named.</summary>
    public bool IsCovered => processStep_ > PRO_FIGHT || time_ > FIGHT_TIME - COVER_TIME;

    /// <summary>How far the ready step has come.</summary>
    public int ReadyTime => processStep_ == PRO_READY ? frame_ : READY_TIME;

    /// <summary>Ticks since time was up, 0 before.</summary>
    public int ClosingTime => processStep_ == PRO_FIGHT && time_ > FIGHT_TIME - CLOSING_TIME ? frame_ : 0;

    private static AppData Hub => AppData.GetInstance();

    public Team GetPlayerTeam() => team_[0];

    public bool IsWon() => GetPlayerTeam().rank_ == 0;

    /// <summary>What the player's stall has of the leader's popularity and charisma, in percent.</summary>
    public (int Popularity, int Charisma) CompareWithLeader()
    {
        var (own, leader) = (GetPlayerTeam(), rankList_[0]);
        return (Lib.GetRatio(own.GetPopular(), leader.GetPopular()), Lib.GetRatio(own.GetCharisma(), leader.GetCharisma()));
    }

    public int GetRestTime() => processStep_ > PRO_FIGHT ? 0 : Math.Max(FIGHT_TIME - time_, 0);

    /// <summary>Passes a tick; false when all is over.</summary>
    public bool Update()
    {
        Fly();
        switch (processStep_)
        {
            case PRO_READY:
                if (++frame_ == READY_TIME)
                {
                    (processStep_, frame_) = (PRO_FIGHT, 0);
                    Audience?.Begins();
                }
                return true;
            case PRO_FIGHT:
                Fight();
                return true;
            default:
                return NamePlaces();
        }
    }

    private void Fight()
    {
        int rest = FIGHT_TIME - 1 - time_++;
        if (rest >= CLOSING_TIME)
        {
            foreach (var team in team_)
            {
                team.Plan();
            }
            Pass(rest >= MORE_FROM ? FEW : rest >= COVER_TIME ? MORE : MANY);
        }
        else if (++frame_ > CLOSING_TIME && guest_.Count == 0)
        {
            processStep_ = PRO_RANKING;
            Rank();
            SettleTie();
        }
        else
        {
            if (frame_ == 1)
            {
                Audience?.Stops();
            }
            for (int i = 0; i < HURRY; i++)
            {
                Pass(0);
            }
        }
    }

    /// <param name="throng">How many judges there may be; none come when it is 0.</param>
    private void Pass(int throng)
    {
        Rank();
        ShareAttention();
        if (throng > 0)
        {
            LetIn(throng);
        }
        for (int i = guest_.Count - 1; i >= 0; i--)
        {
            if (!guest_[i].Process())
            {
                guest_.RemoveAt(i);
            }
        }
    }

    /// <summary>Teams with equal points keep their order.</summary>
    private void Rank()
    {
        for (int i = 1; i < rankList_.Count; i++)
        {
            for (int j = i; j > 0 && rankList_[j - 1].point_ < rankList_[j].point_; j--)
            {
                (rankList_[j - 1], rankList_[j]) = (rankList_[j], rankList_[j - 1]);
            }
        }
        for (int i = 0; i < rankList_.Count; i++)
        {
            rankList_[i].rank_ = i;
        }
    }

    /// <summary>Judges stop at a stall as often as its popularity stands to that of all; nobody is overlooked.</summary>
    private void ShareAttention()
    {
        const int LEAST = 10;
        int sum = 0;
        foreach (var team in team_)
        {
            team.Fade();
            sum += team.GetPopular();
        }
        foreach (var team in team_)
        {
            team.guestComeRatio_ = sum == 0 ? LEAST : Math.Max(team.GetPopular() * 100 / sum, LEAST);
        }
    }

    private void LetIn(int throng)
    {
        int most = team_.Count * throng * GetPull() / 10, free = 100 - Lib.GetRatio(guest_.Count, most);
        if (!Lib.Chance(Math.Max(free / 5, 5)))
        {
            return;
        }
        int newcomers = guest_.Count < most ? Lib.GetRand(2, 3) : Lib.Random(10) < 9 ? 0 : Lib.Random(2);
        for (int i = 0; i < newcomers; i++)
        {
            guest_.Add(new Guest(this, Lib.Random(data_.guest_.Length)));
        }
    }

    /// <summary>Hard rallies draw more judges, and a battle as many as any.</summary>
    private int GetPull()
    {
        const int LEAST = 3, MOST = 10;
        return IsBattle ? MOST : Math.Clamp(data_.difficult_ / 5, LEAST, MOST);
    }
}
