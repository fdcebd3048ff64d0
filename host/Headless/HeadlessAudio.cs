/*
 * Simulates playback by arithmetic: a clip is just its length, and a voice's place in it follows
 * from the clock. Nothing runs in the background. Reading Clip, Playing or Position first calls
 * Advance, which adds the time since it last ran, so an ended clip or a change to the next one is
 * noticed only then. Play starts that count anew.
 */
namespace Noren.Host;

/// <summary>Voices that play without a sound, by the clock of the tests.</summary>
public sealed class HeadlessAudio : IAudio
{
    internal HeadlessAudio(HeadlessClock clock) => Voices = [new Voice(clock), new Voice(clock), new Voice(clock), new Voice(clock)];

    public IReadOnlyList<IVoice> Voices { get; }

    public IClip Load(ReadOnlyMemory<byte> ogg) => new Clip(new Sound(ogg).Seconds);

    /// <summary>Nothing is decoded, since most sounds aren't heard in a test.</summary>
    private sealed class Clip(double seconds) : IClip
    {
        public double Seconds => seconds;

        public void Prepare(double second)
        {
        }

        public void Dispose()
        {
        }
    }

    private sealed class Voice(HeadlessClock clock) : IVoice
    {
        private IClip? clip, next;
        private double position;
        private long since;
        private bool running;
        private float pitch = 1;

        public IClip? Clip
        {
            get
            {
                Advance();
                return clip;
            }
        }

        public float Volume { get; set; } = 1;

        public float Fade { get; set; }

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
                // Settles the time gone by at the old pitch; otherwise the new one would apply to
                // it too.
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

        public void Play(IClip clip, IClip? then, double seconds)
        {
            (this.clip, next) = (clip, then);
            position = seconds;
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
            // Skips the paused time while running is still false, else it would be added to the
            // position.
            Advance();
            running = clip != null;
        }

        public void Stop()
        {
            running = false;
            position = 0;
            clip = null;
        }

        private void Advance()
        {
            long now = clock.Monotonic;
            // 500 ms at pitch 2 make 1 second of the clip.
            double seconds = (now - since) / 1000.0 * pitch;
            since = now;
            if (!running || clip == null)
            {
                return;
            }
            position += seconds;
            if (position >= clip.Seconds && next != null)
            {
                // The surplus carries over: at 2.5 in a clip of 2 seconds, the next stands at 0.5
                // and loops from now on.
                position -= clip.Seconds;
                (clip, next, Loop) = (next, null, true);
            }
            if (position >= clip.Seconds)
            {
                running = Loop;
                // Without Loop the clip stays set, so Resume plays it again from 0.
                position = Loop ? position % clip.Seconds : 0;
            }
        }
    }
}
