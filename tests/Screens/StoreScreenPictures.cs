using data;
using form;
using game;
using main;
using Noren.Host;
using surface;

namespace Noren.Tests;

/// <summary>The screens of a shop, photographed.</summary>
public class StoreScreenPictures
{
    private static AppData Hub => AppData.GetInstance();

    [WindowFact]
    public void AShopIsFurnished()
    {
        string language = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.Show(new GameForm());
        play.Step(20);
        var shop = Hub.player_.GetMainShopInfo();
        (shop.monthlyIncome_, shop.monthlyCostRamen_, shop.monthlyCostClerk_) = (123456, 23456, 8000);
        foreach (var part in Hub.storePartsList_)
        {
            part.find_ = 0;
        }
        Hub.bowlList_[0].find_ = Hub.bowlList_[2].find_ = Hub.bowlList_[3].find_ = 0;
        play.Open(SubForm.CreateStoreEdit(shop));
        play.Step(5);
        play.Photograph($"{language}-shop1");
        play.Press(120, 130);
        play.MoveTo(100, 100);
        play.MoveTo(60, 90);
        play.LetGo();
        play.Step(10);
        play.Photograph($"{language}-shop2");
        play.TapOn(GameView.VALUE_1 + 3);
        play.Step(5);
        play.TapOn(GameView.VALUE_SELECT + 1);
        play.Step(5);
        play.Photograph($"{language}-shop4");
        play.Tap(Key.Right);
        play.Step(3);
        play.Photograph($"{language}-shop5");
        play.Tap(Key.Enter);
        play.Step(4);
        play.Photograph($"{language}-shop3");
        play.Tap(Key.Escape);
        play.Step(3);
        play.Open(SubForm.CreateSelectBowl(shop));
        play.Step(3);
        play.Tap(Key.Right);
        play.Photograph($"{language}-shop6");
        play.Tap(Key.Escape);
        play.Step(3);
        Hub.player_.ramenRecipe_.Clear();
        PhotographMenu(play, shop, language);
    }

    [WindowFact]
    public void ABranchHasAQueue()
    {
        string language = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        World.EndLessons();
        play.EnterShop();
        Hub.player_.EventFlagOn(Player.FLAG_MAP_CHANGE);
        play.Open(new SubForm(SubForm.TYPE_FIND_MUSEUM));
        play.Step(160);
        var branch = Hub.player_.museumShopMap_.stores_.Get(0);
        Hub.player_.state_[Player.STATE_LINE_FLOOR].Set(branch.waitFloors_.Size() + 1);
        play.Open(SubForm.CreateStoreEdit(branch));
        play.Step(3);
        play.TapOn(GameView.VALUE_1 + 2);
        play.Step(4);
        play.Photograph($"{language}-branch1");
        play.TapOn(GameView.VALUE_FOCUS + 1);
        play.Step(8);
        play.Photograph($"{language}-branch2");
        play.Tap(Key.Escape);
        play.Step(5);
        play.TapOn(GameView.VALUE_FOCUS + 2);
        play.Step(5);
        play.Photograph($"{language}-branch3");
        play.Tap(Key.Enter);
        play.Step(4);
        play.Photograph($"{language}-branch4");
    }

    private static void PhotographMenu(PlayedGame play, StoreInfo shop, string language)
    {
        play.Open(SubForm.CreateMenuEdit(shop, true));
        play.Step(5);
        play.Photograph($"{language}-menu1");
        shop.GetBaseModelData().menuNum_ = 4;
        for (int i = 0; i < 3; i++)
        {
            shop.AddMenu(new RamenRecipe(Hub.instandNoodlesList_[i].GetRecipe(), Hub.instantSoupList_[i].GetRecipe()));
        }
        play.Step(3);
        play.Photograph($"{language}-menu2");
        play.Tap(Key.Down);
        play.TapOn(GameView.VALUE_3);
        play.Step(3);
        play.Photograph($"{language}-menu3");
        shop.AddSideMenu(Hub.sideMenuList_[0]);
        shop.GetBaseModelData().sideMenuNum_ = 6;
        shop.AddSideMenu(Hub.toppingList_[0]);
        play.TapOn(GameView.VALUE_TAB + 1);
        play.Step(3);
        while (play.Top is SubForm { type_: SubForm.TYPE_TALK })
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        play.Photograph($"{language}-menu4");
    }
}
