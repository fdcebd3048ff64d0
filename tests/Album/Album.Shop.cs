#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>A shop's rooms, menu, figures and guests.</summary>
internal static partial class Album
{
    private static Page[] Shops =>
    [
        Rich.See("shop", () =>
        {
            HeadShop.Note(Lack.Waiter, 60);
            HeadShop.Note(Lack.Cook, 30);
            HeadShop.Note(Lack.Kitchen, 10);
            return new ShopScreen(HeadShop);
        }).Then("interior", "内装").Then("other-wall", Key.Down).Then("counter", "カウンター"),
        Rich.See("crockery", () => new ShopBowlScreen(HeadShop)).Then("second", Key.Down),
        Rich.See("shop-menu", () => new DishesScreen(HeadShop, fromTown: true)).Then("second", Key.Down).Then("bowl", Key.Enter),
        Rich.See("shop-menu-known", () =>
        {
            Array.ForEach(Hub.customerList_, guest => guest.likeFound_ = 99_999);
            return new DishesScreen(HeadShop, fromTown: true);
        }).Then("other", Key.Right, Key.Right).Then("loved", Key.Enter),
        Rich.See("shop-menu-one", () =>
        {
            while (HeadShop.menu_.Size() > 1)
            {
                HeadShop.menu_.RemoveElement(HeadShop.menu_.Get(1));
            }
            return new DishesScreen(HeadShop, fromTown: true);
        }),
        Rich.See("clerks-great", () =>
        {
            HeadShop.clerk_.Get(0).clerk_.param_ = [1228, 1007, 1150];
            return new StaffScreen(HeadShop);
        }),
        Rich.See("shop-menu-hard", () =>
        {
            HeadShop.menu_.Get(0).AddParam(RamenRecipe.PARAM_DEPTH, 900);
            return new DishesScreen(HeadShop);
        }),
        Rich.See("side-dishes", () =>
        {
            Array.ForEach(Hub.sideMenuList_, side => side.SetNum(side.id_));
            return new SideDishesScreen();
        }).Then("toppings", Key.Left),
        Rich.See("shop-menu-sides", () =>
        {
            HeadShop.GetBaseModelData().sideMenuNum_ = 6;
            HeadShop.AddSideMenu(Hub.sideMenuList_[0]);
            HeadShop.AddSideMenu(Hub.toppingList_[0]);
            return new DishesScreen(HeadShop, fromTown: true);
        }).Then("tab", Key.Tab),
        Chain.See("branch", () => new ShopScreen(Player.museumShopMap_.stores_.Get(0))),
        Chain.See("branch-menu", () => new DishesScreen(Player.museumShopMap_.stores_.Get(0), fromTown: true)).Then("staff", Key.LeftShift, 10),
        Chain.See("branch-queue", () => new QueueEndScreen(Player.museumShopMap_.stores_.Get(0))),
        Rich.See("shops", () => new ShopsScreen()),
        Chain.See("month", () =>
        {
            HeadShop.menu_.Get(0).monthlyBuyCount_ = 1086;
            return new ReportScreen(4);
        }, 8).Then("counted", 50).Then("paper", new Deed(play =>
        {
            if (!surface.Desk.IsWide)
            {
                play.Tap(Key.Enter);
                play.Settle();
            }
        })).Then("story", "なるとか、花びらか").Then("tip", Key.Enter, new Deed(play =>
        {
            if (surface.Desk.IsWide)
            {
                play.PointAt("11");
                play.Step(20);
            }
        })),
        Rich.See("month-of-one-shop", () =>
        {
            (Hub.save_.ints[main.AppData.SAVEI_SEC], HeadShop.menu_.Get(0).monthlyBuyCount_) = (0, 86);
            (Hub.trophyList_[0].clear_, Hub.trophyList_[0].year_, Hub.trophyList_[0].month_) = (0, 3, 4);
            return new ReportScreen(4);
        }, 60),
        Rich.See("sales", () => new ReportScreen()),
        Rich.See("sales-great", () =>
        {
            foreach (var bowl in HeadShop.menu_)
            {
                bowl.name_ = bowl.NameWith(MyFormBase.LT("天までとどく"), MyFormBase.LT("国宝級"));
                (bowl.monthlyBuyCount_, bowl.monthlySalePrice_, bowl.monthlyCostPrice_) = (1086, 9_864_000, 3_210_000);
            }
            return new ReportScreen();
        }).Then("bowls", new Deed(play => play.Open(new BowlsScreen()))),
        Rich.See("figures", () =>
        {
            Player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
            Hub.eventList_[FixEvent.EV_PROMISE].exeNum_ = 1;
            Player.economyIndex_ = 1;
            return new FiguresScreen();
        }).Then("second", Key.Down),
        Rich.See("shortage", () => Player.CreateLowMoneyDialog(900_000)),
        Rich.See("guest", () => new GuestScreen([Hub.customerList_[0], Hub.customerList_[1]])).Then("second", Key.Right),
        Rich.See("guest-regular", () =>
        {
            (Hub.customerList_[0].likeFound_, Hub.customerList_[0].regularCount_) = (99_999, 99_999);
            return new GuestScreen([Hub.customerList_[0]]);
        }),
        Rich.See("table", () => new TableScreen(Table)),
        Rich.See("table-known", () =>
        {
            Array.Clear(Table.Interior.parts_!.GetTableCompati()!);
            return new TableScreen(Table);
        }),
        Rich.See("wishes", () => new WishesScreen()).Then("last", Key.Up),
        Rich.See("favourites", () =>
        {
            Hub.customerList_[0].likeFound_ = 99_999;
            return new WishesScreen(Opinion.GuestsOf(Player.GetPrefecture()));
        }).Then("last", Key.Up),
    ];

    private static ShopChip Table => Player.mainShopMap_.mapchips_.SelectMany(row => row).First(chip => chip?.store_?.parts_?.GetTableCompati() != null);
}
