namespace form;

/// <summary>
/// The title of a wide window: a counter as a landscape, the town in its bowl. It shows the season and the hour of the player's day, and
/// the town grows with the saved shop.
/// </summary>
internal sealed class WideTitlePicture(SavedShop? shop)
{
    /// <summary>When the parts of the opening come.</summary>
    private const int CURTAIN = 6, BOWL = 26, BUILDINGS = 32, BUILDING_STEP = 3, PEOPLE = 56, CURTAIN_FRAMES = 16;

    private const int HEIGHT = 360, EDGE = 232, BOWL_X = 258, BOWL_Y = 104, BOWL_ROOM = 382, CLOUD_WIDTH = 480, FAR_TOWN_HEIGHT = 82, WHEEL_TURNS = 4, LANDMARK = 4;

    /// <summary>From when to when it is night, and from when on evening.</summary>
    private const int MORNING = 5, EVENING = 16, NIGHT = 19;

    private const int NIGHT_LIGHT = unchecked((int)0xFF6678C2), EVENING_LIGHT = unchecked((int)0xFFFFE8D0);

    /// <summary>The rank with which each building comes: wheel, hut, house, tree, landmark, shop, two trees, spoon.</summary>
    private static readonly int[] ranks_ = [10, 3, 3, 3, 5, 0, 0, 0, 7];

    /// <summary>Sky and four banks of clouds, then what is far away, by season; the last ones are those of the night.</summary>
    private static readonly int[][] skies_ =
    [
        [Palette.Indigo[3], Palette.Sakura[2], Palette.Sakura[3], Palette.Skin[3], Palette.Amber[4], Palette.Skin[2]],
        [Palette.Indigo[3], Palette.Cream[4], Palette.Indigo[4], Palette.Teal[4], Palette.Grass[4], Palette.Grass[3]],
        [Palette.Indigo[3], Palette.Shu[3], Palette.Shu[4], Palette.Skin[3], Palette.Amber[4], Palette.Shu[4]],
        [Palette.Indigo[1], Palette.Sumi[2], Palette.Indigo[2], Palette.Indigo[3], Palette.Sakura[3], Palette.Sumi[3]],
        [Palette.Indigo[0], Palette.Sumi[1], Palette.Indigo[1], Palette.Sumi[2], Palette.Indigo[2], Palette.Indigo[1]],
    ];

    private static readonly int[] leaves_ = [Palette.Sakura[3], Palette.Leaf[3], Palette.Shu[3], Palette.Cream[4]];

    private static readonly int[] tops_ = [46, 74, 102, 134], drifts_ = [130, 90, 60, 40];

    private readonly ResourceManager res_ = AppData.GetInstance().resTitle_;
    private readonly int season_ = AppData.GetSeason(Calendar.Get(JCalendar.MONTH) + 1), hour_ = Calendar.Get(JCalendar.HOUR_OF_DAY);

    private static JCalendar Calendar => AppData.GetInstance().GetCalendar(JSystem.CurrentTimeMillis());

    private int[] Inks => skies_[IsNight ? skies_.Length - 1 : season_];

    public bool IsNight => hour_ is < MORNING or >= NIGHT;

    /// <summary>What evening and night lay over counter and town; null by day.</summary>
    public int? Light => IsNight ? NIGHT_LIGHT : hour_ >= EVENING ? EVENING_LIGHT : null;

    /// <summary>Sky and counter alone, for whoever stands there.</summary>
    public void DrawBackdrop(Graphics g, int width, int height, int frame)
    {
        g.FillRect(0, 0, width, EDGE, Inks[0]);
        DrawBanks(g, width, frame);
        DrawCounter(g, width, height);
    }

    /// <param name="frame">Frames since the opening began.</param>
    public void Draw(Graphics g, int frame)
    {
        var view = GameView.GetInstance();
        int width = view.GetGameWidth(), height = view.GetGameHeight();
        // A high view has more sky above the town as well as more of the counter below it.
        int sky = Math.Max(height - HEIGHT, 0) / 2;
        g.FillRect(0, 0, width, sky, Inks[0]);
        g.PushOrigin(0, sky, true);
        DrawSky(g, width, frame);
        if (Light is { } light)
        {
            g.PushBlendMode(Graphics.BLEND_LIGHT, light);
        }
        DrawCounter(g, width, height - sky);
        // In a narrow view guests pass before it.
        DrawCat(g, frame);
        int bowl = Math.Max(width - BOWL_ROOM, BOWL_X - 60);
        if (frame >= BOWL)
        {
            DrawTown(g, bowl, BOWL_Y + (frame < BOWL + 2 ? 2 : 0), frame);
        }
        if (Light != null)
        {
            g.PopBlendMode();
        }
        res_.DrawSeb(g, bowl + 190 + (int)(Lib.Sin(frame / 8 % 360) * 12), 5 + (int)(Lib.Sin(frame % 360 * 2) * 3), RESTITLE_BALLOON, 0);
        g.PopOrigin();
        DrawLeaves(g, width, height, frame);
        int rolled = Graph.Easing(-112, 0, CURTAIN_FRAMES, Math.Clamp(frame - CURTAIN, 0, CURTAIN_FRAMES), 100);
        DrawCords(g, 100 + rolled);
        res_.DrawSeb(g, 9, 4 + rolled, RESTITLE_CURTAIN, 0);
    }

    /// <summary>The cords on which the plates hang.</summary>
    private static void DrawCords(Graphics g, int y)
    {
        foreach (int x in (ReadOnlySpan<int>)[22, 232])
        {
            g.FillRect(x - 1, 0, 3, y + 118, Palette.Cedar[0]);
            g.FillRect(x, 0, 1, y + 118, Palette.Hinoki[3]);
        }
    }

