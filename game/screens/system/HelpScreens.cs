namespace form;

/// <summary>The chapters on how to play.</summary>
internal sealed class ChaptersScreen() : Screen(SubForm.TYPE_MANUAL_LIST)
{
    private readonly Choice chapters_ = new();
    private string[] beginnings_ = [];

    protected override Choice Selected => chapters_;

    protected override void Begin()
    {
        chapters_.Count = Hub.helpList_.Length;
        beginnings_ = Array.ConvertAll(Hub.helpList_, chapter => TopicPicture.FirstSentence(LT(chapter.text_[0])));
    }

    protected override void Update()
    {
        chapters_.Move(Hub.helpList_.Length);
        if (chapters_.IsPressed)
        {
            Show(new ChapterScreen(Hub.helpList_[chapters_.Current]));
        }
        else if (Back)
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        foreach (var row in Window(g, "遊び方").Paper().Rows(chapters_, TopicPicture.ROW))
        {
            var chapter = Hub.helpList_[row.Index];
            TopicPicture.DrawRow(row.Ground(), RESNEWS_CHAPTER, chapter.id_, chapter.headLine_, beginnings_[row.Index]);
        }
    }
}

/// <summary>A chapter, page by page. A click anywhere turns them, and closes the last one.</summary>
internal sealed class ChapterScreen(Help? chapter = null) : Screen(SubForm.TYPE_MANUAL_PAGE)
{
    private const int KEY = 104;

    private readonly Choice next_ = new();
    private string[] numbers_ = [];
    private int page_;

    private bool IsLast => page_ + 1 >= chapter!.text_.Length;

    protected override void Begin() => numbers_ = [.. chapter!.text_.Select((_, page) => $"{page + 1} / {chapter.text_.Length}")];

    protected override void Update()
    {
        next_.Move(1);
        int turn = (Pressed(Canvas.KEY_RIGHT) ? 1 : 0) - (Pressed(Canvas.KEY_LEFT) ? 1 : 0);
        page_ = Math.Clamp(page_ + turn, 0, numbers_.Length - 1);
        bool isPressed = Enter;
        if (Back || isPressed && IsLast)
        {
            Close();
        }
        else if (isPressed)
        {
            page_++;
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Window(g, chapter!.headLine_);
        var key = page.Bottom(Area.BUTTON, out page);
        key.Text(numbers_[page_], color: Palette.Sumi[2]);
        key.Middle(KEY, Area.BUTTON).Item(next_, 0).Tag().Centred(IsLast ? "了解" : "次へ", letters: Letters.Bold);
        TopicPicture.DrawLarge(page.Inset(0, 6, 0, 0), RESNEWS_CHAPTER, chapter.id_).Inset(4, 10, 4, 6).Lines(chapter.text_[page_], space: 6);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }
}
