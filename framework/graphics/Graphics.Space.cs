using System.Numerics;

namespace zanvo.vexa.ui;

/// <summary>
/// From drawing units to target pixels. A thing drawn at a position is built around 0, 0, goes through the local matrices,
/// is moved to its position and then goes through the world matrix: a local turn acts around the thing itself.
/// </summary>
public partial class Graphics
{
    public float originX_, originY_;

    /// <summary>The drawing scale in percent.</summary>
    public float scale_ = 100;

    private readonly Stack<(float X, float Y)> originStack_ = new();
    private readonly Stack<(int Begin, int Index)> localCoordinates_ = new();
    private readonly float[] renderRect_ = new float[4];
    private Matrix3x2[] levels_ = new Matrix3x2[8];
    private int levelCount_;

    /// <summary>Origin, scale and the render rectangle's corner.</summary>
    private Matrix3x2 world_ = Matrix3x2.Identity;

    /// <summary>Everything: the local matrices, then the world.</summary>
    private Matrix3x2 screen_ = Matrix3x2.Identity;

    /// <summary>What follows the move to a thing's own position.</summary>
    private Matrix3x2 outer_ = Matrix3x2.Identity;

    private int renderX_, renderY_, renderWidth_, renderHeight_;

    public void SetOrigin(float x, float y)
    {
        (originX_, originY_) = (x, y);
        UpdateWorldMatrix();
    }

    public int GetOriginX() => (int)originX_;

    public int GetOriginY() => (int)originY_;

    public void PushOrigin() => originStack_.Push((originX_, originY_));

    public void PushOrigin(float x, float y, bool concat)
    {
        PushOrigin();
        SetOrigin(concat ? originX_ + x : x, concat ? originY_ + y : y);
    }

    public void PopOrigin()
    {
        if (originStack_.TryPop(out var origin))
        {
            SetOrigin(origin.X, origin.Y);
        }
    }

    public void Scale(float scaleRatio)
    {
        scale_ = scaleRatio;
        UpdateWorldMatrix();
    }

    public float GetScale() => scale_;

    /// <summary>Draws into a part of the target only, given before scaling; the origin moves to its corner.</summary>
    public void SetRenderRect(int x, int y, int w, int h)
    {
        int Scaled(int value) => (int)(scale_ * value / 100 + 0.01f);
        SetRenderPixels(Scaled(x), Scaled(y), Scaled(w), Scaled(h));
    }

    /// <summary>The render rectangle's corner, in target pixels.</summary>
    public (int X, int Y) RenderCorner => (renderX_, renderY_);

    public void ClearRenderRect() => SetRenderPixels(0, 0, width_, height_);

    /// <summary>The clip rectangle x, y, width, height in target pixels; valid until the next call.</summary>
    public float[] GetRenderRect()
    {
        (renderRect_[0], renderRect_[1], renderRect_[2], renderRect_[3]) = clipRect_;
        return renderRect_;
    }

    /// <summary>Replaces the top local matrix or, without one, the world matrix until the next change of origin or scale.</summary>
    public void SetMatrix(Matrix m)
    {
        (levelCount_ > 0 ? ref levels_[levelCount_ - 1] : ref world_) = m?.Value ?? Matrix3x2.Identity;
        UpdateScreenMatrix();
    }

    public Matrix GetMatrix(Matrix dst = null)
    {
        dst ??= new Matrix();
        dst.Value = levelCount_ > 0 ? levels_[levelCount_ - 1] : world_;
        return dst;
    }

    /// <summary>Adds a local matrix, which acts before those below it.</summary>
    public void PushMatrix(Matrix matrix)
    {
        InsertLevel(levelCount_, matrix?.Value ?? Matrix3x2.Identity);
        UpdateScreenMatrix();
    }

    public void PopMatrix()
    {
        if (levelCount_ == 0)
        {
            Log.Info("PopMatrix の呼び出し回数が PushMatrix を超えています");
            return;
        }
        levelCount_--;
        UpdateScreenMatrix();
    }

    /// <summary>Whether drawing is turned, stretched or moved by local matrices.</summary>
    public bool CheckLocalMatrix() => levelCount_ > 0;

    /// <summary>
    /// Opens a frame whose origin is a point: matrices pushed from now on act around it.
    /// Close it with <see cref="EndLocalCoordination"/>.
    /// </summary>
    public void BeginLocalCoordination(float x, float y)
    {
        int index = FrameBegin();
        InsertLevel(index, Matrix3x2.CreateTranslation(x, y));
        localCoordinates_.Push((levelCount_, index));
        UpdateScreenMatrix();
    }

    /// <summary>Under a local matrix opens a frame at the point, which then is 0, 0; does nothing otherwise.</summary>
    public void BeginLocalCoordination(ref float x, ref float y)
    {
        if (CheckLocalMatrix())
        {
            BeginLocalCoordination(x, y);
            x = y = 0;
        }
    }

    public void BeginLocalCoordination(ref int x, ref int y)
    {
        if (CheckLocalMatrix())
        {
            BeginLocalCoordination(x, y);
            x = y = 0;
        }
    }

    public void EndLocalCoordination()
    {
        if (localCoordinates_.TryPop(out var frame))
        {
            levels_.AsSpan(frame.Index + 1, levelCount_ - frame.Index - 1).CopyTo(levels_.AsSpan(frame.Index));
            levelCount_--;
            UpdateScreenMatrix();
        }
    }

    /// <summary>The way to the target for a thing that stands at a position and is built around 0, 0.</summary>
    private Matrix3x2 Place(float x, float y)
    {
        var place = screen_;
        place.M31 += x * outer_.M11 + y * outer_.M21;
        place.M32 += x * outer_.M12 + y * outer_.M22;
        return place;
    }

    private void ResetSpace()
    {
        originStack_.Clear();
        localCoordinates_.Clear();
        levelCount_ = 0;
        scale_ = 100;
    }

    private void SetRenderPixels(int x, int y, int w, int h)
    {
        (renderX_, renderY_, renderWidth_, renderHeight_) = (x, y, w, h);
        SetOrigin(0, 0);
        ClearClip();
    }

    private void UpdateWorldMatrix()
    {
        float scale = scale_ / 100;
        world_ = new Matrix3x2(scale, 0, 0, scale, originX_ * scale + renderX_, originY_ * scale + renderY_);
        UpdateScreenMatrix();
    }

    private void UpdateScreenMatrix()
    {
        int begin = FrameBegin();
        outer_ = world_;
        for (int i = 0; i < begin; i++)
        {
            outer_ = levels_[i] * outer_;
        }
        screen_ = outer_;
        for (int i = begin; i < levelCount_; i++)
        {
            screen_ = levels_[i] * screen_;
        }
    }

    /// <summary>The first local matrix that belongs to the innermost frame.</summary>
    private int FrameBegin() => localCoordinates_.TryPeek(out var frame) ? frame.Begin : 0;

    private void InsertLevel(int index, in Matrix3x2 matrix)
    {
        if (levelCount_ == levels_.Length)
        {
            Array.Resize(ref levels_, levelCount_ * 2);
        }
        levels_.AsSpan(index, levelCount_ - index).CopyTo(levels_.AsSpan(index + 1));
        levels_[index] = matrix;
        levelCount_++;
    }
}
