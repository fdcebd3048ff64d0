using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>Clerks are listed, hired, given jobs and sent away.</summary>
public class ClerkScreenTests
{
    private static readonly int firstRow = MyFormBase.Tv(surface.GameView.VALUE_SELECT, 0),
        firstCommand = MyFormBase.Tv(surface.GameView.VALUE_COMMAND_FOCUS, 0);

    [WindowTheory]
    [InlineData("ja")]
    [InlineData("en")]
    public void AClerkIsHiredWorksAndRests(string language)
    {
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        var hub = AppData.GetInstance();
        hub.NewGame("のれん", 0, [0, 2, -1]);
        World.EndLessons();
        hub.frmGame_ = new GameForm();
        play.EnterShop();
        var (player, shop) = (hub.player_, hub.player_.GetMainShopInfo());
        player.waitingRoom_.Clear();
        player.AddMoney(Player.MONEY_TYPE_OTHER, 1_000_000);
        player.AddMedal(PlayerBase.MEDAL_ADD_GAME, 100);

        play.Open(SubForm.CreateEmploymentList(hub.clerkCreateList_[0], null, -1));
        Look("applicants");
        Choose(firstRow);
        Look("hire");
        play.Tap(Key.Enter);
        CloseAll();
        Assert.Equal(1, player.waitingRoom_.Size());

        int workers = shop.clerk_.Size();
        play.Open(SubForm.CreateClerkList(shop, false));
        Look("shop");
        var worker = shop.clerk_.Get(0);
        Choose(firstRow);
        Look("commands");
        Choose(firstCommand);
        Look("jobs");
        Choose(firstCommand + 3);
        Assert.Equal((HumanClerk.MAIN_CATEGORY_SERVICE, 1), (worker.mainCategory_, worker.subCategory_));
        Choose(firstRow);
        Choose(firstCommand + 3);
        Assert.Equal((workers - 1, 2), (shop.clerk_.Size(), player.waitingRoom_.Size()));
        for (int i = 0; i < 3; i++)
        {
            play.Tap(Key.Up);
            play.Step(4);
        }
        play.Photograph($"{language}-clerk-add");
        play.TapOn(firstRow + workers - 1);
        play.Step(6);
        Look("assign");
        Choose(firstRow);
        Choose(firstCommand);
        Assert.Equal((workers, 1), (shop.clerk_.Size(), player.waitingRoom_.Size()));
        CloseAll();
        play.Open(SubForm.CreateWaitingRoom(true, true));
        Look("waiting");
        CloseAll();

        void Look(string name)
        {
            play.Step(8);
            play.Photograph($"{language}-clerk-{name}");
        }

        void Choose(int value)
        {
            play.TapOn(value);
            play.Step(8);
        }

        void CloseAll()
        {
            for (int i = 0; i < 12 && play.Top != hub.frmGame_; i++)
            {
                play.Step(8);
                play.Tap(play.Top is SubForm { type_: SubForm.TYPE_CLERK_LIST } ? Key.Escape : Key.Enter);
            }
            Assert.Same(hub.frmGame_, play.Top);
        }
    }
}
