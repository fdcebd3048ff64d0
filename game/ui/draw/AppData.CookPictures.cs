namespace main;

/// <summary>The liquids of dishes that don't swim in a bowlful of soup.</summary>
public partial class AppData
{
    /// <summary>The pictures of liquids in the four colours of soups.</summary>
    public static readonly int[] OIL_SAUCE_LIST = FourFrom(RESCOOK_IMG_OIL_SAUCE), TUKE_PAN_SOUP_LIST = FourFrom(RESCOOK_IMG_TUKE_PAN_SOUP),
        TUKE_SOUP_LIST = FourFrom(RESCOOK_IMG_TUKE_SOUP), HIYASHI_SOUP_LADLE_LIST = FourFrom(RESCOOK_IMG_HIYASHI_SOUP_LADLE),
        HIYASHI_SOUP_LIST = FourFrom(RESCOOK_IMG_HIYASHI_SOUP);

    private static int[] FourFrom(int first) => [first, first + 1, first + 2, first + 3];
}
