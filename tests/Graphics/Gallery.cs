using Noren.Host;
using zanvo.vexa.graphics;
using zanvo.vexa.type;
using zanvo.vexa.ui;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Everything that can be drawn, in one picture of 240 x 420 units.</summary>
public sealed class Gallery : IDisposable
{
    private const int PAPER = unchecked((int)0xFFF6EFE0), INK = unchecked((int)0xFF3A2A44), LEAF = unchecked((int)0xFF4E9A5A),
        LACQUER = unchecked((int)0xFFC23A2E), SKY = unchecked((int)0xFF6FA8DC);

    private readonly Image bowl_ = Bowl(), lamp_ = Lamp(), fence_;
    private readonly Offscreen street_, window_, garden_;
    private MeshRecord bush_;

    public Gallery()
    {
        static void Layout(out int width, out int height, out Image.Format format, out Image.Filter filter) =>
            (width, height, format, filter) = (64, 32, Image.Format.ARGB32, Image.Filter.Point);

        street_ = Offscreen.CreateOffscreen(DrawStreet, DrawGround, Layout, 0, 1);
        window_ = Offscreen.CreateOffscreen(DrawStreet, DrawGround, Layout, 0, 1);
        window_.Blur = true;
        garden_ = Offscreen.CreateOffscreen(DrawSky, DrawGarden, Layout, 0, 1);
        garden_.RenderStatics();
        garden_.RenderAlterStatics(ChangeGarden);
        garden_.RenderMultiStatics(1, DrawKite);
        garden_.SetMultiStaticsTransform(1, 40, 8, 0, 0.5f, 0.5f);
        fence_ = Fence(bowl_);
    }

    public void Draw(Vexa.Graphics g)
    {
        g.FillRect(0, 0, 240, 420, PAPER);
        Shapes(g);
        Curves(g);
        Pictures(g);
        Blending(g);
        Tints(g);
        Clips(g);
        Targets(g);
        Texts(g);
        Pieces(g);
        Meshes(g);
        Queues(g);
        Layers(g);
        Tiles(g);
    }

    public void Dispose()
    {
        street_.Dispose();
        window_.Dispose();
        garden_.Dispose();
        bowl_.Dispose();
        lamp_.Dispose();
        fence_.Dispose();
    }

    private static void Shapes(Vexa.Graphics g)
    {
        g.PushOrigin(4, 4, false);
        g.FillRect(0, 0, 20, 20, LACQUER);
        g.DrawRect(24, 0, 19, 19, INK);
        g.DrawRect2(27, 3, 14, 14, LEAF);
        g.SetColor(INK);
        g.DrawLine(48, 0, 67, 0, 1);
        g.DrawLine(67, 3, 48, 3, 1);
        g.DrawLine(48, 19, 48, 6, 1);
        g.DrawLine(51, 6, 67, 19, 1);
        g.DrawLine(54, 6, 67, 12, 3);
        g.SetColor(LEAF);
        g.BeginLineGraph();
        g.DrawLine(74, 18, 84, 4, 4);
        g.DrawLine(84, 4, 94, 14, 4);
        g.DrawLine(94, 14, 110, 2, 4);
        g.EndLineGraph();
        g.FillTriangle(116, 19, 126, 0, 136, 19, SKY);
        g.DrawPolygons(
            null, [140, 0, 0, 164, 0, 0, 164, 20, 0, 140, 20, 0], null, [LACQUER, LACQUER, SKY, SKY], [0, 1, 2, 0, 2, 3]);
        g.DrawPolygons(null, [168, 0, 0, 192, 0, 0, 180, 20, 0], null, [RED, LIME, BLUE], [0, 1, 2]);
        g.PushMatrix(Matrix.RotateTemporary(30, 8, 8));
        g.FillRect(208, 2, 16, 16, INK);
        g.PopMatrix();
        g.PopOrigin();
    }

