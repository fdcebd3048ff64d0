using Noren.Host;
using Xunit;
using Ogg = Noren.Content.Sound.Ogg;
using Wave = Noren.Content.Sound.Wave;

namespace Noren.Tests;

public class AudioTests
{
    private const int Rate = 48000;

    [Fact]
    public void AClipSoundsInItsOwnPitchAndEnds()
    {
        var (voice, clip) = Start();
        float[] mix = Mix(voice, 0.15);
        // The chime begins with an E5 (659 Hz): the wave resembles itself after one period, not after a quarter of one.
        Assert.InRange(Likeness(mix, Rate / 659), 0.7, 1.01);
        Assert.InRange(Likeness(mix, Rate / 659 / 4), -1, 0.6);
        Mix(voice, clip.Seconds - 0.2);
        Assert.True(voice.Playing);
        Mix(voice, 0.1);
        Assert.False(voice.Playing);
        Assert.All(Mix(voice, 0.1), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void PitchShortensLoopRepeatsAndPauseFadesWithoutAClick()
    {
        var (voice, clip) = Start();
        voice.Pitch = 2;
        voice.Loop = true;
        Mix(voice, clip.Seconds * 0.75);
        Assert.True(voice.Playing);
        Assert.Equal(clip.Seconds / 2, voice.Position, 0.01);
        voice.Pause();
        float[] end = Mix(voice, 0.05);
        Assert.Equal(0, end[^1]);
        double position = voice.Position;
        Mix(voice, 0.1);
        Assert.Equal(position, voice.Position);
    }

    [Fact]
    public void AnotherClipFollowsWithoutAGapAndRepeats()
    {
        var (voice, clip) = Start();
        float[] start = Mix(voice, 0.05);
        voice.Play(clip, clip);
        Mix(voice, clip.Seconds);
        for (int round = 0; round < 2; round++)
        {
            Assert.All(start.Zip(Mix(voice, 0.05)), pair => Assert.Equal(pair.First, pair.Second, 0.1f));
            Mix(voice, clip.Seconds - 0.05);
        }
        Assert.True(voice.Playing);
    }

    /// <summary>A step from one sample to the next that the sound itself doesn't have would be heard as a click.</summary>
    [Fact]
    public void WhatIsStoppedJumpsOrGivesWayFadesWithoutAClick()
    {
        var hum = Wave.Of(2, t => 0.5 * Math.Cos(2 * Math.PI * 100 * t)).Soft();
        var (voice, clip) = Start(Ogg.Encode(0.5f, false, hum, hum));
        float[] heard = Mix(voice, 0.1);
        float step = Steepest(heard);
        foreach (var change in (Action[])[() => voice.Position = 0.3, () => voice.Play(clip), voice.Stop])
        {
            // Another sound may take the same voice before a sample is heard.
            change();
            voice.Play(clip);
            change();
            heard = [heard[^1], .. Mix(voice, 0.1)];
            Assert.InRange(Steepest(heard), 0, 5 * step);
        }
        voice.Play(clip);
        voice.Fade = 0.2f;
        Mix(voice, 0.1);
        voice.Stop();
        Assert.Null(voice.Clip);
        Assert.InRange(Mix(voice, 0.1).Max(), 0.01f, 1);
        Mix(voice, 0.1);
        Assert.Equal(0, Mix(voice, 0.1).Max());
    }

    [Fact]
    public async Task WhatBeginsInItsMiddleLetsNothingOfItsStartBeHeard()
    {
        var hum = Wave.Of(2, t => t < 0.5 ? 0.5 * Math.Cos(2 * Math.PI * 100 * t) : 0).Soft();
        var clip = new SoundClip(new Sound(Ogg.Encode(0.5f, false, hum, hum)));
        var voice = new Voice { Fade = 0.2f };
        voice.Play(clip, seconds: 1);
        await clip.Decoding;
        Assert.InRange(Mix(voice, 0.1).Max(), -0.01f, 0.01f);
    }

    /// <summary>On a busy machine the first sounds come a moment later, but whole.</summary>
    [Fact]
    public void ASoundThatIsStillDecodedLosesNothingOfItsStart()
    {
        var voice = new Voice();
        voice.Play(new SoundClip(new Sound(Chime())));
        double heard = 0;
        for (int i = 0; i < 200; i++)
        {
            heard += Mix(voice, 0.001).Any(sample => sample != 0) ? 0.001 : 0;
        }
        Assert.Equal(heard, voice.Position, 0.004);
    }

    /// <summary>A sound that doesn't play answers so when it is asked for its place.</summary>
    [Fact]
    public async Task ASoundThatGoesOnNowhereBeginsAtItsStart()
    {
        var clip = new SoundClip(new Sound(Chime()));
        var voice = new Voice();
        voice.Play(clip, null, double.NaN);
        await clip.Decoding;
        Assert.DoesNotContain(float.NaN, Mix(voice, 0.1));
        Assert.Equal(0.1, voice.Position, 0.001);
    }

    /// <summary>Decoded music takes many megabytes; a long evening would collect all pieces of the game.</summary>
    [Fact]
    public async Task MusicThatNobodyHearsIsForgottenAndComesAgain()
    {
        var hum = Wave.Of(21, t => 0.5 * Math.Cos(2 * Math.PI * 100 * t)).Soft();
        long time = 0;
        var clip = new SoundClip(new Sound(Ogg.Encode(0.1f, false, hum, hum))) { Kept = TimeSpan.FromMilliseconds(100), Clock = () => Interlocked.Read(ref time) };
        var voice = new Voice();
        voice.Play(clip);
        await clip.Decoding;
        for (int i = 0; i < 5; i++)
        {
            Mix(voice, 0.1);
            Interlocked.Add(ref time, 30);
            await Task.Delay(30);
        }
        Assert.True(clip.IsInMemory);
        voice.Pause();
        Mix(voice, 0.1);
        Interlocked.Add(ref time, 200);
        Assert.True(SpinWait.SpinUntil(() => !clip.IsInMemory, 5000));
        voice.Resume();
        Mix(voice, 0.01);
        await clip.Decoding;
        Assert.InRange(Mix(voice, 0.1).Max(), 0.2f, 1);
    }

    /// <summary>Only a stretch of a long piece is in memory, and still its parts follow each other to the sample.</summary>
    [Fact]
    public void MusicIsDecodedAheadOfTheEarWithoutAGap()
    {
        const int PART = 441;
        byte[] intro = Siren(1), music = Siren(40);
        // The clock runs with the music and not with the machine, which may be busy for a while between two samples.
        long time = 0;
        var clip = new SoundClip(new Sound(music)) { Kept = TimeSpan.FromSeconds(2), Clock = () => Interlocked.Read(ref time) };
        var voice = new Voice();
        voice.Play(new SoundClip(new Sound(intro)), clip);
        float[] wanted = [.. Decode(intro), .. Decode(music), .. Decode(music)], mix = new float[2 * PART];
        double most = 0;
        for (int at = 0; at + PART <= wanted.Length; at += PART)
        {
            // Nobody waits for the music to sound, so the ear may have to wait for the decoder.
            Assert.True(SpinWait.SpinUntil(() => IsReady(voice, PART) && (voice.Clip == clip || clip.Read(0, out _, out _)), 10_000));
            Array.Clear(mix);
            voice.Mix(mix, Wave.Rate);
            for (int i = 0; i < PART; i++)
            {
                Assert.Equal(wanted[at + i], mix[2 * i], 0.0001f);
            }
            most = Math.Max(most, clip.SecondsInMemory);
            Interlocked.Add(ref time, 1000 * PART / Wave.Rate);
        }
        Assert.InRange(most, 1, 35);
    }

    /// <summary>Else a machine that has slept would have forgotten its music when it wakes.</summary>
    [Fact]
    public void TimeStandsStillForMusicWhileNothingIsMixed()
    {
        SoundClip clip;
        using (var audio = new DesktopAudio())
        {
            clip = (SoundClip)audio.Load(Chime());
            Assert.True(SpinWait.SpinUntil(() => clip.Clock() > 0, 10_000));
        }
        long end = clip.Clock();
        Thread.Sleep(50);
        Assert.Equal(end, clip.Clock());
    }

    /// <summary>On the way there all between has to be decoded, which would be a gap in the music.</summary>
    [Fact]
    public async Task MusicThatShallLeapIsDecodedThereWhileItPlaysOn()
    {
        var clip = new SoundClip(new Sound(Siren(40)));
        var voice = new Voice();
        voice.Play(clip);
        await clip.Decoding;
        clip.Prepare(30);
        Assert.True(SpinWait.SpinUntil(() => clip.Read(31 * clip.Rate, out _, out _), 10_000));
        voice.Position = 30;
        Assert.NotEqual(0, Mix(voice, 0.1).Max());
        Assert.Equal(30.1, voice.Position, 0.001);
    }

    /// <summary>Whether the next samples are decoded, to which somebody listens meanwhile.</summary>
    private static bool IsReady(Voice voice, int samples)
    {
        voice.Mix([], Wave.Rate);
        var clip = (SoundClip)voice.Clip;
        return clip.Read((voice.Position * clip.Rate + samples) % clip.Length, out _, out _);
    }

    private static byte[] Siren(double seconds)
    {
        var tone = Wave.Of(seconds, t => 0.5 * Math.Cos(2 * Math.PI * (100 + t) * t)).Soft();
        return Ogg.Encode(0.3f, false, tone, tone);
    }

    /// <summary>The left side, all at once.</summary>
    private static IEnumerable<float> Decode(byte[] ogg)
    {
        var sound = new Sound(ogg);
        using var vorbis = sound.Open();
        float[] both = new float[2 * sound.Length];
        for (int at = 0; at < both.Length;)
        {
            at += vorbis.ReadSamples(both, at, both.Length - at);
        }
        return both.Where((_, i) => i % 2 == 0);
    }

    /// <summary>Many loud sounds together are never cut off at the top.</summary>
    [Fact]
    public void WhatIsTooLoudIsRoundedOff()
    {
        float[] rising = [.. Enumerable.Range(0, 40).Select(i => DesktopAudio.RoundOff(i * 0.05f))];
        Assert.Equal(0.5f, DesktopAudio.RoundOff(0.5f));
        Assert.Equal(-rising[30], DesktopAudio.RoundOff(-1.5f));
        Assert.All(rising.Zip(rising.Skip(1)), pair => Assert.InRange(pair.Second, pair.First, 1));
    }

    [Fact]
    public async Task DamagedSoundsAreRefusedOrFallSilent()
    {
        byte[] ogg = Chime();
        Assert.Throws<InvalidDataException>(() => new Sound("no sound"u8.ToArray()));
        Assert.Throws<InvalidDataException>(() => new Sound(ogg.AsMemory(..1000)));
        var random = new Random(1);
        for (int round = 0; round < 300; round++)
        {
            byte[] damaged = [.. ogg];
            for (int i = 0; i < 20; i++)
            {
                damaged[random.Next(damaged.Length)] = (byte)random.Next(256);
            }
            try
            {
                await new SoundClip(new Sound(damaged)).Decoding;
            }
            catch (InvalidDataException)
            {
            }
        }
    }

    [Fact]
    public void WithoutASoundDeviceTheVoicesKeepTheTime()
    {
        using var host = HeadlessHost.Install();
        using var clip = Machine.Audio.Load(Chime());
        var voice = Machine.Audio.Voices[0];
        voice.Play(clip);
        host.Clock.Turn((long)(clip.Seconds * 1000) - 10);
        Assert.True(voice.Playing);
        host.Clock.Turn(20);
        Assert.False(voice.Playing);
    }

    private static byte[] Chime()
    {
        using var stream = typeof(AudioTests).Assembly.GetManifestResourceStream("chime.ogg");
        byte[] ogg = new byte[stream.Length];
        stream.ReadExactly(ogg);
        return ogg;
    }

    private static (Voice, SoundClip) Start(byte[] ogg = null)
    {
        var clip = new SoundClip(new Sound(ogg ?? Chime()));
        clip.Decoding.Wait();
        var voice = new Voice();
        voice.Play(clip);
        return (voice, clip);
    }

    /// <summary>The left side of the next part of the mix.</summary>
    private static float[] Mix(Voice voice, double seconds)
    {
        float[] both = new float[(int)(seconds * Rate) * 2];
        voice.Mix(both, Rate);
        return [.. both.Where((_, i) => i % 2 == 0)];
    }

    private static float Steepest(float[] wave) => wave.Zip(wave.Skip(1), (a, b) => Math.Abs(b - a)).Max();

    /// <summary>How much a wave is like itself some samples later: 1 is the same, 0 unrelated.</summary>
    private static double Likeness(float[] wave, int distance)
    {
        double same = 0, all = 0;
        for (int i = 0; i < wave.Length - distance; i++)
        {
            same += wave[i] * wave[i + distance];
            all += wave[i] * wave[i];
        }
        return same / all;
    }
}
