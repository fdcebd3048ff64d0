using System.Globalization;

namespace Noren.Content.Art;

/// <summary>The title: a town in a bowl.</summary>
public static class TitleScene
{
    /// <summary>Frames of the steam until it begins anew.</summary>
    public const int SteamFrames = 8;

    /// <summary>Banks of clouds: upper end, discs of x, y, r.</summary>
    private static readonly (int Top, string Discs)[] clouds =
    [
        (66,
            "4,64,6 11.25,66.75,10.75 24.6,66,10.6 37,67,10 48.8,65.6,10.2 60.5,66,9 71,71,13 83.5,67,12.25 97.75,65.75,9.25 108,64,6 " +
            "116.25,65.75,9.25 127,68.2,8.8 137.25,66.75,9.5 148.5,65,8 158,65,8 168,69,10 178.5,65.5,10.5 191.2,67.8,11.8 205,68.25,11 " +
            "217.75,67.25,10.75 230,69,9 241,66,13"),
        (104,
            "6,106,11 16.6,102.8,11.6 30,106,7 38.86,103.76,9.28 49.6,104.6,14.2 66,105,13.5 81.25,103.25,11.75 95,108,13 109,108,13 " +
            "121.25,103,12 135.25,105.25,12.5 150,102.75,9.5 161,104.8,13.4 176.2,107,12.8 190.8,106.8,12.4 205,106,10 218,107,11 " +
            "228.9,103.1,13.5"),
        (138,
            "0,137,10 11.75,138,12 24,139,9 35.25,140.5,15.5 52.8,138,14.6 69.2,138.2,12.8 83.8,137.2,9.8 95,141,10 106.5,140.5,14.75 " +
            "123.5,137.5,14.5 141,142,13 153,140.5,14 168.75,137,15.25 186,142,15 201.25,137.5,12.25 215.5,137,12 229.25,140.25,15 " +
            "247,139,13"),
        (176,
            "5.5,178.25,14.5 22.32,179.56,16.08 40.75,179,15.25 59,177,10 69.75,177.5,17 89.6,175.4,17.2 109.24,175.78,13.3 " +
            "124.5,177.5,13.75 140.5,175,9 150,179,11 164.7,175.3,15.82 183,174,15 201.25,175,14.5 218,179,9 229,176,11.5 242,179,17.5"),
    ];

    private static readonly (int X, int Width, int Height, string Top)[] farHouses =
    [
        (-6, 22, 71, "roof"), (14, 28, 77, "roof"), (40, 22, 62, "roof"), (60, 28, 87, "flat"), (86, 22, 69, "roof"), (106, 28, 70, "chimney"),
        (132, 22, 70, "roof"), (152, 22, 88, "roof"), (172, 28, 87, "roof"), (198, 22, 71, "roof"), (218, 34, 73, "roof"),
    ];

    /// <summary>Where petals, leaves or snow lie on the counter.</summary>
    private static readonly (int X, int Y)[] leaves =
    [
        (5, 270), (11, 274), (4, 277), (16, 289), (9, 294), (37, 309), (43, 312), (54, 308), (60, 313), (75, 306), (5, 309),
        (150, 312), (157, 309), (181, 312), (226, 268), (233, 272), (229, 277), (235, 292), (231, 312), (117, 322), (116, 342),
    ];

    /// <summary>The whole picture below the buttons, 240 x 360.</summary>
    public static Picture Draw(Season season = Season.Spring)
    {
        var picture = new Picture(240, 360).Put(Sky(season), 0, 0).Put(FarRoofs(season), 0, 150).Put(Counter(season), 0, 0).Put(Bowl(), 0, 0).Put(House(season), 0, 0).Put(Shop(season), 0, 0).Put(Townspeople(0), 0, 0).Put(Steam(0), 0, 0);
        foreach (var (x, y) in Birds)
        {
            picture.Put(Bird(0), x, y);
        }
        return picture.Put(Logo.Draw(), 14, 6);
    }

    public static readonly (int X, int Y)[] Birds = [(8, 142), (20, 136), (188, 141)];

    /// <summary>A far bird with its wings down, level or up.</summary>
    public static Picture Bird(int wings) => Pictures.OfGrid(wings switch
    {
        0 => ["w.....w", ".ww.ww.", "...w..."],
        1 => [".......", "www.www", "...w..."],
        _ => ["...w...", ".ww.ww.", "w.....w"],
    });

    /// <summary>What the bowl stands on, with its shadow.</summary>
    public static Picture Counter(Season season = Season.Spring)
    {
        var picture = new Picture(240, 360);
        AddCounter(picture, season);
        return picture;
    }

    /// <summary>The big bowl in a region's colour: seaweed as a screen behind, pork, noodles, egg and naruto as islands.</summary>
    public static Picture Bowl(int region = 0)
    {
        var picture = new Picture(240, 360);
        AddBowl(picture, RegionTown.BowlOf(region));
        return picture;
    }

