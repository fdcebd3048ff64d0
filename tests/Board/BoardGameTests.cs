using data;
using ext.util;
using game;
using Xunit;

namespace Noren.Tests;

public sealed class BoardGameTests : IDisposable
{
    private Drive drive;

    public void Dispose() => drive?.Dispose();

    /// <summary>By that the player chooses the parts of his truck.</summary>
    [Fact]
    public void EveryRoadHasTheWeatherAndTheGroundOfWhichItsPageTells()
    {
        using var world = new World(1);
        Assert.All(world.Hub.sugorokuMapList_, board =>
        {
            SugorokuParts[] squares = [.. SugorokuMap.Create(board.mapID_).Chips.Select(chip => chip.GetEvent()).OfType<SugorokuParts>()];
            Assert.All(board.weather_, (sign, i) => Assert.Equal(sign != 1, squares.Any(square => square.type_ == SugorokuParts.TYPE_WEATHER && square.weather_ == i)));
            Assert.All(board.terrin_, (sign, i) => Assert.Equal(sign != 1, squares.Any(square => square.type_ == SugorokuParts.TYPE_TERRAIN && square.terrin_ == i)));
        });
    }

    /// <summary>Whoever only throws the dice comes to the end of each road, with sales on the way.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EveryRoadIsDrivenToItsEnd(int board)
    {
        drive = new Drive(board, 2);
        int turns = 0;
        for (; !drive.Game.IsOver; turns++)
        {
            drive.Go(Lib.GetRand(1, 6));
        }
        Assert.Equal(drive.Game.GetModel().turn_, turns);
        Assert.All(drive.Game.cars_, car => Assert.True(car.score_ > 0 && car.salesCount_ > 0));
        Assert.Equal(drive.Game.cars_.OrderByDescending(car => car.score_).Select(car => car.score_), drive.Game.cars_.OrderBy(car => car.rank_).Select(car => car.score_));
    }

    /// <summary>A game that was saved in the middle of anything goes on as if nothing had happened.</summary>
    [Fact]
    public void ADriveGoesOnWhereItWasSaved()
    {
        drive = new Drive(4, 2);
        drive.Truck.dicePow_[0] = 6;
        drive.Game.Throw();
        for (int i = 0; i < 40; i++)
        {
            string before = Describe();
            drive.SaveAndGoOn();
            Assert.Equal(Sugoroku.SCR_MOVE_CAMERA, drive.Game.GetFirstScriptID());
            Assert.Equal(before, Describe());
            Assert.Equal(Enumerable.Range(0, 3), drive.Game.cars_.Select(car => car.rank_).Order());
            for (int frame = 0; frame < 17; frame++)
            {
                drive.Game.Throw();
                drive.Game.Process();
            }
        }
        Assert.Contains(drive.Game.map_.Chips, chip => chip.GetBuild() != null);
    }

    [Fact]
    public void ATruckWithoutFuelWaitsATurnForIt()
    {
        drive = new Drive();
        var (start, turn, need) = (drive.Here, drive.Game.turn_, drive.Truck.GetConsume());
        drive.Truck.tank_ = need - 1;
        drive.Go(3);
        Assert.Equal((start, turn - 1, need), (drive.Here, drive.Game.turn_, drive.Truck.tank_));
        drive.Go(3);
        Assert.NotEqual(start, drive.Here);
    }

    [Fact]
    public void TrucksStandApartAndWhoLeadsIsFirst()
    {
        drive = new Drive(0, 2);
        var cars = drive.Game.cars_;
        Assert.Equal(3, cars.Select(car => car.GetUnderChip(drive.Game.map_)).Distinct().Count());
        Assert.Single(cars, car => car.isRivalAce_ == 0 && !car.isPlayer());
        (cars.Get(0).score_, cars.Get(1).score_, cars.Get(2).score_) = (5, 5, 7);
        drive.Game.Process();
        Assert.Equal([2, 1, 0], cars.Select(car => car.rank_));
    }

