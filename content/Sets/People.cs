using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Heads and hands, which customers and clerks share in their looks.</summary>
internal static class People
{
    private const int Everybody = 0;

    /// <summary>Where a head is drawn in lists: over the middle of its lower edge.</summary>
    public static PictureSet Heads
    {
        get
        {
            var set = new PictureSet
            {
                {
                    RESHEAD_SEB_PLACE, () => new(Pose.Directions.Select(way => new[]
                    {
                        Cel.Part(0, -Parts.HeadWidth / 2, -Parts.HeadHeight - 2, Parts.HeadWidth, Parts.HeadHeight, 0, way is 1 or 2 ? Parts.HeadHeight : 0) with { IsMirrored = way > 1 },
                    }))
                },
            };
            for (int i = 0; i < Wardrobe.Heads.Length; i++)
            {
                var (name, person) = Wardrobe.Heads[i];
                set.Add(i, name, () => Parts.Head(person));
            }
            return set;
        }
    }

    /// <summary>Everybody has the same hands.</summary>
    public static PictureSet Arms => new() { { Everybody, "hands", Parts.Hands } };

    /// <summary>Steps of a walk: standing, one foot, standing, the other.</summary>
    internal static Animation Walk(int hold, Func<int, int, Pose> draw) =>
        new(Enumerable.Range(0, 4).SelectMany(step => Enumerable.Repeat(draw(step switch { 1 => 1, 3 => 2, _ => 0 }, step % 2).ToLayers(), hold)));

    /// <summary>Frames that are each held for a while.</summary>
    internal static Animation Act(int hold, params IEnumerable<Pose> poses) => new(poses.SelectMany(pose => Enumerable.Repeat(pose.ToLayers(), hold)));

    /// <summary>The same with a layer of its own for marks, each in the first frame of a pose.</summary>
    internal static Animation ActWithMarks(int hold, params (Pose Pose, int Mark)[] poses) => new(poses.SelectMany(moment =>
        Enumerable.Range(0, hold).Select(frame => (Cel[])[frame == 0 && moment.Mark != 0 ? Cel.Mark(moment.Mark, 0, -10) : Cel.Empty, .. moment.Pose.ToLayers()])));
}
