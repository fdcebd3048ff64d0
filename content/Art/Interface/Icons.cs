namespace Noren.Content.Art;

/// <summary>Icons of one object, lit from the upper left.</summary>
public static class Icons
{
    /// <summary>The picture of an icon with its line. Icons are drawn on 16 x 16 pixels and may be larger.</summary>
    public static Picture Draw(Action<Canvas> icon, int size = 16)
    {
        var canvas = size == 16 ? new Canvas(16, 16) : new ScaledCanvas(size, size, 0, 0, size / 16.0);
        icon(canvas);
        canvas.Line();
        return canvas.ToPicture();
    }
}
