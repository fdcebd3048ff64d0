using System.Diagnostics;
using System.Globalization;

namespace zanvo.vexa.util;

/// <summary>
/// Measures where the time of a frame goes. Work is put between <see cref="BeginSample"/> and its disposal; once a second the
/// averages are made into lines, which <see cref="Draw"/> shows over the game. Costs nothing while it is off.
/// </summary>
public static partial class Profiler
{
    private static readonly Dictionary<string, Record> records_ = [];
    private static readonly List<Record> stacks_ = [];
    private static readonly List<Line> logs_ = [];
    private static bool enabled_, visible_;
    private static Modes mode_;
    private static int frames_;

    public enum Modes
    {
        /// <summary>A sample's time holds that of the samples in it.</summary>
        Normal,

        /// <summary>A sample's time is its own only.</summary>
        Unit,

        /// <summary>The same, and samples of one name are summed wherever they are.</summary>
        Flat,
    }

    public static bool Visible
    {
        get => visible_;
        set => Change(ref visible_, value, value);
    }

    /// <summary>Samples are measured.</summary>
    public static bool Enabled
    {
        get => enabled_;
        set => Change(ref enabled_, value, value);
    }

    public static Modes Mode
    {
        get => mode_;
        set => Change(ref mode_, value, true);
    }

    /// <summary>Begins to measure; the end of the scope that holds the result ends it.</summary>
    public static Controller BeginSample(string name)
    {
        if (!enabled_)
        {
            return default;
        }
        var parent = mode_ == Modes.Flat || stacks_.Count == 0 ? null : stacks_[^1];
        var siblings = parent?.Childs ?? records_;
        if (!siblings.TryGetValue(name, out var record))
        {
            siblings[name] = record = new Record(name, parent == null ? 0 : parent.Rank + 1);
        }
        if (mode_ != Modes.Normal && stacks_.Count > 0)
        {
            stacks_[^1].Timer.Stop();
        }
        stacks_.Add(record);
        record.Calls++;
        record.Timer.Start();
        return new Controller(true);
    }

    public static void EndSample()
    {
        if (!enabled_ || stacks_.Count == 0)
        {
            return;
        }
        stacks_[^1].Timer.Stop();
        stacks_.RemoveAt(stacks_.Count - 1);
        if (mode_ != Modes.Normal && stacks_.Count > 0)
        {
            stacks_[^1].Timer.Start();
        }
    }

    /// <summary>Draw calls of the last frame, by what kept them from being one; empty while nothing is measured.</summary>
    public static string DrawCalls { get; private set; } = "";

    /// <summary>Called once a frame.</summary>
    public static void FrameUpdate()
    {
        if (enabled_)
        {
            CountDrawCalls();
            frames_++;
            stacks_.Clear();
        }
    }

    /// <summary>Makes the lines of the last second. Called about once a second.</summary>
    public static void SecondUpdate()
    {
        if (enabled_)
        {
            logs_.Clear();
            AddLines(records_);
            frames_ = 0;
        }
    }

    /// <summary>The average time of a sample in a frame, in milliseconds, wherever it was measured.</summary>
    public static double GetSampleTime(string name) => logs_.Where(line => line.Name == name).Sum(line => line.Time);

    /// <summary>The next way to look: all, own times, by name, off; between them the lines stand still.</summary>
    public static void ChangePattern()
    {
        if (!visible_)
        {
            (Visible, Mode, Enabled) = (true, Modes.Normal, true);
        }
        else if (enabled_)
        {
            Enabled = false;
        }
        else if (mode_ == Modes.Flat)
        {
            (Visible, Mode) = (false, Modes.Normal);
        }
        else
        {
            (Mode, Enabled) = (mode_ + 1, true);
        }
    }

    private static void CountDrawCalls()
    {
        if (frames_ == 0 && Log.IsLoggingDrawCall)
        {
            var calls = Log.EndLogDrawCall();
            DrawCalls = $"{calls.Values.Sum()} draw calls: {string.Join(", ", calls.OrderByDescending(call => call.Value).Select(call => $"{call.Key} {call.Value}"))}";
        }
        Log.StartLogDrawCall();
    }

    public static void Reset()
    {
        DrawCalls = "";
        Log.EndLogDrawCall();
        records_.Clear();
        stacks_.Clear();
        logs_.Clear();
        frames_ = 0;
    }

    private static void AddLines(Dictionary<string, Record> records)
    {
        foreach (var record in records.Values.Where(record => record.Calls > 0))
        {
            double time = record.Timer.Elapsed.TotalMilliseconds / Math.Max(frames_, 1);
            int count = record.Calls / Math.Max(frames_, 1);
            if (time >= (count < 1 ? 1 : 0.01))
            {
                logs_.Add(new Line(record.Name, record.Rank, count, time));
            }
            AddLines(record.Childs);
            record.Calls = 0;
            record.Timer.Reset();
        }
    }

    private static void Change<T>(ref T setting, T value, bool reset)
    {
        setting = value;
        if (reset)
        {
            Reset();
        }
    }

    /// <summary>Ends a sample once.</summary>
    public struct Controller(bool enabled) : IDisposable
    {
        public bool Enabled { get; private set; } = enabled;

        public void Dispose()
        {
            if (Enabled)
            {
                EndSample();
                Enabled = false;
            }
        }
    }

    /// <summary>A sample, with those that were measured in it.</summary>
    private sealed class Record(string name, int rank)
    {
        public string Name => name;

        public int Rank => rank;

        public Stopwatch Timer { get; } = new();

        public int Calls { get; set; }

        public Dictionary<string, Record> Childs { get; } = [];
    }

    /// <summary>What a sample took in a frame of the last second.</summary>
    private readonly record struct Line(string Name, int Rank, int Count, double Time)
    {
        public string Title => $"{new string('　', Rank)}{Name} ({Count})";

        public string Duration => $"{Time.ToString("0.00", CultureInfo.InvariantCulture)} ms";
    }
}
