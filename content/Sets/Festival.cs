using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The festival: four stalls round a drum, under a sky that turns to night.</summary>
internal static class Festival
{
    private const int NarrowStall = 62, WideStall = 92;

    private static readonly Ramp[] colours = [Shu, Teal, Amber];

    /// <summary>The player's stall, those beside it, and the same with more room, as the afternoon before has it.</summary>
    private static readonly FestivalStall[] stalls =
        [new(98, Indigo, true), .. colours.Select(ramp => new FestivalStall(NarrowStall, ramp)), .. colours.Select(ramp => new FestivalStall(WideStall, ramp))];

    /// <summary>Each bank by day, in the evening and at night.</summary>
    private static readonly (int Top, Ink[] Inks)[] clouds =
        [(52, [Indigo[4], Sakura[3], Indigo[0]]), (96, [Cream[4], Skin[3], Indigo[1]]), (136, [Cream[3], Amber[4], Sumi[2]])];

    /// <summary>The light of day, evening and night.</summary>
    private static readonly (byte R, byte G, byte B)[] lights = [(255, 255, 255), (255, 214, 184), (104, 112, 168)];

    public static PictureSet Set => new()
    {
        { RESFES_SEB_STORE, () => Animation.Frames(stalls.SelectMany(stall => new Cel[] { stall.Back(false), stall.Back(true) })) },
        { RESFES_COUNTER, () => Animation.Frames(stalls.Select(stall => (Cel)stall.Front())) },
        { RESFES_AWNING, () => Animation.Frames(stalls.Select(stall => (Cel)stall.Awning())) },
        { RESFES_FREE, () => Animation.Frames(new FestivalStall(NarrowStall, Cedar).Frame(), new FestivalStall(WideStall, Cedar).Frame()) },
        { RESFES_SIGN, () => Animation.Frames([FestivalSigns.Mark(), .. TasteIcons.Soup.Take(4).Select(soup => (Cel)FestivalSigns.Taste(soup.Icon))]) },
        { RESFES_BIG_LANTERN, () => Animation.Frames(FestivalSigns.BigLantern(false), FestivalSigns.BigLantern(true)) },
        { RESFES_LANTERN, () => Animation.Frames(FestivalSigns.Lantern(false), FestivalSigns.Lantern(true)) },
        { RESFES_BANNER, () => Animation.Still(RallySigns.TallFlag("らーめん", Shu)) },
        { RESFES_CLOUDS, () => Animation.Frames(clouds.SelectMany((bank, i) => bank.Inks.Select(ink => (Cel)FestivalGround.Clouds(bank.Top, ink, i + 3)))) },
        { RESFES_ROOFS, () => Animation.Frames(FestivalGround.Roofs(Steel[3], false), FestivalGround.Roofs(Skin[2], false), FestivalGround.Roofs(Indigo[0], true)) },
        { RESFES_SEB_FLOOR, () => Animation.Frames(Enumerable.Range(0, 6).Select(i => (Cel)FestivalGround.Earth(i % 3, i >= 3))) },
        { RESFES_TOWER, () => Animation.Still(DrumTower.Tower()) },
        { RESFES_DRUM, () => Animation.Still(DrumTower.Drum()) },
        { RESFES_DRUMMER, () => Animation.Frames(DrumTower.Drummer(false, false), DrumTower.Drummer(false, true), DrumTower.Drummer(true, false), DrumTower.Drummer(true, true)) },
        { RESFES_START_SHUTTER, () => Animation.Still(RallySigns.Curtain(40, 190)) },
        { RESFES_END_FONT, () => Animation.Still(Badges.Word("おしまい", Amber, Lettering.Large).Enlarged(2).InTheMiddle()) },
        { RESFES_DANCER, () => Animation.Frames(Enumerable.Range(0, 2 * FestivalCrowd.Dancers).Select(i => (Cel)FestivalCrowd.Dancer(i / 2, i % 2 == 1))) },
        { RESFES_WATCHERS, () => Animation.Frames(FestivalCrowd.Watchers(false), FestivalCrowd.Watchers(true)) },
        { RESFES_HELD, () => Animation.Frames(FestivalSigns.Held().Select(thing => (Cel)thing)) },
        { RESFES_CHAIR, () => Animation.Frames(stalls.Take(4).Select(stall => (Cel)GuestRoom.Stool(stall.Ramp))) },
        { RESFES_SHADOW, () => Animation.Still(Ground.RoundShadow(15, 6).InTheMiddle()) },
        { RESFES_STEAM, () => Animation.Loop(8, GuestRoom.Steam(0), GuestRoom.Steam(1)) },
        { RESFES_SPARKLE, () => Animation.Frames(FestivalSigns.Sparkle(3), FestivalSigns.Sparkle(4)) },
        { RESFES_HANDLE, () => Animation.Frames(FestivalSigns.Handle(false), FestivalSigns.Handle(true)) },
        { RESFES_TREE, () => Animation.Frames([.. Trees(false), .. Trees(true)]) },
    };

    private static IEnumerable<Cel> Trees(bool isSnowy)
    {
        var tree = Tree.Draw('A', Leaf, isSnowy);
        return lights.Select(light => (Cel)(tree with { Picture = tree.Picture.Tinted(light.R, light.G, light.B) }));
    }
}
