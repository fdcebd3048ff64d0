namespace game;

/// <summary>A guest on a shop map.</summary>
public sealed partial class HumanCustomer : HumanBase
{
    public const int STATE_NORMAL = 0;
    public const int STATE_VISIT = 1;
    public const int STATE_STORE = 2;
    public const int STATE_GO_HOME = 3;

    // Why a guest leaves what it does.
    public const int GO_HOME_STATE_FORCE_END = 0;
    public const int GO_HOME_STATE_LINE_OVER = 1;
    public const int GO_HOME_STATE_EAT_END = 2;
    public const int GO_HOME_STATE_VISIT_ERR = 3;
    public const int GO_HOME_STATE_VISIT_END = 4;

    public const int SCR_STORE_VISIT_QUEUE_WAIT = 100;
    public const int SCR_GO_HOME_CUSTOMER = 101;
    public const int SCR_EAT_ORDER = 102;
    public const int SCR_VISIT_BUILD = 104;
    public const int SCR_VISIT_BUILD_QUEUE = 105;
    public const int SCR_EAT_SIDE_MENU = 106;

    // What guests and clerks say: numbers of balloons, of which one is drawn.
    private static readonly int[] NOTHING_TO_BUY_BALLOONS = [2, 1], SERVED_BALLOONS = [41, 42, 43, 44, 45, 46, 47, 48, 49],
        CHILLED_BALLOONS = [41, 42, 43, 44, 45, 46, 48, 49], SLOW_BALLOONS = [91, 92, 93], LEFT_OVER_BALLOONS = [94, 95],
        GOODBYE_BALLOONS = [88, 89, 90], FULL_BALLOONS = [4, 50, 52], WELCOME_BALLOONS = [81, 82, 83], NEXT_SHOP_BALLOONS = [99, 100, 101],
        SMELL_BALLOONS = [59, 60, 61, 62], IMPATIENT_BALLOONS = [54, 55, 56, 57, 58];

    private const int CROWDED_BALLOON = 8;

    public const int LV_UP_GET_POINT = 5;
    public const int INTEREST_RATE = 100;

    /// <summary>The kind of guest, a row of the table.</summary>
    public int modelIndex_;

    /// <summary>0: a critic.</summary>
    public sbyte reviewer_ = 1;

    public int haveMoney_, haveMoneyMax_;
    public int satietyLevel_;

    /// <summary>Whole steps of interest in further visits, 0 to 3, and the points into the next.</summary>
    public int interestCount_, interestValue_;

    /// <summary>The last change of the interest: {before, after, 0}.</summary>
    public Vector<int[]> interestEffect_ = new();

    /// <summary>-1 for none, up to 3.</summary>
    public int aura_ = -1;

    /// <summary>By how many percent exercise speeds up walking and eating.</summary>
    public int exerciseEffect_;

    /// <summary>Steps for which the guest runs, and how fast, in tenths.</summary>
    public int dashTime_, dashRatio_;

    /// <summary>What the clerk who served adds to the rating, in percent.</summary>
    public int evaluationRatio_;

    /// <summary>The flavour of the side dishes eaten before the bowl.</summary>
    public int sideAdd_;

    /// <summary>Steps until the guest appears.</summary>
    public int appearWait_;

    /// <summary>Research points that are about to be paid, each with its time.</summary>
    public Vector<int[]> pointGetStock_ = new();

    /// <summary>1 until the guest stands in the shop and is greeted.</summary>
    public sbyte inShopFlag_ = 1;

    /// <summary>1 while the guest may still fetch money.</summary>
    public sbyte atmChage_ = 1;

    public sbyte reviewEatEnd_ = 1;

    /// <summary>The bowl ordered.</summary>
    public RamenTicket? ticket_;

    public RamenTicket Ticket => ticket_ ?? throw new InvalidOperationException("The guest has ordered nothing.");

