using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The table at which a bowl is entered for an event, and everybody as large dolls.</summary>
internal static class Entry
{
    /// <summary>Judges, a festival, a journey.</summary>
    private static readonly string[] letters = ["審", "査", "員", "祭", "旅"];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESENTRY_CLOUDS_FAR, () => Animation.Still(EntryScenery.Clouds(Indigo[3], 8)) },
                { RESENTRY_CLOUDS_NEAR, () => Animation.Still(EntryScenery.Clouds(Sakura[3], 3)) },
                { RESENTRY_LETTER, () => Animation.Frames(letters.Select(letter => (Cel)EntryScenery.Letter(letter).InTheMiddle())) },
                { RESENTRY_MARK, () => Animation.Still(Logo.Mark(46).InTheMiddle()) },
                { RESENTRY_MAT, () => Animation.Still(EntryScenery.Mat()) },
                { RESENTRY_SHADE, () => Animation.Still(EntryScenery.Shade()) },
                { RESENTRY_STEAM, EntryScenery.Steam },
                { RESENTRY_STAR, () => Animation.Frames(Stars.Draw(7, Stone), Stars.Draw(7, Amber)) },
                { RESENTRY_STAR_SMALL, () => Animation.Still(Stars.Draw(5.4, Amber)) },
                { RESENTRY_PIN, () => Animation.Frames(EntryScenery.Pin(12), EntryScenery.Pin(5)) },
                { RESENTRY_SOUP, () => Animation.Frames(TasteIcons.Soup.Take(4).SelectMany(soup => EntryScenery.Loved(soup.Icon))) },
                { RESENTRY_NOODLES, () => Animation.Frames(Enumerable.Range(0, 20).SelectMany(kind => EntryScenery.Loved(c => EntryScenery.Noodles(c, kind % 5, kind / 5)))) },
                { RESENTRY_TURNTABLE, () => Animation.Still(Toppings.Draw(Toppings.Naruto, 5.6).InTheMiddle()) },
                { RESENTRY_SHOP, () => Animation.Frames(ShopFront.All.Select(front => (Cel)front)) },
                { RESENTRY_ZZZ, () => Animation.Loop(10, Enumerable.Range(1, 3).Select(count => (Cel)Tools.Zzz(count))) },
            };
            Add(set, RESENTRY_HEAD, Wardrobe.Heads, head => Dolls.Head(head));
            Add(set, RESENTRY_BODY, Wardrobe.Bodies, body => Dolls.Body(body));
            Add(set, RESENTRY_UNIFORM, Wardrobe.Uniforms, body => Dolls.Body(body));
            return set;
        }
    }

    /// <summary>A picture for each of the wardrobe's people, of whom a screen shows few.</summary>
    public static void Add(PictureSet set, int first, (string Name, Person Person)[] people, Func<Person, Animation> draw)
    {
        for (int i = 0; i < people.Length; i++)
        {
            var person = people[i].Person;
            set.Add(first + i, () => draw(person).AsRare());
        }
    }
}
