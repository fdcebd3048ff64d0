using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The player chooses in the build menu, and places it on the map.</summary>
public class BuildMenuTests
{
    /// <summary>The catalogue stays beside or below the town, and another thing can be taken while one hangs there.</summary>
    [Theory]
    [InlineData(640, true)]
    [InlineData(240, true)]
    [InlineData(240, false)]
    public void WhatIsChosenIsPlacedNext(int width, bool changesMind)
    {
        using var play = new PlayedGame(width: width);
        var hub = Begin(play);
        hub.player_.EventFlagOn(Player.FLAG_OPEN_CREATE);
        var shelf = new SubForm.BuildTab(SubForm.BuildTab.TAB_IN_STORE).content_;
        var game = hub.frmGame_;
        play.Step(10);
        var camera = (game.camX_, game.camY_);
        play.Open(new BuildScreen());
        play.TapOn("ﾃｰﾌﾞﾙ");
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.Equal((game, GameForm.STATE_BUILD_IN_STORE), (play.Top, game.state_));
        if (changesMind)
        {
            play.TapOn("撤去");
            play.Step(4);
            Assert.Equal((game, GameForm.STATE_DESTRUCT), (play.Top, game.state_));
            play.TapOn("厨房");
            play.Step(4);
            Assert.Equal(GameForm.STATE_DESTRUCT, game.state_);
        }
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal(SubForm.TYPE_BUILD_2, play.TopWindow.type_);
        Assert.Equal(!changesMind, play.Sees(((StoreParts)shelf[0]).name_));
        play.Tap(Key.Escape);
        play.Step(12);
        Assert.Equal((game, GameForm.STATE_MAIN), (play.Top, game.state_));
        Assert.Equal(camera, (game.camX_, game.camY_));
    }

