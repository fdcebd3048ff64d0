namespace game;

/// <summary>Masters, experience and levels.</summary>
public partial class Clerk
{
    private const int LV_MAX = 25;

    /// <summary>By how much each level raises the monthly pay.</summary>
    public const int PAY_FOR_LEVEL = 10;

    /// <summary>Experience by kind of work: {per piece, for the whole}.</summary>
    private static readonly int[][] EXP_TABLE = [[20, 0], [5, 0], [5, 0], [5, 0], [5, 0], [0, 10], [0, 200], [0, 10], [0, 10]];

    public int GetLv() => (int)Current(MASTER_LV);

    public long GetExp() => Current(MASTER_EXP);

    /// <summary>How often the current master's class was completed.</summary>
    public int GetMasterNum() => (int)Current(MASTER_OF_MASTER);

    public int GetLvMax() => LV_MAX;

    public bool IsLvMax() => GetLv() >= LV_MAX;

    public long GetLvExp(long lv, long masterNum) => lv * Math.Max(masterNum, 1) * 1000;

    public int GetNextExpRatio() => IsLvMax() ? 100 : Lib.GetRatio(GetExp(), GetLvExp(GetLv() + 1, GetMasterNum()));

    /// <summary>The master under whom the clerk trains, or null.</summary>
    public MasterModel? GetMaster() => CurrentMaster() is { } entry ? apdat_.masterList_[entry[MASTER_ID]] : null;

    /// <summary>What the clerk has reached under a master, or null.</summary>
    public long[]? GetMasterInfo(MasterModel model)
    {
        int index = MasterIndex(model);
        return index < 0 ? null : masterSkill_.ElementAt(index);
    }

    /// <summary>Begins to learn from a master. Where there is nothing left to learn, it begins anew.</summary>
    public void BecomePupil(MasterModel master)
    {
        if (GetMasterInfo(master) is { } entry && entry[MASTER_LV] >= LV_MAX)
        {
            (entry[MASTER_LV], entry[MASTER_EXP]) = (1, 0);
        }
        ChangeMaster(master);
    }

    public void ChangeMaster(MasterModel model)
    {
        masterIndex_ = MasterIndex(model);
        if (masterIndex_ < 0)
        {
            masterIndex_ = masterSkill_.Size();
            masterSkill_.AddElement([model.id_, 1, 0, 0]);
        }
    }

    /// <summary>The price in research points; more for a class that was completed before.</summary>
    public int ChangeMasterCost(MasterModel model)
    {
        long times = GetMasterInfo(model)?[MASTER_OF_MASTER] ?? 0;
        return (int)Math.Min(Math.Max(model.cost_ * (times + 1), model.cost_), 999);
    }

    public int AddExp(int type, HumanClerk h) => AddExp(type, 1, h);

    /// <summary>Books experience for work done; work tires and fills the aura's gauge.</summary>
    /// <param name="h">The clerk at work.</param>
    /// <returns>The levels gained.</returns>
    public int AddExp(int type, int count, HumanClerk h)
    {
        int exp = Lib.CheckLength(EXP_TABLE, type) ? EXP_TABLE[type][0] * count + EXP_TABLE[type][1] : 0;
        h.AddAuraValue();
        h.UsePhysical(exp * 50);
        return AddBaseExp(exp + GetSkillValue(ClerkSkill.TYPE_EXP_UP));
    }

    /// <returns>The levels gained.</returns>
    public int AddBaseExp(int exp)
    {
        if (CurrentMaster() is not { } master)
        {
            return 0;
        }
        int gained = 0;
        master[MASTER_EXP] += exp;
        while (master[MASTER_LV] < LV_MAX)
        {
            long need = GetLvExp(master[MASTER_LV] + 1, master[MASTER_OF_MASTER]);
            if (master[MASTER_EXP] < need)
            {
                return gained;
            }
            master[MASTER_LV]++;
            Lvup();
            master[MASTER_EXP] -= need;
            gained++;
        }
        master[MASTER_LV] = LV_MAX;
        master[MASTER_EXP] = GetLvExp(LV_MAX, master[MASTER_OF_MASTER]);
        master[MASTER_OF_MASTER] += gained > 0 ? 1 : 0;
        return gained;
    }

    /// <summary>Gives what the level just reached brings.</summary>
    public void Lvup()
    {
        if (CurrentMaster() is not { } entry || GetMaster() is not { } master)
        {
            return;
        }
        // Of several levels at once the last one counts.
        apdat_.Forget(TellLevel(entry[MASTER_LV] - 1));
        apdat_.AddPopup(TellLevel(entry[MASTER_LV]), this);
        if (entry[MASTER_OF_MASTER] == 0)
        {
            LearnFrom(master, (int)entry[MASTER_LV]);
        }
        salary_ += PAY_FOR_LEVEL;
        addPhysical_++;
        for (int i = 0; i < master.growth_.Length; i++)
        {
            param_[i] += master.growth_[i];
        }
    }

    private string TellLevel(long level) => MyFormBase.LT("<po=m><co=1919ff><0></co>のレベルが<co=1919ff><1></co>に上がった", $"{name_}\t{level}");

    private void LearnFrom(MasterModel master, int lv)
    {
        int lesson = Array.IndexOf(MasterModel.SKILL_TIMING, lv);
        if (Lib.CheckLength(master.skills_, lesson))
        {
            master.FindSkill(lesson);
            bool known = AddSkill(master.skills_[lesson]);
            if (!known && Array.IndexOf(skill_, -1) is >= 0 and var free)
            {
                UseSkill(free, master.skills_[lesson]);
            }
            string text = known ? "<0>のスキルレベルアップ!" : "<0>は新しいスキルを覚えた!!";
            apdat_.AddPopup(MyFormBase.LT(text, $"<co=25,25,255>{name_}</co>"), this);
        }
    }

    /// <summary>Null without a master, and when an older save names one that is gone.</summary>
    private long[]? CurrentMaster() =>
        Lib.CheckLength(masterSkill_, masterIndex_) && masterSkill_.ElementAt(masterIndex_) is var entry
        && Lib.CheckLength(apdat_.masterList_, (int)entry[MASTER_ID]) ? entry : null;

    private long Current(int element) => CurrentMaster()?[element] ?? 0;

    private int MasterIndex(MasterModel model)
    {
        for (int i = 0; i < masterSkill_.Size(); i++)
        {
            if (masterSkill_.ElementAt(i)[MASTER_ID] == model.id_)
            {
                return i;
            }
        }
        return -1;
    }
}
