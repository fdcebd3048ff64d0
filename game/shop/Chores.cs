namespace game;

/// <summary>What there may be to do in a shop at the moment. A clerk looks closer only at that.</summary>
[Flags]
public enum Chores
{
    None = 0,

    /// <summary>A pot is empty.</summary>
    Soup = 1,

    /// <summary>Noodles are done.</summary>
    Noodles = 2,

    /// <summary>A bowl lacks its toppings.</summary>
    Toppings = 4,

    /// <summary>A bowl is ready for its guest.</summary>
    Bowls = 8,

    /// <summary>Side dishes are ready.</summary>
    Sides = 16,

    All = Soup | Noodles | Toppings | Bowls | Sides,
}
