#nullable enable
using System.Text;
using System.Web;
using Noren.Host;
using zanvo.common.cfg;

namespace Noren.Tests;

/// <summary>Takes reports, and hands back what lies there under a code.</summary>
internal sealed class ASupportServer
{
    public const string ADDRESS = "https://support.invalid/save.php?pid=1";

    public List<(string File, string Index, byte[] Data)> Sent { get; } = [];

    /// <summary>By their names.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];

    public WebReply Answer(string address, byte[]? body)
    {
        var query = HttpUtility.ParseQueryString(new Uri(address).Query);
        if (body != null)
        {
            Sent.Add((query["file"]!, query["index"]!, Config.POST_MARK ? body[..^4] : body));
            return new(200, "OK\n"u8.ToArray(), "");
        }
        if (query["delete"] is { } old)
        {
            Files.Remove(old);
            return new(200, "OK\n"u8.ToArray(), "");
        }
        if (!Files.TryGetValue(query["load"]!, out byte[]? file))
        {
            return new(200, "NG\n-200\n"u8.ToArray(), "");
        }
        return new(200, query["size"] != null ? Encoding.UTF8.GetBytes($"{file.Length}") : [.. file.Skip(int.Parse(query["pos"]!)).Take(int.Parse(query["len"]!))], "");
    }
}
