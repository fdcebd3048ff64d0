namespace zanvo.vexa.util;

/// <summary>Objects that write themselves, and arrays in the form of their element type.</summary>
public static partial class StreamUtil
{
    private static readonly Dictionary<Type, Form> forms = new()
    {
        [typeof(bool)] = Form.Of(ReadBoolean, WriteBoolean),
        [typeof(byte)] = Form.Of(ReadUnsignedByte, (os, v) => WriteByte(os, v)),
        [typeof(sbyte)] = Form.Of(ReadByte, (os, v) => WriteByte(os, v)),
        [typeof(short)] = Form.Of(ReadShort, (os, v) => WriteShort(os, v)),
        [typeof(ushort)] = Form.Of(ReadUnsignedShort, (os, v) => WriteShort(os, v)),
        [typeof(int)] = Form.Of(ReadInt, WriteInt),
        [typeof(uint)] = Form.Of(stream => (uint)ReadInt(stream), (os, v) => WriteInt(os, (int)v)),
        [typeof(long)] = Form.Of(ReadLong, WriteLong),
        [typeof(ulong)] = Form.Of(stream => (ulong)ReadLong(stream), (os, v) => WriteLong(os, (long)v)),
        [typeof(float)] = Form.Of(ReadFloat, WriteFloat),
        [typeof(double)] = Form.Of(ReadDouble, WriteDouble),
        [typeof(string)] = Form.Of(ReadString, WriteString),
        [typeof(FixedFloat)] = Form.Of(ReadFixedFloat, WriteFixedFloat),
        [typeof(Point)] = Shape(ReadPoint, WritePoint, p => p.IsEmpty, Point.Null),
        [typeof(PointF)] = Shape(ReadPointF, WritePointF, p => p.IsEmpty, PointF.Null),
        [typeof(Location)] = Shape(ReadLocation, WriteLocation, l => l.IsEmpty, Location.Null),
        [typeof(Size)] = Shape(ReadSize, WriteSize, s => s.IsEmpty, Size.Null),
        [typeof(SizeF)] = Shape(ReadSizeF, WriteSizeF, s => s.IsEmpty, SizeF.Null),
        [typeof(Rect)] = Shape(ReadRect, WriteRect, r => r.IsEmpty, Rect.Null),
        [typeof(RectF)] = Shape(ReadRectF, WriteRectF, r => r.IsEmpty, RectF.Null),
        [typeof(Vector3D)] = Shape(ReadVector3D, WriteVector3D, _ => false, default),
    };

    /// <summary>Writes whether there is an object, and the object.</summary>
    public static void WriteObject(OutputStream os, ISerializable obj)
    {
        WriteBoolean(os, obj != null);
        obj?.Serialize(os);
    }

    public static T ReadObject<T>(InputStream stream) where T : ISerializable, new() =>
        ReadBoolean(stream) ? (T)Filled(stream, new T()) : default;

    /// <summary>Fills an object that exists; answers null when none was stored, and leaves it alone at the end of the stream.</summary>
    public static T ReadObject<T>(InputStream stream, T obj) where T : class, ISerializable =>
        stream.Available() == 0 ? obj : ReadBoolean(stream) ? (T)Filled(stream, obj) : null;

    /// <summary>Writes a value in the form of its type; false, with nothing written, for a type that has none.</summary>
    public static bool WriteObject(OutputStream os, object obj, Type type)
    {
        if (!HasForm(type))
        {
            return false;
        }
        if (type.IsArray)
        {
            WriteBoolean(os, obj != null);
        }
        if (!type.IsArray || obj != null)
        {
            FormOf(type, sizeof(int)).Write(os, obj);
        }
        return true;
    }

    public static object ReadObject(InputStream stream, Type type) =>
        type.IsArray && !ReadBoolean(stream) ? null : FormOf(type, sizeof(int)).Read(stream);

    /// <summary>Writes an array behind its length, -1 for null, in 1, 2, 4 or 8 bytes; arrays inside it likewise.</summary>
    public static void WriteArray(OutputStream os, Array array, int arrayLengthBytes)
    {
        int length = array?.Length ?? -1;
        int limit = arrayLengthBytes switch { 1 => sbyte.MaxValue, 2 => short.MaxValue, _ => int.MaxValue };
        if (length >= limit)
        {
            throw new ArgumentException($"StreamUtil.WriteArray : out of range {length} >= {limit}");
        }
        WriteLength(os, length, arrayLengthBytes);
        if (array != null)
        {
            Form form = FormOf(array.GetType().GetElementType(), arrayLengthBytes);
            foreach (object element in array)
            {
                form.Write(os, element);
            }
        }
    }

