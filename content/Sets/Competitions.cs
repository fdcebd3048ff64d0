using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The festival of four stalls.</summary>
internal static class Competitions
{
    private const int Clerks = -100;

    public static PictureSet Festival => new()
    {
        { RESFES_SEB_STORE, () => Animation.Still(new Stamp(Stall.Back(37, 24), -2, 26), Cel.Mark(Clerks, 0, -4), new Stamp(Stall.Counter(39, 10), -1, 10), new Stamp(Icons.Draw(ThingIcons.Lantern, 10), -30, 26),
            new Stamp(Stall.Awning(41, 13, Shu), 0, 38), new Stamp(Stall.Sign(17, 10, Indigo), -12, 33), Cel.Part(RESFES_IMG_SEAT, 5, -5, 10, 9), Cel.Part(RESFES_IMG_SEAT, 26, -5, 10, 9)) },
        { RESFES_SEB_TIME_TABLE, () => Animation.Still(Badges.Tag("予定表", Indigo, width: 60, height: 11)) },
        { RESFES_SEB_SCORE, () => Animation.Still(Badges.Tag("得点", Shu, width: 26, height: 11)) },
        { RESFES_SEB_SCORE_BOX, () => Animation.Still(Panels.Paper(45, 11, Cedar[0])) },
        { RESFES_SEB_NUM, () => NumberSets.Mini(Amber, ":") },
        { RESFES_SEB_INFO_BAR, () => Animation.Still(Panels.Ribbon(20, 11, Sumi, false)) },
        { RESFES_SEB_FLOOR, () => Animation.Still(Pictures.Plain(20, 5, Hinoki[3]).Put(Pictures.Plain(20, 1, Hinoki[4]), 0, 0)) },
        { RESFES_SEB_EFFECT_UP, () => Animation.Still(Icons.Draw(SignIcons.Up, 10)) },
        { RESFES_SEB_FRENZY_ICON, () => Animation.Frames(Icons.Draw(ThingIcons.Cup, 14), Icons.Draw(SignIcons.Note, 14), Icons.Draw(SignIcons.Flame, 14)) },
        { RESFES_SEB_FRENZY_GAUGE, () => Controls.Meter(40, 6, Shu) },
        { RESFES_SEB_FRENZY_LV, () => Animation.Still(Badges.Word("Lv", Amber, Lettering.Tiny)) },
        { RESFES_SEB_SIDE_BACK, () => Animation.Still(new Stamp(Fence(), 0, 24)) },
        { RESFES_SEB_ARROW, () => Animation.Still(Icons.Draw(SignIcons.Down, 9).Cut(1, 0, 7, 9)) },
        { RESFES_START_SHUTTER, () => Animation.Still(new Stamp(Shutter(20, 44), 0, 44)) },
        { RESFES_END_FONT, () => Animation.Still(Badges.Word("おしまい", Amber, Lettering.Large).InTheMiddle()) },
        { RESFES_IMG_SEAT, "chair", Stall.Chair },
    };

    /// <summary>Wooden slats that roll up.</summary>
    private static Picture Shutter(int width, int height)
    {
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Hinoki[3]);
        for (int y = 0; y < height; y += 8)
        {
            c.Box(0, y, width, 1, Hinoki[4]);
            c.Box(0, y + 7, width, 1, Hinoki[1]);
        }
        c.Box(0, height - 4, width, 4, Cedar[1]);
        return c.ToPicture();
    }

    /// <summary>Lanterns on a line over a fence.</summary>
    private static Picture Fence()
    {
        var c = new Canvas(14, 24);
        c.Box(0, 14, 14, 10, Cedar[2]);
        c.Box(0, 14, 14, 1, Cedar[4]);
        c.Box(6, 15, 1, 9, Cedar[1]);
        c.Box(13, 15, 1, 9, Cedar[1]);
        c.Box(0, 1, 14, 1, Sumi[1]);
        return c.ToPicture().Put(Icons.Draw(ThingIcons.Lantern, 9), 2, 1);
    }
}
