using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The main screen and what lies over its map.</summary>
internal static class Game
{
    public static PictureSet Set => new()
    {
        { RESGAME_SEB_DESTRUCT, () => Animation.Still(Cursors.Marked(Shu[2], Icons.Draw(SignIcons.Cross, 18))) },
        { RESGAME_SEB_BUILD, () => new(Enumerable.Range(0, 5).Select(Cursors.Site)) },
        { RESGAME_SEB_DOOR_FLAG, () => Animation.Loop(5, [.. Enumerable.Range(0, 6).Select(step => (Cel)DoorFlag.Open(step))]) },
        { RESGAME_SEB_DOOR_FLAG_ROLLED, () => Animation.Still(DoorFlag.Closed()) },
        { RESGAME_SEB_NOODLE_TRUCK, () => Animation.Frames(NoodleTruck.Draw(0), NoodleTruck.Draw(1)) },
        { RESGAME_SEB_GUEST_TRUCK, () => Animation.Frames(GuestTruck.Draw(0, true), GuestTruck.Draw(1, true), GuestTruck.Draw(0, false), GuestTruck.Draw(1, false)) },
        { RESGAME_SEB_SNOWMAN, () => Animation.Frames(Snowman.All()) },
        { RESGAME_SEB_SNOWMAN_LEAVES, () => Animation.Frames(Snowman.Tips(), Snowman.Card(true), Snowman.Card(false)) },
        { RESGAME_SEB_CARPET, () => Animation.Frames(Carpet.Cells()) },
        { RESGAME_SEB_NEW_GROUND, () => Animation.Frames(NewGround.Pieces()) },
        { RESGAME_SEB_CARPET_ROLL, () => Animation.Still(Carpet.Roll()) },
        { RESGAME_SEB_POSTAGE, () => Animation.Still(Postcards.Postage()) },
        { RESGAME_SEB_SELECT, () => Animation.Frames(Cursors.Frame(Amber[3]), Cursors.Frame(Amber[4], inset: 2), Cursors.Frame(Amber[3]), Cursors.Frame(Amber[2], inset: 0)) },
        { RESGAME_SEB_TOUCH_ARROW, () => Animation.Frames(SlantedArrow(1, -1), SlantedArrow(1, 1), SlantedArrow(-1, 1), SlantedArrow(-1, -1)) },
        { RESGAME_SEB_TOUCH_SCR_ARW, () => Animation.Frames(((int[])[2, 1, 3, 0]).Select(way => (Cel)Hands.Arrow(way).InTheMiddle())) },
        { RESGAME_SEB_TOUCH_SCR_BAR, () => Animation.Frames(EdgeBar(24, 24), new Stamp(EdgeBar(24, 24), 24, 0), EdgeBar(24, 24), EdgeBar(24, 24)) },
        { RESGAME_SEB_OPERATOR, () => Figure.Speaking(Speakers.Operator) },
        { RESGAME_SEB_AREA_CURSOR, () => Animation.Still(Cursors.Wash(Amber[3], 110)) },
        { RESGAME_SEB_EMPTY_EQUIP, () => Animation.Still(Cursors.Frame(Stone[1], isBrackets: true)) },
        { RESGAME_SEB_MEAL_TICKET, () => Animation.Frames(Enumerable.Range(0, 4).Select(way => (Cel)Cel.FirstOf(Tickets(), 8, 8, -4, -4) with { IsMirrored = way > 1 })) },
        { RESGAME_SEB_MAP_CHANGE_ICON_MUSEUM, () => Animation.Still(Bars.MapBox(Teal), new Stamp(Icons.Draw(PlaceIcons.Shop, 30), -18, -9)) },
        { RESGAME_SEB_INTEREST, () => Animation.Still(Interest(0), Interest(1), Interest(2), Interest(3)) },
        { RESGAME_SEB_EAT_END_GAUGE, () => Controls.Meter(20, 4, Leaf) },
        { RESGAME_SEB_CUSTOMER_LV_UP, () => Animation.Frames(Enumerable.Range(0, 18).Select(frame => (Cel)Rising("LEVEL UP", frame))) },
        { RESGAME_SEB_CASKET, () => Animation.Frames(Enumerable.Range(0, 6).Select(frame => (Cel)Bars.Casket(frame / 2, frame % 2 == 1))) },
        { RESGAME_SEB_GET_MONEY, () => Animation.Frames(Pieces(Amber)) },
        { RESGAME_SEB_GET_EXP, () => Animation.Frames(Pieces(Teal)) },
        { RESGAME_SEB_STORE_ICON, () => Animation.Frames(StoreIcon(Indigo, false), StoreIcon(Shu, false), StoreIcon(Teal, true), StoreIcon(Sumi, false)) },
        { RESGAME_SEB_AURA, () => Aura() },
        { RESGAME_SEB_POPULAR_GAUGE, PopularGauge },
        { RESGAME_SEB_PARAM_UP, () => Animation.Frames(Enumerable.Range(0, 12).Select(frame => (Cel)Effects.Sparkles(24, frame, 12).Moved(30, 15))) },
        { RESGAME_SEB_EFFECT_BALLOON, () => Standard.Strip(Badges.Tag(" ", Indigo, width: 20, height: 17), 4) },
        { RESGAME_SEB_BUILD_WAIT_FLOOR_CURSOR, () => Animation.Loop(8, Cursors.Frame(Teal[3]), Cursors.Frame(Teal[4], inset: 2)) },
        { RESGAME_SEB_FEVER_GAUGE, PopularGauge },
        { RESGAME_SEB_ORDER_BOWL, () => Animation.Frames(((Ramp[])[Shu, Indigo, Leaf, Amber]).Select(ramp => (Cel)Pictures.OfGrid(Props.Small["served bowl"], Letters.Common.With("oRrq", ramp)))) },
        { RESGAME_SEB_FEVER, () => Animation.Loop(8, RushLanterns.Board(false), RushLanterns.Board(true)) },
        { RESGAME_SEB_REGION_STATE_ICON, () => Animation.Frames(Icons.Draw(PlaceIcons.People, 14), Icons.Draw(ThingIcons.Bowl, 14)) },
        { RESGAME_SEB_TRANSFER_BALLOON, () => Animation.Still(Windows.Balloon(40, 14, 20, Shu).Put(Icons.Draw(PlaceIcons.Truck, 12), 3, 1).Put(Icons.Draw(SignIcons.Exclamation, 10), 24, 2)) },
        { RESGAME_SEB_GIFT_BOX, () => Animation.Frames(Icons.Draw(ThingIcons.Gift, 14), Icons.Draw(ThingIcons.Gift, 14).Tinted(170, 165, 180)) },
        { RESGAME_SEB_GIFT_RARE_BOX, () => Animation.Frames(Icons.Draw(ThingIcons.Trophy, 14), Icons.Draw(ThingIcons.Trophy, 14).Tinted(170, 165, 180)) },
        { RESGAME_SEB_CHIP_BASE, () => Animation.Frames(MapEdge(Face.Left), MapEdge(Face.Right)) },
        { RESGAME_SEB_GRADE_RANK_OK, () => Animation.Still(Badges.Tag("審査受付中", Shu)) },
        { RESGAME_SEB_MAIN_BACK, () => Animation.Still(Panels.Waves()) },
        { RESGAME_SEB_VACANT_LOT, () => Animation.Frames(Enumerable.Range(0, 9).Select(VacantLot)) },
        { RESGAME_SEB_HOME_GROUND, () => Animation.Frames(HomeGround.All()) },
        { RESGAME_SEB_FRIEND_SIGNBOARD, () => Animation.Still(Signboard()) },
        { RESGAME_SEB_FRIEND_REQUEST, () => Animation.Loop(10, Icons.Draw(ThingIcons.Letter, 22).OnItsFoot(), Icons.Draw(ThingIcons.Letter, 22).OnItsFoot().Moved(0, -2)) },
        { RESGAME_SEB_STORE_FRIEND_ICON, () => Animation.Still(Icons.Draw(PlaceIcons.Shop)) },
        { RESGAME_SEB_BUILD_OK, () => Animation.Still(Cursors.Pad(Cream[4], 190, Indigo[2], 2)) },
        { RESGAME_SEB_BUILD_HERE, () => Animation.Frames(Cursors.Pad(Amber[2], 255, Cream[4], 2), Cursors.Pad(Shu[2], 255, Cream[4], 2)) },
        { RESGAME_SEB_LOW_WALL, () => Animation.Frames(Walls.Kerb(Face.Left).OnCell(), Walls.Kerb(Face.Right).OnCell()) },
        { RESGAME_SEB_TRESURE_BOX_2, () => Animation.Frames(Enumerable.Range(0, 3).Select(grade => (Cel)Bars.Casket(grade, false, 16).Picture)) },
    };

