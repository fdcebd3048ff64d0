using data;
using form;
using game;
using Xunit;

namespace Noren.Tests;

/// <summary>The game played in English.</summary>
public sealed class EnglishTests
{
    [Theory]
    [InlineData("「<0>」のできあがり！　つるつるです。", "塩", "Your noodles are ready: “Salt”! Smooth as can be.")]
    [InlineData("製麺開始\t塩", "", "Make noodles|Salt")]
    public void WhatPeopleSayIsTranslatedBeforeItIsFilled(string text, string arg, string said)
    {
        using var play = new PlayedGame("en");
        play.WaitFor<TitleForm>();
        Assert.Equal(said, string.Join('|', SubForm.MakeTalkForm(text, arg, Talk.TYPE_DOCTOR, 0, "").textAry_));
    }

    [Fact]
    public void AQuestionsAnswersAreTranslated()
    {
        using var play = new PlayedGame("en");
        play.WaitFor<TitleForm>();
        Assert.Equal(["Everything new", "Only the bowl"], SubForm.MakeDialog("どこから作りますか", "新メニュー製作\tラーメン製作").selectButtons_);
    }

    [Fact]
    public void OthersGetToKnowANicknameAsLongAsItsFieldTakes()
    {
        const string NAME = "Noodle Emperors";
        using var play = new PlayedGame("en", width: 640);
        Entrants.Prepare(play);
        play.Open(new FriendNameScreen());
        play.Settle();
        play.TapOn("Press here");
        play.Settle();
        play.Host.Window.Type(NAME);
        play.Press(Noren.Host.Key.Enter);
        play.Settle();
        play.TapOn("Agree and go on");
        Neighbours.WaitForPost(play);
        Assert.Equal(NAME, FriendData.GetInstance().GetFriendName().TrimEnd('\b'));
    }

    /// <summary>Names in letters are longer than others.</summary>
    [Fact]
    public void OtherOwnersTheirShopsAndStaffHaveWholeNames()
    {
        using var play = new PlayedGame("en");
        Entrants.Prepare(play);
        foreach (var who in main.AppData.GetInstance().residentList_)
        {
            var (home, seen) = (new ResidentShop(who, who.rank_), new FriendInfo { info_ = new() });
            var sent = home.Introduce();
            seen.LoadReceiveData(sent.ToByteArray());
            seen.info_.Load(home.Open().ToByteArray());
            Assert.Equal(sent.storeName_, seen.storeName_);
            Assert.Equal(home.Open().clerk_.Select(clerk => clerk.clerk_.name_), seen.info_.clerk_.Select(clerk => clerk.clerk_.name_));
        }
    }

    /// <summary>In a window as wide as half a display both have hardly room beside each other.</summary>
    [Fact]
    public void TheNextGoalHidesNothingOfTheLatestSale()
    {
        const int SHOP_AND_BOWL = 44;
        using var play = new PlayedGame("en", width: 480, height: 500);
        play.WaitFor<TitleForm>();
        PreparedGame.In(3).Begin(play);
        var player = main.AppData.GetInstance().player_;
        player.SetTakingInfo(player.GetMainShopInfo(), new RamenRecipe { name_ = "Simple gentle soy ramen", monthlyBuyCount_ = 41, monthlySalePrice_ = 98_700, monthlyCostPrice_ = 21_150 });
        play.WaitUntil(() => play.Sees("With your first regular") && play.Sees("Simple gentle soy"));
        SeenText goal = play.Texts.First(text => text.Text.StartsWith("With your first")), sold = play.Texts.First(text => text.Text.StartsWith("Simple gentle"));
        Assert.InRange(goal.X + goal.Width, 0, sold.X - SHOP_AND_BOWL);
    }

    [Fact]
    public void NamesBeginLargeAndGoOnSmall()
    {
        using var play = new PlayedGame("en");
        play.WaitFor<TitleForm>();
        Assert.Equal("Thin curly noodles", new NoodlesRecipe { thickType_ = 1, shapeType_ = 2 }.GetName());
        var hub = main.AppData.GetInstance();
        var bowl = Pantry.Bowl();
        bowl.DecideName();
        Assert.Matches("^[A-Z][^A-Z]+ soy ramen$", bowl.name_);
    }
}
