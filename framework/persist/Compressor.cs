namespace zanvo.vexa.util;

/// <summary>Packs bytes with a Huffman code whose tree travels in front of them.</summary>
public static class Compressor
{
    public static byte[] Compress(byte[] data) => throw null;

    public static byte[] Expand(byte[] data) => throw null;
}
