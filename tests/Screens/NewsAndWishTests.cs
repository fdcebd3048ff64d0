using data;
using form;
using game;
using Noren.Host;
using Xunit;
using ext.util;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>News, wishes and the medal menu.</summary>
public sealed class NewsAndWishTests : GameScreenTests
{
    public NewsAndWishTests() : base(lessons: true)
    {
    }

    [Theory]
    [InlineData(2022, 5, 1, 9, "5月1日(日) 朝")]
    [InlineData(2022, 12, 31, 12, "12月31日(土) 昼")]
    [InlineData(2023, 1, 2, 3, "1月2日(月) 夜")]
    public void TheNewsTellTheDay(int year, int month, int day, int hour, string line)
    {
        var now = JCalendar.GetInstance();
        Lib.setCalendar(now, year, month - 1, day, hour, 0, 0);
        Assert.Equal(line, NoticeScreen.WriteDate(now));
    }

    [Fact]
    public void TheNewsWaitUntilTheyAreRead()
    {
        play.Open(new NoticeScreen(["いらっしゃいませ！"]));
        play.Step(60);
        Assert.IsType<NoticeScreen>(play.TopWindow.Screen);
        play.Tap(120, 150);
        play.Step(2);
        Assert.IsType<TitleForm>(play.Top);
    }

    [Fact]
    public void AQuestionGoesOnWithTheEventOfItsAnswer()
    {
        Hub.talkList_[1].txt_ = "どちらへ？\tみぎへ\tひだりへ";
        Hub.eventList_[4] = new FixEvent { id_ = 4, moveScript_ = [[FixEvent.EVENT_TYPE_ASK, 1, 5, 6]] };
        var waiting = Player.delayEventStock_;
        play.Open(FixEvent.ExeEvent(new DelayEvent(4, Talk.TYPE_CUSTOMER, 7, ""), true));
        play.Step(20);
        play.Tap(Key.Escape);
        play.Step(4);
        Assert.Empty(waiting);
        play.TapOn("ひだりへ");
        play.Step(4);
        var run = Assert.Single(waiting);
        Assert.Equal((6, 7), (run.eventID_, run.charIndex_));
    }

    [Fact]
    public void ABowlIsThankedForOnceForEveryWish()
    {
        var bowl = Pantry.Bowl();
        var wishes = Hub.wishList_.Take(3).ToArray();
        foreach (var wish in wishes)
        {
            (wish.find_, wish.script_) = (0, [[Wish.SCR_MAIN_TYPE, wish == wishes[2] ? 1 : 0]]);
        }
        int medals = Player.GetMedalNum();
        play.Open(new CheckWishScreen(bowl));
        var thanks = new HashSet<SubForm>();
        for (int i = 0; i < 300 && play.Top is SubForm window; i++)
        {
            if (window.type_ == SubForm.TYPE_INVEST_END_DIALOG)
            {
                thanks.Add(window);
            }
            play.Tap(Key.Enter);
            play.Step(2);
        }
        Assert.Equal(2, thanks.Count);
        Assert.Equal(medals + wishes[0].medalGetNum_ + wishes[1].medalGetNum_, Player.GetMedalNum());
        Assert.Equal([false, false, true], wishes.Select(wish => wish.IsListUp()));
    }

    [Fact]
    public void WhoeverCooksReadsWhichDishAGuestLoves()
    {
        var guest = Array.Find(Hub.customerList_, one => one.ramen_[Customer.RAMEN_MAIN_TYPE] == RamenRecipe.MAIN_TYPE_HIYASHI)!;
        guest.likeFound_ = 99_999;
        play.Open(new WishesScreen([guest]));
        Assert.True(play.Sees(SoupRecipe.PARAM_BASE_NAMES[guest.ramen_[Customer.RAMEN_S_TYPE]] + "冷やし中華"));
    }

    [Theory]
    [InlineData(5, 0, 2, true)]
    [InlineData(2, 0, 2, false)]
    [InlineData(5, 10, 5, false)]
    public void MedalsFillUpStamina(int medals, int stamina, int left, bool filled)
    {
        Player.AddMedal(PlayerBase.MEDAL_ADD_ETC, medals - Player.GetMedalNum());
        Player.UseStamina(Player.GetStaminaMax() - stamina);
        play.Open(new MedalsScreen());
        play.Settle();
        play.Tap(Key.Enter);
        play.Step(2);
        Assert.Equal(left, Player.GetMedalNum());
        Assert.Equal(filled || stamina > 0, Player.IsStaminaMax());
        Assert.Equal(filled ? SubForm.TYPE_EVENT : SubForm.TYPE_DIALOG, play.TopWindow.type_);
    }
}
