namespace Noren.Host;

/// <summary>Tells web addresses from everything else that a system would open, and writes those of letters.</summary>
internal static class Links
{
    public static bool IsWeb(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>The address of a new letter. Everything in it is escaped, so that no word can name a receiver, add a file or end the address.</summary>
    public static string Letter(string subject, string text) => $"mailto:?subject={Escape(subject)}&body={Escape(text)}";

    /// <summary>Mail has its own line ends, and no other control characters.</summary>
    private static string Escape(string text) =>
        Uri.EscapeDataString(string.Concat(text.Where(letter => letter == '\n' || !char.IsControl(letter))).Replace("\n", "\r\n"));
}
