namespace Noren.Content.Drawing;

/// <summary>A step of a ramp. Pixels are kept as inks, so that edges can be found and lit, and become colours at the end.</summary>
public readonly record struct Ink
{
    /// <summary>An empty pixel.</summary>
    public static readonly Ink None;

    private readonly byte number;

    internal Ink(int ramp, int step) => number = (byte)(1 + ramp * Ramp.Steps + step);

    public bool IsNone => number == 0;

    public int Step => (number - 1) % Ramp.Steps;

    /// <summary>0xAARRGGBB.</summary>
    public uint Colour => IsNone ? 0 : Ramp.ColourOf(RampNumber, Step);

    private int RampNumber => (number - 1) / Ramp.Steps;

    /// <summary>Another step of the same ramp.</summary>
    public Ink At(int step) => IsNone ? None : new Ink(RampNumber, Math.Clamp(step, 0, Ramp.Steps - 1));

    public Ink Lighter(int steps = 1) => At(Step + steps);

    public Ink Darker(int steps = 1) => At(Step - steps);

    public bool IsOf(Ramp ramp) => !IsNone && ramp[0].RampNumber == RampNumber;

    /// <summary>The colour with another alpha, for shadows and steam.</summary>
    public uint Wash(byte alpha) => Colour & 0xFFFFFF | (uint)alpha << 24;
}
