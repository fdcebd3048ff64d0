using System.Runtime.ExceptionServices;
using data;
using ext.util;
using form;
using game;
using main;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>What moving and founding on the town map cost.</summary>
public sealed class MapBuildingTests : GameScreenTests
{
    public MapBuildingTests()
    {
        Hub.frmGame_ = new GameForm();
        play.EnterShop();
        new World(play.Host).OpenTown(0);
        Game.TurnTo(Player.MAP_MODE_MUSEUM);
    }

    private static GameForm Game => Hub.frmGame_;

    private static ShopMap Town => Player.museumShopMap_;

    private static ChipModel Flowers => Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, sizeW_: 1, sizeH_: 1 });

    [Fact]
    public void MovingACountedBuildingOntoAnotherUsesNothingUp()
    {
        var (moved, covered) = (Town.builds_.Get(0), Town.builds_.Get(1));
        var (model, other) = (moved.building_.GetModel(), covered.building_.GetModel());
        (model.noNumLimit_, other.noNumLimit_, other.sizeW_, other.sizeH_) = (1, 1, model.sizeW_, model.sizeH_);
        model.SetNum(3);
        other.SetNum(3);
        long money = Player.GetMoney();
        Game.ReplaceMode(0);
        Select(moved);
        Select(covered);
        Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        play.TapOn("はい");
        play.Step(3);
        Assert.Same(model, covered.building_.GetModel());
        Assert.Null(moved.building_);
        Assert.Equal((3, 4, money), (model.GetNum(), other.GetNum(), Player.GetMoney()));
    }

    /// <summary>The list of what can be improved is empty there.</summary>
    [Fact]
    public void KeysOpenTheNeighboursOfWhatCantBeImproved()
    {
        play.Open(FacilityScreen.Of(Town.builds_.First(cell => !cell.Building.GetModel().IsLvupBuild())));
        play.Press(Key.Down, Key.Enter);
        Assert.IsType<PairingsScreen>(play.TopWindow.Screen);
    }

    /// <summary>It rises over the one behind.</summary>
    [Fact]
    public void APressOnABuildingsPictureTellsAboutThatBuilding()
    {
        var site = BuildBeforeFlowers();
        PointAt(site);
        play.Step(10);
        var (x, y) = MiddleOfPicture(site);
        play.Tap(x, y);
        play.Step(10);
        Assert.True(play.Sees(site.Building.GetModel().name_), string.Join(" | ", play.Texts));
    }

    /// <summary>It was brought beside the page, and the town stays so while other pages open from there.</summary>
    [Fact]
    public void WhoeverHasReadAboutABuildingAtTheEdgeIsWhereHeWas()
    {
        play.Host.Window.Resize(640, 360);
        var site = BuildBeforeFlowers();
        PointAt(site);
        play.Step(10);
        Game.SetCameraPosition(Game.camX_ + 250, Game.camY_);
        play.Step(2);
        var before = (Game.camX_, Game.camY_);
        var (x, y) = MiddleOfPicture(site);
        play.Tap(x, y);
        play.Settle();
        int shown = Game.camX_;
        play.TapOn("相性表");
        play.Settle();
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal((typeof(FacilityScreen), shown), (play.TopWindow.Screen.GetType(), Game.camX_));
        play.Tap(Key.Escape);
        play.Settle();
        Assert.Equal((Game, before), (play.Top, (Game.camX_, Game.camY_)));
    }

    /// <summary>The first press of the key shows the hand, which points at its picture.</summary>
    [Fact]
    public void TheHandOnABuildingsPictureOpensThatBuilding()
    {
        var site = BuildBeforeFlowers();
        var model = site.Building.GetModel();
        Game.SetCursor(site.GetDrawX() + ShopMap.STEP_X, site.GetDrawY() + model.GetBoundingRect(1)[1] + model.PictureHeight / 2);
        play.Tap(Key.Enter);
        play.Step(5);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.IsType<FacilityScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees(model.name_));
    }

    /// <summary>Nobody sees a guest behind its roof, but one who stands before it, and whoever is followed.</summary>
    [Theory]
    [InlineData(-1, false, false)]
    [InlineData(-1, true, true)]
    [InlineData(1, false, true)]
    public void AGuestIsPressedWhereHeIsSeen(int nearer, bool isFollowed, bool isSeen)
    {
        var site = BuildBeforeFlowers();
        var cell = Town.GetMapChip(site.GetAX() + nearer, site.GetAY() + nearer);
        var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = Town, reviewer_ = 1 };
        guest.SetPosition(cell.GetCellCenter(), 0);
        Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        PointAt(site);
        play.Step();
        Game.focus_ = isFollowed ? guest : null;
        int[] foot = guest.GetDrawPos();
        var (x, y) = Game.ToView(foot[0], foot[1] - 10);
        play.Press(x, y);
        Assert.Equal(isSeen, Game.focus_ == guest);
    }

    /// <summary>Upright it hangs over the town. A finger that taps it reads what it is.</summary>
    [Fact]
    public void APressOnTheTownsPopularityOpensNothingBehindIt()
    {
        var bed = FillTown()[0];
        Player.UpdataMapInfo(null);
        play.Step(2);
        var sign = play.Texts.Last(text => text.Text == Area.Figure(Player.GetMuseumAllPoplar(false)));
        int x = (int)(sign.X + sign.Width / 2), y = (int)(sign.Y + sign.Height / 2);
        var (bedX, bedY) = Game.ToView(bed.GetDrawX() + ShopMap.STEP_X, bed.GetDrawY() + ShopMap.STEP_Y);
        (Game.camX_, Game.camY_) = (Game.camX_ + bedX - x, Game.camY_ + bedY - y);
        play.Step();
        Touch((x, y));
        Assert.Same(Game, play.Top);
        Assert.True(play.Sees("町（ヌボラ館）の人気"), string.Join(" | ", play.Texts));
    }

    /// <summary>What is put into a shop leads to the shop's places. Whoever clears something has it before him.</summary>
    [Fact]
    public void TheTownStaysWhereItIsForWhoeverClearsSomethingAtTheEdgeOfAShop()
    {
        var branch = FoundBranch();
        PointAt(branch.chips_.SelectMany(row => row).Where(cell => cell.IsDestruct(false)).MaxBy(cell => cell.GetDrawX()));
        play.Step(10);
        int[] place = [.. Player.GetCursor()];
        Game.DestructMode(0);
        play.Step(30);
        Assert.InRange(Math.Abs(Player.GetCursor()[0] - place[0]) + Math.Abs(Player.GetCursor()[1] - place[1]), 0, 4);
    }

    [Fact]
    public void WhoeverHasFollowedAGuestBuildsWhereHeHasCome()
    {
        ShopChip[] beds = FillTown();
        Player.UpdataMapInfo(null);
        PointAt(beds[0]);
        play.Step(2);
        var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = Town, reviewer_ = 1 };
        guest.SetPosition(beds.MaxBy(bed => bed.GetAX() + bed.GetAY()).GetCellCenter(), 0);
        Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
        Game.focus_ = guest;
        play.Tap(Key.Enter);
        play.Step(20);
        int[] place = [.. Player.GetCursor()];
        Game.DestructMode(0);
        play.Step(30);
        Assert.InRange(Math.Abs(Player.GetCursor()[0] - place[0]) + Math.Abs(Player.GetCursor()[1] - place[1]), 0, 40);
    }

    /// <summary>Inside a shop nothing goes together, whatever stands side by side.</summary>
    [Fact]
    public void NobodyPromisesNeighboursInAShop()
    {
        var shop = Player.GetMainShopInfo();
        var site = shop.chips_.SelectMany(row => row).First(cell => cell.CheckBuild() && cell.IsVacant);
        site.Build(shop.Map, Flowers.id_, 1, 1);
        Player.UpdataMapInfo(null);
        play.Open(FacilityScreen.Of(site));
        play.Settle();
        play.TapOn("相性表");
        play.Settle();
        Assert.False(play.Sees("なかよしの施設をとなりに建てると"), string.Join(" | ", play.Texts));
    }

    /// <summary>A thing that is taken by its foremost cell and put down there again lies on other cells than before, as one does that was turned.</summary>
    [Fact]
    public void WhatStandsBesideAMovedThingIsReplacedOnlyIfThePlayerSaysSo()
    {
        var model = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, sizeW_: 2, sizeH_: 2 });
        var flowers = Flowers;
        var site = Town.mapchips_.SelectMany(row => row).First(chip => IsFree(chip) && Town.GetMapChip(chip.GetAX() - 1, chip.GetAY() - 1) is { } before && IsFree(before));
        var neighbour = Town.GetMapChip(site.GetAX() - 2, site.GetAY() - 2);
        site.Build(Town, model.id_, Lib.YES, 1);
        neighbour.Build(Town, flowers.id_, Lib.YES, 1);
        Player.UpdataMapInfo(null);
        Game.ReplaceMode(0);
        var corner = Town.GetMapChip(site.GetAX() - 1, site.GetAY() - 1);
        Select(corner);
        Select(corner);
        Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((flowers, model), (neighbour.building_.GetModel(), site.building_.GetModel()));

        // It doesn't stand in its own way.
        neighbour.Destruct();
        Player.UpdataMapInfo(null);
        Select(corner);
        Assert.Equal((model, null), (corner.building_.GetModel(), site.building_));

        bool IsFree(ShopChip chip) => Town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && Town.BuildArea(model, chip.GetAX(), chip.GetAY(), 1).IsEmpty();
    }

    [Fact]
    public void ASecondClickOnWhatWasJustBuiltCostsNothing()
    {
        var (model, site) = HoldABuilding();
        long money = Player.GetMoney();
        Select(site);
        play.Step(30);
        Select(site);
        Assert.Same(Game, play.Top);
        Assert.Equal((model, money - model.buildCost_), (site.building_.GetModel(), Player.GetMoney()));
    }

    [Fact]
    public void WhoeverBuildsWhereSomethingElseHasToStayHearsThatItIsRefused()
    {
        HoldABuilding();
        Select(Town.stores_.Get(0).chips_[0][0]);
        Assert.Equal(SoundBase.PLAYING, Hub.resSound_.sound[ResourceNumbers.RESSND_SE_MISS].GetState());
    }

    /// <summary>However fast one follows the other.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    public void AnArrowBringsAThingToTheNextCellAndTheOppositeOneBack(int pause)
    {
        var (_, site) = HoldABuilding();
        PointAt(site);
        play.Step(30);
        foreach (var (key, column, row) in ((Key, int, int)[])[(Key.Right, 1, 0), (Key.Down, 1, 1), (Key.Left, 0, 1), (Key.Up, 0, 0), (Key.Up, 0, -1), (Key.Down, 0, 0)])
        {
            play.Tap(key);
            play.Step(pause);
            Assert.Same(Town.GetMapChip(site.GetAX() + column, site.GetAY() + row), Game.GetCursorChip());
        }
    }

    [Fact]
    public void TheMousePutsAThingDownWhereItClicksThoughItHadRestedThere()
    {
        var (model, site) = HoldABuilding();
        var beside = Town.GetMapChip(site.GetAX() + 2, site.GetAY());
        PointAt(beside);
        play.Step(30);
        int[] middle = site.GetCellCenter();
        int x = middle[0] - Game.camX_, y = GameForm.VIEW_Y + middle[1] - Game.camY_;
        play.MoveTo(x, y);
        play.Step(3);
        Assert.Same(site, Game.GetCursorChip());
        PointAt(beside);
        play.Step(3);
        play.Press(x, y);
        play.LetGo();
        play.Step(3);
        Assert.Same(model, site.building_?.GetModel());
    }

    [Fact]
    public void WhoeverTakesSomethingElseReadsWhatThatCosts()
    {
        var branch = FoundBranch();
        Game.ReplaceMode(0);
        Select(branch.chips_.SelectMany(row => row).First(cell => cell.IsVacant));
        Assert.True(play.Sees("支店は動かせません"));
        var (model, site) = HoldABuilding();
        PointAt(site);
        play.Step(3);
        Assert.False(play.Sees("支店は動かせません"));
        Assert.True(play.Sees(model.name_), string.Join(" | ", play.Texts));
    }

    /// <summary>The first tap points at it, and leaves alone what was pointed at before.</summary>
    [Fact]
    public void AFingerClearsWhatItTaps()
    {
        ShopChip[] beds = FillTown();
        Player.UpdataMapInfo(null);
        var bed = beds.First(cell => beds.Contains(cell.GetNeighbor(1)));
        var beside = bed.GetNeighbor(1);
        Game.DestructMode(0);
        PointAt(bed);
        play.Step(30);
        Touch(beside);
        Assert.NotNull(beside.building_);
        Touch(beside);
        Assert.Equal((true, true), (bed.building_ != null, beside.building_ == null));
    }

    /// <summary>The first tap frames it.</summary>
    [Fact]
    public void AFingerClearsTheBuildingWhoseRoofItTaps()
    {
        var site = BuildBeforeFlowers();
        Game.DestructMode(0);
        PointAt(Town.GetMapChip(site.GetAX() - 3, site.GetAY()));
        play.Step(30);
        Touch(MiddleOfPicture(site));
        Assert.Same(site, Game.GetCursorChip());
        Touch(MiddleOfPicture(site));
        Assert.True(play.Sees("撤去しますか"));
    }

    [Fact]
    public void AFingerLaysTheQueueOfABranch()
    {
        var store = BranchKind;
        store.SetNum(1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, store.buildCost_);
        var site = BranchSite;
        Game.StoreBuildMode(store.id_);
        Select(site);
        play.Step(30);
        var branch = Town.stores_.LastElement();
        int[] first = Town.GetSetWaitFloorList(branch).Get(0);
        var cell = Town.GetMapChip(first[0], first[1]);
        Touch(cell);
        Touch(cell);
        Assert.Same(cell, Assert.Single(branch.waitFloors_));
    }

    [Fact]
    public void WhoeverPointsAtTheUpperHalfOfAThingMovesThatThing()
    {
        var thing = Town.builds_.First(cell => cell.IsDestruct(true) && !Town.GetMapChip(cell.GetAX() - 1, cell.GetAY() - 1).IsDestruct(true));
        Game.ReplaceMode(0);
        PointAtUpperHalf(thing);
        Assert.Same(thing, Game.GetCursorChip());
    }

    /// <summary>What stands behind it stays.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverPointsAtARoofMovesOrClearsThatBuilding(bool moves)
    {
        var site = BuildBeforeFlowers();
        if (moves)
        {
            Game.ReplaceMode(0);
        }
        else
        {
            Game.DestructMode(0);
        }
        PointAtRoof(site);
        Assert.Same(site, Game.GetCursorChip());
    }

    /// <summary>The second click put it down again, behind where it had stood, or asked what shall go for it.</summary>
    [Fact]
    public void ADoubleClickTakesABuildingUpAndAnotherOnePutsItDown()
    {
        var site = BuildBeforeFlowers();
        var model = site.Building.GetModel();
        Game.ReplaceMode(0);
        PointAtRoof(site);
        var (x, y) = MiddleOfPicture(site);
        ClickTwice();
        Assert.True(play.Sees("移動先を選択してください"));
        Assert.Same(model, site.building_?.GetModel());
        var goal = Town.mapchips_.SelectMany(row => row).Last(chip => Town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && chip.IsVacant);
        PointAt(goal);
        int[] middle = goal.GetCellCenter();
        (x, y) = Game.ToView(middle[0], middle[1]);
        ClickTwice();
        Assert.True(play.Sees("移動元を選択してください"));
        Assert.Equal((null, model), (site.building_, goal.building_?.GetModel()));
        // Whoever only turns it doesn't wait.
        play.Step(16);
        play.Tap(x, y);
        Assert.True(play.Sees("移動先を選択してください"));
        play.Tap(Key.R);
        play.Tap(x, y);
        Assert.True(play.Sees("移動元を選択してください"));
        Assert.Same(model, goal.building_?.GetModel());

        void ClickTwice()
        {
            for (int click = 0; click < 2; click++)
            {
                play.Tap(x + click, y);
                play.Step(8);
            }
        }
    }

    [Fact]
    public void EnterClearsTheBuildingWhoseRoofTheMousePointsAt()
    {
        var site = BuildBeforeFlowers();
        var behind = Town.GetMapChip(site.GetAX() - 1, site.GetAY() - 1);
        Game.DestructMode(0);
        PointAtRoof(site);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.NotNull(behind.building_);
        Assert.True(play.Sees("撤去しますか"));
    }

    /// <summary>The mouse has just chosen "Remove" in the catalogue.</summary>
    [Fact]
    public void EnterClearsWhatTheFrameMarksThoughTheMouseIsElsewhere()
    {
        var site = BuildBeforeFlowers();
        Game.DestructMode(0);
        play.MoveTo(500, 200);
        Game.SetCursor(site.GetDrawX() + ShopMap.STEP_X, site.GetDrawY() + site.Building.GetModel().GetBoundingRect(1)[1] + site.Building.GetModel().PictureHeight / 2);
        play.Step(3);
        var framed = Game.GetCursorChip();
        Assert.NotNull(framed.building_);
        play.Tap(Key.Enter);
        play.Step(10);
        Assert.Null(framed.building_);
    }

    /// <summary>Behind it is the kitchen's wall.</summary>
    [Fact]
    public void WhoeverPointsAtTheUpperHalfOfABoilerPutsAnotherOneInItsPlace()
    {
        Game.TurnTo(Player.MAP_MODE_MAIN);
        var boiler = Shop.GetEquipChip(StoreEquip.TYPE_BOIL)[0];
        Game.BuildKitchenMode(boiler.Equipment.modelID_);
        PointAtUpperHalf(boiler);
        Assert.Same(boiler, Game.GetCursorChip());
    }

    private void PointAtUpperHalf(ShopChip thing)
    {
        play.Step(30);
        int[] middle = thing.GetCellCenter();
        play.MoveTo(middle[0] - Game.camX_, GameForm.VIEW_Y + middle[1] - ShopMap.STEP_Y - 4 - Game.camY_);
        play.Step(3);
    }

    private void PointAtRoof(ShopChip site)
    {
        PointAt(site);
        play.Step(10);
        var (x, y) = MiddleOfPicture(site);
        play.MoveTo(x, y);
        play.Step(3);
    }

    [Fact]
    public void WhoeverPutsTheLastOneDownHoldsNothingAnyMore()
    {
        var (model, site) = HoldABuilding();
        model.noNumLimit_ = Lib.NO;
        model.SetNum(1);
        Select(site);
        play.Step(20);
        Assert.Equal((model, false), (site.building_.GetModel(), Game.IsBuildState()));
    }

    [Fact]
    public void ABranchCostsItsPriceOnceItIsFinished()
    {
        var store = BranchKind;
        store.SetNum(2);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, store.buildCost_ + 1000 - Player.GetMoney());
        var site = BranchSite;
        Game.StoreBuildMode(store.id_);
        Select(site);
        Assert.Equal((2, store.buildCost_ + 1000), (store.GetNum(), Player.GetMoney()));
        int[] queue = Town.GetSetWaitFloorList(Town.stores_.LastElement()).Get(0);
        play.Step(30);
        Select(Town.GetMapChip(queue[0], queue[1]));
        play.Tap(Key.LeftShift);
        play.Step(2);
        Assert.False(Game.IsBuildState());
        Assert.Equal((1, 1000), (store.GetNum(), Player.GetMoney()));
    }

    [Fact]
    public void WhoeverHoldsAShopSeesWhereItMayStand()
    {
        var kind = BranchKind;
        Game.SetCursor(Town.viewX_, Town.viewY_);
        play.Step(2);
        Game.StoreBuildMode(kind.id_);
        play.Step(30);
        var place = Game.GetCursorChip();
        Assert.Contains(Town.buildOkPos_, cell => Math.Abs(cell.GetAX() - place.GetAX()) + Math.Abs(cell.GetAY() - place.GetAY()) < 6);
    }

    /// <summary>The other street may have been left far from the player's ground, as after a rival's arrival.</summary>
    [Fact]
    public void WhoeverCarriesSomethingIntoTheOtherStreetSeesWhereItMayStand()
    {
        Game.SetCursor(Town.viewX_, Town.viewY_ + Town.viewH_);
        Game.TurnTo(Player.MAP_MODE_MAIN);
        Game.BuildMode(Hub.chipModelList_.First(model => model?.IsMapChange() == true).id_);
        play.Step(30);
        play.Tap(Key.D1);
        play.Step(30);
        Assert.Equal(Player.MAP_MODE_MUSEUM, Player.mapFocus_);
        Assert.Contains(Town.buildOkPos_, cell => Game.IsInSight(cell));
    }

    /// <summary>The mouse is on its way into the town as soon as something is chosen, long before the town has come there.</summary>
    [Fact]
    public void TheTownComesToWhereAThingMayStandWhileTheMouseCarriesIt()
    {
        Game.SetCursor(Town.viewX_, Town.viewY_ + Town.viewH_);
        Game.BuildMode(Hub.chipModelList_.First(model => model?.IsMapChange() == true).id_);
        play.Step();
        Assert.DoesNotContain(Town.buildOkPos_, cell => Game.IsInSight(cell));
        int x = 150, y = 130;
        for (int i = 0; i < 5; i++)
        {
            play.MoveTo(++x, y);
        }
        play.Step(30);
        Assert.Contains(Town.buildOkPos_, cell => Game.IsInSight(cell));
        int[] thing = Player.GetCursor();
        Assert.Equal((x, y), Game.ToView(thing[0], thing[1]));
    }

    /// <summary>The town is still on its way to where the first thing may stand.</summary>
    [Fact]
    public void WhoeverSoonTakesSomethingElseKeepsItsPlacesInSight()
    {
        Game.SetCursor(Town.viewX_, Town.viewY_);
        Game.StoreBuildMode(BranchKind.id_);
        CarryOn(6);
        Game.DestructMode(0);
        Assert.Contains(Town.buildOkPos_, cell => Game.IsInSight(cell));
        var seen = (Game.camX_, Game.camY_);
        CarryOn(30);
        Assert.Equal(seen, (Game.camX_, Game.camY_));

        void CarryOn(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                play.MoveTo(130 + i, 120);
            }
        }
    }

    [Theory]
    [InlineData(false, "建てたものをどけるか、町をひろげましょう")]
    [InlineData(true, "建てたものをどけましょう")]
    public void WhoeverHasFilledTheTownHearsWhatIsInTheWayOfAShop(bool open, string advice)
    {
        var kind = BranchKind;
        foreach (var area in Hub.hideArea_.Where(_ => open))
        {
            area.open_ = Lib.YES;
        }
        FillTown();
        Game.StoreBuildMode(kind.id_);
        play.Step(30);
        Assert.True(play.Sees("を持っていません"));
        kind.SetNum(1);
        play.Step();
        Assert.True(play.Sees(advice));
    }

    [Fact]
    public void NobodyClearsTheTownForAShopThatHasNoGroundBesideTheOthers()
    {
        var kind = BranchKind;
        while (Town.HasRoomFor(kind))
        {
            FoundBranch();
        }
        FillTown();
        kind.SetNum(1);
        Game.StoreBuildMode(kind.id_);
        play.Step(30);
        Assert.True(play.Sees("設置できる場所がありません。町をひろげましょう。"));
    }

    /// <summary>The last piece of ground is too narrow for a shop where others stand along it.</summary>
    [Fact]
    public void NobodyLetsTheTownGrowForAShopThatHasNoGroundThenEither()
    {
        var kind = BranchKind;
        Town.builds_.Where(static chip => chip.Building.GetModel().type_ == ChipModel.TYPE_BUILD).ToList().ForEach(static chip => chip.Destruct());
        Town.stores_.ToList().ForEach(Town.AbandonStore);
        Hub.hideArea_[0].open_ = Lib.YES;
        Player.UpdataMapInfo(null);
        while (Town.HasRoomFor(kind))
        {
            FoundBranch();
        }
        kind.SetNum(1);
        Game.StoreBuildMode(kind.id_);
        play.Step(30);
        Assert.True(play.Sees("設置できる場所がありません"));
        Assert.False(play.Sees("町をひろげましょう"));
        Hub.hideArea_[1].open_ = Lib.YES;
        Player.UpdataMapInfo(null);
        Assert.False(Town.HasRoomFor(kind));
    }

    /// <summary>The catalogue's tools lie where the answers were.</summary>
    [Fact]
    public void WhoeverAnswersWithADoubleClickKeepsHisTool()
    {
        var site = BuildBeforeFlowers();
        play.Host.Window.Resize(640, 360);
        play.Step(10);
        Game.ReplaceMode(0);
        Select(site);
        Select(Town.GetMapChip(site.GetAX() - 1, site.GetAY() - 1));
        ClickTwiceOn("いいえ");
        Assert.True(play.Sees("移動先を選択してください"), "He holds the building no more.");
        Game.DestructMode(0);
        Select(site);
        ClickTwiceOn("はい");
        Assert.Null(site.building_);
        Assert.True(play.Sees("撤去するものを選択してください"), "The next click would take something up.");

        void ClickTwiceOn(string answer)
        {
            play.TapOn(answer);
            play.Step(8);
            play.Tap((int)Machine.Input.MouseX, (int)Machine.Input.MouseY);
            play.Step(3);
        }
    }

    /// <summary>What stands before an empty place can be pressed there, but not by the second click of two.</summary>
    [Fact]
    public void ADoubleClickRemovesOneThing()
    {
        var bed = FillTown();
        var middle = bed[bed.Length / 2];
        play.Host.Window.Resize(640, 360);
        play.Step(10);
        Game.DestructMode(0);
        Game.SetCursor(middle.GetDrawX(), middle.GetDrawY());
        play.Step(30);
        var (x, y) = Game.ToView(middle.GetDrawX() + ShopMap.STEP_X, middle.GetDrawY() + ShopMap.STEP_Y);
        for (int click = 0; click < 3; click++)
        {
            play.Tap(x, y + click);
            play.Step(30);
        }
        Assert.Equal([middle], bed.Where(cell => cell.building_ == null));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NewsWaitsUntilTheShopIsPutDown(bool isFromSomebody)
    {
        var kind = BranchKind;
        Hub.AddPopup("いい町ですね", isFromSomebody ? Hub.customerList_[0] : null);
        Game.StoreBuildMode(kind.id_);
        play.Step(30);
        Assert.False(play.Sees("いい町ですね"));
        play.Tap(Key.Escape);
        play.Tap(Key.Escape);
        play.Step(30);
        Assert.True(play.Sees("いい町ですね"));
    }

    [Fact]
    public void ABranchWithoutPeopleSaysSoAndLeadsToItsStaff()
    {
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        var branch = FoundBranch();
        PointAt(branch.chips_[0][0]);
        play.Step(5);
        play.TapOn(branch.GetMissingStaff());
        play.Settle();
        Assert.IsType<StaffScreen>(play.TopWindow.Screen);
        Assert.True(play.Sees($"0/{branch.GetClerkMaxNum()}"));
    }

    [Fact]
    public void WhoeverWantsToMoveABranchHearsThatItStaysUntilHeTurnsToSomethingElse()
    {
        var branch = FoundBranch();
        Game.Go(new MoveMode(Game));
        Select(branch.chips_[0][0]);
        Assert.True(play.Sees("支店は動かせません"));
        play.Tap(Key.Escape);
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((true, false), (Game.IsMainState(), play.Sees("支店は動かせません")));
    }

    [Fact]
    public void WhoeverClosesABranchHearsWhatItsFurnitureIsWorth()
    {
        var branch = FoundBranch();
        int price = branch.GetBaseModelData().buildCost_;
        var floor = branch.chips_.SelectMany(row => row).Last(chip => chip.store_ is { equip_: null, parts_: null });
        Game.DestructMode(0);
        Select(floor);
        Assert.True(play.Sees(Area.Sum(price)));
        play.TapOn("いいえ");
        play.Settle();
        var stove = Array.Find(Hub.storeEquipList_, model => model.type_ == StoreEquip.TYPE_STOVE && model.IsNumLimit());
        World.Equip(branch, stove.id_);
        Select(floor);
        Assert.True(play.Sees(Area.Sum(price + stove.price_)));
        play.TapOn("いいえ");
        play.Settle();
        var wall = Array.FindLast(Hub.storePartsList_, part => part.type_ == StoreParts.TYPE_WALL);
        wall.find_ = 0;
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 100_000);
        long money = Player.GetMoney();
        play.Open(new InteriorScreen(branch));
        play.TapOn(wall.name_);
        play.Tap(Key.Enter);
        play.Tap(Key.Escape);
        play.Settle();
        int paid = (int)(money - Player.GetMoney());
        Assert.NotEqual(0, paid);
        Game.DestructMode(0);
        Select(floor);
        Assert.True(play.Sees(Area.Sum(price + stove.price_ + paid)));
    }

    [Fact]
    public void WhoeverReplacesATableOfSeveralCellsHearsItsPriceOnce()
    {
        StoreParts[] tables = [.. Hub.storePartsList_.Where(part => part is { type_: StoreParts.TYPE_TABLE_BIG, price_: >= 500 }).Take(2)];
        Game.TurnTo(Player.MAP_MODE_MAIN);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, tables.Sum(table => table.price_));
        Game.BuildInStoreMode(tables[0].id_);
        var site = Player.mainShopMap_.buildOkPos_.First();
        Select(site);
        Game.BuildInStoreMode(tables[1].id_);
        Select(site);
        Assert.True(play.Sees($"元にもどすには、{Area.Sum(tables[0].price_)}"), play.TopWindow.text_);
    }

    /// <summary>Nor does whoever turns to another tool before the queue is laid, and the shop is paid.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(GameForm.STATE_DESTRUCT)]
    [InlineData(GameForm.STATE_REPLACE)]
    public void FoundingABranchAndGoingBackGivesNothing(int? tool)
    {
        var store = BranchKind;
        store.SetNum(1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, store.buildCost_);
        var stock = Hub.storeEquipList_.Select(model => model.GetNum()).ToArray();
        int founded = Player.buildStoresCount_, shops = Town.stores_.Size();
        var site = BranchSite;
        Game.StoreBuildMode(store.id_);
        Select(site);
        Assert.Equal(GameForm.STATE_BUILD_STORE_ROAD, Game.state_);
        play.Step(30);
        switch (tool)
        {
            case GameForm.STATE_DESTRUCT: Game.DestructMode(0); break;
            case GameForm.STATE_REPLACE: Game.ReplaceMode(0); break;
            default: play.Tap(Key.Escape); break;
        }
        play.Step(3);
        Assert.False(play.Sees("行列床を設定しましょう"));
        Assert.Equal((tool ?? GameForm.STATE_BUILD_STORE, shops, founded), (Game.state_, Town.stores_.Size(), Player.buildStoresCount_));
        Assert.Equal(stock, Hub.storeEquipList_.Select(model => model.GetNum()));
    }

    [Fact]
    public void TheMouseDragsTheMap()
    {
        Game.SetCursor((Town.viewX_ * 2 + Town.viewW_) / 2, (Town.viewY_ * 2 + Town.viewH_) / 2);
        play.Step(3);
        int x = Game.camX_, y = Game.camY_;
        play.Press(120, 200);
        play.MoveTo(110, 190);
        play.MoveTo(90, 170);
        Assert.Equal((x + 30, y + 30), (Game.camX_, Game.camY_));
        play.LetGo();
        play.Step(20);
        Assert.Same(Game, play.Top);
    }

    [Fact]
    public void AThingThatIsHeldAtTheEdgeTakesTheMapAlong()
    {
        HangBuilding();
        int x = Game.camX_, y = Game.camY_;
        int[] held = Player.GetCursor();
        play.Press(held[0] - x, GameForm.VIEW_Y + held[1] - y);
        play.MoveTo(235, 160);
        play.Step(10);
        Assert.InRange(Game.camX_, x + 30, x + 200);
        Assert.Equal(y, Game.camY_);
        Assert.InRange(Player.GetCursor()[0] - Game.camX_, 230, 240);
    }

    /// <summary>The town ends at the catalogue, which hides nothing that is carried. A press without a way moves nothing.</summary>
    [Fact]
    public void AThingThatIsHeldBesideTheCatalogueStaysInSight()
    {
        play.Host.Window.Resize(640, 360);
        HangBuilding();
        Player.SetCursor(Game.camX_ + 390, Game.camY_ + 150);
        int x = Game.camX_;
        play.Press(390, GameForm.VIEW_Y + 150);
        play.Step(10);
        Assert.Equal(x, Game.camX_);
        play.MoveTo(500, 160);
        play.Step(10);
        Assert.InRange(Game.camX_, x + 30, x + 200);
        Assert.InRange(Player.GetCursor()[0] - Game.camX_, 380, 400);
    }

    /// <summary>In a window as wide as half a display the upright view has room on both sides.</summary>
    [Fact]
    public void AFingerThatLeavesTheViewHidesNothingThere()
    {
        play.Host.Window.Resize(320, 360);
        HangBuilding();
        int side = (320 - surface.Desk.WIDTH) / 2, x = side + Player.GetCursor()[0] - Game.camX_;
        foreach (int place in (int[])[x, x - 20, 5])
        {
            play.Host.Input.Touch(new(1, place, GameForm.VIEW_Y + Player.GetCursor()[1] - Game.camY_, place == x ? FingerPhase.Began : FingerPhase.Moved));
            play.Step();
        }
        Assert.Equal(0, Player.GetCursor()[0] - Game.camX_);
    }

    [Fact]
    public void AThingThatAFingerHasCarriedHangsWhereItWasLetGo()
    {
        HangBuilding();
        int[] held = Player.GetCursor();
        int x = held[0] - Game.camX_, y = GameForm.VIEW_Y + held[1] - Game.camY_;
        Touch(FingerPhase.Began, 0);
        Touch(FingerPhase.Moved, 30);
        Touch(FingerPhase.Moved, 60);
        var carried = (Game.camX_, Game.camY_, Player.GetCursor()[0], Player.GetCursor()[1]);
        Assert.Equal(x + 60, carried.Item3 - Game.camX_);
        Touch(FingerPhase.Ended, 60);
        play.Step(10);
        Assert.Equal(carried, (Game.camX_, Game.camY_, Player.GetCursor()[0], Player.GetCursor()[1]));

        void Touch(FingerPhase phase, int way)
        {
            play.Host.Input.Touch(new(1, x + way, y, phase));
            play.Step();
        }
    }

    [Fact]
    public void ATapLeadsWhatAFingerHasCarriedOnWithoutAJumpOfTheTown()
    {
        HangBuilding();
        Player.SetCursor(Game.camX_ + 40, Game.camY_ + 60);
        var (x, y) = (Game.camX_, Game.camY_);
        foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
        {
            play.Host.Input.Touch(new(1, 150, GameForm.VIEW_Y + 80, phase));
            play.Step();
        }
        Assert.True(Math.Abs(Game.camX_ - x) < 10 && Math.Abs(Game.camY_ - y) < 10, $"{Game.camX_ - x}, {Game.camY_ - y}");
        play.Step(30);
        Assert.InRange(Player.GetCursor()[0], x + 120, x + 180);
    }

    [Fact]
    public void AFingerDragsTheMapBelowWhatItHasCarried()
    {
        HangBuilding();
        Player.SetCursor(Game.camX_ + 40, Game.camY_ + 60);
        int x = Game.camX_;
        foreach (int way in (int[])[0, 10, 20, 30])
        {
            play.Host.Input.Touch(new(1, 150 - way, GameForm.VIEW_Y + 80, way == 0 ? FingerPhase.Began : FingerPhase.Moved));
            play.Step();
        }
        play.Host.Input.Touch(new(1, 120, GameForm.VIEW_Y + 80, FingerPhase.Ended));
        play.Step(10);
        Assert.InRange(Game.camX_, x + 31, x + 100);
        Assert.Equal((40, 60), (Player.GetCursor()[0] - Game.camX_, Player.GetCursor()[1] - Game.camY_));
    }

    [Theory]
    [InlineData(0, 20, 100)]
    [InlineData(10, 0, 0)]
    public void TheTownGlidesOnOnlyIfItIsLetGoInMotion(int rest, int least, int most)
    {
        play.Press(150, 150);
        play.MoveTo(140, 150);
        play.MoveTo(130, 150);
        int x = Game.camX_;
        play.Step(rest);
        play.LetGo();
        play.Step(20);
        Assert.InRange(Game.camX_ - x, least, most);
    }

    [Fact]
    public void ALargeTownKeepsUpWithASlowFinger()
    {
        Game.SetScale(Zoom.MOST);
        int x = Game.camX_;
        play.Press(150, 150);
        for (int way = 1; way <= 40; way++)
        {
            play.MoveTo(150 - way, 150);
        }
        Assert.InRange(Game.camX_ - x, 17, 20);
    }

    /// <summary>Upright the drawer leaves at once.</summary>
    [Fact]
    public void TheTownStaysWhereItIsWhenSomethingIsPutAwayThatHungBesideItsMiddle()
    {
        HangBuilding();
        int x = Game.camX_;
        Player.SetCursor(x + 40, Game.camY_ + 60);
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal((false, x), (Game.IsBuildState(), Game.camX_));
    }

    [Fact]
    public void WhatTheMouseCarriesStaysWithItWhileItDragsTheMap()
    {
        HangBuilding();
        play.MoveTo(60, 100);
        play.MoveTo(70, 110);
        int x = Game.camX_;
        play.Press(70, 110);
        play.MoveTo(90, 120);
        play.MoveTo(110, 130);
        Assert.Equal(x - 40, Game.camX_);
        Assert.Equal((110, 130), Game.ToView(Player.GetCursor()[0], Player.GetCursor()[1]));
    }

    /// <summary>In half of a display's width also below the catalogue.</summary>
    [Theory]
    [InlineData(361, 420)]
    [InlineData(5, 200)]
    public void TheMouseCarriesAThingWhereverTheTownIsSeen(int x, int y)
    {
        play.Host.Window.Resize(480, 500);
        HangBuilding();
        play.MoveTo(x, y - 1);
        play.MoveTo(x, y);
        Assert.Equal((x, y), Game.ToView(Player.GetCursor()[0], Player.GetCursor()[1]));
    }

    /// <summary>Upright the cloth hides some of the town.</summary>
    [Fact]
    public void AClickOnTheClothPutsNothingDownBehindIt()
    {
        HangBuilding();
        play.MoveTo(120, 100);
        play.MoveTo(120, 101);
        play.Tap(120, 35);
        Assert.Equal((120, 101), Game.ToView(Player.GetCursor()[0], Player.GetCursor()[1]));
    }

    [Theory]
    [InlineData(420, 20)]
    [InlineData(250, 0)]
    public void TheTownIsDraggedBelowTheCatalogueAndNotOnIt(int y, int way)
    {
        play.Host.Window.Resize(480, 500);
        HangBuilding();
        int x = Game.camX_;
        play.Press(361, y);
        play.MoveTo(341, y);
        Assert.Equal(way, Game.camX_ - x);
    }

    /// <summary>The mouse has carried the first thing far from the middle of the view.</summary>
    [Fact]
    public void TheTownStaysWhereItIsWhileAnotherBuildingIsTaken()
    {
        var bench = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, buildType_: ChipModel.BUILD_TYPE_FACILITY });
        play.Host.Window.Resize(640, 360);
        Game.BuildMode(Flowers.id_);
        play.Step(30);
        play.MoveTo(380, 100);
        play.MoveTo(384, 100);
        play.Step(5);
        var place = (Game.camX_, Game.camY_);
        play.TapOn("施設");
        play.TapOn(Area.Sum(bench.buildCost_));
        play.Step(30);
        Assert.Same(bench, Game.HeldRecord);
        Assert.Equal(place, (Game.camX_, Game.camY_));
    }

    [Fact]
    public void WhatTheMouseCarriesStaysWithItWhileTheWheelZooms()
    {
        play.Host.Window.Resize(640, 360);
        HangBuilding();
        play.MoveTo(100, 120);
        play.Step(2);
        play.MoveTo(110, 130);
        play.Step(2);
        play.TurnWheel(-2);
        play.Step(2);
        Assert.NotEqual(100, Game.scale_);
        var (x, y) = Game.ToView(Player.GetCursor()[0], Player.GetCursor()[1]);
        Assert.True(Math.Abs(x - 110) < 3 && Math.Abs(y - 130) < 3, $"{x}, {y}");
    }

    /// <summary>Also where the town has just one half of the window, and the catalogue the other.</summary>
    [Theory]
    [InlineData(640)]
    [InlineData(480)]
    public void WhatKeysCarryStaysOverItsCellWhileTheyZoom(int width)
    {
        play.Host.Window.Resize(width, 360);
        HangBuilding();
        play.Tap(Key.Left);
        play.Step(10);
        var cell = Game.GetCursorChip();
        play.Host.Input.KeyDown(Key.Equals);
        play.Step(30);
        play.Host.Input.KeyUp(Key.Equals);
        Assert.Equal(Zoom.MOST, Game.scale_);
        Assert.Same(cell, Game.GetCursorChip());
    }

    [Fact]
    public void TheWheelZoomsOnFromTheSizeThatAQueueHasSet()
    {
        play.MoveTo(100, 120);
        play.TurnWheel(-6);
        Assert.Equal(Zoom.LEAST, Game.scale_);
        Game.AddWaitFloorMode(Player.GetMainShopInfo());
        play.TurnWheel(1);
        Assert.True(Game.scale_ >= 100, Game.scale_ + " %");
    }

    [Fact]
    public void WhatIsTakenAwayIsNotToldAboutAnyMore()
    {
        var branch = FoundBranch();
        Player.UpdataMapInfo(null);
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        var failures = new List<Exception>();
        void Note(object sender, FirstChanceExceptionEventArgs e) => failures.Add(e.Exception);
        AppDomain.CurrentDomain.FirstChanceException += Note;
        var floor = branch.chips_.SelectMany(row => row).First(chip => chip.store_ is { equip_: null, parts_: null });
        foreach (var chip in new[] { Town.builds_.Get(0), floor })
        {
            PointAt(chip);
            play.Tap(Key.Right);
            play.Tap(Key.Left);
            play.Step(10);
            Game.DestructMode(0);
            Select(chip);
            if (chip == floor)
            {
                // A branch is only closed by somebody who says so.
                play.Tap(Key.Left);
            }
            play.Tap(Key.Enter);
            play.Step(3);
            play.Tap(Key.Escape);
            play.Step(4);
            play.Tap(Key.Escape);
            play.Step(2);
            Assert.Equal((GameForm.STATE_MAIN, null, null), (Game.state_, chip.building_, chip.store_));
            play.Step(10);
        }
        AppDomain.CurrentDomain.FirstChanceException -= Note;
        Assert.Empty(failures);
    }

    [Fact]
    public void NeighboursShowWhatARemovalTakesFromThem()
    {
        var neighbour = Town.builds_.Get(0);
        var model = Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_BUILD && model.buildEffectPopular_ > 0 && model.buildEffectArea_ > 2);
        var site = Town.GetEffectArea(neighbour, model).First(chip => chip.building_ == null && Town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1));
        site.Build(Town, model.id_, 1, 1);
        Town.UpdateBuildParam();
        int popular = neighbour.building_.popular_;
        Game.DestructMode(0);
        Select(site);
        Assert.InRange(neighbour.building_.popular_, 0, popular - 1);
        play.Step(40);
        int shown = play.Host.Renderer.Corners.Length;
        play.Step(40);
        Assert.InRange(play.Host.Renderer.Corners.Length, 1, shown - 1);
    }

    [Fact]
    public void EquipmentIsCarriedToABranch()
    {
        var goal = FindRoom(Town, FoundBranch());
        Game.TurnTo(Player.MAP_MODE_MAIN);
        World.Equip(Shop, Shop.equipChips_.Get(0).store_.equip_.modelID_);
        var from = Shop.equipChips_.LastElement();
        int model = from.store_.equip_.modelID_;
        Game.ReplaceMode(0);
        Select(from);
        play.Tap(176, 31);
        play.Step(3);
        Assert.Equal(Player.MAP_MODE_MUSEUM, Player.mapFocus_);
        Select(goal);
        Assert.Equal((model, null), (goal.store_.equip_?.modelID_ ?? -1, from.store_.equip_));
    }

    /// <summary>A head shop that grows pays back what was spent on its furniture, wherever that was.</summary>
    [Fact]
    public void EquipmentKeepsItsWorthInAnotherShop()
    {
        var (branch, stove) = (FoundBranch(), Array.Find(Hub.storeEquipList_, static model => model.type_ == StoreEquip.TYPE_STOVE && model.IsNumLimit()));
        int before = Shop.GetFurnitureWorth();
        World.Equip(branch, stove.id_);
        new HeldEquipment(stove).Move(branch.equipChips_.LastElement(), Player.mainShopMap_, FindRoom(Player.mainShopMap_, Shop));
        Assert.Equal((0, before + stove.price_), (branch.GetFurnitureWorth(), Shop.GetFurnitureWorth()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTakesABoilerToAnotherShopHearsThatGuestsWaitForTheirNoodles(bool replaces)
    {
        var branch = FoundBranch();
        var goal = replaces ? branch.GetEquipChip(StoreEquip.TYPE_BOIL)[0] : FindRoom(Town, branch);
        var before = goal.Interior.equip_;
        World.Equip(Shop, Shop.GetEquipChip(StoreEquip.TYPE_BOIL)[0].Equipment.modelID_);
        var from = Shop.equipChips_.LastElement();
        from.Equipment.objects_.Get(0).ticket_ = new RamenTicket(new HumanCustomer(Hub.customerList_[0]) { map_ = Player.mainShopMap_ }, null);
        Game.TurnTo(Player.MAP_MODE_MAIN);
        Game.ReplaceMode(0);
        Select(from);
        play.Tap(176, 31);
        play.Step(3);
        Select(goal);
        Assert.True(play.Sees("待っているお客さんは帰ります"));
        Assert.Same(before, goal.Interior.equip_);
        play.TapOn("はい");
        play.Step(3);
        Assert.Equal((StoreEquip.TYPE_BOIL, null), (goal.Interior.equip_?.GetModelType() ?? -1, from.Interior.equip_));
    }

    /// <summary>What stood across the passage had waiters climb over it ever after.</summary>
    [Fact]
    public void NewEquipmentBarsNoWay()
    {
        Game.TurnTo(Player.MAP_MODE_MAIN);
        var (corner, passage) = (Shop.chips_[0][^1], Shop.chips_[1][^1]);
        int[] start = [.. Shop.chips_[1][0].GetCellCenter()], exit = [.. Shop.chips_[2][^1].GetCellCenter()];
        var boiler = Hub.storeEquipList_.Last(model => model.type_ == StoreEquip.TYPE_BOIL);
        boiler.SetNum(2);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 2 * boiler.price_);
        Game.BuildKitchenMode(boiler.id_);
        Select(corner);
        play.Step(30);
        Select(passage);
        Assert.Equal((boiler, boiler), (corner.store_.equip_?.GetModel(), passage.store_.equip_?.GetModel()));
        Player.mainShopMap_.GetNode(MapBase.C3TYPE_DEFAULT, start[0], start[1], exit[0], exit[1], -1);
        Assert.Equal(MapBase.C3TYPE_DEFAULT, Player.mainShopMap_.c3Type_);
    }

    /// <summary>Guests who wait for a bowl get it from where the worktop stands now, also if it was only turned.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void BowlsComeAlongWithTheWorktop(bool isTurned)
    {
        Game.TurnTo(Player.MAP_MODE_MAIN);
        var worktop = Shop.GetEquipChip(StoreEquip.TYPE_WORKTOP).ElementAt(0);
        var free = FindRoom(Player.mainShopMap_, Shop);
        var order = new RamenTicket(new HumanCustomer(Hub.customerList_[0]) { map_ = Player.mainShopMap_ }, null);
        worktop.store_.equip_.objects_.Get(0).ticket_ = order;
        Game.ReplaceMode(0);
        Select(worktop);
        if (isTurned)
        {
            play.Tap(Key.LeftShift);
            play.Step(3);
        }
        Select(isTurned ? worktop : free);
        Assert.Same(order, (isTurned ? worktop : free).store_.equip_?.objects_.Get(0).ticket_);
    }

    /// <summary>Whoever takes up the wrong table puts it back, and its guests go on eating.</summary>
    [Fact]
    public void WhatIsPutBackWhereItStoodKeepsItsGuests()
    {
        var building = Town.builds_.First(cell => cell.building_.visitHuman_.Length > 0);
        Player.ExpansionMainShop();
        var table = Shop.chairChips_.First(cell => cell.store_.GetParts().IsFreeBuild());
        var (visitor, guest) = (Guest(Town), Guest(Player.mainShopMap_));
        building.building_.visitHuman_[0] = visitor;
        table.store_.chair_.Get(0).humanID_ = guest.id_;
        foreach (var (map, thing) in ((int, ShopChip)[])[(Player.MAP_MODE_MUSEUM, building), (Player.MAP_MODE_MAIN, table)])
        {
            Game.TurnTo(map);
            Game.ReplaceMode(0);
            Select(thing);
            Select(thing);
        }
        Assert.Equal((visitor, guest.id_), (building.building_.visitHuman_[0], table.store_.chair_.Get(0).humanID_));

        static HumanCustomer Guest(ShopMap map)
        {
            var guest = new HumanCustomer(Hub.customerList_[0]) { map_ = map };
            Hub.humans_[AppData.HUMAN_CUSTOMER].Add(guest);
            return guest;
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AGateIsTurnedToWhereItMayStand(bool isTurnedOn)
    {
        var gate = Hub.chipModelList_.First(model => model.type_ == ChipModel.TYPE_ENTRANCE);
        gate.SetNum(1);
        Player.AddMoney(Player.MONEY_TYPE_OTHER, gate.buildCost_);
        Assert.Empty(Town.GetEntranceBuildPos(new HeldBuilding(gate).Rotation));
        Game.BuildMode(gate.id_);
        play.Step(3);
        if (isTurnedOn)
        {
            play.TapOn("回転");
            play.Step(3);
        }
        ShopChip[] places = [.. Enumerable.Range(0, 4).SelectMany(angle => Town.GetEntranceBuildPos(angle).Take(1))];
        Array.ForEach(places, Select);
        Assert.Contains(places, place => place.building_?.GetModel() == gate);
    }

    /// <summary>It isn't in its own way, so that it can be put back, and led on along the hedge.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AGateThatWasTakenUpFitsWhereItStood(int steps)
    {
        var site = Town.entrance_.First(cell => cell.IsBuildParentChip());
        int angle = site.angle_;
        var goal = site;
        for (int i = 0; i < steps; i++)
        {
            goal = goal.GetNeighbor((angle + 1) % 4);
        }
        Game.ReplaceMode(0);
        Select(site);
        Assert.True(play.Sees("移動先を選択してください"));
        Select(goal);
        Assert.True(play.Sees("移動元を選択してください"));
        Assert.True(goal.IsBuildParentChip() && goal.IsEntranceChip());
        Assert.Equal(steps == 0, site.IsBuildParentChip());
    }

    [Fact]
    public void OnlyWhatMayBeReplacedHasStitches()
    {
        Game.TurnTo(Player.MAP_MODE_MAIN);
        var boiler = Hub.storeEquipList_.Last(model => model.type_ == StoreEquip.TYPE_BOIL);
        boiler.SetNum(1);
        Game.BuildKitchenMode(boiler.id_);
        Assert.Contains(Shop.GetEquipChip(StoreEquip.TYPE_BOIL).ElementAt(0), Player.mainShopMap_.buildOkPos_);
        Assert.DoesNotContain(Shop.GetEquipChip(StoreEquip.TYPE_STOVE).ElementAt(0), Player.mainShopMap_.buildOkPos_);
    }

    /// <summary>A stove, a boiler and a worktop have to stay in a shop; whatever there are more of may go.</summary>
    [Fact]
    public void KitchenEquipmentGoesMovesAndStays()
    {
        Game.TurnTo(Player.MAP_MODE_MAIN);
        var stove = Shop.GetEquipChip(StoreEquip.TYPE_STOVE).ElementAt(0);
        var model = Array.Find(Hub.storeEquipList_, model => model.type_ == StoreEquip.TYPE_STOVE && model.IsNumLimit());
        World.Equip(Shop, model.id_);
        var second = Shop.equipChips_.LastElement();
        var free = FindRoom(Player.mainShopMap_, Shop);
        model.SetNum(1);
        second.store_.equip_.objects_.Get(0).count_ = 2;

        Game.ReplaceMode(0);
        Select(second);
        Select(free);
        Assert.Equal((model.id_, null, 1), (free.store_.equip_?.modelID_ ?? -1, second.store_.equip_, model.GetNum()));
        Select(free);
        Select(free);
        Assert.Equal((model.id_, 1), (free.store_.equip_?.modelID_ ?? -1, model.GetNum()));
        Assert.Equal(2, free.store_.equip_.objects_.Get(0).count_);

        Game.DestructMode(0);
        Select(free);
        Assert.True(play.Sees(Area.Sum(model.price_)), "What costs much isn't taken away by one press.");
        Assert.True(play.Sees("鍋のスープはなくなります"));
        Assert.NotNull(free.store_.equip_);
        play.TapOn("はい");
        play.Settle();
        Assert.Equal((null, 2), (free.store_.equip_, model.GetNum()));
        play.Step(50);
        Select(stove);
        Assert.Contains("コンロ", play.TopWindow.text_);
        Assert.NotNull(stove.store_.equip_);
    }

    /// <summary>The first cell of a shop where something can be added to the kitchen.</summary>
    private static ShopChip FindRoom(ShopMap map, StoreInfo shop) =>
        shop.chips_.SelectMany(row => row).First(chip => map.CheckKitchenBuild(chip) && chip.store_.equip_ == null);

    /// <summary>Plants flowers wherever something can be built, and answers where.</summary>
    private static ShopChip[] FillTown()
    {
        var flowers = Flowers;
        ShopChip[] beds = [.. Town.mapchips_.SelectMany(row => row).Where(cell => Town.CheckBuild(flowers, cell.GetAX(), cell.GetAY(), 0))];
        Array.ForEach(beds, cell => cell.Build(Town, flowers.id_, Lib.YES, 0));
        return beds;
    }

    /// <summary>Puts up the highest building, which rises over flowers.</summary>
    private static ShopChip BuildBeforeFlowers()
    {
        var model = Hub.chipModelList_.Where(model => model is { type_: ChipModel.TYPE_BUILD, sizeW_: 1, sizeH_: 1, seb_: >= 0 }).MaxBy(model => model.PictureHeight);
        var site = Town.mapchips_.SelectMany(row => row).First(chip => IsFree(chip) && Town.GetMapChip(chip.GetAX() - 1, chip.GetAY() - 1) is { } behind && IsFree(behind));
        site.Build(Town, model.id_, Lib.YES, 1);
        Town.GetMapChip(site.GetAX() - 1, site.GetAY() - 1).Build(Town, Flowers.id_, Lib.YES, 1);
        Player.UpdataMapInfo(null);
        return site;

        bool IsFree(ShopChip chip) => Town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && chip.IsVacant;
    }

    private static (int X, int Y) MiddleOfPicture(ShopChip site)
    {
        var model = site.Building.GetModel();
        return Game.ToView(site.GetDrawX() + ShopMap.STEP_X, site.GetDrawY() + model.GetBoundingRect(1)[1] + model.PictureHeight / 2);
    }

    /// <summary>Something that costs money, and the first free place for it.</summary>
    private static (ChipModel Model, ShopChip Site) HoldABuilding()
    {
        var model = Hub.chipModelList_.First(model => model is { type_: ChipModel.TYPE_BUILD, noNumLimit_: 0, buildCost_: > 0 });
        Player.AddMoney(Player.MONEY_TYPE_OTHER, 3 * model.buildCost_);
        Game.BuildMode(model.id_);
        return (model, Town.mapchips_.SelectMany(row => row)
            .First(chip => Town.CheckBuild(model, chip.GetAX(), chip.GetAY(), 1) && Town.BuildArea(model, chip.GetAX(), chip.GetAY(), 1).IsEmpty()));
    }

    /// <summary>Points at a cell and presses the select key.</summary>
    private void Select(ShopChip chip)
    {
        PointAt(chip);
        play.Step(3);
        play.Tap(Key.Enter);
        play.Step(3);
    }

    /// <summary>Taps a cell with a finger, and waits until the frame has come there.</summary>
    private void Touch(ShopChip chip)
    {
        int[] middle = chip.GetCellCenter();
        Touch(Game.ToView(middle[0], middle[1]));
    }

    private void Touch((int X, int Y) place)
    {
        foreach (var phase in (FingerPhase[])[FingerPhase.Began, FingerPhase.Ended])
        {
            play.Host.Input.Touch(new Finger(7, place.X, place.Y, phase));
            play.Step(2);
        }
        play.Step(25);
    }

    /// <summary>A building is to be placed, and hangs over the middle of the town.</summary>
    private void HangBuilding()
    {
        Game.SetCursor(Town.viewX_ + Town.viewW_ / 2, Town.viewY_ + Town.viewH_ / 2);
        Game.BuildMode(Town.builds_.Get(0).building_.modelID_);
        play.Step(30);
    }

    private static void PointAt(ShopChip chip)
    {
        int[] middle = chip.GetCellCenter();
        Game.SetCursor(middle[0], middle[1]);
    }
}
