using System.Reflection;

namespace Noren.Content.Art;

/// <summary>Icons of one object, lit from the upper left.</summary>
public static class Icons
{
    private const int COLUMNS = 16;

    private static readonly Type[] drawers = [typeof(ThingIcons), typeof(ItemIcons), typeof(PlaceIcons), typeof(SignIcons), typeof(ToolIcons), typeof(IngredientIcons), typeof(ToppingIcons)];

    /// <summary>The picture of an icon with its line. Icons are drawn on 16 x 16 pixels and may be larger.</summary>
    public static Picture Draw(Action<Canvas> icon, int size = 16)
    {
        var canvas = size == 16 ? new Canvas(16, 16) : new ScaledCanvas(size, size, 0, 0, size / 16.0);
        icon(canvas);
        canvas.Line();
        return canvas.ToPicture();
    }

    /// <summary>All icons that the game names, in their order.</summary>
    public static Animation Sheet(int size) => Standard.IconSheet(size, COLUMNS, [.. Enum.GetValues<form.Icon>().Select(icon => Draw(DrawerOf(icon), size))]);

    private static Action<Canvas> DrawerOf(form.Icon icon) => drawers
        .Select(type => type.GetMethod(icon.ToString(), BindingFlags.Public | BindingFlags.Static, [typeof(Canvas)]))
        .OfType<MethodInfo>().FirstOrDefault()?.CreateDelegate<Action<Canvas>>() ?? throw new InvalidDataException($"Nothing draws the icon {icon}.");
}
