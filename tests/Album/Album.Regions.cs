#nullable enable
using main;
using form;
using game;
using Noren.Content;
using Noren.Content.Art;
using Noren.Content.Tables;

namespace Noren.Tests;

/// <summary>What belongs to the regions after the first, as soon as it is written: their streets, map, roads, and people.</summary>
internal static partial class Album
{
    private static readonly Deed move_ = new(play =>
    {
        int[] places = Player.GetRegion().prefecture_;
        Player.ChangePrefecture(places[(Array.IndexOf(places, Player.GetPrefecture().id_) + 1) % places.Length]);
        Hub.LoadSeason(AppData.GetSeason(Hub.save_.ints[AppData.SAVEI_MONTH]));
        Hub.frmGame_.MapChangeUpdate(false);
        Hub.frmGame_.LookAtOwnShop();
        play.Step(30);
    });

    /// <summary>Eight in the evening, when all lamps are on.</summary>
    private static readonly Deed evening_ = new(play =>
    {
        Hub.save_.ints[AppData.SAVEI_SEC] = 20 * AppData.HOUR;
        play.Step(5);
    });

    /// <summary>An upright view shows the owner first.</summary>
    private static readonly Deed choose_ = new(play =>
    {
        if (!play.Sees(">"))
        {
            ((Deed)"次へ").Do(play);
        }
    });

    private static Page[] RegionPages =>
    [
        PreparedGame.In(1).See("region-choice", () => new OwnerScreen(isNewGame: true, takesData: true)).Then("region", choose_).Then("other", ">").Then("closed", ">"), .. Enumerable.Range(1, Regions.Names.Length - 1).Where(IsWritten).SelectMany(PagesOf),
        PreparedGame.Rich.See("tohoku-street").Then("2", move_).Then("3", move_).Then("4", move_).Then("5", move_).Then("6", move_),
        Landmarks("tohoku-landmark", PreparedGame.Rich, 0, 6),
    ];

    /// <summary>The streets of a region that have a great landmark, in the evening.</summary>
    private static Page Landmarks(string name, PreparedGame game, int first, int places)
    {
        var page = game.See(name);
        Deed[] way = [evening_];
        for (int i = 0; i < places; i++)
        {
            way = i == 0 ? way : [.. way, move_];
            if (StreetLooks.All[first + i].Landmark != Content.Art.GreatLandmark.None)
            {
                page.Then($"{i + 1}", way);
                way = [];
            }
        }
        return page;
    }

    private static bool IsWritten(int region) => File.Exists(Workshop.Find().PathOf($"{Regions.Folder}/{Regions.Names[region]}/tables/Prefecture.txt"));

    private static IEnumerable<Page> PagesOf(int number)
    {
        string name = $"region-{Regions.Names[number]}";
        var game = PreparedGame.In(number);
        int places = Regions.FirstRow("Prefecture", number + 1) - Regions.FirstRow("Prefecture", number);
        yield return game.See($"{name}-people", () => new RegionScreen(onlyLooks: true)).Then("next", Noren.Host.Key.Down);
        yield return game.See($"{name}-map", () =>
        {
            foreach (var plan in Player.GetRegion().invests_.Where(plan => plan.general_ == 1))
            {
                (plan.find_, plan.lv_) = (0, plan.id_ % 3);
            }
            return new NationScreen();
        });
        var streets = game.See($"{name}-street");
        for (int i = 2; i <= places; i++)
        {
            streets.Then($"{i}", move_);
        }
        yield return streets;
        yield return Landmarks($"{name}-landmark", game, Regions.FirstRow("Prefecture", number), places);
        for (int row = Regions.FirstRow("EnemyStoreModel", number); row < Regions.FirstRow("EnemyStoreModel", number + 1); row++)
        {
            int rival = row;
            yield return game.See($"{name}-rival-{row}", () => Look(rival));
        }
        for (int road = Regions.FirstRow("boards", number); road < Regions.FirstRow("boards", number + 1); road++)
        {
            int board = road;
            yield return game.See($"{name}-road-{road}", () => Drive(board));
        }
    }
}
