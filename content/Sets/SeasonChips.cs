using System.Collections.Concurrent;
using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The street in its four seasons: town walls, grounds, what stands on pavements, neighbours' houses, entrances.</summary>
internal static class SeasonChips
{
    private const int FirstGround = 10, OpenLand = 7, FlowerBed = 8, FirstThing = 30, Trees = 4, Hill = 43, Shore = 44, Foot = 45, FirstLandmark = 50, FirstHouse = 60, FirstEntrance = 90, FirstOfRegions = 200, RegionRoom = 10;

    /// <summary>A layer followed by one of these marks is painted into the ground, or keeps its colours at night.</summary>
    private const int OnGround = -99, Glowing = -101;

    /// <summary>What tables call the numbers from each start on.</summary>
    private static readonly (int First, string[] Names)[] names =
    [
        (FirstGround, ["lawn", "pavement", "road", "road across", "crossing", "crossing across", "crossroads", "sand", "flowers", "manhole"]),
        (FirstThing, ["cherry", "oak", "birch", "plum", "lamp", "post box", "bicycle", "board", "cat", "planter", "hedge", "hedge across", "vending machine", "hill", "shore", "landmark"]),
        (FirstHouse, ["blue house", "red house", "teal house", "red gable", "teal grocery", "blue grocery", "red tall house", "teal gable", "blue tall house", "office"]),
        (FirstEntrance, ["gate"]),
    ];

    /// <summary>What has lamps, signs or a fire of its own, which burn in the evening.</summary>
    private static readonly HashSet<string> shining = ["lantern pole", "traffic light", "glass tower", "neon shop", "bath palace", "straw fire", "river stall"];

    private static readonly ConcurrentDictionary<(Season, int, object), Animation> drawn = [];

    /// <summary>What looks the same in every prefecture.</summary>
    public static PictureSet Everywhere(Season season)
    {
        var set = new PictureSet();
        foreach (var (first, things) in names)
        {
            for (int i = 0; i < things.Length; i++)
            {
                set.Name(first + i, things[i]);
            }
        }
        set.Add(RESSEASON_SEB_TOWN_POSTCARD, () => Animation.Still(Postcards.Town(season)));
        AddWalls(set, season);
        AddThings(set, season);
        AddEntrances(set, season);
        foreach (var (number, (name, build)) in RegionArt.Numbered(FirstOfRegions, RegionRoom, region => region.Streets).Concat(Landmarks.All.Select((landmark, i) => (FirstLandmark + i, landmark))))
        {
            set.Name(number, name);
            set.Add(number, () => Standing(build, season, shining.Contains(name)));
        }
        return set;
    }

    /// <summary>The ground, trees and houses of a prefecture.</summary>
    public static PictureSet In(StreetLook look, Season season)
    {
        var set = new PictureSet();
        AddGrounds(set, look, season);
        AddTrees(set, look, season);
        AddHouses(set, look, season);
        return set;
    }

    /// <summary>Something that a region's streets are known for, with a shadow as wide as it is.</summary>
    private static Animation Standing(Action<Turntable, Season> build, Season season, bool shines)
    {
        var table = new Turntable(false);
        build(table, season);
        var thing = table.ToStamp().Trimmed();
        int width = Math.Clamp(thing.Picture.Width - 2, 10, 46), height = width * 9 / 20;
        Cel[] standing = [Under(false), new Stamp(Ground.RoundShadow(width, height), width / 2 - 31, height / 2 - 15), Cel.Mark(OnGround, 30, 15), thing];
        return Animation.Still(shines ? [.. standing, Lights(thing), Cel.Mark(Glowing, 30, thing.Picture.Height - thing.Y, u: 17, v: 24)] : standing);
    }