    /// <summary>Else a picture in between would show one tab's cards with another one's number of them.</summary>
    [Fact]
    public void ATappedTabIsOpenOnceTheScreenTurnsToIt()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        var tabs = new Tabs();
        tabs.Turn(3);
        tabs.Point(2);
        Assert.Equal(0, tabs.Current);
        Assert.True(tabs.Turn(3));
        Assert.Equal(2, tabs.Current);
        Assert.False(tabs.Turn(3));
    }

    /// <summary>Upright the drawer ended in the middle of its third line.</summary>
    [Fact]
    public void ALongDescriptionIsWhole()
    {
        using var play = new PlayedGame("en");
        var hub = Begin(play);
        var statue = hub.chipModelList_.Single(model => model?.name_ == "まねき猫の像");
        hub.player_.EventFlagOn(Player.FLAG_MAP_CHANGE);
        statue.find_ = Lib.YES;
        play.Open(new BuildScreen(last: statue));
        play.Settle();
        var last = play.Texts.Single(text => text.Text.StartsWith("Visitors bring"));
        Assert.InRange(last.Y + last.Height, 0, surface.GameView.GetInstance().WholeHeight - Shelf.Height);
    }

    /// <summary>Beside the shop it does nothing for the tables, however near they are.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void SceneryTellsThatItHelpsTablesFromInsideTheShop(int width)
    {
        using var play = new PlayedGame("en", width: width);
        var hub = Begin(play);
        play.Open(new BuildScreen(last: hub.chipModelList_.Single(model => model?.name_ == "桜草の花だん")));
        play.Settle();
        var last = play.Texts.Single(text => text.Text == "if it stands in the shop");
        Assert.InRange(last.Y + last.Height, 0, surface.GameView.GetInstance().WholeHeight - Shelf.Height);
    }

    /// <summary>Whoever moves something while he builds tables goes on with tables.</summary>
    [Theory]
    [InlineData("配置換え")]
    [InlineData("撤去")]
    public void TheCatalogueStaysWhereItWas(string tool)
    {
        using var play = new PlayedGame(width: 640);
        var hub = Begin(play);
        var table = (StoreParts)new SubForm.BuildTab(SubForm.BuildTab.TAB_IN_STORE).content_[1];
        play.Open(new BuildScreen(last: table));
        play.Step(10);
        play.TapOn(tool);
        play.Step(10);
        Assert.Equal((hub.frmGame_, SubForm.BuildTab.TAB_IN_STORE), (play.Top, hub.frmGame_.CataloguePlace.Tab));
        Assert.False(play.Sees(table.name_), "The tool is at work, not the table.");
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal((SubForm.TYPE_BUILD_2, true), (play.TopWindow.type_, play.Sees(table.name_)));
    }

    /// <summary>The next thing is where it was when the last one was taken.</summary>
    [Fact]
    public void TheCatalogueStaysScrolledWhenSomethingIsTaken()
    {
        using var play = new PlayedGame(width: 640);
        var town = Begin(play).frmGame_;
        Array.ForEach(AppData.GetInstance().storeEquipList_, equipment => equipment.find_ = 0);
        play.Open(new BuildScreen());
        play.Step(10);
        play.MoveTo(420, 80);
        play.Host.Input.TurnWheel(-2);
        play.Step(10);
        var place = town.CataloguePlace;
        play.Tap(420, 80);
        play.Step(10);
        Assert.Same(town, play.Top);
        Assert.True(place.Position > 0);
        Assert.Equal(place, town.CataloguePlace);
    }

    /// <summary>What hangs over the town stays where it is meanwhile.</summary>
    [Fact]
    public void TheWheelScrollsTheCatalogueAlsoBesideTheTown()
    {
        using var play = new PlayedGame(width: 640);
        var hub = Begin(play);
        Array.ForEach(hub.storeEquipList_, equipment => equipment.find_ = 0);
        play.Open(new BuildScreen());
        play.Step(10);
        play.Tap(420, 80);
        play.Settle();
        int[] cursor = [.. hub.player_.GetCursor()];
        play.TurnWheel(-2);
        play.Settle();
        Assert.Same(hub.frmGame_, play.Top);
        Assert.True(hub.frmGame_.CataloguePlace.Position > 0);
        Assert.Equal(cursor, hub.player_.GetCursor());
    }

    /// <summary>It hangs there already: it is neither gone for a frame nor drops from the cloth again.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void TheCatalogueHangsStillWhenSomethingIsTakenAndPutBack(int width)
    {
        using var play = new PlayedGame(width: width);
        Begin(play);
        play.Open(new BuildScreen());
        foreach (var key in (Key[])[Key.Enter, Key.Escape])
        {
            play.Settle();
            play.Host.Input.KeyDown(key);
            play.Step();
            var atOnce = FindTab();
            play.Step();
            var next = FindTab();
            play.Host.Input.KeyUp(key);
            play.Settle();
            Assert.Equal((FindTab(), FindTab()), (atOnce, next));
        }

        SeenText FindTab() => play.Texts.First(text => text.Text == "厨房");
    }

    /// <summary>Afterwards he has already placed something from there.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(240)]
    public void WhoeverOpensATabWithSomethingInHandHearsAboutItAtOnce(int width)
    {
        using var play = new PlayedGame(width: width);
        var hub = Begin(play);
        play.Open(new BuildScreen());
        play.Settle();
        play.TapOn("ﾃｰﾌﾞﾙ");
        play.Settle();
        play.Tap(Key.Enter);
        play.Settle();
        var held = hub.frmGame_.HeldRecord;
        hub.eventList_[FixEvent.EV_BUILD_FIRST_OPEN_KITCHEN].exeNum_ = 0;
        play.TapOn("厨房");
        play.Settle();
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        play.Tap(Key.Enter);
        play.Settle();
        Assert.Equal((hub.frmGame_, true), (play.Top, held != null && held == hub.frmGame_.HeldRecord));
    }

    /// <summary>At its end the mouse is on the empty rest of the last row.</summary>
    [Fact]
    public void TheWheelStopsAtTheEndOfTheCatalogue()
    {
        using var play = new PlayedGame(width: 640);
        var models = Begin(play).storeEquipList_;
        Array.ForEach(models, equipment => equipment.find_ = 0);
        Assert.Equal(1, models.Length % 3);
        play.Open(new BuildScreen());
        play.Step(10);
        play.MoveTo(590, 160);
        for (int notch = 0; notch < models.Length / 3 + 2; notch++)
        {
            play.TurnWheel(-1);
        }
        play.MoveTo(430, 160);
        Assert.True(play.Sees(models[^1].name_));
    }

    [Fact]
    public void WhatCombinationsAskForStandsInTheCatalogue()
    {
        using var play = new PlayedGame(width: 640);
        var hub = Begin(play);
        foreach (var building in hub.chipModelList_.Where(model => model is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT }))
        {
            building.find_ = 0;
            play.Open(new BuildScreen(last: building));
            play.Step(10);
            Assert.True(play.Sees(BuildCombo.TYPE_LIST[building.buildSubType_]), building.name_);
            play.Tap(Key.Escape);
            play.Step(4);
        }
        // Nothing is combined with a bank.
        Assert.All(hub.chipModelList_.Where(model => model.buildType_ == ChipModel.BUILD_TYPE_ATM), bank => Assert.Equal("", bank.StyleName));
    }

    /// <summary>Three that sound beside the same flowers don't draw people three times.</summary>
    [Fact]
    public void GoodNeighboursPromiseWhatTheyBring()
    {
        using var play = new PlayedGame();
        var hub = Begin(play);
        var map = hub.player_.museumShopMap_;
        ShopBuild Build(string name) => new() { modelID_ = Array.Find(hub.chipModelList_, model => model.name_ == name)!.id_, parentChip_ = new(map, 0, 0) { noRoad_ = 1 } };
        var flowers = Build("桜草の花だん");
        foreach (string name in (string[])["小麦の風車", "小麦の風車", "麺どき時計台"])
        {
            flowers.effect_.AddElement(new(map, 0, 0) { building_ = Build(name) });
        }
        flowers.UpdateComb();
        int drawn = Assert.Single(flowers.combo_).popular_;
        play.Open(new PairingsScreen(flowers));
        play.Step(4);
        Assert.Single(play.Texts, line => line.Text == $"+{drawn}");
        Assert.DoesNotContain(play.Texts, line => line.Text == $"+{2 * drawn}");
    }

    [WindowFact]
    public void FurnitureIsBoughtAndStandsInTheShop()
    {
        using var play = new PlayedGame(pictures: true);
        var hub = Begin(play);
        var map = hub.player_.mainShopMap_;
        play.Open(new BuildScreen());
        play.TapOn("ﾃｰﾌﾞﾙ");
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(10);
        var table = hub.storePartsList_.First(part => part.find_ == 0 && part.IsFreeBuild());
        var free = map.buildOkPos_.First();
        long money = hub.player_.GetMoney();
        play.Photograph("build-table-before");
        Press(play, free);
        play.Step(6);
        play.Photograph("build-table");
        Assert.Same(table, free.store_.GetParts());
        Assert.Equal(money - table.price_, hub.player_.GetMoney());
    }

    /// <summary>The clock stands meanwhile.</summary>
    [Fact]
    public void PlantsMakeTheShopMorePopularAtOnce()
    {
        using var play = new PlayedGame();
        var hub = Begin(play);
        var shop = hub.player_.GetMainShopInfo();
        var plants = hub.chipModelList_.First(model => model is { buildTime_: 0, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT, buildEffectPopular_: > 0, type_: ChipModel.TYPE_BUILD });
        plants.SetNum(1);
        hub.frmGame_.BuildMode(plants.id_);
        play.Step(4);
        int popular = shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR);
        Press(play, hub.player_.mainShopMap_.buildOkPos_.First(cell => cell.store_?.info_ == shop && cell.Interior.parts_ == null && cell.Interior.equip_ == null));
        Assert.True(hub.frmGame_.IsBuildState());
        Assert.True(shop.GetStoreParam(StoreInfo.STORE_PARAM_POPULAR) > popular);
    }

    [Fact]
    public void NobodyPraisesADecorationThatIsGoneAgain()
    {
        using var play = new PlayedGame();
        var hub = Begin(play);
        var praise = hub.eventList_[FixEvent.EV_TABLE_COMPATI];
        praise.NewGame();
        var plants = hub.chipModelList_.First(model => model is { buildTime_: 0, buildType_: ChipModel.BUILD_TYPE_ENVIRONMENT, type_: ChipModel.TYPE_BUILD });
        plants.buildEffectArea_ = 8;
        plants.SetNum(1);
        hub.frmGame_.BuildMode(plants.id_);
        play.Step(4);
        var cell = hub.player_.mainShopMap_.buildOkPos_.First(cell => cell.store_?.info_ == hub.player_.GetMainShopInfo());
        Press(play, cell);
        play.Step(60);
        Assert.True(praise.CheckEvent());
        hub.frmGame_.DestructMode(0);
        Press(play, cell);
        Assert.Null(cell.building_);
        play.Tap(Key.Escape);
        play.Tap(Key.Escape);
        play.Step(60);
        Assert.False(play.Sees(praise.Words));
        Assert.False(praise.CheckEvent());
    }

    private static void Press(PlayedGame play, ShopChip cell)
    {
        int[] middle = cell.GetCellCenter();
        AppData.GetInstance().frmGame_.SetCursor(middle[0], middle[1]);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(4);
    }

    private static AppData Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        play.Step(100);
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 2, -1]);
        World.EndLessons();
        hub.frmGame_ = new GameForm();
        play.EnterShop();
        return hub;
    }
}
