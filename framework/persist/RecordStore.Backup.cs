namespace zanvo.vexa.io;

/// <summary>A copy of a record that somebody asked for, beside the older version that every record keeps by itself.</summary>
public sealed partial class RecordStore
{
    /// <summary>The name of the copy; it never counts as a record.</summary>
    public static string GetBackupFileName(int rsId, int rcId) => OpenRecordStore(rsId).NameOf(rcId) + "_backup";

    /// <summary>Copies a record; false when there is none or it is damaged, which keeps the copy before it.</summary>
    public static bool Backup(int rsId, int rcId)
    {
        var store = OpenRecordStore(rsId);
        return CopyWhole(store, store.NameOf(rcId), GetBackupFileName(rsId, rcId));
    }

    /// <summary>Puts the copy in the record's place; false, with nothing changed, when there is none or it is damaged.</summary>
    public static bool Restore(int rsId, int rcId)
    {
        var store = OpenRecordStore(rsId);
        string backup = GetBackupFileName(rsId, rcId);
        bool restored = CopyWhole(store, backup, store.NameOf(rcId));
        if (restored)
        {
            store.storage_.Delete(backup);
        }
        return restored;
    }

    public static bool ExistBackup(int rsId, int rcId) => OpenRecordStore(rsId).storage_.Exists(GetBackupFileName(rsId, rcId));

    private static bool CopyWhole(RecordStore store, string from, string to)
    {
        bool whole = store.storage_.Read(from) is { } data && store.Payload(data) != null;
        if (whole)
        {
            store.storage_.Write(to, store.storage_.Read(from));
        }
        return whole;
    }
}
