/*
 * Edits the menu of a shop, or only shows it if it is a friend's. tab_ and select_ point to a
 * bowl, a side dish or the free place behind the last entry, and SelectedBowl and SelectedSide are
 * null when they don't apply. Each update first takes over what another screen left in dialog_,
 * then moves the selection, then acts on the keys. While processStep_ is MENU_TARGET, the panel
 * about the bowl gets the input instead. Recipes and side dishes move between the shop and the
 * player's stock, so adding and taking off must mirror each other.
 */
namespace form;

/// <summary>What a shop sells: its bowls on one tab, dishes, drinks and toppings on the other.</summary>
public partial class SubForm
{
    private const int MENU_FRIEND = 1, MENU_BOWLS = 0, MENU_SIDES = 1;

    /// <summary>The step in which the panel about the selected bowl is open.</summary>
    private const int MENU_TARGET = 2;

    private const int SIDE_ROW = 76, SIDES_IN_VIEW = 4, SIDE_COLUMNS = 2;

    internal static readonly Screen menuEditScreen_ = new Screen<SubForm>(TYPE_MENU_EDIT)
    {
        Init = form => form.value3_ = form.HasRivalEffect ? 1 : 2, Update = form => form.ProMenuEdit(), Draw = (form, g) => form.DrawMenuEdit(g),
    };

    /// <param name="shorCut">Opened from the main screen: whoever leaves without staff is sent to hire some.</param>
    public static SubForm CreateMenuEdit(StoreInfo info, bool shorCut) => new(TYPE_MENU_EDIT) { storeInfo_ = info, shortCut_ = shorCut };

    /// <summary>A friend's menu can only be looked at.</summary>
    public static SubForm CreateShowFriendMenu(StoreInfo info) => new(TYPE_MENU_EDIT) { storeInfo_ = info, mode_ = MENU_FRIEND };

    /// <summary>The bowls on a shop's menu, one after the other.</summary>
    private static SubForm CreateMenuDetail(StoreInfo info, int index)
    {
        // The shop's place is looked up once and shared by all entries, as they are sold in the
        // same shop.
        int[] place = apdat_.player_.GetStoreIndex(info);
        return CreateRamenDetail([.. info.menu_.Select(recipe => new RamenEntry(recipe, place[0], place[1]))], index, info.GetBowl(), true);
    }

    /// <summary>
    /// Decides which page of the panel the screen opens with: 1 if some bowl has a rival effect
    /// above 0, otherwise 2, the opinions.
    /// </summary>
    private bool HasRivalEffect =>
        storeInfo_.menu_.Any(recipe => Enumerable.Range(0, RamenRecipe.PARAM_LIST.Length).Any(param => recipe.GetRivalEffectParam(param) > 0));

    private int MenuLimit => tab_ == MENU_BOWLS ? storeInfo_.GetBaseModelData().menuNum_ : storeInfo_.GetBaseModelData().sideMenuNum_;

    private int MenuCount => tab_ == MENU_BOWLS ? storeInfo_.menu_.Size() : storeInfo_.sideMenu_.Size();

    /// <summary>The entries, with a place to add one while there is room.</summary>
    private int MenuSlots => MenuCount + (mode_ != MENU_FRIEND && MenuCount < MenuLimit ? 1 : 0);

    private RamenRecipe SelectedBowl => tab_ == MENU_BOWLS && select_ < MenuCount ? storeInfo_.menu_.ElementAt(select_) : null;

    private CookMaterial SelectedSide => tab_ == MENU_SIDES && select_ < MenuCount ? storeInfo_.sideMenu_.ElementAt(select_) : null;

    private bool ProMenuEdit()
    {
        formMan_.DrawAllForms();
        if (processStep_ == MENU_TARGET)
        {
            bool takesOff = IsPushSoftLabel(AppData.SOFT_HAZUSU);
            // The panel closes before the bowl is taken off, and ProCreateTarget isn't run in that
            // case, so it never works on a bowl that has left the menu.
            processStep_ = !takesOff && ProCreateTarget() ? MENU_TARGET : 0;
            if (takesOff)
            {
                TakeOff();
            }
            return true;
        }
        // Comes before the check for difficult bowls, so that a bowl just added is already
        // counted.
        TakeChosenDish();
        var hint = apdat_.eventList_[FixEvent.EV_FIRST_DIFFICLUT_MENU];
        if (!hint.CheckEvent() && HasDifficultMenu(storeInfo_))
        {
            hint.ExeEvent();
            return true;
        }
        MoveOnMenu();
        // Set after the move, since the label depends on the new selection. It also keeps a
        // friend's menu unchanged, because TakeOff itself doesn't look at mode_.
        SetSoftLabel(mode_ != MENU_FRIEND && select_ < MenuCount ? AppData.SOFT_HAZUSU : AppData.SOFT_NONE, AppData.SOFT_MODORU);
        if (IsPushSelect && select_ < MenuSlots)
        {
            ChooseDish();
        }
        else if (IsPushSoftLabel(AppData.SOFT_HAZUSU))
        {
            TakeOff();
        }
        else if (IsPushBack)
        {
            LeaveMenu();
        }
        else if (shortCut_ && canvas_.CheckKeyPulse(Canvas.KEY_3))
        {
            Push(CreateClerkList(storeInfo_, true));
            Pop();
        }
        return true;
    }

