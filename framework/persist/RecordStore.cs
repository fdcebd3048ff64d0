using System.Globalization;

namespace zanvo.vexa.io;

/// <summary>
/// Numbered records in numbered stores. Store 0 holds the saves: record 0 the system's, record 1 the game's.
/// Store 1 is the packed archives, which can only be read. A record lies in a file of its own, behind its checksum.
/// </summary>
public sealed partial class RecordStore
{
    private const int RESOURCES = 1, RECORDS = 1000;

    private static string[] resourceFiles_ = [];
    private static RecordStoreListener listener_;

    private readonly int rsId_;
    private readonly Storage storage_;
    private readonly byte[] encryptionKey_;

    private RecordStore(int rsId, string module, byte[] encryptionKey)
    {
        rsId_ = rsId;
        storage_ = Storage.Open(rsId == RESOURCES ? Storage.MEDIA_RESOURCE : Storage.MEDIA_RECORDSTORE, module);
        encryptionKey_ = encryptionKey;
    }

    /// <summary>Names the packed archives; their place in the list is the record's number in store 1.</summary>
    public static void SetResourceFiles(string[] files) => resourceFiles_ = files;

    /// <summary>Who is asked for help when a record can't be written; null for nobody.</summary>
    public static void SetListener(RecordStoreListener listener) => listener_ = listener;

    /// <summary>Names one more packed archive and answers its number in store 1.</summary>
    public static int CreateResource(string file)
    {
        resourceFiles_ = [.. resourceFiles_, file];
        return resourceFiles_.Length - 1;
    }

    /// <summary>The packed archive of a number, or null.</summary>
    public static string GetResourceFile(int id) => resourceFiles_.ElementAtOrDefault(id);

    /// <param name="module">The folder of a part of the program that keeps its records apart.</param>
    /// <param name="encryptionKey">The store's own key; without one the current key holds.</param>
    public static RecordStore OpenRecordStore(int rsId, string module = "", byte[] encryptionKey = null) =>
        new(rsId, module, encryptionKey);

    public static byte[] ReadRecord(int rsId, int rcId) => OpenRecordStore(rsId).ReadRecord(rcId);

    public static void WriteRecord(int rsId, int rcId, byte[] data) => OpenRecordStore(rsId).WriteRecord(rcId, data);

    /// <summary>
    /// The content of a record, which is empty when nothing was written yet. When the record is damaged
    /// or gone the version before it answers, and without one an <see cref="IllegalFileException"/> is raised.
    /// </summary>
    public byte[] ReadRecord(int rcId)
    {
        if (rsId_ == RESOURCES)
        {
            return storage_.Read(NameOf(rcId));
        }
        return Record(rcId).Read()
            ?? (GetRecordSize(rcId) <= 0 ? [] : throw new IllegalFileException($"Record {NameOf(rcId)} is damaged"));
    }

    public void WriteRecord(int rcId, byte[] data)
    {
        byte[] stored = Stored(data);
        Insist(() => Record(rcId).Write(stored));
    }

    /// <summary>Whether there is a good version of a record before the newest.</summary>
    public static bool HasOlder(int rsId, int rcId) => OpenRecordStore(rsId).Record(rcId).HasOlder;

    /// <summary>Goes back to that version. The newest is put aside, in a file that is no record.</summary>
    public static void GoBack(int rsId, int rcId) => OpenRecordStore(rsId).Record(rcId).GoBack();

    /// <summary>Adds an empty record behind the last one and answers its number.</summary>
    public int AddRecord()
    {
        int rcId = GetNumRecords();
        Record(rcId).Write([]);
        return rcId;
    }

    /// <summary>Adds a record behind the last one and answers its number.</summary>
    public int AddRecord(byte[] data)
    {
        int rcId = AddRecord();
        WriteRecord(rcId, data);
        return rcId;
    }

    public void RemoveLastRecord()
    {
        if (GetNumRecords() is > 0 and var count)
        {
            Record(count - 1).Delete();
        }
    }

    public bool ExistRecord(int rcId) => storage_.Exists(NameOf(rcId));

    /// <summary>The highest record number there is plus 1.</summary>
    public int GetNumRecords() => storage_.GetFiles().Select(NumberOf).Append(-1).Max() + 1;

    /// <summary>The size in bytes as stored, or -1 when there is no such record.</summary>
    public long GetRecordSize(int rcId) => storage_.GetSize(NameOf(rcId));

    public void RemoveAllRecord()
    {
        for (int rcId = GetNumRecords() - 1; rcId >= 0; rcId--)
        {
            Record(rcId).Delete();
        }
    }

    private KeptFile<byte[]> Record(int rcId) => new(storage_, NameOf(rcId), Payload);

    private string NameOf(int rcId)
    {
        if (rsId_ == RESOURCES)
        {
            return resourceFiles_[rcId] + ".dat";
        }
        ArgumentOutOfRangeException.ThrowIfNegative(rcId);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(rcId, RECORDS);
        return $"{rsId_}{rcId:000}";
    }

    /// <summary>The record that lies in a file, or -1 when it is none of this store.</summary>
    private int NumberOf(string name) =>
        name.Length > 3 && name[..^3] == JString.ValueOf(rsId_)
        && int.TryParse(name[^3..], NumberStyles.None, CultureInfo.InvariantCulture, out int rcId) ? rcId : -1;

    /// <summary>Writes; what goes wrong is the listener's matter first.</summary>
    private static void Insist(Action write)
    {
        try
        {
            write();
        }
        catch (IOException e)
        {
            if (listener_?.OnWriteRecordError(write, e) != true)
            {
                throw;
            }
        }
    }

    /// <summary>A record as it lies in its file.</summary>
    private byte[] Stored(byte[] data)
    {
        byte[] stored = [.. EncodeUtil.LongToByteAry(CRC64.GetValue(data), true), .. data];
        Encipher(stored);
        return stored;
    }

    /// <summary>What lies behind the checksum, or null when the two don't match.</summary>
    private byte[] Payload(byte[] stored)
    {
        if (stored.Length < CRC64.SIZE)
        {
            return null;
        }
        byte[] plain = [.. stored];
        Encipher(plain);
        byte[] data = plain[CRC64.SIZE..];
        return EncodeUtil.ByteAryToLong(plain, true) == CRC64.GetValue(data) ? data : null;
    }

    private void Encipher(byte[] data)
    {
        if (encryptionKey_ == null)
        {
            Encrypter.Encode(data);
        }
        else
        {
            Encrypter.Encode(data, encryptionKey_);
        }
    }
}
