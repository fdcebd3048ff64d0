#nullable disable
namespace form;

/// <summary>Opening what is about one of the player's shops as a whole: its page, interior, queue.</summary>
public partial class SubForm
{
    /// <param name="clerk">One of its clerks, whose page opens at once; or null.</param>
    public static SubForm CreateStoreEdit(StoreInfo info, HumanClerk clerk = null) =>
        new(new ShopScreen(clerk == null ? null : () => new SubForm2(TYPE_CLERK_DETAIL) { human_ = clerk })) { storeInfo_ = info };

    /// <summary>Opens a bowl of the shop at once.</summary>
    public static SubForm CreateStoreEdit(StoreInfo info, RamenRecipe recipe) =>
        new(new ShopScreen(() => CreateMenuDetail(info, info.menu_.IndexOf(recipe)))) { storeInfo_ = info };

    /// <summary>Comes back to the shop when its queue has been laid out.</summary>
    public static SubForm CreateStoreReturnEdit(StoreInfo info) => CreateStoreEdit(info);

    /// <param name="type">One of the first slots of <see cref="StorePattern"/>.</param>
    public static SubForm CreateChangeInterior(StoreInfo s, int type) => new(new InteriorScreen(type)) { storeInfo_ = s, mode_ = type };

    /// <param name="info">A shop with at least two cells.</param>
    public static SubForm CreateRemoveWaitFloor(StoreInfo info) => new(new QueueEndScreen()) { storeInfo_ = info };

    /// <summary>Somebody in the kitchen can't cook something on the menu.</summary>
    public static bool HasDifficultMenu(StoreInfo info) => info.HasTooDifficultMenu();
}
