#nullable enable
namespace DudeVuziveda.util;

/// <summary>What of an area shows, and sorting by a number.</summary>
public static partial class Lib
{
    /// <summary>Tells by which number an element is sorted.</summary>
    public delegate double SortJudge<T>(T element);

    /// <summary>The part of an area that shows; <see cref="RectF.Null"/> if none does.</summary>
    public static RectF ClipAreaF(RectF clip, RectF area)
    {
        float left = Math.Max(clip.X, area.X), top = Math.Max(clip.Y, area.Y);
        float width = Math.Min(clip.X + clip.Width, area.X + area.Width) - left, height = Math.Min(clip.Y + clip.Height, area.Y + area.Height) - top;
        return width > 0 && height > 0 ? new(left, top, width, height) : RectF.Null;
    }

    /// <summary>The part of an area that shows in what is drawn.</summary>
    public static RectF ClipAreaF(Graphics g, float x, float y, float w, float h)
    {
        float[] clip = g.GetRenderRect();
        var corner = g.RenderCorner;
        float unit = 100 / g.GetScale();
        return ClipAreaF(
            new((clip[0] - corner.X) * unit - g.GetOriginFX(), (clip[1] - corner.Y) * unit - g.GetOriginFY(), clip[2] * unit, clip[3] * unit), new(x, y, w, h));
    }

    /// <summary>Draws inside an area only, until the clip is popped; answers what of it shows.</summary>
    public static RectF PushClip(Graphics g, float x, float y, float w, float h)
    {
        var part = ClipAreaF(g, x, y, w, h);
        g.ClipRect(x, y, w, h, true);
        return part;
    }

    /// <summary>Sorts the first elements of a list, or all.</summary>
    /// <param name="upsort">The largest comes first, and of equal ones the last; otherwise the smallest, and equal ones stay in order.</param>
    public static IList<T> Sort<T>(bool upsort, IList<T> list, SortJudge<T> judge, int length = -1)
    {
        var part = list.Take(length < 0 ? list.Count : length);
        T[] sorted = upsort ? [.. part.Reverse().OrderByDescending(judge.Invoke)] : [.. part.OrderBy(judge.Invoke)];
        for (int i = 0; i < sorted.Length; i++)
        {
            list[i] = sorted[i];
        }
        return list;
    }
}
