using System.Diagnostics;

namespace ext.util;

/// <summary>Measuring time and memory, names of files, messages, and scripts on a server.</summary>
public static class LibSystem
{
    private const int MemorySlots = 10, KiloByte = 1024, LineHeight = 12;

    private static readonly List<(string Tag, long Time)> calTime_ = [];

    private static readonly long[] measureMemoryList_ = new long[MemorySlots];

    private static long calStart_;

    private static string host_ = "";

    extension(Lib)
    {
        /// <summary>Writes a line, in builds for players too if the settings ask for it.</summary>
        public static void Info(string text) => zanvo.vexa.util.Log.Info(text);

        public static void Gc() => JSystem.Gc();

        /// <summary>Begins to measure steps.</summary>
        public static void StartCalTime()
        {
            calTime_.Clear();
            calStart_ = Stopwatch.GetTimestamp();
        }

        /// <summary>Ends a step and begins the next one.</summary>
        public static void CheckCalTime(string tag)
        {
            if (Config.DEBUG)
            {
                calTime_.Add((tag, (long)Stopwatch.GetElapsedTime(calStart_).TotalMilliseconds));
                calStart_ = Stopwatch.GetTimestamp();
            }
        }

        /// <summary>Lists the steps with their milliseconds.</summary>
        public static void ShowCalTime(Graphics g, int x, int y)
        {
            foreach (var (tag, time) in calTime_)
            {
                g.DrawString(tag, x, y, Graphics.ANCHOR_LEFT, AppData.COLOR_FONT_RED);
                Lib.apdat_.DrawNumImage(g, RESCOM_SEB_NUM_MINI_RED, time, x + g.StringWidth(tag) + 4, y + 2);
                y += LineHeight;
            }
        }

        public static void MeasureMemory(string log) => Lib.MeasureMemory(0, log);

        /// <summary>Remembers how much memory is in use.</summary>
        /// <param name="log">Begins a line that tells how much more it is than at the last call with this number; null for none.</param>
        public static void MeasureMemory(int id = 0, string log = null)
        {
            long used = GC.GetTotalMemory(true);
            if (log != null)
            {
                Lib.Info($"{log}{(log == "" ? "" : " : ")}{(used - measureMemoryList_[id]) / (float)KiloByte,8:0.00}k");
            }
            measureMemoryList_[id] = used;
        }

        /// <summary>What stands behind the last folder.</summary>
        public static string GetFileName(string path) => path?[(path.LastIndexOfAny(['\\', '/']) + 1)..];

        public static string GetFileNameWithoutExtension(string path) =>
            Lib.GetFileName(path) is { } name && name.LastIndexOf('.') is >= 0 and var dot ? name[..dot] : Lib.GetFileName(path);

        /// <summary>What stands before the last backslash, or null.</summary>
        public static string GetDirectoryName(string path) => path != null && path.LastIndexOf('\\') is >= 0 and var end ? path[..end] : null;

        /// <summary>Puts names into their places. A name may follow its place and a TAB; the others fill the gaps in their order.</summary>
        public static string[] AdjustIndexedFileList(string[] filelist)
        {
            var places = new SortedDictionary<int, string>();
            var others = new Queue<string>();
            foreach (string line in filelist.Where(line => !string.IsNullOrWhiteSpace(line)))
            {
                if (StringUtil.Split(line, "\t") is [var place, var name, ..])
                {
                    places[JInteger.ParseInt(place)] = name;
                }
                else
                {
                    others.Enqueue(line.Trim());
                }
            }
            var list = new List<string>();
            while (others.Count > 0 || places.Count > 0 && places.Keys.Last() >= list.Count)
            {
                list.Add(places.TryGetValue(list.Count, out string name) || others.TryDequeue(out name) ? name : null);
            }
            return [.. list];
        }

        public static void Log(object obj) => Lib.Log(obj?.ToString() ?? "");

        /// <summary>A message of the tutorial.</summary>
        public static SubForm CreateTutorial(string text) => SubForm.MakeDialog(Language.LT("※チュートリアル<br><0>", text));

        /// <summary>Tells the player about a failure and waits until it is read.</summary>
        public static void ShowDialog(string str) => new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ").SetText(str).Show();

        /// <summary>Sets the server of <see cref="ConnectPHP"/>.</summary>
        public static void SetHost(string host) => host_ = string.IsNullOrEmpty(host) ? "" : $"http://{host.TrimEnd('/')}/";

        /// <summary>Asks a script and answers its reply. It waits, so only workers call it.</summary>
        public static byte[] ConnectPHP(string cgi) => Http.Connect(host_ == "" ? "" : $"{host_}{Http.ScriptFolder}{cgi}", null, false);
    }
}
