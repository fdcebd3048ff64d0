/*
 * Drives the running game through its windows and saves pictures of them for a person to look at;
 * it asserts nothing, so a test fails only when something throws. Each test gets a fresh game from
 * Begin, then writes straight into the shared game data behind Hub to give the windows something
 * to draw. Show opens a form, taps keys, takes the picture and escapes back to the game form, so
 * one picture can follow another. Data must therefore be changed before the form that displays it
 * is opened, and later pictures in a test inherit earlier changes.
 */
using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>Screens about buildings, guests and items, photographed.</summary>
public class InfoPictures
{
    /// <summary>
    /// Asks for the instance at each use, so no test holds on to one from an earlier game.
    /// </summary>
    private static AppData Hub => AppData.GetInstance();

    /// <summary>
    /// Starts every picture's name, so runs in different languages don't share names. An unset
    /// variable gives "ja".
    /// </summary>
    private static readonly string language = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";

    [WindowFact]
    public void BuildingsAndGuests()
    {
        using var play = Begin();
        var world = new World(play.Host);
        Hub.player_.EventFlagOn(Player.FLAG_MAP_CHANGE);
        world.OpenTown(1);
        // Done for every combo ahead of the combo list and the combo book below, which are opened
        // later in this test.
        foreach (var combo in Hub.buildComboList_)
        {
            combo.find_ = 0;
        }
        var town = Hub.player_.museumShopMap_;
        // The number of the building type becomes part of the picture's name. First throws if the
        // town has no building of a type, so the opened town must hold at least one of each.
        foreach (int use in new[] { ChipModel.BUILD_TYPE_FACILITY, ChipModel.BUILD_TYPE_EXERCISE, ChipModel.BUILD_TYPE_ATM })
        {
            var chip = town.builds_.First(chip => chip.building_.GetModel().buildType_ == use);
            Show(play, $"facility{use}", SubForm.CreateChipInfo(chip));
        }
        ItemData.buildUpItem_.SetNum(9);
        var facility = town.builds_.First(chip => chip.building_.GetModel().buildType_ == ChipModel.BUILD_TYPE_FACILITY);
        Show(play, "facility-raise", SubForm.CreateChipInfo(null, facility.building_.GetModel()), Key.Enter, Key.Down);
        // Takes the building with the most entries in effect_, and the first of them on a tie, so
        // the combo list is as long as this town allows.
        var combos = town.builds_.MaxBy(chip => chip.building_.effect_.Size());
        Show(play, "facility-combos", SubForm.CreateBuildComboList(combos.building_));
        Show(play, "combo-book", SubForm2.CreateBuildComboPictureBook(), Key.Down);
        // Flattens the rows of the map into one sequence. The ?. chain turns an empty cell, a cell
        // without a store and a store without parts into null, and all of these are skipped.
        var table = Hub.player_.mainShopMap_.mapchips_.SelectMany(row => row).First(chip => chip?.store_?.parts_?.GetTableCompati() != null);
        Show(play, "table", SubForm2.CreateTableCompati(table));
        // Overwrites the elements in place and keeps the array's length, so "table2" is opened on
        // the same chip with its values cleared. It has to come after the first picture.
        Array.Clear(table.store_.parts_.GetTableCompati());
        Show(play, "table2", SubForm2.CreateTableCompati(table));

        var guest = Hub.customerList_[0];
        Show(play, "guest", SubForm.CreateCustomerInfo([guest, Hub.customerList_[1]]));
        // Five-digit values for the next two pictures. The same guest was already photographed
        // above with the values of a new game, so the order matters.
        guest.likeFound_ = 99999;
        guest.regularCount_ = 99999;
        Show(play, "guest2", SubForm.CreateCustomerInfo([guest]));
        Show(play, "guest3", SubForm.CreateCustomerInfo([guest]), Key.Down);
    }

