using System.Text;
using Xunit;
using zanvo.vexa.m3d4.util3d;
using zanvo.vexa.type;
using zanvo.vexa.util;

namespace Noren.Tests;

public class StreamUtilTests
{
    private sealed class Medal : ISerializable
    {
        public int Count { get; set; }

        public void Serialize(OutputStream stream) => StreamUtil.WriteInt(stream, Count);

        public void Deserialize(InputStream stream) => Count = StreamUtil.ReadInt(stream);
    }

    private static string Written(Action<OutputStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(os);
        return Convert.ToHexString(os.ToByteArray());
    }

    private static InputStream Stored(string hex) => new ByteArrayInputStream(Convert.FromHexString(hex));

    /// <summary>A stream that comes in small pieces and doesn't know its length, like one from the network.</summary>
    private sealed class Dripping(byte[] data) : MemoryStream(data)
    {
        public override bool CanSeek => false;

        public override int Read(byte[] buffer, int offset, int count) => base.Read(buffer, offset, Math.Min(count, 3));
    }

    [Fact]
    public void ValuesHaveTheirStoredForms()
    {
        Assert.Equal("00000001", Written(os => StreamUtil.WriteInt(os, 1)));
        Assert.Equal("FFFE", Written(os => StreamUtil.WriteShort(os, -2)));
        Assert.Equal("0000000000000001", Written(os => StreamUtil.WriteLong(os, 1)));
        Assert.Equal("3F800000", Written(os => StreamUtil.WriteFloat(os, 1)));
        Assert.Equal("3FF0000000000000", Written(os => StreamUtil.WriteDouble(os, 1)));
        Assert.Equal("FFFFFFFF", Written(os => StreamUtil.WriteString(os, null)));
        Assert.Equal("00000002C3A9", Written(os => StreamUtil.WriteString(os, "é")));
        Assert.Equal("00000000", Written(os => StreamUtil.Write(os, [], true)));
        Assert.Equal("075BCD15075BCD15075BCD15", Written(os => StreamUtil.WritePoint(os, Point.Null)));
        Assert.Equal("4CEB79A34CEB79A3", Written(os => StreamUtil.WriteSizeF(os, SizeF.Null)));
        Assert.False(StreamUtil.ReadBoolean(Stored("02")));
        Assert.Null(StreamUtil.ReadString(Stored("FFFFFFFF")));
        Assert.Equal(Point.Null, StreamUtil.ReadPoint(Stored("075BCD15075BCD15075BCD15")));
        Assert.Equal(new Point(1, 2, 3), StreamUtil.ReadPoint(Stored("000000010000000200000003")));
    }

