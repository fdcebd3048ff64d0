#nullable enable
using System.Net;
using System.Net.Sockets;
using game;
using main;
using Noren.Host;
using zanvo.common.cfg;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>A game among other players. The town answers it inside the program or, as any server would, over HTTP.</summary>
internal sealed class OnlineGame : IDisposable
{
    private readonly Street street = new();
    private readonly HttpListener? listener_;
    private readonly bool https_ = Config.HTTPS;

    public OnlineGame(bool overHttp = false)
    {
        Http.SetInside(Town.ROOT, new Disturbed(this));
        string server = Town.ROOT;
        if (overHttp)
        {
            (Machine.Web, Config.HTTPS, server) = (new Web(), false, $"http://127.0.0.1:{FreePort()}/");
            listener_ = new();
            listener_.Prefixes.Add(server);
            listener_.Start();
            new Thread(Listen) { IsBackground = true }.Start();
        }
        ZanvoBase.SetOfflineMode(false);
        Hub.Reboot();
        Hub.Init(AppData.APPLI_VERSION, server, server, [], ZanvoBase.NETLEVEL_LOW);
        Hub.Restart();
    }

    public static ZanvoService Hub => ZanvoService.GetInstance();

    public static MyFriend Friends => MyFriend.GetInstance();

    public Street Street => street;

    /// <summary>What becomes of a reply on its way; null for nothing.</summary>
    public Func<WebReply, WebReply>? Disturb { get; set; }

    public static HeadlessClock Clock => (HeadlessClock)Machine.Clock;

    public void Dispose()
    {
        listener_?.Close();
        Config.HTTPS = https_;
        ZanvoBase.SetOfflineMode(true);
        // The next game asks a server of its own.
        Hub.Reboot();
        Friends.Load([]);
        ClockTime.Connect = null;
        ClockTime.SetTime(null);
        street.Dispose();
    }

    /// <summary>Time passes for all.</summary>
    public static void Wait(TimeSpan time)
    {
        Clock.Turn((long)time.TotalMilliseconds);
        Hub.ConnectTime();
    }

    public static void Register(string name = "たろう")
    {
        Friends.SetFriendName(name);
        Friends.CgiRegistFriend(name, 3);
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    private void Listen()
    {
        try
        {
            while (true)
            {
                var exchange = listener_!.GetContext();
                var body = new MemoryStream();
                exchange.Request.InputStream.CopyTo(body);
                var reply = Town.Instance.Send(exchange.Request.Url!.AbsoluteUri, exchange.Request.HttpMethod == "POST" ? body.ToArray() : null, "", 0);
                exchange.Response.StatusCode = reply.Status;
                exchange.Response.Close(reply.Body, false);
            }
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            // The test is over.
        }
    }

    private sealed class Disturbed(OnlineGame game) : IWeb
    {
        public WebReply Send(string address, byte[]? body, string contentType, int timeoutSeconds)
        {
            var reply = Town.Instance.Send(address, body, contentType, timeoutSeconds);
            return game.Disturb?.Invoke(reply) ?? reply;
        }
    }
}
