#nullable enable
using Noren.Host;

namespace zanvo.vexa.util;

/// <summary>
/// Writes down what the player does, frame by frame, and does it again: the same game comes of it, as long as its chance begins anew, too.
/// What the player answers and types in the middle of a frame is kept beside the frames.
/// </summary>
public static class ActionReplay
{
    private const int VERSION = 1;

    /// <summary>A few hours of play. Longer ones can't be repeated.</summary>
    private const int LENGTH_MAX = 32 << 20, LENGTH_FIRST = 1 << 20;

    private static readonly InputFrame frame_ = new();
    private static readonly Queue<string> answers_ = [];

    /// <summary>The numbers of frames, and which question of the frame it was.</summary>
    private static readonly Queue<long> events_ = [];

    private static int frames_, asked_;

    private static BinaryWriter? record_;
    private static BinaryReader? replay_;
    private static byte[] head_ = [];
    private static PlayedClock? clock_;
    private static (IInput Input, IClock Clock) live_;
    private static (long Utc, long Monotonic) last_;

    public enum Modes
    {
        None,
        Record,
        Play,
    }

    public static Modes Mode => record_ != null ? Modes.Record : replay_ != null ? Modes.Play : Modes.None;

    /// <summary>All has been done again; with the next frame the player goes on.</summary>
    public static bool IsOver => replay_ == null || replay_.BaseStream.Position == replay_.BaseStream.Length;

    /// <summary>The program loads something, which takes another number of frames each time. They aren't written down.</summary>
    public static Func<bool> Rests { get; set; } = () => false;

    /// <summary>Begins a record.</summary>
    /// <param name="head">What the program needs to begin in the same way.</param>
    public static void Record(byte[] head)
    {
        Stop();
        (head_, last_) = (head, Now);
        record_ = new BinaryWriter(new MemoryStream(LENGTH_FIRST));
        // So the first frame has the mouse and the controller.
        frame_.Read(new BinaryReader(new MemoryStream([2, .. new byte[4], .. BitConverter.GetBytes(float.NaN), .. new byte[8]])));
    }

    /// <summary>The record so far; null without one.</summary>
    public static byte[]? Save()
    {
        if (record_ == null)
        {
            return null;
        }
        var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write(VERSION);
        Write(to, head_);
        to.Write(answers_.Count);
        foreach (string answer in answers_)
        {
            to.Write(answer);
        }
        to.Write(events_.Count);
        foreach (long happened in events_)
        {
            to.Write(happened);
        }
        Write(to, ((MemoryStream)record_.BaseStream).ToArray());
        return file.ToArray();
    }

    /// <summary>Reads the head of a record.</summary>
    public static byte[] GetHead(byte[] data)
    {
        using var from = Open(data);
        return Read(from);
    }

    /// <summary>From the next frame on the program does what was written down, at the same times. Then the player goes on.</summary>
    public static void Play(byte[] data)
    {
        Stop();
        using var from = Open(data);
        head_ = Read(from);
        for (int i = from.ReadInt32(); i > 0; i--)
        {
            answers_.Enqueue(from.ReadString());
        }
        for (int i = from.ReadInt32(); i > 0; i--)
        {
            events_.Enqueue(from.ReadInt64());
        }
        replay_ = new BinaryReader(new MemoryStream(Read(from)));
        live_ = (Machine.Input, Machine.Clock);
        last_ = (replay_.ReadInt64(), replay_.ReadInt64());
        clock_ = new PlayedClock(last_, TimeSpan.FromMinutes(replay_.ReadInt16()));
        (Machine.Input, Machine.Clock) = (frame_, clock_);
    }

    public static void Stop()
    {
        if (replay_ != null)
        {
            (Machine.Input, Machine.Clock) = live_;
        }
        (record_, replay_, clock_) = (null, null, null);
        answers_.Clear();
        events_.Clear();
        (frames_, asked_) = (0, 0);
        frame_.Rest();
    }

    /// <summary>Keeps what the player has typed, or gives what was kept: as many other letters, since names are nobody else's business.</summary>
    public static string Keep(string typed) => KeepAnswer(replay_ == null ? typed : "", StandIn.Of);

