namespace data;

/// <summary>What the month's newspaper prints. It knows when it was printed, so that nothing comes again before all others of its kind have had their turn.</summary>
public abstract class Printed : BaseData
{
    /// <summary>So many months later nobody remembers having read it.</summary>
    private const int FORGOTTEN = 24;

    public string headLine_ = "", text_ = "";

    /// <summary>The month of the calendar, counted from its first one; 0 for never.</summary>
    public int PrintedIn { get; set; }

    /// <summary>Nobody has read it yet, or nobody remembers.</summary>
    public bool IsFreshIn(int month) => PrintedIn == 0 || month - PrintedIn >= FORGOTTEN;

    /// <summary>What waits longest comes first.</summary>
    public static IEnumerable<T> InTurn<T>(IEnumerable<T> news) where T : Printed => news.OrderBy(one => one.PrintedIn);

    public override void NewGame() => PrintedIn = 0;
}
