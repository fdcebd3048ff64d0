namespace game;

public partial class Player
{
    public const int MONEY_TYPE_SALE = 0;
    public const int MONEY_TYPE_RAMEN_COST = 1;
    public const int MONEY_TYPE_GUEST = 2;
    public const int MONEY_TYPE_RUNNING = 3;
    public const int MONEY_TYPE_OTHER = 4;
    public const int MONEY_TYPE_END = 5;
    public const int LOW_COST_MONEY = 0;
    public const int LOW_COST_RESOURCES = 1;
    public const int LOW_COST_MEDAL = 2;
    public const int LOW_COST_STAMINA = 3;
    public const int POINT_RESOURCES = 0;
    public const int POINT_END = 1;
    public const int POINT_MAX_RESOURCES = 100;
    public const int USE_ITEM_ID = 0;
    public const int USE_ITEM_TIME = 1;

    public ExLong money_ = 5000;
    public long[][][] moneyTable_;
    public ExInt[] researchPoint_ = [50];

    public void NewGame(int regionIndex, int[] avatar) => throw null;
    public long GetMoney() => throw null;
    public void AddMoney(int type, long val) => throw null;
    public int GetGradeRank() => throw null;
    public void AddgRadeRank() => throw null;
    public string GetGradeName() => throw null;
    public string GetGradeName(int index) => throw null;
    public GradeReview GetCharengeGradeRank() => throw null;
    public bool IsCharengeGradeRank() => throw null;
    public string GetPointName(int type) => throw null;
    public void DrawResearchIcon(Graphics g, float x, float y) => throw null;
    public void DrawResearchIcon(Graphics g, float x, float y, int type) => throw null;
    public int GetResearchPoint() => throw null;
    public int GetResearchPoint(int type) => throw null;
    public int GetResearchPointMax(int type) => throw null;
    public int GetResearchPointRatio() => throw null;
    public int GetResearchPointRatio(int type) => throw null;
    public void AddResearchPoint(int value) => throw null;
    public void AddResearchPoint(int type, int val) => throw null;
    public bool CheckPoint(int value) => throw null;
    public string GetLowCostText(int type) => throw null;
    public SubForm CreateLowCostDialog(int type, long value) => throw null;
    public SubForm CreateLowMoneyDialog(long value) => throw null;
    public SubForm CreateLowCostResource(long value) => throw null;
    public SubForm CreateLowMedalDialog() => throw null;
    public SubForm CreateLowCostStamina(long value) => throw null;
    public string GetMyLandName() => saveName_;
    public static float GetRallyWinRatio(int score) => throw null;

    public ShopMap[] GetShopMaps() => throw null;
    public MapBase GetMap(int index) => throw null;
    public MapBase GetCurrentMap() => throw null;
    public bool IsMainShop() => throw null;
    public bool IsMainShop(MapBase map) => throw null;
    public int MapIndexOf(MapBase map) => throw null;
    public StoreInfo GetMainShopInfo() => throw null;
    public int[] GetStoreIndex(StoreInfo store) => throw null;
    /// <summary>The own shops of all maps, each as {int[] {map, place among the map's own shops}, the shop}.</summary>
    public Vector<object[]> GetAllMapPlayerStore() => throw null;
    public Vector<StoreInfo> GetCheckClerkStore() => throw null;
    public int GetMuseumAllPoplar(bool reset) => throw null;
    public void DrawStoreIcon(Graphics g, StoreInfo store, int x, int y) => throw null;
    public void DrawStoreIcon(Graphics g, int mapID, int storeID, int x, int y) => throw null;
    public void DrawStoreSideIcon(Graphics g, StoreInfo store, int x, int y) => throw null;
    public Vector<Clerk> GetAllClerk() => throw null;
    /// <summary>Each as {the clerk at work, int[] {the shop's place in town or -1}, the shop or null}.</summary>
    public Vector<object[]> GetAllHumanClerk(bool addWaitingRoom) => throw null;
    public bool IsAddWaitingRoom() => throw null;
    public Vector<Clerk>[] CheckEventWaitingRoom() => throw null;
    public int GetEventWaitingRoomCount(int type) => throw null;
    public Vector<Clerk> GetEventWaitingRoomType(int type) => throw null;
    public Vector<RamenRecipe> GetAllRecipe() => throw null;
    public RamenRecipe[] GetEventRecipe() => throw null;
    public void SetEventRecipe(int type, RamenRecipe recipe) => throw null;
    public int GetFesFriendStamina(FesFriend f) => throw null;
    public void MapFrame(int frameCount) => throw null;
    public void MapOneHourProcess() => throw null;
    public void SetCursor(int x, int y) => throw null;
    public int[] GetCursor() => throw null;
    public void UpdataMapInfo(object o) => throw null;
    public void SetTakingInfo(StoreInfo store, object obj) => throw null;
    public JapanRegion GetRegion() => throw null;
    public Prefecture GetPrefecture() => throw null;
    public int GetPrefectureAddLv() => throw null;
    public int GetClearRegionNum() => throw null;
    public bool CheckDownEnableRegion() => throw null;
    public void ChangePrefecture(int id) => throw null;
    public void ExpansionMainShop() => throw null;
    public int AddCheckUseItem(ItemData item) => throw null;
    public void AddUseItem(ItemData item) => throw null;
    public ItemData CheckUseItem(int mainType, int subType) => throw null;
    public ItemData GetUseClerkItem(int subType) => throw null;
    public ItemData GetUseCustomerItem(int subType) => throw null;
    public ItemData GetUseOtherItem(int subType) => throw null;
    public bool IsNoodlesThickEnable() => throw null;
    public void AddCompati(NoodlesRecipe noodles, SoupRecipe soup) => throw null;
    public int CheckCompati(NoodlesRecipe noodles, SoupRecipe soup) => throw null;
    public int CheckCompati(NoodlesRecipe noodles, int soupIndex) => throw null;
    public int CheckCompati(int thick, int shape, int soupIndex) => throw null;
    public void AddNoodlesRecipe(NoodlesRecipe recipe) => throw null;
    public void AddSoupRecipe(SoupRecipe recipe) => throw null;
    public void AddNoodlesRecipeLog(NoodlesRecipe recipe) => throw null;
    public void AddSoupRecipeLog(SoupRecipe recipe) => throw null;
    public void AddRamenRecipeLog(RamenRecipe recipe) => throw null;

