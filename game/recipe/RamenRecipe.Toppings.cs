namespace game;

/// <summary>Laying toppings, and what they wake together.</summary>
public partial class RamenRecipe
{
    private static readonly int[] skillPoints_ = new int[RamenSkill.TYPE_END], skillValue_ = new int[2];

    public void AddTopping(Topping t)
    {
        topping_.Add(t);
        toppingSkill_ = GetMoveToppingSkills();
        ToppingSort();
    }

    /// <summary>Lays a topping from stock and answers the skills that have woken.</summary>
    public List<RamenSkill> LayTopping(Topping topping)
    {
        var before = toppingSkill_;
        topping.GetMaterial().Add(-1);
        AddTopping(topping);
        List<RamenSkill> woken = [.. toppingSkill_.Where(skill => !before.Contains(skill))];
        woken.ForEach(skill => skill.AddMoveSkill(topping_));
        return woken;
    }

    public bool RemoveTopping(int index) => RemoveTopping(index, false);

    /// <summary>Puts a topping back into stock; false when there is no room for it, unless it is forced.</summary>
    public bool RemoveTopping(int index, bool force)
    {
        if (!Lib.CheckLength(topping_, index) || !force && !topping_.Get(index).GetMaterial().AddCheck(1))
        {
            return false;
        }
        topping_.Get(index).GetMaterial().Add(1);
        TakeOff(topping_.Get(index));
        return true;
    }

    /// <summary>Sells it for less. Toppings are left off, the dearest first, as long as they alone cost too much.</summary>
    public void LowerPrice(int price)
    {
        while (topping_.Sum(PriceOf) > price - 10 && topping_.MaxBy(PriceOf) is { } dearest)
        {
            TakeOff(dearest);
        }
        itemParam_[ITEM_PARAM_SALE_PRICE][0] += price - GetSalePrice();

        int PriceOf(Topping topping) => topping.GetMaterial().GetSalePrice(this);
    }

    private void TakeOff(Topping topping)
    {
        topping_.RemoveElement(topping);
        toppingSkill_ = GetMoveToppingSkills();
        UpdateToppingComboEffect();
    }

    public void ToppingSort()
    {
        for (var i = 0; i < topping_.Size() - 1; i++)
        {
            for (var j = topping_.Size() - 1; j > i; j--)
            {
                if (topping_.Get(i).y_ > topping_.Get(j).y_)
                {
                    var front = topping_.Get(i);
                    topping_.Set(topping_.Get(j), i);
                    topping_.Set(front, j);
                }
            }
        }
    }

    /// <summary>How many more toppings it may take.</summary>
    public int GetToppingRestNum() => apdat_.player_.state_[Player.STATE_TOPPING].Get() - topping_.Size();

    /// <summary>Counts its toppings into a list of {topping, number}.</summary>
    public void GetTakeTopping(Vector<int[]> vec)
    {
        foreach (var topping in topping_)
        {
            if (vec.FirstOrDefault(row => row[0] == topping.id_) is { } known)
            {
                known[1]++;
            }
            else
            {
                vec.Add([topping.id_, 1]);
            }
        }
    }

    /// <summary>The points that the toppings bring for each type of skill; valid until the next call.</summary>
    public int[] GetToppingSkillPoint()
    {
        Array.Clear(skillPoints_);
        foreach (var topping in topping_)
        {
            foreach (var skill in topping.GetMaterial().ramenSkil_)
            {
                if (Lib.CheckLength(skillPoints_, skill[0]))
                {
                    skillPoints_[skill[0]] += skill[1];
                }
            }
        }
        return skillPoints_;
    }

    public Vector<RamenSkill> GetMoveToppingSkills()
    {
        var points = GetToppingSkillPoint();
        var kind = soup_.GetFeatureIndex();
        var best = new RamenSkill?[RamenSkill.TYPE_END];
        foreach (var skill in apdat_.ramenSkillList_)
        {
            var type = skill.type_;
            if (skill.toppingSkill_ <= points[type] && (type == RamenSkill.TYPE_GRADING
                ? skill.taste_ == kind
                : best[type] is not { } other || skill.value1_ + skill.value2_ > other.value1_ + other.value2_))
            {
                best[type] = skill;
            }
        }
        var skills = new Vector<RamenSkill>();
        foreach (var skill in best.OfType<RamenSkill>())
        {
            skills.Add(skill);
        }
        return skills;
    }

    public RamenSkill? GetRamenSkill(int type)
    {
        foreach (var skill in toppingSkill_)
        {
            if (skill.type_ == type)
            {
                return skill;
            }
        }
        return null;
    }

    /// <summary>The sums of both values of the skills of a type; valid until the next call.</summary>
    public int[] GetSkillValue(int type)
    {
        Array.Clear(skillValue_);
        foreach (var skill in toppingSkill_)
        {
            if (skill.type_ == type)
            {
                skillValue_[0] += skill.value1_;
                skillValue_[1] += skill.value2_;
            }
        }
        return skillValue_;
    }

    public void UpdateToppingComboEffect()
    {
        foreach (var topping in topping_)
        {
            topping.combo_ = new();
        }
        var sum = new int[PARAM_LIST.Length];
        foreach (var combo in apdat_.toppingComboList_)
        {
            if (combo.Check(topping_) is not [_, int[] bonus, Vector<int[]> places])
            {
                continue;
            }
            foreach (var place in places)
            {
                topping_.Get(place[0]).combo_.Add([combo.id_]);
            }
            for (var i = 0; i < sum.Length; i++)
            {
                sum[i] += bonus[i];
            }
        }
        toppingComboEffect_ = sum;
    }
}
