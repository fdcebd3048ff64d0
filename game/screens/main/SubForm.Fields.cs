#nullable disable
namespace form;

/// <summary>What those who open a screen tell it, and what they read when it has closed.</summary>
public partial class SubForm
{
    public readonly int type_;

    /// <summary>The variant of the screen.</summary>
    public int mode_;

    /// <summary>How far the screen has come.</summary>
    public int processStep_;

    /// <summary>The selected row or button.</summary>
    public int select_;

    public int focus_, tab_;

    /// <summary>Frames since the screen or its step began.</summary>
    public int frame_;

    /// <summary>Numbers with which a screen was opened; its maker says what they are.</summary>
    public int value1_, value2_, value4_, value5_;
    public int[] list1_;

    /// <summary>What the screen was opened for, or what was chosen on it.</summary>
    public object object_;

    /// <summary>Updates that the screen still skips.</summary>
    public int wait_;

    /// <summary>Drawn even when another form covers it.</summary>
    public bool forceDraw_;

    public string text_;

    /// <summary>A picture that the screen draws for itself; it is released with the form.</summary>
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
