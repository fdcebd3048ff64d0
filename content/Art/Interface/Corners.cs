namespace Noren.Content.Art;

/// <summary>Corners of the house and the street, at the foot of a sheet whose list is short. What lies above one goes on as its uppermost row does.</summary>
public static class Corners
{
    private const int Width = 214, Height = 176, Ledge = Height - 54, LedgeHeight = 12, Window = Ledge - 74, Seam = 9, Plank = 20;

    /// <summary>By day and at night in turn. Those with a window come last: they can be cut off anywhere above it.</summary>
    public static IEnumerable<Picture> All() => [Street(), Evening(), Morning(), Night()];

    /// <summary>A guest looks over the ledge at what he has ordered.</summary>
    private static Picture Evening()
    {
        var picture = Lanterns(37, 177).Put((Speakers.Guests[0] with { Scale = 1.5, Mood = Mood.Smiling }).Draw(), 107, Ledge + 7);
        PutCounter(picture);
        var steam = new Canvas(60, 40);
        foreach (int x in (ReadOnlySpan<int>)[6, 48])
        {
            steam.Fill(steam.Stroke(2.4, Curves.Through((x, 38), (x + 4, 28), (x - 1, 18), (x + 3, 8))), Cream[4]);
        }
        return picture.Put(Ramen(88), 63, Height - 66).Put(steam.Washed(Cream[4].Wash(150)), 78, Height - 92).Put(KitchenScenery.SleepingCat(), 0, 148, Height - 8);
    }

    /// <summary>A wall, open where the game shows the window.</summary>
    private static Picture Wall(Ink ink) => new Picture(Width, Height).Put(Pictures.Plain(Width, Window, ink), 0, 0);

    /// <summary>Bowls that were washed below the window, and the cat that waits for the postman.</summary>
    private static Picture Morning()
    {
        var picture = Wall(Hinoki[4]);
        PutMenu(picture, 8, 26, 44);
        picture.Put(Icons.Draw(ThingIcons.Clock, 30), 172, Window - 38);
        PutCounter(picture);
        Action<Canvas>[] things = [IngredientIcons.SoySauce, IngredientIcons.Salt, ThingIcons.Cup];
        for (int i = 0; i < things.Length; i++)
        {
            picture.Put(Icons.Draw(things[i], 24), 82 + 20 * i, Ledge - 19);
        }
        for (int bowl = 0; bowl < 4; bowl++)
        {
            picture.Put(BigBowl.Empty(bowl % 2 == 0 ? Indigo : Shu, 62), 14, Height - 50 - 9 * bowl);
        }
        return picture.Put(KitchenScenery.WatchingCat(), 0, 156, Height - 6);
    }

    /// <summary>Neighbours at noon.</summary>
    private static Picture Street()
    {
        const int top = Height - 106;
        var picture = Pictures.Plain(Width, Height, Indigo[4]).Put(Scenes.Bunting(Width), 0, 14);
        for (int place = 0; place < 3; place++)
        {
            picture.Put(FriendStreet.Terraces(), place, place * FriendStreet.Wide, top);
        }
        PutShop(picture, 0, 2, top + 14, Speakers.Investors[4], ThingIcons.Bowl);
        PutShop(picture, 1, 134, top + 14, Speakers.Investors[3], ToppingIcons.Naruto);
        return picture.Put((Speakers.Guests[1] with { Mood = Mood.Smiling }).Draw(), 107, top + 101);
    }

    private static void PutShop(Picture picture, int look, int x, int y, Figure owner, Action<Canvas> sign)
    {
        picture.Put(FriendStreet.Houses(), 3 * look, x, y);
        picture.Put(new Picture(60, 44).Put((owner with { Mood = Mood.Smiling }).Draw(), 20, 56), x + 9, y + 22);
        picture.Put(FriendStreet.Bowls(), look, x + 48, y + 55).Put(FriendStreet.Fronts(), 2 * look, x, y).Put(Icons.Draw(sign, 14), x + 32, y + 4);
    }

