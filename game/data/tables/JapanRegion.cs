namespace data;

/// <summary>A region of the country: the world of one game, until it is won and the next one begins.</summary>
public class JapanRegion : MarkedData
{
    /// <summary>Of a region that nobody can enter yet, however many were won.</summary>
    private const int CLOSED = 99;

    public string name_ = "";
    public int lv_;

    /// <summary>How many regions must be won before it opens.</summary>
    public sbyte unlockNum_;

    public int[] prefecture_ = [];

    /// <summary>Its place on the sheet of pictures.</summary>
    public int iconU_, iconV_;

    /// <summary>The rivals that may come: {player's rank, regulars here, rival}.</summary>
    public int[][] enemyStore_ = [];

    public string explain_ = "";

    /// <summary>The mascots of its competitions.</summary>
    public int[] yurus_ = [];

    public sbyte find_ = 1, clear_ = 1;

    /// <summary>How near each rival is to coming.</summary>
    public int[] enemyStoreApperCount_ = [];

    public long highScore_;
    public string highScoreName_ = "";

    /// <summary>What can be invested in here, and the boards that are played here.</summary>
    public Vector<InvestBuild> invests_ = new();
    public Vector<SugorokuMapModel> sugoroku_ = new();

    private readonly Vector<Customer> allEnableCustomerTmp_ = new();

    public bool IsFind() => find_ == 0;

    /// <summary>The player is there, or has won it.</summary>
    public bool IsEntered => clear_ == 0 || this == apdat_.player_.GetRegion();

    public int GetLv() => lv_ + (apdat_.player_?.GetPrefectureAddLv() ?? 0);

    public bool IsOpen(int openNum) => openNum >= unlockNum_;

    public string GetExplain(int clearCount) => IsOpen(clearCount) ? explain_
        : unlockNum_ == CLOSED ? "ただいま仕込み中です。<br>湯気が立つまでお待ちください。" : "まだ挑戦できません";

    /// <summary>What has to be won before it opens; null if it is open, or never will be.</summary>
    public string? GetObstacle(int openNum)
    {
        int missing = unlockNum_ - openNum;
        var next = Array.Find(apdat_.japanRegionList_, region => region.IsOpen(openNum) && region.clear_ != 0);
        return missing <= 0 || unlockNum_ == CLOSED ? null
            : missing == 1 && next != null ? MyFormBase.LT("まず<0>を<br>制覇しましょう", MyFormBase.LT(next.name_))
            : MyFormBase.LT("あと<0>つの地方を<br>制覇すると開きます", missing);
    }

    public Prefecture? GetPrefecture(int id) => Lib.CheckLength(prefecture_, id) ? apdat_.prefectureList_[prefecture_[id]] : null;

    public InvestBuild? GetInvest(int prefectureID, int investID) => GetPrefecture(prefectureID)?.GetInvest(investID);

    public bool CheckPrefecture(Prefecture pre) => Array.IndexOf(prefecture_, pre.id_) >= 0;

    /// <summary>Where the head shop may stand.</summary>
    public Vector<Prefecture> GetEnablePrefecture()
    {
        var open = new Vector<Prefecture>();
        foreach (int id in prefecture_)
        {
            if (apdat_.prefectureList_[id].IsEnable())
            {
                open.Add(apdat_.prefectureList_[id]);
            }
        }
        return open;
    }

    public int GetEnablePrefectureNum()
    {
        int count = 0;
        foreach (int id in prefecture_)
        {
            count += apdat_.prefectureList_[id].IsEnable() ? 1 : 0;
        }
        return count;
    }

    /// <summary>Everyone who may come; valid until the next call.</summary>
    public Vector<Customer> GetAllEnableCustomer()
    {
        allEnableCustomerTmp_.Clear();
        foreach (int id in prefecture_)
        {
            if (apdat_.prefectureList_[id].IsEnable())
            {
                apdat_.prefectureList_[id].AddEnableCustomers(allEnableCustomerTmp_);
            }
        }
        return allEnableCustomerTmp_;
    }

    public Vector<Customer> GetAllRegularCustomer()
    {
        var regulars = new Vector<Customer>();
        foreach (var customer in GetAllEnableCustomer())
        {
            if (customer.IsRegular())
            {
                regulars.Add(customer);
            }
        }
        return regulars;
    }

    public int GetAllRegularCount()
    {
        int count = 0;
        foreach (int id in prefecture_)
        {
            count += apdat_.prefectureList_[id].GetRegularCount();
        }
        return count;
    }

    /// <summary>How many of the rallies that are held here the player has won.</summary>
    public int CountVictories()
    {
        int count = 0;
        foreach (var rally in apdat_.rallyList_)
        {
            count += rally.IsHeldIn(this) && rally.IsWin() ? 1 : 0;
        }
        return count;
    }

    /// <summary>How many guests a festival can hold.</summary>
    public int GetFesGuestNum() => Math.Min(2 + GetAllRegularCount() + invests_.Sum(invest => invest.lv_), 50);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        lv_ = sa.GetInt();
        unlockNum_ = sa.GetByte();
        sa.GetByte();
        prefecture_ = sa.GetIntArray();
        iconU_ = sa.GetInt();
        iconV_ = sa.GetInt();
        enemyStore_ = sa.GetDoubleArray();
        explain_ = sa.GetString();
        yurus_ = sa.GetIntArray();
    }

    /// <summary>The best score comes back with what the next playthrough takes over.</summary>
    public override void NewGame()
    {
        (find_, new_, clear_) = (1, 0, 1);
        enemyStoreApperCount_ = new int[enemyStore_.Length];
        (highScore_, highScoreName_) = (0, "");
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref find_);
        save.Value(ref clear_);
        save.Fixed(enemyStoreApperCount_);
        save.Value(ref highScore_);
        save.Value(ref highScoreName_);
    }
}
