using game;
using main;
using Xunit;
using zanvo.vexa.util;
using Vexa = zanvo.vexa.ui;

namespace Noren.Tests;

public class DrawListTests
{
    private static readonly AppData hub = AppData.GetInstance();

    public DrawListTests()
    {
        hub.save_ = new Property(null, new int[33], null, null, null);
        hub.save_.ints[AppData.SAVEI_SEC] = 18 * 3600;
        hub.ClearZSortObjects();
    }

    private static Drawing Draw(Action<Vexa.Graphics> draw) => Drawing.Of(g =>
    {
        hub.resGame_ = SampleSet.Of((1, 60, 10, 10));
        draw(g);
    });

    private static void Add(int depth, int frame) => hub.InsertGameObject(0, AppData.GOBJTYPE_GAME, -1, depth, 1, frame, 0, 0);

    private static int[] Frames(Drawing drawing) => [.. drawing.Quads.Select(SampleSet.FrameOf)];

    [Fact]
    public void NearThingsCoverFarOnesAndLaterOnesEarlier()
    {
        var drawing = Draw(g =>
        {
            Add(5, 1);
            Add(5, 2);
            Add(int.MaxValue, 3);
            Add(-7, 4);
            Add(5, 5);
            hub.Zsort(0);
            hub.DrawZSortObjects(g, 0);
        });
        Assert.Equal([4, 1, 2, 5, 3], Frames(drawing));
    }

    [Fact]
    public void AThousandThingsKeepTheirOrder()
    {
        var drawing = Draw(g =>
        {
            for (int i = 0; i < 3000; i++)
            {
                Add(i % 3, i % 3 * 20 + i / 3 % 20);
            }
            hub.Zsort(0);
            hub.DrawZSortObjects(g, 0);
        });
        Assert.Equal(Enumerable.Range(0, 3000).Select(i => i / 1000 * 20 + i % 1000 % 20), Frames(drawing));
    }

    [Fact]
    public void TheHourTintsWhatHasNoLight()
    {
        var drawing = Draw(g =>
        {
            Add(0, 1);
            hub.InsertGameObject(0, AppData.GOBJTYPE_MAP_CHIP, 1, 1, 2, -1, 0, 0, hub.resGame_, 0);
            Add(2, 3);
            hub.Zsort(0);
            hub.DrawZSortObjects(g, 0);
        });
        Assert.Equal([uint.MaxValue, (uint)hub.GetTimeZoneColor(), uint.MaxValue], drawing.Quads.Select(quad => quad.Color));
        Assert.NotEqual(-1, hub.GetTimeZoneColor());
    }

    [Fact]
    public void AFullMapAllocatesNothingFromFrameToFrame()
    {
        long bytes = -1;
        Draw(g =>
        {
            for (int frame = 0; frame < 20; frame++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                for (int i = 0; i < 600; i++)
                {
                    Add(i * 7 % 100, 1);
                }
                hub.Zsort(0);
                hub.DrawZSortObjects(g, 0);
                hub.ClearZSortObjects();
                bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        });
        Assert.Equal(0, bytes);
    }

    /// <summary>Money and smoke rise on their own map, and not over another one that is seen meanwhile.</summary>
    [Fact]
    public void EffectsRiseAndEnd()
    {
        hub.ClearEffects();
        ShopMap seen = new(), other = new();
        var tops = new List<float>();
        for (int frame = 0; frame < 14; frame++)
        {
            var drawing = Drawing.Of(g =>
            {
                hub.resCom_ = SampleSet.Of((16, 46, 8, 10));
                hub.resEffect_ = SampleSet.Of((4, 8, 10, 10));
                if (frame == 0)
                {
                    hub.AddMoneyEffect(seen, 100, 50, 5);
                    hub.AddMoneyEffect(other, 100, 80, 5);
                    hub.AddEffect(0, other, 100, 80, 4);
                }
                hub.RegistZSortEffect(seen, 0, 0);
                hub.Zsort(0);
                hub.DrawZSortObjects(g, 0);
                hub.ClearZSortObjects();
            });
            tops.Add(drawing.Quads.Select(quad => quad.Box.Item2).Distinct().SingleOrDefault());
            hub.UpdataEffect();
        }
        Assert.Equal([48, 47, 46, 45, 44, 44, 44, 45, 46, 47, 48, 49, 50, 0], tops);
    }
}
