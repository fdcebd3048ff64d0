namespace form;

/// <summary>A page of the newspaper on its holder, with the name and the date at its right side.</summary>
internal static class PaperPage
{
    public const int NOTICES = 62;

    private const int SIDE = 30, MASTHEAD = 24, ROD = 7;

    /// <summary>Small notices, two of which stand below an article.</summary>
    private static readonly string[] notices_ =
    [
        "さがしています<br>そろばんの玉、ひとつ。<br>猫にきいてください。", "ゆずります<br>かさ、三本。<br>雨の日にどうぞ。", "湯気教室<br>めがねはかならず<br>くもります。",
        "もとめます<br>ねぎを切っても<br>泣かない人。", "ひろいました<br>長いため息、ひとつ。<br>まだあたたかいです。", "交換<br>右の手ぶくろと<br>左の手ぶくろ。",
        "おしらせ<br>向かいの犬が<br>店の名前を覚えました。", "会員募集<br>スープを最後まで<br>飲む会。", "売ります<br>早起き。<br>一度だけ使いました。",
        "さがしています<br>三時の眠気。<br>もどらなくて結構です。", "店員募集<br>れんげの音で<br>起きられる人。", "おわび<br>先月の「世界一」は<br>「町内一」でした。",
        "貸します<br>行列で読む本。<br>前半だけ。", "天気<br>昼は湯気。<br>夜も、だいたい湯気。", "落とし物<br>わりばしの片方。<br>もう片方が心配中。",
        "教えます<br>熱い丼の持ち方。<br>耳たぶを持参のこと。", "ゆずります<br>メンマ、一本。<br>取りに来てください。", "文通希望<br>当方、七味。<br>一味の方へ。",
        "早食い大会<br>きょう開催。<br>もう終わりました。", "求む<br>冷やし中華の<br>終わらせ方。",
    ];

    /// <summary>Draws it and answers where its articles stand.</summary>
    /// <param name="notes">What stands below the name, line by line.</param>
    public static Area Draw(Area place, string notes)
    {
        var paper = place.Inset(3, 4, 3, 0);
        paper.At(2, 2, paper.Width, paper.Height).Fill(Palette.Cedar[0]);
        paper.Fill(Palette.Cream[1]);
        paper.Inset(1, 0, 1, 2).Fill(Palette.Cream[3]);
        paper.Inset(1, 0, 1, 0).Bottom(2).Fill(Palette.Cream[2]);
        var rod = place.Top(ROD);
        rod.Fill(Palette.Cedar[0]);
        rod.Inset(1, 1, 1, 1).Fill(Palette.Cedar[2]);
        rod.At(1, 1, rod.Width - 2, 1).Fill(Palette.Cedar[3]);
        rod.Left(6).Inset(1).Fill(Palette.Amber[2]);
        rod.Right(6).Inset(1).Fill(Palette.Amber[2]);
        var page = paper.Inset(6, ROD, 5, 6);
        var side = page.Right(SIDE, out page);
        AppData.GetInstance().resNews_.DrawSeb(side.G, side.X + (SIDE - MASTHEAD) / 2 + 2, side.Y, RESNEWS_MASTHEAD);
        side.Inset(2, 98, 0, 0).Lines(notes, Graphics.ANCHOR_CENTER, Palette.Sumi[1], Letters.Small);
        return page.Inset(0, 0, 2, 0);
    }

    /// <summary>A headline over one line or two.</summary>
    public static void Headline(Area place, string text) => place.Lines(text, letters: Letters.Headline, space: 2);

    /// <summary>Two of the small notices, at the foot of a page.</summary>
    /// <param name="number">Of the page: the next one has two others.</param>
    public static void Notices(Area place, int number)
    {
        Rule(place.Top(1, out place));
        for (int i = 0; i < 2; i++)
        {
            place.Column(i, 2, 9).Inset(0, 5, 0, 0).CentredLines(notices_[(2 * number + i) % notices_.Length], Palette.Sumi[1], Letters.Small, 3);
        }
        place.At(place.Width / 2, 6, 1, place.Height - 8).Fill(Palette.Cream[1]);
    }

    public static void Rule(Area line) => line.Fill(Palette.Sumi[0]);
}
