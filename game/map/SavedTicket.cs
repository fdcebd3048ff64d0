namespace game;

/// <summary>Where a side order stands in a saved game: its guest among all guests, and its place among the guest's side orders.</summary>
public readonly record struct SavedTicket(int Customer, int Place)
{
    private static Vector<HumanBase> Customers => AppData.GetInstance().humans_[AppData.HUMAN_CUSTOMER];

    public static SavedTicket Of(HumanCustomer.SideTicket ticket) =>
        new(IndexOf(ticket.human_), ticket.human_.sideTicket_.IndexOf(ticket));

    /// <summary>Writes a place, or answers the one that it reads.</summary>
    public static SavedTicket Transfer(SaveStream save, SavedTicket saved)
    {
        var (customer, place) = saved;
        save.Value(ref customer);
        save.Value(ref place);
        return new(customer, place);
    }

    public static Vector<SavedTicket> Of(Vector<HumanCustomer.SideTicket> tickets) => [.. tickets.Select(Of)];

    public static int IndexOf(HumanCustomer human) => Customers.IndexOf(human);

    /// <summary>A guest of a loaded game; null if there is none.</summary>
    public static HumanCustomer? CustomerAt(int index) => Lib.CheckLength(Customers, index) ? Customers.ElementAt(index) as HumanCustomer : null;

    /// <summary>The order itself; null if it is gone.</summary>
    public HumanCustomer.SideTicket? Find() =>
        CustomerAt(Customer)?.sideTicket_ is { } tickets && Lib.CheckLength(tickets, Place) ? tickets.ElementAt(Place) : null;
}
