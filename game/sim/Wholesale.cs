namespace game;

/// <summary>Trading with the wholesaler: whatever is bought becomes a recipe of the player's, and with whatever is sold one of them goes.</summary>
public sealed class Wholesale(bool sells) : Trade(sells, [.. Hub.instandNoodlesList_, .. Hub.instantSoupList_])
{
    /// <summary>How many recipes of the player's are made of it.</summary>
    public static int CountOwned(BaseDataExt good)
    {
        int count = 0;
        if (good is InstantNoodles)
        {
            foreach (var recipe in Player.noodlesRecipes_)
            {
                count += recipe.GetModel() == good ? 1 : 0;
            }
        }
        else
        {
            foreach (var recipe in Player.soupRecipe_)
            {
                count += recipe.GetModel() == good ? 1 : 0;
            }
        }
        return count;
    }

    public override int OwnedOf(BaseDataExt good) => CountOwned(good);

    protected override void HandOver(BaseDataExt good, int number)
    {
        for (; number > 0; number--)
        {
            HandOver(good);
        }
    }

    /// <summary>One of the player's recipes that are made of it goes.</summary>
    public static void TakeOne(BaseDataExt good)
    {
        if (good is InstantNoodles)
        {
            Player.noodlesRecipes_.RemoveElement(Player.noodlesRecipes_.First(recipe => recipe.GetModel() == good));
        }
        else
        {
            Player.soupRecipe_.RemoveElement(Player.soupRecipe_.First(recipe => recipe.GetModel() == good));
        }
    }

    private void HandOver(BaseDataExt good)
    {
        switch (good)
        {
            case var sold when Sells:
                TakeOne(sold);
                break;
            case InstantNoodles noodles:
                Player.AddNoodlesRecipe(noodles.GetRecipe());
                break;
            case InstantSoup soup:
                Player.AddSoupRecipe(soup.GetRecipe());
                break;
        }
    }
}
