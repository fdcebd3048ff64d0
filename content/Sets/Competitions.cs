using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The rally of four shops before judges, and the festival of four stalls.</summary>
internal static class Competitions
{
    private const int Clerks = -100;

    private static readonly Ramp[] teams = [Shu, Indigo, Leaf, Amber];

    public static PictureSet Rally => new()
    {
        { RESRALLY_BACK, () => Animation.Still(RallyWall()) },
        { RESRALLY_CENTER_BAR, () => Animation.Still(Panels.Ribbon(240, 17, Cedar, false), new Stamp(Lettering.Tiny.Write("RANK", Cream[4]).ToPicture(), -4, -5), new Stamp(Lettering.Tiny.Write("TEAM", Cream[4]).ToPicture(), -66, -5),
            new Stamp(Pictures.Plain(1, 11, Cedar[0]), -160, -3), new Stamp(Icons.Draw(ThingIcons.Heart, 11), -155, -3), new Stamp(Icons.Draw(ThingIcons.Star, 11), -199, -3)) },
        { RESRALLY_COMMAND_BUTTON, () => Animation.Still(Controls.Button(60, 32, Hinoki), Cel.Empty, new Stamp(Icons.Draw(SignIcons.Flame, 12), -4, -16), Cel.Empty, Cel.Mark(-100, 18, 19)) },
        { RESRALLY_COMMAND_GAUGE, () => Animation.Still(CommandGauge()) },
        { RESRALLY_FIRE, () => Animation.Loop(4, Icons.Draw(SignIcons.Flame, 8), Icons.Draw(SignIcons.Flame, 8).Mirrored()) },
        { RESRALLY_FIRE_GAUGE, () => Standard.Meter(Icons.Draw(SignIcons.Flame, 8).Tinted(70, 70, 110), Icons.Draw(SignIcons.Flame, 8), 0, 0) },
        { RESRALLY_FLOOR, () => Animation.Still(Scenes.Table(240, 28)) },
        { RESRALLY_SCORE_BORD, () => Animation.Still(ScoreBoard()) },
        { RESRALLY_STORE, Store },
        { RESRALLY_TEAM_INFO, TeamRow },
        { RESRALLY_TIME, () => Animation.Still(Panels.Ribbon(42, 16, Sumi).Put(Icons.Draw(ThingIcons.Clock, 12), 2, 2)) },
        { RESRALLY_YOU, () => Animation.Still(Badges.Tag("YOU", Shu, Lettering.Tiny)) },
        { RESRALLY_START_FONT, () => Animation.Frames(Badges.Word("用意…", Cream, Lettering.Large).Enlarged(2).InTheMiddle(), Badges.Word("はじめ！", Amber, Lettering.Large).Enlarged(2).InTheMiddle()) },
        { RESRALLY_START_SHUTTER, () => Animation.Still(Shutter(240, 170)) },
        { RESRALLY_CHAIR, () => Animation.Still(Stall.Chair().OnItsFoot()) },
        { RESRALLY_END_FONT, () => Animation.Still(Badges.Word("そこまで！", Shu, Lettering.Large).InTheMiddle()) },
        { RESRALLY_POINT_COVER, () => Animation.Frames(Cover(46, 13), new Stamp(Cover(46, 13), 1, 0)) },
        { RESRALLY_RANK_COVER, () => Animation.Still(Cover(27, 14)) },
        { RESRALLY_RANK_FRAME, () => Animation.Still(Panels.Framed(120, 30, Cedar, Cream[4]).InTheMiddle()) },
        { RESRALLY_RANK, () => Animation.Frames(Enumerable.Range(0, 8).Select(step => (Cel)Place(step / 2, step % 2 == 0).InTheMiddle())) },
    };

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

    /// <summary>Back, posts, roof, counter, sign; then the three chairs before it, which code finds in the second frame.</summary>
    private static Animation Store()
    {
        var roofs = new Picture(60, 4 * 17);
        var signs = new Picture(4 * 22, 12);
        for (int team = 0; team < teams.Length; team++)
        {
            roofs.Put(Stall.Awning(60, 17, teams[team]), 0, 17 * team);
            signs.Put(Stall.Sign(22, 12, teams[team]), 22 * team, 0);
        }
        var posts = new Picture(56, 34).Put(Stall.Post(34), 0, 0).Put(Stall.Post(34), 53, 0);
        Cel Chair(int x) => new Stamp(Stall.Chair(), -x, -2);
        return new(
            [new Stamp(Stall.Back(54, 32), -3, 44), new Stamp(posts, -2, 44), Cel.FirstOf(roofs, 60, 17, 0, -58), new Stamp(Stall.Counter(58, 13), -1, 13), Cel.FirstOf(signs, 22, 12, 19, -50)],
            [Chair(6), Chair(25), Chair(44)]);
    }

    /// <summary>A row of the table: its ground, lines, the place, a line, the emblem.</summary>
    private static Animation TeamRow()
    {
        var grounds = new Picture(240, 4 * 17);
        var places = new Picture(4 * 27, 14);
        var emblems = new Picture(4 * 14, 14);
        for (int team = 0; team < teams.Length; team++)
        {
            grounds.Put(Pictures.Plain(240, 17, Cream[4]).Put(Pictures.Plain(240, 1, Cream[2]), 0, 16).Put(Pictures.Plain(3, 16, teams[team][2]), 0, 0), 0, 17 * team);
            places.Put(Badges.Tag($"{team + 1}位", team == 0 ? Amber : Steel, width: 26, height: 14), 27 * team, 0);
            emblems.Put(Stall.Sign(14, 14, teams[team]), 14 * team, 0);
        }
        Cel Line(int x) => new Stamp(Pictures.Plain(1, 15, Cream[2]), -x, -1);
        return Animation.Still(Cel.FirstOf(grounds, 240, 17), Line(36), Line(154), Cel.FirstOf(places, 27, 14, 4, 1), Line(197), Cel.FirstOf(emblems, 14, 14, 139, 1));
    }

    /// <summary>Striped cloth with bunting, as behind every stage.</summary>
    private static Picture RallyWall() => Scenes.Stage(240, 94).Cut(0, 0, 240, 70);

    private static Picture CommandGauge()
    {
        var picture = Panels.Framed(59, 32, Cedar, Cedar[3]);
        for (int place = 0; place < 5; place++)
        {
            picture.Put(Panels.Slot(9, Sumi, true), 9 + 8 * place, 17);
        }
        return picture;
    }

    private static Picture ScoreBoard()
    {
        var picture = Panels.Ribbon(240, 20, Sumi, false);
        for (int team = 0; team < teams.Length; team++)
        {
            picture.Put(Pictures.Plain(4, 14, teams[team][2]), 2 + 60 * team, 3).Put(Panels.Slot(14, Sumi, true).Cut(0, 0, 1, 14), 59 + 60 * team, 3);
        }
        return picture;
    }

    /// <summary>A place in numbers, at first as a flash.</summary>
    private static Picture Place(int place, bool isFlash) =>
        Badges.Word($"{place + 1}位", isFlash ? Cream : ((Ramp[])[Amber, Steel, Hinoki, Stone])[place], Lettering.Large).Enlarged(2);

    /// <summary>A cloth that hides a score.</summary>
    private static Picture Cover(int width, int height) => Panels.Ribbon(width, height, Indigo).Put(Lettering.Small.Write("？", Cream[4]).ToPicture(), width / 2 - 5, 1);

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
