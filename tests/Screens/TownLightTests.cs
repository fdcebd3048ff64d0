using data;
using ext.util;
using form;
using game;
using main;
using Noren.Content.Art;
using Noren.Content.Tables;
using Noren.Host;
using Xunit;

namespace Noren.Tests;

/// <summary>How light it is in town, by the picture that the player sees.</summary>
public sealed class TownLightTests
{
    [WindowFact]
    public void NightFallsOnTheSquareToo()
    {
        using var play = PreparedGame.Chain.Play(pictures: true, width: 640);
        var hub = AppData.GetInstance();
        hub.frmGame_.ShowMap(Player.MAP_MODE_MUSEUM);
        double day = LightAt(12), night = LightAt(21);
        Assert.True(night < day * 0.8, $"{night:0} of {day:0}");

        double LightAt(int hour)
        {
            hub.save_.ints[AppData.SAVEI_SEC] = hour * AppData.HOUR;
            hub.frmGame_.ResetOffscreen();
            play.Step(5);
            return play.Photograph($"town-at-{hour}").Pixels.Average(pixel => pixel >> 8 & 255);
        }
    }

    /// <summary>The floor too, and not only at midnight.</summary>
    [WindowFact]
    public void AShopGoesDarkAsItsLastGuestLeaves()
    {
        using var play = PreparedGame.Rich.Play(pictures: true, width: 640);
        var hub = AppData.GetInstance();
        var guest = new HumanCustomer(hub.customerList_[0]) { state_ = HumanCustomer.STATE_STORE };
        hub.humans_[AppData.HUMAN_CUSTOMER].Clear();
        hub.humans_[AppData.HUMAN_CUSTOMER].AddElement(guest);
        hub.save_.ints[AppData.SAVEI_SEC] = 23 * AppData.HOUR;
        play.Step(3);
        var lit = play.Photograph("shop-lit");
        guest.state_ = HumanCustomer.STATE_GO_HOME;
        play.Step();
        var dark = play.Photograph("shop-dark");
        int darker = Enumerable.Range(0, lit.Pixels.Length).Count(i => (dark.Pixels[i] >> 8 & 255) + 20 < (lit.Pixels[i] >> 8 & 255));
        Assert.True(darker > 90000, $"Only {darker} pixels are darker");
    }

