using System.Text;
using Noren.Host;
using Xunit;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests;

public class ArchiveTests
{
    [Fact]
    public void AnArchiveGivesBackItsFilesWhateverTheLetterCase()
    {
        var writer = new JarDeflater();
        writer.Add("Maps/Town.txt", [1, 2, 3]);
        writer.Add("暖簾.png", []);
        byte[] data = writer.ToByteArray();

        var archive = new JarInflater(data);
        Assert.Equal(["maps/town.txt", "暖簾.png"], archive.GetFiles());
        Assert.Equal([1, 2, 3], archive.GetData("maps/TOWN.txt"));
        Assert.Equal(3, archive.GetSize("Maps/Town.txt"));
        Assert.Equal([], archive.GetData("暖簾.gif"));
        Assert.Null(archive.GetData("town.txt"));
        Assert.Equal(-1, archive.GetSize("town.txt"));
        Assert.False(archive.Exist("town.txt"));
    }

    [Fact]
    public void TheBytesOfAnArchiveStayAsOtherToolsKnowThem()
    {
        var writer = new JarDeflater();
        writer.Add("a", [7]);
        writer.Add("b", [8, 9]);
        Assert.Equal(
            "00000000" + "0000000B" + "00000002" + "0000000161" + "0000000162" + "00000000" + "00000005"
            + "00000001" + "00000002" + "00" + "00" + "0000000107" + "000000020809",
            Convert.ToHexString(writer.ToByteArray()));
    }

    [Theory]
    [InlineData("00000000 00000000 FFFFFFFF")]
    [InlineData("00000000 00000000 7FFFFFFF")]
    [InlineData("00000000 7FFFFFFF 00000000")]
    [InlineData("00000000 00000005 00000001 0000000161 00000001 00000001 00 0000000107")]
    [InlineData("00000000 00000005 00000001 0000000161 00000000 00000001 00 0000000207")]
    [InlineData("00000000 00000005 00000001 0000000161 00000000 00000001 01 0000000107")]
    public void ADamagedArchiveIsRefused(string hex)
    {
        byte[] data = Convert.FromHexString(hex.Replace(" ", ""));
        Assert.Equal("Jarファイルが破損しています", Assert.Throws<InvalidDataException>(() => new JarInflater(data)).Message);
    }

    [Fact]
    public void PackedFilesAreFoundWithTheirVariantsAndNeverOutsideOfTheirFolder()
    {
        using var host = HeadlessHost.Install();
        host.System.AssetsFolder = host.System.DataFolder;
        var writer = new AssetWriter(host.System.AssetsFolder);
        byte[] sign = Encoding.UTF8.GetBytes("sign"), english = Encoding.UTF8.GetBytes("english");
        writer.Write("ui/sign.png", sign);
        writer.Write("ui/English.lproj/sign.png", english);
        writer.Write("com.dat", sign);
        writer.Write("sound/snd.txt", sign);

        AssetReader.LanguageFolders = [];
        Assert.Equal(sign, Storage.Read(Storage.MEDIA_RESOURCE, "ui/sign.gif"));
        AssetReader.LanguageFolders = ["English.lproj"];
        Assert.Equal(english, AssetReader.GetData("ui/sign.png"));
        AssetReader.LanguageFolders = [];

        Assert.Equal(sign, AssetReader.GetData("com.dat"));
        Assert.NotEqual(sign, File.ReadAllBytes(writer.PathOf("com.dat")));
        Assert.Equal(sign, new JarInflater("sound").GetData("snd.inf"));
        Assert.Null(AssetReader.GetData("missing.dat"));
        Assert.Throws<UnauthorizedAccessException>(() => AssetReader.GetData("../../etc/passwd"));
    }
}
