namespace game;

/// <summary>The medal wallet: how many medals the player has, and a log of every change. It begins anew with every game.</summary>
public sealed class CoinManager
{
    private const int COIN_MAX = 9999;

    /// <summary>What the medal history calls the sources, by log type.</summary>
    public static readonly string[] MEDAL_ADD_LIST =
    [
        "その他", "ｹﾞｰﾑ中", "起動ﾎﾞｰﾅｽ", "", "通信関連", "", "引継", "ｲﾝｽﾄｰﾙﾎﾞｰﾅｽ",
        "ｵｽｽﾒｼｮｯﾌﾟ", "", "", "お願いおまけ", "あおぞら祭り", "秋の大運動会", "",
    ];

    private static readonly CoinManager instance_ = new();

    /// <summary>All changes, the oldest first.</summary>
    public readonly Vector<CoinLogRecord> log_ = new();

    private readonly Vector<CoinSet> sets_ = new();

    private CoinManager()
    {
    }

    public static CoinManager GetInstance() => instance_;

    /// <summary>No wallet was ever set up or saved.</summary>
    public bool IsErr() => sets_.IsEmpty();

    public int GetCoinMax() => COIN_MAX;

    public int GetCoin() => throw null;

    public void NewGame() => throw null;

    public void AddCoin(int num, int logType, int[] logParams) => throw null;

    public void UseCoin(int num, int logType, int[] logParams) => throw null;

    public byte[] WriteGame() => throw null;

    public void LoadGame(byte[] data) => throw null;
}
