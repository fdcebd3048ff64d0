using ext.util;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public class SaveArrayTests
{
    private static string Written(Action<OutputStream> write)
    {
        using var stream = new ByteArrayOutputStream();
        write(stream);
        return Convert.ToHexString(stream.ToByteArray());
    }

    private static ByteArrayInputStream Stream(string hex) => new(Convert.FromHexString(hex));

    [Fact]
    public void ArraysStandBehindAMarkAndTheirLength()
    {
        Assert.Equal("01", Written(os => Lib.WriteIntArray(os, null)));
        Assert.Equal("0000000000", Written(os => Lib.WriteIntArray(os, [])));
        Assert.Equal("000000000200000001FFFFFFFE", Written(os => Lib.WriteIntArray(os, [1, -2])));
        Assert.Equal("00000000010000000000000001", Written(os => Lib.WriteLongArray(os, [1])));
        Assert.Equal("0000000001FFFF", Written(os => Lib.WriteShortArray(os, [-1])));
        Assert.Equal("0000000001FF", Written(os => Lib.WriteByteArray(os, [-1])));
        Assert.Equal("00000000020000000001000000 0701".Replace(" ", ""), Written(os => Lib.WriteIntDoubleArray(os, [[7], null])));
    }

    [Fact]
    public void WhatWasWrittenIsRead()
    {
        int[] many = [.. Enumerable.Range(0, 1000)];
        Assert.Equal(many, Lib.ReadIntArray(Stream(Written(os => Lib.WriteIntArray(os, many)))));
        Assert.Equal([3, 4], Lib.ReadIntList(Stream(Written(os => Lib.WriteIntList(os, [3, 4])))));
        Assert.Equal([5L], Lib.ReadExLongArray(Stream(Written(os => Lib.WriteExLongArray(os, [5])))).Select(number => number.Get()));
        sbyte[][] table = [[1, -1], null, []];
        Assert.Equal(table, Lib.ReadByteDoubleArray(Stream(Written(os => Lib.WriteByteDoubleArray(os, table)))));
        Assert.Null(Lib.ReadIntArray(Stream("FF")));
    }

    /// <summary>A broken save or another player's data may claim any length.</summary>
    [Fact]
    public void ADamagedLengthEndsWithTheStreamAndTakesNoMemory()
    {
        using var stream = Stream("007FFFFFFF0000000100000002");
        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<EOFException>(() => Lib.ReadLongDoubleArray(stream));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
        Assert.ThrowsAny<Exception>(() => Lib.ReadIntArray(Stream("00FFFFFFFF")));
    }
}
