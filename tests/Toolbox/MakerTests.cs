#nullable enable
using System.Text;
using game;
using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.analytics;
using zanvo.vexa.io;
using zanvo.vexa.system.social;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

/// <summary>What only does something once a setting names a server or a platform.</summary>
public sealed class MakerTests : IDisposable
{
    private const string Server = "https://maker.invalid/";

    private static int date_;

    private readonly HeadlessHost host = HeadlessHost.Install();
    private readonly List<string> asked = [];
    private readonly string assets = Directory.CreateTempSubdirectory("noren-assets-").FullName;

    public MakerTests() => host.System.AssetsFolder = assets;

    public void Dispose()
    {
        AnalyticsTracker.Address = Config.SERVER = "";
        Config.Init();
        ISocialPlatform.Current = null;
        PlayerPrefs.DeleteAll();
        host.Dispose();
        Directory.Delete(assets, true);
    }

    [Fact]
    public void NothingIsCountedWithoutAServer()
    {
        AnalyticsTracker.Setup();
        AnalyticsTracker.TrackPageView("title");
        AnalyticsTracker.DispatchPageView();
        Assert.Equal("", PlayerPrefs.GetString("_AnalyticsTracker"));
    }

    /// <summary>What couldn't be sent is first in line after the next start.</summary>
    [Fact]
    public void PagesAreCountedInOrderAndNoneIsLost()
    {
        PlayerPrefs.SetString("_AnalyticsTracker", $"1{Server}old\t2\t7\nbroken");
        AnalyticsTracker.Address = Server + "count";
        host.Web.Reply = (address, _) => Answer(address, asked.Count == 1 ? 500 : 200);
        AnalyticsTracker.Setup();
        Wait(() => asked.Count == 1 && PlayerPrefs.GetString("_AnalyticsTracker") == "1");
        AnalyticsTracker.TrackPageView("menu", "麺");
        AnalyticsTracker.DispatchPageView();
        Wait(() => PlayerPrefs.GetString("_AnalyticsTracker").Contains("\t1\t"));
        AnalyticsTracker.Setup();
        Wait(() => PlayerPrefs.GetString("_AnalyticsTracker") == "1");
        Assert.Equal(["old", "count", "count"], asked.Select(address => new Uri(address).AbsolutePath[1..]));
        Assert.Contains("page=menu%2F%E9%BA%BA", asked[^1]);
        // Comes back when the settings are written.
        AnalyticsTracker.DispatchPageView();
    }

    [Fact]
    public void TheListOfTitlesIsATable()
    {
        var (titles, date) = TitleList.Parse(List(20, "0,2,1,12\n5,Sample, JA,-5\n6,Other,en,-1"));
        Assert.Equal((20, 2), (date, titles.Length));
        Assert.Equal((5, "Sample", "ja", true, false), (titles[0].Pid, titles[0].Name, titles[0].Language, titles[0].IsReleaseAndroid(), titles[0].IsReleaseIOS()));
        Assert.False(titles[1].IsReleaseAndroid());
        Assert.Empty(TitleList.Parse([]).Titles);
        Assert.Throws<IndexOutOfRangeException>(() => TitleList.Parse(List(1, "0,2\n5")));
    }

    /// <summary>New titles with priority come first; then it's the weights that count.</summary>
    [Fact]
    public void ANewTitleIsPromotedOnce()
    {
        var data = new AssetWriter(assets);
        data.Write("applist.txt", List(NextDate, "0,2,1,12\n5,Soup,ja,1\n6,Noodles,,1\n7,Secret,ja,-1"));
        byte[] png = new Picture(2, 2).EncodePng();
        var archive = new JarDeflater();
        archive.Add("list.bin", Compressor.Compress(Encoding.UTF8.GetBytes(
            "5\tスープ@https://a.invalid/@@0@0,500\n6\t麺@https://b.invalid/@x@1@0,1&116,2\n7\t秘密@https://c.invalid/@@1@0,9\n8")));
        archive.Add("gm5.png", png);
        archive.Add("gm6x.png", png);
        data.Write("lineup.dat", archive.ToByteArray());
        TitleList.LoadAppList();

        var counts = new LineupManager();
        var lineup = new TitleLineup(counts);
        lineup.Start();
        Assert.Equal("麺", lineup.showLineups_.Single().explain_);
        Assert.Equal([0, 7, 0, 0, 0, 0, 0, 0, 1], counts.Write());
        lineup.Start(2);
        Assert.Equal(2, lineup.showLineups_.Length);
        lineup.Start(3);
        Assert.False(lineup.CheckShowableLineup());
        Assert.Equal([0, 7, 0, 0, 0, 0, 0, 1, 2], counts.Write());
    }

