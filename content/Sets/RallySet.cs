using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The rally: a bowl as arena, four stalls in it, and everything that flies there.</summary>
internal static class RallySet
{
    private const string Digits = "0123456789:";

    /// <summary>The colours of the stalls: the player's at the right in front, behind it the first rival's, then those at the left.</summary>
    private static readonly RallyStall[] stalls = [new(Indigo, false), new(Shu, false), new(Leaf, true), new(Amber, true)];

    public static PictureSet Set => new()
    {
        { RESRALLY_BACK, () => Animation.Still(Arena.Back()) },
        { RESRALLY_CROWD, () => Animation.Frames(Arena.Crowd(false), Arena.Crowd(true)) },
        { RESRALLY_STORE, () => Animation.Frames(stalls.Select(stall => (Cel)stall.Back())) },
        { RESRALLY_COUNTER, () => Animation.Frames(stalls.Select(stall => (Cel)stall.Counter())) },
        { RESRALLY_CLOTH, () => Animation.Frames(stalls.Select(stall => (Cel)stall.Cloth())) },
        { RESRALLY_EMBLEM, () => Animation.Frames(RallyStall.Emblems.SelectMany(emblem => stalls.Select(stall => (Cel)stall.Board(emblem)))) },
        { RESRALLY_MAT, () => Animation.Still(Arena.Mat()) },
        { RESRALLY_CHAIR, () => Animation.Frames(stalls.Select(stall => (Cel)GuestRoom.Stool(stall.Ramp))) },
        { RESRALLY_FRONT_CROWD, () => Animation.Frames(Arena.FrontCrowd(false), Arena.FrontCrowd(true)) },
        { RESRALLY_FRONT, () => Animation.Still(Arena.Front()) },
        { RESRALLY_TALL_FLAG, () => Animation.Frames(RallySigns.TallFlag("のれん", Indigo), RallySigns.TallFlag("うまい", Amber)) },
        { RESRALLY_FAN, () => Animation.Frames(stalls.Select(stall => (Cel)RallySigns.Fan(stall.Ramp))) },
        { RESRALLY_RANK, Pennants },
        { RESRALLY_TIME, () => Animation.Frames(Digits.Select(digit => (Cel)RallySigns.Digit(digit, Amber))) },
        { RESRALLY_LAST_TIME, () => Animation.Frames(Digits.Select(digit => (Cel)RallySigns.Digit(digit, Shu))) },
        { RESRALLY_SMALL_TIME, () => Animation.Still(RallySigns.Seaweed(60, 27)) },
        { RESRALLY_FIRE, () => Animation.Loop(4, RallySigns.Flame(14, false), RallySigns.Flame(14, true)) },
        { RESRALLY_FIRE_GAUGE, () => Animation.Still(Icons.Draw(SignIcons.Flame).Tinted(70, 60, 110)) },
        { RESRALLY_STAR, () => Animation.Frames(Stars.Draw(3.8, Amber), Stars.Draw(4.8, Amber), Stars.Draw(5.8, Amber), Stars.Draw(11.5, Amber)) },
        { RESRALLY_HEART, () => Animation.Still(Icons.Draw(ThingIcons.Heart, 11).InTheMiddle()) },
        { RESRALLY_PLACE, () => Animation.Frames("1234".SelectMany(place => new Cel[] { BrushDigits.Draw(place, Cream), BrushDigits.Draw(place, Amber) })) },
        { RESRALLY_POINT_COVER, () => Animation.Still(RallySigns.PointCover()) },
        { RESRALLY_START_FONT, () => Animation.Frames(Badges.Word("用意…", Cream, Lettering.Large).Enlarged(2).InTheMiddle(), Badges.Word("はじめ！", Amber, Lettering.Large).Enlarged(2).InTheMiddle()) },
        { RESRALLY_END_FONT, () => Animation.Still(Badges.Word("そこまで！", Shu, Lettering.Large).Enlarged(2).InTheMiddle()) },
        { RESRALLY_RESULT, () => Animation.Frames(Result("優勝！", Amber), Result("2位", Steel), Result("3位", Hinoki), Result("4位", Stone)) },
        { RESRALLY_SHADOW, () => Animation.Still(Ground.RoundShadow(15, 7).InTheMiddle()) },
        { RESRALLY_STEAM, () => Animation.Loop(8, GuestRoom.Steam(0), GuestRoom.Steam(1)) },
    };

    private static Stamp Result(string word, Ramp ramp) => Badges.Word(word, ramp, Lettering.Large).Enlarged(3).InTheMiddle();

    /// <summary>Places on the stalls at the right, then at the left; the last ones tell nothing yet.</summary>
    private static Animation Pennants() => Animation.Frames(
        from looksLeft in (bool[])[false, true]
        from sign in "1234?"
        select (Cel)RallySigns.Pennant(sign.ToString(), sign == '1' ? Amber : Cream, looksLeft));
}
