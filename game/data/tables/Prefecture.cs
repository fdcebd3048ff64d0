namespace data;

/// <summary>A prefecture: its street, its people, and how lively and hungry it is.</summary>
public class Prefecture : BaseData
{
    /// <summary>What stands in an entry of <see cref="customer_"/>.</summary>
    public const int CUS_FIND = 0, CUS_INDEX = 1;

    /// <summary>Below this percentage of liveliness or appetite it is time to move on.</summary>
    public const int WARNING_RATIO = 50;

    /// <summary>Of fewer people who know the shop nobody comes to it, as soon as the street isn't fresh any more.</summary>
    private const int FEW = 4;

    public string name_ = "";

    /// <summary>0 where a game may begin.</summary>
    public sbyte startPos_;

    public int lv_;

    /// <summary>Its office on the national map: once the prefecture is open, and before.</summary>
    public int[] officeChip_ = [];

    public int[] invest_ = [];
    public int mapID_, cost_;
    public int vibrancyDef_, appetiteDef_;

    /// <summary>Its people: {0 if known from the start, guest}.</summary>
    public int[][] customer_ = [];

    public int regularCount_, passPoint_, likeFoundValueMax_;

    public sbyte new_ = 1, find_ = 1, newDelete_ = 1;

    /// <summary>0 for each guest that is known.</summary>
    public sbyte[] customerFind_ = [];

    public int vibrancy_, appetite_;

    public int regionID_;

    /// <summary>How many regulars there were at the last count.</summary>
    public int regularNum_;

    /// <summary>Arrivals planned in town: {minutes, 1 for every other one}.</summary>
    public Vector<int[]> customerStack_ = new();

    private readonly Vector<Customer> enableCustomerTmp_ = new(), regularCustomerTmp_ = new();

    public bool IsEnable() => find_ == 0 || startPos_ == 0;

    public InvestBuild? GetInvest(int id) => Lib.CheckLength(invest_, id) ? apdat_.investBuildList_[invest_[id]] : null;

    public Vector<InvestBuild> GetFindInvest()
    {
        var found = new Vector<InvestBuild>();
        foreach (int id in invest_)
        {
            if (apdat_.investBuildList_[id].find_ == 0)
            {
                found.Add(apdat_.investBuildList_[id]);
            }
        }
        return found;
    }

    public int GetVibrancy() => vibrancy_;

    public int GetAppetite() => appetite_;

    public int GetVibrancyRatio() => Lib.GetRatio(vibrancy_, vibrancyDef_);

    public int GetAppetiteRatio() => Lib.GetRatio(appetite_, appetiteDef_);

    public bool IsWarning() => GetAppetiteRatio() <= WARNING_RATIO || GetVibrancyRatio() <= WARNING_RATIO;

    public void AddVibrancy(int value) => vibrancy_ = Math.Max(0, Math.Min(vibrancy_ + value, vibrancyDef_));

    public void AddAppetite(int value) => appetite_ = Math.Max(0, Math.Min(appetite_ + value, appetiteDef_));

    /// <summary>The points that make a guest a regular.</summary>
    public int GetRegularCountMax() => regularCount_ * 10;

    /// <summary>Hardly anybody there has heard of the shop, and nobody loves it. While streets stay fresh, those few come often enough.</summary>
    public bool IsUnknown => GetEnableCustomer().Size() < FEW && GetRegularCount() == 0 && apdat_.player_.CheckDownEnableRegion();

    public int GetRegularCount()
    {
        int count = 0, max = GetRegularCountMax();
        for (int i = 0; i < customer_.Length; i++)
        {
            count += GetCustomer(i)?.regularCount_ >= max ? 1 : 0;
        }
        return count;
    }

    /// <summary>The guests that are known; valid until the next call.</summary>
    public Vector<Customer> GetEnableCustomer()
    {
        enableCustomerTmp_.Clear();
        AddEnableCustomers(enableCustomerTmp_);
        return enableCustomerTmp_;
    }

    public void AddEnableCustomers(Vector<Customer> list)
    {
        for (int i = 0; i < customer_.Length; i++)
        {
            if (GetCustomer(i) is { } customer)
            {
                list.Add(customer);
            }
        }
    }

    /// <summary>The regulars; valid until the next call.</summary>
    public Vector<Customer> GetRegularCustomer()
    {
        regularCustomerTmp_.Clear();
        foreach (var customer in GetEnableCustomer())
        {
            if (customer.IsRegular())
            {
                regularCustomerTmp_.Add(customer);
            }
        }
        return regularCustomerTmp_;
    }

    /// <summary>The levels of all known guests together.</summary>
    public int GetEnableCustomerLv() => GetEnableCustomer().Sum(customer => customer.GetLv());

    public int GetTotalLv() => GetEnableCustomerLv();

    public int GetCustomerLength() => customer_.Length;

    /// <summary>The guest, or null while it isn't known.</summary>
    public Customer? GetCustomer(int index) =>
        Lib.CheckLength(customerFind_, index) && customerFind_[index] != 1 ? apdat_.customerList_[customer_[index][CUS_INDEX]] : null;

    public int IndexOfCustomer(Customer c) => Math.Max(0, Array.FindIndex(customer_, entry => entry[CUS_INDEX] == c.id_));

    public JapanRegion GetRegion() => apdat_.japanRegionList_[regionID_];

    /// <summary>Its street as a framed picture.</summary>
    public void Draw(Graphics g, float x, float y) => apdat_.resWindow_.DrawSeb(g, x, y, RESWINDOW_SEB_PREFECTURE, id_);

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        name_ = sa.GetString();
        startPos_ = sa.GetByte();
        lv_ = sa.GetInt();
        officeChip_ = sa.GetIntArray();
        invest_ = sa.GetIntArray();
        mapID_ = sa.GetInt();
        cost_ = sa.GetInt();
        vibrancyDef_ = sa.GetInt();
        appetiteDef_ = sa.GetInt();
        customer_ = sa.GetDoubleArray();
        regularCount_ = sa.GetInt();
        passPoint_ = sa.GetInt();
        likeFoundValueMax_ = sa.GetInt();
    }

    public override void NewGame()
    {
        find_ = startPos_;
        new_ = startPos_ == 0 ? Lib.NO : Lib.YES;
        customerFind_ = Array.ConvertAll(customer_, entry => (sbyte)entry[CUS_FIND]);
        (vibrancy_, appetite_) = (vibrancyDef_, appetiteDef_);
        customerStack_ = new();
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref new_);
        save.Value(ref vibrancy_);
        save.Value(ref appetite_);
        save.Value(ref find_);
        save.Fixed(customerFind_);
        save.IntArrays(ref customerStack_);
        int isPatient = save.Loading ? 0 : 1;
        save.Value(ref isPatient);
        if (isPatient == 0)
        {
            // In earlier versions places tired sooner, and their mood was counted in smaller numbers.
            (vibrancy_, appetite_) = (vibrancyDef_, appetiteDef_);
        }
    }
}
