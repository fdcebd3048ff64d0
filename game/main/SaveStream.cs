using System.Diagnostics.CodeAnalysis;

namespace main;

/// <summary>
/// Goes through the fields of a record either to write them or to read them back. So a record is described once,
/// and its reader can't drift away from its writer.
/// </summary>
public sealed class SaveStream
{
    private readonly OutputStream? os_;
    private readonly InputStream? ism_;

    public SaveStream(OutputStream os) => os_ = os;

    public SaveStream(InputStream ism) => ism_ = ism;

    [MemberNotNullWhen(true, nameof(ism_))]
    [MemberNotNullWhen(false, nameof(os_))]
    public bool Loading => ism_ != null;

    /// <summary>An earlier version may have written it: it ends before the fields that came later, and those keep the values of a new game.</summary>
    public bool MayEnd { get; init; }

    public void Value(ref int value) => value = Go(value, StreamUtil.WriteInt, StreamUtil.ReadInt);

    public void Value(ref long value) => value = Go(value, StreamUtil.WriteLong, StreamUtil.ReadLong);

    public void Value(ref float value) => value = Go(value, StreamUtil.WriteFloat, StreamUtil.ReadFloat);

    public void Value(ref sbyte value) => value = Go(value, (os, v) => StreamUtil.WriteByte(os, v), StreamUtil.ReadByte);

    public void Value(ref bool value) => value = Go(value, StreamUtil.WriteBoolean, StreamUtil.ReadBoolean);

    public void Value(ref string value) => value = Go(value, StreamUtil.WriteString, StreamUtil.ReadString);

    public void Value(ExInt value) => value.Set(Go(value.Get(), StreamUtil.WriteInt, StreamUtil.ReadInt));

    public void Value(ExLong value) => value.Set(Go(value.Get(), StreamUtil.WriteLong, StreamUtil.ReadLong));

    public void Value(ExByte value) => value.Set(Go(value.Get(), (os, v) => StreamUtil.WriteByte(os, v), StreamUtil.ReadByte));

    /// <summary>A row's number; the first row takes the place of one that is gone.</summary>
    public void Row(ref int row, BaseData[] table)
    {
        Value(ref row);
        row = Loading && !table.Has(row) ? 0 : row;
    }

    /// <summary>Records of a table by their numbers; those that are gone are left out.</summary>
    public void Rows<T>(ref Vector<T> rows, T[] table) where T : BaseData
    {
        Vector<T?> records = [.. rows];
        List(ref records, record =>
        {
            int row = record?.id_ ?? 0;
            Value(ref row);
            return table.At(row);
        });
        if (Loading)
        {
            rows = [.. records.OfType<T>()];
        }
    }

    /// <summary>A number that the record has room for and the game doesn't use.</summary>
    public void Spare(int value) => Value(ref value);

    public void Spare(sbyte value) => Value(ref value);

    /// <summary>A number that takes a single byte in saves.</summary>
    public void Small(ref int value) => value = Go(value, StreamUtil.WriteByte, ism => StreamUtil.ReadByte(ism));

    public void Value(ref short value) => value = Go(value, (os, v) => StreamUtil.WriteShort(os, v), StreamUtil.ReadShort);

    public void Ints(ref int[] value) => value = Go(value, Lib.WriteIntArray, stream => Lib.ReadIntArray(stream) ?? []);

    /// <summary>An array that may be missing.</summary>
    public void OptionalInts(ref int[]? value) => value = Go(value, Lib.WriteIntArray, Lib.ReadIntArray);

    /// <summary>An array that has this length after reading, whatever was saved.</summary>
    public void Ints(ref int[] value, int length) => value = Go(value, Lib.WriteIntArray, ism => Saved.ReadInts(ism, length));

    public void Longs(ref long[] value) => value = Go(value, Lib.WriteLongArray, stream => Lib.ReadLongArray(stream) ?? []);

    public void Bytes(ref sbyte[] value) => value = Go(value, Lib.WriteByteArray, stream => Lib.ReadByteArray(stream) ?? []);

    public void IntTable(ref int[][] value) => value = Go(value, Lib.WriteIntDoubleArray, ReadTable);

    /// <summary>A table that has this size after reading, whatever was saved.</summary>
    public void IntTable(ref int[][] value, int rows, int length) =>
        value = Go(value, Lib.WriteIntDoubleArray, ism => Saved.ReadInts(ism, rows, length));

    /// <summary>An array whose length today's game decides: what a save lacks keeps its value, what it has more is dropped.</summary>
    public void Fixed(int[] value) => Fill(value, Go(value, Lib.WriteIntArray, stream => Lib.ReadIntArray(stream) ?? []));

