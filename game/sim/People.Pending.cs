namespace game;

public abstract partial class ScriptObjectBase
{
    public abstract bool Update(int index);
    public abstract void Control(int index);
    public abstract bool Script(int thisIndex);
    public abstract void ChangeState(int state);
    public abstract float GetMoveSpeed();
    public virtual void SaveBase(OutputStream os) => throw null;
    public virtual void LoadBase(InputStream ism) => throw null;
    public void SetPosition(float x, float y, int dir) => throw null;
    public void RecordPosition() => throw null;
    public void SetFukidashi(int id, int time) => throw null;
    public void SetFukidashi(int id, int time, bool draw) => throw null;
    public void ClearFukidashi() => throw null;
    public int[] StartScript() => throw null;
    public void EndScript() => throw null;
    public int[] GetFirstScript() => throw null;
    public int GetFirstScriptID() => throw null;
    public int SearchScript(int id) => throw null;
    public void AddCommand(int[] command) => throw null;
    public void ClearScript() => throw null;
    public void ShowScriptException() => throw null;
    public int GetDir(int dir, float sx, float sy, float rapid, MapBase map) => throw null;
    public bool MoveBase(float x, float y, float rapid) => throw null;
}

public abstract partial class HumanBase
{
    public abstract int[] GetDrawInfo();
    public abstract void RegistZSort(MapBase map, int index, int ofX, int ofY);
    public abstract void Draw(Graphics g, int px, int py);
    public abstract void DrawOpt(Graphics g, int ofX, int ofY);
    public abstract int ConvMoveType();
    public abstract void Save(OutputStream os);
    public abstract void Load(InputStream ism);
    public abstract void DeserializeFinal();
    public virtual float GetSpeedEffect() => throw null;
    public virtual bool Visible() => throw null;
    public override void ChangeState(int state) => throw null;
    public override float GetMoveSpeed() => throw null;
    public void InitBase() => throw null;
    public void SetMap(ShopMap map) => throw null;
    public void SetPosition(int[] pos, int dir) => throw null;
    public int UpdateStart(int index) => throw null;
    public bool UpdateEnd() => throw null;
    public int ScriptBase(int index) => throw null;
    public int[] MoveStart(int x, int y, int rapid, int offset) => throw null;
    public bool Move(float x, float y, float rapid) => throw null;
    public int[] GetDrawPos() => throw null;
    public int[] GetHeight() => throw null;
    public void DrawFukidashi(Graphics g, int[] scr, int px, int py) => throw null;
    public ChipBase GetUnderChip() => throw null;
    public static bool IsStoreObjChip(ShopChip chip) => throw null;
    public int GetDirect(float targetX, float targetY) => throw null;
    public int GetDirect(int x1, int y1, int x2, int y2) => throw null;
    public bool Check(int bit) => throw null;
    public void SetSlowBalloon() => throw null;
    public void SetFeelingIcon(int type, int time) => throw null;
    public void Dispose() => throw null;
    public void AddCommandMove(int x, int y, int rapid) => throw null;
    public void AddCommandMove(int x, int y) => throw null;
    public void InsertCommandMove(int x, int y) => throw null;
    public virtual void AddCommandMoveRoute(int x, int y) => throw null;
    public void AddCommandMoveRoute(int x, int y, int rapid, int offset) => throw null;
    public void InsertCommandMoveRoute(int x, int y) => throw null;
    public void AddCommandRotate(int dir) => throw null;
    public void AddCommandState(int state) => throw null;
    public void AddCommandState(int state, bool init) => throw null;
    public void AddCommandRemove() => throw null;
    public void AddCommandWait(int wait, bool stopAnimation) => throw null;
    public void AddCommandWait(int wait) => throw null;
    public void InsertCommandwait(int wait) => throw null;
    public void AddCommandAnimation(int seb, int frame, int count) => throw null;
    public void AddCommandFukidashi(int fukidashiNo, int time) => throw null;
    public void AddCommandHide(sbyte flag) => throw null;
}

