namespace Noren.Host;

/// <summary>Voices that play without a sound, by the clock of the tests.</summary>
public sealed class HeadlessAudio : IAudio
{
    internal HeadlessAudio(HeadlessClock clock) => Voices = [new Voice(clock), new Voice(clock), new Voice(clock), new Voice(clock)];

    public IReadOnlyList<IVoice> Voices { get; }

    public IClip Load(ReadOnlyMemory<byte> ogg)
    {
        using var vorbis = Sound.Open(ogg);
        return new Clip(vorbis.TotalTime.TotalSeconds);
    }

    private sealed record Clip(double Seconds) : IClip
    {
        public void Dispose()
        {
        }
    }

    private sealed class Voice(HeadlessClock clock) : IVoice
    {
        private IClip? next;
        private double position;
        private long since;
        private bool running;
        private float pitch = 1;

        public IClip? Clip { get; private set; }

        public float Volume { get; set; } = 1;

        public bool Loop { get; set; }

        public bool Playing
        {
            get
            {
                Advance();
                return running;
            }
        }

        public float Pitch
        {
            get => pitch;
            set
            {
                Advance();
                pitch = value;
            }
        }

        public double Position
        {
            get
            {
                Advance();
                return position;
            }
            set
            {
                Advance();
                position = value;
            }
        }

        public void Play(IClip clip, IClip? then)
        {
            (Clip, next) = (clip, then);
            position = 0;
            since = clock.Monotonic;
            running = true;
        }

        public void Pause()
        {
            Advance();
            running = false;
        }

        public void Resume()
        {
            Advance();
            running = Clip != null;
        }

        public void Stop()
        {
            running = false;
            position = 0;
            Clip = null;
        }

        private void Advance()
        {
            long now = clock.Monotonic;
            double seconds = (now - since) / 1000.0 * pitch;
            since = now;
            if (!running || Clip == null)
            {
                return;
            }
            position += seconds;
            if (position >= Clip.Seconds && next != null)
            {
                position -= Clip.Seconds;
                (Clip, next, Loop) = (next, null, true);
            }
            if (position >= Clip.Seconds)
            {
                running = Loop;
                position = Loop ? position % Clip.Seconds : 0;
            }
        }
    }
}
