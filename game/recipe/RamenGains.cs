namespace game;

/// <summary>
/// What a new bowl gains on its way: pieces jump out of it, bounce, and fly to the figure that they raise. Only there they count.
/// Larger gains leave experience on the counter.
/// </summary>
public sealed class RamenGains(RamenRecipe bowl)
{
    private const int FREE_FRAMES = 10, HOMING_FRAMES = 10, GRAVITY = 49, SIZE = 16;

    /// <summary>The field in which pieces bounce.</summary>
    private const int LEFT = 62, RIGHT = 189, FLOOR = 118;

    /// <summary>Where the rows of the four figures are.</summary>
    public const int ROW_X = 142, ROW_Y = 134, ROW_STEP = 27;

    /// <summary>Gains below it leave no experience.</summary>
    private const int EXP_SHARE = 5;

    /// <summary>A piece of a gain; places and speeds in hundredths.</summary>
    public sealed class Piece
    {
        public int Param, Amount, Delay, X, Y, SpeedX, SpeedY, Frame;
        public float Scale;
        internal int fromX_, fromY_;

        internal int Size => (int)(SIZE * Scale);
    }

    /// <summary>Experience on the counter.</summary>
    public sealed class Orb
    {
        public int Amount, Size, Delay, X, Y, SpeedX, SpeedY;
    }

    /// <summary>The sum that a figure has just gained, which jumps beside it.</summary>
    public sealed class Sum
    {
        public int Amount, Frame;
    }

    public List<Piece> Pieces { get; } = [];

    public List<Orb> Orbs { get; } = [];

    /// <summary>One for each figure; null when nothing was gained just now.</summary>
    public Sum[] Sums { get; } = new Sum[4];

    /// <summary>What each figure has gained on this screen; every rank that this reaches is worth a research point.</summary>
    public int[] Gained { get; } = new int[4];

    public int ResearchPoints { get; private set; }

    /// <summary>Nothing flies or jumps any more.</summary>
    public bool IsDone => Pieces.Count == 0 && Array.TrueForAll(Sums, sum => sum == null);

    public void Launch(int param, int amount) => Launch([(param, amount)]);

    public void Launch(List<(int Param, int Amount)> gains)
    {
        foreach (var (param, amount) in gains)
        {
            foreach (int part in GainPieces.Cut(amount))
            {
                Pieces.Add(Jump(param, part));
            }
        }
        int experience = gains.Sum(gain => gain.Amount) / EXP_SHARE;
        if (experience > 0)
        {
            DropOrbs(experience);
        }
    }

    /// <summary>Moves everything on by a frame.</summary>
    public void Update()
    {
        Orbs.ForEach(Roll);
        for (int i = 0; i < Sums.Length; i++)
        {
            if (Sums[i] != null && ++Sums[i].Frame >= Lib.GetNumWidth(Sums[i].Amount) * 9)
            {
                Sums[i] = null;
            }
        }
        for (int i = Pieces.Count - 1; i >= 0; i--)
        {
            if (--Pieces[i].Delay < 0 && Fly(Pieces[i]))
            {
                Arrive(Pieces[i]);
                Pieces.RemoveAt(i);
            }
        }
    }

    private Piece Jump(int param, int amount)
    {
        float scale = GainPieces.GetScale(amount);
        int angle = 220 + Lib.Random(101), speed = 100 + Lib.Random(401);
        int size = (int)(SIZE * scale);
        return new Piece
        {
            Param = param, Amount = amount, Scale = scale, Delay = Pieces.Count / 2,
            X = (120 - size / 2) * 100, Y = (63 - size / 2) * 100,
            SpeedX = (int)(Lib.Cos(angle) * 2 * speed), SpeedY = (int)(Lib.Sin(angle) * 2 * speed),
        };
    }

    /// <summary>Bounces for a while, then goes to its row; true when it is there.</summary>
    private static bool Fly(Piece piece)
    {
        piece.Frame++;
        if (piece.Frame <= FREE_FRAMES)
        {
            (piece.X, piece.SpeedX) = Bounce(piece.X + piece.SpeedX, piece.SpeedX, LEFT * 100, (RIGHT - piece.Size) * 100);
            (piece.Y, piece.SpeedY) = Bounce(piece.Y + piece.SpeedY, piece.SpeedY, 0, (FLOOR - piece.Size) * 100);
            piece.SpeedY += GRAVITY;
            (piece.fromX_, piece.fromY_) = (piece.X, piece.Y);
            return false;
        }
        int frame = piece.Frame - FREE_FRAMES, middle = (piece.Size - SIZE) / 2;
        piece.X = Graph.Easing(piece.fromX_, (ROW_X - middle) * 100, HOMING_FRAMES, frame, 100);
        piece.Y = Graph.Easing(piece.fromY_, (ROW_Y + piece.Param * ROW_STEP - middle) * 100, HOMING_FRAMES, frame, 100);
        return frame > HOMING_FRAMES;
    }

    private static (int Place, int Speed) Bounce(int place, int speed, int low, int high) =>
        place < low ? (low, -speed / 2) : place > high ? (high, -speed / 2) : (place, speed);

    private void Arrive(Piece piece)
    {
        bowl.AddParam(piece.Param, piece.Amount);
        if (piece.Amount > 0)
        {
            int rank = RamenRecipe._getParamRank(false, Gained[piece.Param]);
            Gained[piece.Param] += piece.Amount;
            int ranks = RamenRecipe._getParamRank(false, Gained[piece.Param]) - rank;
            ResearchPoints += ranks;
            AppData.GetInstance().player_.AddResearchPoint(ranks);
        }
        if (Sums[piece.Param] == null)
        {
            AppData.GetInstance().PlaySe(RESSND_SE_COMBO_3);
            Sums[piece.Param] = new Sum();
        }
        Sums[piece.Param].Amount += piece.Amount;
        Sums[piece.Param].Frame = 0;
    }

    private void DropOrbs(int experience)
    {
        int delay = 0;
        foreach (int part in GainPieces.Cut(experience).Take(5))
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
