/*
 * Holds a two-dimensional affine transform in a mutable object, so that moves, scalings and turns
 * can be composed and then applied to points. The Set, Post and Pre methods build or combine a
 * Matrix3x2 and hand it to Become, which stores it and returns the same object for chaining. Move,
 * Stretch and Turn make the elementary transforms for them. MapPoints only reads the result.
 */
using System.Numerics;

namespace zanvo.vexa.ui;

/// <summary>
/// A transform of the plane. Points are rows: "post" steps act after what the matrix already does, "pre" steps before it.
/// Angles are in degrees and turn clockwise on the screen.
/// </summary>
public sealed class Matrix
{
    /// <summary>
    /// One object for each kind, so a temporary scaling leaves a temporary translation intact, but
    /// a second scaling overwrites the first.
    /// </summary>
    private static readonly Matrix rotateTemporary_ = new(), scaleTemporary_ = new(), translateTemporary_ = new();

    internal Matrix3x2 Value = Matrix3x2.Identity;

    public Matrix()
    {
    }

    public Matrix(Matrix transform) => Value = transform.Value;

    public bool IsIdentity() => Value.IsIdentity;

    public void Reset() => Value = Matrix3x2.Identity;

    public Matrix Set(Matrix transform) => Become(transform.Value);

    /// <summary>Nine numbers row by row; the last column is always 0, 0, 1.</summary>
    public Matrix SetValues(float[] matrix) =>
        Become(new Matrix3x2(matrix[0], matrix[1], matrix[3], matrix[4], matrix[6], matrix[7]));

    public void GetValues(float[] matrix)
    {
        // The translation goes to places 6 and 7, where SetValues reads it. An array shorter than
        // nine makes CopyTo throw; further elements of a longer one stay untouched.
        ReadOnlySpan<float> values = [Value.M11, Value.M12, 0, Value.M21, Value.M22, 0, Value.M31, Value.M32, 1];
        values.CopyTo(matrix);
    }

    public Matrix PostConcat(Matrix transform) => Become(Value * transform.Value);

    public Matrix PreConcat(Matrix transform) => Become(transform.Value * Value);

    /// <summary>First <paramref name="a"/>, then <paramref name="b"/>.</summary>
    public Matrix SetConcat(Matrix a, Matrix b) => Become(a.Value * b.Value);

    /// <summary>
    /// Reads places 0, 1, 3, 4, 6 and 7 only, so the last column is ignored, whatever it holds.
    /// </summary>
    public Matrix PostConcat(float[] transform) => PostConcat(new Matrix().SetValues(transform));

    public Matrix PreConcat(float[] transform) => PreConcat(new Matrix().SetValues(transform));

    public Matrix PostTranslate(float x, float y) => Become(Value * Move(x, y));

    public Matrix PreTranslate(float x, float y) => Become(Move(x, y) * Value);

    /// <summary>
    /// On a matrix that moves by 10, doubling about 0 takes x = 1 to 22; PreScale would give 12.
    /// </summary>
    public Matrix PostScale(float x, float y, float px, float py) => Become(Value * Stretch(x, y, px, py));

    public Matrix PreScale(float x, float y, float px, float py) => Become(Stretch(x, y, px, py) * Value);

    public Matrix PostRotate(float angle, float px, float py) => Become(Value * Turn(angle, px, py));

    public Matrix PreRotate(float angle, float px, float py) => Become(Turn(angle, px, py) * Value);

    public Matrix SetTranslate(float x, float y) => Become(Move(x, y));

    public Matrix SetScale(float x, float y, float px, float py) => Become(Stretch(x, y, px, py));

    public Matrix SetRotate(float angle, float px, float py) => Become(Turn(angle, px, py));

    public static Matrix Translate(float x, float y) => new Matrix().SetTranslate(x, y);

    public static Matrix Scale(float x, float y, float px = 0, float py = 0) => new Matrix().SetScale(x, y, px, py);

    public static Matrix Rotate(float angle, float px, float py) => new Matrix().SetRotate(angle, px, py);

    /// <summary>One shared matrix, valid until the next call; so are the two below.</summary>
    public static Matrix TranslateTemporary(float x, float y) => translateTemporary_.SetTranslate(x, y);

    public static Matrix ScaleTemporary(float x, float y, float px, float py) => scaleTemporary_.SetScale(x, y, px, py);

    public static Matrix RotateTemporary(float angle, float px, float py) => rotateTemporary_.SetRotate(angle, px, py);

    public void MapPoints(ref float x, ref float y)
    {
        var point = Vector2.Transform(new Vector2(x, y), Value);
        (x, y) = (point.X, point.Y);
    }

    /// <summary>Maps pairs of x and y in place.</summary>
    public void MapPoints(float[] pts) => MapPoints(pts, pts);

    public void MapPoints(float[] src, float[] dst)
    {
        // An odd last number is skipped.
        for (int i = 0; i + 1 < src.Length; i += 2)
        {
            (dst[i], dst[i + 1]) = (src[i], src[i + 1]);
            // Works on the copy in dst, which lets src and dst be the same array.
            MapPoints(ref dst[i], ref dst[i + 1]);
        }
    }

    public override bool Equals(object obj) => obj is Matrix other && Value == other.Value;

    /// <summary>
    /// Follows the current numbers, so changing a matrix while it is a dictionary key makes it
    /// unfindable.
    /// </summary>
    public override int GetHashCode() => Value.GetHashCode();

    /// <summary>
    /// The product is complete before it is stored, so a matrix may be its own operand.
    /// </summary>
    private Matrix Become(in Matrix3x2 value)
    {
        Value = value;
        return this;
    }

    private static Matrix3x2 Move(float x, float y) => Matrix3x2.CreateTranslation(Number(x), Number(y));

    /// <summary>
    /// The pivot stays where it is: doubling about 10 takes 15 to 20.
    /// </summary>
    private static Matrix3x2 Stretch(float x, float y, float px, float py) =>
        Matrix3x2.CreateScale(Number(x), Number(y), new Vector2(px, py));

    /// <summary>
    /// With y pointing down, 90 degrees about the origin takes (1, 0) to (0, 1), which is
    /// clockwise.
    /// </summary>
    private static Matrix3x2 Turn(float angle, float px, float py) =>
        Matrix3x2.CreateRotation(Number(angle) * (MathF.PI / 180), new Vector2(px, py));

    /// <summary>
    /// Stops NaN before the matrix changes; infinities pass, and pivots don't come through here.
    /// </summary>
    private static float Number(float value) =>
        float.IsNaN(value) ? throw new ArgumentException("A transform needs numbers.") : value;
}
