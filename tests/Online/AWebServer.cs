#nullable enable
using System.Text;
using game;
using main;
using Noren.Host;
using zanvo.common.cfg;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>A server on the web with other people on it. It is the same town, but the game can't know.</summary>
internal static class AWebServer
{
    private const string ADDRESS = "https://noren.example/";

    /// <summary>Lets the game that runs speak with it, until its services begin anew.</summary>
    /// <param name="version">The newest one that there is.</param>
    public static void Name(int version = AppData.APPLI_VERSION)
    {
        ((HeadlessWeb)Machine.Web).Reply = (address, body) => Answer(address, body, version);
        Config.INTERNET = true;
        var hub = ZanvoService.GetInstance();
        hub.Reboot();
        hub.Init(AppData.APPLI_VERSION, ADDRESS, ADDRESS, [], ZanvoBase.NETLEVEL_LOW);
        hub.ConnectLogin(true);
    }

    public static WebReply Answer(string address, byte[]? body, int version)
    {
        var reply = Town.Instance.Send(address, body, "", 0);
        string usual = $"OK\n{AppData.APPLI_VERSION}\n", text = Encoding.UTF8.GetString(reply.Body);
        return address.Contains("version.php") ? reply with { Body = Encoding.UTF8.GetBytes($"OK\n{version}") }
            : address.Contains("login.php") && text.StartsWith(usual) ? reply with { Body = Encoding.UTF8.GetBytes($"OK\n{version}\n{text[usual.Length..]}") } : reply;
    }
}
