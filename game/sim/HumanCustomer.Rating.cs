namespace game;

/// <summary>What the guest thinks of a bowl.</summary>
public partial class HumanCustomer
{
    /// <summary>By how many percent an aura raises the score.</summary>
    private static readonly int[] AURA_RATIO = [150, 200, 250, 300];

    /// <summary>Whoever has eaten no more of a bowl, in percent, gives it fewer points.</summary>
    private const int LEFT_OVER = 74;

    /// <summary>Where hearts rise, over the feet of somebody who sits.</summary>
    private const int HEAD = 24;

    public int RatingMenu(RamenRecipe r) => RatingRamen(r, GetModel(), true);

    public int RatingRamen(RamenTicket r) => RatingRamen(r, GetModel(), true);

    /// <summary>How a bowl tastes to a kind of guest: its favourites, and its demands on the bowl.</summary>
    /// <param name="r">A recipe or an order.</param>
    /// <param name="random">Takes the mood of the day into account.</param>
    public static int RatingRamen(object r, Customer c, bool random)
    {
        float score = r is RamenTicket order ? c.GetLikePoint(null, order) : c.GetLikePoint((RamenRecipe)r);
        int demands = 0;
        foreach (int demand in c.ramenParam_)
        {
            demands += demand > 0 ? 1 : 0;
        }
        for (int i = 0; i < c.ramenParam_.Length; i++)
        {
            if (c.GetShowRamenParam(i) is > 0 and int wanted)
            {
                int value = r is RamenTicket ticket ? ticket.param_[i] : ((RamenRecipe)r).GetParam(i, true);
                score += Customer.ENABLE_RATIO / Math.Max(demands, 1) * value / wanted;
            }
        }
        return random ? Lib.GetRatioValue((int)score, 80, 100) : (int)score;
    }

    public int GetLikeRamenScore(object recipe) => GetLikeRamenScore(recipe, GetModel());

    /// <summary>How close a recipe or an order comes to the favourite bowl, up to 10.</summary>
    public static int GetLikeRamenScore(object recipe, Customer c)
    {
        (int main, SoupRecipe? soup, NoodlesRecipe? noodles) = recipe switch
        {
            RamenRecipe r => (r.mainType_, r.soup_, r.noodles_),
            RamenTicket t => (t.mainType_, t.soup_, t.noodles_),
            _ => (-1, null, null),
        };
        int score = (main == c.ramen_[Customer.RAMEN_MAIN_TYPE] ? 4 : 0)
            + (soup?.GetFeatureIndex() == c.ramen_[Customer.RAMEN_S_TYPE] ? 2 : 0)
            + (noodles?.thickType_ == c.ramen_[Customer.RAMEN_N_THICK] ? 1 : 0)
            + (noodles?.shapeType_ == c.ramen_[Customer.RAMEN_N_SHAPE] ? 1 : 0);
        return score == 8 ? 10 : score;
    }

    /// <summary>Whether a kind of guest can't finish a bowl in its shop.</summary>
    public static bool LeavesOver(Customer c, RamenRecipe r)
    {
        var order = new RamenTicket();
        order.SetTicketInfo(r, 0);
        int bite = WithAppetite(c, c.GetShowParam(Customer.PARAM_EAT_SPEED)).Raised(r.Shop.GetStorePartsEffect(StoreParts.EFFECT_TYPE_EAT_SPEED));
        return Lib.GetRatio(bite * EAT_TIME_MAX, order.GetEatVolume()) <= LEFT_OVER;
    }

