namespace form;

/// <summary>What players agree to who want to be seen by others, where no server has a page of its own for that.</summary>
internal sealed class TermsScreen() : Screen
{
    private const int RULE = 44, NUMBER = 18;

    private static readonly string[] rules_ =
    [
        "ほかの人が読んでうれしくない名前は、<br>店にもラーメンにもつけません。",
        "ほかの町に見えるのは、店の名前と見た目、<br>メニューとニックネームだけです。",
        "本名や住所、電話番号は、<br>どこにも書きません。",
        "いやな店は、フレンドからはずせます。<br>むこうには知らされません。",
    ];

    protected override void Update()
    {
        if (Back || Enter)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, "利用規約");
        page.Top(24, out page).Centred("のれん街のやくそく", letters: Letters.Bold);
        for (int i = 0; i < rules_.Length; i++)
        {
            var rule = page.Top(RULE, out page);
            rule.Left(NUMBER, out var words).Top(NUMBER).Plate(Palette.Cedar[0], Palette.Amber[3]).Centred(Area.Figure(i + 1), letters: Letters.Bold);
            words.Inset(6, 2, 0, 0).Lines(rules_[i]);
        }
    }
}
