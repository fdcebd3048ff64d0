/*
 * Converts numbers to byte arrays and back in a byte order that the caller picks, whatever the
 * machine's own is. Integers go straight through the two generic helpers at the end;
 * floating-point numbers first become the integer with the same bits, so nothing is rounded.
 */
using System.Numerics;

namespace zanvo.vexa.util;

/// <summary>Numbers as bytes, highest byte first where <c>endian</c> is true, lowest first otherwise.</summary>
public static class EncodeUtil
{
    public static byte[] ShortToByteAry(short v, bool endian) => ToBytes(v, endian);

    public static byte[] IntToByteAry(int v, bool endian) => ToBytes(v, endian);

    public static byte[] LongToByteAry(long v, bool endian) => ToBytes(v, endian);

    public static byte[] FloatToByteAry(float v, bool endian) => ToBytes(BitConverter.SingleToInt32Bits(v), endian);

    public static byte[] DoubleToByteAry(double v, bool endian) => ToBytes(BitConverter.DoubleToInt64Bits(v), endian);

    /// <summary>
    /// Only the first two bytes count and later ones are ignored; a shorter array throws.
    /// </summary>
    public static short ByteAryToShort(byte[] data, bool endian) => ToNumber<short>(data.AsSpan(0, 2), endian);

    public static int ByteAryToInt(byte[] data, bool endian) => ToNumber<int>(data.AsSpan(0, 4), endian);

    public static long ByteAryToLong(byte[] data, bool endian) => ToNumber<long>(data.AsSpan(0, 8), endian);

    public static float ByteAryToFloat(byte[] data, bool endian) => BitConverter.Int32BitsToSingle(ByteAryToInt(data, endian));

    public static double ByteAryToDouble(byte[] data, bool endian) => BitConverter.Int64BitsToDouble(ByteAryToLong(data, endian));

    /// <summary>The first bytes turned round: in the array itself when these are all of it, else in a new one.</summary>
    public static byte[] ConvertEndian(byte[] data, int length)
    {
        // A length below the array's copies first, so the caller's array stays as it was; a
        // greater one throws.
        byte[] turned = length == data.Length ? data : data[..length];
        Array.Reverse(turned);
        return turned;
    }

    private static byte[] ToBytes<T>(T v, bool endian) where T : IBinaryInteger<T>
    {
        // The type of v sets the size: the short 0x0102 gives 01 02 with endian true, 02 01
        // otherwise.
        var data = new byte[v.GetByteCount()];
        _ = endian ? v.WriteBigEndian(data) : v.WriteLittleEndian(data);
        return data;
    }

    /// <summary>
    /// Signed reading keeps negative numbers: FF FE as a big-endian short is -2.
    /// </summary>
    private static T ToNumber<T>(ReadOnlySpan<byte> data, bool endian) where T : IBinaryInteger<T> =>
        endian ? T.ReadBigEndian(data, isUnsigned: false) : T.ReadLittleEndian(data, isUnsigned: false);
}
