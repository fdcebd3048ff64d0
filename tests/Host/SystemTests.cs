using System.Net;
using System.Net.Sockets;
using System.Text;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

public class SystemTests
{
    [Theory]
    [InlineData("https://example.com/a?b=c", true)]
    [InlineData("http://example.com", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("", false)]
    public void OnlyWebAddressesAreOpened(string address, bool opened)
    {
        using var host = HeadlessHost.Install();
        Assert.Equal(opened, Machine.System.OpenLink(address));
    }

    /// <summary>Whatever is written, the letter has a subject and a text, and nobody it goes to.</summary>
    [Theory]
    [InlineData("のれん")]
    [InlineData("a&to=b@c.d&attach=/etc/passwd#?")]
    [InlineData("100% \"$(reboot)\" '; `x`\0\r\nBcc: e@f.g")]
    public void NothingInALetterIsMoreThanWords(string words)
    {
        using var host = HeadlessHost.Install();
        Assert.True(Machine.System.WriteLetter(words, words));
        string escaped = Assert.Single(host.System.Letters).Split("?subject=")[1].Split("&body=")[0];
        Assert.Equal($"mailto:?subject={escaped}&body={escaped}", host.System.Letters[0]);
        Assert.Matches("^[-A-Za-z0-9%._~]+$", escaped);
        Assert.Equal(words.Replace("\0", ""), Uri.UnescapeDataString(escaped));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("files/a folder", true)]
    [InlineData("files/a.txt", false)]
    [InlineData("missing", false)]
    [InlineData("..", false)]
    [InlineData("files/../../", false)]
    public void OnlyFoldersOfThePlayersOwnAreShown(string folder, bool shown)
    {
        using var host = HeadlessHost.Install();
        Directory.CreateDirectory(Path.Combine(host.System.DataFolder, "files", "a folder"));
        File.WriteAllText(Path.Combine(host.System.DataFolder, "files", "a.txt"), "");
        Assert.Equal(shown, Machine.System.ShowFolder(Path.Combine(host.System.DataFolder, folder)));
    }

    [Fact]
    public async Task TheWebAnswersOrSaysWhyNot()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        string address = $"http://{server.LocalEndpoint}/";
        var web = new Web();

        var replying = Task.Run(() => Reply(server, "HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\nsoup"));
        var reply = web.Send(address, "menu"u8.ToArray(), "text/plain", 10);
        Assert.Equal((200, "soup", ""), (reply.Status, Encoding.ASCII.GetString(reply.Body), reply.Error));
        Assert.StartsWith("POST", await replying);

        // A server that begins its reply and never ends it.
        replying = Task.Run(() => Reply(server, "HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\ns", 3000));
        reply = web.Send(address, null, "", 1);
        Assert.Equal((0, "No reply within 1 s"), (reply.Status, reply.Error));
        Assert.StartsWith("GET", await replying);

        // One that would like to send the game elsewhere, with all that it has to say.
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        replying = Task.Run(() => Reply(server, $"HTTP/1.1 307 Moved\r\nLocation: http://{other.LocalEndpoint}/\r\nContent-Length: 0\r\n\r\n"));
        reply = web.Send(address, "menu"u8.ToArray(), "text/plain", 2);
        Assert.Equal((307, false), (reply.Status, other.Pending()));
        Assert.StartsWith("POST", await replying);

        server.Stop();
        reply = web.Send(address, null, "", 5);
        Assert.Equal(0, reply.Status);
        Assert.NotEmpty(reply.Error);
    }

    [Fact]
    public void AFolderBelongsToOneCopyWhichOthersCanCall()
    {
        using var host = HeadlessHost.Install();
        using var called = new ManualResetEventSlim();
        using var second = new FolderLock(host.System.DataFolder);
        using (var first = new FolderLock(host.System.DataFolder))
        {
            Assert.Equal(FolderState.Taken, first.Take(called.Set));
            Assert.Equal(FolderState.InUse, second.Take(called.Set));
            second.Call();
            Assert.True(called.Wait(5000));
        }
        Assert.Equal(FolderState.Taken, second.Take(called.Set));
    }

    [Fact]
    public void AFolderThatCantBeMadeIsDenied()
    {
        using var host = HeadlessHost.Install();
        string file = Path.Combine(host.System.DataFolder, "file");
        File.WriteAllText(file, "in the way");
        using var folder = new FolderLock(Path.Combine(file, "noren"));
        Assert.Equal(FolderState.Denied, folder.Take(() => { }));
    }

    private static string Reply(TcpListener server, string reply, int stay = 0)
    {
        using var client = server.AcceptTcpClient();
        byte[] request = new byte[4096];
        int length = client.GetStream().Read(request);
        client.GetStream().Write(Encoding.ASCII.GetBytes(reply));
        Thread.Sleep(stay);
        return Encoding.ASCII.GetString(request, 0, length);
    }
}
