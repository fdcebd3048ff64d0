using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>The title: a town in a bowl under the noren with the game's name.</summary>
internal static class Title
{
    /// <summary>Houses and counter are placed from the upper edge of a view 240 high, and moved down by the game in higher ones.</summary>
    private const int Above = 120;

    public static PictureSet Set => new()
    {
        { RESTITLE_BACK, () => Animation.Still(new Stamp(TitleScene.FarRoofs(), 0, Above - 150)) },
        { RESTITLE_LOGO, () => Animation.Still(new Stamp(NameAndLine().Enlarged(2), -28, -12)) },
        { RESTITLE_MENU_FRAME, () => Animation.Loop(12, MenuFrame(Hinoki), MenuFrame(Amber)) },
        { RESTITLE_NOREN, () => Animation.Still(new Stamp(Logo.Cloth(), -14, -6)) },
        { RESTITLE_SKY, Sky },
        { RESTITLE_WOOD, () => Animation.Still(TitleScene.Town().Cut(0, Above, 240, 240)) },
        { RESTITLE_BIRD, () => Animation.Loop(3, TitleScene.Bird(0), TitleScene.Bird(1), TitleScene.Bird(2), TitleScene.Bird(1)) },
    };

    /// <summary>The sky, and where each bird starts and comes to rest.</summary>
    private static Animation Sky()
    {
        Cel sky = TitleScene.Sky(520), bird = TitleScene.Bird(0);
        return new([sky, .. TitleScene.Birds.Select((place, i) => bird.Moved(place.X + (i < 2 ? -60 : 60), place.Y - 40))], [sky, .. TitleScene.Birds.Select(place => bird.Moved(place.X, place.Y))]);
    }

    /// <summary>The name, and under it: a town that begins with one bowl.</summary>
    private static Picture NameAndLine()
    {
        var line = Lettering.Small.WriteEdged("一杯からはじまる町", Indigo[0], Cream[4]);
        return new Picture(212, 110).Put(Logo.Letters(), 0, 0).Put(line, (212 - line.Width) / 2, 96);
    }

    private static Picture MenuFrame(Ramp ramp) => new Picture(119, 49).Put(Controls.Button(119, 34, ramp, foot: 3), 0, 8);
}
