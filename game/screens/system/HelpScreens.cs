namespace form;

/// <summary>The chapters on how to play.</summary>
internal sealed class ChaptersScreen() : Screen(SubForm.TYPE_MANUAL_LIST)
{
    private readonly Choice chapters_ = new();

    protected override Choice Selected => chapters_;

    protected override void Begin() => chapters_.Count = Hub.helpList_.Length;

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
        foreach (var row in Window(g, "遊び方").Paper().Rows(chapters_, Area.ROW + 2))
        {
            var line = row.Ground();
            line.Left(18, out line).Icon(Icon.Book);
            line.Inset(4, 0, 0, 0).Text(Hub.helpList_[row.Index].headLine_, letters: row.IsChosen ? Letters.Bold : null);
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
        page.Inset(4, 6, 4, 6).Lines(chapter.text_[page_], space: 6);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }
}
