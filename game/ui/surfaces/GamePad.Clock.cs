namespace surface;

/// <summary>The real time and the battery, between the keys while a menu is open: the game may fill the screen.</summary>
public sealed partial class GamePad
{
    private const int MINUTE = 60_000;

    private string watchText_;

    /// <summary>The minute that the text tells.</summary>
    private long drawWatch_rangeMin = -1;

    private static bool IsMenuOpen => FormManagerBase.GetInstance().GetTopForm() is SubForm top && top.IsMenu();

    /// <summary>Draws the time around a point.</summary>
    public void DrawWatch(Graphics g, float x, float y)
    {
        long now = JSystem.CurrentTimeMillis();
        if (now / MINUTE != drawWatch_rangeMin)
        {
            drawWatch_rangeMin = now / MINUTE;
            var calendar = AppData.GetInstance().GetCalendar(now);
            watchText_ = $"{calendar.Get(JCalendar.HOUR_OF_DAY)}:{calendar.Get(JCalendar.MINUTE):00}";
        }
        g.DrawString2(watchText_, (int)x, (int)y, Graphics.ANCHOR_CENTER, Palette.Cream[4]);
    }

    /// <summary>Draws a battery that fills up to what is left; amber while it charges, red when it is nearly empty.</summary>
    public void DrawBattery(Graphics g, float x, float y)
    {
        var app = IApplication.GetCurrentApp();
        int level = app.GetBattery(), width = Math.Max(level * 13 / 100, 1);
        int color = app.IsBatteryCharging() ? Palette.Amber[3] : level < 20 ? Palette.Shu[2] : Palette.Leaf[3];
        g.DrawRect2(x, y, 17, 8, Palette.Cream[4]);
        g.FillRect(x + 17, y + 2, 2, 4, Palette.Cream[4]);
        g.FillRect(x + 2, y + 2, width, 4, color);
    }

    /// <summary>Draws time and battery around a point; a machine without a battery shows none.</summary>
    private void DrawTime(Graphics g, int x, int y)
    {
        var app = IApplication.GetCurrentApp();
        bool battery = app.GetBattery() < 100 || !app.IsBatteryCharging();
        DrawWatch(g, x - (battery ? 12 : 0), y);
        if (battery)
        {
            DrawBattery(g, x + 8, y + 2);
        }
    }
}
