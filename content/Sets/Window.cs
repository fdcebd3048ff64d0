using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Windows, their boxes and bars, and what is pressed in them.</summary>
internal static partial class Window
{
    public static PictureSet Set => new(Frames, Signs, Cooking, People);

    private static PictureSet Frames => new()
    {
        { RESWINDOW_SEB_BOX_CORNER, Panels.StuddedCorners },
        { RESWINDOW_SEB_MOVING_DAY, () => Animation.Loop(6, MovingDay.Draw(0), MovingDay.Draw(1)) },
        { RESWINDOW_SEB_REGION_TOWN, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)RegionTown.Draw(region))) },
        { RESWINDOW_SEB_REGION_LIGHT, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)RegionTown.Light(region))) },
        { RESWINDOW_SEB_WNDCORNER, () => Panels.Corners(Cedar, 5) },
        { RESWINDOW_SEB_WNDBACK, () => Animation.Still(Panels.Boards(16, 250)) },
        { RESWINDOW_SEB_MINI_BOX, () => Standard.Strip(Windows.SmallBox(24, 19), 4) },
        { RESWINDOW_SEB_WIN_BG, () => Animation.Still(Panels.Waves()) },
        { RESWINDOW_SEB_NEWS_ITEM, () => Animation.Still(Panels.Framed(180, 42, Cedar, Cream[4]), new Stamp(Icons.Draw(ThingIcons.Newspaper, 28), -149, -6)) },
        { RESWINDOW_SEB_FOUNDATION, () => Standard.Strip(Panels.FramedWithBand(40, 53, 14), 6) },
        { RESWINDOW_SEB_MINI_BUTTON, () => Animation.Still(Controls.Button(107, 26, Hinoki).InTheMiddle()) },
        { RESWINDOW_SEB_EX_SHOP_ROW, () => Animation.Still(Controls.Button(214, 47, Hinoki)) },
        { RESWINDOW_SEB_EX_FRAME, () => Animation.Still([.. Standard.Nine(Panels.Framed(20, 20, Cedar, Cream[4]), 6, 6).Select(piece => (Cel)piece)]) },
        { RESWINDOW_SEB_CHECK_BOX, () => Animation.Frames(new Stamp(Controls.CheckBox(false), -1, -1), new Stamp(Controls.CheckBox(true), -1, -1)) },
        { RESWINDOW_SEB_WNDTITLE, Panels.Title },
        { RESWINDOW_SEB_SOUP_MATERIAL_BASE, () => Animation.Frames(Panels.Slot(24, Cedar), Panels.Slot(24, Stone, true), Panels.Slot(24, Shu), Panels.Slot(24, Teal), Panels.Slot(24, Amber)) },
        { RESWINDOW_SEB_MARGIN_BAR, () => Animation.Frames(Panels.Ribbon(240, 8, Cedar, false), Panels.Ribbon(240, 8, Cedar, false)) },
        { RESWINDOW_SEB_NOODLES_EXPLAIN, () => Animation.Still(Panels.Framed(240, 28, Cedar, Cream[4])) },
        { RESWINDOW_SEB_CHOICE_BACK, () => Animation.Loop(4, Enumerable.Range(0, 8).Select(step => (Cel)Drifting(Panels.Checks(16, Hinoki[3], Hinoki[4]), 2 * step))) },
        { RESWINDOW_SEB_CHOICE_CORNER, () => Panels.Corners(Hinoki, 6) },
        { RESWINDOW_SEB_CHOICE_PANEL, () => Animation.Still(Panels.Framed(213, 69, Cedar, Cream[4])) },
        { RESWINDOW_SEB_SELECT_EFFECT_FRAME, ShimmeringFrame },
        { RESWINDOW_SEB_SEARCH_START_BUTTON, () => Animation.Still(Controls.Button(133, 27, Indigo)) },
        { RESWINDOW_SEB_EX_BUTTON, () => Standard.Strip(Controls.Button(30, 27, Amber), 6) },
        { RESWINDOW_SEB_EX_BUTTON_BASE, () => Animation.Still(Controls.Button(30, 27, Amber)) },
        { RESWINDOW_SEB_PALE_BLUE, () => Panels.Corners(Indigo, 6) },
        { RESWINDOW_SEB_WNDCORNER_BLUE, () => Panels.Corners(Indigo, 5) },
        { RESWINDOW_SEB_TOPPING_BASE, () => Animation.Frames(Panels.Slot(46, Cedar), Panels.Slot(46, Shu)) },
        { RESWINDOW_SEB_POPUP, () => Standard.Strip(Panels.Framed(24, 30, Cedar, Cream[4]), 4) },
        { RESWINDOW_SEB_STORE_INFO_MENU_BACK, () => Animation.Still(Scenes.Panel(240, 103)) },
        { RESWINDOW_SEB_STORE_INFO_BUTTON, () => Animation.Frames(Controls.Button(111, 45, Hinoki), Controls.Button(111, 45, Amber)) },
        { RESWINDOW_SEB_STORE_INFO_BACK, () => Animation.Still(Panels.Waves()) },
        { RESWINDOW_SEB_CLERK_CORNER, () => Panels.Corners(Teal, 5) },
        { RESWINDOW_SEB_RALLY_CORNER, () => Panels.Corners(Shu, 5) },
        { RESWINDOW_SEB_CONTEST_CORNER, () => Panels.Corners(Amber, 5) },
        { RESWINDOW_SEB_FOOD_SHOP_TAB, () => Animation.Frames(Controls.Tab(72, 17, true), Controls.Tab(72, 17, false)) },
        { RESWINDOW_SEB_ITEM_SHOP_CORNER, () => Panels.Corners(Leaf, 6) },
        { RESWINDOW_SEB_MOVE_SHOP_BACK, () => Animation.Still(SceneTile()) },
        { RESWINDOW_SEB_SCENE_CHANGE_BACK, () => Animation.Still(SceneTile()) },
        { RESWINDOW_SEB_RIVAL_CORNER, () => Panels.Corners(Shu, 6) },
        { RESWINDOW_SEB_RANKUP_PLATE, () => Animation.Still(Panels.Framed(215, 52, Cedar, Cream[4])) },
        { RESWINDOW_SEB_LV2, () => Animation.Still(Badges.Word("Lv", Amber, Lettering.Tiny)) },
        { RESWINDOW_SEB_HEAD_LINE, () => Animation.Frames(HeadLine(ThingIcons.Newspaper), HeadLine(SignIcons.Magnifier)) },
        { RESWINDOW_SEB_LOG_PAGE_BAR, () => Standard.Strip(Panels.Ribbon(20, 16, Indigo), 4) },
        { RESWINDOW_SEB_SAVE_BUTTON, () => Animation.Still(Controls.Button(85, 22, Hinoki)) },
        { RESWINDOW_SEB_FOUNDATION_BIG, () => Standard.Strip(Panels.FramedWithBand(40, 70, 16), 6) },
        { RESWINDOW_SEB_VALUE_BOX, () => Standard.Strip(Panels.Framed(24, 27, Cedar, Cream[4]), 6) },
        { RESWINDOW_SEB_VALUE_BOX_PLATE, () => Standard.Strip(Windows.SmallBox(24, 20), 4) },
        { RESWINDOW_SEB_FOUNDATION_CORNER, () => Panels.Corners(Indigo, 6) },
        { RESWINDOW_SEB_FES_BUTTON, () => Animation.Loop(10, FestivalButton(Shu), FestivalButton(Amber)) },
        { RESWINDOW_SEB_RANK_FRAME, () => Animation.Still(Panels.Framed(70, 20, Amber, Cream[4])) },
        { RESWINDOW_SEB_FES_TIME_BAR, () => Standard.Strip(Panels.Ribbon(20, 13, Shu), 4) },
        { RESWINDOW_SEB_FES_DELETE_BUTTON, () => Animation.Still(Controls.Button(65, 26, Shu).Put(Badges.Word("消す", Cream), 20, 6)) },
        { RESWINDOW_SEB_FES_EDIT_BUTTON, () => Standard.Strip(Controls.Button(30, 30, Hinoki), 6) },
        { RESWINDOW_SEB_WAIRO_TITLE, () => Animation.Still(Panels.Ribbon(206, 23, Indigo)) },
        { RESWINDOW_SEB_WAIRO_ROW, () => Animation.Frames(Controls.Button(189, 27, Hinoki), Controls.Button(189, 27, Amber)) },
        { RESWINDOW_SEB_RIVAL_VALUE_BAR, () => Standard.Strip(Panels.Ribbon(20, 16, Teal), 4) },
        { RESWINDOW_SEB_CARD_BUTTON, () => Animation.Frames(WordButton(84, 20, Hinoki, "買う"), WordButton(84, 20, Amber, "使う")) },
        { RESWINDOW_SEB_FUKI, () => Animation.Still(NamePlate()) },
        { RESWINDOW_SEB_K_POINT_BACK, () => Animation.Still(Windows.SmallBox(90, 22)) },
        { RESWINDOW_SEB_MAIN_MENU_BUTTON_MAIN, () => Animation.Still(CourseKey()) },
        { RESWINDOW_SEB_MAIN_MENU_CREATE_BUTTON_2, () => Animation.Frames(Controls.Button(200, 18, Hinoki), Controls.Button(200, 18, Amber)) },
        { RESWINDOW_SEB_MAIN_MENU_CREATE_BUTTON_FOCUS, () => Standard.Strip(Controls.Button(30, 18, Amber), 6) },
        { RESWINDOW_SEB_MENU, () => Animation.Frames(MenuRow(true, false), MenuRow(false, false), MenuRow(false, true)) },
        { RESWINDOW_SEB_MENU_CREATE_BUTTON, () => Standard.Strip(Controls.Button(30, 18, Hinoki), 6) },
        { RESWINDOW_SEB_RAMEN_CREATE_TYPE_FRAME, () => Animation.Still(Panels.Framed(128, 27, Cedar, Cream[4])) },
        { RESWINDOW_SEB_WIDE_MENU, MainMenu },
    };

    private static Picture Drifting(Picture tile, int way) => new Picture(tile.Width, tile.Height)
        .Put(tile, way, way).Put(tile, way - tile.Width, way).Put(tile, way, way - tile.Height).Put(tile, way - tile.Width, way - tile.Height);

    /// <summary>A thin frame round the selected thing, with a gleam that runs through three phases.</summary>
    private static Animation ShimmeringFrame()
    {
        var frames = new List<Cel[]>();
        foreach (var (line, inner) in ((Ink, Ink)[])[(Shu[2], Amber[3]), (Amber[2], Amber[4]), (Amber[3], Cream[4])])
        {
            var c = new Canvas(12, 12);
            c.Plate(0, 0, 12, 12, 1, line);
            c.Box(1, 1, 10, 10, inner);
            c.Box(2, 2, 8, 8, Ink.None);
            Picture[] pieces = [.. Standard.Nine(c.ToPicture(), 4, 4)];
            frames.AddRange(pieces.Chunk(3).Select(row => row.Select(piece => (Cel)piece).ToArray()));
        }
        return new Animation(frames);
    }

    /// <summary>The tile that covers the screen between two scenes: the cloth of the noren with its mark.</summary>
    private static Picture SceneTile()
    {
        var c = new Canvas(32, 32);
        c.Box(0, 0, 32, 32, Indigo[2]);
        c.Box(31, 0, 1, 32, Indigo[1]);
        c.Box(0, 31, 32, 1, Indigo[1]);
        c.Grid(Props.Small["mark"], 10, 10);
        return c.ToPicture();
    }

    private static Picture HeadLine(Action<Canvas> icon) => Panels.Framed(188, 30, Cedar, Cream[4]).Put(Icons.Draw(icon, 20), 7, 5);

    private static Picture FestivalButton(Ramp ramp) => Controls.Button(100, 30, ramp).Put(Icons.Draw(ThingIcons.Lantern, 18), 5, 4).Put(Badges.Word("お祭り", Cream), 30, 3);

    private static Picture WordButton(int width, int height, Ramp ramp, string word)
    {
        var letters = Lettering.Small.Write(word, Sumi[0]).ToPicture();
        return Controls.Button(width, height, ramp).Put(letters, (width - letters.Width) / 2, (height - letters.Height) / 2 - 1);
    }

    /// <summary>The name of who speaks, on cloth with a tip towards the figure.</summary>
    private static Stamp NamePlate()
    {
        var c = new Canvas(126, 14);
        c.Fill(c.Polygon((119, 3), (126, 7), (119, 11)), Indigo[2]);
        c.Plate(0, 0, 120, 14, 2, Indigo[0]);
        c.Plate(1, 1, 118, 12, 1, Indigo[2]);
        c.Box(2, 11, 116, 1, Indigo[4]);
        return new Stamp(c.ToPicture(), 110, -11);
    }

    private static Picture MenuRow(bool isFirst, bool isLast)
    {
        var c = new Canvas(85, 22);
        c.Box(0, 0, 85, 22, Cedar[0]);
        c.Box(1, isFirst ? 1 : 0, 83, isLast ? 20 : 22, Hinoki[3]);
        c.Box(1, isFirst ? 1 : 0, 83, 1, Hinoki[4]);
        c.Box(1, 20, 83, 1, Hinoki[2]);
        return c.ToPicture();
    }

    /// <summary>Flour and soup become a bowl.</summary>
    private static Picture CourseKey() => Controls.Button(202, 56, Amber, foot: 3)
        .Put(Icons.Draw(ThingIcons.Bag, 26), 30, 5).Put(Icons.Draw(SignIcons.Plus, 12), 62, 13).Put(Icons.Draw(ToolIcons.CookingPot, 26), 80, 5)
        .Put(Icons.Draw(SignIcons.Arrow, 16), 114, 11).Put(Icons.Draw(ThingIcons.Bowl, 28), 140, 4);

    /// <summary>Build, make, manage, items, system, side by side: locked, open, focused. The game writes their names below.</summary>
    private static Animation MainMenu()
    {
        Action<Canvas>[] icons = [PlaceIcons.House, ToolIcons.CookingPot, ThingIcons.Clipboard, ThingIcons.Bag, ThingIcons.Book];
        Picture Row(Ramp ramp, bool isLocked)
        {
            var row = new Picture(48 * icons.Length, 38);
            for (int i = 0; i < icons.Length; i++)
            {
                row.Put(Controls.Button(47, 38, ramp, foot: 3), 48 * i, 0).Put(Icons.Draw(isLocked ? ThingIcons.Lock : icons[i], 20), 48 * i + 14, 3);
            }
            return row;
        }
        return Animation.Frames(((Picture[])[Row(Stone, true), Row(Hinoki, false), Row(Amber, false)]).Select(row => Cel.FirstOf(row, 48, 38, -24, -38)));
    }
}
