using Noren.Content.Art;
using static Noren.Content.Sets.People;

namespace Noren.Content.Sets;

/// <summary>Customers: their bodies and everything they do.</summary>
internal static class Customers
{
    private const int Bowl = 4, Chopsticks = 5, Lifted = 6, Dish = 9, Glass = 8, Sits = 3, Chair = 8, Done = -99;

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESBODY_SEB_WAIT_DOWN, () => Act(16, new Pose(Pose.Right), new Pose(Pose.Right, nod: 1)) },
                { RESBODY_IMG_EXTRA, "chopsticks", () => Eating.Noodles(true) },
                { RESBODY_IMG_EXTRA + 1, "lifted", () => Eating.Noodles(false) },
                { RESBODY_IMG_EXTRA + 2, "gleam", () => Icons.Draw(SignIcons.Sparkle, 8) },
                { RESBODY_IMG_EXTRA + 3, "note", () => Icons.Draw(SignIcons.Note, 9) },
            };
            foreach (int way in Pose.Directions)
            {
                AddTo(set, way);
            }
            AddUses(set);
            for (int i = 0; i < Wardrobe.Bodies.Length; i++)
            {
                var (name, person) = Wardrobe.Bodies[i];
                set.Add(i, name, () => Parts.Body(person));
            }
            return set;
        }
    }

    /// <summary>Somebody to wear on contact sheets.</summary>
    public static Picture? Sample(int animation, int kind) => kind switch
    {
        0 => Parts.Body(new Person { Torso = "collar", Cloth = Teal }),
        1 => Parts.Head(new Person { Head = "bob", Hair = Cedar }),
        2 => Parts.Hands(),
        Bowl => Tools.Bowl(Shu),
        Chopsticks => Eating.Noodles(true),
        Lifted => Eating.Noodles(false),
        Glass => Icons.Draw(ThingIcons.Cup, 10),
        Dish => Icons.Draw(ThingIcons.Dumplings, 10),
        _ => null,
    };

    private static void AddTo(PictureSet set, int way)
    {
        set.Add(RESBODY_SEB_WALK_UP + way, () => Walk(3, (column, lift) => new Pose(way, column, height: lift)));
        set.Add(RESBODY_SEB_ELDER_WALK_UP + way, () => Walk(5, (column, _) => new Pose(way, column, nod: 1)));
        set.Add(RESBODY_SEB_SIT_UP + way, () => Act(20, Seated(way), Seated(way, nod: 1)));
        set.Add(RESBODY_SEB_TAKE_BOWL_UP + way, () => Act(3, Seated(way), WithBowl(way, 2), WithBowl(way, 1), WithBowl(way, 0)));
        set.Add(RESBODY_SEB_EAT_UP + way, () => Act(4, Slurping(way, Mood.Normal, 0), Slurping(way, Mood.Surprised, 1), Slurping(way, Mood.Surprised, 0), Slurping(way, Mood.Normal, 1)));
        set.Add(RESBODY_SEB_EAT_2_UP + way, () => Act(4, Slurping(way, Mood.Smiling, 0), Slurping(way, Mood.Surprised, 1), Slurping(way, Mood.Asleep, 0), Slurping(way, Mood.Asleep, 1)));
        set.Add(RESBODY_SEB_REACT_UP + way, () => Act(9, Emptied(way), Emptied(way, Mood.Surprised, -1), Emptied(way, Mood.Surprised), Emptied(way, Mood.Smiling, -1), Emptied(way, Mood.Smiling)));
        set.Add(RESBODY_SEB_HAPPY_UP + way, () => Act(1, Emptied(way, Mood.Smiling, -1)));
        set.Add(RESBODY_SEB_IDLE_UP + way, () => LookingAround(way, Mood.Normal, 1));
        set.Add(RESBODY_SEB_DOZE_UP + way, () => Act(24, Seated(way, Mood.Asleep), Seated(way, Mood.Asleep, 1)));
        set.Add(RESBODY_SEB_DOZE_LOOK_UP + way, () => LookingAround(way, Mood.Asleep, 0));
        set.Add(RESBODY_SEB_SIT_LOOK_UP + way, () => LookingAround(way, Mood.Normal, 0));
        set.Add(RESBODY_SEB_ORDER_UP + way, () => LookingAround(way, Mood.Surprised, 0));
        set.Add(RESBODY_SEB_DRINK_UP + way, () => Act(6, Taking(way, Glass, 2), Taking(way, Glass, 6, Mood.Asleep), Taking(way, Glass, 2, Mood.Smiling)));
        set.Add(RESBODY_SEB_DRINK_END_UP + way, () => ActWithMarks(6, (Taking(way, Glass, 2), 0), (Taking(way, Glass, 6, Mood.Asleep), 0), (Taking(way, Glass, 7, Mood.Asleep), 0), (Taking(way, Glass, 2, Mood.Smiling), Done)));
        set.Add(RESBODY_SEB_FOOD_UP + way, () => Act(5, Taking(way, Dish, 0), Taking(way, Dish, 4, Mood.Surprised), Taking(way, Dish, 0, Mood.Smiling)));
        set.Add(RESBODY_SEB_FOOD_END_UP + way, () => ActWithMarks(5, (Taking(way, Dish, 0), 0), (Taking(way, Dish, 4, Mood.Surprised), 0), (Taking(way, Dish, 0, Mood.Smiling), Done)));
    }

    /// <summary>What people do with buildings, in pairs, mirrored and not: rest, stretch, look, dance, sleep.</summary>
    private static void AddUses(PictureSet set)
    {
        for (int mirrored = 0; mirrored < 2; mirrored++)
        {
            int way = mirrored == 0 ? Pose.Down : Pose.Right;
            set.Add(RESBODY_SEB_VISIT + mirrored, () => Act(20, Seated(way), Seated(way, Mood.Smiling), Seated(way, Mood.Smiling, 1)));
            set.Add(RESBODY_SEB_VISIT + 2 + mirrored, () => Act(5, new Pose(way), new Pose(way, 1, height: 2), new Pose(way, height: 4), new Pose(way, 2, height: 2)));
            set.Add(RESBODY_SEB_VISIT + 4 + mirrored, () => Act(12, new Pose(way), new Pose(way, mood: Mood.Surprised), new Pose(way, mood: Mood.Smiling, looksBack: true)));
            set.Add(RESBODY_SEB_VISIT + 6 + mirrored, () => Act(4, new Pose(way, 1, Mood.Smiling, 1), new Pose(way, 0, Mood.Smiling), new Pose(way, 2, Mood.Smiling, 1, looksBack: true), new Pose(way, 0, Mood.Smiling, looksBack: true)));
            set.Add(RESBODY_SEB_VISIT + 8 + mirrored, () => Act(24, Seated(way, Mood.Asleep), Seated(way, Mood.Asleep, 1)));
        }
    }

    private static Pose Seated(int way, Mood mood = Mood.Normal, int nod = 0, bool looksBack = false) => new(way, Sits, mood, Chair, nod, looksBack);

    private static Pose WithBowl(int way, int lower) => Seated(way, Mood.Smiling).Holding(Bowl, 1, -17 + lower * 2 - RiseOf(way), 12, 9).WithHands(height: Chair - lower);

    private static Pose Slurping(int way, Mood mood, int step) =>
        Seated(way, mood).Holding(Bowl, 1, -16 - RiseOf(way), 12, 9).Holding(step == 0 ? Chopsticks : Lifted, 3, -20 - RiseOf(way), 11, 7).WithHands(height: Chair);

    /// <summary>The bowl stays in his hands until he gets up and it stands on the table.</summary>
    private static Pose Emptied(int way, Mood mood = Mood.Normal, int nod = 0) => Seated(way, mood, nod).Holding(Bowl, 1, -16 - RiseOf(way), 12, 9).WithHands(height: Chair);

    /// <summary>Whoever is seen from behind holds his bowl higher: it shows beside his shoulder, over the counter.</summary>
    private static int RiseOf(int way) => way is Pose.Up or Pose.Left ? 5 : 0;

    private static Pose Taking(int way, int thing, int height, Mood mood = Mood.Normal) =>
        Seated(way, mood).Holding(thing, 3, -19 - height, 10, 10).WithHands(height: Chair + height / 2);

    /// <summary>Ahead, to one side, to the other.</summary>
    private static Animation LookingAround(int way, Mood mood, int nod) => Act(1, Seated(way, mood, nod), Seated(way, mood, nod, true), Seated(way, mood, nod - 1));
}
