namespace game;

/// <summary>The bowl at rallies and festivals, made by a team of clerks.</summary>
public partial class RamenRecipe
{
    /// <summary>The places of <see cref="GetEventEffect"/>.</summary>
    public const int POINT_MAIN = 0;
    public const int POINT_WOMAN = 1;
    public const int POINT_MAN = 2;
    public const int POINT_EAT = 3;

    private static readonly int[] eventEffect_ = new int[4];

    /// <summary>A copy to take along to an event. It belongs to no shop any more, but is as good, as hard and as dear as the shop's cooks and crockery make it.</summary>
    public RamenRecipe GetCopyToGo()
    {
        var copy = GetCopy();
        // The tastes come first, since the others are worked out from them.
        for (int taste = 0; taste < PARAM_LIST.Length; taste++)
        {
            copy.itemParam_[ITEM_PARAM_DEPTH + taste][0] += GetParam(taste, false) - copy.GetParam(taste, false);
        }
        // At home toppings grow better with each sale, and harder: whoever could cook it as it set out can do so to the end.
        copy.itemParam_[ITEM_PARAM_DIFFICULT][KEPT] = GetDifficult();
        copy.itemParam_[ITEM_PARAM_SALE_PRICE][0] += GetSalePrice() - copy.GetSalePrice();
        return copy;
    }

    public int DifficultDiv(int param, Vector<Clerk> clerks, int eventType)
    {
        var team = false;
        foreach (var clerk in clerks)
        {
            if (clerk.event_[eventType] == 0)
            {
                team = true;
                if (clerk.CheckDifficult(this))
                {
                    return param / 4;
                }
            }
        }
        return team ? param : 0;
    }

    public int GetEventTaste(Vector<Clerk> clerks, int eventType) => DifficultDiv(GetTaste(false), clerks, eventType);

    public int GetEventCharm(Vector<Clerk> clerks, int eventType) => DifficultDiv(GetCharm(false), clerks, eventType);

    public int GetEventParam(int type, Vector<Clerk> clerks, int eventType) => DifficultDiv(GetParam(type, false), clerks, eventType);

    /// <summary>The bonuses by the constants POINT_*; valid until the next call.</summary>
    public int[] GetEventEffect(Vector<Clerk> clerks, int eventType)
    {
        eventEffect_[POINT_MAIN] = GetSkillValue(RamenSkill.TYPE_GRADING)[0];
        eventEffect_[POINT_WOMAN] = GetSkillValue(RamenSkill.TYPE_WOMAN)[0];
        eventEffect_[POINT_MAN] = GetSkillValue(RamenSkill.TYPE_MAN)[0];
        eventEffect_[POINT_EAT] = GetSkillValue(RamenSkill.TYPE_EAT_SPEED)[0];
        for (var i = 0; i < clerks.Size(); i++)
        {
            if (GetActiveSkill(clerks.Get(i), eventType) is { } skill && !IsActiveBefore(clerks, i, skill, eventType))
            {
                eventEffect_[skill.GetCategory()] += skill.effect_;
            }
        }
        return eventEffect_;
    }

    /// <summary>What skills of its toppings and of the team add to the points that somebody gives for it.</summary>
    public int GetEventGain(Customer guest, Vector<Clerk> clerks, int eventType)
    {
        int[] gains = GetEventEffect(clerks, eventType);
        return gains[POINT_MAIN] + gains[guest.gender_ == Customer.GENDER_MAN ? POINT_MAN : POINT_WOMAN];
    }

    private EventSkill? GetActiveSkill(Clerk clerk, int eventType) =>
        clerk.event_[eventType] != 1 && clerk.GetEventSkill() is { } skill && skill.IsActive(this, eventType) ? skill : null;

    /// <summary>A skill counts once, however many clerks of the team have it.</summary>
    private bool IsActiveBefore(Vector<Clerk> clerks, int end, EventSkill skill, int eventType)
    {
        for (var i = 0; i < end; i++)
        {
            if (GetActiveSkill(clerks.Get(i), eventType) == skill)
            {
                return true;
            }
        }
        return false;
    }
}
