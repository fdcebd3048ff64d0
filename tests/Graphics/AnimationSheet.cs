using Noren.Host;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Animations in every way they can be drawn, in one picture of 240 x 240 units. A red cross marks the place they are drawn at.</summary>
public sealed class AnimationSheet : IDisposable
{
    private const int PAPER = unchecked((int)0xFFF6EFE0), INK = unchecked((int)0xFF3A2A44), LACQUER = unchecked((int)0xFFC23A2E);
    private const int COOK = 0, PANEL = 1, HANGING = 2, SIGN = 3, POST = 4;

    private readonly ResourceManager set_ = new() { img = [Cook(), Panel()] };

    public AnimationSheet()
    {
        set_.seb = [Walk(), Window(0), Window(-6), Sign(), Window(0, 3)];
        Array.ForEach(set_.seb, seb => seb.Resource = set_);
    }

    public void Draw(Vexa.Graphics g)
    {
        g.FillRect(0, 0, 240, 240, PAPER);
        Frames(g);
        Matrices(g);
        Anchors(g);
        Blends(g);
        Sizes(g);
    }

    public void Dispose() => set_.Dispose();

    private static void Cross(Vexa.Graphics g, float x, float y)
    {
        g.FillRect(x - 2, y, 5, 1, LACQUER);
        g.FillRect(x, y - 2, 1, 5, LACQUER);
    }

    /// <summary>The frames in turn, the same mirrored, and animations that are listed as mirrored or upside down.</summary>
    private void Frames(Vexa.Graphics g)
    {
        for (int i = 0; i < 8; i++)
        {
            set_.seb[COOK].Draw(g, 14 + i * 20, 26, i % 4 + (i < 4 ? 0 : 10000), -1);
            Cross(g, 14 + i * 20, 26);
        }
        for (int i = 0; i < 3; i++)
        {
            var copy = new Seb(set_.seb[COOK]);
            copy.Reverse(i != 1, i != 0);
            copy.Draw(g, 182 + i * 20, i == 0 ? 26 : 12, 0, -1);
            Cross(g, 182 + i * 20, i == 0 ? 26 : 12);
        }
    }

    /// <summary>Turned and stretched around the place.</summary>
    private void Matrices(Vexa.Graphics g)
    {
        Matrix[] matrices =
        [
            Matrix.Rotate(45, 0, 0), Matrix.Rotate(90, 0, 0), Matrix.Rotate(180, 0, 0), Matrix.Scale(2, 2), Matrix.Scale(0.5f, 0.5f),
            Matrix.Scale(2, 1), Matrix.Scale(-1, 1), Matrix.Rotate(-30, 0, 0).PreScale(2, 2, 0, 0),
        ];
        for (int i = 0; i < matrices.Length; i++)
        {
            float x = 20 + i * 29, y = i is 1 or 2 ? 50 : 70;
            g.PushMatrix(matrices[i]);
            set_.DrawSeb(g, x, y, COOK, 1);
            g.PopMatrix();
            Cross(g, x, y);
        }
    }

    /// <summary>By the nine points of the frame's box, and mirrored.</summary>
    private void Anchors(Vexa.Graphics g)
    {
        int[] across = [ANCHOR_LEFT, ANCHOR_CENTER, ANCHOR_RIGHT], down = [ANCHOR_TOP, ANCHOR_MIDDLE, ANCHOR_BOTTOM];
        for (int i = 0; i < 9; i++)
        {
            set_.seb[COOK].DrawAnchor(g, 16 + i * 26, 100, i < 8 ? 1 : 10001, across[i % 3] | down[i / 3]);
            Cross(g, 16 + i * 26, 100);
        }
    }

    private void Blends(Vexa.Graphics g)
    {
        g.FillRect(0, 122, 240, 14, INK);
        set_.DrawSeb(g, 6, 118, SIGN, 0);
        for (int i = 0; i < 4; i++)
        {
            new RenderContents(set_.seb[COOK], 0, i, unchecked((int)0xC0C23A2E)).Draw(g, 150 + i * 24, 138);
        }
    }

