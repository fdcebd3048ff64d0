namespace Noren.Host;

/// <summary>Never touches the network: a test answers the requests, and without it there is no connection.</summary>
public sealed class HeadlessWeb : IWeb
{
    /// <summary>Gets the address and the body, null for GET. Called from worker threads.</summary>
    public Func<string, byte[]?, WebReply>? Reply { get; set; }

    public WebReply Send(string address, byte[]? body, string contentType, int timeoutSeconds) =>
        Reply?.Invoke(address, body) ?? new(0, [], "No connection");
}
