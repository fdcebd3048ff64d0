namespace Noren.Content.Art;

/// <summary>The title of a wide window: a counter as a landscape, the town in its bowl. Everything is placed from the bowl's upper left corner.</summary>
public static class WideTitle
{
    public const int CloudBanks = 4, CloudWidth = 480, CloudHeight = 40;

    private const int BowlWidth = 372, BowlLeft = 258, BowlTop = 104;

    /// <summary>A bank of clouds in white, which goes on at its other end; the game gives it the colour of the season and the hour.</summary>
    public static Picture Clouds(int bank)
    {
        var canvas = new Canvas(CloudWidth, CloudHeight);
        var random = new Random(11 + bank);
        double radius = 9 + bank * .7;
        var mask = canvas.Rectangle(0, 16, CloudWidth, CloudHeight);
        for (double x = 0; x < CloudWidth;)
        {
            double r = radius + random.NextDouble() * 8, y = 15 + 5 * Math.Sin(x * Math.Tau * 6 / CloudWidth + bank) + random.NextDouble() * 5;
            foreach (int round in (ReadOnlySpan<int>)[-CloudWidth, 0, CloudWidth])
            {
                mask |= canvas.Disc(x + round, y, r);
            }
            x += r * (1.15 + random.NextDouble() * .35);
        }
        canvas.Fill(mask, Cream[4]);
        return canvas.ToPicture();
    }

    /// <summary>Roofs in the haze, in white.</summary>
    public static Picture FarTown()
    {
        const int height = 82;
        var canvas = new Canvas(CloudWidth, height);
        var random = new Random(5);
        for (int x = 0; x < CloudWidth;)
        {
            int width = 20 + random.Next(12), top = height - 54 - random.Next(20);
            canvas.Box(x + 3, top, width - 6, height, Cream[4]);
            canvas.Box(x, top + 10, width, height, Cream[4]);
            int kind = random.Next(5);
            if (kind > 0)
            {
                canvas.Fill(canvas.Polygon((x - 1, top + 1), (x + 6, top - 7), (x + width - 6, top - 7), (x + width + 1, top + 1)), Cream[4]);
            }
            if (kind == 1)
            {
                canvas.Box(x + width / 2, top - 14, 4, 14, Cream[4]);
            }
            x += width - 1;
        }
        return canvas.ToPicture();
    }

    /// <summary>By day a fried egg, by night a slice of naruto.</summary>
    public static Picture Sun(bool isNight)
    {
        var canvas = new Canvas(58, 58);
        if (isNight)
        {
            return new Picture(58, 58).Put(Logo.Mark(50), 4, 4);
        }
        var white = canvas.Disc(29, 29, 27);
        canvas.Fill(white, Cream[4]);
        canvas.Fill(white.Crescent(-3, -3), Cream[3]);
        canvas.Fill(canvas.Disc(29, 29, 14), Amber[2]);
        canvas.Fill(canvas.Disc(28, 28, 12.4), Amber[3]);
        canvas.Fill(canvas.Ellipse(24, 23, 4, 3), Amber[4]);
        return canvas.ToPicture();
    }

    /// <summary>The bowl with what floats in it, and its shadow on the counter, in a region's colour.</summary>
    public static Stamp Bowl(int region)
    {
        var picture = new Picture(BowlWidth + 20, 256);
        var shadow = new Canvas(picture.Width, picture.Height);
        shadow.Fill(shadow.Ellipse(210, 222, 160, 27), Hinoki[2]);
        shadow.Fill(shadow.Ellipse(200, 226, 104, 16), Hinoki[1]);
        picture.Put(shadow.ToPicture(), 0, 0);
        var sheet = Toppings.Draw(Toppings.Seaweed, 2.9);
        (int X, int Y)[] sheets = [(498, 74), (534, 86)];
        const int above = 34;
        var all = new Picture(picture.Width, picture.Height + above).Put(picture, 0, above);
        Put(sheet);
        all.Put(BigBowl.Draw(RegionTown.BowlOf(region), Amber, BowlWidth, hasNoodles: false), 0, above);
        Put(sheet.Cut(0, 0, sheet.Width, sheet.Height - 5));
        Float(Toppings.Draw(Toppings.Pork, 2.7), 352, 176);
        Float(Toppings.Draw(Toppings.Pork, 2.7), 526, 170);
        Float(NoodleHeap.Raft(214, 96), 444, 212);
        Float(Toppings.Draw(Toppings.Egg, 2.5), 570, 216);
        Float(Toppings.Draw(Toppings.Naruto, 2.5), 334, 232);
        Float(Toppings.Draw(Toppings.SpringOnion, 1, true), 352, 262);
        Float(Toppings.Draw(Toppings.SpringOnion, 1.1, true), 540, 252);
        Float(Toppings.Draw(Toppings.Corn, 1.1, true), 398, 270);
        Float(Toppings.Draw(Toppings.Corn, .9, true), 594, 190);
        return new Stamp(all, 0, above);

        void Put(Picture seaweed)
        {
            foreach (var (x, y) in sheets)
            {
                all.Put(seaweed, x - BowlLeft, y - BowlTop + above);
            }
        }

        void Float(Picture food, double x, double y) => all.Put(food, (int)(x - BowlLeft - food.Width / 2.0), (int)(y - BowlTop + above - food.Height / 2.0));
    }