    /// <summary>A town sells to who passes; who stops there opens a branch shop, which sells more the next time.</summary>
    [Fact]
    public void TownsBuyMoreWhereTheTruckHasABranch()
    {
        drive = new Drive();
        var passed = drive.Lay(1, Drive.TOWN);
        var town = drive.Lay(3, Drive.TOWN);
        int stock = drive.Truck.stock_;
        drive.Go(3);
        Assert.Equal((-1, drive.Truck.index_, 1), (passed.branchType_, town.branchType_, town.branchLv_));
        Assert.Equal((stock - 1 - 2, 3), (drive.Truck.stock_, drive.Truck.salesCount_));
        Assert.True(drive.Truck.score_ >= 3);
        (town.branchLv_, drive.Truck.offerBonus_, drive.Truck.pointBonus_) = (SugorokuChip.BARANCH_MAX, 1, 1);
        drive.Truck.stock_ = 10;
        var sale = new Sugoroku.PointEffect(drive.Game, drive.Truck, town);
        Assert.Equal((10, 0), (sale.effect_.Size(), drive.Truck.stock_));
        Assert.True(sale.effect_.Get(0)[Sugoroku.PointEffect.EFF_POINT] % 2 == 0);
        Assert.False(new Sugoroku.PointEffect(drive.Game, drive.Truck, town).Process());
    }

    [Fact]
    public void ABranchOfAnotherTruckChangesHands()
    {
        drive = new Drive();
        var town = drive.Lay(2, Drive.TOWN);
        (town.branchType_, town.branchLv_) = (3, SugorokuChip.BARANCH_MAX);
        Assert.True(town.IsBranchOfOther(drive.Truck));
        drive.Go(2);
        Assert.Equal((drive.Truck.index_, SugorokuChip.BARANCH_MAX), (town.branchType_, town.branchLv_));
    }

    [Fact]
    public void ATownGrowsWithWhatItBuysAndPaysForIt()
    {
        drive = new Drive();
        var town = drive.Lay(2, Drive.TOWN);
        town.cityExp_ = SugorokuChip.LV_TABLE[0];
        drive.Go(2);
        Assert.Equal(0, town.cityLv_);
        Assert.True(drive.Truck.score_ > 10 * drive.Truck.salesCount_);
        (town.cityLv_, town.cityExp_) = (2, 5);
        Assert.False(town.Grow());
        Assert.Equal(5, town.cityExp_);
    }

    [Theory]
    [InlineData(Drive.FUEL, 1)]
    [InlineData(Drive.FUEL, 4)]
    [InlineData(Drive.STOCK, 1)]
    [InlineData(Drive.STOCK, 4)]
    public void FuelAndBowlsAreFilledUpAtAStopAndPartlyInPassing(int square, int distance)
    {
        drive = new Drive();
        drive.Lay(1, square);
        (drive.Truck.tank_, drive.Truck.stock_) = (drive.Truck.GetConsume(), 0);
        drive.Go(distance);
        var (now, most) = square == Drive.FUEL ? (drive.Truck.tank_, drive.Truck.GetTankMax()) : (drive.Truck.stock_, drive.Truck.GetStockMax());
        Assert.Equal(distance == 1 ? most : most / 4, now);
    }

    [Theory]
    [InlineData(Drive.DOUBLE_POINTS)]
    [InlineData(Drive.DOUBLE_SERVINGS)]
    public void ABonusOfTheRoadLastsThroughTheNextTurn(int square)
    {
        drive = new Drive();
        drive.Lay(1, square);
        drive.Go(1);
        Assert.Equal(square == Drive.DOUBLE_POINTS ? (1, 0) : (0, 1), (drive.Truck.pointBonus_, drive.Truck.offerBonus_));
        drive.Go(1);
        Assert.Equal((0, 0), (drive.Truck.pointBonus_, drive.Truck.offerBonus_));
    }

