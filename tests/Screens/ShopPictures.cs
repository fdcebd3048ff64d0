using form;
using game;
using main;
using Noren.Host;
using surface;

namespace Noren.Tests;

/// <summary>The grocer and the small shop that other screens open, photographed.</summary>
public class ShopPictures
{
    [WindowFact]
    public void Grocer()
    {
        using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 0, 0]);
        hub.player_.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        for (int tab = 0; tab < 3; tab++)
        {
            play.Open(SubForm.CreateFoodShop(tab));
            play.Step(30);
            play.Tap(Key.Right);
            play.Tap(Key.Right);
            play.Tap(Key.Down);
            play.Tap(Key.Right);
            play.Photograph("shop-" + tab);
        }
        play.TapOn(GameView.KEYID_1);
        play.Step(2);
        play.Photograph("shop-thanks");
        play.Tap(Key.Escape);
        play.Step(5);
        play.Photograph("shop-mode");
        play.Tap(Key.Down);
        play.Tap(Key.Enter);
        play.Step(5);
        play.Tap(Key.Right);
        play.Photograph("shop-sell");
        play.Open(new Buyer(hub.toppingList_[0]));
        play.Step(5);
        play.Tap(Key.Right);
        play.Photograph("shop-quick");
    }
}
