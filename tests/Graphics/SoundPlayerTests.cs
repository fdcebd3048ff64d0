using Noren.Content.Sound;
using Noren.Host;
using Xunit;
using zanvo.vexa.ui;

namespace Noren.Tests;

public sealed class SoundPlayerTests : IDisposable
{
    private const int BGM = SoundPlayer.TYPE_BGM, SE = SoundPlayer.TYPE_SE;

    private readonly HeadlessHost host_ = HeadlessHost.Install();

    private sealed record Clip(double Seconds) : IClip
    {
        public void Prepare(double second)
        {
        }

        public void Dispose()
        {
        }
    }

    private static SoundPlayer Player => SoundPlayer.GetInstance();

    private static SoundOGG Sound(int type, int loop = 0, double seconds = 10) => new(new Clip(seconds), type, loop);

    private static SoundOGG Started(int type, int loop = 0, double seconds = 10)
    {
        var sound = Sound(type, loop, seconds);
        Player.Play(sound);
        return sound;
    }

    private static float Volume(SoundBase sound) => Machine.Audio.Voices.Single(voice => voice.Clip == sound.data_).Volume;

    public void Dispose() => host_.Dispose();

    [Fact]
    public void SoundsGiveWayToWhatMattersMore()
    {
        SoundOGG[] effects = [.. Enumerable.Range(0, 5).Select(_ => Started(SE))];
        Assert.Equal([SoundBase.PAUSED, SoundBase.PLAYING, SoundBase.PLAYING, SoundBase.PLAYING, SoundBase.PLAYING], effects.Select(one => one.GetState()));
        SoundOGG[] loops = [.. Enumerable.Range(0, 4).Select(_ => Started(BGM, -1))];
        Assert.Equal(SoundBase.PAUSED, Started(SE).GetState());
        Assert.Equal(SoundBase.PAUSED, Started(BGM).GetState());
        Assert.All(loops, loop => Assert.Equal(SoundBase.PLAYING, loop.GetState()));
        Started(SE, -1);
        Assert.Equal(1, loops.Count(loop => loop.GetState() == SoundBase.PAUSED));
    }

    /// <summary>A tune whose notes follow each other fast would lose those that have just begun, and a frame the first of its two sounds.</summary>
    [Fact]
    public void TheSoundThatIsNearlyOverGivesWay()
    {
        Started(BGM, -1);
        Started(SE, seconds: 0.1);
        SoundOGG old = Started(SE, seconds: 1), roll = Started(SE, seconds: 4);
        host_.Clock.Turn(800);
        SoundOGG first = Started(SE, seconds: 0.5), second = Started(SE, seconds: 0.5);
        Assert.Equal([SoundBase.PAUSED, SoundBase.PLAYING, SoundBase.PLAYING, SoundBase.PLAYING], new[] { old, roll, first, second }.Select(sound => sound.GetState()));
    }

    [Fact]
    public void ASoundThatPlaysStartsOver()
    {
        var sound = Started(SE);
        host_.Clock.Turn(4000);
        Assert.Equal(4, sound.GetTime());
        Player.Play(sound);
        Assert.Equal((0, 1), (sound.GetTime(), Machine.Audio.Voices.Count(voice => voice.Playing)));
        host_.Clock.Turn(10_000);
        Assert.Equal(SoundBase.PAUSED, sound.GetState());
        sound.SetTime(3);
        Player.Play(sound);
        Assert.Equal(3, sound.GetTime());
    }

    [Fact]
    public void EachKindHasItsVolumeWhileItPlays()
    {
        SoundOGG music = Started(BGM, -1), effect = Started(SE);
        Player.SetVolume(BGM, 51);
        music.SetBaseVolume(127);
        Assert.Equal((0.0996f, 0.498f), (MathF.Round(Volume(music), 4), MathF.Round(Volume(effect), 3)));
        Player.SetMute(BGM, true);
        Assert.Equal(0, Volume(music));
        Player.SetMute(SE, true);
        Assert.Equal(SoundBase.PAUSED, Started(SE).GetState());
        Player.SetMute(BGM, false);
        Assert.NotEqual(0, Volume(music));
    }

    [Fact]
    public void AnIntroLeadsIntoItsLoopWithoutAGap()
    {
        SoundOGG intro = Sound(BGM, 0, 8), loop = Sound(BGM, -1, 60);
        Player.Play(intro, loop);
        host_.Clock.Turn(7990);
        Assert.Equal((SoundBase.PLAYING, SoundBase.PAUSED), (intro.GetState(), loop.GetState()));
        host_.Clock.Turn(50);
        Assert.Equal((SoundBase.PAUSED, SoundBase.PLAYING), (intro.GetState(), loop.GetState()));
        Assert.Equal(0.04, loop.GetTime(), 0.001);
        Player.SetVolume(BGM, 255);
        Assert.Equal(1, Volume(loop));
        host_.Clock.Turn(200_000);
        Assert.Equal(SoundBase.PLAYING, loop.GetState());
    }

