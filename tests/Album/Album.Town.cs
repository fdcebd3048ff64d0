#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>The main screen with its menus and modes, and how the maps change.</summary>
internal static partial class Album
{
    /// <summary>Frames between two pictures of tiles that rise and sink.</summary>
    private const int WAVE = 21;

    /// <summary>Frames until a card over the street hangs still.</summary>
    private const int READ = 16;

    private static Page[] Towns =>
    [
        New.See("town-first-day"),
        Rich.See("town"),
        Rich.See("town-sale", () =>
        {
            var bowl = HeadShop.menu_.Get(1);
            (bowl.monthlyBuyCount_, bowl.monthlySalePrice_, bowl.monthlyCostPrice_) = (141, 98_700, 21_150);
        }).Then("bowl", new Deed(Sell(() => HeadShop.menu_.Get(1))))
            .Then("side-dish", new Deed(Sell(() => Hub.sideMenuList_[0]))),
        Rich.See("town-day").Then("clerk", Follow(0)).Then("guest", Follow(1)).Then("night", new Deed(play => WaitUntil(play, 21))),
        Rich.See("town-nap", () =>
        {
            // Meanwhile the dishes pile up.
            foreach (ShopChip chip in HeadShop.equipChips_)
            {
                chip.Interior.equip_!.emptyBowl_ = chip.Interior.equip_.GetModelType() == StoreEquip.TYPE_WORKTOP ? 7 : 0;
            }
            foreach (var clerk in HeadShop.clerk_)
            {
                clerk.Clear();
                clerk.physical_ = 0;
            }
        }, 60),
        Chain.See("town-unstaffed", () =>
        {
            var branch = Player.museumShopMap_.stores_.First(store => store.IsPlayerStore());
            while (!branch.clerk_.IsEmpty())
            {
                Player.LetRest(branch.clerk_.Get(0));
            }
            EnterTown();
        }).Then("street", Key.D1, 50),
        Chain.See("town-deserted", () =>
        {
            foreach (var branch in Player.museumShopMap_.stores_.ToArray())
            {
                Player.museumShopMap_.DestructStore(branch.GetParentChip()!);
            }
            FindShops();
            EnterTown();
        }).Then("build", Key.B),
        Rich.See("town-trophy", () => Player.trophyEffect_ = [49, 1, 0]),
        Rich.See("town-gift", () => Player.guestGift_.Add([new[] { Hub.customerList_.MaxBy(guest => MyFormBase.LT(guest.name_).Length)!.id_, 0, 0, 0 }, ""]), 25),
        Rich.See("town-exam", () =>
        {
            Player.EventFlagOn(Player.FLAG_REVIEW_OPEN);
            Player.count_[Player.COUNT_GUEST_NUM] = Player.count_[Player.COUNT_CREATE_RAMEN] = Player.GetCharengeGradeRank()!.term_.Max(term => term.Max());
        }, 120).Then("sign", 3),
        Rich.See("town-trouble", () => HeadShop.menu_.Get(0).AddParam(RamenRecipe.PARAM_DEPTH, 900)),
        Rich.See("town-rain", () => Player.BeginRain()).Then("night", Night),
        Rich.See("town-hearts").Then("rise", new Deed(play => WaitForHearts(play, 9))).Then("burst", 6),
        Rich.See("town-happy", () => HeadShop.AddPopular(HeadShop.GetStorePopularMax() * 3 / 5), 4).Then("rush", new Deed(_ => HeadShop.ExeFever()), 12),
        Chain.See("town-chain", EnterTown).Then("guest", Follow(1, human => human.map_ == Player.museumShopMap_)).Then("night", Night),
        Rich.See("town-regulars", () =>
        {
            Array.ForEach(Hub.customerList_, guest => (guest.regularCount_, guest.likeFound_, guest.getGiftCount_) = (99_999, 99_999, 60));
        }).Then("guest", Follow(1)),
        New.See("gain-topping", () => Hub.frmGame_.Gains.Add(new GivenReward(Get.Topping(0, 3))), READ).Then("leaves", 60),
        New.See("gain-money", () => Hub.frmGame_.Gains.Add(new GivenReward(Get.Money(2500))), READ).Then("leaves", 60),
        New.See("gain-rally", () => Hub.frmGame_.Gains.Add(CompetitionNews.Of(Hub.rallyList_[0])), READ),
        New.See("gain-upgrade", () => _ = Hub.frmGame_.Gains.Tell(new RewardScreen(new UpgradeReward(Hub.rankList_.First(rank => !rank.IsExtension()).data_[0], 1))), READ),
        New.See("gain-building", () => Hub.frmGame_.Gains.Add(new GivenReward(Get.Mapchip(20, 1))), READ),
        New.See("gain-known-building", () =>
        {
            Bench.find_ = 0;
            Hub.frmGame_.Gains.Add(new GivenReward(Get.Mapchip(Bench.id_, 1)));
        }, READ),
        Rich.See("gains", () =>
        {
            var gains = Hub.frmGame_.Gains;
            Array.ForEach(gifts_, gift => _ = gains.Tell(new RewardScreen(new GivenReward(gift.What))));
            return new GainsScreen(gains.All);
        }).Then("menu", Key.Escape, new Deed(play => play.Open(new MainMenuScreen())), "アイテム"),
        Rich.See("menu", () => new MainMenuScreen())
            .Then("cook", "つくる").Then("manage", "経営").Then("items", "アイテム").Then("system", "システム").Then("page", "全体情報"),
        Rich.See("menu-key", () =>
        {
            Player.EventFlagOn(Player.FLAG_RALLY_OPEN);
            Hub.rallyList_.First(rally => rally.keyQuest_ == 0 && rally.IsHeldIn(Player.GetRegion())).Find();
            Hub.eventList_[FixEvent.EV_FIND_KEY_QUEST].exeNum_ = 1;
            return new MainMenuScreen();
        }).Then("manage", "経営").Then("rallies", "闘技場"),
        Chain.See("build-list", FindShops).Then("second", Key.Down)
            .Then("tables", "テーブル").Then("decor", "環境").Then("places", "施設").Then("shops", "店舗"),
        Chain.See("build", () => Work(town => town.BuildMode(Bench.id_))),
        Rich.See("furnish", HoldPoppies).Then("drops", new Deed(play => play.Tap(Key.Enter))).Then("lands", 2).Then("hops", 2).Then("rests", 12),
        Chain.See("remove", () => Work(town => town.DestructMode(0))).Then("asks", new Deed(play =>
        {
            int[] middle = Player.museumShopMap_.builds_.MaxBy(chip => chip.Building.GetModel().buildCost_)!.GetCellCenter();
            Hub.frmGame_.SetCursor(middle[0], middle[1]);
            play.Step(3);
            play.Tap(Key.Enter);
        })),
        Chain.See("move", () => Work(town => town.ReplaceMode(0))),
        Chain.See("queue", () => Work(town => town.AddWaitFloorMode(Player.museumShopMap_.stores_.First(store => store.IsPlayerStore())))),
        Chain.See("maps", () => ChooseMap(Player.MAP_MODE_MAIN)).Then("hint", Key.Escape),
        Chain.See("maps-switch", () => ChooseMap(Player.MAP_MODE_MAIN)).Then("town", "切替"),
        Chain.See("maps-town", () => ChooseMap(Player.MAP_MODE_MUSEUM)),
        Chain.See("maps-lesson", () =>
        {
            (Hub.save_.ints[main.AppData.SAVEI_COCO_TOUCH_ENABLE_01], Hub.save_.ints[main.AppData.SAVEI_COCO_TOUCH_01]) = (1, 0);
        }),
        Changes("new-town", () => new TownOpensScreen()),
        Changes("more-ground", () => new MapWorkScreen(upgrade: Hub.rankList_.First(rank => rank.type_ == Rank.TYPE_EXTENSION).data_[0])),
        Changes("larger-shop", () =>
        {
            World.Equip(HeadShop, Hub.storeEquipList_.First(model => model.exType_ == StoreEquip.O_TYPE_BREAK && model.price_ > 0).id_);
            return new MapWorkScreen();
        }),
        Changes("other-region", () => new MapWorkScreen(Hub.prefectureList_[2])),
    ];

