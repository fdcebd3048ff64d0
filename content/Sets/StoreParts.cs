using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The parts of a shop's rooms. Styles of one kind share their outlines; the game puts in the one that was chosen.</summary>
internal static class StoreParts
{
    /// <summary>What code exchanges: the part itself, its seats.</summary>
    private const int Own = 0, Seat = 1;

    /// <summary>Pictures that are always the same.</summary>
    private const int KitchenFloor = 2, KitchenWall = 3, RegionRooms = 100;

    private const int EmptyBowl = -400, Depth = -402, SeatPlace = -200, Back = -100;

    /// <summary>The depth of furniture that hides its guests.</summary>
    private const int OverGuests = 17;

    /// <summary>The seats of the four corner counters: in which layer each is, and where its guest looks.</summary>
    private static readonly (int Layer, int Facing)[][] cornerSeats = [[(0, 2), (1, 1)], [(0, 2), (3, 3)], [(2, 3)], [(0, 1)]];

    private static readonly Exchange
        walls = new(KitchenWall, Interior.Walls(Cream, Cedar)),
        gates = new(Own, Interior.Gates(Indigo, Cedar)),
        counters = new(Own, Interior.Counters(Indigo, Hinoki, Cedar)),
        tables = new(Own, Interior.Tables(Hinoki, Cedar)),
        bigTables = new(Own, Interior.BigTables(Hinoki, Cedar)),
        stools = new(Seat, Interior.Seats(Shu, false)),
        chairs = new(Seat, Interior.Seats(Shu, true));

    public static PictureSet Set => new(Pieces, Styles, Houses);

    private static PictureSet Pieces => new()
    {
        { SEB_ENTRANCE, () => new(Enumerable.Range(0, 4).Select(Gate)) },
        { SEB_FLOOR, () => Animation.Still(Cel.Part(KitchenFloor, 0, 0, 60, 29)) },
        { SEB_TICKET_MACHINE, () => new(Enumerable.Range(0, 8).Select(frame => (Cel[])[TicketMachine(frame / 2), Cel.Mark(Back, 0, 4)])) },
        { SEB_WAIT_FLOOR, WaitFloor },
        { SEB_WALL, Walls },
        { SEB_CHAIR, () => Seats(stools) },
        { SEB_COUNTER, () => new(Enumerable.Range(0, 8).Select(frame => Counter(frame, true))) },
        { SEB_COUNTER_ONLY, () => new(Enumerable.Range(0, 8).Select(frame => Counter(frame, false))) },
        { SEB_TABLE, () => new(Enumerable.Range(0, 4).Select(frame => Table(frame, true))) },
        { SEB_TABLE_BIG, () => new(Enumerable.Range(0, 2).Select(frame => BigTable(frame, true))) },
        { SEB_CHAIR_TABLE, () => Seats(chairs) },
        { SEB_TABLE_ONLY, () => new(Enumerable.Range(0, 4).Select(frame => Table(frame, false))) },
        { SEB_TABLE_BIG_ONLY, () => new(Enumerable.Range(0, 2).Select(frame => BigTable(frame, false))) },
    };

    /// <summary>One animation for each rival's house.</summary>
    private static PictureSet Houses
    {
        get
        {
            var set = new PictureSet
            {
                { SEB_WREATHS, () => Animation.Frames(RivalHall.Wreath(Shu, "祝"), RivalHall.Wreath(Indigo, "開"), RivalHall.Wreath(Sakura, "店")) },
                { SEB_HEAD_SHOP, () => Animation.Frames(HeadShopDress.All()) },
            };
            foreach (var (rival, hall) in Rivals.Halls)
            {
                set.Add(SEB_RIVAL_HOUSE + rival, () => new(RivalHouses.Of(rival, hall).Draw()) { IsRare = true });
            }
            return set;
        }
    }