    public void AddEffectChipParamUp(ShopMap map, Vector<object[]> v) => throw null;
    public void AddEffectChipParamUp(ShopMap map, int x, int y, int popular, int charisma, ShopBuild build) => throw null;
    public void UpdateParamUpEffect() => throw null;
    public void DrawParamUpEffect(Graphics g, ShopMap map, int ofx, int ofy) => throw null;

    public const int REVIEW_STATE_START = 0;
    public const int REVIEW_STATE_JUDGE = 1;
    public const int REVIEW_STATE_CLEAR = 2;
    public const int REVIEW_STATE_FAILED = 3;
    public void InitReviewState(int id) => throw null;
    public void AddReviewPoint(int add) => throw null;
    public Review GetEntryReview() => throw null;
    public void ProReview(GameForm form) => throw null;
    public bool IsReviewStart() => throw null;

    public bool IsEnableEnemyStore() => throw null;
    public SubForm AddRivalStore() => throw null;

    public void SetTrophyEffect(Trophy trophy) => throw null;
    public void ProTrophy() => throw null;
    public void DrawTrophy(Graphics g, int x, int y, int loopCounter) => throw null;
    public void AddGuestGift(Customer customer, int index, string ramenName) => throw null;
    public void ProGuestGift() => throw null;
    public void DrawGuestGift(Graphics g, int x, int y) => throw null;

    public bool IsFesOpen() => throw null;
    public int GetFesWaitTime() => 14400;

    public void ProEconomy() => throw null;
    public Economy GetEconomy() => throw null;
    public void DrawEconomy(Graphics g) => throw null;

    public void Save(OutputStream os) => throw null;
    public void Load(InputStream ism) => throw null;
    public void LoadFinal() => throw null;
    public void CorrectWaitFloor() => throw null;
    public bool CorrectRallyPrize() => throw null;
    public void UpdateDatas() => throw null;

    /// <summary>A building that the player is about to place.</summary>
    public class BuildChipInfo
    {
        public ChipModel model_;
        public int rotale_;
    }

    /// <summary>A piece of a shop's furniture that the player is about to place.</summary>
    public class BuildTableInfo
    {
        public StoreParts parts_;
        public int rotate_;
    }

    /// <summary>A shop that the player is about to found.</summary>
    public class BuildStoreInfo
    {
        public StoreData model_;
        public int rotate_;
    }

    /// <summary>Those who wait at one building or one shop.</summary>
    public class BuildQueue
    {
        public MapBase map_;
        public int ix_, iy_;
        public int id_;
        public bool mode_;
        public Vector<HumanCustomer> list_ = new();
    }

    public Vector<BuildQueue> buildQueue_ = new();
    public Vector<BuildQueue> storeQueue_ = new();
}