    [Fact]
    public void MoneyPointsAndCardsLieOnTheRoad()
    {
        drive = new Drive();
        drive.Lay(1, Drive.MONEY);
        drive.Lay(2, Drive.CARD);
        long money = drive.Player.GetMoney();
        drive.Go(1);
        Assert.InRange(drive.Player.GetMoney() - money, 500, 1000);
        var card = drive.Hub.cardList_[drive.Game.getCardIDs_[0]];
        drive.Go(1);
        Assert.Equal(1, card.num_.Get());
        int points = drive.Player.GetResearchPoint();
        drive.Go(1);
        Assert.InRange(drive.Player.GetResearchPoint() - points, 10, 20);
        drive.Player.AddResearchPoint(drive.Player.GetResearchPointMax());
        var voucher = ItemData.GetPointItem();
        int vouchers = voucher.GetNum();
        drive.Go(1);
        Assert.InRange(voucher.GetNum() - vouchers, 1, 2);
        drive.SaveAndGoOn();
        Assert.Equal(drive.Player.GetMoney() - money, new SugorokuResult(drive.Game).Found);
    }

    /// <summary>Bad ground costs squares of the throw, unless the tyres are made for it; the square itself is free.</summary>
    [Theory]
    [InlineData(0, 1, 3)]
    [InlineData(1, 1, 5)]
    [InlineData(1, 0, 6)]
    public void BadGroundSlowsTrucksDown(int weak, int resists, int reached)
    {
        drive = new Drive();
        drive.Truck.model_.getModel(CarParts.TYPE_TIRE).tireDef_ = [(sbyte)weak, 1, 1, 1, (sbyte)resists, 1];
        drive.Lay(2, Drive.SNOW);
        var goal = drive.Truck.GetNextChips(drive.Game.map_, reached)[^1];
        drive.Go(6);
        Assert.Same(goal, drive.Here);
    }

    [Theory]
    [InlineData(0, 1, 41, 11)]
    [InlineData(1, 1, 41, 21)]
    [InlineData(1, 1, 1, 0)]
    [InlineData(1, 0, 41, 41)]
    public void StormsTakeBowls(int weak, int resists, int before, int after)
    {
        drive = new Drive();
        drive.Truck.model_.getModel(CarParts.TYPE_BODY).bodyDef_ = [(sbyte)weak, 1, (sbyte)resists, 1, 1];
        drive.Lay(1, Drive.WHIRLPOOL);
        drive.Truck.stock_ = before;
        drive.Go(1);
        Assert.Equal(after, drive.Truck.stock_);
    }

    /// <summary>Where the player has invested, people give him something, towns buy five bowls and don't grow.</summary>
    [Fact]
    public void InvestmentsThankTheirFriend()
    {
        drive = new Drive();
        var square = drive.Lay(1, Drive.TOWN);
        square.invest_ = [0, 0];
        var build = square.GetBuild();
        build.GetData(0).stopEvent_ = [[InvestBuild.Data.STOP_TOPPING, 3]];
        build.lv_ = 1;
        int before = drive.Hub.toppingList_[3].GetNum();
        drive.Go(1);
        Assert.Equal((before + 1, 5, -1), (drive.Hub.toppingList_[3].GetNum(), drive.Truck.salesCount_, square.branchType_));
        Assert.Equal(0, square.cityExp_);
    }

