namespace zanvo.vexa.ui;

/// <summary>Game controllers.</summary>
public static class Joystick
{
    /// <summary>Whether texts shall name the controller's buttons: while it is what the player used last.</summary>
    public static bool IsShown() => Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Joystick;
}
