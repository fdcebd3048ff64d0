namespace game;

/// <summary>
/// The prize machine: marbles fall past nails into bowls, the third one in a bowl wakes the stars, and these say which of the bowl's prizes
/// it pays. Only the rules are here; whoever shows the machine calls <see cref="Process"/> once a frame, and <see cref="TurnReel"/> while the stars turn.
/// </summary>
public sealed partial class Gacha
{
    /// <summary>Marbles that the trough holds, and how many are bought at once.</summary>
    public const int CREDIT_MAX = 12, CREDIT_ADD = 4;

    /// <summary>Marbles that fill the jar, and those that cook a bowl.</summary>
    public const int EXP_MAX = 18, COUNT_MAX = 3;

    /// <summary>No bowl is finished.</summary>
    private const int NONE = -1;

    /// <summary>Degrees by which the launcher's swing goes on in a frame.</summary>
    private const int SWING = 4;

    private readonly ResourceManager pictures_;
    private readonly IWatcher? watcher_;
    private readonly bool isLesson_;

    private int panelID_, stageID_, hitIndex_ = NONE;
    private int launcherX_, launcherY_, launcherWidth_, launcherHeight_, phase_;

    /// <param name="watcher">Who sees and hears what happens.</param>
    /// <param name="isLesson">The one free shot: nothing is saved, and it ends with three stars.</param>
    public Gacha(ResourceManager pictures, int stage, IWatcher? watcher = null, bool isLesson = false)
    {
        (pictures_, stageID_, watcher_, isLesson_) = (pictures, stage, watcher, isLesson);
        Field = new(pictures, Board);
        PlaceLauncher();
        ShuffleSpareReels();
    }

    /// <summary>What there is to see and hear at the machine, in the moment when it happens.</summary>
    public interface IWatcher
    {
        /// <summary>A marble touches a nail.</summary>
        void Touches(Ball ball, in Nail nail);

        /// <summary>A marble lies in a bowl now.</summary>
        void Lands(Ball ball, int hole);
    }

    /// <summary>Which cabinet: plain, silver or gold.</summary>
    public int Panel => panelID_;

    public int Stage => stageID_;

    public Layout Field { get; private set; }

    public List<Ball> Balls { get; } = [];

    /// <summary>The finished bowl whose prize is being decided or paid; -1 if there is none.</summary>
    public int HitIndex => hitIndex_;

    public bool IsPaying => hitIndex_ != NONE;

    /// <summary>The launcher's left edge.</summary>
    public int LauncherX => launcherX_;

    public GachaPanel Board => Hub.gachaPanelList_[stageID_];

    public int Credit => Board.credit_[panelID_].Get();

    /// <summary>Marbles in the jar.</summary>
    public int FeverCount => Board.feverCount_[panelID_].Get();

    private static AppData Hub => AppData.GetInstance();

    private ExInt[] Hits => Board.hitCount_[panelID_];

    /// <summary>Marbles in a bowl.</summary>
    public int GetHitCount(int hole) => Hits[hole].Get();

    /// <summary>Puts another board into a cabinet.</summary>
    public void Choose(int panel, int stage)
    {
        (panelID_, stageID_) = (panel, stage);
        Field = new(pictures_, Board);
    }

    /// <summary>One marble, and two in every bowl: whichever it meets is finished.</summary>
    public void PrepareLesson()
    {
        Board.credit_[panelID_].Set(1);
        foreach (var hits in Hits)
        {
            hits.Set(COUNT_MAX - 1);
        }
    }

    /// <summary>Drops a marble. False if there is none.</summary>
    public bool Fire()
    {
        if (Credit < 1)
        {
            return false;
        }
        Add(Board.credit_, -1);
        Balls.Add(new(pictures_, launcherX_ + launcherWidth_ / 2, launcherY_));
        return true;
    }

    /// <summary>Moves the launcher and all marbles by a frame. As soon as a bowl is finished, the others hang still.</summary>
    public void Process()
    {
        int speed = SwingLauncher();
        for (int i = Balls.Count - 1; i >= 0; i--)
        {
            var ball = Balls[i];
            if (Move(ball, speed))
            {
                continue;
            }
            Balls.RemoveAt(i);
            Land(ball);
            if (FindFullHole() is var full && full != NONE)
            {
                hitIndex_ = full;
                Spin(Lib.GetRand(LEAST_SPEED, MOST_SPEED));
                Save();
                return;
            }
            if (Balls.Count == 0)
            {
                Save();
            }
        }
    }

    private void Add(ExInt[] counts, int value) => counts[panelID_].Set(counts[panelID_].Get() + value);

    private void Land(Ball ball)
    {
        int hole = Field.HoleAt(ball.X, Field.Bottom - ball.Radius, Hits.Length);
        Add(Board.feverCount_, 1);
        Hits[hole].Set(Hits[hole].Get() + 1);
        watcher_?.Lands(ball, hole);
    }

    private int FindFullHole()
    {
        for (int hole = 0; hole < Hits.Length; hole++)
        {
            if (Hits[hole].Get() >= COUNT_MAX)
            {
                return hole;
            }
        }
        return NONE;
    }

    private void PlaceLauncher()
    {
        var launcher = pictures_.seb[RESGACHA_SEB_FIRING_PORTS].Get(0, 0);
        (launcherWidth_, launcherHeight_) = (launcher.W, launcher.H);
        (launcherX_, launcherY_) = (SwungTo, Field.Area.Y);
    }

    /// <summary>How far the launcher swings from the middle.</summary>
    private int Reach => (Field.Area.Width - launcherWidth_) / 2;

    private int SwungTo => Field.Area.X + Reach + (int)(Lib.Sin(phase_) * Reach);

    /// <summary>The answer is how far it went.</summary>
    private int SwingLauncher()
    {
        int old = launcherX_;
        phase_ = (phase_ + SWING) % 360;
        launcherX_ = SwungTo;
        return launcherX_ - old;
    }
}
