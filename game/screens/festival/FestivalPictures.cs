namespace form;

/// <summary>The pictures of festivals, and what the night shares with the afternoon before it: sky, roofs, earth and stalls.</summary>
internal sealed class FestivalPictures : IDisposable
{
    /// <summary>How far sky and earth reach before they begin again, where the earth begins, and where stalls stand.</summary>
    public const int WIDTH = 424, HORIZON = 184, FOOT = 192;

    public const int DAY = 0, EVENING = 1, NIGHT = 2, HOURS = 3;

    /// <summary>Stalls with the width of the afternoon begin here; the player's has one width.</summary>
    private const int WIDE = 3;

    private const int BANKS = 3, COUNTER = 17, OWN_HEIGHT = 78, HEIGHT = 70, SIGN = 18;

    /// <summary>The widths of the player's stall, a partner's and a partner's in the afternoon.</summary>
    private const int OWN = 98, NARROW = 62, ROOMY = 92;

    private static readonly int[] skies_ = [Palette.Indigo[3], Palette.Indigo[3], Palette.Indigo[0]];

    private readonly ResourceManager set_ = new();

    public FestivalPictures() => set_.Load(1, AppData.RES_FES, 0);

    public void Dispose() => set_.Dispose();

    public void Put(Graphics g, int picture, int x, int y, int frame = 0) => set_.DrawSeb(g, x, y, picture, frame);

    public static void DrawSky(Area place, int hour) => place.Fill(skies_[hour]);

    /// <summary>Clouds down to the roofs. The sky changes its colours from the top down.</summary>
    /// <param name="left">Where the ground's 0 is.</param>
    /// <param name="hourOf">The hour that has come to a layer: the sky, three banks of clouds, the roofs.</param>
    public void DrawClouds(Area place, int left, int top, ReadOnlySpan<int> hourOf)
    {
        // The highest bank has gone by night.
        for (int bank = hourOf[1] == NIGHT ? 1 : 0; bank < BANKS; bank++)
        {
            Repeat(place, RESFES_CLOUDS, left, top, HOURS * bank + hourOf[bank + 1]);
        }
        Repeat(place, RESFES_ROOFS, left, top, hourOf[BANKS + 1]);
    }

    public void DrawEarth(Area place, int left, int top, int hour, bool isSnowy) => Repeat(place, RESFES_SEB_FLOOR, left, top, Ground(hour, isSnowy));

    /// <summary>How the earth and its trees look.</summary>
    public static int Ground(int hour, bool isSnowy) => isSnowy ? HOURS + hour : hour;

    /// <summary>Lays a picture side by side over the whole place.</summary>
    public void Repeat(Area place, int picture, int left, int y, int frame = 0, int width = WIDTH)
    {
        for (int x = left - (left - place.X + width - 1) / width * width; x < place.X + place.Width; x += width)
        {
            Put(place.G, picture, x, y, frame);
        }
    }

    /// <summary>A stall with two of its cooks; a bare frame if nobody has taken the place.</summary>
    /// <param name="number">From the left; 0 is the player's.</param>
    /// <param name="x">The middle of its foot.</param>
    /// <param name="top">Where the view of it ends above: its sign hangs no higher.</param>
    /// <param name="isWide">As it stands in the afternoon, with room around it.</param>
    public void DrawStall(Graphics g, int number, RamenRecipe? bowl, Clerk? left, Clerk? right, int x, int foot, bool isLit, bool isWide, int tick, int top = int.MinValue)
    {
        if (bowl == null)
        {
            Put(g, RESFES_FREE, x, foot, isWide ? 1 : 0);
            return;
        }
        bool own = number == 0;
        int kind = own || !isWide ? number : number + WIDE, width = own ? OWN : isWide ? ROOMY : NARROW, height = own ? OWN_HEIGHT : HEIGHT, lit = isLit ? 1 : 0;
        Put(g, RESFES_SEB_STORE, x, foot, 2 * kind + lit);
        DrawCook(g, left, x - width / 4, foot - COUNTER, 1, tick);
        DrawCook(g, right, x + width * 23 / 100, foot - COUNTER, 2, tick + 9);
        Put(g, RESFES_COUNTER, x, foot, kind);
        Put(g, RESFES_STEAM, x + 1, foot - 32, tick + 5 * number);
        Put(g, RESFES_AWNING, x, foot, kind);
        Put(g, RESFES_SIGN, x, Math.Max(foot - height + 5, top + SIGN), own ? 0 : 1 + bowl.soup_.GetFeatureIndex() % 4);
        for (int side = -1; side <= 1; side += 2)
        {
            Put(g, own ? RESFES_BIG_LANTERN : RESFES_LANTERN, x + side * (width / 2 - 2), foot - height + (own ? 20 : 19) + (tick / 24 + number) % 2, lit);
        }
    }

    private static void DrawCook(Graphics g, Clerk? cook, int x, int y, int way, int tick)
    {
        int pose = RESCLERK_SEB_WAIT_UP + way;
        cook?.Draw(g, x, y, pose, tick % AppData.GetInstance().resClerk_.seb[pose].GetMaxFrame());
    }
}
