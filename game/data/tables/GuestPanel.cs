namespace data;

/// <summary>The guests of a competition: a special one and up to three others, each {guest, 0 for the special one}.</summary>
public static class GuestPanel
{
    public const int SELECT_GUEST_MAX = 3;

    /// <summary>Draws the others from a region, else from a prefecture, else from a list.</summary>
    public static int[][] Draw(int special, int region, int prefecture, int[] free)
    {
        var others = Candidates(region, prefecture, free);
        others.Remove(special);
        while (others.Count > SELECT_GUEST_MAX)
        {
            others.RemoveAt(Lib.Random(others.Count));
        }
        return [[special, 0], .. others.Select(guest => new[] { guest, 1 })];
    }

    /// <summary>The guests of a save that exist today, at least the special one.</summary>
    public static int[][] Known(int[][] guests, int special)
    {
        int[][] known = Array.FindAll(guests ?? [], guest => guest is [var id, _] && BaseData.apdat_.customerList_.Has(id));
        return known.Length > 0 ? known : [[special, 0]];
    }

    private static List<int> Candidates(int region, int prefecture, int[] free)
    {
        AppData hub = BaseData.apdat_;
        var people = hub.japanRegionList_.At(region)?.GetAllEnableCustomer() ?? hub.prefectureList_.At(prefecture)?.GetEnableCustomer();
        return people is null ? [.. free ?? []] : [.. people.Select(customer => customer.id_)];
    }
}