    /// <summary>Windows whose corners lie inside and outside, bars, and one sprite that fills an area.</summary>
    private void Sizes(Vexa.Graphics g)
    {
        g.DrawRect(4, 148, 59, 39, LACQUER);
        set_.seb[PANEL].DrawRectLayer(g, 4, 148, 60, 40, 0, 0);
        set_.seb[HANGING].DrawRectLayer(g, 76, 154, 48, 28, 0, 0);
        g.DrawRect(76, 154, 47, 27, LACQUER);
        set_.seb[PANEL].DrawHorizontalLayer(g, 140, 148, 90, 0, 0);
        set_.seb[PANEL].DrawHorizontalRectLayer(g, 140, 158, 90, 14, 0, 0);
        set_.seb[POST].DrawVerticalLayer(g, 140, 176, 50, 0, 0);
        set_.seb[POST].DrawVerticalRectLayer(g, 152, 176, 14, 50, 0, 0);
        for (var mode = Seb.WrapModes.Repeat; mode <= Seb.WrapModes.Clamp; mode++)
        {
            float size = mode == Seb.WrapModes.Ratio ? 200 : 20;
            set_.seb[COOK].DrawRectLayer(g, 20 + (int)mode * 26, 222, size, size, 0, 1, mode, mode);
        }
        g.PushMatrix(Matrix.Rotate(20, 0, 0));
        set_.seb[PANEL].DrawRectLayer(g, 180, 180, 50, 36, 0, 0);
        g.PopMatrix();
    }

    /// <summary>A cook who waves, 14 high, with his shadow below and his arm above.</summary>
    private static Seb Walk()
    {
        var writer = new SebWriter(4);
        writer.AddStill(new SebKey(0, Seb.TEXID_FRECT, -6, -1, 12, 2) { Color = 0xFF9A8A70 });
        writer.AddStill(new SebKey(0, 0, -5, -14, 10, 14));
        writer.AddLayer(new SebKey(0, 0, 2, -8, 5, 3, U: 10), new SebKey(3, 0, 2, -14, 5, 3, U: 10));
        return new Seb(writer.ToArray());
    }

    /// <summary>The nine pieces of the panel, or only its left side.</summary>
    private static Seb Window(int left, int step = 1)
    {
        var writer = new SebWriter(1);
        for (int i = 0; i < 9; i += step)
        {
            int x = i % 3 * 6, y = i / 3 * 6;
            writer.AddStill(new SebKey(0, 1, left + x, left + y, 6, 6, U: x, V: y));
        }
        return new Seb(writer.ToArray());
    }

    /// <summary>The shapes, and the cook in each blend.</summary>
    private static Seb Sign()
    {
        var writer = new SebWriter(1);
        writer.AddStill(new SebKey(0, Seb.TEXID_FRECT, 0, 0, 14, 14) { Color = 0xFF4E9A5A });
        writer.AddStill(new SebKey(0, Seb.TEXID_RECT, 18, 0, 13, 13) { Color = 0xFFC23A2E });
        writer.AddStill(new SebKey(0, Seb.TEXID_LINE, 36, 0, 12, 13) { Color = 0xFF6FA8DC });
        writer.AddStill(new SebKey(0, Seb.TEXID_FRECT, 52, 0, 14, 14) { Color = 0x80C23A2E, Blend = 1 });
        for (int i = 0; i < 4; i++)
        {
            writer.AddStill(new SebKey(0, 0, 72 + i * 14, 4, 10, 14) { Blend = i, Color = 0xA0FFFFFF });
        }
        return new Seb(writer.ToArray());
    }

    private static Image Cook() => Paint(15,
        "..wwwww........", ".wwwwwww...ssss", ".wwwwwww..bbsss", "..sssss...bbbbb", "..skssk........", "..sssss........", ".bbbbbb........",
        "bbwwwwbb.......", "bbwwwwbb.......", "sbwwwwbs.......", "..bbbb.........", "..b..b.........", "..b..b.........", "..kk.kk........");

    private static Image Panel() => Paint(18,
        "...kkkkkkkkkkkk...", ".kkrrrrrrrrrrrrkk.", ".krrrrrrrrrrrrrrk.", "krrrwwwwwwwwwwrrrk", "krrwwwwwwwwwwwwrrk", "krrwwwwwwwwwwwwrrk",
        "krrwwwwwwwwwwwwrrk", "kbrwwwwwwswwwwwrbk", "krrwwwwwwwwwwwwrrk", "krrwwwwwwwwwwwwrrk", "kbrwwwswwwwwwwwrbk", "krrwwwwwwwwwwwwrrk",
        "krrwwwwwwwwwwwwrrk", "krrwwwwwwwwwwwwrrk", "krrrwwwwwwwwwwrrrk", ".krrrrrrrrrrrrrrk.", ".kkrrrrrrrrrrrrkk.", "...kkkkkkkkkkkk...");

    private static Image Paint(int width, params string[] rows) => new(new Picture(width, rows.Length, [.. string.Concat(rows).Select(letter => letter switch
    {
        'w' => 0xFFFFFFFF,
        's' => 0xFFF2C9A0,
        'k' => 0xFF3A2A44,
        'r' => 0xFFC23A2E,
        'b' => 0xFF2E4A7D,
        _ => 0u,
    })]));
}
