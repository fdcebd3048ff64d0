namespace data;

/// <summary>Something to invest in: it is built in several levels, and each brings something.</summary>
public partial class InvestBuild : MarkedData
{
    public const int TYPE_CUSTOMER = 0;
    public const int TYPE_PERSONNEL = 1;
    public const int TYPE_STORE = 2;
    public const int TYPE_NOODLES = 3;
    public const int TYPE_SOUP = 4;
    public const int TYPE_TOPPING = 5;
    public const int TYPE_OTHER = 6;
    public const int TYPE_ALL = 7;

    // What a finished level brings.
    public const int SCR_NONE = 0;
    public const int SCR_CUSTOMER = 1;
    public const int SCR_MAP_CHIP = 2;
    public const int SCR_TOPPING = 3;
    public const int SCR_SOUP = 4;
    public const int SCR_NOODLES = 5;
    public const int SCR_EVENT = 6;
    public const int SCR_LIMIT_CHIP = 7;

    private const int STEP_X = 12, STEP_Y = 6;

    public string name_ = "";

    /// <summary>0: every region has it, 1: only its prefecture.</summary>
    public sbyte general_;

    public int type_;
    public string explain_ = "";
    public int investEndEvent_;

    /// <summary>{one of the constants SCR_*, row} for each level, and for all that comes after the last one.</summary>
    public int[][] getScript_ = [], endScript_ = [];

    public Data[] list_ = [];

    public sbyte find_ = 1;

    /// <summary>The levels built so far.</summary>
    public int lv_;

    /// <summary>How many of its kind had been found before it: later ones cost more.</summary>
    public int findCount_;

    /// <summary>Who told the player of it, or -1.</summary>
    public int findCustomerID_ = -1;

    /// <summary>The seconds that it has been under construction, -1 when it isn't; and those that it takes.</summary>
    public int buildTime_ = -1, buildMaxTime_;

    public int prefectureID_;

    /// <summary>Its name with the level that is built next.</summary>
    public string GetName() => GetName(lv_ + 1);

    /// <summary>Its name with a level, but without the first.</summary>
    public string GetName(int level) => level < 2 ? name_ : MyFormBase.LT(name_) + " " + MyFormBase.LT("Lv<0>", level);

    /// <summary>The level that is built next.</summary>
    public Data GetCostData() => GetData(lv_);

    /// <summary>The level that was built last.</summary>
    public Data GetData() => GetData(lv_ - 1);

    public Data GetData(int lv) => list_[Math.Clamp(lv, 0, list_.Length - 1)];

    public bool isLvMax() => lv_ >= list_.Length;

    public bool isListup() => find_ == 0 && !isLvMax();

    /// <summary>What the next level brings.</summary>
    public int[]? GetScript() => Lib.CheckLength(getScript_, lv_) ? getScript_[lv_] : null;

    /// <summary>The same, and all that follows if it is the last level.</summary>
    public IEnumerable<int[]> GetGains() => (lv_ + 1 < list_.Length ? [] : endScript_).Prepend(GetScript()).OfType<int[]>();

    /// <summary>The kind of thing that it brings in the end.</summary>
    public new int GetType() => Ingredient switch
    {
        SCR_TOPPING => TYPE_TOPPING,
        SCR_SOUP => TYPE_SOUP,
        _ => GetScript() switch
        {
            null or [SCR_MAP_CHIP or SCR_LIMIT_CHIP, ..] => TYPE_STORE,
            [SCR_CUSTOMER, ..] => TYPE_CUSTOMER,
            [SCR_EVENT, var e, ..] => GetTypeOfEvent(apdat_.eventList_[e]),
            _ => TYPE_PERSONNEL,
        },
    };

    /// <summary>What brings nothing that cooks need, and no guest, is cheap and soon built: that has priority 0.</summary>
    public int GetPriority() => Ingredient switch { SCR_TOPPING => 3, SCR_SOUP => 2, _ => GetScript() is [SCR_CUSTOMER, ..] ? 4 : 0 };

    /// <summary>The first kind of thing for the kitchen that it brings after its last level; <see cref="SCR_NONE"/> for nothing.</summary>
    private int Ingredient => Array.Find(endScript_, gain => gain[0] is SCR_TOPPING or SCR_SOUP)?[0] ?? SCR_NONE;

    public void StartExe(int buildTime) => (buildTime_, buildMaxTime_) = (0, buildTime);

    /// <summary>It takes so many seconds less; what is built stays so.</summary>
    public void Hurry(int seconds) => buildMaxTime_ = Math.Max(buildMaxTime_ - seconds, buildTime_);

    public bool IsExe() => buildTime_ >= 0;

    public int GetExeRatio() => Lib.GetRatio(buildTime_, buildMaxTime_);

    public int GetExeTime() => Math.Max(buildMaxTime_ - buildTime_, 0);

    public bool IsComplete() => IsExe() && buildTime_ >= buildMaxTime_;

    public void Draw(Graphics g, int ofx, int ofy)
    {
        int[][] chips = list_[0].chipset_;
        for (int row = 0; row < chips.Length; row++)
        {
            for (int column = 0; column < chips[row].Length; column++)
            {
                apdat_.japanChipModelList_[chips[row][column]].Draw(
                    g, ofx + STEP_X + STEP_X * (column - row), ofy + STEP_Y * (row + column));
            }
        }
    }

    public override void DataLoad(StringArrayStream sa)
    {
        id_ = sa.GetInt();
        list_ = new Data[sa.GetInt()];
        for (int i = 0; i < list_.Length; i++)
        {
            list_[i] = new();
            list_[i].DataLoad(this, sa);
        }
        name_ = sa.GetString();
        general_ = sa.GetByte();
        type_ = sa.GetInt();
        explain_ = sa.GetString();
        investEndEvent_ = sa.GetInt();
        getScript_ = sa.GetDoubleArray() ?? [];
        endScript_ = sa.GetDoubleArray() ?? [];
    }

    public override void NewGame()
    {
        (find_, new_, lv_) = (1, 0, 0);
        (findCount_, findCustomerID_) = (0, -1);
        (buildTime_, buildMaxTime_) = (-1, 0);
    }

    /// <summary>What every region has begins anew in the next one.</summary>
    public override void LoadTakeData(InputStream ism)
    {
        Load(ism);
        if (general_ == 0)
        {
            NewGame();
        }
    }

    private static int GetTypeOfEvent(FixEvent e)
    {
        foreach (int[] step in e.moveScript_)
        {
            switch (step[0])
            {
                case FixEvent.EVENT_TYPE_GET_SOUP: return TYPE_SOUP;
                case FixEvent.EVENT_TYPE_GET_NOODLES: return TYPE_NOODLES;
                case FixEvent.EVENT_TYPE_GET_TOPPING: return TYPE_TOPPING;
            }
        }
        return TYPE_PERSONNEL;
    }

    protected override void Transfer(SaveStream save)
    {
        save.Value(ref find_);
        save.Value(ref new_);
        save.Value(ref lv_);
        save.Value(ref findCount_);
        save.Value(ref findCustomerID_);
        save.Value(ref buildTime_);
        save.Value(ref buildMaxTime_);
    }
}
