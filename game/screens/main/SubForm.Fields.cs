namespace form;

/// <summary>How far a screen is, and what those who opened it read when it has closed.</summary>
public partial class SubForm
{
    public readonly int type_;

    /// <summary>How far the screen has come.</summary>
    public int processStep_;

    /// <summary>The selected row or button.</summary>
    public int select_;

    public int focus_;

    /// <summary>What was chosen on the screen; it says what that is.</summary>
    public object? object_;
    public int value1_;

    /// <summary>Updates that the screen still skips.</summary>
    public int wait_;

    /// <summary>Drawn even when another form covers it.</summary>
    public bool forceDraw_;

    public string text_ = "";

    /// <summary>A picture that the screen draws for itself; it is released with the form.</summary>
    public Offscreen? offScreen_;

    /// <summary>What was made or chosen, for the screen that asked for it; null if the player left without.</summary>
    public NoodlesRecipe? couseNoodles_;
    public SoupRecipe? couseSoup_, soupRecipe_;
    public RamenRecipe? couseRamen_;
}
