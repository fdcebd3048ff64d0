using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The board game: what stands on its landscapes, the squares of the road, trucks and dice.</summary>
internal static class Board
{
    private const int Ways = 4, Levels = 3, Sites = 4, SmallDie = 20;

    private static readonly Ramp[] owners = [Shu, Indigo, Leaf, Amber];

    /// <summary>In the order of their table.</summary>
    private static readonly Func<Stamp>[] scenery =
    [
        () => Miniatures.RoundTree(Leaf, 6), () => Miniatures.Fir(17), () => Miniatures.Fir(14), () => Miniatures.Boat(Shu), () => Miniatures.Cottage(Hinoki, Cedar, 0),
        () => Miniatures.Fir(18, true), () => Miniatures.RoundTree(Sakura, 5.8), () => Miniatures.RoundTree(Leaf, 5.2), () => Miniatures.Fir(20), Miniatures.Pine,
        () => Miniatures.Cottage(Cream, Indigo, 0), () => Miniatures.Cottage(Cream, Steel, 2, isTurned: true), () => Miniatures.Cottage(Hinoki, Teal, 1, isHip: true),
        () => Miniatures.Cottage(Hinoki, Cedar, 1), () => Miniatures.Cottage(Cream, Indigo, 3, isTurned: true), () => Miniatures.Cottage(Cream, Steel, 1, hasSnow: true),
        Miniatures.Pagoda, Miniatures.Lighthouse, Miniatures.Torii, Miniatures.Raft, Miniatures.Whale, () => Miniatures.Boat(Indigo),
        () => Miniatures.Streamers(Shu, Amber, Sakura), Miniatures.Signpost,
    ];

    /// <summary>The rows of the same table that look different in each region: round tree, cherry, small tree, and five houses.</summary>
    private static readonly int[] native = [0, 6, 7, 10, 11, 12, 13, 14];

    /// <summary>What stands there in the regions after the first.</summary>
    private static readonly Func<Stamp>[][] natives =
    [
        Native(Palette.Grass, Steel, NorthernGrass, (Shu, Steel), (Cream, Teal), .9),
        [() => Miniatures.RoundTree(SouthernGrass, 5.6), () => Miniatures.RoundTree(Sakura, 5.8), () => Miniatures.RoundTree(Leaf, 5), () => Miniatures.Tower(Cream, 3), () => Miniatures.Tower(Steel, 5),
            () => Miniatures.Tower(Hinoki, 2), () => Miniatures.Cottage(Cream, Steel, 1), () => Miniatures.Tower(Steel, 4)],
        Native(Amber, Shu, Leaf, (Cedar, Hinoki), (Cream, Sumi), 1.1),
        Native(MossGrass, Sakura, Shu, (Hinoki, Sumi), (Cream, Sumi), .7),
        Native(Leaf, Amber, MossGrass, (Cream, Shu), (Hinoki, Cedar), .7),
        Native(SouthernGrass, Amber, Leaf, (Amber, Indigo), (Cream, Steel), .6),
        [Miniatures.Palm, () => Miniatures.RoundTree(Shu, 5), Miniatures.Palm, .. Native(Leaf, Leaf, Leaf, (Cream, Shu), (Hinoki, Amber), .6)[3..]],
    ];

    /// <summary>In the order of their table: the tag, and what stands on it.</summary>
    private static readonly (Func<Animation> Tag, Func<Animation> Sign)[] squares =
    [
        (() => RoadSquares.Tag(Hinoki), () => Standing(Icons.Draw(PlaceIcons.House, 15))),
        (() => RoadSquares.Tag(Amber), () => Standing(Icons.Draw(ThingIcons.Star, 16))),
        (() => RoadSquares.Tag(Sakura), () => Standing(RoadSquares.Card(ThingIcons.Star, Sakura))),
        (() => RoadSquares.Tag(Steel), () => Standing(Icons.Draw(ThingIcons.FuelCan, 15))),
        (() => RoadSquares.Tag(Teal), () => Standing(Icons.Draw(ThingIcons.Bag, 15))),
        (() => RoadSquares.Tag(Leaf), () => Standing(Icons.Draw(ThingIcons.Bowl, 16))),
        (() => RoadSquares.Tag(Amber), () => Standing(Icons.Draw(ThingIcons.MoneyBag, 15))),
        (() => RoadSquares.Tag(Teal), () => Standing(Icons.Draw(ThingIcons.Flask, 15))),
        (() => RoadSquares.Tag(Indigo), () => Whirling(BoardSquares.Whirlpool, 7)),
        (() => RoadSquares.Tag(Steel), () => Whirling(BoardSquares.Tornado, 0)),
        (() => RoadSquares.Tag(Shu), () => Whirling(BoardSquares.Magma, 5)),
        (() => RoadSquares.Tag(Cedar, RoadSquares.Rough(Cedar[3], Stone[2])), Nothing),
        (() => RoadSquares.Tag(Indigo, RoadSquares.Rough(Indigo[4], Cream[4])), Nothing),
        (() => RoadSquares.Tag(Hinoki, RoadSquares.Rough(Hinoki[4], Amber[2])), Nothing),
        (() => RoadSquares.Tag(Steel, RoadSquares.Rough(Cream[4], Steel[3])), Nothing),
    ];

