namespace Noren.Host;

/// <summary>
/// Plays one clip into the mix, while those before it fade. The game's thread steers it while the sound device's thread listens.
/// </summary>
internal sealed class Voice : IVoice
{
    private readonly Lock padlock = new();
    private readonly Track[] before = [new(), new(), new()];
    private Track now = new();
    private float volume = 1;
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
                if (Leave() is { } left)
                {
                    now.Jump(left, value, volume);
                }
            }
        }
    }

    public void Play(IClip clip, IClip? then = null, double seconds = 0)
    {
        _ = (((SoundClip)clip).Decoding, ((SoundClip?)then)?.Decoding);
        lock (padlock)
        {
            Leave();
            now.Begin((SoundClip)clip, (SoundClip?)then, volume, seconds);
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
            foreach (var track in before)
            {
                track.Mix(mix, rate, false, 0);
            }
            now.Fade = Fade;
            if (!now.Mix(mix, rate, running, volume))
            {
                running = false;
            }
        }
    }

    /// <summary>What sounds now fades, in place of what is nearly silent already, and something else can begin.</summary>
    /// <returns>What has been left; null if nothing was there.</returns>
    private Track? Leave()
    {
        if (now.Clip == null)
        {
            return null;
        }
        int free = 0;
        for (int i = 1; i < before.Length; i++)
        {
            free = before[i].Loudness < before[free].Loudness ? i : free;
        }
        var left = now;
        (now, before[free]) = (before[free], left);
        left.Fade = Fade;
        (now.Loop, now.Pitch) = (left.Loop, left.Pitch);
        now.Begin(null, null, 0);
        return left;
    }
}
