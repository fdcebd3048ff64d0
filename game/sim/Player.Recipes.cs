namespace game;

/// <summary>The recipes in stock and in the logs, the bowls for events, and what was learned about matches.</summary>
public partial class Player
{
    private const int LOG_MAX = 50;

    /// <summary>All bowls: the menus of the own shops, then the stock.</summary>
    public Vector<RamenRecipe> GetAllRecipe()
    {
        var list = new Vector<RamenRecipe>();
        foreach (var recipe in OwnStores().SelectMany(store => store.menu_).Concat(ramenRecipe_))
        {
            list.Add(recipe);
        }
        return list;
    }

    /// <summary>The bowl for each kind of event. One that is gone is replaced by the head shop's first; null until there is any.</summary>
    public RamenRecipe?[] GetEventRecipe()
    {
        var all = GetAllRecipe();
        for (int i = 0; i < eventRecipe_.Length; i++)
        {
            if (eventRecipe_[i] is not { } chosen || !all.Contains(chosen))
            {
                eventRecipe_[i] = GetMainShopInfo().menu_.FirstElement();
            }
        }
        return eventRecipe_;
    }

    /// <summary>Those in stock that no shop has sold yet: what was taken off a menu isn't new.</summary>
    public int CountNewBowls()
    {
        int count = 0;
        for (int i = 0; i < ramenRecipe_.Size(); i++)
        {
            count += ramenRecipe_.ElementAt(i) is { lastShop_: null, buyCount_: 0 } ? 1 : 0;
        }
        return count;
    }

    /// <summary>The first guest of all waits until there is a bowl for him.</summary>
    public void WelcomeFirstGuest()
    {
        if (!SellsOldBowls())
        {
            Hub.StartEvent(HasWonBefore ? FixEvent.EV_FIRST_TALK_ELSEWHERE : FixEvent.EV_FIRST_TALK);
        }
    }

    /// <summary>Whoever has called bowls back from an earlier region before he has cooked here sells those first. False if there are none.</summary>
    public bool SellsOldBowls()
    {
        var shop = GetMainShopInfo();
        while (shop.FreeLines > 0 && !ramenRecipe_.IsEmpty())
        {
            var bowl = ramenRecipe_.ElementAt(0);
            ramenRecipe_.RemoveElementAt(0);
            shop.AddMenu(bowl);
        }
        if (!shop.IsSetMenu())
        {
            return false;
        }
        Hub.StartFirst(FixEvent.EV_FIRST_TALK_KNOWN, shop.menu_.ElementAt(0).name_);
        return true;
    }

    public void SetEventRecipe(int type, RamenRecipe recipe) => (eventRecipe_[type], isProposedRecipe_[type]) = (recipe, false);

    /// <summary>The stamina that it takes to stand beside a stall: the better its bowl, the more.</summary>
    public int GetFesFriendStamina(FesFriend f)
    {
        if (f.type_ == FesFriend.TYPE_PLAYER)
        {
            return 0;
        }
        int own = GetEventRecipe()[Clerk.EVENT_FES]?.GetWorth() ?? 0, other = f.recipe_?.GetWorth() ?? 0;
        if (own >= other)
        {
            return 1;
        }
        int lead = own == 0 ? 0 : (int)(other * 100L / own) - 100;
        return lead < 20 ? 2 : lead > 159 ? 10 : lead / 20 + 2;
    }

    public void AddNoodlesRecipe(NoodlesRecipe recipe) => noodlesRecipes_ = OwnFirst(noodlesRecipes_, recipe, r => r.GetModel());

    public void AddSoupRecipe(SoupRecipe recipe) => soupRecipe_ = OwnFirst(soupRecipe_, recipe, r => r.GetModel());

    /// <summary>Keeps a copy if it belongs to the best noodles.</summary>
    public void AddNoodlesRecipeLog(NoodlesRecipe recipe)
    {
        logNoodlesRecipes_ = ToVector(logNoodlesRecipes_.Append(recipe.GetCopy()).OrderByDescending(r => r.GetScore()).Take(LOG_MAX));
    }

    /// <summary>Keeps a copy before the older soups.</summary>
    public void AddSoupRecipeLog(SoupRecipe recipe)
    {
        logSoupRecipe_.InsertElementAt(recipe.GetCopy(), 0);
        logSoupRecipe_.SetSize(Math.Min(logSoupRecipe_.Size(), LOG_MAX));
    }

    /// <summary>Keeps a copy behind the older bowls.</summary>
    public void AddRamenRecipeLog(RamenRecipe recipe)
    {
        logRamenRecipe_.Add(recipe.GetCopy());
        if (logRamenRecipe_.Size() > LOG_MAX)
        {
            logRamenRecipe_.Remove(0);
        }
    }

    public bool IsNoodlesThickEnable() => state_[STATE_THICK_PLUS].Get() >= 1 || state_[STATE_THICK_MINUS].Get() > 0;

    /// <summary>Remembers how well the noodles go with the soup, the first time they meet.</summary>
    public void AddCompati(NoodlesRecipe? noodles, SoupRecipe? soup)
    {
        if (noodles != null && soup != null && CheckCompati(noodles, soup) == -1)
        {
            compati_.Add([Compati.GetCompati(noodles, soup), noodles.thickType_, noodles.shapeType_, soup.GetFeatureIndex()]);
        }
    }

    /// <summary>How well they go together, or -1 while that isn't known.</summary>
    public int CheckCompati(NoodlesRecipe? noodles, SoupRecipe? soup) => soup == null ? -1 : CheckCompati(noodles, soup.GetFeatureIndex());

    public int CheckCompati(NoodlesRecipe? noodles, int soupIndex) =>
        noodles == null ? -1 : CheckCompati(noodles.thickType_, noodles.shapeType_, soupIndex);

    public int CheckCompati(int thick, int shape, int soupIndex)
    {
        foreach (int[] known in compati_)
        {
            if (known[1] == thick && known[2] == shape && known[3] == soupIndex)
            {
                return known[0];
            }
        }
        return -1;
    }

    /// <summary>The own recipes in their order, then the bought ones in the table's.</summary>
    private static Vector<T> OwnFirst<T>(Vector<T> recipes, T added, Func<T, BaseData?> model) =>
        ToVector(recipes.Append(added).OrderBy(recipe => model(recipe)?.id_ ?? -1));

    private static Vector<T> ToVector<T>(IEnumerable<T> items)
    {
        var list = new Vector<T>();
        foreach (var item in items)
        {
            list.Add(item);
        }
        return list;
    }
}
