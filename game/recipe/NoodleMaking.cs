namespace game;

/// <summary>
/// Noodles in the making, from the first drop of water to the plate. The machine kneads; then a light runs round the cells that were
/// dealt and stops at four of them, two for flavour and two for firmness. What is drawn follows from <see cref="Phase"/> and
/// <see cref="Frame"/>.
/// </summary>
public sealed class NoodleMaking
{
    /// <summary>Cells that the light stops at.</summary>
    public const int STOPS = 4;

    private const int CELL = 1000, MIX_FRAMES = 38;

    private readonly int[][] cells_;

    /// <param name="noodles">They get the cells, and in the end what was won.</param>
    public NoodleMaking(NoodlesRecipe.WorkNoodles noodles)
    {
        noodles.DecideParam();
        (Noodles, cells_) = (noodles, noodles.randParams_);
        Begin(Step.Gauge);
    }

    public enum Step
    {
        Gauge, Water, Knead, Brine, Mix, PutBack, ComeOut, Pause,
        /// <summary>The light runs, stops, perhaps at a research point, and the cell goes to its place.</summary>
        Spin, Point, Flash, Fly, Count,
        Total, Labels, Gain, Finished, Plate, Complete, Done,
    }

    public NoodlesRecipe.WorkNoodles Noodles { get; }

    public Step Phase { get; private set; }

    public int Frame { get; private set; }

    /// <summary>For how long the machine has been running.</summary>
    public int Running { get; private set; }

    /// <summary>Where the light is and where it stops, in thousandths of a cell.</summary>
    public int Light { get; private set; }
    public int Target { get; private set; }

    /// <summary>The cells it has stopped at, in order. The last one is on its way during the steps from Point to Count.</summary>
    public List<int> Picks { get; } = [];

    /// <summary>The research points in the last one.</summary>
    public int Points { get; private set; }

    public int LitCell => Light / CELL % cells_.Length;

    private static AppData Hub => AppData.GetInstance();

    private int Length => Phase switch
    {
        Step.Water or Step.Brine => 14,
        Step.Knead => 36,
        Step.PutBack => 18,
        Step.ComeOut => 27,
        Step.Point => 32,
        Step.Flash or Step.Fly or Step.Finished => 6,
        Step.Total => 31,
        Step.Gain or Step.Complete => 20,
        Step.Plate => 13,
        _ => 11,
    };

    /// <summary>What is won for flavour (0) or firmness (1). Cells that lose take nothing away.</summary>
    public int GetBonus(int box) => Picks.Skip(2 * box).Take(2).Sum(cell => Math.Max(cells_[cell][1], 0));

    /// <summary>Goes on by a frame.</summary>
    public void Update()
    {
        Running += Phase is > Step.Water and < Step.PutBack ? 1 : 0;
        Frame++;
        if (Phase == Step.Spin ? Turn() : Phase == Step.Mix ? Running >= MIX_FRAMES : Frame >= Length)
        {
            Leave();
        }
    }

    /// <summary>Uses the materials up and answers the noodles, which are also written down.</summary>
    public NoodlesRecipe TakeOut()
    {
        var recipe = Noodles.GetNoodlesRecipe();
        Noodles.Wheat?.Add(-1);
        Noodles.Brine?.Add(-1);
        Hub.player_.count_[Player.COUNT_CREATE_NOODLE]++;
        Hub.player_.AddNoodlesRecipeLog(recipe);
        return recipe;
    }

    private void Leave()
    {
        switch (Phase)
        {
            case Step.Knead when Noodles.Brine == null:
                Begin(Step.Mix);
                break;
            case Step.Pause:
                Spin();
                break;
            case Step.Spin:
                Picks.Add(LitCell);
                bool point = cells_[LitCell][0] == NoodlesRecipe.WorkNoodles.CELL_BONUS;
                Points = point ? Lib.GetRand(8, 12) : 0;
                Begin(point ? Step.Point : Step.Flash);
                break;
            case Step.Point:
                Get.Add(Get.PointsOrVouchers(Points));
                Begin(Step.Flash);
                break;
            case Step.Count when Picks.Count < STOPS:
                Spin();
                break;
            case Step.Gain:
                Noodles.addParam_[NoodlesMaterial.PARAM_FLAVOR] += GetBonus(0);
                Noodles.addParam_[NoodlesMaterial.PARAM_TEXTURE] += GetBonus(1);
                Begin(Step.Finished);
                break;
            case Step.Done:
                break;
            default:
                Begin(Phase + 1);
                break;
        }
    }

    private void Begin(Step step)
    {
        (Phase, Frame) = (step, 0);
        int sound = step switch
        {
            Step.Gauge => RESSND_SE_PARAM_UP,
            Step.Water or Step.Brine => RESSND_SE_SASAXTU,
            Step.Knead => RESSND_SE_CHARGE,
            Step.ComeOut => RESSND_SE_SEIMEN_VIB,
            Step.Count => cells_[Picks[^1]][1] < 0 ? RESSND_SE_CRITICAL : RESSND_SE_MONEY_NYUUKIN,
            Step.Total => RESSND_SE_GOUKEICHI,
            Step.Gain => RESSND_SE_DENKYU,
            Step.Complete => RESSND_SE_KIRAN_2,
            _ => -1,
        };
        if (sound >= 0)
        {
            Hub.PlaySe(sound);
        }
    }

    /// <summary>Sends the light to one of the cells that are left for it, once round and a bit more.</summary>
    private void Spin()
    {
        int[] left = [.. Enumerable.Range(0, cells_.Length).Where(i => cells_[i][2] == 0 && !Picks.Contains(i))];
        int from = LitCell, to = left[Lib.Random(left.Length)] + cells_.Length;
        to += to - from < cells_.Length ? cells_.Length : 0;
        (Light, Target) = (from * CELL, to * CELL);
        Begin(Step.Spin);
    }

    /// <summary>Moves the light, slower over the last cells; true when it has arrived.</summary>
    private bool Turn()
    {
        int way = Target - Light;
        Light += way >= 3 * CELL ? 1500 : 1500 / (6 - way / CELL * 2);
        return Light >= Target;
    }
}
