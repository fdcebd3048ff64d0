namespace form;

/// <summary>The report of the running month as a part of this screen: time goes on below it.</summary>
public partial class GameForm
{
    private SubForm logPage_;

    /// <summary>Closes the report, and opens a new one in the state that shows it.</summary>
    private void RenewLogPage()
    {
        logPage_?.Finish();
        logPage_ = state_ == STATE_LOG_PAGE ? SubForm.CreateLogPage() : null;
        if (logPage_ != null)
        {
            logPage_.parent_ = this;
            logPage_.Init();
        }
    }

    private void LogPageKeys()
    {
        logPage_.Update();
        if (logPage_.Picked is { } row)
        {
            GoTo(row);
        }
        else if (IsPushBack)
        {
            ChangeState(STATE_MAIN);
        }
    }

    /// <summary>Shows the shop of a row, and its bowl if it is one that can be read about.</summary>
    private void GoTo(ReportRow row)
    {
        var store = row.Store;
        Player.mapFocus_ = row.Map == Player.MAP_MODE_MAIN ? Player.MAP_MODE_MAIN : Player.MAP_MODE_MUSEUM;
        MapChangeUpdate(false);
        if (row.Map != Player.MAP_MODE_MAIN)
        {
            int[] centre = CurrentMap.GetCellCenter(store.parentX_, store.parentY_);
            SetCursor(centre[0], centre[1]);
        }
        if (store.IsEnemyStore())
        {
            apdat_.RemoveAllPopup();
            apdat_.AddPopup("ライバル店のメニューです");
        }
        if (row.Recipe != null)
        {
            Open(SubForm.CreateRamenDetail([new RamenEntry(row.Recipe)], 0, store.GetBowl(), true));
        }
        else
        {
            ChangeState(STATE_MAIN);
        }
    }
}
