using System.Runtime.InteropServices;

namespace Noren.Host;

/// <summary>Collects what the player does, as the window's events or a test report it, and answers for the current frame.</summary>
public sealed class InputState : IInput
{
    private static readonly int KeyCount = Enum.GetValues<Key>().Length;
    private static readonly int PadButtonCount = Enum.GetValues<PadButton>().Length;

    private readonly Switch[] keys = new Switch[KeyCount];
    private readonly Switch[] mouse = new Switch[3];
    private readonly Switch[] pad = new Switch[PadButtonCount];
    private readonly List<Finger> fingers = [];
    private readonly List<PointerEvent> pointers = [];

    /// <summary>The program was told that the pointer went down, and not yet that it went up.</summary>
    private bool dragging;

    /// <summary>The pointer went up while a question was open; the program hears of it in the next frame.</summary>
    private bool letGo;

    private (float X, float Y) pointer;

    /// <summary>A button or finger: how it is now, and what happened to it in this frame.</summary>
    private struct Switch
    {
        public bool Down, Pressed, Released;

        public void Set(bool down)
        {
            Pressed |= down && !Down;
            Released |= !down && Down;
            Down = down;
        }
    }

    public float MouseX { get; private set; }

    public float MouseY { get; private set; }

    public float Wheel { get; private set; }

    public bool PadConnected { get; set; }

    public PadMarks PadMarks { get; set; }

    public (float X, float Y) Stick { get; set; }

    public (float X, float Y) RightStick { get; set; }

    public ReadOnlySpan<Finger> Fingers => CollectionsMarshal.AsSpan(fingers);

    public ReadOnlySpan<PointerEvent> Pointers => CollectionsMarshal.AsSpan(pointers);

    /// <summary>The line that takes the keys at the moment, in place of the game.</summary>
    internal TextEntry? TextEntry { get; set; }

    public bool Held(Key key) => keys[(int)key].Down || keys[(int)key].Pressed;

    public bool Pressed(Key key) => keys[(int)key].Pressed;

    public bool Released(Key key) => keys[(int)key].Released;

    public bool MouseHeld(MouseButton button) => mouse[(int)button].Down || mouse[(int)button].Pressed;

    public bool MousePressed(MouseButton button) => mouse[(int)button].Pressed;

    public bool MouseReleased(MouseButton button) => mouse[(int)button].Released;

    public bool Held(PadButton button) => pad[(int)button].Down || pad[(int)button].Pressed;

    public bool Pressed(PadButton button) => pad[(int)button].Pressed;

    /// <summary>A key went down, or <paramref name="repeats"/> while it is held, which only counts for typing.</summary>
    public void KeyDown(Key key, bool repeats = false)
    {
        if (TextEntry != null && !PassesTextEntry(key))
        {
            // The key that has opened the line, and is still held, doesn't close it.
            if (!repeats || key is not (Key.Enter or Key.PadEnter))
            {
                TextEntry.Press(key, keys[(int)Key.LeftControl].Down || keys[(int)Key.RightControl].Down);
            }
        }
        else if (!repeats)
        {
            keys[(int)key].Set(true);
        }
    }

    public void KeyUp(Key key) => keys[(int)key].Set(false);

    public void MouseMove(float x, float y)
    {
        (MouseX, MouseY) = (x, y);
        Point(PointerKind.Drag, x, y);
    }

    public void MouseDown(MouseButton button)
    {
        mouse[(int)button].Set(true);
        if (button == MouseButton.Left)
        {
            Point(PointerKind.Down, MouseX, MouseY);
        }
    }

    public void MouseUp(MouseButton button)
    {
        mouse[(int)button].Set(false);
        if (button == MouseButton.Left)
        {
            Point(PointerKind.Up, MouseX, MouseY);
        }
    }

    public void TurnWheel(float notches) => Wheel += notches;

    public void SetPad(PadButton button, bool down) => pad[(int)button].Set(down);

