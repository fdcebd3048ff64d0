using data;
using game;
using main;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What makes a shop nicer than it has to be, and an hour at granny's machine.</summary>
internal sealed partial class RegionRun
{
    /// <summary>Marbles that he drops in a month, four at a time.</summary>
    private const int ROUNDS = 3;

    /// <summary>Seconds until a marble lies in its bowl, and until the stars have turned.</summary>
    private const double FALLS = 4, TURNS = 6;

    private static readonly int[] rooms_ =
        [StoreParts.TYPE_WALL, StoreParts.TYPE_FLOOR, StoreParts.TYPE_ENTRANCE, StoreParts.TYPE_COUNTER, StoreParts.TYPE_TABLE, StoreParts.TYPE_TABLE_BIG];

    /// <summary>Medals that he can spare, and tickets, go into the dearest cabinet that they pay for.</summary>
    private void PlayMachine()
    {
        if (!Player.CheckEventFlag(Player.FLAG_OPEN_GACHA))
        {
            return;
        }
        using var pictures = new ResourceManager();
        pictures.Load(1, AppData.RES_GACHA, 0);
        var machine = Gacha.Open(pictures, null);
        Array.ForEach(Hub.gachaPrizeList_, prizes => prizes.Shuffle(false));
        int stage = Array.FindLastIndex(Hub.gachaPanelList_, board => board.find_ == 0);
        for (int round = 0; round < ROUNDS; round++)
        {
            int panel = Enumerable.Range(0, GachaPanel.PANEL_LIST.Length).LastOrDefault(one => machine.GetTickets(one) > 0 || Player.GetMedalNum() - Gacha.GetUseMedal(one) >= MEDALS_FOR_PLAY, -1);
            if (panel < 0)
            {
                return;
            }
            machine.Choose(panel, stage);
            if (machine.CanBuy)
            {
                machine.Buy();
            }
            while (machine.Fire())
            {
                Drop(machine);
            }
        }
        owner_.Answer();
    }

    private void Drop(Gacha machine)
    {
        Ponder(FALLS);
        while (machine.Balls.Count > 0 && !machine.IsPaying)
        {
            machine.Process();
        }
        while (machine.IsPaying)
        {
            while (machine.TurnReel())
            {
            }
            Ponder(TURNS);
            if (machine.Pay())
            {
                while (machine.DrainJar())
                {
                }
            }
        }
    }

    /// <summary>Walls, floors, doors and tables that do more than the old ones, for what he can spare; first of all what makes regulars. One shop a month is refurnished.</summary>
    private void Furnish()
    {
        foreach (var shop in Shops)
        {
            if (Enumerable.Range(0, rooms_.Length).Count(slot => Refurnish(shop, slot)) > 0)
            {
                return;
            }
        }
    }

    private bool Refurnish(StoreInfo shop, int slot)
    {
        int cells = shop.GetStorePartsNum(rooms_[slot]);
        var old = Hub.storePartsList_[shop.pattern_[slot]];
        var best = Hub.storePartsList_.Where(part => part.type_ == rooms_[slot] && part.find_ == 0 && IsCheap(cells * part.price_)).Append(old).MaxBy(Worth);
        if (best == old)
        {
            return false;
        }
        Player.AddMoney(Player.MONEY_TYPE_OTHER, -cells * best.price_);
        shop.pattern_[slot] = best.id_;
        Ponder(THINKS);
        return true;
    }

    private static (int Regulars, int Price) Worth(StoreParts part) => (part.effectType_ == StoreParts.EFFECT_TYPE_REGULAR ? part.effectValue_ : 1, part.price_);

    /// <summary>Free places in the kitchen get what the shop doesn't have yet: first the machines for side dishes and drinks, then what helps the staff. Where cooks stand idle, more baskets and bowls come before all that.</summary>
    private void FillKitchen()
    {
        foreach (var shop in Shops)
        {
            foreach (var (place, direction) in ListRoom(shop))
            {
                bool isShort = shop.GetLackShare(Lack.Kitchen) > 50;
                var model = Hub.storeEquipList_.Where(model => (model.type_ >= StoreEquip.TYPE_FOOD || isShort && model.type_ != StoreEquip.TYPE_STOVE) && model.find_ == 0 && model.price_ > 0 && (!model.IsNumLimit() || model.GetNum() > 0)
                    && IsCheap(model.price_) && shop.equipChips_.All(chip => chip.store_.equip_.GetModel() != model)).MinBy(model => (model.type_, -model.price_));
                if (model == null)
                {
                    break;
                }
                SetUp(model, place, direction);
            }
        }
    }

    /// <summary>The places for equipment that the shop's plan leaves free, and where each one faces.</summary>
    private static List<(ShopChip Place, int Direction)> ListRoom(StoreInfo shop)
    {
        var kind = shop.GetBaseModelData();
        bool isTurned = shop.reverse_ == 0;
        return [.. kind.GetModel().equip_.Where((_, i) => kind.equip_[i] == -1).Select(place => (X: place[StoreDataManager.Store.EQUIP_X], Y: place[StoreDataManager.Store.EQUIP_Y], Direction: place[StoreDataManager.Store.EQUIP_DIR]))
            .Select(place => isTurned ? (shop.chips_[place.X][place.Y], place.Direction == 2 ? 1 : 2) : (shop.chips_[place.Y][place.X], place.Direction))
            .Where(place => place.Item1.store_.equip_ == null)];
    }

    /// <summary>The dearest dishes and drinks for which a shop has the machine.</summary>
    private static void ServeSides()
    {
        foreach (var shop in Shops)
        {
            foreach (var old in shop.sideMenu_)
            {
                old.Add(1);
            }
            shop.sideMenu_.RemoveAllElements();
            var sides = Hub.sideMenuList_.Where(side => shop.IsSetEquip(StoreInfo.GetMachineFor(side)) && (side.GetNum() > 0 || Buy(side, 1))).OrderByDescending(side => side.GetSalePrice());
            foreach (var side in sides.Take(shop.GetBaseModelData().sideMenuNum_).ToList())
            {
                side.Add(-1);
                shop.AddSideMenu(side);
            }
        }
    }

    /// <summary>A flyer brings more guests for a while.</summary>
    private static void HandOutFlyers()
    {
        var flyer = Array.Find(Hub.itemList_, item => item is { mainType_: ItemData.MAIN_TYPE_OTHER, subType_: ItemData.OTHER_TYPE_GUEST_UP });
        if (flyer != null && (flyer.GetNum() > 0 || Buy(flyer, 1)) && ItemWork.FindObstacle(flyer) == null)
        {
            ItemWork.Use(flyer);
        }
    }

    private static bool IsCheap(long price) => price < Spare / 6;
}