public partial class Clerk
{
    public Clerk()
    {
    }
    public Clerk(ClerkModel model) => throw null;
    public int GetParam(int type) => throw null;
    public int GetParamPlane(int type) => throw null;
    public int GetAddParam(int type) => throw null;
    public void ItemAddParam(int type, int value) => throw null;
    public void AddParam(int type, int value) => throw null;
    public int GetSkillValue(int skillType) => throw null;
    public bool AddSkill(int index) => throw null;
    public ClerkSkill GetSkill(int i) => throw null;
    public ClerkSkill GetPeculiarSkill() => throw null;
    public bool IsPeculiarSkillLvMax() => throw null;
    public FinishSkill GetFinishSkill() => throw null;
    public EventSkill GetEventSkill() => throw null;
    public void ChangeMaster(MasterModel model) => throw null;
    public int ChangeMasterCost(MasterModel model) => throw null;
    public MasterModel GetMaster() => throw null;
    public long[] GetMasterInfo(MasterModel model) => throw null;
    public int GetLv() => throw null;
    public long GetExp() => throw null;
    public int GetMasterNum() => throw null;
    public int GetLvMax() => 25;
    public bool IsLvMax() => throw null;
    public long GetLvExp(long lv, long masterNum) => throw null;
    public int GetNextExpRatio() => throw null;
    public int AddExp(int type, HumanClerk h) => throw null;
    public int AddExp(int type, int count, HumanClerk h) => throw null;
    public int AddBaseExp(int exp) => throw null;
    public void Lvup() => throw null;
    /// <returns>{kind of cost, amount}.</returns>
    public int[] GetEmploymentCost() => throw null;
    public int GetRamenFinishRatio(object o, int over) => throw null;
    public bool CheckDifficult(object recipe) => throw null;
    public int GetModelData() => throw null;
    public void Draw(Graphics g, float x, float y, int seb, int frame) => throw null;
    public void Draw(Graphics g, float x, float y, int seb, int frame, Vector<RamenTicket> order, int carryNum, Bowl[] bowl, Vector<HumanCustomer.SideTicket> side) => throw null;
    public void DrawHead(Graphics g, float x, float y) => throw null;
    public void DrawHead(Graphics g, float x, float y, int type) => throw null;
    public void DrawHead(Graphics g, float x, float y, int type, int dir) => throw null;
    public static void DrawParamBox(Graphics g, int boxX, int boxY, int type) => throw null;
    public Clerk GetCopy() => throw null;
    public bool IsFriendData() => friend_ == 0;
    public bool IsEmploy() => true;
    public bool IsWorker() => false;
    public void Save(OutputStream os) => throw null;
    public void Load(InputStream ism) => throw null;
    public void SaveTakeData(OutputStream os) => throw null;
    public void LoadTakeData(InputStream ism) => throw null;
}

public partial class HumanClerk
{
    public HumanClerk()
    {
    }
    public HumanClerk(StoreInfo storeInfo, Clerk clerk) => throw null;
    public void Init(StoreInfo storeInfo, Clerk clerk) => throw null;
    public int GetParam(int type) => throw null;
    public void UsePhysical(int use) => throw null;
    public void PhysicalChage() => throw null;
    public int GetShowPhysical() => throw null;
    public int GetShowPhysicalMax() => throw null;
    public int GetPhysicalRatio() => throw null;
    public bool IsPhysicalMax() => throw null;
    public void AddAuraValue() => throw null;
    public void AddAura() => throw null;
    public bool IsServiceBoost() => throw null;
    public bool IsCookBoost() => throw null;
    public bool IsSpeedBoost() => throw null;
    public bool ParamBoost(int type) => throw null;
    public bool SwitchObj() => throw null;
    public void SetTargetChip(ShopChip chip) => throw null;
    public void AddCommandEquipVisit() => throw null;
    public string GetCategoryStr() => throw null;
    public string GetCategoryShortStr() => throw null;
    public string GetCategoryShort(bool full) => throw null;
    public int GetCarryNum() => throw null;
    public int GetRemainingCarryNum() => throw null;
    public int GetInNoodlesNum() => throw null;
    public int GetWalkSebHead() => throw null;
    public bool IsSleepSeb(int seb) => throw null;
    public void Clear() => throw null;
    public void ClearTargetChip() => throw null;
    public ShopChip GetUseChip(int type) => throw null;
    public int[] GetCounterPos(ChipBase chipBase, bool isEmptyBowlPos) => throw null;
    public int[] GetTicketHaveCustomerPos(RamenTicket t) => throw null;
    public int[] GetEmptyBowlPos() => throw null;
    public ShopChip.Chair GetEmptyBowlInfo() => throw null;
    public int[] GetTableOffset(int type, int frame) => throw null;
    public bool IsSleeping() => throw null;
    public void AddCommandBow() => throw null;
    public void InsertCommandBow() => throw null;
    public void FinishEffect(RamenTicket t) => throw null;
    public override bool Update(int index) => throw null;
    public override void Control(int index) => throw null;
    public override bool Script(int thisIndex) => throw null;
    public override int[] GetDrawInfo() => throw null;
    public override void RegistZSort(MapBase map, int index, int ofX, int ofY) => throw null;
    public override void Draw(Graphics g, int px, int py) => throw null;
    public override void DrawOpt(Graphics g, int ofX, int ofY) => throw null;
    public override int ConvMoveType() => throw null;
    public override void Save(OutputStream os) => throw null;
    public override void Load(InputStream ism) => throw null;
    public override void DeserializeFinal() => throw null;
}