    public static PictureSet Scenery
    {
        get
        {
            var set = new PictureSet();
            for (int i = 0; i < scenery.Length; i++)
            {
                var thing = scenery[i];
                set.Add(i, () => Animation.Still(thing()));
            }
            foreach (var (number, thing) in RegionArt.ByRow("SugorokuBack", region => region.Scenery))
            {
                set.Add(number, () => Animation.Still(thing()));
            }
            for (int region = 1; region <= natives.Length; region++)
            {
                for (int i = 0; i < native.Length; i++)
                {
                    var thing = natives[region - 1][i];
                    set.Add(RESSUGOROKU_BACK_OF_REGION * region + native[i], () => Animation.Still(thing()));
                }
            }
            return set;
        }
    }

    private static Func<Stamp>[] Native(Ramp tree, Ramp blossom, Ramp other, (Ramp Walls, Ramp Roof) house, (Ramp Walls, Ramp Roof) second, double slope) =>
    [
        () => Miniatures.RoundTree(tree, 6), () => Miniatures.RoundTree(blossom, 5.8), () => Miniatures.RoundTree(other, 5.2),
        () => Miniatures.Cottage(house.Walls, house.Roof, 0, slope: slope), () => Miniatures.Cottage(second.Walls, second.Roof, 2, isTurned: true, slope: slope), () => Miniatures.Cottage(house.Walls, house.Roof, 1, isHip: true),
        () => Miniatures.Cottage(second.Walls, second.Roof, 1, slope: slope), () => Miniatures.Cottage(house.Walls, house.Roof, 3, isTurned: true, slope: slope),
    ];

    public static PictureSet Parts
    {
        get
        {
            var set = new PictureSet
            {
                { RESSUGOROKU_PARTS_PIER, () => Animation.Still(RoadSquares.Pier()) },
                { RESSUGOROKU_PARTS_TRUCK_ICON, () => Animation.Frames(owners.Select(owner => (Cel)Icons.Draw(c => FoodTruck.Icon(c, owner), 18))) },
                { RESSUGOROKU_PARTS_DIE_ROLL, () => Animation.Loop(2, ((int[])[1, 5, 3, 6, 2, 4]).Select(eyes => (Cel)Rolling(eyes))) },
                { RESSUGOROKU_PARTS_DIE, () => Animation.Frames(Enumerable.Range(1, 6).Select(eyes => (Cel)Lying(eyes))) },
                { RESSUGOROKU_PARTS_DIE_MINI, () => Animation.Frames(Enumerable.Range(1, 6).Select(eyes => (Cel)BoardSquares.Die(eyes, SmallDie))) },
                { RESSUGOROKU_PARTS_BRANCH_STORE, () => Animation.Frames(owners.SelectMany(owner => Enumerable.Range(0, Levels).Select(level => (Cel)Miniatures.Branch(owner, level)))) },
                { RESSUGOROKU_PARTS_SITE, () => Animation.Frames(Enumerable.Range(0, Sites).Select(step => (Cel)Miniatures.Site(step))) },
                { RESSUGOROKU_PARTS_SEA, () => Animation.Still(RoadSquares.Sea()) },
                { RESSUGOROKU_PARTS_GUEST, Guests },
                { RESSUGOROKU_PARTS_TRAIN, () => Animation.Frames(Miniatures.Carriage(true, false), Miniatures.Carriage(true, true), Miniatures.Carriage(false, false), Miniatures.Carriage(false, true), Miniatures.Shed()) },
                { RESSUGOROKU_PARTS_RAILING, () => Animation.Frames(RoadSquares.Railings()) },
                { RESSUGOROKU_PARTS_ARROW, () => Animation.Still(Arrow()) },
                { RESSUGOROKU_PARTS_COMPASS, () => Animation.Still(Compass()) },
                { RESSUGOROKU_PARTS_STAR, () => Animation.Frames(Enumerable.Range(0, 3).Select(i => (Cel)Middle(Icons.Draw(ThingIcons.Star, 10 + 3 * i)))) },
                { RESSUGOROKU_PARTS_BOWL, () => Animation.Still(Middle(Icons.Draw(ThingIcons.Bowl, 13))) },
                { RESSUGOROKU_PARTS_DIGITS, () => Animation.Frames("0123456789+".Select(digit => (Cel)BrushDigits.Draw(digit, Amber))) },
            };
            for (int way = 0; way < Ways; way++)
            {
                int to = way;
                set.Add(RESSUGOROKU_PARTS_TRUCK_UP + way, () => Trucks(to, false));
                set.Add(RESSUGOROKU_PARTS_LIT_TRUCK_UP + way, () => Trucks(to, true));
            }
            for (int i = 0; i < squares.Length; i++)
            {
                set.Add(RESSUGOROKU_PARTS_SQUARE + i, squares[i].Tag);
                set.Add(RESSUGOROKU_PARTS_SIGN + i, squares[i].Sign);
            }
            return set;
        }
    }

