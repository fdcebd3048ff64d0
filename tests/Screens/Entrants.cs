/*
 * Sets up game state that screen tests share, all of it reached through the AppData singleton.
 * Prepare takes a started game from the title to an entered shop with clerks and bowls, and
 * returns the first rally after marking it found. FillStreet and OpenRival add guests and a
 * rival's store to the current player's town map, so they need a player with such a map.
 */
using data;
using form;
using game;
using main;

namespace Noren.Tests;

/// <summary>A game that is ready for events.</summary>
internal static class Entrants
{
    private static AppData Hub => AppData.GetInstance();

    /// <summary>A shop with three cooks in the waiting room and some bowls of its own.</summary>
    public static RallyData Prepare(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        World.EndLessons();
        var world = new World(play.Host);
        world.OpenShop();
        play.EnterShop();
        Array.Fill(Hub.prefectureList_[0].customerFind_, (sbyte)0);
        Hub.prefectureList_[0].find_ = 0;
        world.Player.waitingRoom_.Clear();
        for (int i = 0; i < 3; i++)
        {
            var clerk = Hub.clerkCreateList_[0].Create();
            (clerk.param_, clerk.event_) = ([400, 300, 200], [0, 1, 1]);
            world.Player.waitingRoom_.Add(clerk);
            var bowl = world.Cook(i, i);
            // Emptied first, so that the bowl carries exactly the four toppings added below.
            bowl.topping_.Clear();
            foreach (var (topping, x, y) in new[] { (0, 24, 20), (1, 56, 30), (3, 64, 14), (2, 40, 32) })
            {
                bowl.AddTopping(new(topping, x, y, 0, 1, 1));
            }
            // The three bowls get 30, 70 and 110, each on a different parameter index.
            bowl.AddParam(i, 30 + 40 * i);
            bowl.name_ = i == 1 ? "こく味噌ラーメン" : bowl.name_;
            world.Player.ramenRecipe_.Add(bowl);
        }
        world.Player.SetEventRecipe(Clerk.EVENT_RALLY, world.Player.ramenRecipe_.Get(1));
        Hub.rallyList_[0].Find();
        return Hub.rallyList_[0];
    }

    /// <summary>People on the town's main street, who look at nothing in particular.</summary>
    public static HumanCustomer[] FillStreet(int row)
    {
        var town = Hub.player_.museumShopMap_;
        // One guest stands on every second column, so nine columns give four guests, at 0, 2, 4
        // and 6. Select is lazy: guests are created and registered only when the return spreads
        // the sequence, and enumerating it again would add them twice.
        var people = Enumerable.Range(0, town.mapchips_[0].Length / 2).Select(i =>
        {
            var guest = new HumanCustomer(Hub.customerList_[i % 12]) { map_ = town };
            guest.SetPosition(town.GetCellCenter(2 * i, row), 1 + 2 * (i % 2));
            Hub.humans_[AppData.HUMAN_CUSTOMER].AddElement(guest);
            return guest;
        });
        return [.. people];
    }

    /// <summary>A rival's shop in town.</summary>
    public static StoreInfo OpenRival(int rival)
    {
        var (town, model) = (Hub.player_.museumShopMap_, Hub.enemyStoreList_[rival]);
        var building = Hub.storeDataList_[model.modelID_];
        // Cells are tried in order until Beside yields a site; if none does, First throws. The
        // return below relies on Build appending the new store last.
        town.GetEnemyApperPos().Select(cell => RivalSite.Beside(town, cell, building)).First(site => site != null).Build(model);
        return town.stores_.LastElement();
    }
}
