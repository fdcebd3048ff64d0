namespace form;

/// <summary>Somebody leans over the sign with his name and talks, page by page. A click anywhere writes the page at once, and then turns it.</summary>
internal sealed class TalkScreen : Screen
{
    /// <summary>Lines of a page. Pages are as wide in any view, so that they break alike.</summary>
    private const int WIDTH = 206, LINES = 4, LINE = 14, SPEED = 3000;

    /// <summary>So many updates a press is still meant for the town or the menu over which he has just appeared.</summary>
    private const int ARRIVES = 8;

    /// <summary>And so many more it may be: the first one writes the page out, but doesn't turn it.</summary>
    private const int SURPRISES = 24;

    /// <summary>So many letters are read in a frame, and fewer where each of them says more.</summary>
    private const int QUICK_LETTERS = 3;

    private Speaker speaker_ = null!;

    /// <summary>The page, and the update from which on it may have been read.</summary>
    private int page_, readFrom_;

    /// <summary>The player has pressed something since he came.</summary>
    private bool hasPressed_;

    public TalkScreen() : base(SubForm.TYPE_TALK) => RightKey = AppData.SOFT_NONE;

    internal override bool CoversDesk => false;

    internal override bool MayLeave => true;

    internal override bool IsSpeech => true;

    internal override Speaker Speaker => speaker_;

    /// <summary>It is written much sooner than anybody reads it. Whoever presses one of the town's buttons just then had it in mind before.</summary>
    internal override bool IsSaid => page_ + 1 >= Form.textAry_.Length && Form.update_ >= readFrom_;

    /// <summary>The player had something else in mind than to hear him.</summary>
    private static bool ComesBetween => Below is null or MainMenuScreen { Answers: false };

    /// <summary>What lies below, which he may explain.</summary>
    private static Screen? Below
    {
        get
        {
            var forms = FormManager.GetInstance();
            int below = forms.GetFormsNum() - 1;
            while (forms.GetForm(below) is SubForm { Screen.IsSpeech: true })
            {
                below--;
            }
            return (forms.GetForm(below) as SubForm)?.Screen;
        }
    }

    protected override void Begin()
    {
        speaker_ = new(Form.talkType_, Form.humanCharaIndex_, Form.text_);
        Turn(0);
    }

    protected override void Update()
    {
        Form.textLay_.Frame();
        if (!Enter || Form.update_ < ARRIVES && ComesBetween)
        {
            return;
        }
        bool isSurprised = !hasPressed_ && Form.update_ < SURPRISES && ComesBetween;
        hasPressed_ = true;
        if (isSurprised || !Form.textLay_.IsEnd())
        {
            Form.textLay_.Flush();
        }
        else if (page_ + 1 < Form.textAry_.Length)
        {
            Turn(page_ + 1);
        }
        else
        {
            Close();
        }
    }

    protected override void Draw(Graphics g)
    {
        const int height = Area.WINDOW + LINES * LINE;
        var place = SheetPlace(g, height);
        // A window stays in sight: he stands beside it or, upright, where it has the shortest words. So do a rally's commands, which upright lie below him.
        // In a kitchen what he speaks of lies at the left.
        var below = Below;
        bool explains = below is { HangsWindow: true } or RallyScreen;
        if (explains && IsWide)
        {
            place = place.At(-Math.Min(place.Width, place.X), 0, place.Width, place.Height);
        }
        else if (below is RallyScreen)
        {
            place = place.At(0, -place.Height, place.Width, place.Height);
        }
        speaker_.LeanOver(place, View(g).Height, Form.loopCounter_, explains || below is KitchenScreen and not TastingScreen);
        var page = place.Window(speaker_.Name == "" ? "会話" : speaker_.Name);
        Form.textLay_.Draw(g, page.X + 3, page.Y);
        if (Form.textLay_.IsEnd())
        {
            Hub.resCom_.DrawSeb(g, page.X + page.Width - 10, page.Y + page.Height - 10, RESCOM_SEB_PUSH_BLINK);
        }
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }

    private void Turn(int page)
    {
        page_ = page;
        var layout = new TextLayout();
        layout.SetFont(Letters.Words);
        layout.SetSize(WIDTH, LINES * LINE);
        layout.SetSpeed(SPEED);
        layout.SetColor(Palette.Sumi[0]);
        layout.SetLineSpace(LINE - Letters.Words.size_);
        layout.SetText(Form.textAry_.ElementAtOrDefault(page));
        Form.textLay_ = layout;
        readFrom_ = Form.update_ + (Form.textAry_.ElementAtOrDefault(page) ?? "").Length / (Language.IsShortWords() ? 1 : QUICK_LETTERS);
    }
}
