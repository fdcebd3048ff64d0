namespace form;

/// <summary>What is seen through the windows of a page: the same hour and weather as in town.</summary>
internal static class Outlook
{
    private const int HOURS = 4, DAY = 1, EVENING = 2, NIGHT = 3, CLEAR = 0, RAINY = 1, SNOWY = 2;

    /// <summary>The glass between the window's posts.</summary>
    private const int PANE_X = 7, PANE_Y = 5, PANE_STEP = 69, PANE_WIDTH = 66, PANE_HEIGHT = 72, PANES = 3;

    private const int DROPS = 21, DROP = 5, FLAKE = 2, DUSK = 130;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>The sun shines in.</summary>
    public static bool IsSunny => Hour <= DAY && Weather == CLEAR;

    public static bool IsNight => Hour == NIGHT;

    /// <summary>Before a game begins it is a fine day. Beside a festival the town lies under that one's sky.</summary>
    private static int Hour => Hub.save_ == null ? DAY
        : Hub.frmGame_?.GetForeignLight() is not { } light ? Hub.GetTimeZone()
        : LampLight.GetDarkness(light) > 0 ? NIGHT : light == Graphics.WHITE ? DAY : EVENING;

    private static int Weather => Hub.player_ == null ? CLEAR : Hub.player_.IsRainy ? RAINY : Hub.ShownSeason == AppData.WINTER ? SNOWY : CLEAR;

    /// <summary>The window over a counter, 218 by 84.</summary>
    public static void DrawWindow(Graphics g, int x, int y, int frame)
    {
        int weather = Weather;
        Hub.resWindow_.DrawSeb(g, x, y, RESWINDOW_OUTLOOK, HOURS * weather + Hour);
        for (int i = 0; i < DROPS && weather != CLEAR; i++)
        {
            var (width, height, fallen) = weather == RAINY ? (1, DROP, frame * (4 + i % 3)) : (FLAKE, FLAKE, frame * (2 + i % 3) / 6);
            int across = (i * 197 + i * i * 31) % (PANE_WIDTH - width), along = (i * 113 + fallen) % (PANE_HEIGHT - height);
            g.FillRect(x + PANE_X + i % PANES * PANE_STEP + across, y + PANE_Y + along, width, height, Palette.Steel[4]);
        }
    }

    /// <summary>Through a small window, no larger than a pane, one sees the same roofs.</summary>
    public static void Draw(Area glass, int frame)
    {
        glass.Clip();
        DrawWindow(glass.G, glass.X + (glass.Width - PANE_WIDTH) / 2 - PANE_X - PANE_STEP, glass.Y + glass.Height - PANE_Y - PANE_HEIGHT, frame);
        glass.G.PopClip();
    }

    /// <summary>Lays the evening and the weather over a street that was painted by day.</summary>
    public static void Cover(Area street, int frame)
    {
        int darkness = LampLight.GetDarkness(Hub.GetTimeZoneColor());
        if (darkness > 0)
        {
            Lib.FillAlpha(street.G, true, Palette.Indigo[0], street.X, street.Y, street.Width, street.Height, DUSK * darkness / 100);
        }
        if (Weather == RAINY)
        {
            SeasonDrift.DrawRain(street.G, street, 0, 0, darkness, frame);
        }
        else if (Weather == SNOWY)
        {
            SeasonDrift.Draw(street.G, street, 0, 0, AppData.WINTER, darkness, frame);
        }
    }
}
