namespace game;

/// <summary>Figures that go up and down by whole percents. The quotient is cut, so the order of the steps counts.</summary>
public static class Percent
{
    public static int Raised(this int value, int percent) => value + value * percent / 100;

    public static int Lowered(this int value, int percent) => value - value * percent / 100;
}
