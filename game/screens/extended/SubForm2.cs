namespace form;

/// <summary>The second family of screens over the main screen.</summary>
public partial class SubForm2 : SubForm
{
    public SubForm2(int type) : base(type)
    {
    }

    public SubForm2(Screen screen) : base(screen)
    {
    }

    /// <summary>An entry of a festival's time table.</summary>
    public static void DrawFesBox(Graphics g, int x, int y, int height, FesEvent.Data data)
    {
    }
}
