namespace system.coin.ui;

/// <summary>A wallet: how many coins the player has, and a log of every change. It begins anew with every game.</summary>
public class CoinManager
{
    private const int COIN_MAX = 9999;

    /// <summary>Null until the game's own wallet was asked for.</summary>
    protected static CoinManager instance_ = null!;

    /// <summary>All changes, the oldest first.</summary>
    public Vector<CoinLogRecord> log_ = new();

    private CoinSet[] sets_ = [];

    protected CoinManager()
    {
    }

    public static CoinManager GetInstance() => instance_;

    /// <summary>No wallet was ever set up or saved.</summary>
    public bool IsErr() => sets_.Length == 0;

    public int GetCoinMax() => COIN_MAX;

    public int GetCoin()
    {
        int sum = 0;
        foreach (var set in sets_)
        {
            sum += set.Expiration ? 0 : set.Num;
        }
        return sum;
    }

    /// <summary>The coins that were earned.</summary>
    public int GetFreeCoin() => sets_[0].Num;

    public CoinSet[] GetCoinList() => sets_;

    public Vector<CoinLogRecord> GetLog() => log_;

    public void NewGame()
    {
        sets_ = [new()];
        log_ = new();
    }

    /// <summary>Adds coins; those beyond the wallet's limit are lost.</summary>
    /// <param name="logType">-1 doesn't log it.</param>
    public void AddCoin(int num, int logType, int[] logParams) => Change(num, logType, logParams);

    /// <summary>Takes coins, as many as there are.</summary>
    public void UseCoin(int num, int logType, int[] logParams) => Change(-num, logType, logParams);

    public void AddLog(int type, int before, int after, int[] param) =>
        log_.Add(new CoinLogRecord { Type = type, Before = before, After = after, Time = ClockTime.GetTime(), Params = [.. param ?? []] });

    /// <summary>The wallet's part of the game save.</summary>
    public byte[] WriteGame()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, 0);
        StreamUtil.WriteArray(os, sets_, 4);
        StreamUtil.WriteInt(os, 0);
        StreamUtil.WriteArray(os, log_.ToArray(), 4);
        return os.ToByteArray();
    }

    public void LoadGame(byte[] data)
    {
        var stream = new ByteArrayInputStream(data);
        StreamUtil.ReadInt(stream);
        var sets = StreamUtil.ReadArray<CoinSet[]>(stream, 4);
        StreamUtil.ReadInt(stream);
        var log = StreamUtil.ReadArray<CoinLogRecord[]>(stream, 4);
        sets_ = sets ?? [];
        log_ = new();
        Array.ForEach(log ?? [], log_.Add);
    }

    private void Change(int change, int logType, int[] logParams)
    {
        if (change == 0)
        {
            return;
        }
        int before = GetCoin();
        int after = Math.Clamp(before + change, 0, Math.Max(before, COIN_MAX));
        sets_[0].Num += after - before;
        if (logType != -1)
        {
            AddLog(logType, before, after, logParams);
        }
    }
}
