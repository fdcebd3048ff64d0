namespace Noren.Content.Art;

/// <summary>People who came to dance and to look: they are part of the picture, and no guests of the stalls.</summary>
public static class FestivalCrowd
{
    private static readonly Person[] dancers =
    [
        Kimono("bun", Shu, Amber), Kimono("tail", Indigo, Sakura, Cedar), Kimono("bob", Cream, Indigo),
        new() { Head = "band", Torso = "happi", Cloth = Shu, Second = Amber },
    ];

    private static readonly (int X, Person Person)[] watchers =
    [
        (8, Kimono("bob", Indigo, Amber)), (26, new() { Cloth = Teal }), (118, Kimono("bun", Sakura, Amber)), (134, new() { Head = "cap", Hat = Indigo }),
        (236, new() { Head = "spiky", Torso = "stripe", Cloth = Leaf }), (330, Kimono("tail", Teal, Shu, Cedar)), (346, new() { Cloth = Amber, Hair = Cedar }),
        (362, new() { Head = "perm", Cloth = Indigo, Hair = Steel }), (410, Kimono("bun", Indigo, Amber)),
    ];

    public static int Dancers => dancers.Length;

    /// <summary>Somebody who dances round the tower, on one foot or the other.</summary>
    public static Stamp Dancer(int number, bool steps)
    {
        var dancer = (dancers[number] with { Step = steps ? 1 : 3, Mood = steps ? Mood.Smiling : Mood.Surprised }).Draw();
        var whole = dancer.With(FestivalSigns.Held()[number % 2], 8, steps ? -12 : -8);
        return steps == (number % 2 == 0) ? whole : whole.Mirrored();
    }

    /// <summary>Heads before the picture's lower edge that look up, in a row that can be laid side by side.</summary>
    public static Stamp Watchers(bool hops)
    {
        var picture = new Picture(FestivalGround.Width, 34);
        for (int i = 0; i < watchers.Length; i++)
        {
            var (x, person) = watchers[i];
            var stamp = (person with { Back = true }).Draw();
            picture.Put(stamp with { Picture = stamp.Picture.Tinted(128, 124, 176) }, x, hops && i % 2 == 0 ? 32 : 36);
        }
        return new Stamp(picture, 0, 34);
    }

    private static Person Kimono(string head, Ramp cloth, Ramp second, Ramp? hair = null) =>
        new() { Head = head, Torso = "kimono", Cloth = cloth, Second = second, Hair = hair ?? Sumi };
}
