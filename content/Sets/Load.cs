using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The loading screen: guests come to a counter while the game gets ready.</summary>
internal static class Load
{
    private const int Width = 24, Height = 30, Frames = 6, WallHeight = 84;

    private static readonly Person[] guests =
    [
        new() { Torso = "suit", Cloth = Indigo, Second = Shu }, new() { Head = "bob", Torso = "sailor", Cloth = Indigo }, new() { Head = "elder", Torso = "collar", Cloth = Cedar, Hair = Steel },
        new() { Head = "tail", Torso = "dots", Cloth = Teal, Hair = Cedar }, new() { Head = "spiky", Torso = "stripe", Cloth = Leaf },
    ];

    public static PictureSet Set
    {
        get
        {
            var set = new PictureSet
            {
                { RESLOAD_BACK, () => Animation.Frames(TopStrip(), Panels.Waves(Cream[3], Cream[4]), new Stamp(BottomStrip(), 0, 16)) },
                { RESLOAD_COMPANY, () => Animation.Frames(Enumerable.Range(0, 12).Select(turn => (Cel)new Stamp(Logo.Mark(46, turn), 23, 0))) },
                { RESLOAD_DRINK, () => Animation.Frames(((int[])[0, 3, 4, 4, 4, 5, 5, 5, 0, 0]).Select(Guest)) },
                { RESLOAD_EAT, () => Animation.Frames(((int[])[0, 1, 2, 1]).Select(Guest)) },
                { RESLOAD_GAUGE, () => Gauge() },
                { RESLOAD_SEAT, () => Animation.Still([new Stamp(Stand(), 106, 15 + WallHeight), .. Enumerable.Range(0, 5).Select(seat => Cel.Mark(-100, seat * 38 - 88, -45))]) },
            };
            for (int i = 0; i < guests.Length; i++)
            {
                var guest = guests[i];
                set.Add(i, $"guest_{i}", () => Sheet(guest));
            }
            return set;
        }
    }

    public static Picture? Sample(int animation, int texture) => texture == 0 ? Sheet(guests[0]) : null;

    private static Cel Guest(int frame) => Cel.Part(0, 0, 0, Width, Height, frame * Width);

    /// <summary>Waiting, noodles low, noodles high, bowl lifted, drinking, happy.</summary>
    private static Picture Sheet(Person guest)
    {
        var sheet = new Picture(Frames * Width, Height);
        Mood[] moods = [Mood.Normal, Mood.Surprised, Mood.Smiling, Mood.Normal, Mood.Asleep, Mood.Smiling];
        for (int frame = 0; frame < Frames; frame++)
        {
            var person = (guest with { Mood = moods[frame] }).Draw().Picture.Cut(0, 0, 20, 25);
            int lift = frame is 3 or 4 ? 4 * (frame - 2) : 0;
            sheet.Put(person, frame * Width + 2, 1).Put(GuestRoom.ServedBowl(Shu).Picture, frame * Width + 3, 20 - lift);
            if (frame is 1 or 2)
            {
                sheet.Put(Pictures.OfGrid(frame == 1 ? ["h.h", "h.h", "h.h"] : ["h.h", "h.h", "h.h", "h.h", "h.h", "h.h"]), frame * Width + 7, frame == 1 ? 19 : 16);
            }
        }
        return sheet;
    }

    /// <summary>The stand: awning, lanterns, and the menu on the wall behind the guests.</summary>
    private static Picture Stand()
    {
        var wall = new Canvas(196, WallHeight - 8);
        wall.Box(0, 0, 196, wall.Height, Hinoki[3]);
        for (int x = 13; x < 196; x += 14)
        {
            wall.Box(x, 0, 1, wall.Height, Hinoki[2]);
        }
        wall.Box(0, 12, 196, 2, Cedar[1]);
        wall.Box(0, 12, 196, 1, Cedar[3]);
        for (int strip = 0; strip < 16; strip++)
        {
            int x = 26 + strip * 9 + strip / 4 * 4, length = 17 + strip * 5 % 3;
            wall.Box(x, 14, 6, length, strip % 7 == 3 ? Shu[2] : Cream[4]);
            wall.Box(x + 5, 14, 1, length, strip % 7 == 3 ? Shu[1] : Cream[2]);
            for (int y = 17; y < 12 + length - 1; y += 4)
            {
                wall.Box(x + 1 + (y + strip) % 2, y, 3, 1, strip % 7 == 3 ? Cream[4] : Sumi[2]);
                wall.Box(x + 2, y + 1, 1, 1, strip % 7 == 3 ? Cream[4] : Sumi[2]);
            }
        }
        wall.Line();
        return new Picture(212, WallHeight + 24).Put(wall.ToPicture(), 8, 8).Put(Counter(), 6, WallHeight).Put(Stall.Awning(212, 18, Indigo), 0, 0)
            .Put(GuestRoom.Lantern(), 17, 17).Put(GuestRoom.Lantern(), 195, 17);
    }

    /// <summary>A counter seen from the front.</summary>
    private static Picture Counter()
    {
        var c = new Canvas(200, 24);
        c.Box(0, 0, 200, 24, Cedar[0]);
        c.Box(1, 1, 198, 6, Hinoki[3]);
        c.Box(1, 1, 198, 1, Hinoki[4]);
        c.Box(1, 7, 198, 1, Hinoki[1]);
        c.Box(4, 9, 192, 13, Indigo[2]);
        c.Box(4, 9, 192, 2, Indigo[1]);
        for (int x = 23; x < 196; x += 20)
        {
            c.Box(x, 9, 1, 13, Indigo[1]);
        }
        c.Box(1, 21, 198, 2, Cedar[1]);
        return c.ToPicture();
    }

    private static Animation Gauge()
    {
        var meter = Controls.Meter(102, 8, Amber);
        return Animation.Still(meter.At(0, 0).Moved(-51, 0), meter.At(0, 1).Moved(-51, 0));
    }

    private static Picture TopStrip() => new Picture(60, 26).Put(Windows.Cloth(60, 26, 60), 0, 0).Put(Pictures.Plain(60, 3, Cedar[0]), 0, 0).Put(Pictures.Plain(60, 2, Cedar[2]), 0, 0);

    private static Picture BottomStrip() => Pictures.Plain(60, 16, Hinoki[3]).Put(Pictures.Plain(60, 1, Hinoki[1]), 0, 0).Put(Pictures.Plain(60, 1, Hinoki[4]), 0, 1).Put(Pictures.Plain(60, 1, Hinoki[2]), 0, 9);
}
