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
        Rich.See("bowls", () => new SubForm(SubForm.TYPE_RAMEN_LIST_2)).Then("bowl", Key.Enter),
        Rich.See("bowl-skills", () => SubForm.CreateRamenMoveSkill(Laden())),
        Rich.See("bowls-for-menu", () => SubForm.CreateRamenListSelect2(HeadShop)).Then("bowl", Key.Enter),
        Rich.See("bowls-for-item", () => SubForm.CreateUseItemRamenList(BowlItem())).Then("bowl", Key.Enter).Then("used", Key.Enter, 6),
        Rich.See("noodle-recipes", SubForm.CreateNoodlesRecipeLog).Then("recipe", Key.Enter),
        Rich.See("soups", () => new SubForm(SubForm.TYPE_SOUP_LIST)).Then("total", Key.Right).Then("rich", Key.Right),
        Rich.See("soup-recipes", SubForm.CreateSoupLogList).Then("recipe", Key.Enter),
        Rich.See("soup-charge", () => new SubForm2(SubForm.TYPE_SOUP_CHARGE)),
        Rich.See("noodle-boost", () => SubForm2.CreateNoodleAdd(new NoodlesRecipe.WorkNoodles())).Then("last", Key.Up),
        Rich.See("laboratory", () => new SubForm2(SubForm.TYPE_RAMEN_ANALYSIS_2)).Then("bowl", Key.Enter),
        Rich.See("analysis", () => SubForm.CreateRamenAnalysisEvent(HeadShop.menu_, 0, 1)).Then("found", 60),
        Rich.See("old-recipes", () =>
        {
            Player.takeMenu_.Add(HeadShop.menu_.Get(1));
            return new SubForm2(SubForm.TYPE_TAKE_BUY_RAMEN);
        }),
        Rich.See("topping-skills", () => SubForm2.CreateMatometeTopping(Practise())),
        Rich.See("topping-sets", () => SubForm2.CreateMatometeList(Hub.ramenSkillList_[0], Practise())),
        Rich.See("finishing-touches", () => new SubForm2(SubForm.TYPE_FINISH_SKILL_LIST)),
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
