namespace game;

/// <summary>A bowl on a menu or on order: what the clerks of its shop and its toppings' skills do for it.</summary>
public interface IBowlSkills
{
    int GetClerkSkillValue(int skillType);

    /// <summary>The sums of both values of the skills of a type; valid until the next call.</summary>
    int[] GetSkillValue(int type);
}
