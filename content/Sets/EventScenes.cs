using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The laboratory and the street of the investments, each a set of its own.</summary>
internal static class EventScenes
{
    private const int Bag = 1;

    /// <summary>Where the medal bags lie on the truck.</summary>
    private static readonly (int X, int Y)[] bags = [(-20, -26), (-8, -27), (-14, -35)];

    /// <summary>The game asks for them by the numbers 2 and 6.</summary>
    public static PictureSet[] All => [new(), new(), Laboratory, new(), new(), new(), Investment];

    private static PictureSet Laboratory => new() { { RESEVENT_SEB_BACK, () => Animation.Still(Backdrops.Laboratory(180, 80)) } };

    private static PictureSet Investment => new()
    {
        { RESINVEST_BACK, () => Animation.Still(Backdrops.Street(183, 43)) },
        { RESINVEST_BAG_POS, () => new(Enumerable.Range(0, 2).Select(bounce => bags.Select(bag => Cel.Part(Bag, bag.X, bag.Y + bounce, 16, 16)).ToArray())) },
        { RESINVEST_CAR, () => new(Enumerable.Range(0, 2).Select(Car)) },
        { RESINVEST_HISYO_SHAKE, () => Animation.Loop(5, Secretary(0), Secretary(1)) },
        { RESINVEST_HISYO_THROW, () => Animation.Frames(Enumerable.Range(0, 14).Select(frame => Secretary(frame is 0 or > 11 ? 0 : 2))) },
        { Bag, "bag", () => new Picture(32, 16).Put(Icons.Draw(ThingIcons.MoneyBag), 0, 0).Put(Icons.Draw(ThingIcons.MoneyBag).Turned(), 16, 0) },
    };

    /// <summary>A truck from the side: the back board, the front board with the wheels, the cabin.</summary>
    private static Cel[] Car(int bounce)
    {
        Canvas back = new(40, 14), front = new(40, 14), cabin = new(20, 26);
        back.Box(0, 0, 40, 14, Cedar[1]);
        back.Line();
        front.Box(0, 0, 40, 8, Hinoki[3]);
        front.Box(0, 3, 40, 1, Hinoki[2]);
        front.Box(0, 8, 40, 3, Sumi[1]);
        front.Fill(front.Disc(10, 10, 3.8), Sumi[1]);
        front.Fill(front.Disc(10, 10, 1.5), Steel[3]);
        front.Line();
        cabin.Body(cabin.Polygon((0, 1), (12, 1), (18, 10), (19, 12), (19, 22), (0, 22)), Shu[2]);
        cabin.Fill(cabin.Polygon((4, 4), (11, 4), (15, 10), (4, 10)), Indigo[4]);
        cabin.Fill(cabin.Disc(11, 22, 3.8), Sumi[1]);
        cabin.Fill(cabin.Disc(11, 22, 1.5), Steel[3]);
        cabin.Line();
        return [new Stamp(back.ToPicture(), 28, 22 - bounce), new Stamp(front.ToPicture(), 28, 14 - bounce), new Stamp(cabin.ToPicture(), -12, 26 - bounce)];
    }

    /// <summary>The operator on a box in the street, her arm down, half raised or over her head.</summary>
    private static Cel Secretary(int arm)
    {
        const int box = 10;
        var person = new Person { Head = "bob", Torso = "suit", Hair = Cedar, Cloth = Indigo, Trousers = Skin, Mood = Mood.Smiling }.Draw();
        var c = new Canvas(32, 42);
        c.Box(7, 41 - box, 18, box, Hinoki[3]);
        c.Box(7, 41 - box, 18, 2, Hinoki[4]);
        c.Box(7, 37, 18, 1, Hinoki[2]);
        if (arm > 0)
        {
            var hand = arm == 1 ? (X: 25, Y: 15) : (X: 20, Y: 4);
            c.Fill(c.Stroke(1.3, (19, 22), (24, 17), (hand.X, hand.Y + 1)), Indigo[2]);
            c.Fill(c.Disc(hand.X, hand.Y, 1.8), Skin[3]);
        }
        c.Line();
        return new Stamp(c.ToPicture().Put(person, 16, 41 - box), 16, 41);
    }
}
