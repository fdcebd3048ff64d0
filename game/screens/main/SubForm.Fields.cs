namespace form;

/// <summary>What most screens keep. Touches reach many of these fields, see <see cref="SetTouchValue"/>.</summary>
public partial class SubForm
{
    public readonly int type_;

    /// <summary>The variant of the screen.</summary>
    public int mode_;

    /// <summary>How far the screen has come.</summary>
    public int processStep_;

    /// <summary>The selected row or button, and the column and line of grids.</summary>
    public int select_, selectX_, selectY_;

    public int focus_, commandFocus_, tab_, page_, pagesNum_;

    /// <summary>Frames since the screen or its step began.</summary>
    public int frame_, fadeFrame_;

    // The screen's own working values.
    public int value1_, value2_, value3_, value4_, value5_, value6_, value7_, value8_, value9_;
    public int[] list1_, list2_, list3_;

    /// <summary>What the screen was opened for, or what was chosen on it.</summary>
    public object object_;

    /// <summary>Where everything is drawn from.</summary>
    public int x_, y_;

    /// <summary>Updates that the screen still skips.</summary>
    public int wait_;

    /// <summary>Played in the next update; -1 for none.</summary>
    public int jingle_ = -1;

    /// <summary>Drawn even when another form covers it.</summary>
    public bool forceDraw_;

    public string text_;

    /// <summary>By which the one who asks tells his questions apart.</summary>
    public int dialogId_ = -1;

    /// <summary>The pictures of an event, see <see cref="SetEvent"/>; released with the form, like its private picture.</summary>
    public ResourceManager resEvent_;
    public Offscreen offScreen_;

    // What a screen is about.
    public StoreInfo storeInfo_;
    public ShopChip shopChip_;
    public ShopBuild build_;
    public ChipModel chipModel_;
    public HumanBase human_;
    public RamenRecipe ramenRecipe_;
    public FriendInfo friend_;
    public RallyData rallyData_;
}