    /// <summary>Something whose effect reaches far.</summary>
    private static ChipModel Bench => Hub.chipModelList_.First(chip => chip.type_ == ChipModel.TYPE_BUILD && chip.buildEffectArea_ > 2);

    /// <summary>Both sizes of a branch can be built.</summary>
    private static BuildScreen FindShops()
    {
        foreach (var branch in Hub.storeDataList_.Where(store => store.type_ == StoreData.TYPE_MUSEUM))
        {
            branch.find_ = 0;
        }
        return new();
    }

    private static Page Changes(string name, Func<Screen> open) =>
        Rich.See(name, open).Then("works", WAVE).Then("sinks", 2 * WAVE).Then("after", 4 * WAVE);

    /// <summary>What was sold before has been read by then.</summary>
    private static Action<PlayedGame> Sell(Func<object> dish) => play =>
    {
        Player.SetTakingInfo(HeadShop, dish());
        play.Step(36);
    };

    /// <summary>Looks at the first person of a kind, once there is one.</summary>
    private static Deed Follow(int kind, Func<HumanBase, bool>? isWanted = null) => new(play =>
    {
        isWanted ??= _ => true;
        for (int i = 0; i < 800 && !Hub.humans_[kind].Any(isWanted); i++)
        {
            play.Step();
        }
        Hub.frmGame_.focus_ = Hub.humans_[kind].First(isWanted);
        play.Step(2);
    });

