using System.Runtime.InteropServices;

namespace Noren.Host;

/// <summary>What the player did in a frame, to be written down and done again.</summary>
public sealed class InputFrame : IInput
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();
    private static readonly PadButton[] PadButtons = Enum.GetValues<PadButton>();
    private static readonly MouseButton[] MouseButtons = Enum.GetValues<MouseButton>();

    private readonly List<PointerEvent> pointers = [];
    private readonly List<Finger> fingers = [];

    /// <summary>A bit for each key, mouse button and controller button.</summary>
    private UInt128 held, pressed, released;
    private uint mouse, pad;

    /// <summary>Which parts of a frame are written: most frames have none.</summary>
    [Flags]
    private enum Parts : byte
    {
        Keys = 1,
        Mouse = 2,
        Pointers = 4,
        Fingers = 8,
        Pad = 16,
    }

    public float MouseX { get; private set; }

    public float MouseY { get; private set; }

    public float Wheel { get; private set; }

    public bool PadConnected { get; private set; }

    public PadMarks PadMarks { get; private set; }

    public (float X, float Y) Stick { get; private set; }

    public (float X, float Y) RightStick { get; private set; }

    public ReadOnlySpan<PointerEvent> Pointers => CollectionsMarshal.AsSpan(pointers);

    public ReadOnlySpan<Finger> Fingers => CollectionsMarshal.AsSpan(fingers);

    public bool Held(Key key) => (held >> (int)key & 1) != 0;

    public bool Pressed(Key key) => (pressed >> (int)key & 1) != 0;

    public bool Released(Key key) => (released >> (int)key & 1) != 0;

    public bool MouseHeld(MouseButton button) => (mouse >> (int)button & 1) != 0;

    public bool MousePressed(MouseButton button) => (mouse >> (int)button + 8 & 1) != 0;

    public bool MouseReleased(MouseButton button) => (mouse >> (int)button + 16 & 1) != 0;

    public bool Held(PadButton button) => (pad >> (int)button & 1) != 0;

    /// <summary>Writes what the player does now, as far as it isn't the same as in the frame before.</summary>
    public void Write(BinaryWriter to, IInput input)
    {
        var parts = Take(input);
        to.Write((byte)parts);
        if ((parts & Parts.Keys) != 0)
        {
            foreach (var bits in (ReadOnlySpan<UInt128>)[held, pressed, released])
            {
                to.Write((ulong)(bits >> 64));
                to.Write((ulong)bits);
            }
        }
        if ((parts & Parts.Mouse) != 0)
        {
            to.Write(mouse);
            Write(to, MouseX, MouseY, Wheel);
        }
        if ((parts & Parts.Pointers) != 0)
        {
            to.Write((byte)pointers.Count);
            foreach (var pointer in pointers)
            {
                to.Write((byte)pointer.Kind);
                Write(to, pointer.X, pointer.Y);
            }
        }
        if ((parts & Parts.Fingers) != 0)
        {
            to.Write((byte)fingers.Count);
            foreach (var finger in fingers)
            {
                to.Write(finger.Id);
                to.Write((byte)finger.Phase);
                Write(to, finger.X, finger.Y);
            }
        }
        if ((parts & Parts.Pad) != 0)
        {
            to.Write(pad);
            to.Write((byte)((int)PadMarks * 2 + (PadConnected ? 1 : 0)));
            Write(to, Stick.X, Stick.Y, RightStick.X, RightStick.Y);
        }
    }

    /// <summary>Does what was written.</summary>
    public void Read(BinaryReader from)
    {
        var parts = (Parts)from.ReadByte();
        Rest();
        if ((parts & Parts.Keys) != 0)
        {
            (held, pressed, released) = (Bits(), Bits(), Bits());
        }
        if ((parts & Parts.Mouse) != 0)
        {
            mouse = from.ReadUInt32();
            (MouseX, MouseY, Wheel) = (from.ReadSingle(), from.ReadSingle(), from.ReadSingle());
        }
        for (int i = (parts & Parts.Pointers) != 0 ? from.ReadByte() : 0; i > 0; i--)
        {
            pointers.Add(new((PointerKind)from.ReadByte(), from.ReadSingle(), from.ReadSingle()));
        }
        for (int i = (parts & Parts.Fingers) != 0 ? from.ReadByte() : 0; i > 0; i--)
        {
            int id = from.ReadInt32();
            var phase = (FingerPhase)from.ReadByte();
            fingers.Add(new(id, from.ReadSingle(), from.ReadSingle(), phase));
        }
        if ((parts & Parts.Pad) != 0)
        {
            pad = from.ReadUInt32();
            int marks = from.ReadByte();
            (PadMarks, PadConnected) = ((PadMarks)(marks / 2), marks % 2 == 1);
            (Stick, RightStick) = ((from.ReadSingle(), from.ReadSingle()), (from.ReadSingle(), from.ReadSingle()));
        }

        UInt128 Bits() => new(from.ReadUInt64(), from.ReadUInt64());
    }

    /// <summary>Lets go of everything. The mouse stays where it is, and so does the controller that was used last.</summary>
    public void Rest()
    {
        held = pressed = released = 0;
        mouse = pad = 0;
        (Wheel, Stick, RightStick) = (0, default, default);
        pointers.Clear();
        fingers.Clear();
    }

    private Parts Take(IInput input)
    {
        var before = (MouseX, MouseY, PadMarks, PadConnected);
        Rest();
        foreach (var key in Keys)
        {
            held |= input.Held(key) ? UInt128.One << (int)key : 0;
            pressed |= input.Pressed(key) ? UInt128.One << (int)key : 0;
            released |= input.Released(key) ? UInt128.One << (int)key : 0;
        }
        foreach (var button in MouseButtons)
        {
            mouse |= (input.MouseHeld(button) ? 1u : 0) << (int)button | (input.MousePressed(button) ? 1u : 0) << (int)button + 8
                | (input.MouseReleased(button) ? 1u : 0) << (int)button + 16;
        }
        foreach (var button in PadButtons)
        {
            pad |= (input.Held(button) ? 1u : 0) << (int)button;
        }
        (MouseX, MouseY, Wheel) = (input.MouseX, input.MouseY, input.Wheel);
        (PadMarks, PadConnected, Stick, RightStick) = (input.PadMarks, input.PadConnected, input.Stick, input.RightStick);
        pointers.AddRange(input.Pointers);
        fingers.AddRange(input.Fingers);
        return ((held | pressed | released) != 0 ? Parts.Keys : 0)
            | (mouse != 0 || Wheel != 0 || (before.MouseX, before.MouseY) != (MouseX, MouseY) ? Parts.Mouse : 0)
            | (pointers.Count > 0 ? Parts.Pointers : 0) | (fingers.Count > 0 ? Parts.Fingers : 0)
            | (pad != 0 || Stick != default || RightStick != default || (before.PadMarks, before.PadConnected) != (PadMarks, PadConnected) ? Parts.Pad : 0);
    }

    private static void Write(BinaryWriter to, params ReadOnlySpan<float> values)
    {
        foreach (float value in values)
        {
            to.Write(value);
        }
    }
}
