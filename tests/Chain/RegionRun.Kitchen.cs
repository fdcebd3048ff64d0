using data;
using form;
using game;

namespace Noren.Tests;

internal sealed partial class RegionRun
{
    /// <summary>One of so many plans may be for a small pot, which costs less.</summary>
    private const int SIMPLE = 3;

    /// <summary>So hard a bowl is for nobody.</summary>
    private const int EASY = 100;

    /// <summary>Seconds for a step of machine and pot.</summary>
    private const double STEP = 0.05;

    /// <summary>After so many bowls he has seen machine and pot at work, and holds the key that makes them four times as fast.</summary>
    private const int SEEN = 12, HURRY = 4;

    /// <summary>What it is worth to him to boil two things together for the first time, and what he gives up for toppings that may be friends: parts of what a bowl is worth.</summary>
    private const double CURIOSITY = 0.02, SACRIFICE = 0.1;

    /// <summary>By how much toppings raise the price of a bowl.</summary>
    private const double GARNISHED = 1.15;

    private readonly Random dice_ = new(7);

    /// <summary>A plan for a bowl, and what it should be worth to the guests.</summary>
    private sealed record Plan(NoodlesMaterial Flour, NoodlesMaterial Brine, int Thickness, SoupMaterial[] Soup, int Dish, double Worth);

    /// <summary>The shop stands still, the clock on the wall doesn't.</summary>
    private void Ponder(double seconds)
    {
        diary_.Seconds += seconds;
        play_.Host.Clock.Turn((long)(seconds * 1000));
        if (seconds >= ANSWERS)
        {
            diary_.Look();
        }
    }

    private static bool CanHave(BaseDataExt goods) => goods.GetNum() > 0 || goods.stockFlag_ == 0 && CanPay(goods, 1);

    private static bool CanPay(BaseDataExt goods, int count) =>
        goods.GetShopBuyPrice() * count <= (goods.IsShopPriceTypeMedal() ? Player.GetResearchPoint() : Player.GetMoney() / 2);

    /// <summary>At the grocer's or in the item shop.</summary>
    private static bool Buy(BaseDataExt goods, int count)
    {
        long price = (long)goods.GetShopBuyPrice() * count;
        if (goods.stockFlag_ != 0 || !goods.AddCheck(count) || !CanPay(goods, count))
        {
            return false;
        }
        if (goods.IsShopPriceTypeMedal())
        {
            Player.AddResearchPoint(-(int)price);
        }
        else
        {
            Player.AddMoney(Player.MONEY_TYPE_OTHER, -price);
        }
        goods.Add(count);
        return true;
    }

    /// <summary>Tries combinations and takes the best for those who eat there.</summary>
    /// <param name="wish">What the bowl must be; null if it may be anything.</param>
    private Plan Think(IReadOnlyList<Customer> guests, int tries, Wish wish = null)
    {
        NoodlesMaterial[] noodles = [.. Hub.noodlesMaterialList_.Where(CanHave)];
        NoodlesMaterial[] flours = [.. noodles.Where(one => one.type_ == NoodlesMaterial.TYPE_WHEAT)], brines = [.. noodles.Where(one => one.type_ == NoodlesMaterial.TYPE_BRINE)];
        SoupMaterial[] soups = [.. Hub.soupMaterialList_.Where(CanHave)];
        if (flours.Length == 0 || soups.Length == 0)
        {
            return null;
        }
        int slots = SubForm.GetCookSoupMax(), thin = 2 - Player.state_[Player.STATE_THICK_MINUS].Get(), thick = 2 + Player.state_[Player.STATE_THICK_PLUS].Get();
        var shop = Player.GetMainShopInfo();
        Plan best = null;
        for (int i = 0; i < tries; i++)
        {
            var flour = flours[dice_.Next(flours.Length)];
            var brine = brines.Length == 0 ? null : brines[dice_.Next(brines.Length)];
            var soup = Enumerable.Range(0, guests.Count == 0 || i % SIMPLE == 0 ? dice_.Next(1, slots + 1) : slots).Select(_ => soups[dice_.Next(soups.Length)]).ToArray();
            int dish = 0, thickness = dice_.Next(thin, thick + 1);
            if (best != null && i % 2 == 0)
            {
                // He goes on from the best idea so far and puts something else into the pot.
                (flour, brine, thickness) = (best.Flour, best.Brine, best.Thickness);
                soup = [.. best.Soup.Skip(1).Append(soup[0]), .. soup.Skip(1).Take(dice_.Next(slots - best.Soup.Length + 1))];
            }
            // What cooks slowly goes in first.
            soup = [.. soup.OrderByDescending(one => one.boilType_)];
            var bowl = Imagine(flour, brine, thickness, soup, dish);
            if (StaminaOf(bowl) > Player.GetStamina() || wish?.Check(bowl) == false)
            {
                continue;
            }
            double worth = Judge(bowl, guests, shop, GARNISHED) * (1 + CURIOSITY * CountUntried(soup));
            best = best == null || worth > best.Worth ? new(flour, brine, thickness, soup, dish, worth) : best;
        }
        return best;
    }

