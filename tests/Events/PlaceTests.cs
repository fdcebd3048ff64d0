using data;
using game;
using main;
using Xunit;
using zanvo.vexa.util;

namespace Noren.Tests;

/// <summary>Regions and prefectures with their people, how people are called, and what the newspaper remembers.</summary>
public sealed class PlaceTests : IDisposable
{
    private readonly World world = new(1);

    private AppData Hub => world.Hub;

    public void Dispose() => world.Dispose();

    [Fact]
    public void APrefectureKnowsItsGuestsAndItsState()
    {
        var place = Hub.prefectureList_[0];
        place.customerFind_ = [0, 1, 0, .. new sbyte[place.customer_.Length - 3]];
        Assert.Equal(place.customer_.Length - 1, place.GetEnableCustomer().Size());
        Assert.Null(place.GetCustomer(1));
        Assert.Equal(2, place.IndexOfCustomer(place.GetCustomer(2)));
        Assert.Equal(0, place.IndexOfCustomer(Hub.prefectureList_[1].GetCustomer(0)));
        place.GetCustomer(2).regularCount_ = place.GetRegularCountMax();
        Assert.Equal((1, place.GetCustomer(2)), (place.GetRegularCount(), Assert.Single(place.GetRegularCustomer())));
        Assert.False(place.IsWarning());
        place.AddAppetite(-9999);
        Assert.Equal((0, true), (place.GetAppetite(), place.IsWarning()));
        place.AddAppetite(9999);
        Assert.Equal(place.appetiteDef_, place.GetAppetite());
    }