    [Fact]
    public void CardsDoWhatTheySay()
    {
        drive = new Drive();
        var cards = drive.Hub.cardList_.ToDictionary(card => card.type_);
        int uses = drive.Truck.cardUseCount_, turns = drive.Game.turn_;
        (drive.Truck.tank_, drive.Truck.stock_) = (0, 0);
        drive.Play(cards[Card.TYPE_REFUELING].id_);
        drive.Play(cards[Card.TYPE_STOCK_FULL].id_);
        drive.Play(cards[Card.TYPE_POINT_MUL].id_);
        drive.Play(cards[Card.TYPE_ADD_TURN].id_);
        Assert.Equal((drive.Truck.GetTankMax(), drive.Truck.GetStockMax(), 1), (drive.Truck.tank_, drive.Truck.stock_, drive.Truck.pointBonus_));
        Assert.Equal((uses - 4, turns + cards[Card.TYPE_ADD_TURN].effect_), (drive.Truck.cardUseCount_, drive.Game.turn_));
        drive.Play(cards[Card.TYPE_CARD_ADD].id_);
        Assert.Equal(uses - 4 + cards[Card.TYPE_CARD_ADD].effect_, drive.Truck.cardUseCount_);
        var growth = cards[Card.TYPE_GROW];
        growth.num_.Set(1);
        Assert.NotNull(drive.Truck.GetObjection(growth));
        var town = drive.Lay(5, Drive.TOWN);
        Assert.Null(drive.Truck.GetObjection(growth));
        drive.Play(growth.id_);
        Assert.Equal(1, town.branchLv_);
        var (goal, tank) = (drive.Truck.GetNextChips(drive.Game.map_, cards[Card.TYPE_X_FORWARD].effect_)[^1], drive.Truck.tank_);
        drive.Play(cards[Card.TYPE_X_FORWARD].id_);
        Assert.Equal((goal, tank), (drive.Here, drive.Truck.tank_));
        drive.Truck.dicePow_[1] = drive.Truck.dicePow_[0] = 4;
        goal = drive.Truck.GetNextChips(drive.Game.map_, 8)[^1];
        drive.Play(cards[Card.TYPE_DICE_2].id_);
        Assert.Same(goal, drive.Here);
    }

    [Fact]
    public void ACardIsKeptUntilTheTruckCanPlayIt()
    {
        drive = new Drive(rivals: 1);
        var (truck, card) = (drive.Truck, drive.Hub.cardList_.First(card => card.type_ == Card.TYPE_POINT_MUL));
        card.num_.Set(1);
        int uses = truck.cardUseCount_;
        drive.Game.Throw();
        drive.Game.Process();
        drive.Wait(() => !drive.Game.IsChoosing && drive.Game.getCurrentCar() != truck);
        drive.Game.Play(card);
        drive.Go();
        Assert.Equal((1, uses, 0), (card.num_.Get(), truck.cardUseCount_, truck.pointBonus_));

        drive.Game.Play(card);
        drive.Wait(() => truck.pointBonus_ > 0);
        Assert.Equal((0, uses - 1), (card.num_.Get(), truck.cardUseCount_));
    }

    [Fact]
    public void RivalsFillUpBeforeTheyRunOut()
    {
        drive = new Drive(0, 1);
        var rival = drive.Game.cars_.First(car => !car.isPlayer());
        (rival.tank_, rival.rivalCardNum_) = (rival.GetConsume() - 1, 1);
        Assert.Equal(Card.TYPE_REFUELING, drive.Game.RivalAI(rival).type_);
        Assert.Equal(1, rival.rivalCardNum_);
        (rival.tank_, rival.stock_) = (rival.GetTankMax(), 0);
        Assert.Equal(Card.TYPE_STOCK_FULL, drive.Game.RivalAI(rival).type_);
        rival.cardUseCount_ = 0;
        Assert.Null(drive.Game.RivalAI(rival));
    }

    /// <summary>The first win opens the prefecture at the road's end; a place behind brings part of the money.</summary>
    [Fact]
    public void TheWinnerOpensTheNextPrefecture()
    {
        drive = new Drive(0, 2);
        var (board, truck) = (drive.Game.GetModel(), drive.Truck);
        (truck.score_, truck.salesCount_, truck.rank_) = (900, 120, 2);
        var result = new SugorokuResult(drive.Game);
        Assert.Equal((120 * truck.model_.recipe_.GetSalePrice() / 3, ((Reward)Get.PointsOrVouchers(60)).Number, 50), (result.Money, result.Points.Number, result.Experience));
        Assert.False(result.Take());
        Assert.Equal((1, 900, -1), (board.clear_, board.highScore_, board.rank_));
        truck.rank_ = 0;
        Assert.Equal(1, result.GetOpenedPrefecture().find_);
        Assert.True(result.Take());
        Assert.Equal((0, 0), (result.GetOpenedPrefecture().find_, board.clear_));
        Assert.False(result.Take());
    }

