/*
 * Builds the clerks' picture set: animations of walking, carrying, serving, cooking, cleaning and
 * resting, with the pictures of tools, caps and uniforms. Set adds a few fixed animations, calls
 * AddWalks, AddService and AddCooking for each direction, and then AddPairs once for actions that
 * have only two views. These register lambdas that string poses together with Act, Walk and
 * ActWithMarks, while helpers such as Reaching and Frying supply the poses that recur. Poses name
 * what they hold by the kind constants, which Sample turns back into pictures, and some steps
 * carry a mark for the moment a dish changes hands.
 */
using Noren.Content.Art;
using static Noren.Content.Sets.People;

namespace Noren.Content.Sets;

/// <summary>Clerks: their uniforms, tools and everything they do.</summary>
internal static class Clerks
{
    /// <summary>
    /// Kinds 0 to 2 are body, head and hands, as Sample shows. From Ladle on, the kinds follow the
    /// rows of tools, except that Food, 19, has no row, so the 17 tools are kinds 4 to 18, 20 and
    /// 21. Sample therefore subtracts one more above Food: the broom is 20 - 4 - 1 = 15. Without
    /// its own arm there, Food would also come to 15 and show the broom. A new tool needs a
    /// constant and a row at matching places.
    /// </summary>
    private const int Cap = 3, Ladle = 4, Bowl = 5, Basket = 6, Noodles = 7, Spray = 8, Toppings = 9, Tray = 10, Stick = 11, Zzz = 12, Book = 13, Knife = 14,
        SideTray = 15, Drink = 16, Pan = 17, Smoke = 18, Food = 19, Broom = 20, Brush = 21;

    /// <summary>Animations that the tables of equipment ask for: a direction each; then in pairs, facing 2 and others.</summary>
    private const int AsleepAt = 74, Using = 82;

    /// <summary>Marks: the item leaves the hands; it is served; a side dish stands here.</summary>
    private const int Leaves = -99, Served = -100, Side = -400;

    /// <summary>What clerks hold, in the order of its kinds; food is drawn from its own set.</summary>
    private static readonly (string Name, Func<Picture> Draw)[] tools =
    [
        ("ladle", Tools.Ladle), ("bowl", () => Tools.Bowl(Indigo)), ("basket", Tools.Basket), ("noodles", Tools.Noodles), ("spray", Tools.Spray),
        ("toppings", Tools.LaidToppings), ("tray", Tools.Tray), ("stick", Tools.Stick),
        ("zzz", () => new Picture(48, 16).Put(Tools.Zzz(1), 0, 0).Put(Tools.Zzz(2), 16, 0).Put(Tools.Zzz(3), 32, 0)), ("book", Tools.Book), ("knife", Tools.Knife),
        ("side_tray", Tools.Tray), ("drink", () => Icons.Draw(ThingIcons.Cup, 9)), ("pan", Tools.Pan), ("smoke", () => Tools.Smoke(0)), ("broom", Tools.Broom), ("brush", Tools.Brush),
    ];

    public static PictureSet Set
    {
        get
        {
            // Entries with a name are pictures, those without are animations. The sleeping sign
            // shows columns 0, 16 and 32 of the zzz picture, 48 wide, each for 10 steps, 30 in
            // all; its offsets must follow that picture's layout in tools.
            var set = new PictureSet
            {
                { RESCLERK_SEB_CAPPED_HEAD, CappedHeads },
                { RESCLERK_SEB_HOT_WATER_LIMIT_0, () => Draining(false) },
                { RESCLERK_SEB_HOT_WATER_LIMIT_0 + 1, () => Draining(true) },
                { RESCLERK_SEB_SLEEP_STAND, () => Act(24, new Pose(Pose.Right, mood: Mood.Asleep), new Pose(Pose.Right, mood: Mood.Asleep, nod: 1)) },
                { RESCLERK_SEB_SLEEP_ZZZ, () => new(Enumerable.Range(1, 3).SelectMany(count => Enumerable.Repeat(new[] { Cel.Part(Zzz, 8, -40, 16, 16, 16 * (count - 1)) }, 10))) },
                { RESCLERK_IMG_CAP, "caps", Parts.Caps },
            };
            // The direction is added to the first number of each group, so a group takes
            // consecutive numbers. The foreach gives each pass its own way, which the lambdas made
            // below keep.
            foreach (int way in Pose.Directions)
            {
                AddWalks(set, way);
                AddService(set, way);
                AddCooking(set, way);
            }
            AddPairs(set);
            for (int i = 0; i < tools.Length; i++)
            {
                // The number follows the row, not the kind: the broom is kind 20 but entry 15. The
                // row's delegate is read now and passed on, so no lambda captures i.
                set.Add(RESCLERK_IMG_TOOL + i, tools[i].Name, tools[i].Draw);
            }
            for (int i = 0; i < Wardrobe.Uniforms.Length; i++)
            {
                // Declared inside the loop so that each lambda keeps its own person. Uniforms are
                // numbered by their position, from 0.
                var (name, person) = Wardrobe.Uniforms[i];
                set.Add(i, name, () => Parts.Body(person));
            }
            return set;
        }
    }

