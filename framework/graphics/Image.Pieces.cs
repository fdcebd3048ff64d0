namespace zanvo.vexa.ui;

/// <summary>
/// Pictures put together from pieces of others, as an option file beside them describes it. It holds either a grid of blocks,
/// which are drawn side by side, or the areas that animations show, each of which is drawn for itself.
/// </summary>
public partial class Image
{
    /// <summary>The values of a piece: the picture it is from (-1 for this one), its place in the block or area, and its source.</summary>
    public const int OPT_REF = 0, OPT_X = 1, OPT_Y = 2, OPT_SRCX = 3, OPT_SRCY = 4, OPT_SRCW = 5, OPT_SRCH = 6, OPT_END = 7;

    public const int OPTSEB_U = 0, OPTSEB_V = 1, OPTSEB_W = 2, OPTSEB_H = 3, OPTSEB_END = 4;

    /// <summary>What an option file begins with if it describes areas.</summary>
    private const int AREAS = 0xFF;

    private static readonly int[] getOptimize_result = new int[OPT_END], getOptimizeSeb_result = new int[OPTSEB_END];

    private PieceTable pieces_;

    /// <param name="Cells">The values of all pieces, for each block row by row or for each area.</param>
    /// <param name="Areas">Four values for each area; null if there are blocks.</param>
    /// <param name="Images">The pictures that pieces are from.</param>
    private sealed record PieceTable(short[][] Cells, byte[] Areas, Image[] Images, int BlockWidth, int BlockHeight, int Across, int Down);

    public bool HasOptimize => pieces_ != null;

    internal bool HasAreas => pieces_?.Areas != null;

    internal bool HasBlocks => pieces_ is { Areas: null };

    internal (int Width, int Height) BlockSize => (pieces_.BlockWidth, pieces_.BlockHeight);

    /// <summary>How many blocks there are in a row, and how many rows.</summary>
    internal (int Across, int Down) Blocks => (pieces_.Across, pieces_.Down);

    /// <summary>The name of the option file of a picture, whose own name may be followed by options.</summary>
    public static string GetOptionFile(string file) => file == null ? null : Path.ChangeExtension(file.Split(',')[0], ".opt");

    public void LoadOptimize(byte[] data, Image[] images)
    {
        if (data != null)
        {
            LoadOptimize(new ByteArrayInputStream(data), images);
        }
    }

    /// <summary>Reads an option file. One that ends too early changes nothing.</summary>
    public void LoadOptimize(InputStream stream, Image[] images)
    {
        var input = new DataInputStream(stream);
        int width = input.ReadUnsignedByte(), height = 0, across = 0, down = 0;
        byte[] areas = null;
        short[][] cells;
        if (width == AREAS)
        {
            cells = new short[input.ReadUnsignedByte()][];
            areas = new byte[cells.Length * OPTSEB_END];
        }
        else
        {
            (height, across, down) = (input.ReadUnsignedByte(), input.ReadUnsignedByte(), input.ReadUnsignedByte());
            cells = new short[across * down][];
        }
        for (int i = 0; i < cells.Length; i++)
        {
            cells[i] = new short[input.ReadUnsignedByte() * OPT_END];
            foreach (ref byte side in areas == null ? [] : areas.AsSpan(i * OPTSEB_END, OPTSEB_END))
            {
                side = (byte)input.ReadUnsignedByte();
            }
            foreach (ref short value in cells[i].AsSpan())
            {
                value = input.ReadShort();
            }
        }
        pieces_ = new PieceTable(cells, areas, images, width, height, across, down);
        Measure();
    }

    /// <summary>A piece of a block, or of the area <paramref name="bx"/>; null after the last. The answer is valid until the next call.</summary>
    public int[] GetOptimize(int bx, int by, int passIndex)
    {
        short[] pieces = pieces_.Cells[bx + by * pieces_.Across];
        if (passIndex * OPT_END >= pieces.Length)
        {
            return null;
        }
        for (int i = 0; i < OPT_END; i++)
        {
            getOptimize_result[i] = pieces[passIndex * OPT_END + i];
        }
        return getOptimize_result;
    }

    /// <summary>Left, top, width and height of an area; valid until the next call.</summary>
    public int[] GetOptimizeSeb(int index)
    {
        for (int i = 0; i < OPTSEB_END; i++)
        {
            getOptimizeSeb_result[i] = pieces_.Areas[index * OPTSEB_END + i];
        }
        return getOptimizeSeb_result;
    }

    /// <summary>The number of exactly this area, or -1.</summary>
    internal int FindArea(float x, float y, float width, float height)
    {
        for (int i = 0; i < pieces_.Cells.Length; i++)
        {
            if (GetOptimizeSeb(i) is [var u, var v, var w, var h] && u == x && v == y && w == width && h == height)
            {
                return i;
            }
        }
        return -1;
    }

    /// <summary>The picture that a piece is from; null if it isn't there.</summary>
    internal Image SourceOf(int[] piece) =>
        piece[OPT_REF] == -1 ? this : (uint)piece[OPT_REF] < (uint)(pieces_.Images?.Length ?? 0) ? pieces_.Images[piece[OPT_REF]] : null;
}