    /// <summary>What the town is built of, from the back to the front: the game lets one after the other pop up, and leaves out what is still to come.</summary>
    public static IEnumerable<Stamp> Buildings(Season season, int turn)
    {
        bool isWinter = season == Season.Winter;
        yield return At(Built(t => Attractions.FerrisWheel(t, turn), 2), 436, 118);
        var hut = new House { Walls = Hinoki, Roof = new Roof(Indigo) { IsHip = true, HasSnow = isWinter }, Size = 26, WallHeight = 24, IsLit = isWinter };
        yield return At(Together(hut.Shadow(), hut.Draw()), 346, 148);
        var house = new House { Roof = new Roof(Teal) { IsHip = true, HasSnow = isWinter }, Size = 26, WallHeight = 24, IsLit = isWinter };
        yield return At(Together(house.Shadow(), house.Draw()), 524, 140);
        yield return At(Tree.Draw('A', false, season), 556, 176);
        yield return At(Built(Art.Buildings.ShrineGate, 1, true), 306, 187);
        yield return At(Together(House.ShadowOf(62, 42, 34), OwnShop.Draw(62, 42, 34, isWinter)), 444, 162);
        yield return At(Tree.Draw('A', true, season), 396, 194);
        yield return At(Tree.Draw('B', true, season), 508, 206);
        yield return At(Spoon(), 476, 270);
    }

    /// <summary>What stands in the soup: a gate in the first region, and in the others what everybody thinks of first.</summary>
    public static Stamp Landmark(int region) =>
        At(region == 0 ? Built(Art.Buildings.ShrineGate, 1, true) : RegionTown.Landmark(region, region == 1 ? Season.Winter : Season.Summer), 306, 187);

    /// <summary>Guests at the counter and at a table, the cook, an old man on the naruto, a sleeper in the egg; every other one stands higher in turn.</summary>
    public static Stamp Townspeople(int step)
    {
        var picture = new Picture(BowlWidth, 180);
        int count = 0;
        Put(StreetThings.Board(), 474, 222);
        Person[] guests =
        [
            new() { Head = "short", Torso = "suit", Cloth = Sumi, Back = true, Sits = true },
            new() { Head = "bun", Torso = "kimono", Cloth = Sakura, Second = Amber, Hair = Steel, Back = true, Sits = true },
            new() { Head = "perm", Torso = "dots", Cloth = Teal, Hair = Cedar, Back = true, Sits = true },
        ];
        for (int i = 0; i < guests.Length; i++)
        {
            int x = 414 + 15 * i, y = 193 + (int)(7.5 * i);
            Put(GuestRoom.Stool(Shu), x, y);
            Put(guests[i].Draw(), x, y - 3);
        }
        Put(StreetThings.Lamp(), 386, 212);
        Add(401, 228, new() { Head = "spiky", Torso = "stripe", Cloth = Leaf, Mood = Mood.Smiling }, true);
        Add(432, 229, new() { Head = "tail", Torso = "plain", Cloth = Sakura, Hair = Amber, Mood = Mood.Smiling });
        Put(GuestRoom.Table(), 416, 217);
        Put(GuestRoom.ServedBowl(Shu), 409, 222);
        Put(GuestRoom.ServedBowl(Indigo), 423, 224);
        Add(452, 244, new() { Head = "band", Torso = "happi", Cloth = Indigo, Second = Shu, Mood = Mood.Smiling, Carries = true });
        Add(492, 240, new() { Head = "bob", Torso = "sailor", Cloth = Indigo, Trousers = Skin, Mood = Mood.Smiling });
        Add(508, 234, new() { Head = "cap", Torso = "overall", Cloth = Amber, Second = Shu, Mood = Mood.Surprised });
        Put(StreetThings.Bicycle(), 530, 222);
        Add(570, 220, new() { Head = "tail", Torso = "dots", Cloth = Teal, Hair = Cedar, Mood = Mood.Asleep });
        Add(336, 230, new() { Head = "elder", Cloth = Cedar, Hair = Steel });
        return new Stamp(picture, 0, 0);

        void Put(Stamp thing, int x, int y) => picture.Put(thing, x - BowlLeft, y - BowlTop);

        void Add(int x, int y, Person person, bool isMirrored = false)
        {
            picture.Put(Ground.RoundShadow(15, 7), x - BowlLeft - 7, y - BowlTop - 4);
            Put(isMirrored ? person.Draw().Mirrored() : person.Draw(), x, y - (step + count++) * step % 2);
        }
    }