    /// <summary>Asks and keeps the number of the answer, or gives the one that was kept without asking.</summary>
    public static int Keep(Func<int> ask) => int.TryParse(KeepAnswer(replay_ == null ? JString.ValueOf(ask()) : "", number => number), out int answer) ? answer : -1;

    /// <summary>Keeps whether something happened in this frame that the frame itself doesn't tell, or says whether it did.</summary>
    public static bool Keep(bool happens)
    {
        long question = ((long)frames_ << 16) + asked_++;
        if (replay_ != null)
        {
            return events_.TryPeek(out long next) && next == question && events_.Dequeue() == question;
        }
        if (record_ != null && happens)
        {
            events_.Enqueue(question);
        }
        return happens;
    }

    /// <summary>Whether a worker's task has ended. When it is done again, it ends in the same frame.</summary>
    public static bool HasEnded(Task task)
    {
        bool ended = Keep(task.IsCompleted);
        if (ended && !task.IsCompleted)
        {
            IApplication.GetCurrentApp().Wait(() => task.IsCompleted, 1, 0);
        }
        return ended;
    }

    /// <summary>Called before every frame.</summary>
    internal static void Frame()
    {
        if (record_ != null && !Rests())
        {
            Push(record_);
        }
        else if (replay_ != null)
        {
            frame_.Rest();
            if (!Rests())
            {
                Pop(replay_);
            }
        }
    }

    private static string KeepAnswer(string answer, Func<string, string> write)
    {
        if (replay_ != null)
        {
            return answers_.TryDequeue(out string? kept) ? kept : "";
        }
        if (record_ != null)
        {
            answers_.Enqueue(write(answer));
        }
        return answer;
    }

    private static void Push(BinaryWriter to)
    {
        if (to.BaseStream.Length == 0)
        {
            last_ = Now;
            to.Write(last_.Utc);
            to.Write(last_.Monotonic);
            to.Write((short)Machine.Clock.ZoneOffset.TotalMinutes);
        }
        var now = Now;
        to.Write7BitEncodedInt64(now.Monotonic - last_.Monotonic);
        to.Write7BitEncodedInt64(now.Utc - last_.Utc - (now.Monotonic - last_.Monotonic));
        last_ = now;
        (frames_, asked_) = (frames_ + 1, 0);
        frame_.Write(to, Machine.Input);
        if (to.BaseStream.Length > LENGTH_MAX)
        {
            Stop();
        }
    }

    private static void Pop(BinaryReader from)
    {
        if (IsOver)
        {
            Stop();
            return;
        }
        long passed = from.Read7BitEncodedInt64(), jump = from.Read7BitEncodedInt64();
        last_ = (last_.Utc + passed + jump, last_.Monotonic + passed);
        clock_!.Now = last_;
        (frames_, asked_) = (frames_ + 1, 0);
        frame_.Read(from);
    }

    private static (long Utc, long Monotonic) Now => (Machine.Clock.UtcMilliseconds, Machine.Clock.Monotonic);

    private static BinaryReader Open(byte[] data)
    {
        var from = new BinaryReader(new MemoryStream(data));
        return from.ReadInt32() == VERSION ? from : throw new InvalidDataException("This record is of another version.");
    }

    private static void Write(BinaryWriter to, byte[] block)
    {
        to.Write(block.Length);
        to.Write(block);
    }

    private static byte[] Read(BinaryReader from) => from.ReadBytes(from.ReadInt32());

    /// <summary>The time of the frame that is being repeated.</summary>
    private sealed class PlayedClock((long Utc, long Monotonic) begin, TimeSpan zone) : IClock
    {
        public (long Utc, long Monotonic) Now { get; set; } = begin;

        public long UtcMilliseconds => Now.Utc;

        public long Monotonic => Now.Monotonic;

        public TimeSpan ZoneOffset => zone;

        public void Sleep(int milliseconds) => Thread.Sleep(Math.Min(milliseconds, 1));
    }
}
