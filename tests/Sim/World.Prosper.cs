using data;
using game;
using main;

namespace Noren.Tests;

/// <summary>A player who has run his shop for years: something stands in every list.</summary>
internal sealed partial class World
{
    private const int YEARS = 3, MONEY = 300_000, MEDALS = 240, RESEARCH = 999, STAMINA_RANK = 30, POINTS = 40, STOCK = 20, ROOM = 9;

    private static readonly int[] reached_ =
    [
        Player.FLAG_OPEN_CREATE, Player.FLAG_OPEN_S_N_CREATE, Player.FLAG_RAMEN_TYPE_OIL, Player.FLAG_RAMEN_TYPE_TUKE, Player.FLAG_RAMEN_TYPE_HIYASHI,
    ];

    public void Prosper()
    {
        Hub.save_.ints[AppData.SAVEI_YEAR] = YEARS;
        Array.ForEach(reached_, Player.EventFlagOn);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, MONEY);
        Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, MEDALS);
        Player.AddResearchPoint(RESEARCH);
        Player.stamina_[PlayerBase.STAMINA_RANK] = STAMINA_RANK;
        Player.rankUpBonusPoint_.Set(POINTS);
        Find();
        Invent();
        Employ();
        SellForAYear();
    }

    /// <summary>Most of what there is.</summary>
    private void Find()
    {
        foreach (var material in ((BaseDataExt[])Hub.noodlesMaterialList_).Concat(Hub.soupMaterialList_).Concat(Hub.toppingList_))
        {
            (material.find_, material.stockFlag_) = (0, 0);
            material.SetNum(material.id_ % 13 == 12 ? 0 : STOCK);
        }
        foreach (var item in Hub.itemList_.Take(30))
        {
            item.SetNum(item.id_ % 3);
        }
        Array.ForEach(Hub.storePartsList_, part => part.find_ = 0);
        Array.ForEach(Player.GetRegion().prefecture_, place => Hub.prefectureList_[place].find_ = 0);
        Array.ForEach(Hub.wishList_[..7], wish => wish.find_ = 0);
        Array.ForEach(Hub.avatarList_[..7], part => part.find_ = 0);
        Array.ForEach(Hub.investBuildList_[..4], plan => plan.find_ = 0);
        Array.ForEach(Hub.buildComboList_, combo => combo.find_ = 0);
        foreach (var trophy in Hub.trophyList_.Take(3))
        {
            (trophy.clear_, trophy.year_, trophy.month_) = (0, 1, 11);
        }
        foreach (var article in Hub.newsList_.Take(4))
        {
            article.SaveLog("");
        }
    }

    /// <summary>Three bowls of the player's own beside the first one.</summary>
    private void Invent()
    {
        OpenShop();
        for (int i = 0; i < 3; i++)
        {
            var noodles = new NoodlesRecipe { wheatIndex_ = i, brineIndex_ = -1, flavor_ = 20 + 9 * i, texture_ = 44 - 7 * i, thickType_ = 1 + i, shapeType_ = i };
            Player.noodlesRecipes_.Add(noodles);
            Player.AddNoodlesRecipeLog(noodles);
            var soup = new SoupRecipe(4) { materials_ = [i, i + 3, i + 5, -1] };
            soup.AddParam(i, 120);
            soup.AddParam(4 + i, 300);
            soup.AddColor(Hub.soupMaterialList_[i]);
            soup.GetName();
            Player.soupRecipe_.Add(soup);
            Player.AddSoupRecipeLog(soup);
            var bowl = new RamenRecipe(noodles, soup);
            bowl.DecideName();
            Player.ramenRecipe_.Add(bowl);
            Shop.AddMenu(bowl);
        }
    }

    private void Employ()
    {
        Player.state_[Player.STATE_WAITING_ROOM].Set(ROOM);
        for (int i = 0; i < 4; i++)
        {
            Player.waitingRoom_.Add(Hub.clerkCreateList_[i % 3].Create(i % 4));
        }
    }

    private void SellForAYear()
    {
        for (int i = 0; i < 12; i++)
        {
            (Shop.oldMonthlyIncome_[i], Shop.oldMonthlyCostRamen_[i], Shop.oldMonthlyGuestNum_[i]) = (1000 * i * i % 7000, 300 * i, 20 * i % 90);
        }
        (Shop.monthlyIncome_, Shop.monthlyCostRamen_, Shop.monthlyCostClerk_, Shop.monthlyGuestNum_) = (12_345, 3_456, 800, 78);
    }
}
