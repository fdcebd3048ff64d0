using data;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Toppings laid on a bowl by mouse and by keys in a running game.</summary>
public sealed class ToppingScreenTests : GameScreenTests
{
    /// <summary>The first topping of the shelf, and a place on the bowl.</summary>
    private const int SHELF_X = 30, SHELF_Y = 195, BOWL_X = 100, BOWL_Y = 90;

    /// <summary>The editor's step while nothing is held or moves.</summary>
    private const int CHOOSING = 0;

    private readonly RamenRecipe bowl;

    public ToppingScreenTests() : base(lessons: true)
    {
        play.Show(new PaintedForm((_, _) => { }));
        bowl = Pantry.Bowl();
    }

    [Fact]
    public void AToppingIsDraggedOntoTheBowlPickedUpMovedAndPutBack()
    {
        var editor = Open();
        var first = Shelf[0];
        int owned = first.GetNum();
        play.Press(SHELF_X, SHELF_Y);
        play.MoveTo(SHELF_X + 10, SHELF_Y - 40);
        play.MoveTo(BOWL_X - 10, BOWL_Y + 10);
        play.MoveTo(BOWL_X, BOWL_Y);
        play.LetGo();
        Finish(editor);
        var topping = Assert.Single(bowl.topping_);
        Assert.Equal((first.id_, owned - 1), (topping.id_, first.GetNum()));
        var (x, y) = (topping.x_, topping.y_);

        play.Tap(BOWL_X, BOWL_Y);
        play.MoveTo(BOWL_X + 40, BOWL_Y);
        play.Tap(BOWL_X + 40, BOWL_Y);
        Finish(editor);
        Assert.InRange(topping.x_ - x, 18, 22);
        Assert.InRange(topping.y_ - y, -2, 2);

        play.Tap(BOWL_X + 40, BOWL_Y);
        play.TapOn("しまう");
        Finish(editor);
        Assert.Equal((0, owned), (bowl.topping_.Size(), first.GetNum()));
    }

    /// <summary>Press and way fall into one frame of a slow machine.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AQuickDragTakesTheToppingOnWhichItBegan(bool holdsAnother)
    {
        var editor = Open();
        if (holdsAnother)
        {
            play.Tap(SHELF_X, SHELF_Y);
            play.Step(3);
        }
        var input = (InputState)Machine.Input;
        input.MouseMove(SHELF_X + 55, SHELF_Y);
        input.MouseDown(MouseButton.Left);
        input.MouseMove(SHELF_X, SHELF_Y - 10);
        play.MoveTo(BOWL_X, BOWL_Y);
        play.MoveTo(BOWL_X + 1, BOWL_Y);
        play.LetGo();
        Finish(editor);
        Assert.Equal(Shelf[1].id_, Assert.Single(bowl.topping_).id_);
    }

    /// <summary>On its way to the bowl the finger goes over the shelf, which mustn't have moved afterwards.</summary>
    [Fact]
    public void TwoDragsFromOnePlaceTakeTheSameTopping()
    {
        Array.ForEach(Hub.toppingList_, static topping => topping.SetNum(5));
        play.Host.Window.Resize(240, 450);
        var editor = Open();
        for (int i = 0; i < 2; i++)
        {
            play.Press(SHELF_X, SHELF_Y + 50);
            for (int y = SHELF_Y + 45; y >= BOWL_Y; y -= 5)
            {
                play.MoveTo(BOWL_X - 20 * i, y);
            }
            play.LetGo();
            Finish(editor);
        }
        Assert.Equal(2, bowl.topping_.Size());
        Assert.Equal(bowl.topping_.Get(0).id_, bowl.topping_.Get(1).id_);
    }

    /// <summary>The button stood for the key 0, which a tap took for Enter.</summary>
    [Fact]
    public void AHeldToppingIsTurnedByATap()
    {
        Shelf[0].rotate_ = ToppingMaterial.ROTATE_ALL;
        var editor = Open();
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        play.TapOn("回転");
        play.Step(3);
        Assert.Empty(bowl.topping_);
        play.Tap(Key.Enter);
        Finish(editor);
        Assert.Equal(1, Assert.Single(bowl.topping_).angle_);
    }