    /// <summary>The night leaves two fifths of the red; only what lamps shine on has more.</summary>
    [WindowFact]
    public void LampsShineOnWhatAStreetIsKnownFor()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        GoToTheRedGate(play);
        int lit = PhotographTheGate(play, 21 * 60).Count(red => red > 180);
        Assert.True(lit > 5000, $"Only {lit} pixels of the gate are lit");
    }

    /// <summary>What lies in their light has the colours of the night, which are darker than the evening sun.</summary>
    [WindowTheory]
    [InlineData(18)]
    [InlineData(19)]
    public void NothingGrowsDarkerByFloodlights(int hour)
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        GoToTheRedGate(play);
        double light = PhotographTheGate(play, hour * 60 - 5).Average(), lit = PhotographTheGate(play, hour * 60 + 5).Average();
        Assert.True(lit > 0.9 * light, $"{light:0} is {lit:0} with lamps");
    }

    private static void GoToTheRedGate(PlayedGame play)
    {
        play.WaitFor<TitleForm>();
        int place = Array.FindIndex(StreetLooks.All, look => look.Landmark == GreatLandmarks.RedGate);
        PreparedGame.In(Regions.OwnerOf("Prefecture", place)).Begin(play);
        var hub = AppData.GetInstance();
        hub.player_.ChangePrefecture(place);
        hub.LoadSeason(hub.Season);
        hub.frmGame_.ShowMap(Player.MAP_MODE_MAIN);
        hub.frmGame_.LookAtOwnShop();
    }

    /// <summary>How red each pixel is where the gate is seen behind the shop, and nothing hangs over it.</summary>
    private static List<int> PhotographTheGate(PlayedGame play, int minute)
    {
        AppData.GetInstance().save_.ints[AppData.SAVEI_SEC] = 60 * minute;
        AppData.GetInstance().frmGame_.ResetOffscreen();
        play.Step(5);
        var picture = play.Photograph($"red-gate-{minute}");
        List<int> reds = [];
        for (int y = picture.Height * 22 / 100; y < picture.Height * 44 / 100; y++)
        {
            for (int x = picture.Width * 72 / 100; x < picture.Width * 82 / 100; x++)
            {
                reds.Add((int)(picture.Pixels[y * picture.Width + x] >> 16 & 255));
            }
        }
        return reds;
    }

    /// <summary>Behind a shop in Tokyo lies the bay, also for whoever visits it from the fields of Fukushima. The sand around one in Hiroshima ends at the water.</summary>
    [WindowFact]
    public void AFriendsStreetLooksAsItDoesAtHome()
    {
        Assert.All([GreatLandmarks.CityTower, GreatLandmarks.RedGate], landmark =>
        {
            var picture = VisitFriendAt(landmark, month: 4, size: 4);
            int water = Enumerable.Range(0, picture.Pixels.Length).Count(i => i / picture.Width > picture.Height / 12 && i % picture.Width < picture.Width * 6 / 10
                && (int)(picture.Pixels[i] & 255) - (int)(picture.Pixels[i] >> 16 & 255) > 40);
            Assert.True(water > 204000, $"Only {water} pixels are water");
        });
    }

    /// <summary>His shop has the same weather all the year.</summary>
    [WindowFact]
    public void NoGrassIsGreenWhereItSnowsOnAFriendsShop()
    {
        var picture = VisitFriendAt(GreatLandmarks.HarbourHill, month: 7);
        int green = Enumerable.Range(0, picture.Pixels.Length).Count(i => i / picture.Width > picture.Height / 10 && i % picture.Width < picture.Width * 6 / 10
            && picture.Pixels[i] is var color && (int)(color >> 8 & 255) - (int)(color >> 16 & 255) > 40 && (color >> 8 & 255) >= (color & 255));
        Assert.True(green < 50000, $"{green} pixels are green");
    }

    /// <summary>However large the player sees his town.</summary>
    [WindowFact]
    public void SnowThatAGuestBringsFallsOnHisShop()
    {
        using var play = PreparedGame.Rich.Play(pictures: true, width: 640);
        var hub = AppData.GetInstance();
        (hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.ints[AppData.SAVEI_SEC]) = (7, 12 * AppData.HOUR);
        hub.LoadSeason(hub.Season);
        hub.player_.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        Assert.True(Visits.Open(Neighbours.Make(0), 0));
        // He came a while ago.
        Visits.Guest.escapeTime_.Add(-1);
        play.Step(5);
        hub.humans_[AppData.HUMAN_CUSTOMER].Clear();
        hub.frmGame_.LookAt(Visits.GuestShop.chips_.SelectMany(row => row));
        hub.frmGame_.SetScale(60);
        play.Step(5);
        var before = play.Photograph("guest-from-the-snow");
        play.Step(10);
        var after = play.Photograph("guest-from-the-snow-later");
        int beside = 0;
        for (int y = after.Height / 2; y < after.Height * 7 / 8; y++)
        {
            for (int x = after.Width * 3 / 4; x < after.Width; x++)
            {
                int i = y * after.Width + x;
                beside += after.Pixels[i] != before.Pixels[i] && (after.Pixels[i] & 0xFFFFFF) == (Palette.Cream[4] & 0xFFFFFF) ? 1 : 0;
            }
        }
        Assert.True(beside < 100, $"{beside} pixels beside it are snow");
    }

    /// <summary>Under the lamps of his gate lay bare pavement.</summary>
    [WindowFact]
    public void SnowThatAGuestBringsLiesInTheLightOfHisGateToo()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        var gate = InviteFromTheSnow(play, 21);
        var picture = play.Photograph("guest-from-the-snow-at-night");
        var (left, top) = AppData.GetInstance().frmGame_.ToView(gate.GetDrawX() - 20, gate.GetDrawY() + 20);
        int scale = picture.Width / 640, snow = 0;
        for (int y = top * scale; y < (top + 16) * scale; y++)
        {
            for (int x = left * scale; x < (left + 40) * scale; x++)
            {
                snow += (picture.Pixels[y * picture.Width + x] >> 8 & 255) > 170 ? 1 : 0;
            }
        }
        Assert.True(snow > 2000, $"Only {snow} pixels are lit snow");
    }

    /// <summary>Then only the shop is lit.</summary>
    [WindowFact]
    public void SnowThatAGuestBringsIsAsDarkAsTheStreetWhileSomethingIsBuilt()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        var gate = InviteFromTheSnow(play, 12);
        play.Open(new BuildScreen());
        play.Settle();
        play.Tap(Key.Enter);
        AppData.GetInstance().frmGame_.LookAt([gate]);
        play.Settle();
        AssertNothingIsWhite(play.Photograph("guest-from-the-snow-and-builders"));
    }

    /// <summary>It was still white beside the violet street.</summary>
    [WindowFact]
    public void SnowThatAGuestBringsGrowsDarkBeforeTheLampsBurn()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        InviteFromTheSnow(play, 18);
        AppData.GetInstance().save_.ints[AppData.SAVEI_SEC] = 18 * AppData.HOUR + 30 * 60;
        AppData.GetInstance().frmGame_.ResetOffscreen();
        play.Step(2);
        AssertNothingIsWhite(play.Photograph("guest-from-the-snow-at-dusk"));
    }

    /// <summary>Neither the panels at the edges nor a few words count.</summary>
    private static void AssertNothingIsWhite(Picture picture)
    {
        int white = Enumerable.Range(0, picture.Pixels.Length).Count(i => i / picture.Width > picture.Height / 10 && i / picture.Width < picture.Height * 8 / 10
            && i % picture.Width < picture.Width * 6 / 10 && (picture.Pixels[i] & 255) > 235 && (picture.Pixels[i] >> 8 & 255) > 235);
        Assert.True(white < 20000, $"{white} pixels are white");
    }

    /// <summary>It leapt from white to blue.</summary>
    [WindowFact]
    public void SnowThatAGuestBringsGrowsDarkWithTheEvening()
    {
        using var play = new PlayedGame(pictures: true, width: 640);
        InviteFromTheSnow(play, 18);
        double largest = FadeInTheEvening(play).Max();
        Assert.True(largest < 10, $"One step takes {largest:0.0} of the light");
    }

    /// <summary>At a quarter to seven the grey of the rain lost half its strength, and the town was lighter than before.</summary>
    [WindowFact]
    public void ARainyEveningOnlyGrowsDarker()
    {
        using var play = PreparedGame.Rich.Play(pictures: true, width: 640);
        AppData.GetInstance().player_.BeginRain();
        double least = FadeInTheEvening(play).Min();
        Assert.True(least > -2, $"One step brings {-least:0.0} of light");
    }

    /// <summary>How much of the light each three minutes take from half past six to seven.</summary>
    private static List<double> FadeInTheEvening(PlayedGame play)
    {
        var hub = AppData.GetInstance();
        List<double> fades = [];
        double before = double.NaN;
        for (int minute = 30; minute <= 60; minute += 3)
        {
            hub.save_.ints[AppData.SAVEI_SEC] = 18 * AppData.HOUR + 60 * minute;
            hub.frmGame_.ResetOffscreen();
            play.Step(2);
            double light = play.Photograph($"evening-{minute}").Pixels.Average(pixel => pixel >> 8 & 255);
            if (minute > 30)
            {
                fades.Add(before - light);
            }
            before = light;
        }
        return fades;
    }

    /// <summary>Somebody from the snow has opened next door a while ago, and the player looks at his gate.</summary>
    private static ShopChip InviteFromTheSnow(PlayedGame play, int hour)
    {
        play.WaitFor<TitleForm>();
        PreparedGame.Rich.Begin(play);
        var hub = AppData.GetInstance();
        hub.save_.ints[AppData.SAVEI_SEC] = hour * AppData.HOUR;
        hub.player_.EventFlagOn(Player.FLAG_INVITATION_FRIEND);
        Assert.True(Visits.Open(Neighbours.Make(0), 0));
        Visits.Guest.escapeTime_.Add(-1);
        play.Step(5);
        hub.humans_[AppData.HUMAN_CUSTOMER].Clear();
        var gate = Visits.GuestShop.chips_.SelectMany(row => row).First(chip => chip.store_.GetPartsType() == StoreParts.TYPE_ENTRANCE);
        hub.frmGame_.LookAt([gate]);
        hub.frmGame_.ResetOffscreen();
        play.Step(5);
        return gate;
    }

    /// <summary>Also when the player's own shop has closed. Of the street only the windows of houses go dark.</summary>
    [WindowFact]
    public void AFriendsGuestsSitInTheLightAllNight()
    {
        Host.Picture evening = VisitFriendAt(GreatLandmarks.RedGate, month: 4, hour: 22), night = VisitFriendAt(GreatLandmarks.RedGate, month: 4, hour: 2);
        int darker = Enumerable.Range(0, night.Pixels.Length).Count(i => i / night.Width > night.Height / 10 && i % night.Width < night.Width * 6 / 10
            && (night.Pixels[i] >> 8 & 255) + 20 < (evening.Pixels[i] >> 8 & 255));
        Assert.True(darker < 80000, $"{darker} pixels are darker than in the evening");
    }

    private static Host.Picture VisitFriendAt(Noren.Content.Art.GreatLandmark landmark, int month, int size = 0, int hour = 12)
    {
        using var play = PreparedGame.Rich.Play(pictures: true, width: 640);
        (AppData.GetInstance().save_.ints[AppData.SAVEI_MONTH], AppData.GetInstance().save_.ints[AppData.SAVEI_SEC]) = (month, hour * AppData.HOUR);
        AppData.GetInstance().player_.mainShopMap_.LevelpMainShop(size);
        var friend = Neighbours.Make(1);
        friend.prefecture_ = Array.FindIndex(StreetLooks.All, look => look.Landmark == landmark);
        play.Open(new FriendVisitScreen(friend));
        play.Step(5);
        // Beside a large shop one sees what lies behind it only after a push.
        play.Press(330, 150);
        play.MoveTo(330 - 60 * size, 150);
        play.LetGo();
        play.Step(60);
        return play.Photograph($"friend-in-{friend.prefecture_}-{month}");
    }
}
