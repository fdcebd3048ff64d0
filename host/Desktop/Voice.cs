namespace Noren.Host;

/// <summary>
/// Plays one clip into the mix, while the one before it fades. The game's thread steers it while the sound device's thread listens.
/// </summary>
internal sealed class Voice : IVoice
{
    private readonly Lock padlock = new();
    private Track now = new(), before = new();
    private float volume = 1, farewell;
    private bool running;

    public IClip? Clip => now.Clip;

    public bool Playing => running;

    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    public float Fade { get; set; }

    public float Pitch
    {
        get => now.Pitch;
        set => now.Pitch = Math.Clamp(value, 0, 16);
    }

    public bool Loop
    {
        get => now.Loop;
        set => now.Loop = value;
    }

    public double Position
    {
        get
        {
            lock (padlock)
            {
                return now.Position;
            }
        }
        set
        {
            lock (padlock)
            {
                Leave();
                now.Jump(before, value, value == 0 ? volume : 0);
            }
        }
    }

    public void Play(IClip clip, IClip? then = null)
    {
        _ = (((SoundClip)clip).Decoding, ((SoundClip?)then)?.Decoding);
        lock (padlock)
        {
            Leave();
            now.Begin((SoundClip)clip, (SoundClip?)then, volume);
            running = true;
        }
    }

    public void Pause() => running = false;

    public void Resume() => running = now.Clip != null;

    public void Stop()
    {
        lock (padlock)
        {
            Leave();
            running = false;
        }
    }

    /// <summary>Adds this voice to a stretch of the mix: left and right in turn.</summary>
    public void Mix(Span<float> mix, int rate)
    {
        lock (padlock)
        {
            before.Mix(mix, rate, false, 0, farewell);
            if (!now.Mix(mix, rate, running, volume, Fade))
            {
                running = false;
            }
        }
    }

    /// <summary>What sounds now fades, and something else can begin.</summary>
    private void Leave()
    {
        if (now.Clip == null)
        {
            return;
        }
        (now, before, farewell) = (before, now, Fade);
        (now.Loop, now.Pitch) = (before.Loop, before.Pitch);
        now.Begin(null, null, 0);
    }
}
