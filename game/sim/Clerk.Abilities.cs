namespace game;

/// <summary>Abilities and skills.</summary>
public partial class Clerk
{
    /// <summary>An ability with what items and skills add.</summary>
    public int GetParam(int type)
    {
        callGetParamCount_++;
        int value = GetParamPlane(type) + GetAddParam(type);
        if (type != PARAM_PHYSICAL)
        {
            // The kinds of skills that raise one ability have its number.
            value += value * (GetSkillValue(type) + GetSkillValue(ClerkSkill.TYPE_ALL_UP)) / 100;
        }
        return Math.Clamp(value, 0, ClerkModel.PARAM_MAX);
    }

    public int GetParamPlane(int type) => type == PARAM_PHYSICAL ? physicalMax_ : param_[type];

    public int GetAddParam(int type) => type == PARAM_PHYSICAL ? addPhysical_ : addParam_[type];

    /// <summary>An item was used.</summary>
    public void ItemAddParam(int type, int value)
    {
        if (type == PARAM_PHYSICAL)
        {
            addPhysical_ = Math.Max(addPhysical_ + value, 0);
        }
        else
        {
            addParam_[type] = Math.Max(addParam_[type] + value, 0);
        }
    }

    public void AddParam(int type, int value)
    {
        if (type == PARAM_PHYSICAL)
        {
            physicalMax_ += value;
        }
        else
        {
            param_[type] += value;
        }
    }

    /// <summary>What the first used skill of a kind is worth.</summary>
    public int GetSkillValue(int skillType)
    {
        if (skillParamCache_[skillType] < 0)
        {
            callGetSkillValueCount_++;
            skillParamCache_[skillType] = FindSkillValue(skillType);
        }
        return skillParamCache_[skillType];
    }

    /// <summary>Learns a skill, or raises a known one.</summary>
    /// <returns>Whether it was known.</returns>
    public bool AddSkill(int index)
    {
        if (!Lib.CheckLength(apdat_.clerkSkillList_, index))
        {
            return false;
        }
        if (FindLearned(index) is { } known)
        {
            known[1] = Math.Min(known[1] + 1, SKILL_LV_MAX);
            Array.Fill(skillParamCache_, -1);
            return true;
        }
        int place = 0;
        while (place < learnSkill_.Size() && learnSkill_.ElementAt(place)[0] < index)
        {
            place++;
        }
        learnSkill_.InsertElementAt([index, 0], place);
        return false;
    }

    /// <summary>Puts a learned skill into one of the two places where it works.</summary>
    public void UseSkill(int place, int skill)
    {
        skill_[place] = skill;
        Array.Fill(skillParamCache_, -1);
    }

    /// <summary>Whether the skill works already, in a place or as the clerk's own.</summary>
    public bool UsesSkill(int skill) => skill == peculiarSkill_ || skill_.Contains(skill);

    /// <summary>The skill in a place, or null.</summary>
    public ClerkSkill? GetSkill(int i) => Lib.CheckLength(skill_, i) ? SkillAt(skill_[i]) : null;

    public ClerkSkill? GetPeculiarSkill() => SkillAt(peculiarSkill_);

    public bool IsPeculiarSkillLvMax() => FindLearned(peculiarSkill_)?[1] >= SKILL_LV_MAX;

    public FinishSkill GetFinishSkill() => apdat_.finishSkillList_[finishSkill_];

    public EventSkill GetEventSkill() => apdat_.eventSkillList_[eventSkill_];

    /// <summary>How well the clerk can finish a bowl, in percent.</summary>
    /// <param name="o">An order or a recipe.</param>
    /// <param name="over">The most that can come out.</param>
    public int GetRamenFinishRatio(object o, int over) => FinishRatio(over, o switch
    {
        RamenTicket ticket => ticket.GetDifficult(),
        RamenRecipe recipe => recipe.GetDifficult(),
        _ => int.MaxValue,
    });

    /// <summary>Whether the bowl is too hard for the clerk.</summary>
    public bool CheckDifficult(object recipe) => GetRamenFinishRatio(recipe, 100) < 100;

    /// <summary>Whether any bowl as hard as this is.</summary>
    public bool IsOvertaxedBy(int difficulty) => FinishRatio(100, difficulty) < 100;

    private int FinishRatio(int over, int difficulty) => difficulty <= 100 ? 100 : (int)Math.Min(over, GetParam(PARAM_COOK) * 100L / difficulty);

    private int FindSkillValue(int skillType)
    {
        foreach (int[] learned in learnSkill_)
        {
            if (UsesSkill(learned[0]) && SkillAt(learned[0]) is { } skill && skill.type_ == skillType)
            {
                return skill.effect_ + learned[1] * skill.lvupAdd_;
            }
        }
        return 0;
    }

    private int[]? FindLearned(int index)
    {
        foreach (int[] learned in learnSkill_)
        {
            if (learned[0] == index)
            {
                return learned;
            }
        }
        return null;
    }

    private static ClerkSkill? SkillAt(int index) =>
        Lib.CheckLength(apdat_.clerkSkillList_, index) ? apdat_.clerkSkillList_[index] : null;
}
