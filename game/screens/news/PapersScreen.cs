namespace form;

/// <summary>Old newspapers, or what is known about cooking.</summary>
/// <param name="tips">The kind of <see cref="Topics"/>; without one the newspapers.</param>
internal sealed class PapersScreen(int tips = PapersScreen.PAPERS) : Screen(SubForm.TYPE_NEWS_HISTORY)
{
    public const int PAPERS = -1;

    private const int PAPER = 62;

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
            articles_ = [.. Lib.Sort(true, [.. Hub.newsList_.Where(article => article.find_ == 0)], article => article.DateWeight())];
            dates_ = [.. articles_.Select(article => article.GetDate())];
            beginnings_ = [.. articles_.Select(article => TopicPicture.FirstSentence(Hub.Replace(LT(article.text_), article.reprace_)))];
        }
        else
        {
            topics_ = Array.FindAll(Hub.topicsList_, topic => topic.type_ == tips);
            beginnings_ = Array.ConvertAll(topics_, topic => TopicPicture.FirstSentence(LT(topic.text_)));
        }
        rows_.Count = Count;
    }

    protected override void End() => MarkedData.EndNewMarks(articles_);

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
        foreach (var row in Window(g, titles_[tips + 1]).Paper().Rows(rows_, tips == PAPERS ? PAPER : TopicPicture.ROW))
        {
            DrawRow(row.Ground());
        }
    }

    private void DrawRow(Area row)
    {
        if (tips != PAPERS)
        {
            var topic = topics_[row.Index];
            TopicPicture.DrawRow(row, RESNEWS_TIP, topic.id_, topic.headLine_, beginnings_[row.Index]);
            return;
        }
        var article = articles_[row.Index];
        var icon = row.Left(40, out row);
        icon.Large(Icon.Newspaper);
        icon.Inset(0, 5, 3, 0).Dot(article.new_ == 0);
        article.newDelete_ = 0;
        row = row.Inset(5, 2, 0, 2);
        row.Top(15, out row).Text(article.headLine_, letters: Letters.Bold);
        row.Top(12, out row).Text(dates_[row.Index], color: Palette.Sumi[2], letters: Letters.Small);
        row.Clip();
        row.Inset(0, 1, 5, 0).Lines(beginnings_[row.Index], color: Palette.Sumi[1], letters: Letters.Small, space: 2);
        row.G.PopClip();
    }
}