    /// <summary>The sign over the goal doesn't jump while the truck drives there, whichever way the road leads.</summary>
    [Fact]
    public void TheGoalOfAMoveStaysTheSameOnTheWay()
    {
        drive = new Drive();
        for (int lap = 0; lap < 38; lap += 6)
        {
            var goal = drive.Truck.GetNextChips(drive.Game.map_, 6)[^1];
            drive.Truck.dicePow_[0] = 6;
            drive.Game.Throw();
            drive.Wait(() => drive.Game.SquaresToDrive > 0);
            for (; drive.Game.SquaresToDrive is > 0 and var left; drive.Game.Process())
            {
                Assert.Same(goal, drive.Game.GetNextChips(left)[^1]);
            }
            drive.Go();
        }
    }

    /// <summary>What the player doesn't want to watch is over in a blink, with the same outcome.</summary>
    [Fact]
    public void ALongMoveCanBeSkipped()
    {
        drive = new Drive();
        var goal = drive.Truck.GetNextChips(drive.Game.map_, 6)[^1];
        drive.Truck.dicePow_[0] = 6;
        drive.Game.Throw();
        drive.Game.Process();
        drive.Game.SkipTurn();
        Assert.InRange(drive.Wait(() => drive.Game.progressTurn() == 1), 1, 12);
        Assert.Same(goal, drive.Here);
    }

    /// <summary>Who hurried through the turns of others doesn't miss his own.</summary>
    [Fact]
    public void AHurryEndsWhereThePlayerChooses()
    {
        drive = new Drive();
        drive.Truck.dicePow_[0] = 6;
        drive.Game.Throw();
        drive.Game.Process();
        while (!drive.Game.IsChoosing)
        {
            drive.Game.SkipTurn();
            drive.Game.Process();
        }
        drive.Game.Throw();
        Assert.InRange(drive.Wait(() => drive.Game.SquaresToDrive > 0), 20, 60);
    }

    /// <summary>So the medal shop says: on the road on which it was bought, after a break, and on the next one.</summary>
    [Fact]
    public void WhoeverHasBoughtDoubleSpeedDrivesAtIt()
    {
        drive = new Drive();
        int usual = drive.Go(6);
        MedalTrade.Buy(drive.Hub.medalList_.First(good => good.type_ == MedalItem.TYPE_SUGOROKU_SPEED), 1);
        Assert.InRange(drive.Go(6), usual / 3, usual * 2 / 3);
        drive.SaveAndGoOn();
        drive.Go();
        Assert.InRange(drive.Go(6), usual / 3, usual * 2 / 3);
        Assert.Equal(1, Sugoroku.CreateMap(1).debugSkip_);
    }

    private string Describe() => string.Join('\n',
        [
            .. Enumerable.Range(0, drive.Game.script_.Count).Select(i => drive.Game.script_[i]).Where(command => command[0] != Sugoroku.SCR_MOVE_CAMERA)
                .Select(command => string.Join(' ', command)),
            $"{drive.Game.turn_} {drive.Game.activeCar_} {drive.Game.map_.regionID_}",
            string.Join(' ', drive.Game.getCardIDs_.Concat(drive.Game.dice_)),
            .. drive.Game.cars_.Select(car => $"{car.x_} {car.y_} {car.dir_} {car.score_} {car.tank_} {car.stock_} {string.Join(' ', car.dicePow_)}"),
            .. drive.Game.pointEffect_.SelectMany(sale => sale.effect_).Select(bowl => string.Join(' ', bowl)),
            .. drive.Game.map_.Chips.Select(chip => $"{chip.eventID_} {chip.branchType_} {chip.branchLv_} {chip.cityExp_}"),
        ]);
}