    /// <summary>Everything red or yellow that is bright.</summary>
    private static Stamp Lights(Stamp thing)
    {
        uint[] bright = [Amber[3].Colour, Amber[4].Colour, Shu[2].Colour, Shu[3].Colour, Shu[4].Colour];
        var picture = thing.Picture;
        return thing with { Picture = new(picture.Width, picture.Height, [.. picture.Pixels.Select(pixel => bright.Contains(pixel) ? pixel : 0)]) };
    }

    /// <summary>High walls, then low ones.</summary>
    private static void AddWalls(PictureSet set, Season season)
    {
        foreach (int first in (ReadOnlySpan<int>)[RESSEASON_SEB_WALL, RESSEASON_SEB_WALL_LOW])
        {
            bool isLow = first == RESSEASON_SEB_WALL_LOW;
            Cel Wall(int pillar, params int[] ways) => TownWalls.Wall(season, isLow, pillar, ways);
            for (int way = 0; way < 4; way++)
            {
                int side = way;
                set.Add(first + way, side is 1 or 2
                    ? () => Animation.Frames(Wall(0, side), Wall(-1, side), Wall(0, side), Wall(-1, side), Wall(1, side))
                    : () => Animation.Still(Wall(0, side)));
            }
            // Outer corners from the upper left on, then the inner ones, of which only the post in the corner is seen.
            set.Add(first + 4, () => Animation.Frames(Wall(0, 3, 0), Wall(0, 0, 1), Wall(0, 1, 2), Wall(0, 2, 3),
                Post(isLow, 0, 0), Post(isLow, 24, 0), Post(isLow, 24, 24), Post(isLow, 0, 24)));
        }

        Cel Post(bool isLow, int a, int b)
        {
            var solids = new Solids();
            solids.Box(a, a + 6, b, b + 6, 0, TownWalls.HeightOf(isLow), TownWalls.Leaves(season, acrossA: true), false);
            return solids.ToStamp().OnCell();
        }
    }

    /// <summary>The ground under what stands on a cell: the prefecture's own lawn or pavement.</summary>
    private static Cel Under(bool isPaved) => Cel.Part(PictureSet.SheetOf(FirstGround + (isPaved ? 1 : 0)), 0, 0, 60, 29);

    /// <summary>Lawn, pavement, roads along both ways, a crossing, a crossroads, open land, flowers.</summary>
    private static void AddGrounds(PictureSet set, StreetLook look, Season season)
    {
        Ink Land(double a, double b) => look.Land(season, a, b);
        Ink Pavement(double a, double b) => look.Pavement(season, a, b);
        Ink Road(double a, double b) => look.Road(season, a, b);
        Ink Lane(double a, double b) => Streets.Lane(Road, look.HasRails, a, b);
        (object Part, Func<double, double, Ink> Ink)[] grounds =
        [
            (look.Land, Land), (look.Pavement, Pavement), ((look.Road, look.HasRails), Lane), ((look.Road, look.HasRails), (a, b) => Lane(b, a)),
            (look.Road, (a, b) => Surfaces.Unit(a, 10) < 5 ? Cream[3] : Road(a, b)), (look.Road, (a, b) => Surfaces.Unit(b, 10) < 5 ? Cream[3] : Road(a, b)), (look.Road, Road),
            (look.Open, (a, b) => look.Open(season, a, b)), (look.Land, (a, b) => Streets.Flowers(Land, season, a, b)),
            (look.Pavement, (a, b) => (a - 15) * (a - 15) + (b - 15) * (b - 15) < 36 ? Stone[Surfaces.Unit(a, 3) == 0 ? 0 : 1] : Pavement(a, b)),
        ];
        for (int i = 0; i < grounds.Length; i++)
        {
            var (part, ground) = grounds[i];
            AddOnce(set, FirstGround + i, season, part, i == OpenLand && Lands.IsWater(look.Open) ? () => Animation.Frames(Ground.Cell(ground), StreetThings.Boat(Ground.Cell(ground)))
                : i == FlowerBed ? () => Animation.Still(Ground.Cell(ground), new Stamp(Ground.RoundShadow(28, 12), -17, -10), Cel.Mark(OnGround, 30, 15), Tree.Bush(season).Trimmed().Moved(31, 17))
                : () => Animation.Still(Ground.Cell(ground)));
        }
        AddOnce(set, RESSEASON_SEB_MEADOW, season, look.Land, () => Animation.Still(Ground.Cell(Land, 120)));
    }

