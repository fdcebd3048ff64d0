#nullable enable
using System.Text;
using System.Web;
using Noren.Host;
using Xunit;
using zanvo.common.cfg;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Reports that go to a support server, and what comes back from it.</summary>
public sealed class SupportServerTests : IDisposable
{
    private const int PIECE = 1 << 20;

    private readonly HeadlessHost host_ = HeadlessHost.Install();
    private readonly string? address_ = Config.URL_SP;
    private readonly ASupportServer server_ = new();

    public SupportServerTests()
    {
        Config.URL_SP = ASupportServer.ADDRESS;
        host_.Web.Reply = server_.Answer;
    }

    public void Dispose()
    {
        Config.URL_SP = address_;
        host_.Dispose();
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(PIECE, 1)]
    [InlineData(2_500_000, 3)]
    public void AReportTravelsInPieces(int size, int pieces)
    {
        var progress = new List<int>();
        byte[] data = new byte[size];
        new Random(1).NextBytes(data);
        ZanvoBase.SpOut(progress.Add, data, "\t ", "the soup is cold", new IOException("full"));
        Assert.Equal(("info", "0"), (server_.Sent[0].File, server_.Sent[0].Index));
        string words = Encoding.UTF8.GetString(server_.Sent[0].Data);
        Assert.Contains("\nthe soup is cold\nerror=IOException: full", words);
        Assert.Equal(Enumerable.Range(0, pieces).Select(i => ("save", $"{i}")), server_.Sent.Skip(1).Select(piece => (piece.File, piece.Index)));
        Assert.Equal(data, server_.Sent.Skip(1).SelectMany(piece => piece.Data));
        Assert.Equal((0, 100), (progress[0], progress[^1]));
    }

    /// <summary>What has arrived isn't sent again, and the server knows that the rest belongs to it.</summary>
    [Fact]
    public void AReportGoesOnWhereItWasCutOff()
    {
        var report = new SpReport(new byte[3 * PIECE], "", "", null);
        var names = new HashSet<string>();
        bool isCut = true;
        host_.Web.Reply = (address, body) =>
        {
            names.Add(HttpUtility.ParseQueryString(new Uri(address).Query)["name"]!);
            return isCut && server_.Sent.Count == 2 ? new(0, [], "Gone") : server_.Answer(address, body);
        };
        Assert.Throws<IOException>(() => report.Send());
        Assert.Equal(50, report.Progress);
        isCut = false;
        host_.Clock.Turn(60_000);
        report.Send();
        Assert.Equal((100, 1), (report.Progress, names.Count));
        Assert.Equal(["info0", "save0", "save1", "save2"], server_.Sent.Select(piece => piece.File + piece.Index));
    }

    [Fact]
    public void WhatWaitsUnderACodeIsFetchedOnce()
    {
        byte[] data = new byte[PIECE + 5];
        new Random(2).NextBytes(data);
        server_.Files["AB 12.bin"] = data;
        Assert.Equal(data, ZanvoBase.SpIn(null, "AB 12"));
        Assert.Empty(ZanvoBase.SpIn(null, "AB 12"));
    }

    [Theory]
    [InlineData("NG\n3\n")]
    [InlineData("-5")]
    [InlineData("2000000000")]
    [InlineData("soup")]
    [InlineData("10")]
    public void AServerThatMakesNoSenseIsRefused(string size)
    {
        host_.Web.Reply = (address, _) => new(200, Encoding.UTF8.GetBytes(address.Contains("size=1") ? size : "short"), "");
        Assert.Throws<IOException>(() => ZanvoBase.SpIn(null, "code"));
    }
}