    /// <summary>The contest for which he cooks; null if any would do.</summary>
    private EventEntry goal_;

    private static int Haste => Player.count_[Player.COUNT_CREATE_RAMEN] < SEEN ? 1 : HURRY;

    private static int CountUntried(SoupMaterial[] soup) => soup.Distinct().Sum(one => soup.Distinct().Count(other => other.id_ < one.id_ && one.combo_[other.id_] == SoupMaterial.COMBO_NO));

    private static int StaminaOf(RamenRecipe bowl) => bowl.noodles_.GetStamina() + bowl.soup_.GetStamina();

    /// <summary>Makes noodles, soup and bowl, and lays toppings while they make it better.</summary>
    private RamenRecipe Make(Plan plan, StoreInfo shop, IReadOnlyList<Customer> guests)
    {
        foreach (var need in new CookMaterial[] { plan.Flour, plan.Brine }.Concat(plan.Soup).Where(one => one != null).GroupBy(one => one))
        {
            if (need.Key.GetNum() < need.Count() && !Buy(need.Key, need.Count() - need.Key.GetNum()))
            {
                return null;
            }
        }
        Ponder(20);
        var work = new NoodlesRecipe.WorkNoodles();
        work.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_WHEAT] = work.wheats_.IndexOf(plan.Flour);
        work.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_BRINE] = work.brines_.IndexOf(plan.Brine);
        work.recipe_[NoodlesRecipe.WorkNoodles.RECIPE_THICK] = plan.Thickness;
        var machine = new NoodleMaking(work);
        for (int i = 0; i < 10_000 && machine.Phase != NoodleMaking.Step.Done; i++)
        {
            machine.Update();
            Ponder(STEP / Haste);
        }
        var noodles = machine.TakeOut();
        noodles.UpdateNewRecord();
        Player.noodlesRecipes_.Add(noodles);
        var pot = new SoupMaking(plan.Soup.Length);
        foreach (var material in plan.Soup)
        {
            pot.PutIn(material, true);
            Ponder(2);
            Run(pot, SoupMaking.Step.Idle);
        }
        pot.Complete(20);
        Run(pot, SoupMaking.Step.Done);
        var soup = pot.TakeOut();
        soup.UpdateNewRecord();
        Player.soupRecipe_.Add(soup);
        return Finish(noodles, soup, shop, guests);
    }

    private void Run(SoupMaking pot, SoupMaking.Step until)
    {
        for (int i = 0; i < 10_000; i++)
        {
            pot.Update();
            Ponder(STEP / Haste);
            if (pot.Phase == until)
            {
                return;
            }
        }
    }

    /// <summary>The bowl itself is made on the game's screens.</summary>
    private RamenRecipe Finish(NoodlesRecipe noodles, SoupRecipe soup, StoreInfo shop, IReadOnlyList<Customer> guests)
    {
        int before = Player.ramenRecipe_.Size();
        var form = new BowlScreen(noodles, soup);
        play_.Open(form);
        owner_.Answer();
        if (Player.ramenRecipe_.Size() <= before)
        {
            return null;
        }
        var bowl = Player.ramenRecipe_.LastElement();
        Dress(bowl, shop, guests);
        bowl.UpdateNewRecord();
        diary_.Look();
        return bowl;
    }

    /// <summary>Lays toppings as long as the guests don't like the bowl less, can pay it, and the cook manages it; best of all some that have never lain together.</summary>
    private void Dress(RamenRecipe bowl, StoreInfo shop, IReadOnlyList<Customer> guests)
    {
        // What he took from the shelf without thinking goes back.
        while (bowl.topping_.Size() > 0 && bowl.RemoveTopping(0, true))
        {
        }
        while (bowl.GetToppingRestNum() > 0)
        {
            double worth = Judge(bowl, guests, shop);
            (int Finds, double Worth, ToppingMaterial Topping) best = (0, worth, null);
            foreach (var topping in Hub.toppingList_.Where(CanHave))
            {
                bowl.AddTopping(new RamenRecipe.Topping(topping.id_, 30, 20, 0, 1, 1));
                bowl.UpdateToppingComboEffect();
                double with = Judge(bowl, guests, shop);
                int finds = CountFinds(bowl);
                best = with >= (finds > 0 && worth > 0 ? worth * (1 - SACRIFICE) : worth) && (finds, with).CompareTo((best.Finds, best.Worth)) >= 0 ? (finds, with, topping) : best;
                int place = Enumerable.Range(0, bowl.topping_.Size()).First(i => bowl.topping_.Get(i).id_ == topping.id_);
                bowl.RemoveTopping(place, true);
                topping.Add(-1);
            }
            if (best.Topping is not { } chosen || chosen.GetNum() < 1 && !Buy(chosen, 1))
            {
                return;
            }
            bowl.LayTopping(new RamenRecipe.Topping(chosen.id_, 20 + dice_.Next(30), 10 + dice_.Next(20), 0, 1, 1));
            var pairs = new ToppingPairs(bowl);
            while (!pairs.IsOver)
            {
                pairs.Update();
            }
            bowl.UpdateToppingComboEffect();
            Ponder(8);
        }
    }

    /// <summary>What its toppings do together that he has never seen.</summary>
    private static int CountFinds(RamenRecipe bowl) => bowl.toppingSkill_.Count(skill => skill.moves_.IsEmpty())
        + bowl.topping_.SelectMany(topping => topping.combo_).Select(pair => pair[0]).Distinct().Count(pair => Hub.toppingComboList_[pair].find_ != 0);

    /// <summary>For whoever cooks at contests. The goods in a bowl grow, and it gets harder with them, so that it begins below what he can do.</summary>
    private static bool IsTooHard(RamenRecipe bowl) => bowl.GetDifficult() * 6 / 5 > Mastered;

    /// <summary>How hard a bowl his best cook manages.</summary>
    private static int Mastered => Math.Max(Player.waitingRoom_.Concat(HomeCooks.Select(cook => cook.clerk_)).Select(Skill).DefaultIfEmpty(0).Max(), EASY);

    private static bool CanCook(StoreInfo shop, RamenRecipe bowl) => shop == null || shop.clerk_.Size() == 0 || shop.clerk_
        .Where(clerk => clerk.mainCategory_ == HumanClerk.MAIN_CATEGORY_COOKING).All(clerk => !clerk.clerk_.CheckDifficult(bowl));

    /// <summary>What the guests will pay for it, the more the better they like it. What the cooks there can't manage is worth a quarter.</summary>
    /// <param name="dearer">By how much its price will still rise.</param>
    private double Judge(RamenRecipe bowl, IReadOnlyList<Customer> guests, StoreInfo shop, double dearer = 1)
    {
        if (guests.Count == 0)
        {
            // A jury doesn't ask for the price; but a cook who can't manage the bowl spoils most of it.
            double value = bowl.GetWorth();
            return IsTooHard(bowl) ? 1 / value : goal_ == null ? value : goal_.Judge(bowl).Score + value / RamenRecipe.GetMaxParam();
        }
        return guests.Sum(guest => Judge(bowl, guest, dearer)) / guests.Count / (CanCook(shop, bowl) ? 1 : 4);
    }

    /// <summary>Whoever isn't a regular yet becomes one by what he likes best.</summary>
    private static double Judge(RamenRecipe bowl, Customer guest, double dearer = 1)
    {
        double price = bowl.GetSalePrice() * dearer;
        // What nobody can pay yet should at least be cheap.
        return price > guest.GetShowParam(Customer.PARAM_BUDGET) ? -price / 1e6
            : Math.Min(HumanCustomer.RatingRamen(bowl, guest, false), 200) * (0.5 + Math.Min(price, 3000) / 1000.0) * (guest.IsRegular() ? 1 : 1 + HumanCustomer.GetLikeRamenScore(bowl, guest) / 5.0);
    }

    private static RamenRecipe Imagine(NoodlesMaterial flour, NoodlesMaterial brine, int thickness, SoupMaterial[] materials, int dish)
    {
        int thinner = 2 - thickness;
        var noodles = new NoodlesRecipe
        {
            wheatIndex_ = flour.id_, brineIndex_ = brine?.id_ ?? -1, thickType_ = thickness, shapeType_ = brine?.brineShape_ ?? 0,
            flavor_ = flour.GetParam(0) + (brine?.GetParam(0) ?? 0) + 2 * thinner, texture_ = flour.GetParam(1) + (brine?.GetParam(1) ?? 0) - 2 * thinner,
        };
        var soup = new SoupRecipe(materials.Length);
        for (int slot = 0; slot < materials.Length; slot++)
        {
            soup.materials_[slot] = materials[slot].id_;
            float bonus = 0;
            for (int other = 0; other <= slot; other++)
            {
                foreach (var affinity in Hub.soupAffinityList_)
                {
                    // Who knows the pairs uses them; the others are tried by chance.
                    bonus += other != slot && materials[slot].combo_[materials[other].id_] == SoupMaterial.COMBO_OK && affinity.CheckAffinity(materials[slot], materials[other]) ? 0.2f : 0;
                }
            }
            for (int taste = 0; taste < 8; taste++)
            {
                int own = materials[slot].GetParam(taste);
                soup.AddParam(taste, own + (int)(own * bonus));
                for (int time = 0; time < materials.Length - slot; time++)
                {
                    soup.AddParam(taste, materials[slot].GetBoilParam(taste, time));
                }
            }
        }
        var bowl = new RamenRecipe(noodles, soup) { mainType_ = dish };
        for (int taste = 0; taste < 8; taste++)
        {
            for (int kind = 0; kind < 4; kind++)
            {
                foreach (int[] gain in Hub.ramenCalcList_[taste].GetParam(kind, soup, noodles))
                {
                    bowl.AddParam(gain[0], gain[1]);
                }
            }
        }
        return bowl;
    }
}
