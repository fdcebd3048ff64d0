using data;
using form;
using game;
using main;
using Noren.Content;
using Noren.Content.Sound;
using Noren.Content.Tables;
using Noren.Host;
using NVorbis;
using Xunit;
using zanvo.vexa.ui;
using static main.ResourceNumbers;

namespace Noren.Tests;

public class SoundTests
{
    private static string[] Piece(string tune) => ["tempo 120", "part tune string 0.5 0", "section A", tune, "play A A"];

    [Fact]
    public void ALoopIsExactlyAsLongAsItsBarsAndEndsAsItBegins()
    {
        var (left, right) = Score.Parse(Piece("tune | G4 . B4+D5 - | G3 . . E4'")).Play(true);
        using var ogg = new VorbisReader(new MemoryStream(Ogg.Encode(0.5f, true, left, right)));
        Assert.Equal(4 * 2 * Wave.Rate, ogg.TotalSamples);
        float[] samples = new float[ogg.TotalSamples * 2];
        for (int at = 0, read; (read = ogg.ReadSamples(samples, at, samples.Length - at)) > 0; at += read)
        {
        }
        Assert.InRange(samples.Max(), 0.5f, 1);
        Assert.InRange(Math.Abs(samples[^2] - samples[0]), 0, 0.1f);
    }

    [Fact]
    public void AMistakeInAScoreNamesItsLine() =>
        Assert.StartsWith("4:", Assert.Throws<FormatException>(() => Score.Parse(Piece("tune | G4 H4"))).Message);

    /// <summary>Short sounds are heard at once, none is louder than the music, and none clicks at its end.</summary>
    [Fact]
    public void ShortSoundsStartAtOnceAndEndSoftly()
    {
        var workshop = Workshop.Find();
        foreach (int number in AppData.SE.Where(SoundStep.Has))
        {
            using var ogg = new VorbisReader(new MemoryStream(SoundStep.Make(workshop, number)));
            float[] samples = new float[ogg.TotalSamples * 2];
            ogg.ReadSamples(samples, 0, samples.Length);
            float peak = samples.Max(Math.Abs);
            Assert.True(peak is > 0.1f and < 0.75f, $"Sound {number} has its peak at {peak}.");
            Assert.True(Array.FindIndex(samples, sample => Math.Abs(sample) > peak / 20) < Wave.Rate * 2 * 0.08, $"Sound {number} starts late.");
            Assert.True(Math.Abs(samples[^1]) < 0.02f, $"Sound {number} is cut off.");
        }
    }

    [Fact]
    public void LoudnessIsWhatTheEarHears()
    {
        Assert.Equal(-20, Loudness(1000), 0.1);
        Assert.InRange(Loudness(4000), -17.5, -16);
        Assert.InRange(Loudness(30), -30, -23);

        static double Loudness(double frequency)
        {
            var tone = Wave.Of(3, t => 0.1 * Math.Sin(2 * Math.PI * frequency * t));
            return Content.Sound.Loudness.Of(tone, tone);
        }
    }

    /// <summary>Whoever travels on finds music of the place in the shop, needn't reach for the volume, and doesn't hear it again all the time.</summary>
    [Fact]
    public void EveryRegionHasLongMusicOfItsOwnAsLoudAsTheOthers()
    {
        foreach (int number in (int[])[RESSND_BGM_MAIN, RESSND_BGM_SWEEPING, .. Regions.Names.Skip(1).Select((_, region) => RESSND_BGM_REGION + region)])
        {
            var (left, right) = Decode(Packed(number));
            Assert.Equal(-17, Loudness.Of(left, right), 0.5);
            Assert.True(left.Samples.Length >= 90 * Wave.Rate, $"{number} is short.");
        }
    }

    /// <summary>Its last beats go with the clock, and its last stroke ends the rally.</summary>
    [Fact]
    public void ARallysMusicTakesAsLongAsTheRally()
    {
        var (left, _) = Decode(Packed(RESSND_BGM_BATTLE_A));
        Assert.Equal(Rally.MAX_TIME * Wave.Rate, left.Samples.Length);
    }

