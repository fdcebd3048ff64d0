namespace game;

/// <summary>The daily question whether a rival opens a shop in town.</summary>
public partial class Player
{
    /// <summary>A rival comes when its row has gathered this many points.</summary>
    private const int RIVAL_POINTS = 11;

    // A row of a region's rivals.
    private const int RIVAL_RANK = 0, RIVAL_REGULARS = 1, RIVAL_MODEL = 2;

    /// <summary>How often a day brings 1, 2 and 3 points.</summary>
    private static readonly int[] RIVAL_POINT_RATIO = [30, 20, 15];

    public bool IsEnableEnemyStore() => HasTown && CheckEventFlag(FLAG_APPEAR_RIVAL_STORE);

    /// <summary>The screen on which a rival opens its shop, or null when none does today.</summary>
    public SubForm? AddRivalStore()
    {
        if (!IsEnableEnemyStore())
        {
            return null;
        }
        var region = GetRegion();
        var ready = Enumerable.Range(0, region.enemyStore_.Length).Where(AddRivalPoints).ToArray();
        if (ready.Length == 0)
        {
            return null;
        }
        int row = ready.MinBy(i => RivalModel(region, i).appearNum_);
        var screen = OpenRivalStore(RivalModel(region, row));
        if (screen != null)
        {
            region.enemyStoreApperCount_[row] = 0;
        }
        return screen;
    }

    /// <summary>The same for a certain rival; null when its shop stands there already, or the town has no room for it.</summary>
    public SubForm? OpenRivalStore(EnemyStoreModel model)
    {
        if (HasCome(model) || FindRivalSite(Hub.storeDataList_[model.modelID_]) is not { } site)
        {
            return null;
        }
        model.appearNum_++;
        return new RivalArrivalScreen(model, site).Open();
    }

    private static EnemyStoreModel RivalModel(JapanRegion region, int row) => Hub.enemyStoreList_[region.enemyStore_[row][RIVAL_MODEL]];

    /// <summary>Gives a rival its points of the day if it may come at all; true when it has enough.</summary>
    private bool AddRivalPoints(int row)
    {
        var region = GetRegion();
        int[] needs = region.enemyStore_[row];
        var model = RivalModel(region, row);
        if (FindAwaited(needs) != null
            || model.oneLimit_ == 0 && model.appearNum_ > 0
            || HasCome(model))
        {
            return false;
        }
        region.enemyStoreApperCount_[row] += 1 + Lib.RandomChoice(RIVAL_POINT_RATIO);
        return region.enemyStoreApperCount_[row] >= RIVAL_POINTS;
    }

    /// <summary>Its shop stands in the town.</summary>
    public bool HasCome(EnemyStoreModel rival) => museumShopMap_.stores_.Any(store => store.enemyInfo_?.modelID_ == rival.id_);

    /// <summary>The rank or the regulars that a rival waits for before he comes for the first time: a kind of <see cref="GradeReview.term_"/> and its value.</summary>
    public (int Kind, int Value)? FindAwaitedBy(EnemyStoreModel rival) =>
        rival.appearNum_ == 0 && Array.Find(GetRegion().enemyStore_, needs => needs[RIVAL_MODEL] == rival.id_) is { } needs ? FindAwaited(needs) : null;

    private (int Kind, int Value)? FindAwaited(int[] needs) => GetStaminaRank() < needs[RIVAL_RANK] ? (GradeReview.TERM_MANAGE_RANK, needs[RIVAL_RANK])
        : GetRegion().GetAllRegularCount() < needs[RIVAL_REGULARS] ? (GradeReview.TERM_REGULAR_HERE, needs[RIVAL_REGULARS]) : null;

    /// <summary>A free place beside a shopping street for the building that faces it from there.</summary>
    public RivalSite? FindRivalSite(StoreData building)
    {
        var sites = museumShopMap_.GetEnemyApperPos().Select(chip => RivalSite.Beside(museumShopMap_, chip, building)).Where(site => site != null).ToArray();
        return sites.Length == 0 ? null : sites[Lib.Random(sites.Length)];
    }
}
