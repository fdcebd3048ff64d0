namespace form;

/// <summary>What recipe lists show, and in which order.</summary>
public partial class SubForm
{
    /// <summary>The tabs of soups and bowls: in the player's order, by how well they suit, by their figures; then the four kinds of soup.</summary>
    public static readonly int[] SOUP_TYPES = [-1, -2, -3, 0, 1, 2, 3];

    public static readonly string[] NOODLES_LSIT_SORT = ["所持順", "相性", "風味+コシ", "太さ", "形状"];

    /// <summary>What a choice list offers, and then what it shows: with a mark for whatever would meet a wish.</summary>
    public Vector<NoodlesRecipe> noodlesList_;
    public Vector<SoupRecipe> soupList_;
    public List<(NoodlesRecipe Recipe, bool MeetsWish)> shownNoodles_ = [];
    public List<(SoupRecipe Recipe, bool MeetsWish)> shownSoups_ = [];

    /// <summary>How many materials a pot holds.</summary>
    public static int GetCookSoupMax() => apdat_.player_.state_[Player.STATE_SOUP_MATERIAL].Get();

    /// <summary>Fills <see cref="shownNoodles_"/> for a bowl of a dish type with a soup.</summary>
    /// <param name="type">A place in <see cref="NOODLES_LSIT_SORT"/>.</param>
    public void SortNoodlesList(int type, int mainType, SoupRecipe soup) => throw null;

    /// <summary>Fills <see cref="shownSoups_"/> for a bowl of a dish type with noodles.</summary>
    /// <param name="type">One of <see cref="SOUP_TYPES"/>.</param>
    public void ChangeSoupList2(int type, int mainType, NoodlesRecipe noodles) => throw null;
}
