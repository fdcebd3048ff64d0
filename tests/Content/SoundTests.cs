using form;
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
        foreach (int number in Enumerable.Range(20, 44).Where(SoundStep.Has))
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

    /// <summary>Whoever travels on finds music of the place in the shop, and needn't reach for the volume.</summary>
    [Fact]
    public void EveryRegionHasMusicOfItsOwnAsLoudAsTheFirstOnes()
    {
        double usual = Loudness(RESSND_BGM_MAIN);
        foreach (int region in Enumerable.Range(1, Regions.Names.Length - 1))
        {
            double level = Loudness(RESSND_BGM_REGION + region - 1);
            Assert.True(Math.Abs(level - usual) < 3, $"The music of {Regions.Names[region]} has {level:0.0} dB, that of the first region {usual:0.0}.");
        }
    }

    [Fact]
    public void TheFirstShopsMusicGoesOnFromItsOpening()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        PreparedGame.New.Begin(play);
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

    /// <summary>A visit to the kitchen doesn't begin the day's piece anew, another day brings another piece, and the night is silent.</summary>
    [Fact]
    public void TheShopsMusicFollowsTheDay()
    {
        using var play = new PlayedGame();
        play.WaitFor<TitleForm>();
        PreparedGame.In(3).Begin(play);
        var hub = AppData.GetInstance();
        var town = hub.frmGame_;
        int own = RESSND_BGM_REGION + 2;
        play.Step(200);
        float heard = Music(own).GetTime();
        hub.PlayBgm(RESSND_BGM_MAKING_INTRO, RESSND_BGM_MAKING);
        play.Host.Clock.Turn(5000);
        town.PlayBGM();
        Assert.Equal(heard, Music(own).GetTime(), 0.1f);

        hub.save_.ints[AppData.SAVEI_SEC] = 23 * AppData.HOUR;
        town.PlayBGM();
        Assert.Empty(Playing());
        hub.save_.ints[AppData.SAVEI_MONTH]++;
        hub.save_.ints[AppData.SAVEI_SEC] = 7 * AppData.HOUR;
        town.PlayBGM();
        Assert.NotEqual(own, Assert.Single(Playing()));

        static SoundBase Music(int number) => AppData.GetInstance().resSound_.sound[number];
        static IEnumerable<int> Playing() => Enumerable.Range(0, AppData.GetInstance().resSound_.sound.Length)
            .Where(number => AppData.IsMusic(number) && Music(number)?.GetState() == SoundBase.PLAYING);
    }

    /// <summary>The mean level of a packed sound in decibels.</summary>
    private static double Loudness(int number)
    {
        using var system = new HeadlessSystem();
        string folder = Path.Combine(system.AssetsFolder, "Data", "sound");
        string file = File.ReadLines(Path.Combine(folder, "snd.txt")).Single(line => line.StartsWith($"{number}\t")).Split('\t')[1];
        using var ogg = new VorbisReader(Path.Combine(folder, file));
        float[] block = new float[Wave.Rate * 2];
        double sum = 0;
        for (int read; (read = ogg.ReadSamples(block, 0, block.Length)) > 0;)
        {
            sum += block.Take(read).Sum(sample => (double)sample * sample);
        }
        return 10 * Math.Log10(sum / (ogg.TotalSamples * 2));
    }
}
