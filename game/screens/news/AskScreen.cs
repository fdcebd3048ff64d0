namespace form;

/// <summary>Somebody leans over his sign, as in a <see cref="TalkScreen"/>, and wants to know what the player would do.</summary>
/// <param name="talk">Who asks. The first page is the question, the others are the answers.</param>
/// <param name="onAnswer">Gets the number of the answer.</param>
/// <param name="first">The answer that is chosen from the beginning.</param>
/// <param name="back">What the key for going back answers; null where the player has to choose.</param>
internal sealed class AskScreen(SubForm talk, Action<int> onAnswer, int first = 0, int? back = null) : Screen(right: back == null ? AppData.SOFT_NONE : AppData.SOFT_MODORU)
{
    private const int LINES = 3, LINE = 14;

    /// <summary>So long nobody answers by the press that has turned the last page.</summary>
    private const int REST = 12;

    private readonly Choice answers_ = new();
    private Speaker speaker_ = null!;
    private string[] captions_ = [];
    private int frame_;

    internal override bool CoversDesk => false;

    internal override bool OnlyTells => false;

    /// <summary>Nothing waits for the answer. What was done before stays, even if the window is closed meanwhile.</summary>
    public bool CanWait { get; init; }

    /// <summary>Whoever closes the window has answered nothing.</summary>
    internal override bool MayLeave => CanWait;

    internal override bool IsSpeech => true;

    internal override Speaker Speaker => speaker_;

    protected override Choice Selected => answers_;

    protected override void Begin()
    {
        speaker_ = new(talk.talkType_, talk.humanCharaIndex_, talk.text_);
        captions_ = talk.textAry_[1..];
        answers_.Current = first;
    }

    /// <summary>It is heard that this time an answer is wanted.</summary>
    protected override void Announce() => Hub.PlaySe(RESSND_SE_PANEL_LOW);

    protected override void Update()
    {
        answers_.Move(captions_.Length);
        if (HasMovedFocus && Form.canvas_.CheckKeyState(Canvas.KEY_RIGHT))
        {
            // As long as no answer is marked, this arrow means the one at the right.
            answers_.Current = captions_.Length - 1;
        }
        if (frame_++ < REST)
        {
            return;
        }
        int? answer = back != null && Back ? back : Enter ? answers_.Current : null;
        if (answer is { } given)
        {
            Close();
            onAnswer(given);
        }
    }

    protected override void Draw(Graphics g)
    {
        const int height = Area.WINDOW + LINES * LINE + Area.BUTTON;
        var place = SheetPlace(g, height);
        speaker_.LeanOver(place, View(g).Height, Form.loopCounter_);
        var page = place.Window(speaker_.Name == "" ? "確認" : speaker_.Name);
        page.Bottom(Area.BUTTON, out page).Buttons(answers_, captions_);
        page.CentredLines(talk.textAry_[0], letters: Letters.Bold, space: 2);
    }
}
