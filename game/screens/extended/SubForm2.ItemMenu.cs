/*
 * Offers three places to look for items and replaces itself with the one chosen.
 */
namespace form;

/// <summary>Where the player looks for things: in his own bag, at the item shop, or at the grocer's.</summary>
public partial class SubForm2
{
    /// <summary>
    /// The order must match the switch in ProItemUseSelect, which goes by position.
    /// </summary>
    private static readonly string[] itemMenu_ = ["所持アイテム", "アイテム購入", "食材屋ﾏﾛｳﾋﾞｰ"];

    internal static readonly Screen itemMenuScreen_ = new Screen<SubForm2>(TYPE_ITEM_USE_SELECT)
    {
        Update = form => form.ProItemUseSelect(),
        Draw = (form, g) => form.DrawSubCommandBox(g, "アイテム", itemMenu_, form.select_, GameView.VALUE_SELECT),
    };

    private bool ProItemUseSelect()
    {
        formMan_.DrawAllForms();
        int step = (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (IsPushKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
        // Wraps at both ends: up from row 0 gives (0 - 1 + 3) % 3 = 2.
        select_ = (select_ + step + itemMenu_.Length) % itemMenu_.Length;
        if (IsPushSelect)
        {
            // The menu closes before the next screen opens, so that screen does not lie on top of
            // it.
            Pop();
            Push(select_ switch { 0 => new SubForm(TYPE_ITEM_LIST), 1 => CreateItemShop(), _ => new SubForm(TYPE_FOOD_SHOP) });
        }
        else if (IsPushBack)
        {
            Pop();
        }
        return true;
    }
}