    private void DrawSky(Graphics g, int width, int frame)
    {
        g.FillRect(0, 0, width, EDGE, Inks[0]);
        int sunk = hour_ is >= EVENING and < NIGHT ? (hour_ - EVENING) * 9 : 0;
        res_.DrawSeb(g, 271, 17 + sunk, RESTITLE_SUN, IsNight ? 1 : 0);
        DrawBanks(g, width, frame);
    }

    private void DrawBanks(Graphics g, int width, int frame)
    {
        int[] inks = Inks;
        for (int bank = 0; bank < tops_.Length; bank++)
        {
            g.FillRect(0, tops_[bank] + 30, width, EDGE - tops_[bank] - 30, inks[bank + 1]);
            Repeat(g, RESTITLE_CLOUDS, bank, tops_[bank], inks[bank + 1], width, frame / drifts_[bank]);
        }
        Repeat(g, RESTITLE_FAR_TOWN, 0, EDGE - FAR_TOWN_HEIGHT, inks[^1], width, 0);
    }

    /// <summary>Draws a white strip in a colour, again and again.</summary>
    private void Repeat(Graphics g, int strip, int frame, int y, int ink, int width, int shift)
    {
        g.PushBlendMode(Graphics.BLEND_COLOR, ink);
        for (int x = -(shift % CLOUD_WIDTH); x < width; x += CLOUD_WIDTH)
        {
            res_.DrawSeb(g, x, y, strip, frame);
        }
        g.PopBlendMode();
    }

    private static void DrawCounter(Graphics g, int width, int height)
    {
        g.FillRect(0, EDGE, width, height - EDGE, Palette.Hinoki[3]);
        g.FillRect(0, EDGE, width, 1, Palette.Hinoki[1]);
        g.FillRect(0, EDGE + 1, width, 1, Palette.Hinoki[4]);
        foreach (int y in (ReadOnlySpan<int>)[251, 275, 305, 341])
        {
            g.FillRect(0, y, width, 1, Palette.Hinoki[2]);
        }
        for (int i = 0; i < 28; i++)
        {
            g.FillRect(i * 157 % width, 240 + i * 47 % 118, 10 + i * 7 % 26, 1, Palette.Hinoki[2]);
        }
    }

    /// <summary>The buildings pop up one after the other, each a little too high, then come the people.</summary>
    private void DrawTown(Graphics g, int x, int y, int frame)
    {
        res_.DrawSeb(g, x, y, RESTITLE_BOWL, shop?.Region ?? 0);
        var buildings = res_.seb[RESTITLE_BUILDINGS];
        int picture = season_ * WHEEL_TURNS + frame / 9 % WHEEL_TURNS;
        for (int i = 0; i < ranks_.Length; i++)
        {
            int age = frame - BUILDINGS - BUILDING_STEP * i;
            if (age >= 0 && (shop?.Rank ?? 0) >= ranks_[i])
            {
                int top = y - (age is > 0 and < 3 ? 3 : 0);
                if (i == LANDMARK)
                {
                    res_.DrawSeb(g, x, top, RESTITLE_LANDMARK, shop?.Region ?? 0);
                }
                else
                {
                    buildings.Draw(g, x, top, picture, i);
                }
            }
        }
        if (frame < PEOPLE)
        {
            return;
        }
        res_.DrawSeb(g, x, y, RESTITLE_GUESTS, frame / 15 % 2);
        DrawVisitors(g, x, frame);
        foreach (var (left, top, phase) in (ReadOnlySpan<(int, int, int)>)[(38, 66, 0), (146, 26, 3), (342, 58, 6)])
        {
            res_.DrawSeb(g, x + left, y + top, RESTITLE_CURL, (frame / 5 + phase) % 8);
        }
    }

    /// <summary>A line of guests comes along the counter and climbs the chopsticks, up to the bowl.</summary>
    private void DrawVisitors(Graphics g, int bowl, int frame)
    {
        const int gap = 38, step = 3, people = 8, fading = 10, counter = 352;
        res_.DrawSeb(g, bowl, BOWL_Y, RESTITLE_CHOPSTICKS, 0);
        int way = (frame - PEOPLE) / step, foot = bowl - 171, end = bowl + 46;
        for (int x = way % gap - 12, number = way / gap; x < end; x += gap, number--)
        {
            Lib.SetAlpha(g, 255 * Math.Min(end - x, fading) / fading);
            res_.DrawSeb(g, x, counter - Math.Max(x - foot, 0) * 48 / 100, RESTITLE_VISITORS, 2 * (number & (people - 1)) + way / 4 % 2);
        }
        Lib.ClearAlpha(g);
    }

    /// <summary>It breathes; under the mouse it opens an eye, and by night it is awake.</summary>
    private void DrawCat(Graphics g, int frame)
    {
        bool peeks = GameView.GetInstance().IsUnderMouse(g, 12, 260, 110, 60);
        res_.DrawSeb(g, 12, 260, RESTITLE_CAT, IsNight ? 3 : peeks ? 2 : frame / 24 % 2);
    }

    private void DrawLeaves(Graphics g, int width, int height, int frame)
    {
        g.SetColor(leaves_[season_]);
        for (int i = 0; i < 46; i++)
        {
            int y = (i * 83 + frame * (2 + i % 2) / 3) % height, x = (i * 59 + y / 4 + (int)(Lib.Sin(y * 4 + i * 70) * 6)) % width;
            g.FillRect(x, y, 3 - i % 2, 1 + i % 2);
        }
    }
}
