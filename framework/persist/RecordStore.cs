using System.Buffers.Binary;

namespace zanvo.vexa.io;

/// <summary>
/// Numbered records in numbered stores. Store 0 holds the saves: record 0 the system's, record 1 the game's.
/// Store 1 is the packed archives, which can only be read. A record lies in a file behind its checksum.
/// </summary>
public sealed class RecordStore
{
    private const int RESOURCES = 1, RECORDS = 1000;

    private static string[] resourceFiles_ = [];

    private readonly int rsId_;
    private readonly Storage storage_;
    private readonly byte[] encryptionKey_;

    private RecordStore(int rsId, string module, byte[] encryptionKey)
    {
        rsId_ = rsId;
        storage_ = Storage.Open(Storage.MEDIA_RECORDSTORE, module);
        encryptionKey_ = encryptionKey;
    }

    /// <summary>Names the packed archives; their place is the record's number in store 1.</summary>
    public static void SetResourceFiles(string[] files) => resourceFiles_ = files;

    /// <param name="module">The folder of a part of the program that keeps its records apart.</param>
    /// <param name="encryptionKey">The store's own key; without one the current key holds.</param>
    public static RecordStore OpenRecordStore(int rsId, string module = "", byte[] encryptionKey = null) =>
        new(rsId, module, encryptionKey);

    public static byte[] ReadRecord(int rsId, int rcId) => OpenRecordStore(rsId).ReadRecord(rcId);

    public static void WriteRecord(int rsId, int rcId, byte[] data) => OpenRecordStore(rsId).WriteRecord(rcId, data);

    /// <summary>
    /// The content of a record, which is empty when nothing was written yet. When the record is damaged
    /// the version before it answers, and without one an <see cref="IllegalFileException"/> is raised.
    /// </summary>
    public byte[] ReadRecord(int rcId) => throw null;

    public void WriteRecord(int rcId, byte[] data) => throw null;

    /// <summary>Adds a record behind the last one and answers its number.</summary>
    public int AddRecord(byte[] data) => throw null;

    public bool ExistRecord(int rcId) => throw null;

    /// <summary>The highest record number there is plus 1.</summary>
    public int GetNumRecords() => throw null;

    /// <summary>The size in bytes as stored, or -1 when there is no such record.</summary>
    public int GetRecordSize(int rcId) => throw null;

    public void RemoveAllRecord() => throw null;
}