    private static PictureSet Styles
    {
        get
        {
            var set = new PictureSet
            {
                { KitchenFloor, "kitchen_floor", () => Ground.Cell(Floors.Kitchen) },
                { KitchenWall, "kitchen_wall", () => Exchange.SheetOf(Interior.Walls(Steel, Steel, "shelf", "menu strips", isKitchen: true)) },
            };
            Func<double, double, Ink>[] floors = [Floors.Guests, Floors.Checks(Cream, Stone), Floors.Planks(Cedar), Floors.Checks(Hinoki, Cream), Floors.Tatami, Floors.Checks(Teal, Cream)];
            (Ramp Plaster, Ramp Wood, string? Picture, string? Other)[] walls =
                [(Cream, Cedar, "menu strips", "window"), (Hinoki, Cedar, "menu strips", "poster"), (Cream, Indigo, "shelf", "window"), (Sakura, Cedar, "clock", "window"), (Teal, Cedar, "menu strips", "window"), (Indigo, Cedar, "shelf", "poster")];
            (Ramp, Ramp)[] gates = [(Indigo, Cedar), (Shu, Cedar), (Teal, Cedar), (Indigo, Sumi)];
            (Ramp Panel, Ramp Board, Ramp Wood)[] counters = [(Indigo, Hinoki, Cedar), (Shu, Hinoki, Cedar), (Cedar, Hinoki, Cedar), (Teal, Cream, Cedar), (Sumi, Amber, Sumi)];
            (Ramp Top, Ramp Wood)[] tables = [(Hinoki, Cedar), (Cream, Steel), (Cedar, Sumi), (Shu, Cedar), (Teal, Cedar)];
            Ramp[] cushions = [Shu, Indigo, Teal, Amber, Sakura];
            AddAll(10, "floor", floors, floor => Ground.Cell(floor));
            AddAll(20, "wall", walls, wall => Exchange.SheetOf(Interior.Walls(wall.Plaster, wall.Wood, wall.Picture, wall.Other)));
            AddAll(30, "gate", gates, gate => Exchange.SheetOf(Interior.Gates(gate.Item1, gate.Item2)));
            AddAll(40, "counter", counters, counter => Exchange.SheetOf(Interior.Counters(counter.Panel, counter.Board, counter.Wood)));
            AddAll(50, "stool", cushions, cushion => Exchange.SheetOf(Interior.Seats(cushion, false)));
            AddAll(60, "table", tables, table => Exchange.SheetOf(Interior.Tables(table.Top, table.Wood)));
            AddAll(70, "big_table", tables, table => Exchange.SheetOf(Interior.BigTables(table.Top, table.Wood)));
            AddAll(80, "chair", cushions, cushion => Exchange.SheetOf(Interior.Seats(cushion, true)));
            for (int i = 0; i < RegionArt.All.Length; i++)
            {
                if (RegionArt.All[i].Room is { } room)
                {
                    AddRoom(set, RegionRooms + 10 * i, room.Name, room.Style);
                }
            }
            return set;

            void AddAll<T>(int first, string name, T[] styles, Func<T, Picture> draw)
            {
                for (int i = 0; i < styles.Length; i++)
                {
                    var style = styles[i];
                    set.Add(first + i, $"{name}_{i}", () => draw(style));
                }
            }
        }
    }

    private static void AddRoom(PictureSet set, int first, string name, RoomStyle room)
    {
        set.Add(first, $"floor_{name}", () => Ground.Cell(room.Floor));
        set.Add(first + 1, $"wall_{name}", () => Exchange.SheetOf(Interior.Walls(room.Wall.Plaster, room.Wall.Wood, room.Wall.Picture, room.Wall.Other)));
        set.Add(first + 2, $"gate_{name}", () => Exchange.SheetOf(Interior.Gates(room.Gate.Cloth, room.Gate.Wood)));
        set.Add(first + 3, $"counter_{name}", () => Exchange.SheetOf(Interior.Counters(room.Counter.Panel, room.Counter.Board, room.Counter.Wood)));
        set.Add(first + 4, $"stool_{name}", () => Exchange.SheetOf(Interior.Seats(room.Cushion, false)));
        set.Add(first + 5, $"table_{name}", () => Exchange.SheetOf(Interior.Tables(room.Table.Top, room.Table.Wood)));
        set.Add(first + 6, $"big_table_{name}", () => Exchange.SheetOf(Interior.BigTables(room.Table.Top, room.Table.Wood)));
        set.Add(first + 7, $"chair_{name}", () => Exchange.SheetOf(Interior.Seats(room.Cushion, true)));
    }

