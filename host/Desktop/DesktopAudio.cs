using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Noren.Host;

/// <summary>Mixes the voices for the sound device; without one, for a silent stand-in that keeps the time.</summary>
internal sealed unsafe class DesktopAudio : IAudio, IDisposable
{
    private const int Rate = 48000;

    /// <summary>What is louder is rounded off, so that many loud sounds together don't crackle.</summary>
    private const float Loud = 0.8f;

    private readonly Voice[] voices = [new(), new(), new(), new()];
    private readonly GCHandle self;
    private readonly SDL_AudioStream* stream;
    private float[] mix = new float[4096];

    /// <summary>Samples of each channel that were mixed so far.</summary>
    private long heard;

    public DesktopAudio()
    {
        self = GCHandle.Alloc(this);
        stream = Open();
        if (stream == null)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            stream = Open();
        }
        SDL_ResumeAudioStreamDevice(stream);
    }

    public IReadOnlyList<IVoice> Voices => voices;

    /// <summary>Its time is that of the mix: after a machine has slept, what was heard just before is still there, and the music goes on at once.</summary>
    public IClip Load(ReadOnlyMemory<byte> ogg) => new SoundClip(new Sound(ogg)) { Clock = () => Interlocked.Read(ref heard) * 1000 / Rate };

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        self.Free();
    }

    private SDL_AudioStream* Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Rate };
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self))
            : null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint audio, SDL_AudioStream* stream, int wanted, int total) =>
        ((DesktopAudio)GCHandle.FromIntPtr(audio).Target!).Fill(stream, wanted / sizeof(float));

    private void Fill(SDL_AudioStream* stream, int count)
    {
        if (mix.Length < count)
        {
            mix = new float[count];
        }
        var part = mix.AsSpan(0, count);
        part.Clear();
        foreach (var voice in voices)
        {
            voice.Mix(part, Rate);
        }
        foreach (ref float sample in part)
        {
            sample = RoundOff(sample);
        }
        Interlocked.Add(ref heard, count / 2);
        fixed (float* data = mix)
        {
            SDL_PutAudioStreamData(stream, (nint)data, count * sizeof(float));
        }
    }

    internal static float RoundOff(float sample)
    {
        float loudness = Math.Abs(sample);
        return loudness <= Loud ? sample : MathF.CopySign(Loud + (1 - Loud) * MathF.Tanh((loudness - Loud) / (1 - Loud)), sample);
    }
}
