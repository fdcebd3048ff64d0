namespace form;

/// <summary>A window or screen over the main screen. Its type says which; one file a screen.</summary>
public partial class SubForm : MyFormBase
{
    public const int TYPE_DIALOG = 1;
    public const int TYPE_MAIN_MENU = 2, TYPE_MAIN_SUB_MENU = 3;
    public const int TYPE_LOW_COST_DIALOG = 14;
    public const int TYPE_APPER_ENEMY_STORE = 52;
    public const int TYPE_GET_REVIEW_PRIZE = 76;

    public int type_;

    /// <summary>The variant of the screen.</summary>
    public int mode_;

    public int select_;

    /// <summary>Updates that the screen still skips.</summary>
    public int wait_;

    // The screens' own working values.
    public int value1_, value2_, value3_, value4_;

    public string text_;
    public string[] selectButtons_;

    public EnemyStoreModel enemyStoreModel_;
    public StoreData storeData_;
    public ShopChip shopChip_;
    public Review review_;

    public SubForm() : this(0)
    {
    }

    public SubForm(int type) : base(4) => type_ = type;

    /// <summary>A message with one button.</summary>
    public static SubForm MakeDialog(string text) => new(TYPE_DIALOG) { text_ = text, selectButtons_ = ["了解"] };

    /// <summary>A question. The number of the pressed button is its result.</summary>
    /// <param name="buttons">The captions, separated by TABs.</param>
    public static SubForm MakeDialog(string text, string buttons, int select = 0) =>
        new(TYPE_DIALOG) { text_ = text, selectButtons_ = buttons.Split('\t'), select_ = select };

    /// <summary>A rival opens a shop in town.</summary>
    public static SubForm CreateApperEnemyStore(EnemyStoreModel model, StoreData store, sbyte isLeft, ShopChip site) =>
        new(TYPE_APPER_ENEMY_STORE) { enemyStoreModel_ = model, storeData_ = store, value4_ = isLeft == 0 ? 1 : 0, shopChip_ = site };

    /// <summary>A menu can be touched below another one.</summary>
    public bool IsMenu() => type_ is TYPE_MAIN_MENU or TYPE_MAIN_SUB_MENU;

    public static SubForm CreateGetReviewPrize(Review review) => new(TYPE_GET_REVIEW_PRIZE) { review_ = review };
}
