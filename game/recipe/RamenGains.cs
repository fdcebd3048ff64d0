namespace game;

/// <summary>What a new bowl gains on its way. Larger gains leave experience on the counter.</summary>
public sealed class RamenGains(RamenRecipe bowl) : FlyingGains(ROW_X, ROW_Y, ROW_STEP)
{
    /// <summary>Where the rows of the four figures are.</summary>
    public const int ROW_X = 142, ROW_Y = 134, ROW_STEP = 27;

    /// <summary>Gains below it leave no experience.</summary>
    private const int EXP_SHARE = 5;

    /// <summary>The most orbs that a launch leaves.</summary>
    private const int ORBS = 5;

    /// <summary>How long a research point flies, and then shines.</summary>
    public const int POINT_FRAMES = 10, SHINE_FRAMES = 12;

    /// <summary>Experience on the counter.</summary>
    public sealed class Orb
    {
        public int Amount, Size, Delay, X, Y, SpeedX, SpeedY;
    }

    public List<Orb> Orbs { get; } = [];

    /// <summary>What each figure has gained on this screen; every rank that this reaches is worth a research point.</summary>
    public int[] Gained { get; } = new int[4];

    /// <summary>The points that are on their way from the figures that brought them.</summary>
    public List<(int Param, int Frame)> Points { get; } = [];

    /// <summary>Those that have come.</summary>
    public int ResearchPoints { get; private set; }

    public override bool IsDone => base.IsDone && Points.Count == 0;

    public void Launch(int param, int amount) => Launch([(param, amount)]);

    public void Launch(List<(int Param, int Amount)> gains)
    {
        foreach (var (param, amount) in gains)
        {
            Throw(param, amount);
        }
        int experience = gains.Sum(gain => gain.Amount) / EXP_SHARE;
        if (experience > 0)
        {
            DropOrbs(experience);
        }
    }

    public override void Update()
    {
        Orbs.ForEach(Roll);
        MovePoints();
        base.Update();
    }

    protected override void Arrive(int param, int amount)
    {
        bowl.AddParam(param, amount);
        if (amount > 0)
        {
            int rank = RamenRecipe._getParamRank(false, Gained[param]);
            Gained[param] += amount;
            for (int ranks = RamenRecipe._getParamRank(false, Gained[param]) - rank; ranks > 0; ranks--)
            {
                Points.Add((param, -4 * Points.Count));
            }
        }
    }

    private void MovePoints()
    {
        for (int i = Points.Count - 1; i >= 0; i--)
        {
            var (param, frame) = Points[i];
            Points[i] = (param, frame + 1);
            if (frame + 1 == POINT_FRAMES)
            {
                ResearchPoints++;
                AppData.GetInstance().player_.AddResearchPoint(1);
            }
            else if (frame > POINT_FRAMES + SHINE_FRAMES)
            {
                Points.RemoveAt(i);
            }
        }
    }

    /// <summary>A few orbs at most; the first takes what the others can't hold.</summary>
    private void DropOrbs(int experience)
    {
        List<int> parts = [.. GainPieces.Cut(experience).Take(ORBS)];
        parts[0] += experience - parts.Sum();
        int delay = 0;
        foreach (int part in parts)
        {
            Orbs.Add(new Orb
            {
                Amount = part, Size = part >= 25 ? 2 : part >= 5 ? 1 : 0, Delay = delay++,
                X = (115 + Lib.Random(11)) * 100, Y = (63 - Lib.Random(20)) * 100, SpeedX = (Lib.Random(17) - 8) * 100, SpeedY = -(6 + Lib.Random(5)) * 100,
            });
        }
    }

    private static void Roll(Orb orb)
    {
        if (--orb.Delay >= 0)
        {
            return;
        }
        (orb.X, orb.SpeedX) = Bounce(orb.X + orb.SpeedX, orb.SpeedX, (LEFT + 10) * 100, (RIGHT - 6) * 100);
        orb.Y += orb.SpeedY;
        orb.SpeedY += 98;
        if (orb.Y > (FLOOR - 5) * 100)
        {
            (orb.Y, orb.SpeedX, orb.SpeedY) = ((FLOOR - 5) * 100, orb.SpeedX * 6 / 10, orb.SpeedY > 200 ? -orb.SpeedY * 4 / 10 : 0);
        }
    }
}
