namespace zanvo.vexa.ui;

/// <summary>
/// An animation of layered sprites; also a sheet of numbered pictures, or a layout whose places the program reads.
/// <para>
/// Each frame is a stack of layers, drawn in their order. A layer has keys at some of its frames: it shows from the first
/// to the last of them, moves in a straight line between two, and takes everything else from the earlier one.
/// Its texture number says what it is: from 0 on a part of the resource set's picture of that number, -1 nothing,
/// -2 a filled rectangle, -3 an outline, -4 a line, -8 and -9 marks that part the frame into groups of one depth.
/// Any other negative number draws nothing and marks a place for the program to read.
/// </para>
/// <para>Frame 10000 + n is frame n mirrored left to right around the origin.</para>
/// </summary>
public partial class Seb
{
    /// <summary>Where the values of a sprite stand in the arrays handed out; <see cref="Sprite"/> reads them by name.</summary>
    public const int SP_FRAME_NO = 0, SP_TEX_ID = 1, SP_U = 2, SP_V = 3, SP_W = 4, SP_H = 5, SP_TRANS_X = 6, SP_TRANS_Y = 7,
        SP_REVERS_U = 8, SP_REVERS_V = 9, SP_BLEND = 10, SP_COLOR = 11, SP_END = 12;

    public const int TEXID_NONE = -1, TEXID_FRECT = -2, TEXID_RECT = -3, TEXID_LINE = -4, TEXID_HIDELINE = -8, TEXID_HIDERECT = -9;

    /// <summary>Added to a frame's number to mirror it.</summary>
    private const int MIRRORED = 10000;

    public string name_ = "";

    public int currentFrame_;

    /// <summary>The number of frames.</summary>
    public int maxFrame_;

    /// <summary>The set whose pictures the layers name.</summary>
    public ResourceManager Resource;

    /// <summary>Mirrors every picture where it stands.</summary>
    public bool Flip;

    /// <summary>The first key of each layer, and the end of the last one.</summary>
    private int[] layerHeads_ = [0];

    /// <summary>The keys of all layers, <see cref="SP_END"/> numbers each.</summary>
    private int[] keys_ = [];

    private bool mirrored_, upsideDown_;

    private int[][] sprites_ = [], result_ = [];

    /// <summary>Reads an animation file.</summary>
    public Seb(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        Read(new DataInputStream(stream));
    }

    /// <summary>Reads an animation file from a stream, which stays open.</summary>
    public Seb(InputStream stream) => Read(new DataInputStream(stream));

    /// <summary>The same animation with a current frame and mirroring of its own.</summary>
    public Seb(Seb seb)
    {
        name_ = seb.name_;
        maxFrame_ = seb.maxFrame_;
        Resource = seb.Resource;
        (layerHeads_, keys_) = (seb.layerHeads_, seb.keys_);
        (boxes_, box_, pixelBoxes_) = (seb.boxes_, seb.box_, seb.pixelBoxes_);
        MakeResults();
    }

    /// <summary>The number of frames.</summary>
    public int Length => maxFrame_;

    /// <summary>The pictures of the resource set.</summary>
    public Image[] img => Resource?.img;

    public Sprite this[int frameNo, int lineNo] => GetSprite(frameNo, lineNo);

    public Sprite[] this[int frameNo] => Get(frameNo);

    public static bool IsFlipFrame(int frame) => frame >= MIRRORED;

    public static int GetRemoveFlipFrame(int frame) => frame % MIRRORED;

    public static int GetFlipFrame(int frame, bool flip) => frame % MIRRORED + (flip ? MIRRORED : 0);

    public void SetName(string name) => name_ = name;

    public string GetName() => name_;

    public ResourceManager GetManager() => Resource;

    public Image GetImage(int texId) => Resource?.GetImage(texId);

    public int GetLayersNum() => layerHeads_.Length - 1;

    public int GetMaxFrame() => maxFrame_;

    public int GetCurFrame() => currentFrame_;

    public void SetCurFrame(int frame) => currentFrame_ = frame;

    /// <summary>Mirrors the whole animation around its origin: left to right, upside down, or both.</summary>
    public void Reverse(bool u, bool v) => (mirrored_, upsideDown_) = (u, v);

    public bool IsFlipHorizontal() => mirrored_;

    public bool IsFlipVertical() => upsideDown_;

    /// <summary>
    /// A layer's sprite as <see cref="SP_END"/> numbers, or null if the layer shows nothing at that frame.
    /// The array is filled anew by the next call for the same layer.
    /// </summary>
    public int[] GetSprite(int frameNo, int lineNo) => Find(frameNo, lineNo, sprites_[lineNo]) ? sprites_[lineNo] : null;

    /// <summary>The sprites of all layers, null for those that show nothing; valid until the next call.</summary>
    public int[][] GetSprites(int frameNo)
    {
        for (int i = 0; i < result_.Length; i++)
        {
            result_[i] = GetSprite(frameNo, i);
        }
        return result_;
    }

