namespace form;

/// <summary>What a bowl on a menu would meet with: guests who like it or not, and cooks who can't make it.</summary>
public partial class SubForm
{
    private const int SHOP_PANEL = 215, GUEST_SLOT = 20, FEELING_LIKED = 1, FEELING_UNKNOWN = 2;

    /// <summary>What the people of a prefecture think of a bowl, in a panel below a box of this size.</summary>
    public static void DrawRamenLike(Graphics g, Prefecture region, RamenRecipe recipe, int w, int h)
    {
        int left = DrawOpinionPanel(g, region, w, h);
        for (int i = 0; i < region.GetCustomerLength(); i++)
        {
            DrawOpinion(g, region.GetCustomer(i), recipe, left + GUEST_SLOT * i, h + 22);
        }
    }

    /// <summary>The panel without its guests. Answers where the first of them stands.</summary>
    private static int DrawOpinionPanel(Graphics g, Prefecture region, int w, int h)
    {
        int x = (w - SHOP_PANEL) / 2, y = h + 4;
        DrawShopBox(g, x, y, SHOP_PANEL, 43);
        bool here = region == apdat_.player_.GetPrefecture();
        TextLayout.Draw(
            g, LT("<co=1919ff><0></co>のみなさんの評価", region.name_), x + 28, y + 3, SHOP_PANEL - 56, 14, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        if (here)
        {
            apdat_.resGame_.DrawSeb(g, x + 5, y + 2, RESGAME_SEB_STORE_ICON);
        }
        return (w - GUEST_SLOT * region.GetCustomerLength()) / 2;
    }

    private static void DrawOpinion(Graphics g, Customer guest, RamenRecipe recipe, int x, int y)
    {
        int face = guest == null ? 0 : ((int[])guest.GetLikeRamenComment(recipe.noodles_, recipe.soup_, recipe, false)[1])[0];
        int feeling = guest?.IsLikeFound() == false ? FEELING_UNKNOWN : face == Customer.HEAD_WOW ? FEELING_LIKED : face == Customer.HEAD_SLEEP ? 0 : -1;
        DrawFace(g, guest, face == Customer.HEAD_WOW ? Customer.HEAD_SMILE : face, feeling, x, y);
    }

    /// <param name="guest">Null for somebody not met yet.</param>
    /// <param name="feeling">A sign beside the face; -1 for none.</param>
    private static void DrawFace(Graphics g, Customer guest, int face, int feeling, int x, int y)
    {
        g.FillRect(x + 1, y, GUEST_SLOT - 2, 21, guest == null ? Palette.Stone[2] : Palette.Cream[4]);
        if (guest == null)
        {
            g.PushClip(x + 1, y, GUEST_SLOT - 2, 21);
            apdat_.resWindow_.DrawSeb(g, x + 10, y + 31, RESWINDOW_SEB_UNDISCOVERD);
            g.PopClip();
            return;
        }
        guest.DrawHead(g, x + 10, y + 21, face);
        if (feeling >= 0)
        {
            apdat_.resCom_.DrawSeb(g, x + 15, y + 12, RESCOM_SEB_FEELING_ICON, feeling);
        }
        if (guest.IsRegular())
        {
            apdat_.resWindow_.DrawSeb(g, x, y + 11, RESWINDOW_SEB_REGULAR_STAR);
        }
    }

    /// <summary>Says that a cook can't make a bowl, and why.</summary>
    private void DrawTooHard(Graphics g, HumanClerk cook, RamenRecipe recipe, int x, int y)
    {
        DrawShopBox(g, x, y, SHOP_PANEL, 43);
        apdat_.resWindow_.DrawSeb(g, x + 6, y + 12, RESWINDOW_SEB_CAUTION);
        cook.clerk_.DrawHead(g, x + 40, y + 32, Clerk.HEAD_SLEEP);
        TextLayout.Draw(
            g, GetDifficultText(draw_ / 30 % 2 == 0, recipe.GetDifficult()), x + 56, y + 12, SHOP_PANEL - 62, 18, AppData.COLOR_FONT_BLACK, 0,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }
}
