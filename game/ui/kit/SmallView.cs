namespace form;

/// <summary>Until its end everything is drawn smaller or larger, from a point of a place on, and cut off at the place's edges.</summary>
internal readonly ref struct SmallView : IDisposable
{
    private readonly Graphics g_;
    private readonly float before_;

    /// <param name="x">Where what follows has its origin, from the place's upper left corner.</param>
    public SmallView(Area place, int x, int y, float scale)
    {
        (g_, before_) = (place.G, place.G.GetScale());
        place.Clip();
        g_.Scale(before_ * scale);
        g_.PushOrigin((int)((place.X + x) / scale), (int)((place.Y + y) / scale), false);
    }

    public void Dispose()
    {
        g_.PopOrigin();
        g_.Scale(before_);
        g_.PopClip();
    }
}
