/*
 * Sends a guest to a shop and carries him through its queue until he gets a chair or goes home.
 * GoStore notes the shop and queues two commands, the walk and then the wait, which WaitInQueue
 * runs call by call: JoinQueue takes a place, the guest walks there, then TakeSeat or WaitBehind
 * decides. The shop is kept as id plus parent coordinates, not as a reference, so GetVisitStore
 * looks it up afresh and notices when it can't serve any more. storeQueueIndex_ is the place, 0 at
 * the front and -1 outside a queue.
 */
namespace game;

/// <summary>The way to a shop, and waiting in its queue.</summary>
public partial class HumanCustomer
{
    private readonly int[] getVisitOrderPosition_tmp = new int[2];

    /// <summary>The shop visited; null when it is gone, or can't serve any more.</summary>
    public StoreInfo? GetVisitStore()
    {
        if (storeID_ == -1 || storeAx_ == -1 || storeAy_ == -1)
        {
            return null;
        }
        foreach (StoreInfo store in Map.stores_)
        {
            if (IsBoundFor(store))
            {
                // The first shop that matches settles it: if it can't serve, the search ends with
                // null.
                return CanServe(store) ? store : null;
            }
        }
        return null;
    }

    public bool IsVisiting(StoreInfo? store) => store != null && IsBoundFor(store) && CanServe(store);

    /// <summary>Whether the guest's shop is this one, open or not.</summary>
    public bool IsBoundFor(StoreInfo store) => storeID_ == store.id_ && storeAx_ == store.parentX_ && storeAy_ == store.parentY_;

    /// <summary>
    /// Rivals pass unchecked, and so does every shop while the player can't cook; otherwise it
    /// takes at least one clerk and one bowl on the menu.
    /// </summary>
    private static bool CanServe(StoreInfo store) => store.IsEnemyStore() || !apdat_.player_.CanCook
        || (store.clerk_.Size() > 0 && store.menu_.Size() > 0);

    public void GoStore(StoreInfo store) => GoStore(store, 0);

    /// <param name="wait">Steps until the guest appears.</param>
    public void GoStore(StoreInfo store, int wait)
    {
        ChangeState(STATE_STORE);
        // Must come before the new shop is noted, as it resets the same fields to -1; it also
        // drops what is left of an earlier short walk.
        ClearVisitStore();
        (storeID_, storeAx_, storeAy_) = (store.id_, (short)store.parentX_, (short)store.parentY_);
        visitStoreHistoty_.AddElement([storeAx_, storeAy_]);
        appearWait_ = wait;
        // At the head shop the guest heads for whoever stands last. With nobody there he goes to
        // the ticket machine, at other player shops to the last waiting floor, and failing both to
        // the shop's first chip. His place is settled only on arrival, in JoinQueue.
        if (store.IsMainShop() && FindLastInQueue(store) is { } last)
        {
            AddCommandMoveRoute(last.drawX_, last.drawY_);
        }
        else
        {
            ShopChip? end = IsQueueAtMachine(store) ? store.GetTicketChip() : store.waitFloors_.LastElement();
            AddCommandMoveRoute((end ?? store.chips_[0][0]).GetCellCenter());
        }
        AddCommand(Command(SCR_STORE_VISIT_QUEUE_WAIT, 0, 0, 0, 0));
    }

    public void ClearVisitStore()
    {
        (storeID_, storeAx_, storeAy_, storeQueueIndex_) = (-1, -1, -1, -1);
        subScript_.RemoveAllElements();
    }

    /// <summary>The last place taken in the queue of the guest's shop, or -1.</summary>
    public int GetVisitStoreLastQueueIndex() => GetVisitStore()?.GetLastQueueIndex() ?? -1;

    /// <summary>Where a place of the queue is, or null when the queue is shorter; filled anew by the next call.</summary>
    public int[]? GetVisitOrderPosition(int index)
    {
        StoreInfo? store = GetVisitStore();
        if (store == null || !IsQueueAtMachine(store) || store.GetTicketChip() is not { } machine)
        {
            return store?.GetQueuePosition(index);
        }
        int[] center = machine.GetCellCenter();
        // Each further place lies 8 to the side and 4 up. With frame 0 and the machine's centre at
        // (100, 60), place 2 is at (84, 52); with another frame, or no parts, it is at (116, 52).
        int right = machine.Interior.parts_?.frame_ == 0 ? -8 : 8;
        (getVisitOrderPosition_tmp[0], getVisitOrderPosition_tmp[1]) = (center[0] + right * index, center[1] - 4 * index);
        return getVisitOrderPosition_tmp;
    }

