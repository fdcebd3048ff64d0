namespace Noren.Host;

/// <summary>Plays one clip into the mix. The game's thread steers it while the sound device's thread listens.</summary>
internal sealed class Voice : IVoice
{
    /// <summary>How far the loudness moves in one sample, so that no change clicks.</summary>
    private const float Fade = 1f / 256;

    private readonly Lock padlock = new();
    private SoundClip? clip, next;
    private double position;
    private float pitch = 1, volume = 1, loudness;
    private bool running, loop;

    public IClip? Clip => clip;

    public bool Playing => running;

    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    public float Pitch
    {
        get => pitch;
        set => pitch = Math.Clamp(value, 0, 16);
    }

    public bool Loop
    {
        get => loop;
        set => loop = value;
    }

    public double Position
    {
        get
        {
            lock (padlock)
            {
                return clip == null ? 0 : position / clip.Rate;
            }
        }
        set
        {
            lock (padlock)
            {
                position = clip == null ? 0 : Math.Clamp(value * clip.Rate, 0, clip.Length);
            }
        }
    }

    public void Play(IClip clip, IClip? then = null)
    {
        _ = (((SoundClip)clip).Decoding, ((SoundClip?)then)?.Decoding);
        lock (padlock)
        {
            (this.clip, next) = ((SoundClip)clip, (SoundClip?)then);
            position = 0;
            loudness = volume;
            running = true;
        }
    }

    public void Pause() => running = false;

    public void Resume() => running = clip != null;

    public void Stop()
    {
        lock (padlock)
        {
            running = false;
            clip = null;
            position = 0;
        }
    }

    /// <summary>Adds this voice to a stretch of the mix: left and right in turn.</summary>
    public void Mix(Span<float> mix, int rate)
    {
        lock (padlock)
        {
            if (clip == null)
            {
                return;
            }
            double step = pitch * clip.Rate / rate;
            for (int i = 0; i < mix.Length; i += 2)
            {
                float aim = running ? volume : 0;
                loudness += Math.Clamp(aim - loudness, -Fade, Fade);
                if (!running && loudness == 0)
                {
                    return;
                }
                var (left, right) = clip.At(position);
                mix[i] += left * loudness;
                mix[i + 1] += right * loudness;
                position += step;
                if (position < clip.Length)
                {
                    continue;
                }
                if (next != null)
                {
                    Follow();
                    step = pitch * clip.Rate / rate;
                }
                else if (!Wrap())
                {
                    return;
                }
            }
        }
    }

    private void Follow()
    {
        position = (position - clip!.Length) / clip.Rate * next!.Rate;
        (clip, next, loop) = (next, null, true);
    }

    /// <summary>Starts over at the end of a clip that loops.</summary>
    private bool Wrap()
    {
        running = running && loop;
        position = running ? position % clip!.Length : 0;
        loudness = running ? loudness : 0;
        return running;
    }
}
