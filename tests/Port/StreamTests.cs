using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests.Port;

public class StreamTests
{
    /// <summary>Hands out one byte at a time, as a network may.</summary>
    private sealed class Drip(byte[] data) : MemoryStream(data)
    {
        public override int Read(byte[] buffer, int offset, int count) => base.Read(buffer, offset, Math.Min(count, 1));
    }

    [Fact]
    public void ValuesComeBackAsWrittenHoweverTheyArrive()
    {
        var bytes = new ByteArrayOutputStream();
        using (var output = new DataOutputStream(bytes))
        {
            output.WriteShort(0x12345);
            output.WriteInt(-2);
            output.WriteLong(long.MinValue);
            output.WriteFloat(1.5f);
            output.WriteDouble(-0.1);
            output.WriteUTF("ラーメン🍜");
            output.WriteBoolean(true);
        }
        Assert.Equal([0x23, 0x45, 0xFF, 0xFF, 0xFF, 0xFE, 0x80], bytes.ToByteArray()[..7]);

        var input = new DataInputStream(new Drip(bytes.ToByteArray()));
        Assert.Equal(0x2345, input.ReadUnsignedShort());
        Assert.Equal(-2, input.ReadInt());
        Assert.Equal(long.MinValue, input.ReadLong());
        Assert.Equal(1.5f, input.ReadFloat());
        Assert.Equal(-0.1, input.ReadDouble());
        Assert.Equal("ラーメン🍜", input.ReadUTF());
        Assert.Equal(1, input.Read());
        Assert.Equal(-1, input.Read());
    }

    [Fact]
    public void WholeNumbersRefuseAShortStreamAndFractionsFillItUp()
    {
        static DataInputStream Half() => new(new ByteArrayInputStream([0x3F, 0x80]));
        Assert.Throws<EndOfStreamException>(() => Half().ReadInt());
        Assert.Equal(1f, Half().ReadFloat());
        Assert.Throws<ArgumentOutOfRangeException>(() => new DataOutputStream(new ByteArrayOutputStream()).WriteUTF(new string('a', 65536)));
    }

    [Fact]
    public void ASliceKnowsItsEndAndReturnsToItsMark()
    {
        var input = new ByteArrayInputStream([0, 1, 2, 3, 4, 5], 2, 3);
        var nested = new DataInputStream(input);
        Assert.Equal(2, nested.Read());
        nested.Mark(0);
        Assert.Equal((2, 2L), (nested.Available(), nested.Remaining));
        Assert.Equal(2, nested.Skip(5));
        Assert.Equal(-1, nested.Read(new byte[3]));
        nested.Reset();
        Assert.Equal(3, input.Read());
    }

    [Fact]
    public void CollectedBytesStayUsableAfterClosing()
    {
        var output = new ByteArrayOutputStream();
        output.Write(0x141);
        output.Close();
        output.Write([0x42]);
        Assert.Equal("AB", output.ToString());
        output.Reset();
        Assert.Equal(0, output.Size());
    }

    [Fact]
    public void DataVersionsStack()
    {
        var input = new ByteArrayInputStream([]);
        input.PushVersion(3);
        input.PushVersion(5);
        input.PopVersion();
        Assert.Equal(3, input.Version);
        input.PopVersion();
        input.PopVersion();
        Assert.Equal(0, input.Version);
    }
}