    [Fact]
    public void ADrumRollEndsWithAStrokeWhenWhatEverybodyWaitsForComes()
    {
        var (left, _) = Decode(Packed(RESSND_SE_DRUMROLL));
        int loudest = Array.FindIndex(left.Samples, sample => Math.Abs(sample) > 0.9 * left.Peak);
        Assert.Equal(AppData.DRUMROLL_TIME / 20.0, (double)loudest / Wave.Rate, 0.05);
    }

    /// <summary>What happens once in a while is heard in that moment.</summary>
    [Theory]
    [InlineData(RESSND_SE_KIRAN_2)]
    [InlineData(RESSND_SE_MONEY_NYUUKIN)]
    [InlineData(RESSND_SE_FIREWORK)]
    public void GreatMomentsInTownHaveASound(int sound)
    {
        using var play = PreparedGame.Rich.Play(width: 640);
        var player = AppData.GetInstance().player_;
        var shop = player.GetMainShopInfo();
        switch (sound)
        {
            case RESSND_SE_KIRAN_2:
                shop.AddPopular(shop.GetStorePopularMax());
                break;
            case RESSND_SE_MONEY_NYUUKIN:
                player.count_[Player.COUNT_GUEST_NUM] = 0;
                break;
            default:
                var festival = Fairground.Prepare(player.ramenRecipe_.Get(0));
                Fairground.Plan(0, 1);
                festival.Open();
                AppData.GetInstance().frmGame_.ChangeState(GameForm.STATE_MAIN);
                // It is night.
                player.fes_.time_ = 2400;
                break;
        }
        Assert.True(Enumerable.Range(0, 1000).Any(_ => Hears()), $"Nobody hears {sound}.");

        bool Hears()
        {
            play.Step();
            return AppData.GetInstance().resSound_.sound[sound].GetState() == SoundBase.PLAYING;
        }
    }

    [Fact]
    public void TheFirstShopsMusicGoesOnFromItsOpening()
    {
        using var play = PreparedGame.New.Play();
        play.Step(200);
        Assert.Equal(SoundBase.PLAYING, AppData.GetInstance().resSound_.sound[RESSND_BGM_MAIN].GetState());
    }