    private static Animation Trucks(int way, bool isLit) => Animation.Frames(owners.SelectMany(owner => Enumerable.Range(0, 2).Select(bounce =>
    {
        var truck = FoodTruck.Draw(owner, way, bounce);
        return (Cel)(isLit ? FoodTruck.Lit(truck) : truck);
    })));

    private static Animation Nothing() => Animation.Still(Cel.Empty);

    /// <summary>Something small, with its shadow, held by its foot.</summary>
    private static Animation Standing(Picture thing) => Animation.Still(Shadowed(new Stamp(thing, thing.Width / 2, thing.Height), 14, 6));

    private static Animation Whirling(Func<int, Picture> draw, int below) => Animation.Loop(4, Enumerable.Range(0, 4).Select(step =>
    {
        var picture = draw(step);
        return (Cel)new Stamp(picture, picture.Width / 2, picture.Height - below);
    }));

    private static Stamp Shadowed(Stamp thing, int width, int height) =>
        new Stamp(Ground.RoundShadow(width, height), width / 2, height / 2 + 1).With(thing, 0, 0);

    private static Stamp Middle(Picture picture) => new(picture, picture.Width / 2, picture.Height / 2);

    private static Stamp Lying(int eyes) => new Stamp(Ground.RoundShadow(50, 20), 23, -11).With(new Stamp(Die.Draw(eyes), 23, 20), 0, 0);

    /// <summary>In the air, turned a little.</summary>
    private static Stamp Rolling(int eyes) => Middle(eyes % 2 == 0 ? Die.Draw(eyes) : Die.Draw(eyes).Mirrored());

    private static Animation Guests()
    {
        (Ramp Cloth, Ramp Hair)[] people = [(Teal, Sumi), (Amber, Cedar), (Sakura, Sumi), (Indigo, Steel)];
        return Animation.Frames(people.SelectMany(one => ((bool[])[false, true]).Select(cheers => (Cel)Miniatures.Guest(one.Cloth, one.Hair, cheers))));
    }

    /// <summary>A slice of naruto that swims on the cloth, and a red needle that points to the N.</summary>
    private static Stamp Compass()
    {
        var slice = Toppings.Draw(Toppings.Naruto, 2.4);
        var c = new Canvas(slice.Width, 22);
        double middle = slice.Width / 2.0;
        c.Body(c.Polygon((middle, 9), (middle + 4.1, 20), (middle, 17.6), (middle - 4.1, 20)), Shu[2]);
        c.Line();
        int left = (int)middle;
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-3, 0), (-2, 1), (-1, 2), (0, 3), (1, 4), (2, 5)])
        {
            c.Box(left + x, y, 1, 2, Cream[4]);
        }
        c.Box(left - 3, 0, 1, 7, Cream[4]);
        c.Box(left + 2, 0, 1, 7, Cream[4]);
        var page = new Picture(slice.Width + 4, slice.Height + 27).Put(Ground.RoundShadow(slice.Width, slice.Height), 3, 27).Put(slice, 0, 22).Put(c.ToPicture(), 0, 0);
        return new Stamp(page, (int)middle, 22 + slice.Height / 2);
    }

    private static Stamp Arrow()
    {
        var c = new Canvas(15, 12);
        c.Body(c.Polygon((1, 1), (14, 1), (7.5, 11)), Amber[3]);
        c.Line();
        return new Stamp(c.ToPicture(), 7, 12);
    }
}
