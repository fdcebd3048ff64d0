namespace Noren.Host;

/// <summary>A reply, or why there is none: <see cref="Status"/> is 0 and <see cref="Error"/> says it.</summary>
public sealed record WebReply(int Status, byte[] Body, string Error);

/// <summary>One blocking exchange with a web server, for worker threads.</summary>
public interface IWeb
{
    /// <param name="body">Null for GET, anything else for POST.</param>
    WebReply Send(string address, byte[]? body, string contentType, int timeoutSeconds);
}
