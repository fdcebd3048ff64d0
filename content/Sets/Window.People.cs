using Noren.Content.Art;

namespace Noren.Content.Sets;

/// <summary>Everybody who talks, cheers or judges in a window.</summary>
internal static partial class Window
{
    /// <summary>Of the picture that rival owners share.</summary>
    private const int PortraitWidth = 36, PortraitHeight = 32;

    private static PictureSet People => new()
    {
        { RESWINDOW_SEB_DR_RAMEN_WAIT, () => Figure.Speaking(Speakers.Doctor) },
        { RESWINDOW_SEB_DR_RAMEN_HAPPY, () => Animation.Still((Speakers.Doctor with { Mood = Mood.Surprised }).Draw()) },
        { RESWINDOW_SEB_MOVE_SHOP_TRACK, () => Lorry(Teal) },
        { RESWINDOW_SEB_TALK_CHAIRAMAN, () => Figure.Speaking(Speakers.Chairman) },
        { RESWINDOW_SEB_RIVAL_SITE, () => Animation.Loop(3, WrappedSite.Rising().Select(cell => (Cel)cell)) },
        { RESWINDOW_SEB_RIVAL_CLERK, () => Animation.Loop(20, Cel.FirstOf(Portraits(), PortraitWidth, PortraitHeight)) },
        { RESWINDOW_SEB_RIVAL_CLERK_R, () => Animation.Loop(20, Cel.FirstOf(Portraits(), PortraitWidth, PortraitHeight) with { IsMirrored = true }) },
        { RESWINDOW_SEB_RALLY_VENUE, () => Animation.Still(Scenes.Hall(149, 45)) },
        { RESWINDOW_SEB_CROSS_MAN, () => Animation.Loop(6, Cheering(0), Cheering(1)) },
        { RESWINDOW_SEB_FIND_REVIEW, () => Animation.Frames(Enumerable.Range(1, 5).Select(step => (Cel)Critics(step * 9))) },
        { RESWINDOW_SEB_BUILD_TRACK, () => Lorry(Amber) },
        { RESWINDOW_SEB_TALK_EX_CHAR, () => Animation.Loop(10, Cel.FirstOf(Mascots.Sheet(), 25, 30, -12, -30), Cel.FirstOf(Mascots.Sheet(), 25, 30, -12, -31)) },
        { RESWINDOW_SEB_FES_FIND, () => Animation.Loop(10, FestivalStreet(0), FestivalStreet(1)) },
        { RESWINDOW_SEB_SUGOROKU_FIND, () => Animation.Loop(10, BoardRoad(0), BoardRoad(1)) },
        { RESWINDOW_SEB_YURU_DANCE_1, () => Dancing(1, false) },
        { RESWINDOW_SEB_YURU_DANCE_1_U, () => Dancing(1, true) },
        { RESWINDOW_SEB_YURU_DANCE_2, () => Dancing(2, false) },
        { RESWINDOW_SEB_YURU_DANCE_2_U, () => Dancing(2, true) },
        { RESWINDOW_SEB_YURU_DANCE_3, () => Dancing(3, false) },
        { RESWINDOW_SEB_YURU_DANCE_3_U, () => Dancing(3, true) },
        { RESWINDOW_SEB_TALK_RAVLO, () => Figure.Speaking(Speakers.Guests[1]) },
    };

    /// <summary>A lorry that carries a house, bumping along.</summary>
    private static Animation Lorry(Ramp ramp)
    {
        Picture Draw(int bump)
        {
            var truck = new Canvas(120, 40);
            truck.Box(4, 24, 84, 8, Sumi[1]);
            truck.Body(truck.Polygon((88, 8), (104, 8), (114, 20), (116, 32), (88, 32)), ramp[2]);
            truck.Fill(truck.Polygon((92, 11), (102, 11), (109, 20), (92, 20)), Indigo[4]);
            truck.Box(111, 24, 5, 4, Amber[4]);
            foreach (int wheel in (ReadOnlySpan<int>)[20, 36, 100])
            {
                truck.Fill(truck.Disc(wheel, 33, 6.5), Sumi[1]);
                truck.Fill(truck.Disc(wheel, 33, 3), Steel[3]);
            }
            truck.Line();
            var house = Art.OwnShop.Draw(44, 24, 24).Trimmed().Picture;
            return new Picture(120, 84).Put(truck.ToPicture(), 0, 44).Put(house, 10, 74 - house.Height + bump);
        }
        return Animation.Loop(4, Draw(0).InTheMiddle(), Draw(1).InTheMiddle());
    }

