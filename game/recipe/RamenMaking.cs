namespace game;

/// <summary>
/// How a bowl comes about: one after the other the soup's figures meet those of the noodles, and each meeting adds to the bowl.
/// In the end both are rewarded for suiting one another.
/// </summary>
public sealed class RamenMaking
{
    private const int NOODLES = 4;
    private const int SPREAD_FRAMES = 20, COME_FRAMES = 5;

    /// <summary>How far a figure of the noodles jumps at the soup's, frame by frame; it meets it at the farthest point.</summary>
    private static readonly int[] jump_ = [10, 12, 0];

    private static readonly (int X, int Y)[] shake_ = [(3, -2), (-3, 2), (1, 1), (-2, -1)];

    public enum Step { Spread, Next, Come, Meet, Bonus, Done }

    /// <summary>The plate of a figure; it goes from one place to another.</summary>
    public sealed class Plate(bool soup, int index, int x, int y, int w, int goalX, int goalY)
    {
        public bool IsSoup => soup;

        public int Index => index;

        public int X { get; internal set; } = x;

        public int Y { get; internal set; } = y;

        public int Width { get; internal set; } = w;

        /// <summary>It is being met right now.</summary>
        public bool IsLit { get; internal set; }

        internal int fromX_ = x, fromY_ = y, fromWidth_ = w, goalX_ = goalX, goalY_ = goalY, frame_;

        internal void MoveTo(int length, int frame)
        {
            X = Graph.Easing(fromX_, goalX_, length, frame, 100);
            Y = Graph.Easing(fromY_, goalY_, length, frame, 100);
        }
    }

    private static AppData Hub => AppData.GetInstance();

    private int frame_;

    public RamenMaking(RamenRecipe bowl)
    {
        (Bowl, Gains) = (bowl, new RamenGains(bowl));
        int[] widths = [44, 44, 53, 63], places = [20, 63, 106, 158];
        for (int i = 0; i < NOODLES; i++)
        {
            Noodles.Add(new Plate(false, i, places[i], 30, widths[i], 0, 25 * i + 15));
        }
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            Soup.Add(new Plate(true, i, i % 4 * 50 + 20, i / 4 * 30 + 60, 50, 189, 11 * i + 13));
        }
    }

    public RamenRecipe Bowl { get; }

    public RamenGains Gains { get; }

    public Step Phase { get; private set; }

    public List<Plate> Noodles { get; } = [];

    /// <summary>Those that still have to be met; the first is next.</summary>
    public List<Plate> Soup { get; } = [];

    public FallingNoodles Strand { get; } = new();

    /// <summary>Null for dishes in a bowlful of soup.</summary>
    public DishPouring Pouring { get; private set; }

    /// <summary>Frames since the bonus was given; -1 before.</summary>
    public int BonusFrame { get; private set; } = -1;

    /// <summary>One step of everything that moves.</summary>
    public void Update()
    {
        Gains.Update();
        Pouring?.Update();
        if (Phase != Step.Spread)
        {
            Strand.Update(Soup.Count < 2);
        }
        switch (Phase)
        {
            case Step.Spread:
                Spread();
                break;
            case Step.Next:
                Phase = Soup.Count > 0 ? Step.Come : Step.Bonus;
                frame_ = 0;
                break;
            case Step.Come:
                Come(Soup[0]);
                break;
            case Step.Meet:
                Meet(Soup[0]);
                break;
            case Step.Bonus:
                GiveBonus();
                break;
        }
    }

    private void Spread()
    {
        frame_++;
        foreach (var plate in (IEnumerable<Plate>)[.. Noodles, .. Soup])
        {
            plate.MoveTo(SPREAD_FRAMES, frame_);
            plate.Width = plate.IsSoup ? plate.Width : Graph.Easing(plate.fromWidth_, 63, SPREAD_FRAMES, frame_, 100);
        }
        if (frame_ == SPREAD_FRAMES && Bowl.mainType_ != RamenRecipe.MAIN_TYPE_RAMEN)
        {
            Pouring = new(Bowl.mainType_);
        }
        if (frame_ <= SPREAD_FRAMES || Pouring?.IsReady == false)
        {
            return;
        }
        foreach (var plate in (IEnumerable<Plate>)[.. Noodles, .. Soup])
        {
            (plate.fromX_, plate.fromY_) = (plate.X, plate.Y);
            (plate.goalX_, plate.goalY_) = (95, 49);
        }
        Phase = Step.Next;
    }

    private void Come(Plate soup)
    {
        soup.MoveTo(COME_FRAMES, ++frame_);
        if (frame_ <= COME_FRAMES)
        {
            return;
        }
        (soup.fromX_, soup.fromY_, soup.frame_) = (soup.X, soup.Y, -1);
        for (int i = 0; i < NOODLES; i++)
        {
            Noodles[i].frame_ = -i * jump_.Length - 1;
        }
        Phase = Step.Meet;
    }

    private void Meet(Plate soup)
    {
        Shake(soup);
        bool jumps = false;
        foreach (var plate in Noodles)
        {
            plate.frame_++;
            bool now = Lib.CheckLength(jump_, plate.frame_);
            plate.X = plate.fromX_ + (now ? jump_[plate.frame_] : 0);
            plate.IsLit = now && jump_[plate.frame_] > 0;
            soup.IsLit |= plate.IsLit;
            jumps |= plate.frame_ < jump_.Length;
            if (now && plate.frame_ == 1)
            {
                Cook(soup, plate);
            }
        }
        if (!jumps && (Soup.Count > 1 || Gains.IsDone))
        {
            Soup.RemoveAt(0);
            Phase = Step.Next;
        }
    }

    private static void Shake(Plate soup)
    {
        soup.IsLit = false;
        var (x, y) = Lib.CheckLength(shake_, soup.frame_) ? shake_[soup.frame_] : (0, 0);
        (soup.X, soup.Y) = (soup.fromX_ + x, soup.fromY_ + y);
        soup.frame_ = Lib.CheckLength(shake_, soup.frame_) ? soup.frame_ + 1 : -1;
    }

    private void Cook(Plate soup, Plate noodles)
    {
        var gains = Hub.ramenCalcList_[soup.Index].GetParam(noodles.Index, Bowl.soup_, Bowl.noodles_);
        Hub.PlaySe(gains.Size() > 0 ? RESSND_SE_PARAM_UP : RESSND_SE_MISS);
        Gains.Launch([.. gains.Select(gain => (gain[0], gain[1]))]);
        soup.frame_ = 0;
    }

    /// <summary>Raises one to four figures, the more and the higher, the better noodles and soup suit one another.</summary>
    private void GiveBonus()
    {
        if (BonusFrame >= 0)
        {
            BonusFrame++;
            Phase = BonusFrame > 60 && Gains.IsDone ? Step.Done : Step.Bonus;
            return;
        }
        if (!Gains.IsDone)
        {
            return;
        }
        int grade = Compati.GetCompati(Bowl.noodles_, Bowl.soup_) + 1;
        Gains.Launch([.. Lib.GetRandTable(NOODLES).Take(grade).Select(param => (param, BonusOf(param)))]);
        BonusFrame = 0;

        int BonusOf(int param)
        {
            int gain = Lib.GetRatioValue(Math.Min(Bowl.GetParam(param, false) * grade * 5 / 100, 200), 80, 120);
            return gain < 3 ? 2 : gain;
        }
    }
}
