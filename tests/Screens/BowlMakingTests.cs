using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Bowls made from the flour on, in all three kitchens.</summary>
public sealed class BowlMakingTests : IDisposable
{
    private const int FRAMES = 4000;

    private readonly PlayedGame play_ = new();

    private static Player Player => AppData.GetInstance().player_;

    private SubForm Top => play_.Top as SubForm;

    public void Dispose() => play_.Dispose();

    [Fact]
    public void WhatIsChosenMakesTheBowl()
    {
        play_.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play_);
        Player.state_[Player.STATE_TOPPING].Set(6);
        int before = Player.ramenRecipe_.Size();
        string[] dishes = ["ラーメン", "つけ麺"];
        for (int i = 0; i < dishes.Length; i++)
        {
            Player.UseStamina(-Player.GetStaminaMax());
            MakeNoodles(i);
            MakeSoup(i);
            Cook(dishes[i], i + 1);
        }
        var bowls = Player.ramenRecipe_.Skip(before).ToArray();
        Assert.Equal([1, 2], bowls.Select(bowl => bowl.topping_.Size()));
        Assert.Equal(2, bowls.Select(bowl => bowl.name_).Distinct().Count());
    }

    private void MakeNoodles(int flour)
    {
        play_.Open(new CreateForm(SubForm.TYPE_COOK_NOODLES_2));
        int made = Player.noodlesRecipes_.Size();
        play_.TapOn("小麦粉");
        play_.Press([.. Enumerable.Repeat(Key.Right, flour), Key.Enter]);
        play_.TapOn("かん水");
        play_.Press(Key.Enter);
        play_.TapOn("製麺");
        play_.TapOn("製麺開始");
        GoOn(() => Player.noodlesRecipes_.Size() > made);
    }

    private void MakeSoup(int first)
    {
        play_.Open(new CreateForm(SubForm.TYPE_COOK_SOUP_2));
        int made = Player.soupRecipe_.Size();
        play_.Press([.. Enumerable.Repeat(Key.Right, first)]);
        while (Player.soupRecipe_.Size() == made)
        {
            play_.Press(Key.Enter);
            GoOn(() => Player.soupRecipe_.Size() > made || play_.Sees("完成"));
            play_.Press(Key.Down);
        }
    }

    private void Cook(string dish, int toppings)
    {
        play_.Open(new CreateForm(SubForm.TYPE_COOK_RAMEN_2));
        int made = Player.ramenRecipe_.Size();
        play_.TapOn(dish);
        play_.TapOn("製作開始");
        GoOn(() => Player.ramenRecipe_.Size() > made);
        GoOn(() => Top is { type_: SubForm.TYPE_EDIT_TOPPING_2 });
        for (int i = 0; i < toppings; i++)
        {
            var way = i % 2 == 0 ? Key.Left : Key.Right;
            play_.Press(Key.Enter, way, way, way, way, Key.Enter);
            GoOn(() => play_.Sees("決定"));
        }
        play_.TapOn("決定");
        play_.TapOn("完成");
        GoOn(() => play_.Top is GameForm);
    }

    /// <summary>Plays on, and confirms whatever asks for it.</summary>
    private void GoOn(Func<bool> until)
    {
        for (int frame = 1; !until(); frame++)
        {
            Assert.True(frame < FRAMES, $"{play_.Top} goes on and on, and shows {string.Join(" | ", play_.Texts)}");
            play_.Step();
            if (frame % 12 == 0 && Top is not CreateForm { type_: SubForm.TYPE_COOK_SOUP_2 or SubForm.TYPE_COOK_NOODLES_2 })
            {
                play_.Tap(Key.Enter);
            }
        }
        play_.Settle();
    }
}
