using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The stage on which staff, shops and guests are judged.</summary>
internal static class ContestSet
{
    private const double Guest = 1.5, Other = 1.3;

    private static readonly string[] titles = ["店員コンテスト", "店舗コンテスト", "お客コンテスト"];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESCONTEST_HALL, () => Animation.Frames(ContestStage.Hall(false), ContestStage.Hall(true)) },
                { RESCONTEST_TITLE, () => Animation.Frames(titles.Select(title => (Cel)Lettering.Large.Write(title, Cream[4], 3).ToPicture().InTheMiddle())) },
                { RESCONTEST_BENCH, () => Animation.Still(ContestStage.Bench()) },
                { RESCONTEST_MARK, () => Animation.Frames("0123456789".Select(mark => (Cel)ContestStage.Mark(mark))) },
                { RESCONTEST_PODIUM, () => Animation.Still(ContestStage.Podium()) },
                { RESCONTEST_AUDIENCE, () => Animation.Frames(ContestStage.Audience(false), ContestStage.Audience(true)) },
                { RESCONTEST_OTHERS, () => Animation.Frames(Speakers.Teams.Take(3).Select(other => (Cel)(other with { Scale = Other, Mood = Mood.Smiling }).Draw())) },
            };
            Entry.Add(set, RESCONTEST_GUEST, Wardrobe.Bodies, body => Dolls.Body(body, Guest));
            return set;
        }
    }
}
