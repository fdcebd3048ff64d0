namespace system.coin;

/// <summary>The medal wallet, and the sources that its log knows.</summary>
public sealed class MyCoin : CoinManager
{
    public const int LOGTYPE_ETC = 0, LOGTYPE_GAME = 1, LOGTYPE_BOOT = 2, LOGTYPE_NET = 4, LOGTYPE_DEBUG = 5, LOGTYPE_TAKE = 6, LOGTYPE_INSTALL = 7,
        LOGTYPE_OSUSUME = 8, LOGTYPE_WISH_SUB = 11, LOGTYPE_VERORU_WEEK = 12, LOGTYPE_RAVLO = 13;

    /// <summary>What the medal history calls the sources.</summary>
    public static readonly string[] MEDAL_ADD_LIST =
    [
        "その他", "ゲーム中", "起動ボーナス", "", "通信関連", "", "引継", "インストールボーナス",
        "オススメショップ", "", "", "お願いおまけ", "あおぞら祭り", "秋の大運動会", "",
    ];

    private MyCoin()
    {
    }

    public static new MyCoin GetInstance() => (MyCoin)(instance_ ??= new MyCoin());
}
