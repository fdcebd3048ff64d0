namespace Noren.Content.Art;

/// <summary>Icons of one object, lit from the upper left.</summary>
public static class Icons
{
    /// <summary>The picture of an icon of 16 x 16 pixels with its line.</summary>
    public static Picture Draw(Action<Canvas> icon)
    {
        var canvas = new Canvas(16, 16);
        icon(canvas);
        canvas.Line();
        return canvas.ToPicture();
    }
}
