namespace zanvo.vexa.io;

/// <summary>All records of store 0 as one piece of data, to carry them elsewhere.</summary>
public sealed partial class RecordStore
{
    public static byte[] ReadAllRecords(int[] exclude, bool compress)
    {
        RecordStore store = OpenRecordStore(0);
        var os = new ByteArrayOutputStream();
        foreach (int rcId in Enumerable.Range(0, store.GetNumRecords()).Except(exclude ?? []))
        {
            StreamUtil.WriteInt(os, rcId);
            StreamUtil.Write(os, store.ReadRecord(rcId), true);
        }
        byte[] body = os.ToByteArray();
        return compress ? [1, .. Compressor.Compress(body)] : [0, .. body];
    }

    /// <summary>Writes records from elsewhere, all of them or, when the data is damaged, none.</summary>
    public static void WriteAllRecords(byte[] data)
    {
        var flags = new ByteArrayInputStream(data);
        bool compressed = StreamUtil.ReadBoolean(flags);
        byte[] body = StreamUtil.Read(flags);
        var stream = new ByteArrayInputStream(compressed ? Compressor.Expand(body) : body);
        var records = new Dictionary<int, byte[]>();
        while (stream.Remaining > 0)
        {
            int rcId = StreamUtil.ReadInt(stream);
            if (rcId is < 0 or >= RECORDS || StreamUtil.Read(stream, true) is not { } record)
            {
                throw new IllegalFileException($"Record {rcId} can't be taken over");
            }
            records[rcId] = record;
        }
        WriteTogether([.. records.Select(record => (record.Key, record.Value))]);
    }
}