    /// <summary>Those who climb the chopsticks and wait in front of the bowl, in two steps each.</summary>
    public static IEnumerable<Cel> Visitors()
    {
        Person[] people =
        [
            new() { Head = "kerchief", Torso = "apron", Cloth = Shu, Second = Sakura, Hat = Amber, Hair = Cedar }, new() { Head = "short", Torso = "pack", Cloth = Leaf, Second = Amber, Hair = Cedar },
            new() { Head = "bun", Torso = "kimono", Cloth = Teal, Second = Amber }, new() { Head = "cap", Torso = "stripe", Cloth = Indigo, Hat = Leaf, Mood = Mood.Surprised },
            new() { Head = "perm", Torso = "dots", Cloth = Shu, Hair = Cedar, Mood = Mood.Smiling }, new() { Head = "spiky", Torso = "overall", Cloth = Amber, Second = Indigo, Mood = Mood.Surprised },
            new() { Head = "elder", Torso = "collar", Cloth = Leaf, Hair = Steel }, new() { Head = "bob", Torso = "plain", Cloth = Sakura, Hair = Sumi, Mood = Mood.Smiling },
        ];
        foreach (var person in people)
        {
            yield return (person with { Step = 1 }).Draw().Mirrored();
            yield return (person with { Step = 3 }).Draw().Mirrored();
        }
    }

    /// <summary>A way up for guests.</summary>
    public static Stamp Chopsticks()
    {
        const int width = 228, height = 120, left = 106, top = 236;
        var c = new Canvas(width, height);
        c.Fill(c.Polygon((8, 109), (18, 115), (224, 82), (224, 72)), Hinoki[2]);
        var shade = c.ToPicture();
        c = new Canvas(width, height);
        foreach (var (dx, dy) in (ReadOnlySpan<(int, int)>)[(0, 0), (9, 5)])
        {
            (double X, double Y) from = (112 - left + dx, 339 - top + dy), to = (316 - left + dx, 241 - top + dy);
            Piece(.5, 1, 2.5, Cedar);
            Piece(0, .5, 3, Indigo);
            Piece(.03, .05, 3, Amber);
            Piece(.46, .5, 3, Amber);

            (double, double) At(double part) => (from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part);

            void Piece(double begin, double end, double r, Ramp ramp)
            {
                var stick = c.Stroke(r, At(begin), At(end));
                c.Fill(stick, ramp[2]);
                c.Fill(stick.Crescent(0, -2), ramp[1]);
                c.Fill(stick.Crescent(0, 1), ramp[3]);
            }
        }
        c.Line();
        return new Stamp(new Picture(width, height).Put(shade, 0, 0).Put(c.ToPicture(), 0, 0), BowlLeft - left, BowlTop - top);
    }

    /// <summary>A paper lantern with a basket that drifts over the town.</summary>
    public static Picture Balloon()
    {
        var c = new Canvas(44, 66);
        var paper = c.Ellipse(22, 21, 18, 16);
        c.Fill(paper, Shu[2]);
        c.Fill(paper.Crescent(-5, -2), Shu[1]);
        c.Fill(paper & c.Ellipse(14, 16, 6, 9), Shu[3]);
        foreach (int row in (ReadOnlySpan<int>)[11, 17, 23, 29])
        {
            c.Fill(paper & c.Where((_, y) => y > row && y < row + 1), Shu[1]);
        }
        c.Box(14, 3, 16, 4, Sumi[1]);
        c.Box(14, 35, 16, 3, Sumi[1]);
        c.Box(15, 38, 1, 10, Sumi[1]);
        c.Box(28, 38, 1, 10, Sumi[1]);
        c.Box(13, 48, 18, 9, Cedar[2]);
        c.Box(13, 48, 18, 2, Cedar[3]);
        foreach (int stake in (ReadOnlySpan<int>)[16, 20, 24, 28])
        {
            c.Box(stake, 51, 1, 6, Cedar[1]);
        }
        c.Line();
        var rider = new Canvas(20, 18);
        new Person { Head = "cap", Hat = Amber, Hair = Cedar, Mood = Mood.Smiling }.DrawHead(rider, 1, 1);
        var balloon = c.ToPicture();
        return new Picture(44, 66).Put(balloon, 0, 0).Put(rider.ToPicture().Cut(0, 0, 20, 14), 13, 36).Put(balloon.Cut(0, 48, 44, 10), 0, 48);
    }

