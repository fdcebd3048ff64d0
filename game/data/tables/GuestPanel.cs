namespace data;

/// <summary>The guests of a competition: a special one and up to three others, each {guest, 0 for the special one}.</summary>
public static class GuestPanel
{
    public const int SELECT_GUEST_MAX = 3;

    /// <summary>Draws the others from a region, else from a prefecture, else from a list. Nobody sits beside his double.</summary>
    public static int[][] Draw(int special, int region, int prefecture, int[] free)
    {
        var others = Shuffled(Candidates(region, prefecture, free)).Prepend(BaseData.apdat_.customerList_[special]).DistinctBy(guest => guest.imgHead_).Skip(1);
        return [[special, 0], .. others.Take(SELECT_GUEST_MAX).Select(guest => new[] { guest.id_, 1 })];
    }

    private static IEnumerable<Customer> Shuffled(IEnumerable<Customer> guests) => guests.OrderBy(_ => Lib.Random(1000)).ToArray();

    /// <summary>The guests of a save that exist today, at least the special one.</summary>
    public static int[][] Known(int[][] guests, int special)
    {
        int[][] known = Array.FindAll(guests ?? [], guest => guest is [var id, _] && BaseData.apdat_.customerList_.Has(id));
        return known.Length > 0 ? known : [[special, 0]];
    }

    private static IEnumerable<Customer> Candidates(int region, int prefecture, int[] free)
    {
        AppData hub = BaseData.apdat_;
        return hub.japanRegionList_.At(region)?.GetAllEnableCustomer() ?? hub.prefectureList_.At(prefecture)?.GetEnableCustomer()
            ?? free.Select(guest => hub.customerList_[guest]);
    }
}
