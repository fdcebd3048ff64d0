namespace game;

/// <summary>The lines of guests in front of shops and buildings: whoever stands behind a gap moves up.</summary>
public partial class Player
{
    private readonly List<HumanCustomer> waiting_ = [];

    private void MoveUpQueues()
    {
        waiting_.Clear();
        foreach (var human in Hub.humans_[AppData.HUMAN_CUSTOMER])
        {
            if (human.GetFirstScriptID() is HumanCustomer.SCR_STORE_VISIT_QUEUE_WAIT or HumanCustomer.SCR_VISIT_BUILD_QUEUE)
            {
                waiting_.Add((HumanCustomer)human);
            }
        }
        waiting_.Sort(ByLine);
        int place = 0;
        for (int i = 0; i < waiting_.Count; i++)
        {
            place = i > 0 && IsSameLine(waiting_[i - 1], waiting_[i]) ? place + 1 : 0;
            if (IsAtShop(waiting_[i]))
            {
                MoveUpAtShop(waiting_[i], place);
            }
            else
            {
                waiting_[i].buildQueueIndex_ = place;
            }
        }
    }

    private static bool IsAtShop(HumanCustomer guest) => guest.GetFirstScriptID() == HumanCustomer.SCR_STORE_VISIT_QUEUE_WAIT;

    /// <summary>What a guest queues for, and its place there.</summary>
    private static (int Map, int Shop, int X, int Y, int Place) LineOf(HumanCustomer guest)
    {
        int map = Hub.player_.MapIndexOf(guest.map_);
        return IsAtShop(guest)
            ? (map, guest.storeID_, guest.storeAx_, guest.storeAy_, guest.storeQueueIndex_)
            : (map, -1, guest.buildAx_, guest.buildAy_, guest.buildQueueIndex_);
    }

    private static int ByLine(HumanCustomer a, HumanCustomer b)
    {
        int order = LineOf(a).CompareTo(LineOf(b));
        return order != 0 ? order : a.id_.CompareTo(b.id_);
    }

    private static bool IsSameLine(HumanCustomer a, HumanCustomer b) => LineOf(a) with { Place = 0 } == LineOf(b) with { Place = 0 };

    private static void MoveUpAtShop(HumanCustomer guest, int place)
    {
        if (guest.storeQueueIndex_ == place)
        {
            return;
        }
        guest.storeQueueIndex_ = (short)place;
        if (place == 0 || guest.GetFirstScript() is not { } command || command[1] == 0)
        {
            return;
        }
        if (guest.GetVisitOrderPosition(place) is { } spot)
        {
            guest.AddSubMove(spot[0], spot[1]);
            command[1] = 1;
        }
        else
        {
            guest.StoreLineWaitOver();
        }
    }
}
