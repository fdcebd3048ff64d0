/*
 * Holds three floats and does vector arithmetic on them. The operators leave their operands alone
 * and allocate a new vector, while Add, Cross and Normalize compute their results first and then
 * overwrite this vector through Set.
 */
namespace zanvo.vexa.m3d4.util3d;

/// <summary>A vector in space that is changed in place.</summary>
public sealed class Vector3D
{
    public float x_;
    public float y_;
    public float z_;

    public Vector3D()
    {
    }

    public Vector3D(float x, float y, float z) => Set(x, y, z);

    public Vector3D(Vector3D v) => Set(v);

    public static Vector3D operator +(Vector3D a, Vector3D b) => new(a.x_ + b.x_, a.y_ + b.y_, a.z_ + b.z_);

    public static Vector3D operator -(Vector3D a, Vector3D b) => new(a.x_ - b.x_, a.y_ - b.y_, a.z_ - b.z_);

    public static Vector3D operator *(Vector3D a, float w) => new(a.x_ * w, a.y_ * w, a.z_ * w);

    /// <summary>
    /// A zero divisor raises no exception; it gives infinite or NaN components.
    /// </summary>
    public static Vector3D operator /(Vector3D a, float w) => new(a.x_ / w, a.y_ / w, a.z_ / w);

    public static float Dot(Vector3D a, Vector3D b) => a.x_ * b.x_ + a.y_ * b.y_ + a.z_ * b.z_;

    public float Dot(Vector3D v) => Dot(this, v);

    public float GetX() => x_;

    public float GetY() => y_;

    public float GetZ() => z_;

    public void SetX(float x) => x_ = x;

    public void SetY(float y) => y_ = y;

    public void SetZ(float z) => z_ = z;

    public void Set(float x, float y, float z) => (x_, y_, z_) = (x, y, z);

    public void Set(Vector3D v) => Set(v.x_, v.y_, v.z_);

    public void Add(float x, float y, float z) => Set(x_ + x, y_ + y, z_ + z);

    public void Add(Vector3D v) => Add(v.x_, v.y_, v.z_);

    /// <summary>
    /// This vector is the left operand; swapping the two would flip the sign of the result.
    /// </summary>
    public void Cross(Vector3D v) => Cross(this, v);

    /// <summary>Becomes the cross product of two vectors, of which it may be one.</summary>
    public void Cross(Vector3D u, Vector3D v) =>
        Set(u.y_ * v.z_ - u.z_ * v.y_, u.z_ * v.x_ - u.x_ * v.z_, u.x_ * v.y_ - u.y_ * v.x_);

    /// <summary>Brings the length to 1; throws <see cref="ArithmeticException"/> when there is no direction.</summary>
    public void Normalize()
    {
        if (x_ == 0 && y_ == 0 && z_ == 0)
        {
            throw new ArithmeticException("A zero vector has no direction.");
        }
        // The dot product with itself is the squared length: (3, 0, 4) gives 25, so the length is
        // 5 and the result (0.6, 0, 0.8).
        float length = FastMath.Sqrt(Dot(this));
        // Squares of tiny components, such as 1E-30, underflow to 0; the vector then stays as it
        // is instead of being divided by zero.
        if (length > 0)
        {
            Set(x_ / length, y_ / length, z_ / length);
        }
    }
}
