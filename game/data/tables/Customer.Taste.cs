namespace data;

/// <summary>The favourite bowl, and what the guest says to others.</summary>
public partial class Customer
{
    /// <summary>The result of <see cref="GetLikeRamenComment(NoodlesRecipe, SoupRecipe, RamenRecipe, bool)"/>, filled anew by the
    /// next call: {text} and {face, colour, 1 for an ordinary comment}.</summary>
    public static readonly object[] commentTmp = [new[] { "" }, new[] { HEAD_NORMAL, AppData.COLOR_FONT_BLACK, 1 }];

    public string GetLikeNoodlesStr() => NoodlesRecipe.Describe(ramen_[RAMEN_N_THICK], ramen_[RAMEN_N_SHAPE]);

    public bool IsLikeNoodles(NoodlesRecipe noodles) => IsLikeNoodles(noodles.thickType_, noodles.shapeType_);

    public bool IsLikeNoodles(int thick, int shape) => thick == ramen_[RAMEN_N_THICK] && shape == ramen_[RAMEN_N_SHAPE];

    public string GetLikeSoup() => SoupRecipe.PARAM_NAMES[ramen_[RAMEN_S_TYPE]][0];

    public bool IsLikeSoup(SoupRecipe soup) => IsLikeSoup(soup.GetFeatureIndex());

    public bool IsLikeSoup(int index) => index == ramen_[RAMEN_S_TYPE];

    /// <summary>Something about the bowl is as the guest likes it best: its soup, or its noodles.</summary>
    public bool FindsFavourite(NoodlesRecipe? noodles, SoupRecipe? soup) => soup != null && IsLikeSoup(soup) || FavouritesOf(noodles) > 0;

    public int GetLikePoint(RamenRecipe recipe) => GetLikePoint(null, recipe);

    /// <summary>How much a bowl has of what the guest wishes of a value, in percent; null if he doesn't mind. Whoever can't finish it has enough to eat.</summary>
    public int? GetShare(RamenRecipe recipe, int value) => GetShowRamenParam(value) is not (> 0 and var wish) ? null
        : value == RamenRecipe.PARAM_VOLUME && HumanCustomer.LeavesOver(this, recipe) ? 100 : 100 * recipe.GetParam(value, true) / wish;

    /// <summary>How much of the bowl is to the guest's liking, 0 to 60.</summary>
    /// <param name="obj">The festival or rally, which may bring a taste of its own; null elsewhere.</param>
    public int GetLikePoint(object? obj, RamenRecipe recipe) => GetLikePoint(obj, recipe.mainType_, recipe.soup_, recipe.noodles_);

    public int GetLikePoint(object? obj, RamenTicket recipe) => GetLikePoint(obj, recipe.mainType_, recipe.soup_, recipe.noodles_);

    /// <summary>What the guest says to a bowl that is being made; any part may still be missing.</summary>
    public object[] GetLikeRamenComment(NoodlesRecipe? noodles, SoupRecipe? soup, RamenRecipe? recipe, bool isRally)
    {
        if (!isRally && !IsLikeFound())
        {
            return Comment("", HEAD_NORMAL, Graphics.RED, ordinary: false);
        }
        if (!FindsFavourite(noodles, soup))
        {
            return Comment("うーん…", HEAD_SLEEP);
        }
        if (recipe == null || HumanCustomer.RatingRamen(recipe, this, false) < (isRally ? RALLY_PASS : PassPoint()))
        {
            return Comment("好きだけど…", HEAD_SLEEP);
        }
        return (soup != null && IsLikeSoup(soup), FavouritesOf(noodles)) switch
        {
            (true, 2) => Comment("これ大好き!!", HEAD_WOW, Graphics.RED, ordinary: false),
            (true, 1) => Comment("好きな組合せ", HEAD_SMILE, Graphics.BLUE, ordinary: false),
            (true, _) => Comment("好きなスープです", HEAD_NORMAL),
            (_, 1) => Comment("良い麺ですね", HEAD_NORMAL),
            _ => Comment("この麺好きです", HEAD_NORMAL),
        };
    }

    /// <summary>The face that the guest makes at a rally's bowl.</summary>
    public int GetLikeRamenComment(RallyData rally, RamenRecipe recipe)
    {
        int points = GetLikePoint(rally, recipe);
        return HumanCustomer.RatingRamen(recipe, this, false) < RALLY_PASS || points < 5
            ? HEAD_SLEEP
            : points switch { >= 20 => HEAD_WOW, >= 15 => HEAD_SMILE, _ => HEAD_NORMAL };
    }

    /// <summary>The rating that satisfies a guest at a rally.</summary>
    private const int RALLY_PASS = 30;

    private int FavouritesOf(NoodlesRecipe? noodles) =>
        noodles == null ? 0 : (noodles.thickType_ == ramen_[RAMEN_N_THICK] ? 1 : 0) + (noodles.shapeType_ == ramen_[RAMEN_N_SHAPE] ? 1 : 0);

    /// <summary>What the guest adds to the points of a bowl for his favourite dish, soup and noodles, 0 to 50.</summary>
    public int GetLove(RamenRecipe recipe) => GetLove(null, recipe.mainType_, recipe.soup_, recipe.noodles_);

    private int GetLikePoint(object? obj, int mainType, SoupRecipe? soup, NoodlesRecipe? noodles) =>
        GetLove(obj, mainType, soup, noodles) + (apdat_.player_.GetEconomy()?.IsBoomSoupType(soup?.GetFeatureIndex() ?? -1) == true ? 10 : 0);

    private int GetLove(object? obj, int mainType, SoupRecipe? soup, NoodlesRecipe? noodles) =>
        (mainType == GetLikeRamen(obj, RAMEN_MAIN_TYPE) ? 20 : 0)
        + ((soup?.GetFeatureIndex() ?? -1) == GetLikeRamen(obj, RAMEN_S_TYPE) ? 20 : 0)
        + (noodles?.thickType_ == GetLikeRamen(obj, RAMEN_N_THICK) ? 5 : 0)
        + (noodles?.shapeType_ == GetLikeRamen(obj, RAMEN_N_SHAPE) ? 5 : 0);

    internal int GetLikeRamen(object? obj, int trait) => obj switch
    {
        FesData fes => fes.GetLikeRamen(this, trait),
        RallyData rally => rally.GetLikeRamen(this, trait),
        _ => ramen_[trait],
    };

    private static object[] Comment(string text, int face) => Comment(text, face, AppData.COLOR_FONT_BLACK, ordinary: true);

    private static object[] Comment(string text, int face, int color, bool ordinary)
    {
        ((string[])commentTmp[0])[0] = text;
        var look = (int[])commentTmp[1];
        (look[0], look[1], look[2]) = (face, color, ordinary ? 1 : 0);
        return commentTmp;
    }
}
