using System.Net.Http.Headers;

namespace Noren.Host;

/// <summary>The web over HTTP.</summary>
public sealed class Web : IWeb
{
    /// <summary>Larger replies are refused.</summary>
    private const int MaxReply = 16 << 20;

    /// <summary>Where an address leads is for who named it to say: a server that could send the game elsewhere could send it into the player's own network.</summary>
    private static readonly HttpClient Client = new(new SocketsHttpHandler { AllowAutoRedirect = false })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = MaxReply,
    };

    public WebReply Send(string address, byte[]? body, string contentType, int timeoutSeconds)
    {
        if (!Links.IsWeb(address))
        {
            return new(0, [], $"Not a web address: {address}");
        }
        try
        {
            using var request = new HttpRequestMessage(body == null ? HttpMethod.Get : HttpMethod.Post, address);
            if (body != null)
            {
                request.Content = new ByteArrayContent(body);
                request.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(contentType);
            }
            using var timeout = new CancellationTokenSource(TimeSpan.FromSeconds(timeoutSeconds));
            // Both awaited on the pool: the exchange as a whole ends at the timeout, the reading of the reply included.
            return Task.Run(() => Exchange(request, timeout.Token)).GetAwaiter().GetResult();
        }
        catch (OperationCanceledException)
        {
            return new(0, [], $"No reply within {timeoutSeconds} s");
        }
        catch (Exception e) when (e is HttpRequestException or IOException or FormatException)
        {
            return new(0, [], e.Message);
        }
    }

    private static async Task<WebReply> Exchange(HttpRequestMessage request, CancellationToken timeout)
    {
        using var reply = await Client.SendAsync(request, timeout);
        byte[] body = await reply.Content.ReadAsByteArrayAsync(timeout);
        return new((int)reply.StatusCode, body, reply.IsSuccessStatusCode ? "" : reply.ReasonPhrase ?? "");
    }
}
