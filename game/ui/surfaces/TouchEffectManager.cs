namespace surface;

/// <summary>The touch effects of all surfaces, which are drawn over them.</summary>
public sealed class TouchEffectManager
{
    private static TouchEffectManager? instance_;

    private readonly List<TouchEffect> effects = [];

    public static TouchEffectManager GetInstance() => instance_ ??= new();

    /// <summary>Lets a part of a picture flash where it was drawn.</summary>
    public TouchEffect AddEffect(SurfaceBase surface, Image image, float x, float y, Rect source)
    {
        var effect = new TouchEffect(surface, image, x, y, source);
        effects.Add(effect);
        return effect;
    }

    public void RemoveEffect(TouchEffect effect) => effects.Remove(effect);

    public void RemoveSurface(SurfaceBase surface) => effects.RemoveAll(effect => effect.surface_ == surface);

    public void Clear() => effects.Clear();

    /// <summary>Draws those of a surface, and lets go of the ones that are over.</summary>
    public void Draw(Graphics g, SurfaceBase surface)
    {
        for (int i = effects.Count - 1; i >= 0; i--)
        {
            if (effects[i].Frame())
            {
                effects.RemoveAt(i);
            }
            else if (effects[i].surface_ == surface)
            {
                effects[i].Draw(g);
            }
        }
    }
}
