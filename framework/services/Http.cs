using System.Globalization;
using System.Text;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Requests to the game's servers. They wait for the reply, so workers make them. Without a server every request fails at once.</summary>
public static class Http
{
    /// <summary>The reply wasn't one of the scripts'.</summary>
    public const int ERROR_CONNECTION = -98;

    private const int TIMEOUT = 60, GOOD = 200;

    /// <summary>Ends the data of a post, so that a script knows it whole.</summary>
    private static readonly byte[] POST_MARK = [0x49, 0x96, 0x02, 0xD2];

    private static Failure last_ = new(0, "", "");

    /// <summary>What went wrong in the last request, whoever made it; code 0 when it went well.</summary>
    private sealed record Failure(int Code, string Text, string Url);

    public static int GetErrorCode() => last_.Code;

    /// <summary>What a script said is wrong; empty when there was no answer.</summary>
    public static string GetErrorText() => last_.Text;

    public static string GetErrorUrl() => last_.Url;

    /// <summary>Where the product's scripts lie on its server.</summary>
    public static string ScriptFolder => $"android/gm{Config.PID}/cgi/";

    /// <summary>Gets a page, or posts data to it; an <see cref="IOException"/> tells that there is no good answer.</summary>
    /// <param name="send">Null only gets it.</param>
    /// <param name="check">The answer begins with "OK", which is left out, or else tells a number and a text of what is wrong.</param>
    public static byte[] Connect(string url, byte[] send, bool check)
    {
        if (string.IsNullOrEmpty(url) || !Config.INTERNET)
        {
            throw Fail(ERROR_CONNECTION, "", url);
        }
        byte[] body = send != null && Config.POST_MARK ? [.. send, .. POST_MARK] : send;
        var reply = Machine.Web.Send(GetHttpsUrl(url), body, "application/octet-stream", TIMEOUT);
        if (reply.Status == 0 || (check ? reply.Body.Length < 2 : reply.Status != GOOD))
        {
            throw Fail(ERROR_CONNECTION, "", url);
        }
        if (check && !reply.Body.AsSpan().StartsWith("OK"u8))
        {
            throw FailByScript(Encoding.UTF8.GetString(Content(reply.Body)), url);
        }
        last_ = new(0, "", "");
        return check ? Content(reply.Body) : reply.Body;
    }

    /// <summary>What a script says, behind two letters and the byte that ends them.</summary>
    private static byte[] Content(byte[] reply) => reply[Math.Min(3, reply.Length)..];

    /// <summary>A script tells a number and, on the next line, a text. What isn't made so is a text as a whole.</summary>
    private static IOException FailByScript(string reply, string url)
    {
        string[] lines = reply.Split('\n', 2);
        bool known = int.TryParse(lines[0], CultureInfo.InvariantCulture, out int code);
        return Fail(known ? code : ERROR_CONNECTION, (known ? lines.ElementAtOrDefault(1) ?? "" : reply).Trim().Replace("|", "<br>"), url);
    }

    /// <summary>The address as the settings want it.</summary>
    public static string GetHttpsUrl(string url) => Config.HTTPS ? url.Replace("http://", "https://") : url;

    private static IOException Fail(int code, string text, string url)
    {
        last_ = new(code, text, url ?? "");
        return new IOException($"{code} {text}");
    }
}
