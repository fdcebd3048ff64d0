namespace game;

/// <summary>What the bowl is worth. With <c>enemy</c> the pressure of rival shops counts.</summary>
public partial class RamenRecipe
{
    public const int MAIN_PARAM_TASTE = 0;
    public const int MAIN_PARAM_CHARM = 1;
    public const int MAIN_PARAM_DIFFICULT = 2;
    public const int MAIN_PARAM_SALE_PRICE = 3;
    public const int MAIN_PARAM_COST_PRICE = 4;
    public const int MAIN_PARAM_END = 5;

    public static int GetMaxParam() => 9999;

    public void AddParam(int type, int value) => param_[type] = Math.Clamp(param_[type] + value, 0, GetMaxParam());

    public int GetParam(int type) => GetParam(type, true);

    public int GetParam(int type, bool enemy)
    {
        param_[type] = Math.Clamp(param_[type], 0, GetMaxParam());
        var cooked = param_[type] + toppingComboEffect_[type];
        foreach (var topping in topping_)
        {
            cooked += topping.GetMaterial().GetParam(type);
        }
        var finish = type switch
        {
            PARAM_DEPTH => finishEffect_[FinishSkill.TYPE_DEPTH_UP],
            PARAM_FLAVOR => finishEffect_[FinishSkill.TYPE_FLAVOR],
            PARAM_VOLUME => -finishEffect_[FinishSkill.TYPE_VOLUME_DOWN],
            _ => finishEffect_[FinishSkill.TYPE_CHARISMA],
        };
        var param = cooked.Raised(GetClerkSkillValue(ClerkSkill.TYPE_QUALITY_UP)) + finish + itemParam_[ITEM_PARAM_DEPTH + type][0];
        param += IsRaisedByCrockery(type) ? cooked * 20 / 100 : 0;
        param = enemy && parent_?.IsEnemyStore() == false ? param.Lowered(GetRivalEffectParam(type)) : param;
        return Math.Clamp(param, 0, GetMaxParam());
    }

    /// <summary>What the player's shops serve it in makes more of one taste.</summary>
    public bool IsRaisedByCrockery(int type) => parent_?.IsEnemyStore() == false && parent_.GetBowl()[mainType_].effect_ == type;

    public int GetTaste(bool enemy)
    {
        var taste = (GetParam(PARAM_DEPTH, enemy) + GetParam(PARAM_VOLUME, enemy)) / 2;
        taste = apdat_.player_?.GetEconomy()?.GetRamenTaste(taste) ?? taste;
        foreach (var topping in topping_)
        {
            taste += topping.GetMaterial().GetFlavor();
        }
        return taste + GetSkillValue(RamenSkill.TYPE_TASTE)[0]
            + finishEffect_[FinishSkill.TYPE_MAIN_FLAVOR] + itemParam_[ITEM_PARAM_TASTE][0];
    }

    public int GetCharm(bool enemy)
    {
        var charm = (GetParam(PARAM_FLAVOR, enemy) + GetParam(PARAM_CHARISMA, enemy)) / 2;
        charm = apdat_.player_?.GetEconomy()?.GetRamenCharm(charm) ?? charm;
        foreach (var topping in topping_)
        {
            charm += topping.GetMaterial().GetCharm();
        }
        return charm + GetSkillValue(RamenSkill.TYPE_CHARM)[0]
            + finishEffect_[FinishSkill.TYPE_CHARM_UP] + itemParam_[ITEM_PARAM_CHARM][0];
    }

    /// <summary>Taste and charm, by which bowls are compared as a whole.</summary>
    public int GetWorth() => GetTaste(false) + GetCharm(false);

    /// <summary>The shop that sells it, or would.</summary>
    public StoreInfo Shop => parent_ ?? apdat_.player_.GetMainShopInfo();

    /// <summary>Somebody in the kitchen can't cook it well: only a quarter of its tastes comes out.</summary>
    public bool IsTooHard => IsTooHardFor(null, GetDifficult(null));

    /// <summary>The same if it were as hard as that.</summary>
    /// <param name="team">
    /// Cooks it at an event. Then the shop's cooks count only if they sell it, too, and can cook it as it is; without anybody in the team they do as ever.
    /// </param>
    public bool IsTooHardFor(Vector<Clerk>? team, int difficulty)
    {
        if (team == null || team.IsEmpty())
        {
            return Shop.IsOvertaxedBy(difficulty);
        }
        foreach (Clerk clerk in team)
        {
            if (clerk.IsOvertaxedBy(difficulty))
            {
                return true;
            }
        }
        return parent_ is { } shop && shop.IsOvertaxedBy(difficulty) && !shop.IsOvertaxedBy(GetDifficult());
    }

    /// <summary>How hard it is for those who cook it: for a team as it is, for a shop as on its menu, in its own crockery.</summary>
    /// <param name="team">As in <see cref="IsTooHardFor"/>.</param>
    public int GetDifficult(Vector<Clerk>? team) => team == null || team.IsEmpty() ? Shop.GetDifficult(this) : GetDifficult();

