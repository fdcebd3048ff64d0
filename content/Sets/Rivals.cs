using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The owners of rival shops with their rooms and bowls, and what stands before a new shop.</summary>
internal static class Rivals
{
    private const double OwnerSize = 1.75;

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESRIVAL_WREATH, () => Animation.Frames(RivalHall.Wreath(Shu, "祝"), RivalHall.Wreath(Indigo, "開"), RivalHall.Wreath(Sakura, "店")) },
                { RESRIVAL_HALL, () => Animation.Frames(RivalHall.All.Select(hall => (Cel)hall.Draw())) },
                { RESRIVAL_TABLE, () => Animation.Still(RivalHall.Table()) },
                { RESRIVAL_BOWL, () => Animation.Frames(RivalHall.All.SelectMany(hall => hall.Bowls()).Select(bowl => (Cel)bowl)) },
                { RESRIVAL_HEAD, () => Animation.Frames(RivalHall.Head(Shu, Sumi[1], Skin[3]), RivalHall.Head(Stone, Stone[2], Stone[3])) },
            };
            for (int i = 0; i < Speakers.Rivals.Length; i++)
            {
                var owner = Speakers.Rivals[i] with { Scale = OwnerSize };
                set.Add(RESRIVAL_OWNER + i, () => Figure.Speaking(owner));
            }
            return set;
        }
    }
}
