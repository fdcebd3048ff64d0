using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The book of ranks, exams and trophies, and the desk that it lies on.</summary>
internal static class Ranks
{
    public static PictureSet Set => new()
    {
        { RESRANKS_SEAL, () => Animation.Frames(from isEarned in (bool[])[false, true] from kind in Enumerable.Range(0, RankBook.Seals.Length) select (Cel)RankBook.DrawSeal(kind, isEarned)) },
        { RESRANKS_GRADE, () => Animation.Frames(RankBook.Grades.Select(sign => (Cel)RankBook.DrawGrade(sign))) },
        { RESRANKS_EXAMINERS, () => Animation.Frames(from isGlad in (bool[])[false, true] from step in (int[])[0, 1] select (Cel)RankBook.DrawExaminers(step, isGlad)) },
        { RESRANKS_DESK, () => Animation.Frames(RankBook.DeskThings().Select(thing => (Cel)thing)) },
        { RESRANKS_BLOCK, () => Animation.Still(RankBook.Block()) },
    };
}
