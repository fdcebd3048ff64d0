using game;
using main;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

public class WalkerTests
{
    private readonly Walker walker = new() { map_ = new ShopMap() };

    public WalkerTests() => AppData.GetInstance().humans_ = [new(), new()];

    /// <summary>Somebody with two commands of its own: one says its number, the other queues two more of them.</summary>
    private sealed class Walker : HumanBase
    {
        public const int SAY = 100, SAY_TWICE = 101;

        public readonly List<int> Said = [];

        public override bool Update(int index) => UpdateStart(index) == UPDATE_STATE_NONE && UpdateEnd();

        protected override bool Work(int[] scr)
        {
            if (scr[0] < SAY)
            {
                return false;
            }
            Said.Add(scr[1]);
            if (scr[0] == SAY_TWICE)
            {
                AddCommand(Command(SAY, scr[1] + 1));
                AddCommand(Command(SAY, scr[1] + 2));
            }
            FinishCommand();
            return true;
        }

        public override void Control(int index) => throw new NotSupportedException();
        public override int ConvMoveType() => throw new NotSupportedException();
        public override int[] GetDrawInfo() => throw new NotSupportedException();
        public override void Draw(zanvo.vexa.ui.Graphics g, int px, int py) => throw new NotSupportedException();
        public override void DrawOpt(zanvo.vexa.ui.Graphics g, int ofX, int ofY) => throw new NotSupportedException();
        public override void Save(OutputStream os) => SaveBase(os);
        public override void Load(InputStream ism) => LoadBase(ism);
        public override void DeserializeFinal() => throw new NotSupportedException();
    }

    [Fact]
    public void WhatACommandQueuesComesNext()
    {
        walker.AddCommand([Walker.SAY_TWICE, 1]);
        walker.AddCommand([Walker.SAY, 9]);
        Assert.True(walker.Update(0));
        Assert.Equal([1, 2, 3, 9], walker.Said);
        walker.AddCommandRemove();
        Assert.False(walker.Update(0));
    }

    [Fact]
    public void WalkersArriveExactlyAndTurnWhereTheyGo()
    {
        walker.SetPosition(0, 0, 2);
        walker.AddCommandMove(30, 15, 0);
        walker.AddCommandMove(45, 7, 0);
        var way = new List<(float X, float Y, int Direction)>();
        while (walker.GetFirstScript() != null)
        {
            walker.Update(0);
            way.Add((walker.x_, walker.y_, walker.dir_));
        }
        Assert.Contains(way, point => Distance(point, (30, 15, 1)) < 0.5f && point.Direction == 1);
        Assert.True(Distance(way[^1], (45, 7, 0)) < 0.5f);
        Assert.Equal(0, way[^1].Direction);
        Assert.All(way.Zip(way.Skip(1)), step => Assert.InRange(Distance(step.First, step.Second), 0, HumanBase.DEFAULT_SPEED + 0.001f));

        static float Distance((float X, float Y, int) a, (float X, float Y, int) b) => float.Hypot(a.X - b.X, a.Y - b.Y);
    }

    [Fact]
    public void NobodyTurnsRoundForASingleStep()
    {
        walker.SetPosition(0, 0, 0);
        walker.AddCommandMove(-1, 1, 0);
        while (walker.GetFirstScript() != null)
        {
            walker.Update(0);
            Assert.Equal(0, walker.dir_);
        }
        Assert.Equal((-1, 1), (walker.x_, walker.y_));
    }

    [Fact]
    public void WhoeverIsPutElsewhereOnTheWayStillArrives()
    {
        walker.SetPosition(0, 0, 2);
        walker.AddCommandMove(100, 50, 0);
        for (int i = 0; i < 5; i++)
        {
            walker.Update(0);
        }
        walker.SetPosition(130, 20, 2);
        for (int i = 0; i < 200; i++)
        {
            walker.Update(0);
        }
        Assert.Null(walker.GetFirstScript());
        Assert.True(float.Hypot(walker.x_ - 100, walker.y_ - 50) < 0.5f);
    }

    [Theory]
    [InlineData(30, 15, 1)]
    [InlineData(-30, 15, 2)]
    [InlineData(30, -15, 0)]
    [InlineData(-30, -15, 3)]
    [InlineData(0, 0, 0)]
    public void FourDirectionsLeadAcrossTheMap(int x, int y, int direction) => Assert.Equal(direction, walker.GetDirect(0, 0, x, y));

    [Fact]
    public void ThePictureLagsBehindButNeverFar()
    {
        walker.SetPosition(10, 10, 0);
        walker.x_ += 5;
        walker.RecordPosition();
        Assert.Equal(13, walker.drawX_);
        walker.x_ += 50;
        walker.RecordPosition();
        Assert.Equal(65, walker.drawX_);
    }

    [Fact]
    public void ASavedWalkerGoesOnWithItsCommands()
    {
        walker.SetPosition(12.5f, -3, 3);
        walker.AddCommandMove(100, 50, 0);
        walker.AddCommandMoveRoute(1, 2, 3, 4);
        walker.SetFukidashi(7, 40);
        walker.SetFeelingIcon(5, 20);
        (walker.id_, walker.moveType_) = (77, 4);
        byte[] record = Record(walker);

        var loaded = new Walker();
        loaded.Load(new ByteArrayInputStream(record));
        Assert.Equal(record, Record(loaded));
        Assert.Equal([HumanBase.SCR_MOVE_ROUTE, 1, 2, 3, 4], loaded.script_[1]);
        Assert.Equal((13, -3), (loaded.drawX_, loaded.drawY_));
    }

    [Fact]
    public void FinishedCommandsAreUsedAgain()
    {
        walker.SetPosition(0, 0, 0);
        Walk(100);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Walk(1000);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Walk(int times)
        {
            for (int i = 0; i < times; i++)
            {
                walker.AddCommandMove(2, 2, 0);
                walker.AddCommandMove(0, 0, 0);
                for (int step = 0; step < 6; step++)
                {
                    walker.Update(0);
                }
            }
        }
    }

    private static byte[] Record(HumanBase human)
    {
        var os = new ByteArrayOutputStream();
        human.Save(os);
        return os.ToByteArray();
    }
}