    [WindowFact]
    public void ItemsAndClerks()
    {
        using var play = Begin();
        var shop = Hub.player_.GetMainShopInfo();
        // Spreads the amounts 0, 1 and 2 over the first thirty items: id 4 gives 1, id 5 gives 2
        // and id 6 gives 0. The item lists below thus have both owned and missing items to deal
        // with.
        foreach (var item in Hub.itemList_.Take(30))
        {
            item.SetNum(item.id_ % 3);
        }
        Hub.player_.AddResearchPoint(60);
        Show(play, "items-menu", new SubForm2(SubForm.TYPE_ITEM_USE_SELECT));
        Show(play, "items", new SubForm(SubForm.TYPE_ITEM_LIST), Key.Right);
        Show(play, "items-guests", new SubForm(SubForm.TYPE_ITEM_LIST), Key.Left);
        Show(play, "items-shop", SubForm.CreateItemShop());
        Show(play, "items-buy", SubForm.CreateItemShop(), Key.Enter);
        var flyer = Hub.itemList_[0];
        // Goes round Show because this window is photographed twice while it runs, 38 and 63 steps
        // after opening. Enter then closes it, and three more steps pass before the next form
        // opens.
        play.Open(SubForm.CreateUseItemEvent(flyer, 1));
        play.Step(38);
        play.Photograph($"{language}-item-works");
        play.Step(25);
        play.Photograph($"{language}-item-works2");
        play.Tap(Key.Enter);
        play.Step(3);
        Show(play, "item-clerks", SubForm2.CreateUseItemClerkList(Hub.itemList_[2]));
        Show(play, "item-clerk", SubForm2.CreateClerkUseItem(shop.clerk_.Get(0).clerk_, Hub.itemList_[2]));
        Hub.itemList_[38].SetNum(2);
        Show(play, "item-rename", SubForm2.CreateClerkUseItem(shop.clerk_.Get(0).clerk_, Hub.itemList_[38]));
        Show(play, "item-rename2", SubForm2.CreateClerkUseItem(shop.clerk_.Get(0).clerk_, Hub.itemList_[38]), Key.Enter);
        Show(play, "clerks-all", SubForm.CreateCreakAllList(), Key.Enter);
        // Four clerks come from three entries: the pairs are (0, 0), (1, 1), (2, 2) and (0, 3), so
        // the last repeats the first entry with another argument. They must be waiting before the
        // assignment list opens.
        for (int i = 0; i < 4; i++)
        {
            Hub.player_.waitingRoom_.Add(Hub.clerkCreateList_[i % 3].Create(i % 4));
        }
        Show(play, "clerks-assign", SubForm.CreateClerkAssignList(shop, 0), Key.Right);
        Show(play, "clerks-shop", SubForm.CreateClerkList(shop, true));
    }

