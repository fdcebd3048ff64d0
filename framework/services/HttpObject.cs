using System.Globalization;
using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>One connection: it makes one exchange at a time and remembers what went wrong in the last one.</summary>
public class HttpObject(bool retryEnable = false)
{
    /// <summary>By this number a failure tells that nobody was there, or took too long.</summary>
    internal const int NO_ANSWER = -1;

    private const int TIMEOUT = 60, PAUSE_BEFORE_QUESTION = 500;

    /// <summary>The letters before every good answer of a script, and how much stands before its content.</summary>
    private const int MARK = 2, HEAD = 3;

    /// <summary>The bytes of 300 Japanese letters. No server has more to say to a player, and texts are measured letter by letter.</summary>
    private const int WORDS_MAX = 900;

    /// <summary>Ends the data of a post, so that a script knows it whole.</summary>
    private static readonly byte[] POST_MARK = [0x49, 0x96, 0x02, 0xD2];

    private string errorText_, errorTextOrg_, errorUrl_;
    private int errorCode_;
    private bool askRetry_;

    /// <summary>Ends the waiting for the answer; null between exchanges.</summary>
    private volatile TaskCompletionSource interruption_;

    /// <summary>Asks the player whether to try again when there is no connection.</summary>
    public bool IsRetryEnable { get; set; } = retryEnable;

    public bool IsConnect() => interruption_ != null;

    public int GetErrorCode() => errorCode_;

    /// <summary>What to tell the player: the server's words, or else that there is no connection.</summary>
    public string GetErrorText() => string.IsNullOrEmpty(errorText_) ? Http.DefaultText : errorText_;

    /// <summary>The last error reply as it came.</summary>
    public string GetErrorText2() => errorTextOrg_ ?? "";

    public string GetErrorUrl() => errorUrl_ ?? "";

    public int PopErrorCode() => Take(ref errorCode_, GetErrorCode());

    public string PopErrorText() => Take(ref errorText_, GetErrorText());

    public string PopErrorUrl() => Take(ref errorUrl_, GetErrorUrl());

    public byte[] Connect(string url, byte[] send, bool check) => Connect(url, send, check, false)[0];

    /// <summary>Gets a page, or posts data to it, and waits for the answer. Every failure is raised.</summary>
    /// <param name="send">Null only gets it.</param>
    /// <param name="check">The answer is a script's: it begins with "OK", or else tells a number and a text of what is wrong.</param>
    /// <param name="split">The answer is several blocks, each behind its length.</param>
    public byte[][] Connect(string url, byte[] send, bool check, bool split)
    {
        for (int failures = 1; ; failures++)
        {
            try
            {
                return Exchange(url, send, check, split);
            }
            catch (IOException) when (askRetry_)
            {
                if (failures > 1)
                {
                    JThread.Sleep(PAUSE_BEFORE_QUESTION);
                }
                if (!AsksAgain())
                {
                    throw;
                }
            }
        }
    }

    /// <summary>Nobody needs the answer any more: whoever waits for it gets a failure.</summary>
    public void Interrupt() => interruption_?.TrySetResult();

    private static T Take<T>(ref T field, T value)
    {
        field = default;
        return value;
    }

    private static bool AsksAgain()
    {
        bool japanese = Language.Japanese();
        var question = new Dialog(Config.GUI_DIALOG ? Dialog.DIALOG_ERROR : Dialog.DIALOG_YESNO, japanese ? "接続確認" : "Connection")
        {
            cmds_ = Config.GUI_DIALOG ? null : japanese ? ["再接続", "中止"] : ["Retry", "Cancel"],
        };
        question.SetText(japanese
            ? "ネットワーク接続に失敗しました。<br>電波が無いか、通信が許可されていない可能性があります。"
            : "Failure to network connection. <br>Or radio waves do not, there is a possibility that the communication is not permitted.");
        if (Config.GUI_DIALOG)
        {
            IApplication.GetCurrentApp().RunOnUiThread(() => question.Show(null), true);
            return false;
        }
        return question.Show() == Dialog.BUTTON_YES;
    }

