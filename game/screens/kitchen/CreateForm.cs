#nullable disable
namespace form;

/// <summary>The kitchens, as callers open them. What is made there is in the form's fields when it has closed.</summary>
public class CreateForm : SubForm
{
    /// <summary>It is a lesson: nothing else can be done meanwhile.</summary>
    public bool tutorial_;

    /// <summary>The banner between two lessons is still to open on this one.</summary>
    internal bool opensBanner_;

    /// <summary>Whoever asked for a bowl finds it there; null puts it among the player's recipes.</summary>
    internal SubForm receiver_;

    /// <summary>How many materials the pot still takes, for the list of old soups.</summary>
    internal int freeSlots_;

    public CreateForm(int type) : base(type)
    {
    }

    /// <summary>The first lesson. Its <see cref="SubForm.couseNoodles_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookNoodles() => new(TYPE_COOK_NOODLES_2) { tutorial_ = true };

    /// <summary>A step of making a whole bowl.</summary>
    /// <param name="obj">The event that it is made for, or null.</param>
    public static CreateForm CouseCookNoodles(object obj) => new(TYPE_COOK_NOODLES_2) { couseCreate_ = true, eventObject_ = obj };

    /// <summary>The second lesson. Its <see cref="SubForm.couseSoup_"/> is the result, as below.</summary>
    public static CreateForm TutorialCookSoup(NoodlesRecipe noodles) => new(TYPE_COOK_SOUP_2) { tutorial_ = true, opensBanner_ = true, couseNoodles_ = noodles };

    /// <summary>A step of making a whole bowl.</summary>
    public static CreateForm CouseCookSoup(NoodlesRecipe noodles, object obj) =>
        new(TYPE_COOK_SOUP_2) { couseCreate_ = true, couseNoodles_ = noodles, eventObject_ = obj };

    /// <summary>The chosen soup is the form's <see cref="SubForm.soupRecipe_"/>.</summary>
    public static CreateForm CreateCookSoupList(int now, int max) => new(TYPE_COOK_SOUP_LIST_SET) { freeSlots_ = max - now };

    /// <summary>A bowl for whoever opens this; it is in <see cref="SubForm.couseRamen_"/> when the screen has closed.</summary>
    public static CreateForm CreateEditMenuCookRamen(object obj)
    {
        var form = new CreateForm(TYPE_COOK_RAMEN_2) { eventObject_ = obj };
        form.receiver_ = form;
        return form;
    }

    /// <summary>The third lesson. Nothing is paid for, and nothing can be chosen.</summary>
    public static CreateForm TutorialCookRamen(NoodlesRecipe noodles, SoupRecipe soup) =>
        new(TYPE_COOK_RAMEN_2) { tutorial_ = true, opensBanner_ = true, couseNoodles_ = noodles, couseSoup_ = soup };

    /// <summary>The last step of making a whole bowl.</summary>
    public static CreateForm CouseCookRamen(NoodlesRecipe noodles, SoupRecipe soup, SubForm form, object obj) =>
        new(TYPE_COOK_RAMEN_2) { couseNoodles_ = noodles, couseSoup_ = soup, receiver_ = form, couseCreate_ = true, eventObject_ = obj };

    /// <param name="bowl">The shop's bowls, one for each kind of dish.</param>
    public static CreateForm CreateEditTopping(RamenRecipe recipe, Bowl[] bowl) => new(TYPE_EDIT_TOPPING_2) { ramenRecipe_ = recipe, bowl_ = bowl };

    /// <summary>What the ready-made goods cost of which none is held.</summary>
    public int GetCookRamenCost() => ((BowlScreen)Screen).Cost;

    public int GetCookRamenStamina() => ((BowlScreen)Screen).Stamina;
}
