using Noren.Content.Art;
using Noren.Content.Drawing;
using Noren.Host;
using static Noren.Content.Drawing.Palette;

namespace Noren.Tests;

/// <summary>The main screen as it was designed: a shop in its street between the bars of the game.</summary>
internal static class MainScreenPicture
{
    public static Picture Draw()
    {
        var picture = Street(Season.Spring);
        picture.Put(Windows.Balloon(44, 16, 38, Indigo), 6, 86);
        picture.Put(Digits.Draw("+820G", Amber), 150, 148);
        AddUpperBar(picture);
        AddShelf(picture);
        AddKeys(picture);
        return picture;
    }

    /// <summary>The whole map in full daylight, 240 x 360.</summary>
    public static Picture Street(Season season)
    {
        var picture = new Picture(240, 360);
        var street = new StreetMap(picture, 134, 82);
        AddGround(street, season);
        AddBackWalls(street);
        AddKitchen(street);
        AddCounter(street);
        AddGuestRoom(street);
        AddFront(street, season);
        AddPavements(street);
        AddTownBehind(street, season);
        AddTownBefore(street, season);
        return street.Draw();
    }

    private static void AddGround(StreetMap street, Season season)
    {
        Stamp kitchen = Ground.Tile(Floors.Kitchen), guests = Ground.Tile(Floors.Guests), mat = Ground.Tile(Floors.Mat);
        Stamp pavement = Ground.Tile((a, b) => Lands.Slabs(Season.Spring, a, b)), road = Of((_, a, b) => Streets.Lane((x, y) => Lands.Asphalt(season, x, y), false, a, b)), lawn = Of(Lands.Lawn);
        for (int a = -8; a < 18; a++)
        {
            for (int b = -8; b < 20; b++)
            {
                bool inside = a is >= 0 and < 4 && b is >= 0 and < 5;
                street.AddGround(inside ? (a, b) == (3, 4) ? mat : b < 2 ? kitchen : guests
                    : b is 5 or 7 || a == 4 && b < 5 ? pavement : b == 6 ? road : lawn, a, b);
            }
        }

        Stamp Of(Land land) => Ground.Tile((a, b) => land(season, a, b));
    }

    private static void AddBackWalls(StreetMap street)
    {
        (int, int, string[]) menu = (3, 29, Props.OnWalls["menu strips"]), shelf = (3, 32, Props.OnWalls["shelf"]);
        (int, int, string[]) window = (5, 30, Props.OnWalls["window"]), poster = (5, 31, Props.OnWalls["poster"]), clock = (18, 30, Props.OnWalls["clock"]);
        Stamp[] left = [Walls.Back(Face.Left), Walls.Back(Face.Left), Walls.Back(Face.Left, menu), Walls.Back(Face.Left, shelf)];
        Stamp[] right = [Walls.Back(Face.Right), Walls.Back(Face.Right, window), Walls.Back(Face.Right, menu), Walls.Back(Face.Right, poster, clock), Walls.Back(Face.Right, window)];
        for (int a = 0; a < left.Length; a++)
        {
            street.Add(left[a], a, 0, depth: -1);
        }
        for (int b = 0; b < right.Length; b++)
        {
            street.Add(right[b], 0, b, depth: -1);
        }
    }

    private static void AddKitchen(StreetMap street)
    {
        street.AddCell(Kitchen.Fridge(), 0, 0);
        street.AddCell(Kitchen.Stove(), 1, 0);
        street.AddCell(Kitchen.Boiler(), 2, 0);
        street.AddCell(Kitchen.Worktop(), 3, 0);
        street.Add(GuestRoom.Steam(0), 1.3, .23, 27, 2.1);
        street.Add(GuestRoom.Steam(1), 2.3, .5, 19, 3.1);
        street.Add(GuestRoom.Steam(0), 2.78, .5, 19, 3.1);
        street.Add(new Person { Head = "band", Torso = "happi", Cloth = Indigo, Second = Shu, Mood = Mood.Smiling }, 1.55, 1.5);
        street.Add(new Person { Head = "kerchief", Torso = "apron", Cloth = Indigo, Second = Shu, Hat = Indigo, Hair = Cedar, Carries = true }, 2.9, 1.5);
    }

