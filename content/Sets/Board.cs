using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The board game: scenery, the squares of the road, trucks, dice and marks.</summary>
internal static class Board
{
    /// <summary>In the order of their table.</summary>
    private static readonly string[] scenery = ["plain", "forest", "mountain", "sea", "rice-field", "snow"];

    private static readonly Ramp[] owners = [Shu, Indigo, Leaf, Amber];

    /// <summary>In the order of their table; the last ones are ground that holds trucks up.</summary>
    private static readonly Func<Animation>[] squares =
    [
        () => Square(Hinoki, PlaceIcons.House), () => Marked(Amber, "×2", ThingIcons.Star), () => Square(Sakura, ThingIcons.Scroll), () => Square(Shu, ThingIcons.FuelCan), () => Square(Teal, ThingIcons.Bag),
        () => Marked(Leaf, "×2", ThingIcons.Bowl), () => Square(Amber, ThingIcons.MoneyBag), () => Square(Teal, ThingIcons.Flask),
        () => Moving(Indigo, BoardSquares.Whirlpool), () => Moving(Steel, BoardSquares.Tornado), () => Moving(Shu, BoardSquares.Magma),
        () => Animation.Still(BoardSquares.Rough(Cedar, Stone)), () => Animation.Still(BoardSquares.Rough(Indigo, Cream)), () => Animation.Still(BoardSquares.Rough(Hinoki, Amber)), () => Animation.Still(BoardSquares.Rough(Cream, Steel)),
    ];

    public static PictureSet Scenery
    {
        get
        {
            var set = new PictureSet();
            for (int i = 0; i < scenery.Length; i++)
            {
                string piece = scenery[i];
                set.Add(i, () => Animation.Still(Landscape.Draw(piece, 2)));
            }
            return set;
        }
    }

    public static PictureSet Parts
    {
        get
        {
            var set = new PictureSet
            {
                { RESSUGOROKU_PARTS_SIDE, () => Animation.Still(BoardSquares.Side(Face.Left), BoardSquares.Side(Face.Right)) },
                { RESSUGOROKU_PARTS_TRUCK_ICON, () => Animation.Frames(trucks.Select(truck => (Cel)truck().Cut(0, 0, 32, 32).Trimmed())) },
                { RESSUGOROKU_PARTS_DIE_ROLL, () => Animation.Loop(2, Enumerable.Range(0, 6).Select(roll => (Cel)BoardSquares.Die(roll * 5 % 6 + 1, 36, roll % 3).InTheMiddle())) },
                { RESSUGOROKU_PARTS_DIE, () => Animation.Frames(Enumerable.Range(1, 6).Select(eyes => (Cel)BoardSquares.Die(eyes, 36).InTheMiddle())) },
                { RESSUGOROKU_PARTS_DIE_MINI, () => Animation.Frames(Enumerable.Range(1, 6).Select(eyes => (Cel)BoardSquares.Die(eyes, 20))) },
                { RESSUGOROKU_PARTS_TRUCK_IMG, () => Animation.Frames(trucks.Select((_, owner) => Cel.Mark(owner))) },
                { RESSUGOROKU_PARTS_BRANCH_STORE, Branches },
                { RESSUGOROKU_PARTS_TOWN, () => Animation.Frames(Enumerable.Range(1, 3).Select(size => (Cel)Town(size))) },
                { RESSUGOROKU_PARTS_TOWN_NO_BRANCH, () => Animation.Still(new Stamp(Icons.Draw(SignIcons.Question, 14), -17, 8)) },
                { RESSUGOROKU_PARTS_FONT, Words },
                { RESSUGOROKU_PARTS_POINT_FONT, () => Animation.Still(Badges.Word("ポイント", Amber).InTheMiddle()) },
                { RESSUGOROKU_PARTS_GAME_OVER, () => Animation.Still(Panels.Framed(110, 36, Cedar, Amber[3]).Put(Badges.Word("ゲーム終了", Cream, Lettering.Large), 20, 10).InTheMiddle()) },
                { RESSUGOROKU_PARTS_MAP, MapPicture },
            };
            AddTrucks(set);
            for (int i = 0; i < squares.Length; i++)
            {
                set.Add(RESSUGOROKU_PARTS_SQUARE + i, squares[i]);
            }
            return set;
        }
    }

