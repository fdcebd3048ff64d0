namespace form;

/// <summary>The rooms of a shop, as they are or would be.</summary>
internal static class ShopPicture
{
    /// <summary>How far the walls stand above the floor.</summary>
    private const int WALLS = 30;

    /// <param name="pattern">The parts of its interior, as <see cref="StorePattern"/> counts them.</param>
    public static void Draw(Area place, StoreInfo shop, int[] pattern)
    {
        var room = place.Plate(Palette.Cedar[0], Palette.Indigo[1]).Inset(1);
        int[] box = shop.GetBBox();
        room.Clip();
        shop.Draw(place.G, room.X + (room.Width - box[2]) / 2, room.Y + (room.Height - box[3] + WALLS) / 2, pattern, false, -1, -1, null);
        place.G.PopClip();
    }

    /// <summary>Great rooms at half their size, so that one sees what is chosen.</summary>
    /// <param name="glow">How brightly each part glows; null for none.</param>
    /// <param name="showsWalls">Where there isn't room for all of it, the walls are seen and not the door.</param>
    public static void DrawWhole(Area place, StoreInfo shop, int[] pattern, int[]? glow, bool showsWalls)
    {
        var g = place.G;
        var room = place.Plate(Palette.Cedar[0], Palette.Indigo[1]).Inset(1);
        int[] box = shop.GetBBox();
        int size = box[2] > room.Width * 3 / 2 ? 2 : 1, height = room.Height * size;
        int x = -box[2] / 2, y = Math.Max((WALLS - box[3]) / 2, showsWalls ? WALLS - height / 2 : int.MinValue);
        room.Clip();
        Lib.BeginScale(g, room.X + room.Width / 2, room.Y + room.Height / 2, 1f / size);
        shop.Draw(g, x, y, pattern, false, -1, -1, glow);
        Lib.EndScale(g);
        g.PopClip();
    }
}
