using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The title: a town in a bowl under the noren with the game's name. All but the birds lie on a view of 240 x 360.</summary>
internal static class Title
{
    public static PictureSet Set => new()
    {
        { RESTITLE_SKY, () => Animation.Frames(Seasons.All.Select(season => (Cel)TitleScene.Sky(season))) },
        { RESTITLE_BACK, () => Animation.Frames(Seasons.All.Select(season => (Cel)new Stamp(TitleScene.FarRoofs(season), 0, -150))) },
        { RESTITLE_TOWN, () => Animation.Frames(Seasons.All.Select(season => (Cel)TitleScene.Town(season))) },
        { RESTITLE_PEOPLE, () => Animation.Frames(TitleScene.Townspeople(0), TitleScene.Townspeople(1)) },
        { RESTITLE_STEAM, () => Animation.Frames(Enumerable.Range(0, TitleScene.SteamFrames).Select(frame => (Cel)TitleScene.Steam(frame))) },
        { RESTITLE_NOREN, () => Animation.Still(new Stamp(Logo.Cloth(), -14, -6)) },
        { RESTITLE_LOGO, () => Animation.Still(new Stamp(Logo.Letters(), -14, -6)) },
        { RESTITLE_BIRD, () => Animation.Frames(TitleScene.Bird(0), TitleScene.Bird(1), TitleScene.Bird(2), TitleScene.Bird(1)) },
    };
}
