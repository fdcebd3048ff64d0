using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>What the cooking screens show besides food.</summary>
internal static partial class Window
{
    private static PictureSet Cooking => new()
    {
        { RESWINDOW_SEB_BRINE, () => Animation.Still(Cel.FirstOf(Brines(), 20, 32)) },
        { RESWINDOW_SEB_FLOUR, () => Animation.Still(Cel.FirstOf(Flours(), 24, 30)) },
    };

    private static Picture Flours()
    {
        const int width = 24;
        var c = new Canvas(width * Vessels.Flours.Length, 30);
        for (int i = 0; i < Vessels.Flours.Length; i++)
        {
            Vessels.FlourBowl(c, width * i, Vessels.Flours[i].Bowl, Vessels.Flours[i].Heap);
        }
        c.Line();
        return c.ToPicture();
    }

    private static Picture Brines()
    {
        var c = new Canvas(80, 32);
        for (int wave = 0; wave < 4; wave++)
        {
            Vessels.Brine(c, 20 * wave, wave);
        }
        c.Line();
        return c.ToPicture();
    }
}
