namespace zanvo.vexa.panel;

/// <summary>A panel over the game in which the player types a text. The forms stand still while one is open.</summary>
public abstract class FepPanel
{
    /// <summary>The one that is open, or null. It takes itself away when the player closes it.</summary>
    public static FepPanel Current { get; protected set; }

    /// <summary>Called once a frame. Keys and touches are the panel's alone.</summary>
    public abstract void Update();

    /// <summary>Draws the panel over everything else.</summary>
    public abstract void Draw(Graphics g);
}
