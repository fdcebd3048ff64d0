namespace Noren.Content.Art;

/// <summary>All heads and bodies, in the order of their numbers: new ones are added at the end.</summary>
public static class Wardrobe
{
    private static readonly (string Name, Ramp Ramp)[] hair = [("black", Sumi), ("brown", Cedar), ("blond", Amber), ("grey", Steel), ("red", Shu)];

    private static readonly (string Name, Ramp Ramp)[] hats = [("green", Leaf), ("red", Shu), ("blue", Indigo), ("yellow", Amber), ("pink", Sakura)];

    /// <summary>Heads by name; the game tells women by the _w_ in theirs.</summary>
    public static readonly (string Name, Person Person)[] Heads =
    [
        .. Haired("short_m"), .. Haired("spiky_m"), .. Haired("elder_m"), .. Haired("band_m"),
        .. Haired("bob_w"), .. Haired("bun_w"), .. Haired("tail_w"), .. Haired("perm_w"),
        .. Hatted("cap_m"), .. Hatted("kerchief_w"),
    ];

    public static readonly (string Name, Person Person)[] Bodies =
    [
        .. Dressed("plain", (Shu, Indigo), (Indigo, Shu), (Teal, Amber), (Leaf, Cedar), (Amber, Shu), (Sakura, Indigo), (Cream, Shu), (Cedar, Teal)),
        .. Dressed("stripe", (Shu, Indigo), (Indigo, Shu), (Teal, Amber), (Leaf, Cedar), (Sakura, Indigo), (Sumi, Shu)),
        .. Dressed("dots", (Shu, Indigo), (Teal, Amber), (Sakura, Shu), (Amber, Shu), (Indigo, Shu), (Leaf, Shu)),
        .. Dressed("suit", (Indigo, Shu), (Sumi, Shu), (Steel, Indigo), (Cedar, Teal), (Sumi, Amber), (Teal, Shu)),
        .. Dressed("collar", (Cedar, Shu), (Leaf, Shu), (Indigo, Shu), (Teal, Shu), (Sakura, Shu), (Steel, Shu)),
        .. Dressed("kimono", (Sakura, Amber), (Indigo, Shu), (Teal, Amber), (Amber, Cedar), (Shu, Indigo), (Sumi, Sakura)),
        .. Dressed("apron", (Shu, Sakura), (Teal, Amber), (Indigo, Shu), (Sakura, Shu), (Leaf, Amber)),
        .. Dressed("overall", (Shu, Indigo), (Amber, Indigo), (Leaf, Cedar), (Teal, Shu), (Sakura, Teal)),
        .. Dressed("happi", (Indigo, Shu), (Shu, Amber), (Leaf, Amber), (Sumi, Shu)),
        .. Dressed("pack", (Leaf, Amber), (Shu, Indigo), (Indigo, Shu), (Amber, Teal)),
        .. Skirted("sailor", (Indigo, Shu), (Teal, Shu), (Shu, Indigo), (Sumi, Sakura)),
        .. Skirted("dots", (Teal, Amber), (Sakura, Shu), (Amber, Shu)),
    ];

    /// <summary>What clerks wear, the player's own colours first.</summary>
    public static readonly (string Name, Person Person)[] Uniforms =
    [
        .. Dressed("happi", (Indigo, Shu), (Shu, Amber), (Teal, Amber), (Sumi, Shu), (Leaf, Shu), (Amber, Indigo)),
        .. Dressed("apron", (Indigo, Shu), (Shu, Indigo), (Teal, Shu), (Sumi, Amber), (Leaf, Shu), (Sakura, Indigo)),
        .. Dressed("collar", (Cream, Shu), (Indigo, Shu), (Shu, Indigo), (Sumi, Shu)),
    ];

    private static IEnumerable<(string, Person)> Haired(string style) =>
        hair.Select(colour => ($"{style}_{colour.Name}", new Person { Head = style[..^2], Hair = colour.Ramp }));

    private static IEnumerable<(string, Person)> Hatted(string style) =>
        hats.Select((colour, i) => ($"{style}_{colour.Name}", new Person { Head = style[..^2], Hat = colour.Ramp, Hair = hair[i % 3].Ramp }));

    private static IEnumerable<(string, Person)> Dressed(string torso, params (Ramp Cloth, Ramp Second)[] colours) =>
        colours.Select((pair, i) => ($"{torso}_{i}", new Person { Torso = torso, Cloth = pair.Cloth, Second = pair.Second, Trousers = i % 3 == 2 ? Cedar : i % 3 == 1 ? Sumi : Indigo }));

    private static IEnumerable<(string, Person)> Skirted(string torso, params (Ramp Cloth, Ramp Second)[] colours) =>
        colours.Select((pair, i) => ($"{torso}_skirt_{i}", new Person { Torso = torso, Cloth = pair.Cloth, Second = pair.Second, Trousers = Skin }));
}