    /// <summary>Puts on the menu what was chosen or made on another screen.</summary>
    private void TakeChosenDish()
    {
        // The field is cleared before its result is used, so one choice is added only once. If the
        // other screen was left without a choice, both values are null and nothing is added.
        var dialog = dialog_;
        dialog_ = null;
        if (dialog?.couseRamen_ is { } bowl)
        {
            storeInfo_.AddMenu(bowl);
        }
        else if (dialog?.object_ is CookMaterial side)
        {
            // One piece leaves the stock for each entry on the menu; TakeOff gives it back with
            // Add(1).
            side.Add(-1);
            storeInfo_.AddSideMenu(side);
        }
    }

    /// <summary>Left and right lead from the edge of the list to the other tab.</summary>
    private void MoveOnMenu()
    {
        bool left = IsPushKeyRepeat(Canvas.KEY_LEFT), right = IsPushKeyRepeat(Canvas.KEY_RIGHT);
        // Bowls stand in one column, so either key changes the tab. Side dishes have two: left
        // leaves from even places, right from odd ones, so right at place 3 changes the tab while
        // right at 2 only moves on.
        if (tab_ == MENU_BOWLS ? left || right : left && select_ % SIDE_COLUMNS == 0 || right && select_ % SIDE_COLUMNS == 1)
        {
            tab_ = 1 - tab_;
        }
        // value1_ holds the tab last handled, so a change by touch is noticed as well as one by
        // key. Selection and scroll start again at 0, as the old place may not exist on the other
        // tab.
        if (tab_ != value1_)
        {
            (value1_, select_, scrollValue_) = (tab_, 0, 0);
            ResetSlipCameraValue();
            if (tab_ == MENU_SIDES)
            {
                apdat_.eventList_[FixEvent.EV_FIRST_OPEN_SIDE_MENU].ExeEvent();
            }
        }
        else if (tab_ == MENU_BOWLS)
        {
            SlipScrollControl(MenuSlots, RAMEN_ROWS, RAMEN_ROW);
        }
        else
        {
            SlipScrollControl(MenuSlots, SIDES_IN_VIEW, SIDE_ROW, SIDE_COLUMNS);
        }
    }

    private void ChooseDish()
    {
        // A friend's bowl opens its details. In the player's own menu a bowl opens the panel, a
        // free place opens a list to choose from, and a side dish that is already there does
        // nothing.
        if (mode_ == MENU_FRIEND)
        {
            if (SelectedBowl != null)
            {
                Push(CreateFriendRamenDetail(storeInfo_, select_));
            }
        }
        else if (SelectedBowl != null)
        {
            InitTarget(true, false);
            processStep_ = MENU_TARGET;
        }
        else if (SelectedSide == null)
        {
            dialog_ = tab_ == MENU_BOWLS ? CreateRamenListSelect2(storeInfo_) : new SubForm(TYPE_SIDE_MENU_LIST);
            Push(dialog_);
        }
    }

    /// <summary>Bowls go back to the front of the stock, other things into theirs.</summary>
    private void TakeOff()
    {
        if (SelectedBowl is { } bowl)
        {
            // SelectedBowl is set only on the bowl tab, so MenuCount counts bowls here. The main
            // shop must keep at least one; other shops may be emptied.
            if (storeInfo_.IsMainShop() && MenuCount <= 1)
            {
                Push("本店の最後の一つは<br>はずせません");
                return;
            }
            storeInfo_.menu_.RemoveElement(bowl);
            // Without this the recipe would still name the shop as the place where it is sold, and
            // WhereSold goes by parent_.
            bowl.parent_ = null;
            apdat_.player_.ramenRecipe_.InsertElementAt(bowl, 0);
        }
        else if (SelectedSide is { } side)
        {
            // Removal goes by position, so exactly the selected entry leaves the menu.
            storeInfo_.sideMenu_.RemoveElementAt(select_);
            side.Add(1);
        }
    }

    private void LeaveMenu()
    {
        // Staff is checked only if the menu was opened by the shortcut; from elsewhere the screen
        // simply closes.
        if (shortCut_ && storeInfo_.GetMissingStaff() is { } missing)
        {
            Push(missing);
            Push(CreateClerkList(storeInfo_, true));
        }
        Pop();
    }
}