    private static void Curves(Vexa.Graphics g)
    {
        g.PushOrigin(4, 30, false);
        g.FillArc(0, 0, 30, 30, 0, 360, SKY);
        g.FillArc(0, 0, 30, 30, 90, -120, LACQUER);
        g.SetColor(INK);
        g.DrawArc(36, 0, 30, 30, 0, 360, 4);
        g.SetColor(LEAF);
        g.DrawArc(36, 0, 30, 30, 90, 225, 4);
        g.SetColor(INK);
        g.DrawArc2(72, 0, 30, 20, 0, 360);
        g.FillRoundRect(108, 0, 60, 30, 8, LACQUER);
        g.PushRenderMode(OP_ADD, 128, 127);
        g.FillRoundRect(174, 0, 54, 30, 99, INK);
        g.PopRenderMode();
        g.PopOrigin();
    }

    private void Pictures(Vexa.Graphics g)
    {
        g.PushOrigin(4, 66, false);
        for (int flip = FLIP_NONE; flip <= FLIP_ROTATE_RIGHT; flip++)
        {
            g.SetFlipMode(flip);
            g.DrawImage(bowl_, flip * 20, 0);
        }
        g.SetFlipMode(FLIP_HORIZONTAL);
        g.DrawScaledImage(bowl_, 124, 0, 32, 32, 0, 0, 16, 16);
        g.SetFlipMode(FLIP_NONE);
        g.DrawImage(bowl_, 0, 20, 0, 4, 16, 8);
        g.PushImageClip(24, 24, 8, float.NaN);
        g.DrawImage(bowl_, 20, 18);
        g.PopImageClip();
        g.PushMatrix(Matrix.RotateTemporary(45, 8, 8));
        g.DrawImage(bowl_, 44, 18);
        g.PopMatrix();
        g.DrawPolygons(bowl_, [70, 18, 0, 90, 22, 0, 86, 36, 0, 74, 32, 0], [0, 0, 16, 0, 16, 16, 0, 16], null, [0, 1, 2, 0, 2, 3]);
        int x = 164, width = 60;
        g.BeginStretchArea(ref x, ref width, 120);
        for (int i = 0; i < 7; i++)
        {
            g.DrawImage(bowl_, x + i * 17, 8);
        }
        g.EndStretchArea();
        g.PopOrigin();
    }

    /// <summary>Each mode once as a shape and once as a picture, over a light and a dark half.</summary>
    private void Blending(Vexa.Graphics g)
    {
        (int Op, int Source, int Destination)[] modes =
        [
            (OP_REPL, 255, 0), (OP_REPL, 128, 0), (OP_ADD, 128, 127), (OP_ADD, 255, 255), (OP_ADD, 100, 200), (OP_ADD, 0, 128),
            (OP_SUB, 255, 255), (OP_SUB, 128, 127),
        ];
        g.PushOrigin(4, 108, false);
        g.FillRect(0, 0, 232, 12, SKY);
        g.FillRect(0, 12, 232, 12, INK);
        for (int i = 0; i < modes.Length; i++)
        {
            g.PushRenderMode(modes[i].Op, modes[i].Source, modes[i].Destination);
            g.FillRect(i * 29 + 2, 2, 6, 20, LACQUER);
            g.DrawImage(bowl_, i * 29 + 10, 4);
            g.PopRenderMode();
        }
        g.PopOrigin();
    }

    private void Tints(Vexa.Graphics g)
    {
        (int Mode, int Color)[] tints =
        [
            (BLEND_NONE, 0), (BLEND_COLOR, GetColorOfRGB(255, 255, 255, 128)), (BLEND_COLOR, INK), (BLEND_LIGHT, SKY), (BLEND_GRAYSCALE, 0),
        ];
        g.PushOrigin(4, 138, false);
        for (int i = 0; i < tints.Length; i++)
        {
            g.PushBlendMode(tints[i].Mode, tints[i].Color);
            g.DrawImage(bowl_, i * 29, 0);
            g.FillRect(i * 29 + 18, 0, 8, 16, LEAF);
            g.PopBlendMode();
        }
        g.PopOrigin();
    }

