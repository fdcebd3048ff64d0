#nullable enable
using data;
using ext.util;
using game;
using main;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>The rules of the prize machine, with its real boards, nails and prizes.</summary>
public sealed class PrizeMachineTests : IDisposable
{
    /// <summary>Enough to tell a chance by two in a hundred. A million, run by hand, came as close as they should.</summary>
    private const int SHOTS = 10_000;

    private const int BOWLS = 7;

    private readonly World world = new(1);
    private readonly ResourceManager pictures = new();

    public PrizeMachineTests()
    {
        pictures.Load(1, AppData.RES_GACHA, 0);
        Record = [];
        Array.ForEach(Hub.gachaPrizeList_, prizes => prizes.Shuffle(false));
    }

    private AppData Hub => world.Hub;

    private byte[] Record
    {
        get => Hub.sysSave_.bins[AppData.SYSSAVEB_GACHA];
        set => Hub.sysSave_.bins[AppData.SYSSAVEB_GACHA] = value;
    }

    public void Dispose()
    {
        pictures.Dispose();
        world.Dispose();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EveryMarbleSoonFindsABowlAndTheMiddleOneIsTheHardest(int board)
    {
        var machine = Open(0, board);
        int[] marbles = new int[BOWLS];
        for (int shot = 0; shot < SHOTS; shot++)
        {
            machine.Choose(0, board);
            marbles[Shoot(machine)]++;
            machine.Board.ResetPlay();
        }
        Assert.All(marbles, count => Assert.True(count > SHOTS / 50, string.Join(' ', marbles)));
        Assert.Equal(marbles.Min(), marbles[BOWLS / 2]);
    }

    [Theory]
    [InlineData(0, 60, 28, 12)]
    [InlineData(1, 26, 40, 34)]
    [InlineData(2, 12, 36, 52)]
    public void StarsAndPrizesComeAsOftenAsTheTablesSay(int panel, params int[] percent)
    {
        var machine = Open(panel, 0);
        int[] stars = new int[3];
        for (int shot = 0; shot < SHOTS; shot++)
        {
            Finish(machine, shot % BOWLS);
            while (machine.IsPaying)
            {
                var (foreseen, _) = machine.Foresee();
                Turn(machine);
                Assert.Equal(foreseen, machine.Stars);
                stars[machine.Stars]++;
                Pay(machine);
                // Once won they would be no prizes any more.
                Array.ForEach(Hub.chipModelList_, building => building.find_ = 1);
            }
        }
        Assert.All(stars.Zip(percent), one => Assert.InRange(one.First * 100.0 / stars.Sum(), one.Second - 2, one.Second + 2));
        // The likeliest list of all is won a thousand times and more.
        int[] won = Hub.gachaPrizeList_[0].count_[panel == 2 ? 2 : 0];
        int[] share = panel == 2 ? [20, 11, 8, 9, 14, 16, 23] : [20, 20, 15, 15, 10, 10, 11];
        Assert.All(won.Zip(share), one => Assert.InRange(one.First * 101.0 / won.Sum(), one.Second - 4, one.Second + 4));
    }

    [Fact]
    public void WhatCanBeBuiltAnywayIsNoPrize()
    {
        var prizes = Hub.gachaPrizeList_[0];
        var buildings = Enumerable.Range(0, 1000).Select(_ => Draw()).OfType<int>().Distinct().ToArray();
        Assert.NotEmpty(buildings);
        Array.ForEach(buildings, building => Hub.chipModelList_[building].find_ = 0);
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Null(Draw()));

        int? Draw()
        {
            prizes.get_[2] = null;
            prizes.Shuffle(false);
            return prizes.get_[2] is [Get.TYPE_MAP_CHIP, var building, ..] ? building : null;
        }
    }

    /// <summary>Each list has drawn its look by itself, and there are only a few.</summary>
    [Fact]
    public void ALookIsWonOnce()
    {
        int look = Array.FindIndex(Hub.avatarList_, one => one.find_ != 0);
        Array.ForEach(Hub.gachaPrizeList_, prizes => Array.Fill(prizes.get_, Get.AvatarGet(look)));
        var machine = Open(0, 0);
        Finish(machine, 3);
        Turn(machine);
        machine.Pay();
        Assert.Equal(0, Hub.avatarList_[look].find_);
        Assert.DoesNotContain(Hub.gachaPrizeList_.SelectMany(prizes => prizes.get_), prize => prize is [Get.TYPE_AVATAR, var held] && held == look);
    }

    [Fact]
    public void AFullJarBringsOneTurnMore()
    {
        var machine = Open(0, 0);
        machine.Board.feverCount_[0].Set(Gacha.EXP_MAX - 1);
        Finish(machine, 3);
        Turn(machine);
        Assert.True(machine.Pay());
        Assert.Equal((3, 0), (machine.HitIndex, machine.GetHitCount(3)));
        while (machine.DrainJar())
        {
        }
        Turn(machine);
        machine.Board.feverCount_[0].Set(Gacha.EXP_MAX);
        Assert.False(machine.Pay());
        Assert.Equal((false, Gacha.EXP_MAX), (machine.IsPaying, machine.FeverCount));
    }

