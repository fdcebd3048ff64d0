using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Whoever has something to tell, as large as people at the counter, and the stages on which good and bad news are played.</summary>
internal static class News
{
    private const double Large = 1.75, Cheering = 1.5;

    private const int Width = 226, Height = 92, Masters = 7;

    /// <summary>Those of whom there is only one, by their numbers as speakers; the others have their looks from tables.</summary>
    private static readonly Figure?[] speakers =
    [
        Speakers.Operator, Speakers.Grocer, null, null, null, Speakers.Builder, Speakers.Princess, null, Speakers.Upgrader, Speakers.Doctor, null,
        Speakers.Wholesaler, Speakers.Chairman, Speakers.Granny, null, Speakers.Kid,
    ];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESNEWS_SCENE, () => Animation.Frames(Scenes().SelectMany(scene => (Cel[])[scene(0), scene(1)])).AsRare() },
                { RESNEWS_FELLOW, () => Animation.Frames(from mood in (Mood[])[Mood.Smiling, Mood.Asleep] from step in (int[])[0, 1] select (Cel)BowlFellow.Draw(mood, step)).AsRare() },
                { RESNEWS_MASTHEAD, () => Animation.Still(Newspaper.Masthead()) },
                { RESNEWS_PHOTOGRAPH, () => Animation.Frames(PaperStories.Photographs.Select(photograph => (Cel)photograph)).AsRare() },
                { RESNEWS_ABACUS, () => Animation.Still(Newspaper.Abacus()) },
                { RESNEWS_BEAD, () => Animation.Frames(Newspaper.Beads().Select(bead => (Cel)bead)) },
                { RESNEWS_WINDOW, () => Animation.Still(Newspaper.Window()) },
                { RESNEWS_STORY, () => Animation.Frames(PaperStories.All.Select(story => (Cel)story)).AsRare() },
                { RESNEWS_TIP, () => Animation.Frames(TipPictures.Tips.Select(tip => (Cel)tip)).AsRare() },
                { RESNEWS_CHAPTER, () => Animation.Frames(TipPictures.Chapters.Select(chapter => (Cel)chapter)) },
                { RESNEWS_OPERATOR, () => Animation.Frames(Enum.GetValues<Mood>().Select(mood => (Cel)(Speakers.Operator with { Mood = mood, Scale = Cheering }).Draw())).AsRare() },
            };
            Entry.Add(set, RESNEWS_HEAD, Wardrobe.Heads, head => Dolls.Head(head, Cheering));
            Entry.Add(set, RESNEWS_BODY, Wardrobe.Bodies, body => Dolls.Body(body, Cheering));
            Add(set, RESNEWS_SPEAKER, speakers);
            Add(set, RESNEWS_RIVAL, Rivals.Owners);
            Add(set, RESNEWS_INVESTOR, Speakers.Investors);
            for (int i = 0; i < Masters; i++)
            {
                int master = i;
                set.Add(RESNEWS_MASTER + i, () => Animation.Loop(12, MasterRooms.Masters(Large).Skip(2 * master).Take(2)).AsRare());
            }
            return set;
        }
    }

    /// <summary>Joy, sorrow, laboratory, stage, kitchen.</summary>
    private static Func<int, Picture>[] Scenes() =>
    [
        step => Backdrops.Joy(Width, Height, step), step => Backdrops.Sorrow(Width, Height, step), _ => Backdrops.Laboratory(Width, Height),
        step => Art.Scenes.Stage(Width, Height, step), _ => Art.Scenes.Kitchen(Width, Height),
    ];

    private static void Add(PictureSet set, int first, Figure?[] figures)
    {
        for (int i = 0; i < figures.Length; i++)
        {
            if (figures[i] is { } figure)
            {
                set.Add(first + i, () => Figure.Speaking(figure with { Scale = Large }).AsRare());
            }
        }
    }
}
