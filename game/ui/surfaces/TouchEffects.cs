namespace surface;

/// <summary>Pictures of a surface that flash, grow and fade where they were touched.</summary>
internal sealed class TouchEffects
{
    private const int LENGTH = 400, STEP = 50;

    private readonly List<Effect> effects_ = [];

    private readonly record struct Effect(Image Image, float X, float Y, int U, int V, int W, int H, long Begin);

    public void Add(Image image, float x, float y, int u, int v, int w, int h) =>
        effects_.Add(new(image, x, y, u, v, w, h, JSystem.CurrentTimeMillis()));

    public void Draw(Graphics g)
    {
        long now = JSystem.CurrentTimeMillis();
        for (int i = effects_.Count - 1; i >= 0; i--)
        {
            var (image, x, y, u, v, w, h, begin) = effects_[i];
            int step = (int)((now - begin) / STEP);
            if (now - begin is < 0 or >= LENGTH)
            {
                effects_.RemoveAt(i);
                continue;
            }
            g.SetRenderMode(Graphics.OP_ADD, 160 - 18 * step, 95 + 18 * step);
            g.DrawScaledImage(image, x - step, y - step, w + 2 * step, h + 2 * step, u, v, w, h);
        }
        g.SetRenderMode();
    }
}
