namespace game;

/// <summary>Orders wander from the shop's list to clerks and equipment; here they are found and cancelled wherever they are.</summary>
public partial class StoreInfo
{
    /// <summary>The orders that no clerk has taken yet.</summary>
    public Vector<RamenTicket> order_ = new();
    public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

    /// <summary>Whether anyone here still has the order.</summary>
    public bool CheckTicket(RamenTicket ticket)
    {
        if (order_.Contains(ticket))
        {
            return true;
        }
        foreach (HumanClerk clerk in clerk_)
        {
            if (clerk.order_.Contains(ticket))
            {
                return true;
            }
        }
        foreach (ShopChip chip in equipChips_)
        {
            foreach (ShopChip.Equip.Obj place in chip.Equipment.objects_)
            {
                if (place.ticket_ == ticket)
                {
                    return true;
                }
            }
        }
        return false;
    }

    /// <summary>Cancels all orders of some guests.</summary>
    /// <param name="goHome">Sends them home, too.</param>
    public void ClearTicketInfo(Vector<HumanCustomer> customers, bool goHome)
    {
        foreach (HumanCustomer human in customers)
        {
            ClearTicketInfo(human);
        }
        if (goHome)
        {
            foreach (HumanCustomer human in customers)
            {
                human.ForceGoHome();
            }
        }
    }

    /// <summary>Cancels everything that a clerk has taken; those guests go home.</summary>
    public void ClearTicketInfo(HumanClerk clerk)
    {
        var customers = new Vector<HumanCustomer>();
        foreach (RamenTicket ticket in clerk.order_)
        {
            CheckAdd(customers, ticket.human_);
        }
        foreach (HumanCustomer.SideTicket ticket in clerk.sideOrder_)
        {
            CheckAdd(customers, ticket.human_);
        }
        clerk.order_.Clear();
        clerk.sideOrder_.Clear();
        ClearTicketInfo(customers, true);
    }

    /// <summary>Cancels the orders of a guest who goes home anyway.</summary>
    public void ClearTicketInfo(HumanCustomer customer)
    {
        // Who has ordered nothing yet is in none of the lists.
        RamenTicket ordered = customer.ticket_!;
        order_.RemoveElement(ordered);
        Remove(sideOrder_, customer.sideTicket_);
        foreach (HumanClerk clerk in clerk_)
        {
            clerk.order_.RemoveElement(ordered);
            Remove(clerk.sideOrder_, customer.sideTicket_);
        }
        foreach (ShopChip chip in equipChips_)
        {
            if (chip.store_?.equip_ is not { } equip)
            {
                continue;
            }
            foreach (ShopChip.Equip.Obj place in equip.objects_)
            {
                place.ticket_ = place.ticket_?.human_ == customer ? null : place.ticket_;
            }
            Remove(equip.sideOrder_, customer.sideTicket_);
        }
    }

    /// <summary>Adds a guest to a list once.</summary>
    public bool CheckAdd(Vector<HumanCustomer> list, HumanCustomer h)
    {
        if (list.Contains(h))
        {
            return false;
        }
        list.AddElement(h);
        return true;
    }

    private static void Remove(Vector<HumanCustomer.SideTicket> from, Vector<HumanCustomer.SideTicket> tickets)
    {
        foreach (HumanCustomer.SideTicket ticket in tickets)
        {
            from.RemoveElement(ticket);
        }
    }
}