    /// <summary>Guests say by hearts how they like their bowl.</summary>
    private static void WaitForHearts(PlayedGame play, int frames)
    {
        Hub.frmGame_.focus_ = null;
        for (int i = 0; i < 3000 && !Hub.SearchEffect(main.AppData.HeartEffect); i++)
        {
            play.Step();
        }
        play.Step(frames);
    }

    /// <summary>Lets the day pass, and says yes to whatever happens.</summary>
    private static void WaitUntil(PlayedGame play, int hour)
    {
        Hub.frmGame_.focus_ = null;
        while (Hub.GetHour() != hour)
        {
            play.Pass(4);
            if (play.Top is not GameForm)
            {
                play.Tap(Key.Enter);
                play.Settle();
            }
        }
        play.Step(5);
    }

    /// <summary>Looks at the street with the branches.</summary>
    private static SubForm? EnterTown()
    {
        Hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        return null;
    }

    /// <summary>The strip with both maps, one of which still has guests to find.</summary>
    private static SubForm? ChooseMap(int map)
    {
        Player.GetPrefecture().customerFind_ = [0, 0, 0, 0, 0, 0, 1, 1];
        Hub.frmGame_.TurnTo(map);
        Hub.frmGame_.ChangeState(GameForm.STATE_MAP_SELECT);
        return null;
    }

    /// <summary>Holds something over the first free cell of the head shop.</summary>
    private static SubForm? HoldPoppies()
    {
        var poppies = Hub.chipModelList_.First(chip => chip is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT, buildEffectPopular_: > 0 });
        poppies.SetNum(4);
        Hub.frmGame_.BuildMode(poppies.id_);
        var free = Player.mainShopMap_.buildOkPos_.ElementAt(Player.mainShopMap_.buildOkPos_.Size() - 2);
        Hub.frmGame_.SetCursor(free.GetDrawX() + 20, free.GetDrawY() + 10);
        return null;
    }

    /// <summary>Begins to change something about the first building.</summary>
    private static SubForm? Work(Action<GameForm> begin)
    {
        EnterTown();
        var building = Player.museumShopMap_.builds_.Get(0);
        Hub.frmGame_.SetCursor(building.GetDrawX() + 20, building.GetDrawY() + 10);
        Bench.SetNum(4);
        begin(Hub.frmGame_);
        Hub.frmGame_.SetCursor(building.GetDrawX() + 20, building.GetDrawY() + 10);
        return null;
    }
}
