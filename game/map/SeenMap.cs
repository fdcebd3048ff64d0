namespace game;

/// <summary>What a <see cref="MapCamera"/> can look at: more than fits on the screen.</summary>
public abstract class SeenMap
{
    /// <summary>The rectangle that can be scrolled to.</summary>
    public int viewX_, viewY_, viewW_, viewH_;

    /// <summary>The cursor in map pixels.</summary>
    public int curX_, curY_;
}
