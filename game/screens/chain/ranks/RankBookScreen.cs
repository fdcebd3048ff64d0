namespace form;

/// <summary>
/// The book of ranks: what can be had for them, the next exam, and the trophies. In a wide view it lies open on the desk with all three pages;
/// an upright one turns them by tabs.
/// </summary>
internal abstract partial class RankBookScreen : Screen
{
    protected const int BONUSES = 0, EXAM = 1, TROPHIES = 2;

    private static readonly string[] names_ = ["ボーナス", "審査", "トロフィー"];

    /// <summary>
    /// Whoever has looked for so many frames at a book that came by itself doesn't only read on any more: Enter means what can be had. A hand may still lie
    /// where it has pressed before.
    /// </summary>
    private const int LOOKS = 30;

    private readonly ResourceManager pictures_ = new();
    private readonly Tabs tabs_ = new();
    private readonly int first_;
    private int frame_;

    /// <param name="first">The page for which it is opened.</param>
    protected RankBookScreen(int type, int first) : base(type)
    {
        (first_, tabs_.Current, LeftKey) = (first, first, AppData.SOFT_INFO);
        Focus = first switch { BONUSES => bonuses_, EXAM => exam_, _ => trophies_ };
    }

    internal override bool IsScene => LiesOpen;

    /// <summary>There is room for three pages side by side.</summary>
    private static bool LiesOpen => IsWide && surface.Desk.Place.X >= ROOM;

    protected override Choice? Selected => first_ switch { BONUSES => bonuses_, TROPHIES => trophies_, _ => null };

    private static Player Player => Hub.player_;

    protected override int? Lesson => first_ == BONUSES ? FixEvent.EV_FIRST_RANK_UP : null;

    protected override void Begin()
    {
        Form.ForceDraw();
        pictures_.Load(1, AppData.RES_RANKS, 0);
        BeginBonuses();
        BeginExam();
        BeginTrophies();
    }

    protected override void End()
    {
        pictures_.Dispose();
        EndBonuses();
        EndTrophies();
    }

    protected override void Update()
    {
        frame_++;
        if (IsUnasked && frame_ >= LOOKS && first_ == BONUSES && CanHaveChosen)
        {
            (IsUnasked, IsUnderHand) = (false, true);
        }
        if (IsExamined)
        {
            EndExam();
            return;
        }
        if (!LiesOpen)
        {
            tabs_.Turn(names_.Length);
        }
        if (UpdateBonuses() || UpdateExam() || UpdateTrophies())
        {
            return;
        }
        if (PressedSoft(AppData.SOFT_INFO))
        {
            Show(new FiguresScreen());
        }
        else if (Back)
        {
            Close();
        }
    }

    private void DrawPage(int page, Area place)
    {
        switch (page)
        {
            case BONUSES:
                DrawBonuses(place);
                break;
            case EXAM:
                DrawExam(place);
                break;
            default:
                DrawTrophies(place);
                break;
        }
    }
}

/// <summary>Opened for the upgrades that the points of ranks buy.</summary>
/// <param name="leads">Whether it also leads to where more points can be had.</param>
internal sealed class BonusesScreen(bool leads = false) : RankBookScreen(SubForm.TYPE_RANK_UP_BONUS, BONUSES)
{
    protected override bool LeadsToPoints => leads && base.LeadsToPoints;
}

/// <summary>Opened for the exam that raises the grade.</summary>
internal sealed class ExamScreen() : RankBookScreen(SubForm.TYPE_GRADE_REVIEW, EXAM);

/// <summary>Opened for the trophies.</summary>
internal sealed class TrophiesScreen() : RankBookScreen(SubForm.TYPE_TROPHY, TROPHIES);
