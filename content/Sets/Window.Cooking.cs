using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>What the cooking screens show besides food.</summary>
internal static partial class Window
{
    /// <summary>Where the ingredients float in the pot: the first and last two in its left half.</summary>
    private static readonly (int X, int Y)[] potPlaces = [(36, 42), (46, 56), (66, 58), (80, 50), (76, 40), (62, 38), (50, 37), (30, 52)];

    private static PictureSet Cooking => new()
    {
        {
            RESWINDOW_SEB_NOODLES_MACHINE, () => new(
            [
                Vessels.NoodleMachine(false, 0, 0), Vessels.NoodleMachine(true, 1, 0), Vessels.NoodleMachine(true, 2, 0), Vessels.NoodleMachine(true, 3, 0),
                Vessels.NoodleMachine(true, 0, 0), Vessels.NoodleMachine(true, 1, 6), Vessels.NoodleMachine(true, 2, 12), Vessels.NoodleMachine(true, 3, 18), Vessels.NoodleMachine(true, 4, 26),
            ])
        },
        { RESWINDOW_SEB_BRINE, () => Animation.Still(Cel.FirstOf(Brines(), 20, 32)) },
        { RESWINDOW_SEB_FLOUR, () => Animation.Still(Vessels.FlourBowl()) },
        { RESWINDOW_SEB_KNEAD, () => Animation.Loop(3, Enumerable.Range(0, 6).Select(step => (Cel)Vessels.FlourBowl(step))) },
        { RESWINDOW_SEB_NOODLES_COMP, () => Animation.Frames(NoodleHeap.Raft(30, 12), NoodleHeap.Raft(44, 20), NoodleHeap.Raft(58, 30)) },
        { RESWINDOW_SEB_SOUP, SoupBowl },
        { RESWINDOW_SEB_ROULETTE_POINT_UP, () => Animation.Loop(2, Enumerable.Range(0, 6).Select(step => (Cel)new Picture(14, 20).Put(Icons.Draw(ThingIcons.Flask, 14), 0, 6 - Math.Min(step, 6)))) },
        { RESWINDOW_SEB_BOIL_POT, () => Animation.Still(Icons.Draw(ToolIcons.CookingPot, 13)) },
    };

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

    private static Animation SoupBowl()
    {
        var (bowl, rim) = Vessels.SoupBowl();
        return new(Vessels.Broths.Select(ramp => new Cel[] { new Stamp(bowl, -17, -46), Vessels.Broth(ramp, 29, 8.4).Moved(53, 61), new Stamp(rim, -17, -46) }));
    }
}
