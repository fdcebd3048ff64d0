using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The owners of rival shops with their rooms and bowls, and what stands before a new shop.</summary>
internal static class Rivals
{
    private const double OwnerSize = 1.75;

    private const int Bowls = 3;

    /// <summary>Owners and their rooms by their rows in the table.</summary>
    private static readonly (Figure Owner, RivalHall Hall)?[] rivals = RegionArt.Continued(
        [.. Speakers.Rivals.Zip(RivalHall.All).Select(rival => ((Figure, RivalHall)?)rival)], null,
        RegionArt.ByRow("EnemyStoreModel", region => region.Rivals.Select(rival => ((Figure, RivalHall)?)rival)));

    public static IEnumerable<(int Rival, RivalHall Hall)> Halls => rivals.Index().Where(rival => rival.Item != null).Select(rival => (rival.Index, rival.Item!.Value.Hall));

    /// <summary>By their rows, too.</summary>
    public static Figure?[] Owners => [.. rivals.Select(rival => rival?.Owner)];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESRIVAL_WREATH, () => Animation.Frames(RivalHall.Wreath(Shu, "祝"), RivalHall.Wreath(Indigo, "開"), RivalHall.Wreath(Sakura, "店")) },
                { RESRIVAL_HALL, () => Animation.Frames(rivals.Select(rival => rival is { } one ? one.Hall.Draw() : Cel.Empty)) },
                { RESRIVAL_TABLE, () => Animation.Still(RivalHall.Table()) },
                { RESRIVAL_BOWL, () => Animation.Frames(rivals.SelectMany(rival => rival is { } one ? one.Hall.Bowls().Select(bowl => (Cel)bowl) : Enumerable.Repeat(Cel.Empty, Bowls))) },
                { RESRIVAL_HEAD, () => Animation.Frames(RivalHall.Head(Shu, Sumi[1], Skin[3]), RivalHall.Head(Stone, Stone[2], Stone[3])) },
            };
            for (int i = 0; i < rivals.Length; i++)
            {
                if (rivals[i] is { } rival)
                {
                    var owner = rival.Owner with { Scale = OwnerSize };
                    set.Add(RESRIVAL_OWNER + i, () => Figure.Speaking(owner));
                }
            }
            return set;
        }
    }
}