    private static void Clips(Vexa.Graphics g)
    {
        g.PushOrigin(4, 160, false);
        g.ClipRect(0, 0, 40, 40, true);
        g.FillRect(0, 0, 99, 99, SKY);
        g.ClipRect(10, 10, 99, 20, true);
        g.FillRect(0, 0, 99, 99, LEAF);
        g.PopClip();
        g.FillArc(20, 20, 40, 40, 0, 360, LACQUER);
        g.PopClip();

        g.SetFigureClipBegin(true);
        g.FillArc(50, 0, 40, 40, 0, 360);
        g.SetFigureClipMode(false);
        g.FillArc(62, 12, 16, 16, 0, 360);
        g.SetFigureClipEnd();
        for (int i = 0; i < 10; i++)
        {
            g.FillRect(50, i * 4, 40, 4, i % 2 == 0 ? LACQUER : SKY);
        }
        g.ClearFigureClip();

        g.ClipRect(100, 10, 60, 20, true);
        g.SetFigureClipBegin(false);
        g.DrawString("のれん", 112, 0);
        g.FillTriangle(100, 40, 130, 20, 160, 40);
        g.SetFigureClipEnd();
        g.FillRect(90, 0, 80, 50, LEAF);
        g.ClearFigureClip();
        g.FillArc(110, -10, 40, 30, 0, 360, INK);
        g.PopClip();
        g.PopOrigin();
    }

    private void Targets(Vexa.Graphics g)
    {
        g.PushOrigin(4, 206, false);
        g.DrawScaledImage(street_.Image, 0, 0, 38.4f, 19.2f, 0, 0, 64, 32);
        g.DrawImage(street_.Image, 44, 0, 0, 0, 64, 32);
        g.DrawScaledImage(street_.Image, 112, 0, 120, 60, 0, 0, 60, 30);
        g.PopOrigin();
    }

    private static bool DrawGround(Vexa.Graphics g, Offscreen target)
    {
        g.FillRect(0, 0, 64, 32, SKY);
        g.FillRect(0, 20, 64, 12, LEAF);
        return true;
    }

    private bool DrawStreet(Vexa.Graphics g, Offscreen target)
    {
        target.SetStaticsTransform(0, 0, 0, 1, 1);
        for (int i = 0; i < 3; i++)
        {
            // Drawn from left to right, shown with the middle one in front.
            g.GetMeshManager().SetDepth(i == 1 ? 2 : 1, false);
            g.DrawImage(bowl_, 8 + i * 12, 12 - i % 2 * 4);
        }
        g.SetColor(INK);
        g.DrawString("のれん", 2, 1);
        return true;
    }

    private static void Texts(Vexa.Graphics g)
    {
        g.PushOrigin(4, 272, false);
        g.SetColor(INK);
        g.DrawString("ラーメン一杯 750円 Noren", 0, 0);
        g.PushFont(24);
        g.DrawString("味噌 Miso", 0, 14);
        g.PopFont();
        g.PushFont(8);
        g.DrawString("小さな文字 ﾊﾝｶｸ Small", 0, 42);
        g.PopFont();
        g.SetColor(WHITE);
        g.DrawStringBold("縁取り Outline", 232, 16, INK, ANCHOR_RIGHT);
        g.DrawStringShadow("影つき Shadow", 232, 32, LACQUER, ANCHOR_RIGHT | ANCHOR_TOP);
        g.SetColor(INK);
        g.DrawLine(116, 58, 116, 74);
        g.DrawString("中央 Middle", 116, 66, ANCHOR_CENTER | ANCHOR_MIDDLE);
        g.PushMatrix(Matrix.RotateTemporary(-15, 0, 0));
        g.DrawString("斜め Tilted", 156, 72);
        g.PopMatrix();
        g.PopOrigin();
    }

