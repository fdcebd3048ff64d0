using System.Buffers.Binary;
using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Bowls and what is in them.</summary>
internal static class Food
{
    /// <summary>The big bowl on its anchor, the middle of its lower edge.</summary>
    private const int Width = 100, Height = 68;

    private const int CupWidth = 46, CupHeight = 32, CupX = 5, CupY = 10;

    /// <summary>Where toppings may stand, from the anchor.</summary>
    private const int AreaX = -42, AreaY = -62, AreaWidth = 84, AreaHeight = 38;

    private const int Divider = -100, Area = -402;

    private const int FirstCup = 20, FirstSmall = 40, Broths = 60, Finished = 61, Eaten = 62;

    private const int Served = 0, GlassHeight = 10;

    /// <summary>Colours in the order of the bowls' numbers.</summary>
    public static readonly Ramp[] BowlColours = [Shu, Indigo, Teal, Cedar, Sumi, Amber, Sakura, Leaf, Steel, Cream, .. RegionArt.All.Select(region => region.Bowl ?? Cream)];

    private const int RegionDishes = 12, RegionDishRoom = 4;

    private static readonly (string Name, Action<Canvas> Icon)[] dishes =
    [
        ("dumplings", ThingIcons.Dumplings), ("rice-ball", ThingIcons.RiceBall), ("prawns", MeatAndFishIcons.FriedPrawn), ("croquette", PantryIcons.Croquette), ("meatballs", MeatAndFishIcons.Meatballs),
        ("tofu", PantryIcons.Tofu), ("kimchi", VegetableIcons.Kimchi), ("chicken", MeatAndFishIcons.Chicken), ("spinach", VegetableIcons.Spinach), ("rice-cake", PantryIcons.RiceCake),
    ];

    /// <summary>Side dishes in the order of their icons.</summary>
    public static readonly (string Name, Action<Canvas> Icon)[] Dishes =
        RegionArt.Continued(dishes, ("", _ => { }), RegionArt.Numbered(RegionDishes, RegionDishRoom, region => region.Dishes));

    public static readonly PictureArchive Bowls = new BowlArchive("bowl", BowlSet) { Sample = Sample };

    public static PictureSet Noodles
    {
        get
        {
            var set = new PictureSet { { RESNOODLES_SEB_PLACE, () => Animation.Still(Cel.Part(0, -36, 0, 73, 52)) } };
            for (int shape = 0; shape < 4; shape++)
            {
                for (int thickness = 0; thickness < 5; thickness++)
                {
                    var (wave, strand) = (shape * 1.1, thickness + 3);
                    set.Add(shape * 5 + thickness, $"shape_{shape}_thickness_{thickness}", () => new Picture(73, 52).Put(NoodleHeap.Raft(73, 44, strand, wave), 0, 1));
                }
            }
            return set;
        }
    }

    public static PictureSet SoupMaterials
    {
        get
        {
            var set = new PictureSet { { RESSOUP_MATERIAL_SEB_PLACE, () => Animation.Still(Cel.Part(0, -15, -15, 30, 30)) } };
            for (int i = 0; i < FoodIcons.Ingredients.Length; i++)
            {
                var (name, icon) = FoodIcons.Ingredients[i];
                if (name.Length > 0)
                {
                    set.Add(i, name, () => new Picture(30, 30).Put(Icons.Draw(icon, 28), 1, 1));
                }
            }
            return set;
        }
    }

    /// <summary>Toppings as they lie in the bowl. The commonest are drawn for that, the others are large icons.</summary>
    public static PictureSet Toppings
    {
        get
        {
            (string Name, Action<Plate> Draw, bool IsLoose)[] laid =
            [
                ("pork", Art.Toppings.Pork, false), ("egg", Art.Toppings.Egg, false), ("naruto", Art.Toppings.Naruto, false), ("seaweed", Art.Toppings.Seaweed, false),
                ("bamboo", Art.Toppings.Bamboo, true), ("spring_onion", Art.Toppings.SpringOnion, true), ("corn", Art.Toppings.Corn, true), ("sesame", Art.Toppings.Sesame, true),
                ("prawn", Art.Toppings.Prawn, false),
            ];
            var set = new PictureSet();
            for (int i = 0; i < FoodIcons.Toppings.Length; i++)
            {
                var (name, icon) = FoodIcons.Toppings[i];
                var own = laid.FirstOrDefault(topping => topping.Name == name);
                if (name.Length == 0)
                {
                    continue;
                }
                set.Add(i, name, () => Even(own.Draw == null ? Icons.Draw(icon, 24).Trimmed() : Art.Toppings.Draw(own.Draw, .9, own.IsLoose)));
            }
            return set;
        }
    }

