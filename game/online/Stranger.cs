namespace game;

/// <summary>
/// What other players send is made harmless here before anything of the game sees it: words are short and clean, numbers are such as the game itself
/// makes, and names of things that it doesn't know are dropped.
/// </summary>
public static class Stranger
{
    /// <summary>No honest player's record is larger.</summary>
    public const int DATA_MAX = 1 << 20;

    private const int NAME_MAX = 20, WORDS_MAX = 40, TOPPINGS_MAX = 24, SKILLS_MAX = 64, FLAVOUR_MAX = 9999, SALARY_MAX = 1_000_000;

    private static AppData Hub => AppData.GetInstance();

    /// <summary>A name without marks that would change how texts are drawn.</summary>
    public static string Name(string text) => Clean(text, NAME_MAX);

    public static string Words(string text) => Clean(text, WORDS_MAX);

    public static void Tame(RamenRecipe recipe)
    {
        recipe.name_ = Words(recipe.name_);
        recipe.soup_.name_ = Words(recipe.soup_.name_);
        Limit(recipe.param_, 0, RamenRecipe.GetMaxParam());
        Limit(recipe.finishEffect_, 0, RamenRecipe.GetMaxParam());
        Limit(recipe.soup_.param_, 0, RamenRecipe.GetMaxParam());
        Limit(recipe.soup_.color_, 0, 100);
        Array.ForEach(recipe.itemParam_, change => Limit(change, -FLAVOUR_MAX, FLAVOUR_MAX));
        (recipe.noodles_.flavor_, recipe.noodles_.texture_) = (Math.Clamp(recipe.noodles_.flavor_, 0, FLAVOUR_MAX), Math.Clamp(recipe.noodles_.texture_, 0, FLAVOUR_MAX));
        (recipe.buyCount_, recipe.monthlyBuyCount_, recipe.monthlySalePrice_, recipe.monthlyCostPrice_) = (0, 0, 0, 0);
        while (recipe.topping_.Size() > TOPPINGS_MAX)
        {
            recipe.topping_.RemoveElementAt(TOPPINGS_MAX);
        }
        foreach (var topping in recipe.topping_)
        {
            (topping.x_, topping.y_) = (Math.Clamp(topping.x_, 0, byte.MaxValue), Math.Clamp(topping.y_, 0, byte.MaxValue));
        }
        recipe.toppingSkill_ = recipe.GetMoveToppingSkills();
        recipe.UpdateToppingComboEffect();
    }

    public static void Tame(Clerk clerk)
    {
        clerk.name_ = Name(clerk.name_);
        if (!Hub.clerkPartsList_.Any(face => face.headImgID_ == clerk.imgHead_) && !Hub.clerkList_.Any(model => model.imgHead_ == clerk.imgHead_))
        {
            clerk.imgHead_ = Hub.clerkPartsList_[0].headImgID_;
        }
        if (!Hub.clerkCreateList_.Any(kind => kind.body_.Contains(clerk.imgBody_)) && !Hub.clerkList_.Any(model => model.imgBody_ == clerk.imgBody_))
        {
            clerk.imgBody_ = Hub.clerkCreateList_[0].body_[0];
        }
        (clerk.param_, clerk.addParam_) = (Fit(clerk.param_, Clerk.PARAM_LENGTH, 0), Fit(clerk.addParam_, Clerk.PARAM_LENGTH, 0));
        Limit(clerk.param_, 0, ClerkModel.PARAM_MAX);
        Limit(clerk.addParam_, 0, ClerkModel.PARAM_MAX);
        (clerk.physicalMax_, clerk.addPhysical_) = (Math.Clamp(clerk.physicalMax_, 0, ClerkModel.PARAM_MAX), Math.Clamp(clerk.addPhysical_, 0, ClerkModel.PARAM_MAX));
        (clerk.salary_, clerk.contractMoney_) = (Math.Clamp(clerk.salary_, 0, SALARY_MAX), Math.Clamp(clerk.contractMoney_, 0, SALARY_MAX));
        clerk.learnSkill_ = Where(clerk.learnSkill_, skill => skill is [_, >= 0 and <= Clerk.SKILL_LV_MAX] && Lib.CheckLength(Hub.clerkSkillList_, skill[0]));
        clerk.skill_ = Array.ConvertAll(Fit(clerk.skill_, 2, -1), Learned);
        clerk.peculiarSkill_ = Learned(clerk.peculiarSkill_);
        clerk.masterSkill_ = Where(clerk.masterSkill_, master => master?.Length == 4 && master[0] >= 0 && master[0] < Hub.masterList_.Length);
        clerk.masterIndex_ = Lib.CheckLength(clerk.masterSkill_, clerk.masterIndex_) ? clerk.masterIndex_ : -1;
        clerk.event_ = clerk.event_?.Length == Clerk.EVENT_LIST.Length ? clerk.event_ : [Lib.NO, Lib.NO, Lib.NO];
        clerk.friend_ = Lib.YES;

        int Learned(int skill) => clerk.learnSkill_.Any(learned => learned[0] == skill) ? skill : -1;
    }

    /// <summary>The first numbers of an array; a stranger's may be missing or have any length.</summary>
    internal static int[] Fit(int[] numbers, int length, int missing) => [.. Enumerable.Range(0, length).Select(i => i < numbers?.Length ? numbers[i] : missing)];

    private static string Clean(string text, int max)
    {
        string clean = string.Concat((text ?? "").Where(letter => !char.IsControl(letter) && letter is not ('<' or '>'))).Trim();
        int length = Math.Min(clean.Length, max);
        // Half of a letter that takes two would be none.
        return Lib.ConvBlockWord(clean[..(length > 0 && char.IsHighSurrogate(clean[length - 1]) ? length - 1 : length)]);
    }

    private static void Limit(int[] numbers, int min, int max)
    {
        for (int i = 0; i < numbers.Length; i++)
        {
            numbers[i] = Math.Clamp(numbers[i], min, max);
        }
    }

    private static Vector<T> Where<T>(Vector<T> list, Func<T, bool> known)
    {
        var rest = new Vector<T>();
        foreach (var item in list.Where(known).Take(SKILLS_MAX))
        {
            rest.Add(item);
        }
        return rest;
    }
}
