namespace data;

/// <summary>A rival: who runs the shop, how strong it is, what it serves, and what beating it pays.</summary>
public partial class EnemyStoreModel : BaseData
{
    public const int PARAM_FLAVOR = 0;
    public const int PARAM_CHARM = 1;
    public const int PARAM_IMPACT = 2;

    public string name_;

    /// <summary>The kind of shop it builds.</summary>
    public int modelID_;

    /// <summary>0: comes only once a game.</summary>
    public sbyte oneLimit_;

    /// <summary>0: a super rival.</summary>
    public sbyte super_;

    public string ownerName_;

    /// <summary>Where the owner's portrait stands on its sheet.</summary>
    public int imgU_, imgV_;

    public int appearEvent_, escapeEvent_, defeatEvent_;
    public int[] clerk_;
    public int escapeMoney_, oneDayMoney_, satisfactionMoneyMax_;

    /// <summary>What beating it pays, each {least, most}.</summary>
    public int[] getExp_, getMoney_, getCasketNum_;

    /// <summary>The chests it may give: {chance in percent, chest}.</summary>
    public int[][] getCasket_;

    public int flavor_, charm_, impact_;
    public readonly Vector<Menu> menu_ = new();
    public string explain_;

    public int appearNum_, killNum_;

    public int GetBattleCost() => escapeMoney_ / 2;

    public int GetSatisfactionMoneyMax() => throw null;

    public int AddValue(int value) => throw null;

    public int GetParam(int type, int lv) => throw null;

    public int GetRallyParam(int type) => GetParam(type, 0);

    public Vector<int[]> GetCasket() => throw null;

    public void DrawOwner(Graphics g, int x, int y, int frame, bool right) => DrawOwner(g, x, y, frame, right, imgU_, imgV_);

    public static void DrawOwner(Graphics g, int x, int y, int frame, bool right, int imgU, int imgV) => throw null;

    /// <summary>A rival's dish.</summary>
    public partial class Menu
    {
        public string name_ = "";
        public int mainType_, price_, volume_;

        /// <summary>The soup's base, and the two features it is known for.</summary>
        public int genre_, sub1_, sub2_;

        public int flavor_, charm_, impact_;

        public int monthlyBuyCount_, monthlySalePrice_, monthlyCostPrice_;
        public int[] oldMonthlyBuyCount_ = new int[12], oldMonthlySalePrice_ = new int[12], oldMonthlyCostPrice_ = new int[12];

        public void Unpack(string d) => throw null;

        public Menu GetCopy() => throw null;

        public void AddMonthlyReport() => throw null;

        public void ResetMonthlyReport(int month) => throw null;

        public string GetExplain() => throw null;

        public void Save(OutputStream os) => throw null;

        public void Load(InputStream ism) => throw null;
    }
}