    /// <summary>The first style of everything, for contact sheets.</summary>
    public static Picture? Sample(int animation, int texture) => (animation, texture) switch
    {
        (_, KitchenFloor) => Ground.Cell(Floors.Kitchen),
        (_, KitchenWall) => Exchange.SheetOf(Interior.Walls(Cream, Cedar, "menu strips", "window")),
        (SEB_ENTRANCE, Own) => Exchange.SheetOf(Interior.Gates(Indigo, Cedar)),
        (SEB_COUNTER or SEB_COUNTER_ONLY, Own) => Exchange.SheetOf(Interior.Counters(Indigo, Hinoki, Cedar)),
        (SEB_TABLE or SEB_TABLE_ONLY, Own) => Exchange.SheetOf(Interior.Tables(Hinoki, Cedar)),
        (SEB_TABLE_BIG or SEB_TABLE_BIG_ONLY, Own) => Exchange.SheetOf(Interior.BigTables(Hinoki, Cedar)),
        (SEB_CHAIR or SEB_COUNTER, Seat) => Exchange.SheetOf(Interior.Seats(Shu, false)),
        (_, Seat) => Exchange.SheetOf(Interior.Seats(Shu, true)),
        _ => null,
    };

    /// <summary>
    /// Single sides, then corners: left and up, up and right, right and down, down and left. Layer 2 of a corner is seen through.
    /// Walls behind are behind everything in the cell. The first corner comes once more, without what stands in it.
    /// </summary>
    private static Animation Walls()
    {
        var behind = Cel.Mark(Back, 30, 4);
        return new([walls[0], behind], [walls[1]], [walls[2]], [walls[3], behind],
            [walls[3], behind, walls[0], behind, walls[4], Cel.Mark(Back, 30, 5)], [walls[0], behind, walls[1]], [walls[1], walls[2]], [walls[3], behind, walls[2]], [walls[3], behind, walls[0], behind]);
    }

    /// <summary>A gate whose outside is seen has a mat and the menu before it.</summary>
    private static Cel[] Gate(int way) => way switch
    {
        0 => [gates[4], Cel.Mark(Back, 30, 0), gates[0], Cel.Mark(Back, 30, 10), gates[6].Moved(53, 21)],
        3 => [gates[5], Cel.Mark(Back, 30, 0), gates[3], Cel.Mark(Back, 30, 10), gates[6].Moved(7, 21)],
        _ => [gates[way]],
    };

    /// <summary>The machine stands with its back to a side of its cell; only at the sides behind is its front seen.</summary>
    private static Stamp TicketMachine(int way)
    {
        var solids = new Solids();
        Ink Surface(Face face, double a, double b, double h) => (way, face) switch
        {
            (0, Face.Left) => GuestRoom.TicketButtons(Face.Left, a, b, h),
            (3, Face.Right) => GuestRoom.TicketButtons(Face.Left, 18 - b, 0, h).Darker(1),
            _ => Shu[face == Face.Top ? 3 : face == Face.Left ? 2 : 1],
        };
        int back = way is 0 or 3 ? 1 : 16;
        if (way % 2 == 1)
        {
            solids.Box(back, back + 13, 6, 24, 0, 27, Surface);
        }
        else
        {
            solids.Box(6, 24, back, back + 13, 0, 27, Surface);
        }
        return solids.ToStamp().OnCell();
    }

    /// <summary>A floor for the queue, with posts and ropes on its four sides.</summary>
    private static Animation WaitFloor()
    {
        (int A1, int A2, int B1, int B2)[] sides = [(0, 30, 0, 2), (28, 30, 0, 30), (0, 30, 28, 30), (0, 2, 0, 30)];
        (int A, int B)[] corners = [(28, 0), (28, 28), (0, 28), (0, 0)];
        Cel Post(int side) => Drawn(solids => solids.Box(corners[side].A, corners[side].A + 2, corners[side].B, corners[side].B + 2, 0, 11, Surfaces.Sides(Cedar)));
        Cel Rope(int side) => Drawn(solids => solids.Box(sides[side].A1, sides[side].A2, sides[side].B1, sides[side].B2, 7, 9, Surfaces.Sides(Shu), false));
        return Animation.Still([Ground.Cell((a, b) => Stone[Surfaces.Unit(a, 10) == 0 || Surfaces.Unit(b, 10) == 0 ? 3 : 4]), .. Enumerable.Range(0, 4).Select(Post), .. Enumerable.Range(0, 4).Select(Rope)]);

        static Cel Drawn(Action<Solids> build)
        {
            var solids = new Solids();
            build(solids);
            return solids.ToStamp().OnCell();
        }
    }

