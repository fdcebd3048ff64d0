using System.Buffers.Binary;
using System.Collections;

namespace zanvo.vexa.util;

/// <summary>
/// Packs bytes with a Huffman code. The packed form is the number of bits, then the code tree and the codes,
/// the lowest bit of each byte first. Other programs read it, so the order in which the tree grows is part of it.
/// </summary>
public static class Compressor
{
    private const int VALUES = 256;

    public static byte[] Compress(byte[] data)
    {
        if (data is not { Length: > 0 })
        {
            return data;
        }
        var bits = new List<bool>();
        var codes = new bool[VALUES][];
        WriteTree(TreeOf(data), [], bits, codes);
        foreach (byte value in data)
        {
            bits.AddRange(codes[value]);
        }
        var packed = new byte[4 + (bits.Count + 7) / 8];
        BinaryPrimitives.WriteInt32BigEndian(packed, bits.Count);
        new BitArray([.. bits]).CopyTo(packed, 4);
        return packed;
    }

    public static byte[] Expand(byte[] data)
    {
        if (data is not { Length: > 0 })
        {
            return data;
        }
        var bits = new BitReader(data);
        int nodes = 0;
        Node root = ReadTree(bits, ref nodes);
        Check(root.Left != null);
        var expanded = new List<byte>();
        while (!bits.AtEnd)
        {
            Node node = root;
            while (node.Left != null)
            {
                node = bits.Next() ? node.Right : node.Left;
            }
            expanded.Add(node.Value);
        }
        return [.. expanded];
    }

    private static Node TreeOf(byte[] data)
    {
        var weights = new int[VALUES];
        foreach (byte value in data)
        {
            weights[value]++;
        }
        List<Node> nodes = [.. Enumerable.Range(0, VALUES).Where(i => weights[i] > 0).Select(i => new Node(weights[i], (byte)i))];
        if (nodes.Count == 1)
        {
            return new(0, 0, nodes[0], nodes[0]);
        }
        while (nodes.Count > 1)
        {
            Node right = TakeLightest(nodes);
            Node left = TakeLightest(nodes);
            nodes.Add(new(left.Weight + right.Weight, 0, left, right));
        }
        return nodes[0];
    }

    /// <summary>Of several equally light ones the last.</summary>
    private static Node TakeLightest(List<Node> nodes)
    {
        int weight = nodes.Min(node => node.Weight);
        int index = nodes.FindLastIndex(node => node.Weight == weight);
        Node lightest = nodes[index];
        nodes.RemoveAt(index);
        return lightest;
    }

    /// <summary>Writes a node and notes the codes of the values below it: false for each step to the left, true to the right.</summary>
    private static void WriteTree(Node node, bool[] code, List<bool> bits, bool[][] codes)
    {
        bits.Add(node.Left == null);
        if (node.Left == null)
        {
            bits.AddRange(Enumerable.Range(0, 8).Select(bit => (node.Value >> bit & 1) == 1));
            // The only value of uniform data hangs on both sides; it goes by the left one.
            codes[node.Value] ??= code;
            return;
        }
        WriteTree(node.Left, [.. code, false], bits, codes);
        bits.Add(false);
        WriteTree(node.Right, [.. code, true], bits, codes);
    }

    /// <param name="nodes">How many there are so far. No tree has more than this; damaged data could go on without end.</param>
    private static Node ReadTree(BitReader bits, ref int nodes)
    {
        Check(++nodes < 2 * VALUES);
        if (bits.Next())
        {
            return new(0, (byte)Enumerable.Range(0, 8).Sum(bit => bits.Next() ? 1 << bit : 0));
        }
        Node left = ReadTree(bits, ref nodes);
        Check(!bits.Next());
        return new(0, 0, left, ReadTree(bits, ref nodes));
    }

    private static void Check(bool whole)
    {
        if (!whole)
        {
            throw new InvalidDataException("The packed data is damaged");
        }
    }

    /// <summary>A value, or a fork with both sides.</summary>
    private sealed record Node(int Weight, byte Value, Node Left = null, Node Right = null);

    private sealed class BitReader
    {
        private readonly BitArray bits;
        private readonly int end;
        private int position;

        public BitReader(byte[] data)
        {
            Check(data.Length >= 4);
            end = BinaryPrimitives.ReadInt32BigEndian(data);
            bits = new(data[4..]);
            Check(end <= bits.Length);
        }

        public bool AtEnd => position >= end;

        public bool Next()
        {
            Check(!AtEnd);
            return bits[position++];
        }
    }
}
