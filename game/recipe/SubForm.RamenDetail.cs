/*
 * Shows one bowl of ramenList_, the one at focus_, and lets the player act on it. The Create
 * methods fill the form and set mode_, which decides in DecideRamen what the select key does and
 * in DrawRamenButtons which buttons appear, so those two have to be changed together. Each update
 * goes through ProRamnDetail2: it first reads the child form kept in dialog_, then sets the soft
 * labels, then turns pages and reads keys. DrawRamnDetail2 draws from the same state, with select_
 * as the page (0 figures, 1 noodles and soup) and selectX_ as the marked button.
 */
namespace form;

/// <summary>A bowl: what it looks like and what it is worth on the first page, its noodles and soup on the second.</summary>
public partial class SubForm
{
    /// <summary>What the page was opened for.</summary>
    private const int RAMEN_DETAIL_MODE_DETAIL = 0, RAMEN_DETAIL_MODE_COMPLETE = 1, RAMEN_DETAIL_MODE_SELECT = 2,
        RAMEN_DETAIL_MODE_RALLY = 3, RAMEN_DETAIL_MODE_FRIEND = 5, RAMEN_DETAIL_MODE_TAKE_BUY = 6;

    /// <summary>
    /// Values of selectX_. They have to stay 0 and 1, as ProRamnDetail2 swaps the buttons with 1 -
    /// selectX_.
    /// </summary>
    private const int LEFT_BUTTON = 0, TOPPING_BUTTON = 1;

    /// <summary>In half-width letters.</summary>
    private const int RAMEN_NAME_LENGTH = 32;

    /// <summary>
    /// The select mode alone begins on the left button, so that pressing select at once takes the
    /// bowl; the other modes begin on the topping button.
    /// </summary>
    internal static readonly Screen ramenDetailScreen_ = new Screen<SubForm>(TYPE_RA_MEN_DETAIL_2)
    {
        Init = form => form.selectX_ = form.mode_ == RAMEN_DETAIL_MODE_SELECT ? LEFT_BUTTON : TOPPING_BUTTON,
        Update = form => form.ProRamnDetail2(), Draw = (form, g) => form.DrawRamnDetail2(g),
    };

    /// <summary>The bowls of a list, and what they are served in; null for the bowls of their own shops.</summary>
    public List<RamenEntry> ramenList_;
    public Bowl[] bowl_;

    /// <summary>It is on a menu: rivals lower what it is worth.</summary>
    public bool isEditMenu_;

    /// <summary>The new bowl was presented.</summary>
    private bool presented_;

    /// <summary>What a bowl is like: paged through a list, for instance of a shop's menu.</summary>
    /// <param name="isEditMenu">They are, and rivals lower what they are worth.</param>
    public static SubForm CreateRamenDetail(List<RamenEntry> list, int index, Bowl[] bowl, bool isEditMenu)
    {
        var form = CreateRamenDetail(list, index, bowl, RAMEN_DETAIL_MODE_DETAIL);
        form.isEditMenu_ = isEditMenu;
        return form;
    }

    /// <summary>Bowls for a rally, with how many of its judges like them.</summary>
    public static SubForm CreateRallyRamenSelect(List<RamenEntry> list, int index, RallyData rally)
    {
        var form = CreateRamenDetail(list, index, null, RAMEN_DETAIL_MODE_RALLY);
        form.rallyData_ = rally;
        return form;
    }

    /// <summary>A new bowl.</summary>
    public static SubForm CreateRamenComplete(RamenRecipe recipe, Bowl[] bowl) =>
        CreateRamenDetail([new(recipe)], 0, bowl, RAMEN_DETAIL_MODE_COMPLETE);

    /// <summary>The bowls of a friend's shop.</summary>
    public static SubForm CreateFriendRamenDetail(StoreInfo info, int index) =>
        CreateRamenDetail([.. info.menu_.Select(recipe => new RamenEntry(recipe))], index, info.GetBowl(), RAMEN_DETAIL_MODE_FRIEND);

