#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>All that is cooked, and what is known about it.</summary>
internal static partial class Album
{
    private static Page[] Kitchens =>
    [
        Rich.See("bowls", () => new BowlsScreen()).Then("bowl", Key.Enter),
        Rich.See("bowl-skills", () => new BowlSkillsScreen([Laden()])),
        Rich.See("bowls-for-menu", () => new BowlsScreen(HeadShop)).Then("bowl", Key.Enter),
        Rich.See("bowls-for-item", () => new BowlsScreen(item: BowlItem())).Then("bowl", Key.Enter).Then("used", Key.Enter, 6),
        Rich.See("noodle-recipes", () => new NoodlesListScreen(true)).Then("recipe", Key.Enter),
        Rich.See("soups", () => new SoupsScreen()).Then("total", Key.Right).Then("rich", Key.Right),
        Rich.See("soup-recipes", () => new SoupsScreen(true)).Then("recipe", Key.Enter),
        Rich.See("soup-charge", () => new SoupRefillScreen()),
        Rich.See("noodle-boost", () => new NoodleBoostScreen(new NoodlesRecipe.WorkNoodles())).Then("last", Key.Up),
        Rich.See("laboratory", () => new LaboratoryScreen()).Then("bowl", Key.Enter).Then("question", Key.Right, Key.Enter),
        Rich.See("analysis", () => new AnalysisScreen(HeadShop.menu_, 0, 1)).Then("found", 60),
        Rich.See("old-recipes", () =>
        {
            Player.takeMenu_.Add(HeadShop.menu_.Get(1));
            return new OldBowlsScreen();
        }),
        Rich.See("topping-skills", () => new ToppingSetsScreen(Practise())),
        Rich.See("topping-sets", () => new ToppingSetsScreen(Practise(), Hub.ramenSkillList_[0], SubForm.TYPE_MATOMETE_LIST)),
        Rich.See("finishing-touches", () => new FinishersScreen()),
    ];

    private static ItemData BowlItem()
    {
        var item = Array.Find(Hub.itemList_, item => item.GetRamenItemType() == RamenRecipe.ITEM_PARAM_DEPTH)!;
        item.SetNum(5);
        return item;
    }

    /// <summary>A bowl whose toppings have been laid in many ways.</summary>
    private static RamenRecipe Practise()
    {
        foreach (var skill in Hub.ramenSkillList_[..8])
        {
            skill.moves_.Add([0, 0, 3, 4]);
            skill.moves_.Add([7, 7, 7]);
        }
        var bowl = HeadShop.menu_.Get(1);
        bowl.topping_.Add(new RamenRecipe.Topping(0, 60, 40, 0, 1, 1));
        return bowl;
    }
}
