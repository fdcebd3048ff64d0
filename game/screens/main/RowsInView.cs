namespace form;

/// <summary>The items of a list that are seen, with the top of their row. While they are gone through, the list's edges cut off what is drawn.</summary>
public ref struct RowsInView
{
    private readonly Graphics g_;
    private readonly int y_, h_, step_, num_, div_, position_;
    private int item_;

    public RowsInView(Graphics g, int x, int y, int w, int h, int step, int num, int div, int position)
    {
        (g_, y_, h_, step_, num_, div_, position_) = (g, y, h, step, num, div, position);
        item_ = position / step * div - 1;
        g.ClipRect(x, y, w, h, true);
    }

    public readonly (int Item, int Top) Current => (item_, y_ + item_ / div_ * step_ - position_);

    public readonly RowsInView GetEnumerator() => this;

    public bool MoveNext() => ++item_ < num_ && item_ / div_ * step_ - position_ < h_;

    public readonly void Dispose() => g_.PopClip();
}
