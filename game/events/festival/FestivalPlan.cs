namespace game;

/// <summary>What the player prepares before a festival: his stall and those beside it, and a time table of boosts. All of it stays until next time.</summary>
public sealed class FestivalPlan
{
    private readonly FesData festival_;

    public FestivalPlan(FesData festival)
    {
        festival_ = festival;
        if (Stalls.IsEmpty())
        {
            Stalls.Add(new FesFriend(FesFriend.TYPE_PLAYER));
        }
        Own.recipe_ = Player.GetEventRecipe()[Clerk.EVENT_FES];
        Player.CheckEventWaitingRoom();
    }

    public FesData Festival => festival_;

    /// <summary>The player's own comes first.</summary>
    public static Vector<FesFriend> Stalls => Player.fesFriend_;

    public static FesFriend Own => Stalls.Get(0);

    /// <summary>The boosts that are on the time table, one after the other.</summary>
    public static Vector<FesEvent.Data> TimeTable => Player.fesEventData_;

    public static int Price => TimeTable.Sum(boost => boost.GetCost());

    /// <summary>In seconds, with the beginning and the end.</summary>
    public static int Length => TimeTable.Sum(boost => boost.effectTime_) + 2 * Fes.EDGE_TIME;

    /// <summary>A place is free, or taken by a boost that was won: those are over in half a minute, and any other lasts longer.</summary>
    public static bool MayBeLonger => TimeTable.Size() < Player.FES_EVENT_MAX || TimeTable.Any(boost => boost.IsCreate());

    private static AppData Hub => AppData.GetInstance();

    private static Player Player => Hub.player_;

    /// <summary>The festivals that can be held.</summary>
    public static FesData[] Listed => Array.FindAll(Hub.fesDataList_, festival => festival.IsListUp());

    /// <summary>Who would come along if it opened now, though nobody has asked him yet, and the place that he would take.</summary>
    public (int Place, FesFriend Who)? Guest { get; set; }

    /// <summary>What it takes to hold the festival beside these partners.</summary>
    public int GetFesStamina()
    {
        int stamina = festival_.GetStamina() + Stalls.Sum(Player.GetFesFriendStamina);
        if (Guest is var (place, who))
        {
            stamina += Player.GetFesFriendStamina(who) - (place < Stalls.Size() ? Player.GetFesFriendStamina(Stalls.Get(place)) : 0);
        }
        return Player.checkWeeklyBonus(WeeklyBonus.TYPE_FES_STAMINA) ? stamina / 2 : stamina;
    }

    /// <summary>All boosts that the player has: those that were won, then the levels of each kind.</summary>
    public static List<FesEvent.Data> GetFesData() => [.. Player.getFesEventData_, .. Hub.fesEvent_.SelectMany(kind => kind.GetDataList())];

    /// <summary>There is a boost that the player hasn't looked at.</summary>
    /// <param name="tab">Where it stands in the menu; -1 for anywhere.</param>
    public static bool IsFesEventNew(int tab) => GetFesData().Exists(boost => boost.IsNew && (tab < 0 || boost.GetTab() == tab));

    /// <summary>The place of a boost on the time table, or -1.</summary>
    public static int IndexOfFesEvent(FesEvent.Data boost)
    {
        for (int i = 0; i < TimeTable.Size(); i++)
        {
            if (TimeTable.Get(i) is var other && (other.id_, other.lv_) == (boost.id_, boost.lv_))
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>Puts a boost on the time table in place of another, or behind the last one. False if it is there already or nothing is free.</summary>
    /// <param name="isGap">One was taken off there: as long as there is room, the others move on.</param>
    public static bool Put(int place, FesEvent.Data boost, bool isGap = false)
    {
        if (IndexOfFesEvent(boost) >= 0 || place >= Player.FES_EVENT_MAX)
        {
            return false;
        }
        if (place < TimeTable.Size() && !(isGap && TimeTable.Size() < Player.FES_EVENT_MAX))
        {
            TimeTable.Set(boost, place);
        }
        else
        {
            TimeTable.Add(Math.Min(place, TimeTable.Size()), boost);
        }
        return true;
    }

    /// <summary>What keeps the player from opening, the first that he should see to.</summary>
    public FestivalObstacle FindObstacle() =>
        Player.GetStaminaRank() < festival_.rank_ ? FestivalObstacle.Rank
        : Player.GetStamina() < GetFesStamina() ? FestivalObstacle.Tired
        : Player.GetEventWaitingRoomCount(Clerk.EVENT_FES) == 0 ? FestivalObstacle.NoTeam
        : Own.recipe_ == null ? FestivalObstacle.NoBowl
        : TimeTable.IsEmpty() ? FestivalObstacle.NoTimeTable
        : Player.FindShortage(new(Price)) != null ? FestivalObstacle.NoMoney
        : FestivalObstacle.None;

    /// <summary>Pays and opens. Price and festival are saved together, so that nobody pays twice or in vain.</summary>
    public void Open()
    {
        Player.UseStamina(GetFesStamina());
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -Price);
        // What is changed on the bowl from now on is for the next festival.
        Own.recipe_ = Own.recipe_?.GetCopyToGo();
        Player.fes_ = Fes.Create(festival_.id_, Stalls);
        Hub.AutoSave();
    }
}

public enum FestivalObstacle
{
    None, Rank, Tired, NoTeam, NoBowl, NoTimeTable, NoMoney,
}
