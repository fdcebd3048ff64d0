namespace form;

/// <summary>The pictures of a soup's eight values, numbered as <see cref="SoupRecipe.PARAM_BASE_NAMES"/>. The first four are kinds of soup as well.</summary>
internal static class SoupIcons
{
    private static readonly Icon[] icons_ = [Icon.SoySauce, Icon.Miso, Icon.Bone, Icon.Salt, Icon.Fish, Icon.Star, Icon.Aroma, Icon.CookingPot];

    public static Icon Of(int taste) => icons_[taste];
}
