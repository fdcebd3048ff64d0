using form;
using game;
using main;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>The map of the country, from which the player supports towns.</summary>
public class NationTests
{
    private static AppData Hub => AppData.GetInstance();

    [WindowTheory]
    [InlineData(640)]
    [InlineData(240)]
    public void APlanIsChosenOnTheMapAndBegins(int width)
    {
        using var play = PreparedGame.Rich.Play(width: width);
        var region = Hub.player_.GetRegion();
        foreach (int prefecture in region.prefecture_)
        {
            Hub.prefectureList_[prefecture].find_ = (sbyte)(prefecture == 0 ? 0 : 1);
        }
        var plan = region.GetPrefecture(0).GetFindInvest().Get(1);
        long money = Hub.player_.GetMoney();
        play.Open(new InvestmentsScreen());
        play.TapOn(MyFormBase.LT(AppData.softLabels_[AppData.SOFT_NIHON_TIZU]));
        new Owner(play).Listen();
        play.Settle();
        play.Tap(Key.Right);
        Assert.True(play.Sees(plan.name_), string.Join(" | ", play.Texts));
        play.TapOn("投資する");
        play.TapOn("実行する");
        Assert.True(plan.IsExe());
        Assert.Equal(money - plan.GetCostData().GetCostMoney(), Hub.player_.GetMoney());
    }

    [Fact]
    public void TheMapIsDraggedZoomedAndTapped()
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        var region = Hub.player_.GetRegion();
        foreach (var plan in region.invests_)
        {
            plan.find_ = 0;
        }
        var north = region.GetPrefecture(5);
        var closed = region.GetPrefecture(3);
        closed.find_ = 1;
        play.Open(new NationScreen());
        string[] regions = [Hub.japanRegionList_[1].name_, Hub.japanRegionList_[2].name_];
        float size = PlaceOf(regions[1]).Y - PlaceOf(regions[0]).Y;
        var (x, y) = PlaceOf(north.name_);
        play.Tap((int)x, (int)y - 12);
        play.Settle();
        Assert.True(play.Sees(north.GetFindInvest().Get(0).name_), string.Join(" | ", play.Texts));

        foreach (var (name, way) in ((string, string)[])[(closed.name_, "ひらけます"), (regions[1], "制覇しましょう")])
        {
            var (atX, atY) = PlaceOf(name);
            play.Tap((int)atX, (int)atY);
            play.Settle();
            Assert.True(play.Sees(way), string.Join(" | ", play.Texts));
            play.Tap(Key.Enter);
            play.Settle();
        }

        // A building is chosen itself, also when the mouse has left it.
        using (var map = new JapanMap(region.id_))
        {
            var office = map.Places.First(place => place.IsOffice && place.Number == north.id_);
            var (other, building) = north.GetFindInvest().Skip(1).Select(plan => (plan, map.Places.First(place => !place.IsOffice && place.Number == plan.id_)))
                .MinBy(one => Math.Abs(one.Item2.X - office.X) + Math.Abs(one.Item2.Y - office.Y));
            play.Tap((int)x + building.X - office.X, (int)y - 12 + building.Y - office.Y);
            play.MoveTo(20, 60);
            play.Settle();
            Assert.True(play.Sees(other.name_), string.Join(" | ", play.Texts));
        }

        play.Press(300, 150);
        play.MoveTo(280, 160);
        play.MoveTo(260, 170);
        play.LetGo();
        play.Step(30);
        Assert.True(PlaceOf(north.name_).X < x - 30);
        play.TurnWheel(-2);
        Assert.True(PlaceOf(regions[1]).Y - PlaceOf(regions[0]).Y < size * .95);

        (float X, float Y) PlaceOf(string shown)
        {
            var name = play.Texts.First(text => text.Text == shown);
            return (name.X + name.Width / 2, name.Y);
        }
    }

    [Fact]
    public void NothingHidesAnOffice()
    {
        using var play = new PlayedGame(width: 640);
        play.WaitFor<TitleForm>();
        foreach (var region in Hub.japanRegionList_.Where(region => region.prefecture_.Length > 0))
        {
            using var map = new JapanMap(region.id_);
            Assert.Equal(region.prefecture_.Order(), map.Places.Where(place => place.IsOffice).Select(place => place.Number).Order());
            Assert.DoesNotContain(map.Places, place => map.Places.Any(office => office.IsOffice && office != place && Math.Abs(office.X - place.X) < 9 && Math.Abs(office.Y - place.Y) < 9));
        }
    }
}
