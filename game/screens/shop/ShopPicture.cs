namespace form;

/// <summary>The rooms of a shop, as they are or would be.</summary>
internal static class ShopPicture
{
    /// <summary>How far the walls stand above the floor.</summary>
    private const int WALLS = 30;

    /// <param name="pattern">The parts of its interior, as <see cref="StorePattern"/> counts them.</param>
    /// <param name="glow">How brightly each part glows; null for none.</param>
    /// <param name="showsWalls">Where there isn't room for all of it, the walls are seen and not the door.</param>
    public static void Draw(Area place, StoreInfo shop, int[] pattern, int[]? glow = null, bool showsWalls = false)
    {
        var g = place.G;
        var room = place.Plate(Palette.Cedar[0], Palette.Indigo[1]).Inset(1);
        int[] box = shop.GetBBox();
        int x = room.X + (room.Width - box[2]) / 2, y = room.Y + Math.Max((room.Height - box[3] + WALLS) / 2, showsWalls ? WALLS : int.MinValue);
        room.Clip();
        shop.Draw(g, x, y, pattern, false, -1, -1, glow);
        g.PopClip();
    }
}
