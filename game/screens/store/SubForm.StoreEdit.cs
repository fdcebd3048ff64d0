namespace form;

/// <summary>The screen of one of the player's shops. It leads to its staff, its menu, its building and its interior.</summary>
public partial class SubForm
{
    private const int SHOP_MAIN = 0, SHOP_BUILD = 1, SHOP_INTERIOR = 2;

    /// <summary>The four large buttons, which stand in two columns.</summary>
    private const int SHOP_STAFF = 0, SHOP_MENU = 1, SHOP_BUILDING = 2, SHOP_ROOM = 3, SHOP_BUTTONS = 4;

    /// <summary>What can be built at a branch. On the street there is no queue to lay out.</summary>
    private const int BUILD_KITCHEN = 0, BUILD_QUEUE_ADD = 1, BUILD_QUEUE_REMOVE = 2;

    private static readonly string[] shopBuilding_ = ["建築", "行列床設置", "行列床撤去"];

    internal static readonly Screen storeEditScreen_ = new Screen<SubForm>(TYPE_STORE_EDIT)
    {
        Init = form => form.InitStoreEdit(), Update = form => form.ProStoreEdit(), Draw = (form, g) => form.DrawStoreEdit(g),
    };

    /// <param name="clerk">One of its clerks, whose page opens at once; or null.</param>
    public static SubForm CreateStoreEdit(StoreInfo info, HumanClerk clerk = null) => new(TYPE_STORE_EDIT) { storeInfo_ = info, human_ = clerk };

    /// <summary>Opens a bowl of the shop at once.</summary>
    public static SubForm CreateStoreEdit(StoreInfo info, RamenRecipe recipe) =>
        new(TYPE_STORE_EDIT) { storeInfo_ = info, ramenRecipe_ = recipe, value1_ = SHOP_MENU };

    /// <summary>Only the building of the shop. Back leaves it.</summary>
    public static SubForm CreateStoreEditEquip(StoreInfo info) =>
        new(TYPE_STORE_EDIT) { storeInfo_ = info, processStep_ = SHOP_BUILD, value1_ = SHOP_BUILDING, value4_ = 1 };

    /// <summary>Only the interior of the shop. Back leaves it.</summary>
    public static SubForm CreateStoreEditInterior(StoreInfo info) =>
        new(TYPE_STORE_EDIT) { storeInfo_ = info, processStep_ = SHOP_INTERIOR, value1_ = SHOP_ROOM, value4_ = 1 };

    /// <summary>Comes back to the shop when its queue has been laid out.</summary>
    public static SubForm CreateStoreReturnEdit(StoreInfo info) =>
        new(TYPE_STORE_EDIT) { storeInfo_ = info, processStep_ = SHOP_BUILD, value1_ = SHOP_BUILDING, focus_ = BUILD_QUEUE_ADD };

    private static bool HasBowls => apdat_.bowlList_.Count(bowl => bowl.find_ != 1) > 1;

    private static bool HasStrengthShop => Has(Player.FLAG_OPEN_STRENGTH);

    private bool ProStoreEdit()
    {
        // Other screens lie over it, but while the queue is taken up the map has to be seen.
        forceDraw_ = true;
        if (human_ is HumanClerk clerk)
        {
            human_ = null;
            return Push(new SubForm2(TYPE_CLERK_DETAIL) { human_ = clerk });
        }
        if (ramenRecipe_ is { } recipe)
        {
            ramenRecipe_ = null;
            return Push(CreateMenuDetail(storeInfo_, storeInfo_.menu_.IndexOf(recipe)));
        }
        return processStep_ switch
        {
            SHOP_BUILD => ProShopBuilding(),
            SHOP_INTERIOR => ProShopInterior(),
            _ => ProShopMain(),
        };
    }

