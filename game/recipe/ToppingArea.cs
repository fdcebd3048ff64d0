using System.Buffers.Binary;

namespace game;

/// <summary>The cells of a dish on which a topping's foot may stand.</summary>
public sealed class ToppingArea
{
    private const int HEAD = 8, SEARCH_MAX = 1000;

    private readonly byte[] file_;

    /// <param name="file">Width and height, then a byte for each cell, row by row: not 0 where a topping may stand.</param>
    public ToppingArea(byte[] file)
    {
        file_ = file;
        Width = BinaryPrimitives.ReadInt32BigEndian(file);
        Height = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(4));
        if (Width < 1 || Height < 1 || file.Length - HEAD < (long)Width * Height)
        {
            throw new InvalidDataException("A topping area has no cells.");
        }
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Reads the area of a kind of dish, one of the types of <see cref="Bowl"/>.</summary>
    public static ToppingArea Load(int dish) =>
        new(new JarInflater(RecordStore.ReadRecord(1, AppData.RES_BOWL)).GetData(Bowl.TOPPING_AREA_FILE[dish]));

    public bool Allows(int x, int y) => Contains(x, y) && file_[HEAD + y * Width + x] != 0;

    /// <summary>
    /// Where a topping goes that is led to a cell: there if it may stand there, else to the first free cell on the way to the middle. Null leaves it
    /// where it was.
    /// </summary>
    public (int X, int Y)? Lead(int x, int y)
    {
        if (Allows(x, y))
        {
            return (x, y);
        }
        float dx = x - Width / 2, dy = y - Height / 2, way = Math.Max(MathF.Sqrt(dx * dx + dy * dy), 1);
        for (int i = 0; i < SEARCH_MAX; i++)
        {
            var cell = (X: (int)(x - i * dx / way), Y: (int)(y - i * dy / way));
            if (Allows(cell.X, cell.Y))
            {
                return cell;
            }
        }
        return null;
    }

    /// <summary>The middle or, if something lies there, the place around it that is farthest from all toppings.</summary>
    public (int X, int Y) FindRoom(IEnumerable<RamenRecipe.Topping> toppings)
    {
        (int X, int Y) middle = (Width / 2, Height / 2), best = middle;
        int room = Room(middle);
        for (int angle = 0; angle < 360; angle += 30)
        {
            // A topping rises from its foot: behind the middle it would soon stand on the bowl's wall.
            float down = Lib.Sin(angle) * Height * 0.3f;
            var place = (X: middle.X + (int)(Lib.Cos(angle) * Width * 0.3f), Y: middle.Y + (int)(down < 0 ? down / 2 : down));
            if (Allows(place.X, place.Y) && Room(place) > room)
            {
                (best, room) = (place, Room(place));
            }
        }
        return best;

        // Seen from the table, a step back or forth is twice as long as one aside.
        int Room((int X, int Y) place) => toppings.Select(topping => Math.Abs(topping.x_ - place.X) + 2 * Math.Abs(topping.y_ - place.Y)).DefaultIfEmpty(int.MaxValue).Min();
    }

    private bool Contains(int x, int y) => x >= 0 && x < Width && y >= 0 && y < Height;
}
