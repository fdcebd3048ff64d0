using System.Diagnostics.CodeAnalysis;

namespace game;

/// <summary>From the boiler to the finished bowl.</summary>
public partial class HumanClerk
{
    /// <summary>How many portions go at once.</summary>
    private int GetPortions(int skillType) => GetInNoodlesNum() + clerk_.GetSkillValue(skillType);

    private bool BoilNoodles(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_BOIL) is not { } boiler)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, boiler, ref work.SetOut) || !Animate(work, dir_ == 0 ? RESCLERK_SEB_DROP_NOODLES_UP : RESCLERK_SEB_DROP_NOODLES_LEFT))
        {
            return false;
        }
        ShopChip.Equip machine = boiler.Equipment;
        int count = Math.Min(Math.Min(GetPortions(ClerkSkill.TYPE_BOIL_NOODLE), machine.GetEmptyNoodlesNum()), order_.Size());
        for (int i = 0; i < count; i++)
        {
            machine.AddNoodles(order_.ElementAt(0), this);
            order_.RemoveElementAt(0);
        }
        clerk_.AddExp(Clerk.EXP_TYPE_BOIL_NOODLES, count, this);
        return (machine.GetEmptyNoodlesNum() == 0 || order_.Size() == 0) && Leave();
    }

    /// <summary>Whether everything is still there that four commands need to bring noodles into bowls.</summary>
    private bool FindKitchen([NotNullWhen(true)] out ShopChip? boiler, [NotNullWhen(true)] out ShopChip? stove, [NotNullWhen(true)] out ShopChip? worktop)
    {
        (boiler, stove, worktop) = (GetUseChip(StoreEquip.TYPE_BOIL), GetUseChip(StoreEquip.TYPE_STOVE), GetUseChip(StoreEquip.TYPE_WORKTOP));
        return boiler != null && stove != null && worktop != null;
    }

    private bool DrawTheSoup(MachineWork work)
    {
        if (!FindKitchen(out var boiler, out var stove, out var worktop))
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, stove, ref work.SetOut) || !Animate(work, dir_ == 0 ? RESCLERK_SEB_DRAW_THE_SOUP_UP : RESCLERK_SEB_DRAW_THE_SOUP_LEFT))
        {
            return false;
        }
        int count = Math.Min(CountBoiled(boiler.Equipment), worktop.Equipment.GetModel()?.workTopNum_ ?? 0);
        carrySoup_ = new int[count];
        int soup = 0;
        foreach (ShopChip.Equip.Obj basket in boiler.Equipment.objects_)
        {
            if (soup < count && IsBoiled(basket) && basket.ticket_ is { } ticket)
            {
                carrySoup_[soup++] = ticket.GetSoupFeatureIndex();
                TakeSoup(stove.Equipment);
            }
        }
        return Finish();
    }

    private static void TakeSoup(ShopChip.Equip stove)
    {
        foreach (ShopChip.Equip.Obj pot in stove.objects_)
        {
            if (pot.count_ > 0)
            {
                pot.count_--;
                return;
            }
        }
    }

    /// <summary>Pours the soups into bowls: several in the first go, then one by one.</summary>
    private bool OpenBowl(BowlWork work)
    {
        if (!FindKitchen(out _, out _, out var worktop) || carrySoup_ is not { Length: > 0 })
        {
            return GiveUp();
        }
        if (work.Step == 0)
        {
            if (!IsOnTheWay(work, worktop, ref work.SetOut))
            {
                int portions = GetPortions(ClerkSkill.TYPE_TECHNIQUE);
                work.Portions = portions < carrySoup_.Length ? carrySoup_.Length - 1 : portions;
            }
            return false;
        }
        if (!Animate(work, RESCLERK_SEB_POUR_THE_SOUP_2_UP + dir_))
        {
            return false;
        }
        HoldLastFrame();
        foreach (ShopChip.Equip.Obj place in worktop.Equipment.objects_)
        {
            if (place.step_ == 0 && work.Poured < carrySoup_.Length)
            {
                (place.step_, place.soupColor_) = (1, carrySoup_[work.Poured++]);
                if (work.Poured >= work.Portions)
                {
                    break;
                }
            }
        }
        return work.Poured >= carrySoup_.Length && Finish();
    }

    /// <summary>Takes the noodles out, those that have boiled longest first.</summary>
    private bool DrainNoodles(MachineWork work)
    {
        if (!FindKitchen(out var boiler, out _, out _) || carrySoup_ == null)
        {
            return GiveUp();
        }
        if (work.Step == 0)
        {
            if (!IsOnTheWay(work, boiler, ref work.SetOut))
            {
                int count = 0;
                while (count < carrySoup_.Length && FindLongestBoiled(boiler.Equipment) is { ticket_: { } boiled } basket)
                {
                    order_.AddElement(boiled);
                    basket.ticket_ = null;
                    count++;
                }
                clerk_.AddExp(Clerk.EXP_TYPE_HOT_WATER_LIMIT, count, this);
                hotWaterLimit_ = apdat_.resHead_.img[clerk_.imgHead_].name_.Contains("_w_") ? 1 : 0;
            }
            return false;
        }
        if (!Animate(work, RESCLERK_SEB_HOT_WATER_LIMIT_0 + hotWaterLimit_))
        {
            return false;
        }
        HoldLastFrame();
        carrySoup_ = null;
        return Finish();
    }

    private bool PutTheNoodles(BowlWork work)
    {
        if (!FindKitchen(out _, out _, out var worktop))
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, worktop, ref work.SetOut))
        {
            return false;
        }
        Vector<ShopChip.Equip.Obj> places = worktop.Equipment.objects_;
        int portions = GetPortions(ClerkSkill.TYPE_TECHNIQUE);
        bool end = Animate(work, RESCLERK_SEB_PUT_THE_NOODLE_0_UP + dir_ + 4 * hotWaterLimit_);
        if (GetMark() == MARK_TAKE)
        {
            int shown = 0;
            foreach (ShopChip.Equip.Obj place in places)
            {
                if (place.ticket_ == null && shown++ < portions)
                {
                    place.step_ = 0;
                }
            }
        }
        if (!end)
        {
            return false;
        }
        while (portions-- > 0 && FindOrder(RamenTicket.STATE_BOIL_END) is { } ticket)
        {
            clerk_.AddExp(Clerk.EXP_TYPE_NOODLES_IN_BOWL, this);
            order_.RemoveElement(ticket);
            if (FindEmptyPlace(places) is { } place)
            {
                (place.ticket_, place.step_, place.soupColor_) = (ticket, 0, -1);
                ticket.state_ = RamenTicket.STATE_IN_THE_SOUP;
            }
            else
            {
                ticket.human_.ForceGoHome();
            }
        }
        return FindOrder(RamenTicket.STATE_BOIL_END) == null && Leave();
    }

    private bool FinishRamen(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_WORKTOP) is not { } worktop)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, worktop, ref work.SetOut) || !Animate(work, RESCLERK_SEB_SETOUT_FINISH_UP + dir_))
        {
            return false;
        }
        HoldLastFrame();
        int count = 0;
        foreach (ShopChip.Equip.Obj place in worktop.Equipment.objects_)
        {
            if (place.ticket_ is { } ticket)
            {
                ticket.state_ = RamenTicket.STATE_COMPLETE;
                FinishEffect(ticket);
                count++;
            }
        }
        clerk_.AddExp(Clerk.EXP_TYPE_FINISH_RAMEN, count, this);
        return Finish();
    }

    /// <summary>A good cook raises what the bowl is worth; a bowl that is too hard loses most of it.</summary>
    public void FinishEffect(RamenTicket t)
    {
        if (t.IsEnemyTicket())
        {
            return;
        }
        bool hard = clerk_.CheckDifficult(t), boosted = finishBoostCount_ > 0;
        int ratio = clerk_.GetRamenFinishRatio(t, 150), skill = clerk_.GetSkillValue(ClerkSkill.TYPE_FINISH_UP);
        finishBoostCount_ -= boosted ? 1 : 0;
        for (int i = 0; i < t.param_.Length; i++)
        {
            int value = hard ? t.param_[i] / 4 : ratio * t.param_[i] / 100;
            value = boosted ? value * 120 / 100 : value;
            t.param_[i] = value + value * skill / 100;
        }
        if (hard && feelingIcon_ == -1)
        {
            SetFeelingIcon(0, 20);
        }
    }

    /// <summary>Cooks all the dishes that were ordered; halfway through the animation starts over once.</summary>
    private bool CookSideFood(MachineWork work)
    {
        if (GetUseChip(StoreEquip.TYPE_FOOD) is not { } station)
        {
            return GiveUp();
        }
        if (IsOnTheWay(work, station, ref work.SetOut))
        {
            return false;
        }
        ShopChip.Equip machine = station.Equipment;
        bool end = Animate(work, machine.dir_ == 2 ? RESCLERK_SEB_COOK_SIDE_MENU_RIGHT : RESCLERK_SEB_COOK_SIDE_MENU_LEFT);
        if (work.Again == 0 && GetMark() == MARK_TAKE)
        {
            (work.Time, work.Again, frame_) = (0, 1, 0);
            return false;
        }
        if (!end)
        {
            return false;
        }
        for (int i = sideOrder_.Size() - 1; i >= 0; i--)
        {
            if (IsFood(sideOrder_.ElementAt(i)))
            {
                machine.sideOrder_.AddElement(sideOrder_.ElementAt(i));
                sideOrder_.RemoveElementAt(i);
            }
        }
        return Leave();
    }

    private static bool IsBoiled(ShopChip.Equip.Obj basket) => basket.ticket_?.state_ == RamenTicket.STATE_BOIL_END;

    private static int CountBoiled(ShopChip.Equip boiler)
    {
        int count = 0;
        foreach (ShopChip.Equip.Obj basket in boiler.objects_)
        {
            count += IsBoiled(basket) ? 1 : 0;
        }
        return count;
    }

    private static ShopChip.Equip.Obj? FindLongestBoiled(ShopChip.Equip boiler)
    {
        ShopChip.Equip.Obj? longest = null;
        foreach (ShopChip.Equip.Obj basket in boiler.objects_)
        {
            if (IsBoiled(basket) && (longest == null || basket.count_ > longest.count_))
            {
                longest = basket;
            }
        }
        return longest;
    }

    private static ShopChip.Equip.Obj? FindEmptyPlace(Vector<ShopChip.Equip.Obj> places)
    {
        foreach (ShopChip.Equip.Obj place in places)
        {
            if (place.ticket_ == null)
            {
                return place;
            }
        }
        return null;
    }
}
