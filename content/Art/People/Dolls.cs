namespace Noren.Content.Art;

/// <summary>Everybody of the wardrobe as large dolls, in heads and bodies that the game puts together.</summary>
public static class Dolls
{
    /// <summary>Hair and headwear of the large doll for each head of the small one.</summary>
    private static readonly Dictionary<string, (string Hairstyle, string[] Extras)> heads = new()
    {
        ["short"] = ("short", []), ["spiky"] = ("spiky", []), ["elder"] = ("bald", ["moustache"]), ["band"] = ("short", ["band"]), ["bob"] = ("bob", []),
        ["bun"] = ("bun", []), ["tail"] = ("tail", []), ["perm"] = ("perm", []), ["cap"] = ("short", ["cap"]), ["kerchief"] = ("bob", ["kerchief"]),
    };

    /// <summary>A head with the faces that people make at a bowl.</summary>
    public static Animation Head(Person person, double scale = 1) =>
        Animation.Frames(Enum.GetValues<Mood>().Select(mood => (Cel)(Headed(person, scale) with { Mood = mood }).DrawHeadAlone()));

    public static Animation Body(Person person, double scale = 1) => Animation.Still(Clothed(person, scale).DrawBodyAlone());

    public static Animation HeadBehind(Person person, double scale) => Animation.Still(Headed(person, scale).DrawHeadBehind());

    public static Animation BodyBehind(Person person, double scale) => Animation.Still(Clothed(person, scale).DrawBodyBehind());

    private static Figure Headed(Person person, double scale)
    {
        var (hairstyle, extras) = heads[person.Head];
        return new() { Hairstyle = hairstyle, Hair = person.Hair, Second = person.Hat ?? person.Second, Extras = extras, Scale = scale };
    }

    private static Figure Clothed(Person person, double scale) => new() { Dress = person.Torso, Cloth = person.Cloth, Second = person.Second, Scale = scale };
}
