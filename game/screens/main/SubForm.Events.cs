namespace form;

/// <summary>The screens on which events tell, teach and give.</summary>
public partial class SubForm
{
    public string newsHeadLine_;

    /// <param name="get">A reward; see <see cref="Get"/>.</param>
    /// <param name="flag">Confirming it hands it over; otherwise it is only shown.</param>
    public static SubForm CreateGetEvent(int[] get, bool flag) => new(TYPE_GET_EVENT) { list1_ = get, value9_ = flag ? 0 : 1 };

    /// <param name="kind">The step of events that brings such goods.</param>
    public static SubForm CreateArrivalMaterial(int kind, int[] indexes) => new(TYPE_ARRIVAL_MATERIAL) { value1_ = kind, list1_ = indexes };

    /// <summary>The lesson on making a bowl.</summary>
    public static SubForm CreateTutorialRamen() => new(TYPE_TUTORIAL) { processStep_ = 2 };

    /// <summary>The lesson on making noodles, soup and a bowl.</summary>
    public static SubForm CreateTutorialFull() => new(TYPE_TUTORIAL) { value2_ = 1 };

    /// <summary>Another piece of equipment for a place in a kitchen.</summary>
    public static SubForm CreateStoreEquipBuild(ShopChip.Equip place) => new EquipmentScreen(place).Open();

    /// <summary>The wholesaler.</summary>
    /// <param name="page">0 opens at the noodles, 1 at the soups.</param>
    public static SubForm CreateInstantShop(int page) => new WholesaleScreen(page).Open();

    public static SubForm CreateReciveHelp(Help help) => new(TYPE_INVEST_END_DIALOG) { help_ = help };

    public static SubForm CreateFindRally(RallyData rally) => new(TYPE_FIND_RALLY) { rallyData_ = rally };

    public static SubForm CreateFindReview(Review review) => new(TYPE_FIND_RALLY) { review_ = review };

    public static SubForm CreateFindSugorokuMap(SugorokuMapModel map) => new(TYPE_FIND_RALLY) { sugorokuMap_ = map };

    public static SubForm CreateFindFes(FesData fes) => new(TYPE_FIND_RALLY) { fesData_ = fes };

    public static SubForm CreateGetReviewPrize(Review review) => new(TYPE_GET_REVIEW_PRIZE) { review_ = review };
}
