namespace Noren.Host;

/// <summary>Keys, mouse, fingers and controllers as they are in this frame.</summary>
public interface IInput
{
    bool Held(Key key);

    /// <summary>Went down in this frame.</summary>
    bool Pressed(Key key);

    /// <summary>Went up in this frame.</summary>
    bool Released(Key key);

    float MouseX { get; }

    float MouseY { get; }

    bool MouseHeld(MouseButton button);

    bool MousePressed(MouseButton button);

    bool MouseReleased(MouseButton button);

    /// <summary>Notches turned in this frame; away from the player is positive.</summary>
    float Wheel { get; }

    /// <summary>What the mouse's left button or the first finger did in this frame, in order.</summary>
    ReadOnlySpan<PointerEvent> Pointers { get; }

    ReadOnlySpan<Finger> Fingers { get; }

    /// <summary>A button of any connected controller.</summary>
    bool Held(PadButton button);

    bool PadConnected { get; }

    /// <summary>Of the controller that was used last.</summary>
    PadMarks PadMarks { get; }

    /// <summary>The left stick, each direction from -1 to 1; y grows downwards.</summary>
    (float X, float Y) Stick { get; }

    (float X, float Y) RightStick { get; }
}