    public sbyte showTicket_ = 1;
    public Vector<SideTicket> sideTicket_ = new();

    /// <summary>The shop visited, by its number and its first cell; -1 for none.</summary>
    public int storeID_ = -1;

    public short storeAx_ = -1, storeAy_ = -1;

    /// <summary>The place in its queue; -1 for none.</summary>
    public short storeQueueIndex_ = -1;

    /// <summary>The points {0, x, y} of the short walk within a command.</summary>
    public Vector<int[]> subScript_ = new();

    /// <summary>The first cells of the shops visited.</summary>
    public Vector<int[]> visitStoreHistoty_ = new();

    /// <summary>The building visited, by its model and cell; -1 for none.</summary>
    public int buildID_ = -1, buildAx_ = -1, buildAy_ = -1;

    /// <summary>The place in its queue, and the place inside.</summary>
    public int buildQueueIndex_ = -1, visitBuildIndex_ = -1;

    /// <summary>The buildings visited: {model, column, row}.</summary>
    public Vector<int[]> visitBuildHistory_ = new();

    public int addPatienceMax_;
    public int stageBonusType_ = -1, stageBonusValue_;

    /// <summary>This frame's parameters; -1: to be worked out.</summary>
    public int[] paramCache_ = [-1, -1, -1];

    /// <summary>A guest to be read from a save.</summary>
    public HumanCustomer()
    {
    }

    public HumanCustomer(Customer customer) => Init(customer);

    /// <summary>Makes a new guest of a kind.</summary>
    public void Init(Customer customer)
    {
        InitBase();
        Array.Fill(paramCache_, -1);
        dir_ = 2;
        modelIndex_ = customer.id_;
        haveMoney_ = haveMoneyMax_ = GetParam(Customer.PARAM_BUDGET);
        satietyLevel_ = 0;
        (interestCount_, interestValue_) = (customer.GetInterestLv() + 1, 0);
        ChangeState(STATE_NORMAL);
    }

    public Customer GetModel() => apdat_.customerList_[modelIndex_];

    public override bool Visible() => base.Visible() && appearWait_ < 1;

    public override void Control(int index)
    {
    }

    public override bool Update(int index)
    {
        if (--dashTime_ < 0)
        {
            (dashTime_, dashRatio_) = (0, 0);
        }
        if (--appearWait_ >= 1)
        {
            return true;
        }
        appearWait_ = 0;
        PayPoints();
        switch (UpdateStart(index))
        {
            case UPDATE_STATE_CANCEL:
                return true;
            case UPDATE_STATE_DEAD:
                return false;
        }
        CallClerk();
        if (overwriteSeb_ == -1)
        {
            AnimateWalk(apdat_.resBody_, GetModel().GetWalkSebHead() + dir_);
        }
        return UpdateEnd();
    }

    /// <summary>The clerks who have nothing to do greet a guest who comes in.</summary>
    public void CallClerk()
    {
        if (inShopFlag_ != 1 || storeID_ == -1 || GetUnderChip() is not ShopChip { store_: { } store } || store.GetFloor() == null
            || !IsVisiting(store.info_))
        {
            return;
        }
        inShopFlag_ = 0;
        foreach (HumanClerk clerk in store.info_.clerk_)
        {
            if (clerk.IsFreeToGreet())
            {
                clerk.SetRandomFukidashi(WELCOME_BALLOONS, 10);
                clerk.dir_ = GetDir(clerk.dir_, x_ - clerk.x_, y_ - clerk.y_, GetMoveSpeed(), map_);
                clerk.InsertCommandBow();
            }
        }
    }

    /// <summary>Research points earned in buildings arrive one after the other.</summary>
    private void PayPoints()
    {
        if (pointGetStock_.Size() > 0 && ++pointGetStock_.ElementAt(0)[0] > 20)
        {
            pointGetStock_.RemoveElementAt(0);
            apdat_.player_.AddResearchPoint(1);
        }
    }
}