    public static PictureSet SideMenu => new()
    {
        { RESSIDE_MENU_SEB_DRINK, () => new(Enumerable.Range(0, 4).Select(way => new[] { Cel.Part(Served, 0, 0, 9, GlassHeight), Cel.Part(Served, 1, 2, 7, 7, 0, GlassHeight) })) },
        { RESSIDE_MENU_SEB_DRINK_ICON, () => Standard.IconSheet(22, 6, [.. drinks.Select(drink => Icons.Draw(c => Glass(c, drink), 20))]) },
        { RESSIDE_MENU_SEB_FOOD_ICON, () => Standard.IconSheet(22, 6, [.. Dishes.Select(dish => Icons.Draw(dish.Icon, 20))]) },
        { Served, "glass", ServedDrinks },
    };

    private static readonly Ramp[] drinks = [Indigo, Amber, Cedar, Leaf, Sakura, Shu];

    private static PictureSet BowlSet
    {
        get
        {
            Cel bowl = Cel.Part(0, -Width / 2, -Height, Width, Height), area = Cel.Mark(Area, AreaX, AreaY, AreaWidth, AreaHeight), divider = Cel.Mark(Divider, 0, -30);
            Cel Cast(int kind) => Cel.Part(kind, -42, -11, 84, 14);
            Cel cup = Cel.Part(1, CupX, CupY - CupHeight, CupWidth, CupHeight);
            var set = new PictureSet
            {
                { RESBOWL_SEB_RAMEN, () => Animation.Still(Cast(2), bowl, area, Cel.Part(1, 0, 0, 1, 1)) },
                { RESBOWL_SEB_RAMEN_SOUP, () => Soups(Width, 0, 0) },
                { RESBOWL_SEB_RAMEN_NOODLES, () => Strands(0) },
                { RESBOWL_SEB_MINI_BOWL, () => Animation.Still(Cel.Part(FirstSmall, 0, 0, 12, 9), Cel.Part(Broths, 2, 1, 8, 4), Cel.Part(Finished, 2, 1, 8, 4)) },
                { RESBOWL_SEB_TABLE_BOWL, () => new(Enumerable.Range(0, 5).Select(left => new[] { Cel.Part(FirstSmall, -6, -9, 12, 9), Cel.Part(Eaten, -4, -8, 8, 4, 0, 4 * left) })) },
                { RESBOWL_SEB_OIL_BOWL, () => Animation.Still(Cast(1), bowl, divider, Cel.Empty, area) },
                { RESBOWL_SEB_TUKE_BOWL, () => Animation.Still(Cast(3), Cel.Part(4, CupX - 2, CupY - 8, 50, 12), bowl, cup, Cel.Part(2, CupX, CupY - CupHeight, 1, 1), divider, area) },
                { RESBOWL_SEB_HIYASHI_BOWL, () => Animation.Still(bowl, Cel.Part(1, 0, 0, 1, 1), area, Cel.Part(2, -22, -62, 44, 12), divider) },
                { RESBOWL_SEB_OIL_NOODLES, () => Strands(0) },
                { RESBOWL_SEB_TUKE_NOODLES, () => Strands(0) },
                { RESBOWL_SEB_TUKE_SOUP, () => Soups(CupWidth, CupWidth / 2, CupHeight) },
                { RESBOWL_SEB_HIYASHI_NOODLES, () => Strands(0) },
                { RESBOWL_SEB_HIYASHI_SOUP, () => Soups(Width, 0, 0) },
                { Broths, "broths", SmallBowls.Broths },
                { Finished, "finished", SmallBowls.Finished },
                { Eaten, "eaten", SmallBowls.Eaten },
                { RESBOWL_IMG_SHADOW, "shadow", () => Ground.RoundShadow(84, 14) },
                { RESBOWL_IMG_CUP_SHADOW, "cup_shadow", () => Ground.RoundShadow(50, 12) },
                { RESBOWL_IMG_ICE, "ice", Ice },
            };
            for (int i = 0; i < BowlColours.Length; i++)
            {
                var ramp = BowlColours[i];
                set.Add(i, $"bowl_{i}", () => BigBowl.Empty(ramp, Width));
                set.Add(FirstCup + i, $"cup_{i}", () => BigBowl.Empty(ramp, CupWidth));
                set.Add(FirstSmall + i, $"small_{i}", () => SmallBowls.Empty(ramp));
            }
            return set;
        }
    }

