namespace form;

/// <summary>The table at which bowls are entered and judged, with the sky and the cloths behind it, and everybody as large dolls.</summary>
internal sealed class EntryPictures : ResourceManager
{
    public const int EDGE = 6;

    private const int CLOUDS = 30, BALLOON_HEIGHT = 18;

    /// <summary>What soup and noodles take side by side.</summary>
    private const int PAIR = 31;

    public EntryPictures() => Load(1, AppData.RES_ENTRY, 0);

    public void DrawSky(Area sky)
    {
        sky.Fill(Palette.Indigo[1]);
        DrawClouds(sky, surface.Desk.IsWide ? sky.Height - 126 : -CLOUDS, RESENTRY_CLOUDS_FAR, Palette.Indigo[3]);
        DrawClouds(sky, sky.Height - 58, RESENTRY_CLOUDS_NEAR, Palette.Sakura[3]);
    }

    /// <summary>Cloth on a rod, in the colour of those who stand before it.</summary>
    public static void DrawCurtain(Area place, int[] ramp, int flaps = 3)
    {
        var cloth = place.Inset(3, 3, 3, 0);
        cloth.Fill(ramp[1]);
        cloth.At(0, cloth.Height - 8, cloth.Width, 2).Fill(ramp[3]);
        cloth.Bottom(1).Fill(ramp[0]);
        for (int flap = 1; flap < flaps; flap++)
        {
            cloth.At(flap * cloth.Width / flaps, 9, 1, cloth.Height - 9).Fill(ramp[0]);
        }
        var rod = place.Top(5);
        rod.Fill(Palette.Cedar[0]);
        rod.Inset(1).Fill(Palette.Cedar[2]);
        rod.At(1, 1, rod.Width - 2, 1).Fill(Palette.Cedar[4]);
        rod.Left(5).Plate(Palette.Amber[0], Palette.Amber[3]);
        rod.Right(5).Plate(Palette.Amber[0], Palette.Amber[3]);
    }

    public static void DrawWood(Area wood)
    {
        wood.Fill(Palette.Hinoki[3]);
        wood.Top(1).Fill(Palette.Hinoki[1]);
        wood.At(0, 1, wood.Width, 1).Fill(Palette.Hinoki[4]);
        wood.At(0, 14, wood.Width, 1).Fill(Palette.Hinoki[2]);
        wood.At(0, 32, wood.Width, 1).Fill(Palette.Hinoki[2]);
        var edge = wood.Bottom(EDGE);
        edge.Fill(Palette.Cedar[2]);
        edge.Top(1).Fill(Palette.Cedar[4]);
        edge.Bottom(1).Fill(Palette.Cedar[0]);
    }

    public void DrawDoll(Graphics g, int x, int y, int head, int face, int body)
    {
        DrawSeb(g, x, y, body);
        DrawSeb(g, x, y, RESENTRY_HEAD + head, face);
    }

    /// <summary>The soup and the noodles that somebody loves, in a balloon whose middle is given; answers its upper edge.</summary>
    /// <param name="soup">A frame of its pictures, with colours or without; the same for noodles.</param>
    /// <param name="isSpecial">Who counts for more than the others has a star.</param>
    /// <param name="room">From one balloon to the next. Where there is little the noodles stand below the soup.</param>
    public int DrawLikes(Graphics g, int middle, int top, int soup, int noodles, bool isSpecial, int room = PAIR)
    {
        var (width, height, x, y) = room < PAIR ? (20, 33, 3, 17) : (34, BALLOON_HEIGHT, 18, 2);
        var balloon = new Area(null, g, middle - width / 2, top + BALLOON_HEIGHT - height, width, height);
        balloon.Plate(Palette.Indigo[1], Palette.Cream[4]);
        for (int row = 0; row < 4; row++)
        {
            balloon.At(width / 2 - 3 + row, height - 1 + row, 7 - 2 * row, 1).Fill(Palette.Indigo[1]);
            balloon.At(width / 2 - 2 + row, height - 1 + row, 5 - 2 * row, 1).Fill(Palette.Cream[4]);
        }
        DrawSeb(g, balloon.X + 3, balloon.Y + 2, RESENTRY_SOUP, soup);
        DrawSeb(g, balloon.X + x, balloon.Y + y, RESENTRY_NOODLES, noodles);
        if (isSpecial)
        {
            DrawSeb(g, middle - 20, top + 9, RESENTRY_STAR_SMALL);
        }
        return balloon.Y;
    }

    private void DrawClouds(Area sky, int top, int picture, int color)
    {
        const int width = 320;
        for (int x = 0; x < sky.Width; x += width)
        {
            DrawSeb(sky.G, sky.X + x, sky.Y + top, picture);
        }
        sky.Inset(0, top + CLOUDS, 0, 0).Fill(color);
    }
}