    [Fact]
    public void ATextWithAReplacementCharacterStaysItself()
    {
        foreach (string text in new[] { "らーめん\uFFFD", "味噌🍜"[..3] })
        {
            InputStream stored = Stored(Written(os => StreamUtil.WriteString(os, text)));
            Assert.Equal(Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(text)), StreamUtil.ReadString(stored));
        }
    }

    [Fact]
    public void ALengthBeyondTheStreamTakesNoMemory()
    {
        byte[] data = [0x7F, 0xFF, 0xFF, 0x00, 1, 2, 3, 4, 5];
        foreach (InputStream stream in new[] { new ByteArrayInputStream(data), InputStream.Wrap(new Dripping(data)) })
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            var error = Assert.Throws<EOFException>(() => StreamUtil.Read(stream, true));
            Assert.Equal("request[2147483392] read[5]", error.Message);
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200_000);
        }
        Assert.Equal("request[4] read[1]", Assert.Throws<EOFException>(() => StreamUtil.ReadInt(Stored("01"))).Message);
        Assert.Throws<ArgumentOutOfRangeException>(() => StreamUtil.ReadString(Stored("FFFFFFFE")));
    }

    [Fact]
    public void AStreamMayComeInPieces()
    {
        byte[] data = [.. Enumerable.Range(0, 200_000).Select(i => (byte)(i * 7))];
        Assert.Equal(data, StreamUtil.Read(InputStream.Wrap(new Dripping(data)), data.Length));
        Assert.Equal(data, StreamUtil.Read(InputStream.Wrap(new Dripping(data))));
        Assert.Equal(0x0007_0E15_1C23_2A31, StreamUtil.ReadLong(InputStream.Wrap(new Dripping(data))));
    }

    [Fact]
    public void ArraysFollowTheirElements()
    {
        Assert.Equal("020000000100000002", Written(os => StreamUtil.WriteArray(os, new[] { 1, 2 }, 1)));
        Assert.Equal("FFFFFFFF", Written(os => StreamUtil.WriteArray(os, null, 4)));
        string nested = Written(os => StreamUtil.WriteArray(os, new int[][] { [1], null }, 4));
        Assert.Equal("00000002" + "0000000100000001" + "FFFFFFFF", nested);
        Assert.Equal([[1], null], StreamUtil.ReadArray<int[][]>(Stored(nested), 4));

        string medals = Written(os => StreamUtil.WriteArray(os, new[] { new Medal { Count = 5 }, null }, 4));
        Assert.Equal("00000002" + "0100000005" + "00", medals);
        Medal[] read = StreamUtil.ReadArray<Medal[]>(Stored(medals), 4);
        Assert.Equal(5, read[0].Count);
        Assert.Null(read[1]);

        Assert.Equal([1, 2, 9], StreamUtil.ReadArray(Stored("020000000100000002"), new[] { 7, 8, 9 }, 1));
        Assert.Equal([1], StreamUtil.ReadArray(Stored("020000000100000002"), new[] { 7 }, 1));
        Assert.Equal([7], StreamUtil.ReadArray(Stored(""), new[] { 7 }, 1));
        Assert.Null(StreamUtil.ReadArray<int[]>(Stored(""), 4));
        Assert.Throws<EOFException>(() => StreamUtil.ReadArray<long[]>(Stored("7FFFFFF000"), 4));

        StreamUtil.WriteArray(new ByteArrayOutputStream(), new byte[126], 1);
        var error = Assert.Throws<ArgumentException>(() => StreamUtil.WriteArray(new ByteArrayOutputStream(), new byte[127], 1));
        Assert.Equal("StreamUtil.WriteArray : out of range 127 >= 127", error.Message);
    }

    [Fact]
    public void AVersionHoldsForItsBlockAndOtherBytesAreLeftAlone()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteVersion(os, 3);
        os.Write([1, 2, 3, 4, 5, 6, 7]);
        var stream = new ByteArrayInputStream(os.ToByteArray());
        using (StreamUtil.ReadVersion(stream))
        {
            Assert.Equal(3, stream.Version);
            using (StreamUtil.ReadVersion(stream))
            {
                Assert.Equal((0, 1), (stream.Version, stream.Read()));
            }
            Assert.Equal(3, stream.Version);
        }
        Assert.Equal(0, stream.Version);
    }

    [Theory]
    [InlineData(typeof(int[][]), "[[1,2],null]")]
    [InlineData(typeof(string), "\"x\"")]
    [InlineData(typeof(DayOfWeek), "5")]
    public void AValueComesBackInTheFormOfItsType(Type type, string json)
    {
        object value = System.Text.Json.JsonSerializer.Deserialize(json, type);
        var os = new ByteArrayOutputStream();
        Assert.True(StreamUtil.WriteObject(os, value, type));
        Assert.False(StreamUtil.WriteObject(os, new object(), typeof(object)));
        Assert.Equal(value, StreamUtil.ReadObject(new ByteArrayInputStream(os.ToByteArray()), type));
    }

    [Fact]
    public void ASaveFillsTheDefaultsOfItsTemplate()
    {
        byte[] stored = new Property([new([], [1], null, null, null), new(), new()], [1, 2], null, ["é"], [null, [4]]).ToByteArray();
        var defaults = new Property([new(null, [5, 6], null, null, null), new()], [7, 8, 9], [3], ["a", "b"], null);
        var loaded = new Property(defaults);
        loaded.Load(stored);
        Assert.Equal([1, 6], loaded.pros[0].ints);
        Assert.Equal(2, loaded.pros.Length);
        Assert.Equal([1, 2, 9], loaded.ints);
        Assert.Equal([3], loaded.lngs);
        Assert.Equal(["é", "b"], loaded.strs);
        Assert.Equal([null, [4]], loaded.bins);
        Assert.Equal([5, 6], defaults.pros[0].ints);

        loaded.Load(loaded.ToByteArray());
        loaded.DisposeBin();
        Assert.Equal([[], []], loaded.bins);
        Assert.Equal(44, new Property().ToByteArray().Length);
    }

    [Theory]
    [InlineData("", 0L)]
    [InlineData("abc", 0x359A67D0L)]
    [InlineData("123456789", 0xC6DD3518L)]
    [InlineData("\0", 0xFF000000L)]
    public void TheChecksumIsTheOneOfStoredRecords(string text, long checksum) =>
        Assert.Equal(checksum, CRC64.GetValue(Encoding.UTF8.GetBytes(text)));

    [Theory]
    [InlineData("aab", "00000017862946")]
    [InlineData("abc", "000000241473CCB008")]
    [InlineData("aaa", "00000017861906")]
    public void PackedDataIsWhatOtherProgramsRead(string text, string packed)
    {
        byte[] data = Encoding.UTF8.GetBytes(text);
        Assert.Equal(packed, Convert.ToHexString(Compressor.Compress(data)));
        Assert.Equal(data, Compressor.Expand(Convert.FromHexString(packed)));
    }

    [Fact]
    public void PackedDataComesBack()
    {
        // Weights like these make the longest codes.
        List<byte> skewed = [];
        for (int value = 0, a = 1, b = 1; value < 20; value++, (a, b) = (b, a + b))
        {
            skewed.AddRange(Enumerable.Repeat((byte)value, a));
        }
        byte[] all = [.. Enumerable.Range(0, 5000).Select(i => (byte)(i * i))];
        foreach (byte[] data in new[] { [], [.. skewed], all, [.. Enumerable.Range(0, 256).Select(i => (byte)i)] })
        {
            Assert.Equal(data, Compressor.Expand(Compressor.Compress(data)));
        }
    }

    [Theory]
    [InlineData("00000009" + "FFFF")]
    [InlineData("7FFFFFFF" + "FFFF")]
    [InlineData("FFFFFFFF" + "FFFF")]
    [InlineData("00")]
    public void DamagedPackedDataIsRefused(string hex) =>
        Assert.Throws<InvalidDataException>(() => Compressor.Expand(Convert.FromHexString(hex)));

    [Fact]
    public void Base64OfNonsenseIsNothing()
    {
        Assert.Equal("44KJ", Base64.Encode("ら"));
        Assert.Equal("ら", Encoding.UTF8.GetString(Base64.Decode(" 44\nKJ")));
        Assert.Null(Base64.Decode("#"));
        Assert.Null(Base64.Decode((string)null));
        Assert.Equal([], Base64.Decode(""));
    }

    [Fact]
    public void ArraysOfShapesComeBackAndSomeAreNone()
    {
        Point[] points = [new(1, 2, 3), Point.Null];
        Rect[][] rects = [[new(1, 2, 3, 4), Rect.Null], null];
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteArray(os, points, 1);
        StreamUtil.WriteArray(os, rects, 4);
        StreamUtil.WriteArray(os, new[] { new Vector3D(1, 2, 3) }, 2);
        var stream = new ByteArrayInputStream(os.ToByteArray());
        Assert.Equal(points, StreamUtil.ReadArray<Point[]>(stream, 1));
        Assert.Equal(rects, StreamUtil.ReadArray<Rect[][]>(stream, 4));
        Assert.Equal(3, Assert.Single(StreamUtil.ReadArray<Vector3D[]>(stream, 2)).z_);
    }
}
