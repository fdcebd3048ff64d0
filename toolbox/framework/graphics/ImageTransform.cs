namespace zanvo.vexa.ui;

/// <summary>Position, scale and turn of a picture as whole numbers: a 2 x 3 transform in which 4096 stands for 1.</summary>
public class ImageTransform
{
    private const int ONE = 4096;

    private static readonly int[] getPoint_result = new int[2];
    private static readonly ImageTransform getPoint_transform = new();

    public int x, y;
    public float scaleX = 1, scaleY = 1;

    /// <summary>Clockwise on the screen, in degrees.</summary>
    public float rotate;

    /// <summary>Moves the picture before it is scaled and turned.</summary>
    public int localX, localY;

    private readonly int[] transform = new int[6];
    private int imageTransX_, imageTransY_;
    private float imageScaleX_ = 1, imageScaleY_ = 1;

    public void Init() => Copy(new ImageTransform());

    public void Copy(ImageTransform from) => Set(
        from.x, from.y, from.scaleX, from.scaleY, from.rotate, from.localX, from.localY,
        from.imageTransX_, from.imageTransY_, from.imageScaleX_, from.imageScaleY_);

    public void Set(int x, int y, float scaleX, float scaleY, float rotate, int localX = 0, int localY = 0) =>
        Set(x, y, scaleX, scaleY, rotate, localX, localY, 0, 0, 1, 1);

    public void SetPosition(int x, int y) => (this.x, this.y) = (x, y);

    public void SetRotate(float angle) => rotate = angle;

    public void SetLocalOffset(int x, int y) => (localX, localY) = (x, y);

    public void SetScale(float scale) => SetScale(scale, scale);

    public void SetScale(float sx, float sy) => (scaleX, scaleY) = (sx, sy);

    /// <summary>a, b, tx, c, d, ty: a point (X, Y) comes to (aX + bY + tx, cX + dY + ty). Valid until the next call.</summary>
    public int[] GetTransform()
    {
        float sin = FastMath.Sin(rotate), cos = FastMath.Cos(rotate);
        float right = scaleX * (imageTransX_ + localX), down = scaleY * (imageTransY_ + localY);
        ReadOnlySpan<float> values =
        [
            cos * scaleX * imageScaleX_, -sin * scaleY * imageScaleY_, x + cos * right - sin * down,
            sin * scaleX * imageScaleX_, cos * scaleY * imageScaleY_, y + sin * right + cos * down,
        ];
        for (int i = 0; i < values.Length; i++)
        {
            transform[i] = (int)(values[i] * ONE);
        }
        return transform;
    }

    /// <summary>Where the picture's own corner comes to; valid until the next call.</summary>
    public int[] GetPoint()
    {
        GetTransform();
        (getPoint_result[0], getPoint_result[1]) = (transform[2] / ONE, transform[5] / ONE);
        return getPoint_result;
    }

    public static int[] GetPoint(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY)
    {
        getPoint_transform.Set(x, y, scaleX, scaleY, rotate, localX, localY);
        return getPoint_transform.GetPoint();
    }

    protected void Set(
        int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY,
        int imageTransX, int imageTransY, float imageScaleX, float imageScaleY)
    {
        (this.x, this.y, this.scaleX, this.scaleY, this.rotate) = (x, y, scaleX, scaleY, rotate);
        (this.localX, this.localY, imageTransX_, imageTransY_) = (localX, localY, imageTransX, imageTransY);
        (imageScaleX_, imageScaleY_) = (imageScaleX, imageScaleY);
    }
}