    /// <summary>Pictures put together from pieces of others, and a GIF in two palettes.</summary>
    private void Pieces(Vexa.Graphics g)
    {
        g.PushOrigin(4, 364, false);
        g.DrawImage(fence_, 0, 0);
        g.SetFlipMode(FLIP_HORIZONTAL);
        g.DrawScaledImage(fence_, 36, 0, 16, 8, 0, 0, 32, 16);
        g.SetFlipMode(FLIP_NONE);
        g.DrawImage(lamp_, 60, 0);
        using var night = Lamp([0, 0, 0, 0x24, 0x1E, 0x44, 0x6F, 0xA8, 0xDC]);
        g.DrawImage(night, 72, 0);
        g.PopOrigin();
    }

    /// <summary>Shapes of one's own making, in the way that was set when their material was asked for.</summary>
    private void Meshes(Vexa.Graphics g)
    {
        g.PushRenderMode(OP_ADD, 128, 127);
        var ghost = MaterialManager.GetInstance().GetMaterial(g, bowl_);
        g.PopRenderMode();
        var mesh = g.GetMeshManager().GetMeshBuilder(ghost);
        mesh.AddQuad(new RectF(288, 1092, 48, 48), 0, 0, 1, 1);
        mesh.AddQuad(new RectF(312, 1092, 48, 48), 1, 0, -1, 1, LACQUER);
        mesh = g.GetMeshManager().GetMeshBuilder(MaterialManager.GetInstance().GetMaterial(g, null));
        mesh.ReadyAddition();
        mesh.AddVertex(390, 1092, LACQUER);
        mesh.AddVertex(420, 1140, SKY);
        mesh.AddVertex(360, 1140, LEAF);
        mesh.AddTriangleIndicies();
        g.SetMaterial(ghost);
        g.FillRect(150, 364, 16, 16, INK);
        g.SetMaterial(null);
    }

    /// <summary>Three bowls of one depth: the queue puts the second one behind and the first one in front.</summary>
    private void Queues(Vexa.Graphics g)
    {
        g.PushOrigin(180, 364, false);
        g.BeginGLRender(true);
        for (int i = 0; i < 3; i++)
        {
            g.PushRenderQueue(i == 0 ? 1 : i == 1 ? -1 : 0);
            g.FillRect(i * 10, i * 4, 14, 10, i == 0 ? LACQUER : i == 1 ? SKY : LEAF);
            g.PopRenderQueue();
        }
        g.EndGLRender(false);
        g.PopOrigin();
    }

    /// <summary>A blurred target, and one of several fixed layers that were changed later.</summary>
    private void Layers(Vexa.Graphics g)
    {
        g.PushOrigin(4, 384, false);
        g.DrawImage(window_.Image, 0, 0, 0, 0, 64, 32);
        g.DrawImage(garden_.Image, 72, 0, 0, 0, 64, 32);
        g.PopOrigin();
    }

    /// <summary>A picture that was drawn on, and tiles that are turned together.</summary>
    private void Tiles(Vexa.Graphics g)
    {
        using var sign = new Image(new Picture(16, 16, [.. bowl_.GetARGBPixels(0, 0, 16, 16).Select(pixel => (uint)pixel)]));
        var onSign = sign.GetGraphics();
        onSign.BeginPaint();
        onSign.SetRenderMode(OP_ADD, 128, 127);
        onSign.FillRect(8, 0, 8, 16, LACQUER);
        onSign.EndPaint();
        g.DrawImage(sign, 148, 384);
        using var tile = new Image(new Picture(8, 8, [.. Enumerable.Repeat(0xFF4E9A5Au, 64)]));
        g.PushMatrix(Matrix.RotateTemporary(20, 0, 0));
        g.BeginLocalCoordination(180, 384);
        g.BeginFill();
        for (int i = 0; i < 9; i++)
        {
            g.DrawImage(tile, i % 3 * 8, i / 3 * 8);
        }
        g.EndFill();
        g.EndLocalCoordination();
        g.PopMatrix();
    }

