namespace form;

/// <summary>What squares do, in a few words.</summary>
internal static class BoardTexts
{
    /// <summary>By kind of square: what a stop there brings, and the whole story.</summary>
    private static readonly (string Stop, string[] Lines)[] squares_ =
    [
        ("支店を出す", ["通過時に得点GET!!", "停止で支店がふえる"]), ("得点2倍", ["次のターン得点2倍"]), ("カード", ["カードがもらえる"]),
        ("満タン", ["・ガソリン満タン", "・通過時は1/4補充"]), ("在庫補充", ["・在庫最大補充", "・通過時は1/4補充"]), ("提供2倍", ["次のターン提供2倍"]),
        ("お金", ["お金がもらえる"]), ("ポイント", ["魂ポイントがもらえる"]),
        ("あらし", ["停止すると在庫を失う", "ボディ耐性で", "無効に出来る"]), ("悪路", ["通過時に移動力を失う", "タイヤ耐性で", "無効に出来る"]),
    ];

    public static string OfPlace(int rank) => rank == 0 ? "優勝!!" : Language.LT("<0>位", rank + 1);

    public static string OfStop(SugorokuChip square) => square.InvestBuildActive() ? square.GetBuild()!.IsExe() ? "まだ準備中" : "投資のお礼" : squares_[square.GetEvent()!.type_].Stop;

    public static string[] Of(SugorokuChip square) => squares_[square.GetEvent()!.type_].Lines;
}
