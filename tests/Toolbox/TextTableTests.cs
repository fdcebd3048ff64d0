using System.Text;
using Xunit;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public sealed class TextTableTests : IDisposable
{
    public TextTableTests() => Clear();

    public void Dispose() => Clear();

    private static void Clear() => TextTable.Deserialize(new ByteArrayInputStream([]));

    [Fact]
    public void TextsKeepTheirNumbersAndFreeOnesAreUsedAgain()
    {
        TextTable.SetTag("menu");
        int soup = TextTable.Regist("soup"), egg = TextTable.Regist("egg");
        Assert.Equal(soup, TextTable.Regist("soup"));
        TextTable.SetTag("shop");
        int other = TextTable.Regist("soup");
        Assert.NotEqual(soup, other);
        TextTable.SetTag("menu");
        TextTable.Clear();
        Assert.Equal([null, null, "soup"], new[] { soup, egg, other }.Select(TextTable.Get));
        Assert.Equal(soup, TextTable.Regist("noodles"));

        var saved = new ByteArrayOutputStream();
        TextTable.Serialize(saved);
        Clear();
        TextTable.Deserialize(new ByteArrayInputStream(saved.ToByteArray()));
        Assert.Equal(["noodles", null, "soup", null, null], new[] { soup, egg, other, other + 1, -1 }.Select(TextTable.Get));
    }

    [Fact]
    public void LinesThatAreWrongAreSkipped()
    {
        TextTable.Load(Archive("7\tmenu\tone\\ntwo\nx\tmenu\tno\n-1\tmenu\tno\n2000000000\tmenu\tno\n\n3\tonly two\n8\t\tthree"));
        Assert.Equal(["one\ntwo", "three", null], new[] { 7, 8, 3 }.Select(TextTable.Get));
        TextTable.Load(new JarInflater(new JarDeflater().ToByteArray()));
        Assert.Null(TextTable.Get(7));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(int.MaxValue)]
    public void SavedNumbersThatCannotBeAreRefused(int id)
    {
        var saved = new ByteArrayOutputStream();
        StreamUtil.WriteInt(saved, 1);
        StreamUtil.WriteInt(saved, id);
        Assert.Throws<InvalidDataException>(() => TextTable.Deserialize(new ByteArrayInputStream(saved.ToByteArray())));
    }

    private static JarInflater Archive(string text)
    {
        var archive = new JarDeflater();
        archive.Add("strtbl.txt", Encoding.UTF8.GetBytes(text));
        return new JarInflater(archive.ToByteArray());
    }
}
