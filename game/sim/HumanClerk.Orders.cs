namespace game;

/// <summary>Taking an order: the sale, side dishes on offer, and the way of the order to the kitchen.</summary>
public partial class HumanClerk
{
    private const int SPEAKER_CLERK = 2;
    private const int OFFER_TIME = 13, BOW_TIME = 10, PASS_ON_TIME = 21;

    // The elements of the command, besides those of all work at tables.
    private const int TICKET_TIME = 2, TICKET_OFFERS_DONE = 6, TICKET_OFFERS = 7, TICKET_SOLD_KIND = 9, TICKET_SOLD_ID = 10,
        TICKET_DRINKS = 11;

    private static readonly int[] NO_MONEY_BALLOONS = [2, 1], COOK_BALLOONS = [84, 85];
    private const int SOUP_OUT_BALLOON = 103;

    private bool GetTicket(int[] scr)
    {
        if (scr[1] == 5)
        {
            return MoveBase(scr[FROM_X], scr[FROM_Y], GetMoveSpeed()) && Finish();
        }
        if (order_.Size() == 0)
        {
            return GiveUp();
        }
        if (IsLeaning(scr))
        {
            return false;
        }
        RamenTicket ticket = order_.LastElement();
        switch (scr[1])
        {
            case 2:
                ticket.human_.SetMenuHeadFrame(this);
                if (ticket.human_.IsSeated())
                {
                    FaceTable(scr);
                    overwriteSeb_ = RESCLERK_SEB_ORDER_UP + dir_;
                    SellRamen(scr, ticket.human_);
                }
                return false;
            case 3:
                FaceTable(scr);
                overwriteSeb_ = RESCLERK_SEB_ORDER_UP + dir_;
                OfferSides(scr, ticket.human_);
                return false;
            default:
                FaceTable(scr);
                frame_ = 0;
                overwriteSeb_ = (scr[TICKET_TIME] < BOW_TIME ? RESCLERK_SEB_BOW_UP : RESCLERK_SEB_WAIT_UP) + dir_;
                return ++scr[TICKET_TIME] >= PASS_ON_TIME && PassOn(scr, ticket);
        }
    }

    private void SellRamen(int[] scr, HumanCustomer customer)
    {
        if (!storeInfo_.CheckBuyMenu(customer))
        {
            if (storeInfo_.IsSetMenu())
            {
                customer.SetRandomFukidashi(NO_MONEY_BALLOONS, 20);
            }
            Clear();
            return;
        }
        if (!storeInfo_.IsEnemyStore() && storeInfo_.IsSoupOut())
        {
            Clear();
            SetFukidashi(SOUP_OUT_BALLOON, 10);
            AddCommandBow();
            return;
        }
        storeInfo_.SellRamen(customer);
        scr[TICKET_OFFERS] = CountOffers(customer);
        frame_ = 0;
        (scr[1], scr[TICKET_TIME], scr[TICKET_OFFERS_DONE]) = (3, 0, 0);
    }

    /// <summary>How many side dishes to offer: more to those from places with a good appetite.</summary>
    private int CountOffers(HumanCustomer customer)
    {
        if (storeInfo_.IsEnemyStore() || storeInfo_.GetEnableSideMenu(customer, true).Count == 0
            || (Lib.Random(101) == 100 && !customer.IsAura()))
        {
            return 0;
        }
        int appetite = customer.GetModel().GetPrefecture().GetAppetiteRatio();
        int offers = Lib.GetRand(1, appetite < 60 ? 1 : appetite / 20 - 2) + customer.aura_ + 1;
        int table = (customer.GetUnderChip() as ShopChip)?.store_?.parts_?.GetTableCompatiSideAdd() ?? 0;
        return offers + Math.Max(table, 0);
    }

    private void OfferSides(int[] scr, HumanCustomer customer)
    {
        scr[TICKET_TIME]++;
        frame_ = scr[TICKET_TIME] <= 5 ? 1 : 0;
        if (scr[TICKET_TIME] < OFFER_TIME)
        {
            return;
        }
        scr[TICKET_TIME] = 0;
        scr[TICKET_OFFERS_DONE]++;
        if (scr[TICKET_OFFERS] == 0)
        {
            scr[1] = 4;
            return;
        }
        scr[TICKET_OFFERS]--;
        if (Any(storeInfo_.GetEnableSideMenu(customer, scr[TICKET_DRINKS] == 0)) is not { } item)
        {
            return;
        }
        storeInfo_.SellSideMenu(customer, item);
        (scr[TICKET_SOLD_KIND], scr[TICKET_SOLD_ID]) = (item is SideMenu ? 1 : 0, item.id_);
        if (item is SideMenu side)
        {
            bool food = side.mainType_ == SideMenu.MAIN_TYPE_FOOD;
            scr[TICKET_DRINKS] += food ? 0 : 1;
            PassOnSide(customer.sideTicket_.LastElement(), food);
        }
    }

    /// <summary>Gives a side order to whoever is at it already, else to someone free, else to anyone: those who take orders have
    /// no time for it while guests wait.</summary>
    private void PassOnSide(HumanCustomer.SideTicket side, bool food)
    {
        CacheArray<HumanClerk> colleagues = food ? storeInfo_.GetSideMenuClerk() : storeInfo_.GetPassMan();
        int job = food ? SCR_COOK_SIDE_FOOD : SCR_CARRY_SIDE_DRINK;
        HumanClerk target = null;
        int free = 0;
        foreach (HumanClerk colleague in colleagues)
        {
            if (colleague.GetFirstScriptID() == job)
            {
                target = colleague;
                free = 0;
                break;
            }
            if (colleague.state_ == STATE_FREE && colleague.script_.Count == 0 && Lib.Random(++free) == 0)
            {
                target = colleague;
            }
        }
        target ??= AnyAwake(colleagues) ?? Any(colleagues);
        if (target == null)
        {
            Clear();
            return;
        }
        target.sideOrder_.AddElement(side);
    }

    private bool PassOn(int[] scr, RamenTicket ticket)
    {
        HumanCustomer customer = ticket.human_;
        Customer model = customer.GetModel();
        if (!apdat_.CheckEvent(FixEvent.EV_FIRST_GET_TICKET))
        {
            apdat_.player_.EventFlagOn(Player.FLAG_OPEN_CREATE_INFO);
            apdat_.StartEvent(FixEvent.EV_FIRST_GET_TICKET);
        }
        customer.AddAuraChageValue(GetParam(Clerk.PARAM_SERVICE));
        if (storeInfo_.IsMainShop() && !storeInfo_.IsEnemyStore() && model.AddLikeFound(GetParam(Clerk.PARAM_SERVICE)))
        {
            apdat_.AddPopupCustomerLikeFound(this, model);
            if (!apdat_.CheckEvent(FixEvent.EV_FIRST_LIKE_FOUND))
            {
                apdat_.StartEvent(FixEvent.EV_FIRST_LIKE_FOUND, SPEAKER_CLERK, clerk_.GetModelData(), $"{clerk_.name_}\t{model.name_}");
            }
        }
        ticket.state_ = RamenTicket.STATE_BOIL;
        if ((AnyAwake(storeInfo_.GetBoiler()) ?? Any(storeInfo_.GetBoiler())) is not { } cook)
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
        (scr[1], scr[TICKET_TIME]) = (5, 0);
        return true;
    }
}
