namespace form;

/// <summary>The hall of contests, where road trips end, too. It goes on beyond the ends of its pictures, as far as the view reaches.</summary>
internal static class ContestHall
{
    /// <summary>How wide its pictures are, whose middle is that of the scene, and how high the heads before the stage.</summary>
    public const int WIDTH = 640, AUDIENCE = 50;

    /// <summary>So far from the ends of the hall's picture neither a lamp nor its light is seen.</summary>
    private const int PLAIN = 144;

    /// <summary>Draws what is seen beside the stage. Each picture covers the lamps in the one before, and the stage those of the last.</summary>
    /// <param name="hall">Where its picture begins, from the upper edge.</param>
    /// <param name="bench">The same of the judges' bench; null where nobody judges.</param>
    public static void DrawSides(ResourceManager pictures, Area scene, int hall, int light, int jumps, int? bench = null)
    {
        for (int side = 0; 2 * side < scene.Width - WIDTH; side += PLAIN)
        {
            DrawSide(side);
            DrawSide(scene.Width - WIDTH - side);
        }

        void DrawSide(int left)
        {
            pictures.DrawSeb(scene.G, scene.X + left, scene.Y + hall, RESCONTEST_HALL, light);
            if (bench is { } row)
            {
                pictures.DrawSeb(scene.G, scene.X + left, scene.Y + row, RESCONTEST_BENCH);
            }
            DrawAudience(pictures, scene, left, jumps);
        }
    }

    public static void DrawAudience(ResourceManager pictures, Area scene, int left, int jumps) =>
        pictures.DrawSeb(scene.G, scene.X + left, scene.Y + scene.Height - AUDIENCE, RESCONTEST_AUDIENCE, jumps);
}
