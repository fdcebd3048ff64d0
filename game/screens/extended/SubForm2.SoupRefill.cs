/*
 * Confirms and carries out a soup refill with ItemData.soupCharge_. An item in stock is used for
 * free; without one, research points pay for it if stockFlag_ is 0, and otherwise the screen
 * closes with a message. Update and drawing make the same distinction, so the button always shows
 * what a press will cost.
 */
namespace form;

/// <summary>Fills the stoves of all shops with soup, for an item or for research points.</summary>
public partial class SubForm2
{
    internal static readonly Screen soupRefillScreen_ = new Screen<SubForm2>(TYPE_SOUP_CHARGE)
    {
        Update = form => form.ProSoupCharge(), Draw = (form, g) => form.DrawSoupCharge(g),
    };

    private bool ProSoupCharge()
    {
        formMan_.DrawAllForms();
        var item = ItemData.soupCharge_;
        // Neither an item nor the right to pay with points: the drawing has no button for this
        // case, so the form leaves before any key is read.
        if (item.GetNum() == 0 && item.stockFlag_ != 0)
        {
            Pop();
            Push(LT("<0>を<br>所持していません", item.GetName()));
        }
        else if (IsPushBack)
        {
            Pop();
        }
        else if (IsPushSelect)
        {
            RefillSoup(item);
        }
        return true;
    }

    private void RefillSoup(ItemData item)
    {
        var player = apdat_.player_;
        // An owned item goes first, and its price of 0 skips the points in everything below.
        int price = item.GetNum() > 0 ? 0 : item.GetShopBuyPrice();
        if (player.GetResearchPoint() < price)
        {
            Push(player.CreateLowCostResource(price));
            return;
        }
        // This call does the filling and also tells whether it had any effect. It must come after
        // the check of the points and before the payment: earlier, it would fill the stoves for
        // somebody who can't pay; later, a useless refill would be charged.
        if (!FillStoves())
        {
            Push("今使っても<br>効果がありません");
            return;
        }
        player.AddResearchPoint(-price);
        item.Add(-1);
        // Popped first, so that the event takes the place of this form.
        Pop();
        Push(CreateUseItemEvent(item, 1));
    }

    private void DrawSoupCharge(Graphics g)
    {
        var item = ItemData.soupCharge_;
        DrawWindow(g, 210, 126, 0, WINDOW_OFFSET_Y, "確認");
        apdat_.DrawBox(g, 13, 26, 184, 66);
        item.DrawIcon(g, 88, 40);
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, item.GetNum(), 112, 44);
        DrawMiddle(g, item.GetName(), 17, 64, 176, 16, AppData.COLOR_FONT_BLACK);
        // The same order as in RefillSoup: stock before points.
        if (item.GetNum() > 0)
        {
            DrawSelectBox(g, "使用する", 105, 99, Graphics.ANCHOR_CENTER, true, true, Click());
        }
        else if (item.stockFlag_ == 0)
        {
            DrawSelectBox(g, "", 105, 99, 140, Graphics.ANCHOR_CENTER, true, true, Click());
            apdat_.resCom_.DrawSeb(g, 46, 101, RESCOM_SEB_RESEARCH_POINT_ICON, 0, 1);
            DrawCost(g, item.GetShopBuyPrice(), apdat_.player_.GetResearchPoint(), 88, 104);
            DrawMiddle(g, "で使用する", 91, 100, 78, 15, AppData.COLOR_FONT_BLACK);
        }
        DrawExBox(g, 0, 130, 210, 36);
        DrawMiddle(g, "厨房のコンロの数を増やすと<br>スープ切れになりにくくなります", 4, 131, 202, 34, AppData.COLOR_FONT_BLACK, 4);
    }
}
