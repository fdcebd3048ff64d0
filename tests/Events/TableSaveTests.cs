using System.Collections;
using System.Reflection;
using data;
using ext.util;
using Noren.Content;
using Noren.Content.Tables;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>What the records of tables remember comes back from a save as it was, whatever it is.</summary>
public sealed class TableSaveTests : IDisposable
{
    private static readonly Library library = new(Workshop.Find(), new Results());

    private readonly World world = new(1);

    public static TheoryData<Type> Types =>
    [
        typeof(FixEvent), typeof(News), typeof(HideArea), typeof(Review), typeof(GradeReview), typeof(JapanRegion), typeof(Prefecture),
        typeof(InvestBuild), typeof(RallyData), typeof(Contest), typeof(FesData), typeof(FesEvent), typeof(Card), typeof(CarParts),
        typeof(SugorokuMapModel), typeof(Trophy), typeof(Rank), typeof(Wish), typeof(Avatar),
    ];

    public void Dispose() => world.Dispose();

    [Theory]
    [MemberData(nameof(Types))]
    public void ARecordComesBackAsItWas(Type type)
    {
        var record = Make(type);
        byte[] fresh = Save(record);
        Change(record);
        byte[] saved = Save(record);
        Assert.NotEqual(fresh, saved);
        var loaded = Make(type);
        var stream = new ByteArrayInputStream(saved);
        loaded.Load(stream);
        Assert.Equal(0, stream.Available());
        Assert.Equal(saved, Save(loaded));
        loaded.NewGame();
        Assert.Equal(fresh, Save(loaded));
    }

    [Fact]
    public void AFoundRallyKeepsItsTeamsAndGuests()
    {
        var rally = world.Hub.rallyList_[0];
        rally.Find();
        byte[] saved = Save(rally);
        rally.NewGame();
        rally.Load(new ByteArrayInputStream(saved));
        Assert.Equal(saved, Save(rally));
        Assert.Equal(rally.rivalsData_.Length, rally.rivals_.Length);
    }

    /// <summary>Levels, steps and places come and go with new versions of the game; the records behind must not notice.</summary>
    [Fact]
    public void RecordsThatGrewOrShrankLeaveTheirNeighboursAlone()
    {
        var hub = world.Hub;
        var (contest, next) = (hub.contestList_[0], hub.contestList_[1]);
        contest.block_[0].oldPoint_ = 70;
        next.block_[0].oldPoint_ = 71;
        hub.rankList_[1].data_[0].getNum_ = 1;
        var region = hub.japanRegionList_[0];
        region.highScore_ = 72;
        region.enemyStoreApperCount_[0] = 5;
        hub.SaveGame(false, true);

        contest.block_ = contest.block_[..1];
        hub.rankList_[0].level_ = [];
        region.enemyStore_ = [region.enemyStore_[0], .. region.enemyStore_, .. region.enemyStore_];
        hub.LoadGame();
        Assert.Equal((70, 71), (contest.block_[0].oldPoint_, next.block_[0].oldPoint_));
        Assert.Equal(1, hub.rankList_[1].data_[0].getNum_);
        Assert.Equal((72, 5, 0), (region.highScore_, region.enemyStoreApperCount_[0], region.enemyStoreApperCount_[^1]));
    }

    /// <summary>The upgrade offers the ground after the last that was bought, also when an earlier version forgot its place.</summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(1, 0, 1)]
    [InlineData(2, 2, 2)]
    [InlineData(2, 0, 2)]
    [InlineData(0, 0, 0)]
    public void BoughtGroundIsntOfferedAgain(int bought, int saved, int next)
    {
        var grounds = Array.Find(world.Hub.rankList_, rank => rank.type_ == Rank.TYPE_EXTENSION);
        Array.ForEach(world.Hub.hideArea_[..bought], area => area.open_ = 0);
        grounds.data_[0].line_ = saved;
        world.Hub.SaveGame(false, true);
        world.Hub.LoadGame();
        Assert.Equal(next, grounds.data_[0].line_);
    }

    [Fact]
    public void WhatASaveNamesAndTheTablesLackIsDropped()
    {
        var rally = world.Hub.rallyList_[0];
        rally.Find();
        (rally.prizeIndex_, rally.guest_, rally.rivals_[0].modelID_) = (99, [[9999, 1], [3, 1]], 9999);
        rally.Load(new ByteArrayInputStream(Save(rally)));
        Assert.Equal((0, rally.rivalsData_[0][0]), (rally.prizeIndex_, rally.rivals_[0].modelID_));
        Assert.Equal([[3, 1]], rally.guest_);
        var festival = world.Hub.fesDataList_[0];
        festival.guest_ = [[9999, 1]];
        festival.Load(new ByteArrayInputStream(Save(festival)));
        Assert.Equal([[festival.guestSpecial_, 0]], festival.guest_);
    }

    private static BaseData Make(Type type)
    {
        var record = (BaseData)Activator.CreateInstance(type);
        record.DataLoad(new StringArrayStream(library[type.Name].Rows[0].Line));
        record.NewGame();
        return record;
    }

    private static byte[] Save(BaseData record)
    {
        var os = new ByteArrayOutputStream();
        record.Save(os);
        return os.ToByteArray();
    }

    /// <summary>Gives every number and text of a record another value.</summary>
    private static void Change(object record)
    {
        for (var type = record.GetType(); type != typeof(BaseData) && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                switch (field.GetValue(record))
                {
                    case int number: field.SetValue(record, number == 1 ? 2 : 1); break;
                    case long number: field.SetValue(record, number + 1); break;
                    case sbyte flag: field.SetValue(record, (sbyte)(1 - flag)); break;
                    case string text: field.SetValue(record, text + "た"); break;
                    case ExInt number: number.Add(1); break;
                    case sbyte[] flags: Array.Fill(flags, (sbyte)1); break;
                    case IEnumerable parts when field.Name is "data_" or "block_": parts.Cast<object>().ToList().ForEach(Change); break;
                }
            }
        }
    }
}
