namespace game;

/// <summary>Carrying bowls and side dishes to the guests, and the empty bowls back.</summary>
public partial class HumanClerk
{
    /// <summary>The moments that animations mark: something is in the hands, and something leaves them.</summary>
    private const int MARK_TAKE = -99, MARK_GIVE = -100;

    /// <summary>How many steps each frame of a drink dispenser lasts.</summary>
    private const int POUR_FRAME = 4;

    /// <summary>Lifts the finished bowls off a worktop, as many as the clerk can carry.</summary>
    private bool CarryRamen(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_WORKTOP) is not { } worktop)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, worktop, ref work.SetOut))
        {
            return false;
        }
        Vector<ShopChip.Equip.Obj> places = worktop.Equipment.objects_;
        bool end = Animate(work, RESCLERK_SEB_PUT_THE_RAMEN_UP + dir_);
        if (!end)
        {
            if (GetMark() == MARK_TAKE && FindFinished(places) is { } lifted)
            {
                lifted.step_ = 2;
            }
            return false;
        }
        int room = GetCarryNum();
        foreach (RamenTicket ticket in order_)
        {
            room -= ticket.state_ == RamenTicket.STATE_COMPLETE ? 1 : 0;
        }
        while (room-- > 0 && FindFinished(places) is { ticket_: { } ticket } place)
        {
            order_.AddElement(ticket);
            (place.ticket_, place.step_) = (null, 0);
        }
        ChangeState(STATE_CARRY);
        HoldLastFrame();
        Leave();
        return false;
    }

    private bool PassRamen(TableWork work)
    {
        if (order_.Size() == 0 && work.Step != TableWork.HAS_SERVED)
        {
            return GiveUp();
        }
        if (IsLeaning(work))
        {
            return false;
        }
        FaceTable(work);
        bool end = Animate(work, RESCLERK_SEB_PASS_THE_RAMEN_UP + dir_);
        if (work.Step == TableWork.SERVES)
        {
            if (FindOrder(RamenTicket.STATE_COMPLETE) is not { } ticket)
            {
                return GiveUp();
            }
            int mark = GetMark();
            if (mark == MARK_TAKE)
            {
                ticket.show_ = 1;
            }
            if (mark == MARK_GIVE || end)
            {
                ticket.state_ = RamenTicket.STATE_EAT_CUSTOMER;
                ticket.human_.evaluationRatio_ = clerk_.GetSkillValue(ClerkSkill.TYPE_CUSTOMER_POINT);
                order_.RemoveElement(ticket);
                work.Step = TableWork.HAS_SERVED;
            }
        }
        if (!end)
        {
            return false;
        }
        // In the first one he would have another bowl in his hands.
        HoldLastFrame();
        clerk_.AddExp(Clerk.EXP_TYPE_PASS_RAMEN, this);
        return Finish();
    }

    private bool CarrySideDrink(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_DRINK) is not { } dispenser)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, dispenser, ref work.SetOut))
        {
            return false;
        }
        ShopChip.Equip machine = dispenser.Equipment;
        int frames = apdat_.resStoreEquip_.seb[machine.seb_].maxFrame_, frame = ++work.Time / POUR_FRAME;
        machine.frame_ = frames == 0 ? frame : frame % frames;
        if (frame < frames)
        {
            return false;
        }
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (!IsFood(side) && !side.IsCarry() && GetRemainingCarryNum() > 0)
            {
                side.state_ = HumanCustomer.SideTicket.STATE_CARRY;
            }
        }
        LeaveWithSides();
        return false;
    }

    private bool CarrySideFood(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_FOOD) is not { } station)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, station, ref work.SetOut))
        {
            return false;
        }
        ShopChip.Equip machine = station.Equipment;
        bool end = Animate(work, machine.dir_ == 2 ? RESCLERK_SEB_PUT_THE_FOOD_RIGHT : RESCLERK_SEB_PUT_THE_FOOD_LEFT);
        bool canTake = machine.sideOrder_.Size() > 0 && GetRemainingCarryNum() > 0;
        if (GetMark() == MARK_TAKE && canTake)
        {
            HumanCustomer.SideTicket side = machine.sideOrder_.ElementAt(0);
            machine.sideOrder_.RemoveElementAt(0);
            side.state_ = HumanCustomer.SideTicket.STATE_CARRY;
            sideOrder_.InsertElementAt(side, 0);
        }
        if (!end || canTake)
        {
            return false;
        }
        LeaveWithSides();
        HoldLastFrame();
        return true;
    }

    /// <summary>Fetches more on the way if there is something, else sets out for the guests.</summary>
    private void LeaveWithSides()
    {
        ClearTargetChip();
        if (GetRemainingCarryNum() < 1 || !FetchMoreSides())
        {
            ChangeState(STATE_CARRY_SIDE_MENU);
        }
        FinishCommand();
    }

    private bool FetchMoreSides()
    {
        if (IsDrinkOrdered() && Shop.GetDrinkChip() is { } dispenser)
        {
            return WorkAt(dispenser, SCR_CARRY_SIDE_DRINK);
        }
        return Shop.GetSideFoodCompleted() is { } station && WorkAt(station, SCR_CARRY_SIDE_FOOD);
    }

    private bool IsDrinkOrdered()
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (side.state_ == HumanCustomer.SideTicket.STATE_ORDER && !IsFood(side))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>Serves a guest all that the clerk carries for it.</summary>
    private bool PassSideMenu(TableWork work)
    {
        if (sideOrder_.Size() == 0 && work.Step != TableWork.HAS_SERVED)
        {
            return GiveUp();
        }
        if (IsLeaning(work))
        {
            return false;
        }
        FaceTable(work);
        bool end = Animate(work, (CarriesFood() ? RESCLERK_SEB_PASS_THE_FOOD_UP : RESCLERK_SEB_PASS_THE_DRINK_UP) + dir_);
        if (work.Step == TableWork.SERVES)
        {
            if (FindCarriedSide() is not { } side)
            {
                return GiveUp();
            }
            int mark = GetMark();
            if (mark == MARK_TAKE)
            {
                side.show_ = 1;
            }
            if (mark == MARK_GIVE || end)
            {
                side.state_ = HumanCustomer.SideTicket.STATE_PASS;
                side.human_.InsertCommandEatSideMenu(side.human_.sideTicket_.IndexOf(side));
                sideOrder_.RemoveElement(side);
                (work.Step, work.IsLast) = (TableWork.HAS_SERVED, 1);
                if (FindCarriedSide(side.human_) is { } next)
                {
                    // Others' dishes wait, as he stands at this table.
                    sideOrder_.RemoveElement(next);
                    sideOrder_.InsertElementAt(next, 0);
                    work.IsLast = 0;
                }
            }
        }
        if (!end)
        {
            return false;
        }
        HoldLastFrame();
        clerk_.AddExp(Clerk.EXP_TYPE_PASS_RAMEN, this);
        if (work.IsLast != 0)
        {
            return Finish();
        }
        (work.Step, work.IsLast) = (TableWork.SERVES, 1);
        return false;
    }

    private bool CarriesFood()
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (side.IsCarry() && IsFood(side))
            {
                return true;
            }
        }
        return false;
    }

    private bool GetEmptyBowl(TableWork work)
    {
        if (GetEmptyBowlInfo()?.emptyBowl_ is not { } bowl)
        {
            return GiveUp();
        }
        if (IsLeaning(work))
        {
            return false;
        }
        FaceTable(work);
        if (!Animate(work, RESCLERK_SEB_TICKET_GET_UP + dir_))
        {
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_GET_EMPTY_BOWL, this);
        bowl[ShopChip.Chair.EMPTY_SOUP] = bowl[ShopChip.Chair.EMPTY_LOCK] = -1;
        emptyBowlCount_++;
        return Finish();
    }

    private bool ThrowEmpty()
    {
        if (GetUnderChip() is ShopChip { store_.equip_: { } equip } && equip.GetModelType() == StoreEquip.TYPE_WORKTOP)
        {
            equip.emptyBowl_ += emptyBowlCount_;
            emptyBowlCount_ = 0;
        }
        return Finish();
    }

    private static ShopChip.Equip.Obj? FindFinished(Vector<ShopChip.Equip.Obj> places)
    {
        foreach (ShopChip.Equip.Obj place in places)
        {
            if (place.ticket_?.state_ == RamenTicket.STATE_COMPLETE)
            {
                return place;
            }
        }
        return null;
    }
}