    /// <summary>The house cat dreams, the other one waves at the moon.</summary>
    private static Picture Night()
    {
        var picture = Wall(Cedar[1]);
        PutMenu(picture, 150, 168, 186);
        PutCounter(picture);
        return picture.Put(BackRoom.LuckyCat(), 24, Ledge - 33).Put(Icons.Draw(ThingIcons.Cup, 24), 52, Ledge - 19).Put(KitchenScenery.SleepingCat(), 0, 110, Height - 10);
    }

    /// <summary>Planks with lanterns on long cords, each in its light.</summary>
    private static Picture Lanterns(params ReadOnlySpan<int> places)
    {
        var c = new Canvas(Width, Height);
        c.Box(0, 0, Width, Height, Cedar[1]);
        foreach (int x in places)
        {
            c.Fill(c.Disc(x, Ledge - 41, 32), Cedar[2]);
        }
        for (int x = Seam; x < Width; x += Plank)
        {
            for (int y = 0; y < Height; y++)
            {
                c[x, y] = c[x, y].Darker();
            }
        }
        var picture = c.ToPicture();
        foreach (int x in places)
        {
            picture.Put(Pictures.Plain(2, Ledge - 62, Sumi[1]), x - 1, 0).Put(Curves.Piece(34, 46, KitchenScenery.PaintLantern), x - 17, Ledge - 64);
        }
        return picture;
    }

    /// <summary>Dishes on strips of paper, too small to be read.</summary>
    private static void PutMenu(Picture picture, params ReadOnlySpan<int> places)
    {
        var c = new Canvas(13, 32);
        c.Box(0, 0, 13, 32, Cream[4]);
        c.Box(1, 28, 11, 2, Shu[2]);
        for (int y = 4; y < 24; y += 8)
        {
            c.Box(3, y, 7, 1, Sumi[1]);
            c.Box(6, y, 1, 6, Sumi[1]);
            c.Box(4, y + 3, 5, 1, Sumi[1]);
        }
        c.Line(1);
        foreach (int x in places)
        {
            picture.Put(c.ToPicture(), x, Window - 38);
        }
    }

    private static void PutCounter(Picture picture)
    {
        foreach (var (top, height, ink) in (ReadOnlySpan<(int, int, Ink)>)
        [
            (0, LedgeHeight, Cedar[2]), (0, 1, Cedar[0]), (1, 4, Hinoki[4]), (4, 1, Hinoki[2]), (5, 1, Cedar[3]), (LedgeHeight - 2, 1, Cedar[1]), (LedgeHeight - 1, 1, Cedar[0]),
            (LedgeHeight, Height - Ledge - LedgeHeight, Hinoki[3]), (LedgeHeight, 1, Hinoki[4]), (LedgeHeight + 17, 1, Hinoki[2]), (LedgeHeight + 18, 1, Hinoki[4]),
        ])
        {
            picture.Put(Pictures.Plain(Width, height, ink), 0, Ledge + top);
        }
    }

    /// <summary>A bowl with everything on it.</summary>
    internal static Picture Ramen(int width)
    {
        var bowl = BigBowl.Draw(Indigo, Amber, width);
        foreach (var (topping, x, y, size) in (ReadOnlySpan<(Action<Canvas>, int, int, int)>)[(ToppingIcons.Seaweed, 58, -2, 26), (ToppingIcons.Pork, 16, 6, 28), (ToppingIcons.Egg, 44, 14, 22), (ToppingIcons.Naruto, 34, 26, 16)])
        {
            bowl.Put(Icons.Draw(topping, size * width / 88), x * width / 88, y * width / 88);
        }
        return bowl;
    }

    /// <summary>A frame of what moves elsewhere.</summary>
    private static Picture Put(this Picture picture, IEnumerable<Cel> cels, int frame, int x, int y)
    {
        var cel = cels.ElementAt(frame);
        return picture.Put(cel.Picture!, x + cel.X, y + cel.Y);
    }
}
