using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The morning on which a region is won.</summary>
internal static class Ending
{
    private const int Flap = 112, SmallFlap = 66;

    /// <summary>How large the player is, who stands nearest.</summary>
    private const double Player = 1.5;

    /// <summary>Who helped, who lost, and who cries.</summary>
    private static readonly Figure[] people =
        [Speakers.Doctor, Speakers.Granny, Speakers.Grocer, Speakers.Builder, Speakers.Rivals[1], Speakers.Rivals[3], Speakers.Operator];

    /// <summary>It sits beside the player and looks back at him.</summary>
    private static readonly string[] cat =
    [
        ".oo....oo.....", ".oaoooowo.....", ".oaaawwwo.....", "oaawwwwkko....", "oaowwowkko....", "owwwwwwwwo.oo.", "owwpwwwwwooaao", ".owwwwwwo..oao",
        ".owwwwwwwo.oao", "owwwwwwaaoowwo", "owwwwwaaaawwo.", "owwowwoaawwo..", "owwowwowwwo...", ".oo.oo.ooo....",
    ];

    private static readonly string[][] petals = [["..aaa..", ".abbba.", "abbbba.", "abbba..", ".aaa..."], ["aa..", "aabb", "..b."], [".bb.", "bbaa", "a..."]];

    public static PictureSet Set
    {
        get
        {
            var set = Scene;
            Entry.Add(set, RESENDING_HEAD, Wardrobe.Heads, head => Dolls.HeadBehind(head, Player));
            Entry.Add(set, RESENDING_BODY, Wardrobe.Bodies, body => Dolls.BodyBehind(body, Player));
            return set;
        }
    }

    private static PictureSet Scene => new()
    {
        { RESENDING_SKY, () => Animation.Still(EndingScene.Sky()) },
        { RESENDING_SUN, () => Animation.Still(EndingScene.Sun()) },
        { RESENDING_LAND, () => Animation.Still(EndingScene.Land()) },
        { RESENDING_GATE, () => Animation.Still(EndingScene.Gate()) },
        { RESENDING_CURTAIN, () => Curtain(Flap) },
        { RESENDING_SMALL_CURTAIN, () => Curtain(SmallFlap) },
        { RESENDING_SHEET, () => Animation.Frames(EndingScene.Sheet("ごちそうさま！", Shu[2]), EndingScene.Sheet("いってらっしゃい", Indigo[1])) },
        { RESENDING_PEOPLE, () => Animation.Frames(people.Select(one => (Cel)Lit((one with { Mood = Mood.Smiling }).Draw(), 30))) },
        { RESENDING_SHADOW, () => Animation.Still(Ground.RoundShadow(44, 14).InTheMiddle()) },
        { RESENDING_CAT, () => Animation.Still(Lit(new Stamp(Pictures.OfGrid(cat), 7, 14), 14)) },
        { RESENDING_PETAL, () => Animation.Frames(petals.Select(petal => (Cel)Pictures.OfGrid(petal, new Letters().With("ab", Sakura, [3, 4])))) },
    };

    private static Animation Curtain(int flap) =>
        Animation.Frames([SewnCurtain.Draw(flap, 0, 0), .. Enumerable.Range(0, SewnCurtain.Frames).Select(frame => (Cel)SewnCurtain.Draw(flap, frame))]);

    private static Stamp Lit(Stamp somebody, int width) => new Stamp(Ground.RoundShadow(width, width / 3), width / 2, width / 6).With(somebody, 0, 0);
}
