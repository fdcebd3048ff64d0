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
        "もとめます<br>ねぎを切っても<br>泣かない人。",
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
    /// <param name="number">Of the page: each has others.</param>
    public static void Notices(Area place, int number)
    {
        Rule(place.Top(1, out place));
        for (int i = 0; i < 2; i++)
        {
            place.Column(i, 2, 9).Inset(0, 5, 0, 0).CentredLines(notices_[(number + i) % notices_.Length], Palette.Sumi[1], Letters.Small, 3);
        }
        place.At(place.Width / 2, 6, 1, place.Height - 8).Fill(Palette.Cream[1]);
    }

    public static void Rule(Area line) => line.Fill(Palette.Sumi[0]);
}
