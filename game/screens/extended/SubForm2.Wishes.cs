namespace form;

/// <summary>The bowls that guests dream of, and the thanks for one that was made.</summary>
public partial class SubForm2
{
    private const int WISH_STEP = 40, WISHES_IN_VIEW = 4;

    internal static readonly Screen wishesScreen_ = new Screen<SubForm2>(TYPE_WISH)
    {
        Init = form => form.ListWishes(_ => true), Update = form => form.ProWish(), Draw = (form, g) => form.DrawWish(g),
    };

    internal static readonly Screen checkWishScreen_ = new Screen<SubForm2>(TYPE_CHECK_WISH)
    {
        Init = form => form.ListWishes(wish => wish.Check(form.ramenRecipe_)), Update = form => form.ProCheckWish(),
    };

    private List<(Wish Wish, string Text)> wishes_;

    /// <summary>Thanks for every wish that a new bowl fulfils.</summary>
    public static SubForm2 CreateCheckWish(RamenRecipe recipe) => new(TYPE_CHECK_WISH) { ramenRecipe_ = recipe };

    private void ListWishes(Predicate<Wish> fits) =>
        wishes_ = [.. apdat_.wishList_.Where(wish => wish.IsListUp() && fits(wish)).Select(wish => (wish, wish.GetExplain()))];

    private bool ProWish()
    {
        formMan_.DrawAllForms();
        var greeting = apdat_.eventList_[FixEvent.EV_WISH_FIRST_PUSH];
        if (wishes_.Count == 0)
        {
            Pop();
            return Push("お願いはありません");
        }
        if (!greeting.CheckEvent())
        {
            greeting.ExeEvent();
            return true;
        }
        SlipScrollControl(wishes_.Count, WISHES_IN_VIEW, WISH_STEP);
        return !IsPushBack || Pop();
    }

    /// <summary>One after the other: what was wished, what the guest says, and the medals.</summary>
    private bool ProCheckWish()
    {
        if (processStep_ >= wishes_.Count)
        {
            return Pop();
        }
        var wish = wishes_[processStep_++].Wish;
        wish.clear_ = 0;
        Push(CreateWishComplete(wish));
        Push(MakeTalkForm(wish));
        return Push(CreateGetEvent(Get.Medal(wish.medalGetNum_, PlayerBase.MEDAL_ADD_GAME), true));
    }

    private void DrawWish(Graphics g)
    {
        DrawWindow(g, 226, 216, 0, WINDOW_OFFSET_Y, "お願い一覧");
        g.DrawString2(LT("全 <0>件", wishes_.Count), 215, 22, Graphics.ANCHOR_RIGHT, AppData.COLOR_FONT_BLACK);
        apdat_.DrawBox(g, 8, 38, 210, 169);
        foreach (var (row, top) in DrawRows(g, 8, 43, 205, WISHES_IN_VIEW * WISH_STEP, WISH_STEP, wishes_.Count, WISHES_IN_VIEW))
        {
            DrawWishBox(g, 13, top, wishes_[row].Wish, wishes_[row].Text, row == select_);
            AddTouchSlipEnter(g, 13, top, 195, WISH_STEP, Tv(GameView.VALUE_SELECT, row));
        }
    }

    private void DrawWishBox(Graphics g, int x, int y, Wish wish, string text, bool focus)
    {
        Lib.FillCut(g, x, y, 195, 38, 1, Palette.Hinoki[1]);
        g.FillRect(x + 1, y + 1, 193, 36, focus ? AppData.COLOR_COMMAND_BG : Palette.Cream[4]);
        g.FillRect(x + 4, y + 3, 27, 32, Palette.Indigo[3]);
        g.FillRect(x + 5, y + 4, 25, 30, Palette.Indigo[4]);
        apdat_.customerList_[wish.customer_].Draw(g, x + 17, y + 34, RESBODY_SEB_WAIT_DOWN, 0, null);
        DrawMiddle(g, text, x + 34, y + 2, 152, 34, AppData.COLOR_FONT_BLACK, 4);
        DrawFinger(g, x + 187, y + 19, focus);
    }
}
