namespace zanvo.vexa.ui;

/// <summary>How large a text that is laid out has become, and its box.</summary>
public partial class TextLayout
{
    private int requestFontSize_;

    /// <summary>The lower end of the last line.</summary>
    public int GetHeight() => (int)(Bottom() + 0.9f);

    /// <summary>The width of the longest line.</summary>
    public int GetTextWidth() => (int)(composed_.Width + 0.9f);

    public float GetTextWidthF() => composed_.Width;

    /// <summary>The size that the text has shrunk to, or -1 if there is none.</summary>
    public int GetRenderingFontSize() => composed_.Blocks.Count == 0 ? -1 : composed_.Blocks[0].Font.usedSize_;

    /// <summary>The size that it had before, or -1.</summary>
    public int GetRenderingRequestFontSize() => composed_.Blocks.Count == 0 ? -1 : requestFontSize_;

    public int GetRenderingWidth() => (int)width_;

    public int GetRenderingHeight() => (int)height_;

    public float GetRenderingWidthF() => width_;

    public float GetRenderingHeightF() => height_;

    /// <summary>The height of a line, also before there is one.</summary>
    public int GetLineHeight() => composed_.Blocks.Count == 0 ? PlainFont().usedSize_ : composed_.Blocks[0].Font.usedSize_;

    /// <summary>From one line to the next.</summary>
    public int GetLineStep() => GetLineHeight() + lineSpace_;

    /// <summary>Makes the box only as high as the lines that fit into it.</summary>
    public void AdjustSize()
    {
        int step = GetLineStep();
        height_ = step * (int)((height_ + lineSpace_) / step) - lineSpace_;
    }

    /// <summary>The width of what is written so far.</summary>
    public int StringWidth()
    {
        float right = 0;
        int left = shown_;
        foreach (var block in composed_.Blocks)
        {
            if (left <= 0)
            {
                break;
            }
            right = block.X + (left >= block.Length ? block.Width : block.Font.Measure(block.Text.Span[..left]) * block.Font.usedSize_);
            left -= block.Length;
        }
        return shown_ == 0 ? 0 : (int)(right - composed_.Blocks[0].X);
    }

    /// <summary>The lower end of what will be written with the next frame, so that a window can scroll in time.</summary>
    public int GetNextHeight()
    {
        float bottom = 0;
        int left = LettersAfter(NextTime());
        foreach (var block in composed_.Blocks)
        {
            bottom = left > 0 && block.Kind == TextBlock.ItemKind.Text ? Math.Max(bottom, block.Bottom) : bottom;
            left -= block.Length;
        }
        return (int)bottom;
    }

    private float Bottom()
    {
        float bottom = 0;
        foreach (var block in composed_.Blocks)
        {
            bottom = block.Kind == TextBlock.ItemKind.Text ? Math.Max(bottom, block.Bottom) : bottom;
        }
        return bottom;
    }
}
