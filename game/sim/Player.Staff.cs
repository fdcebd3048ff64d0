namespace game;

/// <summary>The employees, at work and in the waiting room, and who goes to which event.</summary>
public partial class Player
{
    /// <summary>All employees: those at work, shop by shop, then the waiting room.</summary>
    public Vector<Clerk> GetAllClerk()
    {
        var list = new Vector<Clerk>();
        foreach (var store in OwnStores())
        {
            foreach (var human in store.clerk_)
            {
                list.Add(human.clerk_);
            }
        }
        foreach (var clerk in waitingRoom_)
        {
            list.Add(clerk);
        }
        return list;
    }

    /// <summary>The same, each as {the clerk at work, int[] {the shop's place in town or -1}, the shop or null}.</summary>
    public Vector<object[]> GetAllHumanClerk(bool addWaitingRoom)
    {
        var list = new Vector<object[]>();
        foreach (var map in GetShopMaps())
        {
            for (int i = 0; i < map.stores_.Size(); i++)
            {
                var store = map.stores_.Get(i);
                if (store.IsPlayerStore())
                {
                    foreach (var human in store.clerk_)
                    {
                        list.Add([human, new[] { IsMainShop(map) ? -1 : i }, store]);
                    }
                }
            }
        }
        if (addWaitingRoom)
        {
            foreach (var clerk in waitingRoom_)
            {
                list.Add([new HumanClerk(null, clerk), new[] { -1 }, null!]);
            }
        }
        return list;
    }

    /// <summary>The chain has nobody left for the kitchen or for the guests.</summary>
    public bool IsShorthanded() => GetAllClerk().Size() < 2;

    /// <summary>The waiting room has a place left.</summary>
    public bool IsAddWaitingRoom() => waitingRoom_.Size() < state_[STATE_WAITING_ROOM].Get();

    /// <summary>Who of the waiting room goes to each kind of event. Those above the limit are taken off.</summary>
    public Vector<Clerk>[] CheckEventWaitingRoom()
    {
        var lists = new Vector<Clerk>[eventRecipe_.Length];
        for (int type = 0; type < lists.Length; type++)
        {
            lists[type] = GetEventWaitingRoomType(type);
            while (lists[type].Size() > state_[STATE_EVENT_HUMAN].Get())
            {
                lists[type].LastElement().event_[type] = 1;
                lists[type].Remove(lists[type].Size() - 1);
            }
        }
        return lists;
    }

    public int GetEventWaitingRoomCount(int type) => GetEventWaitingRoomType(type).Size();

    public Vector<Clerk> GetEventWaitingRoomType(int type)
    {
        var list = new Vector<Clerk>();
        foreach (var clerk in waitingRoom_)
        {
            if (clerk.event_[type] == 0)
            {
                list.Add(clerk);
            }
        }
        return list;
    }
}
