namespace zanvo.vexa.ui;

/// <summary>Fills of any size from one sprite.</summary>
public partial class Seb
{
    /// <summary>How a sprite fills a length that isn't its own.</summary>
    public enum WrapModes
    {
        /// <summary>Side by side; the last one is cut.</summary>
        Repeat,
        /// <summary>Stretched if it is too short, cut if it is too long.</summary>
        Magnify,
        /// <summary>Stretched or shrunk.</summary>
        Scale,
        /// <summary>As <see cref="Magnify"/>, with the length in percent of the sprite's own.</summary>
        Ratio,
        /// <summary>Once; its last row of pixels fills the rest.</summary>
        Clamp,
    }

    /// <summary>Repeats each layer over a share of its own size, in percent.</summary>
    public void DrawRatio(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame)
    {
        for (int i = 0; i < GetLayersNum(); i++)
        {
            DrawRatioLayer(g, x, y, widthRatio, heightRatio, frame, i);
        }
    }

    public void DrawRatioLayer(Graphics g, float x, float y, float widthRatio, float heightRatio, int frame, int layer)
    {
        var box = GetBRect(frame, layer);
        DrawRepeatLayer(g, x, y, (int)(box.Width * Math.Max(widthRatio, 0) / 100), (int)(box.Height * Math.Max(heightRatio, 0) / 100), frame, layer);
    }

    /// <summary>Repeats the lowest layer over an area; -1 stands for its own width or height, here and below.</summary>
    public void DrawRepeat(Graphics g, float x, float y, int width, int height, int frame) =>
        DrawRepeatLayer(g, x, y, width, height, frame, 0);

    public void DrawRepeatLayer(Graphics g, float x, float y, int width, int height, int frame, int layer) =>
        DrawRectLayer(g, x, y, width, height, frame, layer, WrapModes.Repeat, WrapModes.Repeat);

    /// <summary>Fills an area with the lowest layer.</summary>
    public void DrawRect(
        Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) =>
        DrawRectLayer(g, x, y, width, height, frame, 0, horizontalWrap, verticalWrap);

    /// <summary>Fills an area with a picture or a filled rectangle; other layers draw nothing.</summary>
    public void DrawRectLayer(
        Graphics g, float x, float y, float width, float height, int frame, int layer, WrapModes horizontalWrap, WrapModes verticalWrap)
    {
        Span<int> sprite = stackalloc int[SP_END];
        if (!Find(frame, layer, sprite) || sprite[SP_W] <= 0 || sprite[SP_H] <= 0 || sprite[SP_TEX_ID] is < 0 and not TEXID_FRECT)
        {
            return;
        }
        var image = sprite[SP_TEX_ID] < 0 ? null : ImageOf(sprite[SP_TEX_ID], Resource.img, Resource.CustomImages);
        width = Extent(width, sprite[SP_W], horizontalWrap);
        height = Extent(height, sprite[SP_H], verticalWrap);
        g.BeginLocalCoordination(ref x, ref y);
        x += sprite[SP_TRANS_X];
        y += sprite[SP_TRANS_Y];
        for (float top = 0; top < height;)
        {
            var row = Next(verticalWrap, sprite[SP_H], top, height);
            for (float left = 0; left < width;)
            {
                var column = Next(horizontalWrap, sprite[SP_W], left, width);
                if (sprite[SP_TEX_ID] < 0)
                {
                    g.FillRect(x + left, y + top, column.Length, row.Length, sprite[SP_COLOR] | Graphics.BLACK);
                }
                else
                {
                    g.DrawScaledImage(
                        image, x + left, y + top, column.Length, row.Length,
                        sprite[SP_U] + column.Source, sprite[SP_V] + row.Source, column.Pixels, row.Pixels);
                }
                left += column.Length;
            }
            top += row.Length;
        }
        g.EndLocalCoordination();
    }

    private static float Extent(float length, int own, WrapModes wrap) =>
        length == -1 ? own : wrap == WrapModes.Ratio ? own * length / 100 : length;

    /// <summary>The next stretch of a length: how long it is, and which pixels of the sprite fill it.</summary>
    private static (float Length, int Source, int Pixels) Next(WrapModes wrap, int own, float done, float length)
    {
        float rest = length - done;
        int part = (int)(Math.Min(own, rest) + 0.001f);
        return wrap switch
        {
            WrapModes.Clamp when done > 0 => (rest, own - 1, 1),
            WrapModes.Repeat or WrapModes.Clamp => (Math.Min(own, rest), 0, part),
            WrapModes.Scale => (rest, 0, own),
            _ => (rest, 0, part),
        };
    }
}
