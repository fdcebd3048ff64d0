namespace zanvo.vexa.ui;

/// <summary>The scripts that keep the players' points. They pass on what a game means by its numbers, and answer null offline.</summary>
public partial class ZanvoBase
{
    /// <param name="m">What the points are for.</param>
    /// <param name="s">The points.</param>
    /// <param name="r">A list of its own that they belong to.</param>
    /// <param name="all">Asks for all lists.</param>
    public static byte[] ConnectRegistScore(string m, string s, string r, string all) =>
        AskScores("regist_score.php" + MakeQuery("m", m) + MakeQuery("s", s) + MakeQuery("r", r) + MakeQuery("all", all));

    /// <param name="r">The time that counts.</param>
    /// <param name="p">The page.</param>
    public static byte[] ConnectRanking(string m, string r, string p) => AskScores("ranking.php" + MakeQuery("m", m) + MakeQuery("r", r) + MakeQuery("p", p));

    private static byte[] AskScores(string cgi) => OfflineMode ? null : Connect(cgi);
}
