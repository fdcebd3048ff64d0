using data;
using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>
/// The windows over the main screen as they really look. NOREN_PICTURES names the folder that the photographs go to; whoever changes a window
/// looks at them in both languages.
/// </summary>
public class WindowPictures
{
    private static readonly (string Name, Func<SubForm> Make)[] windows =
    [
        ("message", () => SubForm.MakeDialog("ゲームセーブ完了")),
        ("question", () => SubForm.MakeDialog("セーブをして<br>タイトルに戻ります", SubForm.BUTTONSTR_HAI_IIE, 1)),
        ("choice", () => SubForm.MakeDialog("どれにしますか？", "はい\tいいえ\t戻る")),
        ("doctor", () => SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "いらっしゃい！<br>今日は<co=c23a2e>味噌</co>ラーメンの話をしよう。", "")),
        ("guest", () => SubForm.MakeTalkForm("いらっしゃいませ！", "", Talk.TYPE_CUSTOMER, 3, "")),
        ("happy", () => SubForm.MakeEvent(SubForm.EVENT_HAPPY, "店舗一覧", "")),
        ("sad", () => SubForm.MakeEvent(SubForm.EVENT_SAD, "店舗一覧", "")),
        ("save", () => new(SubForm.TYPE_SAVE)),
        ("bonus", () => new(SubForm.TYPE_LOGIN_BONUS)),
        ("help", () => SubForm.CreateManualPage(AppData.GetInstance().helpList_[0])),
        ("shortage", () => AppData.GetInstance().player_.CreateLowMoneyDialog(1000)),
        ("month", () => SubForm.CreateMonthlyJudge(4)),
        ("sales", SubForm.CreateLogPage),
    ];

    [WindowTheory]
    [InlineData("ja")]
    [InlineData("en")]
    public void EveryWindowDrawsItself(string language)
    {
        using var play = new PlayedGame(language, pictures: true);
        play.WaitFor<TitleForm>();
        play.Step(100);
        AppData.GetInstance().NewGame("", 0, [0, 0, 0]);
        SellForAYear(AppData.GetInstance().player_.GetMainShopInfo());
        var town = play.Photograph();
        foreach (var (name, make) in windows)
        {
            var window = play.Open(make());
            play.Step(40);
            AssertCovers(town, play.Photograph($"{language}-{name}"), name);
            FormManager.GetInstance().Pop(window);
            play.Step(2);
        }
        AppData.GetInstance().player_.EventFlagOn(Player.FLAG_OPEN_CREATE);
        AppData.GetInstance().player_.EventFlagOn(Player.FLAG_OPEN_S_N_CREATE);
        play.Open(new SubForm(SubForm.TYPE_MAIN_MENU));
        for (int i = 0; i < 8; i++)
        {
            play.Step(10);
            AssertCovers(town, play.Photograph($"{language}-menu{i}"), $"menu {i}");
            play.Tap(Key.Right);
        }
    }

    /// <summary>A window whose drawing fails leaves the screen below it as it was.</summary>
    private static void AssertCovers(Picture before, Picture after, string name) =>
        Assert.True(before.Pixels.Zip(after.Pixels).Count(pair => pair.First != pair.Second) > before.Pixels.Length / 10, $"{name} isn't there.");

    private static void SellForAYear(StoreInfo shop)
    {
        for (int i = 0; i < 12; i++)
        {
            (shop.oldMonthlyIncome_[i], shop.oldMonthlyCostRamen_[i], shop.oldMonthlyGuestNum_[i]) = (1000 * i * i % 7000, 300 * i, 20 * i % 90);
        }
        (shop.monthlyIncome_, shop.monthlyCostRamen_, shop.monthlyGuestNum_) = (12345, 3456, 78);
    }
}