    [Fact]
    public void AJingleSilencesTheMusicUntilAMomentAfterIt()
    {
        var music = Started(BGM, -1, 60);
        host_.Clock.Turn(12_500);
        var jingle = Sound(SE, 0, 2);
        Player.PlayJingle(jingle);
        Assert.Equal((0, 0.498f), (Volume(music), MathF.Round(Volume(jingle), 3)));
        Update(2500);
        Assert.Equal((SoundBase.PAUSED, 0), (jingle.GetState(), Volume(music)));
        Update(500);
        Assert.Equal(0.498f, Volume(music), 0.001f);
        Assert.Equal(12.5, music.GetTime(), 0.1);
    }

    /// <summary>A new day's piece may begin while the morning's jingle still plays, and loses nothing of its start.</summary>
    [Fact]
    public void MusicThatBeginsDuringAJingleIsHeardFromItsStart()
    {
        Player.PlayJingle(Sound(SE, 0, 2));
        Update(500);
        var music = Started(BGM, -1, 60);
        Assert.Equal(0, Volume(music));
        Update(2600);
        Assert.Equal(0.498f, Volume(music), 0.001f);
        Assert.InRange(music.GetTime(), 0, 0.2);
    }

    [Fact]
    public void MusicGoesOnSoftlyBehindAFanfare()
    {
        var music = Started(BGM, -1, 60);
        Player.PlayFanfare(Sound(SE, 0, 2));
        Assert.InRange(Volume(music), 0.1f, 0.13f);
        Update(2100);
        Assert.Equal((0.498f, 2.1f), (MathF.Round(Volume(music), 3), MathF.Round(music.GetTime(), 1)));
    }

    [Fact]
    public void AFanfareEndsTheJingleBeforeIt()
    {
        var music = Started(BGM, -1, 60);
        var jingle = Sound(SE, 0, 2);
        Player.PlayJingle(jingle);
        Update(500);
        Player.PlayFanfare(Sound(SE, 0, 2));
        Assert.Equal(SoundBase.PAUSED, jingle.GetState());
        Assert.InRange(Volume(music), 0.1f, 0.13f);
        Update(2100);
        Assert.Equal(0.498f, Volume(music), 0.001f);
    }

    [Fact]
    public void MusicThatIsTurnedUpDuringAJingleGoesOn()
    {
        var music = Started(BGM, -1, 60);
        Player.PlayJingle(Sound(SE, 0, 2), 0);
        Player.SetVolume(BGM, 255);
        Assert.Equal(1, Volume(music));
        Update(3000);
        Assert.Equal(3, music.GetTime());
    }

    [Fact]
    public void AJingleThatNobodyHearsLeavesTheMusicAlone()
    {
        var music = Started(BGM, -1);
        Player.SetMute(SE, true);
        Player.PlayJingle(Sound(SE));
        Assert.NotEqual(0, Volume(music));
        Player.PlayJingle(SoundOGG.Load((byte[])null));
        Assert.NotEqual(0, Volume(music));
    }

    [Fact]
    public void ASoundWhoseFileComesLaterIsHeardAsSoonAsItIsPlayedAgain()
    {
        byte[] file = null;
        var sound = SoundOGG.Load(() => file);
        Player.Play(sound);
        Assert.Equal(SoundBase.NO_DATA, sound.GetState());
        file = Ogg.Encode(0.5f, false, new Wave(Wave.Rate), new Wave(Wave.Rate));
        Player.Play(sound);
        Assert.Equal(SoundBase.PLAYING, sound.GetState());
    }

    [Fact]
    public void AKindCanBeSwitchedOffAndVoicesLimited()
    {
        var music = Started(BGM, -1);
        Player.SetMasterVolume(BGM, 0);
        Assert.Equal(0, Volume(music));
        Player.SetMasterVolume(BGM, 1);
        Assert.NotEqual(0, Volume(music));
        Player.SetPortMax(1);
        Player.Play(Sound(SE));
        Assert.Equal((1, SoundBase.PLAYING), (Player.GetPortMax(), music.GetState()));
        Player.SetPortMax(4);
        var effect = Started(SE, 0);
        Assert.Equal((SoundBase.PLAYING, SoundBase.PLAYING), (music.GetState(), effect.GetState()));
    }

    [Fact]
    public void OutOfSightEverythingWaits()
    {
        SoundOGG music = Started(BGM, -1), effect = Started(SE);
        Player.Suspend();
        host_.Clock.Turn(5000);
        Player.Resume();
        Assert.Equal((0, 0), (music.GetTime(), effect.GetTime()));
        Player.StopAll();
        Assert.Equal((SoundBase.PAUSED, float.NaN), (music.GetState(), effect.GetTime()));
    }

    /// <summary>Lets frames of 50 ms pass.</summary>
    private void Update(int milliseconds)
    {
        for (int i = 0; i < milliseconds; i += 50)
        {
            host_.Clock.Turn(50);
            Player.UpdateJingle();
        }
    }
}