    public Sprite Get(int frameNo, int lineNo) => GetSprite(frameNo, lineNo);

    /// <summary>As <see cref="GetSprites"/>; those that show nothing are empty.</summary>
    public Sprite[] Get(int frameNo) => Array.ConvertAll(GetSprites(frameNo), sprite => new Sprite(sprite));

    /// <summary>Whether the frame draws nothing.</summary>
    public bool CheckEmpty(int frame)
    {
        Span<int> sprite = stackalloc int[SP_END];
        for (int i = 0; i < GetLayersNum(); i++)
        {
            if (Find(frame % MIRRORED, i, sprite) && IsDrawn(sprite[SP_TEX_ID]) && (sprite[SP_W] != 0 || sprite[SP_H] != 0))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>The colour of a pixel of a layer's picture, counted from the layer's own corner.</summary>
    public int GetPixel(int frame, int layer, int x, int y) =>
        GetSprite(frame, layer) is { } sprite && sprite[SP_TEX_ID] >= 0 && GetImage(sprite[SP_TEX_ID]) is { } image
            ? image.GetARGBPixel(sprite[SP_U] + x, sprite[SP_V] + y)
            : Graphics.BLACK;

    public int GetTextureColor(int frame, int layer) => GetPixel(frame, layer, 0, 0);

    /// <summary>Forgets the frames; the pictures belong to the resource set.</summary>
    public void Dispose()
    {
        currentFrame_ = maxFrame_ = 0;
        (layerHeads_, keys_, boxes_, pixelBoxes_) = ([0], [], [], []);
        MakeResults();
    }

    public override string ToString() => $"[{name_}] {GetType().FullName}";

    private static bool IsDrawn(int texId) => texId is >= 0 or TEXID_FRECT or TEXID_RECT or TEXID_LINE;

    private void MakeResults()
    {
        int layers = GetLayersNum();
        (sprites_, result_) = (new int[layers][], new int[layers][]);
        for (int i = 0; i < layers; i++)
        {
            sprites_[i] = new int[SP_END];
        }
    }

    /// <summary>Writes a layer's sprite at a frame; false if there is none.</summary>
    private bool Find(int frameNo, int layer, Span<int> sprite)
    {
        int frame = frameNo % MIRRORED, key = layerHeads_[layer], last = layerHeads_[layer + 1] - 1;
        if (key > last || frame < FrameOf(key) || frame > FrameOf(last))
        {
            return false;
        }
        while (key < last)
        {
            int middle = (key + last + 1) / 2;
            (key, last) = FrameOf(middle) <= frame ? (middle, last) : (key, middle - 1);
        }
        bool mirrored = frameNo >= MIRRORED != mirrored_;
        Decode(key, mirrored, sprite);
        if (sprite[SP_FRAME_NO] != frame)
        {
            Span<int> next = stackalloc int[SP_END];
            Decode(key + 1, mirrored, next);
            int length = next[SP_FRAME_NO] - sprite[SP_FRAME_NO], time = frame - sprite[SP_FRAME_NO];
            sprite[SP_TRANS_X] = Between(sprite[SP_TRANS_X], next[SP_TRANS_X], length, time);
            sprite[SP_TRANS_Y] = Between(sprite[SP_TRANS_Y], next[SP_TRANS_Y], length, time);
            sprite[SP_FRAME_NO] = frame;
        }
        if (Flip)
        {
            sprite[SP_REVERS_U] ^= 1;
        }
        return true;
    }

    private int FrameOf(int key) => keys_[key * SP_END + SP_FRAME_NO];

    private static int Between(int from, int to, int length, int time) => from + (to - from) * 4096 / length * time / 4096;

    private void Decode(int key, bool mirrored, Span<int> sprite)
    {
        keys_.AsSpan(key * SP_END, SP_END).CopyTo(sprite);
        if (mirrored)
        {
            Mirror(sprite, SP_TRANS_X, SP_U, SP_W, SP_REVERS_U);
        }
        if (upsideDown_)
        {
            Mirror(sprite, SP_TRANS_Y, SP_V, SP_H, SP_REVERS_V);
        }
    }

    private static void Mirror(Span<int> sprite, int position, int source, int size, int reverse)
    {
        sprite[reverse] ^= 1;
        if (sprite[SP_TEX_ID] == TEXID_HIDELINE)
        {
            sprite[position] = -sprite[position];
            sprite[source] = -sprite[source];
            sprite[size] = -sprite[size];
        }
        else
        {
            sprite[position] = Mirror(sprite[position], sprite[size]);
        }
    }

    /// <summary>Where something begins whose mirror is the origin; even sizes keep the pixels whole.</summary>
    private static int Mirror(int position, int size) => -(size / 2 * 2) - position;
}
