using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Windows, their boxes and bars, and what is pressed in them.</summary>
internal static partial class Window
{
    public static PictureSet Set => new(Frames, Signs, Cooking, People);

    private static PictureSet Frames => new()
    {
        { RESWINDOW_SEB_MOVING_DAY, () => Animation.Loop(6, MovingDay.Draw(0), MovingDay.Draw(1)) },
        { RESWINDOW_SEB_REGION_TOWN, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)RegionTown.Draw(region))) },
        { RESWINDOW_SEB_REGION_LIGHT, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)RegionTown.Light(region))) },
        { RESWINDOW_CORNERS, () => Animation.Frames(Corners.All().Select(corner => (Cel)corner)) },
        { RESWINDOW_OUTLOOK, () => Animation.Frames(KitchenScenery.Windows()) },
        { RESWINDOW_CRESTS, () => Animation.Frames(Crests.All()) },
        { RESWINDOW_WAVES, () => Animation.Still(Windows.WaveScales(160, 160)) },
        { RESWINDOW_SEB_SOUP_MATERIAL_BASE, () => Animation.Frames(Panels.Slot(24, Cedar), Panels.Slot(24, Stone, true), Panels.Slot(24, Shu), Panels.Slot(24, Teal), Panels.Slot(24, Amber)) },
        { RESWINDOW_SEB_NOODLES_EXPLAIN, () => Animation.Still(Panels.Framed(240, 28, Cedar, Cream[4])) },
        { RESWINDOW_SEB_TOPPING_BASE, () => Animation.Frames(Panels.Slot(46, Cedar), Panels.Slot(46, Shu)) },
        { RESWINDOW_SEB_MOVE_SHOP_BACK, () => Animation.Still(SceneTile()) },
        { RESWINDOW_SEB_LV2, () => Animation.Still(Badges.Word("Lv", Amber, Lettering.Tiny)) },
    };

    /// <summary>The tile that covers the screen between two scenes: the cloth of the noren with its mark.</summary>
    private static Picture SceneTile()
    {
        var c = new Canvas(32, 32);
        c.Box(0, 0, 32, 32, Indigo[2]);
        c.Box(31, 0, 1, 32, Indigo[1]);
        c.Box(0, 31, 32, 1, Indigo[1]);
        c.Grid(Props.Small["mark"], 10, 10);
        return c.ToPicture();
    }
}
