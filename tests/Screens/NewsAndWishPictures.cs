using data;
using form;
using game;
using main;
using Noren.Host;

namespace Noren.Tests;

/// <summary>News, help, wishes and what medals are good for, photographed.</summary>
public class NewsAndWishPictures
{
    private static AppData Hub => AppData.GetInstance();

    [WindowFact]
    public void NoticesAndMedals()
    {
        string language = Environment.GetEnvironmentVariable("NOREN_LANGUAGE") ?? "ja";
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        Hub.NewGame("のれん", 0, [0, 0, 0]);
        play.Open(SubForm2.CreateNotice([.. Hub.noticeList_.Take(4).SelectMany(notice => MyFormBase.LT(notice.text_).Split("<br>"))]));
        play.Step(7);
        play.Photograph($"{language}-notice1");
        play.Step(30);
        play.Photograph($"{language}-notice2");
        play.Tap(Key.Enter);
        play.Step(3);
        play.Photograph($"{language}-notice3");
        play.Tap(Key.Enter);
        play.Step(3);
        play.Open(new SubForm2(SubForm.TYPE_MANUAL_LIST));
        play.Tap(Key.Down);
        play.Step(5);
        play.Photograph($"{language}-manual");
        foreach (var wish in Hub.wishList_.Take(7))
        {
            wish.find_ = 0;
        }
        play.Open(new SubForm2(SubForm.TYPE_WISH));
        while (play.Top is SubForm { type_: SubForm.TYPE_TALK })
        {
            play.Tap(Key.Enter);
            play.Step(3);
        }
        play.Step(5);
        play.Photograph($"{language}-wishes");
        play.Tap(Key.Escape);
        play.Step(3);
        Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_BOOT, 12);
        Hub.player_.AddMedal(PlayerBase.MEDAL_ADD_GAME, -3);
        Hub.player_.takeMenu_.Add(new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()));
        play.Open(SubForm2.CreateWairoShop(-1));
        play.Step(5);
        play.Photograph($"{language}-medals");
        play.Open(new SubForm2(SubForm.TYPE_MEDAL_HISTORY_2));
        play.Step(5);
        play.Photograph($"{language}-medallog");
        play.Open(SubForm2.CreateGachaPrizeList(Hub.gachaPanelList_[0]));
        play.Step(5);
        play.Photograph($"{language}-prizes1");
        Array.Fill(Hub.gachaPrizeList_[^1].find_[0], (sbyte)0);
        play.Open(SubForm2.CreateGachaPrize(Hub.gachaPrizeList_[^1]));
        play.Step(5);
        play.Photograph($"{language}-prizes2");
        play.Open(new SubForm(SubForm.TYPE_STORE_ALL_LIST));
        play.Step(5);
        play.Photograph($"{language}-stores");
    }
}
