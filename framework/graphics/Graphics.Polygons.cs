using System.Numerics;
using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Triangles with a picture or colours of their own.</summary>
public partial class Graphics
{
    /// <summary>Draws triangles.</summary>
    /// <param name="image">Null for plain colours.</param>
    /// <param name="verticies">x, y and an unused third number for each corner.</param>
    /// <param name="texCoords">x and y in pixels of the picture for each corner.</param>
    /// <param name="colors">One for each corner; null for the current colour, or a picture's own.</param>
    /// <param name="indicies">Three corners for each triangle.</param>
    /// <param name="pivot">The point that local matrices act around; the upper left corner if null.</param>
    public void DrawPolygons(Image image, float[] verticies, float[] texCoords, int[] colors, int[] indicies, float[] pivot = null) =>
        throw null;
}
