namespace game;

/// <summary>An employee at work in a shop.</summary>
public partial class HumanClerk : HumanBase
{
    public const int STATE_FREE = 0;
    public const int STATE_CARRY = 1;
    public const int STATE_CARRY_SIDE_MENU = 2;

    public const int MAIN_CATEGORY_SERVICE = 0;
    public const int MAIN_CATEGORY_COOKING = 1;
    public const int SERVICE_CATEGORY_ORDER = 0;
    public const int SERVICE_CATEGORY_PASS = 1;
    public const int COOK_CATEGORY_RAMEN = 0;
    public const int COOK_CATEGORY_SIDE_MENU = 1;

    public const int AURA_MAX = 100;
    public const int AURA_TIME = 1200;
    public const int PHYSICAL_RATIO = 1000;

    public const int SCR_GET_TICKET = 100;
    public const int SCR_BOIL_NOODLES = 101;
    public const int SCR_DRAW_THE_SOUP = 102;
    public const int SCR_OPEN_BOWL = 103;
    public const int SCR_HOT_WATER_LIMIT = 104;
    public const int SCR_PUT_THE_NOODLES = 105;
    public const int SCR_RAMEN_FINISH = 106;
    public const int SCR_CARRY_RAMEN = 107;
    public const int SCR_PASS_RAMEN = 108;
    public const int SCR_CREATE_SOUP = 109;
    public const int SCR_SLEEP = 110;
    public const int SCR_EQUIP_VISIT = 111;
    public const int SCR_GET_EMPTY_BOWL = 112;
    public const int SCR_THROW_EMPTY = 113;
    public const int SCR_WASH_BOWL = 114;
    public const int SCR_FREE_MOVE = 115;
    public const int SCR_FREE_SLEEP = 116;
    public const int SCR_CARRY_SIDE_DRINK = 117;
    public const int SCR_PASS_SIDE_MENU = 118;
    public const int SCR_COOK_SIDE_FOOD = 119;
    public const int SCR_CARRY_SIDE_FOOD = 120;
    public const int SCR_BOW = 121;

    public static readonly string[] MAIN_CATEGORY_STR = ["接客", "調理"];
    public static readonly string[] SERVICE_CATEGORY_STR = ["注文", "配膳"];
    public static readonly string[] COOK_CATEGORY_STR = ["ラーメン", "ｻｲﾄﾞﾒﾆｭｰ"];
    public static readonly string[] COOK_CATEGORY_SHORT_STR = ["ﾗｰﾒﾝ", "ｻｲﾄﾞ"];

    /// <summary>By main category and sub-category.</summary>
    public static readonly string[][] CATEGORY_EXPLAIN =
    [
        ["お客さんに注文を取りにいきます", "お客さんに料理を配ります"],
        ["ラーメンを調理します", "サイドメニューを調理します"],
    ];

    public Clerk clerk_;
    public StoreInfo storeInfo_;
    public int mainCategory_, subCategory_;

    /// <summary>What is left of the strength, in thousandths.</summary>
    public int physical_;

    /// <summary>The gauge that fills with work, and the aura that starts when it is full.</summary>
    public int auraValue_, auraTime_, auraLv_;

    /// <summary>Steps for which a device still helps.</summary>
    public int boostServiceTime_, boostCookTime_, boostSpeedTime_;

    /// <summary>Bowls that will still be finished with a device's help.</summary>
    public int finishBoostCount_;

    public Vector<RamenTicket> order_ = new();
    public Vector<HumanCustomer.SideTicket> sideOrder_ = new();

    /// <summary>By kind of equipment, the cell that the clerk has reserved and what stands there; -1 for none.</summary>
    public int[] targetAx_, targetAy_, targetModelID_;

    /// <summary>The points {0, x, y} of the short walk within a command.</summary>
    public Vector<int[]> subScript_ = new();

    /// <summary>The soups ladled for the bowls under way; null for none.</summary>
    public int[] carrySoup_;

    /// <summary>Which of the two ways to shake noodles the clerk has.</summary>
    public int hotWaterLimit_;

    public int emptyBowlCount_;
}
