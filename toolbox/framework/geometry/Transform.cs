using System.Numerics;

namespace zanvo.vexa.m3d4.util3d;

/// <summary>A 4 by 4 matrix for points in space. Each operation is applied to a point before the earlier ones.</summary>
public sealed class Transform
{
    // The platform multiplies from the other side, so rows and columns change places.
    private Matrix4x4 mtx_ = Matrix4x4.Identity;

    public Transform()
    {
    }

    public Transform(Transform transform) => Set(transform);

    public void Set(Transform transform) => mtx_ = transform.mtx_;

    public void SetIdentity() => mtx_ = Matrix4x4.Identity;

    /// <summary>An element, counted row by row.</summary>
    public float Get(int index) => mtx_[index % 4, index / 4];

    public void Set(int index, float value) => mtx_[index % 4, index / 4] = value;

    public void Multiply(Transform transform) => mtx_ = transform.mtx_ * mtx_;

    public void Transpose() => mtx_ = Matrix4x4.Transpose(mtx_);

    public void Translate(float x, float y, float z) => mtx_ = Matrix4x4.CreateTranslation(x, y, z) * mtx_;

    public void Scale(float x, float y, float z) => mtx_ = Matrix4x4.CreateScale(x, y, z) * mtx_;

    /// <summary>Turns about an axis by an angle in degrees.</summary>
    public void Rotate(float x, float y, float z, float angle)
    {
        var axis = new Vector3D(x, y, z);
        axis.Normalize();
        mtx_ = Matrix4x4.CreateFromAxisAngle(ToVector(axis), angle * MathF.PI / 180) * mtx_;
    }

    /// <summary>Becomes a camera's matrix: x to the right, y downwards, z away from the camera.</summary>
    public void LookAt(Vector3D position, Vector3D look, Vector3D up)
    {
        Vector3 forward = Vector3.Normalize(ToVector(look - position));
        Vector3 side = Vector3.Cross(forward, Vector3.Normalize(ToVector(up)));
        Vector3 down = -Vector3.Cross(side, forward);
        mtx_ = new Matrix4x4(
            side.X, down.X, forward.X, 0,
            side.Y, down.Y, forward.Y, 0,
            side.Z, down.Z, forward.Z, 0,
            0, 0, 0, 1);
        Translate(-position.x_, -position.y_, -position.z_);
    }

    /// <summary>Stores the transformed point in <paramref name="result"/>, which may be the point itself.</summary>
    public void TransVector(Vector3D v, Vector3D result)
    {
        Vector3 point = Vector3.Transform(ToVector(v), mtx_);
        result.Set(point.X, point.Y, point.Z);
    }

    private static Vector3 ToVector(Vector3D v) => new(v.x_, v.y_, v.z_);
}