    [Fact]
    public void PeopleRecoverAlikeInEveryRegion()
    {
        foreach (var place in Hub.prefectureList_)
        {
            (place.find_, place.appetite_) = (0, 0);
        }
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * 3600 - 1;
        Hub.player_.PassTime(Hub.frmGame_, 1);
        int[][] recovered = Array.ConvertAll(Hub.japanRegionList_, region => Array.ConvertAll(region.prefecture_, id => Hub.prefectureList_[id].appetite_));
        // The head shop stands in the first place of the first region.
        Assert.All(recovered, region => Assert.Equal(recovered.MaxBy(places => places.Length)[1..region.Length], region[1..]));
        Assert.All(recovered[1..], region => Assert.Equal(12, region[0]));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void AStreetWithTwoGuestsBringsOneOfThemWhileItIsFresh(int tiredBy, bool comes)
    {
        var place = Hub.prefectureList_[0];
        place.customerFind_ = [0, 0, .. Enumerable.Repeat((sbyte)1, place.customer_.Length - 2)];
        place.AddVibrancy(-place.vibrancyDef_ * tiredBy / 100);
        Hub.save_.ints[AppData.SAVEI_SEC] = 12 * 3600;
        var arrivals = new Vector<int[]>();
        Hub.player_.AddCustomer(null, place, true, false, arrivals, 0, 0, true);
        Assert.Equal(comes, !arrivals.IsEmpty());
    }

    /// <summary>He may have heard long ago that people tire of a shop. Who is too poor to leave also hears that he can.</summary>
    [Theory]
    [InlineData(100, 0, 0, 0, 0)]
    [InlineData(40, 5, 0, 0, 0)]
    [InlineData(40, 0, 0, 1, 1)]
    [InlineData(40, 0, 1_000_000, 1, 0)]
    public void WhoeverStaysUntilNobodyComesHearsSoOnceAStay(int mood, int guests, int money, int told, int toldToPoor)
    {
        world.OpenShop();
        Hub.player_.money_.Set(money);
        foreach (int id in Hub.player_.GetRegion().prefecture_)
        {
            Hub.prefectureList_[id].find_ = 0;
        }
        var place = Hub.player_.GetPrefecture();
        place.AddVibrancy(place.vibrancyDef_ * mood / 100 - place.GetVibrancy());
        for (int day = 0; day < 2; day++)
        {
            Hub.player_.GetMainShopInfo().monthlyGuestNum_ = guests;
            Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
            Hub.player_.PassTime(Hub.frmGame_, 1);
        }
        Assert.Equal((told, toldToPoor), (Hub.eventList_[FixEvent.EV_EMPTY_STREET].exeNum_, Hub.eventList_[FixEvent.EV_POOR_MOVE].exeNum_));
    }

    /// <summary>Those who have never eaten there aren't full. He was told of flyers when he came, months ago. In a tired street they bring nobody either.</summary>
    [Fact]
    public void WhereHardlyAnybodyKnowsTheShopNobodyIsSaidToBeFull()
    {
        world.OpenShop();
        foreach (int id in Hub.player_.GetRegion().prefecture_)
        {
            Hub.prefectureList_[id].find_ = 0;
        }
        var place = Hub.player_.GetPrefecture();
        place.customerFind_ = [0, .. Enumerable.Repeat((sbyte)1, place.customer_.Length - 1)];
        foreach (var (mood, told) in new[] { (40, (0, 1)), (30, (1, 1)), (10, (1, 1)) })
        {
            place.AddVibrancy(place.vibrancyDef_ * mood / 100 - place.GetVibrancy());
            Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
            Hub.player_.PassTime(Hub.frmGame_, 1);
            Assert.Equal(told, (Hub.eventList_[FixEvent.EV_EMPTY_STREET].exeNum_, Hub.eventList_[FixEvent.EV_MOVED_UNKNOWN].exeNum_));
        }
    }

    /// <summary>Many guests stay away for months before the last one does.</summary>
    [Fact]
    public void WhoeverStaysTooLongHearsSoOnceInEachPlace()
    {
        world.OpenShop();
        int[] places = Hub.player_.GetRegion().prefecture_;
        Array.ForEach(places, id => Hub.prefectureList_[id].find_ = 0);
        for (int stay = 1; stay <= 3; stay++)
        {
            var place = Hub.player_.GetPrefecture();
            place.AddVibrancy(place.vibrancyDef_ * 52 / 100 - place.GetVibrancy());
            for (int hour = 0; hour < 12; hour++)
            {
                Hub.player_.PassTime(Hub.frmGame_, AppData.HOUR);
            }
            Assert.Equal((1, stay - 1), (Hub.eventList_[FixEvent.EV_FIRST_REGION_DOWN].exeNum_, Hub.eventList_[FixEvent.EV_TIRED_AGAIN].exeNum_));
            Assert.True(Hub.player_.ChangePrefecture(places[stay]));
        }
    }

    /// <summary>He turned to the map while the slip still hung there.</summary>
    [Fact]
    public void WhoeverHasMovedReadsNoMoreThatHeShould()
    {
        world.OpenShop();
        Hub.eventList_[FixEvent.EV_TIRED_AGAIN].ExeEvent();
        Assert.Single(Hub.popupBuff_);
        Assert.True(Hub.player_.ChangePrefecture(Hub.player_.GetRegion().prefecture_[1]));
        Assert.Empty(Hub.popupBuff_);
    }

    /// <summary>Whoever moves with three soups to where people love a fourth, or with dear bowls to where they are poor, hears so on the first day.</summary>
    [Theory]
    [InlineData(1, 0, 0, 0, 1, 0)]
    [InlineData(1, 9, 0, 0, 0, 0)]
    [InlineData(0, 0, 0, 0, 0, 0)]
    [InlineData(1, 0, 4, 0, 0, 1)]
    [InlineData(1, 0, 1, 99999, 0, 1)]
    public void WhyHardlyAnybodyComesToANewPlaceIsToldOnce(int soup, int guests, int missed, int dearer, int soupTold, int pricesTold)
    {
        world.OpenShop();
        var shop = Hub.player_.GetMainShopInfo();
        Assert.All(shop.menu_, static bowl => Assert.Equal(0, bowl.soup_.GetFeatureIndex()));
        Assert.All(shop.menu_, bowl => bowl.itemParam_[RamenRecipe.ITEM_PARAM_SALE_PRICE][0] += dearer);
        Assert.All(Hub.player_.GetPrefecture().GetEnableCustomer(), guest => guest.ramen_[Customer.RAMEN_S_TYPE] = soup);
        for (int day = 0; day < 2; day++)
        {
            shop.monthlyGuestNum_ = guests;
            for (int i = 0; i < missed; i++)
            {
                shop.MissSale(new(Hub.customerList_[0]));
            }
            Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
            Hub.player_.PassTime(Hub.frmGame_, 1);
        }
        Assert.Equal((soupTold, pricesTold), (Hub.eventList_[FixEvent.EV_LOCAL_SOUP].exeNum_, Hub.eventList_[FixEvent.EV_TOO_DEAR].exeNum_));
    }

    /// <summary>A full shop still gets a third of its guests there, and nobody thinks of the soup.</summary>
    [Fact]
    public void WhoeverMovesAFullShopToWhereNobodyLovesItsSoupHearsSoOnceAStay()
    {
        world.OpenShop();
        int[] places = Hub.player_.GetRegion().prefecture_;
        Hub.player_.GetMainShopInfo().oldMonthlyGuestNum_[0] = 48;
        Assert.All(Hub.customerList_, static guest => guest.ramen_[Customer.RAMEN_S_TYPE] = 1);
        foreach (var (place, guests, told) in new[] { (1, 14, 1), (2, 40, 1), (1, 14, 2), (1, 14, 2) })
        {
            Assert.True(places[place] == Hub.player_.GetPrefecture().id_ || Hub.player_.ChangePrefecture(places[place]));
            Hub.player_.GetMainShopInfo().monthlyGuestNum_ = guests;
            Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
            Hub.player_.PassTime(Hub.frmGame_, 1);
            Assert.Equal(told, Hub.eventList_[FixEvent.EV_LOCAL_SOUP].exeNum_);
        }
    }

    /// <summary>One guest who loves what he serves doesn't fill a shop to which thirty came before.</summary>
    [Theory]
    [InlineData(32, 1, 1)]
    [InlineData(32, 3, 0)]
    [InlineData(12, 1, 0)]
    public void WhoeverHasNoSoupForMostPeopleOfANewPlaceHearsSo(int best, int fans, int told)
    {
        world.OpenShop();
        Assert.True(Hub.player_.ChangePrefecture(Hub.player_.GetRegion().prefecture_[2]));
        Hub.player_.GetMainShopInfo().oldMonthlyGuestNum_[0] = best;
        var people = Hub.player_.GetPrefecture().GetEnableCustomer();
        for (int i = 0; i < people.Size(); i++)
        {
            people.Get(i).ramen_[Customer.RAMEN_S_TYPE] = i < fans ? 0 : 3;
        }
        Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
        Hub.player_.PassTime(Hub.frmGame_, 1);
        Assert.Equal(told, Hub.eventList_[FixEvent.EV_LOCAL_SOUP].exeNum_);
    }

    /// <summary>He turned to the kitchen or the map while somebody still spoke of it, who would begin again.</summary>
    [Theory]
    [InlineData(1, false, false)]
    [InlineData(0, false, true)]
    [InlineData(0, true, false)]
    public void WhoeverHasCookedWhatPeopleLookForOrMovedIsntToldOfItAgain(int soup, bool moves, bool isTold)
    {
        world.OpenShop();
        Assert.All(Hub.player_.GetPrefecture().GetEnableCustomer(), static guest => guest.ramen_[Customer.RAMEN_S_TYPE] = 1);
        Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
        Hub.player_.PassTime(Hub.frmGame_, 1);
        if (moves)
        {
            Assert.True(Hub.player_.ChangePrefecture(Hub.player_.GetRegion().prefecture_[1]));
        }
        else
        {
            world.Shop.AddMenu(world.Cook(Array.FindIndex(Hub.instantSoupList_, ready => ready.GetRecipe().GetFeatureIndex() == soup), 0));
        }
        Assert.Equal(isTold, Hub.player_.delayEventStock_.Any(static run => run.eventID_ == FixEvent.EV_LOCAL_SOUP));
    }

    /// <summary>The last road waits for 24 regulars, but only 22 people come by themselves.</summary>
    [Theory]
    [InlineData(22, false, 1)]
    [InlineData(12, false, 0)]
    [InlineData(22, true, 0)]
    public void WhoeverKnowsTooFewPeopleForTheNextRoadHearsHowToMeetOthers(int regulars, bool supports, int told)
    {
        var region = Hub.player_.GetRegion();
        foreach (var road in region.sugoroku_.SkipLast(1))
        {
            road.find_ = 0;
            road.Reach();
            Hub.eventList_[road.clearEvent_].exeNum_ = 1;
        }
        foreach (var guest in region.GetAllEnableCustomer().Take(regulars))
        {
            guest.regularCount_ = int.MaxValue;
        }
        var plan = region.invests_.First(static plan => plan.GetScript() is [InvestBuild.SCR_CUSTOMER, ..]);
        (plan.find_, plan.buildTime_) = (0, supports ? 0 : -1);
        Hub.save_.ints[AppData.SAVEI_SEC] = 14 * AppData.HOUR - 1;
        Hub.player_.PassTime(Hub.frmGame_, 1);
        Assert.Equal(told, Hub.eventList_[FixEvent.EV_FEW_PEOPLE].exeNum_);
    }

    /// <summary>Earlier versions counted to another number, and saved nothing behind it.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(sizeof(int), true)]
    public void APlaceIsFreshWhereItsMoodWasCountedOtherwise(int missing, bool isFresh)
    {
        var place = Hub.prefectureList_[0];
        place.AddVibrancy(-40);
        var saved = new ByteArrayOutputStream();
        place.Save(saved);
        place.Load(new ByteArrayInputStream(saved.ToByteArray()[..^missing]));
        Assert.Equal(isFresh, place.GetVibrancy() == place.vibrancyDef_);
    }

    [Fact]
    public void GuestsInvestmentsAndBoardsBelongToTheirPlaces()
    {
        foreach (var place in Hub.prefectureList_)
        {
            Assert.True(place.GetRegion().CheckPrefecture(place));
            Assert.All(place.customer_, entry => Assert.Equal(place, Hub.customerList_[entry[Prefecture.CUS_INDEX]].GetPrefecture()));
            Assert.All(place.invest_, id => Assert.Equal(place.id_, Hub.investBuildList_[id].prefectureID_));
            Assert.All(place.invest_, id => Assert.Contains(Hub.investBuildList_[id], place.GetRegion().invests_));
        }
        foreach (var region in Hub.japanRegionList_)
        {
            Assert.Equal(region.invests_.Distinct(), region.invests_);
            Assert.All(Hub.investBuildList_, invest => Assert.True(invest?.general_ != 0 || region.invests_.Contains(invest)));
            Assert.Equal(
                Hub.sugorokuMapList_.Where(board => board.gradeMap_ == 0 || board.japanRegion_ == region.id_), region.sugoroku_.OrderBy(board => board.id_));
        }
    }

    [Fact]
    public void WhatPeopleGiveForSupportCanBeBuilt() =>
        Assert.All(Hub.investBuildList_.Where(plan => plan != null).SelectMany(plan => plan.getScript_.Concat(plan.endScript_)), gain =>
            Assert.True(gain[0] is not (InvestBuild.SCR_MAP_CHIP or InvestBuild.SCR_LIMIT_CHIP) || Hub.chipModelList_[gain[1]].type_ == ChipModel.TYPE_BUILD));

    [Fact]
    public void ARegionIsTheSumOfItsOpenPrefectures()
    {
        var region = Hub.japanRegionList_[0];
        var closed = region.GetPrefecture(1);
        closed.startPos_ = closed.find_ = 1;
        int open = region.GetEnablePrefecture().Size(), people = region.GetAllEnableCustomer().Size();
        closed.find_ = 0;
        Assert.Equal(open + 1, region.GetEnablePrefecture().Size());
        Assert.Equal(people + closed.GetEnableCustomer().Size(), region.GetAllEnableCustomer().Size());
        int guests = region.GetFesGuestNum();
        region.invests_.Get(0).lv_ = 3;
        Assert.Equal(guests + 3, region.GetFesGuestNum());
        region.invests_.Get(0).lv_ = 300;
        Assert.Equal(50, region.GetFesGuestNum());
    }

    /// <summary>Every name of a list has its turn, and halves are joined when they aren't too long.</summary>
    [Fact]
    public void PeopleHaveNamesOfTheirGender()
    {
        Hub.nameList_ =
        [
            Name("ハル", NameData.GENDER_MAN, NameData.TYPE_FIRST_FULL), Name("ゆう", NameData.GENDER_FULL, NameData.TYPE_FIRST_FRONT),
            Name("さくら", NameData.GENDER_WOMAN, NameData.TYPE_FIRST_FRONT), Name("たろう", NameData.GENDER_MAN, NameData.TYPE_FIRST_BACK),
            Name("き", NameData.GENDER_FULL, NameData.TYPE_FIRST_BACK), Name("山田", NameData.GENDER_FULL, NameData.TYPE_LAST_FULL),
        ];
        Hub.save_.ints[AppData.SAVEI_FIRSTNAME_SEED] = int.MaxValue - 1;
        var names = Enumerable.Range(0, 200).Select(_ => NameData.CreateFirstName(NameData.GENDER_MAN)).ToHashSet();
        Assert.Equal(["ゆうき", "ハル"], names.Order());
        Hub.nameList_[0].type_ = NameData.TYPE_FIRST_FRONT;
        names = [.. Enumerable.Range(0, 200).Select(_ => NameData.CreateFirstName(NameData.GENDER_MAN))];
        Assert.Equal(["ゆうき", "ハルき"], names.Order());
        Assert.Equal("山田", NameData.CreateLastName(NameData.GENDER_WOMAN));
        Assert.Equal(399, Hub.save_.ints[AppData.SAVEI_FIRSTNAME_SEED]);
    }

    [Fact]
    public void TheNewspaperRemembersWhenItWrote()
    {
        var article = Hub.newsList_[0];
        Assert.Equal(("", 0), (article.GetDate(), article.DateWeight()));
        (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.ints[AppData.SAVEI_MONTH], Hub.save_.ints[AppData.SAVEI_SEC]) = (3, 12, 5 * 3600 + 3599);
        article.SaveLog("まんぷく");
        Assert.Equal((0, "まんぷく", "3年12月 5時", 1157), (article.find_, article.reprace_, article.GetDate(), article.DateWeight()));
    }

    private static NameData Name(string name, int gender, int type) => new() { name_ = name, gender_ = gender, type_ = type };
}
