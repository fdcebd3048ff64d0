namespace form;

/// <summary>
/// Buying one thing without leaving a screen. While it wants the shop to be open, the screen calls <see cref="ProQuickShop"/> in its
/// update until that answers true, and <see cref="DrawQuickShop"/> at the end of its drawing.
/// </summary>
public partial class SubForm
{
    /// <summary>Answers true in the update in which the shop closes.</summary>
    public bool ProQuickShop(BaseDataExt d) => throw null;

    /// <param name="talkType">1: the grocer shows in the balloon; -1: nobody.</param>
    public void DrawQuickShop(Graphics g, BaseDataExt d, int talkType) => throw null;

    /// <summary>The box in which something is bought or sold. Answers its place on the screen, valid until the next call.</summary>
    /// <param name="focus">0 the number, 1 the button.</param>
    /// <param name="focusValueType">The touch value that sets it.</param>
    public int[] DrawShopTradeBox(Graphics g, bool buy, BaseDataExt ext, int itemNum, int focus, int focusValueType) => throw null;

    /// <summary>The shopkeeper says something for a while.</summary>
    public void SetShopFukidashi(string text) => throw null;

    public void ProShopFukidashi() => throw null;

    /// <param name="talkType">1: the grocer's face beside it; -1: nobody's.</param>
    public void DrawShopFukidasi(Graphics g, int x, int y, int w, int talkType) => throw null;

    /// <summary>All about one of the goods.</summary>
    public void DrawShopBox(Graphics g, int x, int y, int w, int h, BaseDataExt d) => throw null;

    /// <summary>The player's medals.</summary>
    public static void DrawMedalbox(Graphics g, int x, int y) => throw null;
}
