namespace game;

/// <summary>Carrying bowls and side dishes to the guests, and the empty bowls back.</summary>
public partial class HumanClerk
{
    /// <summary>The moments that animations mark: something is in the hands, and something leaves them.</summary>
    private const int MARK_TAKE = -99, MARK_GIVE = -100;

    /// <summary>How many steps each frame of a drink dispenser lasts.</summary>
    private const int POUR_FRAME = 4;

    /// <summary>Lifts the finished bowls off a worktop, as many as the clerk can carry.</summary>
    private bool CarryRamen(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_WORKTOP) is not { } worktop)
        {
            return GiveUp();
        }
        if (IsOnTheWay(scr, worktop, 3))
        {
            return false;
        }
        Vector<ShopChip.Equip.Obj> places = worktop.store_.equip_.objects_;
        bool end = Animate(scr, RESCLERK_SEB_PUT_THE_RAMEN_UP + dir_);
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
        while (room-- > 0 && FindFinished(places) is { } place)
        {
            order_.AddElement(place.ticket_);
            (place.ticket_, place.step_) = (null, 0);
        }
        ChangeState(STATE_CARRY);
        Leave();
        return false;
    }

    private bool PassRamen(int[] scr)
    {
        if (order_.Size() == 0 && scr[1] != 3)
        {
            return GiveUp();
        }
        if (IsLeaning(scr))
        {
            return false;
        }
        FaceTable(scr);
        bool end = Animate(scr, RESCLERK_SEB_PASS_THE_RAMEN_UP + dir_);
        if (scr[1] == 2)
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
                scr[1] = 3;
            }
        }
        if (end)
        {
            clerk_.AddExp(Clerk.EXP_TYPE_PASS_RAMEN, this);
            return Finish();
        }
        return false;
    }

    private bool CarrySideDrink(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_DRINK) is not { } dispenser)
        {
            return GiveUp();
        }
        if (IsOnTheWay(scr, dispenser, 3))
        {
            return false;
        }
        ShopChip.Equip machine = dispenser.store_.equip_;
        int frames = apdat_.resStoreEquip_.seb[machine.seb_].maxFrame_, frame = ++scr[2] / POUR_FRAME;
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

    private bool CarrySideFood(int[] scr)
    {
        if (GetUseChip(StoreEquip.TYPE_FOOD) is not { } station)
        {
            return GiveUp();
        }
        if (IsOnTheWay(scr, station, 3))
        {
            return false;
        }
        ShopChip.Equip machine = station.store_.equip_;
        bool end = Animate(scr, machine.dir_ == 2 ? RESCLERK_SEB_PUT_THE_FOOD_RIGHT : RESCLERK_SEB_PUT_THE_FOOD_LEFT);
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
        if (IsDrinkOrdered() && storeInfo_.GetDrinkChip() is { } dispenser)
        {
            return WorkAt(dispenser, SCR_CARRY_SIDE_DRINK);
        }
        return storeInfo_.GetSideFoodCompleted() is { } station && WorkAt(station, SCR_CARRY_SIDE_FOOD);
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
    private bool PassSideMenu(int[] scr)
    {
        if (sideOrder_.Size() == 0 && scr[1] != 3)
        {
            return GiveUp();
        }
        if (IsLeaning(scr))
        {
            return false;
        }
        FaceTable(scr);
        bool end = Animate(scr, (CarriesFood() ? RESCLERK_SEB_PASS_THE_FOOD_UP : RESCLERK_SEB_PASS_THE_DRINK_UP) + dir_);
        if (scr[1] == 2)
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
                (scr[1], scr[7]) = (3, CarriesMoreFor(side.human_) ? 0 : 1);
            }
        }
        if (!end)
        {
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_PASS_RAMEN, this);
        if (scr[7] != 0)
        {
            return Finish();
        }
        (scr[1], scr[7]) = (2, 1);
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

    private bool CarriesMoreFor(HumanCustomer customer)
    {
        foreach (HumanCustomer.SideTicket side in sideOrder_)
        {
            if (side.IsCarry() && side.human_ == customer)
            {
                return true;
            }
        }
        return false;
    }

    private bool GetEmptyBowl(int[] scr)
    {
        if (GetEmptyBowlInfo() is not { } chair)
        {
            return GiveUp();
        }
        if (IsLeaning(scr))
        {
            return false;
        }
        FaceTable(scr);
        if (!Animate(scr, RESCLERK_SEB_TICKET_GET_UP + dir_))
        {
            return false;
        }
        clerk_.AddExp(Clerk.EXP_TYPE_GET_EMPTY_BOWL, this);
        chair.emptyBowl_[ShopChip.Chair.EMPTY_SOUP] = chair.emptyBowl_[ShopChip.Chair.EMPTY_LOCK] = -1;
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

    private static ShopChip.Equip.Obj FindFinished(Vector<ShopChip.Equip.Obj> places)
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