    /// <summary>Streets share most of what they are made of: it is drawn for the first of them.</summary>
    /// <param name="part">What the picture depends on beside the season.</param>
    private static void AddOnce(PictureSet set, int number, Season season, object part, Func<Animation> draw) =>
        set.Add(number, () => drawn.GetOrAdd((season, number, part), _ => draw()));

    private static void AddTrees(PictureSet set, StreetLook look, Season season)
    {
        for (int i = 0; i < look.Trees.Length; i++)
        {
            var tree = look.Trees[i];
            AddOnce(set, FirstThing + i, season, tree, () => Standing(tree(season), 22, 10, false));
        }
        AddOnce(set, Hill, season, look.Hill, () => Standing(look.Hill(season), 60, 24, false));
        AddOnce(set, RESSEASON_SEB_POSTCARD, season, look, () => Animation.Still(Postcards.Street(Math.Max(Array.IndexOf(StreetLooks.All, look), 0), season)));
        AddOnce(set, RESSEASON_SEB_LANDMARK, season, look.Landmark, () => Animation.Still(look.Landmark.Still(season)));
        AddOnce(set, RESSEASON_SEB_LANDMARK_LIFE, season, look.Landmark, () => new(look.Landmark.Live(season)));
        AddOnce(set, Shore, season, (look.Land, look.Open), () => Animation.Still(Ground.Cell((a, b) => (Lands.IsWater(look.Open) ? Lands.Shore(look.Land, look.Open) : look.Open)(season, a, b))));
    }

    private static Animation Standing(Stamp thing, int width, int height, bool isPaved, bool glows = false) =>
        Animation.Still(Under(isPaved), new Stamp(Ground.RoundShadow(width, height), width / 2 - 31, height / 2 - 15), Cel.Mark(OnGround, 30, 15), thing.Trimmed().Moved(30, 15), glows ? Cel.Mark(Glowing) : Cel.Empty);

    /// <summary>Hedges and the small things of a street, on the middle of their cells.</summary>
    private static void AddThings(PictureSet set, Season season)
    {
        bool isWinter = season == Season.Winter;
        (Func<Stamp> Draw, int Width, int Height)[] things =
        [
            (StreetThings.Lamp, 10, 5), (StreetThings.PostBox, 10, 5), (StreetThings.Bicycle, 20, 6), (StreetThings.Board, 14, 6), (StreetThings.Cat, 12, 4),
            (() => Tree.Planter(season switch { Season.Spring => Sakura, Season.Autumn => Shu, _ => Leaf }, isWinter), 18, 8),
        ];
        for (int i = 0; i < things.Length; i++)
        {
            var (draw, width, height) = things[i];
            set.Add(FirstThing + Trees + i, () => Standing(draw(), width, height, true, draw == StreetThings.Lamp));
        }
        set.Add(FirstThing + 10, () => Animation.Still(Under(false), StreetThings.Hedge(true, isWinter).OnCell()));
        set.Add(FirstThing + 11, () => Animation.Still(Under(false), StreetThings.Hedge(false, isWinter).OnCell()));
        // The cell that a great landmark is drawn from is plain lawn.
        set.Add(Foot, () => Animation.Still(Under(false)));
        set.Add(FirstThing + 12, () => Animation.Still(Under(true), StreetThings.VendingMachine().OnCell(), Cel.Mark(Glowing)));
    }

