using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.ui;

namespace Noren.Tests;

public class CanvasTests
{
    [Fact]
    public void One_picture_is_open_at_a_time()
    {
        using var host = HeadlessHost.Install();
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        Assert.Null(canvas.BeginPaint());
        canvas.EndPaint();
        Assert.Same(g, canvas.BeginPaint());
        canvas.EndPaint();
    }

    [Theory]
    [InlineData("https://example.com/a", "https://example.com/a?_lh=ja-JP")]
    [InlineData("http://example.com/a?b=1#top", "http://example.com/a?b=1&_lh=ja-JP#top")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/usr/bin/env", null)]
    [InlineData("market://details?id=a", null)]
    [InlineData(null, null)]
    public void Only_web_links_open(string url, string opened)
    {
        using var host = HeadlessHost.Install();
        Assert.Equal(opened != null, Canvas.OpenBrowser(url));
        Assert.Equal(opened, host.System.OpenedLinks.LastOrDefault());
    }

    [Fact]
    public void The_log_does_not_get_a_links_query()
    {
        using var host = HeadlessHost.Install();
        var error = Console.Error;
        var log = new StringWriter();
        Console.SetError(log);
        Config.PRINT = true;
        Canvas.OpenBrowser("https://example.com/login?key=secret");
        Config.PRINT = false;
        Console.SetError(error);
        Assert.Contains("example.com/login", log.ToString());
        Assert.DoesNotContain("secret", log.ToString());
    }
}
