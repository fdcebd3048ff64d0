namespace game;

/// <summary>What a bowl gains jumps out of it in pieces, bounces, and flies to the figure that it raises. Only there it counts.</summary>
/// <param name="rowX">Where the icons of the four figures stand.</param>
public abstract class FlyingGains(int rowX, int rowY, int rowStep)
{
    private const int FREE_FRAMES = 10, HOMING_FRAMES = 10, GRAVITY = 49, SIZE = 16, DIGIT_FRAMES = 9;

    /// <summary>The field in which pieces bounce.</summary>
    private const int LEFT = 62, RIGHT = 189, FLOOR = 118;

    /// <summary>A piece of a gain; places and speeds in hundredths.</summary>
    public sealed class Piece
    {
        public int Param, Amount, Delay, X, Y, SpeedX, SpeedY, Frame;
        public float Scale;
        internal int fromX_, fromY_;

        internal int Size => (int)(SIZE * Scale);
    }

    /// <summary>The sum that a figure has just gained, which jumps beside it.</summary>
    public sealed class Sum
    {
        public int Amount, Frame;
    }

    public List<Piece> Pieces { get; } = [];

    /// <summary>One for each figure; null when nothing was gained just now.</summary>
    public Sum?[] Sums { get; } = new Sum?[4];

    /// <summary>Nothing flies or jumps any more.</summary>
    public virtual bool IsDone => Pieces.Count == 0 && Array.TrueForAll(Sums, sum => sum == null);

    /// <summary>Cuts a gain or loss up and lets the pieces fly.</summary>
    protected void Throw(int param, int amount)
    {
        foreach (int part in GainPieces.Cut(amount))
        {
            Pieces.Add(Jump(param, part));
        }
    }

    /// <summary>Moves everything on by a frame.</summary>
    public virtual void Update()
    {
        for (int i = 0; i < Sums.Length; i++)
        {
            if (Sums[i] is { } sum && ++sum.Frame >= Lib.GetNumWidth(sum.Amount) * DIGIT_FRAMES)
            {
                Sums[i] = null;
            }
        }
        for (int i = Pieces.Count - 1; i >= 0; i--)
        {
            if (--Pieces[i].Delay < 0 && Fly(Pieces[i]))
            {
                Land(Pieces[i]);
                Pieces.RemoveAt(i);
            }
        }
    }

    /// <summary>A piece has come to its figure.</summary>
    protected abstract void Arrive(int param, int amount);

    private static (int Place, int Speed) Bounce(int place, int speed, int low, int high) =>
        place < low ? (low, -speed / 2) : place > high ? (high, -speed / 2) : (place, speed);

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
    private bool Fly(Piece piece)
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
        piece.X = Graph.Easing(piece.fromX_, (rowX - middle) * 100, HOMING_FRAMES, frame, 100);
        piece.Y = Graph.Easing(piece.fromY_, (rowY + piece.Param * rowStep - middle) * 100, HOMING_FRAMES, frame, 100);
        return frame > HOMING_FRAMES;
    }

    private void Land(Piece piece)
    {
        Arrive(piece.Param, piece.Amount);
        if (Sums[piece.Param] is not { } sum)
        {
            // Each figure has a note of its own.
            AppData.GetInstance().PlaySe(RESSND_SE_GACHA_CHIME + piece.Param);
            sum = Sums[piece.Param] = new Sum();
        }
        sum.Amount += piece.Amount;
        sum.Frame = 0;
    }
}
