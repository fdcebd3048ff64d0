using Xunit;
using zanvo.common.ver;
using zanvo.vexa.io;
using zanvo.vexa.util;

namespace Noren.Tests.Toolbox;

public class StreamTests
{
    [Fact]
    public void OldDataIsReadAsOldAndNewerIsRefused()
    {
        var code = new VersionCode(3);
        byte[] old = Written(new VersionCode(2)), newer = Written(new VersionCode(4));
        using (var stream = code.OpenRead(old))
        {
            using var inner = code.OpenRead(Written(code));
            Assert.Equal((2, 2), (code.Version, StreamUtil.ReadInt(inner)));
        }
        Assert.Equal(3, code.Version);
        var refused = Assert.Throws<ZanvoException>(() => code.OpenRead(newer));
        Assert.Contains("データバージョン[4] > アプリバージョン[3]", refused.DisplayMessage);
        Assert.Throws<EOFException>(() => code.OpenRead([0, 0]));
        code.Pop();
        Assert.Equal(3, code.Version);

        static byte[] Written(VersionCode code)
        {
            using var stream = code.OpenWrite();
            StreamUtil.WriteInt(stream, code.Version);
            return stream.ToByteArray();
        }
    }

    [Fact]
    public void AByteListHandsOutAnyPart()
    {
        byte[] bytes = [.. Enumerable.Range(0, 700).Select(i => (byte)i)];
        var stream = new ByteListOutputStream(0);
        stream.Write(bytes[0]);
        stream.Write(bytes, 1, 600);
        stream.Write(bytes, 601, 99);
        stream.Write(bytes, 0, 0);
        Assert.Equal(bytes, stream.ToByteArray());
        Assert.Equal(bytes[250..520], stream.ToByteArray(250, 270));
        Assert.Throws<ArgumentOutOfRangeException>(() => stream.ToByteArray(690, 11));
        stream.Reset();
        stream.Write(5);
        Assert.Equal([5], stream.ToByteArray());
    }

    [Theory]
    [InlineData("101", "05")]
    [InlineData("11111111", "FF")]
    [InlineData("111111111", "FF01")]
    public void BitsArePackedTheLowestFirst(string bits, string expected)
    {
        var stream = new BitArrayOutputStream();
        Array.ForEach(bits.ToCharArray(), bit => stream.Write(bit - '0'));
        Assert.Equal(bits.Length, stream.BitCount());
        byte[] packed = stream.ToByteArray();
        Assert.Equal(expected, Convert.ToHexString(packed));
        var reader = new BitArrayInputStream(packed);
        Assert.Equal(bits, string.Concat(bits.Select(_ => reader.Read())));
        Assert.Equal(packed.Length * 8 - bits.Length, reader.Skip(100));
        Assert.Equal(-1, reader.Read());
    }
}
