#nullable enable
using data;
using form;
using game;
using Noren.Host;

namespace Noren.Tests;

/// <summary>The kitchens at work.</summary>
internal static partial class Album
{
    private static Page[] Cooking =>
    [
        PreparedGame.Rich.See("toppings", () => OpenToppings()).Then("held", Key.Enter, 6).Then("laid", Key.Enter, 8).Then("rolled", 60),
        PreparedGame.Rich.See("soup", () => Stock(new SoupScreen())).Then("falls", Key.Enter, 8, Key.Right, Key.Enter, 9, Key.Down, Key.Enter, Key.Left, Key.Enter, 8).Then("boils", 60),
        PreparedGame.Rich.See("kitchen-hours", () => Stock(new NoodleScreen())).Then("day", At(12)).Then("evening", At(17)).Then("night", At(21))
            .Then("rain", new Deed(_ => Player.BeginRain()), At(10)).Then("rain-night", At(21)),
        PreparedGame.Rich.See("kitchen-snow", () =>
        {
            Hub.save_.ints[main.AppData.SAVEI_MONTH] = 1;
            Hub.LoadSeason(3);
            return Stock(new NoodleScreen());
        }).Then("day", At(12)).Then("evening", At(17)).Then("night", At(21)),
        PreparedGame.Rich.See("noodles", () => Stock(new NoodleScreen())).Then("brine", Key.Enter).Then("thickness", Key.Enter)
            .Then("kneads", Key.Enter, Key.Enter, 16).Then("falls", 110).Then("runs", 50).Then("wins", 120),
        PreparedGame.Rich.See("cook", () => Stock(new BowlScreen())).Then("other", Key.Up, 10).Then("cooking", Key.Enter, Key.Enter, 60).Then("finishes", Key.Escape, 10, Key.Enter, 30),
        PreparedGame.Rich.See("cook-chilled", () => Stock(new BowlScreen())).Then("dish", "冷やし", 40),
        PreparedGame.Rich.See("cook-for-rally", () => Stock(new BowlScreen(occasion: FindRally()))),
        PreparedGame.Rich.See("noodles-for-rally", () => Stock(new NoodleScreen(leadsOn: true, occasion: FindRally()))),
        PreparedGame.Rich.See("soup-for-rally", () => Stock(new SoupScreen(leadsOn: true, noodles: Homemade().noodles_, occasion: FindRally()))).Then("named", Key.Enter, 60),
        PreparedGame.Rich.See("tasting", OpenTasting).Then("eats", 20).Then("third", 160).Then("end", Key.Escape),
        PreparedGame.Rich.See("result", () => new ResultScreen(140, Homemade())),
        PreparedGame.Rich.See("made-noodles", () => new NoodlesPageScreen(Homemade().noodles_)),
        PreparedGame.Rich.See("made-soup", () => new SoupPageScreen(Homemade().soup_, leadsOn: true)).Then("question", Key.Right, Key.Enter),
        PreparedGame.Rich.See("made-bowl", () => new BowlPageScreen([new(Great())], bowls: HeadShop.GetBowl(), purpose: BowlPurpose.New)).Then("soup", Key.Up, Key.Enter),
        PreparedGame.Rich.See("halves", () => HalvesScreen.ForNoodles(Homemade().noodles_, Player.soupRecipe_, 0, 0)),
        PreparedGame.Rich.See("banner").Then("soup", new Deed(play => play.Open(new BannerScreen(SubForm.SCENE_CHANGE_MODE_SOUP, falls: true))), 12),
    ];

    /// <summary>Fills the cabinets.</summary>
    private static Screen Stock(Screen kitchen)
    {
        foreach (var material in ((BaseDataExt[])Hub.noodlesMaterialList_).Concat(Hub.soupMaterialList_))
        {
            (material.find_, material.stockFlag_) = (0, 0);
            material.SetNum(material.id_ % 7 == 6 ? 0 : 3 + material.id_ % 5);
        }
        foreach (int dish in (int[])[Player.FLAG_RAMEN_TYPE_RAMEN, Player.FLAG_RAMEN_TYPE_OIL, Player.FLAG_RAMEN_TYPE_TUKE, Player.FLAG_RAMEN_TYPE_HIYASHI])
        {
            Hub.player_.EventFlagOn(dish);
        }
        return kitchen;
    }

    private static RallyData FindRally()
    {
        Hub.rallyList_[0].Find();
        return Hub.rallyList_[0];
    }

    /// <summary>A bowl of one's own noodles and soup, so that all of it can learn.</summary>
    private static RamenRecipe Homemade()
    {
        var bowl = Laden();
        bowl.noodles_ = new NoodlesRecipe { wheatIndex_ = 0, brineIndex_ = Array.FindIndex(Hub.noodlesMaterialList_, material => material.type_ == NoodlesMaterial.TYPE_BRINE) };
        bowl.soup_ = new SoupRecipe(6) { materials_ = [0, 2, 4, 5, 7, 9] };
        bowl.soup_.color_[0] = 80;
        return bowl;
    }

    /// <summary>Somebody's masterpiece: grades beyond S.</summary>
    private static RamenRecipe Great()
    {
        var bowl = Homemade();
        foreach (var (taste, value) in (ReadOnlySpan<(int, int)>)[(0, 500), (1, 700), (2, 900), (3, 2000)])
        {
            bowl.AddParam(taste, value);
        }
        return bowl;
    }

    private static ToppingScreen OpenToppings() => new ToppingScreen(Laden(), Hub.player_.GetMainShopInfo().GetBowl());

    /// <summary>The last guest has told what he loves, and gets it.</summary>
    private static TastingScreen OpenTasting()
    {
        var (bowl, guests) = (Laden(), Hub.player_.GetPrefecture().GetEnableCustomer());
        var guest = guests.Get(guests.Size() - 1);
        guest.AddLikeFound(guest.GetPrefecture().likeFoundValueMax_);
        (guest.ramen_[Customer.RAMEN_MAIN_TYPE], guest.ramen_[Customer.RAMEN_S_TYPE]) = (bowl.mainType_, bowl.soup_.GetFeatureIndex());
        return new TastingScreen(bowl);
    }

    private static RamenRecipe Laden()
    {
        var bowl = Hub.player_.ramenRecipe_.Get(0);
        Hub.player_.state_[Player.STATE_TOPPING].Set(9);
        foreach (var topping in Hub.toppingList_)
        {
            topping.SetNum(topping.id_ % 7 == 6 ? 0 : 3 + topping.id_ % 5);
        }
        foreach (var (id, x, y) in (ReadOnlySpan<(int, int, int)>)[(3, 66, 12), (0, 24, 22), (1, 60, 24), (0, 34, 30), (2, 30, 36), (5, 54, 34)])
        {
            bowl.AddTopping(new(id, x, y, 0, 1, 1));
        }
        return bowl;
    }

    /// <summary>The same at another hour.</summary>
    private static Deed At(int hour) => new(play =>
    {
        Hub.save_.ints[main.AppData.SAVEI_SEC] = hour * main.AppData.HOUR;
        play.Step(2);
    });
}
