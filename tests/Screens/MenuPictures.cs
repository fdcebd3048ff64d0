using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

public class MenuPictures
{
    [WindowFact]
    public void Menus()
    {
        using var play = new PlayedGame(Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja", pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        AppData.GetInstance().NewGame("のれん", 0, [0, 0, 0]);
        var player = AppData.GetInstance().player_;
        play.Open(new SubForm(SubForm.TYPE_MAIN_MENU));
        play.Step(20);
        play.Photograph("menu0");
        foreach (int flag in new[] { 4, 3, 5, 10, 11, 18, 26, 27 })
        {
            player.EventFlagOn(flag);
        }
        play.Open(new SubForm(SubForm.TYPE_MAIN_MENU));
        for (int i = 1; i < 6; i++)
        {
            play.Step(20);
            play.Photograph("menu" + i);
            play.Tap(Key.Right);
            if (i == 2)
            {
                play.Photograph("menu6");
            }
        }
        play.Open(new SubForm(SubForm.TYPE_LOGIN_BONUS));
        play.Step(60);
        play.Photograph("login");
        play.Open(SubForm.CreateManualPage(AppData.GetInstance().helpList_[0]));
        play.Step(20);
        play.Photograph("help");
        var shop = player.GetMainShopInfo();
        for (int i = 0; i < 12; i++)
        {
            (shop.oldMonthlyIncome_[i], shop.oldMonthlyCostRamen_[i], shop.oldMonthlyGuestNum_[i]) = (1000 * i * i % 7000, 300 * i, 20 * i % 90);
        }
        (shop.monthlyIncome_, shop.monthlyCostRamen_, shop.monthlyGuestNum_) = (12345, 3456, 78);
        play.Open(SubForm.CreateMonthlyJudge(4));
        play.Step(20);
        play.Photograph("report");
        play.Open(SubForm.CreateLogPage());
        play.Step(20);
        play.Photograph("report2");
        play.Tap(Key.Right);
        play.Step(3);
        play.Photograph("report3");
        play.Open(player.CreateLowMoneyDialog(1000));
        play.Step(20);
        play.Photograph("short");
    }
}
