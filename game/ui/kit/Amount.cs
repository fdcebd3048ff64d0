namespace form;

/// <summary>A number between a least and a most, with a minus and a plus beside it. Left and right turn it, from either end to the other.</summary>
public sealed class Amount(int least = 1) : Choice
{
    internal const int MINUS = 0, PLUS = 1;

    private int pressed_;

    public int Value { get; set; } = least;

    public int Least { get; } = least;

    public int Most { get; private set; } = least;

    /// <summary>The signs stop at the ends: a plus never makes it less. Keys go on at the other end.</summary>
    public bool Stops { get; init; }

    internal override bool UsesSides => true;

    /// <summary>Turns it by its signs and by keys, and keeps it within its limits.</summary>
    public new void Move(int most)
    {
        Most = Math.Max(most, Least);
        Value = Math.Clamp(Value, Least, Most);
        if (!Stops || Value + pressed_ >= Least && Value + pressed_ <= Most)
        {
            Turn(pressed_);
        }
        pressed_ = 0;
        base.Move(1);
    }

    /// <summary>Whoever shows a number that is counted elsewhere sets it before it moves, so the sign waits for that.</summary>
    internal override void Point(int index) => pressed_ = index == PLUS ? 1 : -1;

    private protected override void Step(int dx, int dy)
    {
        Turn(dx);
        if (dy != 0)
        {
            Owner?.Leave(this, 0, dy);
        }
    }

    private void Turn(int way)
    {
        int count = Most - Least + 1;
        Value = Least + (Value - Least + way + count) % count;
    }
}
