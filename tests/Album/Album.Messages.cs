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
        New.See("talk-asks", () => Ask(0)),
        New.See("talk-asks-more", () => Ask(6)),
        Rich.See("offer", () =>
        {
            while (HeadShop.FreeLines < 1)
            {
                HeadShop.menu_.RemoveElementAt(0);
            }
            return BowlPageScreen.OfferToSell(Player.ramenRecipe_.MaxBy(bowl => MyFormBase.LT(bowl.name_).Length)!);
        }),
        Rich.See("offer-to-change", () => BowlPageScreen.OfferToSell(Player.ramenRecipe_.Get(0))),
        Chain.See("offer-in-branch", () =>
        {
            HeadShop.menu_.RemoveElementAt(0);
            return BowlPageScreen.OfferToSell(Player.ramenRecipe_.Get(0));
        }),
        Chain.See("returner", () =>
        {
            var clerk = Player.waitingRoom_.Get(0);
            Player.Exchange(clerk, Player.GetMainShopInfo().clerk_.Get(0), Clerk.EVENT_RALLY);
        }, 30),
        Explained("board-roads", FixEvent.EV_SUGOROKU_FIRST_SELECT, OpenBoards),
        Explained("board-parts", FixEvent.EV_SUGOROKU_EQUIP_TIRE, () => new PartsScreen(CarParts.TYPE_TIRE)),
        Explained("rally-entry", FixEvent.EV_RALLY_ENTRY_SELECT_RAMEN, () => new EntryScreen(new RallyEntry(Enter(0)))),
        Explained("rally-team", FixEvent.EV_EVENT_CHANGE_CLERK, () => new EventClerksScreen(Clerk.EVENT_RALLY, Player.ramenRecipe_.Get(0))),
        Explained("rally", FixEvent.EV_FIRST_RALLY_START, () => RallyScreen.Of(Enter(0))),
        Explained("festival-plan", FixEvent.EV_FES_STORE_SELECT, () => PlanFestival().Screen),
        Explained("catalogue", FixEvent.EV_BUILD_FIRST_OPEN_IN_STORE, () => new BuildScreen()).Then("in-hand", Key.Enter, 20, "テーブル", 20),
        New.See("event-happy", () => new EventScreen("店舗一覧")),
        New.See("event-sad", () => new EventScreen("店舗一覧", SubForm.EVENT_SAD)),
        New.See("saved", () => new SaveScreen()),
        New.See("login-bonus", () => new DailyBonusScreen()),
        New.See("week-bonus", () => new WeekBonusScreen()),
        New.See("notice", () => new NoticeScreen([.. Hub.noticeList_.Take(4).SelectMany(notice => MyFormBase.LT(notice.text_).Split("<br>"))])),
        New.See("manual", () => new ChaptersScreen()).Then("second", Key.Down),
        New.See("manual-page", () => new ChapterScreen(Hub.helpList_[0])),
        New.See("manual-bowls", () => new ChapterScreen(Hub.helpList_[1])).Then("second", Key.Right),
        New.See("manual-signs", () => new ChapterScreen(Hub.helpList_[6])).Then("second", Key.Right),
    ];

    /// <summary>Somebody tells of a screen that the player sees for the first time.</summary>
    private static Page Explained(string name, int lesson, Func<Screen> open) => Rich.See($"explained-{name}", () =>
    {
        Hub.eventList_[lesson].exeNum_ = 0;
        return open();
    }, 20);

    /// <summary>One of the questions of the later years.</summary>
    private static SubForm Ask(int number)
    {
        var story = Hub.eventList_.Where(story => story?.moveScript_.Any(step => step[0] == FixEvent.EVENT_TYPE_ASK) == true).ElementAt(number);
        return FixEvent.ExeEvent(new DelayEvent(story.id_) { exeLine_ = Array.FindIndex(story.moveScript_, step => step[0] == FixEvent.EVENT_TYPE_ASK) }, true)!;
    }
}
