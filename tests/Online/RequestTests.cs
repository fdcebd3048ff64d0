#nullable enable
using System.Text;
using zanvo.common.cfg;
using zanvo.vexa.ui;
using zanvo.vexa.util;
using Xunit;

namespace Noren.Tests;

/// <summary>What a server gets to see.</summary>
public sealed class RequestTests : IDisposable
{
    private readonly string key_ = Config.QUERY_KEY;

    public void Dispose() => Config.QUERY_KEY = key_;

    [Theory]
    [InlineData("login.php&userid=12&c=JP", "12", "http://a/android/gm116/cgi/login.php?userid=12&c=JP&pid=116&ver=165&pkg=Noren")]
    [InlineData("friend/friend_get.php", "", "http://a/android/gm116/cgi/friend/friend_get.php?pid=116&ver=165&pkg=Noren")]
    [InlineData("/gm7/cgi/x.php?a=1", "12", "http://a//gm7/cgi/x.php?a=1&pid=116&ver=165&userid=12&pkg=Noren")]
    [InlineData("http://b/com/cgi/news.php", "12", "http://b/com/cgi/news.php?pid=116&ver=165&userid=12&pkg=Noren")]
    public void ScriptsAreAskedInOneForm(string script, string user, string readable)
    {
        var (pid, name) = (Config.PID, Config.APPLI_NAME);
        (Config.PID, Config.APPLI_NAME, Config.QUERY_KEY) = (116, "Noren", "abc");
        try
        {
            string url = ZanvoBase.MakeUrl(null, 165, user, "http://a/", script, null);
            Assert.DoesNotContain("pid=", url);
            Assert.Equal(readable, ZanvoBase.DecodeUrl(url));
            string posted = ZanvoBase.MakeUrl(null, 165, user, "http://a/", script, [1, 2]);
            Assert.Contains("&_3=" + MD5.GetValue([1, 2]), posted);
        }
        finally
        {
            (Config.PID, Config.APPLI_NAME) = (pid, name);
        }
    }

    [Theory]
    [InlineData("s0", "it's", "'it''s'")]
    [InlineData("s0", "a\\' OR 1=1", "'a'' OR 1=1'")]
    [InlineData("login", " CURRENT_TIMESTAMP() ", " CURRENT_TIMESTAMP() ")]
    [InlineData("v1", "v1+1", "v1+1")]
    [InlineData("d0", "ab", "\0ab")]
    public void ValuesTravelByTheKindOfTheirColumn(string column, string value, string sent)
    {
        byte[] packed = ZanvoBase.ToDBValue(ZanvoBase.GAMEDATA_TABLE, column, Encoding.UTF8.GetBytes(value));
        Assert.Equal(sent, Encoding.UTF8.GetString(packed));
        if (column == "d0")
        {
            Assert.Equal(value, Encoding.UTF8.GetString(ZanvoBase.FromDBValue(ZanvoBase.GAMEDATA_TABLE, column, packed)));
        }
    }

    [Fact]
    public void ARowTellsFirstWhatTheServerSaid()
    {
        var row = new GameDataRecord(7, 0, "v0,v1=3, d0", true);
        Assert.Equal((GameDataRecord.NO_INTEGER, 3), (row.GetInteger("v0"), row.GetInteger("v1")));
        row.Add("v1");
        row.Acquire("v0", "12"u8.ToArray());
        Assert.Equal((12, false), (row.GetInteger("v0"), row.TryGetData("d0", out _, null)));
        Assert.Equal(["v0", "d0"], row.Copy(false).GetNames());
        Assert.Equal(["v1"], row.Copy(true).GetNames());
    }
}
