/*
 * Checks how materials, render queues, depths and mesh records decide what is drawn and in which
 * order. Drawings are made on a headless renderer and read back as quads, and their order is
 * spelled with one letter for each colour. The material and record tests install a host of their
 * own, because they work on state that outlives a single drawing.
 */
using Noren.Host;
using Xunit;
using zanvo.vexa.graphics;
using zanvo.vexa.type;
using static zanvo.vexa.ui.Graphics;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class MeshTests
{
    [Fact]
    public void OneWayOfDrawingHasOneMaterial()
    {
        using var host = HeadlessHost.Install();
        var g = new Vexa.Graphics();
        g.BeginPaint();
        var materials = MaterialManager.GetInstance();
        using var image = new Vexa.Image(new Picture(8, 8));
        var plain = materials.GetMaterial(g, image);
        g.PushRenderMode(OP_ADD, 128, 127);
        g.PushRenderQueue(3);
        var ghost = materials.GetMaterial(g, image);
        g.PopRenderQueue();
        g.PopRenderMode();
        // The mode and the queue are popped again, so the same picture has to lead back to the
        // very same material.
        Assert.Same(plain, materials.GetMaterial(g, image));
        Assert.NotSame(plain, materials.GetMaterial(g, null));
        Assert.Equal(("Zanvo/Texture-Add0-Trans", 3), (ghost.Name, ghost.RenderQueue));
        Assert.Equal("Zanvo/Clear/ColorDepthStencil", ShaderBuilder.GetName(ShaderBuilder.NAMEBIT_CLEAR));
        // Nobody asks for the material during these 51 rounds, so it is dropped and the next
        // request makes a new one.
        for (int frame = 0; frame < 51; frame++)
        {
            materials.RemoveInvalidMaterials();
        }
        Assert.NotSame(plain, materials.GetMaterial(g, image));
    }

    [Fact]
    public void AMeshIsDrawnInItsMaterialsWayInsideTheClip()
    {
        var drawing = Drawing.Of(g =>
        {
            // The material keeps the mode it was made under: its quad has alpha 128 (0x80)
            // although the mode is popped before it is added. The clip is set later and holds for
            // both quads.
            g.PushRenderMode(OP_ADD, 128, 127);
            var material = MaterialManager.GetInstance().GetMaterial(g, null);
            g.PopRenderMode();
            g.SetClip(0, 0, 50, 50);
            g.GetMeshManager().GetMeshBuilder(material).AddQuad(new RectF(10, 10, 20, 20), 0, 0, 1, 1, RED);
            g.FillRect(0, 0, 5, 5, RED);
        });
        Assert.Equal([0x80FF0000, 0xFFFF0000], drawing.Quads.Select(quad => quad.Color));
        Assert.Equal([(10, 10, 20, 20), (0, 0, 5, 5)], drawing.Quads.Select(quad => quad.Box));
        Assert.All(drawing.Quads, quad => Assert.Equal(50, quad.State.ClipWidth));
    }

    /// <summary>
    /// Lower queues come first, and equal ones keep the order of the calls. With 0 and -1 green
    /// leads, then red and blue follow, both in queue 0: "grb".
    /// </summary>
    [Theory]
    [InlineData(0, 0, "rgb")]
    [InlineData(1, 0, "gbr")]
    [InlineData(1, -1, "gbr")]
    [InlineData(0, -1, "grb")]
    [InlineData(15, 10, "bgr")]
    public void QueuesOrderWhatLiesAtOneDepth(int red, int green, string order)
    {
        var drawing = Drawing.Of(g =>
        {
            g.BeginGLRender(true);
            g.PushRenderQueue(red);
            g.FillRect(0, 0, 9, 9, RED);
            // Replaces the queue pushed above instead of adding a level, so the one pop brings
            // blue back to queue 0.
            g.SetRenderQueue(green);
            g.FillRect(0, 0, 9, 9, GREEN);
            g.PopRenderQueue();
            g.FillRect(0, 0, 9, 9, BLUE);
            g.EndGLRender(false);
        });
        Assert.Equal(order, drawing.Order);
    }

    [Fact]
    public void DepthsCountFromTheirOffset()
    {
        var drawing = Drawing.Of(g =>
        {
            g.BeginGLRender(true);
            // Red lies at 10 + 1 = 11 and so comes after green at 5. Without the offset it would
            // lie at 1 and come first.
            g.PushDepthOffset(10);
            g.SetDepth(1);
            g.FillRect(0, 0, 9, 9, RED);
            g.PopDepthOffset();
            g.SetDepth(5);
            g.FillRect(0, 0, 9, 9, GREEN);
            g.EndGLRender(false);
        });
        Assert.Equal("gr", drawing.Order);
    }

    [Fact]
    public void RecordsAreTakenOutOfAFixedLayerOnce()
    {
        using var host = HeadlessHost.Install();
        // Set anew each time the fixed layer is drawn, so a test that needs the old record has to
        // keep it.
        MeshRecord record = null;
        using var offscreen = Offscreen.CreateOffscreen(
            (_, _) => true,
            (g, _) =>
            {
                g.FillRect(0, 0, 9, 9, RED);
                g.BeginMeshRecord();
                g.FillRect(0, 0, 9, 9, GREEN);
                record = g.EndMeshRecord();
                g.FillRect(0, 0, 9, 9, BLUE);
                return true;
            },
            (out int w, out int h, out Vexa.Image.Format f, out Vexa.Image.Filter l) => (w, h, f, l) = (32, 32, Vexa.Image.Format.ARGB32, Vexa.Image.Filter.Point), 0, 1);

        string Frame()
        {
            host.Renderer.BeginFrame();
            Offscreen.RenderAll();
            // The first quad of the frame comes before those of the callbacks and is left out.
            return Drawing.Read(host.Renderer).Order[1..];
        }

        Assert.Equal("rgb", Frame());
        var first = record;
        Assert.True(first.Delete());
        // The frame is read before the second Delete, which reports false because the record is
        // already gone.
        Assert.Equal(("rb", false), (Frame(), first.Delete()));
        offscreen.RenderAlterStatics((g, _) =>
        {
            g.FillRect(0, 0, 9, 9, WHITE);
            return true;
        });
        Assert.Equal("rbw", Frame());
        // Drawing the whole layer again brings green back and drops the white that was added to
        // the old one.
        offscreen.RenderStatics();
        Assert.Equal("rgb", Frame());
        Assert.True(MeshRecord.Combine(null, record).Delete());
    }
}