    /// <summary>The counter with its condiments, six stools and four guests, seen from behind.</summary>
    private static void AddCounter(StreetMap street)
    {
        street.Add(GuestRoom.Counter(90), 0, 2, depth: 3);
        foreach (double a in (double[])[.5, 1.5, 2.5])
        {
            street.Add(GuestRoom.Condiments(), a, 2.28, 14, 3.2);
        }
        Person[] guests =
        [
            new() { Head = "bun", Torso = "kimono", Cloth = Sakura, Second = Amber, Hair = Steel }, null,
            new() { Head = "cap", Cloth = Amber, Hat = Leaf }, new() { Head = "bob", Cloth = Cream },
            new() { Head = "tail", Torso = "dots", Cloth = Teal, Hair = Cedar }, null,
        ];
        for (int seat = 0; seat < guests.Length; seat++)
        {
            double a = .25 + .5 * seat, b = 2.85;
            street.Add(GuestRoom.Stool(Shu), a, b, shadow: (12, 6));
            if (guests[seat] is { } guest)
            {
                street.Add(guest with { Back = true, Sits = true }, a, b, 6, a + b + .05);
                street.Add(GuestRoom.ServedBowl(seat == 4 ? Indigo : Shu), a, b - .42, 14, a + b - .01);
            }
        }
    }

    private static void AddTable(StreetMap street, double a, double b, Person right, Person left)
    {
        foreach (var (guest, da, db) in ((Person, double, double)[])[(right, .5, 0), (left, 0, .5)])
        {
            street.Add(GuestRoom.Stool(Indigo), a + da, b + db, shadow: (12, 6));
            street.Add(guest with { Sits = true }, a + da, b + db, 6, a + b + .52, guest == left);
        }
        street.AddCell(GuestRoom.Table(), a, b);
        street.Add(GuestRoom.Condiments(), a + .72, b + .72, 12, a + b + 1.19);
        street.Add(GuestRoom.ServedBowl(Shu), a + .45, b + .3, 12, a + b + 1.2);
        street.Add(GuestRoom.ServedBowl(Indigo), a + .3, b + .6, 12, a + b + 1.21);
    }

    private static void AddGuestRoom(StreetMap street)
    {
        AddTable(street, 0, 3.5, new Person { Torso = "suit", Cloth = Indigo, Second = Shu, Mood = Mood.Smiling },
            new Person { Head = "perm", Torso = "stripe", Cloth = Shu, Hair = Cedar });
        AddTable(street, 1.28, 3.78, new Person { Head = "bob", Cloth = Sakura, Hair = Cedar, Mood = Mood.Smiling },
            new Person { Torso = "collar", Cloth = Leaf, Hair = Amber, Mood = Mood.Surprised });
        street.AddCell(GuestRoom.TicketMachine(), 3, 3);
        street.Add(new Person { Head = "spiky", Torso = "pack", Cloth = Leaf, Second = Amber, Back = true }, 2.9, 3.75);
    }

    /// <summary>The low front walls, and the gate with its lanterns.</summary>
    private static void AddFront(StreetMap street, Season season)
    {
        for (int a = 0; a < 3; a++)
        {
            street.Add(Walls.Low(Face.Left), a, 4, depth: a + 5.3);
        }
        for (int b = 0; b < 5; b++)
        {
            street.Add(Walls.Low(Face.Right), 3, b, depth: b + 4.45);
        }
        street.Add(Walls.Gate(season == Season.Winter), 3, 4, depth: 8.3);
        street.Add(GuestRoom.Lantern(), 2.93, 5.05, 30, 8.4);
        street.Add(GuestRoom.Lantern(), 4.06, 5.05, 30, 8.4);
    }

    /// <summary>The queue, passers-by and what stands on the pavement.</summary>
    private static void AddPavements(StreetMap street)
    {
        Person[] queue =
        [
            new() { Head = "elder", Torso = "collar", Cloth = Cedar, Hair = Steel },
            new() { Head = "bob", Torso = "sailor", Cloth = Indigo, Trousers = Skin, Mood = Mood.Smiling },
            new() { Head = "cap", Torso = "overall", Cloth = Shu, Hat = Shu },
            new() { Torso = "stripe", Cloth = Teal, Hair = Cedar, Mood = Mood.Asleep },
        ];
        for (int place = 0; place < queue.Length; place++)
        {
            street.Add(queue[place], 2.75 - .62 * place, 5.42, isMirrored: true);
        }
        street.Add(StreetThings.Board(), 4.25, 4.75, shadow: (14, 6));
        street.Add(StreetThings.Bicycle(), 4.3, 3.6, shadow: (20, 6));
        street.Add(Tree.Planter(Sakura), 4.45, 1.2, shadow: (18, 8));
        street.Add(new Person { Torso = "suit", Cloth = Sumi, Second = Shu, Step = 1 }, 4.5, 2.3);
        street.Add(new Person { Head = "kerchief", Torso = "dots", Cloth = Shu, Hat = Amber, Hair = Cedar, Step = 3 }, 6.1, 5.45);
        street.Add(StreetThings.Cat(), 5.72, 5.75, shadow: (12, 4));
        street.Add(new Person { Head = "bun", Torso = "apron", Cloth = Sakura, Second = Shu, Step = 1 }, 4.8, 7.4, isMirrored: true);
    }