    public static Picture? Sample(int animation, int texture) => (animation, texture) switch
    {
        (0 or 6 or 7 or 8, 0) => BigBowl.Empty(Shu, Width),
        (7, 1) => BigBowl.Empty(Indigo, CupWidth),
        (_, FirstSmall) => SmallBowls.Empty(Shu),
        (_, Broths) => SmallBowls.Broths(),
        (_, Finished) => SmallBowls.Finished(),
        (_, Eaten) => SmallBowls.Eaten(),
        _ => null,
    };

    /// <summary>Each broth; held as the bowl is, or by the upper left corner of a cup.</summary>
    private static Animation Soups(int width, int x, int y) => Animation.Frames(Vessels.Broths.Select(ramp => (Cel)Anchored(BigBowl.Filling(width, ramp, null)).Moved(x, y)));

    /// <summary>Thin to thick.</summary>
    private static Animation Strands(int y) => Animation.Frames(Enumerable.Range(0, 5).Select(thickness => (Cel)Anchored(BigBowl.Filling(Width, null, thickness)).Moved(0, y)));

    private static Stamp Anchored(Picture picture) => new Stamp(picture, picture.Width / 2, picture.Height).Trimmed();

    /// <summary>With even sides, for it is turned and mirrored.</summary>
    private static Picture Even(Picture picture) => picture.Cut(0, 0, picture.Width + picture.Width % 2, picture.Height + picture.Height % 2);

    private static void Glass(Canvas c, Ramp drink)
    {
        c.Body(c.Polygon((3, 2), (13, 2), (11.8, 15), (4.2, 15)), Steel[4]);
        c.Fill(c.Polygon((4.2, 5), (11.8, 5), (11, 14), (5, 14)), drink[2]);
        c.Fill(c.Polygon((4.2, 5), (11.8, 5), (11.6, 7), (4.4, 7)), drink[4]);
    }

    /// <summary>A glass, and below it drinks side by side, to be laid into it.</summary>
    private static Picture ServedDrinks()
    {
        var sheet = new Picture(7 * drinks.Length, GlassHeight + 7).Put(Icons.Draw(c => Glass(c, Steel), GlassHeight), 0, 0);
        for (int i = 0; i < drinks.Length; i++)
        {
            sheet.Put(Pictures.Plain(5, 6, drinks[i][2]), 7 * i + 1, GlassHeight + 1).Put(Pictures.Plain(5, 1, drinks[i][4]), 7 * i + 1, GlassHeight + 1);
        }
        return sheet;
    }

    private static Picture Ice()
    {
        var c = new Canvas(44, 12);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(2, 3), (12, 1), (30, 2)])
        {
            c.Plate(x, y, 9, 7, 1, Indigo[3]);
            c.Box(x + 1, y + 1, 7, 3, Cream[4]);
            c.Box(x + 1, y + 4, 7, 2, Indigo[4]);
        }
        return c.ToPicture();
    }

    /// <summary>Beside the pictures, the bitmaps of the areas on which toppings may stand.</summary>
    private sealed class BowlArchive(string name, PictureSet set) : PictureArchive(name, set)
    {
        protected override void Pack(PaintedWords words, Action<string, byte[]> add, Results results)
        {
            base.Pack(words, add, results);
            foreach (string file in (string[])["set_area.bin", "oil_hit_area.bin", "tuke_hit_area.bin", "hiyashi_hit_area.bin"])
            {
                add(file, AreaBitmap());
            }
        }

        /// <summary>Width, height, then a byte for each pixel: all within an ellipse.</summary>
        private static byte[] AreaBitmap()
        {
            byte[] bitmap = new byte[8 + AreaWidth * AreaHeight];
            BinaryPrimitives.WriteInt32BigEndian(bitmap, AreaWidth);
            BinaryPrimitives.WriteInt32BigEndian(bitmap.AsSpan(4), AreaHeight);
            for (int i = 0; i < AreaWidth * AreaHeight; i++)
            {
                double x = (i % AreaWidth + .5) * 2 / AreaWidth - 1, y = (i / AreaWidth + .5) * 2 / AreaHeight - 1;
                bitmap[8 + i] = x * x + y * y <= 1.02 ? (byte)1 : (byte)0;
            }
            return bitmap;
        }
    }
}