    [Theory]
    [InlineData(0, -1, 2)]
    [InlineData(2, -1, 6)]
    [InlineData(2, WeeklyBonus.TYPE_RAMEN_CHANCE_DAY, 2)]
    [InlineData(1, WeeklyBonus.TYPE_GACHA_SALE, 2)]
    public void MarblesCostATicketOrMedals(int panel, int bonus, int price)
    {
        world.Player.weeklyBonusList_.Clear();
        if (bonus >= 0)
        {
            world.Player.weeklyBonusList_.Add(new WeeklyBonus { type_ = bonus });
        }
        world.Player.AddMedal(PlayerBase.MEDAL_ADD_GAME, price - Hub.GetMedal());
        var ticket = Hub.itemList_.Single(item => item.IsGachaTicket() && item.subType_ == ItemData.OTHER_TYPE_GACHA_NORMAL + panel);
        ticket.SetNum(1);
        var machine = Open(panel, 0);
        machine.Buy();
        Assert.Equal((0, price, Gacha.CREDIT_ADD), (ticket.GetNum(), Hub.GetMedal(), machine.Credit));
        Assert.True(machine.CanBuy);
        machine.Buy();
        Assert.Equal((0, 2 * Gacha.CREDIT_ADD, false), (Hub.GetMedal(), machine.Credit, machine.CanBuy));
    }

    [Fact]
    public void TheMachineComesBackAsItWasLeft()
    {
        var machine = Open(1, 1);
        machine.Board.credit_[1].Set(3);
        machine.Fire();
        for (int frame = 0; frame < 20; frame++)
        {
            machine.Process();
        }
        machine.Save();
        byte[] record = Record;
        int[]?[] held = Hub.gachaPrizeList_[0].get_;
        var (x, y) = (machine.Balls[0].X, machine.Balls[0].Y);
        machine.Board.ResetPlay();
        machine = Gacha.Open(pictures, null);
        Assert.Equal((1, 1, 2, x, y), (machine.Panel, machine.Stage, machine.Credit, machine.Balls[0].X, machine.Balls[0].Y));
        Assert.Equal(held, Hub.gachaPrizeList_[0].get_);
        machine.Save();
        Assert.Equal(record, Record);
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(4, 77)]
    [InlineData(8, -1)]
    [InlineData(8, 1_000_000)]
    [InlineData(12, 0x7FC00000)]
    [InlineData(-1, 0)]
    public void ADamagedMachineBeginsAnew(int place, int value)
    {
        var machine = Open(0, 0);
        machine.Board.credit_[0].Set(5);
        machine.Fire();
        machine.Save();
        Record = place < 0 ? Record[..^9] : [.. Record[..place], .. BitConverter.GetBytes(value).Reverse(), .. Record[(place + 4)..]];
        machine = Gacha.Open(pictures, null);
        Assert.Equal((0, 0, 0, false), (machine.Panel, machine.Credit, machine.Balls.Count, machine.IsPaying));
        Assert.Null(Hub.gachaPrizeList_[0].get_[0]);
    }

    [Fact]
    public void TheFreeShotEndsWithThreeStarsAndATopping()
    {
        byte[] record = Record;
        for (int lesson = 0; lesson < 30; lesson++)
        {
            var machine = new Gacha(pictures, 0, null, true);
            machine.PrepareLesson();
            Array.ForEach(Hub.gachaPrizeList_, prizes => prizes.Shuffle(true));
            Assert.False(machine.CanBuy);
            Assert.True(machine.Fire());
            while (!machine.IsPaying)
            {
                machine.Process();
            }
            Turn(machine);
            Assert.Equal(2, machine.Stars);
            Assert.False(machine.Pay());
        }
        Assert.Same(record, Record);
        Assert.Equal((0, 0), (Gacha.Open(pictures, null).GetHitCount(0), Gacha.Open(pictures, null).Credit));
    }

    private Gacha Open(int panel, int stage)
    {
        var machine = Gacha.Open(pictures, null);
        machine.Choose(panel, stage);
        return machine;
    }

    /// <summary>Drops a marble at any moment of the launcher's swing and answers its bowl.</summary>
    private static int Shoot(Gacha machine)
    {
        for (int wait = Lib.Random(90); wait > 0; wait--)
        {
            machine.Process();
        }
        machine.Board.credit_[machine.Panel].Set(1);
        Assert.True(machine.Fire());
        for (int frame = 0; machine.Balls.Count > 0; frame++)
        {
            Assert.True(frame < 200, "A marble is stuck");
            machine.Process();
        }
        return Enumerable.Range(0, BOWLS).First(hole => machine.GetHitCount(hole) > 0);
    }

    /// <summary>Two marbles lie in every bowl, so that the next one finishes it.</summary>
    private static void Finish(Gacha machine, int hole)
    {
        Array.ForEach(machine.Board.hitCount_[machine.Panel], hits => hits.Set(0));
        machine.Board.hitCount_[machine.Panel][hole].Set(Gacha.COUNT_MAX);
        machine.Board.credit_[machine.Panel].Set(1);
        machine.Fire();
        while (!machine.IsPaying)
        {
            machine.Process();
        }
    }

    private static void Turn(Gacha machine)
    {
        while (machine.TurnReel())
        {
        }
    }

    private static void Pay(Gacha machine)
    {
        if (machine.Pay())
        {
            while (machine.DrainJar())
            {
            }
        }
    }
}
