using data;
using form;
using game;
using Noren.Host;
using surface;
using Xunit;

namespace Noren.Tests;

/// <summary>The column of buttons beside the shop, and what they open one after the other.</summary>
public sealed class ShopButtonTests : GameScreenTests
{
    public ShopButtonTests()
    {
        Hub.frmGame_ = new GameForm();
        Player.EventFlagOn(Player.FLAG_OPEN_CREATE);
        Player.EventFlagOn(Player.FLAG_OPEN_ANALYSIS);
        play.EnterShop();
    }

    [Fact]
    public void WhoRunsOutOfSoupHearsOfTheCansAndGetsSomeBeforeOneIsOpened()
    {
        foreach (var chip in Shop.equipChips_)
        {
            foreach (var pot in chip.store_.equip_.objects_)
            {
                pot.count_ = 0;
            }
        }
        Assert.Equal([SubForm.TYPE_TALK, SubForm.TYPE_GET_EVENT, SubForm.TYPE_SOUP_CHARGE], Press(Key.D8));
    }

    [Fact]
    public void TheDoctorIntroducesHimselfBeforeHeAnalyses()
    {
        Shop.AddMenu(new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()) { buyCount_ = 9999 });
        Assert.Equal([SubForm.TYPE_TALK, SubForm.TYPE_RAMEN_ANALYSIS_2], Press(Key.D9));
    }

    [Fact]
    public void TheRankLeadsToItsBonuses()
    {
        Player.EventFlagOn(Player.FLAG_RANK_BONUS);
        play.Step(10);
        play.TapOn(GameForm.VALUE_RANK);
        play.Step(3);
        Assert.Equal(SubForm.TYPE_RANK_UP_BONUS, play.TopWindow.type_);
    }

    [Fact]
    public void TheStaffLeadsOnToTheMenu()
    {
        Press(Key.D6);
        play.Settle();
        play.TapOn("お品書き");
        play.Step(4);
        Assert.Equal(SubForm.TYPE_MENU_EDIT, play.TopWindow.type_);
    }

    /// <summary>They were gone as long as the arrows were there, and with them the sign that a bowl is too hard for the cook.</summary>
    [Theory]
    [InlineData("お品書き", SubForm.TYPE_MENU_EDIT)]
    [InlineData("店員", SubForm.TYPE_CLERK_LIST)]
    [InlineData("たてる", SubForm.TYPE_BUILD_2)]
    public void TheButtonsStandBesideTheArrowsOnTheScreen(string caption, int type)
    {
        play.Host.Window.Resize(240, 520);
        GamePad.GetInstance().SetMode(GamePad.MODE_FULL);
        play.Settle();
        play.TapOn(caption);
        play.Step(4);
        Assert.Equal(type, play.TopWindow.type_);
    }

    /// <summary>What is new has a dot and is only to be looked at; what is wrong says so until it is mended.</summary>
    [Fact]
    public void ABowlThatNobodyCanCookIsNamedUntilItIsOffTheMenu()
    {
        Shop.AddMenu(new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()) { name_ = "Sea and mountains" });
        Assert.Null(Dishes().Trouble);
        Shop.menu_.Get(0).AddParam(RamenRecipe.PARAM_DEPTH, 9000);
        Assert.Contains("Sea and mountains", Dishes().Trouble);
        Assert.False(Dishes().IsNew);
        Shop.menu_.RemoveAllElements();
        Assert.DoesNotContain("Sea and mountains", Dishes().Trouble);
    }

    /// <summary>The kitchen of a shop that grows begins anew, without what its side dishes are made with.</summary>
    [Fact]
    public void SideDishesThatNobodyCanMakeHaveTheirMark()
    {
        Shop.AddMenu(new RamenRecipe(Hub.instandNoodlesList_[0].GetRecipe(), Hub.instantSoupList_[0].GetRecipe()));
        Assert.True(Player.ExpansionMainShop());
        var place = Shop.chips_.SelectMany(row => row).First(cell => cell.store_?.GetFloor()?.type_ == StoreParts.TYPE_KITCHEN_FLOOR && cell.store_.equip_ == null);
        new HeldEquipment(StoreEquip.sideFoodModel_).Put(Shop.Map, place);
        Shop.AddSideMenu(Hub.sideMenuList_.First(item => item.mainType_ == SideMenu.MAIN_TYPE_FOOD));
        Assert.Null(Dishes().Trouble);
        Assert.True(Player.ExpansionMainShop());
        Assert.NotNull(Dishes().Trouble);
    }

    [Fact]
    public void AMenuWithMoreRoomHasItsMarkUntilItIsLookedAt()
    {
        Hub.save_.ints[main.AppData.SAVEI_COCO_TOUCH_ENABLE_00] = 1;
        Press(Key.D7);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.False(Dishes().IsNew);
        Assert.True(Player.ExpansionMainShop());
        Assert.True(Dishes().IsNew);
        Press(Key.D7);
        play.Tap(Key.Escape);
        play.Settle();
        Assert.False(Dishes().IsNew);
    }

    private PadKey Dishes()
    {
        play.Step(3);
        return ((GameForm)play.Top).PadKeys[0];
    }

    /// <summary>Presses a button and answers what has opened, from the top down.</summary>
    private int[] Press(Key key)
    {
        play.Step(10);
        play.Tap(key);
        var forms = FormManager.GetInstance();
        return [.. Enumerable.Range(1, forms.GetFormsNum() - 1).Reverse().Select(i => ((SubForm)forms.GetForm(i)).type_)];
    }
}
