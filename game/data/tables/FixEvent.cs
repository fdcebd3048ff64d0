namespace data;

/// <summary>
/// A scripted event: what happens when, who says what, and what the player gets. Code, tables or its own conditions start it;
/// then it runs at once, or the main screen runs it as a <see cref="DelayEvent"/> from the player's queue.
/// </summary>
public partial class FixEvent : BaseData
{
    /// <summary>Regulars and won rallies of the player's region, counted once a frame.</summary>
    public static int regularNum_, rallyWin_;

    /// <summary>0: happens once a game.</summary>
    public sbyte oneLimit_;

    /// <summary>The conditions; without any it never starts by itself.</summary>
    public int[][] termScript_ = [];

    public int[][] moveScript_ = [];

    /// <summary>How often it was started.</summary>
    public int exeNum_;

    /// <summary>The player has turned away from it once before he had heard it all.</summary>
    private bool wasLeft_;

    public bool CheckEvent() => exeNum_ > 0;

    /// <summary>What is said first, for screens on which it is heard without a window of its own.</summary>
    public string Words => Array.Find(moveScript_, step => step[0] == EVENT_TYPE_TALK) is { } talk ? apdat_.talkList_[talk[1]].txt_ : "";

    public bool ExeEvent() => ExeEvent("");

    public bool ExeEvent(string rep) => ExeEvent(Talk.TALK_DEFAULT, 0, rep);

    public bool ExeEvent(int charType, int charIndex, string rep) => ExeTutorial(charType, charIndex, rep);

    /// <summary>Runs it now, all its screens one over the other. It can't wait: a wait ends it.</summary>
    public bool ExeTutorial(int charType, int charIndex, string rep)
    {
        if (!Start())
        {
            return false;
        }
        var run = new DelayEvent(id_, charType, charIndex, rep);
        while (ExeEvent(run, true) is { } screen)
        {
            AppData.Push(screen);
        }
        return true;
    }

    /// <summary>Leaves it to the main screen.</summary>
    public bool StartEvent(int charType, int charIndex, string rep)
    {
        if (!Start())
        {
            return false;
        }
        apdat_.player_.delayEventStock_.Add(0, new(id_, charType, charIndex, rep));
        return true;
    }

    /// <summary>Starts it for somebody who shows its screens himself, one after the other. Null if it can't happen.</summary>
    public DelayEvent? Begin(int charType, int charIndex, string rep) => Start() ? new(id_, charType, charIndex, rep) : null;

    public DelayEvent? ExeAutoEvent(bool exe) => ExeAutoEvent(exe, true);

    /// <summary>Starts it if it may start by itself.</summary>
    /// <param name="term">Its conditions must hold.</param>
    public DelayEvent? ExeAutoEvent(bool exe, bool term) => exe && IsOpen() && (!term || Term(termScript_)) && !EndsAgain && Start() ? new(id_) : null;

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        oneLimit_ = sa.GetByte();
        termScript_ = sa.GetDoubleArray();
        moveScript_ = sa.GetDoubleArray() ?? [];
    }

    public override void NewGame() => (exeNum_, wasLeft_) = (0, false);

    protected override void Transfer(SaveStream save) => save.Value(ref exeNum_);

    /// <summary>There may be several ways to the end of a region, but it ends once.</summary>
    private bool EndsAgain => apdat_.player_.CheckEventFlag(Player.FLAG_ENDING) && Array.Exists(moveScript_, static step => step[0] == EVENT_TYPE_ENDING);

    private bool IsOpen() => (oneLimit_ != 0 || exeNum_ == 0) && !(apdat_.player_.HasWonBefore && lessons_.Contains(id_));

    private bool Start()
    {
        if (!IsOpen())
        {
            return false;
        }
        if (exeNum_++ == 0 && Array.Exists(moveScript_, static step => step[0] is EVENT_TYPE_TALK or EVENT_TYPE_ASK or EVENT_TYPE_ASIDE))
        {
            TellNews();
        }
        return true;
    }
}