    [Fact]
    public void AShopPlaysTheMusicOfItsRegionOverAndOver()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        foreach (int region in (int[])[2, 7])
        {
            PreparedGame.In(region).Begin(play);
            var music = AppData.GetInstance().resSound_.sound[RESSND_BGM_REGION + region - 1];
            Assert.Equal((SoundBase.PLAYING, SoundPlayer.LOOP_INFINITY), (music.GetState(), music.GetLoop()));
        }
    }

    /// <summary>A visit to the kitchen doesn't begin the day's piece anew, another day brings another piece, and it is silent from when the last guest has eaten until midnight brings the month's paper, unless a page is open.</summary>
    [Fact]
    public void TheShopsMusicFollowsTheDay()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        PreparedGame.In(3).Begin(play);
        var hub = AppData.GetInstance();
        var town = hub.frmGame_;
        const int own = RESSND_BGM_REGION + 2, story = 4;
        play.Step(200);
        float heard = Music(own).GetTime();
        hub.PlayBgm(RESSND_BGM_MAKING_INTRO, RESSND_BGM_MAKING);
        play.Host.Clock.Turn(5000);
        town.PlayBGM();
        Assert.Equal(heard, Music(own).GetTime(), 0.1f);

        var last = new HumanCustomer { state_ = HumanCustomer.STATE_STORE };
        hub.humans_[AppData.HUMAN_CUSTOMER].RemoveAllElements();
        hub.humans_[AppData.HUMAN_CUSTOMER].AddElement(last);
        hub.save_.ints[AppData.SAVEI_SEC] = 23 * AppData.HOUR;
        town.PlayBGM();
        Assert.Equal(own, Assert.Single(Playing()));
        hub.humans_[AppData.HUMAN_CUSTOMER].RemoveElement(last);
        town.PlayBGM();
        Assert.Empty(Playing());
        play.TapOn("メニュー");
        play.Settle();
        Assert.Equal(own, Assert.Single(Playing()));
        play.Tap(Key.Escape);
        play.Step(2);
        Assert.Empty(Playing());
        hub.eventList_[story] = new() { id_ = story, moveScript_ = [[FixEvent.EVENT_TYPE_TALK, 1]] };
        hub.StartEvent(story);
        play.Step();
        Assert.Equal((SubForm.TYPE_TALK, own), (play.TopWindow.type_, Assert.Single(Playing())));
        new Owner(play).Listen();
        hub.save_.ints[AppData.SAVEI_SEC] = AppData.HOUR;
        town.PlayBGM();
        Assert.Equal(own, Assert.Single(Playing()));
        hub.save_.ints[AppData.SAVEI_MONTH]++;
        hub.save_.ints[AppData.SAVEI_SEC] = 7 * AppData.HOUR;
        town.PlayBGM();
        Assert.NotEqual(own, Assert.Single(Playing()));

        static SoundBase Music(int number) => AppData.GetInstance().resSound_.sound[number];
        static IEnumerable<int> Playing() => Enumerable.Range(0, AppData.GetInstance().resSound_.sound.Length)
            .Where(number => AppData.IsMusic(number) && Music(number)?.GetState() == SoundBase.PLAYING);
    }

    [Fact]
    public void APageHasTheTownsMusicAgainAfterAVisitToTheKitchen()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        PreparedGame.In(3).Begin(play);
        var hub = AppData.GetInstance();
        var bowl = hub.player_.ramenRecipe_.Get(0);
        play.Open(new BowlPageScreen([new(bowl)]));
        play.Open(new ToppingScreen(bowl));
        Assert.Equal((SoundBase.PAUSED, SoundBase.PLAYING), (State(RESSND_BGM_REGION + 2), State(RESSND_BGM_MAKING)));
        FormManager.GetInstance().Pop();
        play.Step(2);
        Assert.Equal((SoundBase.PLAYING, SoundBase.PAUSED), (State(RESSND_BGM_REGION + 2), State(RESSND_BGM_MAKING)));

        int State(int sound) => hub.resSound_.sound[sound].GetState();
    }

    [Fact]
    public void AFestivalsMusicGoesOnAfterAVisitToTheKitchenAndBeginsWithTheNextOne()
    {
        using var play = PreparedGame.Rich.Play();
        var hub = AppData.GetInstance();
        var music = hub.resSound_.sound[RESSND_BGM_FES];
        hub.player_.fes_ = new Fes();
        hub.frmGame_.PlayBGM();
        play.Host.Clock.Turn(5000);
        hub.player_.fes_.time_ = 1;
        hub.PlayBgm(RESSND_BGM_MAKING);
        hub.frmGame_.PlayBGM();
        Assert.Equal(5, music.GetTime(), 0.1f);
        hub.PlayBgm(-1);
        hub.player_.fes_ = new Fes();
        hub.frmGame_.PlayBGM();
        Assert.Equal(0, music.GetTime());
    }

    /// <summary>The file of a sound as the game gets it.</summary>
    private static string Packed(int number)
    {
        using var system = new HeadlessSystem();
        string folder = Path.Combine(system.AssetsFolder, "Data", "sound");
        return Path.Combine(folder, File.ReadLines(Path.Combine(folder, "snd.txt")).Select(line => line.Split('\t')).First(line => int.Parse(line[0]) == number)[1]);
    }

    private static (Wave Left, Wave Right) Decode(string file)
    {
        using var ogg = new VorbisReader(file);
        var (left, right) = (new Wave((int)ogg.TotalSamples), new Wave((int)ogg.TotalSamples));
        float[] both = new float[2];
        for (int i = 0; i < left.Samples.Length && ogg.ReadSamples(both, 0, 2) > 0; i++)
        {
            (left.Samples[i], right.Samples[i]) = (both[0], both[1]);
        }
        return (left, right);
    }
}
