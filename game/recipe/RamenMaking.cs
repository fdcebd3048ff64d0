namespace game;

/// <summary>
/// How a bowl comes about: one after the other the soup's figures meet those of the noodles, and each meeting adds to the bowl.
/// In the end both are rewarded for suiting one another.
/// </summary>
public sealed class RamenMaking
{
    private const int NOODLES = 4;
    private const int BEGIN_FRAMES = 21, COME_FRAMES = 8, MEET_FRAMES = 3, BONUS_FRAMES = 60;

    private readonly RamenRecipe bowl_;
    private readonly IEnumerator<int> pauses_;
    private int pause_;

    public RamenMaking(RamenRecipe bowl)
    {
        (bowl_, Gains) = (bowl, new RamenGains(bowl));
        pauses_ = Make();
    }

    public RamenGains Gains { get; }

    public bool HasBonus { get; private set; }

    public bool IsDone { get; private set; }

    private static AppData Hub => AppData.GetInstance();

    /// <summary>One step of everything that moves.</summary>
    public void Update()
    {
        Gains.Update();
        if (--pause_ < 1)
        {
            IsDone = !pauses_.MoveNext();
            pause_ = pauses_.Current;
        }
    }

    /// <summary>Answers after how many frames it goes on.</summary>
    private IEnumerator<int> Make()
    {
        yield return BEGIN_FRAMES;
        for (int soup = 0; soup < SoupRecipe.PARAM_END; soup++)
        {
            yield return COME_FRAMES;
            for (int noodles = 0; noodles < NOODLES; noodles++)
            {
                Mix(soup, noodles);
                yield return MEET_FRAMES;
            }
        }
        while (!Gains.IsDone)
        {
            yield return 1;
        }
        GiveBonus();
        yield return BONUS_FRAMES;
        while (!Gains.IsDone)
        {
            yield return 1;
        }
    }

    private void Mix(int soup, int noodles)
    {
        var gains = Hub.ramenCalcList_[soup].GetParam(noodles, bowl_.soup_, bowl_.noodles_);
        if (gains.Size() > 0)
        {
            // Each of the soup's figures begins a step higher than the one before.
            Hub.PlayGain(soup + noodles);
        }
        else
        {
            Hub.PlaySe(RESSND_SE_MISS);
        }
        Gains.Launch([.. gains.Select(gain => (gain[0], gain[1]))]);
    }

    /// <summary>Raises one to four figures, the more and the higher, the better noodles and soup suit one another.</summary>
    private void GiveBonus()
    {
        int grade = Compati.GetCompati(bowl_.noodles_, bowl_.soup_) + 1;
        Gains.Launch([.. Lib.GetRandTable(NOODLES).Take(grade).Select(param => (param, BonusOf(param)))]);
        HasBonus = true;

        int BonusOf(int param)
        {
            int gain = Lib.GetRatioValue(Math.Min(bowl_.GetParam(param, false) * grade * 5 / 100, 200), 80, 120);
            return gain < 3 ? 2 : gain;
        }
    }
}
