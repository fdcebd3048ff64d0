namespace game;

/// <summary>What goes on in real seconds, also while the game is closed: investments and the hours of festivals.</summary>
public partial class Player
{
    /// <summary>How long festivals can be entered, and how long they then can't.</summary>
    private const int FES_TIME = 4 * 60 * 60;

    /// <summary>Festivals are held in the region.</summary>
    public bool IsFesOpen() => Hub.fesDataList_.Any(fes => fes.IsListUp());

    public int GetFesWaitTime() => FES_TIME;

    public override void UpdateRealTimeData(int sec)
    {
        base.UpdateRealTimeData(sec);
        ref long movieWait = ref Hub.sysSave_.lngs[AppData.SYSSAVEL_MOVIE_WAIT];
        movieWait = Math.Max(movieWait - sec, 0);
        foreach (var invest in GetRegion().invests_)
        {
            invest.buildTime_ += invest.IsExe() ? sec : 0;
        }
        if (IsFesOpen())
        {
            UpdateFesTime(sec);
        }
    }

    protected override void CatchUp(int sec) => fes_?.CatchUp(sec);

    /// <summary>Opens or closes the festivals, one step at most.</summary>
    private void UpdateFesTime(int sec)
    {
        var (running, next) = fesReceiptTime_.Get() >= 1 ? (fesReceiptTime_, fesWaitTime_) : (fesWaitTime_, fesReceiptTime_);
        running.Set(Math.Max(running.Get() - sec, 0));
        if (running.Get() == 0)
        {
            next.Set(FES_TIME);
        }
    }
}