    /// <summary>A house on the pork; in its place other regions have what they are known for.</summary>
    public static Picture House(Season season = Season.Spring)
    {
        bool isWinter = season == Season.Winter;
        var house = new House { Roof = new Roof(Teal) { IsHip = true, HasSnow = isWinter }, Size = 24, WallHeight = 24, IsLit = isWinter };
        return new Picture(240, 360).Put(house.Shadow(), 62, 197).Put(house.Draw(), 62, 197);
    }

    /// <summary>The shop on the noodles, and two trees that blossom in spring.</summary>
    public static Picture Shop(Season season = Season.Spring) => new Picture(240, 360)
        .Put(Tree.Draw('A', true, season), 158, 220)
        .Put(Art.House.ShadowOf(50, 34, 30), 116, 211).Put(OwnShop.Draw(isWinter: season == Season.Winter), 116, 211)
        .Put(Tree.Draw('B', true, season), 84, 231);

    /// <summary>Banks of round clouds, one in front of the other.</summary>
    public static Picture Sky(Season season = Season.Spring)
    {
        var canvas = new Canvas(240, 360);
        canvas.Box(0, 0, 240, 360, season == Season.Winter ? Indigo[1] : Indigo[3]);
        Ink[] inks = season switch
        {
            Season.Summer => [Cream[4], Indigo[4], Teal[4], Grass[4]],
            Season.Autumn => [Shu[3], Shu[4], Skin[3], Amber[4]],
            Season.Winter => [Sumi[2], Indigo[2], Indigo[3], Sakura[3]],
            _ => [Sakura[2], Sakura[3], Skin[3], Amber[4]],
        };
        foreach (var ((top, discs), ink) in clouds.Zip(inks))
        {
            canvas.Box(0, top, 240, 360 - top, ink);
            foreach (string disc in discs.Split(' '))
            {
                double[] place = [.. disc.Split(',').Select(number => double.Parse(number, CultureInfo.InvariantCulture))];
                canvas.Fill(canvas.Disc(place[0], place[1], place[2]), ink);
            }
        }
        return canvas.ToPicture();
    }

    /// <summary>The outline of a town behind the bowl; in winter there is snow on its roofs, and lamps are lit.</summary>
    public static Picture FarRoofs(Season season = Season.Spring)
    {
        var canvas = new Canvas(240, 112);
        bool isWinter = season == Season.Winter;
        var wall = season switch { Season.Summer => Grass[3], Season.Autumn => Shu[4], Season.Winter => Sumi[3], _ => Skin[2] };
        foreach (var (x, width, height, top) in farHouses)
        {
            int y = 112 - height;
            canvas.Box(x + 3, y, width - 6, height, wall);
            if (top == "roof")
            {
                canvas.Fill(canvas.Polygon((x - 1, y + 1), (x + 6, y - 7), (x + width - 6, y - 7), (x + width + 1, y + 1)), isWinter ? Cream[4] : wall);
            }
            if (top == "chimney")
            {
                canvas.Box(x + width / 2, y - 16, 5, 16, wall);
            }
            for (int window = 0; isWinter && window < 8; window++)
            {
                canvas.Box(x + 7 + window % 2 * (width - 18), y + 6 + window / 2 * 12, 3, 5, (x + window) % 3 == 0 ? Sumi[2] : Amber[3]);
            }
        }
        return canvas.ToPicture();
    }

    /// <summary>The hinoki counter with the shadow of the bowl, and what has drifted onto it.</summary>
    private static void AddCounter(Picture picture, Season season)
    {
        foreach (var (y, height, step) in (ReadOnlySpan<(int, int, int)>)[(261, 1, 1), (262, 98, 3), (262, 1, 4), (283, 1, 2), (308, 1, 2), (336, 1, 2)])
        {
            picture.Put(Pictures.Plain(240, height, Hinoki[step]), 0, y);
        }
        var shadow = new Canvas(240, 120);
        shadow.Fill(shadow.Ellipse(130, 52, 94, 24), Hinoki[2]);
        shadow.Fill(shadow.Ellipse(126, 54, 62, 14), Hinoki[1]);
        picture.Put(shadow.ToPicture(), 0, 240);
        AddFallen(picture, season);
    }

    /// <summary>Petals, leaves or snow.</summary>
    private static void AddFallen(Picture picture, Season season)
    {
        var ramp = season switch { Season.Summer => Leaf, Season.Autumn => Shu, Season.Winter => Cream, _ => Sakura };
        var canvas = new Canvas(4, 3);
        canvas.Grid(["aa..", "aabb", "..b."], own: new Letters().With("ba", ramp, season == Season.Winter ? [3, 4] : [2, 3]));
        Picture leaf = canvas.ToPicture(), mirrored = leaf.Mirrored();
        foreach (var (x, y) in leaves)
        {
            picture.Put(x % 2 == 0 ? leaf : mirrored, x, y);
        }
    }

