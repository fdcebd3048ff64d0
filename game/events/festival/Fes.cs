namespace game;

/// <summary>A festival that is on: four stalls, a time table of boosts, and the guests who go from stall to stall.</summary>
public sealed partial class Fes : ISaved
{
    public const int FES_MAX_TEAM = 4;

    /// <summary>Steps of the time table a second.</summary>
    public const int FPS_MUL = 20;

    public const int FRENZY_MAX = 2000;
    public const int FRENZY_TIME = 200;

    /// <summary>The festival opens, is on, and closes.</summary>
    public const int PRO_READY = 0, PRO_FES = 1, PRO_END = 2;

    /// <summary>Seconds of the beginning and of the end.</summary>
    public const int EDGE_TIME = 10;

    /// <summary>The entries of the time table that aren't boosts.</summary>
    private const int OPENING = -1, CLOSING = -2;

    public int fesIndex_;
    public ExInt score_ = new();
    public int time_;

    /// <summary>The gauge, and how long a frenzy still lasts.</summary>
    public int frenzyGauge_, frenzyTime_;

    /// <summary>{the player's boost or a negative number for the edges, steps, place}.</summary>
    public Vector<int[]> timeTable_ = new();

    /// <summary>In seconds.</summary>
    public int allTime_;

    public Vector<Store> stores_ = new();
    public Vector<Guest> guest_ = new();

    /// <summary>Guests on the way, as {steps to go}.</summary>
    public Vector<int[]> guestStack_ = new();

    public int processStep_, subProcess_, frame_;

    private int shutterFrame_;

    private static AppData Hub => AppData.GetInstance();

    public static Fes Create(int fesIndex, Vector<FesFriend> fesFriend)
    {
        var fes = new Fes();
        fes._init();
        fes.fesIndex_ = fesIndex;
        fes.Start();
        return fes;
    }

    public FesData GetModel() => Hub.fesDataList_[fesIndex_];

    /// <summary>Reads the player's time table.</summary>
    public void _init()
    {
        timeTable_ = new();
        timeTable_.Add([OPENING, EDGE_TIME * FPS_MUL, 0]);
        foreach (var boost in Hub.player_.fesEventData_)
        {
            timeTable_.Add([timeTable_.Size() - 1, boost.effectTime_ * FPS_MUL, timeTable_.Size()]);
        }
        timeTable_.Add([CLOSING, EDGE_TIME * FPS_MUL, timeTable_.Size()]);
        allTime_ = timeTable_.Sum(entry => entry[1]) / FPS_MUL;
    }

    /// <summary>Sets the stalls up.</summary>
    public void Start()
    {
        stores_ = new();
        for (int i = 0; i < FES_MAX_TEAM; i++)
        {
            stores_.Add(new(this, i, i));
        }
    }

    public void Save(OutputStream os) => Transfer(new(os));

    public void Load(InputStream ism) => Transfer(new(ism));

    /// <summary>Ties stalls, clerks and guests together when the whole save is read.</summary>
    public void LoadFinal()
    {
        _init();
        foreach (var store in stores_)
        {
            store.LoadFinal();
        }
        guest_.List.RemoveAll(guest => !((Guest)guest).IsKnown());
    }

    private void Transfer(SaveStream save)
    {
        save.Value(ref fesIndex_);
        save.Value(score_);
        save.Value(ref time_);
        save.Value(ref frenzyGauge_);
        save.Value(ref frenzyTime_);
        save.List(ref stores_, store => Moved(store ?? new(this), one => one.Transfer(save)));
        save.List(ref guest_, guest => Moved(guest ?? new(this), one => one.Transfer(save)));
        save.Value(ref processStep_);
        save.Value(ref subProcess_);
        save.Value(ref frame_);
        save.Value(ref shutterFrame_);
        save.IntArrays(ref guestStack_);
    }

    private static T Moved<T>(T record, Action<T> transfer)
    {
        transfer(record);
        return record;
    }
}
