namespace zanvo.vexa.panel;

/// <summary>A panel over the game in which the player types a text. The forms stand still while one is open.</summary>
public abstract partial class FepPanel
{
    /// <summary>The one that is open, or null.</summary>
    public static FepPanel Current { get; protected set; }

    /// <summary>Called once a frame; true when the player has closed the panel.</summary>
    public abstract bool Update();

    /// <summary>Draws the panel over everything else.</summary>
    public abstract void Draw(Graphics g);
}