    /// <summary>Rates the bowl just eaten.</summary>
    /// <returns>The next step of the meal.</returns>
    private int Rate(Meal meal, StoreInfo store)
    {
        int taste = reviewer_ == 0 ? GetCriticScore(store) : RatingRamen(Ticket) + sideAdd_ / 10;
        if (reviewer_ == 1)
        {
            sideAdd_ = 0;
            AddRegular(store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_REGULAR) + 10 * GetLikeRamenScore(Ticket));
        }
        int item = apdat_.player_.GetUseCustomerItem(ItemData.CUSTOMER_TYPE_POINT_UP)?.effectValue_ ?? 0;
        int depth = RamenRecipe._getParamRank(false, Ticket.param_[0]);
        int score = taste + taste * item / 100 + taste * store.GetEquipOtherEffect(StoreEquip.O_TYPE_GUEST_POINT_UP) / 100
            + taste * evaluationRatio_ / 100 + GetSkillPoints() + Lib.GetRand(depth, 2 * depth)
            + store.GetStorePartsEffect(StoreParts.EFFECT_TYPE_GRADING) + (GetTable()?.GetTableCompatiPoint(GetModel()) ?? 0);
        TakeSkillEffects();
        score = IsAura() ? score * AURA_RATIO[aura_] / 100 : score;
        if (reviewer_ == 0)
        {
            meal.Score = score;
            return score >= 80 ? Meal.DELIGHT : Meal.SHOW_SCORE;
        }
        if (meal.Ratio <= LEFT_OVER)
        {
            SetRandomFukidashi(LEFT_OVER_BALLOONS, 20);
            score *= meal.Ratio;
            score = score <= 499 ? Lib.GetRand(1, 5) : score / 100;
        }
        meal.Score = score;
        int pass = GetModel().PassPoint();
        if (score >= pass)
        {
            apdat_.AddHearts(Map, GetDrawPos()[0], GetDrawPos()[1] - HEAD, score);
            return score >= 80 ? Meal.DELIGHT : Meal.SHOW_SCORE;
        }
        if (Lib.Random(4) == 0)
        {
            SetFeelingIcon(Lib.GetRatio(score, pass) <= 49 ? 5 : 0, 20);
        }
        return Meal.LEAVE;
    }

    private int GetCriticScore(StoreInfo store)
    {
        if (apdat_.player_.GetEntryReview() is not { } review)
        {
            return 0;
        }
        int best = 0;
        foreach (RamenRecipe recipe in store.menu_)
        {
            best = Math.Max(best, review.GetRamenScore(recipe));
        }
        return Math.Max(Lib.GetRatioValue(best, 80, 120), 5);
    }

    /// <summary>Toppings may please those who like the soup, or men, or women.</summary>
    private int GetSkillPoints()
    {
        Customer model = GetModel();
        int points = 0;
        if (Ticket.soup_ != null && Ticket.GetRamenSkill(RamenSkill.TYPE_GRADING)?.taste_ == model.ramen_[Customer.RAMEN_S_TYPE])
        {
            points += GetSkillValue(RamenSkill.TYPE_GRADING);
            AddRegular(5);
        }
        int gender = model.gender_ == Customer.GENDER_MAN ? RamenSkill.TYPE_MAN : RamenSkill.TYPE_WOMAN;
        if (Ticket.GetRamenSkill(gender) != null)
        {
            points += GetSkillValue(gender);
            AddRegular(5);
        }
        return points;
    }

    private void TakeSkillEffects()
    {
        if (Ticket.GetRamenSkill(RamenSkill.TYPE_DASH) != null)
        {
            (dashTime_, dashRatio_) = (400, GetSkillValue(RamenSkill.TYPE_DASH));
        }
        if (Ticket.GetRamenSkill(RamenSkill.TYPE_INTEREST) != null)
        {
            AddInterest(GetSkillValue(RamenSkill.TYPE_INTEREST) * 300 / 100);
        }
    }

    private int GetSkillValue(int type) => Ticket.GetSkillValue(type)[0];

    private void AddRegular(int points)
    {
        if (reviewer_ == 1)
        {
            GetModel().AddRegularCount(points, Ticket);
        }
    }

    /// <summary>The table at which the guest sits, or null.</summary>
    private ShopChip.Store.Parts? GetTable() => (GetUnderChip() as ShopChip)?.store_?.parts_;
}
