using data;
using form;
using game;

namespace Noren.Tests;

internal sealed partial class RegionRun
{
    private const int FRAMES_IN_SHOP = 20;

    /// <summary>Steps that somebody trains at the dojo in a month.</summary>
    private int StepsOfMonth => temperament_ == Temperament.Keen ? 10 : 4;

    /// <summary>Improves all that is cooked, as far as it doesn't hurt.</summary>
    private void Strengthen()
    {
        for (int i = 0; i < StepsOfMonth && Player.CheckEventFlag(Player.FLAG_OPEN_STRENGTH); i++)
        {
            var next = Hub.customList_.Where(pupil => pupil.FindObstacle() == null && (!pupil.IsOpen() || CanSpare(pupil))).MinBy(pupil => pupil.exeNum_);
            if (next == null)
            {
                return;
            }
            next.Advance();
            Ponder(2);
        }

        static bool CanSpare(Custom pupil) =>
            pupil.costType_ == Custom.COST_TYPE_MONEY ? pupil.GetCost() < Spare / 4 : pupil.GetCost() < Player.GetResearchPoint() - PointsKept;
    }

    /// <summary>Better stoves, pots and worktops in the place of weaker ones.</summary>
    private void Equip()
    {
        foreach (var model in Hub.storeEquipList_.Where(IsAffordable).OrderByDescending(model => model.price_).ToList())
        {
            foreach (var shop in Shops.ToList())
            {
                var place = shop.equipChips_.FirstOrDefault(chip => chip.store_.equip_.GetModel() is { } old && old.type_ == model.type_ && Power(old) < Power(model));
                if (place == null || !IsAffordable(model))
                {
                    continue;
                }
                SetUp(model, place, place.store_.equip_.dir_);
            }
        }

        static bool IsAffordable(StoreEquip model) => model.type_ < StoreEquip.TYPE_FOOD
            && (model.GetNum() > 0 || !model.IsNumLimit() && model.find_ == 0 && model.price_ > 0) && model.price_ < Spare / 3;
    }

    /// <summary>Buys a piece for a place in the kitchen, from where the old one goes into stock.</summary>
    private void SetUp(StoreEquip model, ShopChip place, int direction)
    {
        new HeldEquipment(model) { Rotation = direction }.Buy(place.store_.info_.Map, place);
        Player.UpdataMapInfo(null);
        Ponder(THINKS);
    }

    private static int Power(StoreEquip model) => model.type_ switch
    {
        StoreEquip.TYPE_STOVE => model.stoveNum_ * model.stoveSoupStock_,
        StoreEquip.TYPE_BOIL => model.boilNum_ * 1000 / Math.Max(model.boilTime_, 1),
        _ => model.workTopNum_,
    };

    /// <summary>Plans a bowl for those who find least on the menu, and cooks it if he is rested or it will be better.</summary>
    private void CookForGuests()
    {
        int bowls = temperament_ == Temperament.Keen ? 2 : 1;
        for (int i = 0; i < bowls && Player.CheckEventFlag(Player.FLAG_OPEN_S_N_CREATE) && Player.GetMoney() > SAVINGS && Player.GetStamina() >= Player.GetStaminaMax() / 2; i++)
        {
            // On the way to the kitchen he passes through the shop, where somebody may have something to say.
            owner_.Leave();
            owner_.Wait(FRAMES_IN_SHOP);
            if (CookForWish())
            {
                continue;
            }
            var shop = Player.GetMainShopInfo();
            var guests = Player.GetPrefecture().GetEnableCustomer().ToList();
            var unhappy = guests.OrderBy(guest => shop.menu_.Select(bowl => Judge(bowl, guest)).DefaultIfEmpty(0).Max()).Take(Math.Max(guests.Count / 2, 1)).ToList();
            if (IsForContest)
            {
                unhappy.Clear();
                goal_ = Hub.rallyList_.FirstOrDefault(rally => rally.IsListUp() && !rally.IsWin()) is { } rally ? new RallyEntry(rally) : null;
            }
            if (Think(unhappy, TRIES) is not { } plan || Make(plan, shop, unhappy) == null)
            {
                return;
            }
        }
    }
}
