namespace game;

/// <summary>The stars, the prize that they decide, and the turn for nothing that a full jar brings.</summary>
public sealed partial class Gacha
{
    /// <summary>The reel's speed and place are counted in tenths of a pixel; a symbol is 18 pixels high.</summary>
    public const int SYMBOL = 180;

    private const int SYMBOLS = 50, LEAST_SPEED = 1000, MOST_SPEED = 5000, FEVER_SPEED = 1000;

    /// <summary>From here on the reel creeps, and it stops where a symbol stands straight.</summary>
    private const int SLOW = 12, CREEP = 10;

    private const int THREE_STARS = 2;

    /// <summary>One to three stars, as 0 to 2, on the reels of the plain, the silver and the gold cabinet.</summary>
    private static readonly byte[][] reels_ =
    [
        ReadReel("01002010110002001100012010020100100200100011020100"),
        ReadReel("20110210221202211102102011201021210112010212102121"),
        ReadReel("12102222120122112202121201222102122112121221102122"),
    ];

    private int reelPlace_, reelOffset_, reelSpeed_;
    private bool isFever_;

    /// <summary>One to three stars, as 0 to 2, in the reel's middle line.</summary>
    public int Stars => StarsAt(reelPlace_ + 1);

    /// <summary>The number of the finished bowl's list of prizes, and what it holds for these stars.</summary>
    public GachaPrize Prizes => Hub.gachaPrizeList_[Board.inputLv_[hitIndex_]];

    public int[]? Prize => Prizes.get_[Stars];

    /// <summary>This turn of the stars was for nothing.</summary>
    public bool IsFever => isFever_;

    private byte[] Reel => reels_[isLesson_ ? ^1 : panelID_];

    /// <summary>Turns the reel by a frame. False when it stands.</summary>
    public bool TurnReel() => TurnReel(ref reelPlace_, ref reelOffset_, ref reelSpeed_);

    /// <summary>Which stars will come, and after how many frames: the reel's speed decides it when it starts.</summary>
    public (int Stars, int Frames) Foresee()
    {
        int frames = 1;
        for (var (place, offset, speed) = (reelPlace_, reelOffset_, reelSpeed_); ; frames++)
        {
            if (!TurnReel(ref place, ref offset, ref speed))
            {
                return (StarsAt(place + 1), frames);
            }
        }
    }

    /// <summary>
    /// Hands over the prize and empties the bowl. True if the jar is full: then the stars turn once more for the same bowl, after
    /// <see cref="DrainJar"/> has emptied it.
    /// </summary>
    public bool Pay()
    {
        var (prizes, stars) = (Prizes, Stars);
        int row = prizes.reserve_[stars];
        if (Lib.CheckLength(prizes.find_[stars], row))
        {
            prizes.find_[stars][row] = 0;
            prizes.count_[stars][row]++;
        }
        Get.Add(prizes.get_[stars]);
        prizes.get_[stars] = null;
        // Another bowl may hold the same look.
        Array.ForEach(Hub.gachaPrizeList_, list => list.Shuffle(isLesson_));
        Hits[hitIndex_].Set(0);
        isFever_ = !isFever_ && !isLesson_ && FeverCount >= EXP_MAX;
        if (!isFever_)
        {
            hitIndex_ = NONE;
            Save();
        }
        return isFever_;
    }

    /// <summary>Takes a marble out of the full jar. False when it is empty, and the stars turn again.</summary>
    public bool DrainJar()
    {
        if (FeverCount > 0)
        {
            Add(Board.feverCount_, -1);
            return true;
        }
        Spin(FEVER_SPEED);
        return false;
    }

    private static byte[] ReadReel(string symbols) => [.. symbols.Select(symbol => (byte)(symbol - '0'))];

    private int StarsAt(int place) => Reel[place % SYMBOLS];

    private void Spin(int speed) => (reelOffset_, reelSpeed_) = (0, speed);

    private bool TurnReel(ref int place, ref int offset, ref int speed)
    {
        bool isSlow = speed <= SLOW;
        if (isSlow && offset < CREEP && (!isLesson_ || StarsAt(place + 1) == THREE_STARS))
        {
            return false;
        }
        speed = isSlow ? CREEP : speed * 90 / 100;
        offset += speed;
        place = (place + offset / SYMBOL) % SYMBOLS;
        offset %= SYMBOL;
        return true;
    }
}
