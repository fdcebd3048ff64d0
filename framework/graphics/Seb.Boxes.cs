namespace zanvo.vexa.ui;

/// <summary>The boxes around layers, frames and the whole animation, relative to its origin.</summary>
public partial class Seb
{
    private readonly short[] frameBox_ = new short[4];
    private readonly int[] wholeBox_ = new int[4];

    /// <summary>Around everything in a frame but the marks -1, -8 and -9; not mirrored.</summary>
    private Rect[] boxes_ = [];

    private Rect box_;

    /// <summary>Boxes around the visible pixels, if the file gave any; the frames' own boxes otherwise.</summary>
    private Rect[] pixelBoxes_ = [];

    /// <summary>Around a frame, as it is drawn.</summary>
    public Rect GetBRect(int frame) => Mirrored(boxes_[frame % MIRRORED], frame >= MIRRORED);

    /// <summary>Around all frames.</summary>
    public Rect GetBRect() => Mirrored(box_, false);

    /// <summary>Around one layer of a frame; nothing if the layer doesn't show.</summary>
    public Rect GetBRect(int frame, int layer)
    {
        Span<int> sprite = stackalloc int[SP_END];
        return Find(frame, layer, sprite) ? BoxOf(sprite) : default;
    }

    /// <summary>x, y, width and height of a frame; valid until the next call.</summary>
    public short[] GetBoundingRect(int frame)
    {
        var box = GetBRect(frame);
        (frameBox_[0], frameBox_[1], frameBox_[2], frameBox_[3]) = ((short)box.X, (short)box.Y, (short)box.Width, (short)box.Height);
        return frameBox_;
    }

    /// <summary>x, y, width and height of all frames together; valid until the next call.</summary>
    public int[] GetBoundingRect()
    {
        var box = GetBRect();
        (wholeBox_[0], wholeBox_[1], wholeBox_[2], wholeBox_[3]) = (box.X, box.Y, box.Width, box.Height);
        return wholeBox_;
    }

    /// <summary>Around the visible pixels of a frame.</summary>
    public Rect GetPixelRect(int frame) =>
        frame % MIRRORED < pixelBoxes_.Length ? Mirrored(pixelBoxes_[frame % MIRRORED], frame >= MIRRORED) : GetBRect(frame);

    /// <summary>Around the visible pixels of all frames.</summary>
    public Rect GetPixelRect() => pixelBoxes_.Length > 0 ? Mirrored(Around(pixelBoxes_), false) : GetBRect();

    private void MeasureFrames()
    {
        boxes_ = new Rect[Math.Max(maxFrame_, 0)];
        var layers = new List<Rect>();
        Span<int> sprite = stackalloc int[SP_END];
        for (int frame = 0; frame < boxes_.Length; frame++)
        {
            layers.Clear();
            for (int i = 0; i < GetLayersNum(); i++)
            {
                if (Find(frame, i, sprite) && sprite[SP_TEX_ID] is not (TEXID_NONE or TEXID_HIDELINE or TEXID_HIDERECT))
                {
                    layers.Add(BoxOf(sprite));
                }
            }
            boxes_[frame] = Around(layers);
        }
        box_ = Around(boxes_);
    }

    private static Rect BoxOf(ReadOnlySpan<int> sprite) => new(sprite[SP_TRANS_X], sprite[SP_TRANS_Y], sprite[SP_W], sprite[SP_H]);

    private static Rect Around(IReadOnlyList<Rect> boxes)
    {
        if (boxes.Count == 0)
        {
            return default;
        }
        int x = boxes.Min(box => box.X), y = boxes.Min(box => box.Y);
        return new Rect(x, y, boxes.Max(box => box.Right) - x, boxes.Max(box => box.Bottom) - y);
    }

    private Rect Mirrored(Rect box, bool mirrored) => new(
        mirrored != mirrored_ ? Mirror(box.X, box.Width) : box.X, upsideDown_ ? Mirror(box.Y, box.Height) : box.Y, box.Width, box.Height);
}
