namespace game;

/// <summary>An employee: name, looks, abilities, skills, masters and what it is assigned to.</summary>
public partial class Clerk : ISaved
{
    public const int PARAM_COOK = 0;
    public const int PARAM_SERVICE = 1;
    public const int PARAM_SPEED = 2;
    public const int PARAM_PHYSICAL = 3;

    /// <summary>The abilities at work; the physical strength is kept apart.</summary>
    public const int PARAM_LENGTH = 3;

    public const int MASTER_ID = 0;
    public const int MASTER_LV = 1;
    public const int MASTER_EXP = 2;
    public const int MASTER_OF_MASTER = 3;

    public const int EVENT_RALLY = 0;
    public const int EVENT_FES = 1;
    public const int EVENT_SUGOROKU = 2;
    public static readonly string[] EVENT_LIST = ["大会", "フェス", "すごろく"];

    public const int COST_TYPE_MEDAL = 0;
    public const int COST_TYPE_MONEY = 1;

    public const int SKILL_LV_MAX = 8;

    public const int EXP_TYPE_GET_TICKET = 0;
    public const int EXP_TYPE_BOIL_NOODLES = 1;
    public const int EXP_TYPE_HOT_WATER_LIMIT = 2;
    public const int EXP_TYPE_NOODLES_IN_BOWL = 3;
    public const int EXP_TYPE_FINISH_RAMEN = 4;
    public const int EXP_TYPE_PASS_RAMEN = 5;
    public const int EXP_TYPE_CREATE_SOUP = 6;
    public const int EXP_TYPE_WASH_BOWL = 7;
    public const int EXP_TYPE_GET_EMPTY_BOWL = 8;

    public const int HEAD_NORMAL = 0;
    public const int HEAD_SLEEP = 1;
    public const int HEAD_WOW = 2;
    public const int HEAD_SMILE = 3;

    public static AppData apdat_ = null!;
    public static int callGetSkillValueCount_, callGetParamCount_;

    /// <summary>0: a friend's employee.</summary>
    public sbyte friend_ = 1;

    public string name_ = "";
    public int imgHead_, imgBody_, imgArm_;

    /// <summary>Cooking, service and speed without items and skills.</summary>
    public int[] param_ = [];

    public int physicalMax_;

    /// <summary>A month's pay.</summary>
    public int salary_;

    public int contractMoney_;

    /// <summary>What it has learned, as {skill, level}, by skill.</summary>
    public Vector<int[]> learnSkill_ = new();

    /// <summary>The skills that it uses; -1 for none.</summary>
    public int[] skill_ = [-1, -1];

    /// <summary>The skill that is its own and needs no place; -1 for none.</summary>
    public int peculiarSkill_ = -1;

    public int finishSkill_, eventSkill_;

    /// <summary>The current one of <see cref="masterSkill_"/>; -1 for none.</summary>
    public int masterIndex_ = -1;

    /// <summary>What items add to <see cref="param_"/> and to the strength.</summary>
    public int[] addParam_ = new int[PARAM_LENGTH];

    public int addPhysical_;

    /// <summary>Per master trained under: {master, level, experience, how often completed}.</summary>
    public Vector<long[]> masterSkill_ = new();

    /// <summary>0 for the event that it is assigned to.</summary>
    public sbyte[] event_ = [1, 1, 1];

    /// <summary>The place at work that it goes back to after an event; null if it isn't missed anywhere.</summary>
    public Absence? absence_;

    /// <summary>By kind of skill, what the used ones are worth; -1: to be worked out.</summary>
    public int[] skillParamCache_ = [.. Enumerable.Repeat(-1, ClerkSkill.TYPE_ALL)];

    /// <summary>An empty record, to be read from a save.</summary>
    public Clerk() => apdat_ = AppData.GetInstance();

    public Clerk(ClerkModel model) : this()
    {
        name_ = model.name_;
        (imgHead_, imgBody_, imgArm_) = (model.imgHead_, model.imgBody_, model.imgArm_);
        param_ = [.. model.param_];
        (physicalMax_, salary_, contractMoney_) = (model.physical_, model.salary_, model.contractMoney_);
        finishSkill_ = Math.Max(model.finishSkill_, 0);
    }

    public bool IsFriendData() => friend_ == 0;

    public bool IsEmploy() => true;

    public bool IsWorker() => false;

    /// <summary>What fits on a small card: where the family's name comes last, it is left out.</summary>
    public string GetShortName() => name_.TrimStart().Split(' ')[0];

    /// <summary>The looks in one number, as events know them.</summary>
    public int GetModelData() => imgHead_ * 10000 + imgBody_ * 100 + imgArm_;

    /// <summary>The cost of hiring as {one of <c>COST_TYPE_</c>, amount}: money for the able, medals for the best.</summary>
    public int[] GetEmploymentCost() => GetEmploymentCost(GetParam(PARAM_COOK) + GetParam(PARAM_SERVICE) + GetParam(PARAM_SPEED), GetParam(PARAM_PHYSICAL));

    /// <param name="abilities">The sum of all three.</param>
    internal static int[] GetEmploymentCost(int abilities, int strength)
    {
        int sum = abilities + 5 * strength;
        int grade = sum / 100;
        for (int step = 50, total = step; total <= sum; step += 25, total += step)
        {
            grade++;
        }
        return grade switch
        {
            <= 1 => [COST_TYPE_MEDAL, 0],
            <= 3 => [COST_TYPE_MONEY, 9000 * grade],
            <= 9 => [COST_TYPE_MONEY, 7500 * grade * grade + 1500 * grade - 60000],
            _ => [COST_TYPE_MEDAL, 2 * grade - 15],
        };
    }
}
