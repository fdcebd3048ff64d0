namespace form;

/// <summary>
/// One thing is told on a sheet: a picture, a few words and one key. A click anywhere goes on, as Enter and Esc do, but not before the words
/// could be read.
/// </summary>
internal abstract class TellingScreen : Screen
{
    private const int WORDS = 54, KEY = 104, REST = 16;

    private readonly Choice next_ = new();

    protected TellingScreen(int type) : base(type) => RightKey = AppData.SOFT_NONE;

    internal override bool CoversDesk => false;

    /// <summary>Updates since the screen opened or told the next thing.</summary>
    protected int Frame { get; set; }

    protected abstract string Title { get; }

    protected virtual string Caption => "了解";

    /// <summary>So many updates everybody is glad before the words appear.</summary>
    protected virtual int Cheers => 0;

    /// <summary>And so many more nobody can close it by accident.</summary>
    protected virtual int Rest => REST;

    /// <summary>What is heard as it opens.</summary>
    protected virtual int Sound => RESSND_SE_KIRAN_2;

    private bool IsReady => Frame > Cheers + Rest;

    protected override void Update()
    {
        if (Frame++ == 0)
        {
            Greet();
        }
        next_.Move(1);
        if (Enter && IsReady)
        {
            GoOn();
        }
    }

    protected virtual void Greet() => Hub.PlaySe(Sound);

    protected virtual void GoOn() => Close();

    protected override void Draw(Graphics g)
    {
        var page = Sheet(g, Title, Area.WINDOW + NewsStage.HEIGHT + WORDS + Area.BUTTON);
        var picture = page.Top(NewsStage.HEIGHT, out page);
        picture.Clip();
        DrawPicture(picture);
        g.PopClip();
        picture.Outline(Palette.Cedar[0]);
        var key = page.Bottom(Area.BUTTON, out page).Middle(KEY, Area.BUTTON).Item(next_, 0);
        if (Frame > Cheers)
        {
            page.CentredLines(Form.text_, letters: Letters.Bold);
        }
        key.Tag(IsReady).Centred(Caption, IsReady ? null : Palette.Stone[1], Letters.Bold);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }

    /// <summary>Draws what it is about, <see cref="NewsStage.HEIGHT"/> high.</summary>
    protected abstract void DrawPicture(Area place);
}
