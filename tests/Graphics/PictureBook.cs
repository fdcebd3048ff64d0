/*
 * Photographs a subject with the real renderer and compares the result with a picture file kept
 * beside the calling test. Show makes and draws the subject, then AssertLooksLike counts the
 * pixels that differ clearly and leaves the new picture in the temporary folder if there are too
 * many.
 */
using System.Runtime.CompilerServices;
using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;

namespace Noren.Tests;

/// <summary>Pictures that the real renderer draws, beside those that someone looked at and found right.</summary>
internal static class PictureBook
{
    public static Picture Show<T>(int height, Func<T> make, Action<T, zanvo.vexa.ui.Graphics> draw) where T : IDisposable
    {
        using var headless = HeadlessHost.Install(240 * Studio.SCALE, height * Studio.SCALE);
        using var studio = new Studio(headless);
        var g = new zanvo.vexa.ui.Graphics();
        using (var subject = make())
        {
            // Offscreen pictures have to be filled before the subject is painted with them.
            Offscreen.RenderAll();
            g.BeginPaint();
            g.Scale(Studio.SCALE * 100);
            draw(subject, g);
            g.EndPaint();
        }
        return studio.Photograph();
    }

    /// <summary>Graphics cards differ in a few pixels along edges; a change that anyone could see is larger.</summary>
    public static void AssertLooksLike(string name, Picture actual, [CallerFilePath] string here = null)
    {
        string file = Path.Combine(Path.GetDirectoryName(here), name), seen = Path.Combine(Path.GetTempPath(), name);
        // Stays at the maximum when there is no file or its size differs, so a new test fails and
        // hands over its first picture.
        int different = int.MaxValue;
        if (File.Exists(file))
        {
            var expected = Picture.Decode(File.ReadAllBytes(file));
            different = (expected.Width, expected.Height) == (actual.Width, actual.Height)
                ? expected.Pixels.Zip(actual.Pixels).Count(pair => Distance(pair.First, pair.Second) > 32)
                : int.MaxValue;
        }
        // One pixel in 500 may differ: 100 in a picture of 50000.
        if (different > actual.Pixels.Length / 500)
        {
            File.WriteAllBytes(seen, actual.EncodePng());
            Assert.Fail($"{different} pixels differ from {file}. The new picture is {seen}: if it is right, put it there.");
        }
    }

    /// <summary>
    /// The largest difference among the four channels, not their sum.
    /// </summary>
    private static int Distance(uint a, uint b) =>
        Enumerable.Range(0, 4).Max(channel => Math.Abs((int)(a >> channel * 8 & 255) - (int)(b >> channel * 8 & 255)));
}
