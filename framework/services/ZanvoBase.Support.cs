#nullable enable
using System.Globalization;
using System.Text;

namespace zanvo.vexa.ui;

/// <summary>
/// A report for a support server, where the settings name one, and what it hands back under a code. Both wait for the server, so workers call them.
/// </summary>
public partial class ZanvoBase
{
    /// <summary>What travels at once, and the most that is taken from a server.</summary>
    private const int SP_PIECE = 1 << 20, SP_MAX = 16 << 20;

    /// <summary>The server has nothing under the code.</summary>
    private const int SP_NOTHING = -200;

    /// <summary>A piece of a report: its words are the file "info", the data is "save".</summary>
    public sealed record SpTask(string File, byte[] Data, int Position);

    /// <summary>Where reports go; empty when there is no such server.</summary>
    public static string URL_SP => Config.URL_SP ?? "";

    /// <summary>Sends a report in pieces.</summary>
    /// <param name="progress">Gets 0 to 100.</param>
    /// <param name="name">Who sends it, if he wants to say.</param>
    public static void SpOut(Action<int>? progress, byte[] data, string name, string infomation, Exception? error) =>
        new SpReport(data, name, infomation, error).Send(progress);

    /// <summary>Fetches what lies under a code, which is deleted there when all of it has come and is good. Empty when there is nothing.</summary>
    /// <param name="isGood">Looks at it first, and keeps it; without this all is good.</param>
    public static byte[] SpIn(Action<int>? progress, string code, Func<byte[], bool>? isGood = null)
    {
        progress?.Invoke(0);
        string address = $"{URL_SP}&ver={Config.APPLI_VERSION}", file = code == "" ? "save.bin" : URLEncoder.Encode(code) + ".bin";
        string[] size = GetText(instance_.HttpConnect($"{address}&load={file}&size=1", null, false)).Split('\n');
        if (size[0].StartsWith("NG", StringComparison.Ordinal))
        {
            return size.Length > 1 && ToInt(size[1]) == SP_NOTHING ? [] : throw new IOException("The support server refuses the file");
        }
        if (!int.TryParse(size[0], NumberStyles.None, CultureInfo.InvariantCulture, out int length) || length > SP_MAX)
        {
            throw new IOException($"No file can have the size {size[0]}");
        }
        byte[] data = new byte[length];
        for (int position = 0; position < length; position += SP_PIECE)
        {
            int count = Math.Min(SP_PIECE, length - position);
            byte[] piece = instance_.HttpConnect($"{address}&load={file}&pos={position}&len={count}", null, false);
            if (piece.Length != count)
            {
                throw new IOException($"{piece.Length} bytes came in place of {count}");
            }
            piece.CopyTo(data, position);
            progress?.Invoke((int)((position + count) * 100L / length));
        }
        if (isGood?.Invoke(data) != false && code != "" && !Config.DEBUG)
        {
            instance_.HttpConnect($"{address}&delete={file}", null, true);
        }
        return data;
    }

    /// <summary>The report's words, then the data in pieces. Who the player is to the services isn't in it.</summary>
    public static SpTask[] MakeSendDataTask(byte[] data, string infomation, Exception? error)
    {
        var report = new StringBuilder($"dev={Config.GetPlatform()}\nver={Config.APPLI_VERSION}\nlocale={JLocale.GetDefault()}\n");
        report.Append(infomation).Append(infomation == "" || infomation.EndsWith('\n') ? "" : "\n");
        if (error != null)
        {
            string text = error.ToString(), type = error.GetType().Name;
            report.Append("error=").Append(text.AsSpan(Math.Max(text.IndexOf(type, StringComparison.Ordinal), 0)));
        }
        return
        [
            new("info", Encoding.UTF8.GetBytes(report.ToString()), 0),
            .. data.Chunk(SP_PIECE).Select((piece, i) => new SpTask("save", piece, i)),
        ];
    }
}