    /// <summary>Queues keep to their floor.</summary>
    public override int ConvMoveType() =>
        GetFirstScriptID() == SCR_STORE_VISIT_QUEUE_WAIT && GetVisitStore() is { } store && !store.IsMainShop()
            ? MapBase.C3TYPE_WAIT_FLOOR
            : moveState_;

    /// <summary>Plans a short walk within the running command.</summary>
    public void AddSubMove(int x, int y)
    {
        // A new walk replaces the old one, so the guest doesn't first finish points that no longer
        // count.
        subScript_.RemoveAllElements();
        AddPoints(subScript_, x, y);
    }

    /// <summary>The head shop and rivals have no floor for queues: guests line up from the ticket machine.</summary>
    private static bool IsQueueAtMachine(StoreInfo store) => store.IsMainShop() || store.IsEnemyStore();

    /// <summary>
    /// Only guests on the same map whose wait command has already begun count, so those still
    /// walking to the shop are passed over.
    /// </summary>
    private HumanCustomer? FindLastInQueue(StoreInfo store)
    {
        HumanCustomer? last = null;
        foreach (HumanBase human in apdat_.humans_[AppData.HUMAN_CUSTOMER])
        {
            var other = (HumanCustomer)human;
            if (other != this && other.map_ == map_ && other.GetFirstScriptID() == SCR_STORE_VISIT_QUEUE_WAIT && other.IsVisiting(store)
                && (last == null || other.storeQueueIndex_ > last.storeQueueIndex_))
            {
                last = other;
            }
        }
        return last;
    }

    /// <summary>
    /// Returns true only when TakeSeat has found a chair; going home returns false too.
    /// </summary>
    private bool WaitInQueue(QueueWait wait)
    {
        if (GetVisitStore() is not { } store)
        {
            GoHomeCustomer(GO_HOME_STATE_LINE_OVER);
            return false;
        }
        switch (wait.Step)
        {
            case QueueWait.JOINS:
                JoinQueue(wait, store);
                return false;
            case QueueWait.MOVES_UP:
                if (WalkPoints(subScript_))
                {
                    FaceMachine(store);
                    wait.Step = QueueWait.WAITS;
                }
                return false;
            default:
                return storeQueueIndex_ <= 0 ? TakeSeat(wait, store) : WaitBehind(wait, store);
        }
    }

    private void JoinQueue(QueueWait wait, StoreInfo store)
    {
        // Places count from 0. The guest turns away when the place reaches one and a half times
        // his limit: with a limit of 4 he still takes place 5 (60 > 50) but not place 6 (60 <=
        // 60). A fever lifts this check.
        int place = GetVisitStoreLastQueueIndex() + 1;
        if (!store.IsFever() && 15 * GetParam(Customer.PARAM_LINE_LIMIT) <= 10 * place)
        {
            GoHomeCustomer(GO_HOME_STATE_LINE_OVER);
            return;
        }
        storeQueueIndex_ = (short)place;
        if (GetVisitOrderPosition(place) is not { } pos)
        {
            SetFukidashi(CROWDED_BALLOON, 20);
            GoHomeCustomer(GO_HOME_STATE_LINE_OVER);
            return;
        }
        if (!store.IsEnemyStore() && IsInTown())
        {
            ref int record = ref apdat_.player_.count_[Player.COUNT_LINE_MAX];
            // The record counts guests, hence place + 1.
            record = Math.Max(record, place + 1);
        }
        if (reviewer_ == 1)
        {
            store.AddPopular(GetAttraction(store) * (IsUsed(ItemData.CUSTOMER_TYPE_POPULAR_UP) ? 2 : 1));
        }
        AddSubMove(pos[0], pos[1]);
        wait.Step = QueueWait.MOVES_UP;
    }

    /// <summary>A queue makes a shop popular, the more the better the menu suits those who wait.</summary>
    private int GetAttraction(StoreInfo store)
    {
        int best = 0;
        if (!store.IsEnemyStore())
        {
            foreach (RamenRecipe recipe in store.menu_)
            {
                best = Math.Max(best, GetLikeRamenScore(recipe));
            }
        }
        // The 1 added lets a queue count even if no bowl suits the guest, or at a rival, whose
        // menu isn't looked at.
        return best + 1;
    }

