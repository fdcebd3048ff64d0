namespace form;

/// <summary>The rooms of a shop, as they are or would be.</summary>
internal static class ShopPicture
{
    /// <summary>How far the walls stand above the floor.</summary>
    private const int WALLS = 30;

    /// <param name="pattern">The parts of its interior, as <see cref="StorePattern"/> counts them.</param>
    public static void Draw(Area place, StoreInfo shop, int[] pattern)
    {
        int[] box = shop.GetBBox();
        Draw(Frame(place), shop, pattern, null, -box[2] / 2, (WALLS - box[3]) / 2);
    }

    /// <summary>The part of a shop that is about to change: great rooms at half their size, and as much around its middle as there is room for.</summary>
    /// <param name="glow">How brightly each part glows; null for none.</param>
    /// <param name="middle">See <see cref="MiddleOf"/>.</param>
    public static void DrawPart(Area place, StoreInfo shop, int[] pattern, int[]? glow, (int X, int Y) middle)
    {
        var room = Frame(place);
        int[] box = shop.GetBBox();
        int size = box[2] > room.Width * 3 / 2 ? 2 : 1;
        int x = Fit(middle.X, box[2], room.Width * size), y = WALLS + Fit(middle.Y + WALLS, box[3] + WALLS, room.Height * size);
        Draw(room, shop, pattern, glow, x, y, size);
    }

    private static Area Frame(Area place) => place.Plate(Palette.Cedar[0], Palette.Indigo[1]).Inset(1);

    /// <summary>Draws a shop whose box begins at a place from the room's middle.</summary>
    private static void Draw(Area room, StoreInfo shop, int[] pattern, int[]? glow, int x, int y, int size = 1)
    {
        var g = room.G;
        room.Clip();
        Lib.BeginScale(g, room.X + room.Width / 2, room.Y + room.Height / 2, 1f / size);
        shop.Draw(g, x, y, pattern, false, -1, -1, glow);
        Lib.EndScale(g);
        g.PopClip();
    }

    /// <summary>Where a part of the interior has its middle, which stands a little above that of its cells: from the upper left corner of the shop's box.</summary>
    /// <param name="part">As <see cref="StorePattern"/> counts them.</param>
    public static (int X, int Y) MiddleOf(StoreInfo shop, int part)
    {
        int[] box = shop.GetBBox(0, 0);
        (int left, int top, int count, int x, int y) = (box[0], box[1], 0, 0, 0);
        for (int row = 0; row < shop.GetHeight(); row++)
        {
            for (int column = 0; column < shop.GetWidth(); column++)
            {
                if (Has(shop.chips_[row][column].Interior, part, row == 0 || column == 0))
                {
                    count++;
                    x += MapBase.GetIsometricX(column, row, ShopMap.STEP_X) - left;
                    y += MapBase.GetIsometricY(column, row, ShopMap.STEP_Y) - top;
                }
            }
        }
        return count == 0 ? (box[2] / 2, box[3] / 2) : (x / count, y / count);
    }

    private static bool Has(ShopChip.Store cell, int part, bool isAtWall) => part switch
    {
        StorePattern.ID_ENTRANCE => cell.GetPartsType() == StoreParts.TYPE_ENTRANCE,
        StorePattern.ID_COUNTER => cell.GetPartsType() == StoreParts.TYPE_COUNTER,
        _ => cell.floorType_ is not (-1 or StoreParts.TYPE_KITCHEN_FLOOR) && (isAtWall || part != StorePattern.ID_WALL),
    };

    /// <summary>Where something of a length begins, from the middle of a view, so that a place in it is as near to that middle as can be without a gap at the edge.</summary>
    private static int Fit(int place, int length, int view) => length <= view ? -length / 2 : Math.Clamp(-place, view / 2 - length, -view / 2);
}
