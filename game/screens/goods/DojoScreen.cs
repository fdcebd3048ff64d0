namespace form;

/// <summary>The dojo at the corner: four kinds of food train, each for an improvement of all that is cooked. Ten steps make a belt.</summary>
internal sealed partial class DojoScreen() : Screen(SubForm.TYPE_CUSTOM_SHOP)
{
    /// <summary>Frames in which a pupil strains, and in which all are glad about a new belt.</summary>
    private const int EFFORT = 10, JOY = 30;

    /// <summary>Frames in which the trainer's words hang in the air.</summary>
    private const int WORDS = 60;

    private readonly Choice pupils_ = new(2) { ChoosesFirst = true };
    private ResourceManager? pictures_;
    private string words_ = "";
    private int effort_, joy_, spoken_;
    private bool isRefused_;

    private static Player Player => Hub.player_;

    private Custom Current => Hub.customList_[pupils_.Current];

    /// <summary>Whom the page tells of.</summary>
    private Custom Shown => Hub.customList_[pupils_.Shown];

    internal override int MainKey => 0;

    protected override int? Lesson => FixEvent.EV_CUSTOM_SHOP_FIRST_GREETING;

    protected override void Begin()
    {
        Form.ForceDraw();
        Player.EventFlagOn(Player.FLAG_FIND_STRENGTH);
        pictures_ = new();
        pictures_.Load(1, AppData.RES_DOJO, 0);
    }

    protected override void End() => pictures_?.Dispose();

    protected override void Update()
    {
        (effort_, joy_, spoken_) = (Math.Max(effort_ - 1, 0), Math.Max(joy_ - 1, 0), Math.Max(spoken_ - 1, 0));
        int next = Current.IsOpen() ? AppData.SOFT_KEIKO : AppData.SOFT_OBI;
        SetKeys(next, AppData.SOFT_MODORU);
        pupils_.Move(Hub.customList_.Length);
        if (pupils_.IsPressed || PressedSoft(next))
        {
            Train();
        }
        else if (Back)
        {
            Close();
        }
    }

    private void Train()
    {
        if (Current.FindObstacle() is { } obstacle)
        {
            Speak(LT(obstacle), true);
            Hub.PlaySe(RESSND_SE_MISS);
            return;
        }
        bool opens = !Current.IsOpen();
        Current.Advance();
        if (opens || Current.exeNum_ % Custom.STAGE_STEPS == 0)
        {
            joy_ = JOY;
            Speak(LT(opens ? "次の帯への道がひらけた！" : "帯が変わった。みんな、拍手！"), false);
            Hub.PlaySe(RESSND_SE_KIRAN_2);
        }
        else
        {
            effort_ = EFFORT;
            Speak(LT(Hub.eventList_[FixEvent.CUSTOM_EXE_TALK[Lib.Random(FixEvent.CUSTOM_EXE_TALK.Length)]].Words), false);
            Hub.PlaySe(RESSND_SE_PARAM_UP);
        }
    }

    private void Speak(string words, bool isRefusal) => (words_, isRefused_, spoken_) = (words, isRefusal, WORDS);
}
