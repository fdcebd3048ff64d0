using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Drawing in the way of a material, whatever render and blend mode are set.</summary>
public partial class Graphics
{
    private Material material_;
    private (Material Material, int RenderQueue) outerMaterial_;

    /// <summary>Render and blend mode in force.</summary>
    internal RenderLook Look => material_?.Key.Look ?? new RenderLook(renderOperator_, renderSrcRatio_, renderDstRatio_, blendMode_, blendColor_);

    /// <summary>Draws everything in the way of a material until null is set.</summary>
    public void SetMaterial(Material material)
    {
        material_ = material;
        PaintChanged();
    }

    /// <summary>Draws one shape with a material.</summary>
    internal void BeginMaterial(Material material)
    {
        outerMaterial_ = (material_, GetRenderQueue());
        SetMaterial(material);
        SetRenderQueue(material.RenderQueue);
    }

    internal void EndMaterial()
    {
        SetMaterial(outerMaterial_.Material);
        SetRenderQueue(outerMaterial_.RenderQueue);
    }

    /// <summary>Draws four corners in target pixels. Their places in the picture are shares of it.</summary>
    internal void DrawCorners(
        Image image, in (Vertex Place, int Color) a, in (Vertex Place, int Color) b, in (Vertex Place, int Color) c, in (Vertex Place, int Color) d)
    {
        image?.CheckUse();
        if (image is { image_: null })
        {
            return;
        }
        var corners = image == null ? Quad(null) : PictureQuad(image);
        (corners[0], corners[1], corners[2], corners[3]) = (Corner(a), Corner(b), Corner(c), Corner(d));
        Drawn();

        Vertex Corner(in (Vertex Place, int Color) corner)
        {
            var vertex = corner.Place;
            vertex.Rgba = Paint(corner.Color, image != null);
            if (image != null)
            {
                vertex.U = image.u_ + vertex.U * image.drawnWidth_ * image.unitU_;
                vertex.V = image.v_ + vertex.V * image.drawnHeight_ * image.unitV_;
            }
            return vertex;
        }
    }
}