    /// <summary>Neighbours' houses with their shadows, all fronts to the lower left.</summary>
    private static void AddHouses(PictureSet set, StreetLook look, Season season)
    {
        Roof Gable(Ramp ramp, bool isTurned = false) => new(ramp) { IsTurned = isTurned, HasSnow = season == Season.Winter };
        Roof Hip(Ramp ramp) => Gable(ramp) with { IsHip = true };
        House[] houses =
        [
            new() { Roof = Hip(Indigo) }, new() { Walls = Hinoki, Roof = Gable(Shu) }, new() { Roof = Hip(Teal), Floors = 2 }, new() { Roof = Gable(Shu, true) },
            new() { Walls = Hinoki, Roof = Hip(Teal), Stripes = (Indigo, Cream) }, new() { Walls = Hinoki, Roof = Gable(Indigo), Stripes = (Shu, Cream) },
            new() { Roof = Hip(Shu), Floors = 2 }, new() { Roof = Gable(Teal) }, new() { Walls = Hinoki, Roof = Hip(Indigo), Floors = 3 }, new() { Walls = Steel, Roof = Hip(Steel), Floors = 2, Stripes = (Teal, Cream) },
        ];
        for (int i = 0; i < houses.Length; i++)
        {
            // One comes home late, another goes to bed early.
            var (house, home, bed) = (look.Houses.Dress(houses[i]), 17 + i % 2, 22 + i % 3);
            AddOnce(set, FirstHouse + i, season, look.Houses, () => Animation.Still(
                Under(false), house.Shadow().OnCell(), Cel.Mark(OnGround, 30, 15), house.Draw().OnCell(), house.Lights().OnCell(), Cel.Mark(Glowing, 30, 27, u: home, v: bed)));
        }
    }

    /// <summary>Gates of the town with sliding doors, closed to open, for each of the four sides.</summary>
    private static void AddEntrances(PictureSet set, Season season)
    {
        for (int way = 0; way < 4; way++)
        {
            int side = way;
            // Whoever makes them open is between them already.
            set.Add(FirstEntrance + way, () => Animation.Frames(Enumerable.Range(0, 5).Select(open => (Cel)Entrance(side, Math.Min(open * 9, 12), season))));
        }
    }

    /// <summary>A gate of two cells: posts, doors that slide apart, a roof; the game draws it from its nearer cell.</summary>
    private static Stamp Entrance(int way, int open, Season season)
    {
        bool alongA = way is 0 or 2;
        var solids = new Solids(60, 60, 60);
        int edge = way is 1 or 2 ? 24 : 0;
        void Box(int along1, int along2, int across1, int across2, int h1, int h2, Surface surface)
        {
            if (alongA)
            {
                solids.Box(along1 - 30, along2 - 30, across1, across2, h1, h2, surface);
            }
            else
            {
                solids.Box(across1, across2, along1 - 30, along2 - 30, h1, h2, surface);
            }
        }
        Ink Door(Face face, double a, double b, double h) => face == Face.Top || h is < 8 or > 24 ? Cedar[Surfaces.Lit(face)] : Surfaces.Unit(face == Face.Left ? a : b, 4) == 0 ? Cedar[Surfaces.Lit(face)] : Cream[Surfaces.Bright(face)];
        Box(0, 4, edge, edge + 6, 0, 30, Surfaces.Sides(Cedar));
        Box(56, 60, edge, edge + 6, 0, 30, Surfaces.Sides(Cedar));
        Box(4, 30 - 2 * open, edge + 2, edge + 4, 0, 27, Door);
        Box(30 + 2 * open, 56, edge + 2, edge + 4, 0, 27, Door);
        Box(0, 60, edge, edge + 6, 27, 31, Surfaces.Sides(Cedar));
        new Roof(Indigo) { Slope = .7, IsTurned = !alongA, HasSnow = season == Season.Winter }.Build(solids, alongA ? -30 : edge, alongA ? 30 : edge + 6, alongA ? edge : -30, alongA ? edge + 6 : 30, 31);
        return solids.ToStamp().OnCell();
    }
}