    private void FaceMachine(StoreInfo store)
    {
        if (IsQueueAtMachine(store) && store.GetTicketChip() is { } machine)
        {
            int[] center = machine.GetCellCenter();
            dir_ = GetDirect(center[0], center[1]);
        }
    }

    /// <summary>The first in the queue steps up, and sits down when a chair is free.</summary>
    private bool TakeSeat(QueueWait wait, StoreInfo store)
    {
        if (reviewer_ == 1 && apdat_.IsNightTime())
        {
            return false;
        }
        // A chair is taken only from the front spot; a guest standing elsewhere walks up first and
        // comes back here once the walk is done.
        if (GetVisitOrderPosition(0) is { } pos && (drawX_ != pos[0] || drawY_ != pos[1]))
        {
            AddSubMove(pos[0], pos[1]);
            wait.Step = QueueWait.MOVES_UP;
            return false;
        }
        if (Any(store.GetEmptyChair()) is not { } chair)
        {
            return false;
        }
        // Leaves the queue and marks the chair with the guest's id at once, before he has walked
        // to it. The meal is added before the wait command is finished.
        storeQueueIndex_ = -1;
        chair.humanID_ = id_;
        AddCommandEatOrder(chair.x_, chair.y_, chair.dir_);
        FinishCommand();
        return true;
    }

    /// <summary>
    /// Impatience grows only from the place equal to the guest's limit onwards. With a limit of 4,
    /// places 1 to 3 wait without end, while 4 and 5, which JoinQueue still allows, run out of
    /// patience.
    /// </summary>
    private bool WaitBehind(QueueWait wait, StoreInfo store)
    {
        if (wait.Smell > 0)
        {
            // Counts the frames of the smell effect from 1 and wraps to 0, which means no effect
            // is running.
            wait.Smell = (wait.Smell + 1) % apdat_.GetEffectMaxFrame(RESEFFECT_SEB_SMELL);
        }
        bool moment = ++wait.Time % 100 == 0;
        // Smell stands before the check of the place, so it can also reach guests who aren't
        // impatient; when it works, this call adds no impatience.
        if (reviewer_ == 0 || (moment && Smell(wait, store)) || storeQueueIndex_ < GetParam(Customer.PARAM_LINE_LIMIT))
        {
            return false;
        }
        if (moment && Lib.Chance(30))
        {
            SetRandomFukidashi(IMPATIENT_BALLOONS, 20);
        }
        // Extra patience is used up first: from 3, two calls pass without impatience and the third
        // adds 1.
        addPatienceMax_ = Math.Max(addPatienceMax_ - 1, 0);
        wait.Impatience += addPatienceMax_ > 0 ? 0 : 1;
        if (wait.Impatience > GetPatienceMax())
        {
            if (store.IsPlayerStore())
            {
                apdat_.StartFirst(FixEvent.EV_GUEST_WAIT_LIMIT_RETURN, store.SpokenName);
            }
            GoHomeCustomer(GO_HOME_STATE_LINE_OVER);
        }
        return false;
    }

    /// <summary>The smell of good bowls soothes those who wait.</summary>
    private bool Smell(QueueWait wait, StoreInfo store)
    {
        // The check for an empty menu also guards the division by its size below.
        if (store.menu_.Size() == 0 || !Lib.Chance(50))
        {
            return false;
        }
        int flavour = 0;
        foreach (RamenRecipe recipe in store.menu_)
        {
            flavour += recipe.GetParam(1);
        }
        flavour /= store.menu_.Size();
        flavour += flavour * store.GetEquipOtherEffect(StoreEquip.O_TYPE_LINE_POPULAR_UP) / 100;
        if (flavour < 5)
        {
            return false;
        }
        // An average of 40 with 25 percent from equipment gives 50 and takes 10 off the
        // impatience. Values under 5 were turned away above, as they would take off nothing.
        wait.Impatience = Math.Max(wait.Impatience - flavour / 5, 0);
        wait.Smell = 1;
        if (Lib.Chance(50))
        {
            SetRandomFukidashi(SMELL_BALLOONS, 20);
        }
        return true;
    }
}