    /// <summary>Somebody to wear on contact sheets, and the tools.</summary>
    public static Picture? Sample(int animation, int kind) => kind switch
    {
        0 => Parts.Body(new Person { Torso = "happi", Cloth = Indigo, Second = Shu }),
        1 => Parts.Head(new Person { Head = "band" }),
        2 => Parts.Hands(),
        Cap => Parts.Caps(),
        Food => Icons.Draw(ThingIcons.Dumplings, 10),
        >= Ladle and <= Brush => tools[kind - Ladle - (kind > Food ? 1 : 0)].Draw(),
        _ => null,
    };

    /// <summary>
    /// Walk hands each step a column and a lift. The lift goes to the body, to the hands and,
    /// subtracted, to the Y of what is held; leave it out of one of them and that part would slide
    /// against the others as the clerk steps.
    /// </summary>
    private static void AddWalks(PictureSet set, int way)
    {
        set.Add(RESCLERK_SEB_WALK_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift)));
        set.Add(RESCLERK_SEB_WAIT_UP + way, () => Act(20, new Pose(way), new Pose(way, nod: 1)));
        set.Add(RESCLERK_SEB_CARRY_SOUP_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift).Holding(Ladle, 2, -13 - lift, 10, 8).WithHands(height: lift)));
        set.Add(RESCLERK_SEB_CARRY_NOODLE_0_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift).Holding(Basket, 3, -9 - lift, 10, 7).Holding(Noodles, 4, -10 - lift, 6, 4).WithHands(height: lift)));
        // The second group begins 4 after the first, so way must stay within 0 to 3. Basket and
        // noodles sit one lower than in the first group, at -8 and -9 instead of -9 and -10.
        set.Add(RESCLERK_SEB_CARRY_NOODLE_0_UP + 4 + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift).Holding(Basket, 3, -8 - lift, 10, 7).Holding(Noodles, 4, -9 - lift, 6, 4).WithHands(height: lift)));
        set.Add(RESCLERK_SEB_CARRY_RAMEN_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift).HoldingTray(Tray, 0, -8 - lift, 16, 4).WithHands(height: lift)));
        set.Add(RESCLERK_SEB_CARRY_SIDE_MENU_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift).HoldingTray(SideTray, 0, -8 - lift, 16, 4).WithHands(height: lift)));
        set.Add(RESCLERK_SEB_TRAY_UP + way, () => TrayOf(way, Bowl, Tray));
        // Passing Side as the thing makes TrayOf place marks instead of drawing bowls.
        set.Add(RESCLERK_SEB_SIDE_TRAY_UP + way, () => TrayOf(way, Side, SideTray));
    }

    private static void AddService(PictureSet set, int way)
    {
        set.Add(RESCLERK_SEB_TICKET_GET_UP + way, () => Act(4, new Pose(way), new Pose(way, nod: 1).WithHands(), new Pose(way, nod: 1).WithHands(height: 2)));
        // The Leaves mark falls on the middle pose, where the bowl is farthest out, at 6; the pose
        // after it draws back to 2.
        set.Add(RESCLERK_SEB_PUT_THE_RAMEN_UP + way, () => ActWithMarks(4, (new Pose(way), 0), (Reaching(way, Bowl, 6, -10), Leaves), (Reaching(way, Bowl, 2, -12), 0)));
        set.Add(RESCLERK_SEB_PASS_THE_RAMEN_UP + way, () => Serving(way, Bowl));
        set.Add(RESCLERK_SEB_PASS_THE_DRINK_UP + way, () => Serving(way, Drink));
        set.Add(RESCLERK_SEB_PASS_THE_FOOD_UP + way, () => Serving(way, Food));
        set.Add(RESCLERK_SEB_ORDER_UP + way, () => Act(1, new Pose(way).Holding(Book, 2, -13, 8, 5).WithHands(), new Pose(way, nod: 1).Holding(Book, 2, -12, 8, 5).WithHands()));
        set.Add(RESCLERK_SEB_BOW_UP + way, () => Act(1, new Pose(way, mood: Mood.Asleep, nod: 4)));
        // Takes 74 to 77. Using starts at 82, so the two ranges stay apart.
        set.Add(AsleepAt + way, () => Act(24, new Pose(way, 3, Mood.Asleep, 6), new Pose(way, 3, Mood.Asleep, 6, 1)));
        // The broom goes 0, 2, 4 and back through 2, so that the repeated animation has no jump
        // from 4 to 0.
        set.Add(RESCLERK_SEB_BROOM_UP + way, () => Act(6, Sweeping(way, 0), Sweeping(way, 2), Sweeping(way, 4), Sweeping(way, 2)));
        set.Add(RESCLERK_SEB_BRUSH_UP + way, () => Act(4, Scrubbing(way, 0), Scrubbing(way, 3)));
    }

    private static void AddCooking(PictureSet set, int way)
    {
        set.Add(RESCLERK_SEB_PUT_THE_NOODLE_0_UP + way, () => PuttingNoodles(way, 0));
        // As with carrying, the second group lies 4 further on; it differs only in the height of
        // the first pose.
        set.Add(RESCLERK_SEB_PUT_THE_NOODLE_0_UP + 4 + way, () => PuttingNoodles(way, 1));
        set.Add(RESCLERK_SEB_SETOUT_FINISH_UP + way, () => Act(4, new Pose(way).WithHands(), new Pose(way, nod: 1).Holding(Toppings, 4, -10, 9, 4).WithHands(), new Pose(way, nod: 1).Holding(Toppings, 5, -8, 9, 4).WithHands(), new Pose(way, mood: Mood.Smiling).WithHands()));
        set.Add(RESCLERK_SEB_POUR_THE_SOUP_2_UP + way, () => Act(4, new Pose(way).Holding(Ladle, 2, -14, 10, 8).WithHands(), new Pose(way, nod: 1).Holding(Ladle, 5, -11, 10, 8).WithHands(), new Pose(way, nod: 1).Holding(Ladle, 6, -9, 10, 8).WithHands(), new Pose(way).WithHands()));
    }

    /// <summary>What has a pose for one direction and one for all others.</summary>
    private static void AddPairs(PictureSet set)
    {
        (int First, Func<int, Animation> Draw)[] pairs =
        [
            (RESCLERK_SEB_DROP_NOODLES_UP, way => Act(4, new Pose(way).Holding(Basket, 2, -14, 10, 7).Holding(Noodles, 3, -15, 6, 4).WithHands(), new Pose(way, nod: 1).Holding(Basket, 6, -10, 10, 7).WithHands(), new Pose(way).WithHands())),
            (RESCLERK_SEB_DRAW_THE_SOUP_UP, way => Act(4, new Pose(way).Holding(Ladle, 5, -10, 10, 8).WithHands(), new Pose(way, nod: 1).Holding(Ladle, 5, -8, 10, 8).WithHands(), new Pose(way).Holding(Ladle, 2, -14, 10, 8).WithHands())),
            (RESCLERK_SEB_CREATE_SOUP_UP, way => Act(5, Stirring(way, 0), Stirring(way, 2), Stirring(way, 4), Stirring(way, 2))),
        ];
        // The first number is drawn with Pose.Up and the next with Pose.Left, which serves every
        // other direction. The actions are functions of the direction so that one description
        // yields both.
        foreach (var (first, draw) in pairs)
        {
            set.Add(first, () => draw(Pose.Up));
            set.Add(first + 1, () => draw(Pose.Left));
        }
        (int First, Func<int, Animation> Draw)[] stations =
        [
            (RESCLERK_SEB_WASH_HAND_RIGHT, way => Act(4, Scrubbing(way, 0), Scrubbing(way, 2), Scrubbing(way, 4))),
            (RESCLERK_SEB_COOK_SIDE_MENU_RIGHT, way => ActWithMarks(5, (Frying(way, 0), 0), (Frying(way, 2), 0), (Frying(way, 4), 0), (Frying(way, 2), Leaves))),
            (RESCLERK_SEB_PUT_THE_FOOD_RIGHT, way => ActWithMarks(4, (new Pose(way), 0), (Reaching(way, Food, 5, -12), Leaves), (Reaching(way, Food, 2, -14), 0))),
        ];
        // Here too the first number gets Pose.Up and the second Pose.Left, whatever the ending of
        // the constant suggests.
        foreach (var (first, draw) in stations)
        {
            set.Add(first, () => draw(Pose.Up));
            set.Add(first + 1, () => draw(Pose.Left));
        }
        // The order is the numbering: the first use takes 82 and 83, the fifth 90 and 91. Add new
        // uses at the end, or the tables that ask for these numbers get another action.
        Func<int, Animation>[] uses =
        [
            way => Act(10, new Pose(way).Holding(Book, 2, -13, 8, 5).WithHands(), new Pose(way, mood: Mood.Surprised).Holding(Book, 2, -13, 8, 5).WithHands()),
            way => Act(5, new Pose(way).WithHands(true), new Pose(way, 1, height: 2).WithHands(true, 2)),
            way => Act(6, new Pose(way).Holding(Knife, 4, -10, 6, 4).WithHands(), new Pose(way, nod: 1).Holding(Knife, 4, -7, 6, 4).WithHands()),
            way => Act(8, new Pose(way, mood: Mood.Smiling).Holding(Drink, 3, -14, 9, 9).WithHands(), new Pose(way, mood: Mood.Asleep).Holding(Drink, 3, -19, 9, 9).WithHands()),
            way => Act(12, new Pose(way, mood: Mood.Asleep), new Pose(way, mood: Mood.Smiling)),
        ];
        for (int use = 0; use < uses.Length; use++)
        {
            // The loop's use is shared by all passes and is 5 once the loop ends, so a lambda must
            // hold the function itself and not look it up later.
            var draw = uses[use];
            set.Add(Using + 2 * use, () => draw(Pose.Up));
            set.Add(Using + 2 * use + 1, () => draw(Pose.Left));
        }
    }

    /// <summary>A head and the cap on it, for each face the four directions.</summary>
    private static Animation CappedHeads() => new(Enumerable.Range(0, 16).Select(frame =>
    {
        // Frames run through the four directions of one face before the next. Frame 6 is face 1,
        // way 2: second column, second row, mirrored. Ways 0 and 3 use the first row, 1 and 2 the
        // second, so two drawn views give four directions.
        int face = frame / 4, way = frame % 4, v = way is 1 or 2 ? Parts.HeadHeight : 0;
        Cel Cell(int kind, int u, int y) => Cel.Part(kind, 0, y, Parts.HeadWidth, Parts.HeadHeight, u, v) with { IsMirrored = way > 1 };
        // The cap comes after the head and 2 higher. It has no faces, so its column stays 0, but
        // it shares the head's row and mirroring; both pictures must keep the same cell size and
        // row order.
        return new[] { Cell(1, face * Parts.HeadWidth, 0), Cell(Cap, 0, -2) };
    }));

    /// <summary>
    /// A tray for one to six things that overlap, the last three before the gaps of the first. It comes first: code shows it, and as many places as are
    /// taken. Side dishes stand there with the middle of their foot.
    /// </summary>
    private static Animation TrayOf(int way, int thing, int tray) => new(Enumerable.Range(1, 6).Select(count =>
    {
        bool isMirrored = way > 1;
        // Mirrors about X = 0 and keeps the width: a bowl from 1 to 13 goes to -13, the tray from
        // 0 to 16 goes to -16.
        Cel Turned(Cel cel) => isMirrored ? cel with { X = -cel.X - cel.Width } : cel;
        // A thing is 12 by 9, so adding 6 and 9 moves a mark from its top left corner to the
        // middle of its foot.
        Cel Place(int x, int y) => thing == Side ? Cel.Mark(Side, x + 6, y + 9, 0) : Cel.Part(thing, x, y, 12, 9);
        // Step n shows n + 1 things, counted from 0. Their X values are 1, 5, 9 and then 3, 7, 11:
        // the second three are shifted by 2 to fall between the first.
        return (Cel[])
        [
            Turned(Cel.Part(tray, 0, 0, 16, 4)),
            .. Enumerable.Range(0, count).Select(i => Turned(Place(i % 3 * 4 + i / 3 * 2 + 1, -7))),
        ];
    }));

    /// <summary>Code moves dishes that are mirrored 10 to the right.</summary>
    private static Pose Reaching(int way, int thing, int x, int y) => new Pose(way, nod: 1).Holding(thing, x, y, thing == Food ? 21 : 12, 9).WithHands();

    /// <summary>
    /// The dish is held at 2, reaches out to 7 with the Leaves mark, and is gone from the hands in
    /// the pose marked Served. Keep that order: a Served before Leaves would report the dish served
    /// while it is still held.
    /// </summary>
    private static Animation Serving(int way, int thing) =>
        ActWithMarks(4, (Reaching(way, thing, 2, -12), 0), (Reaching(way, thing, 7, -11), Leaves), (new Pose(way, nod: 1).WithHands(), Served), (new Pose(way, mood: Mood.Smiling), 0));

    /// <summary>Draining noodles with a swing, one-handed or carefully.</summary>
    private static Animation Draining(bool isCareful) => Act(isCareful ? 4 : 3,
        new Pose(Pose.Right).Holding(Basket, 3, -8, 10, 7).Holding(Noodles, 4, -9, 6, 4).WithHands(),
        new Pose(Pose.Right, 1, height: 1).Holding(Basket, 10, -15, 10, 7).Holding(Noodles, 11, -16, 6, 4).WithHands(true),
        new Pose(Pose.Right, nod: 1).Holding(Basket, 4, -9, 10, 7).Holding(Noodles, 5, -10, 6, 4).Holding(Spray, 4, -4, 9, 4).WithHands(),
        new Pose(Pose.Right).Holding(Basket, 3, -8, 10, 7).Holding(Noodles, 4, -9, 6, 4).WithHands());

    /// <summary>
    /// The noodles start in the basket, drop below it and stretch from 4 to 6 high in the marked
    /// pose, and are missing from the last. The lift raises only the first pose, to match how the
    /// noodles were carried.
    /// </summary>
    private static Animation PuttingNoodles(int way, int lift) => ActWithMarks(4,
        (new Pose(way).Holding(Basket, 3, -9 - lift, 10, 7).Holding(Noodles, 4, -10 - lift, 6, 4).WithHands(), 0),
        (new Pose(way, nod: 1).Holding(Basket, 5, -13, 10, 7).Holding(Noodles, 6, -8, 6, 6).WithHands(), Leaves),
        (new Pose(way).Holding(Basket, 3, -8, 10, 7).WithHands(), 0));

    /// <summary>
    /// Whole-number division makes the clerk nod only at the far end: x of 0 and 2 give 0, 4 gives
    /// 1.
    /// </summary>
    private static Pose Stirring(int way, int x) => new Pose(way, nod: x / 4).Holding(Stick, 3 + x, -14, 4, 10).WithHands();

    /// <summary>
    /// The smoke rises twice as far as the pan: for lifts 0, 2, 4 the pan is at -11, -12, -13 and
    /// the smoke at -19, -21, -23. The nod comes only at 4.
    /// </summary>
    private static Pose Frying(int way, int lift) => new Pose(way, nod: lift / 4).Holding(Pan, 2, -11 - lift / 2, 12, 4).Holding(Smoke, 4, -19 - lift, 7, 8).WithHands();

    private static Pose Sweeping(int way, int x) => new Pose(way, nod: 1).Holding(Broom, 1 + x, -11, 5, 11).WithHands();

    /// <summary>
    /// Shared by brushing and hand washing, which differ only in the steps they pass: 0 and 3, or
    /// 0, 2 and 4.
    /// </summary>
    private static Pose Scrubbing(int way, int x) => new Pose(way, nod: 2).Holding(Brush, 2 + x, -7, 6, 4).WithHands();
}