    /// <summary>An arrow along one of the map's two directions.</summary>
    private static Stamp SlantedArrow(int right, int down)
    {
        var c = new Canvas(16, 12);
        c.Body(c.Polygon((1, 1), (12, 2), (15, 11), (9, 8.5), (4, 11), (2, 8), (6, 5.5)), Amber[3]);
        c.Line();
        var picture = c.ToPicture();
        picture = right < 0 ? picture.Mirrored() : picture;
        return (down < 0 ? picture.Turned().Turned().Mirrored() : picture).InTheMiddle();
    }

    private static Picture EdgeBar(int width, int height) => new Picture(width, height, [.. Enumerable.Repeat(Indigo[1].Wash(120), width * height)]);

    private static Picture Tickets()
    {
        var sheet = new Picture(32, 8);
        for (int i = 0; i < 4; i++)
        {
            var c = new Canvas(8, 8);
            c.Box(1, 1, 6, 6, ((Ramp[])[Shu, Indigo, Leaf, Amber])[i][3]);
            c.Box(2, 3, 4, 1, Cream[4]);
            c.Box(2, 5, 3, 1, Cream[4]);
            c.Line();
            sheet.Put(c.ToPicture(), 8 * i, 0);
        }
        return sheet;
    }

    /// <summary>Hearts of interest, three places of which some are red.</summary>
    private static Picture Interest(int steps)
    {
        var picture = new Picture(33, 10);
        for (int i = 0; i < 3; i++)
        {
            var heart = Icons.Draw(ThingIcons.Heart, 10);
            picture.Put(i < steps ? heart : heart.Tinted(120, 130, 150), 11 * i, 0);
        }
        return picture;
    }