    private static void AddTownBehind(StreetMap street, Season season)
    {
        Roof Gable(Ramp ramp, bool isTurned = false) => new(ramp) { IsTurned = isTurned, HasSnow = season == Season.Winter };
        Roof Hip(Ramp ramp) => Gable(ramp) with { IsHip = true };
        street.Add(new House { Roof = Hip(Indigo) }, -1.97, 1.17, -4);
        street.Add(new House { Walls = Hinoki, Roof = Gable(Shu) }, -3.1, 2.5, -5);
        street.Add(new House { Roof = Hip(Teal), Floors = 2 }, -1.33, -1.73, -6);
        street.Add(new House { Roof = Gable(Shu, true) }, 1.15, -2.15, -5);
        street.Add(new House { Walls = Hinoki, Roof = Hip(Teal), Stripes = (Indigo, Cream) }, 2.48, -1.75, -4);
        foreach (var (crown, blossoms, a, b) in ((char, bool, double, double)[])[('A', true, 2.15, -.8), ('A', false, .55, -.85), ('A', true, -.95, .1), ('C', false, -1.1, 2.75)])
        {
            street.Add(Tree.Draw(crown, blossoms, season), a, b, depth: -3, shadow: (22, 10));
        }
    }

    private static void AddTownBefore(StreetMap street, Season season)
    {
        Roof Gable(Ramp ramp) => new(ramp) { HasSnow = season == Season.Winter };
        street.Add(new House { Walls = Hinoki, Roof = Gable(Indigo), Stripes = (Shu, Cream) }, 6, 4, 11);
        street.Add(new House { Roof = Gable(Shu) with { IsHip = true }, Floors = 2 }, 6, 2.6, 9.6);
        street.AddCell(StreetThings.VendingMachine(), 5, 4);
        street.AddCell(StreetThings.Hedge(false), 5, 3);
        street.AddCell(StreetThings.Hedge(false), 5, 2);
        street.Add(new House { Roof = Gable(Teal) }, 3.68, 7.98, 12.7);
        street.AddCell(StreetThings.Hedge(true), 5, 8);
        street.Add(StreetThings.Lamp(), 5.05, 7.85, shadow: (10, 5));
        street.Add(StreetThings.PostBox(), 7.85, 6.25, shadow: (10, 5));
        foreach (var (crown, blossoms, a, b) in ((char, bool, double, double)[])[('C', true, 5.55, 1.7), ('C', true, 7.7, 4.9), ('A', true, 5.7, 8.9), ('B', false, 6.7, 8.9)])
        {
            street.Add(Tree.Draw(crown, blossoms, season), a, b, shadow: (22, 10));
        }
    }

    /// <summary>Rod and cloth with clock and money.</summary>
    private static void AddUpperBar(Picture picture)
    {
        picture.Put(Windows.Cloth(244, 26, 61), -2, -1);
        picture.Put(Pictures.Plain(240, 3, Cedar[0]), 0, 0).Put(Pictures.Plain(240, 2, Cedar[2]), 0, 0);
        picture.Put(Pictures.OfGrid(Props.OnScreens["clock"]), 86, 7).Put(Digits.Draw("128,450G", Amber), 170, 7);
    }

    /// <summary>A cedar shelf with four small boxes.</summary>
    private static void AddShelf(Picture picture)
    {
        foreach (var (y, height, step) in ((int, int, int)[])[(297, 23, 0), (298, 21, 2), (298, 1, 3), (318, 1, 1)])
        {
            picture.Put(Pictures.Plain(240, height, Cedar[step]), 0, y);
        }
        foreach (var (x, icon) in ((int, string)[])[(3, "guests"), (62, "bowls"), (121, "star"), (180, "clock")])
        {
            picture.Put(Windows.SmallBox(57, 17), x, 300).Put(Pictures.OfGrid(Props.OnScreens[icon]), x + 5, 304);
        }
    }

    private static void AddKeys(Picture picture)
    {
        picture.Put(Windows.WaveScales(240, 40), 0, 320).Put(Pictures.Plain(240, 1, Indigo[0]), 0, 320);
        picture.Put(Controls.Button(72, 28, Hinoki, foot: 3), 6, 326).Put(Controls.Button(72, 28, Hinoki, foot: 3), 162, 326);
    }
}
