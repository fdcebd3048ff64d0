namespace game;

/// <summary>Taking an order: the sale, side dishes on offer, and the way of the order to the kitchen.</summary>
public partial class HumanClerk
{
    private const int OFFER_TIME = 13, BOW_TIME = 10, PASS_ON_TIME = 21;

    private static readonly int[] NO_MONEY_BALLOONS = [2, 1], COOK_BALLOONS = [84, 85];
    private const int SOUP_OUT_BALLOON = 103;

    private bool GetTicket(OrderWork work)
    {
        if (work.Step == OrderWork.STEPS_BACK)
        {
            return MoveBase(work.FromX, work.FromY, GetMoveSpeed()) && Finish();
        }
        // Others may have left him theirs meanwhile, which are paid.
        if (FindOrder(RamenTicket.STATE_ORDER_WAIT) is not { } ticket)
        {
            return GiveUp();
        }
        if (IsLeaning(work))
        {
            return false;
        }
        switch (work.Step)
        {
            case OrderWork.SELLS:
                ticket.human_.SetMenuHeadFrame(this);
                if (ticket.human_.IsSeated())
                {
                    FaceTable(work);
                    overwriteSeb_ = RESCLERK_SEB_ORDER_UP + dir_;
                    SellRamen(work, ticket.human_);
                }
                return false;
            case OrderWork.OFFERS:
                FaceTable(work);
                overwriteSeb_ = RESCLERK_SEB_ORDER_UP + dir_;
                OfferSides(work, ticket.human_);
                return false;
            default:
                FaceTable(work);
                frame_ = 0;
                overwriteSeb_ = (work.Time < BOW_TIME ? RESCLERK_SEB_BOW_UP : RESCLERK_SEB_WAIT_UP) + dir_;
                return ++work.Time >= PASS_ON_TIME && PassOn(work, ticket);
        }
    }

    private void SellRamen(OrderWork work, HumanCustomer customer)
    {
        if (!Shop.CheckBuyMenu(customer))
        {
            if (Shop.IsSetMenu())
            {
                customer.SetRandomFukidashi(NO_MONEY_BALLOONS, 20);
            }
            SendAway(customer);
            return;
        }
        if (!Shop.IsEnemyStore() && Shop.IsSoupOut())
        {
            SendAway(customer);
            SetFukidashi(SOUP_OUT_BALLOON, 10);
            AddCommandBow();
            return;
        }
        Shop.SellRamen(customer);
        work.OffersLeft = CountOffers(customer);
        frame_ = 0;
        (work.Step, work.Time, work.OffersDone) = (OrderWork.OFFERS, 0, 0);
    }

    /// <summary>Somebody can't be served. The others who wait for this clerk can.</summary>
    private void SendAway(HumanCustomer customer)
    {
        customer.ForceGoHome();
        BeginAgain();
    }

    /// <summary>How many side dishes to offer: more to those from places with a good appetite.</summary>
    private int CountOffers(HumanCustomer customer)
    {
        if (Shop.IsEnemyStore() || Shop.GetEnableSideMenu(customer, true).Count == 0
            || (!Lib.Chance(100) && !customer.IsAura()))
        {
            return 0;
        }
        int appetite = customer.GetModel().GetPrefecture().GetAppetiteRatio();
        int offers = Lib.GetRand(1, appetite < 60 ? 1 : appetite / 20 - 2) + customer.aura_ + 1;
        int table = (customer.GetUnderChip() as ShopChip)?.store_?.parts_?.GetTableCompatiSideAdd() ?? 0;
        return offers + Math.Max(table, 0);
    }

    private void OfferSides(OrderWork work, HumanCustomer customer)
    {
        work.Time++;
        frame_ = work.Time <= 5 ? 1 : 0;
        if (work.Time < OFFER_TIME)
        {
            return;
        }
        work.Time = 0;
        work.OffersDone++;
        if (work.OffersLeft == 0)
        {
            work.Step = OrderWork.BOWS;
            return;
        }
        work.OffersLeft--;
        if (Any(Shop.GetEnableSideMenu(customer, work.Drinks == 0)) is not { } item)
        {
            return;
        }
        Shop.SellSideMenu(customer, item);
        (work.SoldKind, work.SoldId) = (item is SideMenu ? 1 : 0, item.id_);
        if (item is SideMenu side)
        {
            bool food = side.mainType_ == SideMenu.MAIN_TYPE_FOOD;
            work.Drinks += food ? 0 : 1;
            PassOnSide(customer.sideTicket_.LastElement(), food);
        }
    }

    /// <summary>Gives a side order to whoever is at it already, else to someone free, else to anyone: those who take orders have
    /// no time for it while guests wait.</summary>
    private void PassOnSide(HumanCustomer.SideTicket side, bool food)
    {
        CacheArray<HumanClerk> colleagues = food ? Shop.GetSideMenuClerk() : Shop.GetPassMan();
        int job = food ? SCR_COOK_SIDE_FOOD : SCR_CARRY_SIDE_DRINK;
        HumanClerk? target = null;
        int free = 0;
        foreach (HumanClerk colleague in colleagues)
        {
            if (colleague.GetFirstScriptID() == job)
            {
                target = colleague;
                break;
            }
            if (colleague.state_ == STATE_FREE && colleague.script_.Count == 0 && Lib.Random(++free) == 0)
            {
                target = colleague;
            }
        }
        target ??= AnyOf(colleagues);
        if (target == null)
        {
            Clear();
            return;
        }
        target.sideOrder_.AddElement(side);
    }

    private bool PassOn(OrderWork work, RamenTicket ticket)
    {
        HumanCustomer customer = ticket.human_;
        Customer model = customer.GetModel();
        if (!apdat_.CheckEvent(FixEvent.EV_FIRST_GET_TICKET))
        {
            apdat_.player_.EventFlagOn(Player.FLAG_OPEN_CREATE_INFO);
            apdat_.StartEvent(FixEvent.EV_FIRST_GET_TICKET);
        }
        customer.AddAuraChageValue(GetParam(Clerk.PARAM_SERVICE));
        if (Shop.IsMainShop() && !Shop.IsEnemyStore() && model.AddLikeFound(GetParam(Clerk.PARAM_SERVICE)))
        {
            apdat_.AddPopupCustomerLikeFound(this, model);
            if (!apdat_.CheckEvent(FixEvent.EV_FIRST_LIKE_FOUND))
            {
                apdat_.StartEvent(FixEvent.EV_FIRST_LIKE_FOUND, Talk.TYPE_CLERK, clerk_.GetModelData(), $"{clerk_.name_}\t{model.name_}");
            }
        }
        ticket.state_ = RamenTicket.STATE_BOIL;
        if (AnyOf(Shop.GetBoiler()) is not { } cook)
        {
            return GiveUp();
        }
        cook.order_.AddElement(ticket);
        if (!cook.IsSleeping() && cook.fukidashiNo_ == -1)
        {
            cook.SetRandomFukidashi(COOK_BALLOONS, 10);
        }
        order_.RemoveElement(ticket);
        clerk_.AddExp(Clerk.EXP_TYPE_GET_TICKET, this);
        (work.Step, work.Time) = (OrderWork.STEPS_BACK, 0);
        return true;
    }
}
