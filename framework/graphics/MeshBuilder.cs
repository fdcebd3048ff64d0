using Noren.Host;

namespace zanvo.vexa.graphics;

/// <summary>
/// Draws shapes of one's own making in the way of a material: corners first, then which of them make triangles. Places are
/// pixels of the target, places in the picture are shares of it from its upper left corner.
/// </summary>
public sealed class MeshBuilder
{
    private readonly MeshManager mesh_;
    private readonly List<(Vertex Place, int Color)> corners_ = [];

    internal MeshBuilder(MeshManager mesh, Material material) => (mesh_, Material) = (mesh, material);

    public Material Material { get; }

    /// <summary>Begins a shape, whose corners count from 0.</summary>
    public void ReadyAddition() => corners_.Clear();

    public void AddVertex(float x, float y, float u, float v, int color = Graphics.WHITE) =>
        corners_.Add((new Vertex { X = x, Y = y, U = u, V = v }, color));

    public void AddVertex(float x, float y, int color) => AddVertex(x, y, 0, 0, color);

    /// <summary>Draws triangles, three corners for each.</summary>
    public void AddIndicies(params ReadOnlySpan<int> tris)
    {
        var g = mesh_.GetGraphics();
        g.BeginMaterial(Material);
        for (int i = 0; i + 2 < tris.Length; i += 3)
        {
            g.DrawCorners(Material.GetImage(), corners_[tris[i]], corners_[tris[i + 1]], corners_[tris[i + 2]], corners_[tris[i + 2]]);
        }
        g.EndMaterial();
    }

    /// <summary>Draws the first three corners.</summary>
    public void AddTriangleIndicies() => AddIndicies(0, 1, 2);

    /// <summary>Draws the first four corners, in order around.</summary>
    public void AddQuadIndicies()
    {
        var g = mesh_.GetGraphics();
        g.BeginMaterial(Material);
        g.DrawCorners(Material.GetImage(), corners_[0], corners_[1], corners_[2], corners_[3]);
        g.EndMaterial();
    }

    /// <summary>Draws a rectangle with a part of the picture.</summary>
    public void AddQuad(RectF dst, float tu, float tv, float tw, float th, int color = Graphics.WHITE)
    {
        ReadyAddition();
        AddVertex(dst.Left, dst.Top, tu, tv, color);
        AddVertex(dst.Right, dst.Top, tu + tw, tv, color);
        AddVertex(dst.Right, dst.Bottom, tu + tw, tv + th, color);
        AddVertex(dst.Left, dst.Bottom, tu, tv + th, color);
        AddQuadIndicies();
    }
}
