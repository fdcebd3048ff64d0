namespace game;

/// <summary>What the player himself takes along into the next playthrough.</summary>
public partial class Player
{
    public void SaveTakeData(OutputStream os)
    {
        StreamUtil.Write(os, MyCoin.GetInstance().WriteGame(), true);
        var (bowls, staff) = (GetAllRecipe(), CopyStaff());
        TransferTaken(new(os), ref bowls, ref staff);
    }

    /// <summary>Old bowls and employees wait for the player to buy and hire them again.</summary>
    public void LoadTakeData(InputStream ism)
    {
        MyCoin.GetInstance().LoadGame(StreamUtil.Read(ism, true));
        TransferTaken(new(ism), ref takeMenu_, ref takeClerk_);
        foreach (var bowl in takeMenu_)
        {
            bowl.ResetMonthlyReport(-1);
        }
        EventFlagOn(FLAG_USE_TAKE_DATA);
    }

    private void TransferTaken(SaveStream save, ref Vector<RamenRecipe> bowls, ref Vector<Clerk> staff)
    {
        save.Value(highSpeedTime_);
        save.Value(loginTime_);
        save.Value(loginDays_);
        save.Value(appliUnixTime_);
        save.Value(ref Hub.save_.ints[AppData.SAVEI_PLAY_TIME]);
        save.Value(state_[STATE_WAITING_ROOM]);
        save.Value(state_[STATE_POINT_LIMIT_UP]);
        save.List(ref getFesEventData_);
        save.List(ref bowls);
        save.List(ref logSoupRecipe_);
        save.List(ref staff);
    }

    /// <summary>Everybody who works for the player, free for all events.</summary>
    private Vector<Clerk> CopyStaff()
    {
        var staff = new Vector<Clerk>();
        foreach (var clerk in OwnStores().SelectMany(store => store.clerk_).Select(human => human.clerk_).Concat(waitingRoom_))
        {
            var copy = clerk.GetCopy();
            Array.Fill(copy.event_, Lib.NO);
            staff.Add(copy);
        }
        return staff;
    }
}
