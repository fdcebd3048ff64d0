namespace Noren.Host;

/// <summary>Tells web addresses from everything else that a system would open.</summary>
internal static class Links
{
    public static bool IsWeb(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
}