    [Fact]
    public void WhoeverPressesAnotherToppingOfTheShelfHoldsThatOne()
    {
        var editor = Open();
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        play.Tap(SHELF_X + 55, SHELF_Y);
        play.Step(3);
        Assert.Equal(0, bowl.topping_.Size());
        play.Tap(Key.Enter);
        Finish(editor);
        Assert.Equal(Shelf[1].id_, Assert.Single(bowl.topping_).id_);
    }

    [Fact]
    public void TheWheelScrollsTheShelfAlsoWhileSomethingIsHeld()
    {
        Array.ForEach(Hub.toppingList_, static topping => topping.SetNum(5));
        var editor = Open();
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        play.TurnWheel(-1);
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        play.Tap(Key.Enter);
        Finish(editor);
        Assert.Contains(Assert.Single(bowl.topping_).id_, Shelf[4..].Select(topping => topping.id_));
    }

    /// <summary>The button that leads there lies in the same place as soon as nothing is held.</summary>
    [Fact]
    public void ADoubleClickPutsAToppingBackAndOpensNoShop()
    {
        var editor = Open();
        play.Tap(SHELF_X, SHELF_Y);
        play.PointAt("しまう");
        var (x, y) = ((int)play.Host.Input.MouseX, (int)play.Host.Input.MouseY);
        play.Tap(x, y);
        play.Tap(x, y);
        play.Step(10);
        Assert.Same(editor, play.Top);
        Assert.Equal(CHOOSING, editor.processStep_);
    }

    [Fact]
    public void KeysTakeLeadAndLayATopping()
    {
        var editor = Open();
        play.Tap(Key.Enter);
        play.Step(3);
        for (int i = 0; i < 5; i++)
        {
            play.Tap(Key.Right);
        }
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.Equal((CHOOSING, 0), (editor.processStep_, bowl.topping_.Size()));
        play.Tap(Key.Enter);
        play.Step(3);
        play.Tap(Key.Left);
        play.Tap(Key.Enter);
        Finish(editor);
        Assert.InRange(ToppingArea.Load(bowl.mainType_).Width / 2 - Assert.Single(bowl.topping_).x_, 4, 8);
        var below = play.Top;
        play.Tap(Key.Escape);
        play.Step(3);
        Assert.NotSame(below, play.Top);
    }

    [Fact]
    public void AnArrowChoosesTheNextToppingWhileTheFiguresStillRoll()
    {
        var editor = Open();
        foreach (Key key in (Key[])[Key.Enter, Key.Enter, Key.Right, Key.Enter, Key.Enter])
        {
            play.Tap(key);
            play.Step(3);
        }
        Finish(editor);
        Assert.Equal([Shelf[0].id_, Shelf[1].id_], bowl.topping_.Select(topping => topping.id_));
    }

    [Fact]
    public void WhoeverPressesDoesntWaitForTheFigures()
    {
        var editor = Open();
        foreach (Key key in (Key[])[Key.Enter, Key.Enter, Key.Enter])
        {
            play.Tap(key);
            play.Step(3);
        }
        Assert.Equal((CHOOSING, 1), (editor.processStep_, bowl.topping_.Size()));
    }