    /// <summary>The three flaps of the curtain with the game's name, 236 wide, drawn anew from their strokes.</summary>
    public static Picture Curtain()
    {
        const double scale = 1.12;
        const int flap = 76, width = 3 * flap, height = 94, all = width + 8;
        var c = new Canvas(all, height + 10);
        c.Box(4, 4, width, height, Indigo[2]);
        c.Box(4, 4, width, 4, Indigo[1]);
        c.Box(4, height - 7, width, 2, Indigo[4]);
        c.Box(4, height + 2, width, 2, Indigo[1]);
        for (int i = 0; i < 3; i++)
        {
            c.Box(4 + i * flap + 7, 8, 1, height - 15, Indigo[1]);
            c.Box(4 + i * flap + flap - 9, 8, 1, height - 15, Indigo[1]);
        }
        for (int i = 1; i < 3; i++)
        {
            int slit = 4 + i * flap;
            c.Box(slit - 1, 14, 2, height - 10, Indigo[0]);
            c.Box(slit - 1, height - 16, 2, 20, Ink.None);
            c.Box(slit - 2, height + 1, 4, 3, Ink.None);
        }
        var letters = new ScaledCanvas(all, height + 10, 4, 0, scale);
        Logo.DrawLetters(letters, 34, 41, flap / scale);
        c.Put(letters, 0, 0);
        Logo.DrawRod(c, all);
        return c.ToPicture();
    }

    private static Stamp At(Stamp thing, int x, int y) => new(thing.Picture, thing.X - (x - BowlLeft), thing.Y - (y - BowlTop));

    private static Stamp Built(Action<Turntable> thing, int cells, bool isTurned = false)
    {
        var table = new Turntable(isTurned, cells);
        thing(table);
        return table.Solids.ToStamp();
    }

    /// <summary>A thing over its shadow.</summary>
    private static Stamp Together(Stamp shadow, Stamp thing)
    {
        int left = Math.Max(shadow.X, thing.X), top = Math.Max(shadow.Y, thing.Y);
        int right = Math.Max(shadow.Picture.Width - shadow.X, thing.Picture.Width - thing.X), bottom = Math.Max(shadow.Picture.Height - shadow.Y, thing.Picture.Height - thing.Y);
        return new Stamp(new Picture(left + right, top + bottom).Put(shadow, left, top).Put(thing, left, top), left, top);
    }

    /// <summary>A china spoon as a boat, with an angler who hopes for a slice of naruto.</summary>
    private static Stamp Spoon()
    {
        var c = new Canvas(90, 66);
        var hull = c.Ellipse(28, 48, 22, 9) | c.Stroke(3.4, (46, 46), (70, 35));
        c.Fill(c.Ellipse(28, 52, 23, 9), Amber[1]);
        c.Fill(hull.Moved(0, 2), Cream[2]);
        c.Fill(hull, Cream[4]);
        c.Fill(c.Ellipse(28, 48.5, 18, 6), Cream[3]);
        c.Fill(c.Ellipse(28, 48.5, 18, 6).Crescent(2, 2), Cream[2]);
        c.Fill(c.Stroke(.8, (48, 45), (68, 36)), Indigo[3]);
        c.Line(0);
        var picture = c.ToPicture().Put(new Person { Head = "kerchief", Torso = "plain", Cloth = Indigo, Hat = Hinoki, Hair = Sumi }.Draw().Mirrored(), 18, 52);
        var rod = new Canvas(60, 50);
        rod.Fill(rod.Stroke(.7, (8, 26), (38, 8)), Cedar[0]);
        rod.Fill(rod.Where((x, y) => x is > 38 and < 39 && y is > 8 and < 36), Cream[4]);
        rod.Fill(rod.Ellipse(38.5, 37, 6, 2.4) - rod.Ellipse(38.5, 37, 4.6, 1.4), Amber[4]);
        rod.Fill(rod.Disc(38.5, 36, 1.6), Shu[2]);
        return new Stamp(picture.Put(rod.ToPicture(), 17, 16), 28, 50);
    }
}
