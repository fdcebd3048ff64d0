namespace form;

/// <summary>A new rally, exam, board game or festival is there to be entered.</summary>
internal sealed class NewCompetitionScreen(NewsItem competition) : NewsItemScreen(SubForm.TYPE_FIND_RALLY, competition)
{
    protected override int Rest => 28;

    protected override int Sound => RESSND_SE_PINGPONG;
}

/// <param name="kind">What it is, as the heading says.</param>
/// <param name="text">That it is new.</param>
/// <param name="picture">A scene of the window set, 149 by 45.</param>
/// <param name="icon">Its sign on a card.</param>
/// <param name="mark">By which it is found again.</param>
/// <param name="isKnown">Whether the player has won there by now, or seen it in the list.</param>
internal sealed class CompetitionNews(string kind, string text, string name, int picture, Icon icon, int[] mark, Func<bool> isKnown) : NewsItem
{
    private const int PAPER = 157, HEIGHT = 45, CHEERING = 2;

    public static CompetitionNews Of(RallyData rally) => new("大会", "大会が追加されました", rally.name_, RESWINDOW_SEB_RALLY_VENUE, Icon.Trophy, [NewsMark.RALLY, rally.id_], () => rally.IsWin() || rally.new_ != 0);

    public static CompetitionNews Of(Review review) => new("審査", "審査が追加されました", review.name_, RESWINDOW_SEB_FIND_REVIEW, Icon.Scroll, [NewsMark.EXAM, review.id_], () => review.clear_ == 0);

    public static CompetitionNews Of(SugorokuMapModel map) => new("すごろく", "すごろくが追加されました", map.name_, RESWINDOW_SEB_SUGOROKU_FIND, Icon.Dice, [NewsMark.ROAD, map.id_], map.IsClear);

    public static CompetitionNews Of(FesData festival) => new("フェス", "フェスが追加されました", festival.GetLongName(), RESWINDOW_SEB_FES_FIND, Icon.Drum, [NewsMark.FESTIVAL, festival.id_], () => festival.highScore_ > 0 || festival.new_ != 0);

    public override string Title => kind;

    public override string Text => $"<co=25,25,255>{LT(name)}</co><br>{LT(text)}";

    public override string Name => LT(name);

    public override string Kind => text;

    public override int[] Mark => mark;

    public override bool IsOld => isKnown();

    public override void DrawSmall(Area place) => place.Large(icon);

    protected override int Width => PAPER;

    protected override int Scene => NewsStage.FAIR;

    protected override void DrawThing(Area paper, int frame)
    {
        var window = Hub.resWindow_;
        int x = paper.X + 1, y = paper.Y + (paper.Height - HEIGHT) / 2;
        window.DrawSeb(paper.G, x, y, picture, picture == RESWINDOW_SEB_FIND_REVIEW ? Math.Min(frame / 3, window.seb[picture].Length - 1) : frame);
        if (picture != RESWINDOW_SEB_RALLY_VENUE)
        {
            return;
        }
        int frames = window.seb[RESWINDOW_SEB_CROSS_MAN].Length;
        for (int i = 0; i < CHEERING; i++)
        {
            window.DrawSeb(paper.G, x + 17 + 114 * i, y + 43, RESWINDOW_SEB_CROSS_MAN, frame % frames);
            window.DrawSeb(paper.G, x + 41 + 66 * i, y + 40, RESWINDOW_SEB_CROSS_MAN, (frame + frames / 2) % frames);
        }
    }
}