    [WindowFact]
    public void FiguresAndNews()
    {
        using var play = Begin();
        var player = Hub.player_;
        player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        foreach (var trophy in Hub.trophyList_.Take(3))
        {
            (trophy.clear_, trophy.year_, trophy.month_) = (0, 1, 11);
        }
        foreach (var article in Hub.newsList_.Take(4))
        {
            article.SaveLog("");
        }
        Show(play, "trophies", new SubForm(SubForm.TYPE_TROPHY), Key.Down);
        Show(play, "info", new SubForm(SubForm.TYPE_INFO), Key.Down);
        Show(play, "newspapers", new SubForm(SubForm.TYPE_NEWS_HISTORY), Key.Down);
        Show(play, "tips", SubForm.CreateSoupTopicsList());
        Show(play, "tip", SubForm.CreateTopics(Hub.topicsList_[4]));
        Show(play, "news", SubForm.MakeNews(4, "", 1));
        // Photographed by hand since two states are wanted: the news after 40 steps, and what
        // Enter makes of it. A single Escape has to leave it, as nothing here loops until the game
        // form is back.
        play.Open(SubForm.MakeNews(0, ""));
        play.Step(40);
        play.Photograph($"{language}-news-arrives");
        play.Tap(Key.Enter);
        play.Step(3);
        play.Photograph($"{language}-news-opened");
        play.Tap(Key.Escape);
        play.Step(3);
        Hub.prefectureList_[1].find_ = Hub.prefectureList_[1].new_ = 0;
        // Replaces the whole array, with 0 in the first three places and 1 in the last four, so
        // the region pictures cover both values.
        Hub.prefectureList_[1].customerFind_ = [0, 0, 0, 1, 1, 1, 1];
        player.AddMoney(Player.MONEY_TYPE_OTHER, 9000);
        Show(play, "region", new SubForm2(SubForm.TYPE_REGION_2), Key.Down);
        Show(play, "region2", SubForm2.CreateRegion(Hub.prefectureList_[1]), Key.Right);
        Show(play, "region3", SubForm2.CreateLookRegion(), Key.Up);
        Show(play, "region4", SubForm2.CreateRegion(Hub.prefectureList_[1]), Key.Right, Key.Enter);
        // Covers indexes 0 to 3, which include the three plans used by index below.
        foreach (var plan in Hub.investBuildList_.Take(4))
        {
            plan.find_ = 0;
        }
        Hub.investBuildList_[3].StartExe(5000);
        Show(play, "invest", new SubForm2(SubForm.TYPE_INVESTMENT_2));
        player.AddResearchPoint(99);
        player.state_[Player.STATE_INVEST_NUM].Set(3);
        Show(play, "invest2", SubForm2.CreateInvestDialog(Hub.investBuildList_[1]), Key.Up);
        Show(play, "invest3", SubForm2.CreateInvestDialog(Hub.investBuildList_[1]), Key.Up, Key.Enter);
        // The Enter in "invest3" can leave windows that Escape in Show does not close, so Enter is
        // tapped until the game form is on top. The limit of eight taps keeps the test from
        // hanging if that never happens.
        for (int i = 0; i < 8 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(Key.Enter);
            play.Step(10);
        }
        play.Open(SubForm2.CreateInvestEnd(Hub.investBuildList_[2]));
        play.Step(20);
        play.Photograph($"{language}-invest4");
        play.Tap(Key.Enter);
        play.Step(30);
        play.Photograph($"{language}-invest5");
        // Same idea as above with more patience: up to twelve taps with 30 steps after each, 360
        // steps at most.
        for (int i = 0; i < 12 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(Key.Enter);
            play.Step(30);
        }
        Show(play, "exam", new SubForm(SubForm.TYPE_GRADE_REVIEW));
        // Raises the rank three times between the two pictures, so "exam2" shows the same form for
        // a later rank.
        player.AddgRadeRank();
        player.AddgRadeRank();
        player.AddgRadeRank();
        Show(play, "exam2", new SubForm(SubForm.TYPE_GRADE_REVIEW));
        Show(play, "system-menu", new SubForm(SubForm.TYPE_MAIN_SUB_MENU) { mode_ = 3 });
    }

    [WindowFact]
    public void BuildingInTown()
    {
        using var play = Begin();
        var world = new World(play.Host);
        var player = Hub.player_;
        player.EventFlagOn(Player.FLAG_MAP_CHANGE);
        world.OpenTown(1);
        // The focus is set before MapChangeUpdate, and both come before the cursor is placed on a
        // building of that map.
        player.mapFocus_ = Player.MAP_MODE_MUSEUM;
        Hub.frmGame_.MapChangeUpdate(false);
        player.AddMoney(Player.MONEY_TYPE_OTHER, 99999);
        var building = player.museumShopMap_.builds_.Get(0);
        Hub.frmGame_.SetCursor(building.GetDrawX() + 20, building.GetDrawY() + 10);
        // The first building whose effect area is 3 or more, which gives the "build" picture a
        // wide area.
        var model = Hub.chipModelList_.First(chip => chip.type_ == ChipModel.TYPE_BUILD && chip.buildEffectArea_ > 2);
        model.SetNum(4);
        // The three lists hold different types. Naming the base type lets them be joined, and
        // find_ is reachable through it.
        foreach (var known in Hub.storeDataList_.Concat<BaseDataExt>(Hub.chipModelList_).Concat(Hub.storeEquipList_))
        {
            known.find_ = 0;
        }
        foreach (int tab in new[] { 0, 2, 3, 4 })
        {
            Show(play, $"build-tab{tab}", new SubForm2(SubForm.TYPE_BUILD_2), [.. Enumerable.Repeat(Key.Down, 1)], tab);
        }
        // From here on modes of the game form are photographed, not forms opened on top of it.
        // There is nothing to escape from, so each mode is entered straight from the one before.
        Hub.frmGame_.BuildMode(model.id_);
        Photograph(play, "build");
        Hub.frmGame_.DestructMode(0);
        Hub.frmGame_.SetCursor(building.GetDrawX() + 20, building.GetDrawY() + 10);
        Photograph(play, "remove");
        Hub.frmGame_.ReplaceMode(0);
        Photograph(play, "move");
        Hub.frmGame_.AddWaitFloorMode(player.museumShopMap_.stores_.First(store => store.IsPlayerStore()));
        Photograph(play, "queue");
    }