    /// <summary>A row of bushes; the middle one is taken out later.</summary>
    private bool DrawGarden(Vexa.Graphics g, Offscreen target)
    {
        g.FillRect(0, 0, 64, 32, SKY);
        for (int i = 0; i < 3; i++)
        {
            g.SetDepth(i);
            if (i == 1)
            {
                g.BeginMeshRecord();
            }
            g.FillArc(i * 12, 8, 20, 20, 0, 360, i == 1 ? LACQUER : LEAF);
            if (i == 1)
            {
                bush_ = g.EndMeshRecord();
            }
        }
        return true;
    }

    /// <summary>Puts a pole between the first and the last bush.</summary>
    private bool ChangeGarden(Vexa.Graphics g, Offscreen target)
    {
        bush_.Delete();
        g.SetDepth(1);
        g.FillRect(16, 2, 10, 26, INK);
        return true;
    }

    private static bool DrawKite(Vexa.Graphics g, Offscreen target, int id)
    {
        g.FillRect(0, 0, 32, 32, LACQUER);
        return true;
    }

    private static bool DrawSky(Vexa.Graphics g, Offscreen target)
    {
        g.FillRect(0, 28, 64, 4, INK);
        return true;
    }

    /// <summary>Two blocks of 16 x 16: a bowl between two halves of it, and a bowl behind two lamps.</summary>
    private static Image Fence(Image bowl)
    {
        var fence = new Image(new Picture(4, 16, [.. Enumerable.Repeat(0xFF6FA8DCu, 64)]));
        fence.LoadOptimize(
            PieceTests.Options(
                [16, 16, 2, 1], ([], [[-1, 0, 0, 0, 0, 4, 16], [0, 4, 0, 4, 0, 12, 16]]), ([], [[0, 0, 0, 0, 0, 8, 16], [0, 8, 4, 8, 4, 8, 12]])),
            [bowl]);
        return fence;
    }

    /// <summary>A lamp of 8 x 16 in three colours.</summary>
    private static Image Lamp(byte[] palette = null)
    {
        string[] rows = ["..2222..", ".211112.", "21111112", "21122112", "21111112", ".211112.", "..2222..", "...22..."];
        byte[] gif = TinyGif.Of(8, 8, [0xF6, 0xEF, 0xE0, 0xF2, 0xC1, 0x4E, 0xC2, 0x3A, 0x2E, 0, 0, 0], [.. string.Concat(rows).Select(c => c == '.' ? 0 : c - '0')]);
        var lamp = Image.Load(Image.OverwritePaletteData(gif, palette));
        lamp.SetStandardResolution(8, 16);
        return lamp;
    }

    /// <summary>A bowl of ramen, 16 x 16, that looks different from every side.</summary>
    private static Image Bowl()
    {
        string[] rows =
        [
            "................", ".....w..w.......", "......w..w......", ".....w..w.......", "................", "...yyyyyyyyyy...",
            "..yygyyyyyrryy..", ".bbbbbbbbbbbbbb.", ".rbrbrbrbrbrbrb.", ".bbbbbbbbbbbbbb.", "..bbbbbbbbbbbb..", "...bbbbbbbbbb...",
            "....bbbbbbbb....", ".....rrrrrr.....", ".....rrrrrr.....", "................",
        ];
        var pixels = rows.SelectMany(row => row).Select(letter => letter switch
        {
            'w' => 0x80FFFFFFu,
            'y' => 0xFFF2C14E,
            'g' => 0xFF4E9A5A,
            'r' => 0xFFC23A2E,
            'b' => 0xFF2E4A7D,
            _ => 0u,
        });
        return new Image(new Picture(16, 16, [.. pixels]));
    }
}
