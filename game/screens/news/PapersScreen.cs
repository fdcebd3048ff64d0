namespace form;

/// <summary>Old newspapers, or what is known about cooking.</summary>
/// <param name="tips">The kind of <see cref="Topics"/>; without one the newspapers.</param>
internal sealed class PapersScreen(int tips = PapersScreen.PAPERS) : Screen(SubForm.TYPE_NEWS_HISTORY)
{
    public const int PAPERS = -1;

    private const int TIP = 56, PICTURE = 66, PICTURE_HEIGHT = 50;

    private static readonly string[] titles_ = ["過去の新聞", "製麺の極意", "スープ作りの極意"];

    private readonly Choice rows_ = new();
    private News[] articles_ = [];
    private Topics[] topics_ = [];
    private string[] dates_ = [], beginnings_ = [];

    protected override Choice Selected => rows_;

    private int Count => articles_.Length + topics_.Length;

    protected override void Begin()
    {
        if (tips == PAPERS)
        {
            Array.ForEach(Hub.newsList_, article => article.newDelete_ = 1);
            articles_ = [.. Lib.Sort(true, [.. Hub.newsList_.Where(article => article.find_ == 0)], article => article.DateWeight())];
            dates_ = [.. articles_.Select(article => article.GetDate())];
        }
        else
        {
            topics_ = Array.FindAll(Hub.topicsList_, topic => topic.type_ == tips);
            beginnings_ = Array.ConvertAll(topics_, topic => FirstSentence(LT(topic.text_)));
        }
        rows_.Count = Count;
    }

    protected override void End() => Array.ForEach(articles_, article => article.new_ = article.newDelete_ == 0 ? Lib.NO : article.new_);

    protected override void Update()
    {
        if (Count == 0)
        {
            Close();
            Say(tips == PAPERS ? "過去の新聞はありません" : "記事はありません");
            return;
        }
        rows_.Move(Count);
        if (rows_.IsPressed)
        {
            Show(tips == PAPERS ? ArticleScreen.Of(articles_[rows_.Current], articles_[rows_.Current].reprace_, false) : ArticleScreen.Of(topics_[rows_.Current]));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, titles_[tips + 1]).Paper().Rows(rows_, tips == PAPERS ? Area.ROW + 2 : TIP))
        {
            DrawRow(row.Ground());
        }
    }

    /// <summary>What it is about as a picture, and how it begins.</summary>
    private static void DrawTip(Area row, Topics topic, string beginning)
    {
        var picture = row.Left(PICTURE + 2, out row).Middle(PICTURE, PICTURE_HEIGHT);
        Hub.resNews_.DrawSeb(picture.G, picture.X, picture.Y, RESNEWS_TIP, topic.id_);
        picture.Outline(Palette.Cedar[0]);
        row = row.Inset(6, 5, 0, 2);
        row.Top(15, out row).Text(topic.headLine_, letters: Letters.Bold);
        row.G.PushClip(row.X, row.Y, row.Width, row.Height);
        row.Inset(0, 2, 0, 0).Lines(beginning, color: Palette.Sumi[1], letters: Letters.Small, space: 2);
        row.G.PopClip();
    }

    private static string FirstSentence(string text) => text[..(text.IndexOfAny(['。', '.']) + 1 is > 0 and var end ? end : text.Length)];

    private void DrawRow(Area row)
    {
        if (tips != PAPERS)
        {
            DrawTip(row, topics_[row.Index], beginnings_[row.Index]);
            return;
        }
        var icon = row.Left(18, out row);
        icon.Icon(Icon.Newspaper);
        row = row.Inset(4, 0, 0, 0);
        var article = articles_[row.Index];
        icon.Inset(0, 4, 3, 0).Dot(article.new_ == 0);
        article.newDelete_ = 0;
        row.Text(article.headLine_, letters: row.IsChosen ? Letters.Bold : null).Text(dates_[row.Index], Graphics.ANCHOR_RIGHT, Palette.Sumi[2]);
    }
}
