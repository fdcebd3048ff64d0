namespace form;

/// <summary>Rallies, as other screens open them.</summary>
public partial class SubForm
{
    /// <summary>Tells about rallies without letting the player enter one.</summary>
    public static SubForm CreateRallySelect(IEnumerable<RallyData> rallies, int index) => new RallySelectScreen(rallies, index).Open();

    /// <summary>Takes the price of a rally or battle that was entered, and begins it in place of the menus.</summary>
    public static void HoldRally(RallyData rally)
    {
        new RallyEntry(rally).Pay();
        apdat_.RemoveAllMenuForms();
        FormManager.GetInstance().Push(CreateRally(rally));
    }

    /// <summary>Holds a rally with the bowl that is entered.</summary>
    public static SubForm CreateRally(RallyData rally)
    {
        var entry = new RallyEntry(rally);
        return new RallyScreen(new Rally(rally, entry.Bowl!), entry.Judge(entry.Bowl!).Grade) { LeftKey = AppData.SOFT_SPEED, RightKey = AppData.SOFT_SETTEI }.Open();
    }
}