    [Fact]
    public void AFullBowlTakesNoMoreAndEnterLeadsOn()
    {
        Hub.player_.state_[Player.STATE_TOPPING].Set(1);
        bowl.AddTopping(new(1, 20, 20, 0, 1, 1));
        var editor = Open();
        play.Tap(SHELF_X, SHELF_Y);
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_TALK, play.TopWindow.type_);
        for (int i = 0; i < 20 && play.Top != editor; i++)
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        Assert.Equal((CHOOSING, 1), (editor.processStep_, bowl.topping_.Size()));
        play.Tap(Key.Enter);
        play.Step(3);
        Assert.IsType<PaintedForm>(play.Top);
    }

    /// <summary>There more toppings could be laid than here.</summary>
    [Fact]
    public void AToppingOfABowlFromAnEarlierRegionCanBeExchanged()
    {
        Hub.player_.state_[Player.STATE_TOPPING].Set(1);
        bowl.AddTopping(new(1, 20, 20, 0, 1, 1));
        bowl.AddTopping(new(0, 42, 30, 0, 1, 1));
        var editor = Open();
        play.Tap(120, BOWL_Y + 5);
        play.TapOn("しまう");
        Finish(editor);
        Assert.Equal(1, bowl.topping_.Size());
        play.Tap(SHELF_X, SHELF_Y);
        play.Tap(BOWL_X, BOWL_Y);
        Finish(editor);
        Assert.Equal(2, bowl.topping_.Size());
    }

    /// <summary>In another region nobody may sell what lies on an old bowl.</summary>
    [Fact]
    public void TheLastToppingOfItsKindLiesOnTheShelfAsSoonAsItIsTakenOff()
    {
        Array.ForEach(Hub.toppingList_, static topping => topping.stockFlag_ = 1);
        Array.ForEach(Hub.toppingList_, static topping => topping.SetNum(0));
        bowl.AddTopping(new(0, 42, 30, 0, 1, 1));
        var editor = Open();
        play.Tap(120, BOWL_Y + 5);
        play.TapOn("しまう");
        Finish(editor);
        Assert.Empty(bowl.topping_);
        play.Tap(SHELF_X, SHELF_Y);
        play.Tap(BOWL_X, BOWL_Y);
        Finish(editor);
        Assert.Single(bowl.topping_);
    }

    [Fact]
    public void AToppingStaysWhenItsStockIsFull()
    {
        bowl.AddTopping(new(0, 42, 30, 0, 1, 1));
        Hub.toppingList_[0].SetNum(Hub.toppingList_[0].GetMaxNum());
        Open();
        play.Tap(120, BOWL_Y + 5);
        play.TapOn("しまう");
        play.Step(3);
        Assert.Equal(SubForm.TYPE_DIALOG, play.TopWindow.type_);
        Assert.Equal(1, bowl.topping_.Size());
    }

    [Fact]
    public void ABowlBehindTheQuestionHowManyToBuyIsntTouched()
    {
        bowl.AddTopping(new(0, 42, 30, 0, 1, 1));
        var editor = Open();
        Shelf[0].SetNum(0);
        play.Tap(SHELF_X, SHELF_Y);
        play.Step(3);
        Assert.True(play.CanTapOn("決定"));
        play.Tap(120, BOWL_Y + 5);
        Assert.Equal(CHOOSING, editor.processStep_);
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
        play.Tap(SHELF_X, SHELF_Y);
        play.Tap(BOWL_X, BOWL_Y);
        play.Step(5);
        Assert.Same(editor, play.Top);
        play.TapOn("完了");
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
        play.TapOn("セット");
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(30);
        Assert.Equal(set, bowl.topping_.Select(topping => topping.id_).Order());
        Assert.Equal(3, Hub.toppingList_[0].GetNum());
        Finish(editor);
    }

    [Fact]
    public void EscapeLeadsBackFromTheFinishedBowl()
    {
        var below = play.Top;
        play.Open(new BowlPageScreen([new(bowl)], bowls: bowl.GetBowl(), purpose: BowlPurpose.New));
        for (int i = 0; i < 20 && play.Top != below; i++)
        {
            play.Step(20);
            play.Tap(Key.Escape);
        }
        Assert.Same(below, play.Top);
    }

    /// <summary>The toppings in the order in which they stand there.</summary>
    private static ToppingMaterial[] Shelf =>
        [.. Hub.toppingList_.Where(topping => topping.GetNum() > 0 || topping.stockFlag_ == 0).OrderBy(topping => topping.ramenSkil_[0][0])];

    private SubForm Open()
    {
        var editor = play.Open(new ToppingScreen(bowl, Hub.player_.GetMainShopInfo().GetBowl()));
        play.Step(6);
        return editor;
    }

    /// <summary>Waits until nothing is held or moves any more.</summary>
    private void Finish(SubForm editor)
    {
        play.Step(3);
        for (int i = 0; editor.processStep_ != CHOOSING; i++)
        {
            Assert.True(i < 50, $"{editor} goes on and on.");
            play.Step(10);
        }
        play.Step(3);
    }
}