    /// <summary>Rivals, and after them the leaders of rally teams, by their rows in the tables.</summary>
    private static Picture Portraits()
    {
        (int Place, Figure Figure)[] all =
        [
            .. Speakers.Rivals.Index(), .. RegionArt.ByRow("EnemyStoreModel", region => region.Rivals.Select(rival => rival.Owner)),
            .. Speakers.Teams.Index().Concat(RegionArt.ByRow("RallyStore", region => region.Teams)).Select(team => (Tables.Schema.FirstTeam + team.Item1, team.Item2)),
        ];
        const int columns = Tables.Schema.SheetColumns;
        var sheet = new Picture(PortraitWidth * columns, PortraitHeight * (all.Max(one => one.Place) / columns + 1));
        foreach (var (place, figure) in all)
        {
            sheet.Put(figure.Draw().Picture.Cut(2, 1, PortraitWidth, PortraitHeight), PortraitWidth * (place % columns), PortraitHeight * (place / columns));
        }
        return sheet;
    }

    private static Stamp Cheering(int step) => new Person { Head = "band", Torso = "happi", Cloth = Shu, Second = Amber, Mood = Mood.Smiling, Step = step }.Draw().Moved(0, -2 * step);

    /// <summary>Critics who come up from below the edge.</summary>
    private static Picture Critics(int height)
    {
        var picture = Scenes.Stage(149, 45);
        Figure[] critics = [Speakers.Chairman, Speakers.Doctor, Speakers.Guests[1]];
        for (int i = 0; i < critics.Length; i++)
        {
            picture.Put(critics[i].Draw().Picture, 14 + 41 * i, 45 - height);
        }
        return picture;
    }

    private static Picture FestivalStreet(int step)
    {
        var picture = Scenes.Stage(149, 45, step);
        for (int i = 0; i < 6; i++)
        {
            picture.Put(GuestRoom.Lantern(), 14 + 24 * i, 8 + (i + step) % 2);
        }
        return picture;
    }

    /// <summary>The truck with its bowl follows a die past the mountains.</summary>
    private static Picture BoardRoad(int step)
    {
        const int width = 149, height = 45, road = 30;
        var c = new Canvas(width, height);
        c.Box(0, 0, width, height, Indigo[4]);
        foreach (var (x, top) in (ReadOnlySpan<(int, int)>)[(22, 8), (58, 2), (128, 5)])
        {
            c.Fill(c.Polygon((x, top), (x + 34, 34), (x - 34, 34)), Indigo[3]);
            c.Fill(c.Polygon((x, top), (x + 9, top + 8), (x + 3, top + 6), (x - 2, top + 9), (x - 9, top + 8)), Cream[4]);
        }
        c.Fill(c.Ellipse(30, 34, 60, 12) | c.Ellipse(120, 34, 60, 10), Leaf[3]);
        c.Box(0, road, width, height - road, Stone[2]);
        c.Box(0, road, width, 1, Stone[4]);
        for (int x = 0; x < width; x += 18)
        {
            c.Box(x - 9 * step, road + 10, 9, 2, Cream[4]);
        }
        var picture = c.ToPicture().Put(Icons.Draw(PlaceIcons.House, 16), 8, 16).Put(Icons.Draw(PlaceIcons.Tree, 16), 84, 15).Put(Icons.Draw(PlaceIcons.House, 14), 130, 17);
        return picture.Put(Icons.Draw(canvas => FoodTruck.Icon(canvas, Shu), 30), 40 + step, 12).Put(Icons.Draw(ThingIcons.Bowl, 14), 44 + step, 6 - step).Put(Icons.Draw(ThingIcons.Dice, 20), 98, 20 - 3 * step);
    }

    /// <summary>
    /// Mascots side by side on a stage, each in two layers of which one shows. The stage that looks to the lower left counts as
    /// mirrored, and the game draws what is mirrored further right.
    /// </summary>
    private static Animation Dancing(int count, bool isMirrored) => new Animation(Enumerable.Range(0, 16).Select(frame =>
        Enumerable.Range(0, count).SelectMany(mascot =>
        {
            var (x, y) = new Turntable(!isMirrored, 2).Place(30 + 16 * mascot - 8 * (count - 1), 33, 8 + (frame / 4 + mascot) % 2 * 3);
            var cel = Cel.FirstOf(Mascots.Sheet(), 25, 30, x - 12 - (isMirrored ? 60 : 0), y - 30) with { IsMirrored = isMirrored };
            return (Cel[])[frame / 8 % 2 == 0 ? cel : Cel.Empty, frame / 8 % 2 == 0 ? Cel.Empty : cel with { IsMirrored = !isMirrored }];
        }).ToArray()));
}
