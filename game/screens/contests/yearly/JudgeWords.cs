namespace form;

/// <summary>What the three judges of the contests say, and the marks that they give.</summary>
internal static class JudgeWords
{
    private const int BEST = 9;

    /// <summary>For each contest and judge: when the first place is won, and when something was missing.</summary>
    private static readonly (string First, string Other)[][] words_ =
    [
        [
            ("丼を四つ、片手で！<br>ありえん！", "足は速い。<br>注文はまだ来ない。"),
            ("ひげが立って<br>拍手しておる！", "ひげはすわった<br>ままじゃのう。"),
            ("うちの猫の名まで<br>おぼえてたわ。", "笑顔は満点。<br>お水はどこ？"),
        ],
        [
            ("湯気の向こうに<br>行列が見える！", "席があいている。<br>どれも、ぜんぶ。"),
            ("のれんに<br>おじぎしてしもうた。", "のれんが、<br>まだかたいのう。"),
            ("帰りたくない。<br>住んでいいかしら？", "いすが一脚だけ、<br>がたついたわ。"),
        ],
        [
            ("スープまで、<br>ひとり残らずだ！", "まだ麺を<br>数えて食べている。"),
            ("みな、よい腹を<br>しておるのう！", "もっと食べて、<br>大きくなるのじゃ。"),
            ("常連さんの目ね。<br>こわいくらい。", "「かえ玉って、何？」<br>と聞かれたわ。"),
        ],
    ];

    public static string Of(int contest, int judge, bool isFirst) => isFirst ? words_[contest][judge].First : words_[contest][judge].Other;

    /// <summary>From 1 to 9. The chairman is kind, the critic isn't.</summary>
    /// <param name="percent">How much of the goal was reached.</param>
    public static int GetMark(int percent, int judge) =>
        percent >= 100 ? judge == 2 ? BEST - 1 : BEST : Math.Clamp(percent * (BEST - 1) / 100 + (judge == 1 ? 1 : judge == 2 ? -1 : 0), 1, BEST - 1);
}