    private bool ProShopMain()
    {
        value1_ = MoveInGrid(value1_);
        if (HasBowls && canvas_.CheckKeyPulse(Canvas.KEY_7))
        {
            return Push(CreateSelectBowl(storeInfo_));
        }
        if (HasStrengthShop && canvas_.CheckKeyPulse(Canvas.KEY_5))
        {
            return Push(Screen.Of(TYPE_CUSTOM_SHOP).Open());
        }
        if (IsPushBack)
        {
            return Pop();
        }
        return !IsPushSelect || value1_ switch
        {
            SHOP_STAFF => Push(SubForm2.CreateSelectClerkMode(storeInfo_, false)),
            SHOP_MENU => Push(CreateMenuEdit(storeInfo_, false)),
            SHOP_BUILDING when storeInfo_.IsMainShop() => LeaveToBuild(),
            SHOP_BUILDING => EnterShopStep(SHOP_BUILD),
            _ => EnterShopStep(SHOP_INTERIOR),
        };
    }

    /// <summary>Moves a choice among four buttons in two columns.</summary>
    private int MoveInGrid(int value)
    {
        bool across = IsPushKeyRepeat(Canvas.KEY_LEFT) || IsPushKeyRepeat(Canvas.KEY_RIGHT);
        int step = across ? 2 : IsPushKeyRepeat(Canvas.KEY_UP) ? 3 : IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0;
        return (value + step) % SHOP_BUTTONS;
    }

    private bool EnterShopStep(int step)
    {
        (processStep_, focus_, select_) = (step, 0, 0);
        return true;
    }

    private bool ProShopBuilding()
    {
        int rows = shopBuilding_.Length;
        focus_ = (focus_ + (IsPushKeyRepeat(Canvas.KEY_DOWN) ? 1 : IsPushKeyRepeat(Canvas.KEY_UP) ? rows - 1 : 0)) % rows;
        if (IsPushBack)
        {
            return value4_ == 1 ? Pop() : EnterShopStep(SHOP_MAIN);
        }
        if (!IsPushSelect)
        {
            return true;
        }
        apdat_.RemoveAllPopup();
        return focus_ switch
        {
            BUILD_KITCHEN => LeaveToBuild(),
            BUILD_QUEUE_ADD => AddQueue(),
            _ => RemoveQueue(),
        };
    }

    private bool LeaveToBuild()
    {
        LookAtShop();
        Pop();
        return Push(Screen.Of(TYPE_BUILD_2)?.Open());
    }

    private bool AddQueue()
    {
        if (storeInfo_.waitFloors_.Size() >= apdat_.player_.state_[Player.STATE_LINE_FLOOR]
            || storeInfo_.map_.GetSetWaitFloorList(storeInfo_).IsEmpty())
        {
            return Push("これ以上行列床を設置できません");
        }
        LookAtShop();
        apdat_.frmGame_.AddWaitFloorMode(storeInfo_);
        return formMan_.ChangeCurrentForm(apdat_.frmGame_);
    }

    private bool RemoveQueue()
    {
        if (storeInfo_.waitFloors_.Size() < 2)
        {
            return Push("撤去できる行列床がありません");
        }
        forceDraw_ = false;
        return Push(CreateRemoveWaitFloor(storeInfo_));
    }

    /// <summary>Shows the shop on the main screen, whatever map that shows.</summary>
    private void LookAtShop()
    {
        int map = storeInfo_.IsMainShop() ? Player.MAP_MODE_MAIN : Player.MAP_MODE_MUSEUM;
        if (apdat_.player_.mapFocus_ != map)
        {
            apdat_.player_.mapFocus_ = map;
            apdat_.frmGame_.MapChangeUpdate(false);
        }
        var chip = storeInfo_.GetTicketChip() ?? storeInfo_.chips_[0][0];
        apdat_.frmGame_.SetCursor(chip.GetDrawX() + ShopMap.STEP_X, chip.GetDrawY() + ShopMap.STEP_Y);
    }

    private bool ProShopInterior()
    {
        select_ = MoveInGrid(select_);
        if (IsPushBack)
        {
            return value4_ == 1 ? Pop() : EnterShopStep(SHOP_MAIN);
        }
        return !IsPushSelect || Push(CreateChangeInterior(storeInfo_, select_));
    }
}
