#nullable enable
using data;
using form;
using game;
using Noren.Host;
using static Noren.Tests.PreparedGame;

namespace Noren.Tests;

/// <summary>Messages, talks and whatever explains the game.</summary>
internal static partial class Album
{
    private static Page[] Messages =>
    [
        New.See("message", () => SubForm.MakeDialog("ゲームセーブ完了")),
        New.See("question", () => SubForm.MakeDialog("セーブをして<br>タイトルに戻ります", SubForm.BUTTONSTR_HAI_IIE, 1)),
        New.See("question-of-three", () => SubForm.MakeDialog("どれにしますか？", "はい\tいいえ\t戻る")),
        New.See("talk-doctor", () => SubForm.MakeTalkForm(Talk.TYPE_DOCTOR, "いらっしゃい！<br>今日は<co=c23a2e>味噌</co>ラーメンの話をしよう。", "")),
        New.See("talk-guest", () => SubForm.MakeTalkForm("いらっしゃいませ！", "", Talk.TYPE_CUSTOMER, 3, "")),
        New.See("talk-rival", () => SubForm.MakeTalkForm("のれんをかけて、しょうぶだ！", "", Talk.TYPE_RIVAL, 1, "")),
        New.See("talk-clerk", () => SubForm.MakeTalkForm("<0>を、みがきました！", "ゆず\tなべ", Talk.TYPE_CLERK, 50103, "")),
        New.See("talk-asks", () => SubForm.MakeQuestion(SubForm.MakeTalkForm("雪が、屋根に、一メートル。<br>どちらから、おろしますか？\t店の屋根\t宿の屋根", "", Talk.TYPE_CUSTOMER, 3, ""), _ => { })),
        New.See("event-happy", () => SubForm.MakeEvent(SubForm.EVENT_HAPPY, "店舗一覧", "")),
        New.See("event-sad", () => SubForm.MakeEvent(SubForm.EVENT_SAD, "店舗一覧", "")),
        New.See("saved", () => new SubForm(SubForm.TYPE_SAVE)),
        New.See("login-bonus", () => new SubForm(SubForm.TYPE_LOGIN_BONUS)),
        New.See("week-bonus", SubForm.CreateVeduvWeek),
        New.See("notice", () => SubForm2.CreateNotice([.. Hub.noticeList_.Take(4).SelectMany(notice => MyFormBase.LT(notice.text_).Split("<br>"))])),
        New.See("manual", () => new SubForm2(SubForm.TYPE_MANUAL_LIST)).Then("second", Key.Down),
        New.See("manual-page", () => SubForm.CreateManualPage(Hub.helpList_[0])),
    ];
}