    private byte[][] Exchange(string url, byte[] send, bool check, bool split)
    {
        if (url?.Contains("get_score.php") == true)
        {
            return ["OK\n0,0"u8.ToArray()];
        }
        (errorText_, errorTextOrg_, errorUrl_, errorCode_, askRetry_) = (null, null, null, Http.HTTP_OK, false);
        try
        {
            if (string.IsNullOrEmpty(url) || url.Contains("NULLGWDOCOMO"))
            {
                throw new IOException("There is no server for this request");
            }
            url = Http.GetHttpsUrl(url + (url.Contains('?') ? "&" : "?") + "_ts=" + TimeStamp());
            if (!Config.INTERNET && !Http.IsInside(url))
            {
                throw new IOException("インターネット通信は無効です！。Config.INTERNETを確認してください。");
            }
            if (Config.TRACE_URL && Config.PRINT)
            {
                Log.Info("[URL] " + url);
            }
            return Split(Read(Send(url, send != null && Config.POST_MARK ? [.. send, .. POST_MARK] : send), check), split);
        }
        catch
        {
            (errorUrl_, errorCode_) = (url, errorCode_ == Http.HTTP_OK ? Http.HTTP_NG : errorCode_);
            throw;
        }
    }

    /// <summary>The trusted time in the device's zone, down to the second.</summary>
    private static string TimeStamp() => DateTimeOffset.FromUnixTimeMilliseconds(ClockTime.GetTime())
        .ToOffset(Machine.Clock.ZoneOffset).ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture);

    private WebReply Send(string url, byte[] body)
    {
        var interruption = interruption_ = new(TaskCreationOptions.RunContinuationsAsynchronously);
        try
        {
            using var patience = Http.Patience.Register(Interrupt);
            var answer = interruption.Task.IsCompleted ? null : Task.Run(() => Http.GetWeb(url).Send(url, body, "application/octet-stream", TIMEOUT));
            if (answer == null || Task.WaitAny(answer, interruption.Task) != 0)
            {
                throw new IOException("interrupted");
            }
            var reply = answer.GetAwaiter().GetResult();
            askRetry_ = reply.Status == 0 && IsRetryEnable;
            return reply.Status == 0 ? throw new IOException(reply.Error, NO_ANSWER) : reply;
        }
        finally
        {
            interruption_ = null;
        }
    }

    private byte[] Read(WebReply reply, bool check)
    {
        bool good = reply.Status is >= 200 and < 300, script = check && reply.Body.Length >= MARK;
        if (good && (!check || script && reply.Body.AsSpan().StartsWith("OK"u8)))
        {
            return check ? reply.Body[Math.Min(HEAD, reply.Body.Length)..] : reply.Body;
        }
        if (good && !script)
        {
            throw new IOException($"response {reply.Body.Length} bytes");
        }
        if (script)
        {
            ReadError(reply.Body[..Math.Min(reply.Body.Length, WORDS_MAX)], good);
        }
        throw errorCode_ == Http.HTTP_OK ? new IOException($"HTTP {reply.Status}") : new ZanvoException("http error", GetErrorText(), null);
    }

    /// <summary>A script tells a number and, on the next line, a text. Anything else is a text as a whole, or a page about a broken server.</summary>
    private void ReadError(byte[] body, bool good)
    {
        errorTextOrg_ = Encoding.UTF8.GetString(body);
        string text = Encoding.UTF8.GetString(body.AsSpan(Math.Min(HEAD, body.Length)));
        string[] lines = Array.ConvertAll(text.Split('\n'), line => line.Trim());
        if (int.TryParse(lines[0], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int code) && code != Http.HTTP_OK)
        {
            (errorCode_, errorText_) = (code, lines.ElementAtOrDefault(1)?.Replace("|", "<br>"));
        }
        else if (good)
        {
            (errorCode_, errorText_) = (Http.HTTP_NG, text.Replace('<', '(').Replace('>', ')').Replace('\n', ' ').Trim());
        }
    }

    private static byte[][] Split(byte[] content, bool split)
    {
        if (!split)
        {
            return [content];
        }
        var blocks = new List<byte[]>();
        for (var stream = new ByteArrayInputStream(content); stream.Remaining > 0;)
        {
            int length = StreamUtil.ReadInt(stream);
            blocks.Add(length >= 0 ? StreamUtil.Read(stream, length) : throw new IOException($"A block can't have {length} bytes"));
        }
        return [.. blocks];
    }
}