public partial class HumanCustomer
{
    public HumanCustomer()
    {
    }
    public HumanCustomer(Customer customer) => throw null;
    public void Init(Customer customer) => throw null;
    public Customer GetModel() => throw null;
    public int GetParam(int type) => throw null;
    public int GetPatienceMax() => throw null;
    public int GetSatietyLevelMax() => throw null;
    public int GetSatietyRatio() => throw null;
    public bool IsFever() => throw null;
    public void AddInterest(int add) => throw null;
    public int GetInterestOneRatio() => throw null;
    public bool IsAura() => throw null;
    public void AddAura() => throw null;
    public void SetAura(int lv) => throw null;
    public void AddAuraChageValue(int val) => throw null;
    public StoreInfo GetVisitStore() => throw null;
    public ShopChip GetVisitBuildChip() => throw null;
    public StoreParts GetUnderParts() => throw null;
    public void CallClerk() => throw null;
    public void GoStore(StoreInfo store) => throw null;
    public void GoStore(StoreInfo store, int wait) => throw null;
    public void ClearVisitStore() => throw null;
    public int GetVisitStoreLastQueueIndex() => throw null;
    public int[] GetVisitOrderPosition(int index) => throw null;
    public void AddSubMove(int x, int y) => throw null;
    public void GoHomeCustomer(int state) => throw null;
    public void ForceGoHome() => throw null;
    public void StoreLineWaitOver() => throw null;
    public void Home() => throw null;
    public void GoBuild(ShopChip c) => throw null;
    public void ClearVisitBuild() => throw null;
    public int GetVisitBuildLastQueueIndex() => throw null;
    public void InsertCommandEatSideMenu(int index) => throw null;
    public int RatingMenu(RamenRecipe r) => throw null;
    public int RatingRamen(RamenTicket r) => throw null;
    public static int RatingRamen(object r, Customer c, bool random) => throw null;
    public int GetLikeRamenScore(object recipe) => throw null;
    public static int GetLikeRamenScore(object recipe, Customer c) => throw null;
    public void DrawOrderTicket(Graphics g, int x, int y) => throw null;
    public void DrawInterestGauge(Graphics g, int x, int y) => throw null;
    public void SetMenuHeadFrame(HumanClerk c) => throw null;
    public override bool Update(int index) => throw null;
    public override void Control(int index) => throw null;
    public override bool Script(int thisIndex) => throw null;
    public override int[] GetDrawInfo() => throw null;
    public override void RegistZSort(MapBase map, int index, int ofX, int ofY) => throw null;
    public override void Draw(Graphics g, int px, int py) => throw null;
    public override void DrawOpt(Graphics g, int ofX, int ofY) => throw null;
    public override int ConvMoveType() => throw null;
    public override void Save(OutputStream os) => throw null;
    public override void Load(InputStream ism) => throw null;
    public override void DeserializeFinal() => throw null;

    public partial class SideTicket
    {
        public void DrawMain(Graphics g, int x, int y, int dir) => throw null;
        public void Save(OutputStream os) => throw null;
        public void Load(InputStream ism, HumanCustomer human) => throw null;
    }
}

public partial class Player
{
    public void Process(GameForm form, bool hour, bool min) => throw null;
    public void AddCustomer(ShopMap map, Prefecture prefecture, bool hour, bool min, Vector<int[]> queue, int popular, int charisma, bool main) => throw null;
    public void AddCustomer(ShopMap map, Customer customerType, bool inShop, bool passer) => throw null;
    public bool AddBuildCustomer(ShopMap map, HumanCustomer human) => throw null;
    public StoreInfo GetIsStopStore(ShopMap map, Vector<int[]> oldVisit, Customer customerType) => throw null;
}
