namespace data;

/// <summary>A battle against a rival's shop: a rally with one rival, for money.</summary>
public partial class RallyData
{
    private const int BATTLE_GUESTS = 4;

    /// <summary>Null when nobody is there to judge it.</summary>
    public static RallyData? CreateBattle(StoreInfo shop)
    {
        var model = shop.Rival.GetModel();
        int taste = model.Grow(model.flavor_), charm = model.Grow(model.charm_);
        var judges = FindJudges(model);
        return judges.Count == 0 ? null : new()
        {
            storeInfo_ = shop,
            name_ = MyFormBase.LT("<0>と対決!!", model.name_),
            stamina_ = model.GetBattleCost(),
            // Whoever has eaten at his place asks as much of the player.
            guestParam_ = [taste, charm, taste, charm],
            guest_ = [.. judges.Select(judge => new[] { judge.id_, 1 })],
            rivals_ =
            [
                new()
                {
                    enemyStore_ = model, modelID_ = -model.id_, super_ = model.super_,
                    taste_ = model.GetRallyParam(EnemyStoreModel.PARAM_FLAVOR), charm_ = model.GetRallyParam(EnemyStoreModel.PARAM_CHARM),
                },
            ],
        };
    }

    /// <summary>
    /// Regulars who love the rival's soup, then other regulars, then whoever is known in the region; no two with the same head. They are the same as long
    /// as he stays: the player may have gone to cook for them.
    /// </summary>
    private static List<Customer> FindJudges(EnemyStoreModel rival)
    {
        var region = apdat_.player_.GetRegion();
        int soup = rival.menu_.FirstElement()?.genre_ ?? -1;
        Customer[] regulars = [.. region.GetAllRegularCustomer()], known = [.. region.GetAllEnableCustomer()];
        return
        [
            .. regulars.Where(judge => judge.ramen_[Customer.RAMEN_S_TYPE] == soup).OrderBy(Lot)
                .Concat(regulars.Where(judge => judge.ramen_[Customer.RAMEN_S_TYPE] != soup).OrderBy(Lot))
                .Concat(known.Except(regulars).OrderBy(Lot))
                .DistinctBy(judge => judge.imgHead_)
                .Take(BATTLE_GUESTS),
        ];

        // Each of his visits draws others.
        int Lot(Customer judge) => new Random((100 * rival.appearNum_ + rival.id_) * (judge.id_ + 1)).Next();
    }
}