    private static void AddBowl(Picture picture, Ramp bowl)
    {
        var sheet = Toppings.Draw(Toppings.Seaweed, 1.9);
        (int X, int Y)[] sheets = [(150, 150), (172, 156)];
        foreach (var (x, y) in sheets)
        {
            picture.Put(sheet, x, y);
        }
        picture.Put(BigBowl.Draw(bowl, Amber, 216, hasNoodles: false), 12, 176);
        foreach (var (x, y) in sheets)
        {
            picture.Put(sheet.Cut(0, 0, sheet.Width, sheet.Height - 4), x, y);
        }
        AddIsland(picture, Toppings.Draw(Toppings.Pork, 2.3), 72, 216);
        AddIsland(picture, Toppings.Draw(Toppings.Pork, 2.1), 140, 209);
        picture.Put(NoodleHeap.Raft(118, 54), 65, 210);
        AddIsland(picture, Toppings.Draw(Toppings.Egg, 2), 190, 238);
        AddIsland(picture, Toppings.Draw(Toppings.Naruto, 2.2), 62, 256);
        AddIsland(picture, Toppings.Draw(Toppings.SpringOnion, 1, true), 166, 264);
        AddIsland(picture, Toppings.Draw(Toppings.SpringOnion, 1, true), 36, 234);
        AddIsland(picture, Toppings.Draw(Toppings.Corn, 1, true), 106, 272);
    }

    /// <summary>A topping floating with its middle at (x, y).</summary>
    private static void AddIsland(Picture picture, Picture food, int x, int y) =>
        picture.Put(food, (int)(x - food.Width / 2.0), (int)(y - food.Height / 2.0));

    /// <summary>Guests and the cook at the shop, an old man on the naruto, a sleeper in the egg, newcomers at the foot.</summary>
    /// <param name="step">In turn, every other one stands a pixel higher.</param>
    public static Picture Townspeople(int step)
    {
        var picture = new Picture(240, 360);
        int count = 0;
        Add(142, 260, new Person { Head = "bob", Torso = "sailor", Cloth = Indigo, Trousers = Skin, Mood = Mood.Smiling });
        Add(159, 254, new Person { Head = "cap", Torso = "overall", Cloth = Amber, Second = Shu, Mood = Mood.Surprised });
        Add(104, 257, new Person { Head = "band", Torso = "happi", Cloth = Indigo, Second = Shu, Mood = Mood.Smiling, Carries = true }, true);
        Add(50, 252, new Person { Head = "elder", Cloth = Cedar, Hair = Steel });
        Add(190, 242, new Person { Head = "tail", Torso = "dots", Cloth = Teal, Hair = Cedar, Mood = Mood.Asleep });
        picture.Put(Ground.RoundShadow(14, 5), 20, 301).Put(StreetThings.Cat(), 26, 303);
        Add(214, 302, new Person { Head = "perm", Torso = "apron", Cloth = Shu, Second = Sakura, Hair = Cedar, Step = 1 });
        Add(198, 306, new Person { Head = "spiky", Torso = "stripe", Cloth = Leaf, Mood = Mood.Surprised });
        return picture;

        void Add(int x, int y, Person person, bool isMirrored = false)
        {
            picture.Put(Ground.RoundShadow(15, 7), x - 7, y - 4);
            picture.Put(isMirrored ? person.Draw().Mirrored() : person.Draw(), x, y - (step + count++) * step % 2);
        }
    }

    /// <summary>The steam over the bowl.</summary>
    public static Picture Steam(int frame)
    {
        var picture = new Picture(240, 360);
        foreach (var (x, y, height, turn) in (ReadOnlySpan<(int, int, int, int)>)[(36, 200, 56, 0), (118, 170, 44, 2), (214, 206, 60, 1)])
        {
            picture.Put(Steam(x, y, height, turn - frame * Math.Tau / SteamFrames), 0, 0);
        }
        return picture;
    }

    /// <summary>A single high curl, which rises from the lower middle.</summary>
    public static Stamp Curl(int frame)
    {
        const int width = 36, height = 100;
        return new Stamp(Steam(width / 2, height - 4, height - 12, -frame * Math.Tau / SteamFrames).Cut(0, 0, width, height), width / 2, height - 4);
    }

    /// <summary>A curl of steam rising from (x, y), thick in its middle.</summary>
    private static Picture Steam(int x, int y, int height, double turn)
    {
        var canvas = new Canvas(240, 360);
        for (int up = 0; up < height; up += 2)
        {
            double sway = Math.Sin(up / 9.0 + turn) * (2 + .07 * up);
            canvas.Fill(canvas.Disc(x + sway, y - up, 1 + 2.6 * Math.Sin(Math.PI * up / height)), Cream[4]);
        }
        return canvas.Washed(Cream[4].Wash(170));
    }
}
