#nullable enable
using Noren.Host;

namespace Noren.Tests;

/// <summary>Tells which pictures of a folder differ from those of an earlier one.</summary>
internal static class Comparison
{
    /// <summary>A line for each picture that isn't the same.</summary>
    /// <param name="names">Of the pictures that were taken.</param>
    public static IEnumerable<string> Of(string folder, string earlier, IEnumerable<string> names) =>
        names.AsParallel().AsOrdered().Select(name => Compare(name, Path.Combine(folder, name), Path.Combine(earlier, name))).OfType<string>();

    private static string? Compare(string name, string path, string earlier)
    {
        if (!File.Exists(earlier))
        {
            return $"{name} is new";
        }
        byte[] now = File.ReadAllBytes(path), before = File.ReadAllBytes(earlier);
        return now.AsSpan().SequenceEqual(before) ? null : Compare(name, Picture.Decode(now), Picture.Decode(before));
    }

    private static string? Compare(string name, Picture now, Picture before)
    {
        if ((now.Width, now.Height) != (before.Width, before.Height))
        {
            return $"{name} has another size";
        }
        int left = now.Width, right = 0, top = now.Height, bottom = 0, count = 0;
        for (int i = 0; i < now.Pixels.Length; i++)
        {
            if (now.Pixels[i] != before.Pixels[i])
            {
                int x = i % now.Width, y = i / now.Width;
                (left, right, top, bottom) = (Math.Min(left, x), Math.Max(right, x), Math.Min(top, y), Math.Max(bottom, y));
                count++;
            }
        }
        return count == 0 ? null : $"{name} differs in {count} pixels within {right - left + 1} x {bottom - top + 1} at {left}, {top}";
    }
}