    /// <summary>Old bowls that can be bought back for medals.</summary>
    public static SubForm CreateTakeBuyRamenDetail(List<RamenEntry> list, int index) =>
        CreateRamenDetail(list, index, null, RAMEN_DETAIL_MODE_TAKE_BUY);

    /// <summary>
    /// Keeps the caller's list itself, not a copy: BuyOldRamen removes a bowl from it, and the
    /// index handed back by Pop(focus_) is valid in the caller's list too.
    /// </summary>
    private static SubForm CreateRamenDetail(List<RamenEntry> list, int index, Bowl[] bowl, int mode) => new(TYPE_RA_MEN_DETAIL_2)
    {
        ramenList_ = list, focus_ = index, bowl_ = bowl, mode_ = mode,
    };

    /// <summary>
    /// Looked up anew at each use, so it means another bowl once focus_ or the list changes. Code
    /// that changes either keeps the recipe in a local first.
    /// </summary>
    private RamenRecipe ShownRamen => ramenList_[focus_].Recipe;

    private bool ProRamnDetail2()
    {
        formMan_.DrawAllForms();
        // Runs the event for a new bowl once: presented_ is set before the call, and the return
        // leaves the keys of this update unread. The event gets the name that the bowl has before
        // the player can change it here.
        if (mode_ == RAMEN_DETAIL_MODE_COMPLETE && !presented_)
        {
            presented_ = true;
            apdat_.eventList_[FixEvent.EV_RAMEN_COMP].ExeEvent(ShownRamen.name_);
            return true;
        }
        // Taken and cleared at once, so that an answer is acted on in a single update. The skills
        // form comes back this way too, hence the tests of the type below.
        var dialog = dialog_;
        dialog_ = null;
        if (dialog is { type_: TYPE_DIALOG, result_: 0 })
        {
            BuyOldRamen();
            return true;
        }
        // The skills form may have been paged on; its last focus_ becomes the page here. The
        // numbers agree because ShowSkills hands over the recipes in the order of ramenList_.
        focus_ = dialog is { type_: TYPE_RAMEN_MOVE_SKILL } ? dialog.focus_ : focus_;
        SetSoftLabel(
            mode_ is RAMEN_DETAIL_MODE_FRIEND or RAMEN_DETAIL_MODE_COMPLETE || select_ != 0 ? AppData.SOFT_NONE : AppData.SOFT_SKILL,
            mode_ == RAMEN_DETAIL_MODE_COMPLETE ? AppData.SOFT_COMP : AppData.SOFT_MODORU);
        // With several bowls TurnPage does the work and this method leaves selectX_ alone. With a
        // single bowl left and right both swap the buttons: 1 - 0 = 1 and 1 - 1 = 0.
        if (ramenList_.Count > 1)
        {
            TurnPage(ramenList_.Count);
        }
        else if (IsPushKeyRepeat(Canvas.KEY_LEFT) || IsPushKeyRepeat(Canvas.KEY_RIGHT))
        {
            selectX_ = 1 - selectX_;
        }
        select_ = ScrollControl(2, 1, select_);
        if (IsPushSelect)
        {
            DecideRamen();
        }
        else if (IsPushBack || IsPushSoftLabel(AppData.SOFT_COMP))
        {
            Pop();
        }
        else if (IsPushSoftLabel(AppData.SOFT_SKILL))
        {
            ShowSkills();
        }
        return true;
    }