    /// <summary>A row with two seats, or a corner with the seats that its frame asks for; each place for a bowl names the layer of its seat.</summary>
    private static Cel[] Counter(int frame, bool hasSeats)
    {
        var counter = counters[frame];
        if (!hasSeats)
        {
            return Alone(counter, frame);
        }
        if (frame < 4)
        {
            return Row(counter, frame, 14, stools);
        }
        var seats = cornerSeats[frame - 4];
        var layers = Enumerable.Repeat(Cel.Empty, 4).ToList();
        for (int i = 0; i < seats.Length; i++)
        {
            int side = (seats[i].Facing + 2) % 4;
            layers[seats[i].Layer] = SeatAt(stools, seats[i].Facing, Interior.Place(side, 15, 25));
            var (x, y) = Interior.Place(side, 15, 13);
            layers.AddRange([Cel.Mark(EmptyBowl, x, y - 14, u: seats[i].Layer), Cel.Mark(Depth, x, y)]);
        }
        layers[layers.IndexOf(Cel.Empty)] = counter;
        return [.. layers];
    }

    private static Cel[] Table(int frame, bool hasSeats) => hasSeats ? Row(tables[frame], frame, 12, chairs) : Alone(tables[frame], frame);

    /// <summary>Furniture on the map, where seats stand by themselves: some guests sit before it, others behind it, and all bowls are on it.</summary>
    private static Cel[] Alone(Cel piece, int frame) => [piece, Cel.Mark(Back, 30, frame switch { 1 or 2 => 6, 0 or 3 => OverGuests, _ => 12 })];

    /// <summary>A piece of furniture and its guests, who sit on the side of the frame's number and look over it.</summary>
    private static Cel[] Row(Cel piece, int side, int height, Exchange seats)
    {
        int facing = (side + 2) % 4, firstSeat = side is 1 or 2 ? 1 : 0;
        var chairs = Interior.SeatPlaces(side).Select(place => SeatAt(seats, facing, place));
        var bowls = Interior.BowlPlaces(side, height).SelectMany((place, i) => (Cel[])
            [Cel.Mark(EmptyBowl, place.X, place.Y, u: firstSeat + i), Cel.Mark(Depth, place.X, side is 0 or 3 ? OverGuests + 1 : place.Y + height)]);
        return side is 1 or 2 ? [piece, .. chairs, .. bowls] : [.. chairs, piece, .. bowls];
    }

    /// <summary>A table between two benches: of those who sit on them, some are behind it and some before it.</summary>
    private static Cel[] BigTable(int frame, bool hasSeats)
    {
        if (!hasSeats)
        {
            return [bigTables[frame]];
        }
        const int TOP = 12, FAR = 10, NEAR = 20;
        (int Along, int Across)[] seats = [(-10, 2), (12, 2), (-8, 28), (14, 28)];
        Cel[] furniture = [bigTables[2 + frame], Cel.Mark(Back, 30, -6), bigTables[frame], Cel.Mark(Back, 30, 8), bigTables[4 + frame], Cel.Mark(Back, 30, 9)];
        return
        [
            .. furniture,
            .. seats.Select(seat => Put(SeatPlace, seat.Along, seat.Across) with { V = frame == 0 ? seat.Across < 15 ? 1 : 3 : seat.Across < 15 ? 2 : 0 }),
            .. seats.SelectMany((seat, i) => (Cel[])
                [Put(EmptyBowl, seat.Along, seat.Across < 15 ? FAR : NEAR, TOP) with { U = furniture.Length + i }, Cel.Mark(Depth, 30, 9)]),
        ];

        Cel Put(int mark, int along, int across, int height = 0) =>
            Cel.Mark(mark, 30 + (frame == 0 ? across - along : along - across), (along + across) / 2 - height);
    }

    /// <summary>A seat is behind its guest, but for the back of a chair that looks away.</summary>
    private static Animation Seats(Exchange seats) => new(Enumerable.Range(0, 4).Select(way =>
        (Cel[])[seats[way], Cel.Mark(Back, 0, -2), .. seats == chairs && Interior.BackOf(way) is { } back ? (Cel[])[seats[back], Cel.Mark(Back, 0, 2)] : []]));

    private static Cel SeatAt(Exchange seats, int facing, (int X, int Y) place) => seats[facing].Moved(place.X, place.Y);
}
