using Noren.Host;
using zanvo.vexa.ui;

namespace Noren.Bench;

/// <summary>Drawing on the machine that is set up, with or without a graphics card.</summary>
internal static class DrawingFigures
{
    private const int SPRITES = 10_000, SIZE = 16;

    public static IEnumerable<Figure> All(string prefix, Action endFrame)
    {
        var g = new Graphics();
        Image[] pictures = [.. Enumerable.Range(0, 40).Select(_ => Picture())];

        int Sprites(int count)
        {
            g.BeginPaint();
            for (int i = 0; i < SPRITES; i++)
            {
                g.DrawImage(pictures[i % count], i % 224, i / 32, 0, 0, SIZE, SIZE);
            }
            g.EndPaint();
            endFrame();
            return SPRITES;
        }

        yield return Figure.Rate(prefix + "sprites.one_per_s", "sprites/s", () => Sprites(1));
        yield return Figure.Rate(prefix + "sprites.forty_per_s", "sprites/s", () => Sprites(40));
        yield return Figure.Bytes(prefix + "draw.frame_bytes", () => Scene(g, pictures[0], endFrame));
    }

    /// <summary>Waits until the graphics card has painted everything: it then has the pixel of a last small picture.</summary>
    public static Action WaitForCard()
    {
        var target = Machine.Renderer.CreateTexture(1, 1, true);
        var pixel = new uint[1];
        return () =>
        {
            Machine.Renderer.Draw(target, [new(), new() { X = 1 }, new() { X = 1, Y = 1 }, new() { Y = 1 }], [new() { QuadCount = 1 }]);
            target.Read(0, 0, 1, 1, pixel);
        };
    }

    /// <summary>A bit of everything that a screen draws.</summary>
    private static void Scene(Graphics g, Image picture, Action endFrame)
    {
        g.BeginPaint();
        for (int i = 0; i < 50; i++)
        {
            g.PushClip(i, 0, 100, 100);
            g.PushOrigin(i, i, true);
            g.FillRect(0, 0, 10, 10, Graphics.RED);
            g.DrawRect(0, 0, 10, 10);
            g.FillArc(0, 0, 20, 20, 0, 90);
            g.PushRenderMode(Graphics.OP_ADD, 128, 127);
            g.DrawImage(picture, 0, 0);
            g.PopRenderMode();
            g.PushMatrix(Matrix.RotateTemporary(i, 0, 0));
            g.DrawImage(picture, 20, 20);
            g.PopMatrix();
            g.PushFont(12);
            g.DrawString("のれん", 0, 0);
            g.PopFont();
            g.PopOrigin();
            g.PopClip();
        }
        g.EndPaint();
        endFrame();
    }

    private static Image Picture() =>
        new(new Picture(SIZE, SIZE, [.. Enumerable.Range(0, SIZE * SIZE).Select(i => 0xFF000000 | (uint)i * 0x10203)]));
}
