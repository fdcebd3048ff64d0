namespace data;

/// <summary>A rival: who runs the shop, how strong it is, what it serves, and what beating it pays.</summary>
public partial class EnemyStoreModel : BaseData
{
    public const int PARAM_FLAVOR = 0;
    public const int PARAM_CHARM = 1;
    public const int PARAM_IMPACT = 2;

    private const int MOST_LESSONS = 5;

    public string name_ = "";

    /// <summary>The kind of shop it builds.</summary>
    public int modelID_;

    /// <summary>0: comes only once a game.</summary>
    public sbyte oneLimit_;

    /// <summary>0: a super rival.</summary>
    public sbyte super_;

    public string ownerName_ = "";

    /// <summary>Where the owner's portrait stands on its sheet.</summary>
    public int imgU_, imgV_;

    public int appearEvent_, escapeEvent_, defeatEvent_;
    public int[] clerk_ = [];
    public int escapeMoney_, oneDayMoney_, satisfactionMoneyMax_;

    /// <summary>What beating it pays, each {least, most}.</summary>
    public int[] getExp_ = [], getMoney_ = [], getCasketNum_ = [];

    /// <summary>The chests it may give: {chance in percent, chest}.</summary>
    public int[][] getCasket_ = [];

    public int flavor_, charm_, impact_;
    public Vector<Menu> menu_ = new();
    public string explain_ = "";

    /// <summary>What the owner calls out to everybody who looks.</summary>
    public string greeting_ = "";

    /// <summary>By how many percent he is stronger and richer after each defeat.</summary>
    public int growth_;

    public int appearNum_, killNum_;

    /// <summary>A defeat teaches him: next time there is more to beat, and more to win. After some of them he has nothing left to learn.</summary>
    public int Grow(int value) => value + value * growth_ / 100 * Math.Min(killNum_, MOST_LESSONS);

    public int GetBattleCost() => Grow(escapeMoney_) / 2;

    /// <summary>The profit after which the rival has had enough; 2 percent more for every rank of the player.</summary>
    public int GetSatisfactionMoneyMax() => satisfactionMoneyMax_ + apdat_.player_.GetStaminaRank() * satisfactionMoneyMax_ / 50;

    public int AddValue(int value) => apdat_.player_.GrowWithRegions(value);

    public int GetParam(int type, int lv) => type switch
    {
        PARAM_FLAVOR => AddValue(Grow(flavor_)),
        PARAM_CHARM => AddValue(Grow(charm_)),
        PARAM_IMPACT => Math.Min(AddValue(impact_), 100),
        _ => 0,
    };

    public int GetRallyParam(int type) => GetParam(type, 0);

    /// <summary>Draws what the beaten rival gives, as contents of chests.</summary>
    public Vector<int[]> GetCasket()
    {
        var prizes = new Vector<int[]>();
        for (int i = Lib.GetRand(getCasketNum_); i > 0; i--)
        {
            if (apdat_.casketList_[DrawChest()].Lottery() is { } prize)
            {
                prizes.AddElement(prize);
            }
        }
        return prizes;
    }

    public void DrawOwner(Graphics g, int x, int y, int frame, bool right) => DrawOwner(g, x, y, frame, right, imgU_, imgV_);

    /// <summary>Draws an owner's portrait in an animation's frame.</summary>
    /// <param name="right">The portrait on the right side of a duel.</param>
    public static void DrawOwner(Graphics g, int x, int y, int frame, bool right, int imgU, int imgV)
    {
        if (frame < 0)
        {
            return;
        }
        Seb portrait = apdat_.resWindow_.seb[right ? RESWINDOW_SEB_RIVAL_CLERK_R : RESWINDOW_SEB_RIVAL_CLERK];
        Sprite first = portrait.GetSprite(0, 0);
        int left = imgU * first.W, top = imgV * first.H;
        foreach (Sprite layer in portrait.GetSprites(portrait.GetMaxFrame() == 0 ? frame : frame % portrait.GetMaxFrame()))
        {
            if (!layer.IsEmpty && layer.TexId >= 0)
            {
                Lib.DrawPart(g, apdat_.resWindow_.GetImage(layer.TexId), x, y, layer, layer.U + left, layer.V + top, layer.W, layer.H);
            }
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        modelID_ = sa.GetInt();
        oneLimit_ = sa.GetByte();
        super_ = sa.GetByte();
        ownerName_ = sa.GetString();
        imgU_ = sa.GetInt();
        imgV_ = sa.GetInt();
        appearEvent_ = sa.GetInt();
        escapeEvent_ = sa.GetInt();
        defeatEvent_ = sa.GetInt();
        clerk_ = sa.GetIntArray();
        escapeMoney_ = sa.GetInt();
        oneDayMoney_ = sa.GetInt();
        satisfactionMoneyMax_ = sa.GetInt();
        getExp_ = sa.GetIntArray();
        getMoney_ = sa.GetIntArray();
        getCasketNum_ = sa.GetIntArray();
        getCasket_ = sa.GetDoubleArray();
        flavor_ = sa.GetInt();
        charm_ = sa.GetInt();
        impact_ = sa.GetInt();
        int dishes = sa.GetInt();
        foreach (string dish in sa.GetSplit("|").Take(dishes))
        {
            var menu = new Menu();
            menu.Unpack(dish);
            menu_.AddElement(menu);
        }
        explain_ = sa.GetString();
        greeting_ = sa.GetString();
        growth_ = sa.GetInt();
    }

    public override void NewGame() => appearNum_ = killNum_ = 0;

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref appearNum_);
        save.Value(ref killNum_);
    }

    /// <summary>Goes round the chests until one is drawn by its chance.</summary>
    private int DrawChest()
    {
        for (int i = 0; i < 100 * getCasket_.Length; i++)
        {
            int[] chest = getCasket_[i % getCasket_.Length];
            if (Lib.Chance(chest[0]))
            {
                return chest[1];
            }
        }
        return getCasket_[^1][1];
    }
}
