using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The player chooses in the build menu, and places it on the map.</summary>
public class BuildMenuTests
{
    private static readonly int firstCell = MyFormBase.Tv(surface.GameView.VALUE_SELECT, 0), firstTab = MyFormBase.Tv(surface.GameView.VALUE_TAB, 0);

    [WindowTheory]
    [InlineData("ja")]
    [InlineData("en")]
    public void WhatIsChosenIsPlacedNext(string language)
    {
        using var play = new PlayedGame(language, pictures: true);
        var hub = Begin(play);
        hub.player_.EventFlagOn(Player.FLAG_MAP_CHANGE);
        hub.player_.EventFlagOn(Player.FLAG_OPEN_CREATE);
        var menu = play.Open((SubForm2)Screen.Of(SubForm.TYPE_BUILD_2).Open());
        for (int tab = 0; tab < 5; tab++)
        {
            play.TapOn(firstTab + tab);
            play.Step(4);
            play.Photograph($"{language}-build{tab}");
        }
        play.Tap(Key.Right);
        play.Step(4);
        Assert.Equal(0, menu.tab_);
        play.TapOn(firstCell + 2);
        play.Step(4);
        Assert.Same(menu, play.Top);
        play.TapOn(firstCell + 2);
        play.Step(10);
        Assert.Same(hub.frmGame_, play.Top);
        play.Photograph($"{language}-build-place");
        play.Tap(Key.Escape);
        play.Step(10);
        Assert.Equal((0, 2), (((SubForm2)play.Top).tab_, ((SubForm2)play.Top).select_));
    }

    [WindowFact]
    public void FurnitureIsBoughtAndStandsInTheShop()
    {
        using var play = new PlayedGame(pictures: true);
        var hub = Begin(play);
        var map = hub.player_.mainShopMap_;
        play.Open(Screen.Of(SubForm.TYPE_BUILD_2).Open());
        play.TapOn(firstTab + 1);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(10);
        var table = hub.storePartsList_.First(part => part.find_ == 0 && part.IsFreeBuild());
        var free = map.buildOkPos_.First();
        long money = hub.player_.GetMoney();
        play.Photograph("build-table-before");
        int[] middle = free.GetCellCenter();
        hub.frmGame_.SetCursor(middle[0], middle[1]);
        play.Step(4);
        play.Tap(Key.Enter);
        play.Step(10);
        play.Photograph("build-table");
        Assert.Same(table, free.store_.GetParts());
        Assert.Equal(money - table.price_, hub.player_.GetMoney());
    }

    private static AppData Begin(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        play.Step(100);
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 2, -1]);
        World.EndLessons();
        hub.frmGame_ = new GameForm();
        play.EnterShop();
        return hub;
    }
}
