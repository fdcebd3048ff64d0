using Noren.Host;

namespace zanvo.vexa.ui;

/// <summary>Where points of the drawing come to in the target.</summary>
public partial class Graphics
{
    public float GetOriginFX() => originX_;

    public float GetOriginFY() => originY_;

    public bool CheckLocalCoordinate() => localCoordinates_.Count > 0;

    /// <summary>Ends all turning and stretching.</summary>
    public void ClearLocalMatrix()
    {
        localCoordinates_.Clear();
        levelCount_ = 0;
        UpdateScreenMatrix();
    }

    /// <summary>All local matrices in one.</summary>
    public Matrix GetLocalMatrix(Matrix dst = null)
    {
        dst ??= new Matrix();
        dst.Reset();
        for (int i = 0; i < levelCount_; i++)
        {
            dst.Value = levels_[i] * dst.Value;
        }
        return dst;
    }

    /// <summary>The way from drawing units to target pixels.</summary>
    public Matrix GetScreenMatrix(Matrix dst = null)
    {
        dst = GetLocalMatrix(dst);
        dst.Value *= world_;
        return dst;
    }

    /// <summary>A point in target pixels, in <paramref name="output"/> if given.</summary>
    public float[] GetTransPoint(float x, float y, float[] output = null)
    {
        output ??= new float[2];
        (output[0], output[1]) = (x, y);
        GetScreenMatrix().MapPoints(output);
        return output;
    }

    /// <summary>A rectangle in target pixels. One that is mirrored has negative sides.</summary>
    public RectF GetTransRect(float x, float y, float width, float height)
    {
        float[] corners = [x, y, x + width, y + height];
        GetScreenMatrix().MapPoints(corners);
        return new RectF(corners[0], corners[1], corners[2] - corners[0], corners[3] - corners[1]);
    }

    /// <summary>Darkens the target and goes on in a part of this size in its middle.</summary>
    public void Screen(int w, int h)
    {
        Fill(new DrawState { Blend = Blend.Alpha }, (0, 0, width_, height_), unchecked((int)0x80000000));
        SetRenderRect((width_ - w) / 2, (height_ - h) / 2, w, h);
    }
}
