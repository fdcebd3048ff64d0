#nullable enable
namespace form;

/// <summary>Old newspapers, or what is known about cooking.</summary>
/// <param name="tips">The kind of <see cref="Topics"/>; without one the newspapers.</param>
internal sealed class PapersScreen(int tips = PapersScreen.PAPERS) : Screen(SubForm.TYPE_NEWS_HISTORY)
{
    public const int PAPERS = -1;

    private static readonly string[] titles_ = ["過去の新聞", "製麺の極意", "スープ作りの極意"];

    private readonly Choice rows_ = new();
    private News[] articles_ = [];
    private Topics[] topics_ = [];
    private string[] dates_ = [];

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
            Show(tips == PAPERS ? SubForm.MakeNews(articles_[rows_.Current].id_, articles_[rows_.Current].reprace_, 1) : SubForm.CreateTopics(topics_[rows_.Current]));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, titles_[tips + 1]).Paper().Rows(rows_, Area.ROW + 2))
        {
            DrawRow(row.Ground());
        }
    }

    private void DrawRow(Area row)
    {
        var icon = row.Left(18, out row);
        icon.Icon(tips == PAPERS ? Icon.Newspaper : Icon.Scroll);
        row = row.Inset(4, 0, 0, 0);
        if (tips != PAPERS)
        {
            row.Text(topics_[row.Index].headLine_);
            return;
        }
        var article = articles_[row.Index];
        icon.Inset(0, 4, 3, 0).Dot(article.new_ == 0);
        article.newDelete_ = 0;
        row.Text(article.headLine_, letters: row.IsChosen ? Letters.Bold : null).Text(dates_[row.Index], Graphics.ANCHOR_RIGHT, Palette.Sumi[2]);
    }
}