    [Fact]
    public void AnAccountNeedsAServerThatKnowsThePlayer()
    {
        Assert.False(ZanvoAccount.IsEnabled || ZanvoAccount.IsLogined);
        Config.SERVER = Server;
        Config.Init();
        string key = ZanvoAccount.Key;
        Assert.Matches("^[0-9a-f]{12}$", key);
        Assert.Equal(key, ZanvoAccount.Key);
        host.Web.Reply = (address, _) => new(200, address.EndsWith("getUsrObjId.php") ? "me"u8.ToArray() : [], "");
        ZanvoAccount.UpdateUserObjectId();
        Assert.Equal("me", ZanvoAccount.UserObjectId);
        Assert.Contains("E111", Assert.Throws<ZanvoException>(ZanvoAccount.OpenMyPage).DisplayMessage);
        host.Web.Reply = (_, body) => new(200, [.. "a&"u8, body![^1]], "");
        ZanvoAccount.OpenMyPage();
        string page = host.System.OpenedLinks.Single().Replace("%61%26%3", "code ");
        Assert.StartsWith($"{Server}web/mypage.php?keyword=code 3&keyword1=code 0&keyword2={key}&keyword3=code 4&", page);
        ZanvoAccount.Reset();
        Assert.False(ZanvoAccount.IsLogined);
    }

    [Fact]
    public void APlatformHearsOfAchievementsAndScores()
    {
        Achievement.SetData(["0\tfirst", "1\t"]);
        Achievement.Unlock(0, 50, false);
        var platform = new NotingPlatform();
        ISocialPlatform.Current = platform;
        Achievement.Unlock(0, 150, true);
        Achievement.Unlock(0, 100, true);
        Achievement.Unlock(1, 100, true);
        Achievement.Unlock(2, 100, true);
        Leaderboard.SetData(["0\toff\t0", "1\tmoney", "2\tguests\t1\tGuests"]);
        Leaderboard.Send(0, 7);
        Leaderboard.Send(1, 8);
        Assert.True(Leaderboard.StartRankingLoad());
        Assert.Equal("first 100, money 8, money|guests", string.Join(", ", platform.Told));
    }

    [Fact]
    public void TrophiesAreWorthTheirGrade()
    {
        Trophy.SetData(["0\t0\t0\tA\ta", "1\t2\t1\tB\tb"]);
        Trophy.Unlock(1);
        Assert.False(Trophy.IsUnlock(1) || Trophy.shouldUnlock(1));
        Trophy.Enabled = true;
        Trophy.Unlock(1);
        Trophy.Unlock(9);
        Trophy.Enabled = false;
        Assert.Equal((0, 18, 18), (Trophy.GetUnlockPoint(1), Trophy.GetUnlockPoint(), Trophy.GetGradePoint(2)));
    }

    [Fact]
    public void OtherProgramsGetATextWithItsLink()
    {
        string told = "";
        SNSShareUtil.ShareText("a", Server);
        SNSShareUtil.ShowShareChooser = (text, picture) => told += $"{text}|{picture}";
        SNSShareUtil.ShareText("うまい<br>麺", Server);
        SNSShareUtil.ShowShareChooser = null;
        Assert.Equal($"うまい\n麺\t{Server}|", told);
    }

    /// <summary>Newer than that of any list before.</summary>
    internal static int NextDate => ++date_;

    internal static byte[] List(int date, string table)
    {
        var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, date);
        StreamUtil.WriteString(stream, table);
        return stream.ToByteArray();
    }

    private static void Wait(Func<bool> done) => Assert.True(SpinWait.SpinUntil(done, 10_000));

    private WebReply Answer(string address, int status)
    {
        asked.Add(address);
        return new(status, [], "");
    }

    private sealed class NotingPlatform : ISocialPlatform
    {
        public List<string> Told { get; } = [];

        public bool IsAuthenticateNativeUser => true;

        public void AchievementShow()
        {
        }

        public void AchievementSend(string achievementID, int progress) => Told.Add($"{achievementID} {progress}");

        public void AchievementResetAll()
        {
        }

        public void ShowScores()
        {
        }

        public void SendScore(string scoreID, long score) => Told.Add($"{scoreID} {score}");

        public void StartRankingLoad(string scoreIDs) => Told.Add(scoreIDs);

        public int IsEndRankingLoad() => Leaderboard.RESULT_CONNECTING;

        public string GetResultRankingLoad() => "";
    }
}
