namespace ext.util;

/// <summary>How long steps take and how much memory they need, for developers.</summary>
public static partial class Lib
{
    private const int MemorySlots = 10, KiloByte = 1024, LineHeight = 12;

    private static readonly List<(string Tag, long Time)> calTime_ = [];
    private static readonly long[] measureMemoryList_ = new long[MemorySlots];
    private static long calStart_;

    /// <summary>Writes a line, in builds for players too if the settings ask for it.</summary>
    public static void Info(string text) => zanvo.vexa.util.Log.Info(text);

    public static void Gc() => JSystem.Gc();

    /// <summary>Begins to measure steps.</summary>
    public static void StartCalTime()
    {
        calTime_.Clear();
        calStart_ = JSystem.CurrentTimeMillis();
    }

    /// <summary>Ends a step and begins the next one.</summary>
    public static void CheckCalTime(string tag)
    {
        if (Config.DEBUG)
        {
            long now = JSystem.CurrentTimeMillis();
            calTime_.Add((tag, now - calStart_));
            calStart_ = now;
        }
    }

    /// <summary>Lists the steps with their milliseconds.</summary>
    public static void ShowCalTime(Graphics g, int x, int y)
    {
        foreach (var (tag, time) in calTime_)
        {
            g.DrawString(tag, x, y, Graphics.ANCHOR_LEFT, AppData.COLOR_FONT_RED);
            apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI_RED, time, x + g.StringWidth(tag) + 4, y + 2);
            y += LineHeight;
        }
    }

    public static void MeasureMemory(string log) => MeasureMemory(0, log);

    /// <summary>Remembers how much memory is in use.</summary>
    /// <param name="log">Begins a line that tells how much more it is than at the last call with this number; null for none.</param>
    public static void MeasureMemory(int id = 0, string log = null)
    {
        long used = GC.GetTotalMemory(true);
        if (log != null)
        {
            Info($"{log}{(log == "" ? "" : " : ")}{(used - measureMemoryList_[id]) / (float)KiloByte,8:0.00}k");
        }
        measureMemoryList_[id] = used;
    }
}
