using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Toppings laid on a bowl by hand in a running game.</summary>
public sealed class ToppingScreenTests : GameScreenTests
{
    /// <summary>The first topping of the shelf, and a place on the bowl.</summary>
    private const int SHELF_X = 30, SHELF_Y = 205, BOWL_X = 80, BOWL_Y = 125;

    private const int TRASH_X = 125, ICONS_Y = 20, LEFT_X = 43, RIGHT_X = 197, KEY_Y = 340;

    private readonly RamenRecipe bowl;

    public ToppingScreenTests() : base(lessons: true)
    {
        play.Show(new PaintedForm((_, _) => { }));
        bowl = new(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe());
    }

    [Fact]
    public void AToppingIsDraggedOntoTheBowlMovedAndTakenOff()
    {
        var editor = Open();
        int owned = Hub.toppingList_[0].GetNum();
        DragOntoBowl();
        Assert.Equal(0, bowl.topping_.Size());
        play.Tap(BOWL_X, BOWL_Y - 5);
        Finish(editor);
        var topping = Assert.Single(bowl.topping_);
        Assert.Equal((0, owned - 1), (topping.id_, Hub.toppingList_[0].GetNum()));
        var (x, y) = (topping.x_, topping.y_);

        play.Press(BOWL_X, BOWL_Y - 5);
        play.MoveTo(BOWL_X + 20, BOWL_Y + 1);
        play.MoveTo(BOWL_X + 40, BOWL_Y + 7);
        play.LetGo();
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal((x + 20, y + 6), (topping.x_, topping.y_));

        play.Tap(BOWL_X + 40, BOWL_Y + 5);
        play.Step(10);
        play.Tap(TRASH_X, ICONS_Y);
        play.Step(3);
        Assert.Equal((0, owned), (bowl.topping_.Size(), Hub.toppingList_[0].GetNum()));
    }

    [Fact]
    public void AFullBowlTakesNoMore()
    {
        Hub.player_.state_[Player.STATE_TOPPING].Set(1);
        bowl.AddTopping(new(1, 20, 20, 0, 1, 1));
        Open();
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_TALK, ((SubForm)play.Top).type_);
        Assert.Equal(1, bowl.topping_.Size());
        for (int i = 0; i < 20 && play.Top is SubForm; i++)
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        Assert.IsType<PaintedForm>(play.Top);
    }

    [Fact]
    public void EscapeLeadsBackFromTheToppingsAndFromTheFinishedBowl()
    {
        var below = play.Top;
        Open();
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Same(below, play.Top);
        play.Open(SubForm.CreateRamenComplete(bowl, bowl.GetBowl()));
        for (int i = 0; i < 20 && play.Top != below; i++)
        {
            play.Step(20);
            play.Tap(Key.Escape);
        }
        Assert.Same(below, play.Top);
    }

    [Fact]
    public void AToppingStaysWhenItsStockIsFull()
    {
        bowl.AddTopping(new(0, 25, 25, 0, 1, 1));
        Hub.toppingList_[0].SetNum(Hub.toppingList_[0].GetMaxNum());
        Open();
        play.Tap(Key.D1);
        play.Step(3);
        int[] area = Bowl.GetToppingAreaPos(0);
        // The bowl's middle shows at twice its size.
        play.Tap(2 * (area[0] + 60 + 25), 40 + 2 * (area[1] + 84 + 25) - 6);
        play.Step(10);
        play.Tap(TRASH_X, ICONS_Y);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_DIALOG, ((SubForm)play.Top).type_);
        Assert.Equal(1, bowl.topping_.Size());
    }

    [Fact]
    public void WithoutAnyToppingsTheEditorCanOnlyBeLeft()
    {
        foreach (var topping in Hub.toppingList_)
        {
            topping.SetNum(0);
            topping.stockFlag_ = 1;
        }
        var below = play.Top;
        var editor = Open();
        play.Tap(Key.Enter);
        play.Tap(Key.D1);
        DragOntoBowl();
        play.Tap(LEFT_X, KEY_Y);
        play.Step(5);
        play.Tap(LEFT_X, KEY_Y);
        play.Step(5);
        Assert.Same(editor, play.Top);
        play.Tap(RIGHT_X, KEY_Y);
        play.Step(3);
        Assert.Same(below, play.Top);
    }

    [Fact]
    public void AKnownSetIsLaidInOneGo()
    {
        Hub.player_.state_[Player.STATE_TOPPING].Set(6);
        int[] set = [0, 0, 3, 4];
        foreach (int id in set)
        {
            Hub.toppingList_[id].SetNum(5);
        }
        var skill = Hub.ramenSkillList_.First(skill => skill.type_ == RamenSkill.TYPE_TASTE);
        skill.find_ = 0;
        skill.moves_.Add(set);
        var editor = Open();
        play.Tap(Key.D5);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(30);
        Assert.Equal(set, bowl.topping_.Select(topping => topping.id_).Order());
        Assert.Equal(3, Hub.toppingList_[0].GetNum());
        Finish(editor);
    }

    [Theory]
    [InlineData(Key.LeftShift)]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void TheWholeBowlIsLookedAtAndLeft(Key key)
    {
        var editor = Open();
        int shelf = editor.processStep_;
        play.Tap(Key.LeftShift);
        Assert.NotEqual(shelf, editor.processStep_);
        play.Tap(key);
        Assert.Equal(shelf, editor.processStep_);
    }

    private CreateForm Open()
    {
        var editor = play.Open(CreateForm.CreateEditTopping(bowl, Hub.player_.GetMainShopInfo().GetBowl()));
        play.Step(6);
        return editor;
    }

    private void DragOntoBowl()
    {
        play.Press(SHELF_X, SHELF_Y);
        play.MoveTo(SHELF_X, SHELF_Y - 20);
        play.MoveTo(BOWL_X, 160);
        play.MoveTo(BOWL_X, BOWL_Y);
        play.MoveTo(BOWL_X, BOWL_Y + 1);
        play.LetGo();
        play.Step(3);
    }

    /// <summary>Waits for the shelf, with a tap whenever something wants to be read.</summary>
    private void Finish(CreateForm editor)
    {
        play.Step(3);
        for (int i = 0; editor.processStep_ != 1; i++)
        {
            Assert.True(i < 50, $"{editor} goes on and on.");
            play.Step(10);
            play.Tap(120, 60);
        }
        play.Step(3);
    }
}