    /// <summary>
    /// Cases are tried from top to bottom. The default opens the toppings: it is reached with the
    /// right button in the modes that have a left one.
    /// </summary>
    private void DecideRamen()
    {
        switch (mode_)
        {
            case RAMEN_DETAIL_MODE_FRIEND:
                ShowSkills();
                break;
            // Has to stand before the plain case of this mode, which asks for the purchase. With 4
            // medals and a cost of 5 the message appears; with 5 and 5 the question does.
            case RAMEN_DETAIL_MODE_TAKE_BUY when apdat_.player_.GetMedalNum() < ShownRamen.GetMedalCost():
                Push(LT("<0>がたりません", PlayerBase.MEDAL_NAME));
                break;
            case RAMEN_DETAIL_MODE_TAKE_BUY:
                Push(LT("<0>を<br>購入しますか", ShownRamen.name_), BUTTONSTR_HAI_IIE);
                break;
            case RAMEN_DETAIL_MODE_DETAIL or RAMEN_DETAIL_MODE_COMPLETE when selectX_ == LEFT_BUTTON:
                Rename();
                break;
            case RAMEN_DETAIL_MODE_RALLY when selectX_ == LEFT_BUTTON:
                Push(CreateUseItemRamen(ShownRamen));
                break;
            case RAMEN_DETAIL_MODE_SELECT when selectX_ == LEFT_BUTTON:
                Pop(focus_);
                break;
            default:
                EditTopping();
                break;
        }
    }

    /// <summary>
    /// Takes the main shop's bowl and not bowl_, which is null in the rally mode.
    /// </summary>
    private void EditTopping() => Push(CreateForm.CreateEditTopping(ShownRamen, apdat_.player_.GetMainShopInfo().GetBowl()));

    /// <summary>
    /// The recipe is held in a local, so that the callback names the right bowl even if focus_ has
    /// moved by then. A null name keeps the old one.
    /// </summary>
    private void Rename()
    {
        var recipe = ShownRamen;
        new MainPanel("ラーメンの名前", recipe.name_, RAMEN_NAME_LENGTH).Show(name => recipe.name_ = name ?? recipe.name_);
    }

    /// <summary>The skills of all bowls in the list, beginning with this one.</summary>
    private void ShowSkills()
    {
        dialog_ = CreateRamenMoveSkill([.. ramenList_.Select(entry => entry.Recipe)], focus_);
        Push(dialog_);
    }

