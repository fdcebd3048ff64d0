using data;
using form;
using game;

namespace Noren.Tests;

/// <summary>Bowls that somebody dreams of, and what becomes of those that nobody orders any more.</summary>
internal sealed partial class RegionRun
{
    /// <summary>So many bowls come between two for a letter.</summary>
    private const int BOWLS_BETWEEN = 3;

    private const int TRIES_FOR_WISH = 400;

    /// <summary>Bowls in the cupboard that he doesn't give away, and what the doctor can make of one.</summary>
    private const int BOWLS_KEPT = 8, POINTS = 0, LOTS = 2;

    private static readonly int[] toppingTerms_ = [Wish.SCR_TOPPING, Wish.SCR_TOOPING_NUM];

    private readonly HashSet<Wish> beyondHim_ = [];

    private int lastWish_;

    /// <summary>Cooks what a letter asks for, if he can. Soup and noodles come first, then the toppings that were named.</summary>
    private bool CookForWish()
    {
        int cooked = Player.count_[Player.COUNT_CREATE_RAMEN];
        if (cooked < lastWish_ + BOWLS_BETWEEN || Player.GetStamina() < Player.GetStaminaMax() / 2
            || Hub.wishList_.FirstOrDefault(wish => wish.IsListUp() && !beyondHim_.Contains(wish) && Array.TrueForAll(wish.script_, CanFulfil)) is not { } wish)
        {
            return false;
        }
        lastWish_ = cooked;
        var guests = Player.GetPrefecture().GetEnableCustomer().ToList();
        var rest = new Wish { script_ = Array.FindAll(wish.script_, term => !toppingTerms_.Contains(term[0])) };
        if (Think(guests, TRIES_FOR_WISH, rest) is not { } plan || Make(plan, Player.GetMainShopInfo(), guests) is not { } bowl)
        {
            beyondHim_.Add(wish);
            return false;
        }
        LayWished(bowl, wish);
        Open(new CheckWishScreen(bowl));
        if (wish.IsListUp())
        {
            beyondHim_.Add(wish);
        }
        return true;
    }

    private static bool CanFulfil(int[] term) => term[0] switch
    {
        Wish.SCR_MAIN_TYPE => term[1] == 0,
        Wish.SCR_SOUP_MATERIAL => CanHave(Hub.soupMaterialList_[term[1]]),
        Wish.SCR_TOPPING => CanHave(Hub.toppingList_[term[1]]),
        _ => true,
    };

    private static void LayWished(RamenRecipe bowl, Wish wish)
    {
        foreach (int[] term in wish.script_.Where(term => term[0] == Wish.SCR_TOPPING))
        {
            var topping = Hub.toppingList_[term[1]];
            if (bowl.topping_.Any(one => one.id_ == topping.id_) || topping.GetNum() < 1 && !Buy(topping, 1))
            {
                continue;
            }
            if (bowl.GetToppingRestNum() < 1)
            {
                int other = Array.FindIndex([.. bowl.topping_], one => !wish.script_.Any(term => term[0] == Wish.SCR_TOPPING && term[1] == one.id_));
                if (other < 0)
                {
                    // It is full of what was wished for.
                    break;
                }
                bowl.RemoveTopping(other, true);
            }
            bowl.LayTopping(new RamenRecipe.Topping(topping.id_, 30, 20, 0, 1, 1));
        }
        bowl.UpdateToppingComboEffect();
    }

    /// <summary>A bowl that sold well once and is on no menu any more becomes points, or lots while there are enough.</summary>
    private void VisitDoctor()
    {
        var stock = Player.ramenRecipe_;
        if (Player.CheckEventFlag(Player.FLAG_OPEN_ANALYSIS) && stock.Size() > BOWLS_KEPT
            && stock.Where(bowl => bowl.IsAnalysis()).MinBy(bowl => bowl.GetWorth()) is { } old)
        {
            Open(new AnalysisScreen(stock, stock.IndexOf(old), Player.GetResearchPointRatio() > 50 ? LOTS : POINTS));
        }
    }
}
