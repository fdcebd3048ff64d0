namespace form;

/// <summary>The player has learned something. The gauge fills by itself; the first press fills it at once, the second one goes on.</summary>
internal sealed class ExperienceScreen : Screen
{
    private const int TELL = 10, KEY = 104, DONE = TELL + MaterialGain.FRAMES;

    private readonly Choice next_ = new();
    private readonly int points_;
    private RankGain gain_ = null!;
    private int frame_;

    public ExperienceScreen(int points = 0) : base(SubForm.TYPE_ADD_EXP) => (points_, RightKey) = (points, AppData.SOFT_NONE);

    internal override bool CoversDesk => false;

    internal override bool MayLeave => true;

    private bool IsFull => frame_ > DONE;

    protected override void Begin() => gain_ = new(points_);

    protected override void Announce() => Hub.PlaySe(RESSND_SE_KIRAN_2);

    protected override void Update()
    {
        bool isPressed = Enter;
        if (!IsFull)
        {
            Learn(isPressed ? DONE + 1 : frame_ + 1);
        }
        else if (isPressed)
        {
            Close();
            if (gain_.Ranks > 0 && BonusesScreen.HasOffer)
            {
                Suggest(new BonusesScreen());
            }
        }
    }

    private void Learn(int until)
    {
        while (frame_ < until)
        {
            if (++frame_ is > TELL and <= DONE)
            {
                gain_.Show(frame_ - TELL);
            }
        }
    }

    protected override void Draw(Graphics g)
    {
        var page = Sheet(g, "経験値獲得", Area.WINDOW + RankGain.HEIGHT + Area.GAP + Area.BUTTON);
        gain_.Draw(page.Top(RankGain.HEIGHT, out page));
        page.Bottom(Area.BUTTON).Middle(KEY, Area.BUTTON).Item(next_, 0).Tag(IsFull).Centred("了解", IsFull ? null : Palette.Stone[1], Letters.Bold);
        GameView.GetInstance().AddTouch(GameView.ID_KEYCLICK);
    }
}