    /// <summary>An array of type <typeparamref name="T"/>; null when null was stored or the stream has ended.</summary>
    public static T ReadArray<T>(InputStream stream, int arrayLengthBytes) where T : class =>
        (T)(object)ReadArray(stream, typeof(T), arrayLengthBytes);

    /// <summary>
    /// Fills an array that exists as far as both reach and answers it; answers null when null was stored.
    /// At the end of the stream it stays as it is.
    /// </summary>
    public static T[] ReadArray<T>(InputStream stream, T[] array, int arrayLengthBytes)
    {
        if (stream.Available() == 0)
        {
            return array;
        }
        if (ReadArray<T[]>(stream, arrayLengthBytes) is not { } stored)
        {
            return null;
        }
        Array.Copy(stored, array, Math.Min(stored.Length, array.Length));
        return array;
    }

    private static Array ReadArray(InputStream stream, Type type, int arrayLengthBytes)
    {
        int available = stream.Available();
        long length = available == 0 ? -1 : ReadLength(stream, arrayLengthBytes);
        if (length == -1)
        {
            return null;
        }
        // Every element takes a byte at least.
        if (length > available)
        {
            throw new EOFException($"request[{length}] read[{available}]");
        }
        var array = Array.CreateInstance(type.GetElementType(), length);
        Form form = FormOf(type.GetElementType(), arrayLengthBytes);
        for (int i = 0; i < length; i++)
        {
            array.SetValue(form.Read(stream), i);
        }
        return array;
    }

    private static void WriteLength(OutputStream os, int length, int width)
    {
        switch (width)
        {
            case 1: WriteByte(os, length); break;
            case 2: WriteShort(os, length); break;
            case 8: WriteLong(os, length); break;
            default: WriteInt(os, length); break;
        }
    }

    private static long ReadLength(InputStream stream, int width) => width switch
    {
        1 => ReadByte(stream),
        2 => ReadShort(stream),
        8 => ReadLong(stream),
        _ => ReadInt(stream),
    };

    private static ISerializable Filled(InputStream stream, ISerializable obj)
    {
        obj.Deserialize(stream);
        return obj;
    }

    private static bool HasForm(Type type) =>
        forms.ContainsKey(type) || type.IsEnum || typeof(ISerializable).IsAssignableFrom(type) || type.IsArray && HasForm(type.GetElementType());

    private static Form FormOf(Type type, int arrayLengthBytes)
    {
        if (forms.TryGetValue(type, out Form form))
        {
            return form;
        }
        if (type.IsArray)
        {
            return new(stream => ReadArray(stream, type, arrayLengthBytes), (os, v) => WriteArray(os, (Array)v, arrayLengthBytes));
        }
        if (type.IsEnum)
        {
            return new(stream => Enum.ToObject(type, ReadInt(stream)), (os, v) => WriteInt(os, Convert.ToInt32(v)));
        }
        if (typeof(ISerializable).IsAssignableFrom(type))
        {
            return new(
                stream => ReadBoolean(stream) ? Filled(stream, (ISerializable)Activator.CreateInstance(type)) : null,
                (os, v) => WriteObject(os, (ISerializable)v));
        }
        throw new ArgumentException($"StreamUtil.WriteArray : unsupported by {type.FullName}");
    }

    /// <summary>Like other objects: whether there is one, then its numbers.</summary>
    private static Form Shape<T>(Func<InputStream, T> read, Action<OutputStream, T> write, Func<T, bool> isNone, T none) => Form.Of(
        stream => ReadBoolean(stream) ? read(stream) : none,
        (os, shape) =>
        {
            WriteBoolean(os, !isNone(shape));
            if (!isNone(shape))
            {
                write(os, shape);
            }
        });

    /// <summary>How the elements of an array are read and written.</summary>
    private sealed record Form(Func<InputStream, object> Read, Action<OutputStream, object> Write)
    {
        public static Form Of<T>(Func<InputStream, T> read, Action<OutputStream, T> write) =>
            new(stream => read(stream), (os, v) => write(os, (T)v));
    }
}
