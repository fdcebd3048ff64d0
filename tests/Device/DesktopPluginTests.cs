using Noren.Host;
using Xunit;
using zanvo.vexa.native;
using Packed = zanvo.vexa.native.util.StringUtil;

namespace Noren.Tests;

public sealed class DesktopPluginTests : IDisposable
{
    private readonly HeadlessHost host = HeadlessHost.Install(480, 360);
    private readonly ZanvoPlugin device = new DesktopPlugin();

    public void Dispose() => host.Dispose();

    [Fact]
    public void PreferencesKeepTheirNamesAndBytes()
    {
        device.PutPreference("0000", [1, 2]);
        device.PutPreference("a/b: ü", []);
        Assert.Equal([1, 2], device.GetPreference("0000"));
        Assert.Equal([], device.GetPreference("a/b: ü"));
        Assert.Equal(["0000", "a/b: ü"], device.GetPreferenceKeys().Order());
        device.RemovePreference("0000");
        Assert.Null(device.GetPreference("0000"));
        Assert.Single(device.GetPreferenceKeys());
    }

    [Fact]
    public void TablesFindChangeAndForgetRows()
    {
        Assert.Null(device.SelectSQL("news", "*", null));
        device.InsertSQL("news", new() { ["id"] = 5, ["text"] = "a=b", ["data"] = new byte[] { 7 }, ["seen"] = null });
        device.InsertSQL("news", new() { ["id"] = 6, ["text"] = "c" });
        Assert.Equal("a=b", device.SelectSQL("news", "text", "id=5")[0]["text"]);
        Assert.Equal(7, ((byte[])device.SelectSQL("news", null, "text='a=b' and id=5")[0]["data"])[0]);
        device.UpdateSQL("news", new() { ["seen"] = 1 }, "id=? and text=?", ["6", "c"]);
        Assert.Equal((true, false), (device.ExistsSQL("news", "seen=1"), device.ExistsSQL("news", "seen=1 and id=5")));
        device.DeleteSQL("news", "id=?", ["5"]);
        Assert.Equal(6, device.SelectSQL("news", "id", null).Single()["id"]);
    }

    [Fact]
    public void PicturesAreNamedByTheirTime()
    {
        string path = device.SaveToSd("png", [1]), named = device.SaveToSd("shop_{date}.png", [2]);
        Assert.Matches(@"\d{8}-\d{6}\.png$", path);
        Assert.Matches(@"shop_\d{8}-\d{6}\.png$", named);
        Assert.Equal([2], device.ReadFile(named));
        Assert.Null(device.ReadFile(named + "x"));

        string copy = Path.Combine(host.System.DataFolder, "copy");
        Directory.CreateDirectory(copy);
        File.WriteAllBytes(Path.Combine(copy, "old"), []);
        device.CopyDirectory(Path.GetDirectoryName(path), copy);
        Assert.Equal(2, Directory.GetFiles(copy).Length);
    }

    [Fact]
    public void ThePictureFitsTheSmallerSide() => Assert.Equal((200, 150), (device.GetScaleRatio(240, 60), device.GetScaleRatio(240, 240)));

    [Fact]
    public void ListsOfTextsBecomeOneText()
    {
        string[] list = ["a,b", null, "", "\\@&"];
        Assert.Equal("\"a\\,b\",,\"\",\"\\\\\\@\\&\"", Packed.GetString(list));
        Assert.Equal(list, Packed.GetStrArray(Packed.GetString(list)));
        Assert.Equal([null], Packed.GetStrArray(""));
        Assert.Null(Packed.GetStrArray(null));
        Assert.Equal([["a", "b"], ["c"]], Packed.GetStrArray2("\"a\",\"b\"&\"c\""));
        string[][][] deep = [[["a", "b"], ["c"]], [["d,&@"]]];
        Assert.Equal(deep, Packed.GetStrArray3(Packed.GetString(deep)));
    }
}
