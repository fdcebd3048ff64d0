using data;
using form;
using game;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>What helps with recipes: medals for noodles, sets of toppings, soup that is filled up, and the laboratory.</summary>
public sealed class RecipeHelpTests : GameScreenTests
{
    [Theory]
    [InlineData(72, 5, 3)]
    [InlineData(95, 5, 1)]
    [InlineData(10, 2, 2)]
    public void MedalsMakeNoodlesSafeButNotMoreThanThat(int stability, int medals, int spent)
    {
        Hub.SubMedal(Hub.GetMedal(), 0, []);
        Hub.AddMedal(medals, 0, []);
        var noodles = new NoodlesRecipe.WorkNoodles();
        noodles.addParam_[NoodlesMaterial.PARAM_STABILITY] += stability - noodles.GetParam(NoodlesMaterial.PARAM_STABILITY);
        var boost = play.Open(new NoodleBoostScreen(noodles));
        // From none to the left is the most.
        play.Press(Key.Up, Key.Left, Key.Enter);
        Assert.Equal(spent, boost.result_);
    }

    [Fact]
    public void NoMedalsAreSpentOnNoodlesUnasked()
    {
        var boost = play.Open(new NoodleBoostScreen(new()));
        play.Press(Key.Enter);
        Assert.Equal(0, boost.result_);
    }

    [Theory]
    [InlineData(1, 9, false)]
    [InlineData(2, 2, false)]
    [InlineData(2, 3, true)]
    public void ASetNeedsItsToppingsAndRoomOnTheBowl(int owned, int room, bool possible)
    {
        var skill = Hub.ramenSkillList_[0];
        skill.moves_.Add([3, 3, 5]);
        Hub.toppingList_[3].SetNum(owned);
        Hub.toppingList_[5].SetNum(1);
        Player.state_[Player.STATE_TOPPING].Set(room);
        var list = play.Open(new ToppingSetsScreen(Pantry.Bowl()));
        play.Press(Key.Enter, Key.Enter);
        play.Settle();
        Assert.Equal(possible ? [skill.id_, 0] : null, (int[])list.object_);
    }

    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(0, 1, true)]
    [InlineData(1, 0, false)]
    public void StovesAreFilledForAnItemOrForPoints(int items, int prices, bool empty)
    {
        var pot = Shop.equipChips_.First(chip => chip.store_.equip_.GetModelType() == StoreEquip.TYPE_STOVE).store_.equip_.objects_.First();
        pot.count_ = empty ? 0 : pot.GetCountMax();
        var item = ItemData.soupCharge_;
        item.SetNum(items);
        item.stockFlag_ = 0;
        Player.state_[Player.STATE_POINT].Set(9999);
        Player.AddResearchPoint(9999);
        int points = Player.GetResearchPoint();
        play.Open(new SoupRefillScreen());
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal((empty ? 0 : items, points - prices * item.GetShopBuyPrice()), (item.GetNum(), Player.GetResearchPoint()));
        Assert.Equal(empty ? SubForm.TYPE_USE_ITEM_EVENT : SubForm.TYPE_DIALOG, play.TopWindow.type_);
    }

    [Fact]
    public void TheLastBowlOfAMenuIsntAnalysed()
    {
        Shop.menu_.RemoveAllElements();
        Shop.AddMenu(Pantry.Bowl());
        play.Open(new LaboratoryScreen(Shop));
        play.Press(Key.Enter, Key.Enter);
        play.Settle();
        Assert.Equal((SubForm.TYPE_TALK, 1), (play.TopWindow.type_, Shop.menu_.Size()));
    }

    [Fact]
    public void NoBowlIsUsedUpUnasked()
    {
        Player.ramenRecipe_.RemoveAllElements();
        Player.ramenRecipe_.Add(Pantry.Bowl());
        play.Open(new LaboratoryScreen());
        play.Press(Key.Enter, Key.Enter);
        play.Settle();
        Assert.True(play.Sees("はい"));
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_RAMEN_ANALYSIS_2, play.TopWindow.type_);
        Assert.Single(Player.ramenRecipe_);
    }

    [Fact]
    public void NoBowlIsUsedUpForPointsThatDontFit()
    {
        Player.ramenRecipe_.RemoveAllElements();
        Player.ramenRecipe_.Add(Pantry.Bowl());
        Player.AddResearchPoint(Player.GetResearchPointMax());
        play.Open(new LaboratoryScreen());
        play.Press(Key.Enter, Key.Enter);
        play.Settle();
        Assert.False(play.Sees("はい"));
        play.Press(Key.Enter);
        play.Settle();
        Assert.Equal(SubForm.TYPE_RAMEN_ANALYSIS_2, play.TopWindow.type_);
    }

    [Fact]
    public void ToppingsAreTakenOffWhenThePlayerWantsItAndGoBackIntoStock()
    {
        var bowl = Pantry.Bowl();
        bowl.topping_.Add(new RamenRecipe.Topping(3, 60, 40, 0, 1, 1));
        Player.ramenRecipe_.RemoveAllElements();
        Player.ramenRecipe_.Add(bowl);
        int owned = Hub.toppingList_[3].GetNum();
        play.Open(new LaboratoryScreen());
        foreach (var (answer, left) in new[] { ("いいえ", 1), ("はい", 0) })
        {
            play.TapOn("トッピングをはずす");
            play.Settle();
            play.TapOn(answer);
            play.Settle();
            Assert.Equal((left, owned + 1 - left), (bowl.topping_.Size(), Hub.toppingList_[3].GetNum()));
        }
    }
}