    /// <summary>
    /// Takes a picture of whatever is on screen after three steps for it to be drawn. It opens and
    /// closes nothing.
    /// </summary>
    private static void Photograph(PlayedGame play, string name)
    {
        play.Step(3);
        play.Photograph($"{language}-{name}");
    }

    [WindowFact]
    public void MedalsAndAvatars()
    {
        using var play = Begin();
        var player = Hub.player_;
        player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 40);
        foreach (var part in Hub.avatarList_.Take(7))
        {
            (part.find_, part.new_) = (0, 0);
        }
        // Taken before the amounts are raised, so that "main" and "main-full" show the same screen
        // with small and large numbers.
        Photograph(play, "main");
        player.AddResearchPoint(999);
        player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 9999);
        Photograph(play, "main-full");
        Show(play, "avatar", SubForm2.CreatePlayerInfo(), Key.Down);
        Show(play, "avatars", SubForm2.CreateAvatarList(0), Key.Down);
        Show(play, "avatars-none", SubForm2.CreateAvatarList(-1));
        Show(play, "medal-menu", SubForm2.CreateWairoShop(-1));
        Show(play, "medal-shop", new BillingForm(BillingForm.TYPE_EX_SHOP), Key.Down);
        Show(play, "medal-money", BillingForm.CreateBuyMoney(20000), Key.Right, Key.Down);
        Show(play, "medal-item", BillingForm.CreateBuyRankBonus());
        Show(play, "medal-room", BillingForm.CreateBuyRoomAdd());
        Show(play, "medal-bundle", new BillingForm(BillingForm.TYPE_EX_SHOP), Key.Down, Key.Down, Key.Down, Key.Enter);
        Show(play, "medal-received", BillingForm.CreateExShopCheck(Hub.medalList_[4]));
        player.waitingRoom_.Add(Hub.clerkCreateList_[0].Create(0));
        Show(play, "clerks-waiting", SubForm.CreateWaitingRoom(false, true));
        player.medalBank_.Set(12);
        Show(play, "medal-menu2", SubForm2.CreateWairoShop(-1), Key.Down, Key.Down);
        Show(play, "medal-vault", new SubForm(SubForm.TYPE_MEDAL_BANK));
        // Photographed 45 steps after opening, later than Show would, and closed with Enter
        // instead of Escape.
        play.Open(SubForm.CreateVeduvWeek());
        play.Step(45);
        play.Photograph($"{language}-week-bonus");
        play.Tap(Key.Enter);
        play.Step(4);
        Show(play, "shortage", player.CreateLowMoneyDialog(30000));
    }

    /// <summary>
    /// The title must be up before a new game is made, and frmGame_ must be replaced before the
    /// shop is entered, because Show compares the top window with it to know when it is back. The
    /// caller owns the result and disposes it.
    /// </summary>
    private static PlayedGame Begin()
    {
        var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 2, -1]);
        World.EndLessons();
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
        return play;
    }

    /// <summary>
    /// Sets the tab only after the form has been open for three steps, then leaves the rest to the
    /// shared overload.
    /// </summary>
    private static void Show(PlayedGame play, string name, SubForm form, Key[] keys, int tab)
    {
        play.Open(form);
        play.Step(3);
        form.tab_ = tab;
        Show(play, name, keys);
    }

    private static void Show(PlayedGame play, string name, SubForm form, params Key[] keys)
    {
        play.Open(form);
        Show(play, name, keys);
    }

    /// <summary>
    /// Works on a form that is already open. With two keys the picture is taken after 6 + 2 * 4 =
    /// 14 steps. Afterwards up to five Escapes lead back to the game form; if that is not enough,
    /// the test simply goes on.
    /// </summary>
    private static void Show(PlayedGame play, string name, Key[] keys)
    {
        play.Step(6);
        foreach (var key in keys)
        {
            play.Tap(key);
            play.Step(4);
        }
        play.Photograph($"{language}-{name}");
        for (int i = 0; i < 5 && play.Top != Hub.frmGame_; i++)
        {
            play.Tap(Key.Escape);
            play.Step(4);
        }
    }
}
