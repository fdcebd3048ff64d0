using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>What plays once over maps and screens.</summary>
internal static class Effect
{
    /// <summary>A layer 0 with this mark in the first frame asks for a sound.</summary>
    private const int Sound = -99;

    public static PictureSet Set => new()
    {
        { RESEFFECT_SEB_EXPLOSION, () => Once(11, frame => Effects.Burst(40, 40, frame, 11, Shu)) },
        { RESEFFECT_SEB_NO_EFFECT, () => Once(12, frame => Effects.Puff(24, 18, frame, 12, Stone)) },
        { RESEFFECT_SEB_DESTRUCT_SMOKE, () => Once(11, frame => Effects.Puff(60, 50, frame, 11, Cream)) },
        { RESEFFECT_SEB_GET_EFFECT, () => Once(16, frame => Effects.Sparkles(40, frame, 16)) },
        { RESEFFECT_SEB_SMELL, () => Once(12, Smell) },
        { RESEFFECT_SEB_SOUP_SPLASH, SoupSplash },
        { RESEFFECT_SEB_PARAM_UP, () => Once(15, frame => Effects.Arrows(40, 60, frame, 15, true)) },
        { RESEFFECT_SEB_PARAM_UP_TRIPLE, () => Once(15, frame => Effects.Stars(60, frame, 15)) },
        { RESEFFECT_SEB_RIVAL_COMES, () => Animation.Loop(4, Arrival(20), Arrival(21)) },
        { RESEFFECT_SEB_RIVAL_CAME, () => Once(12, frame => Arrival(Math.Min(frame * 2, 20))) },
        { RESEFFECT_SEB_EXPLOSION_GOLD, () => Once(11, frame => Effects.Burst(40, 40, frame, 11, Amber)) },
        { RESEFFECT_SEB_TRIUMPH, () => Once(15, frame => Effects.Burst(120, 60, frame, 15, Amber)) },
        { RESEFFECT_SEB_HEART, () => Once(18, frame => Effects.RisingHearts(1, frame, 18)) },
        { RESEFFECT_SEB_HEARTS, () => Once(26, frame => Effects.RisingHearts(3, frame, 26)) },
        { RESEFFECT_SEB_MANY_HEARTS, () => Once(34, frame => Effects.RisingHearts(6, frame, 34)) },
        { RESEFFECT_SEB_DUST, () => Once(9, frame => Effects.Dust(frame, 9)) },
    };

    private static Animation Once(int frames, Func<int, Stamp> draw) => Animation.Frames(Enumerable.Range(0, frames).Select(frame => (Cel)draw(frame)));

    /// <summary>The smell of a bowl rises over the head of whoever notices it and fades: it covers nobody's face.</summary>
    private static Stamp Smell(int frame)
    {
        const int HEAD = 32;
        var c = new Canvas(30, 30);
        for (int i = 0; i < 3; i++)
        {
            double x = 7 + 8 * i, y = 26 - frame * 1.6 - i % 2 * 3;
            c.Fill(c.Stroke(1, (x, y), (x + 2, y - 2.5), (x - 1, y - 5.5), (x + 1, y - 8)), Amber[frame > 8 ? 4 : 3]);
        }
        return c.ToPicture().InTheMiddle().Moved(0, -HEAD);
    }

    private static Animation SoupSplash() => new(Enumerable.Range(0, 8).Select(frame =>
    {
        var c = new Canvas(40, 30);
        for (int drop = 0; drop < 7; drop++)
        {
            double way = (drop - 3) * 2.2 * (frame + 1) / 2, height = 22 - Math.Sin(Math.PI * (frame + 1) / 9.0) * (16 - Math.Abs(drop - 3) * 2);
            c.Body(c.Disc(20 + way, height, 2.6 - frame * .2), Amber[2]);
        }
        c.Fill(c.Ellipse(20, 26, 4 + 2 * frame, 1.5 + .3 * frame) - c.Ellipse(20, 26, 2 + 2 * frame, .8 + .3 * frame), Amber[3]);
        return new[] { frame == 0 ? Cel.Mark(Sound) : Cel.Empty, (Cel)c.ToPicture().InTheMiddle() };
    }));

    /// <summary>A banner of cloth unrolls between two bursts.</summary>
    private static Stamp Arrival(int step)
    {
        int width = Math.Min(200, 20 + step * 9);
        var picture = new Picture(200, 60);
        picture.Put(Panels.Ribbon(width, 36, Shu), (200 - width) / 2, 12 + step % 2);
        var word = Badges.Word("ライバル登場！", Amber, Lettering.Large);
        return (width < 150 ? picture : picture.Put(word, (200 - word.Width) / 2, 23 + step % 2)).InTheMiddle();
    }
}
