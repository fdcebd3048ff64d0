using System.Text;
using Noren.Host;
using zanvo.vexa.ui;
using zanvo.vexa.util;

namespace Noren.Bench;

/// <summary>Sets of pictures and animations, on the machine that is set up.</summary>
internal static class ResourceFigures
{
    private const int PICTURES = 1000, PEOPLE = 1000;

    /// <summary>From the archive to the textures.</summary>
    public static IEnumerable<Figure> Loading(string prefix)
    {
        byte[] archive = Archive();
        using var set = new ResourceManager();
        yield return Figure.Rate(prefix + "pictures.loaded_per_s", "pictures/s", () =>
        {
            set.Load(archive);
            Image.UnuseExpirationImages();
            return PICTURES;
        });
    }

    public static IEnumerable<Figure> Drawing(string prefix, Action endFrame)
    {
        using var set = new ResourceManager();
        set.Load(Archive());
        var g = new Graphics();
        yield return Figure.Rate(prefix + "people.drawn_per_s", "people/s", () =>
        {
            g.BeginPaint();
            for (int i = 0; i < PEOPLE; i++)
            {
                set.DrawSeb(g, i % 224, i / 4, 0, i);
            }
            g.EndPaint();
            endFrame();
            return PEOPLE;
        });
    }

    /// <summary>Pictures of 32 x 32 pixels, and a person of five layers who walks in eight frames.</summary>
    private static byte[] Archive()
    {
        var writer = new JarDeflater();
        var noise = new Random(1);
        for (int i = 0; i < PICTURES; i++)
        {
            var picture = new Picture(32, 32);
            foreach (ref uint pixel in picture.Pixels.AsSpan())
            {
                pixel = 0xFF000000 | (uint)noise.Next(16) * 0x0F0F0F;
            }
            writer.Add($"{i}.png", picture.EncodePng());
        }
        writer.Add("img.inf", Encoding.UTF8.GetBytes(string.Join('\n', Enumerable.Range(0, PICTURES).Select(i => $"{i}\t{i}.png"))));
        var walk = new SebWriter(8);
        for (int layer = 0; layer < 5; layer++)
        {
            walk.AddLayer([.. Enumerable.Range(0, 8).Select(frame => new SebKey(frame, layer * 200, -10, -30 + layer * 6, 20, 6, U: frame))]);
        }
        writer.Add("walk.seb", walk.ToArray());
        writer.Add("seb.inf", "0\twalk.seb"u8.ToArray());
        return writer.ToByteArray();
    }
}
