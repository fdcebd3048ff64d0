namespace zanvo.vexa.ui;

/// <summary>Pictures drawn a little larger than asked for, so that turned or stretched neighbours leave no gap.</summary>
public partial class Graphics
{
    /// <summary>Upright pictures meet exactly.</summary>
    public const float DefaultImageExpand = 0;

    /// <summary>Enough for what rounding leaves between turned neighbours.</summary>
    private const float FILL_EXPAND = 0.02f;

    private static float imageExpand_ = DefaultImageExpand;

    private readonly Stack<float> imageExpandStack_ = new();

    /// <summary>By how many units pictures are drawn wider and higher.</summary>
    public static void SetImageExpand(float expand) => imageExpand_ = expand;

    public static float GetImageExpand() => imageExpand_;

    public void PushImageExpand() => imageExpandStack_.Push(imageExpand_);

    public void PushImageExpand(float expand)
    {
        PushImageExpand();
        SetImageExpand(expand);
    }

    public void PopImageExpand() => imageExpand_ = imageExpandStack_.TryPop(out float expand) ? expand : imageExpand_;

    /// <summary>Pictures drawn side by side until <see cref="EndFill"/> leave no gap, however they are turned and stretched.</summary>
    public void BeginFill()
    {
        PushImageExpand(FILL_EXPAND);
        BeginGLRender(true);
    }

    public void EndFill()
    {
        EndGLRender(false);
        PopImageExpand();
    }

    private void ResetImageExpand()
    {
        imageExpandStack_.Clear();
        imageExpand_ = DefaultImageExpand;
    }
}