    /// <summary>
    /// DecideRamen compares medals and cost before it asks, and this method takes the cost without
    /// comparing again. The bowl moves from takeMenu_ to the stock in ramenRecipe_, and its entry
    /// has to leave ramenList_ as well, which is a separate list.
    /// </summary>
    private void BuyOldRamen()
    {
        // Fetched before RemoveAt: afterwards focus_ would point to the next bowl, or past the end
        // if this was the last.
        var recipe = ShownRamen;
        apdat_.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, -recipe.GetMedalCost());
        apdat_.player_.ramenRecipe_.Add(recipe);
        apdat_.player_.takeMenu_.RemoveElement(recipe);
        ramenList_.RemoveAt(focus_);
        // Saved after the medals and the lists have changed, so that the payment and the bowl are
        // stored together.
        apdat_.AutoSave();
        Pop();
    }

    private void DrawRamnDetail2(Graphics g)
    {
        // focus_ can lie past the end after a purchase: of 3 bowls the one at 2 is removed, 2
        // remain and index 2 is gone.
        if (!Lib.CheckLength(ramenList_, focus_))
        {
            return;
        }
        DrawWindow(g, 233, 210, 0, WINDOW_OFFSET_Y, "ラーメンの詳細", focus_, ramenList_.Count);
        DrawRamenHead(g, ramenList_[focus_], 8, 20);
        apdat_.DrawBox(g, 5, 39, 218, 144);
        DrawScroll(g, 225, 41, 140, 2, 1);
        if (select_ == 0)
        {
            DrawRamenFigures(g, ShownRamen, bowl_, 5, 39);
        }
        else
        {
            DrawHalves(g, ShownRamen);
        }
        DrawRamenButtons(g);
    }

    /// <summary>Where the bowl is sold, its name and how hard it is to cook.</summary>
    private void DrawRamenHead(Graphics g, RamenEntry entry, int x, int y)
    {
        if (entry.InStock)
        {
            apdat_.resWindow_.DrawSeb(g, x + 1, y + 2, RESWINDOW_SEB_MENU_TYPE_ICON, 0);
        }
        else
        {
            apdat_.player_.DrawStoreIcon(g, entry.Map, entry.Shop, x, y);
        }
        g.SetColor(AppData.COLOR_FONT_BLACK);
        DrawScrollString(g, entry.Recipe.name_, x + 22, y + 4, 112, true);
        DrawRamenDifficultBox(g, x + 136, y, entry.Recipe);
    }

    /// <summary>The bowl and its figures on paper that begins at a point.</summary>
    private void DrawRamenFigures(Graphics g, RamenRecipe recipe, Bowl[] bowl, int x, int y)
    {
        g.FillRect(x + 5, y + 5, 96, 73, Palette.Cedar[1]);
        g.FillRect(x + 6, y + 6, 94, 71, Palette.Hinoki[3]);
        g.FillRect(x + 6, y + 52, 94, 25, Palette.Hinoki[2]);
        // Cuts off what of the bowl reaches beyond the picture; without the PopClip below, the
        // boxes drawn later would be cut as well.
        g.ClipRect(x + 6, y + 6, 94, 71, true);
        recipe.Draw(g, x + 53, y + 76, bowl);
        g.PopClip();
        NoodlesRecipe.DrawBoilTimeBox(g, recipe.noodles_.GetBoilTime(), x + 10, y + 61);
        DrawRamenParamBox(g, x + 105, y + 5, recipe, isEditMenu_);
        // Three things share this row. While IsWarning holds, the rivals' notice comes first, then
        // the judges' counts; otherwise the features are shown. One affected figure is enough for
        // the notice, which is left out when an item is in use and in the rally, friend and
        // buy-back modes.
        if (IsWarning && Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).Any(recipe.IsRivalEffectParam)
            && item_ == null && mode_ is not (RAMEN_DETAIL_MODE_RALLY or RAMEN_DETAIL_MODE_FRIEND or RAMEN_DETAIL_MODE_TAKE_BUY))
        {
            TextLayout.Draw(
                g, "ﾗｲﾊﾞﾙ店の影響を受けています", x + 6, y + 81, 206, 15, Palette.Shu[2], 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
        else if (rallyData_ != null && IsWarning)
        {
            int soup = rallyData_.GetLikeSoupNum(recipe), noodles = rallyData_.GetLikeNoodlesNum(recipe);
            DrawMiddle(g, LT("審査員の好み ｽｰﾌﾟ<0>人 麺<1>人", $"{soup}\t{noodles}"), x + 6, y + 81, 206, 15, AppData.COLOR_FONT_BLUE);
        }
        else
        {
            DrawFeatureRow(g, x + 20, y + 81, recipe);
        }
        DrawParamPanel(g, recipe, x + 2, y + 99);
    }

    /// <summary>What the noodles and the soup are like.</summary>
    private void DrawHalves(Graphics g, RamenRecipe recipe)
    {
        var window = apdat_.resWindow_;
        DrawHalfTitle(g, 43, "麺");
        NoodlesRecipe noodles = recipe.noodles_;
        string[] values = [noodles.flavor_.ToString(), noodles.texture_.ToString(), noodles.GetParamThickStr(), noodles.GetParamShapeStr().Trim()];
        for (int i = 0; i < values.Length; i++)
        {
            // Boxes start at 11, 62, 113 and 164 with a gap of 1 between them; the last is 54 wide
            // and ends at 218.
            int x = 11 + 51 * i, w = i == 3 ? 54 : 50;
            DrawStateBack(g, x, 61, w, 31, SOUP_STATE_BACK_COLOR_BLUE);
            window.DrawSeb(g, x + 1, 61, RESWINDOW_SEB_NOODLES_STATE_ICON, i);
            apdat_.DrawWord(g, x + 15, 62, RESWINDOW_SEB_NOODLWS_STATE_FONT_2, i);
            TextLayout.Draw(
                g, values[i], x + 2, 76, w - 4, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        }
        DrawHalfTitle(g, 95, "スープ");
        for (int i = 0; i < SoupRecipe.PARAM_END; i++)
        {
            // Four to a row: taste 5 lands at x 11 + 51 * 1 = 62 and y 113 + 33 * 1 = 146.
            DrawSoupTaste(g, recipe.soup_, i, 11 + 51 * (i % 4), 113 + 33 * (i / 4));
        }
    }

    /// <summary>A taste of a soup. Now and then it shows what rivals take from it.</summary>
    private void DrawSoupTaste(Graphics g, SoupRecipe soup, int param, int x, int y)
    {
        // A loss shows only while IsWarning holds, in place of icon and name; the grade and the
        // number below are drawn in both cases.
        int loss = soup.GetRivalEffectParam(param);
        bool warn = loss > 0 && IsWarning;
        DrawSoupStateBack(g, x, y, warn ? SOUP_STATE_BACK_COLOR_RED : SOUP_STATE_BACK_COLOR_BLUE);
        if (warn)
        {
            DrawRivalEffect(g, x + 4, y + 2, loss);
        }
        else
        {
            apdat_.resWindow_.DrawSeb(g, x + 2, y + 2, RESWINDOW_SEB_SOUP_STATE_ICON, param);
            apdat_.DrawWord(g, x + 15, y + 2, RESWINDOW_SEB_SOUP_STATE_FONT, param);
        }
        apdat_.resCom_.DrawSeb(g, x + 2, y + 15, RESCOM_SEB_GRADE, soup.GetParamRank(param));
        apdat_.DrawNumImage(g, RESCOM_SEB_NUM_YELLOW_2, soup.GetParam(param), x + 49, y + 18, 0, Graphics.ANCHOR_RIGHT);
    }

    private static void DrawHalfTitle(Graphics g, int y, string half)
    {
        g.FillRect(11, y, 206, 16, Palette.Amber[2]);
        g.FillRect(12, y + 1, 204, 14, Palette.Amber[4]);
        TextLayout.Draw(
            g, LT("<0>の情報", half), 13, y + 1, 202, 14, AppData.COLOR_FONT_BLACK, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
    }

    /// <summary>
    /// The modes with a left button draw it and then jump to default for the topping button, as C#
    /// cases don't fall through. The captions have to match what DecideRamen does with the same
    /// mode_ and selectX_.
    /// </summary>
    private void DrawRamenButtons(Graphics g)
    {
        switch (mode_)
        {
            case RAMEN_DETAIL_MODE_FRIEND:
                DrawSelectBox(g, "スキル", 116, 186, 100, Graphics.ANCHOR_CENTER, true, true, Click());
                break;
            case RAMEN_DETAIL_MODE_TAKE_BUY:
                DrawSelectBox(g, "", 116, 186, 100, Graphics.ANCHOR_CENTER, true, true, Click());
                Get.Draw(g, 116, 188, Graphics.ANCHOR_CENTER, [Get.TYPE_MEDAL, ShownRamen.GetMedalCost(), 0], false, false, false);
                break;
            case RAMEN_DETAIL_MODE_DETAIL or RAMEN_DETAIL_MODE_COMPLETE:
                DrawRamenButton(g, 14, LEFT_BUTTON, "名前を変更");
                goto default;
            case RAMEN_DETAIL_MODE_SELECT:
                DrawRamenButton(g, 14, LEFT_BUTTON, "決定");
                goto default;
            case RAMEN_DETAIL_MODE_RALLY:
                DrawRamenButton(g, 14, LEFT_BUTTON, "ｱｲﾃﾑで強化");
                goto default;
            default:
                DrawRamenButton(g, 119, TOPPING_BUTTON, "ﾄｯﾋﾟﾝｸﾞする");
                DrawNew(g, 198, 183, IsCookMenuNew(TYPE_RAMEN_LIST_2));
                break;
        }
    }

    private void DrawRamenButton(Graphics g, int x, int button, string caption) =>
        DrawSelectBox(g, caption, x, 186, 98, 19, 0, true, selectX_ == button, Drug(Tv(GameView.VALUE_SELECT_X, button), 1));
}
