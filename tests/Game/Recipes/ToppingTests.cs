using System.Buffers.Binary;
using data;
using game;
using Xunit;
using static Noren.Tests.Pantry;

namespace Noren.Tests;

/// <summary>Toppings on their way onto a bowl: where they may stand, how they turn, what they bring.</summary>
public sealed class ToppingTests : IDisposable
{
    private readonly Pantry pantry = new();

    public void Dispose() => pantry.Dispose();

    /// <summary>A rhombus in 5 by 5 cells.</summary>
    private static readonly ToppingArea area = Area("..#..", ".###.", "#####", ".###.", "..#..");

    [Theory]
    [InlineData(1, 1, 1, 1)]
    [InlineData(9, 2, 4, 2)]
    [InlineData(2, -30, 2, 0)]
    [InlineData(-4, -4, 1, 1)]
    [InlineData(4, 4, 3, 3)]
    public void AToppingGoesWhereItIsLed(int x, int y, int toX, int toY) => Assert.Equal((toX, toY), area.Lead(x, y));

    [Fact]
    public void ItStaysWhereItIsWhenItCanNotGoThere()
    {
        Assert.Null(Area("...", "...", "...").Lead(7, 1));
        Assert.Null(Area("...", "...", "...").Lead(1, 1));
        Assert.False(area.Allows(0, 5));
        Assert.Throws<InvalidDataException>(() => new ToppingArea(new byte[8]));
    }

    [Fact]
    public void MirroringFollowsWhatIsSeen()
    {
        Hub.toppingList_[0].rotate_ = ToppingMaterial.ROTATE_LR;
        var topping = new RamenRecipe.Topping(0, 0, 0, 0, 1, 1);
        topping.Mirror(upsideDown: false);
        Assert.Equal((0, 1), (topping.flipH_, topping.flipV_));
        topping.Turn();
        topping.Mirror(upsideDown: false);
        Assert.Equal((0, 0, 1), (topping.flipH_, topping.flipV_, topping.angle_));
        topping.Mirror(upsideDown: true);
        Assert.Equal((1, 0), (topping.flipH_, topping.flipV_));
        Assert.Equal((true, false), (topping.CanMirror, topping.CanTurn));
        pantry.Player.EventFlagOn(Player.FLAG_USE_TAKE_DATA);
        Assert.True(topping.CanTurn);
    }

    [Fact]
    public void ALaidToppingComesFromStockAndWakesSkills()
    {
        Hub.toppingList_[0].SetNum(2);
        var bowl = Bowl();
        var woken = bowl.LayTopping(new(0, 0, 0, 0, 1, 1));
        Assert.Equal((1, 1), (Hub.toppingList_[0].GetNum(), bowl.topping_.Size()));
        Assert.Equal([Hub.ramenSkillList_[3]], woken);
        Assert.Equal([0], woken[0].moves_.Get(0));
        Assert.DoesNotContain(woken[0], bowl.LayTopping(new(0, 0, 0, 0, 1, 1)));
    }

    /// <summary>Aroma makes a bowl more attractive, and that is harder to cook.</summary>
    [Fact]
    public void WhatIsPromisedOfAToppingComes()
    {
        int compared = 0;
        foreach (var topping in Hub.toppingList_)
        {
            var bowl = Bowl();
            // No shop stands here, so a team cooks it.
            var figures = new form.ToppingFigures(bowl, new() { new() });
            int[] before = figures.All(), promised = [.. before.Select((_, figure) => figures.ChangeBy(topping, figure))];
            if (bowl.LayTopping(new(topping.id_, 0, 0, 0, 1, 1)).Count == 0)
            {
                Assert.Equal(promised, figures.All().Zip(before, (now, was) => now - was));
                compared++;
            }
        }
        Assert.True(compared > 0);
    }

    [Fact]
    public void WhatAToppingBringsRollsInOneFigureAfterTheOther()
    {
        int[] changes = [.. Enumerable.Range(0, ToppingGains.SKILL_POINTS).Select(kind => ToppingGains.GetGain(Hub.toppingList_[0], kind))];
        var gains = new ToppingGains(Hub.toppingList_[0], [Hub.ramenSkillList_[3]], changes);
        Assert.False(gains.IsOver);
        int first = RamenRecipe.ITEM_PARAM_DIFFICULT, second = RamenRecipe.ITEM_PARAM_SALE_PRICE, none = RamenRecipe.ITEM_PARAM_DEPTH + 1;
        for (int i = 0; i < 3; i++)
        {
            gains.Update();
        }
        Assert.Equal((2, 1, ToppingGains.ROLL_FRAMES), (gains.GetRoll(first), gains.GetRoll(second), gains.GetRoll(none)));
        int frames = 0;
        for (; !gains.IsOver; frames++)
        {
            Assert.True(frames < 100);
            gains.Update();
        }
        Assert.True(gains.GetSkillFrame(Hub.ramenSkillList_[3]) >= ToppingGains.FLIGHT_FRAMES);
    }

    [Fact]
    public void PairingsGiveTheirBonusOnceForEachPair()
    {
        var bowl = Bowl();
        foreach (int id in (int[])[0, 1, 2])
        {
            bowl.AddTopping(new(id, 10 * id, 5, 0, 1, 1));
        }
        int depth = bowl.GetParam(0, false);
        var pairs = new ToppingPairs(bowl);
        for (int i = 0; !pairs.IsOver; i++)
        {
            Assert.True(i < 500);
            pairs.Update();
            Assert.Equal(i < 10, pairs.Shown != null);
        }
        Assert.Equal([Hub.toppingComboList_[0]], pairs.Found.Select(find => find.Combo));
        Assert.Equal([14, 0, 0, 4], pairs.Gained);
        bowl.UpdateToppingComboEffect();
        Assert.Equal(depth + 14, bowl.GetParam(0, false));

        var again = new ToppingPairs(bowl);
        again.Update();
        Assert.True(again.IsOver);
        Assert.Empty(again.Found);
    }

    [Fact]
    public void ANewPairingIsRememberedFromThenOn()
    {
        var firsts = new List<bool>();
        for (int i = 0; i < 2; i++)
        {
            var bowl = Bowl();
            bowl.AddTopping(new(0, 10, 5, 0, 1, 1));
            bowl.AddTopping(new(1, 20, 5, 0, 1, 1));
            var pairs = new ToppingPairs(bowl);
            pairs.Update();
            firsts.AddRange(pairs.Found.Select(find => find.IsFirst));
        }
        Assert.Equal([true, false], firsts);
        Assert.Equal(0, Hub.toppingComboList_[0].find_);
    }

    private static ToppingArea Area(params string[] rows)
    {
        byte[] file = new byte[8 + rows.Length * rows[0].Length];
        BinaryPrimitives.WriteInt32BigEndian(file, rows[0].Length);
        BinaryPrimitives.WriteInt32BigEndian(file.AsSpan(4), rows.Length);
        string cells = string.Concat(rows);
        for (int i = 0; i < cells.Length; i++)
        {
            file[8 + i] = (byte)(cells[i] == '#' ? 1 : 0);
        }
        return new(file);
    }
}
