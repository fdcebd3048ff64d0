namespace zanvo.vexa.task;

/// <summary>A step of a scripted scene: what it is, what it needs to know, and what goes on beside it.</summary>
public sealed class Task : ISerializable
{
    public Task()
    {
    }

    public Task(Id id, params int[] ints) => (Id, I) = (id, ints);

    public Task(Id id, int[] ints, long[] longs, float[] floats, string[] strings, object option) =>
        (Id, I, L, F, S, Opt) = (id, ints, longs, floats, strings, option);

    /// <summary>What is drawn for a task: once, or in every frame until it is changed.</summary>
    public delegate void PaintMethod(Graphics g, float x, float y, float h, int seb, int frame);

    /// <summary>The empty one marks a task that is over.</summary>
    public Id Id { get; set; } = Id.Empty;

    /// <summary>Frames that it has run; 0 in the first.</summary>
    public int Frame { get; set; } = -1;

    public int Count { get; set; } = -1;

    public int[] I { get; set; }

    public long[] L { get; set; }

    public float[] F { get; set; }

    public string[] S { get; set; }

    /// <summary>Anything else; it is stored if it can write itself.</summary>
    public object Opt { get; set; }

    /// <summary>What comes after it.</summary>
    public Task Next { get; set; }

    /// <summary>Chains that run beside it. It isn't over before they are.</summary>
    public List<Task> Childs { get; } = [];

    public PaintInfo Paint { get; set; }

    public TaskFrameChecker FrameChecker { get; } = new();

    public int Length => I.Length;

    public int this[int index]
    {
        get => I[index];
        set => I[index] = value;
    }

    public override string ToString() => $"[{Id},Frame={Frame}] ";

    public void Serialize(OutputStream stream)
    {
        StreamUtil.WriteObject(stream, Id);
        StreamUtil.WriteInt(stream, Frame);
        StreamUtil.WriteInt(stream, Count);
        StreamUtil.WriteArray(stream, I, sizeof(int));
        StreamUtil.WriteArray(stream, L, sizeof(int));
        StreamUtil.WriteArray(stream, F, sizeof(int));
        StreamUtil.WriteArray(stream, S, sizeof(int));
        StreamUtil.WriteBoolean(stream, Opt is ISerializable);
        if (Opt is ISerializable option)
        {
            StreamUtil.WriteString(stream, option.GetType().FullName);
            StreamUtil.WriteObject(stream, option);
        }
        StreamUtil.WriteObject(stream, Next);
        StreamUtil.WriteInt(stream, Childs.Count);
        Childs.ForEach(child => child.Serialize(stream));
        StreamUtil.WriteObject(stream, Paint);
    }

    public void Deserialize(InputStream stream)
    {
        Id = StreamUtil.ReadObject<Id>(stream);
        Frame = StreamUtil.ReadInt(stream);
        Count = StreamUtil.ReadInt(stream);
        I = StreamUtil.ReadArray<int[]>(stream, sizeof(int));
        L = StreamUtil.ReadArray<long[]>(stream, sizeof(int));
        F = StreamUtil.ReadArray<float[]>(stream, sizeof(int));
        S = StreamUtil.ReadArray<string[]>(stream, sizeof(int));
        Opt = StreamUtil.ReadBoolean(stream) ? ReadOption(stream) : null;
        Next = StreamUtil.ReadObject<Task>(stream);
        Childs.Clear();
        for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
        {
            var child = new Task();
            child.Deserialize(stream);
            Childs.Add(child);
        }
        Paint = StreamUtil.ReadObject<PaintInfo>(stream);
    }

    /// <summary>Only what can read itself is made, whatever class the stream names.</summary>
    private static ISerializable ReadOption(InputStream stream)
    {
        var type = ReflectionUtil.GetType(StreamUtil.ReadString(stream));
        if (!typeof(ISerializable).IsAssignableFrom(type))
        {
            throw new InvalidDataException($"A task can't hold a {type.FullName}.");
        }
        if (!StreamUtil.ReadBoolean(stream))
        {
            return null;
        }
        var option = (ISerializable)Activator.CreateInstance(type);
        option.Deserialize(stream);
        return option;
    }

    public sealed class PaintInfo : ISerializable
    {
        public PaintInfo() => Reset();

        public PointF Pos { get; set; }

        public int Seb { get; set; }

        public int Frame { get; set; }

        public int Dir { get; set; }

        public int State { get; set; }

        public int[] Args { get; private set; }

        /// <summary>Whether every frame begins with nothing to draw.</summary>
        public bool AutoReset { get; set; } = true;

        public PaintMethod Render { get; private set; }

        public void Reset() => (Pos, Seb, Frame, Dir, State) = (new PointF(0, 0, 0), -1, -1, -1, -1);

        public void SetSeb(int seb, int frame) => (Seb, Frame) = (seb, frame);

        public PaintInfo SetArgs(params int[] args)
        {
            Args = args;
            return this;
        }

        public PaintInfo SetRender(PaintMethod render)
        {
            Render = render;
            return this;
        }

        public void Serialize(OutputStream stream)
        {
            StreamUtil.WritePointF(stream, Pos);
            StreamUtil.WriteInt(stream, Seb);
            StreamUtil.WriteInt(stream, Frame);
            StreamUtil.WriteInt(stream, Dir);
            StreamUtil.WriteInt(stream, State);
            StreamUtil.WriteArray(stream, Args, sizeof(int));
            StreamUtil.WriteBoolean(stream, AutoReset);
        }

        public void Deserialize(InputStream stream)
        {
            Pos = StreamUtil.ReadPointF(stream);
            Seb = StreamUtil.ReadInt(stream);
            Frame = StreamUtil.ReadInt(stream);
            Dir = StreamUtil.ReadInt(stream);
            State = StreamUtil.ReadInt(stream);
            Args = StreamUtil.ReadArray<int[]>(stream, sizeof(int));
            AutoReset = StreamUtil.ReadBoolean(stream);
        }
    }
}