    private static readonly Func<Picture>[] trucks = [.. owners.Select<Ramp, Func<Picture>>(owner => () => BoardSquares.Truck(owner, 0))];

    /// <summary>Code takes the truck's place in a sheet from its way, and the sheet from its owner.</summary>
    private static void AddTrucks(PictureSet set)
    {
        for (int owner = 0; owner < owners.Length; owner++)
        {
            var ramp = owners[owner];
            set.Add(owner, $"truck_{owner}", () => new Picture(64, 64).Put(BoardSquares.Truck(ramp, 0), 0, 0).Put(BoardSquares.Truck(ramp, 1), 0, 32));
        }
        for (int way = 0; way < 4; way++)
        {
            bool isAway = way is 0 or 3, isMirrored = way is 0 or 2;
            set.Add(RESSUGOROKU_PARTS_TRUCK_UP + way, () => Animation.Loop(4, Enumerable.Range(0, 2).Select(bounce =>
                Cel.Part(0, 8, -14, 32, 32, isAway ? 32 : 0, 32 * bounce) with { IsMirrored = isMirrored })));
        }
    }

    private static Animation Square(Ramp ramp, Action<Canvas> icon) => Animation.Still(BoardSquares.Square(ramp, icon));

    private static Animation Marked(Ramp ramp, string word, Action<Canvas> icon) =>
        Animation.Still(BoardSquares.Square(BoardSquares.Tile(ramp), new Picture(28, 16).Put(Icons.Draw(icon, 15), 0, 0).Put(Badges.Word(word, Cream), 12, 4)));

    private static Animation Moving(Ramp ramp, Func<int, Picture> draw) =>
        Animation.Loop(4, Enumerable.Range(0, 4).Select(step => (Cel)BoardSquares.Square(BoardSquares.Tile(ramp), draw(step))));

    /// <summary>Branch shops of three sizes, the owners one below the other.</summary>
    private static Animation Branches() => Animation.Frames(Enumerable.Range(0, 3).Select(level =>
    {
        var sheet = new Picture(28, 4 * 24);
        for (int owner = 0; owner < owners.Length; owner++)
        {
            int size = 14 + 3 * level;
            sheet.Put(Icons.Draw(c => Branch(c, owners[owner]), size), (28 - size) / 2, 24 * owner + 23 - size);
        }
        return Cel.FirstOf(sheet, 28, 24, 10, -6);
    }));

    private static void Branch(Canvas c, Ramp owner)
    {
        c.Body(c.Polygon((2.5, 1), (13.5, 1), (15.5, 6), (.5, 6)), owner[2]);
        c.Box(2, 6, 12, 9, Hinoki[3]);
        c.Box(3, 6, 10, 4, owner[1]);
        c.Box(5, 11, 6, 4, Amber[3]);
    }

    /// <summary>Houses behind the branch, more of them the larger the town.</summary>
    private static Stamp Town(int size)
    {
        var picture = new Picture(48, 30);
        for (int i = 0; i < size; i++)
        {
            picture.Put(Icons.Draw(PlaceIcons.House, 13), 17 + (i == 0 ? 0 : i == 1 ? -13 : 13), i == 0 ? 2 : 7);
        }
        return new Stamp(picture, 0, 14);
    }

    /// <summary>Town bonus, full, turn, squares lost, grown or taken over, points and servings doubled, out of stock.</summary>
    private static Animation Words() => Animation.Frames((((string Word, Ramp Ramp)[])
    [
        ("町ボーナス", Amber), ("満", Teal), ("回", Cream), ("減", Shu), ("成長", Leaf), ("点×2", Amber), ("杯×2", Leaf), ("品切れ", Shu),
    ]).Select(word => (Cel)Badges.Word(word.Word, word.Ramp)));

    private static Animation MapPicture() => Animation.Loop(10, Enumerable.Range(0, 2).Select(step =>
    {
        var picture = Panels.Framed(45, 48, Cedar, Leaf[3]);
        foreach (var (x, y, ramp) in (ReadOnlySpan<(int, int, Ramp)>)[(6, 8, Shu), (18, 6, Amber), (30, 10, Teal), (30, 22, Hinoki), (26, 33, Sakura), (13, 33, Indigo), (6, 21, Leaf)])
        {
            picture.Put(Controls.Button(10, 8, ramp), x, y);
        }
        return (Cel)picture.Put(BoardSquares.Die(step * 4 + 1, 14), 16, 17);
    }));
}
