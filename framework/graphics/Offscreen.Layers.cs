using System.Numerics;

namespace zanvo.vexa.graphics;

/// <summary>The fixed layers: drawn once, changed in part, and moved without being drawn again.</summary>
public sealed partial class Offscreen
{
    private readonly List<Matrix3x2?> staticTransform_ = [];
    private Matrix3x2 staticTransformGen_ = Matrix3x2.Identity, dynamicTransform_ = Matrix3x2.Identity;

    /// <summary>Draws the fixed layers anew.</summary>
    public void RenderStatics()
    {
        if (target_ == null)
        {
            return;
        }
        var current = Graphics.current_;
        Draw(graStatics_, StaticRedner);
        Graphics.current_ = current;
        staticRenderd_ = isEmpty_ = true;
    }

    /// <summary>Draws only one of the fixed layers anew; there are as many as are asked for, higher ones in front.</summary>
    public void RenderMultiStatics(int id, MultiRenderMethod method) =>
        ChangeStatics(g => g.BeginPaint(id), g => method(g, this, id));

    /// <summary>
    /// Adds to the fixed layer. What is drawn finds its place in it by its depth; what a <see cref="MeshRecord"/> holds can be taken out.
    /// </summary>
    public void RenderAlterStatics(RenderMethod method) => ChangeStatics(g => g.ContinuePaint(), g => method(g, this));

    /// <summary>Where the fixed layers lie, and how large. They are behind everything else at any depth.</summary>
    public void SetStaticsTransform(float x, float y, float depth, float scaleX, float scaleY)
    {
        staticTransform_.Clear();
        staticTransformGen_ = Transform(x, y, scaleX, scaleY);
    }

    /// <summary>Where one of the fixed layers lies.</summary>
    public void SetMultiStaticsTransform(int id, int x, int y, int depth, float scaleX, float scaleY)
    {
        while (staticTransform_.Count <= id)
        {
            staticTransform_.Add(null);
        }
        staticTransform_[id] = Transform(x, y, scaleX, scaleY);
    }

    /// <summary>Where everything lies that is drawn each time.</summary>
    public void SetDynamicsTransform(float x, float y, float depth, float scaleX, float scaleY) =>
        dynamicTransform_ = Transform(x, y, scaleX, scaleY);

    private Matrix3x2 StaticsTransform(int id) => (id < staticTransform_.Count ? staticTransform_[id] : null) ?? staticTransformGen_;

    private Matrix3x2 Transform(float x, float y, float scaleX, float scaleY) => new(scaleX, 0, 0, scaleY, x * useDensity_, y * useDensity_);

    private void ChangeStatics(Action<Graphics> begin, Action<Graphics> draw)
    {
        if (target_ == null)
        {
            return;
        }
        var current = Graphics.current_;
        begin(graStatics_);
        graStatics_.Scale(useDensity_ * 100);
        try
        {
            draw(graStatics_);
        }
        finally
        {
            graStatics_.EndPaint();
            Graphics.current_ = current;
            isEmpty_ = true;
        }
    }
}
