namespace zanvo.vexa.ui;

/// <summary>Pictures drawn a little larger than asked for, so that turned or stretched neighbours leave no gap.</summary>
public partial class Graphics
{
    /// <summary>Upright pictures meet exactly.</summary>
    public const float DefaultImageExpand = 0;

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

    private void ResetImageExpand()
    {
        imageExpandStack_.Clear();
        imageExpand_ = DefaultImageExpand;
    }
}
