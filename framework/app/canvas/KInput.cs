using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>What the player holds at the moment, before it means anything.</summary>
public static class KInput
{
    private static readonly Key[] KEYS = Enum.GetValues<Key>();
    private static readonly PadButton[] BUTTONS = Enum.GetValues<PadButton>();

    /// <summary>Any key, mouse button or controller button.</summary>
    public static bool anyKey => anyKeyboard || anyJoystick || Machine.Input.MouseHeld(MouseButton.Left) || Machine.Input.MouseHeld(MouseButton.Right);

    public static bool anyKeyboard => Array.Exists(KEYS, static key => Machine.Input.Held(key));

    public static bool anyJoystick => Array.Exists(BUTTONS, static button => Machine.Input.Held(button)) || Machine.Input.Stick != default;

    public static bool GetKey(Key code) => Machine.Input.Held(code);

    public static bool GetKeyDown(Key code) => Machine.Input.Pressed(code);

    public static bool GetKeyUp(Key code) => Machine.Input.Released(code);

    /// <summary>Notches turned in this frame; away from the player is positive.</summary>
    public static float GetMouseWheel() => Machine.Input.Wheel;
}