    private static Stamp Rising(string word, int frame) => Badges.Word(word, frame / 3 % 2 == 0 ? Amber : Cream, Lettering.Tiny).InTheMiddle().Moved(0, -Math.Min(frame, 7));

    private static IEnumerable<Cel> Pieces(Ramp ramp) => ((int[])[6, 9, 12]).Select(size =>
    {
        var c = new Canvas(size, size);
        c.Body(c.Disc(size / 2.0, size / 2.0, size / 2.0 - .3), ramp[3]);
        c.Line();
        return (Cel)c.ToPicture().InTheMiddle();
    });

    private static Picture StoreIcon(Ramp ramp, bool hasNumber)
    {
        var icon = Icons.Draw(PlaceIcons.Shop, 18);
        var plate = Panels.Ribbon(20, 18, ramp);
        return hasNumber ? plate : plate.Put(icon, 1, 0);
    }

    /// <summary>Light at the feet, stronger with each of its four levels.</summary>
    private static Animation Aura() => new(Enumerable.Range(0, 4).SelectMany(step => Enumerable.Repeat(Enumerable.Range(0, 4).Select(level =>
    {
        var c = new Canvas(30, 20);
        for (int ray = 0; ray <= 4 + 2 * level; ray++)
        {
            double x = 3 + ray * 24.0 / (4 + 2 * level), height = 4 + 2 * level + (ray + step) % 4 * 2;
            c.Box((int)x, (int)(15 - height), 2, (int)height, ((Ramp[])[Indigo, Teal, Amber, Shu])[level][3]);
        }
        return (Cel)new Stamp(c.ToPicture(), 15, 16);
    }).ToArray(), 3)));

    /// <summary>The gauge over a shop, a point that flies along it from its left end, and the full gauge.</summary>
    private static Animation PopularGauge()
    {
        var gauge = RushLanterns.Rack();
        return new Animation([.. gauge, new Stamp(Icons.Draw(ThingIcons.Heart, 8), -gauge[0].X, -2)], gauge);
    }

    /// <summary>The slope below the map's last cells: earth under a strip of stone.</summary>
    private static Stamp MapEdge(Face side)
    {
        var solids = new Solids(h: 0, d: 40);
        Ink Earth(Face face, double a, double b, double h) => face != side ? Ink.None : h > 8 ? Stone[Surfaces.Lit(face)] : Cedar[Surfaces.Lit(face) - (h < 2 ? 1 : 0)];
        solids.Box(0, 30, 0, 30, -10, 0, Earth, false);
        return solids.ToStamp().OnCell();
    }

    /// <summary>A plot to let: sand inside a rope that goes round the whole area.</summary>
    private static Cel VacantLot(int place)
    {
        (bool Up, bool Right, bool Down, bool Left)[] ropes =
            [default, (true, false, false, true), (true, true, false, false), (false, true, true, false), (false, false, true, true), (true, false, false, false), (false, true, false, false), (false, false, true, false), (false, false, false, true)];
        var (up, right, down, left) = ropes[place];
        return Ground.Cell((a, b) => up && b < 2 || right && a > 28 || down && b > 28 || left && a < 2 ? Shu[2] : Hinoki[(Surfaces.Unit(a) * 5 + Surfaces.Unit(b) * 3) % 17 == 0 ? 2 : 3]);
    }

    private static Stamp Signboard()
    {
        var solids = new Solids(h: 50);
        solids.Box(6, 8, 15, 17, 0, 24, Surfaces.Sides(Cedar));
        solids.Box(22, 24, 15, 17, 0, 24, Surfaces.Sides(Cedar));
        solids.Box(3, 27, 15, 18, 10, 28, (face, a, _, h) => face == Face.Left && a is > 2 and < 22 && h is > 2 and < 16 ? Cream[4] : Cedar[Surfaces.Lit(face)]);
        var board = solids.ToStamp().InTheMiddle().Trimmed();
        return board with { Picture = board.Picture.Put(Icons.Draw(PlaceIcons.Shop, 12), board.Picture.Width / 2 - 6, 10) };
    }
}