    /// <summary>Reports a finger. The first one on the screen is the pointer too.</summary>
    public void Touch(Finger finger)
    {
        int index = fingers.FindIndex(f => f.Id == finger.Id);
        if (index < 0)
        {
            fingers.Add(finger);
            index = fingers.Count - 1;
        }
        else
        {
            // A finger that came down in this frame stays "began" until the program has seen it.
            bool unseen = fingers[index].Phase == FingerPhase.Began && finger.Phase == FingerPhase.Moved;
            fingers[index] = unseen ? finger with { Phase = FingerPhase.Began } : finger;
        }
        if (index == 0)
        {
            Point(finger.Phase switch
            {
                FingerPhase.Began => PointerKind.Down,
                FingerPhase.Moved or FingerPhase.Stationary => PointerKind.Drag,
                _ => PointerKind.Up,
            }, finger.X, finger.Y);
        }
    }

    /// <summary>Answers whether a key was pressed in this frame, and hides it from the program.</summary>
    internal bool Take(Key key)
    {
        bool pressed = Pressed(key);
        if (pressed)
        {
            keys[(int)key] = default;
        }
        return pressed;
    }

    /// <summary>Forgets what happened in this frame and keeps what is held.</summary>
    internal void EndFrame()
    {
        EndFrame(keys);
        EndFrame(mouse);
        EndFrame(pad);
        Wheel = 0;
        pointers.Clear();
        if (letGo)
        {
            letGo = false;
            pointers.Add(new(PointerKind.Up, pointer.X, pointer.Y));
        }
        fingers.RemoveAll(f => f.Phase is FingerPhase.Ended or FingerPhase.Cancelled);
        foreach (ref var finger in CollectionsMarshal.AsSpan(fingers))
        {
            finger = finger with { Phase = FingerPhase.Stationary };
        }
    }

    /// <summary>
    /// Sets the program's input aside for a question in the middle of its frame.
    /// A press that began before doesn't count for the question; the program still hears of its end.
    /// </summary>
    internal Aside SetAside()
    {
        var aside = new Aside(dragging || letGo, TextEntry, ListHeld(keys), ListHeld(pad));
        TextEntry = null;
        dragging = letGo = false;
        EndFrame();
        return aside;
    }

    /// <summary>Gives the input back to the program. The key that has answered the question is none of its business, however long it is held.</summary>
    internal void Restore(Aside aside)
    {
        EndFrame();
        KeepHeld(keys, aside.Keys);
        KeepHeld(pad, aside.Pad);
        TextEntry = aside.TextEntry;
        dragging = aside.Dragging && (mouse[(int)MouseButton.Left].Down || fingers.Count > 0);
        letGo = aside.Dragging && !dragging;
    }

    internal readonly record struct Aside(bool Dragging, TextEntry? TextEntry, bool[] Keys, bool[] Pad);

    /// <summary>Notes a pointer event, unless it's half of a press whose other half the program never sees.</summary>
    private void Point(PointerKind kind, float x, float y)
    {
        if (dragging == (kind == PointerKind.Down) || kind == PointerKind.Drag && (x, y) == pointer)
        {
            return;
        }
        dragging = kind != PointerKind.Up;
        pointer = (x, y);
        pointers.Add(new(kind, x, y));
    }

    private static bool[] ListHeld(Switch[] switches) => Array.ConvertAll(switches, s => s.Down);

    private static void KeepHeld(Switch[] switches, bool[] held)
    {
        for (int i = 0; i < held.Length; i++)
        {
            switches[i].Down &= held[i];
        }
    }

    private static void EndFrame(Switch[] switches)
    {
        foreach (ref var s in switches.AsSpan())
        {
            s.Pressed = s.Released = false;
        }
    }

    /// <summary>Keys that mean the same while text is being typed.</summary>
    private bool PassesTextEntry(Key key) =>
        key is >= Key.LeftControl and <= Key.RightAlt or Key.F11
        || keys[(int)Key.LeftAlt].Down || keys[(int)Key.RightAlt].Down;
}
