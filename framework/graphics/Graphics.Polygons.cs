using System.Numerics;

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
    public void DrawPolygons(Image image, float[] verticies, float[] texCoords, int[] colors, int[] indicies, float[] pivot = null)
    {
        image = texCoords == null ? null : image;
        image?.CheckUse();
        bool textured = image?.image_ != null;
        var centre = pivot == null ? UpperLeft(verticies) : new Vector2(pivot[0], pivot[1]);
        var place = Place(centre.X, centre.Y);
        uint paint = ShapePaint();
        PushRenderQueue(GetRenderQueue() + (textured ? image.renderQueue_ : 0));
        for (int i = 0; i + 2 < indicies.Length; i += 3)
        {
            var corners = textured ? PictureQuad(image) : Quad(null);
            for (int k = 0; k < 4; k++)
            {
                int index = indicies[i + Math.Min(k, 2)];
                var point = Vector2.Transform(new Vector2(verticies[index * 3], verticies[index * 3 + 1]) - centre, place);
                ref var corner = ref corners[k];
                (corner.X, corner.Y) = (point.X, point.Y);
                corner.Rgba = colors != null ? Paint(colors[index], textured) : textured ? imagePaint_ : paint;
                if (textured)
                {
                    corner.U = image.u_ + texCoords[index * 2] * image.unitU_;
                    corner.V = image.v_ + texCoords[index * 2 + 1] * image.unitV_;
                }
            }
            Drawn();
        }
        PopRenderQueue();
    }

    private static Vector2 UpperLeft(float[] verticies)
    {
        var corner = new Vector2(float.MaxValue);
        for (int i = 0; i + 2 < verticies.Length; i += 3)
        {
            corner = Vector2.Min(corner, new Vector2(verticies[i], verticies[i + 1]));
        }
        return corner;
    }
}
