namespace zanvo.vexa.util;

/// <summary>Tests and changes flags, and packs two numbers into one of twice the width.</summary>
public static class BitUtil
{
    /// <summary>True when any of the bits is set.</summary>
    public static bool Check(long v, long bit) => (v & bit) != 0;

    /// <summary>True when all of the bits are set.</summary>
    public static bool CheckAll(long v, long bit) => (v & bit) == bit;

    public static int On(int v, int bit) => v | bit;

    public static long On(long v, long bit) => v | bit;

    public static int Off(int v, int bit) => v & ~bit;

    public static long Off(long v, long bit) => v & ~bit;

    public static short Join(sbyte high, sbyte low) => (short)(high << 8 | (byte)low);

    public static int Join(short high, short low) => high << 16 | (ushort)low;

    public static long Join(int high, int low) => (long)high << 32 | (uint)low;

    /// <summary>The high and the low half.</summary>
    public static (sbyte High, sbyte Low) Split(short value) => ((sbyte)(value >> 8), (sbyte)value);

    public static (short High, short Low) Split(int value) => ((short)(value >> 16), (short)value);

    public static (int High, int Low) Split(long value) => ((int)(value >> 32), (int)value);
}
