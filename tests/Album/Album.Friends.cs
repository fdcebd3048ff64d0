#nullable enable
using form;
using game;
using Noren.Host;
using zanvo.vexa.ui;

namespace Noren.Tests;

/// <summary>Other players: their street, their shops next door, and what they bring along.</summary>
internal static partial class Album
{
    /// <summary>Waits for the post.</summary>
    private static readonly Deed post_ = new(Neighbours.WaitForPost);

    private static Page[] Friends =>
    [
        PreparedGame.Rich.See("friends", () => Meet(7), 10).Then("here", post_).Then("next", Key.Right).Then("requests", "申請").Then("search", "さがす").Then("found", "とおりかかった人に会う", post_).Then("ranking", "ランキング", post_, "申請", "ランキング", post_).Then("points", "今週と歴代", post_).Then("points-ever", "歴代", post_),
        PreparedGame.Rich.See("friends-server", MeetOnTheWeb, 10).Then("search", post_, "さがす").Then("applied", "とおりかかった人に会う", post_, "申請する", post_).Then("left", LeaveTheWeb),
        PreparedGame.Rich.See("strangers", () =>
        {
            Meet(0);
            return new StrangersScreen();
        }, 10).Then("here", post_),
        PreparedGame.Rich.See("friend-shop", () => new FriendShopScreen(Neighbours.Invite(0)), 40).Then("dish", Key.Up).Then("medals", "＋", "＋", "＋", new Deed(SendMedals)).Then("goodbye", Read, new Deed(_ => Visits.ShowGuest()), "おわかれ"),
        PreparedGame.Rich.See("friend-shop-sea", () => new FriendShopScreen(Neighbours.Invite(5)), 40),
        PreparedGame.Rich.See("friend-guest", () => Guest(0), 30).Then("bonus", Key.Escape, 20).Then("town", Key.Enter, 20),
        PreparedGame.Rich.See("friend-plot-free", () => { Meet(0); }).Then("truck", Read, Read, new Deed(play =>
        {
            Guest(0);
            play.Step(66);
        })).Then("honks", 16).Then("unloads", 28).Then("stands", 36).Then("leaves", 14),
        PreparedGame.Rich.See("friend-snow", () => { Neighbours.Invite(0); }, 10).Then("greets", 200).Then("snowman", Read).Then("nose", TakeNose, 20).Then("child", 70).Then("melts", new Deed(_ => Visits.Guest!.escapeTime_.Set(60)), 120)
            .Then("goodbye", new Deed(_ => Visits.Guest!.escapeTime_.Set(0)), new Deed(play => play.Host.Clock.Turn(1001)), 60).Then("card", Read, 60),
        PreparedGame.Rich.See("friend-guest-second", () => Guest(1), 30),
        PreparedGame.Rich.See("friend-visit", () => new FriendVisitScreen(Neighbours.Make(1))).Then("dishes", "お品書き", 4).Then("staff", Key.Escape, "店員", 4),
        PreparedGame.Rich.See("friend-name", () => new FriendNameScreen()),
        PreparedGame.Rich.See("friend-call", () =>
        {
            Meet(0);
            return new CallScreen();
        }, 10).Then("here", post_),
        PreparedGame.Rich.See("friend-plot", () => new OpenPlotScreen(), 40).Then("news", 30),
    ];

    /// <summary>The next page is at home again.</summary>
    private static Deed LeaveTheWeb => new(_ => ZanvoBase.GetInstance().Reboot());

    /// <summary>Reads whatever is said.</summary>
    private static Deed Read => new(play =>
    {
        for (int i = 0; i < 400 && (play.Top is not GameForm || i < 40); i++)
        {
            play.Step();
            if (i % 20 == 19 && play.Top is not GameForm)
            {
                play.Tap(Key.Enter);
            }
        }
        int[] middle = Player.mainShopMap_.GetStoreMiddle(Visits.GuestShop ?? Player.GetMainShopInfo());
        Hub.frmGame_.SetCursor(middle[0] - (Visits.GuestShop == null ? 420 : 0), middle[1] - (Visits.GuestShop == null ? 200 : 0));
        play.Step(2);
    });

    private static void SendMedals(PlayedGame play)
    {
        play.TapOn(MyFormBase.LT("メダルをおくる"));
        // A busy machine keeps the worker waiting while many frames pass: who went on would send again.
        play.WaitUntil(() => play.Top is not SubForm { Screen: HttpForm });
        play.Step(16);
    }

    private static Deed TakeNose => new(play =>
    {
        var shop = Visits.GuestShop!;
        int[] foot = shop.Map.GetCellCenter(shop.parentX_ + shop.GetWidth(), shop.parentY_ + shop.GetHeight() - 3);
        play.Tap(foot[0] - Hub.frmGame_.camX_, foot[1] - 15 - Hub.frmGame_.camY_ + GameForm.VIEW_Y);
    });

    private static SubForm MeetOnTheWeb()
    {
        AWebServer.Name();
        return Meet(2);
    }

    private static SubForm Meet(int friends)
    {
        Neighbours.Befriend((HeadlessClock)Machine.Clock, friends);
        return FriendForm.GetCurrentForm();
    }

    /// <summary>One of those who live in the game opens his shop next door.</summary>
    private static FriendShopScreen Guest(int number)
    {
        Neighbours.Befriend((HeadlessClock)Machine.Clock, 0);
        var who = Visits.FindStrangers([]).Get(number);
        Visits.LoadShop(who);
        Visits.Open(who, 0);
        return new(Visits.GuestShop!);
    }
}
