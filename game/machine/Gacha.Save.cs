namespace game;

/// <summary>The machine has a record of its own beside the saved game, so that nobody shoots twice.</summary>
public sealed partial class Gacha
{
    /// <summary>The jar takes more marbles than it needs, while the stars turn for others.</summary>
    private const int MOST_BALLS = CREDIT_MAX, MOST_IN_JAR = 1000;

    /// <summary>The record has room for these reels; nothing turns them.</summary>
    private const int SPARE_SYMBOLS = 60, SPARE_STARS = 10;

    private readonly int[][] spareReels_ = new int[GachaPanel.PANEL_LIST.Length][];

    private static byte[] Record
    {
        get => Hub.sysSave_.bins[AppData.SYSSAVEB_GACHA];
        set => Hub.sysSave_.bins[AppData.SYSSAVEB_GACHA] = value;
    }

    /// <summary>Opens the machine as it was left. If its record is damaged, everything about it begins anew.</summary>
    public static Gacha Open(ResourceManager pictures, IWatcher? watcher)
    {
        if (Record is { Length: > 0 } record)
        {
            try
            {
                var machine = new Gacha(pictures, 0, watcher);
                machine.Transfer(new(new ByteArrayInputStream(record)));
                machine.Check();
                return machine;
            }
            catch (Exception damage) when (Lib.IsDamage(damage))
            {
                Forget();
            }
        }
        else
        {
            // The free shot leaves bowls behind that are nearly done, and its marble in the jar.
            Array.ForEach(Hub.gachaPanelList_, board => board.ResetPlay());
            Hub.gachaPanelList_[0].feverCount_[0].Set(Hub.CheckEvent(FixEvent.EV_GACHA_TUTORIAL_END) ? 1 : 0);
        }
        return new(pictures, 0, watcher);
    }

    /// <summary>Keeps the machine, and saves the game at the end of this frame.</summary>
    public void Save()
    {
        if (!isLesson_)
        {
            var record = new ByteArrayOutputStream();
            Transfer(new(record));
            Record = record.ToByteArray();
            Hub.AutoSave();
        }
    }

    private static void Forget()
    {
        Array.ForEach(Hub.gachaPanelList_, board => board.ResetPlay());
        Array.ForEach(Hub.gachaPrizeList_, prizes => prizes.NewGame());
    }

    private void Transfer(SaveStream stream)
    {
        stream.Value(ref panelID_);
        stream.Value(ref stageID_);
        if (stream.Loading)
        {
            Expect(Lib.CheckLength(GachaPanel.PANEL_LIST, panelID_) && Lib.CheckLength(Hub.gachaPanelList_, stageID_), "board");
            Field = new(pictures_, Board);
        }
        TransferBalls(stream);
        stream.Value(ref launcherX_);
        stream.Value(ref launcherY_);
        stream.Value(ref launcherWidth_);
        stream.Value(ref launcherHeight_);
        stream.Value(ref phase_);
        stream.Spare(1);
        stream.Spare(1);
        stream.Value(ref hitIndex_);
        stream.Spare(0);
        stream.Spare(0);
        stream.Spare(0);
        int reels = spareReels_.Length;
        stream.Value(ref reels);
        Expect(reels == spareReels_.Length, "reels");
        for (int i = 0; i < reels; i++)
        {
            stream.Ints(ref spareReels_[i]!);
        }
        stream.Value(ref reelPlace_);
        stream.Value(ref reelOffset_);
        stream.Value(ref reelSpeed_);
        TransferRows(stream, Hub.gachaPanelList_, new() { inputLv_ = [] }, (board, os) => board.PlaySave(os), (board, ism) => board.PlayLoad(ism));
        TransferRows(stream, Hub.gachaPrizeList_, new() { star1_ = [], star2_ = [], star3_ = [] }, (prizes, os) => prizes.PlaySave(os), (prizes, ism) => prizes.PlayLoad(ism));
    }

    private void TransferBalls(SaveStream stream)
    {
        int count = Balls.Count;
        stream.Value(ref count);
        Expect(count is >= 0 and <= MOST_BALLS, "number of marbles");
        for (int i = 0; i < count; i++)
        {
            var ball = stream.Loading ? new Ball() : Balls[i];
            stream.Record(ref ball);
            if (stream.Loading)
            {
                Balls.Add(ball);
            }
        }
    }

    /// <summary>Each row keeps its place; what is there for rows that the game has no more goes to a spare one.</summary>
    private static void TransferRows<T>(SaveStream stream, T[] rows, T spare, Action<T, OutputStream> save, Action<T, InputStream> load)
    {
        int count = rows.Length;
        stream.Value(ref count);
        for (int i = 0; i < count; i++)
        {
            var row = i < rows.Length ? rows[i] : spare;
            stream.Part(os => save(row, os), ism => load(row, ism));
        }
    }

    /// <summary>A record can be whole and still tell of things that never happen.</summary>
    private void Check()
    {
        Expect(hitIndex_ == NONE || Lib.CheckLength(Hits, hitIndex_) && GetHitCount(hitIndex_) >= COUNT_MAX, "finished bowl");
        Expect(reelPlace_ is >= 0 and < SYMBOLS && reelOffset_ is >= 0 and < SYMBOL && reelSpeed_ is >= 0 and <= MOST_SPEED, "reel");
        Expect(!Balls.Exists(ball => ball.IsAbsurd || !IsInField(ball)), "marbles");
        foreach (var board in Hub.gachaPanelList_)
        {
            Expect(AreCounts(board.credit_, CREDIT_MAX) && AreCounts(board.feverCount_, MOST_IN_JAR), "counts");
            Expect(Array.TrueForAll(board.hitCount_, hits => AreCounts(hits, COUNT_MAX)), "bowls");
        }
        // The launcher's size is the picture's, whatever it was.
        phase_ %= 360;
        PlaceLauncher();
    }

    private bool IsInField(Ball ball) =>
        ball.X >= Field.Area.X && ball.X <= Field.Area.X + Field.Area.Width && ball.Y >= Field.Area.Y - ball.Radius && ball.Y <= Field.Bottom;

    private static bool AreCounts(ExInt[] counts, int most) => Array.TrueForAll(counts, count => count.Get() >= 0 && count.Get() <= most);

    private static void Expect(bool isTrue, string what)
    {
        if (!isTrue)
        {
            throw new InvalidDataException($"The prize machine's record has an impossible {what}.");
        }
    }

    /// <summary>Thirty symbols on the last one stand for three stars, and none for one.</summary>
    private void ShuffleSpareReels()
    {
        for (int panel = 0; panel < spareReels_.Length; panel++)
        {
            int many = SPARE_STARS * (panel + 1);
            spareReels_[panel] = Array.ConvertAll(Lib.GetRandTable(SPARE_SYMBOLS), place => place < many ? 2 : place < 2 * many ? 1 : 0);
        }
    }
}
