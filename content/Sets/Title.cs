using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The title: a town in a bowl under the noren with the game's name. All but the birds lie on a view of 240 x 360.</summary>
internal static class Title
{
    private const int WHEEL_TURNS = 4;

    public static PictureSet Set => new()
    {
        { RESTITLE_SKY, () => Animation.Frames(Seasons.All.Select(season => (Cel)TitleScene.Sky(season))) },
        { RESTITLE_BACK, () => Animation.Frames(Seasons.All.Select(season => (Cel)new Stamp(TitleScene.FarRoofs(season), 0, -150))) },
        { RESTITLE_COUNTER, () => Animation.Frames(Seasons.All.Select(season => (Cel)TitleScene.Counter(season))) },
        { RESTITLE_TOWN_BOWL, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)TitleScene.Bowl(region))) },
        { RESTITLE_HOUSES, () => new Animation(Seasons.All.Select(season => (Cel[])[TitleScene.House(season), TitleScene.Shop(season)])) },
        { RESTITLE_PEOPLE, () => Animation.Frames(TitleScene.Townspeople(0), TitleScene.Townspeople(1)) },
        { RESTITLE_STEAM, () => Animation.Frames(Enumerable.Range(0, TitleScene.SteamFrames).Select(frame => (Cel)TitleScene.Steam(frame))) },
        { RESTITLE_NOREN, () => Animation.Still(new Stamp(Logo.Cloth(), -14, -6)) },
        { RESTITLE_LOGO, () => Animation.Still(new Stamp(Logo.Letters(), -14, -6)) },
        { RESTITLE_BIRD, () => Animation.Frames(TitleScene.Bird(0), TitleScene.Bird(1), TitleScene.Bird(2), TitleScene.Bird(1)) },
        { RESTITLE_CLOUDS, () => Animation.Frames(Enumerable.Range(0, WideTitle.CloudBanks).Select(bank => (Cel)WideTitle.Clouds(bank))) },
        { RESTITLE_FAR_TOWN, () => Animation.Still(WideTitle.FarTown()) },
        { RESTITLE_SUN, () => Animation.Frames(WideTitle.Sun(false), WideTitle.Sun(true)) },
        { RESTITLE_BOWL, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)WideTitle.Bowl(region))) },
        { RESTITLE_BUILDINGS, Buildings },
        { RESTITLE_LANDMARK, () => Animation.Frames(Enumerable.Range(0, RegionTown.Count).Select(region => (Cel)WideTitle.Landmark(region))) },
        { RESTITLE_GUESTS, () => Animation.Frames(WideTitle.Townspeople(0), WideTitle.Townspeople(1)) },
        { RESTITLE_VISITORS, () => Animation.Frames(WideTitle.Visitors()) },
        { RESTITLE_CHOPSTICKS, () => Animation.Still(WideTitle.Chopsticks()) },
        { RESTITLE_BALLOON, () => Animation.Still(WideTitle.Balloon()) },
        { RESTITLE_CURTAIN, () => Animation.Still(WideTitle.Curtain()) },
        { RESTITLE_CAT, () => Animation.Frames(Enum.GetValues<HouseCat.Pose>().Select(pose => (Cel)HouseCat.Draw(pose))) },
        { RESTITLE_CURL, () => Animation.Frames(Enumerable.Range(0, TitleScene.SteamFrames).Select(frame => (Cel)TitleScene.Curl(frame))) },
    };

    /// <summary>Only the wheel turns, so that its pictures are the only ones of their kind.</summary>
    private static Animation Buildings()
    {
        var still = Seasons.All.Select(season => WideTitle.Buildings(season, 0).Select(building => (Cel)building).ToArray()).ToArray();
        Cel[] turns = [.. Enumerable.Range(0, WHEEL_TURNS).Select(turn => (Cel)WideTitle.Buildings(Season.Spring, turn).First())];
        return new(still.SelectMany(season => turns.Select(turn => (Cel[])[turn, .. season[1..]])));
    }
}