    public int GetDifficult()
    {
        if (difficultTmp_ >= 0)
        {
            return difficultTmp_;
        }
        if (itemParam_[ITEM_PARAM_DIFFICULT][KEPT] is > 0 and var kept)
        {
            return kept;
        }
        var difficult = (GetWorth() / 2).Lowered(GetClerkSkillValue(ClerkSkill.TYPE_DIFFICULT));
        difficult = Math.Max(difficult - apdat_.customList_[Custom.TYPE_DIFFICULT_DOWN].GetUpPoint(), 10);
        foreach (var topping in topping_)
        {
            difficult += topping.GetMaterial().GetDifficult();
        }
        return Math.Max(itemParam_[ITEM_PARAM_DIFFICULT][0] + difficult / 2 - finishEffect_[FinishSkill.TYPE_DIFFICULT], 10);
    }

    public int GetSalePrice()
    {
        var price = noodles_.GetSalePrice() + soup_.GetSalePrice();
        price = apdat_.player_?.GetEconomy()?.GetRamenPrice(price) ?? price;
        price = price.Lowered(GetClerkSkillValue(ClerkSkill.TYPE_PRICE_DOWN))
            .Raised(GetSkillValue(RamenSkill.TYPE_PRICE)[0])
            .Raised(GetSkillValue(RamenSkill.TYPE_BUSINESS)[0]);
        price += finishEffect_[FinishSkill.TYPE_SALE_PRICE_UP] + itemParam_[ITEM_PARAM_SALE_PRICE][0]
            - finishEffect_[FinishSkill.TYPE_SALE_PRICE_DOWN];
        price = Math.Max(price, 10);
        foreach (var topping in topping_)
        {
            price += topping.GetMaterial().GetSalePrice(this);
        }
        return price;
    }

    public int GetCostPrice()
    {
        var cost = (noodles_.GetCostPrice() + soup_.GetCostPrice())
            .Lowered(GetClerkSkillValue(ClerkSkill.TYPE_COST_DOWN))
            .Lowered(GetSkillValue(RamenSkill.TYPE_SAVING)[0])
            .Lowered(GetSkillValue(RamenSkill.TYPE_BUSINESS)[1]);
        cost = Math.Max(cost + itemParam_[ITEM_PARAM_COST_PRICE][0] - finishEffect_[FinishSkill.TYPE_COST_PRICE_DOWN], 10);
        foreach (var topping in topping_)
        {
            cost += topping.GetMaterial().GetCostPrice(this);
        }
        return Math.Max(apdat_.player_.GetEconomy()?.GetRamenCost(cost) ?? cost, 10);
    }

    public int GetItemParam(int type) => type switch
    {
        ITEM_PARAM_DIFFICULT => GetDifficult(),
        ITEM_PARAM_SALE_PRICE => GetSalePrice(),
        ITEM_PARAM_TASTE => GetTaste(true),
        ITEM_PARAM_CHARM => GetCharm(true),
        ITEM_PARAM_COST_PRICE => GetCostPrice(),
        >= ITEM_PARAM_DEPTH and < ITEM_PARAM_END => GetParam(type - ITEM_PARAM_DEPTH, true),
        _ => 0,
    };

    public int GetMainParam(int type, bool enemy) => type switch
    {
        MAIN_PARAM_TASTE => GetTaste(enemy),
        MAIN_PARAM_CHARM => GetCharm(enemy),
        MAIN_PARAM_DIFFICULT => GetDifficult(),
        MAIN_PARAM_SALE_PRICE => GetSalePrice(),
        MAIN_PARAM_COST_PRICE => GetCostPrice(),
        _ => 0,
    };

    public int GetClerkSkillValue(int skillType) => parent_?.SumSkill(skillType) ?? 0;

    public int GetRivalEffectParam(int type) =>
        Rivals.GetEffect(parent_, type, static (menu, param) => (menu.sub1_ == param ? 1 : 0) + (menu.sub2_ == param ? 1 : 0));

    public bool IsRivalEffectParam(int type) => GetRivalEffectParam(type) > 0;

    public int GetMedalCost()
    {
        ReadOnlySpan<int> forTopping = [0, 0, 1, 3, 10], forMaterial = [0, 0, 1, 2, 3];
        var cost = 0;
        foreach (var topping in topping_)
        {
            cost += Of(topping.GetMaterial(), forTopping);
        }
        foreach (var slot in soup_.materials_)
        {
            cost += Of(apdat_.soupMaterialList_.At(slot), forMaterial);
        }
        cost += Of(noodles_.GetWheat(), forMaterial) + Of(noodles_.GetBrine(), forMaterial);
        return Math.Max(cost, 1);

        static int Of(CookMaterial? material, ReadOnlySpan<int> medals) =>
            material != null && (uint)material.rare_ < (uint)medals.Length ? medals[material.rare_] : 0;
    }
}