    public void Fixed(long[] value) => Fill(value, Go(value, Lib.WriteLongArray, stream => Lib.ReadLongArray(stream) ?? []));

    public void Fixed(sbyte[] value) => Fill(value, Go(value, Lib.WriteByteArray, stream => Lib.ReadByteArray(stream) ?? []));

    public void Fixed(long[][] table)
    {
        long[]?[] stored = Go(table, Lib.WriteLongDoubleArray, stream => Lib.ReadLongDoubleArray(stream) ?? []);
        for (int i = 0; i < Math.Min(table.Length, stored.Length); i++)
        {
            Fill(table[i], stored[i] ?? []);
        }
    }

    public void Fixed(ExInt[] value) => Fill(value, Go(value, Lib.WriteExIntArray, stream => Lib.ReadExIntArray(stream) ?? []));

    /// <summary>Flags behind their number; those that a save lacks keep their value.</summary>
    public void Flags(ExByte[] flags)
    {
        int count = flags.Length;
        Value(ref count);
        for (int i = 0; i < count; i++)
        {
            Value(i < flags.Length ? flags[i] : new ExByte(0));
        }
    }

    /// <summary>Numbers behind their count; those that a save lacks keep their value.</summary>
    public void Counted(int[] numbers)
    {
        int count = numbers.Length;
        Value(ref count);
        for (int i = 0; i < count; i++)
        {
            int spare = 0;
            Value(ref i < numbers.Length ? ref numbers[i] : ref spare);
        }
    }

    /// <summary>A part that has its own way to be written and read.</summary>
    public void Part(Action<OutputStream> save, Action<InputStream> load)
    {
        if (Loading)
        {
            load(ism_);
        }
        else
        {
            save(os_);
        }
    }

    public void Record<T>([AllowNull, NotNull] ref T value) where T : ISaved, new()
    {
        if (Loading)
        {
            value = new();
            value.Load(ism_);
        }
        else
        {
            value!.Save(os_);
        }
    }

    /// <summary>A record behind a byte that is 1 when there is none.</summary>
    public void Optional<T>(ref T? value) where T : class, ISaved, new()
    {
        if (Presence(ref value))
        {
            Record(ref value);
        }
    }

    /// <summary>Whether there is an object whose fields follow; when reading it is made.</summary>
    public bool Presence<T>([NotNullWhen(true)] ref T? value) where T : class, new()
    {
        sbyte absent = (sbyte)(value == null ? 1 : 0);
        Value(ref absent);
        if (Loading)
        {
            value = absent == 0 ? new() : null;
        }
        return absent == 0;
    }

    public void List<T>(ref Vector<T> list) where T : ISaved, new() => List(ref list, item =>
    {
        Record<T>(ref item);
        return item;
    });

    /// <summary>A list whose count is short.</summary>
    public void ShortList<T>(ref Vector<T> list) where T : ISaved, new()
    {
        int count = Go(Loading ? 0 : list.Size(), (os, v) => StreamUtil.WriteShort(os, v), stream => StreamUtil.ReadShort(stream));
        Items(ref list, count, item =>
        {
            Record<T>(ref item);
            return item;
        });
    }

    /// <param name="transfer">Writes the element that it gets, or answers the one that it reads.</param>
    public void List<T>(ref Vector<T> list, Func<T?, T> transfer)
    {
        int count = Loading ? 0 : list.Size();
        Value(ref count);
        Items(ref list, count, transfer);
    }

    private void Items<T>(ref Vector<T> list, int count, Func<T?, T> transfer)
    {
        var items = Loading ? new Vector<T>() : list;
        for (int i = 0; i < count; i++)
        {
            if (Loading)
            {
                items.Add(transfer(default));
            }
            else
            {
                transfer(items.Get(i));
            }
        }
        list = items;
    }

    /// <summary>The places of things in other lists, behind their number.</summary>
    public void Places(ref Vector<int> places) => List(ref places, place =>
    {
        Value(ref place);
        return place;
    });

    public void IntArrays(ref Vector<int[]> list) => List(ref list, item => Go(item ?? [], Lib.WriteIntArray, stream => Lib.ReadIntArray(stream) ?? []));

    private static int[][] ReadTable(InputStream stream) => Array.ConvertAll(Lib.ReadIntDoubleArray(stream) ?? [], row => row ?? []);

    private static void Fill<T>(T[] value, T[] stored)
    {
        if (stored != value)
        {
            Array.Copy(stored, value, Math.Min(stored.Length, value.Length));
        }
    }

    private T Go<T>(T value, Action<OutputStream, T> write, Func<InputStream, T> read)
    {
        if (Loading)
        {
            return MayEnd && ism_.Remaining == 0 ? value : read(ism_);
        }
        write(os_, value);
        return value;
    }
}
