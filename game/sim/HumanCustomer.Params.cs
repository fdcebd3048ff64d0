namespace game;

/// <summary>What the guest brings along: money, appetite, patience, interest and aura.</summary>
public partial class HumanCustomer
{
    private const int AURA_LV_MAX = 3;
    private const int INTEREST_MAX = 3;

    /// <summary>Guests of each further prefecture eat more, until the tenth: bowls don't grow much after that.</summary>
    private const int HUNGER_MAX = 10;

    /// <summary>The guest's budget, eating speed or patience in a queue. Worked out once a frame.</summary>
    public int GetParam(int type)
    {
        if (paramCache_[type] < 0)
        {
            int value = GetModel().GetShowParam(type);
            value = apdat_.player_.GetEconomy()?.GetCustomerParam(type, value) ?? value;
            value = type switch
            {
                Customer.PARAM_BUDGET when IsUsed(ItemData.CUSTOMER_TYPE_MONEY_UP) => 2 * value,
                Customer.PARAM_LINE_LIMIT when IsUsed(ItemData.CUSTOMER_TYPE_LINE_WAIT_UP) => 2 * value,
                Customer.PARAM_EAT_SPEED when ticket_ != null => GetEatSpeed(value),
                _ => value,
            };
            paramCache_[type] = IsFever() ? 2 * value : value;
        }
        return paramCache_[type];
    }

    /// <summary>How many steps of impatience the guest bears.</summary>
    public int GetPatienceMax()
    {
        int patience = IsUsed(ItemData.CUSTOMER_TYPE_PATIENCE_UP) ? 400 : 200;
        return patience + patience * (GetVisitStore()?.SumSkill(ClerkSkill.TYPE_PATIENCE) ?? 0) / 100;
    }

    public int GetSatietyLevelMax()
    {
        Prefecture home = GetModel().GetPrefecture();
        int max = Math.Min(home.id_ + 1, HUNGER_MAX) * (GetModel().lv_ + 35);
        max += (100 - home.GetAppetiteRatio()) * max / 100;
        return IsUsed(ItemData.CUSTOMER_TYPE_SATIETY_UP) ? max / 2 : max;
    }

    public int GetSatietyRatio() => Lib.GetRatio(satietyLevel_, GetSatietyLevelMax());

    public bool IsFever() => GetVisitStore()?.IsFever() == true;

    public void AddInterest(int add)
    {
        if (add > 0 && IsUsed(ItemData.CUSTOMER_TYPE_INTEREST_UP))
        {
            add += add * 50 / 100;
        }
        else if (add < 0 && IsUsed(ItemData.CUSTOMER_TYPE_INTEREST_DOWN))
        {
            add /= 2;
        }
        int total = Math.Clamp(interestCount_ * INTEREST_RATE + interestValue_ + add, 0, (INTEREST_MAX + 1) * INTEREST_RATE);
        int count = Math.Min(total / INTEREST_RATE, INTEREST_MAX);
        if (count != interestCount_)
        {
            interestEffect_.RemoveAllElements();
            interestEffect_.AddElement([interestCount_, count, 0]);
        }
        (interestCount_, interestValue_) = (count, total - count * INTEREST_RATE);
    }

    public int GetInterestOneRatio() => interestCount_ >= INTEREST_MAX ? 100 : Lib.GetRatio(interestValue_, INTEREST_RATE);

    public bool IsAura() => aura_ != -1;

    public void AddAura() => SetAura(aura_ + 1);

    /// <summary>An aura makes the guest rich and happy.</summary>
    public void SetAura(int lv)
    {
        if (lv > AURA_LV_MAX || lv == aura_)
        {
            return;
        }
        aura_ = lv;
        haveMoney_ += GetParam(Customer.PARAM_BUDGET) * (lv + 1);
        haveMoneyMax_ = Math.Max(haveMoneyMax_, haveMoney_);
    }

    /// <summary>Good service fills a gauge that all guests of the kind share; whoever fills it gets the aura.</summary>
    public void AddAuraChageValue(int val)
    {
        Customer model = GetModel();
        model.auraValue_ += val;
        if (model.auraValue_ > model.GetAuraMax())
        {
            model.auraValue_ = 0;
            AddAura();
        }
    }

    private int GetEatSpeed(int speed)
    {
        int item = apdat_.player_.GetUseCustomerItem(ItemData.CUSTOMER_TYPE_EAT_SPEED_UP)?.effectValue_ ?? 0;
        speed += speed * item / 100 + speed * Math.Max(exerciseEffect_, 0) / 100;
        if (reviewer_ == 0)
        {
            return speed + 200;
        }
        return WithAppetite(GetModel(), speed);
    }

    /// <summary>Where people are tired of ramen they eat slowly.</summary>
    private static int WithAppetite(Customer guest, int speed) => Math.Max(guest.GetPrefecture().GetAppetiteRatio() * speed / 100, 5);

    private static bool IsUsed(int item) => apdat_.player_.GetUseCustomerItem(item) != null;
}
