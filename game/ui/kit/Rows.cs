namespace form;

/// <summary>The items of a list or grid that are seen.</summary>
public ref struct Rows
{
    private readonly Area list_;
    private readonly Choice choice_;
    private readonly int width_, height_, gap_;
    private int index_;

    public Rows(Area list, int width, int height, int gap)
    {
        (list_, choice_, width_, height_, gap_) = (list, list.Choice!, width, height, gap);
        index_ = choice_.Position / height * choice_.Columns - 1;
        list.Clip();
    }

    public readonly Area Current
    {
        get
        {
            int columns = choice_.Columns, column = index_ % columns, left = (width_ + gap_) * column / columns;
            return list_.At(left, Top, (width_ + gap_) * (column + 1) / columns - left - gap_, height_ - gap_) with { Index = index_ };
        }
    }

    private readonly int Top => index_ / choice_.Columns * height_ - choice_.Position;

    public readonly Rows GetEnumerator() => this;

    public bool MoveNext() => ++index_ < choice_.Count && Top < list_.Height;

    public readonly void Dispose() => list_.G.PopClip();
}
